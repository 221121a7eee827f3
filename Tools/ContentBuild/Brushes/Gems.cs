/*
 * Paints cut stones, crystals and flashes from flat polygons. Gem takes the outline of its
 * attribute from Cuts, which Rim brings to place and size, and passes it to Facets, as Diamond
 * does with an outline of its own. Facets can be called with any other rim too, whose points have
 * to follow each other around the stone. Crystal and Sparkle stand apart and have no rim.
 */
namespace Pelso.ContentBuild.Brushes;

using static Geo;

/// <summary>Everything cut from crystal.</summary>
static class Gems
{
    /// <summary>Each colour has its own outline, so that colour is never the only sign.</summary>
    static readonly Dictionary<Attr, SKPoint[]> Cuts = new()
    {
        [Attr.Red] = [P(0, -1), P(.62f, -.1f), P(.42f, .72f), P(0, 1), P(-.42f, .72f), P(-.62f, -.1f)],
        [Attr.Blue] = [P(0, -1), P(.87f, -.5f), P(.87f, .5f), P(0, 1), P(-.87f, .5f), P(-.87f, -.5f)],
        [Attr.Yellow] = [P(0, -1), P(.3f, -.3f), P(1, 0), P(.3f, .3f), P(0, 1), P(-.3f, .3f), P(-1, 0), P(-.3f, -.3f)],
        [Attr.Green] = [P(-.55f, -.85f), P(.55f, -.85f), P(.95f, -.15f), P(0, 1), P(-.95f, -.15f)],
    };

    /// <summary>
    /// Cuts are drawn around 0 with a radius of about 1 and y pointing down, so P(0, -1) with r 25
    /// lies 25 above the middle.
    /// </summary>
    public static SKPoint[] Rim(Attr a, float x, float y, float r) => [.. Cuts[a].Select(p => P(x + p.X * r, y + p.Y * r))];

    /// <summary>
    /// Line and white rim grow with the stone, but the line doesn't go below 1.6, which holds for a
    /// radius under 16. With r 25 they are 2.5 and 8.5.
    /// </summary>
    public static void Gem(this SKCanvas c, Attr a, float x, float y, float r, bool sticker = true) =>
        c.Facets(Rim(a, x, y, r), a.Color(), .46f, Math.Max(1.6f, r * .1f), sticker ? r * .34f : 0);

    /// <summary>Facets between the rim and an inner table; light comes from the upper left.</summary>
    public static void Facets(this SKCanvas c, SKPoint[] rim, SKColor color, float table, float line, float sticker = 0)
    {
        // The mean of the corners, so an empty rim throws. The inner table is the rim drawn
        // towards this point, to .46 of its size for a gem.
        var mid = P(rim.Average(p => p.X), rim.Average(p => p.Y));
        var inner = rim.Select(p => P(mid.X + (p.X - mid.X) * table, mid.Y + (p.Y - mid.Y) * table)).ToArray();
        using var outline = Poly(line * .6f, rim);
        if (sticker > 0) c.Line(outline, Tone.White, sticker + line * 2);
        // Twice the line, because the facets cover the half that lies inside.
        c.Line(outline, color.Edge(), line * 2);
        for (var i = 0; i < rim.Length; i++)
        {
            var j = (i + 1) % rim.Length;
            var n = P((rim[i].X + rim[j].X) / 2 - mid.X, (rim[i].Y + rim[j].Y) / 2 - mid.Y);
            // How far the facet faces the light, from about -1 to 1: the cosine between its
            // direction and (-.6, -.8), which has length 1. One facing straight up gets .8 and is
            // mixed with .48 of white; one facing down gets -.8 and is shaded by 1.52. The .001
            // keeps a facet without direction from dividing by zero.
            var lit = (-n.X * .6f - n.Y * .8f) / (MathF.Sqrt(n.X * n.X + n.Y * n.Y) + .001f);
            using var f = Poly(0, rim[i], rim[j], inner[j], inner[i]);
            var tone = lit > 0 ? color.Mix(Tone.White, lit * .6f) : color.Shade(-lit * 1.9f);
            c.Fill(f, tone);
            // A thin line in the facet's own tone closes the seams that smoothed edges leave
            // between neighbours.
            c.Line(f, tone, .6f);
        }
        using var top = Poly(0, inner);
        c.Fill(top, color.Mix(Tone.White, .5f), color);
    }

    /// <summary>A crystal that stands or floats in the scenery: four long faces.</summary>
    public static void Crystal(this SKCanvas c, float x, float y, float w, float h, SKColor color, float lean = 0, float alpha = 1)
    {
        var s = Shard(x, y, w, h, lean);
        // All four faces meet in this point, and the outer two also in the foot, so moving either
        // keeps the crystal closed. Lean shifts the ridge by .72 of itself.
        var ridge = P(x + w * .08f + lean * .72f, y - h * .66f);
        var foot = P(x + w * .06f, y);
        Face(color.Mix(Tone.White, .45f), s[0], s[1], ridge, foot);
        Face(color.Mix(Tone.White, .75f), s[1], s[2], ridge);
        Face(color, s[2], s[3], ridge);
        Face(color.Shade(), ridge, s[3], s[4], foot);

        void Face(SKColor k, params SKPoint[] points)
        {
            using var f = Poly(0, points);
            // Faded face by face; as they meet at their edges, a translucent crystal shows no
            // doubled parts.
            c.Fill(f, k.Fade(alpha));
        }
    }

    /// <summary>Four-pointed flash of light.</summary>
    public static void Sparkle(this SKCanvas c, float x, float y, float r)
    {
        // Half the width of the waist between the points: with r 10 it is 1.6, while the points
        // reach 10 up and down but only 7 to the sides.
        var t = r * .16f;
        using var star = Poly(0, P(x, y - r), P(x + t, y - t), P(x + r * .7f, y), P(x + t, y + t), P(x, y + r), P(x - t, y + t),
            P(x - r * .7f, y), P(x - t, y - t));
        c.Glow(x, y, r * 1.5f, Tone.White.Fade(.6f));
        c.Fill(star, Tone.White);
    }

    /// <summary>The paid currency: a thank-you said aloud, clear as glass.</summary>
    public static void Diamond(this SKCanvas c, float x, float y, float r) => c.Facets(
        [P(x - r * .55f, y - r * .8f), P(x + r * .55f, y - r * .8f), P(x + r, y - r * .2f), P(x, y + r * .95f), P(x - r, y - r * .2f)],
        Tone.HoloCyan.Mix(Tone.Blue, .25f), .5f, r * .09f, r * .25f);
}
