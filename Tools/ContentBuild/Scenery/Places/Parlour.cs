/*
 * Paints a small tea room: papered walls with a false window, then a cabinet, two armchairs, a
 * floor lamp, a plant and a table with pot and cups. Paper draws the same wall covering on three
 * walls, and Picture hangs the window over it on the back wall. The furniture follows in the
 * room's own coordinates, where x = 0 is the 390 of the back wall and floor drawings. One plant is
 * only handed over, as the Nearby callback.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Pieces;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Places;

/// <summary>Two levels below the ground there is no view. So somebody has hung up a window.</summary>
static class Parlour
{
    public static void Paint(Stage s)
    {
        var wall = Tone.Hex("FFD3AE");
        // The stripes run down the whole wall; the wash from 236 then covers their lower ends, and
        // the rail at 230 to 238 hides the seam.
        void Paper(float w)
        {
            for (float x = 20; x < w; x += 44)
                s.Rect(x, 0, 14, 320, Tone.White.Fade(.22f));
            s.Wash(0, 236, w, 84, Tone.Hex("D48A66"), Tone.Hex("BC6F58"));
            s.Rect(0, 230, w, 8, Tone.Hex("FFE2C8"));
        }
        s.Room(390, 320, 860, wall, Tone.Hex("DD9A6C"), Tone.Hex("FFEBCF"),
            back: () =>
            {
                Paper(780);
                Picture(s);
                s.Clock(660, 64, 26, 3, 0, Hue.Oak);
                s.Poster(150, 70, 52, 68, Tone.Mint, "茶", "おかわり自由");
            },
            left: () =>
            {
                Paper(560);
                s.Shelf(250, 60, 170, 170, 3, Hue.Oak, (x, f, w, h) => s.Books(x, f, w, h, Tone.Hex("E8846C")));
            },
            right: () =>
            {
                Paper(560);
                s.Downlight(80, 70, 160, Hue.Warm);
            },
            ground: () =>
            {
                s.Paving(780, 560, 26, 120, Hue.Walnut.Fade(.35f), 1);
                // The rug's middle, 390 across and 210 from the back wall, is x = 0 and z = 860 -
                // 210 = 650 in the room, so it lies under the table at 670.
                s.Fill(Oval(390, 210, 270, 150), Tone.Hex("6E7FD0"));
                s.Line(Oval(390, 210, 240, 132), Tone.Hex("FFD98A"), 9);
            },
            light: new(-300, 290, 190, 250, 2, 3));
        s.Block(-372, 0, 560, 64, 70, 130, Hue.Oak, () => s.Panel(8, 10, 48, 50, Hue.Wood, 2, 1), side: () =>
        {
            // i % 2 picks the column and the whole-number i / 2 the row: i = 3 gives 68, 38. That
            // panel ends at 122, 63, inside the side face of 130 by 70.
            for (var i = 0; i < 4; i++) s.Panel(8 + i % 2 * 60, 8 + i / 2 * 30, 54, 25, Hue.Wood, 2, 1);
        });
        // 70 is the height of the cabinet, so the flowers stand on its top.
        s.Front(-338, 70, 620, () => s.Flowers(50, Tone.Pink, Tone.Paper, Tone.Paper));
        s.Shadow(-170, 690, 76, 34);
        s.Shadow(170, 690, 76, 34);
        s.Front(-170, 0, 690, () => s.Move(0, 0, () => s.Armchair(Tone.Hex("4FB89A")), 1.25f));
        s.Front(170, 0, 690, () => s.Move(0, 0, () => s.Armchair(Tone.Hex("F0A04C"), true), 1.25f));
        s.Front(-290, 0, 790, () =>
        {
            s.Panel(-2.5f, -180, 5, 180, Hue.Brass, 1, 1.4f);
            s.Lit(() => s.Part(Svg("M-22 -220 H22 L34 -172 H-34Z"), Tone.Hex("FFE9A8"), 1.8f, .2f));
        });
        s.Shine(-290, 190, 790, 230, Hue.Warm, 1.1f);
        s.Front(300, 0, 780, () => s.Rubber(140, Hue.Leaf, Tone.Hex("8C78D8")));
        s.Shadow(0, 670, 70, 30);
        s.Front(0, 0, 670, () =>
        {
            s.RoundTable(118, 52, Tone.Hex("F4CFA0"));
            s.Move(0, -54, () =>
            {
                // The wide stroke leaves a rim of 1.45 on each side of the narrow one. Handle and
                // spout come before the body, which covers their roots.
                s.Line(Oval(-23, -17, 9, 10), Tone.Hex("5A8CE8").Edge(), 6.5f);
                s.Line(Oval(-23, -17, 9, 10), Tone.Hex("5A8CE8"), 3.6f);
                s.Part(Svg("M18 -14 Q30 -16 32 -30 L37 -31 Q36 -10 18 -5Z"), Tone.Hex("5A8CE8"), 1.6f, 0);
                s.Part(Svg("M-22 -16 C-22 -36 22 -36 22 -16 C22 4 -22 4 -22 -16Z"), Tone.Hex("5A8CE8"), 1.8f);
                s.Part(Svg("M-12 -31 Q0 -38 12 -31Z"), Tone.Hex("5A8CE8").Light(), 1.4f, 0);
                s.Dot(0, -38, 4, Tone.Hex("5A8CE8"));
                s.Steam(36, -36, 28, .75f);
            });
            s.Move(-42, -50, () => s.Cup(Tone.Paper, 1.15f));
            s.Move(44, -50, () => s.Cup(Tone.Paper, 1.15f, false));
        });
        // Nothing is painted here: the callback is only stored, and the plant appears when Nearby
        // is invoked.
        s.Nearby = () => s.Front(-292, -22, 400, () => s.Move(0, 0, () => s.Rubber(96, Tone.Hex("3C8F66"), Hue.Iron), turn: 58));
    }

    /// <summary>Painted sea behind real curtains; the price tag is still on it.</summary>
    static void Picture(Stage s)
    {
        var pane = Round(Box(262, 42, 256, 160), 6);
        s.Lit(() => s.Fill(pane, s.Dark ? Tone.Hex("4B5CC8") : Tone.Hex("7CD0FF"), s.Dark ? Tone.Hex("A98CE8") : Tone.Hex("FFF0C8")));
        // Inside keeps the drawing within the pane; the sea needs it, as it reaches 204 and the
        // pane ends at 202.
        s.Inside(pane, () => s.Lit(() =>
        {
            s.Dot(450, 92, 24, s.Dark ? Tone.Hex("FFF6D0") : Tone.Hex("FFD35C"));
            s.Wash(262, 134, 256, 70, Tone.Hex("3FA4EA"), Tone.Hex("2F78D8"));
            // i * 61 is taken modulo 220, giving 0, 61, 122, 183, 24 and so on, which scatters the
            // glints without chance. The farthest ends at 276 + 207 + 30 = 513, short of the
            // pane's edge at 518.
            for (var i = 0; i < 8; i++)
                s.Rect(276 + i * 61 % 220, 142 + i * 7, 30, 3, Tone.White.Fade(.8f), 2);
            s.Fill(Svg("M330 134 L350 96 L352 134Z M354 134 L354 102 L372 134Z M322 137 H380 L372 146 H330Z"), Tone.White);
        }));
        s.Frame(pane, Tone.Paper, 2, 2, 8);
        // One curtain is drawn and then mirrored around 390, the middle of the pane. The rail
        // comes last to cover both top edges.
        foreach (var side in new[] { -1, 1 })
            s.Move(390, 26, () => s.Part(Svg("M-150 0 H-60 Q-84 90 -132 118 Q-128 150 -118 186 H-156Z"), Tone.Hex("F06F84"), 2, 0), mirror: side > 0);
        s.Panel(226, 18, 328, 10, Hue.Brass, 5, 1.6f);
    }
}
