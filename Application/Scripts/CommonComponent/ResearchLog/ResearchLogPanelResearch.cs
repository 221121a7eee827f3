namespace Pelso.CommonComponent.ResearchLog;

/// <summary>What a step of the run has brought.</summary>
public sealed class ResearchLogPanelResearch : Component
{
    [Field] OskorText _textTitle = null!, textLog = null!;
    [Field] ResearchLogIcon _icon = null!;

    public void Set(IResearchLogLines entry)
    {
        (_textTitle.Value, textLog.Value) = (entry.TextTitle, entry.TextResearch);
        _icon.Set(entry);
    }
}
