/*
 * Paints a wall of crystals, the cracks of a blow, the two halves of the broken wall and a loose
 * piece. Paint sets rows of crystals one over the other, and Half calls it again inside a jagged
 * outline, so both halves carry the same crystals as the whole. Each method that needs chance
 * starts its own Random with a fixed seed. The pictures therefore come out alike each time, but
 * one more or one fewer draw, or another order of draws, changes all that follows.
 */
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Movies;

/// <summary>Crystals that stand so close that nobody comes through, in greys which scenes tint; and how they break.</summary>
static class CrystalWall
{
    public const int Width = 1400, Height = 800;

    /// <summary>Where a blow meets the wall, on the picture of its cracks.</summary>
    static readonly SKPoint _struck = new(Width / 2f, Height / 2f);

    /// <summary>From the farthest, whose tips are highest, to those before them.</summary>
    static readonly (int Crystals, float Tip, float Light)[] _rows = [(9, -330, .5f), (8, 10, .68f), (7, 270, .84f), (6, 520, 1)];

    public static void Paint(SKCanvas c)
    {
        var dice = new Random(11);
        c.Clear(Grey(.12f));
        foreach (var (crystals, tip, light) in _rows)
        {
            // The first and last crystal stand on the picture's edges: nine of them are 175 apart,
            // from 0 to 1400. With one crystal in a row this would divide by zero.
            var broad = (float)Width / (crystals - 1);
            // those at the edges first, so that the middle is in front
            foreach (var place in Enumerable.Range(0, crystals).OrderByDescending(place => Math.Abs(place - (crystals - 1) / 2f)))
            {
                // Up to a quarter of the distance to either side.
                var x = (place + .5f * (dice.NextSingle() - .5f)) * broad;
                // Crystals lean away from the middle, by 238 at the edges, give or take 35.
                var lean = (x - Width / 2f) * .34f + 70 * (dice.NextSingle() - .5f);
                // Each is broader than the distance between two, so that neighbours overlap. The
                // light may pass 1 in the nearest row, which Grey cuts off.
                Crystal(c, x, tip + 190 * dice.NextSingle(), broad * (1.1f + .5f * dice.NextSingle()), lean, light * (.8f + .35f * dice.NextSingle()));
            }
        }
    }

    /// <summary>Three long faces and the three of its tip, lit from the upper left, and darker towards the ground.</summary>
    static void Crystal(SKCanvas c, float x, float top, float broad, float lean, float light)
    {
        // Below the lower edge, so that no foot is seen.
        const float ground = Height + 40;
        var (tip, high) = (new SKPoint(x + lean, top), ground - top);
        var (left, front, back, right) = (Side(-.5f, .34f), Side(-.16f, .52f), Side(.24f, .44f), Side(.5f, .3f));
        Face(.62f, left.Foot, left.Shoulder, front.Shoulder, front.Foot);
        Face(.4f, front.Foot, front.Shoulder, back.Shoulder, back.Foot);
        Face(.22f, back.Foot, back.Shoulder, right.Shoulder, right.Foot);
        Face(.95f, left.Shoulder, tip, front.Shoulder);
        Face(.56f, front.Shoulder, tip, back.Shoulder);
        Face(.3f, back.Shoulder, tip, right.Shoulder);
        // Edges come after all faces, which would otherwise cover half of each line.
        Edge(2.6f, .9f, left.Shoulder, tip, front.Shoulder, front.Foot);
        Edge(1.6f, .5f, left.Foot, left.Shoulder, front.Shoulder, back.Shoulder, tip);

        (SKPoint Foot, SKPoint Shoulder) Side(float aside, float below)
        {
            // The shoulder lies on a side that leans like the whole crystal, so it gets only the
            // part of the lean due at its height. With broad 200, below .52 and top -200, it is
            // sunk 166.4 of 1040 and gets 84 % of the lean.
            var sunk = broad * below * 1.6f;
            return (new(x + aside * broad, ground), new(x + aside * broad + lean * (1 - sunk / high), top + sunk));
        }

        void Face(float lit, params SKPoint[] corners)
        {
            using var face = Geo.Poly(0, corners);
            // The shades run over the same heights for each face, not over the face's own, so
            // neighbouring faces keep their contrast all the way down.
            c.Fill(face, new SKPoint(0, top), new SKPoint(0, top + 620), Grey(lit * light), Grey(lit * light * .55f), Grey(lit * light * .3f));
        }

        void Edge(float width, float strength, params SKPoint[] corners)
        {
            using var line = new SKPathBuilder();
            // Left open, or a line would run from the last corner back to the first.
            line.AddPoly(corners, false);
            using var edge = line.Detach();
            using var shine = SKShader.CreateLinearGradient(new(0, top), new(0, top + 480), [SKColors.White.Fade(strength * light), SKColors.White.Fade(0)],
                SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = shine, IsStroke = true, StrokeWidth = width, StrokeJoin = SKStrokeJoin.Round, IsAntialias = true };
            c.DrawPath(edge, paint);
        }
    }

    /// <summary>Jagged lines from where it was struck to all sides, which fork, and here and there are joined across.</summary>
    public static void Crack(SKCanvas c)
    {
        const int lines = 15, bends = 7;
        var dice = new Random(31);
        // The arrays matter: points are read again for the neighbouring line, and a query left
        // lazy would throw the dice anew and tear the cracks apart.
        var ways = Enumerable.Range(0, lines).Select(line =>
        {
            var (turn, far) = ((line + .7f * dice.NextSingle()) * MathF.Tau / lines, .72f + .5f * dice.NextSingle());
            return Enumerable.Range(0, bends + 1).Select(bend =>
            {
                // Pieces grow longer outwards: the first bend is at about 7 % of the way, the last
                // at all of it. Bend 0 gives 0, so all lines start where the wall was struck.
                var away = far * MathF.Pow((float)bend / bends, 1.35f);
                var (sin, cos) = MathF.SinCos(turn + (bend == 0 ? 0 : .26f * (dice.NextSingle() - .5f)));
                return _struck + new SKPoint(cos * away * Width / 2, sin * away * Width / 2);
            }).ToArray();
        }).ToArray();
        for (var line = 0; line < lines; line++)
            for (var bend = 0; bend < bends; bend++)
            {
                var (from, to) = (ways[line][bend], ways[line][bend + 1]);
                // One piece ends as thick as the next begins, 15 at the middle, then about 12.5,
                // and 0 at the last end.
                var thick = 15 * MathF.Pow(1 - (float)bend / bends, 1.2f);
                Split(from, to, thick, 15 * MathF.Pow(1 - (bend + 1f) / bends, 1.2f));
                // Two times out of three. The remainder joins the last line to the first, and bend
                // + 1 is at most 5, within the 8 points of a line.
                if (bend is 2 or 4 && dice.Next(3) > 0) Split(to, ways[(line + 1) % lines][bend + dice.Next(2)], thick * .5f, 1);
                if (bend < 2) continue;
                var (way, aside) = (to - from, dice.Next(2) * 2 - 1);
                // The fork is the last piece turned by about 41 degrees to one side and slightly
                // shortened.
                Split(to, to + new SKPoint(way.X * .7f - aside * way.Y * .6f, way.Y * .7f + aside * way.X * .6f), thick * .5f, 0);
            }
        // before the picture's edge they end by themselves
        c.Wash(SKBlendMode.DstIn, _struck, Height / 2f, SKColors.White, SKColors.White, SKColors.White.Fade(.9f), SKColors.White.Fade(0));

        void Split(SKPoint from, SKPoint to, float thick, float thin)
        {
            var (way, length) = (to - from, SKPoint.Distance(from, to));
            // Half a unit across the way, so thick and thin are full widths. The two ends must not
            // coincide, as their distance divides.
            var aside = new SKPoint(-way.Y / length / 2, way.X / length / 2);
            using var split = Geo.Poly(0, from - aside.Times(thick), from + aside.Times(thick), to + aside.Times(thin), to - aside.Times(thin));
            c.Fill(split, SKColors.White);
        }
    }

    /// <summary>One half of it after a blow from the upper left to the lower right, with a thick edge that shines.</summary>
    public static void Half(SKCanvas c, bool isUpper)
    {
        const float steep = 1.28f;
        const int bends = 9;
        var (dice, side) = (new Random(5), isUpper ? 1 : -1);
        // The same seed gives both halves the same cut, so they fit together. It runs from 40
        // above the picture to 40 below it; inner corners lie 10 to 80 off the straight line, left
        // and right in turn.
        SKPoint[] cut = [.. Enumerable.Range(0, bends + 1).Select(i =>
        {
            var along = i is 0 or bends ? i : i + .7f * (dice.NextSingle() - .5f);
            var (y, off) = (along * (Height + 80) / bends - 40, (i % 2 * 2 - 1) * (10 + 70 * dice.NextSingle()));
            return new SKPoint(Width / 2f + (y - Height / 2f) / steep + off, y);
        })];
        // Points into the half that is painted: right and up for the upper one, left and down for
        // the other.
        var thick = new SKPoint(side * 30, -side * 12);
        using var half = Geo.Poly(0, [.. cut, new(isUpper ? Width + 40 : -40, Height + 40), new(isUpper ? Width + 40 : -40, -40)]);
        c.Inside(half, () =>
        {
            Paint(c);
            for (var i = 1; i < cut.Length; i++)
            {
                using var face = Geo.Poly(0, cut[i - 1], cut[i], cut[i] + thick, cut[i - 1] + thick);
                c.Fill(face, Grey(i % 2 == 0 ? 1.1f : .72f));
            }
        });
        using var line = new SKPathBuilder();
        line.AddPoly(cut, false);
        using var edge = line.Detach();
        // Outside the clipped part, so that the line keeps its full width.
        c.Line(edge, SKColors.White, 7);
    }

    /// <summary>A piece of it, with sharp edges that shine.</summary>
    public static void Piece(SKCanvas c)
    {
        SKPoint top = new(96, 6), right = new(172, 92), low = new(118, 250), left = new(16, 150), ridge = new(88, 108);
        // Light above 1 is cut off, so the two upper faces are evenly bright, as even 1.3 * .86 is
        // above 1; the lower two darken towards the ridge.
        foreach (var (lit, a, b) in new[] { (1.6f, left, top), (1.3f, top, right), (.74f, right, low), (1.05f, low, left) })
        {
            using var face = Geo.Poly(0, ridge, a, b);
            c.Fill(face, a, ridge, Grey(lit), Grey(lit * .86f));
        }
        using var rim = Geo.Poly(0, top, right, low, left);
        c.Line(rim, SKColors.White, 5);
    }

    static SKColor Grey(float light)
    {
        // Without the limit, light above 1 would not fit a byte. Half light gives 112, 112, 127, a
        // grey with a little blue.
        var value = Math.Clamp(light, 0, 1);
        return new((byte)(225 * value), (byte)(225 * value), (byte)(255 * value));
    }
}
