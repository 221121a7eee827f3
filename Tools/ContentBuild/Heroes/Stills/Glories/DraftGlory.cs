using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A hall of glass at sunrise, drawn with the ruler: three great panes meet high above.</summary>
sealed class DraftGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFE8B8"), Tone.Hex("6A74D8"), new(-.8f, -.6f));
    public override float Brush => -70;
    public override float Halo => .08f;

    public override void Behind(SKCanvas c)
    {
        Sky(c, "FFF6D8", "FFD08A", "F88A5A", "8A3A7A");
        c.Glow(60, 260, 760, Tone.Hex("FFF8DC"));
        foreach (var (outline, top, bottom) in new (SKPoint[], string, string)[]
        {
            ([new(640, -300), new(-500, 900), new(120, 1500)], "FFC87A", "E8645A"), ([new(640, -300), new(1500, 700), new(1060, 1500)], "E8745A", "6A2E7A"),
            ([new(640, -300), new(300, 1500), new(760, 1500)], "F8A05A", "C84A6A"),
        })
        {
            using var pane = Geo.Poly(0, outline);
            c.Fill(pane, Tone.Hex(top).Fade(.8f), Tone.Hex(bottom).Fade(.85f));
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
            c.Trace($"{at.X},{at.Y}! {at.X + (i % 5 == 0 ? 8 + i * 1.7f : 4 + i * .8f)},{at.Y + 3}!", Tone.Hex("8A2E5A").Fade(.75f), 1 + i * .09f);
        }
    }

    public override void Before(SKCanvas c) => Splinters(c, "D8F4FF", "2A4AA8", (70, 160, 130, 30), (910, 1120, 170, -20), (880, 70, 80, 60));
}
