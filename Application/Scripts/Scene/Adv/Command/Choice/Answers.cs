using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>One answer: its text stands on a button, which leads to the label in arg1.</summary>
public abstract class AdvCommandAnswerBase(AdvScenarioData row, string template) : AdvCommandBase(row)
{
    bool _isSelect;

    protected AdvChoice Button { get; private set; } = null!;
    /// <summary>From 1.</summary>
    protected int Number { get; private set; }
    AdvCtrlChoice Control => advView.AdvCtrlChoice;
    string Text => ReplacePlayerName(Row.text);

    protected abstract void Shown();

    protected abstract void Chosen();

    protected override void DoCommand()
    {
        (Button, Number, _isSelect) = (Control.GetOrCreate(label, AdvPaths.Part(template)), Control.ChoiceNum++, false);
        Button.SetText(Text);
        Button.Chosen = Choose;
        Button.SetAsLastSibling();
        Button.SetActive(advView.IsChoice = true);
        Shown();
    }

    protected override void BackCommand()
    {
        advView.IsChoice = false;
        advView.AutoChoiceDisposable?.Dispose();
        Button.SetActive(false);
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
        advView.AdvChoiceLog(Text);
        advView.ResearchLogAddChoice(Text);
        Chosen();
        var goOn = Once(() =>
        {
            Control.AllDisable();
            if (advView.IsEnding) return;
            advCommandData.CommandJump(label);
            advView.ForceNextCommand();
        });
        Control.Out(() =>
        {
            advView.ScreenTap(true);
            goOn();
        });
    }
}

public sealed class AdvCommandChoice(AdvScenarioData row) : AdvCommandAnswerBase(row, "Adv_Choice")
{
    protected override void Shown()
    {
        var isRun = !advView.IsPlayingModeAdv;
        Button.ChangeIconImage(isRun ? advView.ChoiceRewardList?.ElementAtOrDefault(Number - 1) : null);
        if (isRun && advView.IsAuto && (int)advView.ResearchAutoChoiceSelect == Number) advView.AutoChoiceDisposable = advView.After(1, Button.Invoke);
    }

    protected override void Chosen() => advView.EpChoiceType = (EpChoiceType)Number;
}

public sealed class AdvCommandSpecialChoice(AdvScenarioData row) : AdvCommandAnswerBase(row, "Adv_ChoiceSp")
{
    protected override void Shown() => Button.ReadIconEnable(advView.SpecialChoicedFlagCheck(Number));

    protected override void Chosen() => advView.SelectSpecialChoiceId = Number;
}
