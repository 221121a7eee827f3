/*
 * Runs the idle talk of the main character and the turn's supporter while commands are awaited.
 * StartTalk launches TaskChrControl for one turn, and that loop alternates between a spoken line
 * and a pause until its token is cancelled. Other code steers it only through flags:
 * DisplayMoveAction holds, releases or ends it, and ActionSelifChange forces the next speaker. The
 * loop polls these flags through Frames.Until, so a change takes effect at its next check.
 */
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>What the characters do while the player thinks.</summary>
public partial class ResearchModelProgressController
{
    const double SecondsBetweenTalks = 10;

    readonly ChrCancelletion _chrCancelletion = new();
    /// <summary>
    /// Null when no support effect is staged this turn; the main character then talks alone.
    /// </summary>
    ResearchLive2dParameter? live2DSupport;
    ResearchParameter hintParameter = null!;
    long _saidLast;
    /// <summary>
    /// isChrMotionWait stops the next line from starting, isDisplayActive going false cuts short
    /// the current one, and isWaitCancel ends the pause between lines.
    /// </summary>
    bool isChrMotionWait, isDisplayActive, isWaitCancel, isForceNext, isForceNextPlayMain;

    public void EnabledSwtichTouchArea(bool isEnabled) => ActionEnabledSwitchTouchArea(isEnabled);

    /// <summary>Who is tapped speaks next, and at once.</summary>
    public void ActionSelifChange(bool isMain)
    {
        // Stops the current line; the flags then end the wait in TaskTalk or in the pause and name
        // the next speaker.
        ResearchCommon.StopVoice();
        (isForceNext, isForceNextPlayMain) = (true, isMain);
    }

    public void DisplayMoveAction(ChrMonitorControlType control)
    {
        switch (control)
        {
            // Leaving for another display ends both line and pause, and the loop then stops at its
            // first wait until Back releases it.
            case ChrMonitorControlType.Move:
                (isChrMotionWait, isDisplayActive, isWaitCancel) = (true, false, true);
                ResearchCommon.StopVoice();
                break;
            case ChrMonitorControlType.Back:
                (isChrMotionWait, isDisplayActive) = (false, true);
                TaskHintStart();
                ActionSetHelpCarousel(false);
                ActionSetBackKeyType(BackKeyType.ToHome);
                if (live2DSupport == null) break;
                live2DSupport.SetDefault();
                ActionSetChrLive2D(live2DSupport);
                FuncTaskSupportAnimPlay(PlayKey.In).Forget();
                break;
            // Holds back only the next line; the current one may finish, as the display stays
            // active.
            case ChrMonitorControlType.Wait: isChrMotionWait = true; break;
            // Releases the hold only while the display is active. With the request list open, true
            // and not false stays true, so nobody talks behind it.
            case ChrMonitorControlType.WaitRelease: isChrMotionWait &= !isDisplayActive; break;
            // Cancelling ends the loop for good; the next turn needs a new StartTalk.
            case ChrMonitorControlType.MonitorEnd:
                _chrCancelletion.TaskCancel();
                EnabledSwtichTouchArea(false);
                isDisplayActive = false;
                break;
        }
    }

    void StartTalk()
    {
        isChrMotionWait = false;
        // The source has to be created first, since the loop below takes its token.
        _chrCancelletion.Create(Token);
        TaskChrControl(_chrCancelletion.Token).Forget();
        hintParameter = ResearchParameter.CreateHint(Run.GetResearchHintText());
        TaskHintStart();
    }

    void TaskHintStart() => SetParamValue(hintParameter);

    /// <summary>Each speaks once, the main character first; after that they are drawn by lot.</summary>
    async Task TaskChrControl(CancellationToken turn)
    {
        await Frames.Next(turn);
        var (isMainFirstTime, isSubFirstTime) = (true, true);
        // With no supporter the array has one entry, so talks[^1] is the main character and a
        // forced change still finds a speaker.
        Func<Task>[] talks = live2DSupport == null ? [TaskTalkMain] : [TaskTalkMain, TaskTalkSub];
        var waiting = new Queue<Func<Task>>(talks);
        if (live2DSupport != null) FuncTaskSupportAnimPlay(PlayKey.In).Forget();
        while (true)
        {
            await Frames.Until(() => !isChrMotionWait, turn);
            // Cleared before the line starts, so that only a tap made during this line or its
            // pause counts.
            isForceNext = false;
            EnabledSwtichTouchArea(true);
            await waiting.Dequeue()();
            await TaskChrMotionChangeWait(turn);
            // A tap replaces the whole queue. If the main character is tapped during the first
            // line, the supporter loses the sure second place and is then drawn by lot.
            if (isForceNext) waiting = new([isForceNextPlayMain ? talks[0] : talks[^1]]);
            else if (waiting.Count == 0) waiting.Enqueue(talks[Dice.Shared.Next(talks.Length)]);
            await Frames.Next(turn);
        }

        // Exchange hands back the old value and stores false, so only a speaker's first line is
        // drawn with true.
        Task TaskTalkMain() => TaskTalk(State.MainLive2D, _saidLast = DrawMainLine(Interlocked.Exchange(ref isMainFirstTime, false)), turn);
        Task TaskTalkSub() => TaskTalk(live2DSupport!, Run.GetPerformanceIdForSupport(Interlocked.Exchange(ref isSubFirstTime, false)), turn);
    }

    /// <summary>What was said just now gets a second chance at most.</summary>
    long DrawMainLine(bool isFirstTime)
    {
        // With the last line at 7, a draw of 7 is repeated once, and a second 7 is accepted.
        var line = Run.GetPerformanceId(isFirstTime);
        return line == _saidLast ? Run.GetPerformanceId(isFirstTime) : line;
    }

    Task TaskTalk(ResearchLive2dParameter speaker, long performanceId, CancellationToken turn)
    {
        var isVoiceEndWait = true;
        speaker.SetMotion(performanceId, () => isVoiceEndWait = false);
        ActionSetChrLive2D(speaker);
        // Ends when the voice is over, when a speaker is forced or when the display is left; a
        // cancelled turn ends it by exception.
        return Frames.Until(() => !isVoiceEndWait || isForceNext || !isDisplayActive, turn);
    }

    Task TaskChrMotionChangeWait(CancellationToken turn)
    {
        // When the display has been left there is no pause, and the loop goes straight back to its
        // wait for release.
        if (!isDisplayActive) return Task.CompletedTask;
        // At a clock time of 50 the pause runs until 60, unless a flag ends it earlier.
        var end = Clock.Time + SecondsBetweenTalks;
        isWaitCancel = false;
        return Frames.Until(() => isWaitCancel || isForceNext || Clock.Time >= end, turn);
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

    sealed class ChrCancelletion : Cancellation
    {
        /// <summary>The talk is silenced in the moment in which it ends, so that no voice of what follows is cut off.</summary>
        public void Create(CancellationToken screen)
        {
            // Comes before the registration, so that the callback is tied to this turn's token.
            CreateCancellationTokenSource(screen);
            Token.Register(ResearchCommon.StopVoice);
        }
    }
}
