/*
 * Holds what the card tab shows: the event's logo and one entry for each category added. An entry
 * works out its title, cards and worth when it is constructed, while a card's names are looked up
 * on every read. Its worth comes from the first card alone and is indexed by evolution, so entry 0
 * is the worth without a limit break.
 */
using Pelso.Rules;
using static Pelso.Scene.Dialog.ClassEventSpecialEffect.ClassEventSpecialEffectDialogCommon;

namespace Pelso.Scene.Dialog.ClassEventSpecialEffect;

/// <summary>The classes of bonus cards, each with its worth at every limit break.</summary>
public sealed class ClassEventSpecialEffectDialogDetailData
{
    public List<EffectData> EffectDatas { get; } = [];
    public Sprite? EventLogo { get; set; }

    /// <summary>
    /// The number comes from the order of calls, so an empty category must be added too: leaving
    /// out the second would title the third EventSpEff02.
    /// </summary>
    public void AddData(EventSpecialEffectCardModelCollection cards) => EffectDatas.Add(new(cards, EffectDatas.Count + 1));

    public sealed class EffectData(EventSpecialEffectCardModelCollection cards, int number)
    {
        public string EffectTitle { get; } = GetUIEventString($"EventSpEff{number:D2}");
        public List<CardData> CardModels { get; } = [.. cards.Select(static card => new CardData(card.CardModel))];

        /// <summary>Empty for a class without cards.</summary>
        public List<EventWorth> EffectValueDatas { get; } =
        [
            .. from card in cards.Take(1)
            from evolution in Enumerable.Range(0, CCardEvolution.CardEvolutionMax + 1)
            select new EventWorth(card.GetEventPtSpecialEffectValue(evolution), card.GetStickerSpecialEffectValue(evolution),
                card.GetBossTicketSpecialEffectValue(evolution)),
        ];
    }

    public class CardData(CardModel card)
    {
        public CardModel CardModel => card;
        public string CardName => StringCategory.UIEvent.Text("CardInfo02", GetTextRarity(card.Rarity), card.CardName);
        public string CharaName => card.CharaModel.CharaName;
        public Sprite? IconSprite { get; set; }
    }
}
