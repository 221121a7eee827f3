/*
 * Builds the neck, the bare shoulders and the garment next to the skin as parts of a puppet, with
 * necklines, knitting, collars, ties and hoods chosen by the kind of top. Add hands drawing
 * callbacks to the puppet and the trunk. Top paints the garment itself: the outline first, then
 * prints, stitches and shade clipped to it, then the details of the front. Cut and Hem give the
 * opening and the lower edge from which these are measured. Sailor collar, rolled neck and hood
 * fronts are parts of their own, so Top leaves them out.
 */
namespace Pelso.ContentBuild.Heroes;

/// <summary>Neck and trunk with the garment next to the skin.</summary>
sealed class TorsoParts(Puppet puppet, Frame frame, HeroLook look, Costume wear, Trunk trunk)
{
    readonly Shades _skin = Shades.Skin(look.Skin);
    readonly TopWear _top = wear.Top;
    readonly Shades _tone = Shades.Of(wear.Top.Color).Crisp, _accent = Shades.Of(wear.Top.Accent);

    public void Add()
    {
        // The number after each name ranks the parts in depth: the back of the hood at 13.5 lies
        // behind the trunk at 18, the top at 40 covers the trunk, and collars above 50 cover the
        // sleeves.
        if (wear.Jacket?.Kind == JacketKind.Hood || _top.Kind == TopKind.Hoodie) puppet.Part("hood", 13.5f, puppet.On("chest"), Hood);
        trunk.Round(puppet.Part("trunk", 18, trunk.Hold, Shoulders, 60), 6);
        trunk.AddNeck(_skin, new FaceShape(look).IsGrown);
        trunk.Round(puppet.Part("top", 40, trunk.Hold, Top, 18), 12);
        // these lie over the sleeves
        if (_top.Kind == TopKind.Hoodie)
            foreach (var (side, name) in Frame.Sides)
                trunk.Round(puppet.Part("hoodFront" + name, 53.9f - side * .01f, trunk.Hold, c => HoodFront(c, side), 18), 12,
                    y => side * Trunk.Along([new(frame.Neck + 18, 120), new(0, 190), new(0, 260)], y));
        if (_top.Kind == TopKind.Sailor) trunk.Round(puppet.Part("sailor", 52.8f, trunk.Hold, SailorFront, 18), 14);
        if (_top.Kind == TopKind.Turtleneck) trunk.AddRoll(HighNeck);
        if (wear.Jacket == null && _top.Kind is (TopKind.Wrap or TopKind.Shirt))
            trunk.AddNape(frame.Neck - (_top.Kind == TopKind.Wrap ? 3 : 6), _top.Kind == TopKind.Wrap ? _accent : _tone, 114);
    }

    /// <summary>No further down than a garment may leave them bare.</summary>
    void Shoulders(SKCanvas c)
    {
        var (n, s) = (frame.Neck, frame.Shoulder);
        // Ends at 262 in the middle, well below the neckline of the deepest cut, so no gap opens
        // between skin and cloth.
        using var body = Curve.Both($"0,140! {n + 3},146 {s * .6f},{frame.Slope(s * .6f) + 3} {s - 18},186 {s - 14},216 {s - 34},252! 0,262!");
        c.Part(body, _skin, 1.8f);
    }

    /// <summary>How far the opening stands off the neck and how low it goes, and how loosely the garment sits.</summary>
    (float Wide, float Drop, float Ease) Cut => _top.Kind switch
    {
        TopKind.Tee => (11, 26, 5),
        TopKind.Tank => (18, 34, 3),
        TopKind.Shirt => (6, 34, 5),
        TopKind.Sailor => (9, 52, 6),
        TopKind.Wrap => (9, 58, 3),
        TopKind.Knit => (15, 28, 9),
        TopKind.Hoodie => (12, 36, 14),
        _ => (2, 8, 3),
    };

    /// <summary>
    /// Tucked tops throw no shadow in Top and end higher in Hem. Hem asks for a hoodie first, so
    /// with a skirt that still reaches 468 although it counts as tucked here, while a tee ends at
    /// 392.
    /// </summary>
    static bool IsTucked(Costume wear) => wear.Skirted || wear.Bottom == BottomKind.Overall;

    /// <summary>Height of the top's lower edge.</summary>
    public static float Hem(Costume wear) => (wear.Top.Kind, wear.Bottom) switch
    {
        (TopKind.Hoodie, _) => wear.Skirted ? 468 : 478,
        (_, BottomKind.Overall) => 376,
        _ when IsTucked(wear) => 392,
        (TopKind.Knit, _) => 470,
        _ => 446,
    };

    void Top(SKCanvas c)
    {
        var tucked = IsTucked(wear);
        var hem = Hem(wear);
        // a jacket that swings aside must not bare its corners
        const float close = 8;
        // Under a jacket the ease can fall below zero: a tank with 3 gets -5 and so lies closer
        // than the frame's own measure, while a hoodie with 14 keeps 6.
        var (neck, drop, ease) = (frame.Neck + Cut.Wide, Cut.Drop, Cut.Ease - (wear.Jacket == null ? 0 : close));
        var y = frame.Slope(neck);
        var pointed = _top.Kind is TopKind.Shirt or TopKind.Wrap or TopKind.Sailor;
        // An exclamation mark makes a point a corner, which gives the V its tip. At .62 of the
        // width a straight edge would have dropped by .38: the V with .42 is nearly straight,
        // while .74 makes a round neck. The hem hangs 9 lower in the middle.
        using var shape = Curve.Both(
            $"0,{y + drop}{(pointed ? "!" : "")} {neck * .62f},{y + drop * (pointed ? .42f : .74f)} {neck},{y - 3}! {trunk.Flank(ease, hem)} 0,{hem + 9}");
        if (!tucked) c.Below(hem, () => c.Throw(shape, 0, 9));
        c.Part(shape, _tone, 2.6f * _tone.Bold, 0);
        c.Inside(shape, () =>
        {
            var shade = new ChestShade(frame.Chest + ease * .6f, trunk.Width(Frame.WaistY, ease), hem, _tone.Deep);
            // Both print calls can be made for any print, because AllOver and OnChest handle
            // different kinds and each does nothing for the other's. The folds are those the shade
            // has, so the pattern breaks where the cloth is seen to fold.
            using (var folds = wear.Jacket == null ? shade.Folded() : shade.Side) Prints.AllOver(c, _top.Print, _top.Accent, folds, frame.Chest + ease);
            Prints.OnChest(c, _top.Print, _top.Accent);
            // Stitches come after the prints so that ribs run across them, and before the shade so
            // that it darkens both.
            Stitches(c, hem);
            if (wear.Jacket == null) shade.Draw(c);
            else
            {
                shade.DrawBetween(c);
                // the jacket's edge holds it. Wool has its own relief
                if (_top.Kind is TopKind.Tee or TopKind.Tank or TopKind.Shirt)
                    shade.Fold(c, (22, $"-46,246 -20,272 10,332"), (19, $"-50,384 -22,386 8,358"), (18, $"-34,{hem + 6} -26,{hem - 20} -4,{hem - 46}"));
            }
            // Comes last within the clip, so that neither prints nor folds cover the edge.
            c.Edge(shape, _tone);
        });
        // Outside the clip, since bands and collars reach beyond the outline. Sailor and
        // turtleneck have no case here because Add gives them parts of their own.
        switch (_top.Kind)
        {
            case TopKind.Tee or TopKind.Tank or TopKind.Knit: NeckBand(c); break;
            case TopKind.Shirt: ShirtFront(c, hem); break;
            case TopKind.Wrap: WrapFront(c); break;
            case TopKind.Hoodie: Pouch(c, hem); break;
        }
    }

    /// <summary>Ribs and cables, by which one tells wool from cotton.</summary>
    void Stitches(SKCanvas c, float hem)
    {
        var thread = _tone.Shade.Thin(.75f);
        switch (_top.Kind)
        {
            case TopKind.Turtleneck:
                // Nineteen ribs that draw together at the waist: the outermost stands at 117 on
                // top, 102.6 at y 350 and 113.4 below the hem. What runs past the hem is cut off
                // by the clip in Top.
                for (var x = -9; x <= 9; x++) c.Trace($"{x * 13},180 {x * 11.4f},350 {x * 12.6f},{hem + 12}", thread, 2.2f);
                break;
            // Must stay above the case for Bands: under a jacket a banded knit gets cables too,
            // and no flakes.
            case TopKind.Knit when wear.Jacket != null:
                // Each pair of strokes starts 9 to either side and crosses to 3 beyond the middle.
                // A pair is 20 high but the step is 19, so the next one starts before the last
                // ends and the cable has no gaps.
                foreach (var x in new[] { -44, 0, 44 })
                    for (var y = 300; y < hem; y += 19)
                        foreach (var side in new[] { -1, 1 }) c.Stroke($@"{x + side * 9},{y} {x + side * 7},{y + 10}
                            {x - side * 3},{y + 20}", 4.5f, thread, .4f, .1f);
                break;
            // The lower of the two bands from Prints.OnChest has its middle at 276, so flakes
            // placed at 302 come below it.
            case TopKind.Knit when _top.Print == PrintKind.Bands: WovenThings.Flakes(c, 302, _top.Accent); break;
            // The skirt's waist starts at 463, above the hoodie's hem at 468, so the waistband is
            // drawn just for a hoodie worn without one.
            case TopKind.Hoodie when !wear.Skirted:
                using (var band = Curve.Closed($"-200,{hem - 22}! 0,{hem - 13} 200,{hem - 22}! 200,{hem + 40}! -200,{hem + 40}!")) c.Fill(band, _accent.Base);
                c.Trace($"-200,{hem - 22} 0,{hem - 13} 200,{hem - 22}", _tone.Line.Thin(.6f), 2.2f);
                for (var x = -15; x <= 15; x++) c.Trace($"{x * 8},{hem - 16} {x * 8},{hem + 12}", thread, 2.4f);
                break;
        }
    }

    void NeckBand(SKCanvas c)
    {
        // Follows the same points as the round neckline in Top, with .62, .74 and y - 3. Change
        // them in both places, or the band leaves the edge of the cloth.
        var (n, y, drop) = (frame.Neck + Cut.Wide, frame.Slope(frame.Neck + Cut.Wide), Cut.Drop);
        using var band = new Ribbon(Curve.Points($"{-n},{y - 3} {-n * .62f},{y + drop * .74f} 0,{y + drop} {n * .62f},{y + drop * .74f} {n},{y - 3}"),
            _ => 4.2f).Outline;
        c.Part(band, _accent, 1.5f, .4f);
    }

    /// <summary>
    /// Called through trunk.AddRoll. The roll widens downwards, from neck + 4 at y 116 to neck + 13
    /// at 158, and a thin line below its upper edge marks the fold.
    /// </summary>
    void HighNeck(SKCanvas c)
    {
        var n = frame.Neck + 4;
        using var roll = Curve.Both($"0,128 {n},116! {n + 3},138 {n + 9},158! 0,174");
        c.Part(roll, _tone, 2.2f);
        using var fold = Ribbon.Stroke($"{-n - 3},136 0,149 {n + 3},136", 2.4f);
        c.Fill(fold, _tone.Line.Thin(.6f));
    }

    void ShirtFront(SKCanvas c, float hem)
    {
        // The 6 repeats the width Cut gives a shirt, and 30 is 4 less than its drop, so the
        // placket starts just above the lowest point of the neckline. Collar, tie and bow are
        // placed from this y as well.
        var (n, y) = (frame.Neck, frame.Slope(frame.Neck + 6) + 30);
        using var placket = Ribbon.Stroke($"0,{y} 1,330 0,{hem}", 2.2f);
        c.Fill(placket, _tone.Line);
        for (var at = y + 34; at < hem - 8; at += 42)
        {
            using var button = Geo.Disc(7, at, 3);
            c.Part(button, _accent, 1, 0);
        }
        // The blade goes under the collar and the knot over it, which is why the tie is drawn in
        // two steps.
        if (_top.Tie is { } necktie) Blade(c, Shades.Of(necktie), y);
        using var right = Curve.Closed($"{n + 3},124! {n + 12},142 {n + 23},170! {n * .9f},196! 0,{y + 2}! {n * .5f},152");
        using var left = right.Mirrored();
        // Both shadows are thrown before either half is painted, so neither half gets the other's
        // shadow.
        c.Throw(left);
        c.Throw(right);
        c.Part(left, _tone, 2, .5f);
        c.Part(right, _tone, 2, .5f);
        if (_top.Tie is { } tie) Knot(c, Shades.Of(tie), y);
        if (_top.Bow is { } bow) BowTie(c, Shades.Of(bow), y + 4);
    }

    void SailorFront(SKCanvas c)
    {
        var (n, s) = (frame.Neck + Cut.Wide, frame.Shoulder * .72f);
        // The flaps meet along the middle from 202 to 250. Side 1 comes second, so its shadow
        // falls on the flap already painted, and the bow at 246 covers the tip where they join.
        foreach (var side in new[] { -1, 1 })
        {
            using var flap = Curve.Closed($"{side * (n - 4)},136! {side * s},{frame.Slope(s) - 5}! {side * s * .7f},212 0,250! 0,202! {side * n * .6f},172");
            c.Throw(flap);
            c.Part(flap, _accent, 2.1f, .6f);
            c.Stroke($"{side * (s - 10)},{frame.Slope(s) - 4} {side * (s * .7f - 8)},207 {side * 6},237", 3.4f, _tone.Base, end: .9f);
        }
        if (_top.Bow is { } bow) BowTie(c, Shades.Of(bow), 246);
    }

    /// <summary>The long end of a necktie, which widens evenly from the knot.</summary>
    static void Blade(SKCanvas c, Shades tie, float y)
    {
        // Starts at y + 11, while the knot reaches down to y + 21 and hides the straight upper
        // end.
        using var blade = Curve.Closed($"-7,{y + 11}! 7,{y + 11}! 11,{y + 66} 14.5,{y + 128}! 1,{y + 148}! -14.5,{y + 128}! -10.5,{y + 66}");
        c.Throw(blade);
        c.Part(blade, tie, 2, .7f);
        c.Inside(blade, () =>
        {
            for (var i = 0; i < 3; i++)
            {
                // Stripes 8 high and 32 apart that rise by 14 from left to right. They reach to 30
                // on both sides, wider than the blade, and the clip trims them.
                using var stripe = Curve.Poly(-30, y + 54 + i * 32, 30, y + 40 + i * 32, 30, y + 48 + i * 32, -30, y + 62 + i * 32);
                c.Fill(stripe, tie.Light.Thin(.8f));
            }
            // the knot draws it in
            c.Stroke($"-1,{y + 14} 1,{y + 32} 0,{y + 50}", 4, tie.Shade, .6f, 0);
        });
    }

    static void Knot(SKCanvas c, Shades tie, float y)
    {
        using var knot = Curve.Closed($"-13,{y - 7}! 0,{y - 10} 13,{y - 7}! 12,{y + 6} 7.5,{y + 19}! 0,{y + 21} -7.5,{y + 19}! -12,{y + 6}");
        c.Part(knot, tie, 2, .7f);
    }

    static void BowTie(SKCanvas c, Shades bow, float y)
    {
        using var tail = Curve.Closed($"0,{y + 4}! -12,{y + 28} -25,{y + 66}! -14,{y + 60}! -6,{y + 70}! 2,{y + 28}");
        using var loop = Curve.Closed($"0,{y}! -21,{y - 19} -45,{y - 15} -43,{y + 13} -23,{y + 15}");
        // Tails come before loops, and the knot after both, so that each hides where the one below
        // begins. One side is drawn by hand and the other mirrored from it.
        foreach (var part in new[] { tail, loop })
        {
            using var other = part.Mirrored();
            c.Part(part, bow, 2, .6f);
            c.Part(other, bow, 2, .6f);
        }
        using var knot = Curve.Closed($"-8,{y - 8} 8,{y - 8} 8,{y + 8} -8,{y + 8}");
        c.Part(knot, bow, 2, .4f);
    }

    void WrapFront(SKCanvas c)
    {
        var (n, w) = (frame.Neck + Cut.Wide, frame.Waist);
        var high = frame.Slope(n);
        var y = high + Cut.Drop;
        // Wound gives half the width: about 1.5 at the start, and the full 8 once t passes .176,
        // so the band seems to turn forward from the nape.
        using var under = new Ribbon(Curve.Points($"{-n + 9},{high - 33} {-n * .84f},{high - 10} {-n * .56f},{y - 30} 0,{y + 2}"), Wound).Outline;
        // Painted after the other band, whose end at the middle it covers. It runs on to y 350,
        // where the sash, painted later, hides its own end.
        using var over = new Ribbon(Curve.Points(
            $"{n - 9},{high - 33} {n * .84f},{high - 10} {n * .56f},{y - 30} -8,{y + 10} -34,{y + 70} -44,350"), Wound).Outline;
        c.Part(under, _accent, 2, .4f);
        c.Part(over, _accent, 2, .4f);
        using var sash = Curve.Both($"0,348 {w + 9},338! {w + 14},404! 0,414");
        // Either way the cord and the clasp below go on top, so they must follow this choice.
        if (wear.Has(Trim.Obi)) ObiBow.Front(c, sash, w);
        else c.Part(sash, Shades.Of(wear.BottomColor), 2.2f);
        c.Inside(sash, () => c.Trace($"{-w - 20},375 0,386 {w + 20},375", _accent.Base, 7));
        using var clasp = Curve.Poly(0, 371, 13, 385, 0, 400, -13, 385);
        c.Part(clasp, Shades.Brass, 1.8f, .5f);

        // it comes from behind the neck
        static float Wound(float t) => 8 * MathF.Sin(MathF.Min(1, .12f + t * 5) * MathF.PI / 2);
    }

    /// <summary>A white hood is lined with the colour of its cord.</summary>
    Shades Lining
    {
        get
        {
            // ToHsl gives lightness from 0 to 100, so a hood must be nearly white, above 90, to
            // take the accent. HoodFront and Hood both ask here, which keeps front and back alike.
            _top.Color.ToHsl(out _, out _, out var light);
            return light > 90 ? _accent : _tone;
        }
    }

    void HoodFront(SKCanvas c, int side)
    {
        using var half = Collar(frame, side);
        c.Part(half, _tone, 2.2f, .6f);
        c.Inside(half, () =>
        {
            // it is deep: the chin keeps the light from what turns in towards the neck
            var n = frame.Neck;
            // Reaches up to 8 past the middle to the other side, so the clip to the half decides
            // where the lining ends.
            using var within = Curve.Closed($@"{side * (n - 8)},104! {side * (n + 11)},122 {side * (n + 21)},150
                {side * (n + 9)},174 {-side * 4},200! {-side * 8},170!");
            c.Fill(within, Lining.Base);
            c.Shade(within, Lining);
            c.Stroke($"{side * (n + 34)},138 {side * (n + 32)},162 {side * (n + 6)},182", 3.4f, _tone.Shade, .4f, .1f);
        });
        // a blanket that is buttoned over it would let one see the end of the cord alone
        if (wear.Along == Belonging.Blanket) return;
        // The side term makes the cords uneven: the right one ends at 258 and the left one at 242,
        // and the tips below follow with the same 8.
        using var cord = new Ribbon(Curve.Points($"{side * 17},188 {side * 23},222 {side * 19},{250 + side * 8}"), _ => 2.5f).Outline;
        c.Part(cord, _accent, 1.4f, 0);
        using var end = Curve.Oval(side * 19, 254 + side * 8, 4.2f, 6.2f);
        c.Part(end, _accent, 1.4f, 0);
    }

    void Pouch(SKCanvas c, float hem)
    {
        using var pocket = Curve.Both($"0,374! 40,374! 66,440! 62,{hem - 6}! 0,{hem - 6}!");
        // The heartbeat of this print dips no lower than 340 and the accent fills what is below,
        // so a pocket that starts at 374 lies wholly on accent cloth.
        var cloth = _top.Print == PrintKind.Pulse ? _accent : _tone;
        c.Part(pocket, cloth, 2, .6f);
        c.Inside(pocket, () => c.Turned(cloth, _top.Cloth, $"90,360! 16,360! 24,400 8,440 14,{hem}! 90,{hem}!"));
    }

    /// <summary>Half of a hood that lies on the shoulders, as one sees it from the front.</summary>
    public static SKPath Collar(Frame frame, int side)
    {
        var n = frame.Neck;
        // Reaches 2 past the middle, so that the two halves overlap instead of leaving a slit. The
        // caller owns the returned path; for the left half the unmirrored one is disposed here.
        var right = Curve.Closed($"{n + 4},118! {n + 32},134 {n + 42},162 {n + 17},190 0,200! -2,188! {n - 2},166");
        if (side > 0) return right;
        using (right) return right.Mirrored();
    }

    void Hood(SKCanvas c)
    {
        var tone = Shades.Of(wear.Jacket?.Kind == JacketKind.Hood ? wear.Jacket.Color : _top.Color);
        var n = frame.Neck;
        using var outer = Curve.Both($"0,104 {n + 26},106 {n + 50},130 {n + 56},168 0,206");
        c.Part(outer, tone, 2.4f);
        using var inner = Curve.Both($"0,112 {n + 16},116 {n + 34},136 {n + 36},176 0,196");
        // Lining judges the colour of the top, so the hood of a jacket takes its own tone instead.
        var lining = wear.Jacket?.Kind == JacketKind.Hood ? tone : Lining;
        c.Fill(inner, lining.Shade.Mix(lining.Line, .3f));
    }
}
