/*
 * Builds one enemy on a puppet: its joints, the parameters that move them, and the painted parts
 * that hang on them. Add is the way in. It lays the shared footing, then the joints for head and
 * limbs, then lets the method for the kind hang its parts, and last adds what a large one has
 * more. Parts reach the puppet through Part or Mask, which shift the drawing so that y is 0 at the
 * ground and negative above it. Joints must exist before parts name them, and a part with a
 * greater depth lies further in front.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// The numbers run on from the first, so Bird is 2002, Golem 2003 and Ball 2004; a kind put in
/// between would shift those behind it.
/// </summary>
enum EnemyKind { Wisp = 2001, Bird, Golem, Ball }

/// <summary>
/// A silence that has grown hard: a body of shadow, a white cracked mask, crystals in the colour of the feeling.
/// It looks to the right as the heroes do, and the mirrored motions turn it towards them.
/// </summary>
/// <param name="isLarge">one that has grown for years: a second crown floats over it, and it has begun to break open</param>
sealed class EnemyFigure(Puppet puppet, EnemyKind kind, SKColor colour, bool isLarge = false)
{
    const float Line = 3.8f, Ground = Footing.Ground;

    /// <summary>
    /// The index is the face number that Face draws and Of returns, so the order here and the cases
    /// there must change together.
    /// </summary>
    static readonly string[] _faces = ["normal", "shout", "pain", "laugh"];

    /// <summary>
    /// The stone takes the enemy's own colour, while the shadow's depends on the kind alone; Ball
    /// gets the last one.
    /// </summary>
    readonly Shades _stone = Shades.Of(colour), _shadow = Shades.Of(Tone.Hex(kind switch
    {
        EnemyKind.Wisp => "4A3A72",
        EnemyKind.Bird => "39377C",
        EnemyKind.Golem => "54305E",
        _ => "2E4A5E",
    }));
    readonly SKColor _glow = colour.Mix(Tone.White, .45f);

    /// <summary>How much of its colour glows through the dark; yellow would make mud of it.</summary>
    float Warmth => kind == EnemyKind.Wisp ? .4f : 1;

    public void Add()
    {
        // Must come first, as it makes the "ground" and "center" nodes and the Breath parameter
        // used below. The centre lies 60 above the ground, at 380.
        Footing.Add(puppet, Ground - 60, kind == EnemyKind.Bird ? 90 : 140);
        puppet.Parameter("Reach", -1, 1);
        puppet.Parameter("Idle", -1, 1);
        // Idle drives the wingbeat of the bird but only a slow drift in the others, so the bird
        // has a sway value of its own.
        puppet.Sway("Idle", 1, kind == EnemyKind.Bird ? .55f : 1.7f);
        // The node sits at ground level, so breathing stretches the figure upwards by up to .018
        // and leaves the soles where they are.
        puppet.Bend("Breath", "ground", RigChannel.ScaleY, .018f);
        puppet.Node("head", "center", 0, Ground - 130);
        // Either way the nodes "near" and "far" come into being, on which the kinds hang their
        // limbs. The Ball's paws move only .3 as far: a full blow takes the near one 13.2 forward
        // instead of 44.
        if (kind == EnemyKind.Bird) Wings();
        else Paws(kind == EnemyKind.Ball ? .3f : 1);
        switch (kind)
        {
            case EnemyKind.Wisp: Wisp(); break;
            case EnemyKind.Bird: Bird(); break;
            case EnemyKind.Golem: Golem(); break;
            default: Ball(); break;
        }
        if (isLarge) Grown();
    }

    void Grown()
    {
        // x and top place the middle of the crown, and the crack follows the left of the body;
        // these are tied to the outline that each kind draws, so a changed body needs new values
        // here.
        var (x, top, crack) = kind switch
        {
            EnemyKind.Wisp => (6f, -300f, "-74,-40! -56,-84! -74,-112! -44,-150! -58,-186!"),
            EnemyKind.Bird => (6, -318, "-70,-96! -44,-112! -52,-140! -22,-150!"),
            EnemyKind.Golem => (4, -290, "-78,-76! -50,-98! -68,-136! -36,-164! -48,-206!"),
            _ => (0, -250, "-84,-50! -58,-74! -76,-108! -46,-136! -58,-170!"),
        };
        Part("crack", 46, "center", c =>
        {
            using var line = Curve.Open($"{crack}");
            // Painted from the widest and faintest to the thin white core, so each line leaves a
            // rim of the one before it as a glow.
            foreach (var (width, tone) in new[] { (34f, _stone.Base.Fade(.28f)), (20, _stone.Base.Fade(.5f)), (10, _glow), (4.5f, Tone.White) })
                c.Line(line, tone, width);
        });
        // The spring's point lies 90 above the joint. The halo and the crystals hang on this node,
        // so they float and swing together.
        puppet.Node("crown", "center", x, Ground + top, new RigSpring(new(x, Ground + top - 90), 60, 7, .7f, .8f, 3));
        puppet.Bend("Idle", "crown", RigChannel.Y, -7);
        Part("halo", 8, "crown", c => c.Spot(x, top - 14, 150, 62, _stone.Base.Fade(.5f), .2f));
        // Even places hold the long crystals: 84 in the middle, 68 at two steps out, while odd
        // ones are 56. The outermost stand 54 lower than the middle and lean by 39 degrees.
        for (var i = -3; i <= 3; i++)
            Crystal("crown" + i, 66 - Math.Abs(i) * .1f, "crown", x + i * 38, top - 18 + i * i * 6, i * 13, i % 2 == 0 ? 84 - Math.Abs(i) * 8 : 56, 15);
    }

    void Paws(float reach)
    {
        foreach (var (name, side) in new[] { ("near", 1), ("far", -1) })
        {
            puppet.Node(name, "center", side * 70, Ground - 110);
            // Reach has three poses: -1 draws back with the paws raised and apart, 0 rests, and 1
            // strikes. Only the near paw goes forward in the blow; the far one slips back by 10.
            puppet.Bend("Reach", name, RigChannel.X, (-1, side * 12 * reach), (0, 0), (1, (side > 0 ? 44 : -10) * reach));
            puppet.Bend("Reach", name, RigChannel.Y, (-1, -60 * reach), (0, 0), (1, -14 * reach));
            puppet.Bend("Reach", name, RigChannel.Angle, (-1, side * -40 * reach), (0, 0), (1, -24 * reach));
            // The side gives the sign, so one paw sinks while the other rises.
            puppet.Bend("Idle", name, RigChannel.Y, side * 6 * reach);
        }
    }

    /// <summary>They beat all the time and keep the bird just above the ground.</summary>
    void Wings()
    {
        foreach (var (name, beat) in new[] { ("near", 15), ("far", 11) })
        {
            puppet.Node(name, "center", -54, Ground - 156);
            // The wings rest at 10 rather than 0; the beat below comes on top of this pose.
            puppet.Bend("Reach", name, RigChannel.Angle, (-1, 58), (0, 10), (1, -26));
            puppet.Bend("Idle", name, RigChannel.Angle, beat);
        }
        // Both ends are negative, so the bird hovers 20 to 30 above its resting height. The shadow
        // hangs on "ground" and stays below.
        puppet.Bend("Idle", "center", RigChannel.Y, (-1, -30), (1, -20));
    }

    /// <summary>Draws with the ground at 0 and x towards the heroes.</summary>
    void Part(string name, float depth, string node, Action<SKCanvas> draw, RigSpring? spring = null, SKPoint pivot = default)
    {
        // A spring needs a joint of its own, named after the part. Later parts can then hang on
        // that name, as the Wisp's upper horns do on "body"; without a spring there is no such
        // node.
        if (spring != null)
        {
            // The pivot is measured from the ground and shifted here, but the spring's point must
            // already be in the puppet's own coordinates.
            puppet.Node(name, node, pivot.X, Ground + pivot.Y, spring);
            node = name;
        }
        puppet.Part(name, depth, puppet.On(node), c => c.Move(0, Ground, () => draw(c)));
    }

    void Crystal(string name, float depth, string node, float x, float y, float turn, float length, float width)
    {
        // Finds the tip, where the spring pulls. Turn 0 points straight up and positive turns lean
        // right: a crystal at -54,-214 with turn -34 and length 92 has its tip near -105,-290.
        var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
        Part(name, depth, node, c => c.Move(x, y, () =>
        {
            // The foot reaches 14 below the joint, so the crystal turns about a point inside
            // itself and not about its lower edge.
            using var shape = Curve.Poly(-width * .5f, 14, -width, -length * .45f, -width * .1f, -length, width * .9f, -length * .55f, width * .6f, 14);
            c.Rim(shape, _stone.Line, Line);
            c.Fill(shape, Tone.White, _glow, _stone.Base, _stone.Shade);
            using var shade = Curve.Poly(-width * .1f, -length, width * .9f, -length * .55f, width * .6f, 14, width * .1f, 14, width * .1f, -length * .5f);
            c.Fill(shade, _stone.Base.Mix(_stone.Shade, .6f).Thin(.85f), _stone.Shade.Mix(_stone.Line, .35f).Thin(.95f));
            using var edge = Curve.Poly(width * .1f, -length * .5f, width * .16f, -length * .5f, width * .9f, -length * .55f, width * .84f, -length * .6f);
            c.Fill(edge, Tone.White.Fade(.75f));
            using var glint = Curve.Poly(-width * .1f, -length * .94f, -width * .02f, -length * .52f, -width * .5f, -length * .30f, -width * .76f,
                -length * .46f);
            c.Fill(glint, Tone.White.Fade(.6f));
        }, turn: turn), new RigSpring(new(x + sin * length, Ground + y - cos * length), 140, 9, .5f, 0, 1f), new(x, y));
    }

    void Shadow(string name, float depth, string node, FormattableString shape, RigSpring? spring = null, SKPoint pivot = default) =>
        Part(name, depth, node, c =>
    {
        using var path = Curve.Closed(shape);
        // The lights and streaks inside are placed by the bounds, so the same painting fits a
        // small hand and a whole body.
        var box = path.Bounds;
        c.Rim(path, _shadow.Line.Mix(Tone.Ink, .4f), Line * 1.1f);
        c.Fill(path, _shadow.Base.Mix(_stone.Base, Warmth * .4f), _shadow.Base, _shadow.Base.Mix(Tone.Ink, .6f));
        c.Inside(path, () =>
        {
            // An ember that never went out.
            c.Spot(box.MidX - box.Width * .12f, box.Bottom - box.Height * .14f, box.Width * .46f, box.Height * .36f, _stone.Base.Fade(Warmth * .55f), .05f);
            // The streaks start at .16, .39, .62 and .85 of the width.
            for (var i = 0; i < 4; i++)
            {
                var at = box.Left + box.Width * (.16f + i * .23f);
                c.Stroke($"{at},{box.Top + box.Height * .3f} {at + box.Width * .05f},{box.MidY} {at - box.Width * .02f},{box.Bottom + 6}", box.Width * .07f,
                    Tone.Ink.Fade(.2f), .8f);
            }
        });
        // Opposite offsets darken one side and light the other. On each side the broad faint
        // crescent comes before the narrow strong one, which would otherwise be dulled.
        c.Crescent(path, new(-20, -14), Tone.Ink.Fade(.3f));
        c.Crescent(path, new(-9, -6), Tone.Ink.Fade(.4f));
        c.Crescent(path, new(15, 10), _stone.Base.Fade(Warmth * .34f));
        c.Crescent(path, new(5, 4), _glow.Fade(.85f));
    }, spring, pivot);

    /// <summary>A bright mask with burning eyes; one for each face.</summary>
    void Mask(float x, float y, float size)
    {
        for (var i = 0; i < _faces.Length; i++)
        {
            // The loop has a single i that goes on changing, so each drawing needs its own copy to
            // keep its face.
            var face = i;
            // The mirror flips x: what Face draws a little to the left of the middle ends up to
            // the right, where the enemy looks.
            var mask = puppet.Part("mask" + _faces[i], 60, puppet.On("head"), c => c.Move(x, Ground + y, () => Face(c, face), size, mirror: true));
            // Several names can share a drawing, such as "shout" and "angry". The first one found
            // belongs to the mask itself, below, and the rest show it again under their own index.
            foreach (var name in SmallHead.Faces.Where(f => Of(f) == face).Skip(1))
                puppet.Again(mask, $"mask{name}", 60).In("Face", Array.IndexOf(SmallHead.Faces, name));
            // SmallHead.Faces must hold at least one name for each drawing, as FindIndex gives -1
            // when nothing matches.
            mask.In("Face", Array.FindIndex(SmallHead.Faces, f => Of(f) == face));
        }
        // Lies just over the mask and hides its open eyes. Face moves in whole steps, so up to 1.5
        // means the first two entries of SmallHead.Faces; Eyes must have fallen to .4 or less.
        puppet.Part("blink", 61, puppet.On("head"), c => c.Move(x, Ground + y, () => Face(c, 0, true), size, mirror: true)).While("Face", -1, 1.5f)
            .While("Eyes", -1, .4f);

        static int Of(string face) => face switch
        {
            "shout" or "angry" => 1,
            "pain" or "sad" => 2,
            "laugh" => 3,
            _ => 0,
        };
    }

    void Face(SKCanvas c, int face, bool isBlinking = false)
    {
        using var mask = Curve.Closed($"-64,-30! -30,-52 26,-50 58,-26! 50,18 8,58! -38,26");
        // The same outline, moved and painted first, shows at the edge as the thickness of the
        // mask.
        using (var back = mask.Moved(-5, 6)) c.Part(back, Shades.Of(_stone.Base.Mix(Tone.Night, .45f)), Line, 0);
        c.Part(mask, Shades.Of(Tone.Hex("F2EEFF")), Line * .8f);
        c.Inside(mask, () =>
        {
            using var cheek = Curve.Closed($"-64,-30! -44,-34! -40,6! -16,30! 8,58! -38,26!");
            c.Fill(cheek, Tone.Hex("B9AEE6").Fade(.75f));
            using var brow = Curve.Closed($"-64,-30! -30,-52 26,-50 58,-26! 26,-34 -24,-36!");
            c.Fill(brow, Tone.White.Fade(.8f));
            foreach (var side in new[] { -1, 1 })
            {
                // Only the faces with burning eyes cast this light; the blink is drawn as face 0
                // and keeps it.
                if (face == 0 || face == 1) c.Spot(-8 + side * 26, -4, 27, 23, _stone.Base.Fade(.5f), .2f);
                c.Stroke($"{-8 + side * 27},6 {-8 + side * 28},20 {-8 + side * 25},36", 5, Tone.Dusk.Fade(.4f), .25f);
            }
        });
        using var crack = Curve.Poly(20, -50, 34, -48, 16, -22, 26, -14, 6, 10, 12, -16, 4, -24);
        c.Fill(crack, _stone.Line.Thin(.75f));
        foreach (var side in new[] { -1, 1 })
        {
            var x = -8 + side * 26;
            if (face == 2 || isBlinking)
            {
                // A blink slants both lids down towards the middle, like the open eyes. Pain bends
                // each into an angle whose point faces the other eye.
                using var squeezed = isBlinking ? Curve.Open($"{x - 13},{-3 + side * 4}! {x + 12},{-3 - side * 4}!")
                    : Curve.Open($"{x + side * 9},-18! {x - side * 8},-7! {x + side * 9},4!");
                c.Line(squeezed, Tone.Night, 6.5f);
                continue;
            }
            // The inner corners lie 12 lower than the outer ones, which gives the scowl: -8
            // against -20.
            using var eye = face == 3 ? Curve.Closed($"{x - 14},-4! {x},-20 {x + 14},-4! {x},-11")
                : Curve.Closed($"{x - 15},{-14 + side * 6}! {x + 14},{-14 - side * 6}! {x + 9},7 {x - 8},7");
            c.Fill(eye, Tone.Night);
            // Laughing eyes are thin arcs without an ember.
            if (face == 3) continue;
            c.Inside(eye, () =>
            {
                c.Spot(x - 2, -3, 13, 13, _stone.Base, .5f);
                c.Spot(x - 2, -3, 7, 8, _glow, .7f);
                c.Spot(x - 3, -5, 3.6f, 3.6f, Tone.White, .7f);
            });
        }
        // These two keep the mouth shut, with a zigzag line that pain turns upside down; only
        // shout and laugh go on to the open mouth and teeth.
        if (face is 0 or 2)
        {
            using var closed = face == 2 ? Curve.Open($"-22,28! -14,20! -6,28! 2,20!") : Curve.Open($"-22,20! -14,26! -6,20! 2,26!");
            c.Line(closed, Tone.Night, 4.5f);
            return;
        }
        using var mouth = face == 1 ? Curve.Closed($"-30,16! 2,20! 12,16! 4,36 -16,36") : Curve.Closed($"-26,16! 8,16! -8,34");
        c.Fill(mouth, Tone.Night);
        using var teeth = Curve.Poly(-30, 12, -20, 24, -12, 14, -4, 25, 4, 13);
        // One row of teeth serves both mouths, because the mouth cuts off what reaches beyond it.
        c.Inside(mouth, () => c.Fill(teeth, Tone.White));
    }

    /// <summary>A flame of shadow with horns that it would rather hide.</summary>
    void Wisp()
    {
        Crystal("hornA", 10, "center", -54, -214, -34, 92, 22);
        Crystal("hornB", 11, "center", -76, -150, -62, 84, 20);
        Shadow("handFar", 20, "far", $"-96,-150 -116,-110 -150,-120 -132,-78! -108,-62 -84,-60");
        // Needs its spring for more than the sway: it makes the node "body" that hornC and hornD
        // hang on, so it must come before them.
        Shadow("body", 30, "center",
            $"6,-268! 52,-232 98,-176 112,-104 104,-44 118,0! 72,-12 44,4! 8,-14 -22,6! -52,-14 -96,2! -96,-46 -110,-110 -92,-184 -40,-226 -34,-262! -14,-248",
            new RigSpring(new(0, Ground - 260), 160, 12, .14f, 0, 1.4f), new(0, -30));
        Shadow("handNear", 50, "near", $"92,-118 134,-116 146,-76! 112,-62 76,-70");
        Crystal("hornC", 40, "body", 48, -226, 30, 74, 19);
        Crystal("hornD", 41, "body", 10, -240, 0, 96, 22);
        Mask(18, -122, 1.16f);
    }

    /// <summary>A round bird whose wings are rows of crystal.</summary>
    void Bird()
    {
        // The feathers share one root and fan downwards, from 150 long at -66 to 99 at -132. Depth
        // grows with i, so the short lower ones lie in front.
        for (var i = 3; i >= 0; i--) Crystal("wingFar" + i, 10 + i * .1f, "far", -66, -170, -66 - i * 22, 150 - i * 17, 20);
        Shadow("tail", 12, "center", $"-40,-78! -84,-64 -128,-78 -156,-48! -116,-32 -70,-32 -24,-50!", new RigSpring(new(-150, Ground - 50), 80, 7, .8f, 0, 3),
            new(-40, -66));
        Shadow("body", 30, "center", $"8,-266 70,-248 104,-190 102,-126 66,-70 0,-54 -66,-74 -98,-128 -94,-194 -56,-248");
        Crystal("crestA", 40, "center", 24, -256, 18, 62, 16);
        Crystal("crestB", 41, "center", -10, -262, -12, 84, 19);
        Mask(30, -160, 1.16f);
        for (var i = 3; i >= 0; i--) Crystal("wingNear" + i, 64 + i * .1f, "near", -52, -148, -78 - i * 22, 136 - i * 16, 20);
        // Lies over the roots of the near feathers and hangs on the same joint, so it covers them
        // through the whole beat.
        Shadow("shoulder", 65, "near", $"-24,-166 -28,-132 -58,-122 -78,-146 -62,-176");
        Part("feet", 20, "center", c =>
        {
            foreach (var x in new[] { -26f, 26 })
            {
                using var foot = Curve.Poly(x - 10, -60, x + 8, -60, x + 12, -2, x - 2, -14, x - 16, -2);
                c.Part(foot, _stone, 3.4f, .4f);
            }
        });
    }

    /// <summary>A heavy one: fists and shoulders of crystal, and a core that glows.</summary>
    void Golem()
    {
        Fist("fistFar", 10, "far", -128, -76, .9f);
        Crystal("spikeA", 12, "center", -64, -212, -44, 104, 30);
        Crystal("spikeB", 13, "center", -34, -230, -16, 92, 26);
        // The legs end at -40 and the body reaches down to -34 in front of them, which hides the
        // joint.
        Shadow("legA", 20, "center", $"54,-40! 66,0! 14,0! 10,-40!");
        Shadow("legB", 20.1f, "center", $"-14,-40! -12,0! -68,0! -56,-40!");
        Shadow("body", 30, "center", $"66,-236! -60,-240! -108,-180 -92,-96 -54,-34! 54,-34! 98,-100 108,-180");
        Crystal("spikeC", 40, "center", 70, -206, 48, 98, 30);
        Crystal("spikeD", 41, "center", 42, -232, 14, 78, 24);
        Mask(16, -166, 1.2f);
        Part("core", 61, "center", c =>
        {
            c.Spot(0, -70, 46, 46, _glow.Fade(.75f));
            using var gem = Curve.Poly(0, -98, 20, -72, 0, -44, -20, -72);
            c.Part(gem, _stone, 3.4f, .5f);
        });
        // In front of the mask and larger than the far fist, which lies behind the whole body;
        // that gives the depth.
        Fist("fistNear", 64, "near", 128, -72, 1.12f);
    }

    /// <summary>
    /// Drawn around its own middle, so the two fists differ only in place, size and joint.
    /// </summary>
    void Fist(string name, float depth, string node, float x, float y, float size) => Part(name, depth, node, c => c.Move(x, y, () =>
    {
        using var fist = Curve.Poly(46, -20, 22, -46, -24, -44, -48, -12, -38, 34, 8, 48, 44, 26);
        c.Rim(fist, _stone.Line, Line);
        c.Fill(fist, _glow, _stone.Base);
        using var shade = Curve.Poly(24, -44, 48, -12, 38, 34, -8, 48, 10, 0);
        c.Inside(fist, () => c.Fill(shade, _stone.Shade.Thin(.8f)));
        using var glint = Curve.Poly(-42, -16, -20, -40, 4, -38, -10, -8);
        c.Fill(glint, Tone.White.Fade(.55f));
        using var edge = Curve.Open($"-44,26! -10,-8! 10,0! 46,-18!");
        c.Line(edge, _stone.Line.Thin(.5f), 2.6f);
    }, size));

    /// <summary>Rolled up in plates of crystal; only the face looks out.</summary>
    void Ball()
    {
        Shadow("tail", 10, "center", $"-70,-60! -120,-40 -150,-66 -166,-30! -120,-4 -60,-16!", new RigSpring(new(-160, Ground - 40), 70, 7, .8f, 0, 4),
            new(-70, -40));
        Shadow("body", 30, "center", $"0,-212 74,-190 112,-128 108,-58 66,-8 0,2 -66,-8 -108,-58 -112,-128 -74,-190");
        // The plates follow the curve of the back: from -20,-196 at turn -14 to -100,-81 at turn
        // -114. They lie behind the body, so their roots are hidden and the points stick out.
        for (var i = 0; i < 6; i++) Crystal("plate" + i, 20 + i * .1f, "center", -20 - i * 16, -196 + i * i * 4.6f, -14 - i * 20, 58 - i * 2, 28);
        // Both paws are one part on "near", so they move together.
        Part("paws", 64, "near", c =>
        {
            foreach (var x in new[] { 44f, 84 })
            {
                using var paw = Curve.Oval(x, -20, 20, 17);
                c.Part(paw, _shadow, Line, .6f);
            }
        });
        Mask(34, -104, 1.12f);
    }
}
