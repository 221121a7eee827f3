/*
 * Script commands that act on the Live2D character on a phone's screen. Two of them load and show
 * a character or hide it, and share a way back that restores the earlier character and its
 * visibility. The position command works on the phone itself. The others reach the character in
 * one of two ways: where the label is the phone's they override Find and go through
 * AdvCallerCommand.On, and where it is the character's they add AdvMobilePhone.CharaEnding to it.
 */
using System.Numerics;
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>Changes who is seen on the phone's screen.</summary>
public abstract class AdvCallerCommand(AdvScenarioData row) : AdvItemCommand<AdvMobilePhone>(row)
{
    AdvLive2dChr? _live2dCharaOrigin;
    bool _isViewOrigin;

    protected override AdvPace Pace => AdvPace.Immediate;

    /// <summary>Whoever is on the screen of the phone with that label.</summary>
    public static AdvLive2dChr? On(AdvView view, string phone) => (view.GetItemBase(phone) as AdvMobilePhone)?.AdvLive2DChr;

    /// <summary>
    /// Has to be read while the phone still has its old character. An empty screen gives null and
    /// false, since a null IsView does not equal true.
    /// </summary>
    protected override void SaveBeforeState() => (_live2dCharaOrigin, _isViewOrigin) = (Item.AdvLive2DChr, Item.AdvLive2DChr?.IsView == true);

    protected override void BackCommand()
    {
        Item.SetLive2D(_live2dCharaOrigin);
        // Live2DView takes no argument and acts on the character the phone holds, so the earlier
        // one has to be set first.
        if (_isViewOrigin) Item.Live2DView();
    }
}

public sealed class AdvCommandSmartPhoneLive2DOn(AdvScenarioData row) : AdvCallerCommand(row)
{
    readonly string _charaLabel = row.arg2;

    protected override void BeginDoCommand() => Item.LoadLive2D(MasterData.CharaDatas[_charaLabel]);

    protected override void DoCommand() => Item.Live2DView();
}

public sealed class AdvCommandSmartPhoneLive2DOff(AdvScenarioData row) : AdvCallerCommand(row)
{
    protected override void DoCommand() => Item.Live2DHide();
}

/// <summary>
/// The place is read from and written to the phone, so no character has to be looked up here.
/// </summary>
public sealed class AdvCommandSmartPhoneLive2DPosition(AdvScenarioData row) :
    AdvValueCommand<AdvMobilePhone, Vector2>(row, row.arg2.Pair(), static phone => phone.GetLive2DPos(), static (phone, place) => phone.SetLive2DPos(place));

// These name the phone, and mean whoever is on its screen.

public sealed class AdvCommandSmartPhoneLive2DWait(AdvScenarioData row) :
    AdvValueCommand<AdvLive2dChr, bool>(row, row.arg2 == "On", static chara => chara.IsPaused, Pause)
{
    protected override AdvLive2dChr? Find() => AdvCallerCommand.On(advView, label);

    /// <summary>
    /// One setter serves both directions: "On" in the script pauses, any other text resumes, and a
    /// state read through IsPaused can be put back by the same call.
    /// </summary>
    static void Pause(AdvLive2dChr chara, bool isPaused)
    {
        if (isPaused) chara.Live2DWait();
        else chara.Live2DResume();
    }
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
    /// <summary>
    /// Cuts the ending off names that have it and leaves the others alone, so a speaker is named
    /// the same whichever form the script uses.
    /// </summary>
    protected override IEnumerable<string> SpeakerLabels =>
        base.SpeakerLabels.Select(static name =>
            name.EndsWith(AdvMobilePhone.CharaEnding, StringComparison.Ordinal) ? name[..^AdvMobilePhone.CharaEnding.Length] : name);

    /// <summary>
    /// Starts from the names already cut, so that the ending is there exactly once. Added to the
    /// base labels, it would be doubled on a name that came with it.
    /// </summary>
    protected override IEnumerable<string> ModelLabels => SpeakerLabels.Select(static name => name + AdvMobilePhone.CharaEnding);
}
