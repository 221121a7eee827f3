/*
 * Maps bonus types and rarities to keys of the UIEvent texts and looks them up. Bonus texts are
 * returned unformatted, and the views put the number in with string.Format.
 */
using ValueType = Pelso.Scene.ResearchDeck.ClassEvent.ResearchDeckClassEventDefines.ValueType;

namespace Pelso.Scene.Dialog.ClassEventSpecialEffect;

/// <summary>The dialog's words. Those of a bonus have a place for its number.</summary>
public static class ClassEventSpecialEffectDialogCommon
{
    public static string GetUIEventString(string key) => StringCategory.UIEvent.Text(key);
    public static string GetTextTypeSpecialEffect() => GetUIEventString("Num_EventPtSpEff_01");
    public static string GetTextTypeSticker() => GetUIEventString("Num_EventStickerSpEff_01");
    public static string GetTextTypeTicket() => GetUIEventString("Num_BossTicketSpEff_01");

    /// <summary>
    /// An unlisted type gives an empty text, which string.Format accepts and returns empty.
    /// </summary>
    public static string GetValueTypeTmpText(ValueType valueType) => valueType switch
    {
        ValueType.SpecialEffect => GetTextTypeSpecialEffect(),
        ValueType.Sticker => GetTextTypeSticker(),
        ValueType.Ticket => GetTextTypeTicket(),
        _ => "",
    };

    /// <summary>
    /// Keys start at 02 for R. Any rarity not listed gives an empty text.
    /// </summary>
    public static string GetTextRarity(CCardRarity rarity) => rarity switch
    {
        CCardRarity.R => GetUIEventString("CardRarity_02"),
        CCardRarity.SR => GetUIEventString("CardRarity_03"),
        CCardRarity.SSR => GetUIEventString("CardRarity_04"),
        _ => "",
    };
}
