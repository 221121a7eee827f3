using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>Makes a panel ready, hidden. Its label names the template, and with a fourth column also the character in it.</summary>
public sealed class AdvCommandMultipleCutIn(AdvScenarioData row) : AdvActiveCommand<AdvMultipleCutIn>(row, false)
{
    protected override string ItemLabel => Row.arg2 + label;

    protected override AdvMultipleCutIn Create()
    {
        var groups = advView.AdvMultipleCutInController;
        var panel = CreateItem(MasterData.TextureDatas[label].fileName, groups.GetAnchor(Row.arg3));
        groups.SetCutInData(Row.arg2, panel);
        // Under its own label where that is free, so that rows can give it lines and faces.
        if (!Row.arg4.IsBlank)
            panel.AdvLive2DChr =
                AdvLive2dChr.Create(MasterData.CharaDatas[label], panel.CharaParent, advView.GetItemBase(label) == null ? label : ItemLabel + "Chr");
        return panel;
    }
}

public sealed class AdvCommandMultipleCutInOn(AdvScenarioData row) : AdvItemCommand<AdvMultipleCutIn>(row)
{
    readonly int _viewNum = row.arg3.Int();

    protected override string ItemLabel => Row.arg2 + label;

    protected override AdvMultipleCutIn? Find() => label.IsBlank ? advView.AdvMultipleCutInController.GetCutIn(Row.arg2, _viewNum) : base.Find();

    protected override void DoCommand()
    {
        Item.SetActive(true);
        Item.In(finishCallBack);
    }

    protected override void BackCommand()
    {
        Item.Play("In", 1f);
        Item.SetActive(Before.IsActive);
    }
}

public sealed class AdvCommandMultipleCutInOff(AdvScenarioData row) : AdvCommandBase(row)
{
    List<AdvMultipleCutIn> _shown = [];

    protected override void SaveBeforeState() => _shown = [.. advView.AdvMultipleCutInController.GetGroup(Row.arg2).Where(static panel => panel.ActiveSelf)];

    protected override void DoCommand() => _shown.ForEach(static panel => panel.SetActive(false));

    protected override void BackCommand()
    {
        foreach (var panel in _shown)
        {
            panel.SetActive(true);
            panel.Play(panel.AnimName, 1f);
        }
    }
}
