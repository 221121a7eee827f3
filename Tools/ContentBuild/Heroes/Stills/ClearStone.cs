/*
 * Draws a cut stone round the origin in three layers that must keep their order: the facets of the
 * setting, then the window with the face behind tinted glass, then the window's glints and bright
 * edge. Draw makes the window path once, hands it to Within and Edge and disposes it afterwards;
 * the face stays the caller's to dispose. Rim, table and light values are matched by index, so a
 * facet is built from the same place in all three arrays.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A cut stone with a window through which somebody looks out; the middle is at (0, 0).</summary>
static class ClearStone
{
    /// <summary>
    /// Runs clockwise from the top. A corner here and the one with the same index in the table
    /// bound a facet, so adding or moving one means doing it in both, and in the light values too.
    /// </summary>
    static readonly SKPoint[] _rim = [new(-20, -214), new(92, -176), new(146, -60), new(128, 96), new(34, 216), new(-74, 190), new(-140, 70), new(-134, -92)];
    static readonly SKPoint[] _table = [new(-15, -168), new(70, -140), new(112, -46), new(98, 74), new(25, 166), new(-56, 146), new(-107, 54), new(-103, -70)];

    /// <summary>How far each facet is lit, from white to its own shade.</summary>
    static readonly float[] _lit = [.45f, .1f, -.25f, -.55f, -.4f, -.1f, .3f, .75f];

    public static void Draw(SKCanvas c, SKColor colour, SKImage face)
    {
        Setting(c, colour);
        using var window = Window();
        Within(c, window, colour, face);
        Edge(c, window);
    }

    /// <summary>
    /// Scales about the origin, so the window keeps its middle at any size. The caller owns the
    /// path.
    /// </summary>
    public static SKPath Window(float size = 1) => Geo.Poly(3, [.. _table.Select(p => p.Times(size))]);

    /// <summary>The facets around the window.</summary>
    public static void Setting(SKCanvas c, SKColor colour)
    {
        var line = Shades.Of(colour).Line;
        using var rim = Geo.Poly(4, _rim);
        c.Shadow(rim, 10, 9, .4f);
        c.Line(rim, Tone.White, 11);
        c.Line(rim, line, 5);
        for (var i = 0; i < _rim.Length; i++)
        {
            // The last facet closes the ring: after corner 7 comes corner 0.
            var j = (i + 1) % _rim.Length;
            var (outer, inner) = (Curve.Mix(_rim[i], _rim[j], .5f), Curve.Mix(_table[i], _table[j], .5f));
            // each facet is ground twice, and what light falls in comes out on the far side
            Facet(c, Lit(_lit[i] + .16f), outer, inner, _rim[i], outer, _table[i]);
            // Its gradient runs outwards where the first half's runs inwards, and it is .36 darker
            // in share, which gives the ridge between the two.
            Facet(c, Lit(_lit[i] - .2f), inner, outer, outer, _rim[j], _table[j], _table[i]);
            c.Stroke($"{_rim[i].X},{_rim[i].Y} {(_rim[i].X + _table[i].X) / 2},{(_rim[i].Y + _table[i].Y) / 2} {_table[i].X},{_table[i].Y}", 3.4f,
                Tone.White.Fade(.8f), .3f, .2f);
        }
        c.Inside(rim, () =>
        {
            c.Layer(SKBlendMode.Screen, () => c.Spot(86, 150, 90, 80, colour.Mix(Tone.White, .5f).Fade(.75f), .1f));
            c.Line(rim, Tone.White.Fade(.55f), 5);
        });

        // Above zero the share leads to white, capped at .7; otherwise to the line colour. Facet 7
        // gives .75 + .16 = .91, times .8 is .73, so .7 white; the dark half of facet 3 gives
        // -.75, so three quarters line colour.
        SKColor Lit(float share) => share > 0 ? colour.Mix(Tone.White, MathF.Min(.7f, share * .8f)) : colour.Mix(line, -share);
    }

    static void Facet(SKCanvas c, SKColor tone, SKPoint from, SKPoint to, params SKPoint[] corners)
    {
        using var facet = Geo.Poly(0, corners);
        // Neighbours share their edges, so a thin outline in the facet's own tone closes the
        // hairline that smoothed edges would leave between them.
        c.Line(facet, tone, .8f);
        c.Fill(facet, from, to, tone.Mix(Tone.White, .12f), tone);
    }

    /// <summary>The face, seen through coloured glass.</summary>
    public static void Within(SKCanvas c, SKPath window, SKColor colour, SKImage face) => c.Inside(window, () =>
    {
        c.Fill(window, colour.Mix(Tone.White, .5f), colour.Mix(Tone.Dusk, .3f));
        c.Spot(-16, -60, 150, 170, Tone.White.Fade(.8f), .2f);
        // the stone's far side
        for (var i = 0; i < _table.Length; i++)
            c.Trace($"{_table[i].X},{_table[i].Y}! {_table[i].X * .2f + 10},{_table[i].Y * .2f + 20}!", Tone.White.Fade(.4f), 2.4f);
        c.DrawImage(face, SKRect.Create(-168, -156, 336, 336), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        using var tint = SKShader.CreateLinearGradient(new(-100, -150), new(100, 160), [Tone.White.Fade(.45f), colour.Fade(.15f), colour.Fade(.85f)], null,
            SKShaderTileMode.Clamp);
        using var glass = new SKPaint { Shader = tint, BlendMode = SKBlendMode.SoftLight };
        // Larger than the window on purpose: the clip cuts it to shape.
        c.DrawRect(-200, -240, 400, 480, glass);
    });

    public static void Edge(SKCanvas c, SKPath window)
    {
        c.Inside(window, () =>
        {
            foreach (var glint in new[] { Curve.Poly(-92, -62, -14, -150, 14, -142, -84, 10), Curve.Poly(62, 104, 88, 66, 100, -42, 104, 0, 60, 130) })
            {
                c.Fill(glint, Tone.White.Fade(.30f));
                glint.Dispose();
            }
        });
        // Drawn outside the clip, which would else cut off the outer half of the line and the
        // sparkles' tips.
        c.Line(window, Tone.White.Fade(.9f), 3.6f);
        c.Sparkle(-84, -128, 34);
        c.Sparkle(96, 118, 22);
    }
}
