/*
 * Prepares the deck editor for use outside a run and turns its decks into one request. Both
 * methods work on the same edit control. In the request a deck without a stone carries -1 as its
 * stone number.
 */
using Pelso.CommonComponent.ResearchDeckEdit;
using Pelso.SystemManager.HttpRequest.Deck;

namespace Pelso.Scene.Torix.TorixResearchDeck;

public sealed class TorixResearchDeckModelControl : ModelBase
{
    readonly ResearchDeckEditControl _deckEditControl = new(isTorixEdit: true);

    /// <summary>Loads what any of the decks needs, so that a tab shows its deck at once.</summary>
    public async Task Initialize(ResearchDeckEditView view, ResearchDeckEditResourceHandler pictures, CancellationToken token)
    {
        new ResearchDeckEditDialogs(_deckEditControl, token).Install(isBeforeRun: false);
        _deckEditControl.Initialize(pictures, token);
        _deckEditControl.Connect(view);
        // Pictures and Live2D load side by side. If either fails, the fault surfaces here once
        // both have ended, and the main card is not set.
        await Task.WhenAll(pictures.TaskAllLoad(token), _deckEditControl.TaskLoadAllDeckLive2D());
        await _deckEditControl.TaskSetMainCardSpriteLive2D();
    }

    /// <summary>Sends every deck, changed or not.</summary>
    public Task TaskApiDeckUpdate(CancellationToken token) => APIDeckResearch.Request(
    [
        .. _deckEditControl.GetAllDeckEditData().Select(static deck => new APIDeckResearch.ResearchDeckRequest(
            deck.DeckNo, ResearchDeckEditDefines.NameToSend(deck.DeckName), deck.MainCard.CardId,
            deck.GetSupportCardModel(1).CardId, deck.GetSupportCardModel(2).CardId, deck.GetSupportCardModel(3).CardId,
            deck.ChaostoneModel?.ChaostoneNo ?? -1)),
    ], token);
}
