using Pelso.Live2D;
using Pelso.Scene.Adv.Command;

namespace Pelso.Scene.Adv;

/// <summary>From command to command: on, back, and to the end.</summary>
public sealed partial class AdvView
{
    MenuStatusFlag _menuStatusFlag = new();
    IAdvCommand? _currentCommand;
    /// <summary>A step that has been put off to the next frame.</summary>
    IDisposable? _pendingStep;

    public IAdvCommand? CurrentCommand => _currentCommand;
    public Func<IAdvCommand?>? GetStartCommand { get; set; }
    public Func<IAdvCommand?>? GetNextCommand { get; set; }
    public Func<IAdvCommand?>? GetBackCommand { get; set; }
    public Func<IAdvCommand?>? GetEndCommand { get; set; }
    public Func<Task>? AdvEndTask { get; set; }
    public WaitProcedure WaitProcedure { get; } = new();
    /// <summary>A step has been granted and its command has not started yet.</summary>
    public bool IsNextCommandExec { get; set; }
    /// <summary>From the closing banner on; nothing leads back into the script.</summary>
    public bool IsEnding { get; private set; }
    public bool IsAdvEnd => _menuStatusFlag.HasFlag(MenuStatusFlagType.NextScene);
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
        if (IsNextCommandExec || _menuStatusFlag.HasFlag(MenuStatusFlagType.Back) || _currentCommand?.CanNextCommand() == false) return;
        IsNextCommandExec = true;
        if (_menuStatusFlag.HasFlag(MenuStatusFlagType.EndCommand)) NextScene();
        else if (isNextFrame) _pendingStep = After(0, MoveNextCommand);
        else MoveNextCommand();
    }

    public void MoveNextCommand()
    {
        DropPendingStep();
        if (IsEnding) return;
        var previous = _currentCommand;
        if ((_currentCommand = GetNextCommand?.Invoke()) is not { } next) return;
        if (CommandData.CurrentCommandIndex >= CommandData.NewestCommandIndex) TextBox.SetNextBtnEnable(false);
        previous?.NextPrevMoveCommand();
        next.MoveCommand();
    }

    public void NextScene() => _menuStatusFlag.On(MenuStatusFlagType.NextScene);

    public void TouchNextCommand()
    {
        if (_pendingStep != null || IsAdvEnd || !IsAutoPermission) return;
        if (IsFullScreen)
        {
            FullScreenToggle(false);
            return;
        }
        if (IsAuto || IsSpeedUp) AutoAndSkipOff();
        _menuStatusFlag.Off(MenuStatusFlagType.Back);
        NextCommand(false);
    }

    public void ForceNextCommand()
    {
        _currentCommand?.AdvWaitClear();
        MoveNextCommand();
    }

    /// <summary>Undoes everything back to the line before; from the first line the script starts anew.</summary>
    public void BackCommand()
    {
        if (IsEnding) return;
        DropPendingStep();
        IsNextCommandExec = false;
        _menuStatusFlag.On(MenuStatusFlagType.Back);
        _currentCommand?.BackButtonCommand();
        while ((_currentCommand = GetBackCommand?.Invoke()) is { } command && !command.BackButtonCommandWait())
        {
            command.BackButtonCommand();
            if (command is not AdvCommandStart) continue;
            _menuStatusFlag.Off(MenuStatusFlagType.Back);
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
        (_currentCommand = CommandData.GetBattleCommnad() ?? GetEndCommand?.Invoke())?.MoveCommand();
    }

    /// <summary>A question cannot be skipped, so an episode that has one runs fast instead.</summary>
    public void ResearchAdvSkip()
    {
        if (CommandData.IsChoice) ResearchAdvSpeedupToggle(false);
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
        episodeTitle.ReleaseProcedure();
        episodeTitle.UIOff();
    }

    public void ScenarioEnd()
    {
        if (_menuStatusFlag.HasFlag(MenuStatusFlagType.EndCommand)) return;
        _menuStatusFlag.On(MenuStatusFlagType.EndCommand);
        if (!IsAllSkip) _tutorialNext?.FadeIn();
        MenuOff();
        CommandData.AdvEndProcess();
        LastPlace = _storyItemBaseList.Where(static item => item.Value is AdvBg { Object.ActiveSelf: true })
            .OrderBy(static item => item.Value.GetSiblingIndex()).Select(item => MasterData.TextureDatas.GetValueOrDefault(item.Key)?.fileName).LastOrDefault();
        foreach (var item in _storyItemBaseList.Values.ToArray()) AdvUtil.Attempt(item.Object, item.AdvEndProcess);
        AdvCtrlMonologue.RestText();
        advEpStart.SetActive(false);
        advLogContent.Hide();
        AdvUtil.IsAdvAuto = IsAuto;
        AutoAndSkipOff();
        StopPlaying();
        DropChoiceRewards();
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
        episodeTitle.ReleaseProcedure();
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
        _menuStatusFlag.Off(MenuStatusFlagType.Auto | MenuStatusFlagType.SpeedUp);
        (_isSkip, Clock.Scale) = (false, 1);
        AutoProcedure(false);
    }

    void DropPendingStep()
    {
        _pendingStep?.Dispose();
        _pendingStep = null;
    }
}
