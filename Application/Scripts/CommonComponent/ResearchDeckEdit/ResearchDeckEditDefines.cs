namespace Pelso.CommonComponent.ResearchDeckEdit;

public static class ResearchDeckEditDefines
{
    /// <summary>The only place that a borrowed card can take; it is never saved with the deck.</summary>
    public const int RENTAL_SUPPORT_COL = 4;

    public const int SYNCRO_NUM_VERY_GOOD = 1, SYNCRO_NUM_GOOD = 2, SYNCRO_NUM_LITTLE_BAD = 3, SYNCRO_NUM_BAD = 4;

    public enum ButtonAction
    {
        None, CardSelect, RentalSelect, CardDetail, ChaostoneSelect, ChaostoneDetail, MainCardSelect, TabSelect, DeckEffect, RecommendDeck,
    }

    /// <summary>Two heroes share one body, and so one place in a deck.</summary>
    public static long GetCharaId(CChara chara) => chara is CChara.Chara09 or CChara.Chara17 ? -1 : (long)chara;

    /// <summary>The server gets a name for every deck.</summary>
    public static string NameToSend(string? deckName) => string.IsNullOrEmpty(deckName) ? "デッキ" : deckName;

    public static string SyncroSprite(int grade) => $"ResearchDeck_Synchro{grade:D2}";
}
