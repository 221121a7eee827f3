using Pelso.CommonComponent.ResearchDeckEdit;
using static Pelso.Scene.ResearchDeck.ResearchDeckDefins;

namespace Pelso.Scene.ResearchDeck;

/// <summary>The deck editor, with the ways on and back.</summary>
public sealed class ResearchDeck02View : ResearchDeckViewBase, IResearchDeckViewDisplaySelectType
{
    [Field] ClassEvent.ResearchDeckClassEventValues _classEventValues = null!;
    [Field] ResearchDeckEditView _editView = null!;
    [Field] ResearchDeckMainDeckSelectButton _back = null!, _next = null!;
    [Field] SceneObject _hintEmpty = null!, _hintTwice = null!;

    public ClassEvent.ResearchDeckClassEventValues ClassEventValues => _classEventValues;
    public DisplaySelectType DisplaySelectType => DisplaySelectType.DeckSelect;
    public ResearchDeckEditView EditView => _editView;

    public void SetButtonAction(Action<ButtonActtionTypeDeckSelect, int> action) => _back.ActionSetButtonEvent = _next.ActionSetButtonEvent = action;

    public void SetDeckEditData(ResearchDeckEditData deck, List<Sprite?> sprites)
    {
        _editView.SetDeckData(deck, sprites);
        _next.SetEnable(deck.IsDeckStatusOK);
        _hintEmpty.SetActive(!deck.IsFilled);
        _hintTwice.SetActive(deck.IsFilled && !deck.IsDeckStatusOK);
    }
}

public sealed class ResearchDeckMainDeckSelectButton : ActionButton<ButtonActtionTypeDeckSelect>;
