using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Before the pipes of a great organ; at his sign the music comes out of them as light.</summary>
sealed class OrganGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    static readonly SKPoint _heart = new(500, 640);

    public override GloryLight Light { get; } = new(Tone.Hex("FFE08A"), Tone.Hex("7A4AA0"), new(-.72f, -.69f));
    public override Statue Statue(Suit suit) => new BatonStatue(suit);
    public override Statue OnCard(Suit suit) => new BatonStatue(suit, true);
    public override Flurry Flurry => new(_heart, Flurry.Ember, ("FFF4B8", "FF9A2E")) { Glow = .6f, Size = 40 };
    public override (float X, float Y, float Size)[] Gleams => [(Tip.X, Tip.Y, 46)];
    public override float Brush => 90;
    public override float Halo => .3f;

    /// <summary>The end of the baton, from which the music comes.</summary>
    SKPoint Tip => Face + new SKPoint(-398, -395).Times(Card.Zoom / .8f);

    public override void Behind(SKCanvas c)
    {
        OrganFront.Draw(c);
        // far from the light it sinks into the wine red of the hall
        c.Wash(SKBlendMode.Multiply, _heart, 1000, Tone.White, Tone.White, Tone.Hex("F0B8B0"), Tone.Hex("A05A90"), Tone.Hex("5A2E78"));
        Beams(c, new(960, -200), Tone.Hex("FFE9A0").Fade(.3f), (24, 9), (40, 7), (56, 8));
        // the light lies on the floor, so that his legs stand out
        c.Spot(470, 1290, 560, 250, Tone.Hex("FFA84A").Fade(.75f), .1f);
    }

    /// <summary>Five lines of light that wind round him, with the notes that he has just drawn on them.</summary>
    /// <param name="notes">where they are, from 0 to 1</param>
    static void Music(SKCanvas c, string through, float[] notes, params float[] widths)
    {
        var staff = new Ribbon(Curve.Points(through), Ribbon.Widths(widths));
        using (var air = staff.Outline) c.Layer(SKBlendMode.Screen, () => c.Fill(air, Tone.Hex("FF9A2E").Fade(.16f)), 34);
        for (var line = -2; line <= 2; line++)
        {
            var at = line * .42f;
            using var glow = staff.Slice(0, 1, _ => at - .12f, _ => at + .12f);
            c.Fill(glow, Tone.Hex("FFB83A").Fade(.55f));
            using var thread = staff.Slice(0, 1, _ => at - .045f, _ => at + .045f);
            c.Fill(thread, Tone.Hex("FFF8D0"));
        }
        foreach (var (i, t) in notes.Index())
        {
            var (at, way) = (staff.Point(t, i % 3 * .42f - .42f), staff.Point(t + .02f, 0) - staff.Point(t - .02f, 0));
            var size = SKPoint.Distance(staff.Point(t, -1), staff.Point(t, 1)) * .8f;
            // none stands on its head
            var turn = MathF.Atan(way.Y / (MathF.Abs(way.X) + .01f) * MathF.Sign(way.X)) * 180 / MathF.PI;
            c.Move(at.X, at.Y, () =>
            {
                c.Glow(0, 0, size, Tone.Hex("FFC04A").Fade(.8f));
                c.Icon("note", 0, 0, size, Tone.Hex("FFFBE0"), Tone.Hex("B8582A"), 3);
            }, turn: Math.Clamp(turn, -40, 40));
        }
    }

    /// <summary>From here on down the staff is nearer than he is.</summary>
    const float Crossing = 800;

    /// <summary>Where it leaves the baton it is behind his arm.</summary>
    public override void Under(SKCanvas c, SKImage figure)
    {
        // however deep the ground behind his head is, the coloured glass shines
        c.Layer(SKBlendMode.SrcOver, () => OrganFront.Window(c), 1.4f);
        // but not right beside his curls
        c.Layer(SKBlendMode.Multiply, () => c.Aura(figure, Tone.Hex("7A4468"), 20));
        Music(c, "1150,1080 1000,900 930,700 960,470 850,250 640,130 420,70 200,-60", [.4f, .54f, .84f], 76, 74, 70, 62, 54, 46, 40, 34);
        c.Save();
        c.ClipRect(new(-100, -100, Width + 100, Crossing));
        Winds(c);
        c.Restore();
    }

    void Winds(SKCanvas c) => Music(c, $"{Tip.X},{Tip.Y} 22,260 -6,560 8,890 120,1150 390,1284 690,1292 930,1200 1080,1040",
        [.445f, .66f, .85f], 2, 10, 26, 44, 56, 60, 62, 74, 80);

    /// <summary>The lines shine on the cloth behind them, and the end of the baton on his hand and his hat.</summary>
    public override void Upon(SKCanvas c)
    {
        c.Layer(SKBlendMode.SrcOver, () => c.Trace($"8,890 120,1150 390,1284 690,1292 930,1200", Tone.Hex("FFB850").Fade(.62f), 130), 34);
        c.Glow(Tip.X, Tip.Y, 400, Tone.Hex("FFF0B0").Fade(.8f));
    }

    /// <summary>What he draws winds round him.</summary>
    public override void Before(SKCanvas c)
    {
        c.Save();
        c.ClipRect(new(-100, Crossing, Width + 100, Height));
        Winds(c);
        c.Restore();
        c.Layer(SKBlendMode.Screen, () => c.Glow(Tip.X, Tip.Y, 110, Tone.Hex("FFE08A")));
        c.Spot(Tip.X, Tip.Y, 15, 15, Tone.White, .4f);
    }
}
