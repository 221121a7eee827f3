namespace Pelso.ContentBuild.Composing.Synthesis;

/// <summary>Plays the notes of one instrument into a buffer.</summary>
public sealed class Synthesizer(Patch patch)
{
    const int Step = Generator.Step;

    /// <summary>A release is longer than its name says, since it ends in silence.</summary>
    const double ReleaseShare = 1.6;

    public void Play(Span<float> target, double hertz, double seconds, double force, int seed)
    {
        var count = Math.Min(target.Length, Track.Samples(seconds + patch.Release * ReleaseShare));
        var dice = new Dice(seed);
        var generators = patch.Oscillators.Select(oscillator => new Generator(oscillator.Wave, dice.Next(), seed)).ToArray();
        var modulator = new Generator(Wave.Sine, 0);
        var low = new Filter();
        // High notes need little help from the filter, low ones keep their warmth.
        var cut = patch.Cut[0] * Math.Pow(hertz / 440, 0.4);
        Span<float> sum = stackalloc float[Step], push = stackalloc float[Step], still = stackalloc float[Step];
        still.Clear();
        double envelope = 0;

        for (var from = 0; from < count; from += Step)
        {
            var time = (double)from / Track.Rate;
            sum.Clear();
            push.Clear();
            var index = patch.Modulation[1] * (0.4 + 0.6 * force) * Math.Exp(-time / patch.Modulation[2]);
            if (index > 0.001) modulator.Add(push, hertz * patch.Modulation[0] / Track.Rate, (float)(index / Math.Tau), still);

            var bend = patch.Vibrato[1] * Math.Min(1, time / patch.Vibrato[2]) * Math.Sin(time * patch.Vibrato[0] * Math.Tau);
            for (var o = 0; o < generators.Length; o++)
            {
                var oscillator = patch.Oscillators[o];
                var advance = hertz * oscillator.Ratio * Math.Pow(2, (oscillator.Cents + bend) / 1200) / Track.Rate;
                if (advance > 0.42) continue;
                var level = oscillator.Level * (oscillator.Decay > 0 ? Math.Exp(-time / oscillator.Decay) : 1);
                generators[o].Add(sum, advance, (float)level, push);
            }

            low.Tune(cut * Math.Pow(2, patch.Cut[1] * force * Math.Exp(-time / patch.Cut[2])), patch.Cut[3]);
            var slope = (Envelope(time + (double)Step / Track.Rate, seconds) - envelope) / Step;
            for (var i = 0; i < Step && from + i < count; i++)
            {
                low.Push(sum[i]);
                envelope += slope;
                target[from + i] += (float)(low.Low * envelope * force);
            }
        }
    }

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
