/*
 * Keeps the figures behind the possession tab. The Add methods ask a card for its three bonuses
 * once and store them, so switching the shown bonus only picks another stored number. Deck totals
 * are left to ResearchDeckClassEventData, while the shares of single cards are kept here by
 * position. ToggleValueType moves the choice on, and the view must then read the values again.
 */
using Pelso.CommonComponent.ResearchDeckEdit;
using Pelso.Rules;
using Pelso.Scene.ResearchDeck.ClassEvent;
using ValueType = Pelso.Scene.ResearchDeck.ClassEvent.ResearchDeckClassEventDefines.ValueType;

namespace Pelso.Scene.Dialog.ClassEventSpecialEffect;

/// <summary>What the deck is worth, in all and card by card, and what the player's bonus cards are worth.</summary>
public sealed class ClassEventSpecialEffectDialogPosessionData(string deckName, long eventId)
{
    readonly ResearchDeckClassEventData _classEventData = new(eventId);
    /// <summary>
    /// Kept in the order of the support slots, one place behind the index that
    /// GetCurrentCharaValueData takes. With two supports, indexes 1 and 2 read entries 0 and 1, and
    /// index 3 gives null.
    /// </summary>
    readonly List<EventWorth> _supportCardCharaValueData = [];
    EventWorth _mainCardCharaValueData;

    public string DeckName => deckName;
    public List<CardValueData> CardValueDatas { get; } = [];

    /// <summary>The bonus that is written under the deck's cards.</summary>
    public ValueType CurrentValueType { get; private set; } = ValueType.SpecialEffect;

    public void AddMainCardValueTypeData(CardModel card) => _mainCardCharaValueData = WorthOf(card, false);
    public void AddSupportCardValueTypeData(CardModel card, bool isRental) => _supportCardCharaValueData.Add(WorthOf(card, isRental));
    public void AddDeckValueData(List<ResearchDeckEditCardModel> cards) => _classEventData.Set(cards);
    public void AddCardData(CardModel card) => CardValueDatas.Add(new(card, WorthOf(card, false)));
    /// <summary>
    /// Steps from SpecialEffect through Sticker to Ticket and back. Adding 1 relies on the enum's
    /// values following one another with Ticket at the end.
    /// </summary>
    public void ToggleValueType() => CurrentValueType = CurrentValueType == ValueType.Ticket ? ValueType.SpecialEffect : CurrentValueType + 1;
    public ResearchDeckClassEventData.ValueData? GetValueData(ValueType valueType) => _classEventData.GetValueData(valueType);

    /// <param name="index">0 is the main card, and the supports follow</param>
    public ValueData? GetCurrentCharaValueData(int index) => index > _supportCardCharaValueData.Count
        ? null : GetCharaValueData(index == 0 ? _mainCardCharaValueData : _supportCardCharaValueData[index - 1], CurrentValueType);

    /// <summary>
    /// Any type but Sticker and Ticket falls to the points.
    /// </summary>
    static ValueData GetCharaValueData(EventWorth worth, ValueType valueType) =>
        new(valueType, valueType switch { ValueType.Sticker => worth.Stickers, ValueType.Ticket => worth.Tickets, _ => worth.Points });

    EventWorth WorthOf(CardModel card, bool isRental) => new(card.GetEventPtSpecialEffectValue(eventId, isRental),
        card.GetStickerSpecialEffectValue(eventId, isRental), card.GetBossTicketSpecialEffectValue(eventId, isRental));

    /// <summary>
    /// Carries the type with the number so that the view can choose the matching text.
    /// </summary>
    public sealed record ValueData(ValueType ValueType, int EffectValue);

    /// <summary>
    /// IconSprite counts in the record's equality too, so two entries for one card differ while
    /// only one has its sprite.
    /// </summary>
    public sealed record CardValueData(CardModel CardModel, EventWorth Worth)
    {
        public Sprite? IconSprite { get; set; }
    }
}
