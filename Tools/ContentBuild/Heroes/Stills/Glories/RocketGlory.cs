using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>It worked! Above the clouds, on a trail of smoke.</summary>
sealed class RocketGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFC070"), Tone.Hex("7AA4F0"), new(.85f, -.5f)) { Depth = .5f, Rim = 1.5f, IsNear = true };
    public override Statue Statue(Suit suit) => new RocketStatue(suit, -1);
    public override Statue Blow(Suit suit) => new RocketStatue(suit, 1);
    public override Flurry Flurry => new(new(700, 400), Flurry.Star, ("FFF0A0", "F0883A"), ("FFFFFF", "A88AF0")) { Size = 40 };
    public override int Dust => 8;
    public override float Brush => -48;

    public override void Behind(SKCanvas c)
    {
        Sky(c, "0E2A66", "1578A6", "54C4C8", "FFE8A8");
        for (var i = 0; i < 40; i++) c.Spot(Dice.Next(Width), Dice.Next(420), 3, 3, Tone.White.Fade(.8f), .5f);
        for (var i = 0; i < 9; i++) c.Sparkle(Dice.Next(Width), Dice.Next(620), 9 + Dice.Next(13));
        // the air rushes past
        foreach (var (x, y, length) in new[] { (-60f, 420f, 300f), (40, 250, 200), (-80, 640, 220), (560, 1010, 300), (690, 900, 330), (-80, 860, 420),
            (-40, 1090, 360), (60, 150, 260), (520, 1190, 420) })
            c.Stroke($"{x},{y} {x + length / 2},{y - length * .22f} {x + length},{y - length * .44f}", 9, Tone.White.Fade(.5f), .5f, 0);
        Clouds(c, 1010, 58, "2A7A9A", "8AD0CC", "FFF4D8");
        Town(c);
        c.Move(812, 1160, () => c.Move(-800, -1160, () => Workshop(c)), 1.2f);
        Clouds(c, 1240, 92, "2A6A94", "9AD8D4", "FFFAE8");
        Smoke(c);
        Fire(c, new(600, 800));
    }

    /// <summary>It shows the loop that she has flown, and is the wider the nearer.</summary>
    void Smoke(SKCanvas c)
    {
        var loop = new Ribbon(Curve.Points("150,230 250,70 430,10 640,30 810,120 910,280 900,430 820,570 680,700"), t => 8 + 62 * t);
        List<(float X, float Y, float Radius)> puffs = [];
        for (var t = 0f; t < 1; t += .8f * (15 + 62 * t) / loop.Length)
        {
            var at = loop.Point(t, 1.5f * Dice.NextSingle() - .75f);
            puffs.Add((at.X, at.Y, (15 + 62 * t) * (.7f + .75f * MathF.Pow(Dice.NextSingle(), 2))));
        }
        foreach (var (x, y, r) in puffs) c.Spot(x, y, r * 1.5f, r * 1.5f, Tone.Hex("FF8A4A").Fade(.2f), .5f);
        Puffs(c, "9A70C0", "FFC8B0", "FFFDF0", [.. puffs]);
    }

    /// <summary>It blows out of the nozzle, up and to the right.</summary>
    static void Fire(SKCanvas c, SKPoint nozzle) => c.Move(nozzle.X, nozzle.Y, () =>
    {
        c.Glow(120, 0, 420, Tone.Hex("FF9A3A").Fade(.8f));
        foreach (var (size, color) in new[] { (1f, "FF5A2E"), (.78f, "FFA83A"), (.56f, "FFE45A"), (.34f, "FFFFF0") })
            c.Move(0, 0, () =>
            {
                using var flame = Curve.Closed($@"-50,-54! 70,-96 230,-92 430,-150! 350,-84 470,-62 640,-84! 520,-26 580,6 760,24! 560,44 440,58
                    500,132! 350,90 170,94 70,92 -50,54!");
                c.Fill(flame, Tone.Hex(color));
            }, size);
        c.Layer(SKBlendMode.Screen, () => c.Glow(80, 0, 420, Tone.Hex("FFB84A").Fade(.9f)));
    }, turn: -38);

    /// <summary>A bank of clouds with round heads, each lit from above.</summary>
    void Clouds(SKCanvas c, float y, float size, string dark, string middle, string light)
    {
        (float X, float Y, float Radius)[] heads = [.. Enumerable.Range(0, (int)(1400 / size)).Select(i =>
            (i * size * .8f - 60, y - size * .7f * MathF.Sin(i * 1.7f), size * (.7f + .5f * Dice.NextSingle())))];
        Puffs(c, dark, middle, light, heads);
        c.Wash(SKBlendMode.SrcOver, new SKPoint(0, y), new SKPoint(0, y + size * 2.4f), Tone.Hex(dark).Fade(0), Tone.Hex(dark).Fade(.85f));
    }

    /// <summary>The house of bricks where she built it: she has left through the roof, and the lamp in there is still on.</summary>
    static void Workshop(SKCanvas c)
    {
        const float left = 700, right = 900, eaves = 1060, ridge = 960;
        SKPoint lamp = new(810, 1000);
        new BrickHouse([new(left, 1260), new(right, 1260), new(left, eaves), new(right, eaves)], new(800, 1110), 12, 16).Draw(c, 3, 2);
        using var roof = Geo.Poly(0, new(left - 18, eaves + 8), new(left + 26, ridge), new(right - 26, ridge), new(right + 18, eaves + 8));
        c.Fill(roof, Tone.Hex("F08A5A"), Tone.Hex("A83E5A"));
        c.Inside(roof, () =>
        {
            for (var row = 0; row < 6; row++)
                for (var i = 0; i < 16; i++)
                {
                    using var tile = Geo.Oval(left - 20 + i * 16 + row % 2 * 8, eaves + 2 - row * 19, 8, 15);
                    c.Line(tile, Tone.Hex("6A1E4A").Fade(.7f), 2.4f);
                }
        });
        c.Line(roof, Tone.Hex("5A1A48"), 4);
        c.Layer(SKBlendMode.Screen, () => c.Glow(lamp.X, lamp.Y, 150, Tone.Hex("FFA83A").Fade(.8f)));
        using var hole = Curve.Poly(768, 1040, 776, 1012, 762, 994, 790, 984, 800, 968, 822, 980,
            846, 974, 850, 1002, 866, 1018, 846, 1034, 830, 1048, 806, 1036);
        c.Fill(hole, lamp, lamp + new SKPoint(60, 40), Tone.Hex("FFFBD0"), Tone.Hex("FFC04A"), Tone.Hex("F0783A"));
        // two rafters are left
        c.Inside(hole, () =>
        {
            foreach (var x in new[] { 788, 838 }) c.Trace($"{x},960! {x + (x - 800) / 4},1060!", Tone.Hex("7A2E3A"), 8);
        });
        c.Line(hole, Tone.Hex("5A1A48"), 5);
    }

    /// <summary>Towers that stand out of the clouds far below.</summary>
    void Town(SKCanvas c)
    {
        for (var x = 430f; x < Width;)
        {
            var (wide, tall) = (26 + Dice.Next(30), 40 + Dice.Next(120));
            Wall(c, [new(x, 1200), new(x + wide, 1200), new(x, 1120 - tall), new(x + wide, 1120 - tall)], Tone.Hex("1E5A80"), Tone.Hex("3A86A0"), 3, 9,
                Tone.Hex("FFE08A"), 3);
            c.Part($"{x - 5},{1122 - tall}! {x + wide / 2f},{1090 - tall}! {x + wide + 5},{1122 - tall}!", Shades.Of(Tone.Hex("F0785A")), .3f);
            x += wide + 8 + Dice.Next(20);
        }
    }

    public override void Before(SKCanvas c)
    {
        // the fire shines on the arm above it
        c.Layer(SKBlendMode.SoftLight, () => c.Glow(850, 570, 260, Tone.Hex("FFC04A")));
        Near(c, () => Mass(c, $"-60,1400! -60,1330 120,1310 260,1340 460,1300 640,1340 840,1250 1020,1280! 1020,1400!", "C8ECE8", "2A6A94"), 12);
        // shreds of cloud that she has just torn through
        Near(c, () =>
        {
            foreach (var (x, y, length, wide) in new[] { (-70f, 1010f, 300f, 26f), (-60, 800, 190, 16), (790, 1290, 330, 26), (830, 1090, 220, 16) })
                c.Stroke($"{x},{y} {x + length / 2},{y - length * .36f} {x + length},{y - length * .74f}", wide, Tone.White.Fade(.75f), .3f, 0);
        }, 3);
    }
}
