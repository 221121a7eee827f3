/*
 * Checks drawing cards from the offer to the cards owned: the omens at the door, skipping and
 * tapping through the animation, tickets and daily draws, recovery after closing the game, and
 * missing files. Draws supplies cards, offers and staged draws, while the walk taps through the
 * scenes that follow. Some tests call Request, which draws without the question; others call Draw,
 * which first opens a PurchaseConfirmDialog. Tests that reopen the game call Play twice on the
 * same PlayedGame, so the second visit finds what the server kept.
 */
using Api.App.Classes.Gasha;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.CacheClears;
using Pelso.Engine.Animation;
using Pelso.Playtest.Roads;
using Pelso.Playtest.Samples;
using Pelso.Scene;
using Pelso.Scene.Gasha;
using Pelso.Scene.Gasha.GashaIngame;
using Pelso.Scene.Gasha.GashaReplay;
using Pelso.Scene.Gasha.GashaTop;
using Pelso.SystemManager.HttpRequest;
using Pelso.SystemManager.HttpRequest.Gasha;
using static Pelso.Scene.Gasha.GashaIngame.GashaOmen;

namespace Pelso.Application.Tests.Gacha;

public sealed class DrawTests : IDisposable
{
    /// <summary>
    /// The first three are card ids for Draws, one card for each rarity, while StartDash is the id
    /// of a gasha. R and StartDash are equal by number but not interchangeable.
    /// </summary>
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

        // Tries the rolls 1 to 99 on a draw of one R card and the best card. CountBy lists the
        // omens in the order they first appear, so the expected lists also fix which omen comes
        // first as the roll rises. For a featured SR, 50 rolls give White and 49 give Gold.
        static IEnumerable<(GashaOmen, int)> Omens(long best, bool isFeatured) => Enumerable.Range(1, 99)
            .CountBy(roll => GashaOmens.Of(GashaOmens.BestOf([new(Draws.Card(R), true, false), new(Draws.Card(best), true, isFeatured)]), roll))
            .Select(static omen => (omen.Key, omen.Value));
    });

    [Fact]
    public void After_a_skip_at_the_door_each_SSR_and_each_new_SR_still_waits_for_its_tap() => _game.Play(static async walk =>
    {
        // Six cards, with SR and SSR each drawn twice. The second SR is no longer new and passes
        // without a tap, whereas the second SSR waits like the first, which leaves three stops.
        Draws.Stage(R, SR, SR, SSR, 8, SSR);
        await walk.Tap("gashaEffectSkipButton");
        List<CCardRarity> waited = [];
        await walk.Wait(6);
        // The loop goes on while exactly one timeline is on the screen. The wait before each look
        // lets cards pass that need no tap, and the limit of six, one for each card, ends the loop
        // if a tap has no effect.
        while (Walk.All<GashaTimelineController>() is [var timeline] && waited.Count < 6)
        {
            waited.Add(timeline.Rarity);
            await walk.TapScreen();
            await walk.Wait(6);
        }
        Assert.Equal([CCardRarity.SR, CCardRarity.SSR, CCardRarity.SSR], waited);
        Assert.True(walk.IsShown("normalButton"));
    });

    [Fact]
    public void A_skip_leaves_the_card_that_waits_for_its_tap() => _game.Play(static async walk =>
    {
        GashaReplayScene.ToNextScene(new() { TargetCardModelList = [Draws.Card(SSR)], AfterPlaybackScene = SceneType.HomeTop });
        await walk.Scene(SceneType.GashaReplay);
        await walk.Wait(12);
        // By now the card waits for its tap. Skipping must not count as that tap, so the scene is
        // checked again after a pause and left by a real tap.
        await walk.Tap("skipButton");
        await walk.Wait(6);
        Assert.Equal(SceneType.GashaReplay, SceneManager.CurrentSceneType);
        await walk.TapScreen();
        await walk.Scene(SceneType.HomeTop);
    });

    [Fact]
    public void A_card_that_is_tapped_while_it_sways_leaves_the_next_one_its_place() => _game.Play(static async walk =>
    {
        Draws.Stage(SSR, SSR);
        await walk.Tap("gashaEffectSkipButton");
        var card = Walk.All<GashaTimelineController>()[0].Object.FindBelow("rare4Float")!.Transform;
        // Taps while the sway has enlarged the card. A tap at rest would prove nothing, since
        // scale and shift would already have the values expected below.
        await walk.Until(() => card.LocalScale.X > 1.04f, "see it come close", 20);
        await walk.TapScreen();
        await walk.Wait(2);
        // The same transform is read again for the second card, so any scale or shift left over
        // from the first would show here.
        Assert.Equal((1, default), (card.LocalScale.X, card.Shift));
    });

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_points_of_a_draw_are_told_once_no_copy_waits_to_be_merged(bool hasCopy) => _game.Play(async walk =>
    {
        // Opens the scene with a made-up result, so that IsNeedSynthesis can be set freely.
        // Exactly one of the two panels may be shown: the merge if a copy waits, otherwise the
        // points.
        GashaIngameScene.ToNextScene(new()
        {
            RollType = GashaRollType.EventSingleRoll, GashaId = Draws.OfEvent.GashaId, Datas = [new(Draws.Card(R), false, false)], IsNeedSynthesis = hasCopy,
        });
        await walk.SkipDraw();
        await walk.Wait(1);
        Assert.Equal((hasCopy, !hasCopy), (walk.IsShown("synthesisObj"), walk.IsShown("gashaPtObj")));
    });

    [Theory]
    [InlineData(2, 1, true)]
    [InlineData(StartDash, 2, false)]
    public void The_last_paid_ticket_ends_the_draws_after_a_merge_or_without_a_price(long gashaId, long ticket, bool isOffered) => _game.Play(async walk =>
    {
        walk.Game.Arrange(visit =>
        {
            // Empties the ordinary tickets and leaves a single paid one, so that the draw below
            // has to spend it and no ticket is left for another.
            foreach (var row in visit.Rows<UGashaTicket>()) row.Num = 0;
            visit.Rows<UGashaTicketPaid>().Need(ticket).Num = 1;
        });
        // Any draw brings the changed rows to the device.
        await Draws.Ten(Draws.OfEvent).Request(default);
        var drawn = await Draws.One(DomainModelManager.GetGashaModel(gashaId)!).Request(default);
        var again = GashaOffer.Repeating(drawn);
        // After a merge the draw cannot be repeated in either case. Without one it depends on the
        // gasha, and where it is offered, the question asks for 150 and no longer for an item.
        Assert.Equal((ticket, isOffered, false), (drawn.GashaTicketPaidId, again.CanBeRepeated(hasMerged: false), again.CanBeRepeated(hasMerged: true)));
        if (isOffered) Assert.Equal((false, 150), (again.Question().IsUseItem, again.Question().Cost));
    });

    [Fact]
    public void The_daily_draw_opens_again_when_the_day_changes_while_the_game_runs() => _game.Play(static async walk =>
    {
        await new GashaOffer(Draws.Standard, false, IsDaily: true).Request(default);
        // The property is true once the draw of the day has been made and false while it is open,
        // so it turns false when the date moves on.
        Assert.True(Draws.Standard.CanDiamondPaidDaily);
        HttpRequestManager.UpdateLastRequestDate(Pelso.Rules.GameCalendar.NextDay(HttpRequestManager.LastRequestDate));
        Assert.False(Draws.Standard.CanDiamondPaidDaily);
    });

    [Theory]
    [InlineData(null)]
    [InlineData("prompt")]
    [InlineData("synthesisObj")]
    public void A_game_that_is_closed_in_a_draw_has_paid_once_and_holds_its_cards(string? shownAtClosing)
    {
        // Declared outside both visits, because the second compares its balance with the one read
        // in the first.
        var diamonds = 0;
        _game.Play(async walk =>
        {
            diamonds = DomainModelManager.GetUserStatusModel().DiamondTotal;
            // Left running, because the draw waits for the dialog that the script answers below.
            Draws.Ten(Draws.OfEvent).Draw(default).Forget();
            await walk.Dialog<PurchaseConfirmDialog>();
            if (shownAtClosing == null)
            {
                // The server has drawn, and the device never stores its answer.
                await GashaApi.EventTenShot.Send(new() { GashaId = Draws.OfEvent.GashaId }, default);
                return;
            }
            await walk.Press(1);
            // With "prompt" the game closes while the animation is still waiting; with
            // "synthesisObj" it closes after the skip, at the merge.
            if (shownAtClosing == "synthesisObj") await walk.SkipDraw();
            await walk.Stop("closing", shownAtClosing);
        });
        _game.Play(async walk =>
        {
            var log = (await APIGashaHistory.Request(default)).GashaLogInfo;
            // Cards of one draw share their InsDate, so those with the date of the first entry
            // make up one draw of ten. Together with 1500 diamonds spent and a TenShotCount of 1,
            // this shows that reopening neither repeats nor loses the draw.
            var drawn = log.FindAll(card => card.InsDate == log[0].InsDate);
            Assert.Equal((diamonds - 1500, 10, 1), (DomainModelManager.GetUserStatusModel().DiamondTotal, drawn.Count, Draws.OfEvent.TenShotCount));
            Assert.All(drawn, static card => Assert.True(card.CardModel.HasCard));
            Assert.False(ServerDataManager.ExistsUTmpCard());
        });
    }

    [Theory]
    [InlineData(2, "Fade", "Slide", "Slide", "Fade")]
    [InlineData(12, "Fade", "Fade", "Fade", "Fade")]
    public void The_backgrounds_go_round_and_a_pair_only_fades(long gashaId, params string[] transitions)
    {
        // Uses a game of its own with a set date instead of the shared field, as the backgrounds
        // are checked for that day.
        using var game = new PlayedGame(new() { Now = Setup.At(2026, 6, 17) });
        game.Play(async walk =>
        {
            GashaTopScene.ToNextScene(gashaId);
            await walk.Scene(SceneType.GashaTop);
            var animator = Walk.All<GashaTopBgAnim>()[0].Object.GetComponent<Animator>()!;
            var picture = walk.Driver.Find("gashaBgImage01")!.GetComponent<OskorUI.OskorImage>()!;
            List<string> shown = [picture.Sprite!.Name];
            foreach (var transition in transitions)
            {
                await walk.Until(() => !animator.GetState().Is("On"), "see a change", 4);
                Assert.True(animator.GetState().Is(transition), transition);
                // The picture is read after the state is back at On, when the change is over.
                await walk.Until(() => animator.GetState().Is("On"), "see it end", 1);
                shown.Add(picture.Sprite!.Name);
            }
            var count = gashaId == 2 ? 3 : 2;
            Assert.Equal(count, shown.Distinct().Count());
            // Five pictures are noted, the first and one after each of four changes. With three
            // backgrounds, the first two must equal the last two; with a pair, the first three
            // must equal the last three.
            Assert.Equal(shown[..^count], shown[count..]);
        });
    }

    [Fact]
    public void The_loading_screen_goes_when_the_cards_files_cannot_be_fetched() => _game.Play(static async walk =>
    {
        // Deletes the stored files of the card, so that the draw has to fetch them again.
        var deletion = CacheClearDeckMaker.CreateDeckMaker(false, false);
        deletion.Directories.Add(Accessor.GetDirectory(Draws.Card(1).GetCardDirectoryPath(), CatalogType.Storage)!);
        deletion.Create().DeleteFiles();
        var isRefused = false;
        // The assignment inside the condition also notes that a file was refused. Requests to
        // /api/ still pass, so the draw itself succeeds and just the download hangs.
        walk.Game.Line.IsCut = path => !path.StartsWith("/api/") && (isRefused = true);

        using var leaving = new CancellationTokenSource();
        var draw = Draws.Ten(Draws.OfEvent).Request(leaving.Token);
        await walk.Until(() => isRefused && IsLoading(), "wait for the files");
        leaving.Cancel();
        // ThrowsAnyAsync also accepts derived types such as TaskCanceledException, which a
        // cancelled task may throw.
        await Assert.ThrowsAnyAsync<OperationCanceledException>(() => draw);
        await walk.Until(static () => !IsLoading(), "see the loading screen go", 3);

        static bool IsLoading() => Walk.All<NowLoadingController>()[0].Object.GetComponentsInChildren<Animator>().Any();
    });

    [Fact]
    public void One_can_draw_when_the_picture_beside_the_question_cannot_be_fetched() => _game.Play(static async walk =>
    {
        var deletion = CacheClearDeckMaker.CreateDeckMaker(false, false);
        deletion.Directories.Add(Accessor.GetDirectory(PelsoPathGetter.GetGashaBasePath() + "BG", CatalogType.Storage)!);
        deletion.Create().DeleteFiles();
        walk.Game.Line.IsCut = static path => !path.StartsWith("/api/");
        var draw = Draws.Ten(Draws.OfEvent).Draw(default);
        await walk.Dialog<PurchaseConfirmDialog>();
        // The line is restored before confirming, so that just the question has to do without its
        // files and the next scene can load.
        walk.Game.Line.IsCut = static _ => false;
        await walk.Press(1);
        await walk.Scene(SceneType.GashaIngame);
    });

    [Fact]
    public void The_preview_of_an_R_card_grows_the_effects_that_it_gains_and_keeps_its_tab() => _game.Play(static async walk =>
    {
        GashaCardDetailDialog.Open(new(Draws.Card(R)), default).Forget();
        await walk.Dialog<GashaCardDetailDialog>();
        // Counted at the base level, to be compared with the count at the highest level.
        var atFirst = Walk.All<SupportEffectPanel03View>().Count;
        await walk.Tap("maxLevelCardBtn");
        await walk.Wait(.5);
        Assert.True(Walk.All<SupportEffectPanel03View>().Count > atFirst);

        await walk.Tap("エピソード");
        // Changes the level while the episode tab is open; the tab must survive the rebuilt
        // preview.
        await walk.Tap("baseLevelCardBtn");
        await walk.Wait(.5);
        Assert.True(walk.IsShown("episodeScroll"));
    });
}
