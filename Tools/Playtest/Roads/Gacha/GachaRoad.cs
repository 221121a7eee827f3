/*
 * Plays one long visit to the gacha: reading an event's dialogs, drawing ten, making the daily
 * draw, looking into the history, and then choosing other banners. Go calls the helpers in turn,
 * and each relies on the scene where the step before it stopped. All but Choose come back to the
 * top scene; Choose ends in the exchange list. The ids that DrawTen returns are held until the
 * history can be compared with them.
 */
using Pelso.Engine.Platform;
using Pelso.Playtest.Samples;
using Pelso.Scene.Dialog.CardDetail;
using Pelso.Scene.Gasha.GashaIngame;
using Pelso.Scene.Gasha.GashaTop;

namespace Pelso.Playtest.Roads;

/// <summary>Reads about an event's gacha, draws ten and then one, and finds both draws in the history.</summary>
sealed class GachaRoad : Road
{
    /// <summary>
    /// Read anew at each use, so waits on it see the banner change. The index throws when no top
    /// view exists, so it may only be used on the top scene.
    /// </summary>
    static GashaModel Shown => Walk.All<GashaTopView>()[0].Current;

    public override void Go(PlayedGame game)
    {
        game.Play(static async walk =>
        {
            // No such gacha is listed.
            GashaTopScene.ToNextScene(999);
            await walk.Scene(SceneType.GashaTop);
            // The unlisted 999 must fall back to the event's gacha, as the reading and both draws
            // below depend on it.
            Walk.Expect(Shown == Draws.OfEvent);
            await Read(walk);
            var cards = await DrawTen(walk);
            await DrawDaily(walk);
            await walk.Tap("gashaHistoryButton");
            await walk.Dialog<GashaHistoryDialog>();
            // The daily draw came after the ten, so the entry wanted is not the newest one but the
            // one behind it.
            await walk.Tap("draw", 1);
            await walk.Scene(SceneType.GashaHistory);
            Walk.Expect(GachaWalk.DrawnCards().SequenceEqual(cards));
            await walk.Back();
            await walk.Scene(SceneType.GashaTop);
            // The ids are in the order of the banners. Waiting for each one before the next drag
            // makes a drag that moves by none or by two fail at once.
            foreach (var next in (long[])[15, 2, 4, 5, 3])
            {
                await walk.Drag("gashaScrollRect", new(-230, 0));
                await walk.Stop($"gacha {next}", () => Shown.GashaId == next, 5);
            }
            await Choose(walk);
            walk.Game.CheckBooks();
        });
    }

    /// <summary>From the last banner: the wheel and a tap choose too, and a ticket is drawn twice.</summary>
    static async Task Choose(Walk walk)
    {
        // The drags ended on 3, so one notch of the wheel goes back to 5, and the tap after it
        // goes back once more to 4.
        await walk.Driver.Scroll(Driver.Middle(walk.Driver.Find("gashaScrollRect")!), 1);
        await walk.Stop("by the wheel", static () => Shown.GashaId == 5, 5);
        await walk.Wait(1);
        await walk.Tap(Walk.All<GashaBannerItem>().Single(static banner => banner.GetGashaId() == 4).Object);
        await walk.Stop("by a tap", static () => Shown.GashaId == 4, 5);
        await walk.Tap("1rollButton");
        await walk.Answer<PurchaseConfirmDialog>(1);
        await walk.Scene(SceneType.GashaIngame);
        // The back key is pressed where SkipDraw would tap its skip button; the second draw below
        // uses that button.
        await walk.Back();
        await walk.TapThroughDraw();
        await walk.MergeCopies();
        await walk.Tap("rollButton");
        await walk.Answer<PurchaseConfirmDialog>(1);
        await walk.SkipDraw();
        await walk.MergeCopies();
        await walk.Tap("normalButton");
        await walk.Scene(SceneType.GashaTop);
        await walk.Tap("exchangeBtn");
        await walk.Scene(SceneType.ExchangeList);
    }

    static async Task Read(Walk walk)
    {
        await walk.Tap("gashaRateButton");
        await walk.Answer<WebViewDialogL>();
        await walk.Tap("bonusBtn");
        await walk.Answer<GashaBonusDialog>();
        await walk.Tap("gashaCardDetailButton");
        await walk.Tap("detailButton");
        await walk.Tap("maxLevelCardBtn");
        await walk.Dialog<GashaCardDetailDialog>();
        // Closes only the card's details; the pick-up dialog is still open beneath and is answered
        // next.
        await walk.Back();
        await walk.Answer<PickUpDialog>();
    }

    static async Task<List<long>> DrawTen(Walk walk)
    {
        var diamonds = DomainModelManager.GetUserStatusModel().DiamondTotal;
        await walk.Tap("10rollButton");
        await walk.Answer<PurchaseConfirmDialog>(1);
        await walk.Scene(SceneType.GashaIngame);
        await walk.TapThroughDraw();
        await walk.Answer<RewardConfirmDialog>();
        var cards = GachaWalk.DrawnCards();
        // Ten cards cost 1500 diamonds, so a balance of 5000 would have to be 3500 here.
        Walk.Expect(cards.Count == 10 && DomainModelManager.GetUserStatusModel().DiamondTotal == diamonds - 1500);
        await walk.MergeCopies();
        await walk.Tap("card/iconButton");
        await walk.Dialog<CardDetailDialog>();
        await walk.Back();
        // Opens the offer to draw again without the 1 that accepts it elsewhere, then leaves by
        // the back key, so that no second draw enters the history.
        await walk.Tap("rollButton");
        await walk.Answer<PurchaseConfirmDialog>();
        await walk.Back();
        await walk.Scene(SceneType.GashaTop);
        return cards;
    }

    static async Task DrawDaily(Walk walk)
    {
        await walk.Tap("paidDiaButton");
        await walk.Answer<PurchaseConfirmDialog>(1);
        await walk.Scene(SceneType.GashaIngame);
        await walk.SkipDraw();
        await walk.Stop("one card");
        await walk.Answer<RewardConfirmDialog>();
        await walk.MergeCopies();
        Walk.Expect(!walk.IsShown("rollButton") && Draws.OfEvent.CanDiamondPaidDaily);
        await walk.Tap("normalButton");
        await walk.Scene(SceneType.GashaTop);
    }
}
