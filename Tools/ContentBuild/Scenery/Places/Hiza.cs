/*
 * Paints a cat café with climbing shelves, sofas and low tables. Paint holds local helpers: Step
 * hangs a shelf with or without a cat, Sofa sets a row of cushions through Cushion, and Side joins
 * both for the two side walls. Which cat sits where follows from small numbers handed in, not from
 * chance. Helpers for the walls count y downwards from the top of a wall 345 high.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Pieces;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Places;

/// <summary>Every cushion has a gap in the shape of the cat to whom it belongs.</summary>
static class Hiza
{
    public static void Paint(Stage s)
    {
        var wall = Tone.Hex("B6EACB");
        var wood = Tone.Hex("E3A878");
        var window = Disc(430, 176, 108);
        SKColor[] cloth = [Tone.Hex("FF9AA8"), Tone.Hex("FFD06B"), Tone.Hex("9AB4FF"), Tone.Hex("FFB27A"), Tone.Hex("C7A6F4"), Tone.Hex("7FD6C0")];
        void Step(float x, float y, int guest)
        {
            s.Panel(x, y, 76, 10, wood, 4, 1.6f, .2f);
            s.Fill(Poly(0, P(x + 14, y + 10), P(x + 24, y + 10), P(x + 14, y + 26)), wood.Shade(1.5f));
            s.Fill(Poly(0, P(x + 62, y + 10), P(x + 52, y + 10), P(x + 62, y + 26)), wood.Shade(1.5f));
            // A negative guest leaves the shelf empty. Otherwise the number gives pose, coat and
            // side by remainders: 3 gives pose 0, the fourth coat and no turn. The pose is cast
            // from a number, so the order of Life.Cat matters.
            if (guest >= 0)
                s.Move(x + 38, y, () => s.Puss((Life.Cat)(guest % 3),
                    new[] { Tone.Orange.Light(), Tone.Paper, Tone.Dusk.Mix(Tone.Lilac, .3f), Tone.Hex("C9A08C") }[guest % 4], guest % 2 == 0, 1.15f));
        }
        void Sofa(float x, int n, int first)
        {
            s.Panel(x - 8, 300, n * 88 + 16, 45, wood, 4, 2, .1f);
            s.Panel(x - 12, 286, n * 88 + 24, 20, Tone.Hex("5DBB8E"), 8, 2, .1f);
            // Each cushion has 88 of room and stands in its middle. Colours go round in sixes, but
            // the cat comes home only where first + i is exactly 4: the third cushion of a side
            // sofa, where first is 2.
            for (var i = 0; i < n; i++)
                Cushion(s, x + i * 88 + 44, 286, cloth[(first + i) % cloth.Length], first + i == 4);
        }
        void Side()
        {
            // Heights go 210, 158, 106 and back to 210, as i % 3 starts again; the list needs one
            // guest for each shelf.
            for (var i = 0; i < 4; i++)
                Step(150 + i * 112, 210 - i % 3 * 52, new[] { -1, 2, -1, 1 }[i]);
            Sofa(150, 5, 2);
        }
        s.Room(430, 345, 920, wall, Tone.Hex("E8BC98"), Tone.Hex("F4FFF4"),
            back: () =>
            {
                s.Outside(window, tower: 740);
                s.Frame(window, Tone.Paper, 2, 2, 9);
                // Painted after the frame, so that the two cats sit before the window, whose lower
                // edge is at 284.
                s.Move(396, 288, () => s.Puss(Life.Cat.Back, Tone.Orange.Light(), size: 1.3f));
                s.Move(468, 288, () => s.Puss(Life.Cat.Back, Tone.Dusk, true, 1.3f));
                for (var i = 0; i < 3; i++)
                {
                    // Both flights climb towards the window and stop short of it: the left ends at
                    // 284, the window begins at 322.
                    Step(24 + i * 92, 176 - i * 48, new[] { -1, 1, 0 }[i]);
                    Step(760 - i * 92, 176 - i * 48, new[] { 3, -1, 2 }[i]);
                }
                // Numbers 0 to 2 here and 3 to 5 on the next sofa, so the back wall has one cat at
                // home, on the right sofa.
                Sofa(24, 3, 0);
                Sofa(574, 3, 3);
            },
            left: Side, right: Side,
            ground: () =>
            {
                s.Paving(860, 620, 30, 140, Hue.Oak.Fade(.4f), 1);
                s.Fill(Oval(430, 250, 290, 190), Tone.Hex("FFF2DE"));
                s.Line(Oval(430, 250, 262, 168), Tone.Hex("8AD0A8"), 9);
            });
        s.Front(0, 345, 880, () => s.Board(-118, -14, 236, 48, "猫喫茶ひざ", Tone.Green));
        foreach (var x in new[] { -225f, 225 })
        {
            s.Front(x, 345, 700, () => s.Pendant(0, -20, 56, 26, Tone.Hex("FF9AA8")));
            s.Shine(x, 280, 700, 150, Hue.Warm, .8f);
        }
        var sun = s.At(0, 0, 700);
        // The upper edge is fixed in the picture, while the lower one follows the floor point in
        // X, from 70 left of it to 300 right.
        s.Beam(s.Light.Beam, P(590, 400), P(744, 400), P(sun.X + 300, 780), P(sun.X - 70, 780));
        foreach (var x in new[] { -225f, 225 })
        {
            s.Shadow(x, 690, 96, 40);
            s.Front(x, 0, 690, () =>
            {
                s.Panel(-66, -32, 9, 32, wood.Shade(), 2, 1.6f);
                s.Panel(57, -32, 9, 32, wood.Shade(), 2, 1.6f);
                // The top reaches down to -30 and the legs up to -32, so they overlap by 2.
                s.Panel(-82, -42, 164, 12, wood.Light(), 5, 1.8f, .12f);
                // Cup and cat change sides from one table to the other, and must keep apart on a
                // top 164 wide.
                s.Move(x < 0 ? -36 : 40, -43, () => s.Cup(x < 0 ? Tone.Paper : Tone.Hex("FFE08A"), 1.4f));
                s.Move(x < 0 ? 34 : -30, -42, () => s.Puss(x < 0 ? Life.Cat.Sleeps : Life.Cat.Sits, x < 0 ? Tone.Paper : Tone.Hex("C9A08C"), x > 0, 1.25f));
            });
        }
        s.Unsaid(40, 620, Attr.Green);
    }

    /// <summary>Standing cushion, 82 wide; the cat fits exactly.</summary>
    static void Cushion(Stage s, float x, float floor, SKColor color, bool home) => s.Move(x, floor, () =>
    {
        s.Part(Svg("M-38 -4 Q-34 -40 -40 -76 Q0 -70 40 -76 Q34 -40 38 -4 Q0 -9 -38 -4Z"), color, 1.8f, .18f);
        // The hollow is the outline of a cat from behind in a darker tone of the cushion, so it
        // follows when that cat's drawing changes.
        s.Silhouette(color.Shade(2.6f), () => s.Move(0, -10, () => s.Puss(Life.Cat.Back, Tone.Dusk, size: 1.18f)));
        // The cat at home uses the hollow's origin but a smaller size, 1.06 against 1.18, and
        // comes last to lie over it.
        if (home)
            s.Move(0, -10, () => s.Puss(Life.Cat.Sits, Tone.Paper, size: 1.06f));
    });
}
