/*
 * Paints the trail of the Pin, for which Draw picks Butterflies: a curved band of light with a
 * dark, dotted rim, sparks beside it and four butterflies on top. Later strokes cover earlier
 * ones, so the order of the calls matters. Butterfly paints round its own origin and leaves place,
 * size and turn to c.Move.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

sealed partial class Flourish
{
    /// <summary>They come from the blade and fly round her on a path of light, each with its wings in another place.</summary>
    void Butterflies(SKCanvas c)
    {
        var wing = new Ribbon(Curve.Points("-4,252 -48,318 -150,322 -262,226 -312,60 -286,-104 -206,-222"), Ribbon.Widths(4, 30, 40, 42, 36, 23, 0));
        DrawnLight.Draw(c, wing, Amber with { Line = Suit.Panel });
        // its edge is that of her wings
        using (var rim = wing.Slice(.06f, 1, _ => -wing.DarkEdge, _ => -.7f * wing.DarkEdge)) c.Fill(rim, Suit.Panel);
        for (var along = .14f; along < .94f; along += .045f)
        {
            // DarkEdge gives the side; its negative keeps the dots opposite the deep one, and .85
            // is halfway across the rim, which spans .7 to 1.
            var at = wing.Point(along, -.85f * wing.DarkEdge);
            c.Spot(at.X, at.Y, 3.4f, 3.4f, Tone.White, .8f);
        }
        Sparks(c, Gold, (-60, 350, 13), (-190, 352, 9), (-226, 210, 11), (-346, 130, 14), (-290, 30, 9), (-340, -70, 10), (-250, -110, 9));
        foreach (var (x, y, turn, size, near, far) in new[] { (-120f, 282f, 190f, 1.15f, 1f, .78f), (-262, 180, 150, 1.25f, 1, .4f),
            (-292, -10, 214, 1, .7f, 1), (-246, -170, 160, .74f, 1, .5f) })
            c.Move(x, y, () => Butterfly(c, near, far), size, turn);
    }

    /// <param name="near">how much of a wing is seen of its width</param>
    void Butterfly(SKCanvas c, float near, float far)
    {
        var brown = Shades.Of(Suit.Panel);
        c.Spot(0, 0, 74, 66, Suit.Glow.Fade(.8f));
        foreach (var (side, wide) in new[] { (-1, far), (1, near) })
        {
            // The scale mirrors and narrows one side: with far at .4 a wing tip at x 62 lands at
            // -24.8. Without the restore, the second side would inherit the mirroring and fall on
            // the first.
            c.Save();
            c.Scale(side * wide, 1);
            foreach (var (outline, veins, spots) in new[]
            {
                ("0,4! 18,8 42,16 38,42 18,42", new[] { "4,8! 24,18 32,36" }, new[] { (33f, 36f) }),
                ("0,6! 10,-24 46,-52 62,-40 54,2 26,14", ["4,2! 30,-18 52,-38", "4,4! 30,-6 50,-8"], [(56, -38), (56, -24), (53, -10)]),
            })
            {
                using var wing = Curve.Closed(outline);
                c.Line(wing, brown.Base, 4);
                c.Fill(wing, Tone.Hex("FF8A1E"), Tone.Hex("FFDE4E"));
                c.Inside(wing, () =>
                {
                    // Clipped to the wing, only the inner half of this stroke shows, a border of
                    // 3.5.
                    c.Line(wing, brown.Base, 7);
                    foreach (var vein in veins)
                        using (var line = Streak(Curve.Points(vein), 1.4f, 1, .4f)) c.Fill(line, brown.Base);
                });
                foreach (var (x, y) in spots) c.Spot(x, y, 3, 3, Tone.White, .8f);
            }
            c.Restore();
        }
        c.Part($"0,-18 4,0 0,32! -4,0", brown, 0);
    }
}
