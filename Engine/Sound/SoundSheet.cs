using Microsoft.Win32.SafeHandles;

namespace Pelso.Engine.Sound;

/// <summary>A cue sheet that can be played: the table of its sounds, and their waves in an open file or in memory.</summary>
public sealed class SoundSheet : IDisposable
{
    const int LargestPacket = 1275, LongestSound = 3600 * SoundBank.Rate;

    readonly SafeFileHandle? _file;
    readonly ReadOnlyMemory<byte> _memory;
    readonly HashSet<string> _missed = [];

    SoundSheet(string name, SoundBank bank, SafeFileHandle waves) : this(name, bank, ReadOnlyMemory<byte>.Empty) => _file = waves;

    public SoundSheet(string name, SoundBank bank, ReadOnlyMemory<byte> waves)
    {
        Name = name;
        Bank = bank;
        _memory = waves;
    }

    public string Name { get; }
    public SoundBank Bank { get; }

    /// <exception cref="IOException">a file is missing</exception>
    /// <exception cref="InvalidDataException">the table is broken</exception>
    public static SoundSheet Open(string name, string table, string waves)
    {
        var bank = Read(File.ReadAllBytes(table));
        return new SoundSheet(name, bank, File.OpenHandle(waves, share: FileShare.ReadWrite | FileShare.Delete));
    }

    /// <summary>The sheet's first cue stands in for one that it lacks, which the log is told once.</summary>
    public Cue? Choose(string cue)
    {
        if (Bank.Find(cue) is { } found) return found;
        var first = Bank.Cues.FirstOrDefault();
        if (_missed.Add(cue)) Log.Warning($"{Name} has no cue '{cue}': {first?.Name ?? "nothing"} is played for it");
        return first;
    }

    /// <returns>fewer bytes than asked for at the end of the waves</returns>
    internal int Read(Span<byte> target, long offset)
    {
        if (_file == null)
        {
            var rest = _memory.Span[(int)Math.Min(offset, _memory.Length)..];
            var size = Math.Min(rest.Length, target.Length);
            rest[..size].CopyTo(target);
            return size;
        }
        var read = 0;
        while (read < target.Length)
        {
            var count = RandomAccess.Read(_file, target[read..], offset + read);
            if (count == 0) break;
            read += count;
        }
        return read;
    }

    public void Dispose() => _file?.Dispose();

    static SoundBank Read(byte[] table)
    {
        Exception? cause = null;
        try
        {
            using var stream = new MemoryStream(table);
            if (SoundBank.Read(stream) is var bank && bank.Cues.All(IsPlayable)) return bank;
        }
        catch (Exception fault) when (fault is FormatException or ArgumentException or OverflowException or OutOfMemoryException)
        {
            cause = fault;
        }
        throw new InvalidDataException("a damaged table of sounds", cause);
    }

    /// <summary>Numbers that no sound has would end the thread that all sounds come from.</summary>
    static bool IsPlayable(Cue cue) => cue.Offset >= 0 && cue.PacketSize is > 0 and <= LargestPacket && cue.Lead is >= 0 and < SoundBank.Rate
        && cue.Length is >= 0 and < LongestSound && (!cue.Loops || cue.Length - cue.LoopStart >= SoundBank.PacketLength);
}
