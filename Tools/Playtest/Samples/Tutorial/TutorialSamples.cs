/*
 * Shows screens under the tutorial's guide. Setup starts from the beginner, Prepare puts that
 * player at the sample's step, the move opens the scene, and Pose follows the guide until its
 * filter is active. GuidedResultSample goes one tap further.
 */
using Pelso.Playtest.Roads;
using Pelso.Scene.Research;
using Pelso.Scene.ResearchDeck;
using Pelso.Scene.ResearchResult;
using Pelso.SystemManager.HttpRequest.Tutorial;

namespace Pelso.Playtest.Samples;

/// <summary>A screen as a new player meets it, at that step and with the first draw's best card.</summary>
abstract class GuidedSample<TScene>(CMainTutorialProgress step, Action move) : SceneSample<TScene>(move) where TScene : IScene, new()
{
    public override Setup Setup => new(FirstPlayer.Beginner);

    public override async Task Prepare(Walk walk)
    {
        // The step is written to the game's player first and then sent as a request, so both name
        // the same step before the scene opens and reads the progress.
        walk.Game.Arrange(visit => visit.Player.User.MainTutorialProgress = (int)step);
        await APITutorialMain.Request(step, default);
        ResourceManager.StartDownloadTutorialBack();
    }

    public override async Task Pose(Walk walk)
    {
        await walk.FollowGuide(static () => TutorialManager.IsFilterActive, "meet the guide", 60);
        await walk.Wait(2.5);
    }
}

sealed class GuidedSetupSample() : GuidedSample<ResearchDeckScene>(CMainTutorialProgress.ResearchDeck, ResearchDeckScene.ToNextScene);
sealed class PracticeRunSample() : GuidedSample<ResearchScene>(CMainTutorialProgress.ResearchIngame, static () => ResearchScene.ToNextScene());

/// <summary>The guide points at the first stone.</summary>
sealed class GuidedResultSample()
    : GuidedSample<ResearchResultScene>(CMainTutorialProgress.ResearchResult, static () => ResearchResultScene.ToNextScene(false))
{
    public override async Task Pose(Walk walk)
    {
        // The base pose must come first: the tap is meant for the guide, which is on screen only
        // after it.
        await base.Pose(walk);
        await walk.TapScreen();
        await walk.Wait(2);
    }
}
