/*
 * Finds things that the game asks for or displays but that no reward, sale, event or starting gift
 * ever hands out. Unobtainable takes the pairs of type and id from Wanted and strikes out those
 * from Given. Both sides must name a thing with the same reward type, or it is reported although
 * it can be had. A new source of things has to be added to Given, unless its table rows carry
 * CommonRewardType and OptionId, which are found by themselves.
 */
using Api.App.Classes.PartsResponse;
using Pelso.Definitions;

namespace Pelso.ContentBuild.Worlds;

/// <summary>Compares what a player needs or is shown with what can be had anywhere.</summary>
static class Supplies
{
    /// <summary>
    /// Ids of 0 or less are dropped first, so unused item slots are not reported. Except compares
    /// the pairs by value and also yields a thing wanted in several places only once.
    /// </summary>
    public static IEnumerable<string> Unobtainable(World world) =>
        Wanted(world.Masters).Where(thing => thing.Id > 0).Except(Given(world)).Select(thing => $"{thing.Type} {thing.Id}");

    static IEnumerable<(CCommonRewardType Type, long Id)> Wanted(Masters masters) =>
    [
        .. masters.Of<MCardTraining>().SelectMany(step => new[] { step.ItemId1, step.ItemId2, step.ItemId3, step.ItemId4, step.ItemId5, step.ItemId6 })
        .Select(Item),
        .. masters.Of<MCardEvolution>().Select(row => Item(row.ItemId)),
        .. masters.Of<MEvent>().Select(row => Item(row.BossTicketItemId)),
        .. masters.Of<MDearnessItem>().Select(gift => (CCommonRewardType.DearnessItem, gift.DearnessItemId)),
        .. CountersOf(masters, CExchangeConsumeType.ExchangeSticker).Select(id => (CCommonRewardType.Sticker, id)),
        .. CountersOf(masters, CExchangeConsumeType.GashaPt).Select(id => (CCommonRewardType.GashaPt, id)),
        .. masters.Of<MHonor>().Select(honor => (CCommonRewardType.Honor, honor.HonorId)),
        .. masters.Of<MBg>().Select(room => (CCommonRewardType.BG, room.BgGroupId)),
        .. masters.Of<MBGM>().Select(tune => (CCommonRewardType.BGM, tune.BGMId)),
        .. masters.Of<MCostumeLive2D>().Select(costume => (CCommonRewardType.CostumeLive2D, costume.CostumeLive2DId)),
        .. masters.Of<MCostumeSd>().Select(costume => (CCommonRewardType.CostumeSD, costume.CostumeSDId)),
    ];

    static IEnumerable<(CCommonRewardType Type, long Id)> Given(World world)
    {
        // Game compiles the start data and rewards at its first use, so this can run only once the
        // constructor of World is through.
        var (masters, start) = (world.Masters, world.Game.Start);
        return
        [
            .. masters.Tables.SelectMany(table => masters.Of(table).Cast<object>()).Concat(world.Game.LoginRewards)
                .Concat(masters.Of<MStandardBattle>().SelectMany(battle => battle.DropReward ?? [])).Select(RewardOf),
            .. masters.Of<MChaostoneSell>().Select(row => Item(row.ItemId)),
            .. masters.Of<MCardConversion>().Select(row => Item(row.ItemId)),
            .. masters.Of<MEvent>().Select(row => (CCommonRewardType.Sticker, row.ExchangeStickerId)),
            .. masters.Of<MGashaEvent>().Where(row => row.NeedGashaPt).Select(row => (CCommonRewardType.GashaPt, row.GashaId)),
            .. start.UHonor!.Select(row => (CCommonRewardType.Honor, row.HonorId)),
            .. start.UBgGroup!.Select(row => (CCommonRewardType.BG, row.BgGroupId)),
            .. start.UBGM!.Select(row => (CCommonRewardType.BGM, row.BGMId)),
            .. start.UCostumeLive2D!.Select(row => (CCommonRewardType.CostumeLive2D, row.CostumeLive2DId)),
            .. start.UCostumeSD!.Select(row => (CCommonRewardType.CostumeSD, row.CostumeSDId)),
        ];
    }

    /// <summary>
    /// Works by reflection on rows of any type. A row without an int CommonRewardType gives the
    /// default pair with id 0, which strikes out nothing, as Wanted keeps only ids above 0.
    /// OptionId must be a long: unboxing an int to long would throw.
    /// </summary>
    static (CCommonRewardType, long) RewardOf(object row) =>
        row.GetType().GetProperty("CommonRewardType")?.GetValue(row) is int type
            ? ((CCommonRewardType)type, (long)row.GetType().GetProperty("OptionId")!.GetValue(row)!) : default;

    /// <summary>
    /// What the exchange counters take as payment, sticker or gasha points by type, counts as
    /// wanted, since a counter is of no use without it.
    /// </summary>
    static IEnumerable<long> CountersOf(Masters masters, CExchangeConsumeType type) =>
        masters.Of<MExchange>().Where(counter => counter.ExchangeConsumeType == (int)type).Select(counter => counter.ExchangeConsumeOptionId);

    static (CCommonRewardType, long) Item(long id) => (CCommonRewardType.Item, id);
}
