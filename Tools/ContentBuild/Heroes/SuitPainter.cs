/*
 * Paints a transformed hero onto a canvas from back to front, since later shapes cover earlier
 * ones. Draw sets that order: halo, ribbons and rear hair, then the body in a lifted and slanted
 * frame, then the head and its crest. The methods for the parts share the suit's colours and the
 * hero's build through fields. Coordinates lie around x = 0 with y growing downward, and a factor
 * m of -1 or 1 mirrors what comes in pairs. Trimmings are drawn through Ink.Inside, which keeps
 * them within the shape they lie on.
 */
namespace Pelso.ContentBuild.Heroes;

/// Draws a hero in the transformed suit, head to thigh. Same frame of reference as BodyPainter.
sealed class SuitPainter(SKCanvas c, Suit suit)
{
    readonly Hero hero = suit.Hero;
    /// <summary>
    /// Taken from suit.Hero because a field initializer cannot read another instance field such as
    /// hero.
    /// </summary>
    readonly Build b = suit.Hero.Build;
    readonly Tone basis = Tone.Of(suit.Base), panel = Tone.Of(suit.Panel), color = Tone.Of(suit.Color), stone = Tone.Of(suit.Stone);
    /// <summary>
    /// Parse throws on text that is not a colour, so a bad Glow fails as soon as the painter is
    /// built.
    /// </summary>
    readonly SKColor glow = SKColor.Parse(suit.Glow);
    /// <summary>
    /// Offsets shared by torso, legs and arms, so that shade and light fall alike on them.
    /// </summary>
    static readonly SKPoint Shade = new(-9, -4), Light = new(4.5f, 3.5f);

    public void Draw()
    {
        Halo();
        foreach (string r in suit.Ribbons) Ribbon(r);
        Portrait.InHead(c, hero, () => new HairPainter(c, hero.Hair, glow, hero.Pose.Turn).Behind());
        c.Save();
        c.Translate(0, -24);
        // Skew adds x times the slope to y. A Tilt of 5 gives -tan 3°, about -0.052: a point at x
        // = 100 rises by about 5, one at x = 0 stays, and upright lines stay upright.
        c.Skew(0, -MathF.Tan(hero.Pose.Tilt * 0.6f * MathF.PI / 180));
        // Arms marked Behind go under legs and torso; the others wait until the collar is done.
        // Both kinds come before Shoulders, whose plates cover the tops of the sleeves.
        foreach (SuitArm a in new[] { suit.Left, suit.Right }) if (a.Behind) Arm(a);
        Legs();
        Torso();
        if (!suit.Skirt) Ink.Inside(c, Curve.Poly(-400, 520, 400, 520, 400, 900, -400, 900), () => Legs(line: 0));   // trousers: no seam at the hip
        Belt();
        Collar();
        foreach (SuitArm a in new[] { suit.Left, suit.Right }) if (!a.Behind) Arm(a);
        Shoulders();
        // Ends the lift and slant of the body, which must not carry over to the head.
        c.Restore();
        // A changed copy for this call; hero itself keeps its marks.
        Portrait.Head(c, hero with { Marks = hero.Marks & ~(Mark.HairClip | Mark.Earring) });
        Portrait.InHead(c, hero, Crest);
    }

    // ---- behind the figure

    void Halo() => Ink.At(c, 0, -40, () =>
    {
        Ink.Fill(c, Curve.Oval(0, 0, 190, 190), SKColors.White, Ink.Vertical(-190, 190, SKColors.White, Ink.Mix(glow, SKColors.White, 0.35f), Ink.Mix(stone.Base, SKColors.White, 0.45f)));
        Ink.Inside(c, Curve.Oval(0, 0, 190, 190), () => Deco.Halftone(c, new(-190, -20, 190, 190), Ink.Alpha(stone.Base, 0.35f), 15, (_, v) => v));
        for (int i = 0; i < 12; i++)
        {
            // Numbers 5 and 6 would stand at 60 and 90 degrees, so the halo is broken on the
            // right. Long shards belong to 0, 3, 6 and 9, of which 6 falls into the gap.
            if (i is 5 or 6) continue;
            float a = i * 30 - 90, r = i % 3 == 0 ? 54 : 30;
            // The outer At turns about the halo's middle, the inner one moves the shard 214 away
            // from it, so its long tip points outward at every angle. Swapped, the shards would
            // all spin on one spot at the top.
            Ink.At(c, 0, 0, () => Ink.At(c, 0, -214, () =>
            {
                SKPath shard = Curve.Poly(0, -r, 11, -4, 0, r * 0.5f, -11, -4);
                Ink.Outline(c, shard, Ink.Alpha(stone.Line, 0.9f), 1.6f);
                Ink.Fill(c, shard, SKColors.White, Ink.Vertical(-r, r * 0.5f, SKColors.White, stone.Base));
                Ink.Fill(c, Curve.Poly(0, -r, 11, -4, 0, 2), Ink.Alpha(SKColors.White, 0.6f));
            }), 1, 1, a);
        }
        Ink.Stroke(c, Curve.Oval(0, 0, 187, 187), Tone.Of(hero.Outfit.Metal).Base, 6);
        Ink.Stroke(c, Curve.Oval(0, 0, 172, 172), Ink.Alpha(SKColors.White, 0.9f), 3);
    }, 1, 0.98f);

    void Ribbon(string path)
    {
        // The method hides the type of the same name in expressions, so static members need
        // Heroes.Ribbon; after new, the type is found anyway.
        var r = new Ribbon(Curve.Points(path), Heroes.Ribbon.Widths(10, 30, 42, 40, 3));
        Ink.Outline(c, r.Outline, color.Line, 2.4f);
        SKRect box = r.Outline.Bounds;
        // The slant runs to the outer lower corner. The sign of the box's middle tells on which
        // side the ribbon hangs.
        Ink.Fill(c, r.Outline, color.Base, Ink.Slanted(0, 160, box.MidX < 0 ? box.Left : box.Right, box.Bottom, color.Base, color.Base, Ink.Mix(glow, color.Base, 0.25f)));
        Ink.Fill(c, r.Slice(0.05f, 1, _ => 0.25f, t => 1), Ink.Alpha(color.Shade, 0.75f));
        Ink.Fill(c, r.Slice(0.1f, 0.97f, _ => -0.74f, _ => -0.58f), glow);
        // Both edges carry the same sine, so the line keeps its breadth of 0.08 while it waves, a
        // little more than once between 0.2 and 0.95.
        Ink.Fill(c, r.Slice(0.2f, 0.95f, t => -0.2f + 0.2f * MathF.Sin(t * 9), t => -0.12f + 0.2f * MathF.Sin(t * 9)), Ink.Alpha(color.Line, 0.5f));
    }

    // ---- body

    void Torso()
    {
        float s = b.Shoulder, w = b.Waist, h = b.Hip, n = b.Neck;
        // One side from neck to hip. The points may hold no spaces, because the next line splits
        // the text there.
        string half(int m) => $"{m * (n + 2)},132! {m * (n + 6)},162 {m * s * 0.62f},188 {m * (s - 2)},212 {m * (s - 8)},296 {m * (w + 1)},404 {m * (h + 2)},500 {m * (h + 2)},540!";
        // Reversed, so that the outline runs down the left, through 0,580 and up the right.
        // Otherwise it would jump from the hem to the neck and cross itself.
        string right = string.Join(' ', half(1).Split(' ').Reverse());
        SKPath body = Curve.Closed($"{half(-1)} 0,580! {right}");
        Ink.Part(c, body, basis, 2.5f, Shade, Light);
        // The side panels reach out as far as w + 60 and need this clip to end at the body's edge.
        Ink.Inside(c, body, () =>
        {
            // middle panel and side panels
            Ink.Part(c, Curve.Closed($"{-n - 2},120! {n + 2},120! {n * 1.2f},196 {w * 0.72f},300 {w * 0.42f},450! {-w * 0.42f},450! {-w * 0.72f},300 {-n * 1.2f},196"), panel, 2, new(-7, 0));
            foreach (int m in new[] { -1, 1 })
            {
                Ink.Part(c, Curve.Closed($"{m * (s + 6)},250! {m * (s - 22)},306 {m * (w - 12)},404 {m * (w + 2)},470! {m * (w + 60)},440!"), color, 2, new(-6, 0));
                Glowing($"{m * n * 1.1f},176 {m * w * 0.80f},298 {m * w * 0.50f},440", 4);
                Glowing($"{m * (s - 24)},262 {m * (s - 34)},312 {m * (w - 20)},404", 2.4f);
            }
            if (b.Curved) Ink.Fill(c, Heroes.Ribbon.Stroke($"{-w * 0.86f},326 {-w * 0.4f},338 0,330 {w * 0.4f},338 {w * 0.9f},324", 6, 0.5f, 0.02f), Ink.Alpha(panel.Line, 0.35f));
            Ink.Fill(c, Curve.Closed($"{-n - 8},110! {n + 8},110! {n + 4},150 0,166 {-n - 4},150"), Ink.Alpha(Palette.Ink, 0.35f));
        });
        Core(0, 258, 1);
    }

    void Glowing(string path, float width)
    {
        // The faint stroke goes first and is 2.6 times as wide, so the pale line lies in its
        // middle: a width of 4 gets a glow of 10.4.
        Ink.Fill(c, Heroes.Ribbon.Stroke(path, width * 2.6f, 0.5f, 0.5f), Ink.Alpha(glow, 0.35f));
        Ink.Fill(c, Heroes.Ribbon.Stroke(path, width, 0.5f, 0.5f), Ink.Mix(glow, SKColors.White, 0.35f));
    }

    /// The chaostone on the chest.
    void Core(float x, float y, float size) => Ink.At(c, x, y, () =>
    {
        Ink.Glow(c, 0, 0, 78, 78, Ink.Alpha(glow, 0.75f));
        Ink.Part(c, Curve.Poly(0, -46, 34, -10, 26, 26, 0, 50, -26, 26, -34, -10), Tone.Of(hero.Outfit.Metal), 2.4f, new(-5, -4));
        SKPath gem = Curve.Poly(0, -35, 24, -8, 18, 20, 0, 38, -18, 20, -24, -8);
        Ink.Fill(c, gem, stone.Base, Ink.Vertical(-35, 38, Ink.Mix(stone.Base, SKColors.White, 0.55f), stone.Base, stone.Shade));
        Ink.Fill(c, Curve.Poly(0, -35, 24, -8, 0, 0), Ink.Alpha(SKColors.White, 0.45f));
        Ink.Fill(c, Curve.Poly(0, 0, 18, 20, 0, 38), Ink.Alpha(stone.Line, 0.30f));
        Ink.Fill(c, Curve.Poly(-15, -7, -3, -22, -3, -8, -12, 2), Ink.Alpha(SKColors.White, 0.9f));
        // Comes last, since the facets run up to the gem's edge and would cover part of this line.
        Ink.Stroke(c, gem, stone.Line, 1.8f);
    }, size, size);

    /// <summary>
    /// Runs twice for trousers; a line above 0 marks the first pass. Both must give the same leg,
    /// or a step would show at 520, where the second begins.
    /// </summary>
    void Legs(float line = 2.5f)
    {
        float h = b.Hip;
        if (!suit.Skirt && line > 0)
            foreach (int m in new[] { -1, 1 }) Tail($"{m * 6},440! {m * (h + 6)},450! {m * (h + 52)},640 {m * (h + 70)},860! {m * (h - 30)},800! {m * 10},690!", color);
        foreach (int m in new[] { -1, 1 })
        {
            Tone cloth = suit.Skirt ? panel : basis;
            // The right leg ends 18 further out than the left, 34 against 16, so the stance is not
            // a mirror image.
            var leg = new Ribbon(Curve.Points($"{m * h * 0.50f},500 {m * (h * 0.58f + 8)},680 {m * (h * 0.72f + (m > 0 ? 34 : 16))},880"), Heroes.Ribbon.Widths(h * 0.5f, h * 0.45f, h * 0.34f));
            Ink.Part(c, leg.Outline, cloth, line, Shade, line > 0 ? Light : null);
            // The factor -m puts the stripe on opposite sides of the two ribbons, so that the legs
            // mirror each other.
            Ink.Inside(c, leg.Outline, () => Ink.Fill(c, leg.Slice(0, 1, _ => -0.5f * m - 0.05f, _ => -0.5f * m + 0.05f), glow));
            // At 1.12 of the half width this piece hides the outline of the leg. The metal band is
            // wider still, 1.2, and comes after it to cover its upper edge at 0.52.
            Ink.Part(c, leg.Slice(0.52f, 1, _ => -1.12f, _ => 1.12f), color, 2.5f, Shade, Light);
            Ink.Part(c, leg.Slice(0.50f, 0.545f, _ => -1.2f, _ => 1.2f), Tone.Of(hero.Outfit.Metal), 2f);
        }
    }

    void Belt()
    {
        float w = b.Waist, h = b.Hip;
        if (suit.Skirt) Skirt(w, h);
        else
            foreach (int m in new[] { -1, 1 }) Tail($"{m * (w - 30)},436! {m * (h + 6)},446! {m * (h + 20)},560! {m * (h + 2)},610! {m * (h - 44)},500!", color);
        SKPath belt = Curve.Closed($"{-w - 3},406! 0,426 {w + 3},406! {w + 10},438! 0,464 {-w - 10},438!");
        Ink.Part(c, belt, Tone.Of(Palette.Night), 2.4f, new(-6, -3));
        Ink.Part(c, Curve.Poly(0, 414, 30, 444, 0, 482, -30, 444), Tone.Of(hero.Outfit.Metal), 2.3f, new(-6, -5));
        Ink.At(c, 0, 446, () => BadgePainter.Emblem(c, hero.Team.Mark, Palette.Night), 0.34f, 0.34f);
    }

    void Tail(string shape, Tone tone)
    {
        SKPath p = Curve.Closed(shape);
        Ink.Part(c, p, tone, 2.4f, new(-10, -3), Light);
        // The clip keeps just the part of the glowing stroke within the shape; the thin dark
        // stroke then restores the edge.
        Ink.Inside(c, p, () => Ink.Stroke(c, p, glow, 9));
        Ink.Stroke(c, p, tone.Line, 1.6f);
    }

    /// Short pleated skirt: every pleat is a part of its own, the outer ones lie below.
    void Skirt(float w, float h)
    {
        foreach (int i in new[] { -3, 3, -2, 2, -1, 1, 0 })
        {
            // Pleats stand 0.29 apart and reach 0.19 to both sides, so neighbours overlap by 0.09
            // of h + 56 at the hem. The hem rises outward: drop is 590 in the middle and 563 at i
            // = 3.
            float top = i * w * 0.29f, low = i * (h + 56) * 0.29f, wide = (h + 56) * 0.19f, drop = 590 - MathF.Abs(i) * 9;
            SKPath pleat = Curve.Closed($"{top - w * 0.2f},430! {top + w * 0.2f},430! {low + wide},{drop - 8}! {low},{drop + 8}! {low - wide},{drop - 8}!");
            Ink.Part(c, pleat, basis, 2.2f, new(-8, 0));
            Ink.Inside(c, pleat, () => Ink.Stroke(c, Curve.Open($"{low - wide},{drop - 18}! {low},{drop - 2}! {low + wide},{drop - 18}!"), color.Base, 7));
        }
    }

    void Collar()
    {
        float n = b.Neck;
        string wing = $"{-n + 8},206! {-n - 8},160 {-n - 24},122! {-n - 68},102! {-n - 60},170 {-n - 32},228!";
        // The second wing is the first one mirrored, so a change to the text moves both.
        foreach (SKPath p in new[] { Curve.Closed(wing), Curve.Mirror(Curve.Closed(wing)) })
        {
            Ink.Part(c, p, color, 2.5f, new(-6, -4), Light);
            Ink.Inside(c, p, () => Ink.Stroke(c, p, glow, 7));
            Ink.Stroke(c, p, color.Line, 1.6f);
        }
    }

    // ---- arms and hands

    void Arm(SuitArm arm)
    {
        var width = Heroes.Ribbon.Widths(b.Arm + 1, b.Arm * 0.92f, b.Arm * 0.72f);
        // Rounds the shoulder end like a quarter circle: the factor is 0 at t = 0, about 0.87 at
        // 0.06 and 1 from 0.12 on.
        var r = new Ribbon(Curve.Points(arm.Joints), t => width(t) * (t < 0.12f ? MathF.Sqrt(1 - MathF.Pow(1 - t / 0.12f, 2)) : 1));
        Ink.Part(c, r.Outline, basis, 2.4f, Shade, Light);
        Ink.Inside(c, r.Outline, () => Ink.Fill(c, r.Slice(0, 0.62f, _ => -0.12f, _ => 0.12f), color.Base));
        SKPoint wrist = r.Mid[^1];
        // The cuff follows the sleeve's own middle line from index 24 on, so Mid must hold more
        // points than that.
        var cuff = new Ribbon(r.Mid[24..], Heroes.Ribbon.Widths(b.Arm * 1.12f, b.Arm * 0.92f, b.Arm * 0.98f));
        // Before the cuff, which then covers the root of the hand.
        Hand(arm, wrist);
        Ink.Part(c, cuff.Outline, color, 2.5f, Shade, Light);
        Ink.Inside(c, cuff.Outline, () => Ink.Fill(c, cuff.Slice(0, 0.14f, _ => -1, _ => 1), glow));
        SKPoint mid = cuff.Point(0.55f, 0), dir = cuff.Mid[^1] - cuff.Mid[0];
        // The stone is painted upright, hence the 90 degrees: for a cuff that runs straight to the
        // right Atan2 gives 0, and the stone is laid on its side along the arm.
        Ink.At(c, mid.X, mid.Y, () => Ink.Part(c, Curve.Poly(0, -15, 9, 0, 0, 15, -9, 0), stone, 1.8f, new(-3, -3)), 1, 1, MathF.Atan2(dir.Y, dir.X) * 180 / MathF.PI + 90);
    }

    void Hand(SuitArm arm, SKPoint at) => Ink.At(c, at.X, at.Y, () =>
    {
        Tone glove = panel;
        if (arm.Hand == HandKind.Fist) { Fist(glove); return; }
        // The tip starts to round at about t = 0.86, where the root falls below 1. The 1.001 keeps
        // it above zero at t = 1, leaving a tip of about 0.07 w.
        void Finger(string line, float w) => Ink.Part(c, new Ribbon(Curve.Points(line), t => w * MathF.Min(1, MathF.Sqrt((1.001f - t) * 7)) * (1 - 0.2f * t)).Outline, glove, 2, new(-2.5f, 0));
        Finger("14,-32 24,-50 30,-68", 6.2f);
        Finger("6,-36 11,-60 13,-80", 6.8f);
        Finger("-3,-37 -4,-62 -5,-84", 6.9f);
        Finger("-12,-33 -18,-54 -23,-73", 6.4f);
        // The palm follows the four fingers to cover their roots; the thumb comes later and lies
        // on top.
        Ink.Part(c, Curve.Closed("-14,4 -20,-18 -17,-38 0,-43 17,-37 20,-18 13,4"), glove, 2.2f, new(-5, -2));
        Finger("17,-10 32,-22 40,-38", 7f);
        // Plain glove colour over the palm hides the line where the thumb joins it.
        Ink.Fill(c, Curve.Closed("-13,-2 -17,-18 -15,-34 0,-39 15,-33 16,-14 10,-2"), glove.Base);
        Ink.Fill(c, Heroes.Ribbon.Stroke("10,-30 2,-18 4,-2", 2.6f, 0.4f), Ink.Alpha(glove.Line, 0.6f));
    }, 1, 1, arm.Angle);

    void Fist(Tone glove)
    {
        Ink.Part(c, Curve.Closed("-17,4 -24,-14 -24,-36 -12,-48 12,-48 24,-36 24,-14 17,4"), glove, 2.4f, new(-6, -3));
        // Four fingers, each 12 wide, fill the fist from -24 to 24; the thumb is laid across them
        // afterwards.
        for (int i = 0; i < 4; i++)
            Ink.Part(c, Curve.Closed($"{-24 + i * 12},-44 {-18 + i * 12},-51 {-12 + i * 12},-44 {-12 + i * 12},-24 {-18 + i * 12},-19 {-24 + i * 12},-24"), glove, 1.7f, new(-2.5f, -2));
        Ink.Part(c, Curve.Closed("-25,-16 -14,-24 8,-20 13,-12 6,-6 -14,-6"), glove, 1.9f, new(-3, -3));
    }

    // ---- crystals on shoulders and hair

    void Shoulders()
    {
        float s = b.Shoulder;
        foreach (int m in new[] { -1, 1 })
            Ink.At(c, m * (s - 14), 218, () =>
            {
                // The left cluster is larger than the right: its longest crystal is 104 * 1.12,
                // about 116, against about 89. Widths are not scaled.
                float big = m < 0 ? 1.12f : 0.86f;
                foreach ((float a, float l, float w) in new[] { (74f, 78f, 19f), (46f, 104f, 23f), (16f, 74f, 19f) }) Crystal(a * m, l * big, w);
                // Drawn after the crystals, so that the plate hides where they meet.
                SKPath plate = Curve.Closed($"{m * -34},-14! {m * -6},-26 {m * 26},-12 {m * 38},30! {m * 6},22 {m * -26},16!");
                Ink.Part(c, plate, color, 2.5f, new(-7, -5), Light);
                Ink.Inside(c, plate, () => Ink.Stroke(c, plate, Tone.Of(hero.Outfit.Metal).Base, 6));
                Ink.Stroke(c, plate, color.Line, 1.6f);
            });
    }

    void Crystal(float degrees, float length, float width) => Ink.At(c, 0, 0, () =>
    {
        // The crystal points up from a root near the origin and is turned about that origin, so
        // the caller must first move there. The length goes upward, hence the minus signs.
        SKPath p = Curve.Poly(0, 10, width, -length * 0.42f, 2, -length, -width * 0.8f, -length * 0.30f);
        Ink.Outline(c, p, stone.Line, 2.2f);
        Ink.Fill(c, p, stone.Base, Ink.Vertical(-length, 0, Ink.Mix(glow, SKColors.White, 0.4f), stone.Base));
        Ink.Fill(c, Curve.Poly(0, 10, width, -length * 0.42f, 2, -length, 3, -length * 0.4f), Ink.Alpha(stone.Shade, 0.75f));
        Ink.Fill(c, Curve.Poly(2, -length, -width * 0.5f, -length * 0.38f, -2, -length * 0.36f), Ink.Alpha(SKColors.White, 0.7f));
    }, 1, 1, degrees);

    void Crest() => Ink.At(c, 92, -88, () =>
    {
        // The longest crystal comes last and lies in front; the metal disc then covers the roots
        // of all three.
        foreach ((float a, float l, float w) in new[] { (96f, 44f, 11f), (20f, 46f, 11f), (56f, 78f, 14f) }) Crystal(a, l, w);
        Ink.Part(c, Curve.Oval(0, 0, 15, 15), Tone.Of(hero.Outfit.Metal), 2.2f, new(-4, -4));
        Ink.Fill(c, Curve.Oval(0, 0, 8, 8), stone.Base);
        Ink.Fill(c, Curve.Oval(-2.5f, -3, 3, 3), SKColors.White);
    });
}
