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

    const int Block = SoundBank.Rate / 100, BytesPerSample = 2 * sizeof(float);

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
            if (stream != null) return new SoundDevice(mixer, stream);
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        }
        Log.Info("No sound device: everything plays silently.");
        return null;
    }

    public void Dispose()
    {
        _isClosed = true;
        _thread.Join();
        SDL_DestroyAudioStream(_stream);
        _mixer.Ahead = 0;
        _mixer.IsHeard = false;
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    void Feed()
    {
        var samples = stackalloc float[Block * 2];
        SDL_ResumeAudioStreamDevice(_stream);
        while (!_isClosed)
        {
            if (SDL_GetAudioStreamQueued(_stream) < Store * BytesPerSample)
            {
                _mixer.Mix(new Span<float>(samples, Block * 2));
                if (SDL_PutAudioStreamData(_stream, (nint)samples, Block * BytesPerSample)) continue;
            }
            Thread.Sleep(Block * 1000 / SoundBank.Rate);
        }
    }
}
