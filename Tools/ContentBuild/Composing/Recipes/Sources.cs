/*
 * Makes the samples of tone and noise layers, in one channel and without level, place or pan,
 * which Kitchen applies. Tone runs a generator block by block, with pitch and modulation worked
 * out once per block, and shapes the loudness afterwards. Noise pushes random values through a
 * filter sample by sample. Both take their length from Whole, their moving frequencies from Path
 * and their rise and fall from Shape.
 */
using Pelso.ContentBuild.Composing.Notation;
using Pelso.ContentBuild.Composing.Synthesis;

namespace Pelso.ContentBuild.Composing.Recipes;

/// <summary>The two raw materials of a recipe.</summary>
public static class Sources
{
    /// <summary>Time constants after which a sound has fallen by 54 dB.</summary>
    const double Inaudible = 6.2;

    const int Step = Generator.Step;

    public static float[] Tone(Fields settings)
    {
        var time = settings.Number("time", 0.1);
        var samples = new float[Whole(time)];
        var pitch = settings.Numbers("pitch", 440);
        var vibrato = settings.Numbers("vib", 6, 0);
        var modulation = settings.Numbers("fm", 1, 0);
        var glide = settings.Number("glide", time);
        var generator = new Generator(Generator.Read(settings.Text("wave", "sine")), 0);
        var modulator = new Generator(Wave.Sine, 0);
        Span<float> push = stackalloc float[Step], still = stackalloc float[Step];
        still.Clear();
        for (var from = 0; from < samples.Length; from += Step)
        {
            var now = (double)from / Track.Rate;
            // The advance is in cycles per sample. Vibrato is swings per second, then depth in
            // cents: 440 Hz with a depth of 100 reaches 440 * 2^(1/12), about 466 Hz.
            var advance = Path(pitch, now / glide) * Math.Pow(2, vibrato[1] / 1200 * Math.Sin(now * vibrato[0] * Math.Tau)) / Track.Rate;
            push.Clear();
            // The first "fm" number is the modulator's frequency as a multiple of the tone's, the
            // second the depth. The depth follows Shape, so the tone gets plainer as it fades.
            if (modulation[1] > 0) modulator.Add(push, advance * modulation[0], (float)(modulation[1] * Shape(settings, now, time) / Math.Tau), still);
            generator.Add(samples.AsSpan(from), advance, 1, push);
        }
        for (var i = 0; i < samples.Length; i++) samples[i] *= (float)Shape(settings, (double)i / Track.Rate, time);
        return samples;
    }

    public static float[] Noise(Fields settings, int seed)
    {
        var time = settings.Number("time", 0.1);
        var samples = new float[Whole(time)];
        var dice = new Dice(seed);
        // If several are given, the first in this order wins and the others are ignored.
        var way = Array.Find(["band", "low", "high"], name => settings.Text(name).Length > 0) ?? throw new FormatException("noise needs band, low or high");
        var hertz = settings.Numbers(way);
        var glide = settings.Number("glide", time);
        var filter = new Filter();
        for (var i = 0; i < samples.Length; i++)
        {
            var now = (double)i / Track.Rate;
            // Tuning happens at block starts only, so a glide moves in small steps. The first
            // sample is such a start, so the filter is tuned before its first push.
            if (i % Step == 0) filter.Tune(Path(hertz, now / glide), settings.Number("q", 1));
            filter.Push(dice.Noise());
            samples[i] = (float)(Shape(settings, now, time) * (way == "band" ? filter.Band : way == "low" ? filter.Low : filter.High));
        }
        return samples;
    }

    /// <summary>
    /// Rounds up to whole blocks, since Tone steps through the samples in blocks: if a block had 64
    /// samples, 100 would become 128.
    /// </summary>
    static int Whole(double seconds) => (Track.Samples(seconds) + Step - 1) / Step * Step;

    /// <summary>Rises for <c>attack</c> seconds, stays for <c>hold</c>, then falls away until the layer's end.</summary>
    static double Shape(Fields settings, double now, double time)
    {
        var attack = settings.Number("attack", 0.001);
        // An attack of 0 never reaches this division, as no time lies below 0.
        if (now < attack) return now / attack;
        var from = attack + settings.Number("hold");
        // At the layer's end the exponent is -6.2, which leaves about 0.002. Max keeps the divisor
        // above zero when attack and hold fill the whole time.
        return now < from ? 1 : Math.Exp(-Inaudible * (now - from) / Math.Max(0.001, time - from));
    }

    /// <summary>Goes through the given frequencies in equal musical steps.</summary>
    static double Path(double[] hertz, double part)
    {
        if (hertz.Length == 1) return hertz[0];
        // From 200 to 800 Hz the halfway point is 400, not 500. Past the end of the glide the last
        // frequency stays.
        var place = Math.Clamp(part, 0, 1) * (hertz.Length - 1);
        // At the very end the index stays on the last pair: with three frequencies, place 2 gives
        // index 1 and a fraction of 1, which is the third frequency.
        var index = Math.Min((int)place, hertz.Length - 2);
        return hertz[index] * Math.Pow(hertz[index + 1] / hertz[index], place - index);
    }
}
