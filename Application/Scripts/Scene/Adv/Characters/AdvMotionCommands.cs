using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>Changes what a model does, after the seconds of the second column; undone, it stands as it stood.</summary>
public abstract class AdvMotionCommand(AdvScenarioData row) : AdvItemCommand<AdvLive2dChr>(row)
{
    protected readonly float delay = row.arg2.Float();
    (int Motion, int Face) _origin;

    protected override AdvPace Pace => AdvPace.Immediate;

    protected override void SaveBeforeState() => _origin = (Item.MotionAnimId, Item.FaceAnimId);

    protected override void BackCommand()
    {
        Item.SetAnim(_origin.Motion, _origin.Face);
        Item.PlayBeginAnimEnd();
    }
}

public class AdvCommandLive2DAnim(AdvScenarioData row) : AdvMotionCommand(row)
{
    readonly (int Motion, int Face) _anim = row.arg3.IntPair();

    protected override void DoCommand()
    {
        // Who is idle has no way back to go first.
        if (Item.MotionAnimId != 1) Item.PlayEndAnim();
        Item.SetAnim(_anim.Motion, _anim.Face);
        Item.PlayBeginAnim(delay);
    }
}

public sealed class AdvCommandLive2DBackAnim(AdvScenarioData row) : AdvMotionCommand(row)
{
    readonly (int Motion, int Face) _anim = row.arg3.IntPair();

    protected override void DoCommand()
    {
        Item.SetAnim(_anim.Motion, _anim.Face);
        Item.PlayEndAnim(delay);
    }
}

public class AdvCommandLive2DFace(AdvScenarioData row) : AdvMotionCommand(row)
{
    readonly int _face = row.arg3.Int();

    protected override void DoCommand()
    {
        Item.SetFaceAnim(_face);
        Item.PlayFaceAnim(delay, 0);
    }
}

public class AdvCommandLive2DBreath(AdvScenarioData row) : AdvBreathCommand(row, true);

public class AdvCommandLive2DBreathOff(AdvScenarioData row) : AdvBreathCommand(row, false);

public abstract class AdvBreathCommand(AdvScenarioData row, bool breathes) :
    AdvValueCommand<AdvLive2dChr, bool>(row, breathes, static chara => chara.GetHarmonic(), static (chara, isOn) => chara.SetHarmonic(isOn));
