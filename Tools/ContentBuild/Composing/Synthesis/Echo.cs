/*
 * Returns only the repeats: both input sides, averaged, come back on the left after one delay,
 * cross to the right after another and then return.
 */
namespace Pelso.ContentBuild.Composing.Synthesis;

/// <summary>Repeats that change sides and grow darker.</summary>
public static class Echo
{
    const double Feedback = 0.38, Brightness = 0.3;

    public static Track Answer(Track input, double seconds)
    {
        var output = new Track(input.Length);
        var delay = Track.Samples(seconds);
        double left = 0, right = 0;
        for (var i = delay; i < input.Length; i++)
        {
            var source = (input.Left[i - delay] + input.Right[i - delay]) * 0.5;
            left += Brightness * (source + Feedback * output.Right[i - delay] - left);
            // A round trip keeps at most 0.38 * 1.6 * 0.38, about 0.23, so the repeats die away.
            right += Brightness * (Feedback * 1.6 * output.Left[i - delay] - right);
            output.Left[i] = (float)left;
            output.Right[i] = (float)right;
        }
        return output;
    }
}
