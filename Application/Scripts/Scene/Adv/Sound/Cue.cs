using Pelso.Engine.Sound;

namespace Pelso.Scene.Adv;

/// <summary>A place for one sounding of a cue at a time, and for those who wait for its end. Whoever stops it is not called back.</summary>
public sealed class Cue : Component
{
    readonly Procedure _procedure = new();
    Action? _finishCallback, _updateCallback;

    public Playback Playback { get; private set; }
    public CueParameter Parameter { get; private set; } = new();
    public bool IsWatched => _procedure.Func != null;
    public bool IsFree => !IsWatched && Playback.Status == PlaybackStatus.Removed;

    public void SetPlayback(Playback playback, CueParameter parameter, Action? finishCallback, Action? updateCallback) =>
        (Playback, Parameter, _finishCallback, _updateCallback, _procedure.Func) = (playback, parameter, finishCallback, updateCallback, ProcedurePlay);

    /// <param name="forceFlag">without its fade-out</param>
    public void Stop(bool forceFlag)
    {
        (_procedure.Func, _finishCallback, _updateCallback) = (null, null, null);
        if (forceFlag) Playback.StopAtOnce();
        else Playback.Stop();
    }

    protected override void OnLateUpdate() => _procedure.Update();

    void ProcedurePlay()
    {
        _updateCallback?.Invoke();
        if (!IsWatched || Playback.Status != PlaybackStatus.Removed) return;
        // Freed first: the story may go on within the callback, and play the same cue again.
        var finish = _finishCallback;
        Stop(false);
        finish?.Invoke();
    }
}
