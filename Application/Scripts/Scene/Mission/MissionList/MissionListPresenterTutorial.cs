/*
 * Guides the player through two taps, on the event tab and on the panel over its first row. The
 * taps land on the overlay buttons of the tutorial view, not on the real ones, so their effect
 * comes from the two delegates handed in: SelectTab stands in the chain before the second hole,
 * and SelectBanner after the guide has left.
 */
using static Pelso.SystemManager.GuideMotion;
using static Pelso.SystemManager.TutorialManager;
using static Pelso.SystemManager.TutorialManagerContoller;

namespace Pelso.Scene.Mission.MissionList;

/// <summary>Leads in two taps to the beginner missions.</summary>
public sealed class MissionListPresenterTutorial(Roles roles) : PresenterBase(roles)
{
    readonly MissionListTutorialView _tutorialView = roles.View<MissionListTutorialView>();
    readonly MissionListLeftView _leftView = roles.View<MissionListLeftView>();

    public required Func<Task> SelectTab { get; init; }
    public required Action SelectBanner { get; init; }

    public override Task Start(CancellationToken cancellationToken)
    {
        // Not awaited: Start completes while the guide is still waiting for taps.
        StartFlow().Forget("mission guide");
        return Task.CompletedTask;
    }

    /// <summary>
    /// TabList is read inside the lambda, when that step runs, because MissionListLeftView.Init
    /// must have filled it first; index 3 needs at least four tabs.
    /// </summary>
    Task StartFlow() => new Guide().FilterOn()
        .Enter(LinkPosition.PositionD, 253, Idol).Do(() => _tutorialView.Init(_leftView.TabList[MissionListScene.EventTab].Object.Rect))
        .Hole(1, _tutorialView.UnMaskObjectTab).Finger(1, FingerDisplayType.C, FingerDislayPosition.RightTop)
        .Press(_tutorialView.Tab).Do(SoundManager.PlaySeConfirm).HoleOff(1).Then(_ => SelectTab())
        .Hole(2, _tutorialView.UnMaskObjectPanel).Line(254, Fun).Finger(2, FingerDisplayType.B, FingerDislayPosition.LeftBottom)
        .Press(_tutorialView.Panel).Do(SoundManager.PlaySeConfirm).HoleOff(2).Line("", Dash).Leave()
        .Do(SelectBanner).FilterOff()
        .Play(Token);
}
