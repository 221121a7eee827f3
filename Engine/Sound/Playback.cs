namespace Pelso.Engine.Sound;

public enum PlaybackStatus { Preparing = 1, Playing = 2, Removed = 3 }

/// <summary>Width and opening of a speaking mouth, from 0 to 1.</summary>
public readonly record struct MouthShape(float Width, float Height);

/// <summary>
/// One sounding of a cue. It counts as playing from the call that starts it, a pause included, until its last sample or
/// its fade-out is over.
/// </summary>
public readonly struct Playback
{
    readonly Voice? _voice;
    readonly int _turn;

    internal Playback(Voice voice) => (_voice, _turn) = (voice, voice.Turn);

    public PlaybackStatus Status => Read(PlaybackStatus.Removed, static voice => PlaybackStatus.Playing);

    public bool IsPaused => Read(false, static voice => voice.IsPaused);

    /// <summary>Place in the cue.</summary>
    public TimeSpan Time => Read(TimeSpan.Zero, static voice => TimeSpan.FromSeconds((double)voice.Position / SoundBank.Rate));

    /// <summary>Closed while nothing is said.</summary>
    public MouthShape Mouth => Read(default, static voice => voice.Mouth);

    public void Stop() => Change(static voice => voice.Release());

    /// <summary>Without the fade-out of its settings.</summary>
    public void StopAtOnce() => Change(static voice => voice.End());

    public void Pause() => Change(static voice => voice.IsPaused = true);

    public void Resume() => Change(static voice => voice.IsPaused = false);

    /// <summary>Takes volume, loop and fades anew while it plays.</summary>
    public void Update(PlaySettings settings)
    {
        if (_voice == null) return;
        using var _ = _voice.Mixer.Enter();
        if (_voice.Turn == _turn) _voice.Settings = settings;
    }

    /// <summary>Fades out over another time than that of its settings.</summary>
    public void FadeOut(TimeSpan time)
    {
        if (_voice == null) return;
        using var _ = _voice.Mixer.Enter();
        if (_voice.Turn == _turn) _voice.Release(time);
    }

    T Read<T>(T otherwise, Func<Voice, T> read)
    {
        if (_voice == null) return otherwise;
        using var _ = _voice.Mixer.Enter();
        return _voice.Turn == _turn ? read(_voice) : otherwise;
    }

    void Change(Action<Voice> change)
    {
        if (_voice == null) return;
        using var _ = _voice.Mixer.Enter();
        if (_voice.Turn == _turn) change(_voice);
    }
}
