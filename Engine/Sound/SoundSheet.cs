using Microsoft.Win32.SafeHandles;

namespace Pelso.Engine.Sound;

/// <summary>A registered cue sheet: the table of its sounds and the open file of their waves.</summary>
public sealed class SoundSheet : IDisposable
{
    readonly SafeFileHandle _waves;

    SoundSheet(string name, SoundBank bank, SafeFileHandle waves)
    {
        Name = name;
        Bank = bank;
        _waves = waves;
    }

    public string Name { get; }
    public SoundBank Bank { get; }

    /// <exception cref="IOException">a file is missing</exception>
    /// <exception cref="InvalidDataException">the table is broken</exception>
    public static SoundSheet Open(string name, string table, string waves)
    {
        using var stream = new MemoryStream(File.ReadAllBytes(table));
        var bank = SoundBank.Read(stream);
        return new SoundSheet(name, bank, File.OpenHandle(waves, share: FileShare.ReadWrite | FileShare.Delete));
    }

    /// <returns>fewer bytes than asked for at the end of the file</returns>
    internal int Read(Span<byte> target, long offset)
    {
        var read = 0;
        while (read < target.Length)
        {
            var count = RandomAccess.Read(_waves, target[read..], offset + read);
            if (count == 0) break;
            read += count;
        }
        return read;
    }

    public void Dispose() => _waves.Dispose();
}
