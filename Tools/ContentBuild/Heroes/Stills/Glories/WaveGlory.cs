using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A wave as high as a house, in the evening sun.</summary>
sealed class WaveGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFC070"), Tone.Hex("6A4AA8"), new(.8f, -.55f));
    public override Statue Statue(Suit suit) => new AnchorStatue(suit);
    public override Flurry Flurry => new(new(300, 250), Flurry.Drop, ("FFFFFF", "7AC8E0")) { Size = 40, Count = 90 };
    public override Statue Blow(Suit suit) => new LungingStatue(new AnchorStatue(suit, true), Lunge.Of(Card.Hero)!);
    public override int Dust => 0;
    public override float Brush => 24;
    public override (float X, float Y, float Size)[] Gleams => [(884, 826, 42)];

    public override void Behind(SKCanvas c)
    {
        Sky(c, "F0705A", "FF9A5A", "FFD08A", "FFE8B0");
        Disc(c, 690, 350, 220, Tone.Hex("FFF4C0"), Tone.Hex("FFA050"));
        foreach (var (x, y, w) in new[] { (820f, 210f, 260f), (560, 470, 340), (900, 500, 200) })
            Mass(c, $"{x - w},{y} {x - w * .4f},{y - 26} {x},{y - 10} {x + w * .5f},{y - 34} {x + w},{y} {x + w * .3f},{y + 14} {x - w * .4f},{y + 10}",
                "FFF0D0", "FFB880");
        Mass(c, $"-40,1400! -40,300 60,130 240,60 420,110 500,230! 400,210 330,290 360,430 500,640 760,780 1000,800! 1000,1400!", "3AA8B8", "1A2E6A");
        Swell(c, 0, "7AD4D0");
        Mass(c, $"-40,1400! -40,560 90,470 230,560 400,800 700,960 1000,980! 1000,1400!", "2E8AB4", "245A9C");
        Swell(c, 300, "4AA8C0");
        using (var crest = Curve.Closed($@"-40,290! 60,120 240,50 430,100 520,250! 476,236 470,200 430,196! 430,250 390,220 360,232! 350,300 330,260 320,300!
            330,360 340,380 350,420! 290,330 300,220 200,170 80,220 -40,400!"))
            c.Fill(crest, Tone.Hex("FFFAF0"), Tone.Hex("B8E4E8"));
        Trail(c, "1040,820 930,1010 700,1150 420,1230 160,1180 -60,1010", Tone.Hex("2AB8D0"), 10, 44, 66, 76, 84, 100);
        // the crest breaks into foam
        Puffs(c, "3A9CB8", "CDF0F2", "FFFFFF", (-20, 330, 90), (10, 220, 92), (70, 140, 90), (160, 92, 88), (250, 76, 84), (340, 90, 78), (420, 124, 70),
            (480, 176, 56),
            (516, 236, 40), (470, 226, 42), (420, 250, 34), (380, 214, 50), (346, 280, 30), (290, 210, 56), (200, 196, 62), (120, 230, 66), (50, 300, 66));
        Strewn(c, new(300, 20, 760, 330), 60, 10, Geo.Disc(0, 0, 1), "C8ECEC", "FFFFFF");
    }

    /// <summary>Lines in which the water rises.</summary>
    static void Swell(SKCanvas c, float down, string color)
    {
        for (var i = 0; i < 9; i++)
        {
            var y = 400 + down + i * 74;
            c.Stroke($@"{-60 + i * 20},{y} {90 + i * 26},{y - 60 + i * 12} {270 + i * 40},{y + 120 + i * 10} {560 + i * 50},{y + 330}
                {900 + i * 40},{y + 400}", 13 - i * .7f,
                Tone.Hex(color).Fade(.6f), .35f, .02f);
        }
    }

    /// <summary>A sea comes over the rail.</summary>
    public override void Before(SKCanvas c)
    {
        Near(c, () =>
        {
            FormattableString crest = $"-60,1236 60,1262 190,1322 330,1300 470,1268 640,1312 800,1336 920,1280 1020,1180";
            Mass(c, $"-60,1400! -60,1236 60,1262 190,1322 330,1300 470,1268 640,1312 800,1336 920,1280 1020,1180! 1020,1400!", "2E9CC0", "10205A");
            foreach (var (down, wide, color) in new[] { (30f, 12f, "5AC8DC"), (14, 9, "A8ECF0"), (0, 20, "FFFFFF") })
                c.Move(0, down, () => c.Stroke(crest, wide, Tone.Hex(color), .9f, .4f));
        }, 2.5f);
        foreach (var (from, up, count) in new[] { (new SKPoint(960, 1190), 300f, 34), (new SKPoint(20, 1250), 250, 26) })
            for (var i = 0; i < count; i++)
            {
                var (high, size) = (Dice.NextSingle(), 3 + 12 * MathF.Pow(Dice.NextSingle(), 3));
                c.Spot(from.X + (Dice.NextSingle() - .5f) * 240 * (.4f + high), from.Y - high * up, size, size, Tone.Hex("F4FFFF").Fade(.95f), .75f);
            }
    }
}
