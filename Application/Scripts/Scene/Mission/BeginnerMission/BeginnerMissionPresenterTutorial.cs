using Pelso.Scene.Story.StorySelect;
using static Pelso.SystemManager.GuideMotion;
using static Pelso.SystemManager.TutorialManager;
using static Pelso.SystemManager.TutorialManagerContoller;

namespace Pelso.Scene.Mission.BeginnerMission;

/// <summary>Explains the screen and leads on to the story, where the guide ends.</summary>
public sealed class BeginnerMissionPresenterTutorial(Roles roles) : PresenterBase(roles)
{
    const long Chapter = 2;

    readonly BeginnerMissionTutorialView _view = roles.View<BeginnerMissionTutorialView>();

    public override Task Start(CancellationToken cancellationToken)
    {
        _view.Object.SetActive(true);
        new Guide().FilterOn()
            .Enter(LinkPosition.PositionC, 153, Fun).Tap()
            .Hole(1, _view.Panel).Say(154)
            .Hole(1, _view.Help).Say(155)
            .HoleOff(1).Say(156, Joy)
            .Line("", Dash).Leave().FilterOff().Help(13).Help(14)
            .FilterOn().Enter(LinkPosition.PositionC, 248, Fun)
            .Hole(1, _view.Panel).Hole(2, _view.Button.Object.Rect).Finger(2, FingerDisplayType.B, FingerDislayPosition.LeftBottom)
            .Press(_view.Button).Do(SoundManager.PlaySeConfirm)
            .HoleOff(1, 2).Line("", Dash).Leave()
            .Do(static () => StorySelectScene.ToNextScene(PresenterType.mainStory,
                new() { MainChapterModel = DomainModelManager.GetStoryMainChapterModel(Chapter) }))
            .FilterOff()
            .Play(Token).Forget("beginner guide");
        return Task.CompletedTask;
    }
}
