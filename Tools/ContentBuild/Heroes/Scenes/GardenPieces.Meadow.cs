/*
 * Paints grass seen from above, a lawn that recedes, loose daisies, and tall blades in the
 * foreground. Meadow and Blades stroke blade after blade themselves, Lawn leaves its grass to
 * Leafage, and Daisy and Clover are small stamps drawn round 0 that the others place, size and
 * turn through Move. Each scene method starts its own Random with a fixed seed, so its picture
 * repeats from run to run; one roll more or less changes whatever is rolled after it.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;

namespace Pelso.ContentBuild.Heroes;

static partial class GardenPieces
{
    /// <summary>Grass and clover from above.</summary>
    static void Meadow(SKCanvas c, SceneLayer layer)
    {
        var (green, dice) = (layer.Or(Tone.Hex("6CC46A")), new Random(7));
        c.Fill(Geo.Round(new(-900, -900, 900, 900), 0), green.Mix(Tone.Hex("2E8A7A"), .35f));
        for (var i = 0; i < 2600; i++)
        {
            // y grows with i, from -560 to about 610, so later blades stand lower in the picture
            // and overlap the earlier ones behind them.
            var (x, y, bend) = (dice.Next(-420, 420), -560 + i * .45f, dice.Next(-26, 26));
            var tint = Grass(green, i, dice);
            var (wide, tall) = (9 + dice.Next(6), 62 + dice.Next(34));
            // each throws its shadow on those behind it, and is folded along its middle
            c.Stroke($"{x + 5},{y + 2} {x + bend * .3f + 6},{y - tall * .5f} {x + bend + 5},{y - tall + 6}", wide, Tone.Hex("1E7A5A").Fade(.34f), .2f, .05f);
            c.Stroke($"{x},{y} {x + bend * .3f},{y - tall * .5f} {x + bend},{y - tall}", wide, tint, .2f, .05f);
            c.Stroke($"{x - wide * .2f},{y - 4} {x + bend * .3f - wide * .22f},{y - tall * .5f} {x + bend},{y - tall}", wide * .42f,
                tint.Mix(Tone.Hex("E8FF9A"), .62f), .3f, .05f);
            // Every 23rd blade brings a clover. For four leaves i must divide by 7 as well, which
            // happens at 0, 161, 322 and so on: 17 times among 114 clovers.
            if (i % 23 == 0) c.Move(x, y - 30, () => Clover(c, i % 7 == 0 ? 4 : 3), .8f + dice.NextSingle() * .5f, dice.Next(360));
        }
    }

    /// <summary>Level ground up to 0, with small flowers in the grass.</summary>
    static void Lawn(SKCanvas c, SceneLayer layer)
    {
        var (green, dice) = (layer.Or(Tone.Hex("62B85E")), new Random(9));
        c.Fill(Geo.Round(new(-400, 0, 400, 500), 0), green, green.Mix(Tone.Hex("2E8A7A"), .4f));
        c.Leaves(Leafage.Grass(new(-400, 6, 400, 330), 0, 46, 9000, dice), green.Mix(Tone.Hex("0E5A5A"), .6f), green.Mix(Tone.Hex("E8FF9A"), .6f));
        for (var i = 0; i < 34; i++)
        {
            // One number gives both place and size: near is .12 at first, so y is 36 and the scale
            // .07, and .97 at last, with y 292 and scale .6. The small far ones are thus painted
            // before the large near ones.
            var near = .12f + .88f * i / 34;
            c.Move(dice.Next(-380, 380), near * 300, () => Daisy(c, dice.Next(360)), near * .62f);
        }
    }

    /// <summary>They stand above the grass, wherever that lies.</summary>
    static void Daisies(SKCanvas c, SceneLayer layer)
    {
        var dice = new Random(11);
        for (var i = 0; i < 44; i++)
            c.Move(dice.Next(-400, 400), dice.Next(-540, 560), () => Daisy(c, dice.Next(360)), .9f + dice.NextSingle() * .6f);
    }

    static void Daisy(SKCanvas c, float turn)
    {
        c.Layer(SKBlendMode.Multiply, () => c.Spot(7, 10, 23, 21, Tone.Hex("2A7A5A").Fade(.7f), .5f), 1.5f);
        // 15 steps of 168 degrees make seven full turns, so the petals fill 15 places 24 degrees
        // apart, each once. Neighbours on the flower are two steps apart in this loop, so they
        // never share one of the three sizes 1, .93 and .86. Another count of petals needs another
        // step.
        for (var petal = 0; petal < 15; petal++)
            c.Move(0, 0, () =>
            {
                using var leaf = Curve.Closed("0,0! -3.4,-9 -4.4,-18 0,-23 4.4,-18 3.4,-9");
                c.Line(leaf, Tone.Hex("8AA0C8"), 1);
                c.Fill(leaf, default, new SKPoint(0, -20), Tone.Hex("C8D4F0"), Tone.White);
            }, 1 - petal % 3 * .07f, turn + petal * 168);
        c.Spot(1, 1.6f, 8.6f, 8.2f, Tone.Hex("B8681E"), .8f);
        c.Spot(0, 0, 8, 7.4f, Tone.Hex("FFC42E"), .8f);
        c.Spot(-2, -2.4f, 3.6f, 3, Tone.Hex("FFF0A0"), .3f);
    }

    static void Clover(SKCanvas c, int leaves)
    {
        for (var i = 0; i < leaves; i++)
            c.Move(0, 0, () =>
            {
                using var leaf = Curve.Closed("0,0! -9,-8 -13,-18 -8,-25 0,-21! 8,-25 13,-18 9,-8");
                using var below = leaf.Moved(3, 4);
                c.Fill(below, Tone.Hex("0E5A50").Fade(.5f));
                c.Fill(leaf, Tone.Hex("3EA85A"), Tone.Hex("2A8A58"));
                c.Stroke($"-8,-14 -4,-18 0,-14 4,-18 8,-14", 3, Tone.Hex("C4F0A8"), .5f, .2f);
                c.Stroke($"0,0 0,-12 0,-20", 1.6f, Tone.Hex("1E6E4E"), .3f, .2f);
            }, turn: i * 360f / leaves);
    }

    /// <summary>Every third blade is a light one.</summary>
    static SKColor Grass(SKColor green, int blade, Random dice) =>
        green.Mix(blade % 3 == 0 ? Tone.Hex("D6F08C") : Tone.Hex("23806E"), dice.NextSingle() * .6f);

    /// <summary>Grass that rises into the picture right before us; its roots are at 0.</summary>
    static void Blades(SKCanvas c, SceneLayer layer)
    {
        var (green, dice) = (layer.Or(Tone.Hex("4EAE62")), new Random(5));
        for (var i = 0; i < 60; i++)
        {
            // Roots are 11 apart but blades at least 20 wide, so they close into a hedge. They
            // start at 30, below the ground line, which keeps their lower ends out of sight if
            // something covers the part under 0.
            var (x, tall, bend) = (-330 + i * 11, 110 + dice.Next(170), dice.Next(-70, 70));
            c.Stroke($"{x},30 {x + bend * .2f},{-tall * .5f} {x + bend},{-tall}", 20 + dice.Next(14),
                green.Mix(i % 3 == 0 ? Tone.Hex("D6F08C") : Tone.Hex("1E6E66"), dice.NextSingle() * .6f), .2f, .04f);
        }
    }
}
