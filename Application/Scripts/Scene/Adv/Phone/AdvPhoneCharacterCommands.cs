using System.Numerics;
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

public abstract class AdvCallerCommand(AdvScenarioData row) : AdvValueCommand<AdvMobilePhone, (AdvLive2dChr? Chara, bool IsShown)>(row, default,
    static phone => (phone.AdvLive2DChr, phone.AdvLive2DChr?.IsView == true), static (phone, caller) => phone.SetLive2D(caller.Chara, caller.IsShown))
{
    /// <summary>Whoever is on the screen of the phone with that label.</summary>
    public static AdvLive2dChr? On(AdvView view, string phone) => (view.GetItemBase(phone) as AdvMobilePhone)?.AdvLive2DChr;
}

public sealed class AdvCommandSmartPhoneLive2DOn(AdvScenarioData row) : AdvCallerCommand(row)
{
    protected override (AdvLive2dChr?, bool) Wanted => (Item.LoadLive2D(MasterData.CharaDatas[Row.arg2]), true);
}

public sealed class AdvCommandSmartPhoneLive2DOff(AdvScenarioData row) : AdvCallerCommand(row)
{
    protected override (AdvLive2dChr?, bool) Wanted => (Item.AdvLive2DChr, false);
}

public sealed class AdvCommandSmartPhoneLive2DPosition(AdvScenarioData row) :
    AdvValueCommand<AdvMobilePhone, Vector2>(row, row.arg2.Pair(), static phone => phone.Live2DPos, static (phone, position) => phone.Live2DPos = position);

// These name the phone, and mean whoever is on its screen.

public sealed class AdvCommandSmartPhoneLive2DWait(AdvScenarioData row) :
    AdvValueCommand<AdvLive2dChr, bool>(row, row.arg2 == "On", static chara => chara.IsPaused, static (chara, isPaused) => chara.SetPaused(isPaused))
{
    protected override AdvLive2dChr? Find() => AdvCallerCommand.On(advView, label);
}

public sealed class AdvCommandSmartPhoneLive2DBreath(AdvScenarioData row) : AdvCommandLive2DBreath(row)
{
    protected override AdvLive2dChr? Find() => AdvCallerCommand.On(advView, label);
}

public sealed class AdvCommandSmartPhoneLive2DBreathOff(AdvScenarioData row) : AdvCommandLive2DBreathOff(row)
{
    protected override AdvLive2dChr? Find() => AdvCallerCommand.On(advView, label);
}

public sealed class AdvCommandSmartPhoneLive2DLipSync(AdvScenarioData row) : AdvCommandLive2DLipSync(row)
{
    protected override AdvLive2dChr? Find() => AdvCallerCommand.On(advView, label);
}

public sealed class AdvCommandSmartPhoneLive2DEyeBlink(AdvScenarioData row) : AdvCommandLive2DEyeBlink(row)
{
    protected override AdvLive2dChr? Find() => AdvCallerCommand.On(advView, label);
}

public sealed class AdvCommandSmartPhoneLive2DAutoEyeBlink(AdvScenarioData row) : AdvCommandLive2DAutoEyeBlink(row)
{
    protected override AdvLive2dChr? Find() => AdvCallerCommand.On(advView, label);
}

// These name the character.

public sealed class AdvCommandSmartPhoneLive2DAnim(AdvScenarioData row) : AdvCommandLive2DAnim(row)
{
    protected override string ItemLabel => label + AdvMobilePhone.CharaEnding;
}

public sealed class AdvCommandSmartPhoneLive2DFace(AdvScenarioData row) : AdvCommandLive2DFace(row)
{
    protected override string ItemLabel => label + AdvMobilePhone.CharaEnding;
}

public sealed class AdvCommandSmartPhoneLive2DText(AdvScenarioData row) : AdvCommandLive2DText(row)
{
    protected override IEnumerable<string> SpeakerLabels =>
        base.SpeakerLabels.Select(static name =>
            name.EndsWith(AdvMobilePhone.CharaEnding, StringComparison.Ordinal) ? name[..^AdvMobilePhone.CharaEnding.Length] : name);

    protected override IEnumerable<IAdvModelSpeaker> Models =>
        SpeakerLabels.Select(name => advView.GetItemBase(name + AdvMobilePhone.CharaEnding)).OfType<IAdvModelSpeaker>();
}
