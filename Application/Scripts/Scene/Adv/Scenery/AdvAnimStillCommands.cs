/*
 * Script commands that show an animated still, control its blinking and lip sync, and hide it
 * again. Showing and hiding also switch the eyes and mouth that lie over the picture, and stepping
 * back restores what each command changed.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

public sealed class AdvCommandAnimStill(AdvScenarioData row) : AdvShowCommand<AdvAnimStill>(row with { arg3 = "" }, .5f)
{
    bool _lipSyncOrigin;

    protected override AdvAnimStill Create() => CreateItem(AdvSetting.Part("Adv_Eff_AnimStill"), advView.ParentObj);

    // The right side is evaluated first, so the field gets the old flag before lip sync is turned
    // off.
    protected override void BeginDoCommand()
    {
        base.BeginDoCommand();
        Item.BlinkEnable(true);
        (_lipSyncOrigin, Item.isLipSync) = (Item.isLipSync, false);
    }

    protected override void BackCommand()
    {
        base.BackCommand();
        Item.isLipSync = _lipSyncOrigin;
    }
}

public sealed class AdvCommandAnimStillCtrl(AdvScenarioData row) : AdvValueCommand<AdvAnimStill, (bool, bool)>(row, (row.arg2 == "On", row.arg3 == "On"),
    static still => (still.isAutoEyeBlink, still.isLipSync), static (still, flags) => (still.isAutoEyeBlink, still.isLipSync) = flags);

public sealed class AdvCommandAnimStillOff(AdvScenarioData row) : AdvHideCommand<AdvAnimStill>(row, .5f)
{
    protected override void BeginDoCommand() => Item.BlinkEnable(false);

    protected override void BackCommand()
    {
        base.BackCommand();
        Item.BlinkEnable(true);
    }
}
