/*
 * Shows a fixed line-up and runs the guide of the first visit as one chained script. Prepare fills
 * the base before Start launches the script, whose steps point at the view's real buttons. The
 * script ends by moving on to the VIP room.
 */
using Pelso.Scene.Dearness.DearnessVipRoom;
using static Pelso.SystemManager.GuideMotion;
using static Pelso.SystemManager.TutorialManager;

namespace Pelso.Scene.Dearness.DearnessTop;

/// <summary>The first visit. Nothing is bound or stored; the guide goes on in the private room.</summary>
public sealed class DearnessTopTutorialPresenter(Roles roles) : PresenterBase(roles)
{
    readonly DearnessTopView _view = roles.View<DearnessTopView>();

    /// <summary>
    /// The line-up has four slots: hero 1 in the default costume stands in the first and the other
    /// three are empty.
    /// </summary>
    public override Task Prepare(CancellationToken cancellationToken) =>
        _view.SetUp(new([DomainModelManager.GetCharaModel(1)!.DefaultCostumeSDModel, null, null, null], false));

    public override Task Start(CancellationToken cancellationToken)
    {
        // The script is started rather than awaited, so the scene's own start can finish while the
        // guide waits for taps.
        ButtonFlow.Start(() => Script.Play(Token));
        return Task.CompletedTask;
    }

    /// <summary>
    /// The order of steps is the guide itself. After the press on the access switch the script only
    /// shows the switch as on; it does not ask for a change of access. The filter is taken off
    /// before the move to the next scene.
    /// </summary>
    Guide Script => new Guide().FilterOn().Clear().Enter(TutorialManagerContoller.LinkPosition.PositionA, 48, Fun).Tap()
        .Say(49, Idol)
        .Black().Line(50, Fun).Hole(1, _view.PrivateBtn.Rect).Finger(1, FingerDisplayType.B, FingerDislayPosition.LeftBottom).Press(_view.PrivateBtn.Button)
        .Do(SoundManager.PlaySeTap).Do(() => _view.PrivateBtn.Show(true)).HoleOff(1)
        .FilterOn().Clear().Say(51, Joy)
        .Line(52, Idol).Black().Hole(1, _view.CharaChangeBtn.Rect).Finger(1, FingerDisplayType.C, FingerDislayPosition.RightTop).Tap()
        .Say(53, Fun)
        .Line(54, Idol).Hole(1, _view.PhoneBtn.Rect).Finger(1, FingerDisplayType.A, FingerDislayPosition.LeftTop).Tap()
        .Say(55, Idol)
        .HoleOff(1).Clear().Say(56, Idol)
        .Line(57, Idol).Black().Hole(1, _view.VipRoomBtn.Rect).Finger(1, FingerDisplayType.A, FingerDislayPosition.LeftTop).Press(_view.VipRoomBtn)
        .Do(SoundManager.PlaySeTap).HoleOff(1).Leave().FilterOff().Do(static () => DearnessVipRoomScene.ToNextScene());
}
