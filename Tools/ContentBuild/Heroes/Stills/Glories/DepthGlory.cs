using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Deep in the water; the light comes from far above.</summary>
sealed class DepthGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("B8FFF8"), Tone.Hex("5A5AC8"), new(.34f, -.94f));

    public override void Behind(SKCanvas c)
    {
        Sky(c, "A8F0F4", "3AA8DC", "1C58B4", "122A74", "0C1648");
        Beams(c, new(640, -260), Tone.Hex("C8FFF8").Fade(.5f), (-4, 9), (14, 6), (27, 11), (-22, 7), (-38, 12));
        Mass(c, $"-40,1020! 90,960 190,1060 250,1200 420,1270 560,1400! -40,1400!", "183A80", "0A1440");
        Mass(c, $"1000,900! 900,940 860,1090 760,1160 700,1400! 1000,1400!", "163478", "0A1440");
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
