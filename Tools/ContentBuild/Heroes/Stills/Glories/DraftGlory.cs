using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A hall of glass, drawn with the ruler: three great panes meet high above.</summary>
sealed class DraftGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("D0F4FF"), Tone.Hex("6A74D8"), new(-.8f, -.6f));
    public override float Brush => -70;
    public override float Halo => .08f;

    public override void Behind(SKCanvas c)
    {
        Sky(c, "E8F8FF", "A8D8F4", "5AA0DC", "3A6AC0");
        foreach (var (outline, top, bottom) in new (SKPoint[], string, string)[]
        {
            ([new(640, -300), new(-500, 900), new(120, 1500)], "1E3A8A", "2A58B0"), ([new(640, -300), new(1500, 700), new(1060, 1500)], "16307A", "3A74C8"),
            ([new(640, -300), new(300, 1500), new(760, 1500)], "16307A", "A8E4FF"),
        })
        {
            using var pane = Geo.Poly(0, outline);
            c.Fill(pane, Tone.Hex(top).Fade(.92f), Tone.Hex(bottom).Fade(.9f));
            c.Line(pane, Tone.White.Fade(.85f), 6);
        }
        foreach (var (x, y, radius, from, sweep) in new[] { (120f, 980f, 420f, -70f, 110f), (120, 980, 440, -70, 110), (820, 420, 300, 100, 150),
            (820, 420, 90, 0, 359) })
        {
            using var b = new SKPathBuilder();
            b.AddArc(new(x - radius, y - radius, x + radius, y + radius), from, sweep);
            using var arc = b.Detach();
            c.Line(arc, Tone.White.Fade(.5f), 3);
            for (var turn = from; turn < from + sweep; turn += 6)
                c.Move(x, y, () => c.Trace($"{radius},0! {radius + 14},0!", Tone.White.Fade(.45f), 2.4f), turn: turn);
        }
        // a measure runs along the edge of the middle pane
        for (var i = 1; i < 44; i++)
        {
            var at = Curve.Mix(new(640, -300), new(300, 1500), i / 44f);
            c.Trace($"{at.X},{at.Y}! {at.X + (i % 5 == 0 ? 8 + i * 1.7f : 4 + i * .8f)},{at.Y + 3}!", Tone.Hex("2A58B0").Fade(.75f), 1 + i * .09f);
        }
    }

    public override void Before(SKCanvas c) => Splinters(c, "D8F4FF", "2A4AA8", (70, 160, 130, 30), (910, 1120, 170, -20), (880, 70, 80, 60));
}
