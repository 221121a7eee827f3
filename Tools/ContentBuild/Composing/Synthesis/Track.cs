namespace Pelso.ContentBuild.Composing.Synthesis;

/// <summary>Stereo samples.</summary>
public sealed class Track(int length)
{
    public const int Rate = 48000;

    public float[] Left { get; } = new float[length];
    public float[] Right { get; } = new float[length];
    public int Length => length;

    public static int Samples(double seconds) => (int)Math.Round(seconds * Rate);

    public static double Gain(double decibels) => Math.Pow(10, decibels / 20);

    public double Peak() => Math.Max(Left.Max(Math.Abs), Right.Max(Math.Abs));

    public void Add(Track other, double gain, int at = 0)
    {
        for (var i = 0; i < other.Length && at + i < length; i++)
        {
            Left[at + i] += (float)(other.Left[i] * gain);
            Right[at + i] += (float)(other.Right[i] * gain);
        }
    }

    /// <summary>Equal power from left to right.</summary>
    public void Add(ReadOnlySpan<float> mono, double gain, double pan, int at = 0)
    {
        var left = (float)(gain * Math.Cos((pan + 1) * Math.PI / 4) * Math.Sqrt(2));
        var right = (float)(gain * Math.Sin((pan + 1) * Math.PI / 4) * Math.Sqrt(2));
        for (var i = 0; i < mono.Length && at + i < length; i++)
        {
            Left[at + i] += mono[i] * left;
            Right[at + i] += mono[i] * right;
        }
    }

    public void Scale(double gain)
    {
        for (var i = 0; i < length; i++)
        {
            Left[i] *= (float)gain;
            Right[i] *= (float)gain;
        }
    }

    public Track Cut(int from, int count)
    {
        var part = new Track(count);
        Array.Copy(Left, from, part.Left, 0, count);
        Array.Copy(Right, from, part.Right, 0, count);
        return part;
    }
}
