namespace Pelso.CommonComponent.ResearchSupportDeck;

/// <summary>Bears a deck's number, and its name while it is the current one.</summary>
public sealed class ResearchSupportDeckTab : ResearchSupportDeckButton
{
    [Field] Text _text = null!;
    [Field] SceneObject _objectSelect = null!;

    public void Show(ResearchSupportDeckData current)
    {
        _objectSelect.SetActive(Arg == current.DeckNo);
        _text.Value = Arg == current.DeckNo ? current.DeckName : $"{Arg}";
    }
}
