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

    /// <summary>The finger that he holds out for a bird.</summary>
    SKPoint Perch => Face + new SKPoint(247, 231).Times(Card.Zoom / .8f);

    public override void Behind(SKCanvas c)
    {
        OrganFront.Draw(c);
        // far from the light it sinks into the wine red of the hall
        c.Wash(SKBlendMode.Multiply, _heart, 1000, Tone.White, Tone.White, Tone.Hex("F0B8B0"), Tone.Hex("A05A90"), Tone.Hex("5A2E78"));
        Beams(c, new(960, -200), Tone.Hex("FFE9A0").Fade(.3f), (24, 9), (40, 7), (56, 8));
        // the light lies on the floor, so that his legs stand out
        c.Spot(470, 1290, 560, 250, Tone.Hex("FFA84A").Fade(.75f), .1f);
        Music(c, "1150,1080 1000,900 930,700 960,470 850,250 640,130 420,70 200,-60", [.4f, .54f, .68f, .84f], [], 76, 74, 70, 62, 54, 46, 40, 34);
    }

    /// <summary>Five lines of light that wind round him, with the notes that he has just drawn on them.</summary>
    /// <param name="notes">where they are, from 0 to 1</param>
    /// <param name="birds">that sit on its uppermost line</param>
    static void Music(SKCanvas c, string through, float[] notes, float[] birds, params float[] widths)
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
        foreach (var t in birds)
        {
            var (over, under) = (staff.Point(t, -.84f), staff.Point(t, .84f));
            var at = over.Y < under.Y ? over : under;
            c.Move(at.X, at.Y, () => Bird(c), SKPoint.Distance(over, under) * .0125f);
        }
    }

    /// <summary>It sits on a line as if that were a wire, or on his finger, lit from below, and sings its note. It is about sixty units high.</summary>
    static void Bird(SKCanvas c)
    {
        var (line, beak) = (Tone.Hex("6A2430"), Tone.Hex("FFB48A"));
        c.Layer(SKBlendMode.Screen, () => c.Glow(-4, -24, 80, Tone.Hex("FFB04A").Fade(.8f)));
        using var tail = Curve.Closed($"-26,-20! -52,2 -66,16! -60,18! -56,22! -40,10 -16,-8!");
        c.Fill(tail, Tone.Hex("3A1C4A"), Tone.Hex("8A3A4A"));
        c.Line(tail, line, 2);
        foreach (var x in new[] { -3, 9 })
        {
            c.Trace($"{x},-12! {x},-4!", Tone.Hex("8A3A2E"), 3.4f);
            // its toes close round the line
            foreach (var toe in new[] { -4.4f, 0, 4.4f })
            {
                c.Trace($"{x},-5 {x + toe},-3 {x + toe * 1.1f},5", Tone.Hex("6A2430"), 4.2f);
                c.Trace($"{x},-5 {x + toe},-3 {x + toe * 1.1f},4", Tone.Hex("E88A4A"), 2.4f);
            }
        }
        using var body = Curve.Closed($"-34,-14 -26,-36 -10,-52 0,-62 14,-70 30,-66 37,-52 34,-32 22,-12 2,-6 -18,-6");
        c.Fill(body, new SKPoint(-10, -70), new SKPoint(10, -4), Tone.Hex("D8502E"), Tone.Hex("FF9A2E"), Tone.Hex("FFD45A"), Tone.Hex("FFFBD8"));
        c.Save();
        c.ClipPath(body, SKClipOperation.Intersect, true);
        // the down of its breast, brightest where the line shines on it
        for (var row = 0; row < 6; row++)
            for (var i = 0; i < 5; i++)
            {
                var (x, y) = (4 + i * 8 - row % 2 * 4 - row * 2, -46 + row * 7);
                c.Stroke($"{x - 4},{y - 2} {x},{y + 2} {x + 4},{y - 2}", 2, Tone.Hex(row < 2 ? "C8482A" : "F0962E").Fade(.8f), .5f, .1f);
            }
        using var cap = Curve.Closed($"-4,-62! 4,-74 24,-76 40,-62! 28,-62 18,-60 8,-52");
        c.Fill(cap, Tone.Hex("8A2440"), Tone.Hex("C8402E"));
        c.Restore();
        c.Line(body, line, 2.4f);
        // each quill lies over the next
        foreach (var (reach, low, light, dark) in new[] { (-54, 4, "5A2450", "2E1440"), (-48, -3, "7A2E4A", "3A1848"), (-42, -10, "B84A3A", "5A2048"),
            (-34, -16, "F08A3A", "8A3040") })
        {
            using var quill = Curve.Closed($"10,-42! -8,-38 -26,-24 {reach},{low}! -22,{low - 4} 2,-16 12,-30");
            c.Fill(quill, new SKPoint(6, -40), new SKPoint(reach, low), Tone.Hex(light), Tone.Hex(dark));
            c.Line(quill, Tone.Hex("FFC86A"), 1.3f);
        }
        using var shoulder = Curve.Closed($"12,-44! -4,-44 -18,-32 -22,-24! -6,-24 8,-26 14,-34");
        c.Fill(shoulder, Tone.Hex("FFE07A"), Tone.Hex("F0862E"));
        foreach (var tip in new[] { (56, -68), (53, -46) })
        {
            using var half = Curve.Closed($"34,-59! {tip.Item1},{tip.Item2}! 33,-50!");
            c.Fill(half, beak, Tone.Hex("D8683A"));
            c.Line(half, line, 1.6f);
        }
        c.Spot(23, -56, 5, 5.4f, Tone.Hex("1E0A28"), .9f);
        c.Spot(24.6f, -58, 1.9f, 1.9f, Tone.White, .9f);
    }

    /// <summary>From here on down the staff is nearer than he is.</summary>
    const float Crossing = 800;

    /// <summary>Where it leaves the baton it is behind his arm.</summary>
    public override void Under(SKCanvas c, SKImage figure)
    {
        c.Save();
        c.ClipRect(new(-100, -100, Width + 100, Crossing));
        Winds(c);
        c.Restore();
    }

    void Winds(SKCanvas c) => Music(c, $"{Tip.X},{Tip.Y} 22,260 -6,560 8,890 120,1150 390,1284 690,1292 930,1200 1080,1040",
        [.445f, .66f, .85f], [.53f], 2, 10, 26, 44, 56, 60, 62, 74, 80);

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
        c.Move(Perch.X, Perch.Y, () => Bird(c), 1.5f, mirror: true);
        c.Spot(Tip.X, Tip.Y, 15, 15, Tone.White, .4f);
    }
}
