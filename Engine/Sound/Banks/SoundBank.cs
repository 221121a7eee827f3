/*
 * Keeps cues in the order given, with an index beside them for lookup by name. Write and Read
 * mirror each other: mark, rate and count, then the cues field by field, so a change to one needs
 * the same change in the other. Both leave the stream open for the caller.
 */
namespace Pelso.Engine.Sound;

/// <summary>
/// The table of a cue sheet's sounds. The sounds themselves lie beside it, in a file of nothing but Opus packets.
/// </summary>
public sealed class SoundBank
{
    public const int Rate = 48000;

    /// <summary>Samples in a packet: 20 ms.</summary>
    public const int PacketLength = Rate / 50;

    const int Mark = 0x43534C50;

    readonly Dictionary<string, Cue> _cues;

    public SoundBank(IEnumerable<Cue> cues)
    {
        Cues = [.. cues];
        // Throws ArgumentException when two cues share a name; SoundSheet reports that as a
        // damaged table.
        _cues = Cues.ToDictionary(cue => cue.Name);
    }

    public IReadOnlyList<Cue> Cues { get; }

    public Cue? Find(string name) => _cues.GetValueOrDefault(name);

    public void Write(Stream stream)
    {
        using var writer = new BinaryWriter(stream, System.Text.Encoding.UTF8, true);
        writer.Write(Mark);
        writer.Write(Rate);
        writer.Write(Cues.Count);
        foreach (var cue in Cues)
        {
            writer.Write(cue.Name);
            writer.Write((byte)cue.Channels);
            writer.Write(cue.Offset);
            writer.Write((ushort)cue.PacketSize);
            writer.Write(cue.Lead);
            writer.Write(cue.Length);
            writer.Write(cue.LoopStart);
            writer.Write(cue.Mouth.Length);
            writer.Write(cue.Mouth);
        }
    }

    public static SoundBank Read(Stream stream)
    {
        using var reader = new BinaryReader(stream, System.Text.Encoding.UTF8, true);
        if (reader.ReadInt32() != Mark || reader.ReadInt32() != Rate) throw new InvalidDataException("not a table of sounds");
        var cues = new Cue[reader.ReadInt32()];
        // Arguments are evaluated from left to right, which keeps these reads in Write's order;
        // the innermost ReadInt32 takes the mouth's byte count first.
        for (var i = 0; i < cues.Length; i++)
            cues[i] = new Cue(reader.ReadString(), reader.ReadByte(), reader.ReadInt64(), reader.ReadUInt16(),
                reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32(), reader.ReadBytes(reader.ReadInt32()));
        // With a Length of 48000, a LoopStart of 47999 passes and 48000 is refused.
        if (Array.Exists(cues, cue => cue.LoopStart >= cue.Length && cue.Loops)) throw new InvalidDataException("a loop begins after its end");
        return new SoundBank(cues);
    }
}
