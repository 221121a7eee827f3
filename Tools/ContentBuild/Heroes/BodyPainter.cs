/*
 * Paints one hero's body, clothes and arms onto the canvas, from the back layer to the front.
 * Behind has to run before Main: it paints the hood, the gear and whole arms, and Main then covers
 * them with skin, top, bottom and jacket. For arms that are not held in front, Main paints the
 * upper part a second time, so that the shoulder lies over the body while the forearm stays behind
 * it. Sleeve notes in armpits which sides were blended into the body, and Main reads that set
 * afterwards. Shapes are strings of points computed from the build, so one number often has to
 * match another in a different method.
 */
namespace Pelso.ContentBuild.Heroes;

/// Body and clothes from neck to thigh, in the head's units: chin 118, shoulders 214, waist 415, hips 520.
sealed class BodyPainter(SKCanvas c, Hero hero)
{
    readonly Build b = hero.Build;
    readonly Outfit wear = hero.Outfit;
    readonly Tone skin = Tone.Skin(hero.Face.Skin);
    /// <summary>
    /// These are shifts and not colours: Ink.Part and Ink.Crescent take them to place the dark and
    /// the bright edge of a shape, and they point in opposite directions.
    /// </summary>
    static readonly SKPoint Shade = new(-9, -3), Light = new(4.5f, 3.5f);

    /// <summary>
    /// The height of the shoulder line at x, the same on both sides. It is 164 across the neck and
    /// falls evenly to 208 at the shoulder; with a neck of 30 and a shoulder of 110, x 70 gives 164
    /// + 40 / 80 * 44 = 186. Beyond the shoulder it goes on falling. The shoulder must be wider
    /// than the neck, as their difference is the divisor.
    /// </summary>
    float SlopeY(float x) => 164 + MathF.Max(0, MathF.Abs(x) - b.Neck) / (b.Shoulder - b.Neck) * 44;
    /// <summary>
    /// Shapes in pairs are written once, for the side with negative x. Left takes the string as it
    /// is and Right mirrors the result, so both get the same string.
    /// </summary>
    static SKPath Left(string shape) => Curve.Closed(shape);
    static SKPath Right(string shape) => Curve.Mirror(Curve.Closed(shape));

    // ---- the order of layers

    public void Behind()
    {
        // A hero without a jacket passes this test only with a hoodie, since the collar of no
        // jacket equals nothing.
        if (wear.Jacket?.Collar == CollarKind.Hood || wear.Top.Kind == TopKind.Hoodie) Hood();
        new BadgePainter(c, hero).GearBehind();
        foreach (int side in new[] { -1, 1 }) if (Pose(side) is not ArmPose.Front) Arm(side);
    }

    /// <summary>
    /// Each call covers part of what the ones before it have painted, so moving a line here changes
    /// what is seen.
    /// </summary>
    public void Main()
    {
        Skin();
        Top();
        Bottom();
        if (wear.Jacket is { } j) Panels(j);
        // Comes after the jacket, as the shoulder of the sleeve has to lie over its panels.
        // Without a sleeve on the outer layer the arm stays as Behind painted it.
        foreach (int side in new[] { -1, 1 }) if (Pose(side) is not ArmPose.Front && SleeveOfOuterLayer) ShoulderInFront(side);
        // Must follow the loop above, because it is the sleeves drawn there that enter their sides
        // in the set.
        foreach (int side in armpits) Armpit(side);
        new BadgePainter(c, hero).TeamGear(SlopeY);
        // An arm held in front crosses the chest and so comes last, over the clothes and the
        // team's gear; Behind has left it out.
        foreach (int side in new[] { -1, 1 }) if (Pose(side) is ArmPose.Front) Arm(side);
    }

    /// <summary>
    /// Holds -1 for the left and 1 for the right. A set, because a short sleeve and the jacket's
    /// sleeve over it both enter the same side, and the line is wanted once.
    /// </summary>
    readonly HashSet<int> armpits = [];

    void Armpit(int m)
    {
        // The line takes the colour of the outermost cloth. A jacket with a hem of 0 counts as
        // none, as it does in Panels and Arm.
        Tone cloth = Tone.Of(wear.Jacket is { Hem: > 0 } j ? j.Color : wear.Top.Color);
        float s = b.Shoulder;
        Ink.Fill(c, Ribbon.Stroke($"{m * (s - 5)},306 {m * (s - 12)},282 {m * (s - 28)},254", 3.2f, 0.08f, 0.02f), Ink.Alpha(cloth.Line, 0.85f));
    }

    ArmPose Pose(int side) => side < 0 ? hero.Pose.Left : hero.Pose.Right;

    // ---- skin

    void Skin()
    {
        float n = b.Neck, s = b.Shoulder;
        // The skin ends at the waist, 415, because the tops cut by Bodice reach down to 640 and
        // cover everything below it. At the upper end it goes to 70, above the chin at 118.
        SKPath body = Curve.Closed($"{-n},70! {-n + 1},130 {-n - 5},160 {-s * 0.6f},{SlopeY(s * 0.6f) + 2} {-s + 4},216 {-s + 14},300 {-b.Waist},415! {b.Waist},415! {s - 14},300 {s - 4},216 {s * 0.6f},{SlopeY(s * 0.6f) + 2} {n + 5},160 {n - 1},130 {n},70!");
        Ink.Part(c, body, skin, 1.8f, Shade);
        Ink.Inside(c, body, () =>
        {
            Ink.Fill(c, Curve.Closed($"{-n - 10},80! {-n - 6},136 {-n * 0.4f},156 {n * 0.5f},166 {n + 12},150! {n + 10},80!"), skin.Shade);
            foreach (int side in new[] { -1, 1 })
                Ink.Fill(c, Ribbon.Stroke($"{side * 9},200 {side * 30},193 {side * 62},191", 2.4f, 0.3f), Ink.Alpha(skin.Line, 0.5f));
        });
    }

    // ---- garment on the body

    string BodiceHalf(int m, float neck, float ease, float end) =>
        $"{m * neck},{SlopeY(neck) - 3}! {m * b.Shoulder * 0.72f},{SlopeY(b.Shoulder * 0.72f) - 3} {m * (b.Shoulder - 1)},217 {m * (b.Shoulder - 10)},300 {m * (b.Waist + ease)},415 {m * (b.Hip + ease)},520 {m * (b.Hip + ease + 2)},{end}!";

    /// <summary>
    /// Runs down the left side, across the hem, up the right side and back along the neckline. neck
    /// is the half width of the opening, drop its depth below the shoulder line and ease the room
    /// added at waist and hip.
    /// </summary>
    SKPath Bodice(float neck, float drop, float ease, bool vee = false, float end = 640)
    {
        string left = BodiceHalf(-1, neck, ease, end);
        // BodiceHalf lists its points from neck to hem, so the right half is turned round to carry
        // on from the left hem. The split is at single blanks: each point must be written without
        // a blank inside, and its mark then stays with it.
        string right = string.Join(' ', BodiceHalf(1, neck, ease, end).Split(' ').Reverse());
        float y = SlopeY(neck) + drop;
        // A round neckline has two more points, at .62 of the width and .26 of the drop above the
        // lowest one. NeckBand follows the same curve.
        string line = vee ? $"0,{y}!" : $"{neck * 0.62f},{y - drop * 0.26f} 0,{y} {-neck * 0.62f},{y - drop * 0.26f}";
        return Curve.Closed($"{left} {right} {line}");
    }

    void Top()
    {
        TopWear t = wear.Top;
        Tone tone = Tone.Of(t.Color), accent = Tone.Of(t.Accent);
        float n = b.Neck, ease = t.Kind is TopKind.Hoodie or TopKind.Knit ? 16 : 5;
        // The neck and drop given here are repeated in NeckBand, ShirtFront and WrapFront, which
        // trim the same opening. Change them together. Kinds not named get an opening that is
        // nearly closed.
        SKPath shape = t.Kind switch
        {
            TopKind.Tee => Bodice(n + 15, 26, ease),
            TopKind.Tank => Bodice(n + 32, 46, ease),
            TopKind.Shirt => Bodice(n + 6, 34, ease, vee: true),
            TopKind.Wrap => Bodice(n + 14, 78, ease, vee: true),
            TopKind.Knit => Bodice(n + 22, 34, ease),
            TopKind.Hoodie => Bodice(n + 12, 40, ease),
            _ => Bodice(n + 2, 8, ease),
        };
        // The bright edge is left out under a jacket.
        Ink.Part(c, shape, tone, 2.2f, Shade, wear.Jacket is null ? Light : null);
        // The print comes over the folds, and both are cut to the garment, which they may overrun:
        // stripes go from -200 to 200 whatever the build.
        Ink.Inside(c, shape, () => { Folds(tone); Print(t, accent); });
        switch (t.Kind)
        {
            case TopKind.Tee or TopKind.Tank or TopKind.Knit: NeckBand(t, accent); break;
            case TopKind.Turtleneck: HighNeck(tone); break;
            case TopKind.Shirt: ShirtFront(t, tone); break;
            case TopKind.Wrap: WrapFront(tone, accent); break;
            case TopKind.Hoodie: HoodieFront(t, tone, accent); break;
        }
    }

    void Folds(Tone tone)
    {
        if (b.Curved && wear.Top.Kind is not (TopKind.Knit or TopKind.Hoodie))
            foreach (int m in new[] { -1, 1 })
                Ink.Fill(c, Ribbon.Stroke($"{m * 20 + 4},324 {m * 42 + 4},333 {m * 66 + 4},318", 5, 0.5f, 0.02f), Ink.Alpha(tone.Shade, 0.6f));
        // The first two folds start at the right side and the third at the left, each from the
        // edge inwards, with their length a share of the shoulder or waist.
        Ink.Fill(c, Ribbon.Stroke($"{b.Shoulder},284 {b.Shoulder * 0.72f},300 {b.Shoulder * 0.46f},296", 9, 0.2f, 0.02f), Ink.Alpha(tone.Shade, 0.8f));
        Ink.Fill(c, Ribbon.Stroke($"{b.Waist},380 {b.Waist * 0.5f},402 {b.Waist * 0.1f},398", 8, 0.2f, 0.02f), Ink.Alpha(tone.Shade, 0.8f));
        Ink.Fill(c, Ribbon.Stroke($"{-b.Waist},420 {-b.Waist * 0.5f},432 {-b.Waist * 0.2f},424", 7, 0.2f, 0.02f), Ink.Alpha(tone.Shade, 0.7f));
    }

    void Print(TopWear t, Tone accent)
    {
        switch (t.Print)
        {
            case PrintKind.Star: Ink.Fill(c, BadgePainter.StarShape(0, 318, 34, 13, 5), accent.Base); break;
            case PrintKind.Bolt: Ink.Fill(c, Curve.Poly(8, 282, -26, 332, -4, 332, -12, 372, 26, 316, 4, 316), accent.Base); break;
            // Six bands, 16 thick and 40 apart, each 18 higher on the right. On the left edge the
            // first runs from 268 to 284 and the last from 468 to 484.
            case PrintKind.Stripes: for (int i = 0; i < 6; i++) Ink.Fill(c, Curve.Poly(-200, 268 + i * 40, 200, 250 + i * 40, 200, 266 + i * 40, -200, 284 + i * 40), accent.Base); break;
            case PrintKind.Shard: Ink.Fill(c, Curve.Poly(0, 280, 24, 312, 6, 364, -22, 318), accent.Base); break;
        }
        // A knit has its two bands whatever the print, and they lie over it.
        if (t.Kind == TopKind.Knit)
            for (int i = 0; i < 2; i++) Ink.Fill(c, Curve.Poly(-200, 286 + i * 26, 200, 286 + i * 26, 200, 298 + i * 26, -200, 298 + i * 26), accent.Base);
    }

    void NeckBand(TopWear t, Tone accent)
    {
        // The same pairs as in Top: 15 and 26 for a tee, 32 and 46 for a tank, 22 and 34 for a
        // knit. y leaves out the drop here, so .74 of the drop below it is the height that Bodice
        // writes as .26 above the lowest point.
        float n = b.Neck + t.Kind switch { TopKind.Tee => 15, TopKind.Tank => 32, _ => 22 }, drop = t.Kind switch { TopKind.Tee => 26, TopKind.Tank => 46, _ => 34 }, y = SlopeY(n);
        var line = Curve.Points($"{-n},{y - 3} {-n * 0.62f},{y + drop * 0.74f} 0,{y + drop} {n * 0.62f},{y + drop * 0.74f} {n},{y - 3}");
        Ink.Part(c, new Ribbon(line, _ => 4.6f).Outline, accent, 1.6f);
    }

    void HighNeck(Tone tone)
    {
        float n = b.Neck + 5;
        SKPath roll = Curve.Closed($"{-n},136! 0,150 {n},136! {n + 4},160 {n + 8},178! 0,196 {-n - 8},178! {-n - 4},160");
        Ink.Part(c, roll, tone, 2.2f, Shade);
        Ink.Fill(c, Ribbon.Stroke($"{-n - 3},158 0,172 {n + 3},158", 2.4f), Ink.Alpha(tone.Line, 0.6f));
    }

    void ShirtFront(TopWear t, Tone tone)
    {
        // The opening of a shirt is 34 deep at the same width, so y lies 4 above its point, and
        // the front line starts without a gap.
        float n = b.Neck, y = SlopeY(n + 6) + 30;
        Ink.Fill(c, Ribbon.Stroke($"0,{y} 1,400 0,620", 2.2f), tone.Line);
        for (int i = 0; i < 5; i++) Ink.Part(c, Curve.Oval(7, y + 40 + i * 46, 3.2f, 3.2f), Tone.Of(t.Accent), 1);
        // A necktie goes under the collar flaps and a bow over them, hence the two tests on either
        // side of the flaps. Bow only chooses the form: without a colour in Tie neither is drawn.
        if (t.Tie is { } tie && !t.Bow) Necktie(Tone.Of(tie), y);
        string flap = $"{-n - 3},146! {-n - 12},166 {-n - 24},196! {-n * 0.9f},222! 0,{y + 2}! {-n * 0.5f},178";
        foreach (SKPath p in new[] { Left(flap), Right(flap) }) Ink.Part(c, p, tone, 2f, new(-4, -3));
        if (t.Bow && t.Tie is { } bow) BowTie(Tone.Of(bow), y + 4);
    }

    void Necktie(Tone tie, float y)
    {
        SKPath blade = Curve.Closed($"-9,{y + 12}! 9,{y + 12}! 17,{y + 130} 0,{y + 156}! -17,{y + 130}");
        Ink.Part(c, blade, tie, 2, new(-6, 0));
        // The stripes are 60 wide and the blade at most 34, so they need Inside to cut them.
        Ink.Inside(c, blade, () => { for (int i = 0; i < 3; i++) Ink.Fill(c, Curve.Poly(-30, y + 60 + i * 34, 30, y + 44 + i * 34, 30, y + 52 + i * 34, -30, y + 68 + i * 34), Ink.Alpha(tie.Light, 0.8f)); });
        // The knot follows the blade and covers its upper end, which starts at y + 12, while the
        // knot reaches y + 16.
        Ink.Part(c, Curve.Closed($"-13,{y - 8}! 13,{y - 8}! 8,{y + 16}! -8,{y + 16}!"), tie, 2, new(-4, -2));
    }

    void BowTie(Tone bow, float y)
    {
        // Tails first, then the loops, then the knot over the point where all of them meet.
        foreach (SKPath p in new[] { Left($"0,{y + 4}! -12,{y + 30} -26,{y + 70}! -14,{y + 64}! -6,{y + 74}! 2,{y + 30}"), Right($"0,{y + 4}! -12,{y + 30} -26,{y + 70}! -14,{y + 64}! -6,{y + 74}! 2,{y + 30}") }) Ink.Part(c, p, bow, 2, new(-3, -2));
        foreach (SKPath p in new[] { Left($"0,{y}! -22,{y - 20} -48,{y - 16} -46,{y + 14} -24,{y + 16}"), Right($"0,{y}! -22,{y - 20} -48,{y - 16} -46,{y + 14} -24,{y + 16}") }) Ink.Part(c, p, bow, 2, new(-4, -5));
        Ink.Part(c, Curve.Closed($"-9,{y - 9} 9,{y - 9} 9,{y + 9} -9,{y + 9}"), bow, 2, new(-3, -3));
    }

    void WrapFront(Tone tone, Tone accent)
    {
        float n = b.Neck + 14, y = SlopeY(n) + 78;
        // This band passes the point of the opening and runs on to the left, while the other stops
        // there. The shorter is painted first, so its end lies beneath this one.
        var over = new Ribbon(Curve.Points($"{n},{SlopeY(n) - 8} {n * 0.55f},{y - 36} -8,{y + 10} -52,{y + 84}"), _ => 9);
        var under = new Ribbon(Curve.Points($"{-n},{SlopeY(n) - 8} {-n * 0.55f},{y - 36} 0,{y + 2}"), _ => 9);
        Ink.Part(c, under.Outline, accent, 2f);
        Ink.Part(c, over.Outline, accent, 2f, new(-4, 2));
        SKPath sash = Curve.Closed($"{-b.Waist - 12},376! 0,386 {b.Waist + 12},376! {b.Waist + 9},440! 0,450 {-b.Waist - 9},440!");
        Ink.Part(c, sash, Tone.Of(wear.BottomColor), 2.2f, Shade);
        Ink.Fill(c, Ribbon.Stroke($"{-b.Waist - 9},410 0,420 {b.Waist + 9},410", 7, 0.5f, 0.9f), accent.Base);
        Ink.Part(c, Curve.Poly(0, 404, 14, 418, 0, 434, -14, 418), Tone.Of(wear.Metal), 1.8f, new(-4, -3));
    }

    void HoodieFront(TopWear t, Tone tone, Tone accent)
    {
        float n = b.Neck;
        string edge = $"{-n - 4},140! {-n - 34},158 {-n - 44},186 {-n - 18},216 0,226! 2,214! {-n + 2},190";
        // The left half of the hood is painted second and laps over the right one at the middle.
        foreach (SKPath p in new[] { Right(edge), Left(edge) }) Ink.Part(c, p, tone, 2.2f, new(-5, -4));
        foreach (int m in new[] { -1, 1 })
        {
            // The m * 8 makes the cords uneven: the left one ends at 270 and the right one at 286,
            // and their tips follow.
            Ink.Part(c, new Ribbon(Curve.Points($"{m * 18},214 {m * 24},250 {m * 20},{278 + m * 8}"), _ => 2.6f).Outline, accent, 1.4f);
            Ink.Part(c, Curve.Oval(m * 20, 282 + m * 8, 4.5f, 6.5f), accent, 1.4f);
        }
        SKPath pocket = Curve.Closed($"-44,420! 44,420! 74,500! 70,560! -70,560! -74,500!");
        Ink.Part(c, pocket, tone, 2, new(-6, -4));
    }

    // ---- below the waist

    void Bottom()
    {
        Tone tone = Tone.Of(wear.BottomColor);
        float w = b.Waist, h = b.Hip;
        switch (wear.Bottom)
        {
            case BottomKind.Skirt:
                // A hoodie hangs down over the skirt, so only the part from the hip, 520, is
                // drawn.
                if (wear.Top.Kind is TopKind.Hoodie) { Skirt(tone, 520, h + 10); break; }
                // Takes up where the sash of WrapFront ends, at its lower corners of waist + 9 and
                // 440. The sash serves as the belt, so none is drawn.
                if (wear.Top.Kind is TopKind.Wrap) { Skirt(tone, 438, w + 9, belt: false); break; }
                Skirt(tone, 424, w + 7);
                break;
            case BottomKind.Overall: Overall(tone); break;
            default:
                // Trousers start lower under a loose top or on a straight build. x is the half
                // width of the body at that height, between waist at 415 and hip at 520, plus 7.
                // With a waist of 80 and a hip of 100, y 470 gives 80 + 20 * 55 / 105 + 7, about
                // 97.5.
                float y = wear.Top.Kind is TopKind.Hoodie or TopKind.Knit || !b.Curved ? 512 : 470, x = w + (h - w) * (y - 415) / 105 + 7;
                SKPath p = Curve.Closed($"{-x},{y}! 0,{y + 7} {x},{y}! {h + 12},560 {h + 16},660! 6,660! 0,600! -6,660! {-h - 16},660! {-h - 12},560");
                Ink.Part(c, p, tone, 2.2f, Shade);
                var belt = new Ribbon(Curve.Points($"{-x},{y + 6} 0,{y + 13} {x},{y + 6}"), _ => 8);
                Ink.Part(c, belt.Outline, Tone.Of(Ink.Mix(tone.Base, Palette.Ink, 0.45f)), 1.8f);
                Ink.Part(c, Curve.Closed($"-13,{y + 3}! 13,{y + 3}! 13,{y + 23}! -13,{y + 23}!"), Tone.Of(wear.Metal), 1.6f, new(-4, -3));
                break;
        }
    }

    /// <summary>
    /// y is the height of the upper edge and x half its width; the hem is fixed at 660 and its
    /// width comes from the hip.
    /// </summary>
    void Skirt(Tone tone, float y, float x, bool belt = true)
    {
        float flare = b.Hip + 44;
        SKPath p = Curve.Closed($"{-x},{y}! 0,{y + 8} {x},{y}! {x + (flare - x) * 0.6f},{y + 70} {flare + 12},660! {-flare - 12},660! {-x - (flare - x) * 0.6f},{y + 70}");
        Ink.Part(c, p, tone, 2.2f, Shade);
        Ink.Inside(c, p, () =>
        {
            for (int i = -3; i <= 3; i++)
            {
                // Seven pleats spread from the waistband to the hem, i = 0 being the middle one.
                // The outermost starts at .83 of x and ends at 1.03 of flare; what passes the edge
                // of the skirt is cut by Inside.
                float top = i * x / 3.6f, low = i * flare / 2.9f;
                Ink.Fill(c, Curve.Closed($"{top},{y + 10}! {low - 3},660! {low + 19},660! {top + 3},{y + 40}!"), Ink.Alpha(tone.Shade, 0.85f));
                Ink.Fill(c, Ribbon.Stroke($"{top},{y + 8} {(top + low) / 2},{y + 110} {low},660", 2.6f, 0.6f), Ink.Alpha(tone.Line, 0.75f));
            }
        });
        if (!belt) return;
        var band = new Ribbon(Curve.Points($"{-x},{y + 6} 0,{y + 14} {x},{y + 6}"), _ => 9);
        Ink.Part(c, band.Outline, Tone.Of(Ink.Mix(tone.Base, Palette.Ink, 0.3f)), 2, new(-5, 0));
    }

    void Overall(Tone tone)
    {
        float w = b.Waist + 12, h = b.Hip + 18;
        Tone metal = Tone.Of(wear.Metal);
        // The straps come before the bib, whose upper edge at about 300 covers their ends at 312.
        // The buttons are set on those ends later.
        foreach (int m in new[] { -1, 1 })
            Ink.Part(c, new Ribbon(Curve.Points($"{m * 62},{SlopeY(62) - 6} {m * 56},240 {m * 46},312"), _ => 11).Outline, tone, 2, new(-4, 0));
        SKPath bib = Curve.Closed($"-58,300! 0,306 58,300! 60,372 {w},418 {h},520 {h + 6},660! {-h - 6},660! {-h},520 {-w},418 -60,372");
        Ink.Part(c, bib, tone, 2.2f, Shade);
        Ink.Part(c, Curve.Closed("-34,338! 34,338! 32,384 0,396! -32,384"), tone, 1.8f, new(-4, -3));
        Ink.Part(c, new Ribbon(Curve.Points("12,330 14,350 12,366"), _ => 3).Outline, Tone.Of("#FF5C93"), 1.2f);
        Ink.Part(c, new Ribbon(Curve.Points("22,326 24,346 22,366"), _ => 3).Outline, Tone.Of("#FFC531"), 1.2f);
        foreach (int m in new[] { -1, 1 }) Ink.Part(c, Curve.Oval(m * 46, 316, 7, 7), metal, 1.6f, new(-2, -2));
        Ink.Fill(c, Ribbon.Stroke($"{-w},426 0,436 {w},426", 3, 0.5f, 0.6f), tone.Line);
    }

    // ---- jacket

    void Panels(Jacket j)
    {
        // A hem of 0 or less means that no jacket is drawn, its collar included, since Collar is
        // called from the end of this method.
        if (j.Hem <= 0) return;
        Tone tone = Tone.Of(j.Color), accent = Tone.Of(j.Accent);
        // hemX is the half width of the body at the hem, between waist and hip as in Bottom: with
        // 80 and 100, a hem at 450 gives 80 + 20 * 35 / 105, about 86.7. Below 480 the full hip is
        // used.
        float n = b.Neck, hemX = j.Hem > 480 ? b.Hip : b.Waist + (b.Hip - b.Waist) * (j.Hem - 415) / 105, top = j.Collar == CollarKind.None ? n + 18 : n + 3;
        // Down the outer side, along the hem and up the front opening, whose half width is Gap.
        // The waist point is held 30 above the hem, so a jacket ending at 400 has it at 370
        // instead of 415 and does not fold back on itself.
        string half = $"{-top},{SlopeY(top) - 6}! {-b.Shoulder * 0.7f},{SlopeY(b.Shoulder * 0.7f) - 6} {-b.Shoulder - 3},217 {-b.Shoulder + 5},300 {-b.Waist - 25},{MathF.Min(415, j.Hem - 30)} {-hemX - 20},{j.Hem}! {-j.Gap - 4},{j.Hem + 6}! {-j.Gap + 2},400 {-j.Gap + 6},280";
        foreach (SKPath p in new[] { Left(half), Right(half) })
        {
            Ink.Part(c, p, tone, 2.4f, Shade, Light);
            Ink.Inside(c, p, () =>
            {
                // The loop has only the two paths, so the side is read from where the path lies:
                // -1 for the left, 1 for the right.
                float side = MathF.Sign(p.Bounds.MidX), arm = side * (b.Shoulder - 4);
                Ink.Fill(c, Ribbon.Stroke($"{arm},292 {arm - side * 26},318 {arm - side * 54},326", 10, 0.2f, 0.02f), Ink.Alpha(tone.Shade, 0.8f));
                Ink.Fill(c, Ribbon.Stroke($"{arm - side * 16},400 {arm - side * 40},416 {arm - side * 62},412", 8, 0.2f, 0.02f), Ink.Alpha(tone.Shade, 0.7f));
                // The band reaches 30 past the hem on purpose; Inside cuts it to the curve of the
                // edge.
                if (j.RibHem) Ink.Fill(c, Curve.Poly(-300, j.Hem - 22, 300, j.Hem - 22, 300, j.Hem + 30, -300, j.Hem + 30), accent.Base);
                if (j.RibHem) for (int i = -20; i < 20; i++) Ink.Fill(c, Curve.Poly(i * 9, j.Hem - 19, i * 9 + 2, j.Hem - 19, i * 9 + 2, j.Hem + 5, i * 9, j.Hem + 5), Ink.Alpha(accent.Line, 0.35f));
            });
        }
        if (j.Pockets) foreach (int m in new[] { -1, 1 })
        {
            // x falls about halfway between the opening and the outer edge. y stays 70 above the
            // hem but never lower than 452: a hem at 480 gives 410, one at 560 gives 452.
            float x = m * (j.Gap + hemX + 17) * 0.52f, y = MathF.Min(j.Hem - 70, 452);
            Ink.Part(c, Curve.Closed($"{x - 24},{y + m * 3}! {x + 24},{y - m * 3}! {x + 23},{y + 18}! {x},{y + 24}! {x - 23},{y + 18}!"), tone, 1.8f, new(-4, -4));
        }
        if (j.Collar is CollarKind.Rib or CollarKind.Stand or CollarKind.Hood)
            foreach (int m in new[] { -1, 1 })
                Ink.Fill(c, new Ribbon(Curve.Points($"{m * (j.Gap - 6)},270 {m * (j.Gap - 2)},400 {m * (j.Gap + 3)},{j.Hem + 4}"), _ => 2.2f).Outline, Tone.Of(wear.Metal).Base);
        // Last, so that the collar hides the upper ends of the panels and of the metal edge.
        Collar(j, tone, accent, n);
    }

    void Collar(Jacket j, Tone tone, Tone accent, float n)
    {
        if (j.Collar == CollarKind.Rib)
            foreach (int m in new[] { -1, 1 })
                Ink.Part(c, new Ribbon(Curve.Points($"{m * (n + 3)},146 {m * (n + 19)},176 {m * (n + 20)},206 {m * (j.Gap - 1)},246"), Ribbon.Widths(7, 12, 12, 5)).Outline, accent, 2.2f, new(-4, -2));
        // A closed flap on each side for three of the collars. The ribbed one above and the shawl
        // below are ribbons of even or changing width instead, and for them, as for no collar,
        // this is null.
        string? shape = j.Collar switch
        {
            CollarKind.Lapel => $"{-n - 2},146! {-n - 20},164 {-n - 50},214! {-n - 38},224! {-n - 52},240! {-j.Gap + 2},372! {-j.Gap + 16},270 {-n + 3},196",
            CollarKind.Stand => $"{-n - 1},122! {-n - 24},132! {-n - 36},172 {-j.Gap - 16},226! {-j.Gap + 8},242! {-n + 2},186",
            CollarKind.Hood => $"{-n - 2},140! {-n - 38},156 {-n - 50},186 {-j.Gap - 14},236! {-j.Gap + 12},244! {-n + 2},190",
            _ => null,
        };
        if (shape is not null) foreach (SKPath p in new[] { Left(shape), Right(shape) }) Ink.Part(c, p, tone, 2.2f, new(-5, -4));
        if (j.Collar == CollarKind.Lapel)
            foreach (int m in new[] { -1, 1 }) Ink.Fill(c, new Ribbon(Curve.Points($"{m * (n + 47)},243 {m * (j.Gap + 14)},300 {m * (j.Gap + 1)},362"), _ => 1.8f).Outline, accent.Base);
        if (j.Collar != CollarKind.Shawl) return;
        // A shawl follows the opening all the way from the neck to 4 below the hem.
        foreach (int m in new[] { -1, 1 })
            Ink.Part(c, new Ribbon(Curve.Points($"{m * (n + 4)},152 {m * (n + 18)},200 {m * (j.Gap + 2)},300 {m * (j.Gap + 4)},420 {m * (j.Gap + 6)},{j.Hem + 4}"), _ => 11).Outline, accent, 2.2f, new(-4, 0));
    }

    void Hood()
    {
        // The jacket's hood decides the colour if it has one, even over a hoodie.
        Tone tone = Tone.Of(wear.Jacket?.Collar == CollarKind.Hood ? wear.Jacket.Color : wear.Top.Color);
        float n = b.Neck;
        Ink.Part(c, Curve.Closed($"{-n - 66},196! {-n - 66},150 {-n - 34},112 0,104 {n + 34},112 {n + 66},150 {n + 66},196! 0,230"), tone, 2.4f);
        Ink.Fill(c, Curve.Closed($"{-n - 44},196! {-n - 44},156 {-n - 20},132 0,126 {n + 20},132 {n + 44},156 {n + 44},196! 0,220"), tone.Shade);
    }

    // ---- arms

    bool SleeveOfOuterLayer => wear.Jacket is { Hem: > 0 } j ? j.Sleeve != SleeveKind.None : wear.Top.Sleeve != SleeveKind.None && wear.Bottom != BottomKind.Overall;

    /// The upper arm lies over the side of the body, the forearm goes behind it: the arm is drawn twice.
    void ShoulderInFront(int side) => Ink.Inside(c, Curve.Poly(-400, 0, 400, 0, 400, 300, -400, 300), () => Arm(side, blend: true), smooth: false);

    /// <summary>
    /// Draws one arm from the inside out: skin, sleeve of the top, sleeve of the jacket, and what
    /// the hand holds. m is -1 or 1. blend says that the sleeve is to run into the body without a
    /// line.
    /// </summary>
    void Arm(int m, bool blend = false)
    {
        float s = b.Shoulder, a = b.Arm, d = (a - 21) * 0.85f;   // a thick arm starts lower, so that the shoulder stays round
        // Shoulder, upper arm, elbow region and hand, written for the right side. The first two
        // are the same in each pose, so that the shoulder does not change; the next line mirrors x
        // for the left arm.
        string joints = Pose(m) switch
        {
            ArmPose.Hip => $"{s - 32},{224 + d} {s - 9},{256 + d} {s + 62},372 {b.Hip - 18},452",
            ArmPose.Back => $"{s - 32},{224 + d} {s - 9},{256 + d} {s + 20},378 {s - 44},486",
            ArmPose.Pocket => $"{s - 32},{224 + d} {s - 9},{256 + d} {s + 30},390 {b.Hip - 12},520",
            ArmPose.Front => $"{s - 32},{224 + d} {s - 9},{256 + d} {s + 14},384 {s * 0.36f},318",
            _ => $"{s - 32},{224 + d} {s - 9},{256 + d} {s + 13},392 {s + 22},580",
        };
        SKPoint[] line = Curve.Points(joints).Select(p => new SKPoint(p.X * m, p.Y)).ToArray();
        // Makes a limb along the same joints for skin and sleeves alike. extra widens it from the
        // shoulder down, end sets the room at the wrist alone.
        Ribbon Limb(float extra, float end)
        {
            var width = Ribbon.Widths(a * 0.98f + extra, a + extra + 1, a * 0.84f + extra, a * 0.66f + end);
            // The factor rises from 0 at the very end to 1 at t = .1 along a quarter circle; at t
            // = .05 it is the root of .75, about .87.
            return new(line, t => width(t) * (t < 0.1f ? MathF.Sqrt(1 - MathF.Pow(1 - t / 0.1f, 2)) : 1));   // round shoulder
        }
        Jacket? j = wear.Jacket is { Sleeve: not SleeveKind.None, Hem: > 0 } jacket ? jacket : null;
        SleeveKind inner = wear.Top.Sleeve;
        // Skin is drawn only where some of it can show: a long or wide jacket sleeve hides it, and
        // so the top's sleeve on the next line. With no jacket j is null and passes the test.
        if (inner is SleeveKind.None or SleeveKind.Short or SleeveKind.Rolled && j?.Sleeve is not (SleeveKind.Long or SleeveKind.Wide)) Bare(Limb(0, 0));
        if (inner is not SleeveKind.None && j?.Sleeve is not (SleeveKind.Long or SleeveKind.Wide)) Sleeve(m, Limb, inner, Tone.Of(wear.Top.Color), Tone.Of(wear.Top.Accent), 4, false, blend);
        // The jacket's sleeve has more ease than the one beneath, 7 against 4, and comes later, so
        // it covers it.
        if (j is not null) Sleeve(m, Limb, j.Sleeve, Tone.Of(j.Color), Tone.Of(j.Accent), 7, j.Stripe, blend);
        if (Pose(m) == ArmPose.Front) new BadgePainter(c, hero).Held(line[^1], m);
    }

    /// <summary>
    /// True if a side lock ends lower than 230, which is where it would hang over the sign on the
    /// sleeve.
    /// </summary>
    bool HairOverShoulder => Lock.Parse(hero.Hair.Side).Any(l => l.Line[^1].Y > 230);

    /// Every hero wears the team's sign on the sleeve, unless hair hides it.
    void Patch(SKPoint at) => Ink.At(c, at.X, at.Y, () =>
    {
        Ink.Part(c, Curve.Closed("-15,-16! 15,-16! 15,6 0,19! -15,6"), Tone.Of(hero.Team.Color), 1.9f, new(-3, -3));
        Ink.At(c, 0, -1, () => BadgePainter.Emblem(c, hero.Team.Mark, SKColors.White), 0.22f, 0.22f);
    }, 1, 1, 6);

    static SKPath Forearm(Ribbon arm, float elbow)
    {
        // Turns the share of the length into an index of the points along the middle: with 101
        // points, .66 gives 66. The width is read at the same index, so the forearm starts as
        // thick as the arm is there.
        int e = (int)(elbow * (arm.Mid.Length - 1));
        float from = arm.Half[e], to = arm.Half[^1];
        // A straight piece from elbow to hand, narrowing evenly, with a disc at the elbow joined
        // to it so that no notch is left at the bend.
        return new Ribbon([arm.Mid[e], arm.Mid[^1]], t => (from + (to - from) * t) * (t < 0.22f ? MathF.Sqrt(1 - MathF.Pow(1 - t / 0.22f, 2)) : 1)).Outline
            .Op(Curve.Oval(arm.Mid[e].X, arm.Mid[e].Y, from, from), SKPathOp.Union);
    }

    /// <summary>
    /// Under a sleeve the skin may start at .3, as even a short one reaches .52 and hides the cut.
    /// </summary>
    void Bare(Ribbon arm) => Ink.Part(c, arm.Slice(wear.Top.Sleeve == SleeveKind.None && wear.Jacket is null ? 0 : 0.3f, 1, _ => -1, _ => 1), skin, 1.9f, Shade);

    /// <summary>
    /// limb is Arm's own Limb, called here with the ease of this layer, so each sleeve follows the
    /// arm it covers.
    /// </summary>
    void Sleeve(int m, Func<float, float, Ribbon> limb, SleeveKind kind, Tone tone, Tone accent, float ease, bool stripe, bool blend)
    {
        float end = kind switch { SleeveKind.Short => 0.52f, SleeveKind.Rolled => 0.70f, _ => 1 };
        Ribbon r = limb(ease, kind == SleeveKind.Wide ? ease + 20 : ease + 1);
        SKPath shape = r.Slice(0, end, _ => -1, _ => 1);
        if (Pose(m) == ArmPose.Front)
        {
            // bent arm: upper arm and forearm are two shapes made one, so that the elbow stays clean
            shape = r.Slice(0, 0.62f, _ => -1, _ => 1).Op(Forearm(r, 0.66f), SKPathOp.Union);
            // An arm in front is drawn once and Arm gets no blend for it, so it is decided here.
            blend = SleeveOfOuterLayer;
        }
        // where sleeve and body are one cloth there is no line between them, only a short one from the armpit
        void Open(Action draw)
        {
            c.Save();
            float low = Pose(m) == ArmPose.Front ? 268 : 312;
            // Takes out all from the far side of the body to 2 short of this shoulder, down to
            // low. For the right arm and a shoulder of 110 that is x -400 to 108; below 312 the
            // line shows again. Save and Restore keep the cut from reaching later layers.
            if (blend) c.ClipPath(Curve.Poly(-m * 400, 0, m * (b.Shoulder - 2), 0, m * (b.Shoulder - 2), low, -m * 400, low), SKClipOperation.Difference, true);
            draw();
            c.Restore();
        }
        Open(() => Ink.Outline(c, shape, tone.Line, 2.4f));
        // The fill is not cut: it must hide the body's own edge where the cloth runs on.
        Ink.Fill(c, shape, tone.Base);
        Open(() => Ink.Crescent(c, shape, Shade, tone.Shade));
        Ink.Inside(c, shape, () =>
        {
            if (stripe) foreach (float u in new[] { -0.30f, 0.20f }) Ink.Fill(c, r.Slice(0.08f, 1, _ => u * m + 0.05f, _ => u * m + 0.30f), accent.Base);
            void Fold(float t, float width, float reach, float drop)
            {
                // Starts just outside the edge, at 1.05 of the half width, so that no gap is left
                // there, and runs inwards to reach.
                SKPoint p = r.Point(t, -1.05f * m), q = r.Point(t + drop * 0.4f, -0.35f * m), e = r.Point(t + drop, reach * m);
                Ink.Fill(c, Ribbon.Stroke($"{p.X},{p.Y} {q.X},{q.Y} {e.X},{e.Y}", width, 0.15f, 0.02f), Ink.Alpha(tone.Shade, 0.9f));
            }
            // These two mark the elbow of an arm that hangs or goes back; a bent arm in front has
            // its elbow from Forearm.
            if (Pose(m) != ArmPose.Front) { Fold(0.58f, 11, 0.25f, -0.045f); Fold(0.655f, 8, -0.05f, 0.035f); }
            if (kind != SleeveKind.Rolled) Fold(0.86f, 6, -0.1f, 0.03f);
            // A light streak that is thin at both ends: its width is 0 at t = .10, .26 at .31 and
            // 0 again at .52.
            Ink.Fill(c, r.Slice(0.10f, 0.52f, t => -0.62f, t => -0.62f + 0.26f * MathF.Sin((t - 0.10f) / 0.42f * MathF.PI)), Ink.Alpha(tone.Light, 0.55f));
        });
        if (blend) armpits.Add(m);
        // The sign goes on the left sleeve only.
        if (m < 0 && SleeveOfOuterLayer && !HairOverShoulder) Patch(r.Point(0.36f, 0.22f));
        // The cuff is a little wider than the sleeve, 1.06, and covers its last .055: for a short
        // sleeve from .465 to .52. Wide sleeves have none, nor have long ones on an arm that hangs
        // down.
        if (kind is SleeveKind.Rolled or SleeveKind.Short || (kind == SleeveKind.Long && Pose(m) != ArmPose.Down))
            Ink.Part(c, r.Slice(end - 0.055f, end, _ => -1.06f, _ => 1.06f), accent, 1.8f, new(-5, -2));
    }
}
