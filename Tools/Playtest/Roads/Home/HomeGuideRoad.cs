/*
 * Takes a new player through registration and then through the guided home screen up to the draw.
 * The first block registers and sends tutorial requests until the progress has reached HomeTop1;
 * the second enters home and counts on that progress for the guide to play. Both read it from the
 * user status model, where the last check finds what the guided taps have changed.
 */
using Pelso.Scene.Home.HomeTop;
using Pelso.SystemManager.HttpRequest.Tutorial;

namespace Pelso.Playtest.Roads;

/// <summary>A new player's first sight of the home screen: the guide shows the stories, and sends them on to the first draw.</summary>
sealed class HomeGuideRoad : Road
{
    public override Setup Setup => new(FirstPlayer.None);

    /// <summary>
    /// Read anew at each use, so the request loop ends as soon as the model shows the step.
    /// </summary>
    static CMainTutorialProgress Progress => DomainModelManager.GetUserStatusModel().MainTutorialProgress;

    public override void Go(PlayedGame game)
    {
        game.Run(static async walk =>
        {
            await walk.Register("ミドリ");
            await walk.Until(static () => !HttpRequestManager.IsNeedCreateUser && Walk.IsAtRest, "register");
            await walk.Wait(2);
            while (Progress < CMainTutorialProgress.HomeTop1) await APITutorialMain.Request(default);
        });
        game.Play(static async walk =>
        {
            HomeTopScene.ToNextScene();
            await walk.Scene(SceneType.HomeTop);
            await walk.TapUntil(() => walk.IsShown("story"), "be shown the stories", 10);
            await walk.Stop("stories");
            await walk.TapUntil(() => walk.IsShown("gacha"), "hear the guide out", 20);
            await walk.Stop("finger");
            await walk.Tap("gacha");
            await walk.Until(static () => SceneManager.CurrentSceneType != SceneType.HomeTop, "go to the draw", 120);
            Walk.Expect(Progress == CMainTutorialProgress.GashaTop);
        });
    }
}
