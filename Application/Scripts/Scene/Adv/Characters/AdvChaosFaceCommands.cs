/*
 * Puts a second face over a model's own, animates it or takes it off. The base notes whether the
 * face was on and which animation it had, and undo restores both, so a command adds little more
 * than its DoCommand.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>Changes the face that lies over a model's own.</summary>
public abstract class AdvChaosFaceCommand(AdvScenarioData row) : AdvItemCommand<AdvLive2dChr>(row)
{
    (bool IsOn, string Name) _origin;

    protected override AdvPace Pace => AdvPace.Immediate;

    protected override void SaveBeforeState() => _origin = (Item.HasChaosFace, Item.ChaosAnimName);

    protected override void BackCommand()
    {
        if (_origin.IsOn) Item.SetUpChaosFace();
        else Item.ReleaseChaosFace();
        Item.PlayChaosFaceAnim(_origin.Name, 1);
    }
}

public sealed class AdvCommandLive2DChaosFace(AdvScenarioData row) : AdvChaosFaceCommand(row)
{
    protected override void DoCommand() => Item.SetUpChaosFace();
}

public sealed class AdvCommandLive2DChaosFaceAnim(AdvScenarioData row) : AdvChaosFaceCommand(row)
{
    readonly int _loopCount = row.arg3.Int();

    protected override AdvPace Pace => AdvPace.UnlessNoWait;

    /// <summary>
    /// A looping face reports its end after _loopCount rounds, any other after one. With 0 a
    /// looping face runs on and reports none while it is shown.
    /// </summary>
    protected override void DoCommand() => Item.PlayChaosFaceAnim(Row.arg2, 0, _loopCount, finishCallBack);
}

public sealed class AdvCommandLive2DChaosFaceOff(AdvScenarioData row) : AdvChaosFaceCommand(row)
{
    protected override void DoCommand() => Item.ReleaseChaosFace();
}
