using static Pelso.Scene.Research.ResearchDefinition;
using Command = Pelso.Scene.Research.ResearchDefinition.CommandAction;

namespace Pelso.Scene.Research;

/// <summary>Plays the run for the player, one tap at a time. Each auto model knows one kind of step, and says when it is ready for the next tap.</summary>
public sealed class ResearchModelAutoBtn() : ResearchCommandModel(Command.Auto)
{
    const double TRIGGER_TIME_DEFAULT = 1, TriggerTimeDouble = .4;

    readonly List<IResearchModelAuto> _models = [];
    readonly Cancellation _disposableEveryUpdate = new();
    IResearchModelAuto? _modelAuto;
    AutoType _autoType;
    int _autoCount;
    double _triggerTime = TRIGGER_TIME_DEFAULT;

    /// <summary>When the armed step is taken.</summary>
    double? _due, _dueWhenLocked;
    bool _isAutoLock = true;

    /// <summary>The places are on show, so that a rest needs the way back first.</summary>
    bool _isBackDisplay;

    public enum AutoType { Normal, Auto, Double }

    public Action<Command, int> ActionSetButtonColorIndex { get; set; } = null!;
    public Action<bool> ActionSetDoubleSpeed { get; set; } = null!;
    public Action<bool> ActionSetTextBoxTouchWait { get; set; } = null!;

    bool IsInTargetCheck => _modelAuto is { AutoCommandType: AutoCommandType.TargetCheck };

    public void AddModels(IEnumerable<IResearchModelAuto> models)
    {
        _models.AddRange(models);
        _models.ForEach(model => model.ActionResumeAuto = ResumeAuto);
    }

    public void Initialize()
    {
        var saved = (AutoType)LocalSaveManager.GetInt(PelsoLocalSaveKey.ResearchActiveAuto, 0);
        SetAutoType(Enum.IsDefined(saved) ? saved : AutoType.Normal);
        HeaderManager.OnOpenStorageMenu().Subscribe(_ => AutoStop()).RegisterTo(Token);
        State.Adv.ActionSetAutoFromAdv = SetAutoFromAdv;
    }

    public void MonitorStart()
    {
        _disposableEveryUpdate.CreateCancellationTokenSource(Token);
        Frames.Each(FramePhase.Update, Step, _disposableEveryUpdate.Token);
    }

    public void EndMonitor()
    {
        _disposableEveryUpdate.Dispose();
        SleepManager.EnableSleep();
    }

    /// <summary>The button gets past the tap gate. What is just opening then would lie over the turns that auto mode plays.</summary>
    public override void CommandAction()
    {
        if (!IsAutoMode() && !_isAutoLock && !IsInTargetCheck && !ScreenTapManager.IsEnabledTap) return;
        SoundManager.PlaySeTap();
        AutoToggle();
    }

    public void SetAutoFromLoopConfirm(bool isWanted)
    {
        if (isWanted) AutoToggle();
    }

    public bool IsAutoMode() => _autoType != AutoType.Normal;
    public bool GetIsAutoChoiceManual() => !IsAutoMode() || ResearchAutoSkipData.Auto.IsChoiceManual;
    public void SetDoubleSpeed(bool isDouble) => _triggerTime = isDouble ? TriggerTimeDouble : TRIGGER_TIME_DEFAULT;
    public void SetCommandAction(Command command) => _isBackDisplay = command == Command.ResearchArea || _isBackDisplay && command != Command.BackBtn;
    public void SetAutoLock() => (_isAutoLock, _dueWhenLocked, _due) = (true, _due, null);

    /// <summary>What the lock was set for has come to nothing.</summary>
    public void ReleaseAutoLock() => (_isAutoLock, _due) = (false, _due ?? _dueWhenLocked);

    public void ResumeAuto() => _due = Clock.Time + _triggerTime;
    public void AutoStop() => AutoStartChange(AutoType.Normal);

    public void Restart()
    {
        (_isBackDisplay, _isAutoLock, _modelAuto) = (false, false, null);
        if (IsAutoMode()) InitializeAutoTarget();
    }

    /// <summary>Also when auto is off, so that switching it on during the check goes on with the check.</summary>
    public void AutoTargetCheck()
    {
        (_due, _isAutoLock) = (null, false);
        SetAutoModel(AutoCommandType.TargetCheck);
    }

    void AutoToggle()
    {
        AutoStartChange(_autoType == AutoType.Double ? AutoType.Normal : _autoType + 1);
        if (_isAutoLock || !IsAutoMode()) return;
        if (IsInTargetCheck) ResumeAuto();
        else InitializeAutoTarget();
    }

    void InitializeAutoTarget()
    {
        ResumeAuto();
        SetAutoModel(AutoCommandType.AreaSelect);
    }

    /// <summary>An episode has an auto button of its own, by which auto mode can be switched on but not off.</summary>
    void SetAutoFromAdv(bool isAuto)
    {
        if (isAuto && !IsAutoMode()) AutoStartChange(AutoType.Auto);
    }

    void AutoStartChange(AutoType type)
    {
        SetAutoType(type);
        _due = null;
        LocalSaveManager.SetInt(PelsoLocalSaveKey.ResearchActiveAuto, (int)type);
        LocalSaveManager.SaveBeside();
    }

    void SetAutoType(AutoType type)
    {
        _autoType = type;
        State.Adv.IsAuto = IsAutoMode();
        ActionSetDoubleSpeed(type == AutoType.Double);
        ActionSetTextBoxTouchWait(!IsAutoMode());
        ActionSetButtonColorIndex(Command, (int)type);
        if (IsAutoMode()) SleepManager.DisableSleep();
        else SleepManager.EnableSleep();
    }

    IResearchModelAuto GetAutoModel(AutoCommandType type) => _models.First(model => model.AutoCommandType == type);

    void SetAutoModel(AutoCommandType type)
    {
        _modelAuto = GetAutoModel(GetAutoModel(type).SetAutoConditions(ResearchAutoSkipData.Auto) switch
        {
            AutoCommandType.Holiday => _isBackDisplay ? AutoCommandType.BackBtn : AutoCommandType.Holiday,
            AutoCommandType.Replay when !_isBackDisplay => AutoCommandType.Replay,
            _ => type,
        });
        _autoCount = _isBackDisplay ? 1 : 0;
    }

    void Step()
    {
        if (_isAutoLock || !IsAutoMode() || !(Clock.Time >= _due)) return;
        _due = null;
        var acting = _modelAuto!;
        var next = acting.AutoAction(_autoCount++);
        if (next == AutoCommandType.AreaSelect) _isBackDisplay = true;
        if (acting.AutoCommandType != AutoCommandType.BackBtn) return;
        _isBackDisplay = false;
        SetAutoModel(next);
    }
}
