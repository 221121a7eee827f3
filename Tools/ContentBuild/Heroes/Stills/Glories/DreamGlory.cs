using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A bed of clouds, and stars on strings.</summary>
sealed class DreamGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFF2C8"), Tone.Hex("A088DC"), new(.6f, -.8f));
    public override float Brush => -6;

    public override bool Hides(string part) => part == "cloud";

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
        Puffs(c, "A890DC", "E8CCF0", "FFFFFF", (60, 700, 90), (190, 640, 110), (330, 700, 90), (900, 560, 80));
        // her bed
        Puffs(c, "9A84D8", "F0D8F4", "FFFFFF", [.. Enumerable.Range(0, 34).Select(i =>
            (120 + i * 27f + 30 * MathF.Sin(i * 2.3f), 960 - i * 6f + 70 * MathF.Cos(i * 1.9f), 84 + 34 * MathF.Sin(i * 1.3f)))]);
        c.Wash(SKBlendMode.SrcOver, new SKPoint(0, 900), new SKPoint(0, 1240), Tone.Hex("D8B8EC").Fade(0), Tone.Hex("C8A4E4"));
    }

    public override void Before(SKCanvas c) => Near(c, () => Puffs(c, "A088D8", "E4C4F0", "FFF8FC", (30, 1290, 190), (250, 1400, 170), (460, 1310, 130),
        (620, 1230, 120), (780, 1200, 130), (930, 1190, 150),
        (640, 1420, 190), (930, 1310, 210), (780, 1390, 120)), 5);
}
