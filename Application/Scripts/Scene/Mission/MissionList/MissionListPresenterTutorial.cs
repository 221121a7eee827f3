using Pelso.Scene.Mission.BeginnerMission;
using static Pelso.SystemManager.GuideMotion;
using static Pelso.SystemManager.TutorialManager;
using static Pelso.SystemManager.TutorialManagerContoller;

namespace Pelso.Scene.Mission.MissionList;

/// <summary>Leads in two taps to the beginner missions.</summary>
public sealed class MissionListPresenterTutorial(Roles roles, MissionListPresenterMain main) : PresenterBase(roles)
{
    readonly MissionListTutorialView _view = roles.View<MissionListTutorialView>();

    public override Task Start(CancellationToken cancellationToken)
    {
        _view.Object.SetActive(true);
        new Guide().FilterOn()
            .Enter(LinkPosition.PositionD, 253, Idol)
            .Hole(1, _view.Tab.Object.Rect).Finger(1, FingerDisplayType.C, FingerDislayPosition.RightTop).Press(_view.Tab).Do(SoundManager.PlaySeConfirm)
            .HoleOff(1).Then(_ => main.SetDefaultTab(MissionListScene.EventTab))
            .Hole(2, _view.Panel.Object.Rect).Line(254, Fun).Finger(2, FingerDisplayType.B, FingerDislayPosition.LeftBottom).Press(_view.Panel)
            .Do(SoundManager.PlaySeConfirm).HoleOff(2).Line("", Dash).Leave()
            .Do(BeginnerMissionScene.ToNextScene).FilterOff()
            .Play(Token).Forget("mission guide");
        return Task.CompletedTask;
    }
}

/// <summary>Unseen buttons over the event tab and over its first row.</summary>
public sealed class MissionListTutorialView : ViewBase
{
    [Field] OskorButton _tab = null!, _pannel = null!;

    public OskorButton Tab => _tab;
    public OskorButton Panel => _pannel;
}
