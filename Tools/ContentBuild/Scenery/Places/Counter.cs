/*
 * Paints a lost-property counter onto a Stage, from the shelved room at the back to the things
 * that lie on the counter. Paint is the way in; it runs Front, Tickets and Phone inside callbacks,
 * so those three draw in local coordinates which the surrounding Block or Move has set. On the
 * counter's face y runs down from the top edge; for things standing on it, y is 0 at the foot and
 * negative upwards.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Pieces;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Places;

/// <summary>Everything that this city has lost, with a tag on it. The section chief is a voice somewhere behind the shelves.</summary>
static class Counter
{
    /// <summary>Of the ticket machine: quieter than the hands that wave before it.</summary>
    static readonly SKColor Case = Tone.Hex("5E86A8");

    /// <summary>
    /// Places agree by number only: the block is 100 high, so the things on it are put at height
    /// 100, and their z of 700 lies between its 660 and 660 + 70. Whoever moves the block must move
    /// them too.
    /// </summary>
    public static void Paint(Stage s)
    {
        var wall = Tone.Hex("A9D2CC");
        var steel = Tone.Hex("4F8A94");
        // Shared by all calls of Shelf, so lost things and files take turns from one shelf to the
        // next: 0 is lost, 1 filed, 2 lost.
        var board = 0;
        // Between things of all shapes the eye rests on boxes, and heroes stand out before both.
        void Shelf(float x, float y, float w, float h)
        {
            s.Shelf(x, y, w, h, 4, steel, (left, floor, wide, high) =>
            {
                if (board++ % 2 == 0) s.Lost(left, floor, wide, high);
                else s.Filed(left, floor, wide, high);
            });
            // A thin veil of wall colour over the filled shelf sets its things back; it has to
            // come after them.
            s.Rect(x, y, w, h, wall.Fade(.12f));
        }
        void Wall() => Shelf(20, 40, 560, 260);
        s.Room(430, 310, 900, wall, Tone.Hex("D8BE9C"), Tone.Hex("FBF1DC"),
            back: () =>
            {
                Shelf(12, 26, 270, 284);
                // Skips one turn: after four boards the count goes from 4 to 5, and the next shelf
                // begins with files instead of lost things.
                board++;
                Shelf(296, 26, 268, 284);
                board++;
                Shelf(578, 26, 270, 284);
            },
            left: Wall, right: Wall,
            ground: () => s.Checks(860, 600, 86, Tone.Hex("B98F6A").Fade(.5f)),
            above: () => s.Lit(() =>
            {
                s.Rect(170, 260, 200, 40, Tone.White, 6);
                s.Rect(490, 260, 200, 40, Tone.White, 6);
            }),
            light: new(-330, 250, 165, 215, 2, 3));
        s.Flood(s.At(0, 150, 700), 520, Hue.Warm.Fade(.5f));
        s.Block(-400, 0, 660, 800, 100, 70, Tone.Hex("C98650"), () => Front(s));
        s.Front(0, 316, 690, () => s.Move(132, 25, () =>
        {
            // The two straps reach down to y 20, and the board begins at 10, so the board, painted
            // later, hides their ends.
            foreach (var x in new[] { -150f, 150 })
                s.Rect(x, -90, 3, 110, Tone.Dusk);
            s.Board(-206, 10, 412, 66, "落としもの課", Tone.Hex("3B51A8"), 46, Tone.White);
            s.Move(-248, 42, () => s.Shining(() =>
            {
                s.Part(Disc(0, 0, 50), Tone.Paper, 3, 0);
                s.Part(Disc(0, 0, 43), Tone.Orange.Mix(Tone.Dusk, .22f), 2, .2f);
                s.Text("17", -2, 0, 58, Tone.Hex("FFF1DC"), 70, lean: 1);
            }));
            // The badge's own Move has ended here, so its centre (-248, 42) is repeated; change
            // both together. The path is disposed when the callback returns.
            using var number = Disc(-248, 42, 51.5f);
            s.Sign(number);
        }, .56f));
        s.Front(0, 100, 700, () =>
        {
            s.Move(-250, 0, () => Tickets(s));
            s.Move(-12, 0, () => Phone(s), 1.05f);
            s.Move(196, 0, () =>
            {
                s.Panel(-40, -8, 80, 8, Tone.Paper, 1, 1.3f);
                s.Panel(-36, -15, 78, 7, Tone.Hex("FFE08A"), 1, 1.3f);
                s.Panel(-40, -22, 76, 7, Tone.Paper, 1, 1.3f);
                s.Stroke("M-20 -24 L16 -30", Tone.Red, 4);
            });
            s.Move(-186, 0, () => s.Cup(Tone.Hex("8FD0F0"), 1.9f));
        });
        s.Stand(-325, 560, 50, () => s.Crate(76, 46, Hue.Wood, "未整理"));
        s.Stand(332, 570, 30, () => s.Rubber(84, Hue.Leaf, Tone.Paper));
        s.Unsaid(-66, 560, Attr.Blue);
        // Only hands over a callback; nothing of it is painted by this line.
        s.Nearby = () => s.Front(318, 168, 400, () => s.Move(0, 0, () => s.Rubber(96, Tone.Hex("3C8F66"), Hue.Iron), turn: -66));
    }

    /// <summary>Panels in frames, under a board whose edge many sleeves have polished.</summary>
    static void Front(Stage s)
    {
        var (wood, dark) = (Tone.Hex("C98650"), Tone.Hex("7A3F3C"));
        s.Grain(0, 10, 800, 90, dark);
        // Five panels, 156 apart and 148 wide: the last runs from 638 to 786, which leaves 14 at
        // the right as at the left.
        for (var i = 0; i < 5; i++)
        {
            var x = 14 + i * 156;
            s.Rect(x, 24, 148, 58, dark.Fade(.75f), 3);
            // Set in by 3 and 4, so the dark frame shows at the left and the top only and the
            // panel looks sunken.
            s.Wash(x + 3, 28, 145, 54, wood.Mix(dark, .3f), wood.Mix(dark, .08f));
            s.Grain(x + 3, 28, 145, 54, dark);
            s.Rect(x + 2, 81, 147, 2, Tone.Hex("FFD9A0").Fade(.8f));
        }
        s.Rect(0, 90, 800, 10, dark.Mix(Tone.Dusk, .4f));
        s.Wash(0, 11, 800, 20, Tone.Ink.Fade(.5f), Tone.Ink.Fade(0));
        s.Wash(0, 0, 800, 11, Tone.Hex("FFDCA6"), Tone.Hex("E2A468"));
        s.Grain(0, 2, 800, 9, dark);
        // Remainders scatter the worn spots without chance: i = 2 starts at 20 + 178 + 28 = 226
        // and is 34 + 18 = 52 long. The last ends at 794, still on the edge of 800.
        for (var i = 0; i < 9; i++) s.Rect(20 + i * 89 + i * i % 5 * 7, 0, 34 + i * 3 % 4 * 9, 2.5f, Tone.Hex("FFF6DC"), 1);
    }

    static void Tickets(Stage s)
    {
        s.Part(Svg("M-22 0 V-40 Q-22 -66 4 -66 Q26 -66 26 -44 V0Z"), Case, 2);
        s.Dot(2, -42, 12, Case.Shade(2));
        // The slip starts at x 20, inside the case that ends at 26, so it is painted after it.
        s.Part(Poly(1, P(20, -20), P(48, -14), P(46, 4), P(20, -6)), Tone.Paper, 1.2f, 0);
        s.Text("1", 34, -9, 12, Tone.Night);
    }

    /// <summary>The loan phone, whose screen lights up without a sound.</summary>
    static void Phone(Stage s)
    {
        // Drawn outside the Move below, so that the shadow stays flat while the phone leans by 8
        // degrees.
        using var shadow = Oval(6, 0, 30, 5);
        s.Fill(shadow, Tone.Night.Fade(.4f));
        s.Move(0, 0, () =>
        {
            s.Panel(-13, -50, 26, 50, Tone.Night, 5, 2, 0);
            s.Lit(() => s.Wash(-10, -45, 20, 38, Tone.HoloCyan, Tone.Blue));
            s.Lit(() => s.Dot(0, -27, 5, Tone.White));
        }, turn: -8);
    }
}
