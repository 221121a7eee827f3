/*
 * Collects stickers and boss tickets for the event whose dates include the present. Search fills
 * boxes during a run, Earnings turns them into rewards once there is a stone, and Bonus adds what
 * the deck's event cards are worth. Boxes remember their event's id, which lets them be paid out
 * later.
 */
namespace Pelso.Server.Runs;

/// <summary>What a run brings in for the running event. Boxes keep their worth when the event ends before the run does.</summary>
static class EventShare
{
    public static void Search(Run run)
    {
        // A hit adds one to the box row of this event, which is created at the first find.
        if (Running(run.Visit) is { } running && run.Random.Hits(CEventSticker.EventStickerDropProbability))
            run.Visit.Rows<UResearchEventItemBox>().FindOrAdd(new() { EventId = running.EventId }).Num++;
    }

    /// <summary>
    /// Stickers are looked up by each box's own event, so they are paid even when it has ended.
    /// Tickets depend on the stone's rank and need an event running now.
    /// </summary>
    public static IEnumerable<Reward> Earnings(Visit visit, UChaostone stone) =>
    [
        .. visit.Rows<UResearchEventItemBox>().Select(box => Stickers(visit.Master<MEvent>(box.EventId), box.Num * CEventSticker.EventStickerGetNum)),
        .. Running(visit) is { } running ? [Reward.Item(running.BossTicketItemId, (int)(CBossTicket)stone.ChaostoneRank)] : Array.Empty<Reward>(),
    ];

    /// <summary>Lets the stone carry the deck's bonus cards.</summary>
    /// <returns>what those of them pay at once that are the player's own</returns>
    public static Reward[] Bonus(Run run, UChaostone stone)
    {
        var visit = run.Visit;
        if (Running(visit) is not { } running) return [];
        EventWorth worth = default;
        // Evolution comes from the run, not from the card as it is owned now. The main card is
        // never a rental.
        var deck = run.Supporters.Select(static supporter => (supporter.Card.CardId, supporter.Evolution, supporter.IsRental))
            .Prepend((run.Row.MainCardId, run.Row.MainCardEvolution, false));
        foreach (var (cardId, evolution, isRental) in deck)
        {
            var rows = visit.Masters<MEventSpecialEffectCard>()
                .FindAll(row => row.CardId == cardId && visit.Master<MEventSpecialEffect>(row.EventSpecialEffectId).EventId == running.EventId);
            // Only a card with exactly one effect row for this event counts; none or several are
            // passed over.
            if (rows is not [var bonus]) continue;
            visit.Rows<UEventSpecialEffectChaostone>().Put(new UEventSpecialEffectChaostone
            {
                ChaostoneNo = stone.ChaostoneNo, EventSpecialEffectCardId = bonus.EventSpecialEffectCardId, Evolution = evolution, IsRental = isRental,
            });
            worth = worth.Plus(EventWorth.Of(visit.Master<MEventSpecialEffect>(bonus.EventSpecialEffectId), evolution, isRental));
        }
        // Both rewards are returned even when no card counted, and then their numbers are whatever
        // the default worth holds.
        return [Stickers(running, worth.Stickers), Reward.Item(running.BossTicketItemId, worth.Tickets)];
    }

    static MEvent? Running(Visit visit) => visit.Masters<MEvent>().Find(row => visit.IsWithin(row.StartDate, row.EndDate));

    static Reward Stickers(MEvent of, int num) => new(CCommonRewardType.Sticker, of.ExchangeStickerId, num);
}
