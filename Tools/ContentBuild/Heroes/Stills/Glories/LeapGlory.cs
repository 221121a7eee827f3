using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Between high roofs, seen from the street: somebody leaps from one to the other before the moon.</summary>
sealed class LeapGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    static readonly SKPoint _moon = new(600, 400);

    public override GloryLight Light { get; } = new(Tone.Hex("FFD873"), Tone.Hex("8A62C8"), new(.86f, -.5f));
    public override Statue? Statue(Suit suit) => new SwordStatue(suit);
    public override float Brush => 66;

    public override bool Hides(string part, bool ofHead) => part is "legL" or "shinL" or "kneeL" or "tailL";

    public override (string Under, Action<SKCanvas> Paint)[] Limbs => [("underL", c => Fitted(c, new(614, 417), .62f, 22, () => Stride(c)))];

    static readonly SKColor _suit = Tone.Hex("2B2A52");
    static readonly Shades _cloth = Shades.Of(Tone.Hex("3A3A78")), _orange = Shades.Of(Tone.Hex("FF9A2E"));

    /// <summary>One leg comes at the viewer, bent: the thigh goes to the knee, the shin from there to the cuff of the boot, and the sole covers its
    /// end.</summary>
    static void Stride(SKCanvas c)
    {
        // the hip from which the other leg swings back
        using (var hip = Curve.Closed($"500,930! 572,944! 576,970 574,1000 568,1060! 500,1060 450,1000!"))
            c.Fill(hip, new SKPoint(0, 980), new SKPoint(0, 1060), _suit, _suit.Fade(0));
        c.Trace($"572,944! 577,970 575,1000 570,1020", _suit.Mix(Tone.Night, .5f), 4);
        using (var thigh = Curve.Closed($"470,850 400,800 310,790! 300,960 390,1000 460,1000 510,950 510,890"))
            c.Shaped(thigh, _cloth, () =>
            {
                c.Fill(thigh, new SKPoint(540, 0), new SKPoint(360, 0), _cloth.Shade.Mix(_cloth.Line, .5f), _cloth.Base);
                c.Stroke($"600,980 500,880 380,810", 30, _orange.Base, .7f, .8f);
                foreach (var fold in new FormattableString[] { $"530,960 450,930 390,900", $"520,1010 440,990 380,950" }) c.Crease(_cloth, 30, fold);
            });
        using (var shin = Curve.Closed($"150,860 196,788 280,744 366,776 402,860 398,950 386,1040 366,1130 350,1180! 220,1180!"))
            c.Shaped(shin, _cloth, () =>
            {
                c.Crescent(shin, new(-44, -16), _cloth.Shade);
                c.Crescent(shin, new(8, 12), _cloth.Light.Thin(.8f));
                foreach (var fold in new FormattableString[] { $"406,900 350,930 290,926", $"400,960 350,970 300,956" }) c.Crease(_cloth, 26, fold);
                c.Stroke($"384,980 376,1060 360,1150", 24, _orange.Base, .4f, .8f);
            });
        using (var pad = Curve.Closed($"226,800! 288,772! 350,800! 364,862! 296,900! 222,862!"))
        {
            c.Trimmed(pad, _orange, Tone.Hex("FFF6E8"), 15);
            c.Facets([new(290, 796), new(332, 814), new(338, 852), new(294, 874), new(246, 852), new(250, 812)], Tone.Hex("FFB04A"), .5f, 2.4f);
        }
        using var cuff = Curve.Closed($"190,1010! 290,1020 386,1060! 378,1110 362,1160! 300,1130 200,1130!");
        c.Shaped(cuff, _orange, () =>
        {
            c.Crescent(cuff, new(-30, -10), _orange.Shade);
            c.Trace($"190,1040! 290,1050 380,1086!", Tone.Hex("FFF6E0"), 11);
        });
    }

    public override void Behind(SKCanvas c)
    {
        Sky(c, "1B2A6A", "2F5AA4", "4C92C4", "8CC8D0");
        c.Glow(_moon.X, _moon.Y, 900, Tone.Hex("FFE9A8").Fade(.6f));
        using var moon = Geo.Disc(_moon.X, _moon.Y, 350);
        c.Fill(moon, _moon + new SKPoint(140, -320), _moon + new SKPoint(-160, 340), Tone.Hex("FFFCE8"), Tone.Hex("FFE088"), Tone.Hex("FFB860"));
        foreach (var (x, y, rx, ry) in new[] { (120f, -40f, 90f, 70f), (-60, -170, 56, 40), (-150, 60, 70, 60), (60, 160, 110, 50) })
            c.Spot(_moon.X + x, _moon.Y + y, rx, ry, Tone.Hex("F2A85A").Fade(.3f), .7f);
        Puffs(c, "5A92C8", "B8DCEC", "FFF8E8", (180, 760, 70), (290, 700, 96), (420, 730, 84), (540, 690, 70), (660, 740, 92), (800, 700, 80));
        // further streets, pale with distance
        foreach (var (x, wide, top) in new[] { (250f, 90f, 900f), (350, 70, 820), (430, 110, 960), (550, 64, 780), (620, 100, 930), (720, 80, 860) })
            Wall(c, [new(x, 1500), new(x + wide, 1500), new(x, top), new(x + wide, top)], Tone.Hex("3A62B0"), Tone.Hex("6AA4D0"), 4, 16, Tone.Hex("FFE9B0"), 4);
        var lamp = Tone.Hex("FFD98A");
        Wall(c, [new(-60, 1380), new(420, 1380), new(-60, 120), new(176, 250)], Tone.Hex("2A2E74"), Tone.Hex("1B1D52"), 6, 19, lamp, 8);
        Wall(c, [new(640, 1380), new(1040, 1380), new(806, 330), new(1040, 190)], Tone.Hex("343A88"), Tone.Hex("20245E"), 6, 17, lamp, 7);
        foreach (var (left, right, sag) in new[] { (340f, 420f, 70f), (620, 760, 90), (1010, 1090, 110) })
        {
            SKPoint from = new(176 + (left - 250) * .2f, left), to = new(806 - (right - 330) * .16f, right);
            c.Trace($"{from.X},{from.Y}! {(from.X + to.X) / 2},{(from.Y + to.Y) / 2 + sag} {to.X},{to.Y}!", Tone.Hex("1B1D52"), 4);
            for (var t = .14f; t < .9f; t += .18f)
            {
                var at = Curve.Mix(from, to, t) + new SKPoint(0, sag * 4 * t * (1 - t) * .62f + 14);
                c.Glow(at.X, at.Y, 60, Tone.Hex("FFB85A").Fade(.6f));
                using var lantern = Geo.Oval(at.X, at.Y, 12, 15);
                c.Fill(lantern, Tone.Hex("FFF0B8"), Tone.Hex("FF9A4A"));
            }
        }
        // the moon draws the edges of both roofs
        c.Trace($"-60,118! 178,248! 420,1380!", Tone.Hex("9CCBE8").Fade(.7f), 7);
        c.Trace($"640,1380! 806,328! 1040,188!", Tone.Hex("FFE9B0"), 9);
        c.Wash(SKBlendMode.Multiply, new SKPoint(0, 700), new SKPoint(0, Height), Tone.White, Tone.Hex("8C7CC8"));
    }

    public override void Before(SKCanvas c) => Splinters(c, "FFC44A", "8A3A50", (900, 1180, 170, 24), (60, 90, 120, 200), (330, 1330, 90, 70));
}
