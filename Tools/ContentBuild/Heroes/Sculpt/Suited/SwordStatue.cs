using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Sorato with his sword.</summary>
sealed partial class SwordStatue(Suit suit, SwordPose pose) : Statue
{
    readonly Place _chest = pose.Chest with { Origin = pose.Hips.At(1, 30, 1) };

    /// <summary>Then one sees the raised thigh from below.</summary>
    bool Leaps => pose == SwordPose.Leap;

    /// <summary>How large the hand is that holds the sword.</summary>
    float Held => Leaps ? 1.3f : 1.08f;

    public override Vector3 Eyes => _chest.At(0, 27, 1) + new Vector3(0, 9.2f, 8);
    public override float Tall => Leaps ? .85f : .94f;

    readonly Stuff[] _blade = Stuff.Run("FFB42E", "FFFBE4", Finish.Crystal);
    readonly Stuff _core = Stuff.Of("FFFEF4", Finish.Crystal, .9f);
    readonly Stuff _cloth = new(suit.Cloth), _trousers = new(suit.Cloth.Mix(Tone.Hex("4A64E0"), .12f)), _panel = new(suit.Panel),
        _orange = new(suit.Colour), _leather = new(suit.Colour, Finish.Leather);
    /// <summary>That half of the panel looks away from the moon.</summary>
    readonly Stuff _aside = new(pose == SwordPose.Leap ? suit.Panel.Mix(Tone.Hex("8A90E8"), .3f) : suit.Panel);
    readonly Stuff _damask = Stuff.On(new(suit.Cloth), suit.Cloth.Mix(Tone.Hex("FFC85A"), .78f));
    readonly Stuff _gold = Stuff.Of("FFC23A", Finish.Metal), _white = Stuff.Of("F0ECF2"), _belt = Stuff.Of("6A3A4A", Finish.Leather),
        // cloth, so that trousers fold alike on both sides of it
        _strap = Stuff.Of("6A3A4A"), _trim = Stuff.Of("FFC23A");
    readonly Stuff _gem = Stuff.Of("FFB020", Finish.Crystal), _ink = Stuff.Of("2B2A52"), _edge = Stuff.Of("F0641A", Finish.Crystal, .3f);
    // in the leap it flies below him, where little light falls
    readonly Stuff _coat = pose == SwordPose.Leap ? new(suit.Colour.Mix(Tone.Hex("5A1440"), .6f), Finish.Cloth, 1) : new(suit.Colour);
    // before boots and trousers, from which it has to stand off
    readonly Stuff _corner = new(suit.Colour.Mix(Tone.Hex("B01038"), .55f)),
        _sewn = Stuff.On(new(suit.Colour.Mix(Tone.Hex("B01038"), .55f)), "FFC23A");
    readonly Stuff _dark = Stuff.Of("E86A24", glow: .3f),
        _palm = Stuff.Of("FFFCF8", glow: pose.Glow) with { Kind = "glove", IsGlove = true };

    /// <summary>Those of the trousers on a thigh that one sees from below: from the hip, and from the hollow of the knee.</summary>
    static readonly Creases _pulled = new(1.85f, new(new(.02f, .6f), new(.25f, .47f), .07f, .8f), new(new(.03f, .46f), new(.17f, .4f), .05f, .8f),
        new(new(.48f, .74f), new(.43f, .38f), .06f, .8f), new(new(.53f, .74f), new(.67f, .46f), .07f, -.8f));

    /// <summary>Those of the leg that has pushed off: from the groin, and two that its knee pulls across the thigh.</summary>
    static readonly Creases _stretched = new(1.85f, new(new(.1f, .02f), new(.35f, .36f), .1f, .9f), new(new(.49f, .4f), new(.3f, .26f), .08f, .9f),
        new(new(.51f, .36f), new(.4f, .16f), .06f, .8f));

    /// <summary>Those of trousers where they are tucked into a boot.</summary>
    static readonly Creases _tucked = new(1.2f, new(new(.95f, .52f), new(.5f, .36f), .07f, .9f), new(new(.95f, .02f), new(.4f, .17f), .07f, -.9f));

    Stuff Woven(Vector3 at) => StatueWear.IsStar(at.Y * 15, at.X * 10, .68f - .16f * at.X) ? _damask : _cloth;

    public override void Build(Sculpture clay)
    {
        var body = new StatueBody(clay, new(20, 16, Leaps ? 12.6f : 10.4f, 15, Leaps ? 1.07f : .95f, Leaps ? 1.04f : 1), pose.Hips, _chest);
        body.Trunk(at =>
        {
            var side = MathF.Abs(at.Y - .25f);
            if (at.X > .84f) return _cloth;
            if (at.X > .27f) return side < .004f ? _gold : side < .045f ? at.Y > .25f ? _aside : _panel : side < .052f ? _orange : Woven(at);
            return side < .003f ? _ink : _trousers;
        });

        Stuff Sleeve(Vector3 at) => at.X is > .33f and < .36f ? _orange
            : at.X < .9f ? at.X > .111f && StatueWear.IsStar(at.Y * 5, at.X * 9, .62f) ? _damask : _cloth : _leather;
        var free = pose.FreeHand is { } way ? Empty(clay, body, way, Sleeve) : Swing(clay, body, Sleeve);
        // it closes round a fist
        Cuff(clay, free, pose.HasFist ? 1 : 2.2f);

        // the arm with the sword would darken its own shoulder
        clay.IsLight = Leaps;
        var grip = body.Shoulder(1) + pose.Grip;
        var pole = Leaps ? new Vector3(-.15f, -1, -.3f) : new(1, -1, 0);
        var elbow = pose.Elbow is { } given ? body.Shoulder(1) + given
            : StatueBody.Bend(body.Shoulder(1), grip, StatueBody.UpperArm, StatueBody.Forearm + 5, pole);
        var shaft = pose.Blade.Unit();
        var hand = StatueHand.Round(grip, shaft, 1.7f, elbow, 1, Held);
        Cuff(clay, body.Arm(1, hand.Origin, pole, Sleeve), Leaps ? 1.5f : 1);
        new StatueHand(clay, _white, hand, 1, Held).Grip(grip, shaft, 1.7f);
        clay.As(FigurePart.Weapon, () => Sword(clay, Place.Along(grip + shaft * (Leaps ? 3.8f : 0), shaft, pose.Flat)));
        clay.IsLight = false;

        Legs(clay, body);
        Muffler(clay, body);
        clay.Belt(body, StatueWear.Trimmed(_belt, _gold, .4f), .295f, .05f, -.3f);
        clay.Gem(_gem, _gold, body.Spot(.295f, .25f, .6f), 2.4f, 2.8f);
        clay.Skirt(body, at => at.Z < .8f || (1 - at.X) * 60 is > 4 and < 6.5f ? _white : _coat, .25f, .48f, .74f, _ => 76, 18, pose.Tail, 4, 1.4f,
            _dark);
        // its front corner is blown across him
        if (Leaps) clay.Skirt(body, at => Folded(at.Z < .9f || at.Z is > 2 and < 2.5f ? _trim
            : IsSpark(StatueWear.Pleated(at, 3)) ? _sewn : _corner, at), .27f, .05f, .25f, static v => 44 - 20 * v, 5, new(-24, 2, 12), 3, 1.4f, _dark, 1.2f);
        Badge(clay, body.Shoulder(-1), free.Elbow);
    }

    (Vector3 Elbow, Vector3 Wrist) Empty(Sculpture clay, StatueBody body, (Vector3 Up, Vector3 Back) way, Func<Vector3, Stuff> sleeve)
    {
        var arm = body.Arm(-1, body.Shoulder(-1) + pose.Free, pose.FreeElbow, sleeve);
        var hand = new StatueHand(clay, _palm, Place.Along(arm.Wrist, way.Up, way.Back), -1, 1.2f);
        if (pose.HasFist) hand.Fist();
        else hand.Pose(8, (8, 12, 8), (4, 10, 8), (8, 14, 8), (14, 18, 10));
        return arm;
    }

    (Vector3 Elbow, Vector3 Wrist) Swing(Sculpture clay, StatueBody body, Func<Vector3, Stuff> sleeve)
    {
        var (rope, grip) = (new Vector3(-.16f, 1, .1f).Unit(), body.Shoulder(-1) + pose.Free + new Vector3(0, 5, 3));
        var arm = body.Hold(-1, grip, rope, 1.5f, pose.FreeElbow, sleeve, _white, 1.4f, shown: 90);
        clay.As(FigurePart.Weapon, () => SwingRope.Lay(clay, grip, rope));
        return arm;
    }

    /// <summary>A glove begins within it.</summary>
    void Cuff(Sculpture clay, (Vector3 Elbow, Vector3 Wrist) arm, float flare)
    {
        var fore = arm.Wrist - arm.Elbow;
        clay.Sleeve(Place.Along(arm.Elbow + fore * .6f, fore, Vector3.UnitZ), StatueWear.Trimmed(_leather, _gold, .6f), 10.8f,
            u => 3.7f + flare * u * u, 3, .1f);
    }

    void Legs(Sculpture clay, StatueBody body)
    {
        // what was its side looks up now
        var raised = new Stuff(_cloth.Colour.Mix(Tone.Hex("4A64E0"), .34f));
        // it comes out of the shade of the thigh, which lies behind it
        var lower = new Stuff(_cloth.Colour.Mix(Tone.Hex("5A7CF4"), .5f));
        // coat and shin throw their shadows on it
        Stuff Raised(Vector3 at) => at.X < .17f ? raised.Fold : at.X > .86f ? Trousers(at)
            : at.X is > .29f and < .35f ? at.X is > .3f and < .34f ? _strap : _trim : at.X > .52f ? lower : _trousers;
        Stuff Trousers(Vector3 at) => at.X > .9f ? _white : at.X > .86f ? _orange
            : MathF.Abs(at.Y - MathF.Round(at.Y * 2) / 2) < .04f * Vectors.Step(.06f, .3f, at.X) ? _orange : _trousers;
        // in the leap knee and shin stand out from a dark roof
        Stuff Pushing(Vector3 at) => Trousers(at) is var stuff && Leaps && at.X > .44f && ReferenceEquals(stuff, _trousers) ? lower : stuff;
        var (knee, _) = body.Leg(-1, pose.Kick, pose.KickKnee, Leaps ? _pulled.Drawn(Raised) : _stretched.Drawn(Pushing), Leaps ? .5f : 1);
        var group = clay.Forms[^1].Group;
        Boot(clay, knee, Leaps ? Place.Along(pose.Kick, new(-.1f, .3f, -.89f), new(-.88f, .42f, .25f))
            : Place.Along(pose.Kick, (knee - pose.Kick).Unit() - Vector3.UnitZ, new(-.3f, 1, .3f)), Leaps ? 1.18f : 1.2f, Leaps ? .74f : 1);
        // so much bent, it would break
        clay.Ball(Leaps ? raised : _trousers, Place.World with { Origin = knee }, 5.1f, 5.1f, 5.1f, group);
        if (Leaps) Shin(clay, knee, lower);
        else Pad(clay, knee, (knee - pose.Kick).Unit() + (knee - pose.Hips.Origin).Unit() + Vector3.UnitZ * 4, 6.2f);
        var (pushing, _) = body.Leg(1, pose.Push, pose.PushKnee, _stretched.Drawn(Pushing), .5f);
        if (Leaps)
        {
            var (thigh, shank) = ((pushing - pose.Hips.Origin).Unit(), pose.Push - pushing);
            var ahead = thigh - shank.Unit();
            // below the knee the calf swells, away from us
            clay.Tube(at => Pushing(at with { X = .7f }), ahead.Unit(), [.. new[] { (.06f, 5.4f), (.2f, 6.6f), (.36f, 7), (.52f, 6), (.7f, 4.2f) }
                .Select(at => new Ring(pushing + shank * at.Item1 - ahead.Unit() * 1.2f, at.Item2))], null, clay.Forms[^1].Group, 60, 60);
            // the stripe runs on over it to the plate
            clay.Ball(at => at.Y is > .025f and < .09f ? _orange : lower, Place.Along(pushing, -thigh, ahead), 6.2f, 6.2f, 6.2f,
                clay.Forms[^1].Group);
            Pad(clay, pushing, (pushing - pose.Push).Unit() + (pushing - pose.Hips.Origin).Unit() + Vector3.UnitZ * 5, 7);
        }

        // it has just pushed off, and is seen from its side
        var (shin, toes) = ((pushing - pose.Push) * new Vector3(1, 1, .3f), (Leaps ? new Vector3(.72f, -.5f, .3f) : new(.8f, .5f, .1f)).Unit());
        Boot(clay, pushing, Place.Along(pose.Push, shin - toes * Vector3.Dot(shin, toes), toes), Leaps ? 1.2f : 1.1f, Leaps ? .62f : 1);
    }

    /// <summary>It comes at us from the knee, and lies before the thigh. The stripe runs out from below the plate of the knee.</summary>
    void Shin(Sculpture clay, Vector3 knee, Stuff cloth)
    {
        var (way, front) = (pose.Kick - knee, new Vector3(.12f, .36f, 1));
        var cap = knee + Vector3.UnitZ * 3;
        clay.Tube(_tucked.Drawn(at => at.X > .4f && MathF.Abs(at.Y - .25f) < .035f ? _orange : cloth), front,
            [new(cap - way * .18f, 2), new(cap - way * .12f, 6.4f), new(cap + way * .06f, 7.2f), new(knee + way * .26f, 6),
                new(knee + way * .48f, 5.2f), new(knee + way * .7f, 4.2f)],
            _tucked.High, 0, 300, 288);
        Pad(clay, cap + way * .06f, front, 6.8f, -way);
    }

    /// <param name="off">how far it lies off the middle of the knee</param>
    /// <param name="up">to where one of its corners points, if not upwards</param>
    void Pad(Sculpture clay, Vector3 knee, Vector3 front, float off, Vector3? up = null)
    {
        var (away, top) = (front.Unit(), up ?? Vector3.UnitY);
        var pad = Place.Along(knee + away * off, top - away * Vector3.Dot(top, away), away);
        clay.Plate(_ => _leather, _gold, pad, [(0, -4.8f), (4, -2.4f), (4, 2.4f), (0, 4.8f), (-4, 2.4f), (-4, -2.4f)], 1.4f, .9f, .8f, false);
        clay.Gem(_gem, _gold, pad.To(0, 0, 1.8f), 1.7f, 1.9f);
    }

    void Muffler(Sculpture clay, StatueBody body)
    {
        for (var i = 0; i < 3; i++)
        {
            var lift = i;
            clay.Tube(_orange, Vector3.UnitY, [.. Enumerable.Range(0, 25).Select(k =>
            {
                var turn = k / 24f;
                return new Ring(body.On(.83f + lift * .035f - .02f * MathF.Sin(turn * MathF.Tau), turn, 3.4f - lift * .2f), 3.6f - lift * .2f);
            })], (t, turn) => .6f * MathF.Sin(t * 30 + turn * 2 * MathF.Tau + lift), 0, 90, 24).Calm(25, 1, 1);
        }
        Stuff End(Vector3 at)
        {
            var stuff = at.X is > .8f and < .85f or > .89f and < .94f ? _white : at.X > .77f ? _dark : _orange;
            // the wind draws two long folds, which cross over to the other edge
            var near = new[] { .16f, .56f }.Min(fold => MathF.Abs(at.Y - fold - .3f * MathF.Sin(at.X * 4.4f)));
            var wide = .06f * MathF.Sin(at.X * MathF.PI);
            return near < wide ? stuff.Folded(.6f) : near < wide * 2 ? stuff.Ridge : stuff;
        }

        var nape = _chest.At(-4, 20, -9);
        clay.AsPride(() => clay.Band(End, [.. pose.Scarf.Select(ring => ring with { At = nape + ring.At })], _ => new(.3f, 1, .3f), 2, _dark));
    }

    /// <summary>His spark is sewn on the cloth in rows.</summary>
    static bool IsSpark(Vector3 at)
    {
        var row = MathF.Floor(at.X * 5);
        var (x, y) = (MathF.Abs(MathF.IEEERemainder(at.Y * 30 + row % 2 * 3.5f, 7)), MathF.Abs((at.X * 5 - row - .5f) * 7.5f));
        return MathF.Sqrt(x) + MathF.Sqrt(y) < 1.62f;
    }

    /// <summary>Its folds open towards the hem.</summary>
    static Stuff Folded(Stuff stuff, Vector3 at) => StatueWear.Pleat(at, 3) is > -.02f and var off && off < .16f * at.X - .03f ? stuff.Fold : stuff;

    /// <summary>A strap holds it on the upper arm.</summary>
    void Badge(Sculpture clay, Vector3 shoulder, Vector3 elbow)
    {
        var on = Place.Along(Vector3.Lerp(shoulder, elbow, .4f), elbow - shoulder, Vector3.UnitZ);
        clay.Sleeve(on.To(0, -2, 0), StatueWear.Trimmed(_belt, _gold, .5f), 4, _ => 6.2f, 2, 0);
        Star(clay, Place.Along(on.At(0, 0, 6.2f), Vector3.UnitY, on.Front));
    }

    void Star(Sculpture clay, Place on)
    {
        clay.Plate(_ => _leather, _gold, on.To(0, 0, 1), Outlines.Star(8, 6.6f, 4), 1.6f, 1.2f, 1, false);
        clay.Ball(_ink, on.To(0, 0, 3), 2.8f, 2.8f, 1.4f);
        Compass(clay, on.To(0, 0, 4.2f), 2.2f);
    }

    void Compass(Sculpture clay, Place on, float size)
    {
        var waist = size * .22f;
        clay.Plate(_ => _white, _white, on, [(0, -size), (waist, -waist), (size, 0), (waist, waist), (0, size), (-waist, waist), (-size, 0),
            (-waist, -waist)], .4f, .3f, 0, false);
    }

    void Sword(Sculpture clay, Place grip)
    {
        // in the leap its end would lie on the cuff
        var end = Leaps ? 7.4f : 10;
        clay.Tube(_ink, grip.Front, [new(grip.At(0, -end, 0), 1.9f), new(grip.At(0, 0, 0), 1.7f), new(grip.At(0, 12, 0), 1.8f)],
            (t, _) => .15f * MathF.Sin(t * 80), 0, 60, 24);
        // the guard sits on it with a ferrule
        clay.Tube(_gold, grip.Front, [new(grip.At(0, 5.6f, 0), 2.2f), new(grip.At(0, 7, 0), 2.7f), new(grip.At(0, 12, 0), 3.6f)], null, 0, 24, 24);
        clay.Ball(_gold, grip.To(0, -end - 1.5f, 0), 2.6f, 2.2f, 2.6f);
        // the guard is a wheel with the points of the compass
        clay.Plate(_ => _gold, _gold, grip.To(0, 15, 0), Outlines.Star(8, 10.5f, 7), 1.8f, 1.2f);
        clay.Ball(_gold, grip.To(0, 15, 2), 5.6f, 5.6f, 1.6f);
        clay.Ball(_ink, grip.To(0, 15, 3.2f), 3.8f, 3.8f, 1.2f);
        Compass(clay, grip.To(0, 15, 4.2f), 3.2f);
        clay.Plate(Ground, _edge, grip, [(-5.5f, 20), (5.5f, 20), (8.6f, 36), (0, 74), (-8.6f, 36)], 1.2f, 1.2f, 1.6f);
    }

    /// <summary>Both sides of the blade mirror a bright band with a dark one beside it.</summary>
    Stuff Ground(Vector3 at)
    {
        if (MathF.Abs(at.X) < 2.6f * (1 - (at.Y - 20) / 56)) return _core;
        var gleam = (at.Y - 1.1f * MathF.Abs(at.X)) switch { > 26 and < 31 or > 33 and < 34.2f => 11, > 22.5f and < 26 => -7, _ => 0 };
        var plain = at.X < 0 ? Math.Clamp((at.Y - 20) / 3, 0, 12) : Math.Clamp(11 + (at.Y - 20) / 5, 11, 23);
        return _blade[(int)Math.Clamp(plain + gleam, 0, 23)];
    }
}
