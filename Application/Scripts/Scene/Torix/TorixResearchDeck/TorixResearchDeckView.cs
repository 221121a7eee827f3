/*
 * Exposes the deck editor's view so that the presenter can hand it on.
 */
using Pelso.CommonComponent.ResearchDeckEdit;

namespace Pelso.Scene.Torix.TorixResearchDeck;

public sealed class TorixResearchDeckView : AnimatedView
{
    [Field] ResearchDeckEditView _deckEditView = null!;

    public ResearchDeckEditView DeckEditView => _deckEditView;
}
