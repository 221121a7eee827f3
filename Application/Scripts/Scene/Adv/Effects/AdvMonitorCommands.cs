/*
 * Shows or hides a finder frame made of five separate effects, each hung on its own screen anchor.
 * Both commands run through Show, and undo calls it again with the visibility that SaveBeforeState
 * noted.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>The frame of a camera's finder: a middle and four corners.</summary>
public abstract class AdvCommandEffMonitorBase(AdvScenarioData row, bool isShown) : AdvCommandBase(row)
{
    const string LabelCT = "EffMonitor", LabelLT = "EffMonitorLeftTop", LabelRT = "EffMonitorRightTop";
    const string LabelLB = "EffMonitorLeftBottom", LabelRB = "EffMonitorRightBottom";

    bool _wasShown;

    (string Label, string Template, SceneObject Parent)[] Parts =>
    [
        (LabelCT, "", advView.ParentAnchorCenter),
        (LabelLT, "_01", advView.ParentAnchorLeftTop), (LabelRT, "_02", advView.ParentAnchorRightTop),
        (LabelLB, "_03", advView.ParentAnchorLeftBottom), (LabelRB, "_04", advView.ParentAnchorRightBottom),
    ];

    /// <summary>
    /// The middle speaks for all five parts, because Show switches them together. A frame not yet
    /// created counts as hidden.
    /// </summary>
    protected override void SaveBeforeState() => _wasShown = advView.GetItemBase(LabelCT)?.ActiveSelf == true;

    protected override void DoCommand() => Show(isShown);

    protected override void BackCommand() => Show(_wasShown);

    void Show(bool isOn)
    {
        // A missing part is created only when the frame is to be shown, so hiding a frame that
        // does not exist creates nothing. EffMonitorLeftTop, for example, comes from the template
        // Adv_Eff_Monitor_01.
        foreach (var (name, ending, parent) in Parts)
            (advView.GetItemBase(name)
                ?? (isOn ? advView.CreateItem<AdvEffect>(AdvSetting.Effect("Adv_Eff_Monitor" + ending), parent, name) : null))?.SetActive(isOn);
    }
}

public sealed class AdvCommandEffMonitor(AdvScenarioData row) : AdvCommandEffMonitorBase(row, true);

public sealed class AdvCommandEffMonitorOff(AdvScenarioData row) : AdvCommandEffMonitorBase(row, false);
