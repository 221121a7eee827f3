using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;
using Pelso.ContentBuild.Composing.Synthesis;

namespace Pelso.ContentBuild.Composing.Measuring;

/// <summary>Loudness in LUFS after ITU-R BS.1770, for 48 kHz.</summary>
public static class Loudness
{
    const double Silence = -70;

    const int Hop = Track.Rate / 10, Parts = 4;

    /// <summary>Of the whole track without its pauses.</summary>
    public static double Of(Track track)
    {
        var blocks = Blocks(track);
        var loud = blocks.Where(block => Level(block) > Silence).DefaultIfEmpty(1e-9).ToArray();
        var gate = Level(loud.Average()) - 10;
        return Level(loud.Where(block => Level(block) > gate).Average());
    }

    /// <summary>Of the loudest 400 ms, for short sounds.</summary>
    public static double Peak(Track track) => Level(Blocks(track).Max());

    static double Level(double power) => -0.691 + 10 * Math.Log10(power + 1e-12);

    /// <summary>Power of each 400 ms, every 100 ms.</summary>
    static double[] Blocks(Track track)
    {
        var hops = new double[Math.Max(4, (track.Length + Hop - 1) / Hop)];
        // Each sample waits for the one before it, so four parts of the track are heard at once. What came long before is forgotten.
        const int before = 5;
        var length = (hops.Length + Parts - 1) / Parts;
        var (ears, heard) = (new Ears(), new Vector512<double>[Hop]);
        var sides = MemoryMarshal.Cast<Vector512<double>, double>(heard.AsSpan());
        for (var hop = -before; hop < length; hop++)
        {
            for (var part = 0; part < Parts; part++) Take(track, part * length + hop, sides[(2 * part)..]);
            var sum = Vector512<double>.Zero;
            foreach (var sample in heard)
            {
                var power = ears.Hear(sample);
                sum += power * power;
            }
            for (var part = 0; part < Parts && hop >= 0; part++)
                if (part * length + hop < hops.Length) hops[part * length + hop] = (sum[2 * part] + sum[2 * part + 1]) / Hop;
        }
        return [.. Enumerable.Range(0, hops.Length - 3).Select(i => (hops[i] + hops[i + 1] + hops[i + 2] + hops[i + 3]) / 4)];
    }

    /// <summary>Lays both sides of a hop between those of the other parts; beyond the track there is silence.</summary>
    static void Take(Track track, int hop, Span<double> heard)
    {
        var from = hop * Hop;
        for (int i = 0, to = 0; i < Hop; i++, to += 2 * Parts)
        {
            var isWithin = (uint)(from + i) < (uint)track.Length;
            (heard[to], heard[to + 1]) = isWithin ? (track.Left[from + i], track.Right[from + i]) : (0, 0);
        }
    }

    /// <summary>Both sides at once. The head's shadow lifts the highs, the ear is dull in the bass.</summary>
    struct Ears
    {
        Vector512<double> _a1, _a2, _b1, _b2;

        /// <summary>The newest sample comes in last, as the next one waits for it.</summary>
        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        public Vector512<double> Hear(Vector512<double> input)
        {
            var shelf = input - 0.73248077421585 * _a2 + 1.69065929318241 * _a1;
            var lifted = 1.53512485958697 * shelf - 2.69169618940638 * _a1 + 1.19839281085285 * _a2;
            (_a2, _a1) = (_a1, shelf);
            var high = lifted - 0.99007225036621 * _b2 + 1.99004745483398 * _b1;
            var output = high - 2 * _b1 + _b2;
            (_b2, _b1) = (_b1, high);
            return output;
        }
    }
}
