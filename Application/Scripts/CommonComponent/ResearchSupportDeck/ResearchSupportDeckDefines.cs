/*
 * Fixes the sizes of the deck ring and the kinds of tap.
 */
namespace Pelso.CommonComponent.ResearchSupportDeck;

public static class ResearchSupportDeckDefines
{
    /// <summary>
    /// Six decks pass through only four panels, DECK_ELEMENT_MAX, which are refilled as the ring
    /// turns.
    /// </summary>
    public const int DECK_ELEMENT_MAX = 4, DECK_COL_MAX = 4, Decks = 6;

    public enum ButtonActionType { None, Tab, Arrow, CardSelect, CardDetail, EffectDialog }
}
