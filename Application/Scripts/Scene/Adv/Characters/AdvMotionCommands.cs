/*
 * Turns rows of a story into changes of a model's motion, face or breathing. The motion commands
 * share a base that notes both ids in SaveBeforeState, which has to run before BeginDoCommand
 * overwrites them. BeginDoCommand sets the new ids, DoCommand plays them after the delay, and
 * BackCommand puts the noted ones back. The breath commands only pass a value, a getter and a
 * setter to their base.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>Changes what a model does, after the seconds of the second column; undone, it stands as it stood.</summary>
public abstract class AdvMotionCommand(AdvScenarioData row) : AdvItemCommand<AdvLive2dChr>(row)
{
    protected readonly float _animDelayFirst = row.arg2.Float();
    /// <summary>
    /// Open to subclasses, as the face command restores it without the motion.
    /// </summary>
    protected int _faceAnimOrigin;
    int _animOrigin;

    protected override AdvPace Pace => AdvPace.Immediate;

    protected override void SaveBeforeState() => (_animOrigin, _faceAnimOrigin) = (Item.MotionAnimId, Item.FaceAnimId);

    protected override void BackCommand()
    {
        Item.SetAnim(_animOrigin, _faceAnimOrigin);
        Item.PlayBeginAnimEnd();
    }
}

public class AdvCommandLive2DAnim(AdvScenarioData row) : AdvMotionCommand(row)
{
    /// <summary>
    /// The third column holds a pair, motion first and face second; the face command reads a single
    /// number there.
    /// </summary>
    readonly int _animFirst = row.arg3.IntPair().First, _animFaceFirst = row.arg3.IntPair().Second;

    protected override void BeginDoCommand()
    {
        // Who is idle has no way back to go first.
        if (Item.MotionAnimId != AdvLive2dChr.Idle) Item.PlayEndAnim(0);
        // Follows PlayEndAnim, so that the old motion is ended while its ids are still set.
        Item.SetAnim(_animFirst, _animFaceFirst);
    }

    protected override void DoCommand() => Item.PlayBeginAnimDelay(_animDelayFirst);
}

public sealed class AdvCommandLive2DBackAnim(AdvScenarioData row) : AdvMotionCommand(row)
{
    readonly int _animFirst = row.arg3.IntPair().First, _animFaceFirst = row.arg3.IntPair().Second;

    /// <summary>
    /// These ids belong to the animation whose end DoCommand plays, so no beginning is played for
    /// them.
    /// </summary>
    protected override void BeginDoCommand() => Item.SetAnim(_animFirst, _animFaceFirst);

    protected override void DoCommand() => Item.PlayEndAnimDelay(_animDelayFirst);
}

public class AdvCommandLive2DFace(AdvScenarioData row) : AdvMotionCommand(row)
{
    readonly int _animFaceFirst = row.arg3.Int();

    protected override void BeginDoCommand() => Item.SetFaceAnim(_animFaceFirst);

    protected override void DoCommand() => Item.PlayFaceAnim(_animDelayFirst, 0);

    /// <summary>The body goes on with what it does.</summary>
    protected override void BackCommand()
    {
        // Does not call the base, whose SetAnim and PlayBeginAnimEnd would act on the body too.
        Item.SetFaceAnim(_faceAnimOrigin);
        Item.PlayFaceAnim(0, 1);
    }
}

public class AdvCommandLive2DBreath(AdvScenarioData row) : AdvBreathCommand(row, true);

public class AdvCommandLive2DBreathOff(AdvScenarioData row) : AdvBreathCommand(row, false);

public abstract class AdvBreathCommand(AdvScenarioData row, bool breathes) :
    AdvValueCommand<AdvLive2dChr, bool>(row, breathes, static chara => chara.GetHarmonic(), static (chara, isOn) => chara.SetHarmonic(isOn));
