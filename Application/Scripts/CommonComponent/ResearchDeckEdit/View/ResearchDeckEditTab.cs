namespace Pelso.CommonComponent.ResearchDeckEdit;

/// <summary>Its argument is its deck's number.</summary>
public sealed class ResearchDeckEditTab : ResearchDeckEditButtonWithColorSet
{
    [Field] FormatLabel _text = null!;

    public void SetText() => _text.Set(Arg);
}
