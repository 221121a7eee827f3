/*
 * Paints two pictures in near-white: Crack, the net of cracks round the struck point, and Piece, a
 * single splinter. Crack first settles the bends of all lines, then draws them, since joins need
 * the points of the neighbouring line.
 */
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Movies;

/// <summary>Cracks in what a blow has met, and what flies out of them, in greys which scenes tint.</summary>
static class BrokenCrystal
{
    public const int Width = 1400, Height = 800;

    /// <summary>Where the blow has met it.</summary>
    static readonly SKPoint _struck = new(Width / 2f, Height / 2f);

    /// <summary>Jagged lines from where it was struck to all sides, which fork, and here and there are joined across.</summary>
    public static void Crack(SKCanvas c)
    {
        const int lines = 15, bends = 7;
        // The fixed seed gives the same cracks on each run. Another call to dice, or a changed
        // order of calls, alters all that follow.
        var dice = new Random(31);
        var ways = Enumerable.Range(0, lines).Select(line =>
        {
            // Each line starts within the first .7 of its own 24 degrees, so no two leave the
            // centre in the same direction.
            var (turn, far) = ((line + .7f * dice.NextSingle()) * MathF.Tau / lines, .72f + .5f * dice.NextSingle());
            return Enumerable.Range(0, bends + 1).Select(bend =>
            {
                // The power crowds the bends near the blow: the first lies at about .07 of the
                // way, not at a seventh.
                var away = far * MathF.Pow((float)bend / bends, 1.35f);
                var (sin, cos) = MathF.SinCos(turn + (bend == 0 ? 0 : .26f * (dice.NextSingle() - .5f)));
                return _struck + new SKPoint(cos * away * Width / 2, sin * away * Width / 2);
            }).ToArray();
        }).ToArray();
        for (var line = 0; line < lines; line++)
            for (var bend = 0; bend < bends; bend++)
            {
                var (from, to) = (ways[line][bend], ways[line][bend + 1]);
                var thick = 15 * MathF.Pow(1 - (float)bend / bends, 1.2f);
                Split(from, to, thick, 15 * MathF.Pow(1 - (bend + 1f) / bends, 1.2f));
                // The last line joins the first through the remainder. The index reaches 5 at
                // most, within the 8 points of a line.
                if (bend is 2 or 4 && dice.Next(3) > 0) Split(to, ways[(line + 1) % lines][bend + dice.Next(2)], thick * .5f, 1);
                if (bend < 2) continue;
                var (way, aside) = (to - from, dice.Next(2) * 2 - 1);
                Split(to, to + new SKPoint(way.X * .7f - aside * way.Y * .6f, way.Y * .7f + aside * way.X * .6f), thick * .5f, 0);
            }
        // before the picture's edge they end by themselves
        c.Wash(SKBlendMode.DstIn, _struck, Height / 2f, SKColors.White, SKColors.White, SKColors.White.Fade(.9f), SKColors.White.Fade(0));

        // thick and thin are full widths, as aside is half a unit long. The two points must
        // differ, because their distance is a divisor.
        void Split(SKPoint from, SKPoint to, float thick, float thin)
        {
            var (way, length) = (to - from, SKPoint.Distance(from, to));
            var aside = new SKPoint(-way.Y / length / 2, way.X / length / 2);
            using var split = Geo.Poly(0, from - aside.Times(thick), from + aside.Times(thick), to + aside.Times(thin), to - aside.Times(thin));
            c.Fill(split, SKColors.White);
        }
    }

    /// <summary>A piece with sharp edges that shine.</summary>
    public static void Piece(SKCanvas c)
    {
        SKPoint top = new(96, 6), right = new(172, 92), low = new(118, 250), left = new(16, 150), ridge = new(88, 108);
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
        // Lights above 1, such as 1.6, are cut to full brightness; unclamped, they would not fit a
        // byte. A light of .74 gives 166, 166, 188.
        var value = Math.Clamp(light, 0, 1);
        return new((byte)(225 * value), (byte)(225 * value), (byte)(255 * value));
    }
}
