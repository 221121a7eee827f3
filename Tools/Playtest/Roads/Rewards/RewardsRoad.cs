/*
 * Collects rewards in one sitting: missions first, then presents, then an exchange of coins for
 * goods. Go runs the three parts in that order within a single start of the program, and each part
 * begins and ends on the home screen, so a new part has to return there too. Most steps wait for a
 * scene, dialog or resting screen before the next tap.
 */
using Pelso.Scene.Dialog.PresentBox;
using Pelso.Scene.Dialog.Reward;
using Pelso.Scene.Exchange;
using Pelso.Server.Books;

namespace Pelso.Playtest.Roads;

/// <summary>Missions are paid, the box is emptied with a card's draw and a limit break, and coins become goods.</summary>
sealed class RewardsRoad : Road
{
    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        await walk.GoHome();
        await TakeMissions(walk);
        await TakePresents(walk);
        await Exchange(walk);
        // Comes last so that the check covers the missions, the presents and the exchange
        // together.
        walk.Game.CheckBooks();
    });

    static async Task TakeMissions(Walk walk)
    {
        await walk.Tap("missonButton");
        await walk.Scene(SceneType.MissionList);
        await walk.Tap("メイン");
        await walk.Stop("main");
        await walk.Tap("受け取る");
        await walk.Answer<RewardReceiptCompleteDialog>();
        await walk.Tap("getAll");
        await walk.Answer<RewardReceiptCompleteDialog>();
        await walk.Stop("taken");
        // With no mission received beforehand, the single 受け取る accounts for one, so a count above
        // 1 shows that getAll took others as well.
        Walk.Expect(DomainModelManager.GetAllMissionStandardModelCollection().Count(static mission => mission.IsReceived) > 1);
        await walk.Tap("イベント");
        await walk.Stop("events");
        await walk.Tap("はじめてのミッション");
        await walk.Scene(SceneType.BeginnerMission);
        await walk.Tap("getAll");
        await walk.Answer<RewardReceiptCompleteDialog>();
        await walk.Stop("beginner taken");
        await walk.Back();
        await walk.Scene(SceneType.HomeTop);
    }

    static async Task TakePresents(Walk walk)
    {
        // Under a new card lies an SSR whose limit has never been broken.
        walk.Game.Arrange(static visit =>
        {
            // Both presents must lie in the box before it is opened: the steps below need one that
            // leads to a draw and one that leads to a limit break, and then expect the box to be
            // empty.
            foreach (var card in new[] { 5, 26 }) PresentBox.Put(visit, CAllItemGetRouteType.PresentBox, Reward.Card(card));
        });
        await walk.Tap("presentButton");
        await walk.Dialog<PresentBoxDialog>();
        await walk.Tap("getButton");
        await walk.Until(static () => SceneManager.CurrentSceneType == SceneType.GashaReplay, "draw the card");
        // The draw has left the home screen, so taps go on until it is back; only then do the
        // receipt and the box appear again.
        await walk.TapUntil(static () => SceneManager.CurrentSceneType == SceneType.HomeTop, "see the draw");
        await walk.Answer<RewardReceiptCompleteDialog>();
        await walk.Dialog<PresentBoxDialog>();
        await walk.Press(1);
        await walk.Answer<TextDialogS>();
        await walk.Wait(3);
        await walk.Stop("release");
        await walk.TapUntil(Walk.IsOpen<RewardReceiptCompleteDialog>, "see the release");
        await walk.Answer<RewardReceiptCompleteDialog>();
        await walk.Stop("empty box", "noneText");
        await walk.Tap("historyButton");
        await walk.Stop("history", "receiptList");
        await walk.Answer<PresentBoxDialog>();
    }

    static async Task Exchange(Walk walk)
    {
        await walk.OpenSideMenu();
        await walk.Tap("exchangeButton");
        await walk.Scene(SceneType.ExchangeList);
        await walk.Tap("助けあい交換所");
        await walk.Stop("offers", static () => Walk.IsAtRest);
        // The same control name as in the side menu, but by now it belongs to an offer of the
        // opened exchange.
        await walk.Tap("exchangeButton");
        await walk.Tap("plus10Button");
        await walk.Answer<ExchangeListConfirmDialog>(1);
        await walk.Answer<ExchangeListCompleteDialog>();
        await walk.Stop("exchanged");
        // 11 fits a quantity that starts at 1 and one tap of plus10Button, with nothing exchanged
        // before.
        Walk.Expect(DomainModelManager.GetExchangeRewardModel(1)!.ExchangeCount == 11);
        await walk.Back();
        await walk.Stop("lineup");
        await walk.Back();
        await walk.Scene(SceneType.HomeTop);
    }
}
