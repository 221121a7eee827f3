/*
 * Draws the flat ornaments round the figures straight onto a canvas, except Panel, which returns a
 * path for its caller to paint. One slope, Slant, is shared by panels and stripes, so that their
 * edges run parallel.
 */
namespace Pelso.ContentBuild.Heroes;

/// The graphic language round the figures: slanted panels, stripes, halftone dots, crystal shards, plates.
static class Deco
{
    public const float Slant = 0.176f;   // tan 10 degrees

    /// A panel whose sides lean by 10 degrees; x and width count at half height.
    public static SKPath Panel(float x, float y, float w, float h)
    {
        float d = h * Slant / 2;
        return Curve.Poly(x + d, y, x + w + d, y, x + w - d, y + h, x - d, y + h);
    }

    public static void Halftone(SKCanvas c, SKRect area, SKColor color, float step, Func<float, float, float> size)
    {
        using var p = new SKPaint { IsAntialias = true, Color = color };
        int row = 0;
        // Rows lie 0.866 of a step apart and odd rows start half a step later, which puts a dot
        // equally far from its six neighbours. step must be above zero, or the loops never end.
        for (float y = area.Top; y < area.Bottom; y += step * 0.866f, row++)
            for (float x = area.Left + (row % 2) * step / 2; x < area.Right; x += step)
            {
                // size gets the place as fractions of the area; an answer of 1 gives a radius of
                // half a step, so that neighbours touch.
                float r = step * 0.5f * size((x - area.Left) / area.Width, (y - area.Top) / area.Height);
                if (r > 0.6f) c.DrawCircle(x, y, r, p);
            }
    }

    public static void Stripes(SKCanvas c, SKRect area, SKColor color, float width, float gap)
    {
        // A stripe reaches one lean further right at its top than at its foot, so the row starts
        // one lean early to fill the upper left corner. Nothing is clipped here: stripes stick out
        // past the area.
        float lean = area.Height * Slant;
        for (float x = area.Left - lean; x < area.Right + lean; x += width + gap)
            Ink.Fill(c, Curve.Poly(x + lean, area.Top, x + lean + width, area.Top, x + width, area.Bottom, x, area.Bottom), color);
    }

    /// A cut crystal with three facets.
    public static void Shard(SKCanvas c, float x, float y, float size, float degrees, SKColor color, float alpha = 1) => Ink.At(c, x, y, () =>
    {
        // The body comes first and the facets lie on it, so with alpha below 1 it shows through
        // them.
        Ink.Fill(c, Curve.Poly(0, -1, 0.42f, -0.25f, 0.12f, 1, -0.36f, 0.1f), Ink.Alpha(color, alpha));
        Ink.Fill(c, Curve.Poly(0, -1, 0.42f, -0.25f, 0.05f, -0.05f), Ink.Alpha(Ink.Mix(color, SKColors.White, 0.55f), alpha));
        Ink.Fill(c, Curve.Poly(0.05f, -0.05f, 0.42f, -0.25f, 0.12f, 1), Ink.Alpha(Ink.Mix(color, Palette.Night, 0.28f), alpha));
    }, size, size, degrees);

    public static void EmblemBadge(SKCanvas c, Team team, float x, float y, float radius)
    {
        Ink.Fill(c, Curve.Oval(x + radius * 0.07f, y + radius * 0.1f, radius * 1.1f, radius * 1.1f), Ink.Alpha(Palette.Ink, 0.35f));
        Ink.Fill(c, Curve.Oval(x, y, radius * 1.1f, radius * 1.1f), Palette.Paper);
        Ink.Fill(c, Curve.Oval(x, y, radius * 0.95f, radius * 0.95f), SKColors.White, Ink.Slanted(x - radius, y - radius, x + radius, y + radius, SKColor.Parse(team.Color), SKColor.Parse(team.Deep)));
        Ink.At(c, x, y, () => BadgePainter.Emblem(c, team.Mark, SKColors.White), radius / 68, radius / 68);
    }
}
