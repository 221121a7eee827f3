using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>In the hollow of the moon, high above a sleeping city.</summary>
sealed class MoonGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFE9B0"), Tone.Hex("5A4AB8"), new(-.85f, -.15f)) { Rim = .45f, IsDeep = true };
    public override Statue Statue(Suit suit) => new CrescentStatue(suit);
    public override Statue OnCard(Suit suit) => new CrescentStatue(suit, true);
    public override (float X, float Y, float Size)[] Gleams => [(152, 366, 30)];
    public override Flurry Flurry => new(Face, Flurry.Petal, ("FFD8EC", "A85AB8"), ("FFE8A8", "C8785A")) { Size = 50, Twist = 110 };
    public override int Dust => 0;
    public override float Brush => 8;
    public override float Sinks => .3f;

    /// <summary>The moon is as large as she is.</summary>
    float Large => Card.Zoom / .78f;

    public override void Behind(SKCanvas c)
    {
        Sky(c, "0C0A2E", "17124C", "2C2470", "7A4A96", "E88A8A");
        for (var i = 0; i < 90; i++) c.Spot(Dice.Next(Width), Dice.Next(1000), 2 + Dice.Next(3), 2 + Dice.Next(3), Tone.White.Fade(.7f), .5f);
        City(c);
        Shadowed(c);
        using var moon = Crescent();
        c.Layer(SKBlendMode.Screen, () => c.Fill(moon, Tone.Hex("FFC860").Fade(.8f)), 46);
        c.Fill(moon, Face + new SKPoint(-160, -120), Face + new SKPoint(260, 760),
            Tone.Hex("FFFCE8"), Tone.Hex("FFF4C0"), Tone.Hex("FFE48A"), Tone.Hex("FFD870"));
        c.Inside(moon, () =>
        {
            Plains(c);
            foreach (var (x, y, r) in new[] { (-250f, 230f, 26f), (-225, 340, 40), (-130, 500, 58), (30, 640, 44), (-60, 610, 18), (190, 680, 56),
                (330, 640, 30), (420, 560, 20), (-190, 430, 15), (-300, 300, 14), (-262, 400, 18), (-40, 668, 26), (100, 700, 20), (-10, 570, 12),
                (270, 706, 16), (-200, 540, 20), (106, 610, 13), (470, 480, 26), (520, 390, 16) }) Crater(c, Face + new SKPoint(x, y).Times(Large), r * Large);
        });
        c.Crescent(moon, new(-9, -11), Tone.Hex("B04A5A").Fade(.4f));
        Ledge(c);
    }

    /// <summary>Dark plains of old lava, and pale dust between them.</summary>
    void Plains(SKCanvas c)
    {
        foreach (var (size, strength) in new[] { (.007f, .55f), (.04f, .24f) })
        {
            using var noise = SKShader.CreatePerlinNoiseFractalNoise(size, size * 1.5f, 4, Card.Seed);
            using var tones = SKColorFilter.CreateColorMatrix([2.2f, 1.4f, 0, 0, -1.3f, 2, 1.3f, 0, 0, -1.28f, 1.9f, 1.2f, 0, 0, -1.2f, 0, 0, 0, 0, strength]);
            using var dust = new SKPaint { Shader = noise, ColorFilter = tones, BlendMode = SKBlendMode.SoftLight };
            c.DrawPaint(dust);
        }
    }

    /// <summary>The light comes from the upper left: the wall on that side is dark, the one across from it bright, and dust lies in rays round it.</summary>
    static void Crater(SKCanvas c, SKPoint at, float r)
    {
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(i * .7f + r);
            c.Stroke($"{at.X + cos * r},{at.Y + sin * r} {at.X + cos * r * 1.5f},{at.Y + sin * r * 1.5f} {at.X + cos * r * 2},{at.Y + sin * r * 2}", r * .16f,
                Tone.Hex("FFF4C8").Fade(.3f), 0, .1f);
        }
        using var rim = Geo.Disc(at.X, at.Y, r * 1.12f);
        using var bowl = Geo.Disc(at.X, at.Y, r);
        c.Fill(rim, at - new SKPoint(r, r), at + new SKPoint(r, r), Tone.Hex("FFFBE0").Fade(.9f), Tone.Hex("FFE8A0").Fade(.4f), Tone.Hex("A84E3A").Fade(.6f));
        c.Fill(bowl, at - new SKPoint(r * .8f, r * .8f), at + new SKPoint(r * .8f, r * .8f), Tone.Hex("A8503A"), Tone.Hex("E8944A"), Tone.Hex("FFD27A"));
        c.Crescent(bowl, new(-r * .12f, -r * .14f), Tone.Hex("FFF6D0").Fade(.85f));
        if (r > 30) c.Spot(at.X, at.Y, r * .16f, r * .13f, Tone.Hex("FFE8A8"), .5f);
    }

    /// <summary>The moon is thick enough to sit on: one looks down on its inner side, and its face begins below that.</summary>
    void Ledge(SKCanvas c)
    {
        using var dark = Hidden();
        using var front = Geo.Disc(Face.X + 110 * Large, Face.Y + 372 * Large, 400 * Large);
        using var ledge = front.Op(dark, SKPathOp.Difference);
        using var moon = Crescent();
        c.Inside(moon, () =>
        {
            c.Fill(ledge, Tone.Hex("FFFBE0"), Tone.Hex("FFEBA0"), Tone.Hex("FFD45A"));
            c.Line(front, Tone.Hex("C8662E").Fade(.75f), 4);
        });
    }

    /// <summary>Its lower curve is her seat, and its points reach up on both sides of her.</summary>
    SKPath Crescent()
    {
        using var whole = Geo.Disc(Face.X + 80 * Large, Face.Y + 340 * Large, 545 * Large);
        using var dark = Hidden();
        return whole.Op(dark, SKPathOp.Difference) ?? throw new InvalidOperationException("no moon");
    }

    /// <summary>What of the moon lies in shadow.</summary>
    SKPath Hidden() => Geo.Disc(Face.X + 110 * Large, Face.Y + 120 * Large, 390 * Large);

    /// <summary>A thin ring of light runs round the moon's dark part, behind her head.</summary>
    void Shadowed(SKCanvas c)
    {
        using var dark = Hidden();
        c.Layer(SKBlendMode.Screen, () => c.Line(dark, Tone.Hex("FFB850").Fade(.8f), 40), 26);
        c.Fill(dark, Tone.Hex("0C2E70"), Tone.Hex("1466A0"), Tone.Hex("3EAABE"));
        c.Line(dark, Tone.Hex("FFF0C0"), 7);
    }

    /// <summary>The sky is drawn on it in gold: the ways of the planets, and the figures of the stars.</summary>
    void Chart(SKCanvas c) => c.Move(Face.X + 110 * Large, Face.Y + 120 * Large, () =>
    {
        var gold = Tone.Hex("FFE9A0");
        c.Layer(SKBlendMode.Screen, () => c.Glow(-40, -120, 420, Tone.Hex("6AE0F0").Fade(.6f)));
        foreach (var radius in new[] { 250f, 318, 372 })
        {
            using var way = Geo.Disc(0, 0, radius);
            c.Line(way, gold.Fade(.8f), 3);
        }
        for (var degree = 0; degree < 360; degree += 6)
            c.Move(0, 0, () => c.Trace($"0,-372! 0,{(degree % 30 == 0 ? -318 : -350)}!", gold.Fade(.8f), 3), turn: degree);
        for (var i = 0; i < 16; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            using var star = Geo.Star(sin * (i % 2 == 0 ? 318 : 250), cos * (i % 2 == 0 ? 318 : 250), i % 3 == 0 ? 24 : 15, 4, .34f);
            c.Fill(star, Tone.Hex("FFFBE0"));
        }
    }, Large);

    /// <summary>Her shadow falls on the moon.</summary>
    public override void Under(SKCanvas c, SKImage figure)
    {
        using (var dark = Hidden()) c.Inside(dark, () => Chart(c));
        new Swarm("170,400 60,560 20,760 60,960 220,1110 460,1190 720,1230 960,1180", [30, 40, 50, 54, 54, 50, 44, 40], 70) { Size = .3f }
            .Draw(c, 6, i => Star(c, i));
        using var moon = Crescent();
        c.Inside(moon, () => c.Layer(SKBlendMode.Multiply, () =>
        {
            c.Move(9, 32, () => c.Aura(figure, Tone.Hex("C88AA0").Fade(.85f), 9));
            c.Move(3, 12, () => c.Aura(figure, Tone.Hex("B0687A"), 3));
        }));
    }

    /// <summary>One of those that have come out of the one in her hand.</summary>
    static void Star(SKCanvas c, int i)
    {
        c.Layer(SKBlendMode.Screen, () => c.Glow(0, 0, 2, Tone.Hex("FFB030").Fade(.6f)));
        using var star = Geo.Star(0, 0, 1, i % 3 == 0 ? 5 : 4, i % 3 == 0 ? .5f : .3f);
        c.Fill(star, Tone.Hex("FFFFF0"), Tone.Hex("FFD04A"));
    }

    /// <summary>She sits in the light of her star, with the night behind her.</summary>
    public override void Upon(SKCanvas c)
    {
        c.Wash(SKBlendMode.SrcOver, new SKPoint(420, 420), new SKPoint(900, 1240), Tone.Hex("160A4E").Fade(0), Tone.Hex("160A4E").Fade(.4f));
        // both her knees are in it
        c.Glow(690, 850, 190, Tone.Hex("E8D8FF").Fade(.55f));
        c.Glow(860, 880, 250, Tone.Hex("F0E4FF").Fade(.9f));
        // on hair it would be gray
        c.Glow(250, 520, 360, Tone.Hex("FFD890").Fade(.5f));
    }

    /// <summary>The star in her fingers shines, and the moon from below.</summary>
    public override void Before(SKCanvas c)
    {
        c.Layer(SKBlendMode.SoftLight, () => c.Glow(Face.X - 270 * Large, Face.Y + 100 * Large, 420, Tone.Hex("FFC040").Fade(.7f)));
        c.Layer(SKBlendMode.Screen, () =>
        {
            c.Glow(Face.X - 280 * Large, Face.Y + 90 * Large, 230, Tone.Hex("FFA830").Fade(.42f));
            c.Glow(Face.X + 80, Face.Y + 690 * Large, 320, Tone.Hex("FF8A2A").Fade(.3f));
        });
        Lock(c);
        Bough(c);
    }

    /// <summary>Her hair falls over the ear, behind the star that hangs there.</summary>
    void Lock(SKCanvas c) => c.Move(Face.X, Face.Y, () =>
    {
        using var star = Curve.Poly(113, -28, 124, -20, 138, -19, 126, -10, 122, 3, 114, -5, 97, -7, 110, -17);
        using var hair = Curve.Closed($"95,-22! 92,10 97,50 113,112! 124,64 131,26 131,-22!");
        c.ClipPath(star, SKClipOperation.Difference, true);
        c.Fill(hair, new SKPoint(110, -20), new SKPoint(112, 110), Tone.Hex("2C1058"), Tone.Hex("361472"), Tone.Hex("42208A"));
        c.Stroke($"95,-20 92,10 97,50 113,112", 3, Tone.Hex("1A0A3C"), .5f, .5f);
        c.Stroke($"108,4 110,40 115,84", 4, Tone.Hex("6A40A8"), .4f, 0);
    });

    /// <summary>It sleeps far below, half under clouds on which the moon shines.</summary>
    void City(SKCanvas c)
    {
        for (var x = -20f; x < Width; x += 34 + Dice.Next(40)) Tower(c, x, 1230, 24 + Dice.Next(34), 40 + Dice.Next(90), "D07A92", "A05C9C", 0);
        c.Wash(SKBlendMode.Screen, new SKPoint(0, 1060), new SKPoint(0, 1250), Tone.Hex("FF9A8A").Fade(0), Tone.Hex("FF9A8A").Fade(.5f));
        for (var x = -30f; x < Width; x += 70 + Dice.Next(50)) Tower(c, x, 1340, 44 + Dice.Next(34), 90 + Dice.Next(110), "9A5AA0", "5E3C94", 3);
        foreach (var (x, tall) in new[] { (456f, 300f), (716, 214), (896, 330) }) Pagoda(c, x, 1340, tall);
        Clouds(c, 1310, 70, "4A3488", "B47CC0", "FFD8C0");
        for (var x = -60f; x < Width; x += 110 + Dice.Next(70)) Tower(c, x, 1420, 62 + Dice.Next(40), 80 + Dice.Next(90), "3A2874", "221A58", 3);
        Clouds(c, 1385, 100, "241C5C", "6A4EA4", "F0A8B8");
    }

    /// <summary>Its roofs get smaller upwards, with light below each of them.</summary>
    static void Pagoda(SKCanvas c, float x, float foot, float tall)
    {
        const int floors = 5;
        var floor = tall * .8f / floors;
        c.Trace($"{x},{foot - tall}! {x},{foot - tall * .7f}!", Tone.Hex("4A2E84"), 5);
        for (var i = 0; i < floors; i++)
        {
            var (y, half) = (foot - floor * i, tall * (.2f - .026f * i));
            using var wall = Geo.Poly(0, new(x - half * .62f, y), new(x - half * .62f, y - floor), new(x + half * .62f, y - floor), new(x + half * .62f, y));
            c.Fill(wall, Tone.Hex("FF9A6A"), Tone.Hex("FFE8A0"));
            // paper in frames of wood
            for (var bar = -3; bar < 4; bar++)
                c.Trace($"{x + bar * half * .2f},{y}! {x + bar * half * .2f},{y - floor}!", Tone.Hex("5A2A60"), bar % 3 == 0 ? 4 : 2);
            c.Trace($"{x - half * .62f},{y - floor * .3f}! {x + half * .62f},{y - floor * .3f}!", Tone.Hex("5A2A60"), 2);
            using var roof = Curve.Closed($@"{x - half * 1.3f},{y - floor * .62f}! {x - half * .7f},{y - floor * .8f} {x - half * .5f},{y - floor * 1.12f}!
                {x + half * .5f},{y - floor * 1.12f}! {x + half * .7f},{y - floor * .8f} {x + half * 1.3f},{y - floor * .62f}!");
            c.Fill(roof, Tone.Hex("6A48A8"), Tone.Hex("3A2670"));
            c.Inside(roof, () =>
            {
                for (var tile = -6; tile < 7; tile++)
                    c.Trace($"{x + tile * half * .09f},{y - floor * 1.12f}! {x + tile * half * .2f},{y - floor * .6f}!", Tone.Hex("B08AD8").Fade(.7f), 2);
            });
            c.Crescent(roof, new(0, 3), Tone.Hex("FFC8A0").Fade(.7f));
        }
    }

    /// <summary>A sea of them, with gaps.</summary>
    void Clouds(SKCanvas c, float y, float size, string dark, string middle, string light) => c.Layer(SKBlendMode.SrcOver, () => Puffs(c, dark, middle, light,
        [.. Enumerable.Range(0, (int)(1500 / size)).Where(i => i % 5 != 3).Select(i =>
            (i * size * .7f - 40, y + size * .3f * MathF.Sin(i * 2.1f), size * (.6f + .5f * Dice.NextSingle())))]), 2);

    /// <summary>Each ends in its own way: with a spire, a curved roof, or steps.</summary>
    /// <param name="lights">columns of windows</param>
    void Tower(SKCanvas c, float x, float foot, float wide, float tall, string low, string high, int lights)
    {
        var (top, middle, half) = (foot - tall, x + wide / 2, wide / 2);
        using var roof = Dice.Next(4) switch
        {
            0 => Curve.Closed($@"{x + 4},{top + 2}! {middle - 3},{top - half * .7f}! {middle},{top - wide * 1.5f}! {middle + 3},{top - half * .7f}!
                {x + wide - 4},{top + 2}!"),
            1 => Curve.Closed($@"{x - half * .4f},{top + 2}! {middle - half * .5f},{top - half * .3f} {middle},{top - half * 1.1f}!
                {middle + half * .5f},{top - half * .3f} {x + wide + half * .4f},{top + 2}!"),
            2 => Curve.Closed($@"{x + half * .3f},{top + 2}! {x + half * .3f},{top - half * .5f}!
                {x + half * 1.4f},{top - half * .5f}! {x + half * 1.4f},{top + 2}!"),
            _ => Geo.Oval(middle, top + 2, half * .8f, half * .7f),
        };
        c.Fill(roof, Tone.Hex(high));
        if (lights > 0)
            Wall(c, [new(x, foot), new(x + wide, foot), new(x, top), new(x + wide, top)], Tone.Hex(low), Tone.Hex(high), lights, 8, Tone.Hex("FFD98A"), 3);
        else
        {
            using var wall = Geo.Poly(0, new(x, foot), new(x, top), new(x + wide, top), new(x + wide, foot));
            c.Fill(wall, Tone.Hex(high), Tone.Hex(low));
        }
        // the moon is above them
        c.Trace($"{x},{top}! {x + wide},{top}!", Tone.Hex("FFC8A0").Fade(.5f), 2);
    }

    /// <summary>A bough in bloom reaches up to her. It lies in the dark, and only its edge is in the moon's light.</summary>
    void Bough(SKCanvas c)
    {
        foreach (var (through, wide) in new[] { ("-40,1372 70,1318 190,1304 300,1332 392,1322", 30f), ("60,1322 92,1250 76,1180 104,1120", 17),
            ("232,1308 276,1270 330,1262", 12) })
        {
            using var wood = new Ribbon(Curve.Points(through), t => wide * (1 - .8f * t) / 2).Outline;
            c.Fill(wood, Tone.Hex("2A1440"), Tone.Hex("160A30"));
            c.Crescent(wood, new(-2, 4), Tone.Hex("E8A0B8"));
        }
        foreach (var (x, y, size, turn) in new[] { (16f, 1346f, 62f, 10f), (104, 1296, 50, 40), (78, 1196, 42, 0), (38, 1262, 30, 52), (206, 1302, 38, 20),
            (108, 1116, 22, 30), (326, 1262, 26, 8), (296, 1336, 30, 60), (392, 1322, 17, 24), (160, 1352, 44, 64) })
            c.Move(x, y, () => Flower(c, turn), size, turn);
    }

    /// <summary>A petal is one unit long.</summary>
    /// <param name="turn">of the whole flower, in degrees</param>
    static void Flower(SKCanvas c, float turn)
    {
        for (var i = 0; i < 5; i++)
            c.Move(0, 0, () =>
            {
                // the moon is above them to the right
                var lit = (i * 72 + turn) % 360 is < 75 or > 330;
                using var petal = Curve.Closed($"0,0! -.5,-.5 -.34,-1 0,-.86! .34,-1 .5,-.5");
                c.Fill(petal, new SKPoint(0, -1), default, Tone.Hex(lit ? "FFE4F0" : "FFA8D0"), Tone.Hex(lit ? "FF8AB8" : "C85AA0"));
                c.Line(petal, Tone.Hex("6A2060"), .04f);
            }, 1, i * 72);
        c.Spot(0, 0, .17f, .17f, Tone.Hex("FFE080"), .7f);
    }
}
