/*
 * Holds two float arrays of equal length at 48000 samples a second, with the arithmetic for mixing
 * into them. The Add methods for tracks and mono sounds work out a gain for each side and leave
 * the summing to the static one.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Composing.Synthesis;

/// <summary>Stereo samples.</summary>
public sealed class Track(int length)
{
    public const int Rate = 48000;

    public float[] Left { get; } = new float[length];
    public float[] Right { get; } = new float[length];
    public int Length => length;

    public static int Samples(double seconds) => (int)Math.Round(seconds * Rate);

    /// <summary>
    /// Turns decibels into a factor for amplitude: 20 gives 10, and -20 gives 0.1.
    /// </summary>
    public static double Gain(double decibels) => Math.Pow(10, decibels / 20);

    public double Peak() => Math.Max(Left.Max(Math.Abs), Right.Max(Math.Abs));

    public void Add(Track other, double gain, int at = 0)
    {
        Add(Left, at, other.Left, (float)gain);
        Add(Right, at, other.Right, (float)gain);
    }

    /// <summary>Equal power from left to right.</summary>
    public void Add(ReadOnlySpan<float> mono, double gain, double pan, int at = 0)
    {
        // The root of two makes the middle neutral: pan 0 gives both sides the plain gain, pan -1
        // gives the left 1.41 times the gain and the right nothing.
        var left = (float)(gain * Math.Cos((pan + 1) * Math.PI / 4) * Math.Sqrt(2));
        var right = (float)(gain * Math.Sin((pan + 1) * Math.PI / 4) * Math.Sqrt(2));
        Add(Left, at, mono, left);
        Add(Right, at, mono, right);
    }

    /// <summary>What reaches beyond the end is lost.</summary>
    public static void Add(float[] side, int at, ReadOnlySpan<float> samples, float gain)
    {
        var i = 0;
        // A start beyond the end leaves an empty span, so nothing is added; a negative start
        // throws.
        var to = side.AsSpan(Math.Min(at, side.Length));
        var count = Math.Min(to.Length, samples.Length);
        for (; i <= count - Vector<float>.Count; i += Vector<float>.Count)
            (new Vector<float>(to[i..]) + new Vector<float>(samples[i..]) * gain).CopyTo(to[i..]);
        for (; i < count; i++) to[i] += samples[i] * gain;
    }

    public void Clear()
    {
        Array.Clear(Left);
        Array.Clear(Right);
    }

    public void Scale(double gain)
    {
        for (var i = 0; i < length; i++)
        {
            Left[i] *= (float)gain;
            Right[i] *= (float)gain;
        }
    }

    /// <summary>
    /// The part has its own arrays, so changing it leaves this track alone; a range outside the
    /// track throws.
    /// </summary>
    public Track Cut(int from, int count)
    {
        var part = new Track(count);
        Array.Copy(Left, from, part.Left, 0, count);
        Array.Copy(Right, from, part.Right, 0, count);
        return part;
    }
}
