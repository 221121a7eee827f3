/*
 * Gives back only the reverberation, for the caller to mix with the dry sound. Each input side
 * loses its bass, is smeared by three diffusers and feeds four of the eight lines. The lines are
 * darkened, weakened and mixed on every sample. All state is made inside Answer, so every call
 * starts in silence.
 */
namespace Pelso.ContentBuild.Composing.Synthesis;

/// <summary>Reverberation: eight delay lines that feed one another. Its input has no bass, so the room cannot boom.</summary>
public sealed class Room(double seconds, double brightness = 5200)
{
    const int Count = 8;
    const double LowestHertz = 260;

    static readonly int[] Lengths = [1427, 1637, 1871, 2137, 2411, 2677, 2969, 3253];

    public Track Answer(Track input)
    {
        var output = new Track(input.Length);
        var lines = Lengths.Select(length => new double[length]).ToArray();
        // A longer line loses more per pass, so that all fall by 60 dB in the given seconds: 1427
        // samples at 2 seconds give about 0.90.
        var gains = Lengths.Select(length => Math.Pow(10, -3.0 * length / Track.Rate / seconds)).ToArray();
        var damping = 1 - Math.Exp(-Math.Tau * brightness / Track.Rate);
        Diffuser[] leftSmear = [new(211), new(331), new(571)], rightSmear = [new(223), new(349), new(557)];
        Filter left = new(LowestHertz, 0.7), right = new(LowestHertz, 0.7);
        Span<int> places = stackalloc int[Count];
        Span<double> dark = stackalloc double[Count], read = stackalloc double[Count], fed = stackalloc double[2];

        for (var i = 0; i < input.Length; i++)
        {
            left.Push(input.Left[i]);
            right.Push(input.Right[i]);
            fed[0] = Smear(leftSmear, left.High) * 0.5;
            fed[1] = Smear(rightSmear, right.High) * 0.5;
            var sum = 0.0;
            for (var l = 0; l < Count; l++)
            {
                dark[l] += damping * (lines[l][places[l]] - dark[l]);
                read[l] = dark[l] * gains[l];
                sum += read[l];
            }
            // The sum must be complete before any line is written. Taking a quarter of it from
            // each of eight lines keeps their energy, so only gains and damping make the sound
            // fade.
            for (var l = 0; l < Count; l++)
            {
                lines[l][places[l]] = read[l] - sum / 4 + fed[l % 2];
                if (++places[l] == Lengths[l]) places[l] = 0;
            }
            output.Left[i] = (float)(read[0] - read[2] + read[4] - read[6]);
            output.Right[i] = (float)(read[1] - read[3] + read[5] - read[7]);
        }
        return output;
    }

    static double Smear(Diffuser[] diffusers, double sample)
    {
        foreach (var diffuser in diffusers) sample = diffuser.Push(sample);
        return sample;
    }
}
