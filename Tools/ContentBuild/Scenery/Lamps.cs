using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Lighting;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery;

/// <summary>Light that falls on what is already there.</summary>
static class Lamps
{
    /// <summary>Light round a point of the place, and on the floor below it; radius in centimetres.</summary>
    public static void Shine(this Stage s, float x, float y, float z, float radius, SKColor color, float strength = 1)
    {
        var power = Math.Min(1, strength * (.2f + .8f * s.Light.Lamps));
        s.Flood(s.At(x, y, z), radius * 1.7f * Stage.Scale(z), color.Fade(power * .7f));
        s.Spot(s.At(x, y, z), radius * .6f * Stage.Scale(z), color.Mix(Tone.Orange, .2f).Fade(power * .4f));
        s.Pool(x, z, radius * 1.5f, color.Fade(power * .6f));
    }

    /// <summary>Light on all that is seen round a point of the screen.</summary>
    public static void Flood(this Stage s, SKPoint p, float radius, SKColor color)
    {
        if (s.LampsOn) s.Tracing?.Lamps.At(SKMatrix.Identity).Glow(p.X, p.Y, radius, color);
    }

    /// <summary>Light that lies on the floor.</summary>
    public static void Pool(this Stage s, float x, float z, float radius, SKColor color)
    {
        if (s.LampsOn) s.Level(x, 0, z, () => s.Tracing?.Lamps.At(s.Tracing.Here).Glow(0, 0, Math.Min(radius, z * .7f), color));
    }

    /// <summary>A small lamp on a wall, and the fan of light below it.</summary>
    public static void Downlight(this Stage s, float x, float y, float length, SKColor color)
    {
        using var fan = Svg($"M{x} {y} C{x - length * .2f} {y} {x - length * .3f} {y + length * .4f} {x - length * .36f} {y + length} "
            + $"H{x + length * .36f} C{x + length * .3f} {y + length * .4f} {x + length * .2f} {y} {x} {y}Z");
        s.Fill(fan, Tone.White.Fade(.3f), Tone.White.Fade(0));
        if (s.LampsOn) s.Tracing?.Lamps.At(s.Tracing.Here).Fill(fan, color.Fade(.8f), color.Fade(0));
        s.Lit(() => s.Fill(Oval(x, y + 2, 11, 6), Tone.Hex("FFF6CF")));
        s.Panel(x - 15, y - 9, 30, 10, Hue.Brass, 4, 1.2f);
    }

    /// <summary>A round glow on the screen, whatever face is being drawn on.</summary>
    public static void Spot(this Stage s, SKPoint p, float radius, SKColor color)
    {
        using var shader = SKShader.CreateRadialGradient(p, radius, [color, color.Fade(color.Alpha / 255f * .42f), color.WithAlpha(0)],
            [0, .4f, 1], SKShaderTileMode.Clamp);
        using var k = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.Screen, Shader = shader };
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
        if (s.LampsOn) s.Tracing?.Lamps.At(s.Tracing.Here).DrawPath(shaft, k);
        // What it falls on is lit afterwards; the air itself shows less of it then.
        k.Color = Tone.White.Fade(s.LampsOn ? .45f : 1);
        s.Canvas.DrawPath(shaft, k);
    }

    /// <summary>The last layer of every place: light from the upper left, shade towards the lower right, a little halftone.</summary>
    public static void Finish(this Stage s)
    {
        if (s.Kind == Kind.Open) s.Flood(P(s.MidX, 300), 860, Tone.Hex("FFF0C4").Fade(.8f));
        else if (s.Kind == Kind.Closed && !s.Dark) s.Flood(P(s.MidX - 120, 300), 760, s.Light.Beam.Mix(Tone.White, .35f).Fade(.5f));
        if (s.Tracing != null) s.Expose(s.Tracing);
        using var all = Round(Box(0, 0, Space.Width, Space.Height), 0);
        var sun = s.Light.Beam.Fade(s.LampsOn ? .16f : .3f);
        using (var slant = SKShader.CreateLinearGradient(P(260, 0), P(1000, 800), [sun, Tone.White.Fade(0), Tone.Night.Fade(.5f)], [0, .42f, 1],
            SKShaderTileMode.Clamp))
            Veil(s, all, slant, SKBlendMode.SoftLight);
        if (s.Kind != Kind.Stone)
        {
            using (var sink = SKShader.CreateLinearGradient(P(0, 460), P(0, 800), [Tone.White, Tone.Hex(s.Dark ? "A8A2DC" : "DCD6F8")], SKShaderTileMode.Clamp))
                Veil(s, all, sink, SKBlendMode.Multiply);
            if (s.Room || s.Light.Hour is Hour.Evening or Hour.Night) Corners(s, all);
            s.Canvas.Strokes(s.Room ? .14f : .32f);
        }
        if (s.Nearby != null) s.Blurred(6, s.Nearby);
        s.Canvas.Dots(all, P(1010, 560), P(1420, 900), Tone.White.Fade(s.Dark ? .05f : s.Room ? .07f : .12f), 13);
    }

    /// <summary>In rooms, and outdoors from the evening on, the corners sink into violet.</summary>
    static void Corners(Stage s, SKPath all)
    {
        using var corners = SKShader.CreateRadialGradient(P(667, 330), 860, [Tone.White, Tone.White, Tone.Hex(s.Dark ? "A29AD8" : "CABEE2")], [0, .5f, 1],
            SKShaderTileMode.Clamp);
        Veil(s, all, corners, SKBlendMode.Multiply);
    }

    static void Veil(Stage s, SKPath all, SKShader shader, SKBlendMode mode)
    {
        using var k = new SKPaint { Shader = shader, BlendMode = mode };
        s.Canvas.DrawPath(all, k);
    }
}
