/*
 * Frames the answer rows of a question. The start row sets the numbering to 1 and waits until the
 * panel has come in; the answers then count up from there, and the end row holds the story until
 * the chosen answer forces it on.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

public class AdvCommandChoiceStart(AdvScenarioData row) : AdvCommandBase(row)
{
    protected override AdvPace Pace => AdvPace.Finish;

    protected override void DoCommand()
    {
        advView.AdvCtrlChoice.SetActive(true);
        advView.AdvCtrlChoice.ChoiceNum = 1;
        advView.AdvCtrlChoice.In(finishCallBack);
    }

    protected override void BackCommand() => advView.AdvCtrlChoice.AllDisable();
}

/// <summary>Holds the story until an answer is tapped.</summary>
public class AdvCommandChoiceEnd(AdvScenarioData row) : AdvCommandBase(row)
{
    protected override AdvPace Pace => AdvPace.Hold;

    protected override void DoCommand() { }
}

/// <summary>
/// Empty, but needed: AdvCommandRegistry finds a command by its class name.
/// </summary>
public sealed class AdvCommandSpecialChoiceStart(AdvScenarioData row) : AdvCommandChoiceStart(row);

public sealed class AdvCommandSpecialChoiceEnd(AdvScenarioData row) : AdvCommandChoiceEnd(row);

/// <summary>Announces a question whose answer will be remembered.</summary>
public sealed class AdvCommandSpecialChoiceEffect(AdvScenarioData row) : AdvItemCommand<AdvSpecialChoice>(row)
{
    protected override AdvPace Pace => AdvPace.Finish;
    /// <summary>
    /// The fixed label lets a later announcement find the object that an earlier one made.
    /// </summary>
    protected override string ItemLabel => "SpecialEff";

    protected override AdvSpecialChoice Create() => CreateItem(AdvSetting.Part("Adv_SpChoice"), advView.ParentFrontEffect);

    protected override void DoCommand()
    {
        Item.SetActive(true);
        PlayCommonSe(58);
        Item.InOut(finishCallBack);
    }
}
