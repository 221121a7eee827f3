/*
 * Script commands for backgrounds that shatter, in a plain and a chaos kind. For each kind one
 * command makes the pane and shows it whole in its Off state, one plays a state on it and one
 * hides it. All three must build the same ItemLabel, or the later ones would not find the pane.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

// A shattering background is registered beside its plain twin, under the same label with an ending.

public class AdvCommandBgShatter(AdvScenarioData row) : AdvStateCommand<AdvBgShatter>(row with { arg2 = "Off" })
{
    // Two endings let both kinds stand under one label: "Sky" gives "SkyShatter" and
    // "SkyShatterC".
    public const string Ending = "Shatter", ChaosEnding = "ShatterC";

    bool _wasShown;

    protected override string ItemLabel => label + Ending;
    protected override AdvPace Pace => AdvPace.Immediate;

    protected override AdvBgShatter Create()
    {
        var pane = CreateItem(AdvSetting.Effect("Adv_Eff_BgShatter"), advView.ParentBg);
        // The bare label, without the ending, names the picture, so the pane looks like its plain
        // twin.
        pane.Init(MasterData.Picture(label));
        return pane;
    }

    protected override void BeginDoCommand()
    {
        _wasShown = Item.ActiveSelf;
        Item.SetActive(true);
    }

    protected override void BackCommand()
    {
        base.BackCommand();
        Item.SetActive(_wasShown);
    }
}

public sealed class AdvCommandBgShatterAnim(AdvScenarioData row) : AdvStateCommand<AdvBgShatter>(row)
{
    protected override string ItemLabel => label + AdvCommandBgShatter.Ending;
}

public sealed class AdvCommandBgShatterOff(AdvScenarioData row) : AdvActiveCommand<AdvBgShatter>(row, false)
{
    protected override string ItemLabel => label + AdvCommandBgShatter.Ending;
}

public sealed class AdvCommandChaosBgShatter(AdvScenarioData row) : AdvCommandBgShatter(row)
{
    /// <summary>
    /// Read from the row as the script has it; the base class puts "Off" only into the copy that it
    /// passes on.
    /// </summary>
    readonly int _chaosWorldId = row.arg2.Int();

    protected override string ItemLabel => label + ChaosEnding;

    protected override AdvBgShatter Create()
    {
        // Asks the view directly, since the pane has to be the derived type whose Init takes a
        // chaos world, and so passes ItemLabel itself.
        var pane = advView.CreateItem<AdvChaosBgShatter>(AdvSetting.Effect("Adv_Eff_ChaosBgShatter"), advView.ParentBg, ItemLabel);
        pane.Init(_chaosWorldId, MasterData.TextureDatas[label].fileName);
        return pane;
    }
}

public sealed class AdvCommandChaosBgShatterAnim(AdvScenarioData row) : AdvStateCommand<AdvBgShatter>(row)
{
    protected override string ItemLabel => label + AdvCommandBgShatter.ChaosEnding;
}

public sealed class AdvCommandChaosBgShatterOff(AdvScenarioData row) : AdvActiveCommand<AdvBgShatter>(row, false)
{
    protected override string ItemLabel => label + AdvCommandBgShatter.ChaosEnding;
}
