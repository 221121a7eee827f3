using Pelso.ContentBuild.Brushes;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery;

/// <summary>Light that falls on what is already there.</summary>
static class Lamps
{
    /// <summary>A pool of light round a point of the place; radius in centimetres.</summary>
    public static void Shine(this Stage s, float x, float y, float z, float radius, SKColor color, float strength = 1)
    {
        var power = Math.Min(1, strength * (.2f + .8f * s.Light.Lamps));
        s.Spot(s.At(x, y, z), radius * 1.5f * Stage.Scale(z), color.Fade(power * .85f), SKBlendMode.Overlay);
        s.Spot(s.At(x, y, z), radius * .8f * Stage.Scale(z), color.Mix(Tone.Orange, .2f).Fade(power * .5f));
    }

    /// <summary>A round glow on the screen, whatever face is being drawn on.</summary>
    public static void Spot(this Stage s, SKPoint p, float radius, SKColor color, SKBlendMode mode = SKBlendMode.Screen)
    {
        using var shader = SKShader.CreateRadialGradient(p, radius, [color, color.Fade(color.Alpha / 255f * .42f), color.WithAlpha(0)],
            [0, .4f, 1], SKShaderTileMode.Clamp);
        using var k = new SKPaint { IsAntialias = true, BlendMode = mode, Shader = shader };
        s.Canvas.Save();
        s.Canvas.SetMatrix(s.Screen);
        s.Canvas.DrawCircle(p, radius, k);
        s.Canvas.Restore();
    }

    /// <summary>A shaft of light with hard edges, from its source (first two points) to where it ends.</summary>
    public static void Beam(this Stage s, SKColor color, SKPoint a, SKPoint b, SKPoint c, SKPoint d)
    {
        using var shader = SKShader.CreateLinearGradient(P((a.X + b.X) / 2, (a.Y + b.Y) / 2), P((c.X + d.X) / 2, (c.Y + d.Y) / 2),
            [color, color.Fade(color.Alpha / 255f * .12f)], SKShaderTileMode.Clamp);
        using var k = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.Screen, Shader = shader };
        using var shaft = Poly(0, a, b, c, d);
        s.Canvas.DrawPath(shaft, k);
    }

    /// <summary>The last layer of every place: light from the upper left, shade towards the lower right, a little halftone.</summary>
    public static void Finish(this Stage s)
    {
        using var all = Round(Box(0, 0, Space.Width, Space.Height), 0);
        var sun = s.Light.Beam.Fade(s.Dark ? .2f : s.Room ? .32f : .55f);
        using (var slant = SKShader.CreateLinearGradient(P(260, 0), P(1000, 800), [sun, Tone.White.Fade(0), Tone.Night.Fade(.5f)], [0, .42f, 1], SKShaderTileMode.Clamp))
            Veil(s, all, slant, SKBlendMode.SoftLight);
        if (s.Kind != Kind.Stone)
        {
            using (var sink = SKShader.CreateLinearGradient(P(0, 460), P(0, 800), [Tone.White, Tone.Hex(s.Dark ? "6F68B8" : "CBC2F4")], SKShaderTileMode.Clamp))
                Veil(s, all, sink, SKBlendMode.Multiply);
            if (s.Light.Hour is Hour.Evening or Hour.Night) Dusk(s, all);
        }
        s.Canvas.Dots(all, P(1010, 560), P(1420, 900), Tone.White.Fade(s.Dark ? .05f : .12f), 13);
    }

    /// <summary>Evening: gold round the horizon. Evening and night: the corners sink into violet.</summary>
    static void Dusk(Stage s, SKPath all)
    {
        var gold = Tone.Hex("FFC860");
        using (var horizon = SKShader.CreateRadialGradient(P(640, 270), 620, [gold.Fade(s.Dark ? 0 : .3f), gold.Fade(0)], SKShaderTileMode.Clamp))
            Veil(s, all, horizon, SKBlendMode.Overlay);
        using var corners = SKShader.CreateRadialGradient(P(667, 330), 860, [Tone.White, Tone.White, Tone.Hex(s.Dark ? "8A80C8" : "B8A0E0")], [0, .5f, 1], SKShaderTileMode.Clamp);
        Veil(s, all, corners, SKBlendMode.Multiply);
    }

    static void Veil(Stage s, SKPath all, SKShader shader, SKBlendMode mode)
    {
        using var k = new SKPaint { Shader = shader, BlendMode = mode };
        s.Canvas.DrawPath(all, k);
    }
}
