/*
 * Paints a reception hall: a room with a red back wall and five round faces, then a long desk with
 * a bell and two orchids, and rope barriers in front of it. Boards covers three walls with the
 * same panelling and lights. Desk, bell and orchids share the height 106, and carpet and ropes are
 * placed around x = 0, so these numbers have to move together. Queue and Orchid draw the pieces
 * that occur twice.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Pieces;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Places;

/// <summary>A desk eleven metres wide for a bell of six centimetres. On the wall: the five smiles of the house. Look at the fifth.</summary>
static class Reception
{
    public static void Paint(Stage s)
    {
        var red = Tone.Hex("E5555F");
        void Boards(float w)
        {
            s.Paving(w, 400, 35, 400, Tone.Dusk.Fade(.14f));
            // Starting at 115 with a step of 252 centres the lights on both widths: five on 1240
            // with the middle one at 619, three on 750 with the middle one at 367.
            for (float x = 115; x < w; x += 252) s.Downlight(x, 60, 240, Hue.Warm);
        }
        s.Room(620, 400, 1050, Tone.Hex("F7DDD6"), Tone.Hex("E6DDEB"), Tone.Hex("FFF8F4"),
            back: () =>
            {
                Boards(1240);
                s.Wash(230, 0, 780, 400, red, red.Shade(1.4f));
                s.Shining(() => s.Text("総合受付", 620, 76, 92, Tone.White, 0, red.Edge(), .1f));
                for (var i = 0; i < 5; i++)
                {
                    float x = 360 + i * 130;
                    s.Part(Disc(x, 196, 47), Tone.Hex("FFF6EC"), 3, .2f);
                    s.Line(Disc(x, 196, 40), red.Light(), 3);
                    s.Fill(Oval(x - 24, 202, 7, 5), Tone.Hex("FFB3AE"));
                    s.Fill(Oval(x + 24, 202, 7, 5), Tone.Hex("FFB3AE"));
                    s.Dot(x - 15, 184, 6, Tone.Night);
                    s.Dot(x + 15, 184, 6, Tone.Night);
                    // The first four mouths are one curve. The fifth is a zigzag of five strokes,
                    // 8 wide each, from x - 20 to x + 20, and the brows below slope down towards
                    // the nose. Both tests count on 4 being the last index.
                    s.Stroke(i < 4 ? $"M{x - 22} 206 Q{x} 232 {x + 22} 206" : $"M{x - 20} 213 l8 -5 l8 5 l8 -5 l8 5 l8 -5", Tone.Night, 6);
                    if (i == 4)
                        s.Stroke($"M{x - 24} 168 L{x - 8} 176 M{x + 24} 168 L{x + 8} 176", Tone.Night, 5);
                }
            },
            left: () => Boards(750), right: () => Boards(750),
            ground: () =>
            {
                // 1240 / 77.5 = 16, so whole tiles fit across the floor.
                s.Paving(1240, 750, 77.5f, 77.5f, Tone.White.Fade(.7f), 2, false);
                s.Rect(520, 0, 200, 750, red);
                foreach (var x in new[] { 528f, 708 }) s.Rect(x, 0, 4, 750, Hue.Brass);
            },
            above: () =>
            {
                // The corner radius of 60 is half of 120, which turns each square into a round
                // lamp.
                for (var i = 0; i < 3; i++)
                    s.Lit(() => s.Rect(180 + i * 380, 300, 120, 120, Tone.White, 60));
            });
        s.Block(-560, 0, 720, 1120, 106, 80, Tone.Hex("FFF7F2"), () =>
        {
            s.Rect(0, 0, 1120, 12, Hue.Brass);
            s.Wash(0, 60, 1120, 46, Tone.Hex("F3D3CE"), Tone.Hex("E6B8BC"));
            // Starts at 1 and stops at 7, so the joints divide the front into eight fields of 140
            // and none falls on an end.
            for (var i = 1; i < 8; i++)
                s.Rect(i * 140, 12, 3, 94, Tone.Dusk.Fade(.15f));
        });
        // The desk is 106 high and reaches from z = 720 to 800, so the bell stands on its top, a
        // little before the middle.
        s.Front(0, 106, 752, () =>
        {
            s.Part(Oval(0, -1, 17, 4), Hue.Oak, 1.6f);
            s.Part(Svg("M-14 -3 Q-13 -18 0 -18 Q13 -18 14 -3Z"), Hue.Brass, 1.8f);
            s.Dot(0, -20, 3.4f, Tone.Red);
            s.Panel(34, -24, 60, 24, Tone.Paper, 2, 1.4f, 0);
            s.Text("一回だけ", 64, -12, 13, Tone.Red, 52);
        });
        s.Shine(0, 150, 752, 190, Hue.Warm, .7f);
        s.Spot(s.At(0, 112, 752), 70, Tone.Hex("FFE59A").Fade(.4f));
        // The orchid leans to the right as drawn; mirroring the one at x > 0 makes both lean
        // towards the bell.
        foreach (var x in new[] { -370f, 370 })
            s.Front(x, 106, 750, () => Orchid(s, x > 0));
        foreach (var x in new[] { -124f, 124 }) Queue(s, x, red);
        s.Unsaid(-230, 640, Attr.Red);
    }

    /// <summary>Ropes for a queue that has never formed.</summary>
    static void Queue(Stage s, float x, SKColor color)
    {
        // The rope starts at z = 480 and is 200 long, ending at 680: the two places where the
        // posts stand. It hangs from 58, just below the post tops at 60, and the posts are painted
        // afterwards to cover its ends.
        s.Left(x, 58, 480, () =>
        {
            s.Rope(P(0, 0), P(200, 0), 18, 0, color.Edge(), width: 7);
            s.Rope(P(0, 0), P(200, 0), 18, 0, color, width: 4);
        });
        foreach (var z in new[] { 680f, 480 })
            s.Stand(x, z, 16, () =>
            {
                s.Part(Oval(0, -1, 12, 3), Hue.Brass, 1);
                s.Panel(-2, -60, 4, 60, Hue.Brass, 1, 1);
                s.Part(Disc(0, -63, 5), Hue.Brass, 1);
            });
    }

    static void Orchid(Stage s, bool mirror) => s.Move(0, 0, () =>
    {
        s.Part(Svg("M-18 -30 H18 L13 0 H-13Z"), Tone.Hex("8C78D8"), 1.8f);
        s.Fill(Svg("M0 -30 Q-44 -44 -50 -22 Q-24 -20 0 -30 M0 -30 Q40 -50 52 -26 Q26 -20 0 -30"), Hue.Leaf);
        s.Stroke("M0 -30 Q-8 -110 50 -128", Hue.Leaf.Shade(), 3.4f);
        foreach (var (x, y) in new[] { (-1f, -84f), (10f, -106f), (28f, -122f), (50f, -126f) })
            s.Move(x, y, () =>
            {
                // Five turns of 72 degrees make a full circle. Each petal reaches from -20 to 0
                // and so touches the centre, where the dot then hides the meeting point.
                for (var i = 0; i < 5; i++)
                    s.Move(0, 0, () => s.Part(Oval(0, -10, 7, 10), Tone.Hex("FFC0DA"), 1, 0), turn: i * 72);
                s.Dot(0, 0, 5, Tone.Pink);
            });
    }, mirror: mirror);
}
