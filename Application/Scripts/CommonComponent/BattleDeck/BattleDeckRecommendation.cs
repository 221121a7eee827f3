namespace Pelso.CommonComponent.BattleDeck;

/// <summary>Chooses up to four stones of different cards, the strongest in a colour first.</summary>
public static class BattleDeckRecommendation
{
    /// <param name="favoured">an event whose stones come before all others, as long as they bring a bonus that the deck lacks</param>
    public static List<ChaostoneModel> Choose(IEnumerable<ChaostoneModel> stones, CAttributeType attribute, ClassEventModel? favoured)
    {
        List<ChaostoneModel> all = [.. stones];
        var first = favoured == null ? [] : WithBonus(all, Value, favoured.EventId);
        return [.. first.Concat(all.Except(first).OrderByDescending(Value)).DistinctBy(static stone => stone.CardId)
            .Take(BattleDeckDefines.DECK_COL_MAX_COUNT)];

        int Value(ChaostoneModel stone) => BattleDeckChaostone.CalcValueWithDearness(stone, attribute);
    }

    /// <summary>Only one borrowed card counts in a deck, so only one stone is chosen for such a card alone.</summary>
    static List<ChaostoneModel> WithBonus(List<ChaostoneModel> stones, Func<ChaostoneModel, int> value, long eventId)
    {
        var byLoan = stones.Where(stone => stone.HasEventSpecialEffect(eventId))
            .ToLookup(static stone => stone.ResearchDeck.SupportCard4 is { IsRental: true } rented
            && stone.EventSpecialEffectCardModelCollection.TrueForAll(effect => effect.CardId == rented.SupportCardId));
        HashSet<long> taken = [];
        return
        [
            .. byLoan[false].OrderByDescending(Bonus).Concat(byLoan[true].OrderByDescending(Bonus).ThenByDescending(value).Take(1))
                .Where(stone => stone.EventSpecialEffectCardModelCollection.Count(effect => taken.Add(effect.EventSpecialEffectCardId)) > 0),
        ];

        int Bonus(ChaostoneModel stone) => stone.GetEventPtSpecialEffectValue(eventId);
    }
}
