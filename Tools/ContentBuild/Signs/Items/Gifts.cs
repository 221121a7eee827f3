/*
 * Paints presents on a stage whose grid runs from about -50 to 50, with the middle at 0, 0. The
 * public methods share one signature, stage and colour, so that Shapes.All can hold them as
 * delegates. They paint from back to front, so the order of the calls decides what covers what.
 * Paths are opened with using inside the lambda or method that draws them and live just as long.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Items;

/// <summary>What heroes like to be brought.</summary>
static class Gifts
{
    /// <summary>Waffle in the shape of a fish; this half is the tail's.</summary>
    public static void Taiyaki(Stage s, SKColor color) => s.Move(2, 0, () =>
    {
        using var fish = Svg("M-40 2 C-36 -26 -4 -32 14 -14 C22 -24 34 -30 44 -26 C40 -12 40 8 46 24 C34 24 22 18 16 10 C-2 30 -34 28 -40 2Z");
        s.Part(fish, color, 2.6f, 0);
        s.Inside(fish, () =>
        {
            // The belly runs out to x 50 and y 40, past the fish's own edge; Inside is what keeps
            // it within the outline.
            using var belly = Svg("M-42 8 Q-6 26 20 8 L50 26 V40 H-42Z");
            s.Fill(belly, color.Shade(1.4f));
            s.Stroke("M-8 -18 Q2 -4 -6 14 M4 -16 Q14 -4 6 12 M26 -18 L38 -16 M24 -8 H40 M25 4 L41 8 M-24 -20 Q-14 -4 -22 16", color.Shade(3), 3);
        });
        s.Dot(-29, -5, 4.4f, Tone.Night);
        s.Dot(-30, -6.4f, 1.4f, Tone.White);
        s.Stroke("M-30 -17 Q-20 -25 -8 -25", color.Light(), 4.4f);
    }, 1.06f, -12);

    public static void Cocoa(Stage s, SKColor color) => s.Move(0, 2, () =>
    {
        using var can = Round(Box(-26, -42, 52, 86), 8);
        s.Part(can, color, 2.4f, .26f);
        s.Panel(-22, -47, 44, 8, Hue.Steel.Light(), 4, 2.2f, 0);
        s.Rect(-26, 34, 52, 5, Hue.Brass);
        s.Rect(-26, -37, 52, 5, Hue.Brass);
        using var label = Disc(0, 0, 21);
        s.Part(label, Tone.Hex("FFF1DC"), 1.8f, 0);
        // Cup, handle and steam span about -10 to 17 across and -22 to 5 down; the shift by (-2,
        // 7) brings their middle close to the label's, at 0, 0.
        s.Move(-2, 7, () =>
        {
            using var cup = Svg("M-10 -12 H10 V-2 Q10 5 2 5 H-2 Q-10 5 -10 -2Z");
            s.Part(cup, Tone.Red, 1.6f, .3f);
            s.Stroke("M11 -9 q7 0 6 4 q-1 4 -6 4", Tone.Red, 2.8f);
            s.Stroke("M-4 -16 q-2 -3 0 -6 M4 -16 q-2 -3 0 -6", color, 2.6f);
        });
    }, turn: 8);

    public static void WorkGloves(Stage s, SKColor color)
    {
        // The rear glove goes first, smaller and in another shade, so that the front one overlaps
        // it and the two stay apart to the eye.
        s.Move(14, 4, () => Glove(s, color.Shade(1.2f)), .86f, 20, true);
        s.Move(-12, 2, () => Glove(s, color), .94f, -12);
    }

    static void Glove(Stage s, SKColor color)
    {
        using var hand =
            Svg("M-20 20 V-10 Q-20 -20 -14 -20 Q-9 -20 -9 -12 V-32 Q-9 -39 -4 -39 Q2 -39 2 -32 V-36 Q2 -43 7 -43 Q13 -43 13 -36 V-30 Q13 -36 18 -36 "
                + "Q23 -36 23 -29 V20Z");
        s.Part(hand, color, 2.4f, .2f);
        // These lines carry the gaps between the fingers, at x -9, 2 and 13, down into the palm;
        // they must move along with the outline.
        s.Stroke("M-9 -12 V-2 M2 -32 V-10 M13 -30 V-10", color.Shade(3), 2.4f);
        // The cuff starts at y 18, two above the open end of the hand, and so hides that edge.
        s.Panel(-22, 18, 47, 22, Tone.Blue, 4, 2.4f, .2f);
        s.Rect(-20, 25, 43, 4, Tone.Yellow);
        s.Rect(-20, 32, 43, 3, Tone.White);
    }

    /// <summary>Dried sardines; the bag says whom they are not for.</summary>
    public static void Sardines(Stage s, SKColor color)
    {
        // Four fish fan out: for i = 3 the place is (19, -20) and the turn 16. The bag is drawn
        // after them, so only what stands above its edge stays visible.
        for (var i = 0; i < 4; i++)
            s.Move(-20 + i * 13, -24 + i % 2 * 4, () =>
            {
                using var fish = Svg("M0 -22 C7 -14 7 4 2 14 L7 22 H-7 L-2 14 C-7 4 -7 -14 0 -22Z");
                s.Part(fish, Tone.Hex("C6D2EC"), 2, .3f);
                s.Dot(-1.4f, -13, 2, Tone.Night);
            }, turn: -14 + i * 10);
        using var bag = Svg("M-33 -16 L-27 -11 L-21 -16 L-15 -11 L-9 -16 L-3 -11 L3 -16 L9 -11 L15 -16 L21 -11 L27 -16 L33 -11 L36 42 Q0 48 -36 42Z");
        s.Part(bag, color, 2.4f, .2f);
        using var label = Disc(0, 16, 19);
        s.Part(label, Tone.Paper, 2, 0);
        s.Move(0, 19, () =>
        {
            using var cat = Svg("M-10 -4 L-10 -15 L-4 -10 Q0 -11 4 -10 L10 -15 L10 -4 C11 7 -11 7 -10 -4Z");
            s.Fill(cat, Tone.Dusk);
        });
        // The ring repeats the label's circle but has to come after the cat. The bar's ends, (-13,
        // 29) and (13, 3), lie evenly about the centre (0, 16), a little inside the radius of 19.
        using var no = Disc(0, 16, 19);
        s.Line(no, Tone.Red, 4);
        s.Stroke("M-13 29 L13 3", Tone.Red, 4.4f);
    }
}
