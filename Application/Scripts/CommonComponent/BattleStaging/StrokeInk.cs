/*
 * Paints, for one blow colour, the picture from which StrokeMesh takes its colours. Of fills the
 * columns of the plain tones with gradients from top to bottom, lays the bitmap from Cut, frayed
 * by Torn, at the left, and returns the whole as a shader. StrokeMesh finds its place in it with
 * Length, Rows and CentreOf, so these must keep in step with what Of paints.
 */
using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>
/// What colours the pieces of a blow: at the left a cut along its length, hard and white at its outer edge and torn into hairs at the inner one;
/// beside it a column for each plain tone.
/// </summary>
static class StrokeInk
{
    public const int Length = 192, Column = 8, Rows = 128;

    const int Hairs = 21;

    static readonly SKColor Ink = new(0x12, 0x0C, 0x2C), Flame = new(0xFF, 0xD0, 0x4A);

    /// <summary>Where across a cut which colour lies, from its outer edge on.</summary>
    static readonly (float At, float Light, float Strength)[] _cut =
        [(0, -.7f, 0), (.05f, -.7f, .85f), (.1f, 0, 1), (.17f, 1, 1), (.36f, 1, 1), (.46f, .55f, 1), (.62f, .1f, .95f), (.82f, -.15f, .75f), (1, -.4f, 0)];

    /// <summary>
    /// The middle is 4 away from either neighbour, so linear filtering mixes in no other tone. A
    /// tone of value 2 gives 192 + 2.5 * 8 = 212.
    /// </summary>
    public static float CentreOf(StrokeTone tone) => Length + ((int)tone + .5f) * Column;

    /// <summary>
    /// The caller has to dispose the shader, as StrokeMesh does; the surface and its snapshot are
    /// released here.
    /// </summary>
    public static SKShader Of(SKColor colour)
    {
        // The width counts the tones but a column goes by its tone's value, so the values must run
        // from 0 without a gap.
        using var surface = SKSurface.Create(new SKImageInfo(Length + Column * Enum.GetValues<StrokeTone>().Length, Rows));
        var (light, deep) = (colour.Mix(SKColors.White, .5f), colour.Mix(Ink, .1f));
        Fill(StrokeTone.Burst, (0, colour, 0), (.22f, colour, .55f), (.4f, light, .95f), (.5f, SKColors.White, 1),
            (.6f, light, .95f), (.78f, colour, .55f), (1, colour, 0));
        // its middle is half-way
        Fill(StrokeTone.Shine, (.5f, colour.Mix(SKColors.White, .85f), 1), (.6f, colour.Mix(SKColors.White, .4f), .95f), (.7f, colour, .66f),
            (.79f, colour, .16f), (1, colour, 0));
        Fill(StrokeTone.Ray, (0, colour, 0), (.06f, colour, .36f), (.94f, colour, .36f), (1, colour, 0));
        // The edges fade to 0 because StrokeMesh draws without antialiasing. A fan runs from .5 at
        // its middle to 1 at its rim, so it is solid for .2 / .5, or 40%, of its radius.
        foreach (var (tone, plain, strength) in new[]
        {
            (StrokeTone.Colour, colour, .9f), (StrokeTone.Light, light, .9f), (StrokeTone.White, SKColors.White, .95f),
            (StrokeTone.Ink, deep.Mix(Ink, .5f), .6f), (StrokeTone.Flame, Flame, .9f),
        }) Fill(tone, (0, plain, 0), (.3f, plain, strength), (.7f, plain, strength), (1, plain, 0));
        using (var cut = Cut(colour)) surface.Canvas.DrawBitmap(cut, new SKPoint(), new SKSamplingOptions());
        using var picture = surface.Snapshot();
        return picture.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear));

        void Fill(StrokeTone tone, params (float At, SKColor Colour, float Strength)[] stops)
        {
            using var shader = SKShader.CreateLinearGradient(new(0, 0), new(0, Rows),
                [.. stops.Select(static stop => stop.Colour.WithAlpha((byte)(255 * stop.Strength)))],
                [.. stops.Select(static stop => stop.At)], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = shader };
            surface.Canvas.DrawRect(Length + (int)tone * Column, 0, Column, Rows, paint);
        }
    }

    static SKBitmap Cut(SKColor colour)
    {
        var pixels = new SKColor[Length * Rows];
        for (var y = 0; y < Rows; y++)
        {
            var across = (y + .5f) / Rows;
            // Finds the stop that ends the stretch around this row: for .41 that is .46, half-way
            // on from .36, which gives a light of .775 at full strength.
            var next = Math.Max(1, Array.FindIndex(_cut, stop => stop.At >= across));
            var ((from, dim, weak), (to, bright, strong)) = (_cut[next - 1], _cut[next]);
            var share = (across - from) / (to - from);
            var (light, strength) = (float.Lerp(dim, bright, share), float.Lerp(weak, strong, share));
            // A light below 0 darkens toward Ink, one above it whitens.
            var tone = light < 0 ? colour.Mix(Ink, -light) : colour.Mix(SKColors.White, light);
            for (var x = 0; x < Length; x++)
                pixels[y * Length + x] = tone.WithAlpha((byte)(255 * strength * Torn((float)x / Length, across)));
        }
        return new SKBitmap(new SKImageInfo(Length, Rows, SKColorType.Rgba8888, SKAlphaType.Unpremul)) { Pixels = pixels };
    }

    /// <summary>Each hair ends somewhere else, so that the inner edge looks swept.</summary>
    static float Torn(float along, float across)
    {
        if (across < .4f) return 1;
        var hair = across * Hairs;
        var (one, other) = (StrokeBrush.Chance((int)hair + 3), StrokeBrush.Chance((int)hair + 4));
        // Mixing neighbouring ends keeps the border unbroken: just below hair 9 and at 9 it is
        // Chance(12).
        var end = float.Lerp(one, other, hair - MathF.Floor(hair));
        var fray = (across - .4f) / .6f;
        // The tear eats in from along = 0, deeper toward the inner edge: with end 1 and fray .5 it
        // is clear up to .25 and solid from .47. At fray 0 nothing is lost, so it joins the whole
        // part smoothly. The last factor dims the gaps between hairs, by half at most.
        return Math.Clamp((along + .25f - end * fray) / .22f, 0, 1) * (1 - .5f * fray * MathF.Abs(MathF.Sin(hair * MathF.PI)));
    }
}
