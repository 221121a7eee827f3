/*
 * Shows and closes the title cards of a story. The base class supplies the script's title row,
 * speaks its voice and hides the main card on undo; its subclasses start or end the card's motion
 * and pass finishCallBack to it. The special title is an item of its own, made by the first of its
 * two commands and found again by the second through the shared ItemLabel.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>Shows the script's title row, and may speak it.</summary>
public abstract class AdvCommandTitleBase(AdvScenarioData row) : AdvCommandBase(row)
{
    readonly string _voiceLabel = row.voice;

    protected override AdvPace Pace => AdvPace.Finish;
    /// <summary>
    /// A script without a title row gets an empty one, so callers need no null check.
    /// </summary>
    protected AdvTitleData Title => MasterData.TitleData ?? new();

    protected void Speak()
    {
        // Speaks the first voice of the list, if there is one. No callback is passed, so the story
        // does not wait for the title's voice.
        if (advView.IsVoiceDL && advView.GetCueList(_voiceLabel) is [var voice, ..]) voice.CueSheet.PlayVoice(voice.Cue);
    }

    protected override void BackCommand() => advView.TitleMain.SetActive(false);
}

public sealed class AdvCommandTitle(AdvScenarioData row) : AdvCommandTitleBase(row)
{
    /// <summary>
    /// Goes through AdvView.Instance because a field initializer cannot read the inherited advView.
    /// </summary>
    readonly int _kindNum = AdvView.Instance.MasterData.TitleData?.arg1.Int() ?? 0;

    protected override void DoCommand()
    {
        advView.TitleMain.Init(_kindNum, advView.AdvLogContent.KindText, Title.text);
        Speak();
        advView.TitleMain.TitleStart(finishCallBack);
    }

    protected override void DoCommandInTapAction()
    {
        // The card closes without a callback and the end is reported right away, so a tap does not
        // have to wait for the closing motion.
        advView.TitleMain.TitleEnd(null);
        finishCallBack?.Invoke();
    }
}

public sealed class AdvCommandTitleOff(AdvScenarioData row) : AdvCommandTitleBase(row)
{
    protected override void DoCommand() => advView.TitleMain.TitleEnd(finishCallBack);

    /// <summary>
    /// Hides the card once its closing motion has ended; hidden earlier, that motion would not be
    /// seen.
    /// </summary>
    protected override void Finished() => advView.TitleMain.SetActive(false);
}

public sealed class AdvCommandSpecialTitle(AdvScenarioData row) : AdvItemCommand<AdvTitleSp>(row)
{
    protected override string ItemLabel => "SpecialTitle";

    protected override AdvTitleSp Create() => CreateItem(AdvSetting.Part("Adv_EpTitleSp"), advView.ParentAnchorLeftTop);

    protected override void DoCommand()
    {
        Item.SetActive(true);
        PlayCommonSe(59);
        Item.In(finishCallBack);
    }
}

public sealed class AdvCommandSpecialTitleOff(AdvScenarioData row) : AdvItemCommand<AdvTitleSp>(row)
{
    /// <summary>
    /// Has to match the label in AdvCommandSpecialTitle, which creates the item; this command has
    /// no Create of its own.
    /// </summary>
    protected override string ItemLabel => "SpecialTitle";

    protected override void DoCommand()
    {
        // The opening motion may still be running and is stopped before the closing one starts.
        Item.Stop();
        Item.Out(finishCallBack);
    }

    protected override void Finished() => Item.SetActive(false);

    protected override void BackCommand()
    {
        base.BackCommand();
        // Undone, the title stands there again at once, without its opening motion.
        Item.On();
    }
}
