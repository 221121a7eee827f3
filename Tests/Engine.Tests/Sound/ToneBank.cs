/*
 * Writes a sound table and its waves into a temporary folder and registers them as the sheet
 * "tones". The constructor encodes the cues one behind the other through Write, closes both files
 * and only then adds the sheet. Dispose takes the sheets back before it deletes their files.
 */
using Concentus;
using Concentus.Enums;
using Pelso.Engine.Sound;

namespace Pelso.Engine.Tests.Sound;

/// <summary>A registered sheet with a steady tone of 500 Hz in each cue, in a folder that goes with it.</summary>
sealed class ToneBank : IDisposable
{
    /// <summary>
    /// Bytes in a packet. At 50 packets a second this gives 64000 bits a second.
    /// </summary>
    const int PacketSize = 160;

    readonly string _folder = Directory.CreateTempSubdirectory("tones").FullName;

    /// <param name="cues">name, seconds, and the second at which the loop begins, or less than 0</param>
    public ToneBank(params (string Name, double Seconds, double Loop)[] cues)
    {
        using (var waves = File.Create(Path.Combine(_folder, "tones.awb")))
        using (var table = File.Create(Path.Combine(_folder, "tones.acb")))
            new SoundBank(cues.Select(cue => Write(waves, cue.Name, (int)(cue.Seconds * SoundBank.Rate), (int)(cue.Loop * SoundBank.Rate))).ToArray())
                .Write(table);
        SoundSheets.Folder = _folder;
        Sheet = SoundSheets.Add("tones", "tones.acb", "tones.awb")!;
    }

    public SoundSheet Sheet { get; }

    public Cue this[string name] => Sheet.Bank.Find(name)!;

    public string PathOf(string name) => Path.Combine(_folder, name);

    static Cue Write(Stream waves, string name, int length, int loop)
    {
        using var encoder = OpusCodecFactory.CreateEncoder(SoundBank.Rate, 1, OpusApplication.OPUS_APPLICATION_AUDIO);
        encoder.Bitrate = PacketSize * 8 * 50;
        // A cue keeps only its first position and one packet size, so the packets must all be
        // equally long.
        encoder.UseVBR = false;
        // Two bytes to a frame; the second wraps after frame 25, as 260 becomes 4.
        byte[] mouth = [.. Enumerable.Range(0, length * Cue.MouthRate / SoundBank.Rate).SelectMany(i => new[] { (byte)255, (byte)(i * 10) })];
        var cue = new Cue(name, 1, waves.Position, PacketSize, encoder.Lookahead, length, loop < 0 ? -1 : loop, mouth);
        var samples = new float[SoundBank.PacketLength];
        var packet = new byte[PacketSize];
        for (var i = 0; i < cue.Packets; i++)
        {
            // The phase runs on across packets. 96 samples are one period, so the loop from 9600
            // to 24000 holds 150 whole ones and joins smoothly.
            for (var j = 0; j < samples.Length; j++) samples[j] = 0.5f * MathF.Sin(MathF.Tau * (i * samples.Length + j) / 96);
            encoder.Encode(samples, samples.Length, packet, packet.Length);
            waves.Write(packet);
        }
        return cue;
    }

    public void Dispose()
    {
        SoundSheets.Clear();
        Directory.Delete(_folder, true);
    }
}
