using Pelso.Playtest.Samples;
using Pelso.Scene;
using Pelso.Scene.Gasha;
using Pelso.Scene.Gasha.GashaIngame;
using Pelso.Scene.Gasha.GashaTop;
using static Pelso.Scene.Gasha.GashaIngame.GashaOmen;

namespace Pelso.Application.Tests.Gacha;

public sealed class DrawTests : IDisposable
{
    const long R = 4, SR = 2, SSR = 5, StartDash = 4;

    readonly PlayedGame _game = new(new());

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_door_never_promises_more_than_comes() => _game.Play(static walk =>
    {
        Assert.Equal([(White, 99)], Omens(R, false));
        Assert.Equal([(White, 50), (Gold, 49)], Omens(SR, true));
        Assert.Equal([(Gold, 20), (NightRainbow, 40), (Rainbow, 39)], Omens(SSR, false));
        Assert.Equal([(Gold, 10), (NightRainbow, 40), (Rainbow, 40), (MessageRainbow, 9)], Omens(SSR, true));
        return Task.CompletedTask;

        static IEnumerable<(GashaOmen, int)> Omens(long best, bool isFeatured) => Enumerable.Range(1, 99)
            .CountBy(roll => GashaOmens.Of([new(Draws.Card(R), true, false), new(Draws.Card(best), true, isFeatured)], roll))
            .Select(static omen => (omen.Key, omen.Value));
    });

    [Fact]
    public void After_a_skip_at_the_door_each_SSR_and_each_new_SR_still_waits_for_its_tap() => _game.Play(static async walk =>
    {
        Draws.Stage(R, SR, SR, SSR, 8, SSR);
        await walk.Tap("gashaEffectSkipButton");
        List<CCardRarity> waited = [];
        await walk.Wait(5);
        while (Walk.All<GashaTimelineController>() is [var timeline] && waited.Count < 6)
        {
            waited.Add(timeline.Rarity);
            await walk.TapScreen();
            await walk.Wait(5);
        }
        Assert.Equal([CCardRarity.SR, CCardRarity.SSR, CCardRarity.SSR], waited);
        Assert.True(walk.IsShown("normalButton"));
    });

    [Theory]
    [InlineData(2, 1, true)]
    [InlineData(StartDash, 2, false)]
    public void After_the_last_paid_ticket_only_a_gacha_with_a_price_offers_another_draw(long gashaId, long ticket, bool isOffered) => _game.Play(async walk =>
    {
        walk.Game.Arrange(visit =>
        {
            foreach (var row in visit.Rows<UGashaTicket>()) row.Num = 0;
            visit.Rows<UGashaTicketPaid>().Need(ticket).Num = 1;
        });
        // Any draw brings the changed rows to the device.
        await Draws.Ten(Draws.OfEvent).Request(default);
        var drawn = await GashaOffer.Of(DomainModelManager.GetGashaModel(gashaId)!, CGashaLotteryType.Single).Request(default);
        var again = GashaOffer.Repeating(drawn);
        Assert.Equal((ticket, isOffered), (drawn.GashaTicketPaidId, again.CanBeRepeated));
        if (isOffered) Assert.Equal((false, 150), (again.Question().IsUseItem, again.Question().Cost));
    });

    [Fact]
    public void The_daily_draw_opens_again_when_the_day_changes_while_the_game_runs() => _game.Play(static async walk =>
    {
        await new GashaOffer(Draws.Standard, false, IsDaily: true).Request(default);
        Assert.True(Draws.Standard.CanDiamondPaidDaily);
        HttpRequestManager.UpdateLastRequestDate(Pelso.Rules.GameCalendar.NextDay(HttpRequestManager.LastRequestDate));
        Assert.False(Draws.Standard.CanDiamondPaidDaily);
    });

    [Fact]
    public void The_preview_of_an_R_card_grows_the_effects_that_it_gains() => _game.Play(static async walk =>
    {
        GashaCardDetailDialog.Open(new(Draws.Card(R)), default).Forget();
        await walk.Dialog<GashaCardDetailDialog>();
        var atFirst = Walk.All<SupportEffectPanel03View>().Count;
        await walk.Tap("maxLevelCardBtn");
        await walk.Wait(.5);
        Assert.True(Walk.All<SupportEffectPanel03View>().Count > atFirst);
    });
}
