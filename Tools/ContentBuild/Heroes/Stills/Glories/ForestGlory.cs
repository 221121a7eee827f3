using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Under old trees; only where the arrow goes it is bright.</summary>
sealed class ForestGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFEFA0"), Tone.Hex("3E78A8"), new(.9f, -.42f));
    public override Statue? Statue(Suit suit) => new BowStatue(suit);
    public override float Brush => -24;

    public override bool Hides(string part, bool ofHead) => part is "foreLBefore" or "armR" or "armRimR" or "elbowR" or "foreRBefore";

    public override (string Under, Action<SKCanvas> Paint)[] Limbs => [("weaponBefore", Arm), ("handGripLBefore", Draws)];

    /// <summary>The arm that draws the string: its elbow is high and points away from the arrow.</summary>
    static void Draws(SKCanvas c)
    {
        var (cloth, leaf) = (Shades.Of(Tone.Hex("2C7458")), Shades.Of(Tone.Hex("3FA86A")));
        using var arm = Curve.Closed($"412,590! 350,592 280,580 206,570 152,592 150,632 206,668 290,672 352,662 410,644!");
        c.Shaped(arm, cloth, () =>
        {
            c.Crescent(arm, new(-6, -26), cloth.Shade);
            c.Stroke($"176,584 240,580 330,594 404,600", 9, cloth.Light, .4f, .1f);
            c.Crease(cloth, 22, $"162,618 206,610 256,620");
            c.Crease(cloth, 18, $"190,654 226,630 276,634");
        });
        using var guard = Curve.Closed($"414,586! 356,588 306,576 270,580! 292,624 268,668! 310,680 360,668 412,650!");
        c.Shaped(guard, leaf, () =>
        {
            c.Crescent(guard, new(-4, -22), leaf.Shade);
            c.Trace($"284,624! 340,624 412,618!", Tone.Hex("D8F4A0"), 4);
            foreach (var x in new[] { 310, 346, 380 }) c.Trace($"{x},622! {x - 16},{596}!", Tone.Hex("D8F4A0"), 3);
            foreach (var x in new[] { 310, 346, 380 }) c.Trace($"{x},626! {x - 16},{658}!", Tone.Hex("D8F4A0"), 3);
            c.Trace($"404,584! 408,616 402,652!", Tone.Hex("F0D27A"), 14);
        });
    }

    /// <summary>The arm that holds the bow is one long line from the shoulder to the fist, under the arrow.</summary>
    static void Arm(SKCanvas c)
    {
        c.Round(Shades.Of(Tone.Hex("2C6450")), "478,660 560,668 646,652 716,626 778,607", null, 37, 38, 34, 33, 26);
        c.Tube(Shades.Of(Tone.Hex("3FA86A")), "676,642 726,624 776,607", null, guard =>
        {
            foreach (var at in new[] { .02f, .88f })
            {
                using var band = guard.Slice(at, at + .1f, _ => -1.1f, _ => 1.1f);
                c.Fill(band, Tone.Hex("F0D27A"));
            }
            var stone = guard.Point(.5f, 0);
            c.Move(stone.X, stone.Y, () => c.Facets([new(0, -14), new(13, 0), new(0, 14), new(-13, 0)], Tone.Hex("5AF0A0"), .4f, 2));
        }, 44, 38, 31);
    }

    public override void Behind(SKCanvas c)
    {
        Sky(c, "FFF0A8", "FFC45A", "C8743A", "4A3A3A");
        c.Glow(900, 330, 760, Tone.Hex("FFFFD0"));
        foreach (var (x, wide, tone) in new[] { (560f, 40f, "D89A4A"), (690, 28, "E8B05A"), (800, 36, "F0BC64"), (400, 54, "B87A3E") })
            Mass(c, $"{x - wide},1400! {x - wide * .6f},700 {x - wide * .8f},-40! {x + wide * .8f},-40! {x + wide * .5f},600 {x + wide * 1.3f},1400!", tone,
                "7A4A34");
        Strewn(c, new(300, -60, 1000, 330), 130, 46, Leaf, "C8743A", "FFE88A");
        Mass(c, $"-40,-40! 250,-40! 190,240 214,560 170,900 300,1400! -40,1400!", "17483E", "0A2A2C");
        foreach (var (x, bend) in new[] { (40f, 30f), (96, 20), (150, 14) }) c.Stroke($"{x},-40 {x + bend},420 {x - 10},900 {x + 40},1400", 15,
            Tone.Hex("0A2A2C").Fade(.6f));
        c.Stroke($"246,-40 186,240 210,560 166,900 290,1400", 9, Tone.Hex("FFD88A").Fade(.9f));
        Strewn(c, new(-60, -60, 620, 250), 150, 62, Leaf, "0C302E", "2E6A4A");
        Beams(c, new(1080, 160), Tone.Hex("FFFFC8").Fade(.5f), (52, 9), (70, 6), (86, 12), (40, 5));
        Mass(c, $"-40,1400! -40,1190 200,1230 420,1180 700,1240 1000,1170! 1000,1400!", "5A6A3A", "0A2E2A");
        Strewn(c, new(-40, 1180, 1000, 1400), 120, 40, Leaf, "2A4A34", "E0A04A");
    }

    public override void Before(SKCanvas c)
    {
        Beams(c, new(1080, 160), Tone.Hex("FFE9A0").Fade(.24f), (50, 8), (74, 5), (36, 5));
        Near(c, () =>
        {
            foreach (var (x, y, size, turn) in new[] { (60f, 1240f, 230f, 40f), (240, 1340, 170, 74), (-10, 90, 210, 150), (930, 1300, 150, -60) })
                c.Move(x, y, () =>
                {
                    using var leaf = Leaf;
                    c.Fill(leaf, Tone.Hex("3AA85A"), Tone.Hex("0E4A34"), Tone.Hex("08241E"));
                    using var half = Curve.Closed($"0,-1! .42,-.3 .3,.5 0,1! .06,.2 .02,-.4");
                    c.Fill(half, Tone.Hex("A8E06A").Fade(.6f), Tone.Hex("1E6A3E").Fade(.5f));
                    foreach (var vein in new[] { -.5f, -.15f, .2f, .5f })
                    {
                        c.Trace($".03,{vein}! .3,{vein - .22f}!", Tone.Hex("D8F4A0").Fade(.5f), .02f);
                        c.Trace($"-.01,{vein}! -.3,{vein - .2f}!", Tone.Hex("5AC070").Fade(.5f), .02f);
                    }
                }, size, turn);
        }, 4.5f);
    }
}
