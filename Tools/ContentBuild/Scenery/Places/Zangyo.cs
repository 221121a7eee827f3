/*
 * Paints an office block in the evening quiet, with a path leading up to it. Paint lays out the
 * ground and the front, and calls Office for each cell of a grid of nine columns and five rows,
 * counted from the top left. Office decides from column, row and hour whether a light burns, and
 * from the same numbers who or what is in the room. Nothing is random here, so a cell keeps its
 * contents at all hours and only the light changes. Trees, lamps and benches come after the
 * building because they stand before it.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Pieces;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Places;

/// <summary>The notes on the panes say what nobody says aloud. The plants on the third floor are doing very well.</summary>
static class Zangyo
{
    public static void Paint(Stage s)
    {
        s.Sky(seed: 26, tower: 1170, tall: .7f);
        s.Ground(Tone.Hex("BFC6E6"), Tone.Hex("E0E2F2"));
        s.Level(-900, 0, 1500, () => s.Paving(1800, 1180, 60, 60, Tone.Dusk.Fade(.13f), 2, false));
        s.Level(-90, 0, 1080, () =>
        {
            s.Rect(0, 0, 220, 780, Tone.Hex("8FD0BC"));
            s.Paving(220, 780, 55, 30, Tone.White.Fade(.5f));
        });
        const int columns = 9, rows = 5;
        const float step = 104, height = 92;
        // Half the grid and a margin of 20 to the left centre the building: it runs from -488 to
        // 488. Rows are 100 apart and the lowest ends at 514, just above the ground floor that
        // begins at 528.
        s.Block(-columns * step / 2 - 20, 0, 1080, columns * step + 40, 640, 400, Tone.Hex("5B74C4"), () =>
        {
            for (var j = 0; j < rows; j++)
                for (var i = 0; i < columns; i++)
                    Office(s, 26 + i * step, 22 + j * (height + 8), step - 10, height, i, j);
            s.Wash(0, 528, columns * step + 40, 112, Tone.Hex("3E5096"), Tone.Hex("52B0A0"));
            for (var i = 0; i < columns; i++) s.Pane(30 + i * step, 580, step - 18, 56, i is > 2 and < 6, Hue.Steel);
            s.Board(columns * step / 2 - 110, 526, 260, 44, "残業ビル", Tone.Orange);
        });
        // Points at the office with i = 5 and j = 2, the one still lit at night. Its middle is 593
        // from the left wall and 268 below the roof, so x is -488 + 593 = 105 and the height 640 -
        // 268 = 372. Change the grid or that office and this point must be worked out again.
        if (s.Dark)
            s.Spot(s.At(105, 372, 1080), 150, Hue.Warm.Fade(.6f));
        foreach (var x in new[] { -600f, 600 })
            s.Front(x, 0, 960, () => s.Tree(430, Hue.Leaf, 4));
        s.Front(-474, 0, 1000, () =>
        {
            s.Panel(-4, -176, 8, 176, Hue.Iron, 2, 1.8f);
            s.Clock(0, -200, 34, 5, 0, Tone.Orange);
        });
        s.Stand(-250, 960, 56, () => s.Bicycle(Tone.Red));
        s.Stand(250, 960, 76, () =>
        {
            s.Bench(Hue.Wood);
            s.Move(30, -48, () => s.Cup(Tone.Paper, 1.2f));
        });
        // From far to near, so that nearer posts cover farther ones. The two rows stand 20 outside
        // the path, which runs from -90 to 130.
        foreach (var z in new[] { 900f, 700, 540 })
            foreach (var x in new[] { -110f, 150 }) Bollard(s, x, z);
        foreach (var x in new[] { -330f, 360 })
        {
            s.Shadow(x, 800, 90, 30);
            s.Front(x, 0, 800, () =>
            {
                // The bush comes before its box, whose rim then hides the lower leaves.
                s.Move(0, -30, () => s.Bush(150, 50, Tone.Hex("54C98A")));
                s.Panel(-86, -36, 172, 36, Tone.Paper, 4, 2);
            });
        }
        s.Unsaid(70, 660, Attr.Yellow);
    }

    static void Bollard(Stage s, float x, float z)
    {
        s.Stand(x, z, 12, () =>
        {
            s.Panel(-5, -44, 10, 44, Hue.Iron, 3, 1.2f);
            s.Shining(() => s.Rect(-5, -39, 10, 9, Tone.Hex("FFF3C4")));
        });
        s.Pool(x, z, 90, Hue.Warm.Fade(.5f));
    }

    /// <summary>
    /// Since 37 leaves 1 when divided by 9, the tilt climbs evenly from -4 degrees at column 0 to 4
    /// at column 8. Paper colours repeat every three columns.
    /// </summary>
    static void Note(Stage s, float x, float y, char letter, int i) => s.Move(x, y, () =>
    {
        s.Panel(-29, -29, 58, 58, Hue.Candy[new[] { 2, 0, 3 }[i % 3]].Mix(Tone.White, .2f), 1, 1.4f, .14f);
        s.Text(letter.ToString(), 0, 1, 44, Tone.Night);
    }, turn: i * 37 % 9 - 4);

    static void Office(Stage s, float x, float y, float w, float h, int i, int j)
    {
        bool jungle = j == 1 && i > 5, last = i == 5 && j == 2;
        // One character for each of the nine columns, read across the bottom row. With more
        // columns than characters, notes[i] would throw.
        const string notes = "あと五分で帰ります";
        // In the evening five of nine windows in each row are lit, because i * 7 % 9 takes every
        // value from 0 to 8 once. Column 1 of the top row gives 7 and is dark, while the last
        // office gives 45 % 9 = 0 and is lit. Hours other than day and evening leave only that
        // one.
        bool lit = s.Light.Hour switch
        {
            Hour.Day => false,
            Hour.Evening => (i * 7 + j * 5) % 9 < 5 || last,
            _ => last
        };
        void Draw()
        {
            s.Wash(x, y, w, h, lit ? Tone.Hex("FFE9A0") : Tone.Hex("CDEBFF"), lit ? Tone.Hex("FFC46E") : Tone.Hex("8FC6F4"));
            s.Inside(Round(Box(x, y, w, h), 0), () =>
            {
                s.Rect(x + 10, y + 6, w - 20, 5, Tone.White);
                var inside = lit ? Tone.Hex("A8607A") : Tone.Hex("5F8FD0");
                s.Rect(x, y + h - 22, w, 5, inside);
                if ((i + j * 2) % 3 == 0 || last)
                {
                    s.Fill(Svg($"M{x + 22} {y + h - 20} q2 -26 17 -26 q15 0 17 26Z"), inside);
                    s.Dot(x + 39, y + h - 54, 10, inside);
                }
                if ((i + j) % 3 == 1)
                    s.Rect(x + w - 38, y + h - 44, 28, 21, inside, 2);
                // In the jungle rooms the plant is larger than the window and set 34 below its
                // lower edge. The clip around the room cuts it off there.
                if (jungle || (i * 3 + j) % 5 == 0)
                    s.Move(x + w * (jungle ? .5f : .8f), y + h + (jungle ? 34 : 0), () => s.Plant(jungle ? 120 : 66, Hue.Leaf, Tone.Paper));
                if (j == 4)
                    Note(s, x + w / 2, y + h / 2, notes[i], i);
                s.Fill(Poly(0, P(x + w * .6f, y), P(x + w * .8f, y), P(x + w * .4f, y + h), P(x + w * .2f, y + h)), Tone.White.Fade(.2f));
            });
        }
        // The frame is 2 larger on every side and must come before the room, which would otherwise
        // be covered.
        s.Panel(x - 2, y - 2, w + 4, h + 4, Tone.Hex("41569E"), 1, 0, 0);
        if (lit)
            s.Lit(Draw);
        else
            Draw();
    }
}
