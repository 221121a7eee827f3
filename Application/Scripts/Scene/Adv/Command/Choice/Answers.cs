/*
 * Puts up a button for an answer row and carries out the tap on it. The rows do not wait, so a
 * question's answers are laid out one after another until the end row holds the story. Choose
 * takes the first tap, logs it, lets the subclass record the number, and jumps to the label once
 * Control.Out has ended. The answers share advView.IsChoice: DoCommand sets it, and a tap or an
 * undo clears it, which makes further taps do nothing.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>One answer: its text stands on a button, which leads to the label in arg1.</summary>
public abstract class AdvCommandAnswerBase<TButton>(AdvScenarioData row) : AdvCommandBase(row) where TButton : AdvChoiceBase
{
    const string ChoiceSpeaker = "選択肢";

    protected TButton _advChoice = null!;
    /// <summary>From 1.</summary>
    protected int _choiceNum;
    bool _isSelect;

    protected AdvCtrlChoice Control => advView.AdvCtrlChoice;
    string Text => ReplacePlayerName(Row.text);

    protected abstract TButton Create();

    protected abstract void Shown();

    protected abstract void Chosen();

    protected override void DoCommand()
    {
        (_advChoice, _choiceNum, _isSelect) = (Control.GetItemBase(label) as TButton ?? Create(), Control.ChoiceNum++, false);
        _advChoice.SetText(Text);
        _advChoice.AddListener(Choose);
        // A reused button moves behind those of earlier rows, so the order follows the script.
        _advChoice.SetAsLastSibling();
        _advChoice.SetActive(advView.IsChoice = true);
        Shown();
    }

    protected override void BackCommand()
    {
        advView.IsChoice = false;
        advView.AutoChoiceDisposable?.Dispose();
        _advChoice.SetActive(false);
        // Only the chosen answer has written to the logs.
        if (!_isSelect) return;
        advView.RemoveTextLog();
        advView.RemoveResearchLog();
    }

    void Choose()
    {
        if (!advView.IsChoice || advView.IsEnding) return;
        (advView.IsChoice, _isSelect) = (false, true);
        advView.ScreenTap(false);
        AdvView.PlayUISE(true);
        advView.AdvChoiceLog(Seq, ChoiceSpeaker, Text);
        advView.ResearchLogAddChoice(Text);
        Chosen();
        // Once drops the jump if the answer is undone while Out runs; ScreenTap(true) stays
        // outside it and does not depend on that.
        var goOn = Once(() =>
        {
            Control.AllDisable();
            if (advView.IsEnding) return;
            advCommandData.CommandJump(label);
            // Needed because the end row has the pace Hold and does not go on by itself.
            advView.ForceNextCommand();
        });
        Control.Out(() =>
        {
            advView.ScreenTap(true);
            goOn();
        });
    }
}

public sealed class AdvCommandChoice(AdvScenarioData row) : AdvCommandAnswerBase<AdvChoice>(row)
{
    protected override AdvChoice Create() => Control.CreateItemBase(label);

    protected override void Shown()
    {
        if (advView.IsPlayingModeAdv) return;
        _advChoice.ChangeIconImage(_choiceNum);
        // With the setting at 2, only the second answer presses itself; BackCommand disposes of
        // the timer.
        if (advView.IsAuto && (int)advView.ResearchAutoChoiceSelect == _choiceNum) advView.AutoChoiceDisposable = advView.After(1, _advChoice.Invoke);
    }

    protected override void Chosen() => advView.EpChoiceType = (EpChoiceType)_choiceNum;
}

public sealed class AdvCommandSpecialChoice(AdvScenarioData row) : AdvCommandAnswerBase<AdvChoiceSp>(row)
{
    protected override AdvChoiceSp Create() => Control.CreateItemSpecialBase(label);

    protected override void Shown() => _advChoice.SetReatEnabled(advView.SpecialChoicedFlagCheck(_choiceNum));

    protected override void Chosen() => advView.SelectSpecialChoiceId = _choiceNum;
}
