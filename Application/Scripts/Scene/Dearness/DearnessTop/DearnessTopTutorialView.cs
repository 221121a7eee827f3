/*
 * Plays the first visit on the shared figures and controls of the base view. Init puts in a fixed
 * line-up in place of the stored one, SetUp of the base class draws it, and TutorialStart then
 * runs the guide from greeting to VIP room.
 */
using static Pelso.SystemManager.GuideMotion;
using static Pelso.SystemManager.TutorialManager;

namespace Pelso.Scene.Dearness.DearnessTop;

/// <summary>The first visit. Nothing is bound or stored; the guide goes on in the private room.</summary>
public sealed class DearnessTopTutorialView : DearnessTopViewBase
{
    /// <summary>
    /// The areas that the guide cuts out of its dark cover and points the finger at, one for each
    /// control it explains.
    /// </summary>
    [Field] RectTransform _tutorialPrivate = null!, _tutorialCharaChange = null!, _tutorialSmartPhone = null!, _tutorialVipRoom = null!;

    public override void Init(DearnessTopPresenter presenter)
    {
        base.Init(presenter);
        // Has to be set before SetUp, which draws LineUp. Only the first of the four slots is
        // filled.
        LineUp = new([DomainModelManager.GetCharaModel(1)!.DefaultCostumeSDModel, null, null, null], false);
    }

    public Task TutorialStart() => new Guide()
        .FilterOn().Clear().Enter(TutorialManagerContoller.LinkPosition.PositionA, 48, Fun).Tap()
        .Say(49, Idol)
        .Black().Line(50, Fun).Hole(1, _tutorialPrivate).Finger(1, FingerDisplayType.B, FingerDislayPosition.LeftBottom).Press(PrivateBtn.Button)
        .Do(PrivateBtnAct).HoleOff(1)
        .FilterOn().Clear().Say(51, Joy)
        .Line(52, Idol).Black().Hole(1, _tutorialCharaChange).Finger(1, FingerDisplayType.C, FingerDislayPosition.RightTop).Tap()
        .Say(53, Fun)
        .Line(54, Idol).Hole(1, _tutorialSmartPhone).Finger(1, FingerDisplayType.A, FingerDislayPosition.LeftTop).Tap()
        .Say(55, Idol)
        .HoleOff(1).Clear().Say(56, Idol)
        .Line(57, Idol).Black().Hole(1, _tutorialVipRoom).Finger(1, FingerDisplayType.A, FingerDislayPosition.LeftTop).Press(VipRoomBtn)
        .Do(SoundManager.PlaySeTap).HoleOff(1).Exit().Do(DearnessTopPresenter.MoveVipRoom)
        .Play(Object.Token);

    /// <summary>
    /// Turns the room private in looks only: LineUp keeps its own access flag and no request is
    /// made.
    /// </summary>
    void PrivateBtnAct()
    {
        SoundManager.PlaySeTap();
        ShowRoom(true);
    }
}
