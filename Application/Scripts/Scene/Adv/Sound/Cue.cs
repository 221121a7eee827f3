using Pelso.Engine.Sound;

namespace Pelso.Scene.Adv;

/// <summary>One sounding of a cue, and those who wait for its end. Whoever stops it is not called back.</summary>
public sealed class Cue(string name, Playback playback, CueParameter parameter, Action? finishCallback, Action? updateCallback)
{
    public string Name => name;
    public Playback Playback => playback;
    public CueParameter Parameter => parameter;
    public bool IsWatched { get; private set; } = true;

    public void ProcedurePlay()
    {
        if (IsWatched) updateCallback?.Invoke();
        if (!IsWatched || playback.Status != PlaybackStatus.Removed) return;
        IsWatched = false;
        finishCallback?.Invoke();
    }

    /// <param name="forceFlag">without its fade-out</param>
    public void Stop(bool forceFlag)
    {
        IsWatched = false;
        if (forceFlag) playback.StopAtOnce();
        else playback.Stop();
    }
}
