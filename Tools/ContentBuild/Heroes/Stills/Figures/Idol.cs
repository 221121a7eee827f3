/*
 * Paints the singer in separate pieces, which the caller stacks from back to front: bow, legs,
 * skirt, trunk and arms. Trunk, skirt and bow are laid out around x 520, so a change to the waist
 * of one has to be matched in the others. Legs and Skirt reuse one shape several times through Leg
 * and Tier, with other shades, offsets or sizes, while Arm builds itself along whatever path it is
 * given.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Kohana jumps on the last beat: both heels up behind her, and her skirt like an open flower.</summary>
static class Idol
{
    static readonly Shades _pink = Shades.Of(Tone.Hex("FF86B8")), _lilac = Shades.Of(Tone.Hex("E2D4FF")), _violet = Shades.Of(Tone.Hex("6A4AC0")),
        _gold = Shades.Of(Tone.Hex("FFD45A")), _white = Shades.Of(Tone.Hex("FFF4FA"));

    /// <summary>The large bow on her back.</summary>
    public static void Bow(SKCanvas c)
    {
        // The canvas is moved to x 520 before the half is mirrored, so 0 is the axis of the bow.
        // The outlines cross that axis a little, which leaves no gap between the halves.
        foreach (var isRight in new[] { false, true })
            c.Move(520, 800, () =>
            {
                c.Cloth(_pink.Far, $"0,0! -90,110 -150,250 -130,360! -60,330 -10,350! 10,160", 18, _white.Base, $"-10,40 -70,160 -80,310");
                c.Cloth(_pink, $"0,-20! -120,-130 -270,-170 -330,-110! -350,0 -310,110! -220,110 -110,60 0,30!", 22, _white.Base,
                    $"0,0 -140,-50 -290,-60", $"0,10 -140,30 -270,60", $"0,-10 -100,-90 -220,-130");
            }, mirror: isRight);
    }

    public static void Legs(SKCanvas c)
    {
        // The far leg is the same drawing, shifted by 84,-40 and in the far shades. It has to come
        // first so that the near leg overlaps it.
        Leg(c, new(84, -40), _violet.Far, _pink.Far);
        Leg(c, default, _violet, _pink);
    }

    /// <summary>The knee points down and the heel is up behind.</summary>
    static void Leg(SKCanvas c, SKPoint by, Shades hose, Shades boot) => c.Move(by.X, by.Y, () =>
    {
        c.Cloth(boot, $"230,1010! 290,1000! 316,1050 296,1096! 240,1110 176,1090 140,1040! 150,1016! 200,1030", 10, _white.Base);
        // This path runs from the knee at 400,1154 up to the ankle at 268,1056, so the gold band
        // at .1 to .22 sits just below the knee. The thigh follows and covers the joint.
        c.Sleeve(boot, "400,1154 330,1120 268,1056", shin =>
        {
            c.Folds(shin, boot, 10, (.2f, .8f, .2f));
            c.Round(shin, .1f, .22f, _gold);
        }, 56, 52, 40);
        c.Thigh(hose, "470,960 440,1060 412,1146", thigh => c.Folds(thigh, hose, 13, (.1f, .6f, .3f)), 72, 68, 56);
    });

    /// <summary>Seen from below: three tiers, the lowest white.</summary>
    public static void Skirt(SKCanvas c)
    {
        // Widest tier first: each later one is narrower and shorter, and leaves the hem below it
        // in view.
        Tier(c, _white, 286, 150, 900);
        Tier(c, _pink, 262, 116, 886);
        Tier(c, _lilac, 200, 70, 868);
        using var belt = Ribbon.Stroke($"438,826 520,852 606,820", 40, .5f, .9f);
        c.Trimmed(belt, _violet, _gold.Base, 6);
        c.Move(520, 846, () =>
        {
            using var heart = Geo.Svg("M0 34C-52 2-48-38-22-38-8-38 0-26 0-20 0-26 8-38 22-38 48-38 52 2 0 34z");
            c.Part(heart, _gold, 4, .8f);
        }, 1.1f, -8);
    }

    static void Tier(SKCanvas c, Shades cloth, float wide, float deep, float y)
    {
        const int waves = 9;
        // Lays 19 hem points along half a sine wave, with odd points 26 lower to make the ripple.
        // For the white tier, i 0 gives 806,900, i 9 gives 520,1076 and i 18 gives 234,900.
        // Invariant formatting is needed because a decimal comma would look like the comma between
        // x and y.
        var hem = string.Join(' ', Enumerable.Range(0, waves * 2 + 1).Select(i => FormattableString.Invariant(
            $"{520 + wide * (1 - (float)i / waves)},{y + deep * MathF.Sin(i * MathF.PI / waves / 2) + (i % 2 == 0 ? 0 : 26)}")));
        using var tier = Curve.Closed($"440,810! {hem} 600,806!");
        c.Shaped(tier, cloth, () =>
        {
            c.Fill(tier, cloth.Light, cloth.Base, cloth.Shade);
            // The factor waves / 2f - i runs from 3.5 to -3.5, so the creases fan out evenly about
            // x 520. In the white tier the first starts at x 569 and ends near x 730.
            for (var i = 1; i < waves; i++)
                c.Crease(cloth, 15, $@"{520 + (waves / 2f - i) * 14},{826} {520 + (waves / 2f - i) * wide * .14f},{y + deep * .5f}
                    {520 + (waves / 2f - i) * wide * .21f},{y + deep + 20}");
            c.Line(tier, _white.Base, 9);
        });
    }

    public static void Trunk(SKCanvas c)
    {
        c.Cloth(_lilac, $"470,620! 430,640 424,690 450,770 440,830! 520,860 604,824! 590,760 614,690 604,636 566,616!", 14, null,
            $"446,770 490,796 530,796", $"604,710 570,760 540,770");
        c.Trace($"516,700 522,770 520,850", _lilac.Line.Thin(.6f), 4);
        foreach (var (x, y) in new[] { (520f, 738f), (522, 788) })
        {
            using var star = Geo.Star(x, y, 15, 5, .5f, 3);
            c.Part(star, _gold, 3, .4f);
        }
        foreach (var collar in new FormattableString[] { $"478,606! 436,626 410,676! 460,696 514,700! 500,650",
            $"560,604! 600,622 630,672! 570,700 514,700! 532,650" })
            c.Cloth(_pink, collar, 8, _white.Base);
        // The gem goes on after both collar halves, because it covers the point at 514,700 where
        // they meet.
        c.Facets([new(516, 664), new(544, 696), new(518, 738), new(490, 696)], Tone.Hex("FF4A6A"), .5f, 5);
    }

    /// <param name="way">from the shoulder to the wrist</param>
    public static void Arm(SKCanvas c, string way)
    {
        c.Sleeve(_pink, way, sleeve =>
        {
            c.Along(sleeve, -.3f, .12f, _white.Base.Fade(.5f), .3f);
            c.Round(sleeve, .3f, .36f, _white);
            c.Round(sleeve, .9f, 1, _white);
        }, 40, 39, 37, 34, 31);
        // This ribbon is not painted. It serves as a ruler along the arm, from which the puff and
        // its creases take their positions, so they follow any path.
        var arm = new Ribbon(Curve.Points(way), _ => 1);
        using var puff = new Ribbon([arm.Point(-.02f, 0), arm.Point(.12f, 0), arm.Point(.24f, 0)], Ribbon.Widths(44, 58, 40)).Outline;
        c.Shaped(puff, _violet, () =>
        {
            foreach (var across in new[] { -34, -10, 14, 36 })
            {
                // The creases bulge with the puff: across 36 becomes 25.2 at the shoulder, 36 at
                // .12 and 21.6 at .24.
                var (from, middle, to) = (arm.Beside(0, across * .7f), arm.Beside(.12f, across), arm.Beside(.24f, across * .6f));
                c.Crease(_violet, 11, $"{from.X},{from.Y} {middle.X},{middle.Y} {to.X},{to.Y}");
            }
            c.Line(puff, _gold.Base, 7);
        });
    }
}
