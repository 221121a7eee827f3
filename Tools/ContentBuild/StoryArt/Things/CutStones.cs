/*
 * Paints a cut stone facet by facet, with its shape and its cut chosen by the attribute. Green
 * gets the stepped cut of Steps; the others share Brilliant, which differs only in the rim
 * function it is given. Both hand their facets to Body as an action, and Body supplies outline,
 * clip, glow and sparkles. Each facet gets one flat tone: Lit measures how far it faces the light,
 * and Tint turns that into a colour between the dark line and near white.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Stones of the four feelings, each in a cut of its own. All are some 280 high around 0,0, and lit from above on the left.</summary>
static class CutStones
{
    const int Mains = 8;

    /// <summary>
    /// Shares of the way from the middle to the rim: where the corners of the table lie, and where
    /// kites and stars meet.
    /// </summary>
    const float Table = .56f, Star = .77f;

    static readonly SKPoint _light = new(-.6f, -.8f);

    public static void Draw(SKCanvas c, Attr attr)
    {
        var colour = attr.Color();
        c.Layer(SKBlendMode.Screen, () => c.Glow(0, 0, 250, colour.Light().Fade(.75f)));
        // A rim function takes an angle and gives the distance from the middle; whatever is not
        // green, blue or red is a circle of 132.
        if (attr == Attr.Green) Steps(c, colour);
        else Brilliant(c, colour, attr switch { Attr.Blue => Drop, Attr.Red => Leaf, _ => static _ => 132 });
    }

    /// <summary>How far the rim is from the middle.</summary>
    /// <param name="angle">0 is the right, and a quarter is below</param>
    static float Drop(float angle)
    {
        const float round = 110, tip = 186;
        // up is the angle away from straight above. Within side, about 54 degrees, the rim is a
        // straight line that touches the circle: it gives 186 at the tip and 110 at side itself,
        // so it meets the round part without a step.
        var (up, side) = (MathF.Acos(-MathF.Sin(angle)), MathF.Acos(round / tip));
        return up < side ? round / MathF.Cos(side - up) : round;
    }

    /// <summary>Two arcs that meet in a tip above and below.</summary>
    static float Leaf(float angle)
    {
        // Each side is an arc of radius 162.5 whose centre lies 62.5 beyond the middle, which
        // gives 100 to the right and left, and 150 above and below.
        const float high = 150, wide = 100, arc = (high * high + wide * wide) / (2 * wide), aside = arc - wide;
        var (sin, cos) = MathF.SinCos(angle);
        return MathF.Sqrt(arc * arc - aside * aside * sin * sin) - aside * MathF.Abs(cos);
    }

    /// <summary>Kites and stars around a table, through which one sees down to the tip.</summary>
    static void Brilliant(SKCanvas c, SKColor colour, Func<float, float> rim)
    {
        SKPoint At(float step, float share)
        {
            // Step 0 is straight above and the steps go clockwise, eight to a round, so 2 is the
            // right; halves and quarters lie between the mains.
            var angle = step * MathF.Tau / Mains - MathF.PI / 2;
            var (sin, cos) = MathF.SinCos(angle);
            return new SKPoint(cos, sin).Times(rim(angle) * share);
        }

        using var outline = Geo.Poly(2, [.. Enumerable.Range(0, Mains * 4).Select(i => At(i / 4f, 1))]);
        Body(c, outline, colour, () =>
        {
            for (var i = 0; i < Mains; i++)
            {
                foreach (var side in new[] { -.5f, .5f })
                    Facet(c, colour, side * .24f, At(i, Star), At(i, 1.03f), At(i + side / 2, 1.03f), At(i + side, 1.03f));
                Facet(c, colour, .06f, At(i + .5f, Table), At(i, Star), At(i + .5f, 1.03f), At(i + 1, Star));
                Facet(c, colour, .2f, At(i - .5f, Table), At(i, Star), At(i + .5f, Table));
            }
            var tip = new SKPoint(6, 12);
            for (var i = 0; i < Mains * 2; i++)
            {
                // The corners of the table lie on the half steps. On a round stone its edge is
                // nearer between them, by cos 22.5° or .92, hence the .93 on whole steps.
                var (from, to) = (At(i / 2f, i % 2 == 0 ? Table * .93f : Table), At(i / 2f + .5f, i % 2 == 0 ? Table : Table * .93f));
                // what shines in on one side comes out on the other
                Fill(c, Tint(colour, (i % 2 == 0 ? .16f : .56f) - .3f * Lit(from + to)), tip, from, to);
            }
            using var table = Geo.Poly(0, [.. Enumerable.Range(0, Mains).Select(i => At(i + .5f, Table))]);
            Gloss(c, table);
        });
    }

    /// <summary>Long steps along four sides and over the corners.</summary>
    static void Steps(SKCanvas c, SKColor colour)
    {
        SKPoint[] corners = [new(-62, -140), new(62, -140), new(104, -98), new(104, 98), new(62, 140), new(-62, 140), new(-104, 98), new(-104, -98)];
        using var outline = Geo.Poly(2, corners);
        Body(c, outline, colour, () =>
        {
            var rings = new[] { 1.03f, .84f, .68f, .54f };
            for (var ring = 0; ring < 3; ring++)
                for (var i = 0; i < corners.Length; i++)
                {
                    var (from, to) = (corners[i], corners[(i + 1) % corners.Length]);
                    // The rings grow lighter inwards, by -.12, 0 and .12, and each begins where
                    // the one before ended.
                    Facet(c, colour, ring * .12f - .12f, from.Times(rings[ring]), to.Times(rings[ring]),
                        to.Times(rings[ring + 1]), from.Times(rings[ring + 1]));
                }
            SKPoint[] keel = [new(0, -34), new(0, 40)];
            for (var i = 0; i < corners.Length; i++)
            {
                var (from, to) = (corners[i].Times(rings[^1]), corners[(i + 1) % corners.Length].Times(rings[^1]));
                // Each corner looks to the end of the keel on its own half. Only the long right
                // and left sides join both ends and become four-cornered; elsewhere near and next
                // are the same point, which leaves a triangle.
                var (near, next) = (keel[from.Y > 0 ? 1 : 0], keel[to.Y > 0 ? 1 : 0]);
                Fill(c, Tint(colour, (i % 2 == 0 ? .2f : .5f) - .3f * Lit(from + to)), near, from, to, next);
            }
            using var table = Geo.Poly(0, [.. corners.Select(corner => corner.Times(rings[^1]))]);
            Gloss(c, table);
        });
    }

    static void Body(SKCanvas c, SKPath outline, SKColor colour, Action facets)
    {
        // Laid down before the facets, which cover its inner half.
        c.Line(outline, Tint(colour, 0).Mix(Tone.Ink, .5f), 8);
        c.Inside(outline, () =>
        {
            facets();
            c.Layer(SKBlendMode.Screen, () => c.Spot(64, 84, 74, 60, colour.Mix(Tone.White, .4f).Fade(.6f), .1f));
            c.Line(outline, Tone.White.Fade(.5f), 4);
        });
        // Outside the clip, so that the rays may reach past the stone.
        c.Sparkle(-70, -86, 46);
        c.Sparkle(86, 76, 20);
    }

    /// <summary>The table mirrors the window of the room.</summary>
    static void Gloss(SKCanvas c, SKPath table)
    {
        c.Inside(table, () =>
        {
            using var window = Curve.Poly(-100, -90, 4, -90, -50, 60, -150, 60);
            c.Fill(window, Tone.White.Fade(.62f), Tone.White.Fade(.06f));
        });
        c.Line(table, Tone.White.Fade(.75f), 2.4f);
    }

    static void Facet(SKCanvas c, SKColor colour, float more, params SKPoint[] corners)
    {
        // The sum need not be divided, as Lit uses only its direction.
        var middle = corners.Aggregate(static (sum, corner) => sum + corner);
        Fill(c, Tint(colour, .46f + more + .42f * Lit(middle)), corners);
    }

    static void Fill(SKCanvas c, SKColor tone, params SKPoint[] corners)
    {
        using var facet = Geo.Poly(0, corners);
        // A thin line in the same tone closes the seams that smoothed edges would leave between
        // neighbours.
        c.Line(facet, tone, 1);
        c.Fill(facet, tone);
    }

    /// <summary>
    /// Since _light has length 1, this is the cosine between both directions: 1 towards the light,
    /// -.6 for a facet on the right. The point must not be 0,0, which has no direction.
    /// </summary>
    static float Lit(SKPoint outwards) => (outwards.X * _light.X + outwards.Y * _light.Y) / outwards.Length;

    /// <param name="light">0 is the depth of the stone, .5 its own colour and 1 nearly white</param>
    static SKColor Tint(SKColor colour, float light) => light < .5f
        ? colour.Mix(Shades.Of(colour).Line, Math.Clamp(1 - light * 2, 0, 1) * .9f)
        : colour.Mix(Tone.White, Math.Clamp(light * 2 - 1, 0, 1) * .86f);
}
