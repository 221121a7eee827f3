/*
 * Works out the percent that a deck adds to an event's points, and pays out what the player's
 * points have reached. DeckBonus describes each stone by its cards and effect points and leaves
 * the sum to EventDeckBonus. Gain takes its points as they are, without applying that bonus, then
 * pays the ladder's open steps and lets Loop pay the repeating rewards beyond the ladder. Both
 * kinds of payment are noted in the player's rows, so a later gain pays just what is new.
 */
namespace Pelso.Server.Battles;

/// <summary>What a deck adds to an event's points, and what the points bring.</summary>
static class EventPoints
{
    /// <summary>In percent.</summary>
    public static int DeckBonus(Visit visit, long eventId, UBattleDeck deck) => EventDeckBonus.Total(EventDeckBonus.Shares(
    [
        .. new[] { deck.ChaostoneNo1, deck.ChaostoneNo2, deck.ChaostoneNo3, deck.ChaostoneNo4 }
            .Select(no => visit.Rows<UChaostone>().Find(no)).OfType<UChaostone>().Select(stone => Describe(visit, eventId, stone)),
    ]));

    /// <summary>Each reward is entered with the points that it stands at.</summary>
    public static CommonRewardList Gain(Visit visit, MEvent held, UEvent mine, int points)
    {
        mine.EventPt += points;
        // The ladder needs at least one row for the event, because Max further down throws on an
        // empty list.
        var ladder = visit.Masters<MEventPtRewardContent>().FindAll(row => row.EventId == held.EventId);
        var received = visit.Rows<UEventPtRewardContent>();
        List<(int Points, Reward Reward)> reached = [];
        // Looks at the whole ladder up to the new total, not just the stretch gained now, so a
        // step that was passed but never noted is still paid.
        foreach (var step in ladder.Where(step => step.MinEventPt <= mine.EventPt && received.Find(step.EventPtRewardContentId) == null))
        {
            received.Put(new UEventPtRewardContent { EventPtRewardContentId = step.EventPtRewardContentId });
            reached.Add((step.MinEventPt, new(step.CommonRewardType, step.OptionId, step.Num)));
        }
        reached.AddRange(Loop(visit, held, mine.EventPt, ladder.Max(static step => step.MinEventPt)));
        return reached.Aggregate(new CommonRewardList { ItemEventInfo = [] },
            (given, step) => given.And(visit.Give(new Source(CAllItemGetRouteType.EventPt, step.Points), step.Reward)));
    }

    static EventDeckBonus.Stone Describe(Visit visit, long eventId, UChaostone stone)
    {
        // Stays empty unless the fourth support card is rented.
        var loan = visit.Masters<MEventSpecialEffectCard>().FindAll(row => stone.IsSupport4Rental && row.CardId == stone.Support4CardId).ConvertAll(SetOf);
        // The stone's own card and its first three supports go in as plain ids; a rented fourth
        // goes in apart, or as null.
        return new([visit.Master<MChaostone>(stone.ChaostoneId).CardId, stone.Support1CardId, stone.Support2CardId, stone.Support3CardId],
            loan.Exists(set => set.EventId == eventId) ? (stone.Support4CardId, loan[0].EventSpecialEffectCategory) : null,
            from row in visit.Rows<UEventSpecialEffectChaostone>().Where(row => row.ChaostoneNo == stone.ChaostoneNo)
            let card = visit.Master<MEventSpecialEffectCard>(row.EventSpecialEffectCardId)
            where SetOf(card).EventId == eventId
            select (card.CardId, EventWorth.Of(SetOf(card), row.Evolution, row.IsRental).Points));

        MEventSpecialEffect SetOf(MEventSpecialEffectCard card) => visit.Master<MEventSpecialEffect>(card.EventSpecialEffectId);
    }

    /// <summary>A finished loop is written as the next one with no reward yet, so that the device knows what comes next.</summary>
    static List<(int Points, Reward Reward)> Loop(Visit visit, MEvent held, int points, int endOfLadder)
    {
        var loop = visit.Masters<MEventPtLoopRewardContent>().FindAll(row => row.EventId == held.EventId);
        if (points < endOfLadder || loop.Count == 0) return [];
        var last = visit.Rows<UEventPtLoopRewardContent>().FindOrAdd(new() { EventId = held.EventId });
        // Both counts run from the end of the ladder, and paid must be read before the row is
        // overwritten. With a ladder ending at 1000, LoopPt 100 and 3 loop rewards, a row of (1,
        // 1) gives paid 4; 1720 points give due 7, stored as (2, 1).
        var (paid, due) = (last.LoopCount * loop.Count + last.RewardNo, (points - endOfLadder) / held.LoopPt);
        (last.LoopCount, last.RewardNo) = Math.DivRem(due, loop.Count);
        // In that example i runs over 4, 5 and 6, which pays loop rows 1, 2 and 0 at 1500, 1600
        // and 1700 points.
        return
        [
            .. from i in Enumerable.Range(paid, due - paid)
               let row = loop[i % loop.Count]
               select (endOfLadder + held.LoopPt * (i + 1), new Reward(row.CommonRewardType, row.OptionId, row.Num)),
        ];
    }
}
