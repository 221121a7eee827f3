namespace Pelso.Engine.Sound;

/// <summary>
/// Adds up everything that plays. A <see cref="SoundDevice"/> or a test pulls the samples; as long as nobody does,
/// the sounds pass silently with the engine's clock and end when they would have.
/// </summary>
public sealed class Mixer
{
    const int MostVoices = 48;

    /// <summary>Above this level peaks are bent instead of cut.</summary>
    const float Straight = 0.8f;

    /// <summary>What music keeps of its volume below a voice, and the seconds in which it goes there and comes back.</summary>
    const float BelowVoice = .5f, SecondsDown = .15f, SecondsUp = .6f;

    /// <summary>Of a sound whose sheet is forgotten.</summary>
    static readonly TimeSpan LongestFade = TimeSpan.FromSeconds(1);

    readonly Lock _gate = new();
    readonly List<Voice> _playing = [];
    readonly Stack<Voice> _free = [];
    readonly List<SoundSheet> _leaving = [];
    double _time;

    /// <summary>The one that the game plays through.</summary>
    public static Mixer Main { get; } = new();

    /// <summary>Whether somebody pulls samples.</summary>
    public bool IsHeard
    {
        get;
        internal set
        {
            field = value;
            _time = Clock.UnscaledTime;
        }
    }

    /// <summary>Plays what is mixed, some time later.</summary>
    internal SoundDevice? Device { get; set; }

    /// <summary>Samples until now.</summary>
    internal long Mixed { get; private set; }

    /// <summary>Of its own volume.</summary>
    internal float MusicVolume { get; private set; } = 1;

    public Playback Play(SoundSheet sheet, Cue cue, PlaySettings settings)
    {
        using var _ = Enter();
        if (_playing.Count >= MostVoices) MakeRoom();
        if (!_free.TryPop(out var voice)) voice = new Voice(this);
        voice.Begin(sheet, cue, settings);
        _playing.Add(voice);
        Device?.Hurry(voice);
        return new Playback(voice);
    }

    /// <summary>Fills <paramref name="target"/> with the next samples, left and right by turns.</summary>
    public void Mix(Span<float> target)
    {
        lock (_gate)
        {
            if (!IsHeard) IsHeard = true;
            target.Clear();
            Play(target.Length / 2, target);
            Mixed += target.Length / 2;
        }
        for (var i = 0; i < target.Length; i++)
            if (Math.Abs(target[i]) > Straight)
                target[i] = MathF.CopySign(Straight + (1 - Straight) * MathF.Tanh((Math.Abs(target[i]) - Straight) / (1 - Straight)), target[i]);
    }

    internal Lock.Scope Enter()
    {
        var scope = _gate.EnterScope();
        if (IsHeard) return scope;
        var passed = (int)((Clock.UnscaledTime - _time) * SoundBank.Rate);
        if (passed < 0) _time = Clock.UnscaledTime;
        else
        {
            _time += (double)passed / SoundBank.Rate;
            if (_playing.Count > 0) Play(passed, default);
        }
        return scope;
    }

    /// <summary>What plays of the sheet ends as if it were stopped; the last sound closes the sheet.</summary>
    internal void End(SoundSheet sheet)
    {
        using var _ = Enter();
        foreach (var voice in _playing)
            if (voice.Sheet == sheet) voice.Release(voice.Settings.Release < LongestFade ? voice.Settings.Release : LongestFade);
        _leaving.Add(sheet);
        CloseSheets();
    }

    void Play(int samples, Span<float> target)
    {
        var step = (1 - BelowVoice) * samples / SoundBank.Rate;
        MusicVolume = _playing.Exists(static voice => voice.IsSpeaking)
            ? Math.Max(BelowVoice, MusicVolume - step / SecondsDown)
            : Math.Min(1, MusicVolume + step / SecondsUp);
        for (var i = _playing.Count - 1; i >= 0; i--)
            if (!Play(_playing[i], samples, target)) Free(i);
    }

    /// <returns>false when nothing more comes of the voice</returns>
    internal static bool Play(Voice voice, int samples, Span<float> target)
    {
        try
        {
            return voice.Play(samples, target);
        }
        catch (Exception fault) when (fault is IOException or ObjectDisposedException or Concentus.OpusException)
        {
            Log.Error($"sound of {voice.Sheet.Name}", fault);
            return false;
        }
    }

    void MakeRoom()
    {
        var least = 0;
        for (var i = 1; i < _playing.Count; i++)
            if (_playing[i].Settings.Priority < _playing[least].Settings.Priority) least = i;
        Free(least);
    }

    void Free(int index)
    {
        var voice = _playing[index];
        voice.End();
        _playing.RemoveAt(index);
        _free.Push(voice);
        if (_leaving.Count > 0) CloseSheets();
    }

    void CloseSheets() => _leaving.RemoveAll(sheet =>
    {
        if (_playing.Exists(voice => voice.Sheet == sheet)) return false;
        sheet.Dispose();
        return true;
    });
}
