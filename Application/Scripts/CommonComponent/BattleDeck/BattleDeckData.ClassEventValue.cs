/*
 * Works out what a deck's stones add to the points of one event. DeckDataUpdate calls Update after
 * each change of the slots. Update describes the filled slots to EventDeckBonus, writes each share
 * back to its slot and keeps the total.
 */
using Pelso.Rules;

namespace Pelso.CommonComponent.BattleDeck;

public sealed partial class BattleDeckData
{
    /// <summary>The percent that a deck adds to an event's points.</summary>
    public sealed class ClassEventValue(ClassEventModel classEvent)
    {
        public ClassEventModel ClassEventModel => classEvent;
        public long EventId => classEvent.EventId;
        public int SpecialEffectValue { get; private set; }
        public bool IsMax => SpecialEffectValue == EventWorth.Most.Points;

        public void Update(BattleDeckData deck)
        {
            var slots = deck.GetAllChaostoneModel().FindAll(static slot => !slot.IsBlank);
            var shares = EventDeckBonus.Shares(slots.ConvertAll(slot => Describe(slot.SelfChaostoneModel!)));
            // Shares are matched to slots by position alone, so both lists have to keep the same
            // order.
            foreach (var (slot, share) in slots.Zip(shares))
            {
                slot.SetIsClassEventSpecialEffect(EventId);
                slot.AddClassEventSpecialEffectValue(share);
            }
            SpecialEffectValue = EventDeckBonus.Total(shares);
        }

        EventDeckBonus.Stone Describe(ChaostoneModel stone)
        {
            var run = stone.ResearchDeck;
            // Only the fourth support card can be a loan, and its model is looked up only then.
            var loan = run.SupportCard4.IsRental ? DomainModelManager.GetCardModel(run.SupportCard4.SupportCardId) : null;
            // A loan card is passed apart from the other four, and only if it has an effect for
            // this event; otherwise null stands in its place.
            return new([stone.CardId, run.SupportCard1.SupportCardId, run.SupportCard2.SupportCardId, run.SupportCard3.SupportCardId],
                loan?.HasEventSpecialEffect(EventId) == true
                    ? (loan.CardId, (int)loan.EventSpecialEffectCardModelCollection[0].EventSpecialEffectCategory) : null,
                stone.EventSpecialEffectCardModelCollection.FilterByEventId(EventId)
                    .Select(bonus => (bonus.CardId, stone.GetEventPtSpecialEffectValue(bonus))));
        }
    }
}
