namespace Pelso.ContentBuild.Composing.Synthesis;

/// <summary>The last steps of a mix.</summary>
public static class Master
{
    public const double Ceiling = 0.89;

    const double Bend = 0.66;

    /// <summary>What lies that far below the peak, in dB, is silence.</summary>
    const double Silence = -56;

    /// <summary>Lifts everything above 2.5 kHz by up to 4 dB: many soft instruments together sound duller than each alone.</summary>
    public static void Shine(Track track)
    {
        // Each sample waits for the one before it, so both sides take turns.
        Filter left = new(2500, 0.6), right = new(2500, 0.6);
        for (var i = 0; i < track.Length; i++)
        {
            left.Push(track.Left[i]);
            right.Push(track.Right[i]);
            track.Left[i] += (float)(0.55 * left.High);
            track.Right[i] += (float)(0.55 * right.High);
        }
    }

    /// <summary>Bends only what is above two thirds of the ceiling, sample by sample, hence without a trace at a loop's seam.</summary>
    public static void Limit(Track track, double ceiling = Ceiling)
    {
        foreach (var side in new[] { track.Left, track.Right })
            for (var i = 0; i < side.Length; i++)
            {
                var size = Math.Abs(side[i]) / ceiling;
                if (size > Bend) side[i] = (float)(Math.Sign(side[i]) * ceiling * (Bend + (1 - Bend) * Math.Tanh((size - Bend) / (1 - Bend))));
            }
    }

    /// <summary>Cuts off what nobody hears any more, with a short fade.</summary>
    public static Track Trim(Track track)
    {
        var still = track.Peak() * Track.Gain(Silence);
        var end = new[] { track.Left, track.Right }.Max(side => Array.FindLastIndex(side, sample => Math.Abs(sample) > still));
        var cut = track.Cut(0, end + 1);
        var count = Math.Min(cut.Length / 4, Track.Rate / 50);
        Fade(cut.Left, count);
        Fade(cut.Right, count);
        return cut;
    }

    /// <summary>Lets the last samples go down to nothing.</summary>
    public static void Fade(float[] samples, int count)
    {
        for (var i = 0; i < count; i++) samples[^(i + 1)] *= (float)i / count;
    }
}
