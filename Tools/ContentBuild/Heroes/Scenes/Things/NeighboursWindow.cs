/*
 * Paints a lit window from back to front: its glow, the frame, the pane, somebody waving between
 * curtains, and a balcony with flowers. Only what is behind the glass is clipped to the pane; the
 * balcony comes after the clip, as it stands in front and is wider. The tone taken from the layer
 * lights the glow, the pane and the handrail alike.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The one window of a block in which somebody waves.</summary>
static class NeighboursWindow
{
    static readonly Shades _skin = Shades.Of(Tone.Hex("FFD8BC")), _hair = Shades.Of(Tone.Hex("A8503A")), _wool = Shades.Of(Tone.Hex("2FA89A")),
        _curtain = Shades.Of(Tone.Hex("F07A74")), _box = Shades.Of(Tone.Hex("C8685A"));

    static readonly SKColor _iron = Tone.Hex("2E2660"), _ink = Tone.Hex("5A2038");

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        var warm = layer.Or(Tone.Hex("FFD47A"));
        c.Layer(SKBlendMode.Screen, () => c.Glow(0, 0, 190, warm.Fade(.6f)));
        using var pane = Geo.Round(Geo.Box(-72, -56, 144, 112), 3);
        // Both strokes are centred on the edge, and the pane then covers their inner halves.
        // Outside it 4.5 of the light tone remain, and 3 of iron round that.
        c.Line(pane, _iron, 15);
        c.Line(pane, Tone.Hex("B4A0DC"), 9);
        c.Fill(pane, Tone.Hex("FFF8D8"), warm);
        c.Inside(pane, () =>
        {
            c.Move(-5, 0, () => Neighbour(c));
            foreach (var side in new[] { -1, 1 })
                for (var fold = 2; fold >= 0; fold--)
                    c.Part($"{side * 76},-60! {side * (56 + fold * 6)},-60! {side * (61 + fold * 5)},0 {side * (64 + fold * 4)},60! {side * 76},60!",
                        _curtain, .2f);
        });
        Balcony(c, warm);
    }

    static void Neighbour(SKCanvas c)
    {
        c.Part($"-20,-40 -10,-50 0,-40 -10,-32", _hair, .3f);
        c.Part($"-33,-6 -32,-26 -10,-37 12,-26 13,-6 6,14 -26,14", _hair, .3f);
        // The neck comes before the face, which hides its upper end: it starts at y 8, and the
        // chin is at 13.
        c.Part($"-16,8! -4,8! -3,28! -17,28!", _skin, 0);
        c.Part($"-46,64! -40,34 -20,23! -10,29 0,23! 18,32 24,64!", _wool, .3f);
        c.Part($"-27,-10 -25,-23 -10,-28 5,-23 7,-10 3,6 -10,13 -23,6", _skin, 0);
        c.Part($"-30,-2! -33,-24 -10,-37 13,-24 10,-2! 5,-15 -4,-23! -14,-15 -26,-13!", _hair, .3f);
        foreach (var x in new[] { -18, -2 })
        {
            c.Stroke($"{x - 4},-3 {x},-7 {x + 4},-3", 2.6f, _ink, .6f, .6f);
            // Each cheek is moved 3 outwards from its eye, to -21 and 1, which are equally far
            // from the middle of the face at -10.
            c.Spot(x + (x < -9 ? -3 : 3), 2, 4, 3, Tone.Hex("FF8A80"), .5f);
        }
        c.Fill("-15,3! -10,4 -5,3! -10,10", Tone.Hex("C8384A"));
        c.Move(40, -2, () =>
        {
            // The whole hand is painted in ink first and then again in skin, 3.4 narrower. So a
            // line of 1.7 runs round the hand as one shape; outlining finger by finger would leave
            // lines across the palm.
            foreach (var (tone, line) in new[] { (_ink, 3.4f), (_skin.Base, 0) })
            {
                foreach (var (turn, length) in new[] { (-62, 15), (-20, 23), (-5, 26), (10, 25), (25, 21) })
                    c.Move(0, -2, () => c.Stroke($"0,0 0,{-length / 2} 0,{-length}", 5.4f + line, tone, .8f, .7f), turn: turn);
                c.Spot(0, -3, 8 + line / 2, 9 + line / 2, tone, 1);
            }
        }, turn: 6);
        // The sleeve follows the hand, as its cuff covers the lower edge of the palm.
        c.Part($"10,32 24,36 33,30! 33,3! 49,3! 50,36 42,52 26,56 12,54", _wool, .3f);
    }

    /// <summary>With flowers, like those of the other flats.</summary>
    static void Balcony(SKCanvas c, SKColor warm)
    {
        for (var x = -62; x <= 62; x += 9)
        {
            c.Spot(x, 41, 8, 7, Tone.Hex("3E9A6A"), .8f);
            // The step of 9 is odd, so x is even and odd by turns and the colours alternate. An
            // even step would give all flowers one colour.
            c.Spot(x + 2, 36, 4.4f, 4.4f, Tone.Hex(x % 2 == 0 ? "FF7A9E" : "FFE070"), .9f);
        }
        c.Part($"-70,44! 70,44! 66,58! -66,58!", _box, .4f);
        for (var x = -80; x <= 80; x += 10) c.Trace($"{x},40! {x},66!", _iron, 2.4f);
        c.Trace($"-84,40! 84,40!", warm, 3.6f);
        // The slab begins at 65 and the bars end at 66, so it hides their feet.
        c.Fill(Geo.Round(new(-88, 65, 88, 76), 1), Tone.Hex("B4A0DC"), Tone.Hex("6A5AA8"));
    }
}
