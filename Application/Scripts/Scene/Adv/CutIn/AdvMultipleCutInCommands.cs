/*
 * Creates, shows and hides cut-in panels that belong to named groups. The first command creates a
 * panel and enters it in its group at the controller, the second shows one panel, and the third
 * hides a whole group. A panel has to be in its group before it can be shown by number.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>Makes a panel ready, hidden. Its label names the template, and with a fourth column also the character in it.</summary>
public sealed class AdvCommandMultipleCutIn(AdvScenarioData row) : AdvActiveCommand<AdvMultipleCutIn>(row, false)
{
    readonly string cutInGroupName = row.arg2, anchor = row.arg3, charaLabel = row.arg4;

    /// <summary>
    /// Group "A" and label "P" give "AP", so one template can serve several groups; the on-command
    /// joins them in the same order.
    /// </summary>
    protected override string ItemLabel => cutInGroupName + label;

    protected override AdvMultipleCutIn Create()
    {
        var groups = advView.AdvMultipleCutInController;
        var panel = CreateItem(MasterData.TextureDatas[label].fileName, groups.GetAnchor(anchor));
        // The order of these calls fixes the number by which the on-command finds the panel.
        groups.SetCutInData(cutInGroupName, panel);
        // Under its own label where that is free, so that rows can give it lines and faces.
        if (!charaLabel.IsBlank)
            panel.SetLive2dChara(
                AdvLive2dChr.Create(MasterData.CharaDatas[label], panel.CharaParent, advView.GetItemBase(label) == null ? label : ItemLabel + "Chr"));
        return panel;
    }
}

public sealed class AdvCommandMultipleCutInOn(AdvScenarioData row) : AdvItemCommand<AdvMultipleCutIn>(row)
{
    readonly string cutInGroupName = row.arg2;
    readonly int viewNum = row.arg3.Int();

    protected override string ItemLabel => cutInGroupName + label;

    /// <summary>
    /// Without a label the panel is taken by its number, counted from 0; a number beyond the group
    /// finds null.
    /// </summary>
    protected override AdvMultipleCutIn? Find() => label.IsBlank ? advView.AdvMultipleCutInController.GetCutIn(cutInGroupName, viewNum) : base.Find();

    protected override void DoCommand()
    {
        Item.SetActive(true);
        Item.In(finishCallBack);
    }

    protected override void BackCommand()
    {
        Item.PlayLastAnimEnd();
        Item.SetActive(Before.activeOrigin);
    }
}

public sealed class AdvCommandMultipleCutInOff(AdvScenarioData row) : AdvCommandBase(row)
{
    readonly string cutInGroupName = row.arg2;
    /// <summary>
    /// Holds just the panels that DoCommand hid, so a step back leaves those hidden earlier as they
    /// were.
    /// </summary>
    List<AdvMultipleCutIn> _shown = [];

    protected override void DoCommand() => _shown = advView.AdvMultipleCutInController.CutInAllOff(cutInGroupName);

    protected override void BackCommand() => AdvMultipleCutInController.CutInAllOn(_shown);
}
