/*
 * Draws cards from one gacha for one visit. Draw picks the ids, by gauge or by plain odds, and
 * hands them to Give, which logs them, adds the cards and reports the deed; then points, counters
 * and the bonus for tens follow. PickFirstTen only picks, so its ids have to go through Give to
 * reach the player. No price is taken here: paidBy is merely logged.
 */
namespace Pelso.Server.Draws;

/// <summary>One gacha: which cards fall out, and what is entered for them.</summary>
public sealed class Machine(Visit visit, MGasha gasha)
{
    public const int Ten = 10;
    const int DrawsInLog = 100;

    readonly Dictionary<CGashaSheetType, Odds> _odds = Enum.GetValues<CGashaSheetType>()
        .ToDictionary(static sheet => sheet, sheet => new Odds(visit.World, gasha.GashaId, sheet));

    public static Refusal Refused(string reason) => new(490, 1, reason);

    public CommonRewardList Draw(int count, CGashaConsumeType paidBy)
    {
        var mine = visit.Rows<UGasha>().FindOrAdd(new() { GashaId = gasha.GashaId });
        var ofEvent = visit.Masters<MGashaEvent>().Find(row => row.GashaId == gasha.GashaId);
        // The event's row decides about the gauge if there is one; otherwise only the standard
        // category has it.
        var hasGauge = ofEvent?.NeedGauge ?? gasha.GashaCategory == (int)CGashaCategory.Standard;
        // The spread runs the picks at once and in order, which matters because each one moves the
        // gauge.
        var cards = Give([.. Enumerable.Range(1, count).Select(place => hasGauge ? PickByGauge(mine, place) : Pick(place).CardId)], paidBy);
        if (ofEvent is { NeedGashaPt: true }) mine.PossessionGashaPt = Math.Min(mine.PossessionGashaPt + count, Stock.MostGashaPoints);
        if (count == Ten) GiveBonus(mine.TenShotCount++);
        else mine.SingleCount++;
        return cards;
    }

    /// <summary>Ten cards with an SSR among them, which the first run needs as its main card. Nothing is given yet.</summary>
    public long[] PickFirstTen()
    {
        Odds.Chance[] cards = [.. Enumerable.Range(1, Ten).Select(Pick)];
        if (!cards.Any(static card => card.Rarity == CCardRarity.SSR)) cards[visit.Random.Next(Ten)] = _odds[CGashaSheetType.SSRFixed].Pick(visit.Random);
        return [.. cards.Select(static card => card.CardId)];
    }

    /// <summary>
    /// Cards of one call share one time. If the last entry says 12:00:00 and the clock does too,
    /// this draw is logged at 12:00:01.
    /// </summary>
    public CommonRewardList Give(long[] cards, CGashaConsumeType paidBy)
    {
        var log = visit.Rows<UGashaLog>();
        // The history tells draws apart by their second.
        var next = log.Find(log.NextKey - 1)?.InsDate.AddSeconds(1);
        var time = next > visit.Now ? next.Value : visit.Now;
        foreach (var card in cards)
        {
            log.Put(new UGashaLog
            {
                LogNo = log.NextKey, InsDate = time, NameStringId = gasha.NameStringId, ConsumeType = (int)paidBy, CardId = card,
                IsConvert = CardCopies.WouldConvert(visit, card),
            });
            visit.Give(new Source(CAllItemGetRouteType.Gasha, gasha.GashaId), Reward.Card(card));
        }
        // Trims by whole draws, not rows: a hundred tens keep 1000 rows, a hundred singles 100.
        // Equal times would merge two draws into one.
        log.KeepLast(log.GroupBy(static row => row.InsDate).TakeLast(DrawsInLog).Sum(static draw => draw.Count()));
        visit.Report(Deed.Draw, cards.Length, gasha.GashaId);
        return Listed(cards);
    }

    public static CommonRewardList Listed(long[] cards) => new() { ItemEventInfo = [.. cards.Select(static card => Reward.Card(card).ToInfo())] };

    Odds.Chance Pick(int place) => _odds[place == Ten ? CGashaSheetType.TenShotFixed : CGashaSheetType.Single].Pick(visit.Random);

    /// <summary>
    /// The draw that fills the gauge is still ordinary; the one after it is the SSR. With a limit
    /// of 3, draws 1 to 3 fill it and the fourth pays and resets it to 0. A lucky SSR on the way
    /// does not reset it.
    /// </summary>
    long PickByGauge(UGasha mine, int place)
    {
        if (!mine.IsNextSSR)
        {
            mine.IsNextSSR = ++mine.SSRGauge >= CGashaSSRLimit.GashaSSRLimit;
            return Pick(place).CardId;
        }
        (mine.SSRGauge, mine.IsNextSSR) = (0, false);
        mine.FullGaugeCount++;
        return _odds[CGashaSheetType.SSRFixed].Pick(visit.Random).CardId;
    }

    /// <summary>
    /// Steps repeat in a cycle: with three, the tens numbered 0, 1, 2, 3 get steps 0, 1, 2, 0. A
    /// gacha without steps returns early, which also keeps the modulo from dividing by zero.
    /// </summary>
    void GiveBonus(int tensBefore)
    {
        if (visit.Masters<MGashaBonus>().FindAll(row => row.GashaId == gasha.GashaId) is not [_, ..] steps) return;
        var step = steps[tensBefore % steps.Count].GashaBonusId;
        var content = visit.Masters<MGashaBonusRewardContent>().First(row => row.GashaBonusId == step);
        visit.Give(new Source(CAllItemGetRouteType.GashaBonus, gasha.GashaId), new Reward(content.CommonRewardType, content.OptionId, content.Num));
    }
}
