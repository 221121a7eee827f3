namespace Pelso.ContentBuild.Composing.Synthesis;

/// <summary>Plays the notes of one instrument into a buffer.</summary>
public sealed class Synthesizer(Patch patch)
{
    const int Step = Generator.Step;

    /// <summary>A release is longer than its name says, since it ends in silence.</summary>
    const double ReleaseShare = 1.6;

    /// <summary>Cycles by which nobody hears a wave bend.</summary>
    const double Faint = 0.00016;

    /// <summary>Of a note that is held so long.</summary>
    public int Samples(double seconds) => Track.Samples(seconds + patch.Release * ReleaseShare);

    public void Play(Span<float> target, double hertz, double seconds, double force, int seed)
    {
        var count = Math.Min(target.Length, Samples(seconds));
        var dice = new Dice(seed);
        var generators = patch.Oscillators.Select(oscillator => new Generator(oscillator.Wave, dice.Next(), seed)).ToArray();
        // Exponents take longer than waves, so what falls evenly is made smaller step by step.
        double[] advances = [.. patch.Oscillators.Select(oscillator => hertz * oscillator.Ratio * Math.Pow(2, oscillator.Cents / 1200) / Track.Rate)],
            levels = [.. patch.Oscillators.Select(oscillator => oscillator.Level)], falls = [.. patch.Oscillators.Select(oscillator => Fall(oscillator.Decay))];
        var modulator = new Generator(Wave.Sine, 0);
        var low = new Filter();
        // High notes need little help from the filter, low ones keep their warmth.
        var cut = patch.Cut[0] * Math.Pow(hertz / 440, 0.4);
        Span<float> sum = stackalloc float[Step], push = stackalloc float[Step], still = stackalloc float[Step];
        still.Clear();
        var (index, indexFall) = (patch.Modulation[1] * (0.4 + 0.6 * force) / Math.Tau, Fall(patch.Modulation[2]));
        var (open, openFall, tuned) = (patch.Cut[1] * force, Fall(patch.Cut[2]), double.NaN);
        double envelope = 0;

        for (var from = 0; from < count; from += Step, index *= indexFall, open *= openFall)
        {
            var time = (double)from / Track.Rate;
            sum.Clear();
            push.Clear();
            if (index > Faint) modulator.Add(push, hertz * patch.Modulation[0] / Track.Rate, (float)index, still);

            var bend = patch.Vibrato[1] == 0 ? 1
                : Math.Pow(2, patch.Vibrato[1] * Math.Min(1, time / patch.Vibrato[2]) * Math.Sin(time * patch.Vibrato[0] * Math.Tau) / 1200);
            for (var o = 0; o < generators.Length; o++)
            {
                if (advances[o] * bend <= 0.42) generators[o].Add(sum, advances[o] * bend, (float)levels[o], push);
                levels[o] *= falls[o];
            }

            // in octaves
            if (!(Math.Abs(open - tuned) < 0.002))
            {
                low.Tune(cut * Math.Pow(2, open), patch.Cut[3]);
                tuned = open;
            }
            var slope = (Envelope(time + (double)Step / Track.Rate, seconds) - envelope) / Step;
            for (var i = 0; i < Step && from + i < count; i++)
            {
                low.Push(sum[i]);
                envelope += slope;
                target[from + i] += (float)(low.Low * envelope * force);
            }
        }
    }

    /// <summary>What is left after a step of something that falls to a third in so many seconds, or never.</summary>
    static double Fall(double seconds) => seconds > 0 ? Math.Exp(-(double)Step / Track.Rate / seconds) : 1;

    /// <summary>Straight attack, curved fall to the sustain level, curved release that reaches silence.</summary>
    double Envelope(double time, double held)
    {
        var inside = Math.Min(time, held);
        var level = inside < patch.Attack
            ? inside / patch.Attack
            : patch.Sustain + (1 - patch.Sustain) * Math.Exp(-(inside - patch.Attack) / patch.Decay);
        if (time <= held) return level;
        var rest = 1 - (time - held) / (patch.Release * ReleaseShare);
        return rest <= 0 ? 0 : level * rest * Math.Exp(-(time - held) * 2.5 / patch.Release);
    }
}
