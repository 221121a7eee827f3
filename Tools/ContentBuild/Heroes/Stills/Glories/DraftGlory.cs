using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A hall of glass at sunrise, drawn with the ruler: three great panes meet high above.</summary>
sealed class DraftGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFE8B8"), Tone.Hex("6A74D8"), new(-.8f, -.6f));
    public override Statue Statue(Suit suit) => new RulerStatue(suit);
    public override Flurry Flurry => new(_sun, Flurry.Shard, ("BCE4FF", "2A4AA8"), ("FFFFFF", "6A8AE8"));
    public override float Brush => -70;
    public override float Halo => .08f;
    public override (float X, float Y, float Size)[] Gleams => [(502, 368, 30), (856, 814, 40), (815, 76, 24)];

    public override void Behind(SKCanvas c)
    {
        Sky(c, "2A1E6E", "8A2E7A", "3A1E6A", "140E40");
        c.Glow(_sun.X, _sun.Y, 1050, Tone.Hex("FF7A4A"));
        c.Glow(_sun.X, _sun.Y, 700, Tone.Hex("FFC85A"));
        // panes of the roof spread from the sun, each with a light of its own
        (float Turn, float Wide, float Reach, string Tone)[] panes = [(6, 20, 1300, "FF8A5A"), (31, 14, 1150, "FFD27A"), (58, 24, 1250, "F0506A"),
            (92, 18, 900, "FFB45A"), (124, 26, 1100, "B83A8A"), (160, 16, 800, "FF9A6A"), (196, 24, 900, "8A3AA8"), (232, 18, 700, "FFC06A"),
                (262, 22, 900, "D84A7A"),
            (296, 20, 1150, "FF8A5A"), (328, 22, 1300, "FFD88A")];
        foreach (var (turn, wide, reach, tone) in panes)
            c.Move(_sun.X, _sun.Y, () =>
            {
                var half = reach * MathF.Tan(wide * MathF.PI / 360);
                using var pane = Curve.Poly(-10, 90, 10, 90, half, reach, -half * .7f, reach * .86f);
                c.Fill(pane, new SKPoint(0, 90), new SKPoint(0, reach), Tone.Hex("FFF4D0").Fade(.75f), Tone.Hex(tone).Fade(.62f), Tone.Hex(tone).Fade(.3f));
                c.Line(pane, Tone.White.Fade(.7f), 5);
                using var shine = Curve.Poly(half * .1f, reach * .4f, half * .3f, reach * .4f, half * .72f, reach * .94f, half * .4f, reach * .92f);
                c.Fill(shine, Tone.White.Fade(.3f));
            }, turn: turn);
        Disc(c, _sun.X, _sun.Y, 150, Tone.Hex("FFFBE0"), Tone.Hex("FFD06A"), .9f);
        foreach (var (radius, from, sweep, ticks) in new[] { (236f, 0f, 359f, 15f), (262, 0, 359, 3), (440, 20, 200, 5), (620, -70, 170, 3),
            (640, -70, 170, 15) }) Protractor(c, radius, from, sweep, ticks);
        Floor(c);
    }

    static readonly SKPoint _sun = new(600, 330);

    /// <summary>The floor is a sheet of drafting paper, and the sun lies on it.</summary>
    static void Floor(SKCanvas c)
    {
        const float far = 880;
        Mass(c, $"-40,{far}! 1000,{far}! 1000,1400! -40,1400!", "5A3A9A", "141A5A");
        c.Layer(SKBlendMode.Screen, () =>
        {
            using var path = Geo.Poly(0, new(_sun.X - 90, far), new(_sun.X + 90, far), new(_sun.X + 330, 1400), new(_sun.X - 330, 1400));
            c.Fill(path, Tone.Hex("FFB06A").Fade(.85f), Tone.Hex("FF7A5A").Fade(.15f));
        }, 16);
        var ink = Tone.Hex("D8E4FF");
        for (var i = -22; i <= 22; i++)
            c.Trace($"{_sun.X + i * 34},{far}! {_sun.X + i * 190},1400!", ink.Fade(i % 5 == 0 ? .7f : .3f), i % 5 == 0 ? 4 : 2);
        for (var row = 1; row < 14; row++)
        {
            var y = far + 560 / (1 + (13 - row) * .42f) - 76;
            c.Trace($"-40,{y}! 1000,{y}!", ink.Fade(row % 5 == 0 ? .7f : .3f), row % 5 == 0 ? 4 : 2);
        }
        // the hall ends in a low wall, with the iron of the roof standing on it
        Mass(c, $"-40,{far + 4}! -40,{far - 46}! 1000,{far - 46}! 1000,{far + 4}!", "6A2E6A", "3A1E5A");
        c.Trace($"-40,{far - 46}! 1000,{far - 46}!", Tone.Hex("FFE0B0"), 5);
    }

    static void Protractor(SKCanvas c, float radius, float from, float sweep, float ticks)
    {
        using var b = new SKPathBuilder();
        b.AddArc(new(_sun.X - radius, _sun.Y - radius, _sun.X + radius, _sun.Y + radius), from, sweep);
        using var arc = b.Detach();
        c.Line(arc, Tone.Hex("FFFAE8").Fade(.85f), 4);
        for (var turn = from; turn < from + sweep; turn += ticks)
            c.Move(_sun.X, _sun.Y, () => c.Trace($"{radius},0! {radius + 8 + ticks},0!", Tone.Hex("FFFAE8").Fade(.8f), 3), turn: turn);
    }

    public override void Before(SKCanvas c) => Splinters(c, "D8F4FF", "2A4AA8", (66, 170, 100, 30), (890, 70, 70, 60));
}
