/*
 * Turns one cue into stereo samples that are added to a shared buffer. Begin must come first,
 * since it sets the cue, the reader and the levels; Play is then called again and again and moves
 * Position on, until it returns false. Two levels work together: _envelope carries attack and
 * release, while _gain is what was really written last and follows the wanted loudness in small
 * steps. Release and End only change state, and the next Play lets it be heard.
 */
namespace Pelso.Engine.Sound;

/// <summary>What sounds for one <see cref="Playback"/>. When it is over it serves another, with the same decoder.</summary>
sealed class Voice(Mixer mixer)
{
    /// <summary>Loudness never moves faster than that, so that nothing clicks: full in 5 ms.</summary>
    const float Slope = 200f / SoundBank.Rate;

    readonly CueReader _reader = new();
    Cue _cue = null!;
    long _delay;
    /// <summary>
    /// _fade is what _envelope gains per sample: above 0 in an attack, below 0 in a release, 0 when
    /// it holds.
    /// </summary>
    float _envelope, _gain, _fade;
    bool _isEnded;

    public Mixer Mixer => mixer;
    public SoundSheet Sheet { get; private set; } = null!;
    public PlaySettings Settings { get; set; }

    /// <summary>Grows whenever a playback ends, so that its handle knows it.</summary>
    public int Turn { get; private set; }

    public int Position { get; private set; }
    public bool IsPaused { get; set; }
    public bool IsSpeaking => Settings is { Role: SoundRole.Voice, Volume: > 0 } && !IsPaused && !_isEnded;

    public MouthShape Mouth
    {
        get
        {
            // Position is ahead of what is heard by the device's buffer, so that is taken off
            // first. The result is a step of the mouth track, doubled because a step has two
            // bytes; long keeps the product from overflowing.
            var moment = (int)((long)Math.Max(0, Position - (mixer.Device?.Ahead ?? 0)) * Cue.MouthRate / SoundBank.Rate) * 2;
            return IsPaused || moment + 1 >= _cue.Mouth.Length ? default : new(_cue.Mouth[moment] / 255f, _cue.Mouth[moment + 1] / 255f);
        }
    }

    float Wanted => _envelope * Settings.Volume * (Settings.Role == SoundRole.Music ? mixer.MusicVolume : 1);

    public void Begin(SoundSheet sheet, Cue cue, PlaySettings settings)
    {
        (Sheet, _cue, Settings) = (sheet, cue, settings);
        _reader.Open(sheet, cue);
        Position = (int)Math.Clamp(Samples(settings.Start), 0, cue.Length);
        _delay = Samples(settings.Delay);
        _fade = settings.Attack > TimeSpan.Zero ? 1f / Samples(settings.Attack) : 0;
        _envelope = _fade > 0 ? 0 : 1;
        // Without an attack the first sample has full loudness at once; with one, both levels
        // start from 0.
        _gain = Wanted;
        IsPaused = _isEnded = false;
    }

    public void Release() => Release(Settings.Release);

    public void Release(TimeSpan time)
    {
        // A voice that is paused or still waits has nothing to fade. The fade is reckoned from a
        // full envelope, so a release begun at half of it takes half the time.
        if (time <= TimeSpan.Zero || IsPaused || _delay > 0) End();
        else _fade = -1f / Samples(time);
    }

    public void End()
    {
        Turn++;
        _isEnded = true;
    }

    /// <summary>Plays on for so many samples and adds them to <paramref name="target"/>, or lets them pass when it is empty.</summary>
    /// <returns>false when nothing more comes</returns>
    public bool Play(int samples, Span<float> target)
    {
        var isHeard = target.Length > 0;
        for (var done = 0; done < samples;)
        {
            // An ended or paused voice plays on until _gain is 0, but only where there is a
            // target. A paused one returns true and so stays alive.
            if ((_isEnded || IsPaused) && (!isHeard || _gain == 0)) return !_isEnded;
            if (_delay > 0)
            {
                var wait = (int)Math.Min(_delay, samples - done);
                _delay -= wait;
                done += wait;
                continue;
            }
            if (Position >= _cue.Length)
            {
                // An empty cue has to finish even when it loops, or this loop would never move on.
                if (_isEnded || !_cue.Loops && !Settings.Loop || _cue.Length == 0) return Finish();
                if (isHeard && _cue.Loops) _reader.CloseLoop();
                Position = Math.Max(0, _cue.LoopStart);
            }

            var count = Math.Min(samples - done, _cue.Length - Position);
            var sound = isHeard ? _reader.Read(Position) : default;
            if (isHeard) count = Math.Min(count, sound.Length / 2);
            // Stops the step where the envelope reaches 0. With _envelope 0.5 and _fade -0.001
            // that is about 500 samples; at least 1 keeps the loop moving.
            if (_fade < 0) count = Math.Min(count, Math.Max(1, (int)(_envelope / -_fade)));
            _envelope = Math.Clamp(_envelope + _fade * count, 0, 1);
            if (isHeard) Add(sound, target[(done * 2)..], count);
            Position += count;
            done += count;
            if (_fade < 0 && _envelope < -_fade) return Finish();
        }
        return true;
    }

    void Add(ReadOnlySpan<float> sound, Span<float> target, int count)
    {
        var wanted = _isEnded || IsPaused ? 0 : Wanted;
        // Spreads the change over the whole step, so a new volume arrives as a ramp.
        var step = Math.Clamp((wanted - _gain) / count, -Slope, Slope);
        if (_isEnded || IsPaused) step = -Slope;
        for (var i = 0; i < count; i++)
        {
            _gain = Math.Max(0, _gain + step);
            target[i * 2] += sound[i * 2] * _gain;
            target[i * 2 + 1] += sound[i * 2 + 1] * _gain;
        }
    }

    bool Finish()
    {
        if (!_isEnded) End();
        return false;
    }

    static long Samples(TimeSpan time) => (long)(time.TotalSeconds * SoundBank.Rate);
}
