using SDL;
using static SDL.SDL3;

namespace Pelso.Engine.Sound;

/// <summary>
/// The loudspeakers. A thread of our own decodes and mixes ahead into a store, so a busy main thread silences nothing.
/// The system's sound thread only takes from that store and never enters our code, where it would be held up with all others
/// while memory is cleaned.
/// </summary>
public sealed unsafe class SoundDevice : IDisposable
{
    /// <summary>Samples kept in store: what outlasts a pause of the whole program, and by which a tap sounds late.</summary>
    const int Store = SoundBank.Rate * 80 / 1000;

    /// <summary>The store before a long pause that is known to come.</summary>
    const int Stock = SoundBank.Rate * 300 / 1000;

    const int Block = SoundBank.Rate / 100, BytesPerSample = 2 * sizeof(float);

    static SoundDevice? _open;

    readonly Lock _gate = new();
    readonly Mixer _mixer;
    readonly SDL_AudioStream* _stream;
    readonly Thread _thread;
    volatile bool _isClosed;

    SoundDevice(Mixer mixer, SDL_AudioStream* stream)
    {
        _mixer = mixer;
        _stream = stream;
        mixer.Ahead = Store;
        mixer.IsHeard = true;
        _thread = new Thread(Feed) { Name = "sound", IsBackground = true, Priority = ThreadPriority.Highest };
        _thread.Start();
    }

    /// <summary>None when there is no device, and for the driver that only pretends: then the clock lets the sounds pass.</summary>
    public static SoundDevice? Open(Mixer mixer)
    {
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
        {
            var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = SoundBank.Rate };
            var stream = SDL_GetCurrentAudioDriver() == "dummy" ? null : SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, null, 0);
            if (stream != null) return _open = new SoundDevice(mixer, stream);
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        }
        Log.Info("No sound device: everything plays silently.");
        return null;
    }

    internal static void StockUp() => _open?.Fill(Stock);

    public void Dispose()
    {
        _open = null;
        _isClosed = true;
        _thread.Join();
        SDL_DestroyAudioStream(_stream);
        _mixer.Ahead = 0;
        _mixer.IsHeard = false;
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    void Feed()
    {
        CueReader.WarmUp();
        SDL_ResumeAudioStreamDevice(_stream);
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
                if (!SDL_PutAudioStreamData(_stream, (nint)samples, Block * BytesPerSample)) return;
            }
    }
}
