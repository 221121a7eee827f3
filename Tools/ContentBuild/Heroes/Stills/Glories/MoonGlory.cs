using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>In the hollow of the moon, high above a sleeping city.</summary>
sealed class MoonGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFE9B0"), Tone.Hex("5A4AB8"), new(-.75f, .3f));
    public override float Brush => 8;

    public override bool Hides(string part) => part == "crescent";

    /// <summary>She sits: the cloth lies on her knees and falls from there.</summary>
    public override (string Node, float Degrees)[] Folds => [("hakama", -10), ("hakamaEnd", 24)];

    public override void Behind(SKCanvas c)
    {
        Sky(c, "120F3A", "2A2068", "58409A", "B878A0", "F0A890");
        for (var i = 0; i < 70; i++) c.Spot(Dice.Next(Width), Dice.Next(900), 2 + Dice.Next(3), 2 + Dice.Next(3), Tone.White.Fade(.8f), .5f);
        for (var i = 0; i < 7; i++) c.Sparkle(Dice.Next(Width), Dice.Next(600), 12 + Dice.Next(16));
        foreach (var (x, y, w, tall) in new[] { (180f, 1010f, 330f, 40f), (760, 930, 300, 34), (420, 1110, 420, 50), (900, 1120, 260, 40) })
            c.Spot(x, y, w, tall, Tone.Hex("FFC8B8").Fade(.4f), .15f);
        c.Glow(470, 560, 900, Tone.Hex("FFE9A8").Fade(.45f));
        Crescent(c);
        for (var row = 0; row < 2; row++)
            for (var x = -20f - row * 30; x < Width;)
            {
                var (wide, tall) = (34 + Dice.Next(50) + row * 16, 40 + Dice.Next(150));
                Wall(c, [new(x, 1380), new(x + wide, 1380), new(x, 1210 + row * 90 - tall * .8f), new(x + wide, 1210 + row * 90 - tall * .8f)],
                    Tone.Hex(row == 0 ? "4A3884" : "1C174A"), Tone.Hex(row == 0 ? "7A5498" : "2C2264"), 3, 10, Tone.Hex("FFD98A"), 3);
                x += wide + 2;
            }
    }

    static void Crescent(SKCanvas c)
    {
        using var whole = Geo.Disc(490, 570, 490);
        using var bite = Geo.Disc(640, 370, 450);
        using var moon = whole.Op(bite, SKPathOp.Difference) ?? throw new InvalidOperationException("no moon");
        c.Fill(moon, new SKPoint(100, 300), new SKPoint(760, 1060), Tone.Hex("FFFBE4"), Tone.Hex("FFE496"), Tone.Hex("E89878"));
        c.Inside(moon, () =>
        {
            foreach (var (x, y, r) in new[] { (100f, 560f, 36f), (210, 800, 56), (370, 960, 32), (620, 1000, 48), (130, 400, 20), (300, 890, 18),
                (480, 1010, 22), (70, 690, 16) })
            {
                using var crater = Geo.Disc(x, y, r);
                c.Fill(crater, new SKPoint(x - r, y - r), new SKPoint(x + r, y + r), Tone.Hex("D89A5A").Fade(.55f), Tone.Hex("FFE8A8").Fade(.3f));
                c.Crescent(crater, new(4, 5), Tone.Hex("FFF8D8").Fade(.7f));
            }
        });
        c.Crescent(moon, new(-10, -12), Tone.Hex("C8708A").Fade(.35f));
    }

    public override void Before(SKCanvas c) => Near(c, () =>
    {
        Mass(c, $"-60,1400! -60,1180 80,1130 200,1210 360,1190 470,1290 620,1300 700,1400!", "3A2A7A", "120F3A");
        Mass(c, $"1020,1400! 1020,1230 900,1220 820,1310 700,1340 640,1400!", "4A3488", "120F3A");
    }, 12);
}
