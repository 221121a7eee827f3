/*
 * Paints a bed of grass and thirty cosmos flowers, low in front and in the middle, tall at the
 * back and the sides. Draw sets out each flower, Stem draws its stalk and leaves, and Blossom its
 * head on the tip of the stalk. One random generator passes through grass, stems and blossoms, so
 * the order of the draws is part of the picture.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Tall flowers of autumn on thin stems, which leave the middle free for somebody among them. They grow from 0 upwards.</summary>
static class Cosmos
{
    static readonly SKColor[] _petals = [Tone.Hex("FF7AB4"), Tone.Hex("FFF4FA"), Tone.Hex("E8408E"), Tone.Hex("FFA8CC"), Tone.Hex("FFD4E4")];
    static readonly SKColor _stem = Tone.Hex("5A8A4A"), _sunny = Tone.Hex("D8D468");

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        // Seeded by position: the same X gives the same bed on each build, and moving the layer
        // gives another. One more draw anywhere changes whatever comes after it.
        var dice = new Random((int)layer.X);
        const int count = 30;
        c.Leaves(Leafage.Grass(new(-300, -66, 300, 90), 0, 90, 900, dice), Tone.Hex("3E5A5A"), _stem.Mix(_sunny, .5f));
        for (var i = 0; i < count; i++)
        {
            // As 11 and 30 share no factor, each of the thirty slots is used once, in scattered
            // order: 0, 11, 22, 3. Far flowers are painted first.
            var (x, near) = ((i * 11 % count + dice.NextSingle()) * 580 / count - 290, i / (float)count);
            // At the back a stem reaches up to 130 in the middle and 204 at the sides. The nearest
            // may come out below 0, which still works since stems are rooted at 60.
            var tall = 130 - 124 * near + 74 * MathF.Pow(MathF.Abs(x) / 290, 1.6f) * (1 - near * .7f) - dice.Next(30);
            var lean = dice.Next(-24, 24);
            Stem(c, x, tall, lean, dice);
            // The turn is drawn before colour and openness, because arguments are evaluated before
            // the blossom is painted. The 5 must match the number of petal colours.
            c.Move(x + lean, -tall, () => Blossom(c, _petals[dice.Next(5)], .46f + dice.NextSingle() * .5f), .56f + near * .5f, lean + dice.Next(-20, 20));
        }
    }

    /// <summary>With leaves as thin as threads.</summary>
    static void Stem(SKCanvas c, float x, float tall, float lean, Random dice)
    {
        c.Stroke($"{x},60 {x + lean * .2f},{-tall * .5f} {x + lean},{-tall}", 5, _stem, .1f, .5f);
        c.Stroke($"{x - 1},60 {x - 1 + lean * .2f},{-tall * .5f} {x - 1 + lean},{-tall}", 1.8f, _sunny, .1f, .5f);
        // Pairs of leaves stop at four fifths of the height: a stem of 200 has five, one under 15
        // none.
        for (var y = -12f; y > -tall * .8f; y -= 34)
            foreach (var side in new[] { -1, 1 })
            {
                var (far, up) = (side * (20 + dice.Next(22)), 20 + dice.Next(26));
                c.Stroke($"{x},{y} {x + far * .5f},{y - up * .4f} {x + far},{y - up}", 3, _stem.Mix(_sunny, dice.NextSingle() * .7f), .3f, .1f);
                c.Stroke($"{x + far * .4f},{y - up * .3f} {x + far * .8f},{y - up * .3f} {x + far * 1.2f},{y - up * .5f}", 2.4f,
                    _stem.Mix(_sunny, .3f), .3f, .1f);
            }
    }

    /// <param name="open">how far it turns to us, up to 1</param>
    static void Blossom(SKCanvas c, SKColor colour, float open)
    {
        var petal = Shades.Of(colour);
        c.Save();
        // Squashes petals and heart together; without the Restore below, the squash would carry
        // over to what is drawn next.
        c.Scale(1, open);
        // Steps of three round the eight petals, so neighbours are not painted one after the other
        // and the overlaps look mixed.
        foreach (var i in new[] { 0, 3, 6, 1, 4, 7, 2, 5 })
            c.Move(0, 0, () =>
            {
                using var leaf = Curve.Closed("0,0! -9,-12 -18,-30 -14,-42 -6,-46 0,-41! 6,-46 14,-42 18,-30 9,-12");
                c.Rim(leaf, petal.Line.Mix(petal.Shade, .3f), 2);
                c.Fill(leaf, petal.Base);
                c.Crescent(leaf, new(-3, 2), petal.Shade);
                c.Stroke($"1,-12 2,-24 3,-34", 2, petal.Shade, .6f, .1f);
            }, turn: i * 45);
        c.Spot(0, 1, 11.5f, 11.5f, petal.Line, .9f);
        c.Spot(0, 0, 10, 10, Tone.Hex("F09A1E"), .9f);
        c.Spot(-1.5f, -2, 7.5f, 7, Tone.Hex("FFD84A"), .85f);
        c.Restore();
    }
}
