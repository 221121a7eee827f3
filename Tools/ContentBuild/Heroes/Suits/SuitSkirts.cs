using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Skirts, and shorts and wide trousers that are as large as one.</summary>
sealed partial class SuitSkirts(SuitKit kit) : SuitPiece(kit)
{
    float W => Frame.Waist;
    float H => Frame.Hip;

    public override void Add()
    {
        switch (Suit.Below)
        {
            case SuitBelow.Flames: Flames(); break;
            case SuitBelow.Gown: Gown(); break;
            case SuitBelow.Hakama: Hakama(); break;
            case SuitBelow.Leaves:
                Seat(Trouser);
                Leaves();
                break;
            case SuitBelow.Petals: Petals(); break;
            case SuitBelow.Nightgown: Nightgown(); break;
            case SuitBelow.Tutu: Tutu(); break;
            case SuitBelow.Curtain: Curtain(); break;
            case SuitBelow.Baggy or SuitBelow.Sailcloth or SuitBelow.RidingCoat or SuitBelow.Joggers or SuitBelow.Bolt: Seat(Trouser); break;
            // it lies in the shade, as the legs below it do
            case SuitBelow.Apron or SuitBelow.LabCoat: Seat(Shades.Of(Trouser.Base.Mix(Trouser.Line, .35f))); break;
            // a waistcoat ends over it
            case SuitBelow.Swallowtails: Seat(Trouser, 426); break;
        }
    }

    /// <summary>Padded shorts, and tongues of flame on one hip.</summary>
    void Flames()
    {
        Shorts(Colour, 600);
        foreach (var (i, x, end, wide) in new[] { (0, -H - 86f, 800f, 60f), (1, -H - 40, 880, 58), (2, -H * .45f, 760, 50), (3, 4, 640, 36) })
            Hang("flame" + i, 46 + i * .2f, "hips", new(x * .5f, 400), new(x, end), c =>
            {
                var foot = x * .42f;
                using var tongue = Curve.Closed($@"{foot - 30},392! {foot + 32},396! {x + wide * .9f},{end - 170} {x + wide * .2f},{end - 80} {x},{end}!
                    {x - wide * .6f},{end - 120} {x - wide * .35f},{end - 230}");
                Sew(c, tongue, Colour, Metal.Light, 3.4f, () =>
                {
                    c.Down(tongue, 420, end, Colour.Base, Colour.Base, Tone.Orange, Tone.Yellow);
                    c.Stroke($"{foot + 26},396 {x + wide * .66f},{end - 176} {x + 2},{end}", wide * .7f,
                        Colour.Base.Mix(Colour.Shade, .6f).Thin(.6f), .5f, .1f);
                    c.Stroke($"{foot - 14},410 {x - wide * .1f},{end - 210} {x - wide * .22f},{end - 110}", 9, Tone.Yellow.Thin(.45f), .6f);
                });
            });
    }

    void Shorts(Shades tone, float end)
    {
        var legs = new Legs(Puppet, Frame);
        foreach (var (side, name) in Frame.Sides)
            legs.Fill(Puppet.Part("shorts" + name, 45 - side * .2f, legs.Thigh(name), c =>
            {
                var leg = legs.Loose(side, 8);
                var to = (end - 478) / (Frame.Ankle - 478);
                Legs.Cloth(c, leg, side, tone, 0, to, shade: () => Pulled(c, leg, side, tone));
                using var hem = Cuff(leg, to - .016f, 9);
                Sew(c, hem, tone == Colour ? Panel : tone);
            }, 40), side, name);
        Seat(tone);
    }

    /// <summary>Satin shines on the thigh, and two folds pull from the hem to the crotch.</summary>
    void Pulled(SKCanvas c, Ribbon leg, int side, Shades tone)
    {
        var (thigh, _) = LegPlanes.Lit(leg, side, Frame.Stance.On(side));
        thigh.Paint(["-92,3! -52,5 -14,10 -30,16 -62,21! -94,21!"], shape => c.Fill(shape, tone.Base.Mix(tone.Light, .5f)));
        thigh.Paint(["112,13! 66,11 -6,5! 56,13 112,18!", "112,20! 70,17 22,12! 60,19 90,23!"], shape => c.Fill(shape, tone.Shade));
    }

    /// <summary>Joins both legs of shorts to the waist. Its lower edge lies behind the legs, between which one sees it as soon as one is raised.</summary>
    /// <param name="top">above it the trunk is seen</param>
    void Seat(Shades tone, float top = 380)
    {
        var legs = new Legs(Puppet, Frame);
        using var seat = Curve.Both($@"0,396 {W + 6},390! {Trunk.Width(424, 4)},424 {H + 3},470 {H + 1},502! {H * .4f},512
            16,{Frame.Crotch + 17} 0,{Frame.Crotch + 16}");
        var edge = Puppet.Part("seatEdge", 42.8f, legs.Seat(), c => c.Below(MathF.Max(410, top), () =>
        {
            c.Line(seat, tone.Line, 6);
            c.Fill(seat, tone.Shade);
        }), 20);
        var cloth = Puppet.Part("seat", 45.4f, legs.Seat(), c => c.Below(top, () => c.Layer(SKBlendMode.SrcOver, () =>
        {
            c.Fill(seat, tone.Base.Mix(tone.Light, .2f), tone.Base);
            c.Inside(seat, () =>
            {
                // the belt keeps the light from it, and the crotch pulls at each hip whose thigh is not raised into the fold
                using var belt = Curve.Closed($"{-W - 20},380! {W + 20},380! {W + 20},414! 0,424 {-W - 20},412!");
                c.Shade(belt, tone);
                foreach (var (side, x, y) in new[] { (1, H * .9f, 440f), (-1, -H * .94f, 452) })
                    if (!Frame.Stance.On(side).IsFlat)
                        c.Stroke($"{side * 9},{Frame.Crotch - 12} {x * .5f},{(y + Frame.Crotch) / 2 + 6} {x},{y}", 6, tone.Shade, .3f, .03f);
                    else
                    {
                        // a thigh that comes forward folds the cloth below the hip, and the right one throws its shadow on the left one
                        using var behind = Curve.Closed($@"0,440! {side * 2},{Frame.Crotch + 20}! {-side * 40},{Frame.Crotch + 20}!
                            {-side * 16},{Frame.Crotch - 22}");
                        if (side > 0) c.Fill(behind, tone.Shade);
                        c.Stroke($"{side * 4},{Frame.Crotch - 26} {x * .42f},{Frame.Crotch - 44} {x * .8f},{y + 14}", 7, tone.Shade, .3f, .03f);
                    }
            });
            c.Trace($"0,410 1,450 0,{Frame.Crotch - 22}", tone.Line.Thin(.7f), 2.2f);
            // the shade of both thighs runs up into it
            c.Wash(SKBlendMode.DstIn, new(0, 474), new SKPoint(0, Frame.Crotch - 18), Tone.White, Tone.White.Fade(0));
        })), 20);
        foreach (var (side, name) in Frame.Sides)
            foreach (var piece in new[] { edge, cloth })
            {
                legs.Fill(piece, side, name);
                legs.Join(piece, side, name);
            }
    }

    /// <summary>A skirt gives way to a hip as far as that stands out, and falls from there without a corner.</summary>
    void OverHips(Piece skirt)
    {
        const float falls = 240;
        var legs = new Legs(Puppet, Frame);
        foreach (var (side, name) in Frame.Sides) legs.Fill(skirt, side, name, falls);
    }

    /// <summary>Water that falls from the waist, parts before the step, and runs out to the side to which the weapon draws it.</summary>
    void Gown()
    {
        Seat(Colour);
        var (low, deep) = (Frame.Low(1086), Colour.Base.Mix(Cloth.Line, .45f));
        // before short legs there is little room to part and to fly
        var (free, up, aside) = Frame.IsSmall ? (.6f, 150, 0f) : (1f, 0, -H * .6f);
        SKColor[] falls = [Colour.Base.Mix(Glow, .5f), Colour.Base.Mix(Glow, .18f), Colour.Base.Mix(Tone.Night, .16f), Colour.Base.Mix(Tone.Night, .62f)];
        Hang("gownBack", 21, "hips", new(0, 400), new(40, low), c => new Drapery($"{-W},400 0,404 {W},400",
            $"{-H - 100 * free},{700 - up} 0,{760 - up} {H + 50 * free},{720 - up}",
            $"{-H - 300 * free},{low - 130 * free} {-H - 120 * free},{low - 40} {H * .4f},{low - 4} {H + 70 * free},{low - 60}", 14, 5, 2, 4)
            .Draw(c, Shades.Of(deep), deep.Mix(Tone.Night, .3f), Lustre.Wool), .7f);
        OverHips(Hang("gown", 46, "hips", new(0, 400), new(aside, low), c =>
        {
            var gown = new Drapery($"{-W - 6},392 0,404 {W + 6},392", $"{-H - 126 * free},{640 - up} {-H * .1f},{740 - up} {H + 170 * free},{680 - up}",
                $@"{-H - 370 * free},{low - 160 * free} {-H - 200 * free},{low - 90 * free} {-H * .9f},{low - 112 * free} {H * .1f},{low - 128 * free}
                    {H * 1.1f},{low - 84 * free} {H + 330 * free},{low - 104 * free}",
                Waving(27), 4, 2.6f, 6, 5, 6.4f, 2.6f, 4.6f) { Hips = .04f };
            gown.Draw(c, Colour, deep, Lustre.Water, falls, Tone.White, .028f, () =>
            {
                // so small they would be stains
                if (Frame.IsSmall) return;
                SurfHem.Draw(c, gown, Colour.Base.Mix(Tone.Night, .3f), Colour.Base.Mix(Glow, .45f), Tone.White);
                // air rises from where the water breaks
                foreach (var (across, down, size) in new[] { (.15f, .7f, 11f), (.2f, .58f, 7), (.52f, .7f, 13), (.58f, .6f, 8), (.76f, .64f, 11),
                    (.9f, .7f, 9) })
                {
                    using var bubble = Geo.Disc(gown.At(across, down).X, gown.At(across, down).Y, size);
                    c.Fill(bubble, Glow.Fade(.4f));
                    c.Crescent(bubble, new(size * .3f, size * .3f), Tone.White);
                }
            });
        }, .6f));
        // the upper layer is as light as foam, and the turn lifts it on one side
        var foam = Shades.Of(Glow.Mix(Colour.Base, .2f));
        OverHips(Hang("gownOver", 46.1f, "hips", new(0, 400), new(H * .6f, 760), c => new Drapery($"{-W - 8},390 0,403 {W + 8},390",
            $"{-H - 50},490 0,600 {H + 56},560",
            $"{-H - 88},{Frame.Low(552)} {-H * .3f},{Frame.Low(680)} {H * .5f},{Frame.Low(800)} {H + 120},{Frame.Low(810)}",
            Waving(20), 4, 2, 5, 2.6f, 4) { Hips = .05f, Sign = Frame.IsSmall ? null : c => Surf(c, Colour.Base) }
            .Draw(c, foam, Colour.Base, Lustre.Silk, [Colour.Base.Mix(Glow, .36f), Colour.Base.Mix(Glow, .7f), foam.Base.Mix(Tone.White, .3f)],
                Tone.White, .045f), .5f));
    }

    /// <summary>A breaking wave, which runs on along a hem.</summary>
    static void Surf(SKCanvas c, SKColor thread) => c.Fill(Ribbon.Stroke($"-23,9 -8,8 2,-9 14,-9 15,2 7,2", 7, .35f, .3f), thread);

    /// <summary>Four long leaves, which leave the knee free.</summary>
    void Leaves()
    {
        foreach (var (i, x, end, wide) in new[] { (0, H + 60f, 640f, 40f), (1, -H - 84, 720, 48), (2, H * .5f, 590, 38), (3, -H * .62f, 610, 44) })
            Hang("leaf" + i, 46 + i * .1f, "hips", new(x * .55f, 400), new(x, end), c =>
            {
                var root = x * .3f;
                using var leaf = Curve.Closed($@"{root - 12},386! {root + 12},386! {(root + x) / 2 + wide},{(400 + end) / 2 - 10} {x},{end}!
                    {(root + x) / 2 - wide},{(400 + end) / 2 + 20}");
                Sew(c, leaf, i % 2 == 0 ? Colour : Colour with { Base = Colour.Base.Mix(Glow, .28f) }, Calm, 3, () =>
                {
                    c.Trace($"{root},390 {(root + x) / 2},{(400 + end) / 2} {x},{end}", Glow, 4);
                    for (var t = .22f; t < .85f; t += .15f)
                        foreach (var s in new[] { -1, 1 })
                        {
                            var (mx, my) = (root + (x - root) * t, 390 + (end - 390) * t);
                            c.Stroke($"{mx},{my} {mx + s * 16},{my + 12} {mx + s * 34},{my + 36}", 3.4f, Colour.Line.Thin(.6f), .1f);
                        }
                });
            }, .6f);
    }

    /// <summary>So wide that one can draw up one's knees in it, and sewn over with stars.</summary>
    void Nightgown() => Hang("nightgown", 46, "hips", new(0, 398), new(0, 700), c =>
    {
        // short legs would be lost below a wide hem that is not near the ground; a large figure's covers the leg that trails behind
        var (longer, wider, behind) = Frame.IsSmall ? (68, 34, 0) : (0, 0, 70);
        var gown = new Drapery($"{-W - 6},392 0,402 {W + 6},392", $"{-H - 50 - wider * .4f - behind},500 0,530 {H - 8 + wider * 2.2f},514",
            $"{-H - 84 - wider - behind},{590 + longer - behind * .45f} {-H * .5f},{642 + longer} {H * .3f},{640 + longer} {H + 74 + wider},{600 + longer}",
            15, 4, 2, 6, 2.4f);
        SKColor[] lilac = Frame.IsSmall
            ? [Colour.Base.Mix(Boots.Base, .3f), Colour.Base.Mix(Tone.White, .3f), Colour.Base.Mix(Tone.White, .55f)]
            : [Boots.Base.Mix(Tone.Dusk, .1f), Colour.Base.Mix(Boots.Base, .4f), Colour.Base.Mix(Tone.White, .35f)];
        gown.Draw(c, Colour, Colour.Base.Mix(Tone.Dusk, .3f), Lustre.Silk, lilac, Tone.White, .08f, () =>
        {
            foreach (var (across, down, size) in new[] { (.12f, .22f, 18f), (.34f, .14f, 17), (.54f, .23f, 21), (.76f, .13f, 17), (.92f, .23f, 16) })
                Stitch(c, gown.At(across, down).X, gown.At(across, down).Y, size);
            if (Frame.IsSmall) Sky();
            else Stripes();
        });
        // short legs leave no room for a cloud in which one sits: it has become the hem
        if (Frame.IsSmall) Fluff(c, [.. new[] { -5, 5, -4, 4, -3, 3, -2, 2, -1, 1, 0 }.Select(i => (i * .2f * (H + 108), 718 - i * i * 2.2f, 36f))]);

        // as one sees it in the film out of which a small figure comes
        void Sky()
        {
            foreach (var (across, down, size) in new[]
                { (.08f, .5f, 24f), (.22f, .72f, 30), (.33f, .46f, 28), (.45f, .7f, 26), (.58f, .5f, 31), (.7f, .72f, 28), (.82f, .47f, 27), (.93f, .68f, 24) })
                Stitch(c, gown.At(across, down).X, gown.At(across, down).Y, size);
        }

        // let in above the hem is the cloth of the nightcap
        void Stripes()
        {
            const int stripes = 15;
            const float upper = .36f;
            for (var i = 0; i < stripes; i++)
            {
                var (from, to) = ((float)i / stripes, (i + 1f) / stripes);
                using var stripe = gown.Piece(upper, 1, _ => from, _ => to);
                c.Fill(stripe, i % 2 == 0 ? Boots.Base : Tone.White);
            }
            foreach (var (high, tone) in new[] { (.034f, Metal.Line), (.022f, Metal.Base) })
                using (var cord = gown.Piece(upper - high, upper + high, _ => 0, _ => 1)) c.Fill(cord, tone);
        }
    }, .4f);

    /// <summary>Two layers that stand out, the upper one shorter.</summary>
    void Tutu()
    {
        foreach (var (i, end, wide, tone) in new[] { (0, 604f, H + 92, Shades.Of(Tone.Hex("FFF4FA"))), (1, 556f, H + 74, Colour) })
            Hang("frill" + i, 46 + i * .1f, "hips", new(0, 398), new(0, end), c => new Drapery($"{-W - 4},392 0,400 {W + 4},392",
                $"{-wide * .72f},{end - 116} 0,{end - 82} {wide * .72f},{end - 116}",
                $"{-wide},{end - 46} {-wide * .5f},{end} {wide * .5f},{end} {wide},{end - 52}", 15, 4, 2, 5, 2.4f, 4)
                { Sign = i == 1 ? Heart : null, SignSize = 1.25f }
                .Draw(c, tone, tone.Shade.Mix(tone.Line, .3f), Lustre.Silk, trim: i == 1 ? Glow : null, border: .07f), .35f);
    }

    static void Heart(SKCanvas c) => c.Move(0, 0, () =>
    {
        using var heart = Prints.Heart;
        c.Fill(heart, Tone.White);
    }, .36f);
}
