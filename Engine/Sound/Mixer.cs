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

    readonly Lock _gate = new();
    readonly List<Voice> _playing = [];
    readonly Stack<Voice> _free = [];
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

    /// <summary>Samples between what is mixed and what is heard.</summary>
    public int Ahead { get; internal set; }

    public Playback Play(SoundSheet sheet, Cue cue, PlaySettings settings)
    {
        using var _ = Enter();
        if (_playing.Count >= MostVoices) MakeRoom();
        if (!_free.TryPop(out var voice)) voice = new Voice(this);
        voice.Begin(sheet, cue, settings);
        _playing.Add(voice);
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

    internal void End(SoundSheet sheet)
    {
        using var _ = Enter();
        for (var i = _playing.Count - 1; i >= 0; i--)
            if (_playing[i].Sheet == sheet) Free(i);
    }

    void Play(int samples, Span<float> target)
    {
        for (var i = _playing.Count - 1; i >= 0; i--)
        {
            try
            {
                if (_playing[i].Play(samples, target)) continue;
            }
            catch (Exception fault) when (fault is IOException or ObjectDisposedException or Concentus.OpusException)
            {
                Log.Error($"sound of {_playing[i].Sheet.Name}", fault);
            }
            Free(i);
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
    }
}
