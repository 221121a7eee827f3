using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Deep in the water; the light comes from far above.</summary>
sealed class DepthGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("B8FFF8"), Tone.Hex("7C8CE8"), new(-.5f, -.87f));
    public override float Brush => 88;

    public override bool Hides(string part) => part == "foreLBefore";

    public override (string Under, Action<SKCanvas> Paint)[] Limbs => [("handOpenLBefore", Sleeve)];

    /// <summary>The wide sleeve of the hand that she holds out hangs from the wrist, and one sees into it.</summary>
    static void Sleeve(SKCanvas c)
    {
        var cloth = Shades.Of(Tone.Hex("4A8CF0"));
        using (var inside = Curve.Closed($"272,776! 236,850 226,940 246,1040! 186,960 190,846"))
            c.Shaped(inside, cloth, () => c.Fill(inside, Tone.Hex("2A4AA8"), Tone.Hex("1C2E80")));
        c.Round(cloth, "330,872 262,846 226,826", null, 40, 36, 34);
        using var sleeve = Curve.Closed($"408,884 340,826 272,776! 240,850 230,940 246,1040! 300,1012 352,962 404,944 424,912");
        c.Shaped(sleeve, cloth, () =>
        {
            c.Fill(sleeve, new SKPoint(400, 800), new SKPoint(250, 1040), cloth.Base, cloth.Light, cloth.Base);
            c.Crease(cloth, 26, $"396,906 320,880 250,850");
            c.Crease(cloth, 30, $"398,914 320,930 240,934");
            c.Crease(cloth, 22, $"400,926 340,960 254,1010");
            c.Trace($"272,776! 240,850 230,940 246,1040!", Tone.Hex("D8FAFF"), 17);
            c.Trace($"288,788! 256,856 246,940 262,1034!", cloth.Line.Fade(.6f), 2.6f);
        });
    }

    public override void Behind(SKCanvas c)
    {
        Sky(c, "D0FFFA", "5AC8E8", "2278C8", "163C8E", "0C1648");
        // the surface, from below
        for (var i = 0; i < 46; i++)
        {
            var (x, y) = (Dice.Next(Width), MathF.Pow(Dice.NextSingle(), 1.6f) * 240);
            c.Stroke($"{x - 90},{y} {x},{y + 14} {x + 90},{y - 4}", 9 - y * .02f, Tone.White.Fade(.7f), .5f, .02f);
        }
        Beams(c, new(640, -260), Tone.Hex("C8FFF8").Fade(.5f), (-4, 9), (14, 6), (27, 11), (-22, 7), (-38, 12));
        Mass(c, $"-40,1020! 90,960 190,1060 250,1200 420,1270 560,1400! -40,1400!", "2A5AA8", "0A1440");
        Mass(c, $"1000,900! 900,940 860,1090 760,1160 700,1400! 1000,1400!", "24509A", "0A1440");
        // a shoal turns away from her
        for (var i = 0; i < 40; i++)
        {
            var (turn, far) = (i * .16f + Dice.NextSingle() * .3f, 300 + Dice.Next(150));
            c.Move(330 + far * MathF.Cos(turn + 2.4f), 760 + far * .6f * MathF.Sin(turn + 2.4f), () =>
            {
                using var fish = Curve.Closed($"-1,0! -.3,-.3 .5,-.2 .8,0! 1.2,-.3! 1.2,.3! .8,0! .5,.2 -.3,.3");
                c.Fill(fish, Tone.Hex("9AE8F4").Fade(.55f));
            }, 13 + Dice.Next(14), turn * 57 + 50);
        }
        for (var i = 0; i < 26; i++)
        {
            var (x, y, r) = (210 + 90 * MathF.Sin(i * 1.3f) + i * 3, 1240 - i * 47f, 5 + Dice.Next(15));
            using var bubble = Geo.Disc(x, y, r);
            c.Fill(bubble, Tone.White.Fade(.14f));
            c.Line(bubble, Tone.Hex("D8FFFF").Fade(.7f), 2.4f);
        }
    }

    public override void Before(SKCanvas c)
    {
        c.Wash(SKBlendMode.SrcOver, new SKPoint(0, 760), new SKPoint(0, Height), Tone.Hex("122A74").Fade(0), Tone.Hex("0C1A58").Fade(.78f));
        Near(c, () =>
        {
            foreach (var (x, turn, tall) in new[] { (20f, 12f, 620f), (110, 22, 430), (930, -14, 560), (850, -26, 330) })
                c.Move(x, 1390, () =>
                {
                    using var weed = Curve.Closed($"-30,0! -44,{-tall * .3f} 6,{-tall * .6f} -6,{-tall}! 44,{-tall * .6f} 14,{-tall * .3f} 34,0!");
                    c.Fill(weed, Tone.Hex("1A5A8A"), Tone.Hex("081038"));
                }, turn: turn);
            foreach (var (x, y, r) in new[] { (820f, 230f, 62f), (900, 380, 34), (70, 520, 46) })
            {
                using var bubble = Geo.Disc(x, y, r);
                c.Fill(bubble, Tone.White.Fade(.12f));
                c.Line(bubble, Tone.Hex("D8FFFF").Fade(.8f), 7);
            }
        }, 5);
    }
}
