/*
 * Paints from back to front, each layer over the last: a wash of light, three rows of trunks with
 * leaves, the ground, the shafts, and a dark frame of two trunks and leaves. One number, air, ties
 * a row's depth together, from its colours to the height of the trunks' feet. All chance comes
 * from the one dice, so adding or moving a draw changes everything painted after it.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>A clearing at noon: the sun falls between the leaves in shafts, and the wood grows dark towards the edges of the picture.</summary>
sealed class SunlitWood(int width, int height, Random dice)
{
    static readonly SKColor _sun = Tone.Hex("FFF6B0");

    public void Draw(SKCanvas c)
    {
        c.Wash(SKBlendMode.SrcOver, new SKPoint(width * .56f, height * .36f), width * .62f,
            Tone.Hex("C8CE5E"), Tone.Hex("7CA446"), Tone.Hex("2F7644"), Tone.Hex("0E3E3A"));
        foreach (var (count, wide, air) in new[] { (17, 9f, .78f), (11, 17, .5f), (7, 31, .2f) })
        {
            // Each trunk keeps to the middle .6 of its own slot, so a row has no gaps or clumps:
            // with slots of 100 pixels, the fourth stands between 320 and 380.
            for (var i = 0; i < count; i++) Trunk(c, (i + .2f + .6f * dice.NextSingle()) * width / count, wide * (.8f + .5f * dice.NextSingle()), air);
            Leaves(c, -40, height * (.16f + .1f * air), (int)(90 * (1.4f - air)), 30 - 14 * air, Tone.Hex("1E5E3E").Mix(_sun, air * .7f),
                Tone.Hex("A8CC4E").Mix(_sun, air * .7f));
        }
        // Drawn after the rows, because it has to cover the feet of their trunks.
        using (var ground = Curve.Closed($@"-20,{height}! -20,{height * .83f} {width * .3f},{height * .79f} {width * .62f},{height * .82f}
            {width + 20},{height * .77f} {width + 20},{height}!"))
        {
            c.Fill(ground, Tone.Hex("8CB44A"), Tone.Hex("1E5A40"));
            c.Inside(ground, () =>
            {
                for (var i = 0; i < 34; i++)
                {
                    // One throw sets both height and size, so that lower spots, being nearer, are
                    // larger.
                    var near = dice.NextSingle();
                    c.Spot(dice.Next(width), height * (.81f + .2f * near), 14 + 50 * near, 4 + 9 * near, Tone.Hex("F0F08A").Fade(.75f), .7f);
                }
            });
        }
        // Before the frame, which would otherwise be lightened too.
        Shafts(c);
        foreach (var (x, wide) in new[] { (width * .035f, 58f), (width * .955f, 66) }) Trunk(c, x, wide, 0);
        Leaves(c, -50, height * .09f, 120, 40, Tone.Hex("0C3A32"), Tone.Hex("5E9A40"));
    }

    /// <summary>Lit on the side of the sun.</summary>
    /// <param name="air">how much light lies between it and us</param>
    void Trunk(SKCanvas c, float x, float wide, float air)
    {
        // With air .78 the foot is at about .85 of the height, with 0 at 1.02, below the picture.
        var (dark, foot, lean) = (Tone.Hex("12322E").Mix(Tone.Hex("8CAA4E"), air), height * (1.02f - .22f * air), wide * (dice.NextSingle() - .5f));
        using var trunk = Curve.Closed($@"{x - wide},{foot}! {x - wide * .56f},{foot - wide * 1.4f} {x - wide * .46f + lean * .5f},{height * .4f}
            {x - wide * .42f + lean},-20! {x + wide * .42f + lean},-20! {x + wide * .46f + lean * .5f},{height * .4f}
            {x + wide * .56f},{foot - wide * 1.4f} {x + wide},{foot}!");
        c.Fill(trunk, dark);
        // Positive left of the sun, so the lit stripe falls on the trunk's right side, and the
        // other way round.
        var aside = MathF.Sign(width * .56f - x) * wide * .3f;
        c.Inside(trunk, () => c.Stroke(
            $"{x + aside * 1.4f + lean},-20 {x + aside * 1.5f + lean * .5f},{height * .4f} {x + aside * 1.9f},{foot - wide} {x + aside * 3},{foot}",
            wide * .26f, Tone.Hex("F4E078").Mix(dark, .25f + .3f * air)));
    }

    /// <summary>They hang in at the upper edge, fewer the lower, and later ones are lighter.</summary>
    void Leaves(SKCanvas c, float top, float deep, int count, float size, SKColor dark, SKColor light)
    {
        using var leaf = Flurry.Leaf();
        for (var i = 0; i < count; i++)
        {
            var x = dice.Next(-20, width + 20);
            // the sun has room in the middle
            var low = deep * (.7f + 1.5f * MathF.Abs(x / (float)width - .56f)) * 2;
            // Chance adds up to .3 to the leaf's rank, and dividing by 1.3 keeps the share below
            // 1.
            var tone = dark.Mix(light, MathF.Pow((i + .3f * count * dice.NextSingle()) / count / 1.3f, 1.3f));
            c.Move(x, top + low * MathF.Pow(dice.NextSingle(), .8f), () => c.Fill(leaf, tone), size * (.6f + .7f * dice.NextSingle()), dice.Next(360));
        }
    }

    void Shafts(SKCanvas c) => c.Layer(SKBlendMode.Screen, () =>
    {
        foreach (var (from, to, wide, strength) in new[]
        {
            (.5f, .06f, .07f, .42f), (.6f, .28f, .045f, .5f), (.68f, .46f, .09f, .36f), (.8f, .74f, .05f, .46f), (.9f, .95f, .07f, .34f),
        })
        {
            // A shaft leaves the top at half its width and arrives at 1.6 times it, so it spreads
            // as it falls.
            using var shaft = Curve.Poly(from * width, -20, (from + wide * .5f) * width, -20, (to + wide * 1.6f) * width, height, to * width, height);
            c.Fill(shaft, new SKPoint(0, 0), new SKPoint(0, height), _sun.Fade(strength * .8f), _sun.Fade(strength * .55f), _sun.Fade(0));
        }
    }, 3);
}
