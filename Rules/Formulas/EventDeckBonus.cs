namespace Pelso.Rules;

/// <summary>The percent that the stones of a battle deck add to an event's points.</summary>
public static class EventDeckBonus
{
    /// <param name="OwnCardIds">the player's cards in the run that made it</param>
    /// <param name="Loan">the card borrowed for that run, if it has a bonus in the event</param>
    /// <param name="Bonuses">those that it carries for the event</param>
    public sealed record Stone(long[] OwnCardIds, (long CardId, int Category)? Loan, IEnumerable<(long CardId, int Points)> Bonuses);

    /// <summary>Each card counts once, for the first stone that has it. Of the loans only one counts, and not beside an own copy.</summary>
    public static int[] Shares(IReadOnlyList<Stone> stones)
    {
        var lender = stones.Index().Where(static at => at.Item.Loan != null).OrderByDescending(static at => at.Item.Loan!.Value.Category)
            .Take(1).Where(at => !stones.Any(stone => stone.OwnCardIds.Contains(at.Item.Loan!.Value.CardId))).Select(static at => at.Index).FirstOrDefault(-1);
        HashSet<long> counted = [];
        return
        [
            .. stones.Select((stone, i) => stone.Bonuses.Where(bonus => (i == lender || bonus.CardId != stone.Loan?.CardId) && counted.Add(bonus.CardId))
                .Sum(static bonus => bonus.Points)),
        ];
    }

    public static int Total(IEnumerable<int> shares) => Math.Min(shares.Sum(), EventWorth.Most.Points);
}
