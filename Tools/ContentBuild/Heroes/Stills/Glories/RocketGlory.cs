using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>It worked! Above the clouds, on a trail of smoke.</summary>
sealed class RocketGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFF0A8"), Tone.Hex("8A64D0"), new(.6f, -.8f));
    public override Statue Statue(Suit suit) => new RocketStatue(suit);
    public override Flurry Flurry => new(new(700, 400), Flurry.Star, ("FFF0A0", "F0883A"), ("FFFFFF", "A88AF0")) { Size = 40 };
    public override int Dust => 8;
    public override float Brush => -48;

    public override void Behind(SKCanvas c)
    {
        Sky(c, "0C2E5E", "147A9A", "5AC8C0", "FFE8A8");
        for (var i = 0; i < 40; i++) c.Spot(Dice.Next(Width), Dice.Next(420), 3, 3, Tone.White.Fade(.8f), .5f);
        Disc(c, 610, 170, 120, Tone.Hex("FFF4C0"), Tone.Hex("FFC070"), .4f);
        foreach (var (x, y, r) in new[] { (570f, 140f, 22f), (650, 200, 30), (630, 110, 12), (560, 220, 14), (690, 130, 16) })
        {
            using var crater = Geo.Disc(x, y, r);
            c.Fill(crater, Tone.Hex("E8A860").Fade(.5f), Tone.Hex("FFE8B0").Fade(.4f));
        }
        for (var i = 0; i < 9; i++) c.Sparkle(Dice.Next(Width), Dice.Next(620), 9 + Dice.Next(13));
        // the air rushes past
        foreach (var (x, y, length) in new[] { (-40f, 560f, 330f), (60, 700, 200), (620, 620, 380), (700, 480, 240), (-60, 330, 200), (800, 330, 260) })
            c.Stroke($"{x},{y} {x + length / 2},{y - length * .19f} {x + length},{y - length * .38f}", 9, Tone.White.Fade(.5f), .5f, 0);
        Clouds(c, 1010, 58, "2A7A9A", "8AD0CC", "FFF4D8");
        Town(c);
        (float X, float Y, float Radius)[] puffs = [.. Enumerable.Range(0, 30).Select(i => i / 29f).Select(t =>
            (170 - 260 * t + 90 * (Dice.NextSingle() - .5f), 1130 + 260 * t + 90 * (Dice.NextSingle() - .5f), 50 + 90 * t))];
        foreach (var (x, y, r) in puffs) c.Spot(x, y, r * 1.5f, r * 1.5f, Tone.Hex("FF8A4A").Fade(.35f), .5f);
        Puffs(c, "D8704A", "FFC890", "FFFDF0", puffs);
        Clouds(c, 1240, 92, "2A6A94", "9AD8D4", "FFFAE8");
        Fire(c, new(150, 1010));
    }

    /// <summary>It blows out of the nozzle and down to the left.</summary>
    static void Fire(SKCanvas c, SKPoint nozzle) => c.Move(nozzle.X, nozzle.Y, () =>
    {
        c.Glow(-90, 0, 330, Tone.Hex("FF9A3A").Fade(.8f));
        foreach (var (size, color) in new[] { (1f, "FF5A2E"), (.72f, "FFA83A"), (.44f, "FFE45A") })
            c.Move(0, 0, () =>
            {
                using var flame = Curve.Closed($@"50,-50! -60,-92 -190,-84 -330,-110! -270,-50 -300,-24 -450,10! -290,30 -260,56 -320,110!
                    -180,84 -60,92 50,50!");
                c.Fill(flame, Tone.Hex(color));
            }, size);
        c.Layer(SKBlendMode.Screen, () => c.Glow(-60, 0, 360, Tone.Hex("FFB84A").Fade(.9f)));
    }, turn: -24);

    /// <summary>A bank of clouds with round heads, each lit from above.</summary>
    void Clouds(SKCanvas c, float y, float size, string dark, string middle, string light)
    {
        (float X, float Y, float Radius)[] heads = [.. Enumerable.Range(0, (int)(1400 / size)).Select(i =>
            (i * size * .8f - 60, y - size * .7f * MathF.Sin(i * 1.7f), size * (.7f + .5f * Dice.NextSingle())))];
        Puffs(c, dark, middle, light, heads);
        c.Wash(SKBlendMode.SrcOver, new SKPoint(0, y), new SKPoint(0, y + size * 2.4f), Tone.Hex(dark).Fade(0), Tone.Hex(dark).Fade(.85f));
    }

    /// <summary>Where she started, far below: towers that stand out of the clouds, and a hole in one roof.</summary>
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

    public override void Before(SKCanvas c) => Near(c, () =>
        Mass(c, $"-60,1400! -60,1290 120,1240 260,1320 460,1290 640,1350 840,1260 1020,1300! 1020,1400!", "C8ECE8", "2A6A94"), 12);
}
