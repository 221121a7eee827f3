/*
 * Builds the back of a torso as parts of a puppet: neck, top, jacket, hood and team gear. Add
 * registers the parts with a paint method each, and costume and team decide which exist and what
 * they show. Top and Back work alike: they cut an outline from the trunk's flanks, fill it, shade
 * it inside that outline through Drape, and then set collars, straps or belts over it unclipped.
 * Measures come from the frame, so everything follows the hero's build.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The upper body from behind: one whole back of cloth, and what hangs over it.</summary>
sealed class BackTrunk(Puppet puppet, Frame frame, HeroLook look, Costume wear, Trunk trunk)
{
    readonly Shades _skin = Shades.Skin(look.Skin), _top = Shades.Of(wear.Top.Color), _accent = Shades.Of(wear.Top.Accent);

    public void Add()
    {
        // The numbers 18, 40, 50, 56 and 60 rise from the skin outwards, so a new layer needs a
        // number between those of its neighbours.
        puppet.Part("trunk", 18, trunk.Hold, Neck, 60);
        trunk.Round(puppet.Part("top", 40, trunk.Hold, Top, 30), -12);
        if (wear.Jacket is { } jacket) trunk.Round(puppet.Part("jacket", 50, trunk.Hold, c => Back(c, jacket), 30), -15);
        // One hood serves both garments, and Hood takes the jacket's colour when both have one.
        if (wear.Jacket?.Kind == JacketKind.Hood || wear.Top.Kind == TopKind.Hoodie) puppet.Part("hood", 56, puppet.On("chest"), Hood);
        trunk.Round(puppet.Part("gear", 60, trunk.Hold, Gear, 40), -15);
    }

    void Neck(SKCanvas c)
    {
        // Outlines for Curve.Both give the half at positive x only, from the middle line and back
        // to it.
        var n = frame.Neck;
        using var neck = Curve.Both($"0,50! {n},60! {n - 1},120 {n + 8},148 {frame.Shoulder * .6f},{frame.Slope(frame.Shoulder * .6f) + 4}! 0,240!");
        c.Part(neck, _skin, 2, .8f);
    }

    void Top(SKCanvas c)
    {
        var (n, hem) = (frame.Neck + 8, TorsoParts.Hem(wear));
        // How far the cloth stands off the body. The same value goes to the flanks and to Drape,
        // so that the folds match the outline.
        var loose = wear.Top.Kind is TopKind.Hoodie ? 14 : wear.Top.Kind is TopKind.Knit ? 9 : 5;
        using var shape = Curve.Both($"0,{frame.Slope(n) + 6} {n * .7f},{frame.Slope(n) + 3} {n},{frame.Slope(n) - 5}! {trunk.Flank(loose, hem)} 0,{hem + 8}");
        c.Part(shape, _top, 2.2f, 0);
        // The print goes on before the folds, so that these shade it. Stripes and bands are the
        // only chest prints repeated on the back.
        c.Inside(shape, () =>
        {
            Prints.AllOver(c, wear.Top.Print, wear.Top.Accent);
            if (wear.Top.Print is PrintKind.Stripes or PrintKind.Bands) Prints.OnChest(c, wear.Top.Print, wear.Top.Accent);
            Drape(c, _top, loose, wear.Top.Cloth);
            c.Bounce(shape, _top);
        });
        // Each kind closes at the neck in its own way. A hoodie gets nothing here because its hood
        // is a part of its own, a shirt's collar has the colour of the shirt, and the other plain
        // tops get an accent band, taller for a turtleneck.
        switch (wear.Top.Kind)
        {
            case TopKind.Sailor: Sailor(c); break;
            case TopKind.Wrap: Bow(c); break;
            case TopKind.Hoodie: break;
            case TopKind.Shirt: Band(c, 18, _top); break;
            default: Band(c, wear.Top.Kind == TopKind.Turtleneck ? 22 : 9, _accent); break;
        }
        // An apron over an overall wins: the straps then take the apron's colour and are tied.
        if (wear.Bottom == BottomKind.Overall || wear.Extra == Extra.Apron)
            Straps(c, Shades.Of(wear.Extra == Extra.Apron ? wear.ExtraColor : wear.BottomColor), wear.Extra == Extra.Apron);
    }

    /// <summary>Both shoulder blades pull the cloth, and it falls into the hollow of the back.</summary>
    void Drape(SKCanvas c, Shades tone, float ease, Cloth cloth)
    {
        // Call this inside a clip, as Top and Back do: the fold shape runs 90 past the hip and
        // down to 840, whatever the garment's hem.
        var s = frame.Chest;
        c.Spot(-s * .4f, 226, s * .8f, 70, tone.Light.Thin(.3f), .2f);
        c.Turned(tone, cloth, $@"{s + 50},190! {s * .86f},232 {s * .7f},320 {trunk.Width(Frame.WaistY, ease) * .72f},380 {frame.Hip * .8f},470
            {frame.Hip},840! {frame.Hip + 90},840!");
        // The hollow of the spine, bent by 3 to one side so that it does not look ruled.
        c.Stroke($"0,214 3,300 0,380", 3, tone.Shade.Mix(tone.Line, .3f).Thin(.55f), .5f, .02f);
        foreach (var side in new[] { -1, 1 })
        {
            // For each side, one stroke follows the inner edge of the shoulder blade and the next
            // runs from below the arm to the spine.
            c.Stroke($"{side * s * .52f},222 {side * s * .5f},282 {side * s * .2f},332", 13, tone.Shade.Thin(.85f), .45f, .01f);
            c.Stroke($"{side * s * .9f},292 {side * s * .54f},342 {side * 8},356", 12, tone.Shade.Thin(.85f), .35f, .01f);
        }
    }

    void Back(SKCanvas c, Jacket jacket)
    {
        var (tone, accent, hem, n) = (Shades.Of(jacket.Color), Shades.Of(jacket.Accent), jacket.Hem, frame.Neck + 4);
        // A vest stands off the body by 8 and other jackets by 11.
        var ease = jacket.Kind == JacketKind.Vest ? 8 : 11;
        using var shape = Curve.Both($"0,{frame.Slope(n) - 4} {n},{frame.Slope(n) - 9}! {trunk.Flank(ease, hem)} 0,{hem + 10}");
        // The shadow has to come before the jacket, or it would darken the cloth itself.
        c.Throw(shape, 0, 9);
        c.Part(shape, tone, 2.3f, 0);
        c.Inside(shape, () =>
        {
            if (jacket.Has(JacketDetail.Ribbed))
            {
                using var band = Curve.Poly(-300, hem - 16, 300, hem - 16, 300, hem + 30, -300, hem + 30);
                c.Fill(band, accent.Base);
                // The 44 ribs run from -187 to 178.5 in steps of 8.5 whatever the build; the
                // jacket's outline cuts off those too far out.
                for (var i = -22; i < 22; i++) c.Trace($"{i * 8.5f},{hem - 12}! {i * 8.5f},{hem + 14}!", accent.Line.Thin(.35f), 2);
            }
            // A second colour for the shoulders, laid far past the sides and trimmed by the
            // outline. It is painted before Drape, so the folds run over it, and its lower edge is
            // the seam stroked at 246 further down.
            if (jacket.Yoke is { } shoulders)
            {
                using var yoke = Curve.Closed($"-400,0! 400,0! {frame.Chest + 6},246! 0,236 {-frame.Chest - 6},246!");
                c.Fill(yoke, shoulders);
            }
            Drape(c, tone, ease, jacket.Cloth);
            // the yoke across the shoulders, and the vent of long coats
            c.Stroke($"{-frame.Chest - 6},246 0,236 {frame.Chest + 6},246", 2.6f, tone.Line.Thin(.55f), .5f, .8f);
            // A hem below 560 makes a long coat, which gets this vent and, outside the clip, a
            // half belt.
            if (hem > 560) c.Stroke($"0,430 3,520 0,{hem + 20}", 6, tone.Line.Thin(.7f), .8f);
            // seams that run from the armpits round the shoulders
            foreach (var side in new[] { -1, 1 })
            {
                c.Stroke($"{side * (frame.Shoulder - 22)},176 {side * (frame.Chest - 2)},232 {side * (frame.Chest + 4)},280", 3, tone.Line.Thin(.7f), .5f, .4f);
                c.Stroke($"{side * frame.Chest * .52f},250 {side * frame.Waist * .6f},366 {side * frame.Hip * .62f},{hem}", 2.2f, tone.Line.Thin(.4f), .5f,
                    .5f);
            }
            c.Bounce(shape, tone);
        });
        if (hem > 560) HalfBelt(c, tone);
        var collar = jacket.Kind is JacketKind.Rib or JacketKind.Shawl ? accent : tone;
        // A hood hides the place of the collar and a vest has none. Stand and lapel collars rise
        // higher than the others.
        if (jacket.Kind is not (JacketKind.Hood or JacketKind.Vest)) Band(c, jacket.Kind is JacketKind.Stand or JacketKind.Lapel ? 24 : 18, collar);
        // The emblem needs a short jacket and an extra that shows the team, and the Guide team has
        // none on its back.
        if (look.Team != Team.Guide && (wear.Extra is Extra.TeamGear or Extra.Badge) && jacket.Hem < 560)
            c.Move(0, 292, () => Emblems.Draw(c, look.Team, accent.Base.Mix(tone.Light, .2f).Fade(.85f)), .62f);
    }

    /// <summary>It gathers a coat at the waist, between two buttons.</summary>
    void HalfBelt(SKCanvas c, Shades tone)
    {
        var w = frame.Waist * .72f;
        // Each fold fans out as it falls. For w = 100 the outermost starts at 72, passes 67.6 and
        // ends at 98.8. They are painted before the belt, which lies over their tops.
        foreach (var (x, to) in new[] { (-.7f, -.5f), (-.2f, -.16f), (.24f, .2f), (.72f, .52f) })
            c.Fold(tone, Cloth.Cotton, 17, $"{x * w},396 {to * w * 1.3f},470 {to * w * 1.9f},580");
        using var belt = Curve.Both($"0,362 {w},356! {w + 4},386! 0,393");
        c.Throw(belt, 0, 8);
        c.Part(belt, tone, 2.2f, .8f);
        foreach (var side in new[] { -1, 1 })
        {
            using var button = Geo.Disc(side * (w - 15), 373, 8);
            c.Part(button, Shades.Brass, 1.8f, .4f);
        }
    }

    /// <summary>A collar stands round the neck and covers its lower half.</summary>
    void Band(SKCanvas c, float tall, Shades tone)
    {
        // Only the upper edge follows tall; the lower one stays between 158 and 173 on the
        // shoulders. A height of 9 puts the middle of the upper edge at 141, and 24 lifts it to
        // 126.
        var n = frame.Neck + 9;
        using var band = Curve.Both($"0,{150 - tall} {n * .8f},{151 - tall} {n + 2},{146 - tall * .6f}! {n + 12},158! {n * .6f},170 0,173");
        c.Throw(band, 0, 6);
        c.Part(band, tone, 2.1f, .6f);
    }

    void Sailor(SKCanvas c)
    {
        // The flap reaches 0.7 of the shoulder width and follows the shoulder's slope at that
        // point.
        var s = frame.Shoulder * .7f;
        using var flap = Curve.Both($"0,140 {frame.Neck + 10},138! {s},{frame.Slope(s) - 5}! {s * .98f},288! 0,294");
        c.Throw(flap);
        c.Part(flap, _accent, 2.1f, .8f);
        // Two trim lines run 9 and 17 inside the flap's edge, in the colour of the top, so they
        // stand out from the accent.
        foreach (var inset in new[] { 9f, 17 })
            c.Trace($@"{-s + inset},{frame.Slope(s)} {-s + inset + 1},{287 - inset}! 0,{293 - inset} {s - inset - 1},{287 - inset}!
                {s - inset},{frame.Slope(s)}", _top.Base, 3.2f);
    }

    /// <summary>
    /// A collar, then the sash round the waist with its bow. Tails come first, loops over them and
    /// the knot last, as it hides where they all meet.
    /// </summary>
    void Bow(SKCanvas c)
    {
        var (w, sash) = (frame.Waist, Shades.Of(wear.BottomColor));
        Band(c, 16, _accent);
        using var band = Curve.Both($"0,336 {w + 9},338! {w + 14},404! 0,412");
        c.Part(band, sash, 2.2f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Part($"{side * 4},384! {side * 40},410 {side * 52},500! {side * 18},490!", sash, 1);
            c.Part($"0,370! {side * 34},328 {side * 92},330 {side * 96},386 {side * 40},398", sash, 1.3f);
        }
        c.Part($"-20,344! 20,344! 22,404! -22,404!", _accent, .8f);
    }

    void Straps(SKCanvas c, Shades tone, bool isTied)
    {
        var (w, s) = (frame.Waist + 7, frame.Neck + 26);
        foreach (var side in new[] { -1, 1 })
        {
            // Each strap starts on one shoulder and ends 44 past the middle on the other side, so
            // the two cross. Taken as straight from 18 to -44, an overall's straps meet near y
            // 302.
            var way = Curve.Points($"{side * s},{frame.Slope(s) - 6} {side * 18},262 {-side * 44},{(isTied ? 372 : 400)}");
            using var strap = new Ribbon(way, _ => isTied ? 7 : 11).Outline;
            c.Throw(strap, 2, 5);
            c.Part(strap, tone, 2, .5f);
        }
        // An overall ends in a seat panel that covers the strap ends at 400. What follows the
        // return is the apron's waistband, which covers ends at 372, and its bow.
        if (!isTied)
        {
            using var seat = Curve.Both($"0,392 {w},386! {frame.Hip + 2},470! 0,482");
            c.Part(seat, tone, 2.1f, .6f);
            return;
        }
        using var band = Curve.Both($"0,366 {w + 3},362! {w + 4},378! 0,384");
        c.Part(band, tone, 2, .4f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Part($"0,376! {side * 26},400 {side * 30},452! {side * 12},446!", tone, .6f);
            c.Part($"0,374! {side * 26},350 {side * 50},358 {side * 46},388 {side * 20},392", tone, .7f);
        }
    }

    void Hood(SKCanvas c)
    {
        var (n, tone) = (frame.Neck, wear.Jacket?.Kind == JacketKind.Hood ? Shades.Of(wear.Jacket.Color) : _top);
        using var bag = Curve.Both($"0,112 {n + 26},104 {n + 50},128 {n + 46},196 {n * .9f},262 0,284");
        c.Throw(bag, 0, 8);
        c.Part(bag, tone, 2.3f, 1.2f);
        // The opening is the hood's own tone with a darker base, which makes it look hollow; it
        // must come after the bag.
        using var opening = Curve.Both($"0,146 {n + 14},132 {n + 34},128 {n + 20},166 0,178");
        c.Part(opening, tone with { Base = tone.Shade.Mix(tone.Line, .35f) }, 1.8f, 0);
        c.Stroke($"0,180 4,230 0,280", 3, tone.Line.Thin(.5f), .5f, .1f);
    }

    void Gear(SKCanvas c)
    {
        var (team, deep, n) = (Shades.Of(look.Team.Color()), Shades.Of(look.Team.Deep()), frame.Neck);
        // The muffler is drawn first and does not end the method: it is not team gear, so the
        // check below still adds its dot and returns.
        if (wear.Extra == Extra.Muffler)
        {
            var wool = Shades.Of(wear.ExtraColor);
            c.Part($"{-n - 30},120 {-n - 36},160 0,196 {n + 36},160 {n + 30},120 0,138", wool, 1.3f);
            c.Part($"8,170! 50,164! 62,270 56,372! 6,376! 14,270", wool, 1.3f);
            // Five fringe threads, at 10, 19, 28, 37 and 46, hang from the scarf's end.
            for (var x = 10; x < 54; x += 9) c.Trace($"{x},374! {x + 1},398!", wool.Base, 4);
        }
        if (wear.Extra != Extra.TeamGear)
        {
            // a part must not be empty
            c.Trace($"0,180 0,181", SKColors.Black.WithAlpha(2), 2);
            return;
        }
        switch (look.Team)
        {
            case Team.Compass:
                // The strap goes from the shoulder at positive x to the hip at negative x, the
                // reverse of a front view, because left and right swap from behind.
                var x = frame.Shoulder * .6f;
                using (var strap = new Ribbon(Curve.Points($"{x},{frame.Slope(x) - 7} {x * .5f},242 {-x * .35f},344 {-frame.Hip - 8},450"), _ => 9).Outline)
                {
                    c.Throw(strap);
                    c.Part(strap, deep, 2.2f, .35f);
                }
                break;
            case Team.Pulse:
                c.Part($"{-n - 22},132 0,122 {n + 22},132 {n + 24},160 0,178 {-n - 24},160", team, .8f);
                break;
            case Team.Tuner:
                c.Cord($"{-n - 30},134 {-n - 16},166 0,184 {n + 16},166 {n + 30},134", Shades.Of(Tone.Hex("F7F8FF")), 17, 12);
                break;
            case Team.Lantern:
                var s = frame.Shoulder;
                // Drawn with Curve.Both, the cape covers both shoulders. Stars and hem lie inside
                // its outline: the stars' x values are fractions of the shoulder, and the gold
                // line runs 6 to 8 above the lower edge.
                using (var cape = Curve.Both($"0,130 {n + 4},132! {s * .8f},{frame.Slope(s * .8f) - 12} {s + 12},200 {s + 22},300! {s * .5f},322 0,316"))
                {
                    c.Throw(cape, 0, 9);
                    c.Part(cape, deep, 2.4f);
                    c.Inside(cape, () =>
                    {
                        foreach (var (at, y, r) in new[] { (-.7f, 262f, 8f), (-.3f, 216f, 6f), (.1f, 276f, 9f), (.5f, 226f, 6f), (.8f, 280f, 7f), (-.45f, 292f,
                            5f) })
                        {
                            using var star = Geo.Star(s * at, y, r, 4, .35f);
                            c.Fill(star, Tone.Gold);
                        }
                        c.Trace($"{-s - 24},294 {-s * .5f},314 0,308 {s * .5f},314 {s + 24},294", Tone.Gold, 5);
                    });
                }
                break;
            default:
                // Teams without a case of their own get a plain cord round the neck in the team's
                // colour.
                c.Cord($"{-n - 10},152 0,140 {n + 10},152", team, 8, 5);
                break;
        }
    }
}
