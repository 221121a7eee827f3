/*
 * Plays the guided first visit on the controls shared with the main room. SetUp draws the real
 * hero and then puts tutorial values over the levels and the count. The presenter starts
 * TutorialStart, whose press on the hero leads to CharaTouch for a local knock. The script ends
 * with the help, the tutorial request and the move to the top scene.
 */
using Pelso.Scene.Dearness.DearnessTop;
using Pelso.SystemManager.HttpRequest.Tutorial;
using static Pelso.SystemManager.GuideMotion;
using static Pelso.SystemManager.TutorialManager;

namespace Pelso.Scene.Dearness.DearnessVipRoom;

/// <summary>The first visit. Its knock is only played: the server hears nothing of it.</summary>
public sealed class DearnessVipRoomTutorialView : DearnessVipRoomViewBase
{
    const int HelpGroup = 17;
    const TutorialManagerContoller.LinkPosition Place = TutorialManagerContoller.LinkPosition.PositionA;

    /// <summary>
    /// Areas that the guide's hole opens over, in the order in which the script visits them.
    /// </summary>
    [Field] RectTransform _tutorialLive2d = null!, _tutorialDearnessLv = null!, _tutorialClassLv = null!, _tutorialAll = null!;
    [Field] RectTransform _tutorialReward = null!, _tutorialPresent = null!;

    public override async Task SetUp()
    {
        await base.SetUp();
        // Must follow the base call, which ends in ShowChara; that method sets the hero's own
        // levels and count and would overwrite these values.
        DearnessData.TutorialSetUp();
        ClassData.TutorialSetUp();
        SetTouchCount(TouchLimit);
    }

    /// <summary>
    /// The steps run in the order written: the knock comes before the talk about the gauges, so
    /// that the gain can be seen. The object's token stops the guide together with the view.
    /// </summary>
    public Task TutorialStart() => new Guide()
        .FilterOn().Clear().Enter(Place, 58, Fun).Tap()
        .Say(59, Joy).Motion(Dash).Leave()
        .Black().Hole(1, _tutorialLive2d).Finger(1, FingerDisplayType.C, FingerDislayPosition.RightTop).Press(CharaTapButton)
        .HoleOff(1).Clear().Then(_ => CharaTouch())
        .FilterOn().Enter(Place, 60, Idol).Tap()
        .Hole(1, _tutorialDearnessLv).Finger(1, FingerDisplayType.A, FingerDislayPosition.LeftTop).Say(61, Fun)
        .Hole(1, _tutorialClassLv).Finger(1, FingerDisplayType.A, FingerDislayPosition.LeftTop).Say(62, Idol)
        .HoleOff(1).Hole(1, _tutorialAll).Say(63, Idol).Say(64, Joy)
        .Hole(1, _tutorialReward).Say(65, Fun)
        .HoleOff(1).Clear().Say(66, Idol).Say(67, Fun).Say(68, Idol).Say(69, Fun).Say(175, Idol).Say(70, Joy)
        .Black().Hole(1, _tutorialPresent).Say(71, Idol).Say(72, Joy).Say(73, Fun)
        .Motion(Dash).Wait(1).Leave().HoleOff(1).FilterOff()
        .Help(HelpGroup).Then(static token => APITutorialSub.Request(CSubTutorialType.DearnessTop, token)).Do(DearnessTopScene.ToNextScene)
        .Play(Object.Token);

    Task CharaTouch()
    {
        SoundManager.PlaySe01Common(DearnessCommon.KnockSound);
        // One knock has been used of the full count set in SetUp. With a limit of 5, for example,
        // the number would go from 5 to 4 when the clip fires its event.
        PlayTouched(TouchLimit - 1);
        DearnessData.UpdateLevelInfoTutorial();
        ClassData.UpdateLevelInfoTutorial();
        return Hero.Remark(NextTouchReaction());
    }
}
