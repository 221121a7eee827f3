namespace Pelso.CommonComponent.BattleDeck;

public sealed partial class BattleDeckData
{
    /// <summary>The percent that a deck adds to an event's points. Each card counts once, and of borrowed cards only one.</summary>
    public sealed class ClassEventValue(ClassEventModel classEvent)
    {
        public ClassEventModel ClassEventModel => classEvent;
        public long EventId => classEvent.EventId;
        public int SpecialEffectValue { get; private set; }
        public bool IsMax => SpecialEffectValue == CEventSpecialEffect.MaxEventPtSpecialEffect;

        public void Update(BattleDeckData deck)
        {
            var slots = deck.GetAllChaostoneModel().FindAll(static slot => !slot.IsBlank);
            var counting = slots.Where(slot => RentedCard(slot) != null)
                .MaxBy(slot => RentedCard(slot)!.EventSpecialEffectCardModelCollection[0].EventSpecialEffectCategory);
            if (counting != null && slots.SelectMany(OwnCardIds).Contains(RentedCard(counting)!.CardId)) counting = null;

            HashSet<long> counted = [];
            foreach (var slot in slots)
            {
                slot.SetIsClassEventSpecialEffect(EventId);
                var ignored = ReferenceEquals(slot, counting) ? null : RentedCard(slot)?.CardId;
                foreach (var effect in slot.SelfChaostoneModel!.EventSpecialEffectCardModelCollection.FilterByEventId(EventId))
                    if (effect.CardId != ignored && counted.Add(effect.EventSpecialEffectCardId)) slot.AddClassEventSpecialEffectValue(effect);
            }
            SpecialEffectValue = Math.Min(slots.Sum(static slot => slot.SpecialEffectValue), CEventSpecialEffect.MaxEventPtSpecialEffect);
        }

        static long[] OwnCardIds(BattleDeckChaostone slot)
        {
            var run = slot.SelfChaostoneModel!.ResearchDeck;
            return [slot.CardId, run.SupportCard1.SupportCardId, run.SupportCard2.SupportCardId, run.SupportCard3.SupportCardId];
        }

        CardModel? RentedCard(BattleDeckChaostone slot) => slot.SelfChaostoneModel!.ResearchDeck.SupportCard4 is { IsRental: true } rented
            && DomainModelManager.GetCardModel(rented.SupportCardId) is { } card && card.HasEventSpecialEffect(EventId) ? card : null;
    }
}
