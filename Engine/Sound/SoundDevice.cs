using SDL;
using static SDL.SDL3;

namespace Pelso.Engine.Sound;

/// <summary>
/// The loudspeakers. A thread of our own decodes and mixes ahead into a store, so a busy main thread silences nothing.
/// The system's sound thread only takes from that store and never enters our code, where it would be held up with all others
/// while memory is cleaned. A sound that begins does not wait behind the store: its beginning goes past it.
/// </summary>
public sealed unsafe class SoundDevice : IDisposable
{
    /// <summary>Samples kept in store: what outlasts a pause of the whole program.</summary>
    const int Store = SoundBank.Rate * 80 / 1000;

    /// <summary>The store before a long pause that is known to come.</summary>
    const int Stock = SoundBank.Rate * 300 / 1000;

    const int Block = SoundBank.Rate / 100, BytesPerSample = 2 * sizeof(float);

    /// <summary>Sounds that can begin within the time of the store; one more waits behind it.</summary>
    const int Beginnings = 8;

    static readonly SDL_AudioSpec Format = new() { format = SDL_AUDIO_F32, channels = 2, freq = SoundBank.Rate };

    static SoundDevice? _open;

    readonly Lock _gate = new(), _sending = new();
    readonly Mixer _mixer;
    readonly SDL_AudioDeviceID _device;
    readonly SDL_AudioStream* _stream;
    readonly SDL_AudioStream*[] _beginnings;
    readonly float[] _beginning = new float[(Stock + Block) * 2];
    readonly Thread _thread;
    long _sent;
    volatile bool _isClosed;

    SoundDevice(Mixer mixer, SDL_AudioDeviceID device)
    {
        _mixer = mixer;
        _device = device;
        _stream = OpenStream();
        var played = Format;
        SDL_GetAudioDeviceFormat(device, &played, null);
        // At another rate each stream is converted by itself, and the two parts of a sound would not fit together.
        _beginnings = new SDL_AudioStream*[played.freq == SoundBank.Rate ? Beginnings : 0];
        for (var i = 0; i < _beginnings.Length; i++) _beginnings[i] = OpenStream();
        _sent = mixer.Mixed;
        mixer.Device = this;
        mixer.IsHeard = true;
        _thread = new Thread(Feed) { Name = "sound", IsBackground = true, Priority = ThreadPriority.Highest };
        _thread.Start();
    }

    /// <summary>Samples between what is mixed and what is heard.</summary>
    internal int Ahead
    {
        get
        {
            lock (_sending) return (int)(_mixer.Mixed - _sent) + SDL_GetAudioStreamQueued(_stream) / BytesPerSample;
        }
    }

    /// <summary>None when there is no device, and for the driver that only pretends: then the clock lets the sounds pass.</summary>
    public static SoundDevice? Open(Mixer mixer)
    {
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
        {
            var format = Format;
            var device = SDL_GetCurrentAudioDriver() == "dummy" ? 0 : SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format);
            if (device != 0) return _open = new SoundDevice(mixer, device);
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        }
        Log.Info("No sound device: everything plays silently.");
        return null;
    }

    internal static void StockUp() => _open?.Fill(Stock);

    /// <summary>Plays at once what the store would hold back. Within the mixer's turn.</summary>
    internal void Hurry(Voice voice)
    {
        var free = 0;
        while (free < _beginnings.Length && SDL_GetAudioStreamQueued(_beginnings[free]) > 0) free++;
        if (free == _beginnings.Length) return;
        var sound = _beginning.AsSpan(0, Math.Min(Ahead * 2, _beginning.Length));
        sound.Clear();
        Mixer.Play(voice, sound.Length / 2, sound);
        fixed (float* samples = sound) SDL_PutAudioStreamData(_beginnings[free], (nint)samples, sound.Length * sizeof(float));
        SDL_FlushAudioStream(_beginnings[free]);
    }

    public void Dispose()
    {
        _open = null;
        _isClosed = true;
        _thread.Join();
        _mixer.Device = null;
        _mixer.IsHeard = false;
        SDL_DestroyAudioStream(_stream);
        foreach (var stream in _beginnings) SDL_DestroyAudioStream(stream);
        SDL_CloseAudioDevice(_device);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    SDL_AudioStream* OpenStream()
    {
        var format = Format;
        var stream = SDL_CreateAudioStream(&format, &format);
        SDL_BindAudioStream(_device, stream);
        return stream;
    }

    void Feed()
    {
        CueReader.WarmUp();
        while (!_isClosed)
        {
            Fill(Store);
            Thread.Sleep(Block * 1000 / SoundBank.Rate);
        }
    }

    void Fill(int wanted)
    {
        var samples = stackalloc float[Block * 2];
        lock (_gate)
            while (!_isClosed && SDL_GetAudioStreamQueued(_stream) < wanted * BytesPerSample)
            {
                _mixer.Mix(new Span<float>(samples, Block * 2));
                lock (_sending)
                {
                    if (!SDL_PutAudioStreamData(_stream, (nint)samples, Block * BytesPerSample)) return;
                    _sent += Block;
                }
            }
    }
}
