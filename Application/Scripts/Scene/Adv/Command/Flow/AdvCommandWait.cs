/*
 * Holds the story for the time in arg6, .5 when blank, even on a NoWait row; undoing stops the
 * wait.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

public sealed class AdvCommandWait(AdvScenarioData row) : AdvCommandBase(row)
{
    readonly float _waitTime = row.arg6.Float(.5f);

    protected override AdvPace Pace => AdvPace.Finish;

    protected override void DoCommand() => advView.WaitProcedure.WaitStart(_waitTime, finishCallBack);

    protected override void BackCommand() => advView.WaitProcedure.Stop();
}
