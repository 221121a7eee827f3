/*
 * Paints two kinds of bitmap for checking sound by eye. Roll lays down the bar lines first, then
 * the coloured parts, then the drum marks, so later boxes cover earlier ones. Spectrogram takes
 * one window from Spectrum.At for each column, finds the strongest power in the slice of
 * frequencies behind each pixel and colours it through Heat. Saving the bitmap is left to the
 * caller.
 */
using Pelso.ContentBuild.Composing.Arranging;
using Pelso.ContentBuild.Composing.Notation;
using Pelso.ContentBuild.Composing.Synthesis;

namespace Pelso.ContentBuild.Composing.Measuring;

/// <summary>Draws what sounds, for eyes: notes as a piano roll, samples as a spectrogram.</summary>
public static class Pictures
{
    const int LowKey = 28, HighKey = 100, KeyHeight = 6, BarWidth = 46, DrumsHeight = 40;
    const double LowHertz = 40, Span = 450;

    static readonly SKColor Night = new(0xFF171433), Grid = new(0xFF302B60), FourthBar = new(0xFF8A83DB), Hit = new(0xFFE6E3FA);

    /// <summary>
    /// Painted in this order, so the lead lies on top where notes overlap.
    /// </summary>
    static readonly (string Part, SKColor Colour)[] Colours =
    [
        ("pad", new(0xFF453C86)), ("keys", new(0xFF2F8F80)), ("arp", new(0xFF7A66C8)), ("bass", new(0xFF3D8BFF)),
        ("answer", new(0xFFFF9A3C)), ("counter", new(0xFFFFC531)), ("lead", new(0xFFFF5C93)),
    ];

    /// <summary>Tune pink, counter-melody yellow, bass blue, chords green, drums white at the foot; a line each bar, bright each fourth.</summary>
    public static SKBitmap Roll(Score score, Performance performance)
    {
        var bars = performance.End / score.SamplesPerBar;
        // Pixels per second: note starts and lengths are multiplied by it to give places in the
        // picture.
        var scale = (float)BarWidth * Track.Rate / score.SamplesPerBar;
        var picture = new SKBitmap(bars * BarWidth, (HighKey - LowKey) * KeyHeight + DrumsHeight);
        using var canvas = new SKCanvas(picture);
        using var paint = new SKPaint();
        void Box(double x, double y, double width, double height, SKColor colour)
        {
            paint.Color = colour;
            canvas.DrawRect((float)x, (float)y, (float)width, (float)height, paint);
        }

        canvas.Clear(Night);
        for (var bar = 0; bar < bars; bar++) Box(bar * BarWidth, 0, 1, picture.Height, bar % 4 == 0 ? FourthBar : Grid);
        // The pixel taken off each length leaves a gap between repeated notes, and the minimum of
        // 2 keeps very short ones visible.
        foreach (var (part, colour) in Colours)
            foreach (var note in performance.Parts.GetValueOrDefault(part, []))
                Box(note.Start * scale, (HighKey - note.Pitch) * KeyHeight, Math.Max(2, note.Length * scale - 1), KeyHeight - 1, colour);
        foreach (var note in performance.Parts.Values.SelectMany(notes => notes).Where(note => note.Drum.Length > 0))
            Box(note.Start * scale, (HighKey - LowKey) * KeyHeight + 4 + DrumRow(note.Drum) * 6, 2, 5, Hit);
        return picture;
    }

    /// <summary>40 Hz at the foot to 18 kHz at the top, equal height for each octave; lines at 200, 500, 2000 and 6000 Hz.</summary>
    public static SKBitmap Spectrogram(Track track, int width = 1400, int height = 440)
    {
        var picture = new SKBitmap(width, height);
        for (var x = 0; x < width; x++)
        {
            // The long keeps the product from overflowing: column 1399 of a track of 2,000,000
            // samples passes the range of int. With 2048 samples or fewer, Max makes every column
            // start at sample 0.
            var powers = Spectrum.At(track, (int)((long)x * Math.Max(1, track.Length - Spectrum.Size / 2) / width));
            for (var y = 0; y < height; y++)
            {
                // The row's lower edge as an index into powers; the bottom row has exponent 0 and
                // so starts at 40 Hz.
                var low = LowHertz * Math.Pow(Span, (double)(height - 1 - y) / height) * Spectrum.Size / Track.Rate;
                var high = low * Math.Pow(Span, 1.0 / height);
                var power = 0.0;
                for (var i = (int)low; i <= Math.Min(powers.Length - 1, (int)high); i++) power = Math.Max(power, powers[i]);
                // -38 dB becomes 0 and 47 dB becomes 1; the 1e-9 keeps the logarithm finite in
                // silence.
                picture.SetPixel(x, y, Heat((10 * Math.Log10(power + 1e-9) + 38) / 85));
            }
        }
        // The last end, 20000 Hz, lies above the picture's top of 18000 Hz and would give a
        // negative y.
        foreach (var hertz in Spectrum.Bands[..^1])
        {
            var y = (int)(height * (1 - Math.Log(hertz / LowHertz) / Math.Log(Span)));
            for (var x = 0; x < width; x++) picture.SetPixel(x, y, new SKColor(0xFF3A3478));
        }
        return picture;
    }

    static int DrumRow(string drum) => drum switch
    {
        "kick" or "heart" or "boom" => 5,
        "snare" or "clap" or "rim" or "snap" => 3,
        "hat" or "open" or "shaker" or "tamb" or "ride" => 1,
        _ => 0,
    };

    static SKColor Heat(double value)
    {
        var level = Math.Clamp(value, 0, 1);
        byte Part(double from, double to) => (byte)(255 * Math.Clamp((level - from) / (to - from), 0, 1));
        // Blue rises first, then red, then green, and blue returns near the top: 0.5 gives (95, 0,
        // 255) and 1 gives white.
        return new SKColor(Part(0.35, 0.75), Part(0.65, 1), (byte)Math.Max(Part(0, 0.45) - Part(0.55, 0.9), Part(0.9, 1)));
    }
}
