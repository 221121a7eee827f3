using Pelso.ContentBuild.Composing.Packing;
using Pelso.Engine.Sound;

namespace Pelso.Playtest;

/// <summary>What loudspeakers would play, in a WAV file. It keeps to the game's clock, however long the frames take.</summary>
public sealed class SoundTrack : IDisposable
{
    readonly BinaryWriter _file;
    readonly double _start = Clock.UnscaledTime;
    int _length;

    public SoundTrack(string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        _file = new(File.Create(path));
        WaveFile.WriteHead(_file, 0);
    }

    /// <summary>Once per frame.</summary>
    public void Write()
    {
        var samples = new float[((int)((Clock.UnscaledTime - _start) * SoundBank.Rate) - _length) * 2];
        Mixer.Main.Mix(samples);
        foreach (var sample in samples) _file.Write(WaveFile.Sample(sample));
        _length += samples.Length / 2;
    }

    public void Dispose()
    {
        _file.Seek(0, SeekOrigin.Begin);
        WaveFile.WriteHead(_file, _length);
        _file.Dispose();
    }
}
