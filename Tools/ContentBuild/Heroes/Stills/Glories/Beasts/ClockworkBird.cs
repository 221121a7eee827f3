/*
 * Paints a brass clockwork bird from back to front: legs, key and tail, then the body, and over it
 * beak, wing and eye. Later shapes hide the roots of earlier ones, so the order of calls is what
 * joins the parts. Coordinates are fixed and up is negative, so the canvas must already be placed
 * and scaled.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A bird of brass that is wound up with a key. It looks to the right, stands on the origin, and is about a hundred units high.</summary>
static class ClockworkBird
{
    static readonly Shades _brass = Shades.Of(Tone.Hex("FFB83E")), _jade = Shades.Of(Tone.Hex("1FA88A")), _steel = Shades.Of(Tone.Hex("D8DCF0"));

    public static void Draw(SKCanvas c)
    {
        foreach (var x in new[] { -6f, 9 }) c.Cord($"{x},-22! {x + 1},0! {x + 10},1!", _brass, 7, 3.4f);
        // the key still turns
        c.Cord($"-26,-52! -46,-62!", _steel, 9, 5);
        foreach (var (x, y) in new[] { (-52f, -74f), (-60, -56) })
        {
            using var loop = Geo.Oval(x, y, 10, 9);
            // The wide dark line goes first; the one of 5 over its 9 leaves a border of 2 on
            // either side.
            c.Line(loop, _steel.Line, 9);
            c.Line(loop, _steel.Base, 5);
        }
        c.Part($"-24,-36! -46,-34 -62,-22! -44,-16 -18,-20!", _jade, .4f);
        using (var body = Curve.Closed($"-30,-34 -28,-54 -10,-66 4,-84 24,-90 40,-78 40,-60 34,-36 14,-18 -14,-18"))
        {
            c.Metal(body, _brass);
            c.Inside(body, () =>
            {
                c.Trace($"-2,-76! 12,-62 36,-56 46,-58!", _brass.Line, 2.4f);
                foreach (var (x, y) in new[] { (2f, -64f), (14, -54), (28, -50) }) c.Spot(x, y, 2.4f, 2.4f, _brass.Line, .8f);
            });
            // Drawn after the seam and rivets, so that the contour lies over them.
            c.Line(body, _brass.Line, 3);
        }
        c.Part($"38,-80! 60,-72! 39,-64!", _jade, .3f);
        c.Part($"-26,-52! -2,-56 14,-44 8,-28! -8,-26 -34,-24! -26,-36!", _jade, .5f);
        foreach (var x in new[] { -18f, -8, 2 }) c.Stroke($"{x + 4},-48 {x},-38 {x - 8},-29", 2.2f, _jade.Line, .5f);
        using var eye = Geo.Disc(25, -76, 7.4f);
        c.Fill(eye, Tone.White);
        c.Line(eye, _brass.Line, 3);
        c.Spot(27, -76, 3.6f, 4, _brass.Line, .85f);
    }
}
