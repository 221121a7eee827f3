/*
 * Auto mode and speed-up are flags in _menuStatusFlag, and the toggles here switch them through
 * ToggleMode, which also sets the clock and attaches AutoProcedureFunc while either is on.
 * OnUpdate runs that procedure: it waits for the current command, then for the reading interval,
 * and moves on to the next command. IsPlayingModeAdv decides which set of controls shows the
 * state.
 */
namespace Pelso.Scene.Adv;

/// <summary>The story turns its own pages: in auto mode at the reader's pace, in speed-up sixty times as fast.</summary>
public sealed partial class AdvView
{
    const float SpeedUpScale = 60;

    readonly Procedure _autoProcedure = new();
    float _autoDeltaTime, _autoTextInterval, _textFeed;
    /// <summary>
    /// Follows ResearchAdvSpeedupToggle, where it makes TextWaitTime 0. AdvSpeedupToggle leaves it
    /// alone and changes only the clock and the flag.
    /// </summary>
    bool _isSkip;
    /// <summary>Takes the buttons away a while after auto mode has begun.</summary>
    IDisposable? _advAutoUIProcess;

    public bool IsAuto => _menuStatusFlag.HasFlag(MenuStatusFlagType.Auto);
    public bool IsSpeedUp => _menuStatusFlag.HasFlag(MenuStatusFlagType.SpeedUp);
    /// <summary>The script has started.</summary>
    public bool IsAutoPermission { get; private set; }
    /// <summary>Seconds from letter to letter.</summary>
    public float TextWaitTime => _isSkip ? 0 : _textFeed;

    public void AdvAutoToggle(bool forcedOff) => AdvCtrlMenu!.ChangeColorBtnAuto(ToggleMode(MenuStatusFlagType.Auto, forcedOff));

    public void AdvSpeedupToggle(bool forcedOff) => AdvCtrlMenu!.ChangeColorBtnSkip(ToggleMode(MenuStatusFlagType.SpeedUp, forcedOff));

    public void ResearchAdvAutoToggle(bool forcedOff) => AdvResearchCtrlWindow!.ChangeAutoImage(ToggleMode(MenuStatusFlagType.Auto, forcedOff));

    public void ResearchAdvSpeedupToggle(bool forcedOff) => AdvResearchCtrlWindow!.ChangeSkipImage(_isSkip = ToggleMode(MenuStatusFlagType.SpeedUp, forcedOff));

    /// <summary>In whichever mode the view plays.</summary>
    public void AutoToggle(bool forcedOff)
    {
        // The controls of the mode being played must exist by now, since the toggles use them
        // without a check.
        if (IsPlayingModeAdv) AdvAutoToggle(forcedOff);
        else ResearchAdvAutoToggle(forcedOff);
    }

    public void SpeedupToggle(bool forcedOff)
    {
        if (IsPlayingModeAdv) AdvSpeedupToggle(forcedOff);
        else ResearchAdvSpeedupToggle(forcedOff);
    }

    public void AutoAndSkipOff()
    {
        AutoOff();
        SkipOff();
    }

    public void AutoOff()
    {
        AdvCtrlMenu?.ResetMenuView();
        AdvCtrlWindow?.ResetTextBoxView();
        AutoToggle(true);
    }

    public void SkipOff() => SpeedupToggle(true);

    /// <summary>For the length of a film.</summary>
    public void StopAuto() => AutoToggle(true);

    public void ResumeAuto() => StartAuto(5);

    /// <summary>The story before has ended in auto mode.</summary>
    public void ContinueAuto() => StartAuto(6);

    protected override void OnUpdate() => _autoProcedure.Update();

    void AutoProcedureFunc()
    {
        if (!IsAutoPermission || _currentCommand is not { } current || _pendingStep != null) return;
        if (current.IsCommandWait)
        {
            // Called in every frame of the wait and dropped in the first frame after it, so
            // whoever listens must bear repeated calls.
            MonitorTextCommandFinish?.Invoke();
            return;
        }
        MonitorTextCommandFinish = null;
        EndTextLipSync();
        // Full screen is tested before the time is added, so the interval stands still meanwhile:
        // 2 seconds counted before it are still 2 afterwards.
        if (IsFullScreen || (_autoDeltaTime += Clock.Delta) < _autoTextInterval) return;
        _autoDeltaTime = 0;
        MoveNextCommand();
    }

    void StartAuto(float secondsToDisplay)
    {
        if (!IsAuto) AutoToggle(false);
        _advAutoUIProcess?.Dispose();
        // Must come after AutoToggle, because ToggleMode drops the timers and would take this one
        // with them. If auto mode was already on, only the timer starts anew.
        _advAutoUIProcess = After(secondsToDisplay, () =>
        {
            AdvCtrlWindow?.SetAutoTextBoxMode();
            AdvCtrlMenu?.AdvAutoViewMode();
        });
    }

    bool ToggleMode(MenuStatusFlagType mode, bool forcedOff)
    {
        var isOn = _menuStatusFlag.Toggle(mode, forcedOff);
        // Reads the flags after the toggle, and both of them, not just the one that changed.
        // Switching auto off during speed-up thus leaves the scale at 60 and the procedure
        // running.
        Clock.Scale = IsSpeedUp ? SpeedUpScale : 1;
        // Happens at every toggle, even when a mode that was not on is forced off, so that no
        // delayed action from before takes effect in the new state.
        DropTimers();
        AutoProcedure(IsAuto || IsSpeedUp);
        return isOn;
    }

    void AutoProcedure(bool isAuto)
    {
        _autoProcedure.Func = isAuto ? AutoProcedureFunc : null;
        if (!isAuto) SleepManager.EnableSleep();
        else
        {
            // Turning pages by itself excludes the Back state, and the device is kept awake
            // because the reader may not touch it for long.
            _menuStatusFlag.Off(MenuStatusFlagType.Back);
            SleepManager.DisableSleep();
        }
    }

    void DropTimers()
    {
        _advAutoUIProcess?.Dispose();
        AutoChoiceDisposable?.Dispose();
        (_advAutoUIProcess, AutoChoiceDisposable) = (null, null);
    }
}
