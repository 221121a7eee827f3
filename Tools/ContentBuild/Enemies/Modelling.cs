using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Enemies;

/// <summary>
/// Gives a flat drawing a body: it bulges towards its middle, is cool and dark on the side away from the lamp, and there the warm light behind it comes
/// round its edge.
/// </summary>
static class Modelling
{
    static readonly SKColor Shade = Tone.Hex("9C88D2"), Deep = Tone.Hex("6E56B2"), Warm = Tone.Hex("FFB04A");

    static readonly SKPoint3 Lamp = new(-.62f, -.66f, .72f), Behind = new(.95f, -.3f, .08f);

    const float Outline = 4;

    static readonly byte[] _full = Ramp(_ => 1);

    /// <param name="bulge">how far from its outline it is still bent</param>
    public static void Bulging(this SKCanvas c, float bulge, Action<SKCanvas> draw)
    {
        using var drawing = Painting.Record(draw);
        c.DrawPicture(drawing);
        c.Relief(SKBlendMode.Multiply, drawing, 0, Lamp, bulge, tone =>
            Ramp(light => float.Lerp(float.Lerp(tone(Deep), tone(Shade), Step(light, .38f, .05f)), 1, Step(light, .56f, .05f))));
        c.Relief(SKBlendMode.Screen, drawing, Outline, Behind, bulge * .45f, tone => Ramp(light => tone(Warm) * Step(light, .6f, .08f)));
    }

    /// <summary>Lays the light of a lamp on what is drawn, in few tones.</summary>
    /// <param name="inset">so far from the edge it begins</param>
    static void Relief(this SKCanvas c, SKBlendMode mode, SKPicture drawing, float inset, SKPoint3 lamp, float bulge,
        Func<Func<SKColor, float>, byte[]> ramp)
    {
        using var hill = SKImageFilter.CreateBlur(bulge, bulge);
        using var lit = SKImageFilter.CreateDistantLitDiffuse(lamp, SKColors.White, bulge * 1.7f, 1, hill);
        // heights have few steps, which would be seen along the borders of the tones
        using var even = SKImageFilter.CreateBlur(bulge * .2f, bulge * .2f, lit);
        using var tones = SKColorFilter.CreateTable(_full, ramp(static color => color.Red / 255f), ramp(static color => color.Green / 255f),
            ramp(static color => color.Blue / 255f));
        using var toned = SKImageFilter.CreateColorFilter(tones, even);
        using var relief = new SKPaint { ImageFilter = toned };
        using var inner = SKImageFilter.CreateErode(inset, inset);
        using var within = new SKPaint { BlendMode = SKBlendMode.DstIn, ImageFilter = inner };
        c.Save();
        // light would fall on all the empty room around it
        c.ClipRect(drawing.CullRect);
        c.Layer(mode, () =>
        {
            foreach (var paint in new[] { relief, within })
            {
                c.SaveLayer(paint);
                c.DrawPicture(drawing);
                c.Restore();
            }
        });
        c.Restore();
    }

    static byte[] Ramp(Func<float, float> tone) => [.. Enumerable.Range(0, 256).Select(i => (byte)(255 * tone(i / 255f)))];

    static float Step(float light, float border, float soft) => Math.Clamp((light - border) / soft + .5f, 0, 1);
}
