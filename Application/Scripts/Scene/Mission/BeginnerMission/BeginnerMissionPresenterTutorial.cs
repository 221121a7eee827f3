/*
 * Plays the guided tour over the beginner mission screen. Prepare fills the guide's copy of the
 * first mission row, Start hides the standing character and launches StartFlow, and StartFlow
 * chains the guide's steps up to the move into story selection.
 */
using Pelso.Scene.Story.StorySelect;
using static Pelso.SystemManager.GuideMotion;
using static Pelso.SystemManager.TutorialManager;
using static Pelso.SystemManager.TutorialManagerContoller;

namespace Pelso.Scene.Mission.BeginnerMission;

/// <summary>Explains the screen and leads on to the story, where the guide ends.</summary>
public sealed class BeginnerMissionPresenterTutorial(Roles roles) : PresenterBase(roles)
{
    const long Chapter = 2;

    readonly BeginnerMissionModelMissionData _modelReward = roles.Model<BeginnerMissionModelMissionData>();
    readonly BeginnerMissionTutorialView _tutorialView = roles.View<BeginnerMissionTutorialView>();

    /// <summary>
    /// Reads element 0, so the displayed collection must hold at least one mission.
    /// </summary>
    public override Task Prepare(CancellationToken cancellationToken) => _tutorialView.Init(_modelReward.GetDisplayMissionModelCollection()[0], Token);

    public override Task Start(CancellationToken cancellationToken)
    {
        // She speaks from the guide's frame, and would stand there twice.
        Roles.View<BeginnerMissionChrView>().Object.SetActive(false);
        // The flow waits on the player's taps, so awaiting it here would hold up Start until the
        // tour was over.
        StartFlow().Forget("beginner guide");
        return Task.CompletedTask;
    }

    /// <summary>
    /// The panel is switched on again in the second half because PanelOff has hidden the row whose
    /// button Press needs.
    /// </summary>
    Task StartFlow() => new Guide().FilterOn()
        .Enter(LinkPosition.PositionC, 153, Fun).Tap()
        .Do(_tutorialView.PanelOn).Hole(1, _tutorialView.Panel).Say(154)
        .Do(_tutorialView.PanelOff).Hole(1, _tutorialView.Help).Say(155)
        .HoleOff(1).Say(156, Joy)
        .Line("", Dash).Leave().FilterOff().Help(13).Help(14)
        .Do(_tutorialView.PanelOn).FilterOn().Enter(LinkPosition.PositionC, 248, Fun)
        .Hole(1, _tutorialView.Panel).Hole(2, _tutorialView.Button.Object.Rect).Finger(2, FingerDisplayType.B, FingerDislayPosition.LeftBottom)
        .Press(_tutorialView.Button).Do(SoundManager.PlaySeConfirm)
        .HoleOff(1, 2).Line("", Dash).Leave()
        .Do(static () => StorySelectScene.ToNextScene(PresenterType.mainStory,
            new() { MainChapterModel = DomainModelManager.GetStoryMainChapterModel(Chapter) }))
        .FilterOff()
        .Play(Token);
}
