namespace Pelso.CommonComponent.ResearchLog;

/// <summary>The window's name, and the way out.</summary>
public sealed class ResearchLogTopView : ResearchLogViewBase
{
    [Field] OskorButton buttonTop = null!;

    public void SetCloseButtonAction(Action close) => buttonTop.Clicked += close;
}
