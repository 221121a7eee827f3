using System.Numerics;
using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>Light with a dark edge and a white core, at one moment of a blow. The struck one is at 0,0, and the floor below.</summary>
/// <param name="came">how far the blow has come in, 0 to 1</param>
/// <param name="gone">how much of it has passed, 0 to 1</param>
public readonly struct StrokeBrush(Pen pen, SKColor colour, float came, float gone)
{
    const int Steps = 16;
    const float Edge = .2f, Floor = 4.4f;

    static readonly SKColor Ink = new(0x12, 0x0C, 0x2C);

    public SKColor Colour => colour;
    public SKColor Light => colour.Mix(SKColors.White, .55f);
    SKColor Deep => colour.Mix(Ink, .38f);
    public float Came => came;
    public float Gone => gone;

    /// <summary>For what comes a little later than the rest.</summary>
    public StrokeBrush After(float share) => new(pen, colour, Math.Clamp((came - share) / (1 - share), 0, 1), gone);

    /// <summary>Even chance for each piece of a blow, the same in all its frames.</summary>
    public static float Chance(int seed) => (uint)(seed * 2654435761) % 1000 / 1000f;

    /// <summary>A cut along a bow: the head runs ahead, the end follows.</summary>
    public void Blade(Vector2 from, Vector2 bend, Vector2 to, float width, float peak = .62f)
    {
        if (came <= 0) return;
        Span<Vector2> middle = stackalloc Vector2[Steps + 1], side = stackalloc Vector2[Steps + 1];
        var (tail, head) = (gone * .9f, came);
        for (var i = 0; i <= Steps; i++)
        {
            var t = tail + (head - tail) * i / Steps;
            middle[i] = Vector2.Lerp(Vector2.Lerp(from, bend, t), Vector2.Lerp(bend, to, t), t);
            var way = Vector2.Normalize(Vector2.Lerp(bend - from, to - bend, t));
            var share = (float)i / Steps;
            var swell = share < peak ? MathF.Sin(share / peak * MathF.PI / 2) : MathF.Cos((share - peak) / (1 - peak) * MathF.PI / 2);
            side[i] = new Vector2(-way.Y, way.X) * (swell * width / 2 * (1 - gone * .8f));
        }
        // Hot along one edge, and cooling towards the other.
        Layer(middle, side, -1, 1, Ink.WithAlpha(225), Edge);
        Layer(middle, side, -1, 1, Deep);
        Layer(middle, side, -1, .42f, colour);
        Layer(middle, side, -.94f, -.1f, Light);
        Layer(middle, side, -.86f, -.42f, SKColors.White);
    }

    /// <summary>A solid piece: outlined, coloured, with a bright half.</summary>
    public void Piece(ReadOnlySpan<Vector2> corners, float edge = Edge)
    {
        Fill(corners, Ink.WithAlpha(210), edge);
        Fill(corners, Light);
    }

    public void Fill(ReadOnlySpan<Vector2> corners, SKColor tone, float edge = 0)
    {
        using var builder = new SKPathBuilder();
        for (var i = 0; i < corners.Length; i++)
        {
            if (i == 0) builder.MoveTo(corners[i].X, corners[i].Y);
            else builder.LineTo(corners[i].X, corners[i].Y);
        }
        builder.Close();
        using var path = builder.Detach();
        var paint = pen.Fresh(Faded(tone));
        if (edge > 0) (paint.Style, paint.StrokeWidth, paint.StrokeJoin) = (SKPaintStyle.StrokeAndFill, edge * 2, SKStrokeJoin.Miter);
        pen.Canvas.DrawPath(path, paint);
    }

    /// <summary>Spikes around a place.</summary>
    public void Star(Vector2 at, float radius, int points, float inner, float turn, SKColor tone, float edge = 0)
    {
        Span<Vector2> corners = stackalloc Vector2[points * 2];
        for (var i = 0; i < corners.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / points + turn);
            corners[i] = at + new Vector2(sin, -cos) * (i % 2 == 0 ? radius : radius * inner);
        }
        Fill(corners, tone, edge);
    }

    public void Ring(Vector2 at, Vector2 radius, float width, SKColor tone)
    {
        var paint = pen.Fresh(Faded(tone));
        (paint.Style, paint.StrokeWidth) = (SKPaintStyle.Stroke, width);
        pen.Canvas.DrawOval(at.X, at.Y, radius.X, radius.Y, paint);
    }

    public void Disc(Vector2 at, float radius, SKColor tone) => pen.Canvas.DrawCircle(at.X, at.Y, radius, pen.Fresh(Faded(tone)));

    public void Line(ReadOnlySpan<Vector2> places, float width, SKColor tone)
    {
        using var builder = new SKPathBuilder();
        for (var i = 0; i < places.Length; i++)
        {
            if (i == 0) builder.MoveTo(places[i].X, places[i].Y);
            else builder.LineTo(places[i].X, places[i].Y);
        }
        using var path = builder.Detach();
        var paint = pen.Fresh(Faded(tone));
        (paint.Style, paint.StrokeWidth, paint.StrokeJoin) = (SKPaintStyle.Stroke, width, SKStrokeJoin.Miter);
        pen.Canvas.DrawPath(path, paint);
    }

    /// <summary>The floor cracks, and a ring runs over it.</summary>
    public void Ground()
    {
        var reach = came * (1 + gone * .4f);
        Ring(new(0, Floor), new(8 * reach, 1.6f * reach), .34f * (1 - gone), Light);
        Span<Vector2> crack = stackalloc Vector2[5];
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 9 + Chance(i) * .5f);
            for (var step = 0; step < crack.Length; step++)
            {
                var (way, off) = (step / 4f * (5 + 6 * Chance(i + 20)) * came, (Chance(i * 7 + step) - .5f) * 1.7f * Math.Sign(step));
                crack[step] = new(cos * way - sin * off, Floor + (sin * way + cos * off) * .24f);
            }
            Line(crack, .3f, colour);
            Line(crack, .1f, SKColors.White);
        }
    }

    /// <summary>Where it meets the struck one.</summary>
    public void Impact()
    {
        var radius = 4.6f * came * (1 - gone);
        if (gone > .6f) return;
        Star(default, radius, 9, .34f, .2f, Ink.WithAlpha(200), Edge);
        Star(default, radius, 9, .34f, .2f, colour);
        Star(default, radius * .74f, 9, .36f, .2f, SKColors.White);
    }

    SKColor Faded(SKColor tone) => tone.WithAlpha((byte)(tone.Alpha * (gone < .7f ? 1 : (1 - gone) / .3f)));

    /// <param name="from">one edge, from -1 to 1 across the cut, and then the other</param>
    void Layer(ReadOnlySpan<Vector2> middle, ReadOnlySpan<Vector2> side, float from, float to, SKColor tone, float edge = 0)
    {
        Span<Vector2> outline = stackalloc Vector2[middle.Length * 2];
        for (var i = 0; i < middle.Length; i++)
            (outline[i], outline[^(i + 1)]) = (middle[i] + side[i] * from, middle[i] + side[i] * to);
        Fill(outline, tone, edge);
    }
}
