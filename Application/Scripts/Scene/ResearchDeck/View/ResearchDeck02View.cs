/*
 * Puts the shared deck editor on the second page and adds what the run setup needs around it: a
 * way back, a way on and two hints. SetDeckEditData is the one entry for a changed deck. It passes
 * the deck to the editor and sets the button and the hints from the deck's own flags, so they
 * can't drift apart.
 */
using Pelso.CommonComponent.ResearchDeckEdit;
using static Pelso.Scene.ResearchDeck.ResearchDeckDefins;

namespace Pelso.Scene.ResearchDeck;

/// <summary>The deck editor, with the ways on and back.</summary>
public sealed class ResearchDeck02View : ResearchDeckViewBase, IResearchDeckViewDisplaySelectType
{
    [Field] ClassEvent.ResearchDeckClassEventView _classEventView = null!;
    [Field] ResearchDeckEditView _editView = null!;
    [Field] ResearchDeckMainDeckSelectButton _back = null!, _next = null!;
    [Field] SceneObject _hintEmpty = null!, _hintTwice = null!;

    public DisplaySelectType DisplaySelectType => DisplaySelectType.DeckSelect;
    public ResearchDeckEditView EditView => _editView;

    public ClassEvent.ResearchDeckClassEventView GetResearchDeckClassEventView() => _classEventView;
    public void SetClassEventId(long eventId) => _editView.ClassEventId = eventId;
    /// <summary>
    /// Both buttons share one action; the action type that comes with the tap tells them apart.
    /// </summary>
    public void SetButtonAction(Action<ButtonActtionTypeDeckSelect, int> action) => _back.ActionSetButtonEvent = _next.ActionSetButtonEvent = action;

    public void SetDeckEditData(ResearchDeckEditData deck, List<Sprite?> sprites)
    {
        _editView.SetDeckData(deck, sprites);
        _next.SetEnable(deck.IsDeckStatusOK);
        // At most one hint shows. A deck with gaps gets the first, a filled deck that still isn't
        // OK gets the second, and a filled deck that is OK gets neither.
        _hintEmpty.SetActive(!deck.IsFilled);
        _hintTwice.SetActive(deck.IsFilled && !deck.IsDeckStatusOK);
    }
}

public sealed class ResearchDeckMainDeckSelectButton : ActionButton<ButtonActtionTypeDeckSelect>;
