using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>In the hollow of the moon, high above a sleeping city.</summary>
sealed class MoonGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFE9B0"), Tone.Hex("5A4AB8"), new(-.85f, -.3f));
    public override Statue Statue(Suit suit) => new CrescentStatue(suit);
    public override Flurry Flurry => new(Face, Flurry.Petal, ("FFD8EC", "A85AB8"), ("FFE8A8", "C8785A")) { Size = 50, Twist = 110 };
    public override float Brush => 8;
    public override float Sinks => .3f;
    public override (float X, float Y, float Size)[] Gleams => [(682, 46, 40)];

    public override void Behind(SKCanvas c)
    {
        Sky(c, "0E0C34", "1E1A5E", "4A3A9A", "B06AA0", "FFA88A");
        for (var i = 0; i < 70; i++) c.Spot(Dice.Next(Width), Dice.Next(900), 2 + Dice.Next(3), 2 + Dice.Next(3), Tone.White.Fade(.8f), .5f);
        for (var i = 0; i < 7; i++) c.Sparkle(Dice.Next(Width), Dice.Next(600), 12 + Dice.Next(16));
        foreach (var (x, y, w, tall) in new[] { (180f, 1010f, 330f, 40f), (760, 930, 300, 34), (420, 1110, 420, 50), (900, 1120, 260, 40) })
            c.Spot(x, y, w, tall, Tone.Hex("FFC8B8").Fade(.4f), .15f);
        c.Glow(470, 560, 1000, Tone.Hex("FFE9A8").Fade(.6f));
        for (var row = 0; row < 2; row++)
            for (var x = -20f - row * 30; x < Width;)
            {
                var (wide, tall) = (34 + Dice.Next(50) + row * 16, 40 + Dice.Next(150));
                Wall(c, [new(x, 1380), new(x + wide, 1380), new(x, 1210 + row * 90 - tall * .8f), new(x + wide, 1210 + row * 90 - tall * .8f)],
                    Tone.Hex(row == 0 ? "4A3884" : "1C174A"), Tone.Hex(row == 0 ? "7A5498" : "2C2264"), 3, 10, Tone.Hex("FFD98A"), 3);
                x += wide + 2;
            }
        // the city is far below the moon on which she sits
        c.Wash(SKBlendMode.SrcOver, new SKPoint(0, 1060), new SKPoint(0, 1400), Tone.Hex("B06AA0").Fade(0), Tone.Hex("3A2A7A").Fade(.7f));
        // it was drawn for another place, size and tilt of hers
        c.Move(Face.X, Face.Y, () => c.Move(-403, -372, () => Seat(c)), Card.Zoom / .55f, Card.Turn + 6);
    }

    static void Seat(SKCanvas c)
    {
        Crescent(c);
        // where she sits, and what her lap throws on the moon
        c.Spot(490, 862, 190, 46, Tone.Hex("7A3A78").Fade(.6f), .3f);
        c.Spot(690, 990, 120, 150, Tone.Hex("7A3A78").Fade(.34f), .2f);
        Veil(c, "1020,250 860,190 700,330 560,420 400,560 250,560 140,420 -60,470", 30, 46, 40, 34, 42, 50, 44, 20);
    }

    /// <summary>A gown of feathers, as light as the air: it floats behind her and winds back.</summary>
    static void Veil(SKCanvas c, string through, params float[] widths)
    {
        var veil = new Ribbon(Curve.Points(through), Ribbon.Widths(widths));
        using var cloth = veil.Outline;
        c.Fill(cloth, new SKPoint(1000, 200), new SKPoint(0, 600), Tone.Hex("FFD0E0").Fade(.5f), Tone.Hex("FFF4D8").Fade(.86f), Tone.Hex("F0A8D0").Fade(.7f),
            Tone.Hex("C8B0FF").Fade(.4f));
        foreach (var (from, to, strength) in new[] { (-1f, -.8f, .9f), (-.3f, -.1f, .35f), (.3f, .62f, .3f), (.88f, 1f, .9f) })
        {
            using var fold = veil.Slice(0, 1, _ => from, _ => to);
            c.Fill(fold, Tone.White.Fade(strength));
        }
    }

    static void Crescent(SKCanvas c)
    {
        using var whole = Geo.Disc(490, 570, 490);
        // the earth's light shows the rest of it
        c.Fill(whole, new SKPoint(900, 100), new SKPoint(200, 900), Tone.Hex("5A50B8").Fade(.75f), Tone.Hex("9A78D0").Fade(.8f));
        using var bite = Geo.Disc(650, 330, 440);
        using var moon = whole.Op(bite, SKPathOp.Difference) ?? throw new InvalidOperationException("no moon");
        c.Fill(moon, new SKPoint(100, 300), new SKPoint(760, 1060), Tone.Hex("FFFBE4"), Tone.Hex("FFF4C0"), Tone.Hex("FFEEC8"));
        c.Inside(moon, () =>
        {
            foreach (var (x, y, r) in new[] { (100f, 560f, 36f), (210, 800, 56), (370, 960, 32), (620, 1000, 48), (130, 400, 20), (300, 890, 18),
                (480, 1010, 22), (70, 690, 16) })
            {
                using var crater = Geo.Disc(x, y, r);
                c.Fill(crater, new SKPoint(x - r, y - r), new SKPoint(x + r, y + r), Tone.Hex("C8A0C8").Fade(.55f), Tone.Hex("FFF4D8").Fade(.3f));
                c.Crescent(crater, new(4, 5), Tone.Hex("FFF8D8").Fade(.7f));
            }
        });
        c.Crescent(moon, new(-10, -12), Tone.Hex("C8708A").Fade(.35f));
    }

    public override void Before(SKCanvas c) => Near(c, () =>
    {
        Mass(c, $"-60,1400! -60,1260 80,1200 200,1270 360,1260 470,1330 620,1340 700,1400!", "3A2A7A", "120F3A");
        Mass(c, $"1020,1400! 1020,1230 900,1220 820,1310 700,1340 640,1400!", "4A3488", "120F3A");
    }, 12);
}
