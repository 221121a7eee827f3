/*
 * Builds a puppet figure in layers: Build declares the joints, the poses that bend them and the
 * parts, each part naming the joint it follows and a depth, where a higher number lies nearer the
 * viewer. The drawing methods share one coordinate space whose y grows downwards, so pivots in
 * Build and points in the drawings have to be moved together. The jaw carries the lower case, its
 * gash and the loose strap, while the lid hangs on the bust and tilts as Wounds rises. Collapse
 * refers by name to joints that Build and Arm declare.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Enemies;

/// <summary>A wardrobe trunk that has packed its anger: the lid is a jaw, smaller cases are its limbs, and what grew inside has broken out.</summary>
sealed class TrunkFigure(Puppet puppet, SKColor colour) : EnemyFigure(puppet, colour)
{
    static readonly SKColor Leather = Tone.Hex("A2482F"), Dark = Tone.Hex("4A1B30"), Cloth = Tone.Hex("2A1030");

    protected override (float X, float Y, float Size) Mask => (4, -284, 1.3f);
    /// <summary>
    /// This lies in the gap of the mouth, between the lid's lower edge at -196 and the top of the
    /// lower case at -152.
    /// </summary>
    protected override SKPoint Pierced => new(96, -176);
    protected override float Width => 190;

    protected override void Lost(SKCanvas c) => LostThings.Suitcase(c);

    protected override float Sunk => .7f;

    protected override void Collapse()
    {
        // These names must match the joints from Build and Arm. The hands need no entry, since
        // they hang on the arm joints and are carried along.
        Fallen("jaw", RigChannel.Angle, 16);
        Fallen("near", RigChannel.Angle, 40);
        Fallen("far", RigChannel.Angle, -40);
    }

    protected override void Build()
    {
        Arm("far", -1, 12);
        // The quadratic term arches the row: y runs -292, -302, -306, -304, -296. Math.Abs makes
        // the middle one the longest: 106, 118, 130, 118, 106.
        for (var i = 0; i < 5; i++)
            Crystal("spine" + i, 16 + i * .1f, "bust", -120 + i * 34, -292 - i * 13 + i * i * 3, -52 + i * 17, 130 - Math.Abs(i - 2) * 12, 30);
        foreach (var (name, x) in new[] { ("legFar", -62f), ("legNear", 62) })
            Part(name, 18, Feet, new(x, -36), c => Case(c, x, -36, 86, 74, 0, .5f));
        // The hinge sits near the left end of the mouth, so the right end of the jaw travels
        // furthest when it turns.
        Joint("jaw", "center", -116, -190);
        Blow("jaw", RigChannel.Angle, 2, 11);
        Blow("jaw", RigChannel.Y, 2, 6);
        // Each pair is a value of Idle and the angle there. The steps are uneven: only 1 by .2,
        // then 6 at 1, so the jaw drops late in the sway.
        Puppet.Bend("Idle", "jaw", RigChannel.Angle, (-1, 0), (.2f, 1), (1, 6));
        // Bound to the centre and not to the jaw, the cavity stays put while the jaw swings away
        // from it.
        Part("mouth", 24, "center", new(0, -180), Mouth);
        Part("lower", 30, "jaw", new(0, -130), Lower);
        // Sharing joint and pivot with the lower case keeps the tear fixed to the leather. The
        // limit .5 falls between whole counts, so it shows from the first wound.
        Part("gash", 31, "jaw", new(0, -130), Gash, bulge: 0).While(Wounds, .5f, MostWounds + 1);
        // The pivot is the belt's first point in Strap, so it swings from its cut end. It appears
        // from the third wound, as 2.5 lies between two and three.
        Part("strap", 32, "jaw", new(112, -146), Strap, new RigSpring(new(118, Ground - 30), 70, 5, .8f, .9f, 6))
            .While(Wounds, 2.5f, MostWounds + 1);
        // Depth 40 covers the handle at 38, whose ends at y -322 thus vanish behind the lid's top
        // edge at -330.
        Part("upper", 40, "bust", new(0, -250), Upper);
        // beaten often enough, the lid no longer closes
        Puppet.Bend(Wounds, "upper", RigChannel.Angle, (0, 0), (1, 0), (2, -4), (3, -9));
        Part("handle", 38, "bust", new(0, -330), c =>
        {
            FormattableString grip = $"-34,-322 -30,-360 10,-370 50,-360 54,-322";
            c.Trace(grip, Outline, 27);
            c.Trace(grip, Dark, 17);
            c.Trace($"-28,-330 -25,-362 10,-373 46,-364", Leather.Mix(Tone.White, .4f), 5);
        });
        Part("tag", 70, "bust", new(-88, -214), Tag, new RigSpring(new(-100, Ground - 150), 60, 4, .9f, .9f, 7));
        Arm("near", 1, 74);
    }

    /// <summary>A suitcase with its corners, seen from the front.</summary>
    void Case(SKCanvas c, float x, float y, float width, float height, float turn, float size) => c.Move(x, y, () =>
    {
        // Move has put the origin at the case's centre, hence the half widths and heights.
        using var box = Geo.Round(Geo.Box(-width / 2, -height / 2, width, height), 12);
        Solid(c, box, Leather, Dark, () =>
        {
            c.Trace($"{-width / 2},{-height * .08f} {width / 2},{-height * .08f}", Outline.Fade(.7f), 5);
            // Here size thickens only the straps, not the case: .5 gives a width of 10 and .7
            // gives 12.4.
            c.Trace($"{-width * .27f},{-height / 2} {-width * .27f},{height / 2}", Brass.Mix(Dark, .25f), 12 * size + 4);
            c.Trace($"{width * .27f},{-height / 2} {width * .27f},{height / 2}", Brass.Mix(Dark, .25f), 12 * size + 4);
            c.Spot(-width * .2f, -height * .4f, width * .5f, height * .24f, Tone.Hex("FFB88A").Fade(.5f));
        });
        foreach (var (sx, sy) in new[] { (-1, -1), (1, -1), (1, 1), (-1, 1) })
        {
            // Each sign pair picks a corner, and the triangle runs 23 inwards along both edges.
            // For the 86 by 74 leg at (-1, -1) that is (-43, -37), (-20, -37), (-43, -14).
            using var corner = Curve.Poly(sx * width / 2, sy * height / 2, sx * (width / 2 - 23), sy * height / 2, sx * width / 2, sy * (height / 2 - 23));
            c.Rim(corner, Outline, 2.6f);
            c.Fill(corner, Tone.White, Brass, Brass.Mix(Dark, .3f));
        }
    }, turn: turn);

    void Upper(SKCanvas c)
    {
        using var lid = Curve.Closed($"-134,-196! -140,-300 -110,-330! 108,-330! 140,-298 136,-196!");
        Solid(c, lid, Leather.Mix(Tone.White, .12f), Leather.Mix(Dark, .5f), () =>
        {
            c.Spot(-70, -322, 120, 36, Tone.Hex("FFC49A").Fade(.6f));
            foreach (var x in new[] { -96f, 112 })
            {
                c.Trace($"{x},-340 {x},-190", Outline, 27);
                c.Trace($"{x},-340 {x},-190", Tone.Hex("6E2A34"), 19);
                c.Trace($"{x - 6},-340 {x - 6},-190", Tone.Hex("D4795A"), 3.4f);
            }
            // Where it has been.
            c.Move(-58, -238, () =>
            {
                using var sticker = Curve.Oval(0, 0, 24, 19);
                c.Fill(sticker, Tone.Hex("FFE9C4"));
                c.Line(sticker, Tone.Hex("2E8F9C"), 5);
            }, turn: -14);
        });
        // The same two x values place the bands here and in Lower; change them together, or the
        // straps no longer meet across the mouth.
        foreach (var x in new[] { -96f, 112 })
        {
            using var buckle = Geo.Round(Geo.Box(x - 17, -232, 34, 27), 6);
            c.Part(buckle, Shades.Of(Brass), 4, .6f);
        }
        Teeth(c, -196, 1);
    }

    /// <summary>The zip has become teeth.</summary>
    static void Teeth(SKCanvas c, float y, int way)
    {
        for (var i = 0; i < 9; i++)
        {
            // Nine teeth stand 29 apart from -116 to 116; each is 27 wide, which leaves a gap of
            // 2.
            var x = -116 + i * 29f;
            // A positive way points the tooth down from the lid, a negative one up from the jaw.
            // Every third tooth, from the second on, is 40 long instead of 28, and the tips lean
            // alternately right and left.
            using var tooth = Curve.Poly(x - 14, y, x + 13, y, x + (i % 2 == 0 ? 3 : -3), y + way * (i % 3 == 1 ? 40 : 28));
            c.Rim(tooth, Outline, 3.2f);
            c.Fill(tooth, Tone.White, Tone.Hex("FFE6A8"), Brass);
        }
    }

    void Mouth(SKCanvas c)
    {
        // The cavity reaches behind both neighbours, up to -212 under the lid and down to -130
        // under the lower case, so no gap shows at their edges.
        using var mouth = Curve.Closed($"-126,-212! 128,-212! 124,-130! -122,-130!");
        c.Rim(mouth, Outline, Line);
        c.Fill(mouth, Cloth, Stone.Shade, Stone.Base);
        c.Inside(mouth, () =>
        {
            c.Spot(8, -158, 130, 48, Stone.Base, .2f);
            c.Spot(8, -154, 78, 27, Glow, .4f);
            c.Spot(8, -152, 36, 13, Tone.White, .5f);
        });
    }

    void Lower(SKCanvas c)
    {
        // Drawn before the box, so that its top edge at -152 covers the roots at -150.
        Teeth(c, -150, -1);
        using var box = Curve.Closed($"-132,-152! 134,-152! 138,-84 112,-56! -108,-56! -136,-84");
        Solid(c, box, Leather, Dark, () =>
        {
            foreach (var x in new[] { -96f, 112 })
            {
                c.Trace($"{x},-160 {x},-50", Outline, 27);
                c.Trace($"{x},-160 {x},-50", Tone.Hex("6E2A34"), 19);
                c.Trace($"{x - 6},-160 {x - 6},-50", Tone.Hex("D4795A"), 3.4f);
            }
            foreach (var one in new[] { "6,-152 22,-124 8,-104 26,-76", "-44,-152 -52,-122 -36,-100", "62,-152 54,-128 70,-108" })
            {
                // The crack tapers from 7.8 at t = 0 to .8 at t = 1.
                using var crack = new Ribbon(Curve.Points(one), static t => 7 * (1 - t) + .8f).Outline;
                c.Line(crack, Stone.Base, 8);
                c.Fill(crack, Tone.White);
            }
        });
        foreach (var x in new[] { -128f, 130 })
        {
            using var corner = Curve.Poly(x, -56, x - MathF.Sign(x) * 40, -56, x, -96);
            c.Rim(corner, Outline, 3);
            c.Fill(corner, Tone.White, Brass, Brass.Mix(Dark, .35f));
        }
    }

    /// <summary>A blade has torn it open: the leather is bent outwards around a dark hole, on whose edge it still glows.</summary>
    void Gash(SKCanvas c)
    {
        using var hole = Curve.Poly(-84, -58, -52, -88, -56, -98, -26, -108, -30, -122, 0, -128, 2, -144, 34, -146, 92, -166, 68, -134, 76, -122, 48, -110,
            50, -94, 22, -88, 20, -72, -8, -74, -16, -60, -44, -66);
        // The strokes straddle the edge of the hole, and the dark fill further down hides their
        // inner halves. What stays visible is a set of nested bands, so the widest stroke has to
        // come first and the fill after all of them.
        c.Line(hole, Outline, 21);
        foreach (var (x, y, wide, high) in new[] { (-42f, -104f, -22f, -20f), (-14, -128, -18, -22), (62, -108, 26, 14), (36, -84, 22, 20), (6, -68, 12, 20) })
        {
            // The tip is the root plus (wide, high), and the base runs at right angles to that, .8
            // of its length to each side. The first flap has its tip at (-64, -124) and its base
            // from (-26, -121.6) to (-58, -86.4).
            using var flap = Curve.Poly(x - high * .8f, y + wide * .8f, x + wide, y + high, x + high * .8f, y - wide * .8f);
            c.Rim(flap, Outline, Line);
            c.Fill(flap, Tone.Hex("FFCF9C"), Leather);
        }
        c.Line(hole, Tone.Hex("E08A5A"), 14);
        c.Line(hole, Stone.Base, 8);
        c.Line(hole, Glow, 3);
        c.Fill(hole, Cloth.Mix(SKColors.Black, .45f));
        c.Inside(hole, () => c.Spot(4, -100, 44, 16, Stone.Base.Fade(.7f), .2f));
    }

    /// <summary>Cut through, it hangs down to the floor.</summary>
    static void Strap(SKCanvas c)
    {
        FormattableString belt = $"112,-146 124,-104 114,-60 132,-18";
        c.Trace(belt, Outline, 30);
        c.Trace(belt, Tone.Hex("6E2A34"), 21);
        c.Trace($"107,-140 118,-104 108,-60 125,-22", Tone.Hex("D4795A"), 4);
    }

    void Tag(SKCanvas c)
    {
        c.Trace($"-88,-216 -98,-190", Outline, 6);
        using var tag = Curve.Poly(-112, -184, -98, -198, -82, -186, -80, -130, -116, -128);
        Solid(c, tag, Tone.Hex("FFF3D0"), Tone.Hex("E2B878"), line: 3.6f);
        c.Trace($"-106,-164 -88,-166", Dark, 4);
        c.Trace($"-106,-150 -90,-151", Dark, 4);
    }

    void Arm(string name, int side, float depth)
    {
        // The sides are placed separately, not mirrored; only the signs and bends below follow
        // side.
        var (sx, sy, hx, hy) = side > 0 ? (164f, -244f, 196f, -110f) : (-146, -256, -190, -116);
        Joint(name, "bust", sx, sy);
        Joint(name + "Hand", name, hx, hy);
        // The hand hangs on the arm, so its bend adds to the arm's: -7 and 9 leave the near fist
        // turned by just 2.
        Puppet.Bend("Idle", name, RigChannel.Angle, side * -7);
        Puppet.Bend("Idle", name + "Hand", RigChannel.Angle, side * 9);
        Blow(name, RigChannel.Angle, side > 0 ? -118 : 100, side > 0 ? -66 : -28);
        Blow(name + "Hand", RigChannel.Angle, -20, -20);
        Loom(name, 0, side > 0 ? .55f : 0);
        // The belt follows the arm joint but ends on the hand's pivot, so the fist can turn
        // without coming loose from it.
        Part(name + "Strap", depth, name, new(sx, sy), c =>
        {
            // With var this would be a string, formatted at once in the current culture; the
            // explicit type keeps the numbers apart from the text.
            FormattableString belt = $"{sx},{sy} {sx + side * 30},{sy + 66} {hx},{hy}";
            c.Trace(belt, Outline, 42);
            c.Trace(belt, Dark, 32);
            c.Trace(belt, Leather.Mix(Dark, .3f), 20);
            for (var i = 0; i < 4; i++)
            {
                using var hole = Curve.Oval(sx + side * (12 + i * 6), sy + 42 + i * 22, 4.4f, 4.4f);
                c.Fill(hole, Outline);
            }
        });
        Part(name + "Shoulder", depth + .1f, name, new(sx, sy), c => Case(c, sx, sy, 112, 84, side * 17, .7f));
        Part(name + "Fist", depth + .2f, name + "Hand", new(hx, hy), c =>
        {
            // The shards come first, so that the fist covers their roots.
            foreach (var (turn, length) in new[] { (-150f, 84f), (150, 84), (-105, 78), (105, 78), (180, 96) }) Shard(c, hx, hy, turn, length, 26);
            using var fist = Curve.Poly(hx - 54, hy - 22, hx - 22, hy - 56, hx + 30, hy - 54, hx + 58, hy - 14, hx + 44, hy + 40, hx - 8, hy + 56, hx - 50,
                hy + 30);
            c.Rim(fist, Outline, Line * 1.2f);
            c.Fill(fist, Tone.White, Glow, Stone.Base, Stone.Shade);
            // It reuses four corners of the fist and closes through (hx + 8, hy), so the shadow
            // ends flush with the outline.
            using var shade = Curve.Poly(hx + 30, hy - 54, hx + 58, hy - 14, hx + 44, hy + 40, hx - 8, hy + 56, hx + 8, hy);
            c.Fill(shade, Stone.Base.Mix(Stone.Shade, .5f), Stone.Shade.Mix(Outline, .3f));
            using var glint = Curve.Poly(hx - 46, hy - 20, hx - 20, hy - 48, hx + 4, hy - 46, hx - 12, hy - 8);
            c.Fill(glint, Tone.White.Fade(.7f));
        });
    }
}
