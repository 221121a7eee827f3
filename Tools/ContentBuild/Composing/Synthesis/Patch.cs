using Pelso.ContentBuild.Composing.Notation;

namespace Pelso.ContentBuild.Composing.Synthesis;

/// <summary>One tone generator: wave, ratio to the note, level, detune in cents, and its own decay in seconds (0 = none).</summary>
public sealed record Oscillator(Wave Wave, double Ratio, double Level, double Cents, double Decay)
{
    public static Oscillator Read(string text)
    {
        var parts = text.Split(':');
        double Number(int index, double otherwise) => parts.Length <= index ? otherwise
            : double.TryParse(parts[index], out var number) ? number : throw new FormatException($"'{parts[index]}' in '{text}' is no number");
        return new Oscillator(Generator.Read(parts[0]), Number(1, 1), Number(2, 1), Number(3, 0), Number(4, 0));
    }
}

/// <summary>An instrument. The head of instruments.txt explains every parameter.</summary>
public sealed class Patch(Fields fields)
{
    readonly double[] _envelope = fields.Numbers("env", 0.005, 0.3, 0.7, 0.15);

    public Oscillator[] Oscillators { get; } = [.. fields.Text("osc", "sine").Split(',').Select(Oscillator.Read)];

    public double Attack => _envelope[0];
    public double Decay => _envelope[1];
    public double Sustain => _envelope[2];
    public double Release => _envelope[3];

    /// <summary>Base in Hz, octaves added by the envelope, its decay in seconds, resonance.</summary>
    public double[] Cut { get; } = fields.Numbers("cut", 16000, 0, 0.2, 0.7);

    /// <summary>Ratio and index of the modulating sine, and the decay of the index.</summary>
    public double[] Modulation { get; } = fields.Numbers("fm", 1, 0, 0.3);

    /// <summary>Speed in Hz, depth in cents, seconds until it is full.</summary>
    public double[] Vibrato { get; } = fields.Numbers("vib", 5.2, 0, 0.4);

    public double Chorus { get; } = fields.Number("chorus");
    public double Room { get; } = fields.Number("room", 0.15);
    public double Echo { get; } = fields.Number("echo");

    /// <summary>How far the part gives way to the bass drum, 0 to 1.</summary>
    public double Duck { get; } = fields.Number("duck");

    public double LowCut { get; } = fields.Number("low", 30);
}
