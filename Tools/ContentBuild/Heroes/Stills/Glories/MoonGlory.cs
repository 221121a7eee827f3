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
    public override (float X, float Y, float Size)[] Gleams => [(846, 226, 40)];

    public override void Behind(SKCanvas c)
    {
        Sky(c, "0C0A34", "201A68", "4A36A0", "9A58A8", "F08A90");
        for (var i = 0; i < 70; i++) c.Spot(Dice.Next(Width), Dice.Next(900), 2 + Dice.Next(3), 2 + Dice.Next(3), Tone.White.Fade(.8f), .5f);
        for (var i = 0; i < 7; i++) c.Sparkle(Dice.Next(Width), Dice.Next(600), 12 + Dice.Next(16));
        foreach (var (x, y, w, tall) in new[] { (180f, 1010f, 330f, 40f), (760, 930, 300, 34), (420, 1110, 420, 50), (900, 1120, 260, 40) })
            c.Spot(x, y, w, tall, Tone.Hex("FFC8B8").Fade(.4f), .15f);
        c.Glow(470, 640, 900, Tone.Hex("A87AF8").Fade(.55f));
        c.Glow(420, 740, 560, Tone.Hex("FFD8A8").Fade(.6f));
        for (var row = 0; row < 2; row++)
            for (var x = -20f - row * 30; x < Width;)
            {
                var (wide, tall) = (34 + Dice.Next(50) + row * 16, 40 + Dice.Next(150));
                Wall(c, [new(x, 1380), new(x + wide, 1380), new(x, 1210 + row * 90 - tall * .8f), new(x + wide, 1210 + row * 90 - tall * .8f)],
                    Tone.Hex(row == 0 ? "3A2C78" : "161240"), Tone.Hex(row == 0 ? "5C4494" : "241C5A"), 3, 10, Tone.Hex("FFD98A"), 3);
                x += wide + 2;
            }
        // the city is far below the moon on which she sits
        c.Wash(SKBlendMode.SrcOver, new SKPoint(0, 1060), new SKPoint(0, 1400), Tone.Hex("B06AA0").Fade(0), Tone.Hex("3A2A7A").Fade(.7f));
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

    public override void Before(SKCanvas c) =>
        Near(c, () => Mass(c, $"-60,1400! -60,1270 80,1230 200,1290 330,1290 470,1350 560,1400!", "3A2A7A", "120F3A"), 12);
}
