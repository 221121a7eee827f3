/*
 * Paints a shop with drawers along its sides and a wall of televisions that share one sunset.
 * Paint draws the room, then Wall, then Vines across it, and last the signs and crates. Wall hands
 * Sunset to its sets as their picture, and Sunset chooses between two versions by whether the
 * stage is dark.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Pieces;

namespace Pelso.ContentBuild.Scenery.Places;

/// <summary>Forty old televisions show one single picture, a sunset that none of them could show alone.</summary>
static class Mameden
{
    public static void Paint(Stage s)
    {
        var red = Tone.Hex("E8604F");
        void Drawers(float x, float f, float w, float h)
        {
            for (var i = 0; i * 42 < w - 30; i++)
            {
                // Steps of 3 through eight colours meet each one before repeating. Adding the
                // floor height f lets shelves start on different colours; it must not be negative,
                // or the index would be too.
                s.Panel(x + i * 42, f - h * .8f, 38, h * .8f, Hue.Candy[(i * 3 + (int)f) % 8], 2, 1, .2f);
                s.Rect(x + i * 42 + 10, f - h * .5f, 18, 6, Tone.White);
            }
        }
        s.Room(440, 350, 960, red, Tone.Hex("A87A9C"), Tone.Hex("8C4468"),
            left: () => s.Shelf(20, 60, 620, 290, 6, Hue.Oak, Drawers),
            right: () => s.Shelf(20, 60, 620, 290, 6, Hue.Oak, Drawers),
            ground: () => s.Paving(880, 660, 44, 44, Tone.Dusk.Fade(.25f), staggered: false));
        Wall(s);
        Vines(s);
        s.Front(0, 350, 800, () => s.Board(-150, 8, 300, 56, "まめでん街", Tone.Red));
        s.Front(-322, 320, 640, () => s.Tall(0, 0, 42, "部品なら", Tone.Orange));
        s.Front(280, 320, 640, () => s.Tall(0, 0, 42, "直せます", Hue.Sea));
        foreach (var (x, z, w, n) in new[] { (-300f, 700f, 130f, 0), (300f, 700f, 130f, 1), (-215f, 600f, 110f, 2), (240f, 590f, 120f, 3) })
        {
            s.Shadow(x, z, w * .62f, 30);
            s.Front(x, 0, z, () => s.Crate(w, 62, n % 2 == 0 ? Hue.Wood : Tone.Hex("FFD27A"), new[] { "100円", "ネジ", "たぶん動く", "1山50円" }[n]));
        }
        s.Unsaid(-70, 620, Attr.Red);
    }

    static void Wall(Stage s) => s.Front(-330, 300, 930, () =>
    {
        // widths differ from row to row, the picture behind them is one
        float[][] rows = [[108, 84, 120, 96, 132, 120], [132, 120, 84, 108, 96, 120], [96, 132, 108, 120, 84, 120], [120, 96, 120, 132, 108, 84]];
        for (var j = 0; j < 4; j++)
        {
            float x = 0, y = j * 75;
            int n = j;
            foreach (var w in rows[j])
            {
                // Only one set fits this test: the last in the bottom row, which starts at 576.
                // Its neighbour starts at 468 and just misses it. A null picture stands for a set
                // without the sunset.
                bool off = j == 3 && x is > 470 and < 600;
                // Colours start at index 2 * j % 4, so rows begin with 0, 2, 0, 2 and equal
                // casings don't line up from row to row. Sunset gets no offset for the set, since
                // it counts from the corner of the whole wall.
                s.Television(x + 1, y + 1, w - 3, 73, new[] { Tone.Hex("FFE0B0"), Tone.Hex("8E6BB8"), Tone.Hex("5FC7C0"), Tone.Hex("F58A6A") }[(n++ + j) % 4],
                    off ? null : () => Sunset(s));
                x += w;
            }
        }
    });

    static void Sunset(Stage s)
    {
        if (s.Dark)
        {
            // switched off, but the sun has not gone from them yet
            s.Wash(0, 0, 660, 300, Tone.Night, Tone.Dusk);
            // Four faint discs shrink from radius 150 to 96, so the glow builds up inwards: one
            // layer covers .16, four together about .5.
            for (var i = 0; i < 4; i++) s.Dot(330, 175, 150 - i * 18, Tone.Orange.Fade(.16f));
            s.Dot(330, 175, 88, Tone.Hex("FFC25E"));
            s.Dot(330, 175, 70, Tone.Hex("FFE7A0"));
            return;
        }
        s.Wash(0, 0, 660, 130, Tone.Hex("7A48D0"), Tone.Hex("FF6F9C"));
        // Starts one unit inside the wash above and with its end colour, so no seam shows.
        s.Wash(0, 129, 660, 80, Tone.Hex("FF6F9C"), Tone.Hex("FFB04C"));
        s.Dot(330, 175, 120, Tone.Hex("FFD98A").Fade(.5f));
        s.Dot(330, 175, 96, Tone.Hex("FFF3B8"));
        // Painted after the sun, whose disc reaches down to 271, so the water cuts it off at 205.
        s.Wash(0, 205, 660, 100, Tone.Hex("E0608C"), Tone.Hex("5B3AA8"));
        for (var i = 0; i < 5; i++)
            s.Rect(250 + i * 14 % 40, 212 + i * 18, 170 - i * 20, 6, Tone.Hex("FFE9A8"), 3);
    }

    static void Vines(Stage s)
    {
        // A fixed seed keeps the vines the same from run to run. The numbers are drawn in order,
        // so an extra Next call would change the vines after it.
        var r = new Random(8);
        for (var i = 0; i < 13; i++)
        {
            float x = -60 + i * 118, y = -30, sag = 90 + r.Next(80);
            var color = new[] { Tone.Hex("3E9C7A"), Tone.Hex("58C08A"), Tone.Dusk, Tone.Hex("FF8A5C") }[i % 4];
            // A curve of this kind reaches only half way to its control point, so the lowest point
            // is .85 * sag below y. Vines are 190 wide but start 118 apart, so neighbours overlap.
            s.Stroke($"M{x} {y} Q{x + 70} {y + sag * 1.7f} {x + 190} {y}", color.Edge(), 8);
            s.Stroke($"M{x} {y} Q{x + 70} {y + sag * 1.7f} {x + 190} {y}", color, 5);
            if (i % 2 == 0)
            {
                float l = 60 + r.Next(60);
                s.Stroke($"M{x + 30} {y} v{l}", color, 4);
                s.Move(x + 30, y + l, () =>
                {
                    s.Panel(-8, 0, 16, 18, color.Light(), 3, 1.6f);
                    s.Rect(-5, 18, 3, 9, Hue.Brass);
                    s.Rect(2, 18, 3, 9, Hue.Brass);
                });
            }
        }
    }
}
