/*
 * Builds what hangs below the belt for the suit's Below value: coat tails, skirts and an apron.
 * Add picks the case, and the methods it calls register named pieces through Hang, with a depth, a
 * point at the waist, a point at the far end and a callback that paints. Most callbacks make a
 * Drapery and lay prints and trimmings on it through its Piece and At, so that these follow the
 * shape of the cloth. Left and right pieces share one formula, in which side is -1 or 1 and flips
 * x. W and H fit the widths to the figure.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Tails, aprons and the skirts of coats: what hangs from the waist and is no skirt itself.</summary>
sealed class SuitCoats(SuitKit kit) : SuitPiece(kit)
{
    float W => Frame.Waist;
    float H => Frame.Hip;

    public override void Add()
    {
        // A value without a case adds nothing, and so does Bolt on a small figure, since its guard
        // fails and no default follows. Two cases pair tails at depths near 20 with Skirts at 46,
        // which covers the place where the tails leave the waist.
        switch (Suit.Below)
        {
            case SuitBelow.LabCoat: LabCoat(); break;
            // of the small figure's only its points would be seen, between the legs
            case SuitBelow.Bolt when !Frame.IsSmall: Bolt(); break;
            case SuitBelow.Swallowtails:
                Swallowtails();
                Skirts(Colour);
                break;
            case SuitBelow.Apron: Apron(); break;
            case SuitBelow.RidingCoat: Frock(800, 750, 44, Coat, Tone.Hex("E09A3C")); break;
            case SuitBelow.Sailcloth: Frock(800, 730, 40, Cloth, Colour.Base); break;
            case SuitBelow.Joggers:
                HalfCoat();
                Skirts(Colour);
                break;
            case SuitBelow.Baggy: Skirts(Cloth); break;
        }
    }

    /// <summary>White, with a clear blue inside; the wind takes both tails to one side and leaves the legs free.</summary>
    void LabCoat()
    {
        var (white, deep) = (Panel with { Base = Tone.Hex("F8FBFF"), Shade = Tone.Hex("BCC8EC"), Line = Cloth.Line.Mix(Tone.Dusk, .7f) },
            Shades.Of(Stone.Base.Mix(Cloth.Base, .3f)));
        // The lining is a single cloth across both hips at depth 21, while the two fronts hang at
        // 46 and leave it visible between them.
        Hang("coatBack", 21, "hips", new(0, 400), new(-H, Frame.Low(900)), c =>
        {
            var lining = new Drapery($"{-W},400 {W},400", $"{-H - 90},640 {H * .5f},600",
                $"{-H - 220},{Frame.Low(830)} {-H - 60},{Frame.Low(930)} {-H * .2f},{Frame.Low(830)}", 14, 5, 3);
            // The cloth is held in a variable because its own print needs it again: Draft cuts its
            // lines out of the same Drapery.
            lining.Draw(c, deep, deep.Shade, Lustre.Wool, print: () => Draft(c, lining));
        }, .4f);
        // Here end is the height of the hem, far its outer corner and near its inner one. The left
        // front is longer and reaches further out (H + 300 against H + 150), which makes the wind
        // seem to blow one way.
        foreach (var (side, name, end, far, near) in new[] { (-1, "L", Frame.Low(850), H + 300, H * 1.5f), (1, "R", Frame.Low(790), H + 150, H * 1.12f) })
            Hang("coat" + name, 46, "hips", new(side * W * .7f, 400), new(side * far * .8f, end), c =>
            {
                // Points run from the outer edge to the front edge, so across 0 is outside and 1
                // is the front on both sides. The middle row lies halfway between 420 and the hem:
                // with end at 850 its inner point is at 635 and its outer one at 625.
                var half = new Drapery($"{side * (W + 11)},388 {side * W * .3f},396",
                    $"{side * (H + near) * .72f},{(end + 420) / 2 - 10} {side * H * .66f},{(end + 420) / 2}",
                    $"{side * far},{end + 20} {side * (far + near) * .48f},{end - 4} {side * near},{end - 34}", Waving(14), 5, 2, 3.4f) { Hips = .1f };
                half.Draw(c, white, deep.Base, Lustre.Silk, trim: Colour.Base, border: .016f, print: () => Measured(c, half));
                // the front edge has been turned back by the wind
                using var turned = half.Piece(.03f, 1, v => 1 - .36f * MathF.Sin(v * 2.6f), _ => 1);
                Sew(c, turned, Colour, Metal.Base, 2.4f);
            }, .45f, 18);
    }

    /// <summary>The lines of a sheet on which one draws plans.</summary>
    static void Draft(SKCanvas c, Drapery cloth)
    {
        // Eleven lines run each way, at 1/12 to 11/12, so none falls on an edge of the cloth. They
        // are thin pieces of the cloth and not straight strokes, so they bend with it.
        for (var i = 1; i < 12; i++)
        {
            var at = i / 12f;
            using var down = cloth.Piece(0, 1, _ => at - .004f, _ => at + .004f);
            using var across = cloth.Piece(at, at + .008f, _ => 0, _ => 1);
            foreach (var line in new[] { down, across }) c.Fill(line, Tone.White.Fade(.6f));
        }
    }

    /// <summary>A hem with the marks of a ruler.</summary>
    void Measured(SKCanvas c, Drapery cloth)
    {
        // The band must be filled before the marks, which start at its upper edge, .87, and end
        // short of its lower one.
        using (var band = cloth.Piece(.87f, .955f, _ => 0, _ => 1)) c.Fill(band, Tape.Base);
        for (var i = 1; i < 40; i++)
        {
            var at = i / 40f;
            // Every fifth mark is a long one, down to .925 where the others stop at .9. So i = 5,
            // at .125 of the width, is long, and i = 6, at .15, is short.
            using var mark = cloth.Piece(.87f, i % 5 == 0 ? .925f : .9f, _ => at - .003f, _ => at + .003f);
            c.Fill(mark, Cloth.Line);
        }
    }

    /// <summary>One tail, cut like lightning.</summary>
    void Bolt() => Hang("bolt", 46, "hips", new(-W * .8f, 400), new(-H - 40, 900), c => c.Move(0, 400, () =>
    {
        // In the outline a is where the outer edge cuts in and b is about where its points stick
        // out. Heights count from the waist, as Move shifts them by 400: the tip at 500 lands on
        // 900, the height given to Hang.
        var (a, b) = (H + 18, H + 84);
        using var tail = Curve.Closed($@"20,-8! {W + 12},-10! {a},116 {b + 10},220! {a + 6},234 {a + 8},286 {b + 26},366! {a + 4},372 {a + 6},428 {a + 34},500!
            {H * .62f},402 {H * .42f},340! {H * .6f},312 {H * .4f},240 16,184! 40,160 34,72");
        // behind each of its points one of the gold lining flashes out
        using (var lining = tail.Moved(22, 30)) c.Below(90, () => Sew(c, lining, Shades.Of(Suit.Panel), Metal.Light, 2.4f));
        // The shape is drawn on the right and mirror turns it over, which is why the points given
        // to Hang are negative.
        c.Throw(tail, 3, 7);
        // lighter than the leg before which it hangs
        var light = Colour with { Base = Colour.Base.Mix(Tone.White, .12f) };
        Sew(c, tail, light, Glow, 2.4f, () =>
        {
            Fold(c, $"{W},-4 {H},178 {H + 24},500", light, 40);
            Fold(c, $"{W * .5f},-4 {H * .6f},142 {H * .5f},312", light, 22);
        });
    }, mirror: true), .8f);

    /// <summary>The two long points of a conductor's coat, which follow the music.</summary>
    void Swallowtails()
    {
        foreach (var (side, name, end, far) in new[] { (-1, "L", Frame.Low(990), H + 220), (1, "R", Frame.Low(880), H + 260) })
        {
            // The depths come out as 20.1 on the left and 19.9 on the right, so the two tails do
            // not tie where they cross.
            Hang("tail" + name, 20 - side * .1f, "hips", new(side * W * .5f, 400), new(side * far, end), c =>
            {
                // between the outside and the legs one looks into the coat, down to the same hem
                var gold = Shades.Of(Tone.Hex("FFC65C"));
                // Lining and tail are painted in one callback, so they swing as one piece. The
                // lining comes first and ends higher and nearer the legs, at far - 70 and end - 50
                // on its outer corner.
                var lining = new Drapery($"{side * W},396 {side * 20},396", $"{side * (H + 40)},590 {side * H * .3f},620",
                    $"{side * (far - 70)},{end - 50} {side * (H + 60)},{end - 120} {side * H * .36f},{end - 190}", Waving(8), 4, 3, 3);
                lining.Draw(c, gold, gold.Shade, Lustre.Silk, trim: Metal.Base, border: .026f,
                    print: () => PaneWeave.Draw(c, lining, 7, 12, .1f, Tone.Hex("E8963A"), Tone.Hex("FFE6A4"), Tone.Hex("FFCE6C"), Tone.Hex("FFB84A")));
                var tail = new Drapery($"{side * (W + 14)},388 {side * W * .4f},396", $"{side * (H + 160)},590 {side * H * .74f},600",
                    $"{side * far},{end} {side * (far - 50)},{end - 34} {side * (H + 116)},{end - 110}", Waving(10), 4, 2.4f, 3.4f, 3);
                tail.Draw(c, Colour, Metal.Light, Lustre.Silk, trim: Metal.Base, border: .022f, print: () =>
                {
                    // The key pattern fills .82 to .94 of the length. The notes are placed at .6
                    // to .76, above it, so a change to either has to leave room for the other.
                    KeyHem.Draw(c, tail, 15, .82f, .94f, Cloth.Line, Metal.Base);
                    foreach (var (across, down, size) in new[] { (.28f, .73f, 50f), (.68f, .76f, 44), (.48f, .6f, 38) })
                        StaveBand.Note(c, tail.At(across, down), size, Cloth.Line);
                });
            }, .9f);
        }
    }

    /// <summary>The jacket goes on below the belt: it parts in front and covers both hips.</summary>
    void Skirts(Shades tone)
    {
        // The inner edges start 8 from the middle on each side, a gap of 16 at the belt, and draw
        // apart to H * .26 on each side at 462.
        foreach (var (side, name) in Frame.Sides)
            Hang("hip" + name, 46, "hips", new(side * W * .6f, 396), new(side * (H + 10), 540), c => Sew(c,
                $@"{side * 8},398! {side * (W + 12)},388! {side * (H + 8)},440 {side * (H + 17)},500 {side * (H + 16)},548! {side * H * .6f},520
                    {side * H * .26f},462", tone, Metal.Light, 3.6f,
                () => Fold(c, $"{side * W},396 {side * H * .9f},450 {side * H * .84f},530", tone, 16)), .3f);
    }

    /// <summary>A workshop apron of heavy hide, longer on one side, with one pocket.</summary>
    void Apron() => Hang("apron", 46, "hips", new(0, 396), new(-H, 740), c =>
    {
        var cloth = new Drapery($"{-W - 8},390 0,400 {W + 8},390", $"{-H - 26},580 0,610 {H + 52},566",
            $"{-H - 24},{Frame.Low(672)} {H * .2f},{Frame.Low(790)} {H + 58},{Frame.Low(724)}", 12, 4, 2.4f, 3.4f, 2.6f) { Late = .6f };
        cloth.Draw(c, Colour, Colour.Base.Mix(Tone.Ink, .45f), Lustre.Silk, trim: Metal.Base, border: .02f,
            print: () => StrewnCloth.Draw(c, cloth, 19, -.16f, 1.3f, i =>
            {
                // Size goes by threes and tone by twos, so the mixture repeats after six cogs: 0
                // is large with Lit(19), 3 is large with Lit(9), and 1 is small with Lit(9).
                using var cog = Cogs.Pierced(i % 3 == 0 ? 30 : 21, 8, i % 3 == 0 ? 11 : 8);
                c.Line(cog, Colour.Line.Thin(.6f), 2.4f);
                c.Fill(cog, Colour.Lit(i % 2 == 0 ? 19 : 9));
            }, .6f));
        Hem(c, cloth);
        // a short apron has room for the pocket alone
        if (!Frame.IsSmall) Sign(c);
        // Both tools must be drawn before the pocket. They reach from about 470 to 540, and the
        // pocket, which begins at 512, hides their lower ends, so they seem to stick in it.
        foreach (var (x, turn) in new[] { (-40f, -8f), (-14, 6) })
            c.Move(x, 520, () => Forge(c, $"-5,20! 5,20! 5,-26! 12,-34 12,-50! 5,-44! -5,-44! -12,-50! -12,-34 -5,-26!"), turn: turn);
        Sew(c, $"{-74},512! 30,512! 26,590 {-22},600 {-70},590", Colour with { Base = Colour.Base.Mix(Tone.Night, .18f) }, Calm, 2.6f);
    }, .35f);

    /// <summary>Hide, sewn on where sparks fly.</summary>
    void Hem(SKCanvas c, Drapery cloth)
    {
        const float from = .6f;
        using var hide = cloth.Piece(from, 1, _ => 0, _ => 1);
        using var whole = cloth.Whole;
        // The clip to the whole apron keeps these wide lines from spilling over its sides. The
        // dark one goes first and, being 4 wider, shows 2 on either side of the metal.
        c.Inside(whole, () =>
        {
            c.Line(hide, Boots.Line, 13);
            c.Line(hide, Metal.Base, 9);
        });
        c.Inside(hide, () =>
        {
            // The entire apron is painted again in the tones of the boots, but only the part
            // inside the hide is seen. In this way the folds run on unbroken from cloth to hide.
            cloth.Draw(c, Boots, Boots.Shade, Lustre.Silk, trim: Metal.Base, border: .02f);
            // The seam's outline goes beyond the cloth at both sides and below, where the clip
            // cuts it off. Only its upper edge, at .645, is left as a row of stitches.
            using var seam = cloth.Piece(from + .045f, 1.2f, _ => -.2f, _ => 1.2f);
            c.Sew(seam, Boots.Light.Mix(Tone.White, .35f), 2.4f, 8, 5);
        });
    }

    /// <summary>A cog of brass, sewn on above the hem.</summary>
    void Sign(SKCanvas c)
    {
        using var cog = Cogs.Pierced(46, 8, 17);
        c.Move(24, 676, () => Sew(c, cog, Metal, Calm, 2), turn: 8);
    }

    /// <summary>The skirts of a coat, open in front.</summary>
    /// <param name="flare">how far they stand off the hips</param>
    void Frock(float left, float right, float flare, Shades tone, SKColor lining)
    {
        // The hem heights are used as they are passed, without Frame.Low.
        foreach (var (side, name, end) in new[] { (-1, "L", left), (1, "R", right) })
            Hang("frock" + name, 46, "hips", new(side * W * .7f, 400), new(side * H, end), c =>
            {
                // The flare grows on the way down: at a flare of 44 the outer edge stands 52 off
                // the hip halfway and about 87 at the hem.
                var skirt = new Drapery($"{side * (W + 12)},386 {side * W * .12f},398",
                    $"{side * (H + flare + 8)},{(end + 396) / 2} {side * H * .5f},{(end + 406) / 2}",
                    $"{side * (H + flare * 1.7f + 12)},{end - 34} {side * H * .96f},{end} {side * H * .62f},{end - 16}", 10, 4, 2.2f, 3.4f)
                    { Turned = end > 700 };
                // The border is a share of the length, so dividing by the length holds it near 8
                // units: about .020 for a hem at 800 and .024 for one at 730. Both coats share
                // this method, and only the riding coat has panes printed on it.
                skirt.Draw(c, tone, lining, Lustre.Velvet, trim: Metal.Base, border: 8 / (end - 390),
                    print: Suit.Below == SuitBelow.RidingCoat ? () => Panes(c, skirt, 3, 4, .26f) : null);
            }, .4f, 17);
    }

    /// <summary>Half a coat: two pointed tails that fly behind each step.</summary>
    void HalfCoat()
    {
        Tail("tailL", 20, new(-H - 390, Frame.Low(800)), new(-H - 130, Frame.Low(800)));
        Tail("tailLNear", 20.1f, new(-H - 210, Frame.Low(960)), new(-H * .5f, Frame.Low(760)));

        // Both tails leave the waist at the same place. The middle row is the midpoint between the
        // top corners and tip and inner, so moving those two points reshapes the whole tail.
        void Tail(string name, float depth, SKPoint tip, SKPoint inner) => Hang(name, depth, "hips", new(-W * .7f, 400), tip, c =>
        {
            var (left, right) = (-W - 12, -W * .1f);
            new Drapery($"{left},388 {right},398", $"{(left + tip.X) / 2},{(388 + tip.Y) / 2} {(right + inner.X) / 2},{(398 + inner.Y) / 2}",
                $"{tip.X},{tip.Y} {inner.X},{inner.Y}", 10, 4, 2.4f, 3.6f) { Sign = Frame.IsSmall ? null : Sun, SignSize = 1.6f, Sags = 0 }
                .Draw(c, Colour, Colour.Base.Mix(Cloth.Base, .6f), Lustre.Velvet, [Colour.Base, Colour.Base, Colour.Base.Mix(Tone.Red, .3f)], Panel.Base,
                    .024f);
        }, .9f);
    }

    /// <summary>
    /// Drawn round 0,0, because the Drapery that receives it as its Sign decides where it goes.
    /// </summary>
    void Sun(SKCanvas c)
    {
        using var sun = Geo.Star(0, 0, 16, 8, .52f);
        c.Line(sun, Colour.Line.Mix(Colour.Base, .3f), 3);
        c.Fill(sun, Tone.Hex("FFF0A8"));
        using var core = Geo.Disc(0, 0, 5);
        c.Fill(core, Colour.Shade);
    }
}
