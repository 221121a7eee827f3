using Pelso.CommonComponent.ResearchDeckEdit;
using Pelso.Scene.Dialog.Carousel;
using Pelso.Scene.Torix.TorixTop;

namespace Pelso.Scene.Torix.TorixResearchDeck;

public sealed class TorixResearchDeckView : AnimatedView
{
    [Field] ResearchDeckEditView _deckEditView = null!;

    public ResearchDeckEditView DeckEditView => _deckEditView;
}
