using Pelso.ContentBuild.Composing.Packing;
using Pelso.ContentBuild.Composing.Synthesis;

namespace Pelso.ContentBuild.Composing.Measuring;

/// <summary>What a sound engineer would look at.</summary>
public sealed class Mix(Recording recording)
{
    readonly Track _track = recording.Track;

    public double Peak() => 20 * Math.Log10(_track.Peak());

    /// <summary>Share of samples that the limiter has flattened.</summary>
    public double Clipped() => Above(Master.Ceiling * 0.995);

    /// <summary>Share of samples that it has bent at all.</summary>
    public double Bent() => Above(Master.Ceiling * 0.66);

    /// <summary>What a single loudspeaker loses of the sound, in dB.</summary>
    public double MonoLoss()
    {
        double both = 0, sum = 0;
        for (var i = 0; i < _track.Length; i++)
        {
            var (left, right) = ((double)_track.Left[i], (double)_track.Right[i]);
            both += (left * left + right * right) / 2;
            sum += (left + right) * (left + right) / 4;
        }
        return 10 * Math.Log10(both / sum);
    }

    /// <summary>The step from the last to the first sample of the loop, against the largest usual step. Below 1 nobody hears it.</summary>
    public double Seam() => new[] { _track.Left, _track.Right }.Max(side =>
    {
        var steps = side.Zip(side.Skip(1), (a, b) => Math.Abs(b - a)).Order().ToArray();
        return Math.Abs(side[recording.LoopStart] - side[^1]) / Math.Max(1e-6, steps[(int)(steps.Length * 0.999)]);
    });

    /// <summary>For each part the share of its time in which its strongest tone is louder than all others together there.</summary>
    public static Dictionary<string, double> Heard(Dictionary<string, Track> parts)
    {
        var sounding = parts.Keys.ToDictionary(name => name, _ => 0);
        var heard = parts.Keys.ToDictionary(name => name, _ => 0);
        for (var from = 0; from < parts.Values.First().Length; from += Spectrum.Size * 3)
        {
            var spectra = parts.ToDictionary(part => part.Key, part => Spectrum.At(part.Value, from));
            foreach (var (name, powers) in spectra)
            {
                var top = Array.IndexOf(powers, powers.Max());
                if (powers[top] < 0.05) continue;
                sounding[name]++;
                if (powers[top] > spectra.Where(other => other.Key != name).Sum(other => other.Value[top])) heard[name]++;
            }
        }
        return heard.ToDictionary(pair => pair.Key, pair => (double)pair.Value / Math.Max(1, sounding[pair.Key]));
    }

    double Above(double level) =>
        (double)(_track.Left.Count(sample => Math.Abs(sample) > level) + _track.Right.Count(sample => Math.Abs(sample) > level)) / (2 * _track.Length);
}
