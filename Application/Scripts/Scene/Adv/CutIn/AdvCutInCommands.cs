/*
 * Shows, blends and hides cut-ins of two kinds as steps of a story. The abstract classes settle
 * the pace, the motion in or out and the step back; the sealed ones create the cut-in and add its
 * own preparation. An on-command activates the item before its motion, an off-command deactivates
 * it after. A waiting command leads on from Finished, so its motion has to report its end through
 * finishCallBack.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>Waits unless "NoWait", and either way goes on a frame later.</summary>
public abstract class AdvCutInCommand<TItem>(AdvScenarioData row) : AdvItemCommand<TItem>(row) where TItem : AdvStatefulItem
{
    protected override AdvPace Pace => commandNoWait ? AdvPace.NextFrame : AdvPace.Hold;

    protected override void Finished()
    {
        // With "NoWait" the pace has already taken the story on, and a call here would advance it
        // a second time.
        if (!commandNoWait) NextFrameCommand();
    }

    protected override void BackCommand()
    {
        Item.Stop();
        Item.SetActive(Before.activeOrigin);
        Item.On();
    }
}

/// <summary>Later rows know a cut-in by the labels of its two pictures, joined.</summary>
public abstract class AdvCutInOnCommand<TItem>(AdvScenarioData row) : AdvCutInCommand<TItem>(row) where TItem : AdvStatefulItem
{
    /// <summary>
    /// Label "Key" with second column "Door" gives "KeyDoor", the name by which the item is found
    /// again.
    /// </summary>
    protected override string ItemLabel => label + Row.arg2;

    protected override void DoCommand()
    {
        Item.SetActive(true);
        Item.In(finishCallBack);
    }
}

public abstract class AdvCutInOffCommand<TItem>(AdvScenarioData row) : AdvCutInCommand<TItem>(row) where TItem : AdvStatefulItem
{
    protected override void DoCommand() => Item.Out(finishCallBack);

    protected override void Finished()
    {
        // Hidden before the base leads on, so that the next row finds the cut-in already inactive.
        Item.SetActive(false);
        base.Finished();
    }
}

public sealed class AdvCommandCutIn(AdvScenarioData row) : AdvCutInOnCommand<AdvCutin>(row)
{
    readonly string _objLabel = row.arg2, _targetName = row.arg3;
    string _targetNameOrigin = "";

    protected override AdvCutin Create()
    {
        var cutIn = CreateItem(AdvSetting.Effect("Adv_Eff_CutInAccessory"), advView.ParentObj);
        cutIn.SetCutInImage(MasterData.Picture(label));
        cutIn.SetItemImage(MasterData.Picture(_objLabel));
        return cutIn;
    }

    protected override void BeginDoCommand()
    {
        // Saved before the change for BackCommand. A cut-in whose target was never changed gives
        // "Square".
        _targetNameOrigin = Item.TargetName;
        Item.ChangeObj(_targetName);
    }

    protected override void BackCommand()
    {
        base.BackCommand();
        Item.ChangeObj(_targetNameOrigin);
    }
}

public sealed class AdvCommandCutInOff(AdvScenarioData row) : AdvCutInOffCommand<AdvCutin>(row);

public sealed class AdvCommandCutInFade(AdvScenarioData row) : AdvCutInOnCommand<AdvCutInFade>(row)
{
    readonly string _image2Label = row.arg2;

    protected override AdvCutInFade Create()
    {
        var cutIn = CreateItem(AdvSetting.Effect("Adv_Eff_CutInAccessory_Fade"), advView.ParentObj);
        cutIn.SetImage(MasterData.Picture(label), MasterData.Picture(_image2Label));
        return cutIn;
    }

    /// <summary>
    /// Sets the first picture to full alpha and the second to none before the motion in begins.
    /// </summary>
    protected override void BeginDoCommand() => Item.FadeInit();
}

public sealed class AdvCommandCutInFadeStart(AdvScenarioData row) : AdvCutInCommand<AdvCutInFade>(row)
{
    readonly int _fadeNum = row.arg2.Int(1);
    readonly float _fadeTime = row.arg6.Float(.2f);

    protected override void DoCommand() => Item.FadeStart(_fadeTime, _fadeNum, finishCallBack);

    /// <summary>
    /// Replaces the inherited step back: the cut-in keeps its active state, and just the blend
    /// returns to the first picture.
    /// </summary>
    protected override void BackCommand() => Item.FadeInit();
}

public sealed class AdvCommandCutInFadeOff(AdvScenarioData row) : AdvCutInOffCommand<AdvCutInFade>(row);
