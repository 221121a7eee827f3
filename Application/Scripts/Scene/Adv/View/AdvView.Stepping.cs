using Pelso.Live2D;
using Pelso.Scene.Adv.Command;

namespace Pelso.Scene.Adv;

/// <summary>From command to command: on, back, and to the end.</summary>
public sealed partial class AdvView
{
    [Flags]
    public enum MenuStatusFlagType { Back = 1, Auto = 2, SpeedUp = 4, FullScreen = 8, EndCommand = 16, NextScene = 32 }

    MenuStatusFlagType _menuStatusFlag;
    /// <summary>A step that has been put off to the next frame.</summary>
    IDisposable? _pendingStep;

    public IAdvCommand? CurrentCommand { get; private set; }
    public Func<IAdvCommand?>? GetStartCommand { get; set; }
    public Func<Task>? AdvEndTask { get; set; }
    public WaitProcedure WaitProcedure { get; } = new();
    /// <summary>A step has been granted and its command has not started yet.</summary>
    public bool IsNextCommandExec { get; set; }
    /// <summary>From the closing banner on; nothing leads back into the script.</summary>
    public bool IsEnding { get; private set; }
    public bool IsAdvEnd => Has(MenuStatusFlagType.NextScene);
    /// <summary>Asked in auto mode while a line holds the story.</summary>
    public Action? MonitorTextCommandFinish { get; set; }
    /// <summary>Closes the mouths of the last line.</summary>
    public Action? TextLipSyncFinish { get; set; }

    public void StartCommand()
    {
        GetStartCommand?.Invoke()?.MoveCommand();
        IsAutoPermission = true;
        NextCommand(false);
    }

    public void NextCommand(bool isNextFrame)
    {
        if (IsNextCommandExec || Has(MenuStatusFlagType.Back) || CurrentCommand?.CanNextCommand() == false) return;
        IsNextCommandExec = true;
        if (Has(MenuStatusFlagType.EndCommand)) Switch(MenuStatusFlagType.NextScene, true);
        else if (isNextFrame) _pendingStep = After(0, MoveNextCommand);
        else MoveNextCommand();
    }

    public void MoveNextCommand()
    {
        DropPendingStep();
        if (IsEnding) return;
        var previous = CurrentCommand;
        if ((CurrentCommand = CommandData.GetNextCommand()) is not { } next) return;
        if (CommandData.CurrentCommandIndex >= CommandData.NewestCommandIndex) TextBox.SetNextBtnEnable(false);
        previous?.NextPrevMoveCommand();
        next.MoveCommand();
    }

    public void TouchNextCommand()
    {
        if (_pendingStep != null || IsAdvEnd || !IsAutoPermission) return;
        if (IsFullScreen)
        {
            FullScreenToggle(false);
            return;
        }
        if (IsAuto || IsSpeedUp) AutoAndSkipOff();
        Switch(MenuStatusFlagType.Back, false);
        NextCommand(false);
    }

    public void ForceNextCommand()
    {
        CurrentCommand?.AdvWaitClear();
        MoveNextCommand();
    }

    /// <summary>Undoes everything back to the line before; from the first line the script starts anew.</summary>
    public void BackCommand()
    {
        if (IsEnding) return;
        DropPendingStep();
        IsNextCommandExec = false;
        Switch(MenuStatusFlagType.Back, true);
        CurrentCommand?.BackButtonCommand();
        while ((CurrentCommand = CommandData.GetBackCommand()) is { } command && !command.BackButtonCommandWait())
        {
            command.BackButtonCommand();
            if (command is not AdvCommandStart) continue;
            Switch(MenuStatusFlagType.Back, false);
            NextCommand(false);
            return;
        }
    }

    /// <summary>To the next battle, or else to the end.</summary>
    public void SkipEndCommand()
    {
        if (IsEnding) return;
        DropPendingStep();
        SoundStop();
        if (!IsPlayingModeAdv) CommandData.AddUnexecutedCommandsToResearchLog();
        (CurrentCommand = CommandData.GetBattleCommnad() ?? CommandData.GetEndCommand())?.MoveCommand();
    }

    /// <summary>A question cannot be skipped, so an episode that has one runs fast instead.</summary>
    public void ResearchAdvSkip()
    {
        if (CommandData.IsChoice) AdvSpeedupToggle(false);
        else SkipEndCommand();
    }

    public void EndTextLipSync()
    {
        var finish = TextLipSyncFinish;
        TextLipSyncFinish = null;
        finish?.Invoke();
    }

    /// <summary>The end begins: the interface goes and takes no more taps.</summary>
    public void MenuOff()
    {
        IsEnding = true;
        TextBox.Off();
        Menu.Off();
        Menu.AllBtnRaycastTarget(false);
        AdvResearchCtrlWindow?.AllBtnRaycastTarget(false);
        AdvCtrlChoice.AllDisable();
        AdvCtrlMonologue.TextFeedStop();
        _episodeTitle.UIOff();
    }

    public void ScenarioEnd()
    {
        if (Has(MenuStatusFlagType.EndCommand)) return;
        Switch(MenuStatusFlagType.EndCommand, true);
        if (!IsAllSkip) _tutorialNext?.FadeIn();
        MenuOff();
        CommandData.AdvEndProcess();
        foreach (var item in _storyItemBaseList.Values.ToArray()) AdvUtil.Attempt(item.Object, item.AdvEndProcess);
        AdvCtrlMonologue.RestText();
        _advEpStart.SetActive(false);
        _advLogContent.Hide();
        AdvUtil.IsAdvAuto = IsAuto;
        AutoAndSkipOff();
        StopPlaying();
        ChoiceRewardList = null;
        if (AdvUtil.AdvUnloadSource is { } assets) Live2dController.Release(assets.Token, true);
        AdvUtil.AdvResourceRelease(true);
        AdvEndTask?.Invoke().Forget("the end of a story");
    }

    protected override void OnLateUpdate() => WaitProcedure.Update();

    /// <summary>Gives back all that reaches beyond the view, also when it is left in the middle of a script.</summary>
    void StopPlaying()
    {
        DropPendingStep();
        DropTimers();
        WaitProcedure.Stop();
        (MonitorTextCommandFinish, TextLipSyncFinish, IsVoicePlay) = (null, null, false);
        _backActToken?.Cancel();
        _backActToken = null;
        ScreenTap(true);
        AdvMaterialCtrl.Release();
        AllStop();
        RemoveSignUpCueSheets();
        // The next story's view may have taken over already.
        if (Instance != this) return;
        PostEffectCtrl.PostEffectStop();
        Switch(MenuStatusFlagType.Auto | MenuStatusFlagType.SpeedUp, false);
        Clock.Scale = 1;
        SleepManager.EnableSleep();
    }

    void DropPendingStep()
    {
        _pendingStep?.Dispose();
        _pendingStep = null;
    }

    bool Has(MenuStatusFlagType flags) => (_menuStatusFlag & flags) != 0;

    bool Switch(MenuStatusFlagType flags, bool isOn)
    {
        _menuStatusFlag = isOn ? _menuStatusFlag | flags : _menuStatusFlag & ~flags;
        return isOn;
    }
}
