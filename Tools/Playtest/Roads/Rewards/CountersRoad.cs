/*
 * Empties a page of the present box, finishes the beginner missions and visits three exchanges, in
 * one session of a player who holds plenty. TakeHundred needs the home screen, which Go reaches
 * first and FinishBeginning returns to at its end. The other parts enter their scenes directly.
 * The server's books are checked last, when everything has been received and paid.
 */
using Pelso.Engine.Platform;
using Pelso.Scene.Dialog.PresentBox;
using Pelso.Scene.Dialog.Reward;
using Pelso.Scene.Exchange;
using Pelso.Scene.Gasha.GashaTop;
using Pelso.Scene.Mission.BeginnerMission;
using Pelso.Scene.Shop.ProductDetail;
using Pelso.Server.Books;

namespace Pelso.Playtest.Roads;

/// <summary>A full box in pages, the last beginner reward, and a set and a background at the exchange.</summary>
sealed class CountersRoad : Road
{
    public override Setup Setup => new() { Player = FirstPlayer.Hoarder };

    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        await walk.GoHome();
        await TakeHundred(walk);
        await FinishBeginning(walk);
        await LookAtOffers(walk);
        walk.Game.CheckBooks();
    });

    static async Task TakeHundred(Walk walk)
    {
        await walk.Tap("presentButton");
        await walk.Dialog<PresentBoxDialog>();
        // Page 3 is the last one, and the presents are taken from there.
        await walk.Tap("3");
        await walk.Stop("last page");
        await walk.Press(1);
        await walk.Answer<TextDialogS>();
        await walk.Answer<RewardReceiptCompleteDialog>();
        await walk.Answer<TextDialogS>();
        // The box has to be open again after the three answers, as its history is read next.
        await walk.Dialog<PresentBoxDialog>();
        await walk.Tap("historyButton");
        await walk.Stop("history", "receiptList");
        await walk.Answer<PresentBoxDialog>();
    }

    static async Task FinishBeginning(Walk walk)
    {
        // Reports three deeds on the server's side, three times each, without telling the device.
        // The first getAll therefore collects what the device already knows, and its answer makes
        // the new rewards available to the second.
        walk.Game.Arrange(static visit =>
        {
            foreach (var deed in new[] { Deed.Touch, Deed.Gift, Deed.Birthday }) visit.Report(deed, 3);
        });
        await Visit(walk);
        await walk.Tap("getAll");
        await walk.Answer<RewardReceiptCompleteDialog>();
        // That answer has brought what was done behind the device's back.
        await walk.Tap("getAll");
        await walk.Answer<RewardReceiptCompleteDialog>();
        // This further dialog belongs to the last reward. It comes once, so the second visit has
        // to find no dialog waiting.
        await walk.Answer<TextDialogM>();
        await walk.Back();
        await walk.Scene(SceneType.HomeTop);
        // The last reward is not asked for again.
        await Visit(walk);
        Walk.Expect(DialogManager.Waiting.Count == 0);

        // Enters the mission scene directly and returns when it is reached, so both visits start
        // alike.
        static Task Visit(Walk walk)
        {
            BeginnerMissionScene.ToNextScene();
            return walk.Scene(SceneType.BeginnerMission);
        }
    }

    static async Task LookAtOffers(Walk walk)
    {
        ExchangeListScene.ToNextScene(0);
        await walk.Scene(SceneType.ExchangeList);
        await walk.Tap("ありがとう交換所");
        await walk.Tap("packDetailButton");
        await walk.Answer<ProductDetailDialog>();
        await walk.Tap("exchangeButton", 1);
        await walk.Answer<ExchangeListConfirmDialog>(1);
        await walk.Answer<ExchangeListCompleteDialog>();
        await walk.Stop("diamonds");
        await walk.Tap("stclButton");
        // The web page opened by the button is closed again before the walk goes back to the list
        // of exchanges.
        await walk.Answer<WebViewDialogW>();
        await walk.Back();
        await walk.Tap("助けあい交換所");
        await walk.Wait(1);
        await walk.Drag("exchangeItemListView/scrollRectContent", new(0, 400));
        await walk.Wait(1);
        // Searches the shown cells of all grids, because more than one may be on the screen. The
        // cell of index 4 is reached by the drag above, and one without an icon could not be held.
        var room = Walk.All<IconGrid>().SelectMany(static grid => grid.Shown<ExchangeListPanel>()).First(static cell => cell is { Index: 4, Icon: not null });
        await walk.Driver.Hold(Driver.Middle(room.Icon.Icon.Object));
        await walk.Stop("preview", "bgCheckAnimator");
        await walk.TapScreen();
        // The tap has to end the preview first, or the step back would not start from the offers.
        await walk.Stop("offers", () => !walk.IsShown("bgCheckAnimator"));
        await walk.Back();
        await walk.Tap("コンパス隊の交換所");
        await walk.Stop("points", static () => Walk.IsAtRest);
        // Holding a card's icon opens its details and buys nothing, so this exchange is left
        // without a purchase.
        await walk.Driver.Hold(Driver.Middle(Walk.All<CardIcon01View>()[0].Object));
        await walk.Answer<GashaCardDetailDialog>();
    }
}
