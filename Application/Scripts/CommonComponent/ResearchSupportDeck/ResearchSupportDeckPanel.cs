/*
 * Spreads a deck's cards over the places of one ring panel and adds the place's number to each
 * tap.
 */
using static Pelso.CommonComponent.ResearchSupportDeck.ResearchSupportDeckDefines;

namespace Pelso.CommonComponent.ResearchSupportDeck;

/// <summary>One page of the ring.</summary>
public sealed class ResearchSupportDeckPanel : Component
{
    [Field] ResearchSupportDeckLinkCard[] _linkCard02s = null!;

    public void SetButtonAction(Action<ButtonActionType, int> action)
    {
        // Places count from 1 here, and the control takes the 1 off again. Each closure keeps its
        // own index, as the loop variable is new in each round.
        foreach (var (index, place) in _linkCard02s.Index()) place.SetButtonAction(type => action(type, index + 1));
    }

    public void SetPanelData(ResearchSupportDeckData deck, Func<CardModel, Sprite?> pictureOf)
    {
        // Pairs place and card by position and stops at the shorter row. An empty place never asks
        // for a picture.
        foreach (var (place, card) in _linkCard02s.Zip(deck.GetDeckCardModels())) place.SetData(card, card == null ? null : pictureOf(card));
    }
}
