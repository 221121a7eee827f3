/*
 * Paints a supermarket aisle: shelves of tins along the walls, a giant hanging pot, a last lunch
 * box under a beam of light, and two leaning towers of tins. Paint builds the room from local
 * helpers that are shared between its walls, then calls Pot, LunchBox and Tower. These go from the
 * far end towards the viewer, so nearer things cover farther ones.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Pieces;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Places;

/// <summary>Towers of tins lean over the aisle; at its end one last lunch box stands in the light like a jewel.</summary>
static class Onabe
{
    public static void Paint(Stage s)
    {
        void Tins(float x, float floor, float w, float h)
        {
            for (var i = 0; i * 17 < w - 14; i++)
                s.Tin(x + i * 17, floor, 15, h * .8f, Hue.Candy[(int)(x + i / 4) % 4 == 3 ? 4 : (i / 4 + (int)floor / 40) % 8]);
        }
        void Prices(float w, float top, float step)
        {
            for (var j = 0; j < 4; j++)
                for (float x = 30; x < w; x += 92)
                {
                    s.Panel(x, top + j * step, 30, 14, Tone.Red, 1, 1, 0);
                    s.Text("98", x + 15, top + j * step + 7, 13, Tone.White, 26);
                }
        }
        void Wall()
        {
            s.Rect(0, 0, 740, 44, Tone.Red);
            s.Rect(0, 44, 740, 6, Tone.White);
            s.Shelf(0, 84, 740, 236, 4, Tone.Hex("FFF3E4"), Tins);
            // Four rows of tags at 140, 197, 254 and 311 go with the four boards of the shelf,
            // which ends at 320. If its height or number of boards changes, these numbers and the
            // loop in Prices must follow.
            Prices(720, 140, 57);
        }
        s.Room(400, 330, 1040, Tone.Hex("FFE9D2"), Tone.Hex("F3E4F0"), Tone.Hex("FFFDF6"),
            back: () =>
            {
                s.Rect(0, 0, 800, 60, Tone.Red);
                s.Shelf(20, 120, 250, 210, 4, Tone.Hex("FFF3E4"), Tins);
                s.Shelf(530, 120, 250, 210, 4, Tone.Hex("FFF3E4"), Tins);
            },
            left: Wall, right: Wall,
            ground: () => s.Checks(800, 740, 80, Tone.Hex("FFB9B4").Fade(.5f)),
            above: () =>
            {
                // The strips centre on 215 and 585, both 185 from the middle of a ceiling 800
                // wide.
                foreach (var x in new[] { 190f, 560f })
                    s.Lit(() => s.Rect(x, 0, 50, 740, Tone.White));
            });
        Pot(s);
        LunchBox(s);
        foreach (var x in new[] { -238f, 238f })
            Tower(s, x, 690, Math.Sign(x));
        s.Unsaid(-130, 560, Attr.Red);
    }

    static void Pot(Stage s) => s.Front(0, 318, 860, () =>
    {
        // Ropes and handles come before body and rim, which cover their ends.
        s.Rect(-92, -60, 3, 70, Tone.Dusk);
        s.Rect(90, -60, 3, 70, Tone.Dusk);
        s.Part(Svg("M-176 22 h-22 q-14 16 0 30 h22 M176 22 h22 q14 16 0 30 h-22"), Tone.Red.Shade(2), 3, 0);
        s.Part(Svg("M-178 8 H178 L168 76 Q160 98 130 98 H-130 Q-160 98 -168 76Z"), Tone.Red, 2.6f, .16f);
        s.Panel(-188, -2, 376, 16, Tone.Hex("FF8A7A"), 7, 2.4f, .16f);
        s.Text("スーパー大鍋", 0, 55, 50, Tone.White, 310, Tone.Red.Edge(), .2f);
        s.Steam(-70, -8, 40, .75f);
        s.Steam(70, -8, 40, .75f);
    });

    static void LunchBox(Stage s)
    {
        s.Shadow(0, 830, 90, 40);
        s.Block(-62, 0, 800, 124, 78, 70, Tone.Hex("FFF8F0"), () => s.Text("残り1個", 62, 40, 25, Tone.Red));
        var lamp = s.At(0, 320, 835);
        // Only x follows the projected lamp. The heights 242 and 440 are fixed on screen, so
        // moving the box or changing the view means setting them by hand.
        s.Beam(Tone.Hex("FFF3B8").Fade(.85f), P(lamp.X - 24, 242), P(lamp.X + 24, 242), P(lamp.X + 128, 440), P(lamp.X - 128, 440));
        // Height 78 is the top of the block, and z 835 the middle of its depth, 800 to 870.
        s.Front(0, 78, 835, () =>
        {
            s.Panel(-42, -20, 84, 20, Tone.Night, 4, 1.8f);
            s.Panel(-38, -27, 76, 12, Tone.Paper, 4, 1, 0);
            s.Dot(-18, -23, 5, Tone.Red);
            s.Rect(0, -27, 34, 9, Tone.Orange, 3);
            s.Rect(4, -30, 12, 8, Tone.Green, 3);
            s.Move(38, -30, () =>
            {
                using var star = new SKPathBuilder();
                // The radius alternates between 25 and 20 over 24 points, which makes a star of 12
                // blunt spikes; the last argument closes it.
                star.AddPoly([.. Enumerable.Range(0, 24)
                    .Select(i => P(MathF.Sin(i * MathF.Tau / 24) * (i % 2 == 0 ? 25 : 20), MathF.Cos(i * MathF.Tau / 24) * (i % 2 == 0 ? 25 : 20)))], true);
                s.Part(star.Detach(), Tone.Yellow, 1.6f, 0);
                s.Text("半額", 0, 0, 18, Tone.Red, 36);
            }, turn: 12);
        });
    }

    static void Tower(Stage s, float x, float z, int lean)
    {
        s.Shadow(x, z + 20, 76, 30);
        s.Front(x, 0, z, () =>
        {
            for (var row = 0; row < 9; row++)
            {
                // Rows hold 4, 4, then four times 3, and 2 for the top three. Subtracting n / 2f
                // keeps a row centred whatever its count.
                int n = row < 2 ? 4 : row < 6 ? 3 : 2;
                // The shift grows with the square of the row, so the tower bends instead of just
                // slanting. At row 8 it is 8 * 8 * .55 = 35.2 towards the aisle, since lean
                // carries the sign of x; a lean of 0 would stand straight. Odd rows get 3 more to
                // look badly stacked.
                float shift = -lean * row * row * .55f + (row % 2 * 3);
                for (var i = 0; i < n; i++)
                    s.Tin((i - n / 2f) * 32 + shift, -row * 33, 31, 32, row % 3 == 0 ? Tone.Red : row % 3 == 1 ? Tone.Hex("FFC94A") : Tone.Hex("FF8A5C"));
            }
            s.Move(0, -84, () =>
            {
                s.Panel(-34, -16, 68, 34, Tone.Paper, 3, 1.6f, 0);
                s.Text(lean < 0 ? "さわるな" : "ほんとに", 0, 1, 15, Tone.Red, 60);
            }, turn: -6);
        });
    }
}
