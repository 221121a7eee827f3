using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A bed of clouds, and stars on strings.</summary>
sealed class DreamGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFE9B4"), Tone.Hex("8A74E0"), new(-.5f, -.8f)) { Depth = .6f };
    public override Statue Statue(Suit suit) => new Sleeper();
    public override Flurry Flurry => new(Face, Flurry.Star, ("FFF8D0", "F0A84A"), ("E8D8FF", "9A7AE8")) { Size = 40, Twist = 90 };
    public override Statue Blow(Suit suit) => new PillowStatue(suit);
    public override float Brush => -6;
    public override float Halo => .08f;
    public override int Dust => 0;

    public override void Behind(SKCanvas c)
    {
        Sky(c, "080826", "1A1460", "4A2E9A", "8A4AB0");
        for (var i = 0; i < 90; i++) c.Spot(Dice.Next(Width), Dice.Next(1000), 2 + Dice.Next(3), 2 + Dice.Next(3), Tone.Hex("FFF0D0").Fade(.85f), .5f);
        // the way of milk
        Stream(c, "-80,250 200,180 420,60 700,-60", Tone.Hex("7A5AE0"), 90, 120, 100, 70);
        for (var i = 0; i < 9; i++) c.Sparkle(Dice.Next(Width), Dice.Next(760), 10 + Dice.Next(16));
        foreach (var (x, y, r, turn) in new[] { (70f, 330f, 30f, -12f), (600, 40, 26, -6), (760, 110, 34, 14), (250, 150, 100, 10), (905, 60, 30, -14) })
            Lantern(c, x, y, r, turn);
        Puffs(c, "1E1660", "3E3498", "8A80E0", (40, 640, 110), (170, 610, 100), (700, 300, 130), (830, 200, 120), (960, 170, 150));
        Puffs(c, "221A6C", "4638A4", "948AE8", [.. Enumerable.Range(0, 26).Select(i =>
            (i * 40f, 860 - i * 20f + 60 * MathF.Cos(i * 1.9f), 110 + 34 * MathF.Sin(i * 1.3f)))]);
        // her bed
        Puffs(c, "2A2080", "5244B4", "A8A0F0", [.. Enumerable.Range(0, 22).Select(i =>
            (i * 48f - 20, 1130 - i * 18f + 34 * MathF.Cos(i * 2.3f), 126 + 26 * MathF.Sin(i * 1.7f)))]);
        // she sinks into it
        foreach (var (x, y, wide, high) in new[] { (520f, 980f, 330f, 110f), (280, 1130, 260, 70), (790, 760, 150, 240) })
            c.Spot(x, y, wide, high, Tone.Hex("3A2490").Fade(.6f), .2f);
    }

    /// <summary>A star that shines, on its string.</summary>
    static void Lantern(SKCanvas c, float x, float y, float radius, float turn)
    {
        c.Trace($"{x},-20! {x},{y}!", Tone.Hex("FFE0A0").Fade(.7f), 3);
        c.Layer(SKBlendMode.Screen, () => c.Glow(x, y + radius, radius * 3.6f, Tone.Hex("FF8A3A").Fade(.6f)));
        c.Move(x, y + radius, () =>
        {
            using var star = Geo.Star(0, 0, radius, 5, .54f, radius * .16f);
            c.Line(star, Tone.Hex("B85A3A"), radius * .1f);
            c.Fill(star, Tone.Hex("FFFBE0"), Tone.Hex("FFD45A"), Tone.Hex("FF9A4A"));
            // each point has a lit side
            for (var i = 0; i < 5; i++)
                c.Move(0, 0, () =>
                {
                    using var side = Curve.Poly(0, 0, 0, -radius * .9f, radius * .3f, -radius * .42f);
                    c.Fill(side, Tone.Hex("FF8A3A").Fade(.3f));
                }, turn: i * 72);
        }, turn: turn);
    }

    public override void Before(SKCanvas c)
    {
        // the star shines on her face
        c.Layer(SKBlendMode.SoftLight, () => c.Glow(Face.X - 60, Face.Y - 30, 420, Tone.Hex("FFD890").Fade(.7f)));
        Puffs(c, "3A2C94", "6E5CCC", "CFC4FF", (640, 1150, 90), (760, 1090, 110), (880, 1010, 120), (985, 930, 110));
        Puffs(c, "4A36A0", "9A7CE0", "F6EAFF", (10, 1220, 110), (150, 1270, 100), (300, 1290, 110), (460, 1260, 110), (610, 1230, 110), (760, 1210, 120),
            (930, 1160, 130));
        Near(c, () => Puffs(c, "2A1E74", "6A4EBC", "C8ACF8", (30, 1400, 150), (250, 1460, 150), (460, 1440, 120), (640, 1450, 124), (820, 1420, 130),
            (985, 1380, 120)), 6);
    }
}
