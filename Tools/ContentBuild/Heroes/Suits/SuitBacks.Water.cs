/*
 * Paints water round the hero as two pieces hung on the hips, one at depth 4 behind her and one at
 * depth 12 in front. Each turns lines of points and lists of widths into tapering streams, then
 * adds loose drops. The front piece begins near -384,60, where the back one is still running, so
 * the overlap hides the join.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

sealed partial class SuitBacks
{
    /// <summary>Water that rises from the open hand, runs thin behind the hero, comes round broad in front of her and breaks into spray.</summary>
    void Water()
    {
        Mount("water", 4, "hips", new(0, 480), new(0, -120), c =>
        {
            Stream(c, "150,-232 80,-268 -10,-274 -140,-226 -280,-110 -366,50 -380,210 -330,350", 1, 20, 26, 40, 24, 34, 50, 34, 1);
            Spray(c, (184, -200, 9), (160, -296, 7), (70, -322, 10), (-110, -300, 8), (-420, -30, 11), (-446, 40, 6));
        }, .4f);
        Mount("waterFront", 12, "hips", new(0, 480), new(0, 700), c =>
        {
            // it parts before it breaks
            Stream(c, "-60,560 130,610 320,590 460,520 590,500", 2, 30, 22, 14, 1);
            Stream(c, "60,560 220,520 326,440 372,330", 2, 34, 26, 12, 1);
            // Painted after the two arms, it covers their roots at -60,560 and 60,560, so that
            // they grow out of it.
            Stream(c, "-384,60 -392,230 -310,420 -130,556 90,566 290,500 400,442 510,420", 1, 40, 58, 48, 72, 44, 22, 1);
            Spray(c, (566, 404, 11), (590, 446, 7), (620, 500, 9), (470, 460, 6), (-180, 610, 10), (60, 670, 8));
        }, .5f);
    }

    void Stream(SKCanvas c, string way, params float[] widths)
    {
        var band = new Ribbon(Curve.Points(way), Ribbon.Widths(widths));
        // so long a band is smooth only if curves run through its edges, which meet in points
        string Edge(float side) => string.Join(' ', Enumerable.Range(0, 33)
            .Select(i => (At: band.Point((side < 0 ? i : 32 - i) / 32f, side), Tip: i is 0 or 32))
            .Select(edge => FormattableString.Invariant($"{edge.At.X},{edge.At.Y}{(edge.Tip ? "!" : "")}")));
        // One edge runs forwards and the other back, 33 points each, so that joined they go once
        // round the band. The invariant culture matters: a decimal comma would be read as the one
        // between x and y.
        using var water = Curve.Closed($"{Edge(-1)} {Edge(1)}");
        c.Line(water, Glow.Fade(.35f), 14);
        c.Rim(water, Stone.Line, 2);
        c.Fill(water, Tone.White.Mix(Glow, .25f), Tone.White.Mix(Glow, .6f), Tone.White.Mix(Glow, .35f));
        c.Inside(water, () =>
        {
            c.Line(water, Stone.Base.Mix(Tone.HoloCyan, .2f), 15);
            var dark = band.DarkEdge;
            // Shares of the band's half width, on the dark side if positive and opposite if
            // negative. The first reaches .95 + .16 at most, and what passes the edge at 1 is
            // clipped.
            foreach (var (from, to, speed, tone) in new[] { (.4f, .95f, 13f, Stone.Base.Mix(Tone.HoloCyan, .5f).Fade(.6f)),
                (.78f, 1.1f, 8, Stone.Base.Fade(.6f)), (-.5f, -.1f, 19, Tone.White.Fade(.6f)), (-.95f, -.72f, 9, Tone.White.Fade(.9f)) })
            {
                using var current = band.Slice(.03f, .97f, t => dark * (from + .12f * MathF.Sin(t * speed)),
                    t => dark * (to + .16f * MathF.Sin(t * speed + 2)));
                c.Fill(current, tone);
            }
        });
    }

    void Spray(SKCanvas c, params (float X, float Y, float Radius)[] drops)
    {
        foreach (var (x, y, r) in drops)
        {
            using var drop = Geo.Disc(x, y, r);
            Pane(c, drop, Stone.Base, 0);
        }
    }
}
