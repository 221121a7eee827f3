using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Utane with a hand raised and the fan spread.</summary>
sealed class FanStatue(Suit suit, FanPose pose) : Statue
{
    readonly Place _chest = pose.Chest;

    bool Spins => pose == FanPose.Spin;

    public override Vector3 Eyes => _chest.At(0, pose.Neck, 1) + new Vector3(2, 9.5f, 8);
    public override float Away => pose.Away;

    public override bool Hides(string part) => Spins && part == "mass";

    readonly Stuff[] _curtain = [.. Stuff.Run("C01C48", "FFA080", Finish.Silk, kind: "curtain").Select(static stuff => stuff with { Glow = .55f })];

    readonly Stuff[] _satin = [.. Stuff.Run("A80C3C", "FF9C88", Finish.Silk).Select(static stuff => stuff with { Glow = .4f })];

    readonly Stuff[] _thread = [.. Stuff.Run("7A1E20", "FFC24A", Finish.Silk, 12, "A80C3CFF9C88")
        .Concat(Stuff.Run("FFC24A", "FFFAEA", Finish.Silk, 12, "A80C3CFF9C88")).Select(static stuff => stuff with { Glow = .4f })];

    readonly Stuff _skin = Stuff.Of("FCD3B8", Finish.Skin), _cloth = new(suit.Cloth), _pale = new(suit.Panel), _red = new(suit.Colour),
        _side = new(suit.Colour.Mix(Tone.Hex("7A1444"), .45f)),
        _deep = Stuff.Of("9A1C42", Finish.Silk), _sleeve = Stuff.Of("CC2A54"), _lining = Stuff.Of("5A1438"),
        _frill = Stuff.Of("8E1E4C", Finish.Silk), _pleat = Stuff.Of("4E1236", Finish.Silk) with { Kind = "pleat" },
        _ridge = Stuff.Of("C03858", Finish.Silk, .25f) with { Kind = "pleat" },
        _wine = Stuff.Of("A81E48", Finish.Leather),
        _brocade = Stuff.Of("B01A48", glow: .15f) with { Kind = "brocade" },
        _woven = Stuff.On(Stuff.Of("B01A48", glow: .15f) with { Kind = "brocade" }, "FFB85A"),
        _lace = Stuff.Of("FFE6DC", glow: .2f),
        _valley = Stuff.Of("8E1238") with { Kind = "curtain" },
        _glove = Stuff.Of("FFF2EA", Finish.Silk, .1f) with { Kind = "glove", IsGlove = true },
        // on a small fist silk would break into many lights
        _fist = Stuff.Of("FFF2EA", glow: .3f) with { Kind = "glove", IsGlove = true },
        _dim = Stuff.Of("9A84CC", Finish.Silk) with { Kind = "glove", IsGlove = true },
        _gilt = Stuff.Of("FFC84A", Finish.Leather), _gold = Stuff.Of("FFC84A", Finish.Metal),
        _ridged = Stuff.Of("FFC428", Finish.Leather, .7f),
        _gem = Stuff.Of("F0386A", Finish.Crystal);

    readonly PaintedStuff _silk = new(54, PaintedFan.Reach + 6, Finish.Cloth, pose == FanPose.Spin ? .3f : .08f,
        pose == FanPose.Spin ? PaintedFan.Pale : PaintedFan.Red);

    public override void Build(Sculpture clay)
    {
        var body = new StatueBody(clay, new(16.2f, 12, Spins ? 8 : 6.5f, 15, .82f, .92f, 2.7f, .76f), pose.Hips, _chest);
        body.Trunk(_bodice.Drawn(Trunk), true);
        clay.Laces(body, _gold, .37f, .6f, .25f, 6, .085f);
        clay.Gem(_gem, _gold, body.Spot(.68f, .25f, .6f), 2.4f, 3.2f);
        Arms(clay, body);
        // one steps out of the gown
        foreach (var (side, foot) in new[] { (-1, pose.Left), (1, pose.Right) })
        {
            var (knee, ankle) = body.Leg(side, foot, new(side * .3f, .2f, 1), Boot, .3f);
            clay.Shoe(Place.Along(ankle, knee - ankle, new(side * .1f, -.5f, 1)), _ => _wine, _gold, 5, .9f);
        }
        // beside an arm that is stretched upwards it would break
        if (!Spins) clay.Collar(_chest, StatueWear.Trimmed(_red, _gold, 1), 7.5f, 1, _deep);
        Skirts(clay, body);
        clay.Belt(body, StatueWear.Trimmed(_gilt, _gold, .7f), .305f, .054f, .5f);
        clay.Gem(_gem, _gold, body.Spot(.305f, .25f, 1.6f), 2, 2.4f);
    }

    /// <summary>Panels run from the waist to the shoulders, with a dark one where it is laced.</summary>
    Stuff Trunk(Vector3 at)
    {
        if (at.X > .87f) return _skin;
        if (at.X > .78f) return _pale;
        if (at.X > .765f) return _gold;
        if (at.X < .26f) return _cloth;
        var side = MathF.Abs(at.Y - .25f);
        var dark = .03f + .03f * at.X;
        if (side < dark) return _cloth;
        if (side < dark + .007f) return _gold;
        return side > .1f + .05f * at.X ? _side : _red;
    }

    Stuff Sleeve(Vector3 at) => at.X < .34f ? _sleeve.Fold : Spins && at.X < .88f ? IsWoven(at) ? _woven : _brocade : _glove;

    /// <summary>Small diamonds of gold thread.</summary>
    static bool IsWoven(Vector3 at) => StatueWear.IsDiamond(at.Y * 8, at.X * 17, .24f);

    /// <summary>One hand shows the fan, and the other one is raised, empty or with a rose.</summary>
    void Arms(Sculpture clay, StatueBody body)
    {
        // a band closes this one higher up
        Stuff Held(Vector3 at) => Spins && at.X is > .2f and < .34f ? _brocade : Sleeve(at);
        // it hangs in the light of the stage, and is round all the same
        Stuff Raised(Vector3 at) => at.X > .34f && MathF.Abs(at.Y - .24f) < .12f ? _dim : Sleeve(at);

        var (shaft, grip) = (pose.Fan.Unit(), body.Shoulder(1) + pose.Grip);
        var shows = body.Hold(1, grip, shaft, 1.6f, pose.Pole, Held, Spins ? _fist : _glove, Spins ? 1.16f : 1.02f, Spins ? .93f : .84f, 0);
        clay.As(FigurePart.Weapon, () => Fan(clay, Place.Along(grip, shaft, pose.Flat)));

        // as she spins, it is behind her hair
        clay.IsBefore = !Spins;
        var raised = Spins ? body.Arm(-1, Eyes + pose.Raised, pose.Elbow, Sleeve, .64f, 0, .36f)
            : body.Arm(-1, Eyes + pose.Raised, pose.Elbow, Creases.LongGlove.Drawn(Raised), .9f, .5f, .36f);
        if (Spins) CloseSleeve(clay, body, raised);
        RaisedSleeve(clay, body, raised.Elbow);
        if (Spins) Slope(clay, body, shows.Elbow - body.Shoulder(1));
        if (pose.Hand is { } hand)
            new StatueHand(clay, _glove, Place.Along(raised.Wrist, hand.Up, hand.Back), -1, 1.04f) { IsThumbBelow = true }.Pose(11, hand.Curls);
        else
        {
            var tips = new StatueHand(clay, _fist, Place.Along(raised.Wrist, new(.5f, 1, .2f), new(1, -.2f, -.3f)), -1, 1.08f).Pinch(1);
            clay.As(FigurePart.Weapon, () => LongRose.Lay(clay, Place.Along(tips + new Vector3(1.6f, -.3f, -.9f), new(.95f, .13f, .32f), Vector3.UnitZ)));
        }
        Bands(clay, body, -1, raised);
        clay.IsBefore = false;
        Bands(clay, body, 1, shows);
        // as she spins, it would stand off behind her hair
        if (!Spins)
            clay.Shell(Place.Along(body.Shoulder(1), _chest.Way(.8f, .75f, .1f), _chest.Front), StatueWear.Trimmed(_red, _gold, 1), 9.6f, 9.4f, 9.4f, 46, 56);
    }

    /// <summary>Her gloves end above the elbow.</summary>
    void Bands(Sculpture clay, StatueBody body, int side, (Vector3 Elbow, Vector3 Wrist) arm)
    {
        var joint = Joint(body, side);
        var (upper, fore) = (arm.Elbow - joint, arm.Wrist - arm.Elbow);
        if (Spins)
        {
            Puff(clay, body, side, upper);
            const float from = .94f;
            clay.Lace(arm, _lace, _red, _gold, side < 0 ? 5.6f : 4.5f, from);
            if (side > 0) clay.Lace(arm, _red, _gold, _gold, 3.9f, from + .04f);
            clay.Undersleeve(arm, _brocade);
        }
        clay.Bangle(_gold, Vector3.Lerp(joint, arm.Elbow, !Spins ? .62f : side > 0 ? .58f : .63f), upper, Spins == (side < 0) ? 4.6f : 5.2f, .9f);
        clay.Bangle(_gold, arm.Wrist - fore * (Spins && side < 0 ? 0 : .09f), fore, side < 0 ? 3 : 2.6f, side < 0 ? 1.1f : .8f);
    }

    void Skirts(Sculpture clay, StatueBody body)
    {
        foreach (var (from, to, first, last, flare, wind) in pose.Gown)
            clay.Skirt(body, Gown, .29f, from, to, v => first + (last - first) * v, flare, wind, pose.Folds, 1.4f, _lining, from > 0 ? 9 : Spins ? 2 : 0);
        // a gown that flies out would tear it, and shows what she wears below
        if (Spins) clay.Skirt(body, Petticoat, .29f, .04f, .3f, static _ => 52, 12, new(-3, 0, 2), 4, .4f);
        else clay.Skirt(body, Valance, .3f, 0, 1, static v => 11 + 6 * MathF.Abs(MathF.Sin(v * MathF.PI * 5)), 7, new(-3, 0, 2), 10, 1.6f);
    }

    /// <summary>Both armpits pull at it.</summary>
    static readonly Creases _bodice = new(.8f, new(new(.66f, .06f), new(.46f, .15f), .04f, .8f), new(new(.66f, .44f), new(.4f, .34f), .045f, .8f));

    /// <summary>Brocade lies close round the elbow.</summary>
    void CloseSleeve(Sculpture clay, StatueBody body, (Vector3 Elbow, Vector3 Wrist) arm)
    {
        var (from, elbow, wrist) = (body.Shoulder(-1), arm.Elbow, arm.Wrist);
        var (upper, fore) = ((elbow - from).Unit(), (wrist - elbow).Unit());
        var corner = (upper - fore).Unit();
        clay.Tube(at => IsCrook(at) ? _brocade.Fold : IsWoven(at) ? _woven : _brocade, Vector3.UnitZ,
            [new(Vector3.Lerp(from, elbow, .4f), 3.9f), new(Vector3.Lerp(from, elbow, .72f), 4.1f),
                new(elbow - upper * 1.8f + corner * 2.6f, 3.7f), new(elbow + fore * 1.8f + corner * 2.6f, 3.7f),
                new(Vector3.Lerp(elbow, wrist, .3f), 4.8f), new(Vector3.Lerp(elbow, wrist, .64f), 3.3f), new(Vector3.Lerp(elbow, wrist, .98f), 2.7f)],
            null, body.Group);

        // two short folds fan out from the crook of the arm
        static bool IsCrook(Vector3 at)
        {
            var far = at.Y / .26f;
            return far is > 0 and < 1 && MathF.Min(MathF.Abs(at.X - .4f + .05f * far), MathF.Abs(at.X - .44f - .05f * far)) < .017f * (1 - far);
        }
    }

    /// <summary>With an arm the whole shoulder rises, and takes the cloth of the chest along.</summary>
    void RaisedSleeve(Sculpture clay, StatueBody body, Vector3 elbow)
    {
        var joint = Joint(body, -1);
        var upper = elbow - joint;
        Ring[] side = Spins ? [new(_chest.At(-3, 9, 0), 5), new(_chest.At(-8, 11, -.6f), 6.4f)]
            : [new(_chest.At(-8, 5, 0), 5, 6, 6), new(_chest.At(-12, 8.5f, -.6f), 5.8f, 6.2f, 6.2f)];
        clay.Tube(_red, _chest.Front, [.. side,
            new(joint + upper * .12f, 6.1f), new(joint + upper * .35f, 5.8f), new(joint + upper * .6f, 5.1f)], null, body.Group);
    }

    /// <summary>The shoulder of an arm that is stretched upwards comes nearer to the neck.</summary>
    Vector3 Joint(StatueBody body, int side) => Spins && side < 0 ? _chest.At(-12.4f, 14, 0) : body.Shoulder(side);

    /// <summary>A short sleeve of silk, which a band gathers. On an arm that hangs it lies round the shoulder as well.</summary>
    void Puff(Sculpture clay, StatueBody body, int side, Vector3 upper)
    {
        var (above, root, full) = side < 0 ? (0, 2.4f, 4.4f) : (.2f, .6f, 4.8f);
        clay.Sleeve(Place.Along(Joint(body, side) - upper * above, upper, Vector3.UnitZ),
            at => at.Y * 9 % 1 < .11f ? _gilt : StatueWear.Gathered(_red, at, 1), side < 0 ? 19.5f : 19,
            u => 4.5f + (root - 4.5f) * MathF.Pow(1 - u, 3) + full * MathF.Sin(MathF.Pow(.12f + .88f * u, .8f) * MathF.PI), 8, .4f, group: body.Group);
    }

    /// <summary>From her neck the shoulder falls to an arm that hangs.</summary>
    void Slope(Sculpture clay, StatueBody body, Vector3 upper)
    {
        var joint = body.Shoulder(1);
        clay.Tube(_red, _chest.Front, [new(_chest.At(6, 14.5f, -1), 3.4f), new(_chest.At(11, 12.6f, -1), 5),
            new(joint + upper * .06f, 5.9f), new(joint + upper * .35f, 5.4f), new(joint + upper * .6f, 4.5f)], null, body.Group);
    }

    /// <summary>Laced up to the thigh.</summary>
    Stuff Boot(Vector3 at)
    {
        if (at.X < .25f) return at.X > .235f ? _gold : _cloth;
        var side = MathF.Abs(at.Y - .25f);
        if (side < .05f) return MathF.Abs(side - MathF.Abs(at.X * 30 % 1 - .5f) * .1f) < .009f ? _gold : _lining;
        return side < .058f || MathF.Abs(side - .22f) < .006f ? _gold : _wine;
    }

    Stuff Gown(Vector3 at)
    {
        var up = 1 - at.X;
        if (up < .035f || at.Z is < 1.2f or > 4.4f and < 5) return _gold;
        if (at.Z < 4.4f) return Spins && MathF.Abs(at.X * 17 % 1 - .5f) / .34f + MathF.Abs(at.Z - 2.8f) / 1.1f < 1 ? _gold : _wine;
        // each fold has a depth, and a side that the lamps do not reach
        var off = StatueWear.Pleat(at, pose.Folds);
        if (Spins) return Camellias.On(new((at.Y - .5f) * (32 + 68 * at.X), at.X * 80)) is var thread && thread > 0 ? Sewn(thread, off) : Satin(off, at.X);
        return off > -.03f - .05f * at.X && off < .02f + .18f * at.X ? _valley
            : Stuff.Of(_curtain, .08f + at.X * .42f + (off < .5f - .3f * MathF.Min(1, at.X * 3) ? 0 : .5f));
    }

    /// <summary>Each fold has a side in the shade, and a narrow gleam along its ridge.</summary>
    /// <param name="off">from the depth of the nearest fold</param>
    Stuff Satin(float off, float down)
    {
        var gleam = MathF.Sin(MathF.PI * MathF.Pow(off < 0 ? off + 1 : off, 1.8f));
        return Stuff.Of(_satin, (.3f + .6f * down) * gleam * gleam + .12f * down);
    }

    /// <summary>What is sewn on it lies in the same light.</summary>
    Stuff Sewn(float thread, float off) => Stuff.Of(_thread, thread * (.8f + .2f * MathF.Sin(MathF.PI * MathF.Pow(off < 0 ? off + 1 : off, 1.4f))));

    /// <summary>It lies in the shade of the gown, and only its ridges are lit.</summary>
    Stuff Petticoat(Vector3 at)
    {
        var off = StatueWear.Pleat(at, 4);
        return MathF.Abs(off) < .03f + .12f * at.X ? _pleat.Fold : off > .42f - .16f * at.X ? _ridge : _frill.Fold;
    }

    Stuff Valance(Vector3 at) => at.X > .88f ? _gold : _deep;

    /// <summary>Nine leaves of painted silk in folds, on ribs of gilt wood.</summary>
    void Fan(Sculpture clay, Place hold)
    {
        for (var i = 0; i < PaintedFan.Leaves; i++)
        {
            var (from, to) = (PaintedFan.Turn(i), PaintedFan.Turn(i + 1));
            var rises = i % 2 == 0;
            (float X, float Y) On(float u, float v)
            {
                var (sin, cos) = MathF.SinCos(from + (to - from) * v);
                var far = 5 + u * (PaintedFan.Reach - 5 + 2.4f * MathF.Sin(v * MathF.PI));
                return (sin * far, cos * far);
            }
            Stuff Silk(Vector3 at)
            {
                var (x, y) = On(at.X, at.Y);
                // the picture was painted on flat silk, and breaks where that is folded
                return at.X > .965f ? _ridged : _silk.At(x, y - PaintedFan.Reach / 2 + (rises ? .5f : -.5f) * at.X);
            }
            clay.Sheet(Silk, (u, v) =>
            {
                var (x, y) = On(u, v);
                return hold.At(x, y, (rises ? v : 1 - v) * 2.6f * u);
            }, .3f, null, 40, 12);
        }
        foreach (var side in new[] { -1, 1 })
        {
            var (sin, cos) = MathF.SinCos(PaintedFan.Turn(side < 0 ? 0 : PaintedFan.Leaves));
            // on the card both meet within the fist
            var root = Spins ? new Ring(hold.At(-sin, -cos, -1), 1.2f) : new(hold.At(sin * 3, cos * 3, 1), 1.3f);
            clay.Tube(_gold, hold.Front, [root, new(hold.At(sin * 20, cos * 20, 1), 1.2f),
                new(hold.At(sin * PaintedFan.Reach, cos * PaintedFan.Reach, 1), .7f)], null, 0, 24, 16);
        }
        clay.Gem(_gem, _gold, hold.To(0, Spins ? 7 : 5.6f, 3), 2, 2.4f);
    }
}
