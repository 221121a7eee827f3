using OskorUI.ColorManagement;

namespace Pelso.CommonComponent.ResearchDeckEdit;

public class ResearchDeckEditButton : ActionButton<ResearchDeckEditDefines.ButtonAction>;

/// <summary>Its argument is its deck's number.</summary>
public sealed class ResearchDeckEditTab : ResearchDeckEditButton
{
    [Field] OskorColorSetController _colorSetController = null!;
    [Field] FormatLabel _text = null!;

    public void SetText() => _text.Set(Arg);
    public void SetSelected(bool isSelected) => _colorSetController.applyingColorSetIndex = isSelected ? 1 : 0;
}
