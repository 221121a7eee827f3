using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Inside the great clock, which stands still until somebody leans on the lever.</summary>
sealed class ClockworkGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFD890"), Tone.Hex("3E6AA8"), new(-.8f, -.6f));
    public override Statue Statue(Suit suit) => new WrenchStatue(suit);
    public override int Dust => 16;
    public override float Brush => 38;
    public override (float X, float Y, float Size)[] Gleams => [(880, 128, 44), (600, 470, 24)];

    public override void Behind(SKCanvas c)
    {
        c.Wash(SKBlendMode.SrcOver, new SKPoint(250, 330), 1250, [.. new[] { "FFF8D0", "FFD86A", "FF9A3A", "C8502E", "6A2032", "2A0E2A" }.Select(Tone.Hex)]);
        Wheel(c, 250, 330, 420, 14, "E88A34", "8A2E2A", 10);
        Wheel(c, 860, 860, 330, 12, "B8502A", "4A1428", 4);
        Wheel(c, 120, 1180, 250, 10, "7A3A28", "2A0E1A", 20);
        Trail(c, "60,900 20,600 90,300 290,110 530,90 690,250 712,450", Tone.Hex("3AE8A0"), 4, 44, 74, 84, 74, 40);
    }

    static void Wheel(SKCanvas c, float x, float y, float radius, int teeth, string light, string dark, float turn) =>
        c.Move(x, y, () => Cogs.Draw(radius, teeth, wheel =>
    {
        using var hole = Geo.Disc(0, 0, radius * .56f);
        using var ring = wheel.Op(hole, SKPathOp.Difference) ?? throw new InvalidOperationException("a wheel without a hole");
        c.Fill(ring, new SKPoint(-radius, -radius), new SKPoint(radius, radius), Tone.Hex(light).Mix(Tone.White, .3f), Tone.Hex(light), Tone.Hex(dark));
        c.Line(hole, Tone.Hex(dark), 10);
        using var groove = Geo.Disc(0, 0, radius * .78f);
        c.Line(groove, Tone.Hex(dark).Fade(.5f), radius * .03f);
        for (var i = 0; i < teeth; i++)
            c.Move(0, 0, () =>
            {
                using var rivet = Geo.Disc(0, -radius * .68f, radius * .034f);
                c.Fill(rivet, Tone.Hex(light).Mix(Tone.White, .5f), Tone.Hex(dark));
            }, turn: i * 360f / teeth);
    }, () =>
    {
        for (var i = 0; i < 5; i++)
            c.Move(0, 0, () =>
            {
                using var spoke = Curve.Poly(-radius * .06f, 0, radius * .06f, 0, radius * .09f, -radius * .62f, -radius * .09f, -radius * .62f);
                c.Fill(spoke, Tone.Hex(light), Tone.Hex(dark));
            }, turn: i * 72);
    }), turn: turn);

    public override void Before(SKCanvas c)
    {
        Near(c, () => Wheel(c, 960, 1330, 260, 11, "3A141E", "14060E", 8), 9);
        c.Layer(SKBlendMode.Screen, () =>
        {
            for (var i = 0; i < 20; i++)
            {
                var (x, y) = (Dice.Next(Width), Dice.Next(Height));
                c.Trace($"{x},{y}! {x + 8 + Dice.Next(20)},{y - 20 - Dice.Next(30)}!", Tone.Hex("FFE09A"), 3);
            }
        });
    }
}
