using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;
using Pelso.ContentBuild.Composing.Synthesis;

namespace Pelso.ContentBuild.Composing.Measuring;

/// <summary>Loudness in LUFS after ITU-R BS.1770, for 48 kHz.</summary>
public static class Loudness
{
    const double Silence = -70;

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
        const int hop = Track.Rate / 10;
        var hops = new double[Math.Max(4, (track.Length + hop - 1) / hop)];
        var ears = new Ears();
        for (var from = 0; from < track.Length; from += hop)
        {
            var sum = Vector128<double>.Zero;
            for (var i = from; i < Math.Min(track.Length, from + hop); i++)
            {
                var heard = ears.Hear(Vector128.Create((double)track.Left[i], track.Right[i]));
                sum += heard * heard;
            }
            hops[from / hop] = Vector128.Sum(sum) / hop;
        }
        return [.. Enumerable.Range(0, hops.Length - 3).Select(i => (hops[i] + hops[i + 1] + hops[i + 2] + hops[i + 3]) / 4)];
    }

    /// <summary>
    /// Both at once. The head's shadow lifts the highs, the ear is dull in the bass. Each sample waits for the one before it, which hence comes in last.
    /// </summary>
    struct Ears
    {
        Vector128<double> _a1, _a2, _b1, _b2;

        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        public Vector128<double> Hear(Vector128<double> input)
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
