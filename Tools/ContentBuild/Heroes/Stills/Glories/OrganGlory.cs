using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A great organ, and the one sweep of music that fills the hall.</summary>
sealed class OrganGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("E8FFE8"), Tone.Hex("7A5AC0"), new(.75f, -.66f));
    public override float Brush => 90;

    public override void Behind(SKCanvas c)
    {
        Sky(c, "1A3A5E", "2A6A78", "4AA890", "1E4A5A");
        for (var i = 0; i < 9; i++)
        {
            var (x, top) = (i * 122f - 50, 60 + 54 * MathF.Abs(i - 5.4f));
            using var pipe = Geo.Round(Geo.Box(x, top, 98, 1500), 46);
            c.Fill(pipe, new SKPoint(x, 0), new SKPoint(x + 98, 0), Tone.Hex("1C5260"), Tone.Hex("6AD0B0"), Tone.Hex("246870"), Tone.Hex("143A4C"));
            using var mouth = Curve.Closed($@"{x + 20},{top + 250}! {x + 24},{top + 190} {x + 49},{top + 150} {x + 74},{top + 190} {x + 78},{top + 250}!
                {x + 49},{top + 262}");
            c.Fill(mouth, Tone.Hex("0E2A3E"), Tone.Hex("2A6A78"));
            foreach (var y in new[] { 300, 316 }) c.Trace($"{x + 2},{top + y}! {x + 96},{top + y}!", Tone.Hex("FFE0A0").Fade(.7f), 6);
        }
        c.Wash(SKBlendMode.SrcOver, new SKPoint(480, 1400), 1250, Tone.Hex("F8C8F0").Fade(.8f), Tone.Hex("B87AD8").Fade(.4f), Tone.Hex("2A4A78").Fade(0));
        var sweep = new Ribbon(Curve.Points("-120,1180 180,1030 420,1140 700,900 820,480 1100,240"), Ribbon.Widths(130, 110, 90, 84, 70, 50));
        using var sound = sweep.Outline;
        c.Fill(sound, new SKPoint(0, 1200), new SKPoint(960, 200), Tone.Hex("E8D8FF").Fade(.9f), Tone.Hex("D8FFF0").Fade(.75f));
        for (var line = -2; line < 3; line++)
        {
            var at = line * .36f;
            using var string_ = sweep.Slice(0, 1, _ => at - .025f, _ => at + .025f);
            c.Fill(string_, Tone.Hex("5A3A9A"));
        }
    }

    public override void Before(SKCanvas c) => Near(c, () =>
    {
        foreach (var (x, y, size, turn) in new[] { (80f, 1230f, 210f, -16f), (890, 1260, 150, 14) })
            c.Move(x, y, () => c.Icon("note", 0, 0, size, Tone.Hex("2A1A5A"), Tone.Hex("2A1A5A"), 2), turn: turn);
    }, 8);
}
