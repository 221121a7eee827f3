using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>What the characters do while the player thinks.</summary>
public partial class ResearchModelProgressController
{
    const double SecondsBetweenTalks = 10;

    readonly Cancellation _chrCancelletion = new();
    ResearchLive2dParameter? _live2DSupport, _tapped;
    ResearchParameter _hintParameter = null!;
    bool _isChrMotionWait, _isDisplayActive, _isWaitCancel;

    public void EnabledSwtichTouchArea(bool isEnabled) => ActionEnabledSwitchTouchArea(isEnabled);

    /// <summary>Who is tapped speaks next, and at once.</summary>
    public void ActionSelifChange(bool isMain)
    {
        ResearchCommon.StopVoice();
        _tapped = isMain ? State.MainLive2D : _live2DSupport;
    }

    public void DisplayMoveAction(ChrMonitorControlType control)
    {
        switch (control)
        {
            case ChrMonitorControlType.Move:
                (_isChrMotionWait, _isDisplayActive, _isWaitCancel) = (true, false, true);
                ResearchCommon.StopVoice();
                break;
            case ChrMonitorControlType.Back:
                (_isChrMotionWait, _isDisplayActive) = (false, true);
                SetParamValue(_hintParameter);
                ActionSetHelpCarousel(false);
                ActionSetBackKeyType(BackKeyType.ToHome);
                if (_live2DSupport == null) break;
                _live2DSupport.SetDefault();
                ActionSetChrLive2D(_live2DSupport);
                FuncTaskSupportAnimPlay(PlayKey.In).Forget();
                break;
            case ChrMonitorControlType.Wait: _isChrMotionWait = true; break;
            case ChrMonitorControlType.WaitRelease: _isChrMotionWait &= !_isDisplayActive; break;
            case ChrMonitorControlType.MonitorEnd:
                _chrCancelletion.TaskCancel();
                EnabledSwtichTouchArea(false);
                _isDisplayActive = false;
                break;
        }
    }

    void StartTalk()
    {
        _isChrMotionWait = false;
        _chrCancelletion.CreateCancellationTokenSource(Token);
        TaskChrControl(_chrCancelletion.Token).Forget();
        SetParamValue(_hintParameter = ResearchParameter.CreateHint(Run.GetResearchHintText()));
    }

    /// <summary>Each speaks once, the main character first; after that they are drawn by lot.</summary>
    async Task TaskChrControl(CancellationToken turn)
    {
        // Silenced in the moment in which the turn ends, so that no voice of what follows is cut off.
        await using var silence = turn.Register(ResearchCommon.StopVoice);
        await Frames.Next(turn);
        ResearchLive2dParameter[] speakers = _live2DSupport == null ? [State.MainLive2D] : [State.MainLive2D, _live2DSupport];
        var (waiting, heard) = (new Queue<ResearchLive2dParameter>(speakers), new HashSet<ResearchLive2dParameter>());
        if (_live2DSupport != null) FuncTaskSupportAnimPlay(PlayKey.In).Forget();
        while (true)
        {
            await Frames.Until(() => !_isChrMotionWait, turn);
            _tapped = null;
            EnabledSwtichTouchArea(true);
            var speaker = waiting.Dequeue();
            await TaskTalk(speaker, heard.Add(speaker), turn);
            await TaskChrMotionChangeWait(turn);
            if (_tapped != null) waiting = new([_tapped]);
            else if (waiting.Count == 0) waiting.Enqueue(speakers[Dice.Shared.Next(speakers.Length)]);
            await Frames.Next(turn);
        }
    }

    Task TaskTalk(ResearchLive2dParameter speaker, bool isFirstTime, CancellationToken turn)
    {
        var isSpeaking = true;
        speaker.SetMotion(speaker.IsMain ? Run.GetPerformanceId(isFirstTime) : Run.GetPerformanceIdForSupport(isFirstTime), () => isSpeaking = false);
        ActionSetChrLive2D(speaker);
        return Frames.Until(() => !isSpeaking || _tapped != null || !_isDisplayActive, turn);
    }

    Task TaskChrMotionChangeWait(CancellationToken turn)
    {
        if (!_isDisplayActive) return Task.CompletedTask;
        var end = Clock.Time + SecondsBetweenTalks;
        _isWaitCancel = false;
        return Frames.Until(() => _isWaitCancel || _tapped != null || Clock.Time >= end, turn);
    }

    void SetMainLive2D(string motion, string face, string cueName) => State.MainLive2D.SetParameter(motion, face, cueName);
    void ActionMainLive2D() => ActionSetChrLive2D(State.MainLive2D);

    void SetDefaultLive2DMotion(bool isVoiced)
    {
        var pose = ServerDataManager.GetDResearchStartCharaPerformance((long)State.MainChara);
        SetMainLive2D(pose.Motion, pose.Face, isVoiced ? pose.CueName : "");
    }

    void ActionDefaultLive2DMotion()
    {
        SetDefaultLive2DMotion(false);
        ActionMainLive2D();
    }
}
