/*
 * Builds a leaping, clawed figure in one of two poses; strikes changes the limb targets, the
 * colours and which parts are added. Build is the entry: it sets trunk and limbs on a StatueBody,
 * and the elbow and wrist returned for the clawed arm then place the bracer, claw, arm plates and
 * elbow leather. Methods that return a Stuff are colour pickers handed to the sculpture. They read
 * a surface point as X along the piece and Y around or across it, and some use Z as the distance
 * from its border.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Rekka leaps at the viewer, the claw first.</summary>
/// <param name="strikes">the claw is raised for the blow</param>
sealed class ClawStatue(Suit suit, bool strikes = false) : Statue
{
    static readonly Place _hips = new Place(default, Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ).Turned(-16, 18, -12);
    /// <summary>
    /// Only the origin comes from the hips; the turn is measured from the world, so turning the
    /// hips shifts the chest without tilting it. Static fields are set in textual order, so this
    /// must stay below _hips, which it reads.
    /// </summary>
    static readonly Place _chest = Place.World.Turned(-34, 36, 4) with { Origin = _hips.At(1, 28, 5) };

    /// <summary>
    /// The first offset follows the chest's own axes, the second is added in world axes, so a
    /// change to the chest's turn swings only the first.
    /// </summary>
    public override Vector3 Eyes => _chest.At(0, 26, 1) + new Vector3(0, 10.5f, 8);

    /// <summary>
    /// The pattern takes in both names before &amp;&amp; applies, so neither ear is hidden in the
    /// striking pose.
    /// </summary>
    public override bool Hides(string part) => !strikes && part is "earR" or "earRNear";

    /// <summary>
    /// The length asked of the talon run, its glow curve and the index in Talon all depend on this,
    /// so they change together.
    /// </summary>
    const int Steps = 90;

    readonly Stuff _silk = Stuff.On(new(suit.Panel), "F08A3A"), _brocade = Stuff.On(new(suit.Panel), "F09098");

    readonly Stuff[] _flames = Stuff.Run("E8402A", "FFC24A", Finish.Crystal), _hem = Stuff.Run("D8283C", "FF6A3A", Finish.Cloth, kind: "tails"),
        // behind the lowered claw there is only its shade
        _dusk = Stuff.Run("4A1450", "6E1A58", Finish.Cloth);
    /// <summary>
    /// The cube holds the glow low for much of the run and lifts it near the end: .22 at i = 0,
    /// about .31 halfway, .92 at i = 89.
    /// </summary>
    readonly Stuff[] _talon = [.. Stuff.Run("F0401E", "FFF0A0", Finish.Crystal, Steps, "talon")
        .Select(static (stuff, i) => stuff with { Glow = .22f + .7f * MathF.Pow(i / (Steps - 1f), 3) })];

    readonly Stuff _skin = Stuff.Of("FFE2D2", Finish.Skin), _cloth = new(suit.Cloth), _panel = new(suit.Panel),
        _plate = Stuff.Of("3A2858", Finish.Metal) with { Kind = "plate" },
        _gold = Stuff.Of("FFC23A", Finish.Metal), _glove = Stuff.Of("D8283C", Finish.Leather),
        _wrap = Stuff.Of("FFF2DE", glow: .3f) with { Kind = "wrap", IsGlove = true }, _wound = Stuff.Of("C08A8C") with { Kind = "wrap" },
        _joint = Stuff.Of("4A2450", Finish.Leather), _sheen = Stuff.Of("9A86C8", Finish.Metal) with { Kind = "plate" },
        _pale = Stuff.Of("FFE0A0", Finish.Crystal), _gem = Stuff.Of("F0386A", Finish.Crystal),
        _steel = Stuff.Of("5A4478", Finish.Metal) with { Kind = "talon" }, _forged = Stuff.Of("8A74B0", Finish.Metal) with { Kind = "talon" },
        _glint = Stuff.Of("FFFBEA", Finish.Crystal, .5f) with { Kind = "talon" },
        _red = new(suit.Colour),
        _blaze = Stuff.On(Stuff.Of("EC4A3A") with { Kind = "tails" }, "FFB04A"), _lapel = Stuff.Of("FFF2DE", Finish.Leather);

    /// <summary>The plates of an elbow, each darker than the one above it.</summary>
    readonly Stuff[] _capped = [Stuff.Of("F4503E", Finish.Enamel, .3f), Stuff.Of("D02440", Finish.Enamel, .2f), Stuff.Of("8E1440", Finish.Enamel, .1f)];

    public override void Build(Sculpture clay)
    {
        var body = new StatueBody(clay, new(16.5f, 13.2f, strikes ? 10 : 11, 15, strikes ? .86f : .97f, .95f, 3.2f), _hips, _chest);
        body.Trunk(Trunk);
        BackArm(clay, body);
        // This must come before the armour below, which is placed from the elbow and wrist it
        // returns. A change of the target therefore carries bracer, claw, lames and elbow along.
        var strike = body.Arm(1, body.Shoulder(1) + (strikes ? new Vector3(28, -4, 30) : new(18, -11.5f, 37)),
            new(.9f, strikes ? -.7f : .7f, -.3f), at => at.X < .47f ? _red.Fold : at.X < .8f ? _joint : Sleeve(at), 1.7f, covered: .47f);
        foreach (var side in new[] { -1, 1 }) Leg(clay, body, side);
        // a wrist that is bent back needs room
        clay.As(FigurePart.Weapon, () => Bracer(clay, strike.Elbow, strikes ? Vector3.Lerp(strike.Elbow, strike.Wrist, .66f) : strike.Wrist));
        clay.As(FigurePart.Weapon, () => Claw(clay, strikes ? Place.Along(strike.Wrist, new(-.2f, .75f, .6f), new(-.2f, .6f, -.8f))
            : Place.Along(strike.Wrist, new(-.5f, -.62f, .75f), new(-.1f, .7f, .8f))));
        // Kept at full length because Lames takes fractions of it, while Joint gets unit vectors,
        // since its reach is given in plain units.
        var upper = strike.Elbow - body.Shoulder(1);
        Lames(clay, body.Shoulder(1), upper);
        Joint(clay, strike.Elbow, upper.Unit(), (strike.Wrist - strike.Elbow).Unit());
        ElbowPlate(clay, body.Shoulder(1), strike);
        clay.Gem(_gem, _gold, body.Spot(.6f, .25f, .3f), 2.2f, 3f);
        // beside the plates of a lowered claw there is no room for its other half
        clay.Collar(_chest, StatueWear.Trimmed(_lapel, _gold), 9, sides: strikes ? 0 : -1);
        foreach (var side in new[] { -1, 1 }) Pauldron(clay, body, side);
        Skirts(clay, body);
        clay.Belt(body, StatueWear.Trimmed(_glove, _gold, .5f), .27f, .045f, .5f, .008f);
        clay.Gem(_gem, _gold, body.Spot(.27f, .25f, 1), 2, 2);
    }

    /// <summary>
    /// The tests depend on their order. The distance from Y = .25, the middle of the panel, picks
    /// the band, and the .03 * X terms widen the panel as X grows. At X = .5 the panel reaches
    /// .075, gold .085, cloth .122, gold .13, and red lies beyond.
    /// </summary>
    Stuff Trunk(Vector3 at)
    {
        var side = MathF.Abs(at.Y - .25f);
        if (at.X > .78f) return _cloth;
        if (at.X < .26f) return strikes ? _red : _dusk[0];
        // The silk line and the brocade belong to the lowered pose. Brocade stops at .042 and the
        // line is centred on .048, both before the X term, so a strip of plain panel parts them.
        if (side < .06f + .03f * at.X) return strikes ? _panel : MathF.Abs(side - .048f - .03f * at.X) < .0022f ? _silk
            : side < .042f + .03f * at.X && StatueWear.IsWave(new(at.Y * 84, at.X * 66), 3.8f, .11f) ? _brocade : _panel;
        if (side < .07f + .03f * at.X) return _gold;
        return at.X > .62f || side > .13f ? _red : side > .122f ? _gold : _cloth;
    }

    /// <summary>
    /// The back arm puts Bandage beyond .77 and the clawed arm asks here only from .8 on, so the
    /// last band shows on the clawed arm.
    /// </summary>
    Stuff Sleeve(Vector3 at) => at.X < .42f ? _cloth : at.X < .47f ? _panel : at.X < .74f ? _glove : at.X < .77f ? _gold : _wrap;

    /// <summary>The far arm swings back.</summary>
    void BackArm(Sculpture clay, StatueBody body)
    {
        var back = body.Arm(-1, body.Shoulder(-1) + new Vector3(strikes ? -4 : -10, strikes ? -30 : -27, 18), new(-1, -.1f, strikes ? -.8f : -.3f),
            at => at.X > .77f ? Bandage(at) : Sleeve(at), 1.16f);
        // Hand and bandage share this place; that keeps the wrapping on the fist when the arm's
        // target is moved.
        var fist = Place.Along(back.Wrist, (back.Wrist - back.Elbow).Unit() + new Vector3(0, -.1f, .2f),
            strikes ? new(-.75f, .5f, .45f) : new(-.45f, .4f, .8f));
        new StatueHand(clay, strikes ? _wrap : _skin, fist, -1, strikes ? 1.15f : 1.3f).Fist();
        // The striking hand is simply made of _wrap, so it gets no bandage tube.
        if (strikes) return;
        Wound(clay, back.Elbow, fist);
        // the long glove ends above the elbow in a turned border
        var upper = back.Elbow - body.Shoulder(-1);
        clay.Sleeve(Place.Along(body.Shoulder(-1) + upper * .68f, upper, Vector3.UnitZ), at => at.X < .1f ? _gold : _glove, 9,
            u => 5.6f - 1.2f * u * u, 2, .1f, 2);
    }

    void Leg(Sculpture clay, StatueBody body, int side)
    {
        var ankle = side < 0 ? strikes ? new Vector3(-42, -64, -30) : new(-33, -67, 14) : strikes ? new(20, -58, -26) : new(58, -68, -26);
        var (knee, _) = body.Leg(side, ankle, side > 0 ? new(strikes ? .7f : .3f, .5f, 1) : strikes ? new(-.2f, -.2f, 1) : new(-.7f, .45f, 1),
            at => at.X > .575f ? _glove : at.X > .56f ? _gold
                // behind the claw one sees only its shape
                : side > 0 && !strikes ? _cloth
                : MathF.Abs(at.Y - (side < 0 ? .4f : .1f)) is var off && off < .035f ? _red : off < .047f ? _gold : _cloth, .45f);
        // The plate faces the way the knee bends, from the midpoint between hips and ankle out to
        // the knee. The 14 along Z turns it forward and still gives a direction when the leg is
        // almost straight and that difference nears zero.
        clay.Shell(Place.Along(knee, knee - (ankle + _hips.Origin) / 2 + Vector3.UnitZ * 14, ankle - knee), StatueWear.Trimmed(_plate, _gold, .9f),
            6.4f, strikes ? 7 : 8, 6.6f, 70, 46);
        var sole = side > 0 ? Place.Along(ankle, new(0, .5f, .9f), new(.3f, -1, .4f))
            : strikes ? Place.Along(ankle, new(.35f, .8f, .5f), new(-.5f, -.6f, .9f)) : Place.Along(ankle, Vector3.UnitY, new(-.5f, 0, 1));
        clay.Shoe(sole, at => at.X > .8f ? _gold : _glove, _joint, 2.5f);
    }

    /// <summary>It lies over both parts of the arm.</summary>
    void ElbowPlate(Sculpture clay, Vector3 shoulder, (Vector3 Elbow, Vector3 Wrist) arm)
    {
        // As at the knee, the plate points away from the midpoint of the limb's ends. It is made a
        // unit vector before the tilt is added, so the tilt weighs the same however sharply the
        // arm bends.
        var point = (arm.Elbow - (shoulder + arm.Wrist) / 2).Unit() + new Vector3(0, .1f, .45f);
        var fore = arm.Wrist - arm.Elbow;
        var cap = Place.Along(arm.Elbow + fore * .06f, point, fore);
        if (strikes)
        {
            clay.Shell(cap, StatueWear.Trimmed(_plate, _gold, 1.1f), 10.2f, 9.4f, 11, 74, 46);
            return;
        }
        clay.Shell(cap, Capped, 11.6f, 11, 12.5f, 86, 56);
        clay.Tube(_plate, cap.Front, [new(cap.At(0, 9.4f, 0), 5), new(cap.At(0, 11.8f, 0), 4.4f)], null, 0, 8, 40);
        clay.Spike(at => at.Y is > .2f and < .5f ? _pale : _gold, cap.Front,
            [new(cap.At(0, 11, 0), 3.6f), new(cap.At(0, 13, 0), 3), new(cap.At(0, 19, -4), .1f)]);
    }

    void Pauldron(Sculpture clay, StatueBody body, int side)
    {
        var joint = Place.Along(body.Shoulder(side), _chest.Way(side * .75f, .8f, .15f), _chest.Front);
        // The condition also tests side and pose, so the leaves grow only on the far shoulder of
        // the striking figure. Each sits 4 further back than the last and leans more upwards.
        for (var i = 0; i < 3 && side < 0 && strikes; i++)
            clay.Leaf(Place.Along(joint.At(side * 7, 6, 1 - i * 4), _chest.Way(side * (1 - i * .12f), .75f + i * .35f, .2f - i * .4f), _chest.Front),
                Flame, 17 - i, 4, side * 3);
        // the arm with the claw is the thicker one
        var size = side > 0 ? 1.3f : 1;
        clay.Shell(joint.To(side * 3, -3.4f, -2), StatueWear.Trimmed(_plate, _gold), 9.5f * size, 9.8f * size, 9.8f * size, 62, 50);
        clay.Shell(joint.To(0, -1.8f, -2), StatueWear.Trimmed(_plate, _gold), 9 * size, 10.4f * size, 9.4f * size, 52, 46);
    }

    /// <summary>
    /// The first piece spans -.24 to .19 and the second starts at .31, which leaves an opening
    /// around .25, the middle of the trunk's panel. In the lowered pose the _blaze waves begin at Z
    /// = 2.6, past the thread that IsSewn ends at 2.3, so the border stays whole.
    /// </summary>
    void Skirts(Sculpture clay, StatueBody body)
    {
        clay.Skirt(body, at => Flames(at, strikes ? _hem : _dusk), .25f, -.24f, .19f, Hem, 13, new(6, 8, -6), 5);
        if (strikes) clay.Skirt(body, at => Flames(at, _hem), .25f, .31f, .74f, Hem, 13, new(-14, 12, -8), 5);
        // it flies out behind her fist
        else clay.Skirt(body, at => at.Z is > 2.6f and < 15 && StatueWear.IsWave(new(at.Y * 290, at.X * 120), 13, .1f) ? _blaze : Flames(at, _hem),
            .25f, .31f, .56f, static v => 1.4f * Hem(v), 8, new(-70, 30, -20), 4);

        // A zigzag with three points: 18 at v = 0, 42 at v = 1/6, 18 again at v = 1/3. IsSewn
        // repeats with the same factor 3 to centre its flames on the points; change both together.
        static float Hem(float v) => 18 + 24 * (1 - MathF.Abs(v * 3 % 1 * 2 - 1));
    }

    /// <summary>It is wound round the wrist, each turn over half of the one before.</summary>
    Stuff Bandage(Vector3 at) => (at.X * 34 + at.Y) % 1 < .2f ? _wound : _wrap;

    /// <summary>It narrows steadily to the wrist, goes on round the palm, and leaves the fingers free.</summary>
    void Wound(Sculpture clay, Vector3 elbow, Place fist)
    {
        // One trip round raises Y by 1, a whole period, so the dark line meets itself at the seam
        // and climbs as a spiral.
        clay.Tube(at => (at.X * 9 + at.Y) % 1 < .16f ? _wound : _wrap, fist.Front, [On(.4f, 5), On(.6f, 4.5f), On(.8f, 3.8f),
            new(fist.Origin, 4, 3.4f, 3.6f), new(fist.At(0, 3, 0), 4.9f, 3.3f, 4), new(fist.At(0, 7, 0), 5.8f, 3.4f, 5)], null, 0, 90, 48);

        Ring On(float along, float wide) => new(Vector3.Lerp(elbow, fist.Origin, along), wide);
    }

    Stuff Capped(Vector3 at)
    {
        // Y is cut into thirds, with a gold line at the start of the second and third. Y = .34
        // gives 1.02 and is gold, Y = .5 gives 1.5 and takes the second colour. At Y = 1 the index
        // would be 3, hence the Min.
        var plate = at.Y * 3;
        return at.Z < 1.1f || plate % 1 < .07f && plate > 1 ? _gold : _capped[Math.Min(2, (int)plate)];
    }

    /// <summary>Three plates guard the upper arm, each of which slides below the one above it.</summary>
    void Lames(Sculpture clay, Vector3 shoulder, Vector3 upper)
    {
        for (var i = 0; i < 3; i++)
        {
            // Plates start at .12, .35 and .58 of the arm and are .33 long, so neighbours overlap
            // by .1. The first ends at .45 with a radius of about 9.8, where the second is only
            // about 8.7 wide and so passes beneath it.
            var (from, wide) = (.12f + .23f * i, 9.4f + .5f * i);
            clay.Tube(at => at.X > .84f ? _gold : MathF.Abs(at.Y - .17f) < .08f ? _sheen : _plate, Vector3.UnitY,
                [On(0, .84f), On(.12f, .88f), On(.24f, .95f), On(.33f, 1.04f)], null, 0, 40, 60);

            Ring On(float along, float size) => new(shoulder + upper * (from + along), wide * size);
        }
    }

    /// <summary>Dark leather bends with the elbow between its plates, in three folds.</summary>
    void Joint(Sculpture clay, Vector3 elbow, Vector3 upper, Vector3 fore)
    {
        // This is a quadratic curve with the elbow as its control point: it starts 8 before the
        // elbow along the upper arm, ends 13 beyond it along the forearm, and leaves both ends in
        // line with the bones. The sine, taken without its sign, makes one fold for each third of
        // t.
        clay.Tube(_joint, Vector3.UnitZ, [.. Enumerable.Range(0, 13).Select(static i => i / 12f)
            .Select(t => new Ring(elbow + fore * t * t * 13 - upper * (1 - t) * (1 - t) * 8, 6.9f))],
            static (t, _) => MathF.Abs(MathF.Sin(t * 3 * MathF.PI)), 0, 72, 40);
    }

    /// <summary>One plate that swells below the elbow and narrows to the wrist as the forearm in it does, with two ribs of gold.</summary>
    void Bracer(Sculpture clay, Vector3 elbow, Vector3 wrist)
    {
        // The ribs lie .1 to either side of Y = .25 at the elbow and draw in to .055 at the far
        // end.
        clay.Tube(at => at.X is > .93f or < .05f || MathF.Abs(MathF.Abs(at.Y - .25f) - .1f + .045f * at.X) < .01f ? _gold : _plate, Vector3.UnitY,
            [On(.02f, 7), On(.2f, 9.3f), On(.42f, 9.7f), On(.7f, 8.1f), On(.92f, 7.3f), On(1.02f, 7)], null, 0, 60, 60);

        Ring On(float along, float wide) => new(Vector3.Lerp(elbow, wrist, along), wide, wide, wide * .9f, 2.3f);
    }

    /// <summary>
    /// Everything is set in the hand's frame: Y runs towards the fingers, positive Z to the back of
    /// the hand, negative Z to the palm.
    /// </summary>
    void Claw(Sculpture clay, Place hand)
    {
        // Scales the thickness of the fingers and talons, not their lengths, which are in bones.
        const float s = 1.9f;
        // a cuff flares over the wrist; that of the lowered claw stays within the plate of the forearm
        var cuff = strikes ? 1 : .8f;
        clay.Tube(StatueWear.Trimmed(_plate, _gold, 1.2f), hand.Front,
            [new(hand.At(0, -17, -1), 5 * cuff), new(hand.At(0, -13, -.5f), 5.6f * cuff), new(hand.At(0, -6, 0), 6.6f * cuff),
                new(hand.At(0, -1, 0), 8.6f * cuff, 7.4f * cuff, 7 * cuff)]);
        clay.Tube(_joint, hand.Front, [new(hand.At(0, -4, 0), 4.5f), new(hand.At(0, 2, 0), 6, 4, 4, 2.6f), new(hand.At(0, 10, 0), 8.4f, 4, 4, 3),
            new(hand.At(0, 17, 0), 8, 3, 3, 3)]);
        clay.Sheet(at => at.Z < .9f || IsRib(at) ? _gold : _plate, (u, v) =>
        {
            // The sheet arches 1.3 radians to each side. At u = 0 its border is at Y = 17 in the
            // middle and 13.8 at the sides; at u = 1 it is level at -2.
            var turn = (v - .5f) * 2.6f;
            // the lower border runs to a point in the middle
            return hand.At(MathF.Sin(turn) * (9.8f - 2.6f * u), 17 - u * 19 - 3.2f * MathF.Abs(v - .5f) * 2 * (1 - u),
                (4 + 2.4f * u) * MathF.Cos(turn) + 1.6f * MathF.Sin(u * MathF.PI));
        }, .9f);
        clay.Gem(_pale, _gold, hand.To(0, 5, 8).Turned(0, -8), 2.8f, 3.4f);
        // pads in the palm, around its heat
        var (palm, group) = (hand.To(0, 0, -2.6f).Turned(180), clay.NewGroup());
        for (var i = 0; i < 4; i++) clay.Ball(_plate, palm.To((i - 1.5f) * -4.5f, 13.8f - MathF.Abs(i - 1.5f) * 1.4f, 0), 2.3f, 2.9f, 1.5f);
        foreach (var side in new[] { -1, 1 }) clay.Ball(_plate, palm.To(side * 2.6f, 3.6f, -.4f).Turned(0, 0, side * 24), 3.7f, 4.6f, 2.4f, group);
        clay.Gem(_pale, _gold, palm.To(0, 4.6f, 2.2f), 1.8f, 2.2f);
        for (var i = 0; i < 5; i++)
        {
            var isThumb = i == 4;
            var root = isThumb ? hand.At(8, 3, 0) : hand.At((i - 1.5f) * 4.9f, 16.5f - MathF.Abs(i - 1.4f) * .9f, 0);
            var aside = isThumb ? strikes ? 1.15f : 1.5f : (i - 1.5f) * .27f;
            // Two joints, then the talon. The finger talons come to about 23.9, 26.3, 25.3 and
            // 22.9, the second being the longest.
            float[] bones = isThumb ? [5, 4, 16] : [7, 6, 27 - MathF.Abs(i - 1.3f) * 2.4f];
            // Degrees of bend towards the palm. A finger starts 14 backwards, reaches 24 at its
            // second joint, and its talon ends at 71 when lowered but 46 when striking, which
            // opens the claw for the blow.
            var turn = isThumb ? 10f : -14;
            var (one, two) = (root + Way(turn) * bones[0], root + Way(turn) * bones[0] + Way(turn + 38) * bones[1]);
            clay.Tube(_plate, hand.Front, [new(root, 1.5f * s), new(root + Way(turn), 1.6f * s, 1.7f * s, 1.4f * s, 2.6f),
                new(one, 1.25f * s, 1.25f * s, 1.2f * s, 2.6f)], null, 0, 24, 32);
            clay.Ball(_gold, Place.Along(one, Way(turn + 18), hand.Front), 1.55f * s, 1.1f * s, 1.55f * s);
            clay.Tube(_plate, hand.Front, [new(one, 1.15f * s), new(Vector3.Lerp(one, two, .6f), 1.35f * s, 1.4f * s, 1.2f * s, 2.6f), new(two, 1.2f * s)],
                null, 0, 24, 32);
            clay.Ball(_gold, Place.Along(two, Way(turn + 38), hand.Front), 1.7f * s, 1 * s, 1.7f * s);
            // the talon: thick at its root, and bent a little
            var at = two;
            List<Ring> blade = [new(two, 1.9f * s, 1.9f * s, 1.9f * s, 1.15f)];
            for (var k = 1; k <= 12; k++)
            {
                var f = k / 12f;
                // Twelve equal steps, each in a newly bent direction, add up to the talon's length
                // along its curve.
                at += Way(turn + 30 + (strikes ? 30 : 55) * f) * (bones[2] / 12);
                // The .03 keeps the last ring from shrinking to nothing at f = 1.
                var wide = s * 2.3f * MathF.Pow(1 - f, .75f) + .03f;
                blade.Add(new(at, wide * .86f, wide * 1.25f, wide, 1.15f));
            }
            clay.Spike(Talon, _ => hand.Front, [.. blade]);

            Vector3 Way(float degrees)
            {
                var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
                // The sideways part shrinks as the finger curls, but not below .3. The lowered
                // thumb ends at 95 degrees, where the cosine is negative and would swing it to the
                // other side.
                return hand.Way(aside * MathF.Max(.3f, cos), cos, -sin).Unit();
            }
        }
    }

    /// <summary>Dark forged steel with a ridge. Its point and both edges still glow from the fire.</summary>
    /// <param name="side">each second one ends at a ridge, where the next begins</param>
    Stuff Talon(int side, Vector3 mark)
    {
        // Even sides end at the ridge and odd ones begin there, so this is 0 on the ridge and 1 on
        // the edge for both.
        var fromRidge = side % 2 == 0 ? 1 - mark.Y : mark.Y;
        // At the root only the outer .3 glows, and the edge takes entry 44. Towards the point the
        // glow spreads inwards, reaches the ridge at about X = .82, and the edge is held at the
        // last entry.
        var heat = (fromRidge - .7f + .95f * MathF.Pow(mark.X, 1.5f)) / .4f;
        return heat > 0 ? _talon[(int)Math.Clamp((.04f + .6f * heat) * Steps, 0, Steps - 1)]
            // towards the point the light on the ridge would be thinner than a line
            : side % 2 == 0 ? fromRidge < .1f * (1 - 1.7f * mark.X) ? _glint : _forged : _steel;
    }

    /// <summary>One runs from the stone on the back of the hand to each knuckle.</summary>
    static bool IsRib(Vector3 at)
    {
        const float end = .62f;
        var knuckle = (at.Y - .5f) / (.19f - .07f * at.X);
        // The limit of 1.4 lets the rounding give -1, 0 or 1, so three ribs are drawn. They thin
        // from .07 to .02 as X nears end.
        return at.X < end && MathF.Abs(knuckle) < 1.4f && MathF.Abs(knuckle - MathF.Round(knuckle)) < .07f - .05f * at.X / end;
    }

    /// <summary>
    /// The cloth array needs at least 24 entries: X = .5 takes entry 12, and the clamp holds X = 1
    /// at 23.
    /// </summary>
    Stuff Flames(Vector3 mark, Stuff[] cloth) => mark.Z < .7f || IsSewn(mark) ? _gold : cloth[(int)Math.Clamp(mark.X * 24, 0, 23)];

    /// <summary>A flame is sewn into each corner of the cloth, with a smaller one in it, and a thread runs along the border.</summary>
    static bool IsSewn(Vector3 mark)
    {
        // 0 in the middle of each third of the cloth and .5 at its sides, so one formula draws
        // both halves of a flame.
        var aside = MathF.Abs(mark.Y * 3 % 1 - .5f);
        return mark.Z is > 1.9f and < 2.3f || IsFlame(.3f, .24f) || IsFlame(.52f, .1f);

        bool IsFlame(float top, float wide)
        {
            var down = (mark.X - top) / (.86f - top);
            // Half the flame's width, zero at both ends. For the larger flame at X = .58, down is
            // .5 and this is about .14; only a thin line around that value is gold. The Max calls
            // keep negative numbers out of the power and the root.
            var edge = wide * MathF.Pow(MathF.Max(0, down), 1.4f) * MathF.Sqrt(MathF.Max(0, 1 - down)) * 2.2f;
            return down is > 0 and < 1 && MathF.Abs(aside - edge) < .018f;
        }
    }
    Stuff Flame(Vector3 mark) => _flames[(int)Math.Clamp(mark.X * 24, 0, 23)];
}
