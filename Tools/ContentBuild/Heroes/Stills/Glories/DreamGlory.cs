using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A bed of clouds, and stars on strings.</summary>
sealed class DreamGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFF2C8"), Tone.Hex("A088DC"), new(.6f, -.8f));

    public override void Behind(SKCanvas c)
    {
        Sky(c, "5A4AB0", "A88AE0", "F4C0E0", "FFE8D0");
        Disc(c, 720, 260, 150, Tone.Hex("FFF4C8"), Tone.Hex("FFD0A0"), .5f);
        foreach (var (x, y, r) in new[] { (120f, 300f, 40f), (300, 190, 28), (480, 90, 20), (870, 560, 30), (60, 600, 22) })
        {
            c.Trace($"{x},-20! {x},{y}!", Tone.Hex("FFF0B0").Fade(.8f), 3);
            using var star = Geo.Star(x, y + r, r, 5, .52f, 5);
            c.Fill(star, Tone.Hex("FFF8D0"), Tone.Hex("FFC870"));
        }
        Clouds(c, 760, "FFFFFF", "E0B8EC", 1);
    }

    static void Clouds(SKCanvas c, float y, string light, string dark, float size)
    {
        foreach (var (x, down, r) in new[] { (-20f, 60f, 190f), (190, 20, 170), (400, 90, 210), (620, 40, 180), (820, -30, 200), (1000, 60, 170) })
        {
            using var puff = Geo.Disc(x, y + down * size + r * size * .6f, r * size);
            c.Fill(puff, Tone.Hex(light), Tone.Hex(dark));
        }
        using var ground = Geo.Round(Geo.Box(-20, y + 130 * size, Width + 40, Height), 0);
        c.Fill(ground, new SKPoint(0, y + 130 * size), new SKPoint(0, y + 600), Tone.Hex(light).Fade(0), Tone.Hex(dark), Tone.Hex("A88AD8"));
    }

    public override void Before(SKCanvas c) => Near(c, () => Clouds(c, 1190, "FFF4FA", "C8A0E0", .7f), 7);
}
