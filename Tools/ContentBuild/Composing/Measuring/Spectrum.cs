/*
 * Measures which frequencies a track holds. At cuts out one window, fades its edges, runs
 * Transform on it and returns powers, whose indexes Hertz turns into frequencies. Balance adds up
 * such windows over the whole track, by band.
 */
using System.Numerics;
using Pelso.ContentBuild.Composing.Synthesis;

namespace Pelso.ContentBuild.Composing.Measuring;

/// <summary>The frequencies of a moment, both sides together.</summary>
public static class Spectrum
{
    /// <summary>
    /// Must stay a power of two, because Transform halves it down to 2. The powers are not divided
    /// by it, so another size also shifts the levels that Pictures.Spectrogram colours.
    /// </summary>
    public const int Size = 4096;

    /// <summary>Bass, warmth, middle, presence, air: upper ends in Hz.</summary>
    public static readonly double[] Bands = [200, 500, 2000, 6000, 20000];

    static readonly double[] Window = [.. Enumerable.Range(0, Size).Select(i => 0.5 - 0.5 * Math.Cos(Math.Tau * i / Size))];

    /// <summary>Power of each frequency in the window that starts at <paramref name="from"/>.</summary>
    public static double[] At(Track track, int from)
    {
        var values = new Complex[Size];
        // Places past the end of the track stay zero. Sound that is opposite in left and right
        // cancels in this mean.
        for (var i = 0; i < Size && from + i < track.Length; i++) values[i] = (track.Left[from + i] + track.Right[from + i]) * 0.5 * Window[i];
        Transform(values);
        // For real samples the upper half mirrors the lower, so it is dropped.
        return [.. values.Take(Size / 2).Select(value => value.Real * value.Real + value.Imaginary * value.Imaginary)];
    }

    /// <summary>Share of each band in dB of the whole.</summary>
    public static double[] Balance(Track track)
    {
        var sums = new double[Bands.Length];
        // Skips every second window to save work.
        for (var from = 0; from < track.Length; from += Size * 2)
        {
            var powers = At(track, from);
            // Index 0 is the constant offset, not a tone. Frequencies from 20000 Hz up find no
            // band and are left out.
            for (var i = 1; i < powers.Length; i++)
            {
                var band = Array.FindIndex(Bands, end => Hertz(i) < end);
                if (band >= 0) sums[band] += powers[i];
            }
        }
        return [.. sums.Select(sum => 10 * Math.Log10(sum / sums.Sum() + 1e-9))];
    }

    public static double Hertz(int index) => (double)index * Track.Rate / Size;

    static void Transform(Complex[] values)
    {
        // Reorders the values by their index with its bits reversed; j counts along in that order.
        // Of 8 values, 1 trades with 4 and 3 with 6, and i < j keeps a pair from being swapped
        // back.
        for (int i = 1, j = 0; i < values.Length; i++)
        {
            var bit = values.Length >> 1;
            for (; (j & bit) != 0; bit >>= 1) j ^= bit;
            j ^= bit;
            if (i < j) (values[i], values[j]) = (values[j], values[i]);
        }
        for (var length = 2; length <= values.Length; length <<= 1)
        {
            var turn = Complex.FromPolarCoordinates(1, -Math.Tau / length);
            for (var from = 0; from < values.Length; from += length)
            {
                var factor = Complex.One;
                for (var i = from; i < from + length / 2; i++, factor *= turn)
                {
                    var odd = values[i + length / 2] * factor;
                    // The upper value must be written first, while values[i] still holds the old
                    // one.
                    values[i + length / 2] = values[i] - odd;
                    values[i] += odd;
                }
            }
        }
    }
}
