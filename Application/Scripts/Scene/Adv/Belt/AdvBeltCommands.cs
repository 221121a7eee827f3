using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

public sealed class AdvCommandQuarvelBelt(AdvScenarioData row) : AdvActiveCommand<AdvQuarvelBelt>(row, true)
{
    readonly int _prefabId = row.arg2.Int();
    readonly int[] _charaIds = [row.arg3.Int(), row.arg4.Int(), row.arg5.Int(), row.arg6.Int()];

    protected override AdvQuarvelBelt Create()
    {
        var belt = CreateItem(AdvPaths.Belt(_prefabId), advView.ParentFrontEffect);
        belt.SetUp(_charaIds);
        return belt;
    }
}

public sealed class AdvCommandQuarvelBeltOff(AdvScenarioData row) : AdvActiveCommand<AdvQuarvelBelt>(row, false);

public sealed class AdvCommandQuarvelBeltCtrlAnim(AdvScenarioData row) : AdvStateCommand<AdvQuarvelBelt>(row);

public sealed class AdvCommandQuarvelBeltAnim(AdvScenarioData row) : AdvItemCommand<AdvQuarvelBelt>(row)
{
    string _animNameOrigin = "";

    protected override void SaveBeforeState() => _animNameOrigin = Item.QuarVelAnimName;

    protected override void DoCommand() => Item.QuarvelAnimPlay(Row.arg2, 0, finishCallBack);

    protected override void BackCommand() => Item.QuarvelAnimPlay(_animNameOrigin, 0);
}
