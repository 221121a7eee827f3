using Concentus;
using Concentus.Enums;
using Pelso.Engine.Sound;

namespace Pelso.ContentBuild.Composing.Packing;

/// <summary>A sound as it lies in a bank, still without name and place.</summary>
public sealed record Pressing(Cue Cue, byte[] Packets);

/// <summary>Turns recordings into the two files of a cue sheet.</summary>
public static class Press
{
    const int StereoBits = 96000, MonoBits = 40000;

    /// <summary>
    /// Of 10. Above it each takes two thirds more time, and sounds the same. A voice needs its pitch to be found, which music does not gain from.
    /// </summary>
    const int VoiceEffort = 5, Effort = 4;

    public static (byte[] Table, byte[] Waves) Bind(IEnumerable<(string Name, Pressing Sound)> sounds)
    {
        using MemoryStream table = new(), waves = new();
        var cues = new List<Cue>();
        foreach (var (name, sound) in sounds)
        {
            cues.Add(sound.Cue with { Name = name, Offset = waves.Length });
            waves.Write(sound.Packets);
        }
        new SoundBank(cues).Write(table);
        return (table.ToArray(), waves.ToArray());
    }

    public static Pressing Code(Recording recording)
    {
        var track = recording.Track;
        var channels = recording.IsVoice ? 1 : 2;
        var bits = recording.IsVoice ? MonoBits : StereoBits;
        using var encoder = OpusCodecFactory.CreateEncoder(SoundBank.Rate, channels, OpusApplication.OPUS_APPLICATION_AUDIO);
        encoder.Bitrate = bits;
        encoder.UseVBR = false;
        encoder.Complexity = recording.IsVoice ? VoiceEffort : Effort;

        var mouth = recording.Mouth?.SelectMany(moment => new[] { ToByte(moment.Width), ToByte(moment.Open) }).ToArray() ?? [];
        var cue = new Cue("", channels, 0, bits / 8 * SoundBank.PacketLength / SoundBank.Rate, encoder.Lookahead, track.Length, recording.LoopStart, mouth);
        var packets = new byte[cue.Packets * cue.PacketSize];
        var samples = new float[SoundBank.PacketLength * channels];
        for (var packet = 0; packet < cue.Packets; packet++)
        {
            for (var i = 0; i < SoundBank.PacketLength; i++)
            {
                // The coder looks ahead, so the last packet wants to know how the loop goes on.
                var at = packet * SoundBank.PacketLength + i;
                if (at >= track.Length && cue.Loops) at += cue.LoopStart - track.Length;
                samples[i * channels] = at < track.Length ? track.Left[at] : 0;
                if (channels == 2) samples[i * 2 + 1] = at < track.Length ? track.Right[at] : 0;
            }
            var size = encoder.Encode(samples, SoundBank.PacketLength, packets.AsSpan(packet * cue.PacketSize, cue.PacketSize), cue.PacketSize);
            if (size != cue.PacketSize) throw new InvalidDataException($"a packet of {size} bytes among those of {cue.PacketSize}");
        }
        return new Pressing(cue, packets);
    }

    static byte ToByte(double value) => (byte)Math.Round(Math.Clamp(value, 0, 1) * 255);
}
