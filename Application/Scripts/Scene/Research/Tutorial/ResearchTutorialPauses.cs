/*
 * Builds the guide's short speeches for single effects, and ties a speech to the point where an
 * effect stops. PauseFor marks the effect's record; the view then halts its motion at the trigger
 * and starts the speech, whose last step lets the motion run on.
 */
using static Pelso.SystemManager.GuideMotion;
using static Pelso.SystemManager.TutorialManagerContoller.LinkPosition;

namespace Pelso.Scene.Research.Tutorial;

/// <summary>What the guide says while an effect stands still.</summary>
public static class ResearchTutorialPauses
{
    public static Guide Heart(CChara hero) => Aside().Enter(PositionC, Guide.Text(190, hero), Fun).Tap().Exit();
    public static Guide SupportSkill() => Aside().Enter(PositionB, 198, Fun).Tap().Say(199, Fun).Say(200, Joy).Exit();
    public static Guide GreatSuccess() => Aside().Enter(PositionB, 201, Joy).Tap().Exit();
    public static Guide GreatGain() => Aside().Enter(PositionC, 202, Fun).Tap().Exit().Help(19);
    public static Guide Episode() => Aside().Enter(PositionA, 207, Fun).Tap().Exit();
    public static Guide NewSkill() => Aside().Enter(PositionA, 208, Fun).Tap().Say(209, Fun).Say(210, Fun).Say(211, Fun).Exit().Help(20);
    public static Guide RequestGain() => Aside().Enter(PositionA, 226, Fun).Tap().Exit().Help(21);
    public static Guide BondGain() => Aside().Enter(PositionC, 235, Fun).Tap().Say(236, Fun).Say(237, Fun).Exit();

    /// <summary>
    /// Hole 1 stays open on the text box while hole 2 opens on the attributes, so both are lit
    /// until HoleOff closes them together.
    /// </summary>
    public static Guide FirstResult(ResearchTutorialTargets targets) => new Guide().FilterOn()
        .Hole(1, targets.TextBox).Enter(PositionB, 191, Fun).Tap()
        .Hole(2, targets.Attributes).Say(132, Fun).Say(133, Fun).Say(134, Joy)
        .HoleOff(1, 2).Motion(Dash).Exit().Help(18);

    /// <summary>Holds the effect at its trigger point until the guide has spoken.</summary>
    public static void PauseFor(this IResearchParameterIntercept effect, Guide guide, CancellationToken token)
    {
        // Must be set before the view prepares the effect, because SetIntercept leaves the motion
        // alone when it finds this false.
        effect.IsTriggerPause = true;
        // ActionRelease is read only once the guide has finished. SetIntercept fills it later than
        // this line runs, so reading it here would be too early.
        effect.ActionPausedTrigger = () => guide.Do(() => effect.ActionRelease!()).Play(token).Launch();
    }

    static Guide Aside() => new Guide().FilterOn().Clear();
}
