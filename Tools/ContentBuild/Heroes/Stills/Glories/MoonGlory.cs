using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>In the hollow of the moon, high above a sleeping city.</summary>
sealed class MoonGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFE9B0"), Tone.Hex("5A4AB8"), new(-.85f, -.15f)) { Rim = .45f };
    public override Statue Statue(Suit suit) => new CrescentStatue(suit);
    public override Statue OnCard(Suit suit) => new CrescentStatue(suit, true);
    public override Flurry Flurry => new(Face, Flurry.Petal, ("FFD8EC", "A85AB8"), ("FFE8A8", "C8785A")) { Size = 50, Twist = 110 };
    public override int Dust => 0;
    public override float Brush => 8;
    public override float Sinks => .3f;
    public override (float X, float Y, float Size)[] Gleams => [(746, 66, 26)];

    public override void Behind(SKCanvas c)
    {
        Sky(c, "0C0A2E", "17124C", "2C2470", "7A4A96", "E88A8A");
        for (var i = 0; i < 90; i++) c.Spot(Dice.Next(Width), Dice.Next(1000), 2 + Dice.Next(3), 2 + Dice.Next(3), Tone.White.Fade(.7f), .5f);
        City(c);
        Shadowed(c);
        using var moon = Crescent();
        c.Layer(SKBlendMode.Screen, () => c.Fill(moon, Tone.Hex("FFC860").Fade(.8f)), 46);
        c.Fill(moon, Face + new SKPoint(-160, -120), Face + new SKPoint(260, 760),
            Tone.Hex("FFFCE8"), Tone.Hex("FFF0B0"), Tone.Hex("FFCF5E"), Tone.Hex("F09A4A"));
        c.Inside(moon, () =>
        {
            foreach (var (x, y, r) in new[] { (-250f, 230f, 26f), (-225, 340, 40), (-130, 500, 58), (30, 640, 44), (-60, 610, 18), (190, 680, 56),
                (330, 640, 30), (420, 560, 20), (-190, 430, 15) })
            {
                var at = Face + new SKPoint(x, y);
                using var crater = Geo.Disc(at.X, at.Y, r);
                c.Fill(crater, at - new SKPoint(r, r), at + new SKPoint(r, r), Tone.Hex("D88A4A").Fade(.5f), Tone.Hex("FFE08A").Fade(.4f));
                c.Crescent(crater, new(4, 5), Tone.Hex("FFF8D8").Fade(.7f));
            }
        });
        c.Crescent(moon, new(-9, -11), Tone.Hex("B04A5A").Fade(.4f));
    }

    /// <summary>Its lower curve is her seat, and its points reach up on both sides of her.</summary>
    SKPath Crescent()
    {
        using var whole = Geo.Disc(Face.X + 80, Face.Y + 252, 490);
        using var dark = Hidden();
        return whole.Op(dark, SKPathOp.Difference) ?? throw new InvalidOperationException("no moon");
    }

    /// <summary>What of the moon lies in shadow.</summary>
    SKPath Hidden() => Geo.Disc(Face.X + 110, Face.Y + 120, 390);

    /// <summary>A thin ring of light runs round the moon's dark part, behind her head.</summary>
    void Shadowed(SKCanvas c)
    {
        using var dark = Hidden();
        c.Layer(SKBlendMode.Screen, () => c.Line(dark, Tone.Hex("FFB850").Fade(.8f), 40), 26);
        c.Fill(dark, Tone.Hex("2A2A7E"), Tone.Hex("3E3A9A"), Tone.Hex("5A48A8"));
        c.Line(dark, Tone.Hex("FFF0C0"), 7);
    }

    /// <summary>Her shadow falls on the moon.</summary>
    public override void Under(SKCanvas c, SKImage figure)
    {
        using var moon = Crescent();
        c.Inside(moon, () => c.Layer(SKBlendMode.Multiply, () => c.Move(16, 26, () => c.Aura(figure, Tone.Hex("8A4A8A").Fade(.7f), 8))));
    }

    /// <summary>The star above her palm shines, and the moon from below.</summary>
    public override void Before(SKCanvas c) => c.Layer(SKBlendMode.Screen, () =>
    {
        c.Glow(Face.X - 340, Face.Y + 130, 210, Tone.Hex("FFC850").Fade(.7f));
        c.Glow(Face.X + 80, Face.Y + 690, 320, Tone.Hex("FF8A2A").Fade(.45f));
    });

    /// <summary>It sleeps far below.</summary>
    void City(SKCanvas c)
    {
        for (var row = 0; row < 3; row++)
            for (var x = -10f - row * 30; x < Width;)
            {
                var (wide, tall) = (14 + Dice.Next(20) + row * 12, 20 + Dice.Next(60) * (1 + row * .4f));
                Wall(c, [new(x, 1380), new(x + wide, 1380), new(x, 1215 + row * 50 - tall), new(x + wide, 1215 + row * 50 - tall)],
                    Tone.Hex(row == 0 ? "7A4A8E" : row == 1 ? "3E2E7A" : "1A1548"), Tone.Hex(row == 0 ? "9A5A94" : row == 1 ? "54408E" : "2A2260"), 3, 9,
                    Tone.Hex("FFD98A"), 3);
                x += wide + 1;
            }
    }
}
