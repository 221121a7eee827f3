using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>In the hollow of the moon, high above a sleeping city.</summary>
sealed class MoonGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFE9B0"), Tone.Hex("5A4AB8"), new(-.75f, .3f));

    public override bool Hides(string part) => part == "crescent";

    public override void Behind(SKCanvas c)
    {
        Sky(c, "120F3A", "2A2068", "58409A", "A8709C");
        for (var i = 0; i < 46; i++) c.Spot(Dice.Next(Width), Dice.Next(900), 2 + Dice.Next(3), 2 + Dice.Next(3), Tone.White.Fade(.8f), .5f);
        c.Glow(470, 560, 900, Tone.Hex("FFE9A8").Fade(.4f));
        Crescent(c);
        for (var (x, i) = (-20f, 0); x < Width; i++)
        {
            var (wide, tall) = (46 + Dice.Next(60), 60 + Dice.Next(170));
            Wall(c, [new(x, 1380), new(x + wide, 1380), new(x, 1290 - tall * .7f), new(x + wide, 1290 - tall * .7f)], Tone.Hex("171340"), Tone.Hex("241C5A"),
                3, 9, Tone.Hex("FFD98A"), 4);
            x += wide + 2;
        }
    }

    static void Crescent(SKCanvas c)
    {
        using var whole = Geo.Disc(500, 560, 470);
        using var bite = Geo.Disc(610, 380, 430);
        using var moon = whole.Op(bite, SKPathOp.Difference) ?? throw new InvalidOperationException("no moon");
        c.Fill(moon, new SKPoint(200, 300), new SKPoint(700, 1040), Tone.Hex("FFF8D8"), Tone.Hex("FFE08A"), Tone.Hex("E8A070"));
        c.Inside(moon, () =>
        {
            foreach (var (x, y, r) in new[] { (120f, 560f, 34f), (210, 770, 52), (360, 940, 30), (600, 990, 44), (150, 400, 20) })
                c.Spot(x, y, r, r, Tone.Hex("D89A5A").Fade(.42f), .7f);
        });
    }

    public override void Before(SKCanvas c) => Near(c, () =>
    {
        Mass(c, $"-60,1400! -60,1180 80,1130 200,1210 360,1190 470,1290 620,1300 700,1400!", "3A2A7A", "120F3A");
        Mass(c, $"1020,1400! 1020,1230 900,1220 820,1310 700,1340 640,1400!", "4A3488", "120F3A");
    }, 12);
}
