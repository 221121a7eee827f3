namespace Pelso.Scene.Adv;

/// <summary>The story turns its own pages: in auto mode at the reader's pace, in speed-up sixty times as fast.</summary>
public sealed partial class AdvView
{
    const float SpeedUpScale = 60;

    float _autoDeltaTime, _autoTextInterval, _textFeed;
    /// <summary>Takes the buttons away a while after auto mode has begun.</summary>
    IDisposable? _advAutoUIProcess;

    public bool IsAuto => Has(MenuStatusFlagType.Auto);
    public bool IsSpeedUp => Has(MenuStatusFlagType.SpeedUp);
    /// <summary>The script has started.</summary>
    public bool IsAutoPermission { get; private set; }
    /// <summary>Seconds from letter to letter.</summary>
    public float TextWaitTime => IsSpeedUp ? 0 : _textFeed;

    public void AdvAutoToggle(bool forcedOff)
    {
        var isOn = Switch(MenuStatusFlagType.Auto, !forcedOff && !IsAuto);
        AdvCtrlMenu?.ChangeColorBtnAuto(isOn);
        AdvResearchCtrlWindow?.ChangeAutoImage(isOn);
        AutoProcedure();
    }

    public void AdvSpeedupToggle(bool forcedOff)
    {
        var isOn = Switch(MenuStatusFlagType.SpeedUp, !forcedOff && !IsSpeedUp);
        Clock.Scale = isOn ? SpeedUpScale : 1;
        AdvResearchCtrlWindow?.ChangeSkipImage(isOn);
        AutoProcedure();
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
        AdvAutoToggle(true);
    }

    public void SkipOff() => AdvSpeedupToggle(true);

    /// <summary>For the length of a film.</summary>
    public void StopAuto() => AdvAutoToggle(true);

    public void ResumeAuto() => StartAuto(5);

    /// <summary>The story before has ended in auto mode.</summary>
    public void ContinueAuto() => StartAuto(6);

    protected override void OnUpdate()
    {
        if (!IsAuto && !IsSpeedUp || !IsAutoPermission || CurrentCommand is not { } current || _pendingStep != null) return;
        if (current.IsCommandWait)
        {
            MonitorTextCommandFinish?.Invoke();
            return;
        }
        MonitorTextCommandFinish = null;
        EndTextLipSync();
        if (IsFullScreen || (_autoDeltaTime += Clock.Delta) < _autoTextInterval) return;
        _autoDeltaTime = 0;
        MoveNextCommand();
    }

    void StartAuto(float secondsToDisplay)
    {
        if (!IsAuto) AdvAutoToggle(false);
        _advAutoUIProcess?.Dispose();
        _advAutoUIProcess = After(secondsToDisplay, () =>
        {
            AdvCtrlWindow?.SetAutoTextBoxMode();
            AdvCtrlMenu?.AdvAutoViewMode();
        });
    }

    void AutoProcedure()
    {
        DropTimers();
        if (!IsAuto && !IsSpeedUp) SleepManager.EnableSleep();
        else
        {
            Switch(MenuStatusFlagType.Back, false);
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
