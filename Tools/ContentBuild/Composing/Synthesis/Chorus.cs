/*
 * Adds a mono signal to a track at its pan, then lays one delayed copy on each side, their delays
 * swinging with a sine and a cosine. Spread works out exact delays at every Step samples and
 * slides evenly between them, while Read fetches positions that fall between two samples.
 */
namespace Pelso.ContentBuild.Composing.Synthesis;

/// <summary>Two slowly moving copies, left and right. The movement fits the loop a whole number of times.</summary>
public static class Chorus
{
    const double Hertz = 0.63, Seconds = 0.0115, Swing = 0.0028;
    const int Step = 64;

    /// <param name="track">is still silent</param>
    public static void Spread(ReadOnlySpan<float> mono, Track track, double amount, double pan, int loop)
    {
        track.Add(mono, 1 - 0.4 * amount, pan);
        if (amount <= 0) return;
        // Whole turns bring both delays back to their first values at the loop's end: 480000
        // samples give 6.3, so 6 turns.
        var turns = Math.Max(1, Math.Round(Hertz * loop / Track.Rate));
        var (left, right) = Delays(0);
        for (var from = 0; from < mono.Length; from += Step)
        {
            // Between two steps the way is as good as straight.
            var (nextLeft, nextRight) = Delays(from + Step);
            var (leftStep, rightStep) = ((nextLeft - left) / Step, (nextRight - right) / Step);
            for (var i = from; i < Math.Min(mono.Length, from + Step); i++)
            {
                track.Left[i] += (float)(amount * 0.9 * Read(mono, i - left));
                track.Right[i] += (float)(amount * 0.9 * Read(mono, i - right));
                left += leftStep;
                right += rightStep;
            }
            (left, right) = (nextLeft, nextRight);
        }

        (double Left, double Right) Delays(int at)
        {
            var (sine, cosine) = Math.SinCos(at % loop * turns / loop * Math.Tau);
            return (Delay(sine), Delay(cosine));
        }
    }

    static double Delay(double swing) => (Seconds + Swing * swing) * Track.Rate;

    static double Read(ReadOnlySpan<float> mono, double at)
    {
        // The delay stays between about 418 and 686 samples, so index + 1 never passes the end of
        // mono.
        var index = (int)Math.Floor(at);
        return index < 0 ? 0 : mono[index] + (mono[index + 1] - mono[index]) * (at - index);
    }
}
