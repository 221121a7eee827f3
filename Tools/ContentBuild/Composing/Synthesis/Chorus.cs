namespace Pelso.ContentBuild.Composing.Synthesis;

/// <summary>Two slowly moving copies, left and right. The movement fits the loop a whole number of times.</summary>
public static class Chorus
{
    const double Hertz = 0.63, Seconds = 0.0115, Swing = 0.0028;

    public static Track Spread(ReadOnlySpan<float> mono, double amount, double pan, int loop)
    {
        var track = new Track(mono.Length);
        track.Add(mono, 1 - 0.4 * amount, pan);
        if (amount <= 0) return track;
        var turns = Math.Max(1, Math.Round(Hertz * loop / Track.Rate));
        for (var i = 0; i < mono.Length; i++)
        {
            var (sine, cosine) = Math.SinCos(i % loop * turns / loop * Math.Tau);
            track.Left[i] += (float)(amount * 0.9 * Read(mono, i - Delay(sine)));
            track.Right[i] += (float)(amount * 0.9 * Read(mono, i - Delay(cosine)));
        }
        return track;
    }

    static double Delay(double swing) => (Seconds + Swing * swing) * Track.Rate;

    static double Read(ReadOnlySpan<float> mono, double at)
    {
        var index = (int)Math.Floor(at);
        return index < 0 ? 0 : mono[index] + (mono[index + 1] - mono[index]) * (at - index);
    }
}
