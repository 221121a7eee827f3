/*
 * Script commands for the wipe between two scenes: one makes it ready in its Off state with a
 * colour, one plays a state, one hides it.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

public sealed class AdvCommandSceneChange(AdvScenarioData row) : AdvValueCommand<AdvSceneChange, (bool IsShown, string State, int Color)>(row,
    (true, "Off", row.arg2.Int(10)), static wipe => (wipe.ActiveSelf, wipe.AnimName, wipe.GetColorIndex()), Set)
{
    protected override AdvPace Pace => AdvPace.NextFrame;

    protected override AdvSceneChange Create() => CreateItem(MasterData.EffectPath(label), advView.ParentEffect01AncherCenter);

    /// <summary>
    /// Active while state and colour are set, and only then given the wanted visibility. The 1
    /// enters the state at its end, so nothing is seen to move.
    /// </summary>
    static void Set(AdvSceneChange wipe, (bool IsShown, string State, int Color) look)
    {
        wipe.SetActive(true);
        wipe.AnimPlay(look.State, null, 1);
        wipe.SetColor(look.Color);
        wipe.SetActive(look.IsShown);
    }
}

public sealed class AdvCommandSceneChangeAnim(AdvScenarioData row) : AdvStateCommand<AdvSceneChange>(row)
{
    protected override AdvPace Pace => commandNoWait ? AdvPace.NextFrame : AdvPace.Hold;

    protected override void Finished()
    {
        // Without a wait the pace has already led on to the next frame, and a second call would
        // advance twice.
        if (!commandNoWait) NextFrameCommand();
    }
}

public sealed class AdvCommandSceneChangeOff(AdvScenarioData row) : AdvActiveCommand<AdvSceneChange>(row, false);
