/*
 * Builds the neck, the upper trunk and the innermost top of a figure as parts of a puppet. Add
 * registers each part with a name, a depth, a hold and the method that paints it, and Round gives
 * trunk and top their sideways turn. Top cuts its outline with Bodice, paints folds and print
 * inside it, and then hands over to the front that suits the kind of garment. Those fronts work
 * out the neckline again from their own numbers, so a change to an opening in Top must be repeated
 * there.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Neck and trunk with the garment next to the skin.</summary>
sealed class TorsoParts(Puppet puppet, Frame frame, HeroLook look, Costume wear)
{
    readonly Shades _skin = Shades.Skin(look.Skin);
    readonly TopWear _top = wear.Top;
    readonly Shades _tone = Shades.Of(wear.Top.Color), _accent = Shades.Of(wear.Top.Accent);

    /// <summary>
    /// Trunk and top share this hold, so that skin and cloth bend at the same heights and do not
    /// come apart.
    /// </summary>
    public Hold Hold => puppet.Along(p => p.Y, (310, "chest"), (430, "hips"));

    public void Add()
    {
        // Without a jacket the first test is simply false, so a hoodie still gets its hood. It is
        // held by the chest alone and does not follow the head.
        if (wear.Jacket?.Kind == JacketKind.Hood || _top.Kind == TopKind.Hoodie) puppet.Part("hood", 13.5f, puppet.On("chest"), Hood);
        // Its depth of 6 against 10 for the top lets the cloth slide further than the skin: 9.6
        // against 16 in the middle at a full turn.
        Round(puppet.Part("trunk", 18, Hold, Trunk, 60), 6);
        puppet.Part("neckSkin", 34, puppet.Along(p => p.Y, (104, "head"), (140, "neck"), (176, "chest")), Neck, 26);
        Round(puppet.Part("top", 40, Hold, Top, 42), 10);
        if (_top.Kind is TopKind.Turtleneck)
            puppet.Part("roll", 42, puppet.Along(p => p.Y, (118, "head"), (150, "neck"), (176, "chest")), HighNeck, 26);
    }

    /// <summary>Turns a flat part as if it lay round the body: its middle goes further than its edges.</summary>
    public void Round(Piece piece, float depth)
    {
        puppet.Morph(piece, "BodyTurn", (-1, p => Turned(p, -1)), (0, null), (1, p => Turned(p, 1)));

        SKPoint Turned(SKPoint p, float turn)
        {
            // The clamp holds the shift at zero beyond the shoulders, where 1 - x * x would
            // otherwise turn negative and push points backwards. With depth 10 and a turn of 1,
            // the middle moves 16, a point halfway out 12 and the edge 0.
            var x = Math.Clamp(p.X / (frame.Shoulder + 12), -1, 1);
            return new(p.X + turn * depth * 1.6f * (1 - x * x), p.Y);
        }
    }

    /// <summary>No further down than a garment may leave it bare.</summary>
    void Trunk(SKCanvas c)
    {
        var (n, s) = (frame.Neck, frame.Shoulder);
        using var body = Curve.Both($"0,140! {n + 3},146 {s * .6f},{frame.Slope(s * .6f) + 2} {s - 5},194 {s - 4},216 {s - 16},252! 0,262!");
        c.Part(body, _skin, 1.8f);
        foreach (var side in new[] { -1, 1 })
        {
            using var bone = Ribbon.Stroke($"{side * 8},178 {side * 28},171 {side * 58},170", 2.4f, .3f);
            c.Fill(bone, _skin.Line.Thin(.5f));
        }
    }

    void Neck(SKCanvas c)
    {
        var n = frame.Neck;
        using var neck = Curve.Closed($"{-n},62! {-n + 1},112 {-n - 1},136 {-n - 14},152! {-n * .4f},172 {n * .4f},172 {n + 14},152! {n + 1},136 {n - 1},112 {n},62!");
        c.Fill(neck, _skin.Base);
        c.Inside(neck, () =>
        {
            // This shape reaches past the neck on both sides and relies on the clip. Its lower
            // edge sinks from 118 on the left to 138 on the right, so the shadow falls to the
            // right.
            using var shade = Curve.Closed($"{-n - 10},60! {-n - 6},118 {-n * .4f},140 {n * .5f},150 {n + 12},138! {n + 10},60!");
            c.Fill(shade, _skin.Shade);
        });
        // The sides alone are lined, so that no line crosses the skin where the neck meets head
        // and chest.
        foreach (var side in new[] { -1, 1 })
        {
            using var line = Ribbon.Stroke($"{side * n},70 {side * (n - .5f)},112 {side * (n + 1)},136 {side * (n + 14)},152", 2.6f, .5f, .3f);
            c.Fill(line, _skin.Line);
        }
    }

    /// <param name="ease">how loosely it sits</param>
    SKPath Bodice(float neck, float drop, float ease, float hem, bool pointed = false)
    {
        var (s, y) = (frame.Shoulder, frame.Slope(neck));
        // A hem below the hips counts as lying at the hips and one above the waist as at the
        // waist, so the width never leaves that range. Halfway between a waist of 60 and a hip of
        // 80, with ease 4, it is 74.
        var low = Frame.WaistY + (Frame.HipY - Frame.WaistY) * Math.Clamp((hem - Frame.WaistY) / (Frame.HipY - Frame.WaistY), 0, 1);
        var wide = frame.Waist + (frame.Hip - frame.Waist) * (low - Frame.WaistY) / (Frame.HipY - Frame.WaistY) + ease;
        // The neckline is written out through Text first, because an interpolated string kept in a
        // variable would take the decimal sign of the current culture.
        var line = pointed ? Text($"0,{y + drop}! {neck},{y - 3}!") : Text($"0,{y + drop} {neck * .62f},{y + drop * .74f} {neck},{y - 3}!");
        // The waist point stays at least 4 above the hem, so the outline cannot double back on a
        // short garment. The caller owns the path and disposes of it.
        return Curve.Both($"{line} {s * .7f},{frame.Slope(s * .7f) - 3} {s - 3},193 {s - 2},220 {s - 12 + ease * .4f},264 {s - 15 + ease * .5f},294 {frame.Waist + ease},{Math.Min(368, hem - 4)} {wide},{hem}! 0,{hem + 5}");
    }

    /// <summary>
    /// Under a culture that writes 12.5 as 12,5 the decimal sign would be taken for the comma
    /// between x and y.
    /// </summary>
    static string Text(FormattableString text) => FormattableString.Invariant(text);

    void Top(SKCanvas c)
    {
        var n = frame.Neck;
        var tucked = wear.Bottom is BottomKind.Skirt or BottomKind.Overall;
        // The order of the tests matters: a hoodie hangs to 478 even over a skirt, while a knit
        // top is tucked in at 400 like the others.
        var hem = _top.Kind == TopKind.Hoodie ? 478 : tucked ? 400 : _top.Kind == TopKind.Knit ? 474 : 462;
        using var shape = _top.Kind switch
        {
            TopKind.Tee => Bodice(n + 14, 24, 4, hem),
            TopKind.Tank => Bodice(n + 28, 42, 2, hem),
            TopKind.Shirt => Bodice(n + 6, 34, 4, hem, pointed: true),
            TopKind.Wrap => Bodice(n + 13, 74, 2, hem, pointed: true),
            TopKind.Knit => Bodice(n + 20, 30, 11, hem),
            TopKind.Hoodie => Bodice(n + 12, 36, 14, hem),
            _ => Bodice(n + 2, 8, 3, hem),
        };
        c.Part(shape, _tone, 2.2f, 1, wear.Jacket == null);
        // The print comes after the folds and covers them. Both may run past the outline, since
        // the clip cuts them off; the fronts below are painted outside it because collars rise
        // above the neckline.
        c.Inside(shape, () =>
        {
            Folds(c);
            Print(c);
        });
        switch (_top.Kind)
        {
            case TopKind.Tee or TopKind.Tank or TopKind.Knit: NeckBand(c); break;
            case TopKind.Shirt: ShirtFront(c); break;
            case TopKind.Wrap: WrapFront(c); break;
            case TopKind.Hoodie: HoodieFront(c, hem); break;
        }
    }

    void Folds(SKCanvas c)
    {
        var (s, w) = (frame.Shoulder, frame.Waist);
        if (frame.Build.Curved && _top.Kind is not (TopKind.Hoodie or TopKind.Knit))
            foreach (var side in new[] { -1, 1 })
            {
                using var under = Ribbon.Stroke($"{side * 14 + 3},300 {side * 38 + 3},309 {side * 62 + 3},294", 5, .5f, .02f);
                c.Fill(under, _tone.Shade.Thin(.5f));
            }
        // Two folds start near the armpits and two at the waist. Left and right differ on purpose
        // in height and reach, 350 against 382 at the waist, so that the cloth does not look
        // mirrored.
        foreach (var (from, over, to, width) in new[]
        {
            (new SKPoint(s - 10, 262), new SKPoint(s * .68f, 280), new SKPoint(s * .44f, 276), 8f), (new(-s + 12, 268), new(-s * .66f, 290), new(-s * .5f, 300), 6),
            (new(w + 4, 350), new(w * .5f, 372), new(w * .1f, 368), 8), (new(-w - 4, 382), new(-w * .5f, 394), new(-w * .2f, 388), 7),
        })
        {
            using var fold = Ribbon.Stroke($"{from.X},{from.Y} {over.X},{over.Y} {to.X},{to.Y}", width, .2f, .02f);
            c.Fill(fold, _tone.Shade.Thin(.8f));
        }
    }

    void Print(SKCanvas c)
    {
        switch (_top.Print)
        {
            case PrintKind.Star: Fill(Geo.Star(0, 286, 32, 5, .42f, 2)); break;
            case PrintKind.Bolt: Fill(Curve.Poly(8, 262, -24, 308, -4, 308, -11, 344, 25, 294, 4, 294)); break;
            case PrintKind.Stripes:
                for (var i = 0; i < 6; i++) Fill(Curve.Poly(-200, 238 + i * 36, 200, 226 + i * 36, 200, 241 + i * 36, -200, 253 + i * 36));
                break;
        }
        // Knit gets these two bands whatever its print is, on top of that print if there is one.
        if (_top.Kind == TopKind.Knit)
            for (var i = 0; i < 2; i++) Fill(Curve.Poly(-200, 250 + i * 22, 200, 250 + i * 22, 200, 261 + i * 22, -200, 261 + i * 22));

        // Takes over the path and disposes of it, so hand it a fresh one and do not use that
        // again.
        void Fill(SKPath path)
        {
            c.Fill(path, _accent.Base);
            path.Dispose();
        }
    }

    void NeckBand(SKCanvas c)
    {
        // These pairs, and the factors .62 and .74 below, repeat what Top and Bodice use; if they
        // differ, the band leaves the edge of the opening.
        var (wide, drop) = _top.Kind switch { TopKind.Tee => (14, 24), TopKind.Tank => (28, 42), _ => (20, 30) };
        var (n, y) = (frame.Neck + wide, frame.Slope(frame.Neck + wide));
        using var band = new Ribbon(Curve.Points($"{-n},{y - 3} {-n * .62f},{y + drop * .74f} 0,{y + drop} {n * .62f},{y + drop * .74f} {n},{y - 3}"), _ => 4.2f).Outline;
        c.Part(band, _accent, 1.5f, .4f);
    }

    /// <summary>
    /// A part of its own, not a front of Top, because it must follow head and neck as well as the
    /// chest.
    /// </summary>
    void HighNeck(SKCanvas c)
    {
        var n = frame.Neck + 4;
        using var roll = Curve.Both($"0,128 {n},116! {n + 3},138 {n + 9},158! 0,174");
        c.Part(roll, _tone, 2.2f);
        using var fold = Ribbon.Stroke($"{-n - 3},136 0,149 {n + 3},136", 2.4f);
        c.Fill(fold, _tone.Line.Thin(.6f));
    }

    void ShirtFront(SKCanvas c)
    {
        // Lies 4 above the point of the opening, which Top puts 34 below the slope. Buttons, tie,
        // collar and bow are all placed from here.
        var (n, y) = (frame.Neck, frame.Slope(frame.Neck + 6) + 30);
        using var placket = Ribbon.Stroke($"0,{y} 1,330 0,480", 2.2f);
        c.Fill(placket, _tone.Line);
        for (var i = 0; i < 5; i++)
        {
            using var button = Geo.Disc(7, y + 34 + i * 42, 3);
            c.Part(button, _accent, 1, 0);
        }
        // The tie goes on before the collar, whose flaps then cover the top of its knot; the bow
        // comes after and sits on the collar.
        if (_top.Tie is { } tie) Necktie(c, Shades.Of(tie), y);
        using var right = Curve.Closed($"{n + 3},124! {n + 12},142 {n + 23},170! {n * .9f},196! 0,{y + 2}! {n * .5f},152");
        using var left = right.Mirrored();
        c.Part(left, _tone, 2, .5f);
        c.Part(right, _tone, 2, .5f);
        if (_top.Bow is { } bow) BowTie(c, Shades.Of(bow), y + 4);
    }

    static void Necktie(SKCanvas c, Shades tie, float y)
    {
        using var blade = Curve.Closed($"-8.5,{y + 11}! 8.5,{y + 11}! 16,{y + 120} 0,{y + 144}! -16,{y + 120}");
        c.Part(blade, tie, 2, .7f);
        c.Inside(blade, () =>
        {
            for (var i = 0; i < 3; i++)
            {
                using var stripe = Curve.Poly(-30, y + 54 + i * 32, 30, y + 40 + i * 32, 30, y + 48 + i * 32, -30, y + 62 + i * 32);
                c.Fill(stripe, tie.Light.Thin(.8f));
            }
        });
        // Reaches down to y + 15 while the blade begins at y + 11, so the knot hides the join.
        using var knot = Curve.Closed($"-12,{y - 8}! 12,{y - 8}! 7.5,{y + 15}! -7.5,{y + 15}!");
        c.Part(knot, tie, 2, .5f);
    }

    static void BowTie(SKCanvas c, Shades bow, float y)
    {
        using var tail = Curve.Closed($"0,{y + 4}! -12,{y + 28} -25,{y + 66}! -14,{y + 60}! -6,{y + 70}! 2,{y + 28}");
        using var loop = Curve.Closed($"0,{y}! -21,{y - 19} -45,{y - 15} -43,{y + 13} -23,{y + 15}");
        // Tails come first, loops over them, and the knot last, where all four pieces meet.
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
        var (n, w) = (frame.Neck + 13, frame.Waist);
        // Same opening as the wrap has in Top: 13 wider than the neck and 74 deep.
        var y = frame.Slope(n) + 74;
        using var under = new Ribbon(Curve.Points($"{-n},{frame.Slope(n) - 8} {-n * .55f},{y - 34} 0,{y + 2}"), _ => 8).Outline;
        // This edge crosses the middle and runs on to the left, so it is painted after the other
        // one. The sash follows both and covers what reaches its height.
        using var over = new Ribbon(Curve.Points($"{n},{frame.Slope(n) - 8} {n * .55f},{y - 34} -8,{y + 10} -46,{y + 76}"), _ => 8).Outline;
        c.Part(under, _accent, 2, .4f);
        c.Part(over, _accent, 2, .4f);
        using var sash = Curve.Both($"0,354 {w + 6},344! {w + 8},404! 0,414");
        c.Part(sash, Shades.Of(wear.BottomColor), 2.2f);
        using var cord = Ribbon.Stroke($"{-w - 6},376 0,386 {w + 6},376", 7, .5f, .9f);
        c.Fill(cord, _accent.Base);
        using var clasp = Curve.Poly(0, 371, 13, 385, 0, 400, -13, 385);
        c.Part(clasp, Shades.Of(wear.Metal), 1.8f, .5f);
    }

    void HoodieFront(SKCanvas c, float hem)
    {
        var n = frame.Neck;
        using var right = Curve.Closed($"{n + 4},118! {n + 32},134 {n + 42},162 {n + 17},190 0,200! -2,188! {n - 2},166");
        using var left = right.Mirrored();
        c.Part(right, _tone, 2.2f, .6f);
        c.Part(left, _tone, 2.2f, .6f);
        foreach (var side in new[] { -1, 1 })
        {
            // The right cord hangs 16 lower than the left: it ends at 258, and its tip, centred at
            // 262 and 6.2 high each way, overlaps it.
            using var cord = new Ribbon(Curve.Points($"{side * 17},188 {side * 23},222 {side * 19},{250 + side * 8}"), _ => 2.5f).Outline;
            c.Part(cord, _accent, 1.4f, 0);
            using var end = Curve.Oval(side * 19, 254 + side * 8, 4.2f, 6.2f);
            c.Part(end, _accent, 1.4f, 0);
        }
        using var pocket = Curve.Both($"0,374! 40,374! 66,440! 62,{hem - 6}! 0,{hem - 6}!");
        c.Part(pocket, _tone, 2, .6f);
    }

    void Hood(SKCanvas c)
    {
        // A hooded jacket decides the colour even over a hoodie, as there is one hood part for
        // both.
        var tone = Shades.Of(wear.Jacket?.Kind == JacketKind.Hood ? wear.Jacket.Color : _top.Color);
        var n = frame.Neck;
        using var outer = Curve.Both($"0,80 {n + 32},88 {n + 60},126 {n + 60},176 0,206");
        c.Part(outer, tone, 2.4f);
        using var inner = Curve.Both($"0,102 {n + 19},108 {n + 40},132 {n + 40},176 0,196");
        c.Fill(inner, tone.Shade);
    }
}
