using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A wave as high as a house curls over the ship, and the evening sun shines through it.</summary>
sealed class WaveGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFC070"), Tone.Hex("6A4AA8"), new(.8f, -.55f));
    public override Statue Statue(Suit suit) => new AnchorStatue(suit);
    public override Statue Blow(Suit suit) => new LungingStatue(new AnchorStatue(suit, true), Lunge.Of(Card.Hero)!);
    public override int Dust => 0;
    public override float Brush => 24;

    public override void Behind(SKCanvas c)
    {
        Sky(c, "E8605A", "FF9A5A", "FFD08A", "FFE8B0");
        Disc(c, 740, 470, 190, Tone.Hex("FFF4C0"), Tone.Hex("FFA050"));
        foreach (var (x, y, w) in new[] { (880f, 400f, 200f), (960, 660, 200) })
            Mass(c, $"{x - w},{y} {x - w * .4f},{y - 26} {x},{y - 10} {x + w * .5f},{y - 34} {x + w},{y} {x + w * .3f},{y + 14} {x - w * .4f},{y + 10}",
                "FFF0D0", "FFB880");
        using (var wave = Curve.Closed($@"-60,1400! -60,-60! 420,-60! 640,30 800,140 880,290! 760,170 620,150 500,180 420,260 390,400 410,560 480,740
            620,880 1020,980! 1020,1400!"))
            c.Fill(wave, new SKPoint(480, 140), new SKPoint(-40, 900), Tone.Hex("C8FFE4"), Tone.Hex("4CD0C8"), Tone.Hex("1C80B8"), Tone.Hex("163C88"),
                Tone.Hex("102058"));
        Swell(c);
        Crest(c);
    }

    /// <summary>The water rises from the foot of the wave to its crest.</summary>
    static void Swell(SKCanvas c)
    {
        SKPoint[] near = Curve.Points("1020,1010 640,920 460,770 372,560 350,390 390,230 490,130 640,100"),
            far = Curve.Points("1020,1400 500,1330 100,1130 -40,760 -40,420 60,160 240,0 460,-50");
        foreach (var (i, wide) in new[] { 8f, 16, 12, 22, 14, 26 }.Index())
        {
            var at = near.Zip(far, (a, b) => Curve.Mix(a, b, i / 5.4f)).ToArray();
            using var line = new Ribbon(at, Ribbon.Widths(1, wide * .7f, wide, wide * .6f, 1)).Outline;
            c.Fill(line, at[0], at[^1], Tone.Hex("2A6AB0").Fade(.7f), Tone.Hex(i % 2 == 0 ? "9AF0E8" : "1A5A9C").Fade(.7f), Tone.Hex("E4FFF4").Fade(.9f));
        }
    }

    /// <summary>It curls over him, and breaks into a few thick fingers.</summary>
    static void Crest(SKCanvas c)
    {
        var lip = new Ribbon(Curve.Points("180,-90 420,-30 640,50 800,160 890,300"), Ribbon.Widths(76, 78, 66, 46, 6));
        foreach (var (down, color) in new[] { (22f, "2E80B8"), (11, "A4E0EC"), (0, "FFFFFF") })
            c.Move(-down * .5f, down, () =>
            {
                using var band = lip.Outline;
                c.Fill(band, Tone.Hex(color));
                foreach (var (along, length, wide) in new[] { (.06f, 150f, 40f), (.22f, 200, 46), (.38f, 150, 36), (.52f, 190, 42),
                    (.68f, 130, 32), (.82f, 120, 26) })
                {
                    var root = lip.Point(along, 0);
                    // each hooks back into the hollow
                    using var finger = new Ribbon(Curve.Points($@"{root.X - 30},{root.Y - 20} {root.X + length * .28f},{root.Y + length * .42f}
                        {root.X + length * .3f},{root.Y + length * .78f} {root.X + length * .02f},{root.Y + length}"),
                        Ribbon.Widths(wide * 1.3f, wide, wide * .62f, 2)).Outline;
                    c.Fill(finger, Tone.Hex(color));
                }
            });
        foreach (var across in new[] { -.5f, -.1f, .35f })
        {
            using var vein = lip.Slice(.04f, .9f, _ => across, t => across + .16f * MathF.Abs(MathF.Sin(t * 9 + across * 5)));
            c.Fill(vein, Tone.Hex("BCE8F0"));
        }
        foreach (var (x, y, r) in new[] { (420f, 232f, 9f), (566, 262, 13f), (660, 250, 9), (740, 330, 12), (850, 390, 9), (920, 350, 14), (800, 300, 7) })
            c.Spot(x, y, r, r, Tone.White, .85f);
    }
}
