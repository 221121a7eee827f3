using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A bed of clouds, and stars on strings.</summary>
sealed class DreamGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFF2C8"), Tone.Hex("7A78E0"), new(.6f, -.8f)) { Depth = .6f };
    public override Statue Statue(Suit suit) => new PillowStatue(suit);
    public override Statue OnCard(Suit suit) => new Sleeper();
    public override Flurry Flurry => new(Face, Flurry.Star, ("FFF8D0", "F0A84A"), ("E8D8FF", "9A7AE8")) { Size = 40, Twist = 90 };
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
        foreach (var (x, y, r, turn) in new[] { (60f, 120f, 30f, -12f), (430, 50, 26, -6), (640, 130, 34, 14), (800, 270, 92, 10),
            (905, 90, 40, -14), (905, 440, 30, 4) })
            Lantern(c, x, y, r, turn);
        Puffs(c, "2A1E74", "5A44B0", "B89AF0", (40, 760, 110), (170, 690, 130), (330, 760, 100), (880, 700, 100), (980, 640, 120));
        Puffs(c, "2E2280", "7A5CC8", "E0C8FF", [.. Enumerable.Range(0, 26).Select(i =>
            (i * 40f, 960 - i * 6f + 60 * MathF.Cos(i * 1.9f), 100 + 34 * MathF.Sin(i * 1.3f)))]);
        // her bed
        Puffs(c, "4A36A0", "9A7CE0", "F4E8FF", [.. Enumerable.Range(0, 22).Select(i =>
            (i * 48f - 20, 1150 - i * 4f + 34 * MathF.Cos(i * 2.3f), 116 + 26 * MathF.Sin(i * 1.7f)))]);
    }

    /// <summary>A star that shines, on its string.</summary>
    static void Lantern(SKCanvas c, float x, float y, float radius, float turn)
    {
        c.Trace($"{x},-20! {x},{y}!", Tone.Hex("FFE0A0").Fade(.7f), 3);
        c.Layer(SKBlendMode.Screen, () => c.Glow(x, y + radius, radius * 3.6f, Tone.Hex("FF8A3A").Fade(.6f)));
        c.Move(x, y, () => c.Move(0, radius * .9f, () =>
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
        }), turn: turn);
    }

    /// <summary>She sinks into her bed, and her shadow lies on it.</summary>
    public override void Under(SKCanvas c, SKImage figure) =>
        c.Layer(SKBlendMode.Multiply, () => c.Move(-14, 44, () => c.Aura(figure, Tone.Hex("5A3EB0").Fade(.75f), 16)));

    public override void Before(SKCanvas c)
    {
        // the largest star warms her cap
        c.Layer(SKBlendMode.Screen, () => c.Glow(760, 350, 330, Tone.Hex("FFB04A").Fade(.4f)));
        Puffs(c, "4A36A0", "8A6CD8", "F0E0FF", (40, 1200, 90), (180, 1222, 84), (320, 1228, 80), (470, 1250, 80), (590, 1262, 84), (700, 1274, 80),
            (800, 1262, 90), (930, 1200, 100));
        Near(c, () => Puffs(c, "2A1E74", "6A4EBC", "C8ACF8", (30, 1400, 150), (250, 1460, 150), (460, 1440, 120), (640, 1450, 124), (820, 1420, 130),
            (985, 1380, 120)), 6);
    }
}
