/*
 * Plays draws, purchases and runs against a server process that is killed again and again, then
 * checks the balances to the last coin. KillingWire does the killing and repeats the lost request,
 * so the test itself reads like undisturbed play. What the player had before, plus the rewards
 * that the runs reported, must equal what is there after the last round.
 */
using Api.App.Classes.Gasha;
using Api.App.Classes.Info;
using Api.App.Classes.Research;
using Api.App.Classes.Shop;
using Pelso.Rules;

namespace Pelso.Server.Tests.Whole;

public sealed class KilledPlayTests
{
    const int Rounds = 2, StandardGacha = 2, PriceOfDraw = 150, DiamondsOfOffer = 100;

    [Fact]
    public void Killed_under_draws_purchases_and_runs_the_server_loses_nothing_and_pays_nothing_twice()
    {
        string[] costly = [GashaApi.StandardSingle.Path, ShopApi.Verifyios.Path, ResearchApi.Start.Path, ResearchApi.Result.Path];
        var dice = new Random(5);
        using var server = new ServerProcess(FirstPlayer.Beginner, TestServer.RealWorld);
        // The four costly paths are fatal each time; of the other research steps, about one in 60
        // is.
        var wire = new KillingWire(server, path => costly.Contains(path) || path.StartsWith("/api/research/") && dice.Next(60) == 0);
        var before = wire.Ask(InfoApi.Basic).User!;
        var drawnBefore = wire.Ask(GashaApi.History).UGashaLog!.Count;

        List<ItemEventInfo> found = [];
        for (var round = 1; round <= Rounds; round++)
        {
            // Round 1 draws once and round 2 twice, three draws in all, which is what Draws works
            // out as 2 * 3 / 2.
            for (var each = 0; each < round; each++) wire.Ask(GashaApi.StandardSingle, new() { GashaId = StandardGacha });
            // The round serves as transaction number, so the two receipts differ, while a repeat
            // after a kill carries the same one.
            wire.Ask(ShopApi.Verifyios, new() { Receipt = new StoreReceipt(round, "pelso.product001", before.UUser![0].OpenId).Seal() });
            var run = new RunSteps(wire, round);
            run.Start(Departure(before));
            run.PlayUntil(CResearchState.Result);
            found.AddRange(wire.Ask(ResearchApi.Result).RewardList!.ItemEventInfo!);
        }

        const int Draws = Rounds * (Rounds + 1) / 2;
        var after = wire.Ask(InfoApi.Basic).User!;
        var (was, now) = (before.UStatus![0], after.UStatus![0]);
        // The least that must have happened: three draws, plus purchase, Start and Result in both
        // rounds, so 9 kills. Without this the test could pass undisturbed.
        Assert.True(wire.Kills >= Draws + 3 * Rounds);
        Assert.Equal(drawnBefore + Draws, wire.Ask(GashaApi.History).UGashaLog!.Count);
        // Three draws cost 450, so a draw paid twice or a reward given twice shows up here at
        // once.
        Assert.Equal(was.DiamondFree - Draws * PriceOfDraw + Found(CCommonRewardType.DiamondFree), now.DiamondFree);
        Assert.Equal(was.DiamondPaid + Rounds * DiamondsOfOffer, now.DiamondPaid);
        Assert.Equal(was.Coin + Found(CCommonRewardType.Coin), now.Coin);
        Assert.Equal(before.UChaostone!.Count + Rounds, after.UChaostone!.Count);
        // Two runs at 20 RP each. The tolerance allows for RP that grows back while the test is
        // running.
        Assert.Equal(CRPMax.RPMax - Rounds * 20, Stamina.RP(now, wire.Ask(GashaApi.History).CommonResponseParam!.ServerDate), tolerance: 1.0);

        int Found(CCommonRewardType type) => found.Where(reward => reward.CommonRewardType == (int)type).Sum(static reward => reward.Num);
    }

    /// <summary>
    /// A fixed deck without a loan, so the player must own these five cards; the stone is the first
    /// one in the player's list.
    /// </summary>
    static StartRequest Departure(BasicUser user) => new()
    {
        ResearchAreaId = 2, UseDeckNo = 1, RentalUserId = -1,
        UResearchDeck = new()
        {
            DeckNo = 1, MainCardId = 4, SupportCardId1 = 8, SupportCardId2 = 12, SupportCardId3 = 16, SupportCardId4 = 20,
            ChaostoneNo = user.UChaostone![0].ChaostoneNo,
        },
    };
}
