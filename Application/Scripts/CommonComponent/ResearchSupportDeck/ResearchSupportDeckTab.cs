using OskorUI.ColorManagement;

namespace Pelso.CommonComponent.ResearchSupportDeck;

/// <summary>Bears a deck's number, and its name while it is the current one.</summary>
public sealed class ResearchSupportDeckTab : ResearchSupportDeckButton
{
    [Field] Text _text = null!;
    [Field] SceneObject _objectSelect = null!;
    [Field] OskorColorSetController _colors = null!;

    public void Show(ResearchSupportDeckData current)
    {
        var isCurrent = Arg == current.DeckNo;
        _objectSelect.SetActive(isCurrent);
        _colors.applyingColorSetIndex = isCurrent ? 0 : 1;
        _text.Value = isCurrent ? current.DeckName : $"{Arg}";
    }
}
