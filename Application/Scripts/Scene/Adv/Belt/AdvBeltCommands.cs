/*
 * Shows or hides the belt that heroes transform with, and plays its animations. Columns of the row
 * are read when a command is built, the belt only when it runs. The two animation commands note
 * the name of the current state in SaveBeforeState, which has to come before DoCommand replaces
 * it, and BackCommand plays the noted state.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

public abstract class AdvBeltSwitchCommand(AdvScenarioData row, bool isOn) :
    AdvValueCommand<AdvQuarvelBelt, bool>(row, isOn, static belt => belt.ActiveSelf, Switch)
{
    static void Switch(AdvQuarvelBelt belt, bool isShown)
    {
        if (isShown) belt.BeltOn();
        else belt.BeltOff();
    }
}

public sealed class AdvCommandQuarvelBelt(AdvScenarioData row) : AdvBeltSwitchCommand(row, true)
{
    readonly int _prefabId = row.arg2.Int();
    readonly int _charaId1 = row.arg3.Int(), _charaId2 = row.arg4.Int(), _charaId3 = row.arg5.Int(), _charaId4 = row.arg6.Int();

    protected override AdvQuarvelBelt Create()
    {
        var belt = CreateItem(AdvSetting.Belt(_prefabId), advView.ParentFrontEffect);
        // Must come before BeltOn, which shows just the slots whose id is not 0: with 3, 0, 5, 0
        // the second and fourth stay hidden.
        belt.SetUpQuarvinBelt(_charaId1, _charaId2, _charaId3, _charaId4);
        return belt;
    }
}

public sealed class AdvCommandQuarvelBeltOff(AdvScenarioData row) : AdvBeltSwitchCommand(row, false);

public abstract class AdvBeltAnimCommand(AdvScenarioData row) : AdvItemCommand<AdvQuarvelBelt>(row)
{
    protected readonly string _animName = row.arg2;
    protected string _animNameOrigin = "";
}

public sealed class AdvCommandQuarvelBeltCtrlAnim(AdvScenarioData row) : AdvBeltAnimCommand(row)
{
    protected override void SaveBeforeState() => _animNameOrigin = Item.CtrlAnimName;

    protected override void DoCommand() => Item.Play(_animName, finishCallBack);

    /// <summary>
    /// Hands over no finishCallBack, so undoing does not report an end.
    /// </summary>
    protected override void BackCommand() => Item.BackAnimPlay(_animNameOrigin);
}

public sealed class AdvCommandQuarvelBeltAnim(AdvScenarioData row) : AdvBeltAnimCommand(row)
{
    protected override void SaveBeforeState() => _animNameOrigin = Item.QuarVelAnimName;

    protected override void DoCommand() => Item.QuarvelAnimPlay(_animName, finishCallBack);

    protected override void BackCommand() => Item.BackQuarvinAnimPlay(_animNameOrigin);
}
