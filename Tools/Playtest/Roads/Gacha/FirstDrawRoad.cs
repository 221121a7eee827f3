/*
 * Takes a new player from registration to the kept cards in three sessions that must run in order.
 * The first registers and moves the tutorial on to the gacha, the second draws twice and notes the
 * card ids, and the third opens the waiting draw and compares it. The ids pass from the second
 * session to the third in a local list that both lambdas capture.
 */
using Pelso.Scene.Gasha.GashaIngame;
using Pelso.Scene.Gasha.GashaTop;
using Pelso.SystemManager.HttpRequest.Tutorial;

namespace Pelso.Playtest.Roads;

/// <summary>A new player looks at the heroes, draws twice, closes the game, and keeps the cards that have waited.</summary>
sealed class FirstDrawRoad : Road
{
    public override Setup Setup => new(FirstPlayer.None);

    static CMainTutorialProgress Progress => DomainModelManager.GetUserStatusModel().MainTutorialProgress;

    public override void Go(PlayedGame game)
    {
        List<long> cards = [];
        game.Run(static async walk =>
        {
            await walk.Register("ミドリ");
            await walk.Until(static () => !HttpRequestManager.IsNeedCreateUser && Walk.IsAtRest, "register");
            await walk.Wait(2);
            await APITutorialMain.Request(CMainTutorialProgress.GashaTop, default);
        });
        game.Play(async walk =>
        {
            GashaTopScene.ToNextScene(0);
            await walk.HearMachineGuide();
            await walk.Stop("fingers");
            await walk.Tap("torixProfile");
            await walk.Tap("arrowL");
            await walk.Answer<TorixProfileDialog>();
            // The first draw starts at the machine and the second from the result of the first,
            // where the button has another name. The ids are read after the loop, so only the
            // second draw's cards must be kept.
            foreach (var button in (string[])["rollBtn", "rollButton"])
            {
                await walk.Tap(button);
                await walk.Answer<TextDialogM>(1);
                await walk.SkipDraw();
                await walk.Stop("result");
            }
            cards = GachaWalk.DrawnCards();
        });
        game.Play(async walk =>
        {
            GashaIngameScene.ToNextTutorialScene();
            await walk.Stop("kept", "normalButton");
            Walk.Expect(GachaWalk.DrawnCards().SequenceEqual(cards));
            await walk.KeepFirstDraw();
            Walk.Expect(Progress == CMainTutorialProgress.ResearchDeck && cards.TrueForAll(static id => DomainModelManager.GetCardModel(id)!.HasCard));
        });
    }
}
