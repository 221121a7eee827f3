using Pelso.Engine.Sound;

namespace Pelso.SystemManager;

/// <summary>One playback of a cue, with those who want to know how it goes on. It serves again when it is over.</summary>
public sealed class Sound
{
    Playback _playback;
    Action? _finish, _update;
    bool _isWatched;

    public PlaybackStatus Status => _playback.Status;
    public bool IsPlaying => Status == PlaybackStatus.Playing;
    public bool IsPaused => _playback.IsPaused;

    /// <summary>Neither sounds nor owes anybody a callback.</summary>
    public bool IsFree => !IsPlaying && !_isWatched;

    public void Begin(Playback playback, Action? finishCallback, Action? updateCallback)
    {
        _playback = playback;
        (_finish, _update) = (finishCallback, updateCallback);
        _isWatched = finishCallback != null || updateCallback != null;
    }

    /// <summary>Drops the callbacks as well.</summary>
    public void Stop()
    {
        _playback.Stop();
        Forget();
    }

    public void Pause()
    {
        if (IsPlaying) _playback.Pause();
    }

    public void Resume()
    {
        if (IsPaused) _playback.Resume();
    }

    /// <summary>Once per frame: calls back, at the end for the last time.</summary>
    public void Tick()
    {
        if (!_isWatched) return;
        Call(_update);
        if (!_isWatched || Status != PlaybackStatus.Removed) return;
        var finish = _finish;
        // The callback may start the next sound, which must not find the old watch.
        Forget();
        Call(finish);
    }

    void Forget()
    {
        _finish = _update = null;
        _isWatched = false;
    }

    static void Call(Action? callback)
    {
        try { callback?.Invoke(); }
        catch (Exception fault) { Log.Error("callback of a sound", fault); }
    }
}
