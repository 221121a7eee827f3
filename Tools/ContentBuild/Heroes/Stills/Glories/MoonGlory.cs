using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>In the hollow of the moon, high above a sleeping city.</summary>
sealed class MoonGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFE9B0"), Tone.Hex("5A4AB8"), new(-.6f, .5f));
    public override Statue Statue(Suit suit) => new CrescentStatue(suit);
    public override Statue OnCard(Suit suit) => new CrescentStatue(suit, true);
    public override Flurry Flurry => new(Face, Flurry.Petal, ("FFD8EC", "A85AB8"), ("FFE8A8", "C8785A")) { Size = 50, Twist = 110 };
    public override float Brush => 8;
    public override float Sinks => .3f;
    public override float Halo => .16f;

    public override void Behind(SKCanvas c)
    {
        Sky(c, "0A0A30", "16184E", "2C2A78", "4A3E98", "8A5AA0");
        for (var i = 0; i < 60; i++) c.Spot(Dice.Next(Width), Dice.Next(900), 1.5f + Dice.Next(3), 1.5f + Dice.Next(3), Tone.White.Fade(.8f), .5f);
        for (var row = 0; row < 2; row++)
            for (var x = -20f - row * 30; x < Width;)
            {
                var (wide, tall) = (24 + Dice.Next(30) + row * 10, 20 + Dice.Next(90));
                Wall(c, [new(x, 1380), new(x + wide, 1380), new(x, 1270 + row * 50 - tall * .8f), new(x + wide, 1270 + row * 50 - tall * .8f)],
                    Tone.Hex(row == 0 ? "3A2E74" : "1C174A"), Tone.Hex(row == 0 ? "5A4490" : "2C2264"), 3, 8, Tone.Hex("FFD98A"), 3);
                x += wide + 2;
            }
        // the city is far below the moon on which she sits
        c.Wash(SKBlendMode.SrcOver, new SKPoint(0, 1120), new SKPoint(0, 1344), Tone.Hex("8A5AA0").Fade(.1f), Tone.Hex("5A3E98").Fade(.6f));
        c.Glow(Face.X + 60, Face.Y, 520, Tone.Hex("6A5ADC").Fade(.7f));
        Crescent(c);
    }

    static void Crescent(SKCanvas c)
    {
        c.Glow(440, 860, 760, Tone.Hex("FFE9A8").Fade(.5f));
        using var whole = Geo.Disc(520, 500, 610);
        using var bite = Geo.Disc(620, 366, 545);
        using var moon = whole.Op(bite, SKPathOp.Difference) ?? throw new InvalidOperationException("no moon");
        c.Fill(moon, new SKPoint(300, 800), new SKPoint(700, 1160), Tone.Hex("FFFBE4"), Tone.Hex("FFF2C0"), Tone.Hex("F0C8B0"));
        c.Inside(moon, () =>
        {
            foreach (var (x, y, r) in new[] { (20f, 640f, 30f), (150, 850, 50), (330, 1050, 36), (560, 1060, 52), (60, 460, 18), (230, 930, 18),
                (440, 1110, 20), (760, 1050, 30), (0, 760, 16) })
            {
                using var crater = Geo.Disc(x, y, r);
                c.Fill(crater, new SKPoint(x - r, y - r), new SKPoint(x + r, y + r), Tone.Hex("D0A8C0").Fade(.55f), Tone.Hex("FFF4D8").Fade(.3f));
                c.Crescent(crater, new(4, 5), Tone.Hex("FFF8D8").Fade(.7f));
            }
            // where she sits
            c.Spot(470, 906, 300, 44, Tone.Hex("7A3A78").Fade(.6f), .3f);
        });
        c.Crescent(moon, new(-10, -12), Tone.Hex("C8708A").Fade(.35f));
    }
}
