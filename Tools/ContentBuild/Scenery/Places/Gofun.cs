/*
 * Paints a small café around a clock with only five numbers. Paint sets up the room with its
 * misted windows, menu and coats, then places three tables, their lamps, cups and plants, and ends
 * with light across the picture. Wall drawings use the wall's own coordinates, furniture uses x,
 * height and z, and the last beams use fixed picture coordinates, so they do not follow when the
 * room changes.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Pieces;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Places;

/// <summary>The clock has five minutes, and then again the same five.</summary>
static class Gofun
{
    public static void Paint(Stage s)
    {
        var wall = Tone.Hex("7CC9A0");
        var wood = Tone.Hex("C98A64");
        void Panels(float w) 
        {
            // The panelling ends at 350, the height of the room, and the rail overlaps its top by
            // 2 so that no gap shows.
            s.Wash(0, 250, w, 100, wood.Light(), wood);
            s.Rect(0, 244, w, 8, wood.Shade());
            s.Tiles(w, 0, 80, 0, wood);
        }
        s.Room(440, 350, 940, wall, Tone.Hex("F3E2C4"), Tone.Hex("F5F0DC"),
            back: () =>
            {
                Panels(880);
                foreach (var x in new[] { 40f, 590 })
                {
                    var pane = Round(Box(x, 60, 250, 176), 10);
                    s.Outside(pane, tower: x < 100 ? 330 : 990);
                    s.Inside(pane, () =>
                    {
                        // The mist thickens downwards and must lie under the finger marks.
                        s.Wash(x, 90, 250, 150, Tone.White.Fade(.1f), Tone.White.Fade(.85f));
                        var finger = Tone.Hex("6FB4E8").Fade(.8f);
                        // Tells the left window (40) from the right (590). The face has fixed
                        // coordinates, with strokes of length 1 for eyes; the writing moves with
                        // x. If the left window is moved, the face has to be moved too.
                        if (x < 100)
                            s.Stroke("M108 176 v1 M140 176 v1 M100 196 Q124 216 148 196", finger, 8);
                        else
                            s.Text("あと5分", x + 124, 196, 40, finger);
                    });
                    s.Frame(pane, wood, 2, 1, 8);
                }
                s.Clock(440, 158, 88, 1, 36, Hue.Brass, 0);
                s.Lit(() =>
                {
                    // Five hours at 72 degrees each, clockwise from the top: i = 0 shows 5 at
                    // (440, 92), i = 1 shows 1 at about (503, 138).
                    for (var i = 0; i < 5; i++)
                        s.Text((i == 0 ? 5 : i).ToString(), 440 + MathF.Sin(i * MathF.Tau / 5) * 66, 158 - MathF.Cos(i * MathF.Tau / 5) * 66, 32,
                            Tone.Hex("2F8F68"));
                });
            },
            left: () =>
            {
                Panels(640);
                s.Panel(300, 70, 190, 140, wood.Shade(), 4, 2);
                s.Rect(312, 82, 166, 116, Tone.Hex("2F5F58"));
                s.Text("本日の五分", 395, 104, 25, Tone.White, 150);
                s.Text("ココア", 395, 138, 23, Tone.Yellow);
                s.Text("おかわり +5分", 395, 172, 21, Tone.HoloPink, 150);
            },
            right: () =>
            {
                Panels(640);
                for (var i = 0; i < 5; i++)
                {
                    s.Panel(120 + i * 66, 96, 10, 16, Hue.Brass, 3, 1.5f);
                    // Each coat hangs centred under its peg: the first peg has its middle at 125,
                    // and the hem runs from 98 to 152. One colour is needed for each round of the
                    // loop.
                    s.Part(Svg($"M{108 + i * 66} 112 h34 l10 100 h-54Z"),
                        new[] { Tone.Hex("5468B8"), Tone.Hex("E8746C"), Tone.Hex("8C78D8"), Tone.Hex("F0B65C"), Tone.Hex("4F7FA8") }[i], 2);
                }
            },
            ground: () => s.Checks(880, 640, 80, Tone.Hex("8FD0AC")));
        s.Front(0, 350, 900, () => s.Board(-132, -6, 264, 46, "喫茶五分だけ", Tone.Green));
        foreach (var x in new[] { -250f, 250 })
        {
            s.Front(x, 350, 740, () => s.Pendant(0, -10, 66, 34, Tone.Hex("F2A65A")));
            s.Shine(x, 262, 740, 150, Hue.Warm);
            s.Shadow(x, 740, 96, 44);
            // First the chair towards the middle of the room, then the outer one. The flag is true
            // for whichever stands at the table's right: -158 at the left table, 342 at the right
            // one.
            s.Front(x - Math.Sign(x) * 92, 0, 760, () => s.Chair(Tone.Hex("E8746C"), x < 0));
            s.Front(x + Math.Sign(x) * 92, 0, 760, () => s.Chair(Tone.Hex("E8746C"), x > 0));
            s.Front(x, 0, 740, () =>
            {
                s.RoundTable(130, 72, Tone.Hex("F7DDB8"));
                s.Move(-24, -74, () => s.Cup(x < 0 ? Tone.Paper : Tone.Hex("FFE08A"), 1.5f));
                // The right table gets a second cup, the left one a flat sheet of paper.
                if (x > 0)
                    s.Move(30, -74, () => s.Cup(Tone.Paper, 1.5f, false));
                else
                    s.Part(Poly(1, P(12, -74), P(50, -74), P(54, -80), P(16, -80)), Tone.Paper, 1.3f);
            });
        }
        s.Shadow(0, 880, 70, 30);
        s.Front(0, 0, 880, () =>
        {
            s.RoundTable(110, 72, Tone.Hex("F7DDB8"));
            s.Move(0, -74, () => s.Cup(Tone.Hex("FF9AA8"), 1.5f));
        });
        s.Front(-400, 0, 800, () => s.Plant(130, Hue.Leaf, Tone.Hex("E8746C")));
        s.Front(400, 0, 800, () => s.Rubber(132, Hue.Leaf, Tone.Hex("5468B8")));
        // Corners go round in order, so the shape does not cross itself. Both beams widen from 260
        // to 360 and lean left: the left one falls from 237-497 to -33-327.
        foreach (var x in new[] { -1f, 1 })
            s.Beam(s.Light.Beam.Fade(.4f), P(667 + x * 300 - 130, 376), P(667 + x * 300 + 130, 376), P(667 + x * 400 + 60, 780), P(667 + x * 400 - 300, 780));
        s.Unsaid(20, 640, Attr.Green);
    }
}
