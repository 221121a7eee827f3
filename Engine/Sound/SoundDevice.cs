using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Pelso.Engine.Sound;

/// <summary>
/// The loudspeakers. The system's own sound thread asks for samples, and decoding happens there, so a busy main thread
/// silences nothing.
/// </summary>
public sealed unsafe class SoundDevice : IDisposable
{
    /// <summary>Samples kept in store, which outlast a pause of the whole program for cleaning its memory.</summary>
    const int Store = SoundBank.Rate / 25;

    const int Block = SoundBank.Rate / 100, BytesPerSample = 2 * sizeof(float);

    readonly Mixer _mixer;
    readonly SDL_AudioStream* _stream;
    readonly float[] _samples = new float[Block * 2];
    GCHandle _self;

    SoundDevice(Mixer mixer)
    {
        _mixer = mixer;
        _self = GCHandle.Alloc(this);
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = SoundBank.Rate };
        _stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Fill, GCHandle.ToIntPtr(_self));
    }

    /// <summary>None when there is no device, and for the driver that only pretends: then the clock lets the sounds pass.</summary>
    public static SoundDevice? Open(Mixer mixer)
    {
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO) && SDL_GetCurrentAudioDriver() != "dummy")
        {
            var device = new SoundDevice(mixer);
            if (device._stream != null)
            {
                mixer.Ahead = Store;
                mixer.IsHeard = true;
                SDL_ResumeAudioStreamDevice(device._stream);
                return device;
            }
            device.Dispose();
        }
        Log.Info("No sound device: everything plays silently.");
        return null;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(nint self, SDL_AudioStream* stream, int missing, int wanted)
    {
        var device = (SoundDevice)GCHandle.FromIntPtr(self).Target!;
        while (SDL_GetAudioStreamQueued(stream) < wanted + Store * BytesPerSample)
        {
            device._mixer.Mix(device._samples);
            fixed (float* samples = device._samples)
                if (!SDL_PutAudioStreamData(stream, (nint)samples, Block * BytesPerSample)) return;
        }
    }

    public void Dispose()
    {
        if (_stream != null) SDL_DestroyAudioStream(_stream);
        _self.Free();
        _mixer.Ahead = 0;
        _mixer.IsHeard = false;
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }
}
