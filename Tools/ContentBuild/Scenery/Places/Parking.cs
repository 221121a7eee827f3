/*
 * Paints an underground car park: a room with its wall, floor and ceiling drawings, then columns,
 * an exit sign, the car and some cones. The far columns are painted before the car and the near
 * ones after it, so the order of calls follows depth. Stripe and Column are local helpers that
 * keep repeated parts alike, and Car draws the vehicle and then its headlight beams. Walls are
 * drawn from their top left corner with y running down, so 270 is the floor.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Pieces;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Places;

/// <summary>One car, its light on. Even the man on the exit sign has sat down.</summary>
static class Parking
{
    public static void Paint(Stage s)
    {
        var grey = Tone.Hex("AEB8E0");
        // The back wall is 1280 wide, twice the 640 given to Room, and the side walls 1200; w lets
        // one band run around all three.
        void Stripe(float w)
        {
            s.Rect(0, 150, w, 34, Tone.Blue);
            s.Tiles(w, 270, 200, 0, Tone.Dusk.Fade(.16f), 3);
        }
        s.Room(640, 270, 1500, grey, Tone.Hex("8C94C6"), Tone.Hex("98A2D2"),
            back: () =>
            {
                Stripe(1280);
                // Numbers 301 to 308 start at 100 and step by 155, the same step as the yellow
                // floor lines, so each falls near the middle of its bay. Change both together.
                for (var i = 0; i < 8; i++) s.Text($"{301 + i}", 100 + i * 155, 167, 28, Tone.White);
                s.Panel(902, 96, 96, 174, Hue.Iron, 2, 2);
                s.Pane(926, 116, 48, 44, true, Hue.Steel);
                s.Board(250, 196, 64, 56, "消火", Tone.Red, 24);
            },
            left: () => Stripe(1200), right: () => Stripe(1200),
            ground: () =>
            {
                s.Paving(1280, 1200, 160, 120, Tone.Dusk.Fade(.14f), 2, false);
                s.Rect(380, 640, 70, 560, Tone.Green.Fade(.45f));
                foreach (var x in new[] { 376f, 450, 830 }) s.Rect(x, 640, 6, 560, Tone.White.Fade(.8f));
                // Nine lines enclose eight bays. The last covers 1260 to 1270, just where the
                // cross line ends, at 20 + 1250.
                for (var i = 0; i < 9; i++)
                    s.Rect(20 + i * 155, 120, 10, 480, Tone.Yellow);
                s.Rect(20, 110, 1250, 10, Tone.Yellow);
                s.Move(640, 860,
                    () => s.Fill(Poly(0, P(-26, 90), P(-26, -20), P(-70, -20), P(0, -110), P(70, -20), P(26, -20), P(26, 90)), Tone.White.Fade(.8f)));
            },
            above: () =>
            {
                for (var i = 0; i < 4; i++)
                {
                    s.Rect(0, 120 + i * 330, 1280, 60, Tone.Hex("808AC0"));
                    s.Lit(() =>
                    {
                        s.Rect(240, 20 + i * 330, 260, 22, Tone.White, 8);
                        s.Rect(780, 20 + i * 330, 260, 22, Tone.White, 8);
                    });
                }
                s.Rect(560, 0, 22, 1200, Tone.Hex("B06A9C"));
                s.Rect(604, 0, 14, 1200, Tone.Hex("6A86CC"));
            });
        // x is the middle of the column and z its front face; 270 is the full height of the room.
        void Column(float x, float z) => s.Block(x - 36, 0, z, 72, 270, 72, Tone.Hex("C4CCEC"), () =>
        {
            s.Rect(0, 30, 72, 110, Tone.Blue);
            s.Text("B3", 36, 84, 54, Tone.White, 66);
            // Each band is 9 thick and the step is 18, so bare column shows between them. The
            // lowest corner is 215 + 3 * 18 = 269, still within the 270.
            for (var i = 0; i < 4; i++)
                s.Fill(Poly(0, P(0, 206 + i * 18), P(72, 190 + i * 18), P(72, 199 + i * 18), P(0, 215 + i * 18)), i % 2 == 0 ? Tone.Yellow : Tone.Night);
        });
        // The middle of the first block is -580 + 42 = -538. The first bay's middle, about 102 on
        // the floor drawing, is the same place once 640 is taken off.
        for (var i = 0; i < 8; i++) s.Block(-580 + i * 155, 0, 1330, 84, 10, 14, Tone.Yellow);
        foreach (var x in new[] { -270f, 270 })
            foreach (var z in new[] { 1140f, 810, 500 }) s.Pool(x, z, 200, Hue.Cold.Fade(.3f));
        Column(-430, 1180);
        Column(430, 1180);
        s.Front(0, 262, 1100, () =>
        {
            s.Rect(-2, -10, 4, 20, Tone.Dusk);
            s.Lit(() =>
            {
                s.Panel(-96, 8, 192, 62, Tone.Green, 5, 2.4f, 0);
                s.Panel(-90, 14, 66, 50, Tone.Paper, 3, 0, 0);
                s.Dot(-66, 25, 7, Tone.Green);
                s.Stroke("M-67 36 L-66 49 L-48 49 L-46 61 M-66 41 L-52 45", Tone.Green, 7);
                s.Stroke("M-78 56 H-56 M-76 42 V62", Tone.Green, 3.4f);
                s.Text("出口", 36, 40, 42, Tone.White);
            });
        });
        Car(s, -70, 900);
        foreach (var (x, z) in new[] { (170f, 980f), (270, 960), (-300, 600) }) s.Stand(x, z, 22, s.Cone);
        Column(-410, 690);
        Column(410, 690);
        // The board hangs 4 in front of the column face, between heights 96 and 126: below the
        // blue field, which ends at 130, and above the slanted bands, which begin at 80.
        s.Front(410, 0, 686, () => s.Board(-34, -126, 68, 30, "駐車場", Tone.Blue));
        s.Front(-410, 0, 686, () => s.Board(-34, -126, 68, 30, "駐車場", Tone.Blue));
        s.Unsaid(190, 720, Attr.Blue);
    }

    /// <summary>
    /// Painted from back to front: wheels, cabin, lit glass, driver, then the lower body. Its top
    /// edge at -82 hides the cut-off bottom of cabin and driver, and its lower edge hides the tops
    /// of the wheels.
    /// </summary>
    static void Car(Stage s, float x, float z)
    {
        s.Shadow(x, z + 30, 128, 60, .4f);
        var paint = Tone.Hex("3F7BE8");
        s.Front(x, 0, z, () =>
        {
            s.Panel(-84, -26, 30, 26, Tone.Night, 6, 2);
            s.Panel(54, -26, 30, 26, Tone.Night, 6, 2);
            s.Part(Svg("M-72 -78 L-58 -128 Q-54 -140 -40 -140 H40 Q54 -140 58 -128 L72 -78Z"), paint, 2.4f, .2f);
            s.Lit(() => s.Fill(Svg("M-60 -80 L-48 -124 Q-46 -130 -38 -130 H38 Q46 -130 48 -124 L60 -80Z"), Tone.Hex("FFF0B0"), Tone.Hex("FFC873")));
            s.Lit(() =>
            {
                // somebody sits there, both hands on the wheel, the engine off
                s.Fill(Svg("M8 -80 Q10 -98 24 -98 Q38 -98 40 -80Z"), Tone.Hex("7C5C98"));
                s.Dot(24, -108, 10, Tone.Hex("7C5C98"));
                s.Line(Oval(24, -84, 15, 8), Tone.Night, 3);
                s.Panel(-40, -100, 26, 20, Tone.Hex("E89A5C"), 6, 0, 0);
            });
            s.Part(Svg("M-90 -62 Q-90 -82 -70 -82 H70 Q90 -82 90 -62 V-24 Q90 -16 82 -16 H-82 Q-90 -16 -90 -24Z"), paint, 2.4f, .2f);
            s.Rect(-80, -78, 160, 5, paint.Light(), 2);
            s.Panel(-42, -56, 84, 16, Tone.Night, 6, 0, 0);
            s.Panel(-26, -36, 52, 15, Tone.Paper, 2, 1.3f, 0);
            s.Text("17-30", 0, -28, 14, Tone.Green.Shade(2), 46);
            s.Lit(() =>
            {
                s.Part(Oval(-66, -56, 16, 12), Tone.Hex("FFF8D0"), 2, 0);
                s.Part(Oval(66, -56, 16, 12), Tone.Hex("FFF8D0"), 2, 0);
            });
        });
        foreach (var side in new[] { -66f, 66 })
        {
            // At turns a place in the room into a point on the picture, with height counted
            // upwards, so 56 here matches the lamps drawn at -56 above.
            var p = s.At(x + side, 56, z);
            // The corners go around the outline, so the sides don't cross. The beam widens from 24
            // to 260 and leans outwards: for side = -66 its far middle is 105.6 left of the lamp.
            s.Beam(Tone.Hex("FFF3B8").Fade(.7f), P(p.X - 12, p.Y), P(p.X + 12, p.Y), P(p.X + side * 1.6f + 130, 770), P(p.X + side * 1.6f - 130, 770));
            s.Spot(p, 60, Tone.Hex("FFF3B8").Fade(.6f));
        }
    }
}
