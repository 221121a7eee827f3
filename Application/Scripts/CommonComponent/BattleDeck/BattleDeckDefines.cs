namespace Pelso.CommonComponent.BattleDeck;

public static class BattleDeckDefines
{
    /// <summary>Panels of the strip, and slots of a deck.</summary>
    public const int DECK_DRAW_MAX_COUNT = 4, DECK_COL_MAX_COUNT = 4;

    /// <summary>The argument is the slot for a stone, the deck's number for a tab, and 0 for the arrow to the right.</summary>
    public enum ButtonAction { None, DeckName, Character, Chaostone, ChaostoneInfo, LinkSkill, Auto, Arrow, DeckTab, ChaostoneDefail, EventValueInfo }

    public enum ChaostoneDisplay { Total = 1, Red, Blue, Yellow, Green }

    /// <summary>Next hands over to the other picker.</summary>
    public enum DialogCloseType { Cancel, Next, Confirm }
}
