/*
 * Writes a finished track as a RIFF wave file. Save has WriteHead put down the header from the
 * sample count and loop start alone, then appends the samples, left before right, turned into
 * integers by Sample. The header states its sizes up front, so exactly as many samples must follow
 * as it announces.
 */
using Pelso.ContentBuild.Composing.Synthesis;

namespace Pelso.ContentBuild.Composing.Packing;

/// <summary>A recording for other programs: 16 bit stereo, with the loop's place in a sampler block.</summary>
public static class WaveFile
{
    public static void Save(Recording recording, string path)
    {
        var track = recording.Track;
        using var file = new BinaryWriter(File.Create(path));
        WriteHead(file, track.Length, recording.LoopStart);
        for (var i = 0; i < track.Length; i++)
        {
            file.Write(Sample(track.Left[i]));
            file.Write(Sample(track.Right[i]));
        }
    }

    /// <param name="length">in samples, which follow</param>
    public static void WriteHead(BinaryWriter file, int length, int loopStart = -1)
    {
        var size = length * 4;
        file.Write("RIFF"u8);
        // The size counts all bytes after itself: 36 of fixed header, the samples, and with a loop
        // 68 more, which are 8 for name and length and 60 of content.
        file.Write(36 + size + (loopStart < 0 ? 0 : 68));
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write((short)1);
        file.Write((short)2);
        file.Write(Track.Rate);
        file.Write(Track.Rate * 4);
        file.Write((short)4);
        file.Write((short)16);
        if (loopStart >= 0)
        {
            file.Write("smpl"u8);
            // The leading 60 is the block's length in bytes, for the fifteen values after it. A
            // loop's end is the last sample played, hence length - 1.
            int[] loop = [60, 0, 0, 1_000_000_000 / Track.Rate, 60, 0, 0, 0, 1, 0, 0, 0, loopStart, length - 1, 0, 0];
            foreach (var value in loop) file.Write(value);
        }
        file.Write("data"u8);
        file.Write(size);
    }

    /// <summary>
    /// Clamping comes first, or a loud sample would not fit the cast: 1.5 becomes 32767, and -1
    /// becomes -32767.
    /// </summary>
    public static short Sample(float value) => (short)Math.Round(Math.Clamp(value, -1, 1) * short.MaxValue);
}
