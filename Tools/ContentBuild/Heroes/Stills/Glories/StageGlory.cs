using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The stage of her life: light from both sides, and a sea of small lights before her.</summary>
sealed class StageGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFF0D0"), Tone.Hex("8A58D0"), new(-.7f, -.7f));
    public override Statue Statue(Suit suit) => new MicrophoneStatue(suit);
    public override int Dust => 0;
    public override float Brush => -40;

    public override void Behind(SKCanvas c)
    {
        Sky(c, "140A40", "34148A", "7A1E9A", "D83A9A");
        c.Move(480, 560, () =>
        {
            // signs of light, one in the other
            foreach (var (size, tone) in new[] { (15.5f, "5A6AFF"), (12.6f, "B84AFF"), (9.6f, "FF6AC0") })
                c.Move(0, 0, () =>
                {
                    using var heart = Geo.Svg("M0 34C-52 2-48-38-22-38-8-38 0-26 0-20 0-26 8-38 22-38 48-38 52 2 0 34z");
                    c.Layer(SKBlendMode.Screen, () => c.Line(heart, Tone.Hex(tone), 3.4f), 26);
                    c.Line(heart, Tone.Hex(tone).Mix(Tone.White, .6f), .9f);
                }, size);
        }, turn: 8);
        Beams(c, new(-60, -120), Tone.Hex("FFF0C0").Fade(.6f), (-32, 13), (-52, 7));
        Beams(c, new(1020, -120), Tone.Hex("C8F0FF").Fade(.6f), (36, 12), (58, 8));
        for (var i = 0; i < 26; i++)
        {
            var (x, y, r) = (Dice.Next(Width), 720 + Dice.Next(460), 14 + Dice.Next(44));
            c.Spot(x, y, r, r, Tone.Hex(i % 3 == 0 ? "FFF4C8" : i % 3 == 1 ? "FFC8F0" : "B8F0FF").Fade(.34f), .84f);
        }
        foreach (var color in new[] { "FFE45A", "8AF0FF", "FFFFFF", "FF7AB8" })
            Strewn(c, new(0, 0, Width, 900), 15, 11, Curve.Poly(-1, -.4f, 1, -.5f, .9f, .4f, -.9f, .5f), color, color);
    }

    public override void Before(SKCanvas c)
    {
        Beams(c, new(-60, -120), Tone.Hex("FFF0C0").Fade(.2f), (-20, 6), (-44, 9));
        Beams(c, new(1020, -120), Tone.Hex("C8F0FF").Fade(.2f), (24, 7), (50, 8));
        Near(c, () =>
        {
            for (var i = 0; i < 11; i++)
            {
                var (x, y) = (i * 98 - 10 + Dice.Next(30), 1390 - Dice.Next(70) + 60 * MathF.Abs(i - 5) / -5f);
                c.Spot(x, y + 50, 62, 74, Tone.Hex("3A1468"), .9f);
                c.Trace($"{x + 34},{y}! {x + 46},{y - 110}!", Tone.Hex(i % 3 == 0 ? "8AF0FF" : "FFF0A0"), 15);
            }
        }, 5);
    }
}
