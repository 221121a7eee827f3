using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A great organ seen from its foot; at his sign the music bursts out of all pipes as light.</summary>
sealed class OrganGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    static readonly SKPoint _heart = new(500, 640);

    public override GloryLight Light { get; } = new(Tone.Hex("FFE08A"), Tone.Hex("7A4AA0"), new(.75f, -.66f));
    public override Statue Statue(Suit suit) => new BatonStatue(suit);
    public override float Brush => 90;
    public override float Halo => .3f;

    public override void Behind(SKCanvas c)
    {
        Sky(c, "2A0E34", "4A1A3A", "2A0E34", "16082A");
        c.Glow(_heart.X, _heart.Y, 1000, Tone.Hex("FFB04A").Fade(.9f));
        // the pipes stand in a half circle, and lean away from whoever looks up at them
        for (var i = -8; i <= 8; i++)
        {
            var (turn, tall) = (i * 12.5f, 690 - 26 * MathF.Abs(i) + 70 * (i & 1));
            c.Move(_heart.X, _heart.Y, () => Pipe(c, tall), turn: turn);
        }
        c.Glow(_heart.X, _heart.Y, 560, Tone.Hex("FFF0B8").Fade(.85f));
        Beams(c, _heart, Tone.Hex("FFE9A0").Fade(.6f), (188, 6), (163, 5), (212, 7), (140, 6), (236, 5), (118, 4), (259, 6));
        Music(c, "-80,1180 160,1130 330,930 330,640 170,440 100,240 280,70 620,-80", 96, 90, 70, 56, 50, 42, 36, 30);
        Music(c, "1060,1240 860,1190 720,1010 780,760 920,590 900,360 1060,200", 90, 80, 64, 54, 46, 38, 30);
        foreach (var (x, y, size, turn) in new[] { (130f, 300f, 92f, -16f), (250, 130, 64, 12), (300, 760, 74, 20), (860, 420, 84, 14), (800, 880, 70, -10),
            (90, 900, 96, 8) })
            c.Move(x, y, () =>
            {
                c.Glow(0, 0, size * 1.2f, Tone.Hex("FFC04A").Fade(.8f));
                c.Icon("note", 0, 0, size, Tone.Hex("FFFBE0"), Tone.Hex("B8582A"), 3);
            }, turn: turn);
    }

    /// <summary>Five lines of light that wind through the hall.</summary>
    static void Music(SKCanvas c, string through, params float[] widths)
    {
        var staff = new Ribbon(Curve.Points(through), Ribbon.Widths(widths));
        using (var air = staff.Outline) c.Layer(SKBlendMode.Screen, () => c.Fill(air, Tone.Hex("FF9A2E").Fade(.6f)), 34);
        for (var line = -2; line <= 2; line++)
        {
            var at = line * .42f;
            using var glow = staff.Slice(0, 1, _ => at - .12f, _ => at + .12f);
            c.Fill(glow, Tone.Hex("FFB83A").Fade(.55f));
            using var thread = staff.Slice(0, 1, _ => at - .045f, _ => at + .045f);
            c.Fill(thread, Tone.Hex("FFF8D0"));
        }
    }

    static void Pipe(SKCanvas c, float tall)
    {
        var (low, high) = (26f, 54f);
        using var pipe = Curve.Closed($"{-low},-90! {-high},{-tall}! 0,{-tall - 30} {high},{-tall}! {low},-90!");
        c.Fill(pipe, new SKPoint(-high, 0), new SKPoint(high, 0), Tone.Hex("5A2430"), Tone.Hex("F0B04A"), Tone.Hex("FFF0B0"), Tone.Hex("C0703A"),
            Tone.Hex("3A142E"));
        using var open = Curve.Oval(0, -tall, high, 24);
        c.Fill(open, Tone.Hex("FFF8D0"), Tone.Hex("FFB84A"));
        c.Line(open, Tone.Hex("FFE9A8"), 6);
        using var mouth = Curve.Closed($"-26,{-tall * .66f}! 0,{-tall * .74f} 26,{-tall * .66f}! 20,{-tall * .58f} -20,{-tall * .58f}");
        c.Fill(mouth, Tone.Hex("3A142E"), Tone.Hex("FFC05A"));
    }

    public override void Before(SKCanvas c) => Near(c, () =>
        c.Move(50, 1240, () => c.Icon("note", 0, 0, 210, Tone.Hex("2A0E34"), Tone.Hex("2A0E34"), 2), turn: -10), 8);
}
