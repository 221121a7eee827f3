using System.Numerics;

namespace Pelso.ContentBuild.Composing.Synthesis;

/// <summary>
/// Draws a wave, a few samples at a time. Edges are rounded so that high notes do not fold back.
/// </summary>
public struct Generator(Wave wave, double phase, int seed = 0)
{
    /// <summary>Samples for which pitch and level stand still; also the length that <see cref="Add"/> takes.</summary>
    public const int Step = 16;

    static readonly Vector<float> Lanes = new([.. Enumerable.Range(1, Vector<float>.Count).Select(i => (float)i)]);

    double _phase = phase;
    Dice _dice = new(seed);

    public static Wave Read(string name) =>
        Enum.TryParse<Wave>(name, true, out var wave) ? wave : throw new FormatException($"no wave '{name}'");

    /// <param name="advance">cycles a sample</param>
    /// <param name="push">cycles by which another wave bends this one, sample by sample</param>
    public void Add(Span<float> target, double advance, float level, ReadOnlySpan<float> push)
    {
        if (wave == Wave.Noise)
        {
            for (var i = 0; i < Step; i++) target[i] += level * _dice.Noise();
            return;
        }
        for (var i = 0; i < Step; i += Vector<float>.Count)
        {
            var phases = new Vector<float>((float)_phase) + (Lanes + new Vector<float>(i)) * (float)advance + new Vector<float>(push[i..]);
            var sum = new Vector<float>(target[i..]) + Draw(phases - Vector.Floor(phases), (float)advance) * level;
            sum.CopyTo(target[i..]);
        }
        _phase += advance * Step;
        _phase -= Math.Floor(_phase);
    }

    readonly Vector<float> Draw(Vector<float> phase, float advance) => wave switch
    {
        Wave.Sine => Sine(phase),
        Wave.Tri => Vector<float>.One - 4 * Vector.Abs(phase - new Vector<float>(0.5f)),
        Wave.Saw => 2 * phase - Vector<float>.One - Edge(phase, advance),
        Wave.Square => Pulse(phase, advance, 0.5f),
        _ => Pulse(phase, advance, 0.22f),
    };

    /// <summary>Folds the cycle into its first quarter, where a short series is exact enough.</summary>
    static Vector<float> Sine(Vector<float> phase)
    {
        var quarter = new Vector<float>(0.25f);
        var turned = phase - new Vector<float>(0.5f);
        var folded = quarter - Vector.Abs(Vector.Abs(turned) - quarter);
        var x = MathF.Tau * Vector.ConditionalSelect(Vector.LessThan(turned, Vector<float>.Zero), folded, -folded);
        var square = x * x;
        var series = new Vector<float>(1 / 362880f) * square - new Vector<float>(1 / 5040f);
        series = series * square + new Vector<float>(1 / 120f);
        series = series * square - new Vector<float>(1 / 6f);
        return x + x * square * series;
    }

    static Vector<float> Pulse(Vector<float> phase, float advance, float width)
    {
        var second = phase + new Vector<float>(1 - width);
        second -= Vector.Floor(second);
        var level = Vector.ConditionalSelect(Vector.LessThan(phase, new Vector<float>(width)), Vector<float>.One, -Vector<float>.One);
        return level + new Vector<float>(1 - 2 * width) + Edge(phase, advance) - Edge(second, advance);
    }

    /// <summary>What a sharp edge at the beginning of the cycle has too much, for the sample before and after it.</summary>
    static Vector<float> Edge(Vector<float> phase, float advance)
    {
        var after = phase / advance;
        var before = (phase - Vector<float>.One) / advance;
        var start = after + after - after * after - Vector<float>.One;
        var end = before * before + before + before + Vector<float>.One;
        return Vector.ConditionalSelect(Vector.LessThan(after, Vector<float>.One), start,
            Vector.ConditionalSelect(Vector.GreaterThan(before, -Vector<float>.One), end, Vector<float>.Zero));
    }
}
