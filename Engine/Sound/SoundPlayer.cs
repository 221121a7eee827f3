namespace Pelso.Engine.Sound;

/// <summary>Starts cues with settings of its own and looks after what it has started.</summary>
public sealed class SoundPlayer(Mixer mixer)
{
    readonly List<Playback> _playing = [];
    SoundSheet? _sheet;
    Cue? _cue;

    public SoundPlayer() : this(Mixer.Main) { }

    /// <summary>For the cues to come; <see cref="Update"/> gives it to one that plays.</summary>
    public PlaySettings Settings { get; set; } = new(1);

    /// <summary>When given, each new cue fades the last one out.</summary>
    public Fader? Fader { get; set; }

    /// <summary>Chooses what <see cref="Start"/> plays; without a sheet it ends as soon as it is started.</summary>
    public void SetCue(SoundSheet? sheet, string cue)
    {
        _sheet = sheet;
        _cue = sheet?.Choose(cue);
    }

    public Playback Start()
    {
        Forget();
        var delay = Fader != null && _playing.Count > 0 ? Fader.Offset : default;
        if (Fader != null)
            foreach (var old in _playing) old.FadeOut(Fader.FadeOut);
        if (_sheet == null || _cue == null) return default;
        var playback = mixer.Play(_sheet, _cue, Faded with { Delay = delay });
        _playing.Add(playback);
        return playback;
    }

    /// <summary>Gives the present settings to a cue that plays.</summary>
    public void Update(Playback playback) => playback.Update(Faded);

    public void UpdateAll()
    {
        foreach (var playback in _playing) Update(playback);
    }

    public void Stop()
    {
        foreach (var playback in _playing) playback.Stop();
    }

    public void Pause(bool paused)
    {
        foreach (var playback in _playing)
            if (paused) playback.Pause();
            else playback.Resume();
    }

    /// <summary>The mouth that speaks the latest of its cues.</summary>
    public MouthShape Mouth
    {
        get
        {
            Forget();
            return _playing.Count > 0 ? _playing[^1].Mouth : default;
        }
    }

    PlaySettings Faded => Fader == null ? Settings : Settings with { Attack = Fader.FadeIn, Release = Fader.FadeOut };

    void Forget() => _playing.RemoveAll(static playback => playback.Status == PlaybackStatus.Removed);
}

/// <summary>
/// A cross-fade: the old cue goes in <paramref name="FadeOut"/>; after <paramref name="Offset"/> the new one comes in <paramref name="FadeIn"/>.
/// </summary>
public sealed record Fader(TimeSpan FadeIn, TimeSpan Offset, TimeSpan FadeOut);
