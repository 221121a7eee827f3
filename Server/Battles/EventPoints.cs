namespace Pelso.Server.Battles;

/// <summary>What a deck adds to an event's points, and what the points bring.</summary>
static class EventPoints
{
    /// <summary>In percent. Each card counts once, and of the borrowed cards only one.</summary>
    public static int DeckBonus(Visit visit, long eventId, UBattleDeck deck)
    {
        var cards = (from stone in new[] { deck.ChaostoneNo1, deck.ChaostoneNo2, deck.ChaostoneNo3, deck.ChaostoneNo4 }
            from row in visit.Rows<UEventSpecialEffectChaostone>().Where(row => row.ChaostoneNo == stone)
            let card = visit.Master<MEventSpecialEffectCard>(row.EventSpecialEffectCardId)
            let set = visit.Master<MEventSpecialEffect>(card.EventSpecialEffectId)
            where set.EventId == eventId
            select (card.CardId, row.IsRental, Points: EventCardBonus.Points(set, row.IsRental ? 0 : row.Evolution))).ToList();
        int FirstCategory(long cardId) => visit.Master<MEventSpecialEffect>(
            visit.Masters<MEventSpecialEffectCard>().First(row => row.CardId == cardId).EventSpecialEffectId).EventSpecialEffectCategory;
        var counted = cards.Where(static card => !card.IsRental)
            .Concat(cards.Where(static card => card.IsRental).OrderByDescending(card => FirstCategory(card.CardId)).Take(1));
        return Math.Min(counted.DistinctBy(static card => card.CardId).Sum(static card => card.Points), CEventSpecialEffect.MaxEventPtSpecialEffect);
    }

    public static CommonRewardList Gain(Visit visit, MEvent held, UEvent mine, int points)
    {
        mine.EventPt += points;
        var ladder = visit.Masters<MEventPtRewardContent>().FindAll(row => row.EventId == held.EventId);
        var received = visit.Rows<UEventPtRewardContent>();
        List<Reward> rewards = [];
        foreach (var step in ladder.Where(step => step.MinEventPt <= mine.EventPt && received.Find(step.EventPtRewardContentId) == null))
        {
            received.Put(new UEventPtRewardContent { EventPtRewardContentId = step.EventPtRewardContentId });
            rewards.Add(new(step.CommonRewardType, step.OptionId, step.Num));
        }
        rewards.AddRange(Loop(visit, held, mine.EventPt - ladder.Max(static step => step.MinEventPt)));
        return visit.Give(CAllItemGetRouteType.EventPt, rewards);
    }

    /// <summary>A finished loop is written as the next one with no reward yet, so that the device knows what comes next.</summary>
    static List<Reward> Loop(Visit visit, MEvent held, int pointsBeyond)
    {
        var loop = visit.Masters<MEventPtLoopRewardContent>().FindAll(row => row.EventId == held.EventId);
        if (pointsBeyond < 0 || loop.Count == 0) return [];
        var last = visit.Rows<UEventPtLoopRewardContent>().FindOrAdd(new() { EventId = held.EventId });
        var (paid, due) = (last.LoopCount * loop.Count + last.RewardNo, pointsBeyond / held.LoopPt);
        (last.LoopCount, last.RewardNo) = Math.DivRem(due, loop.Count);
        return [.. Enumerable.Range(paid, due - paid).Select(i => loop[i % loop.Count])
            .Select(static row => new Reward(row.CommonRewardType, row.OptionId, row.Num))];
    }
}
