using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>In the hollow of the moon, high above a sleeping city.</summary>
sealed class MoonGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFE9B0"), Tone.Hex("5A4AB8"), new(-.75f, .3f));
    public override float Brush => 8;

    public override bool Hides(string part) =>
        part is "crescent" or "hakamaBack" or "hakamaL" or "hakamaR" or "bagL" or "bagR" or "foreLBefore" or "foreRBefore"
        || part[..^1] is "leg" or "shin" or "knee" or "shoe";

    public override (string Under, Action<SKCanvas> Paint)[] Limbs => [
        ("belt", c => AsDrawn(c, Lap)),
        ("handFlatLBefore", c => Fitted(c, new(422, 363), .62f, -6, () => Sleeve(c, $@"336,596! 272,606 244,720 228,900 150,1090! 200,1170 262,1150 330,1206
            424,1180!
            452,1060 444,900 404,752! 372,740 352,690",
                $"404,752! 444,900 452,1060 424,1190! 388,1196! 402,1040 404,900", 404))),
        ("fingersRBefore", c => Fitted(c, new(422, 363), .62f, -6, () => Sleeve(c, $@"560,566! 620,640 672,628 722,588! 764,660 806,800 850,940 926,1036!
            880,1096 806,1066 740,1110 680,1086! 650,1000 616,860 566,740 520,664!",
                $"722,588! 764,660 806,800 850,950 886,1060! 850,1078! 806,940 764,800", 740))),
    ];

    static readonly Shades _silk = Shades.Of(Tone.Hex("B49CF0"));

    /// <summary>A long sleeve that hangs from the wrist, with stars at its hem.</summary>
    static void Sleeve(SKCanvas c, FormattableString outline, FormattableString lining, float wrist)
    {
        using var sleeve = Curve.Closed(outline);
        var bounds = sleeve.Bounds;
        c.Shaped(sleeve, _silk, () =>
        {
            c.Fill(sleeve, Tone.Hex("F4ECFF"), Tone.Hex("C0A8F4"), Tone.Hex("7A58C8"), Tone.Hex("4A3498"));
            for (var i = 0; i < 4; i++)
            {
                var at = bounds.Left + bounds.Width * (.2f + .2f * i);
                c.Crease(_silk, 20, $"{(wrist + at) / 2},{bounds.Top + bounds.Height * .3f} {at - 6},{bounds.MidY + 40} {at},{bounds.Bottom}");
            }
            using (var inside = Curve.Closed(lining)) c.Fill(inside, Tone.Hex("FF9AB8"), Tone.Hex("C8487A"));
            c.Line(sleeve, Tone.Hex("FFE08A"), 13);
            foreach (var (x, y, r) in new[] { (.34f, .86f, 20f), (.62f, .76f, 13), (.5f, .6f, 10), (.74f, .9f, 11), (.3f, .7f, 9) })
            {
                using var star = Geo.Star(bounds.Left + bounds.Width * x, bounds.Top + bounds.Height * y, r, 4, .34f);
                c.Fill(star, Tone.Hex("FFF0B0"));
            }
        });
    }

    void AsDrawn(SKCanvas c, Action<SKCanvas> paint) => Fitted(c, new(403, 336), .55f, -6, () => paint(c));

    /// <summary>She sits: the cloth lies on both thighs, breaks at the knees and falls to the feet.</summary>
    static void Lap(SKCanvas c)
    {
        var (cloth, shoe) = (Shades.Of(Tone.Hex("3A3074")), Shades.Of(Tone.Hex("8A68D8")));
        Foot(c, shoe, 806, 1092);
        Leg(c, cloth, $"470,742! 640,768 780,792 846,842 862,930 884,1106! 838,1118 790,1108 742,1120! 734,960 660,880 470,850!",
            new(480, 750), new(842, 846), new(690, 842), new(880, 1110), new(746, 1116));
        Foot(c, shoe, 690, 1150);
        Leg(c, cloth, $@"380,738! 486,736! 610,786 716,836 770,892 780,990 806,1168! 752,1182 700,1170 650,1186 604,1174!
            622,1030 590,958 480,922 376,900 340,846 352,790",
            new(470, 740), new(768, 890), new(608, 946), new(802, 1172), new(610, 1176));
    }

    /// <summary>Pleats run along the thigh from the waist, over the knee, and down.</summary>
    static void Leg(SKCanvas c, Shades cloth, FormattableString outline, SKPoint waist, SKPoint kneeTop, SKPoint kneeLow, SKPoint hemFar, SKPoint hemNear)
    {
        using var leg = Curve.Closed(outline);
        c.Shaped(leg, cloth, () =>
        {
            var knee = Curve.Mix(kneeTop, kneeLow, .4f);
            c.Fill(leg, new SKPoint(0, knee.Y - 90), new SKPoint(0, hemFar.Y), cloth.Base.Mix(cloth.Light, .26f), cloth.Base, Tone.Hex("8464D4"));
            // the plane below the knee lies in the shade of the lap
            using (var below = Curve.Closed($@"{kneeTop.X + 30},{kneeTop.Y}! {knee.X},{knee.Y + 26} {kneeLow.X},{kneeLow.Y + 20}!
                {kneeLow.X - 20},{knee.Y + 130} {knee.X},{knee.Y + 100} {kneeTop.X + 30},{knee.Y + 150}!"))
                c.Fill(below, new SKPoint(0, knee.Y), new SKPoint(0, knee.Y + 140), cloth.Line.Fade(.75f), cloth.Line.Fade(0));
            for (var i = 0; i < 6; i++)
            {
                var share = (i + .5f) / 6;
                var (top, bend, hem) = (waist + new SKPoint(-70 * share, 34 * share), Curve.Mix(kneeTop, kneeLow, share), Curve.Mix(hemFar, hemNear, share));
                var (before, after) = (Curve.Mix(top, bend, .82f), Curve.Mix(bend, hem, .16f));
                c.Crease(cloth, 15, $"{top.X},{top.Y} {before.X},{before.Y - 6} {bend.X},{bend.Y} {after.X},{after.Y}");
                c.Crease(cloth, 24, $"{bend.X},{bend.Y} {after.X},{after.Y} {hem.X},{hem.Y + 10}");
                c.Trace($"{top.X + 8},{top.Y} {before.X + 8},{before.Y - 14} {bend.X + 8},{bend.Y - 2} {after.X + 9},{after.Y} {hem.X + 12},{hem.Y + 10}",
                    Tone.Hex("B49CF0").Fade(.55f), 2.6f);
            }
            foreach (var (x, y, r) in new[] { (.2f, .72f, 13f), (.5f, .86f, 9), (.76f, .64f, 10), (.36f, .5f, 7) })
            {
                var at = Curve.Mix(Curve.Mix(kneeTop, hemFar, y), Curve.Mix(kneeLow, hemNear, y), x);
                using var star = Geo.Star(at.X, at.Y, r, 4, .34f);
                c.Fill(star, Tone.Hex("FFE9A8"));
            }
        });
    }

    /// <summary>A foot that hangs, its toes down.</summary>
    static void Foot(SKCanvas c, Shades shoe, float x, float y) => c.Move(x, y, () =>
    {
        using var foot = Curve.Closed($"-30,-30! 36,-30! 40,16 62,46 92,74 94,92 70,98 26,82 -14,56 -32,20");
        c.Shaped(foot, shoe, () =>
        {
            c.Stroke($"-24,30 20,70 84,92", 26, shoe.Shade, .5f, .4f);
            c.Stroke($"22,0 44,38 78,70", 7, shoe.Light, .5f, .2f);
            c.Trace($"-40,2! 4,16 48,4!", Tone.Hex("FFE08A"), 7);
        });
    });

    public override void Behind(SKCanvas c)
    {
        Sky(c, "0E0C34", "1E1A5E", "4A3A9A", "B06AA0", "FFA88A");
        for (var i = 0; i < 70; i++) c.Spot(Dice.Next(Width), Dice.Next(900), 2 + Dice.Next(3), 2 + Dice.Next(3), Tone.White.Fade(.8f), .5f);
        for (var i = 0; i < 7; i++) c.Sparkle(Dice.Next(Width), Dice.Next(600), 12 + Dice.Next(16));
        foreach (var (x, y, w, tall) in new[] { (180f, 1010f, 330f, 40f), (760, 930, 300, 34), (420, 1110, 420, 50), (900, 1120, 260, 40) })
            c.Spot(x, y, w, tall, Tone.Hex("FFC8B8").Fade(.4f), .15f);
        c.Glow(470, 560, 1000, Tone.Hex("FFE9A8").Fade(.6f));
        for (var row = 0; row < 2; row++)
            for (var x = -20f - row * 30; x < Width;)
            {
                var (wide, tall) = (34 + Dice.Next(50) + row * 16, 40 + Dice.Next(150));
                Wall(c, [new(x, 1380), new(x + wide, 1380), new(x, 1210 + row * 90 - tall * .8f), new(x + wide, 1210 + row * 90 - tall * .8f)],
                    Tone.Hex(row == 0 ? "4A3884" : "1C174A"), Tone.Hex(row == 0 ? "7A5498" : "2C2264"), 3, 10, Tone.Hex("FFD98A"), 3);
                x += wide + 2;
            }
        // the city is far below the moon on which she sits
        c.Wash(SKBlendMode.SrcOver, new SKPoint(0, 1060), new SKPoint(0, 1400), Tone.Hex("B06AA0").Fade(0), Tone.Hex("3A2A7A").Fade(.7f));
        AsDrawn(c, Seat);
    }

    static void Seat(SKCanvas c)
    {
        Crescent(c);
        // where she sits, and what her lap throws on the moon
        c.Spot(470, 916, 170, 46, Tone.Hex("7A3A78").Fade(.6f), .3f);
        c.Spot(700, 1010, 120, 150, Tone.Hex("7A3A78").Fade(.34f), .2f);
        Veil(c, "1020,250 860,190 700,330 560,420 400,560 250,560 140,420 -60,470", 30, 46, 40, 34, 42, 50, 44, 20);
    }

    /// <summary>A gown of feathers, as light as the air: it floats behind her and winds back.</summary>
    static void Veil(SKCanvas c, string through, params float[] widths)
    {
        var veil = new Ribbon(Curve.Points(through), Ribbon.Widths(widths));
        using var cloth = veil.Outline;
        c.Fill(cloth, new SKPoint(1000, 200), new SKPoint(0, 600), Tone.Hex("FFD0E0").Fade(.5f), Tone.Hex("FFF4D8").Fade(.86f), Tone.Hex("F0A8D0").Fade(.7f),
            Tone.Hex("C8B0FF").Fade(.4f));
        foreach (var (from, to, strength) in new[] { (-1f, -.8f, .9f), (-.3f, -.1f, .35f), (.3f, .62f, .3f), (.88f, 1f, .9f) })
        {
            using var fold = veil.Slice(0, 1, _ => from, _ => to);
            c.Fill(fold, Tone.White.Fade(strength));
        }
    }

    static void Crescent(SKCanvas c)
    {
        using var whole = Geo.Disc(490, 570, 490);
        // the earth's light shows the rest of it
        c.Fill(whole, new SKPoint(900, 100), new SKPoint(200, 900), Tone.Hex("5A50B8").Fade(.75f), Tone.Hex("9A78D0").Fade(.8f));
        using var bite = Geo.Disc(650, 330, 440);
        using var moon = whole.Op(bite, SKPathOp.Difference) ?? throw new InvalidOperationException("no moon");
        c.Fill(moon, new SKPoint(100, 300), new SKPoint(760, 1060), Tone.Hex("FFFBE4"), Tone.Hex("FFE9A0"), Tone.Hex("FFD27A"));
        c.Inside(moon, () =>
        {
            foreach (var (x, y, r) in new[] { (100f, 560f, 36f), (210, 800, 56), (370, 960, 32), (620, 1000, 48), (130, 400, 20), (300, 890, 18),
                (480, 1010, 22), (70, 690, 16) })
            {
                using var crater = Geo.Disc(x, y, r);
                c.Fill(crater, new SKPoint(x - r, y - r), new SKPoint(x + r, y + r), Tone.Hex("D89A5A").Fade(.55f), Tone.Hex("FFE8A8").Fade(.3f));
                c.Crescent(crater, new(4, 5), Tone.Hex("FFF8D8").Fade(.7f));
            }
        });
        c.Crescent(moon, new(-10, -12), Tone.Hex("C8708A").Fade(.35f));
    }

    public override void Before(SKCanvas c) => Near(c, () =>
    {
        Mass(c, $"-60,1400! -60,1210 80,1130 200,1210 360,1190 470,1290 620,1300 700,1400!", "3A2A7A", "120F3A");
        Mass(c, $"1020,1400! 1020,1230 900,1220 820,1310 700,1340 640,1400!", "4A3488", "120F3A");
    }, 12);
}
