/*
 * Paints the ground floor of a house in one of five manners that share a signature, so that Street
 * can keep them in a table and call the chosen one. Coordinates are those of the wall, with y
 * growing downwards from the roof at 0 to the pavement at 620. Within a method the calls run from
 * back to front, since later paint covers earlier. In the fronts with wares the sign's text also
 * goes to Good, which chooses the ware to match it.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Pieces;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Streets;

/// <summary>Ground floors of the houses: left edge, width, sign, colour. Walls are 620 high.</summary>
static class Fronts
{
    /// <summary>Workshop: shutter half up, tools behind it, a life belt on the wall.</summary>
    public static void Yard(Stage s, float x, float w, string name, SKColor color)
    {
        // Street passes w = 272, so the strips cover 288 from x - 8; a step of 17 makes 17 of
        // them, the last starting at x + 264.
        for (float i = x - 8; i < x + w + 8; i += 17)
            s.Rect(i, 366, 6, 254, Tone.Dusk.Fade(.14f));
        s.Panel(x + 8, 440, w * .64f, 180, Tone.Hex("5B4A7A"), 2, 2, 0);
        if (s.LampsOn) s.Lit(() => s.Wash(x + 10, 500, w * .64f - 4, 118, Tone.Hex("FFC873"), Tone.Hex("E8894E")));
        s.Move(x + 52, 620, () => s.Crate(70, 46, Hue.Wood));
        s.Move(x + 128, 620, () => s.Crate(64, 66, color.Light()));
        // Comes after the glow and the crates: the shutter spans 440 to 506 and so covers the
        // upper edge of the glow, which begins at 500.
        s.Panel(x + 8, 440, w * .64f, 66, Hue.Steel, 2, 2, 0);
        for (var i = 1; i < 5; i++)
            s.Rect(x + 8, 440 + i * 13, w * .64f, 3, Hue.Iron.Fade(.6f));
        s.Line(Disc(x + w * .84f, 520, 27), Tone.Red.Edge(), 22);
        s.Line(Disc(x + w * .84f, 520, 27), Tone.Paper, 17);
        // Each red band runs from 18 to 36 off the centre, just over the white ring's 18.5 to
        // 35.5; the turns 45, 135, 225 and 315 set them on the diagonals.
        for (var i = 0; i < 4; i++)
            s.Move(x + w * .84f, 520, () => s.Rect(-7, -36, 14, 18, Tone.Red), turn: i * 90 + 45);
        s.Board(x + 6, 376, w - 12, 46, name, color.Shade(1.4f), 36);
    }

    /// <summary>Open front full of lamps, with bulbs round the sign.</summary>
    public static void Booth(Stage s, float x, float w, string name, SKColor color)
    {
        s.Lit(() => s.Wash(x + 4, 440, w - 8, 180, Tone.Hex("FFE9A0"), Tone.Hex("FFB45C")));
        s.Line(Round(Box(x + 4, 440, w - 8, 180), 2), color.Edge(), 4);
        s.Panel(x + 10, 556, w - 20, 12, Hue.Wood, 1, 1.5f, 0);
        for (var i = 0; i < 5; i++)
        {
            // Steps of three through eight colours do not repeat within five wares: a sign of one
            // character gives 1, 4, 7, 2, 5.
            s.Good(name, x + 34 + i * w / 5.4f, 556, Hue.Candy[(i * 3 + name.Length) % 8], .86f);
            s.Move(x + 34 + i * w / 5.4f, 620, () => s.Crate(48, 34, i % 2 == 0 ? Hue.Wood : color.Light(), "", false));
        }
        for (var i = 0; i < 4; i++)
            s.Lantern(x + 34 + i * w / 4.3f, 470, 17, i % 2 == 0 ? color : Tone.Orange);
        s.Board(x + 8, 366, w - 16, 56, name, color, 42);
        for (var i = 0; i < 12; i++)
            s.Lit(() => s.Dot(x + 12 + i * (w - 24) / 11, 432, 6, i % 2 == 0 ? Tone.Yellow : Tone.White));
    }

    /// <summary>Glass from the ground to the roof, two things on plinths, one word.</summary>
    public static void Showcase(Stage s, float x, float w, string name, SKColor color) => s.Shining(() =>
    {
        // Street has already painted the upper windows of the house; this wash begins at y 4 and
        // covers them.
        s.Wash(x - 8, 4, w + 16, 616, color.Mix(s.Dark ? Tone.Dusk : Tone.White, .72f), s.LampsOn ? color.Mix(Hue.Warm, .6f) : color.Mix(Hue.Sky, .45f));
        s.Inside(Round(Box(x - 8, 4, w + 16, 616), 0), () =>
        {
            // The streaks lean 170 to the left on their way down. The first ends outside the glass
            // at x - 80 and the third begins beyond its right edge, so both need the clip.
            for (var i = 0; i < 3; i++)
                s.Fill(Poly(0, P(x + i * 130 + 90, 0), P(x + i * 130 + 150, 0), P(x + i * 130 - 20, 620), P(x + i * 130 - 80, 620)),
                    Tone.White.Fade(s.Dark ? .14f : .42f));
        });
        s.Rect(x + w / 2 - 3, 4, 6, 616, Tone.White.Fade(.9f));
        s.Rect(x - 8, 346, w + 16, 8, Hue.Brass);
        s.Text(name, x + w / 2, 296, 74, color.Shade(), w * .8f, Tone.White, .12f);
        // Makes plinths 102 and 64 high: top is the y of the upper face, which is also the floor
        // for the ware.
        foreach (var (side, top, k) in new[] { (.26f, 518f, color), (.74f, 556f, color.Mix(Tone.Lilac, .5f)) })
        {
            s.Panel(x + w * side - 42, top, 84, 616 - top, Tone.Paper, 2, 2, .2f);
            s.Rect(x + w * side - 42, top, 84, 6, Hue.Brass);
            s.Good(name, x + w * side, top, k, 2);
        }
    });

    /// <summary>Office entrance with a clock that says what nobody does.</summary>
    public static void Lobby(Stage s, float x, float w, string name, SKColor color)
    {
        s.Shining(() => s.Wash(x - 4, 438, w + 8, 182, s.LampsOn ? Hue.Warm : Tone.Hex("D8F2EA"), s.LampsOn ? Tone.Hex("FFC27A") : Tone.Hex("9ED4CC")));
        for (var i = 0; i < 5; i++)
            s.Rect(x + i * w / 4 - 3, 438, 6, 182, Tone.White);
        s.Move(x + w * .24f, 620, () => s.Rubber(96, Hue.Leaf, Tone.Paper));
        s.Clock(x + w * .72f, 520, 40, 5, 0, color);
        s.Panel(x - 8, 366, w + 16, 64, Tone.Hex("F3F7FA"), 2, 2, .1f);
        s.Text(name, x + w / 2, 398, 44, color.Shade(1.6f), w * .8f);
    }

    /// <summary>Shop window with awning and board; walls are 620 high.</summary>
    public static void Shop(Stage s, float x, float w, string name, SKColor color)
    {
        s.Pane(x + 12, 470, w * .58f, 110, true, Hue.Wood, () =>
        {
            s.Rect(x + 12, 552, w * .58f, 30, Hue.Wood.Light());
            // The middle colour comes from the sign's length, so two characters give Candy[4]; its
            // larger scale sets that ware off from its neighbours.
            for (var i = 0; i < 3; i++)
                s.Good(name, x + 38 + i * 53, 554, new[] { color, Hue.Candy[name.Length * 2 % 8], color.Light() }[i], i == 1 ? 1.12f : .96f);
        });
        s.Panel(x + w * .7f, 462, w * .24f, 158, color.Shade(), 3, 2, .2f);
        s.Rect(x + w * .74f, 480, w * .16f, 60, Hue.Glass);
        // Each stripe is an eighth of the width, 34 for w = 272, and the curve leads back to its
        // left edge as a scallop.
        for (var i = 0; i < 8; i++)
            s.Part(Svg($"M{x + i * w / 8} 424 h{w / 8} v34 q{-w / 16} 16 {-w / 8} 0Z"), i % 2 == 0 ? color : Tone.Paper, 1.3f, 0);
        s.Board(x + 10, 376, w - 20, 44, name, color.Shade(.6f), 34);
    }
}
