/*
 * Shows and removes the frame round a remembered scene. Both commands use one fixed label, so the
 * off row finds the frame that the on row made, whatever arg1 says.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

public abstract class AdvCommandFlashbackBase(AdvScenarioData row) : AdvItemCommand<AdvFlashback>(row)
{
    const string LabelCenter = "FlashbackCenter";

    protected override string ItemLabel => LabelCenter;

    protected override void BackCommand()
    {
        base.BackCommand();
        // The base has stopped the animation, so a frame that was showing is put back into its
        // "On" state.
        if (Before.activeOrigin) Item.Play("On", 1);
    }
}

/// <summary>Lays the frame of a memory round the scene.</summary>
public sealed class AdvCommandFlashback(AdvScenarioData row) : AdvCommandFlashbackBase(row)
{
    protected override AdvFlashback Create()
    {
        var frame = CreateItem(AdvSetting.Effect("Adv_Eff_Flashback"), advView.ParentUIAnchorCenter);
        frame.SetSiblingIndex(0);
        return frame;
    }

    protected override void DoCommand()
    {
        Item.SetActive(true);
        Item.Stop();
        Item.On(finishCallBack);
    }
}

/// <summary>
/// Has no Create: without a frame the row is logged as failed and passed over.
/// </summary>
public sealed class AdvCommandFlashbackOff(AdvScenarioData row) : AdvCommandFlashbackBase(row)
{
    protected override void DoCommand()
    {
        Item.Stop();
        Item.Off(finishCallBack);
    }

    protected override void Finished() => Item.SetActive(false);
}
