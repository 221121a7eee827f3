using Pelso.Live2D;

namespace Pelso.Scene.Adv;

public sealed partial class AdvLive2dChr
{
    public enum ChaosAnimeStatus { None = 0, Playing = 1, Stop = 2 }

    public const int Idle = 1;
    const string NoChaosFace = "Empty";

    /// <summary>Shared by faces and motions: whichever is asked for later cancels a start that is still to come.</summary>
    readonly AdvTicker _animeProcedure;
    Action? _animWait, _chaosFinish;
    int _chaosAnimLoopCount;
    bool _isWinking;

    public int MotionAnimId { get; private set; } = Idle;
    public int FaceAnimId { get; private set; } = Idle;
    public bool IsPaused { get; private set; }
    public bool HasChaosFace { get; private set; }
    public string ChaosAnimName { get; private set; } = NoChaosFace;

    public void SetAnim(int motionId, int faceId)
    {
        (MotionAnimId, FaceAnimId) = (motionId, faceId);
        Live2DController.LoadAnim(motionId, faceId);
    }

    public void SetFaceAnim(int faceId) => Live2DController.LoadFaceAnim(FaceAnimId = faceId);

    public void PlayIdleAnim()
    {
        SetAnim(Idle, Idle);
        DropPending();
        Live2DController.PlayBeginAnim(0);
    }

    public void PlayFaceAnim(float time, float normalizeTime) => After(time, () =>
    {
        Live2DController.PlayFaceAnim(normalizeTime);
        // A blink would close the one open eye.
        _isWinking = Live2DController.IsWinkFaceId(FaceAnimId);
        ApplyBlink();
    });

    public void PlayBeginAnim() => PlayBeginAnimDelay(0);

    /// <summary>The face comes at once; the motion so many seconds after the last one has found its way back.</summary>
    public void PlayBeginAnimDelay(float time)
    {
        PlayFaceAnim(0, 0);
        _animWait = () => After(time, () => Live2DController.PlayBeginMotionAnim(0));
        WatchMotions();
    }

    /// <param name="time">from where in its way back, from 0 to 1</param>
    public void PlayEndAnim(float time)
    {
        DropPending();
        Live2DController.PlayEndAnim(true, time);
    }

    public void PlayEndAnimDelay(float time)
    {
        DropPending();
        After(time, () => PlayEndAnim(0));
    }

    /// <summary>Stands at once as motion and face leave it.</summary>
    public void PlayBeginAnimEnd()
    {
        DropPending();
        Live2DController.PlayBeginAnim(1);
    }

    public void PlayContinueAnim(float time)
    {
        DropPending();
        Live2DController.PlayBeginMotionAnim(time);
        Live2DController.PlayFaceAnim(0);
    }

    public float GetBeginMotionTime() => Live2DController.IsBeginAnim ? Live2DController.GetBeginMotionTime() : 0;

    public bool GetHarmonic() => Live2DController.GetLive2DHarmonicCtrlEnable();

    public void SetHarmonic(bool isOn) => Live2DController.Live2DHarmonicCtrlEnable(isOn);

    public void StartHarmonic() => SetHarmonic(true);

    public void StopHarmonic() => SetHarmonic(false);

    public void Live2DWait()
    {
        IsPaused = true;
        Live2DController.Live2DWait();
        SetEyeBlink(false);
    }

    public void Live2DResume()
    {
        IsPaused = false;
        Live2DController.Live2DResume();
        SetEyeBlink(true);
    }

    public void SetUpChaosFace()
    {
        HasChaosFace = true;
        Live2DController.ChaosFaceAnimatorSetUp();
    }

    public void ReleaseChaosFace()
    {
        PlayChaosFaceAnim(NoChaosFace, 0);
        HasChaosFace = false;
        Live2DController.ChaosFaceAnimatorRelease();
    }

    /// <param name="loopCount">after so many rounds a looping face has ended; 0: never</param>
    public void PlayChaosFaceAnim(string animName, float time, int loopCount = 0, Action? finishAct = null)
    {
        StopChaosFace();
        (ChaosAnimName, _chaosAnimLoopCount, _chaosFinish) = (animName, loopCount, finishAct);
        Live2DController.ChaosFaceAnim(animName, time);
    }

    /// <summary>A face that has ended keeps its last pose. Nobody is called back.</summary>
    public void StopChaosFace()
    {
        if (IsPlaying() == ChaosAnimeStatus.Playing) Live2DController.ChaosFaceAnim(NoChaosFace, 0);
        _chaosFinish = null;
    }

    /// <summary>A model that is not filmed stands still, and would never get to the end.</summary>
    public ChaosAnimeStatus IsPlaying()
    {
        if (!IsView || !HasChaosFace || Live2DController.GetAnimatorStateInfo((int)ModelLayer.ChaosFace) is not { } face) return ChaosAnimeStatus.None;
        var rounds = FilmedModel.Loops(ChaosAnimName) ? _chaosAnimLoopCount : 1;
        return rounds < 1 || face.Progress < rounds ? ChaosAnimeStatus.Playing : ChaosAnimeStatus.Stop;
    }

    void After(float seconds, Action action) => _animeProcedure.Run(seconds, static _ => { }, action);

    void DropPending()
    {
        _animeProcedure.Stop();
        _animWait = null;
    }

    void WatchMotions()
    {
        if (_isWinking && Live2DController.IsFaceAnimEnd)
        {
            _isWinking = false;
            ApplyBlink();
        }
        if (Live2DController.IsMotionAnimEnd || Live2DController.IsBeginAnim) Take(ref _animWait)?.Invoke();
        if (_chaosFinish != null && IsPlaying() != ChaosAnimeStatus.Playing) Take(ref _chaosFinish)?.Invoke();

        static Action? Take(ref Action? slot) => Interlocked.Exchange(ref slot, null);
    }
}
