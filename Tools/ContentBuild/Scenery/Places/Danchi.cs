/*
 * Paints a stairway between two blocks of flats, with pots, cats and washing lines. Paint sets the
 * ground, the houses and the stairs; the stairs call Step with the place of each tread, and each
 * house has its face filled by Flats, which sets out Balcony in a grid. Step and Hopscotch follow
 * fixed patterns, while Balcony draws lots from the stage's Dice, so its result depends on the
 * order of the draws.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Pieces;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Places;

/// <summary>Stairs between two great houses; the washing hangs over them like flags for a feast that nobody announced.</summary>
static class Danchi
{
    /// <summary>
    /// Foot is the z where the stairs begin; Rise and Run are the height and depth of one step.
    /// </summary>
    const float Foot = 700, Rise = 15, Run = 44;
    /// <summary>
    /// Fifteen steps climb 225 and go back 660, to z 1360. The gate takes its height from this, but
    /// its z of 1380 is written out and must be changed by hand.
    /// </summary>
    const int Steps = 15;

    public static void Paint(Stage s)
    {
        s.Sky(seed: 3, tower: 690, tall: .55f);
        s.Ground(Tone.Hex("D9D3EA"), Tone.Hex("EADFE6"));
        s.Level(-200, 0, Foot, () =>
        {
            s.Paving(400, 400, 40, 30, Tone.Dusk.Fade(.15f), 1);
            Hopscotch(s);
        });
        s.Manhole(100, 440);
        s.Front(-120, 210, 1500, () => s.Tree(300, Tone.Hex("FFB3CC"), 2));
        s.Front(150, 210, 1460, () => s.Tree(250, Hue.Leaf, 7));
        s.House(-900, 280, 700, 1000, 1180, Tone.Hex("FFCB9A"), () => Flats(s, true));
        s.House(200, 280, 700, 1000, 1180, Tone.Hex("FFDFA0"), () => Flats(s, false));
        s.Front(0, Steps * Rise, 1380, () =>
        {
            s.Panel(-150, -84, 10, 84, Tone.Orange);
            s.Panel(140, -84, 10, 84, Tone.Orange);
            s.Board(-172, -132, 344, 60, "坂の上団地", Tone.Orange);
        });
        s.Stairs(-200, Foot, 400, Steps, Rise, Run, Tone.Hex("BDB4DE"), (i, y, z) => Step(s, i, y, z));
        // From the farthest rope, z 1360, to the nearest, 760. The callbacks share the loop's one
        // i, so they must run before it changes. Steps of 3 modulo 8 give eight neighbouring
        // pieces eight different colours: 0, 3, 6, 1, 4, 7, 2, 5.
        for (var i = 3; i >= 0; i--)
            s.Front(0, 386 + i * 44, 760 + i * 200, () => s.Rope(P(-200, 0), P(200, i % 2 * 16 - 8), 16, 6, Tone.Paper, (n, p) =>
                s.Washing(n + i, p, .95f, Hue.Candy[(n * 3 + i) % 8])));
        s.LampPost(176, 690, 210, Hue.Iron);
        for (var i = 0; i < 2; i++)
            s.Stand(-142 - i * 4, 660 - i * 66, 54, () => s.Bicycle(Hue.Candy[i]));
        s.Stand(154, 620, 46, () => s.Flowers(76, Tone.Hex("FF8FB0"), Tone.Paper, Hue.Wood));
        s.Unsaid(60, 620, Attr.Yellow);
    }

    /// <summary>Each household keeps one pot on the stairs.</summary>
    static void Step(Stage s, int i, float y, float z)
    {
        // Sides alternate and kinds go round in threes, so the pattern repeats after six steps.
        // Step 4 has a plant at the right in colour 4.
        s.Front(i % 2 == 0 ? -166 : 160, y, z, () =>
        {
            if (i % 3 == 0) s.Flowers(54, Hue.Candy[i % 8], Tone.Paper, Hue.Brick);
            else if (i % 3 == 1) s.Plant(54, Hue.Leaf, Hue.Candy[i % 8]);
            else s.Rubber(58, Hue.Leaf, Hue.Candy[i % 8]);
        });
        // The cats sit across from the pot: step 3 is odd with its pot at 160, so the cat lies at
        // -100; step 8 is the other way round.
        if (i is 3 or 8) s.Front(i == 3 ? -100 : 78, y, z, () => s.Puss(i == 3 ? Life.Cat.Sleeps : Life.Cat.Sits, i == 3 ? Tone.Orange.Light() : Tone.Paper));
        if (i is 4 or 11) s.Flood(s.At(0, y, z), 240, Hue.Warm.Fade(.4f));
    }

    /// <summary>In chalk, up to the first step.</summary>
    static void Hopscotch(Stage s)
    {
        foreach (var (x, y, n) in new[] { (150f, 290f, 0), (150, 246, 1), (130, 202, 2), (170, 202, 3), (150, 158, 5), (130, 114, 6), (170, 114, 7) })
        {
            s.Fill(Disc(x, y, 18), Hue.Candy[n].Fade(.22f));
            s.Line(Disc(x, y, 18), Hue.Candy[n].Fade(.75f), 2.4f);
        }
    }

    static void Flats(Stage s, bool left)
    {
        s.Rect(0, 952, 1180, 48, Tone.Hex("C9A0A8"));
        for (var j = 0; j < 6; j++)
        {
            s.Rect(0, 170 + j * 150, 1180, 7, Tone.White.Fade(.5f));
            for (var i = 0; i < 6; i++)
            {
                float x = 90 + i * 190, y = 64 + j * 150;
                // Letterboxes take the place of one balcony in the bottom row: first column in the
                // left house, last in the right.
                if (j == 5 && i == (left ? 0 : 5)) s.Letterboxes(x, y + 20, 4, 4);
                else Balcony(s, x, y);
            }
        }
    }

    static void Balcony(Stage s, float x, float y)
    {
        // Lit in two cases of three. An added or dropped draw from Dice changes the draws that
        // follow, in later balconies too.
        s.Pane(x, y, 112, 84, s.Dice.Next(3) > 0, Tone.Paper, () =>
        {
            var cloth = Hue.Any(s.Dice);
            s.Part(Svg($"M{x} {y} h40 q-6 50 -30 84 h-10Z"), cloth, .8f, 0);
            s.Part(Svg($"M{x + 112} {y} h-40 q6 50 30 84 h10Z"), cloth.Shade(), .8f, 0);
        });
        for (var i = 0; i < 11; i++) s.Rect(x - 13 + i * 13.5f, y + 60, 3, 40, Tone.Paper);
        s.Panel(x - 16, y + 56, 144, 5, Tone.Paper, 2, 1, 0);
        s.Panel(x - 18, y + 98, 148, 9, Tone.Hex("FFE9C8"), 2, 1.4f, 0);
        // At most x + 55, so bedding 54 wide ends by x + 109, within the rail that ends at x +
        // 128.
        var at = x + s.Dice.Next(56);
        if (s.Dice.Next(2) == 0) s.Move(at + 28, y + 78, () => s.Flowers(56, Hue.Any(s.Dice), Tone.Paper, Hue.Oak));
        else
        {
            s.Panel(at, y + 52, 54, 42, Hue.Any(s.Dice), 5, 1.4f);
            s.Rect(at, y + 78, 54, 5, Tone.White.Fade(.7f));
        }
    }
}
