namespace Pelso.CommonComponent.BattleDeck;

public static class BattleDeckDefines
{
    /// <summary>Panels of the strip, and slots of a deck.</summary>
    public const int DECK_DRAW_MAX_COUNT = 4, DECK_COL_MAX_COUNT = 4;

    public enum DialogCloseType { Cancel, Next, Confirm }
}
