/*
 * Plays the guided first visit on the room's main view. Prepare shows the hero and sets the gauges
 * to zero points, and Start runs Script. The press on the hero leads to CharaTouch, which moves
 * the gauges by fixed amounts without a request. The script ends with the help, the tutorial
 * request and the move to the top scene.
 */
using Pelso.Scene.Dearness.DearnessTop;
using Pelso.SystemManager.HttpRequest.Tutorial;
using static Pelso.SystemManager.GuideMotion;
using static Pelso.SystemManager.TutorialManager;

namespace Pelso.Scene.Dearness.DearnessVipRoom;

/// <summary>The first visit. Its knock is only played: the server hears nothing of it.</summary>
public sealed class DearnessVipRoomTutorialPresenter(Roles roles) : PresenterBase(roles)
{
    /// <summary>
    /// Fixed figures for the played knock, independent of the player's data: 100 points against 200
    /// for the hero, 10 against 1000 for the team.
    /// </summary>
    const int HelpGroup = 17, HeroGain = 100, HeroInterval = 200, TeamGain = 10, TeamInterval = 1000;
    const TutorialManagerContoller.LinkPosition Place = TutorialManagerContoller.LinkPosition.PositionA;

    readonly DearnessVipRoomView _view = roles.View<DearnessVipRoomView>();
    readonly CharaModel _hero = DomainModelManager.GetVipRoomCharaModel();

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        await _view.Show(_hero);
        // Comes after Show, so that the guide's zero standing replaces whatever the view has
        // drawn.
        ShowStanding(0);
    }

    public override Task Start(CancellationToken cancellationToken)
    {
        ButtonFlow.Start(() => Script.Play(Token));
        return Task.CompletedTask;
    }

    /// <summary>
    /// Each read builds a new guide, whose steps run in the order written. The gauges are explained
    /// after CharaTouch, when they already show the gain. The tutorial request stands before the
    /// scene change, so that the step is reported before the room is left.
    /// </summary>
    Guide Script => new Guide().FilterOn().Clear().Enter(Place, 58, Fun).Tap()
        .Say(59, Joy).Motion(Dash).Leave()
        .Black().Hole(1, _view.CharaTapButton.Rect).Finger(1, FingerDisplayType.C, FingerDislayPosition.RightTop).Press(_view.CharaTapButton)
        .HoleOff(1).Clear().Then(_ => CharaTouch())
        .FilterOn().Enter(Place, 60, Idol).Tap()
        .Hole(1, _view.HeroGauge.Rect).Finger(1, FingerDisplayType.A, FingerDislayPosition.LeftTop).Say(61, Fun)
        .Hole(1, _view.TeamGauge.Rect).Finger(1, FingerDisplayType.A, FingerDislayPosition.LeftTop).Say(62, Idol)
        .HoleOff(1).Hole(1, _view.Gauges).Say(63, Idol).Say(64, Joy)
        .Hole(1, _view.RewardButtons).Say(65, Fun)
        .HoleOff(1).Clear().Say(66, Idol).Say(67, Fun).Say(68, Idol).Say(69, Fun).Say(175, Idol).Say(70, Joy)
        .Black().Hole(1, _view.PresentButton.Rect).Say(71, Idol).Say(72, Joy).Say(73, Fun)
        .Motion(Dash).Wait(1).Leave().HoleOff(1).FilterOff()
        .Help(HelpGroup).Then(static token => APITutorialSub.Request(CSubTutorialType.DearnessTop, token)).Do(DearnessTopScene.ToNextScene);

    /// <summary>
    /// Shows the gain and the new standing, then hands the remark's task to the guide as the task
    /// of this step.
    /// </summary>
    Task CharaTouch()
    {
        SoundManager.PlaySe01Common(DearnessCommon.KnockSound);
        _view.ShowGain(HeroGain, TeamGain);
        ShowStanding(1);
        return _view.Hero.Remark(Reaction.Touch(_hero, 0));
    }

    /// <summary>
    /// The values are computed from the number of knocks. With 0 both gauges hold 0 points; with 1
    /// the hero's gets 1 × 100 and the team's 1 × 10, both at level 1.
    /// </summary>
    void ShowStanding(int knocks)
    {
        _view.HeroGauge.Show(new(1, knocks * HeroGain, HeroInterval));
        _view.TeamGauge.Show(new(1, knocks * TeamGain, TeamInterval));
        _view.ShowTouches(knocks);
    }
}
