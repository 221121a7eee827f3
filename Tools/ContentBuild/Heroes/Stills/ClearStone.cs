using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A cut stone with a window through which somebody looks out; the middle is at (0, 0).</summary>
static class ClearStone
{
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

    public static SKPath Window(float size = 1) => Geo.Poly(3, [.. _table.Select(p => p.Times(size))]);

    /// <summary>The facets around the window.</summary>
    public static void Setting(SKCanvas c, SKColor colour)
    {
        var line = Shades.Of(colour).Line;
        using var rim = Geo.Poly(4, _rim);
        c.Shadow(rim, 10, 9, .4f);
        c.Line(rim, Tone.White, 20);
        c.Line(rim, line, 8);
        for (var i = 0; i < _rim.Length; i++)
        {
            var j = (i + 1) % _rim.Length;
            using var facet = Geo.Poly(0, _rim[i], _rim[j], _table[j], _table[i]);
            c.Fill(facet, _lit[i] > 0 ? colour.Mix(Tone.White, _lit[i]) : colour.Mix(line, -_lit[i]));
            c.Line(facet, Tone.White.Fade(.35f), 1.6f);
        }
    }

    /// <summary>The face, seen through coloured glass.</summary>
    public static void Within(SKCanvas c, SKPath window, SKColor colour, SKImage face) => c.Inside(window, () =>
    {
        c.Fill(window, colour.Mix(Tone.White, .82f), colour.Mix(Tone.White, .18f));
        c.Dots(window, new(0, -40), new(40, 190), Tone.White.Fade(.5f), 13);
        c.DrawImage(face, SKRect.Create(-168, -156, 336, 336), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        using var tint = SKShader.CreateLinearGradient(new(-100, -150), new(100, 160), [Tone.White.Fade(.45f), colour.Fade(.15f), colour.Fade(.85f)], null,
            SKShaderTileMode.Clamp);
        using var glass = new SKPaint { Shader = tint, BlendMode = SKBlendMode.SoftLight };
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
        c.Line(window, Tone.White.Fade(.9f), 3.6f);
        c.Sparkle(-84, -128, 34);
        c.Sparkle(96, 118, 22);
    }
}
