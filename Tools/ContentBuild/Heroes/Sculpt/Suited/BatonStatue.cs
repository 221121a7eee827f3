using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Kanata spins on tiptoe as he gives the great organ its sign.</summary>
/// <param name="isOnCard">where a bird sits on his free hand</param>
sealed class BatonStatue(Suit suit, bool isOnCard = false) : Statue
{
    static readonly Place _hips = Place.World.Turned(-36, 0, -10);
    static readonly Place _chest = Place.World.Turned(2, -4, 15) with { Origin = _hips.At(3, 27, 1) };

    /// <summary>To where his fingers point below a bird, and their back.</summary>
    static readonly (Vector3 Up, Vector3 Back) _perch = (new Vector3(-.69f, .6f, .4f).Unit(), new(.34f, .62f, .75f));

    public override Vector3 Eyes => _chest.At(0, 26.8f, 1) + new Vector3(0, 9.5f, 8);
    public override float Tall => .94f;
    public override float Away => 120;

    const int Pleats = 8;

    /// <summary>The folds of each tail.</summary>
    const int Swings = 3;

    readonly Stuff[] _wing = Stuff.Run("8E3040", "FFB84A", Finish.Leather),
        _breast = [.. Stuff.Run("F0862E", "FFF4B0", Finish.Leather).Select(static stuff => stuff with { Glow = .25f })];

    readonly Stuff _robin = Stuff.Of("F0502E", Finish.Leather, .25f), _beak = Stuff.Of("FFC040", Finish.Leather, .25f),
        _skin = Stuff.Of("FFE2D2", Finish.Skin), _cloth = new(suit.Cloth), _white = new(suit.Panel),
        _glove = new(suit.Panel) { IsGlove = true }, _teal = new(suit.Colour),
        _brocade = Stuff.On(new(suit.Colour), suit.Colour.Mix(Tone.Hex("A8FFE0"), .6f)),
        _lit = new(suit.Cloth.Mix(Tone.Hex("D08AE0"), .5f), Glow: .4f), _deep = Stuff.Of("1E8A80"), _under = Stuff.Of("17666E") with { IsMatt = true },
        _matt = new(suit.Colour) { IsMatt = true, IsDull = true },
        _near = new(suit.Cloth.Mix(Tone.Hex("A070F4"), .5f), Glow: .5f), _far = new(suit.Cloth.Mix(Tone.Hex("0C0524"), .7f)),
        _mint = Stuff.Of("5CDDB8", Finish.Silk), _boot = new(suit.Colour, Finish.Leather),
        _thread = Stuff.Of("FFD468", Finish.Leather, .2f),
        _gold = Stuff.Of("FFCB52", Finish.Metal), _gem = Stuff.Of("2AD88A", Finish.Crystal), _crystal = Stuff.Of("A8FFE0", Finish.Crystal, .3f);

    public override void Build(Sculpture clay)
    {
        var body = new StatueBody(clay, new(18.2f, 13.8f, 9.8f, 12, .88f, .94f), _hips, _chest);
        body.Trunk(Trunk, true);
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 3; i++) clay.Ball(_gold, body.Spot(.4f + i * .055f, .25f + side * .045f, .5f), 1.1f, 1.1f, .6f);
        Arms(clay, body);
        foreach (var side in new[] { -1, 1 }) Leg(clay, body, side);
        Cravat(clay, body);
        clay.Collar(_chest, _ => _teal, .6f, .74f, _deep);
        Coat(clay, body);
        clay.Belt(body, StatueWear.Trimmed(_cloth, _gold, .6f), .315f, .07f, 2.2f);
        clay.Gem(_gem, _gold, body.Spot(.315f, .25f, 3.1f), 2, 2.3f);
    }

    Stuff Trunk(Vector3 at)
    {
        if (at.X > .88f) return _skin;
        if (at.X < .25f) return _cloth;
        var side = MathF.Abs(at.Y - .25f);
        var open = .16f * Vectors.Step(.5f, .82f, at.X);
        if (at.X > .8f || side < open) return _white;
        if (open > 0 && side < open + .01f) return _gold;
        return MathF.Abs(side - .13f) < .004f || side < .004f ? _deep : side < .12f && StatueWear.IsDiamond(at.Y * 27, at.X * 24, .27f) ? _brocade : _teal;
    }

    Stuff Sleeve(Vector3 at) => at.X > .92f ? _white : MathF.Abs(at.Y - .75f) < .03f ? _teal : _cloth;

    /// <summary>The right hand gives the sign, the left one asks us to join in, or holds out a finger.</summary>
    void Arms(Sculpture clay, StatueBody body)
    {
        // the pipes glow behind this one
        Stuff Warm(Vector3 at) => Sleeve(at) is var stuff && ReferenceEquals(stuff, _cloth) ? _lit : stuff;

        clay.IsBefore = true;
        var high = body.Arm(-1, Eyes + new Vector3(-28, 1, 12), new(-.8f, -.7f, .1f), Sleeve);
        var sign = Place.Along(high.Wrist, new(.2f, 1, .1f), new(.88f, -.2f, -.45f));
        var tips = new StatueHand(clay, _glove, sign, -1).Pinch(.7f);
        clay.As(FigurePart.Weapon, () => Baton(clay, Place.Along(tips + new Vector3(1.3f, 0, -.8f), tips - sign.At(4.4f, 5, -4), Vector3.UnitZ)));
        clay.IsBefore = false;
        var free = isOnCard ? Perch(clay, body, Warm) : Ask(clay, body, Sleeve);
        // a cuff follows the turn of the wrist
        Shirt(clay, body, -1, high, sign.Up * .5f);
        Shirt(clay, body, 1, free, isOnCard ? _perch.Up * .3f : default);
    }

    /// <summary>What one sees of it outside his waistcoat: the full sleeve above the elbow, and the cuff.</summary>
    void Shirt(Sculpture clay, StatueBody body, int side, (Vector3 Elbow, Vector3 Wrist) arm, Vector3 bend)
    {
        var (upper, fore) = (arm.Elbow - body.Shoulder(side), arm.Wrist - arm.Elbow);
        clay.Sleeve(Place.Along(body.Shoulder(side) - upper * .3f, upper, Vector3.UnitZ),
            at => StatueWear.Gathered(_white, at, 1), 19,
            // one would look into this one from above
            u => (isOnCard && side > 0 ? 4.8f * MathF.Sqrt(MathF.Min(1, u / .16f)) : 4.8f) + 4.2f * MathF.Sin(MathF.Pow(u, .8f) * MathF.PI), 7, .4f);
        clay.Bangle(_teal, body.Shoulder(side) - upper * .3f + upper.Unit() * 18.6f, upper, 4.7f, 1.3f);
        clay.Sleeve(Place.Along(arm.Elbow + fore * (side < 0 || isOnCard ? .81f : .74f), fore.Unit() + bend, Vector3.UnitZ),
            at => at.X < .16f || isOnCard && at.X is > .74f and < .84f ? _teal : _white, side > 0 && isOnCard ? 4 : 7,
            u => 3.3f + (side < 0 ? 1.1f : isOnCard ? 0 : .8f) * u, 2, .05f);
        if (!isOnCard) return;
        // turned back, and as richly woven as his waistcoat
        clay.Sleeve(Place.Along(arm.Elbow + fore * .86f, -fore, Vector3.UnitZ), at => at.X is < .08f or > .9f ? _gold
            : IsDiamond(at) ? _thread : _teal, 11, u => 4.3f + 2.1f * u, 3, .15f, 0, _deep);
    }

    void Leg(Sculpture clay, StatueBody body, int side)
    {
        // on the card only his thighs are seen, one in the shade of the other
        var cloth = !isOnCard ? _cloth : side < 0 ? _near : _far;
        var seam = side > 0 ? .38f : isOnCard ? .16f : .12f;
        var (knee, foot) = body.Leg(side, _hips.Origin + (side > 0 ? new Vector3(34, -62, -32) : new(-10, -84, 6)), new(side > 0 ? .1f : -.4f, .2f, 1),
            at => at.X > .6f ? at.X < .62f ? _gold : _boot : MathF.Abs(at.Y - seam) < .04f ? _teal : cloth, isOnCard ? .4f : .9f);
        clay.Shoe(Place.Along(foot, knee - foot, new(side * .3f, -1, .4f)),
            at => at.X is > .44f and < .5f ? _gold : at.X > .82f ? _white : _boot, _gold, 2);
    }

    void Coat(Sculpture clay, StatueBody body)
    {
        if (isOnCard)
        {
            clay.IsLight = true;
            Tailcoat(clay, body);
            clay.IsLight = false;
        }
        else clay.Skirt(body, Pleated, .29f, -.06f, .5f, _ => 22.5f, 9, new(-2, 0, 3), Pleats, 1.2f, _deep);
        clay.AsPride(() =>
        {
            if (isOnCard) Flying(clay, body.On(.29f, .74f, 1));
            else Tail(clay, body.On(.28f, .79f, 1), -1, .9f, 6);
            Tail(clay, body.On(.29f, .65f, 2), 1, .9f, -36);
        });
    }

    (Vector3 Elbow, Vector3 Wrist) Perch(Sculpture clay, StatueBody body, Func<Vector3, Stuff> sleeve)
    {
        var arm = body.Arm(1, body.Shoulder(1) + new Vector3(19.4f, -8.4f, 10), new(.35f, -1, 0), sleeve, 1.04f);
        var palm = Place.Along(arm.Wrist, _perch.Up, _perch.Back);
        new StatueHand(clay, _glove with { Glow = .5f }, palm, 1, 1.08f).Pose(1, (16, 20, 14), (46, 84, 50), (58, 92, 56), (76, 98, 60));
        var finger = palm.At(2.6f, 14, .1f);
        clay.As(FigurePart.Guest, () => clay.Sized(1.2f, finger, () => new PerchedBird(clay, _robin, at => PerchedBird.Feather(_wing, at, 5, 14), _beak)
            { Breast = at => PerchedBird.Feather(_breast, at, 9, 18) }.Sit(Place.World.Turned(-48, -12) with { Origin = finger })));
        return arm;
    }

    (Vector3 Elbow, Vector3 Wrist) Ask(Sculpture clay, StatueBody body, Func<Vector3, Stuff> sleeve)
    {
        var arm = body.Arm(1, body.Shoulder(1) + new Vector3(4.5f, -5, 35), new(-.1f, -1, 0), sleeve);
        var palm = Place.Along(arm.Wrist, new(.62f, .7f, .35f), new(.3f, -.1f, -.9f));
        // so much bent, a wrist would come through
        clay.Ball(_glove, palm.To(0, -1.4f, 0), 2.9f, 2.4f, 2.9f, body.Group);
        new StatueHand(clay, _glove, palm, 1, .82f).Pose(8, (2, 6, 4), (6, 10, 6), (10, 12, 8), (12, 16, 8));
        return arm;
    }

    /// <summary>Large ones run round his cuffs.</summary>
    static bool IsDiamond(Vector3 at) => MathF.Abs(at.Y * 6 % 1 - .5f) / .34f + MathF.Abs(at.X - .43f) / .24f < 1;

    Stuff Pleated(Vector3 at) => Pleated(at, Pleats);

    Stuff Pleated(Vector3 at, int folds) =>
        at.Z < 1.2f ? _gold : MathF.Abs(StatueWear.Pleat(at, folds)) < .04f + .1f * at.X ? _deep.Fold : _teal;

    /// <summary>It opens over his trousers, below the two points of his waistcoat.</summary>
    void Tailcoat(Sculpture clay, StatueBody body)
    {
        const int folds = 4;
        clay.Skirt(body, at => Pleated(at, folds), .29f, -.15f, .06f, static v => 46 - 24 * v, 14, new(10, 4, 0), folds, 1.2f, _mint);
        clay.Skirt(body, Waistcoat, .29f, .06f, .44f, static v => 8 + 9 * (1 - MathF.Abs(MathF.Abs(v * 2 - 1) - .4f) / .6f), 2.5f, new(0, 0, 1), 0, 1.2f,
            _deep);

        // a fold opens beside each of its seams
        Stuff Waistcoat(Vector3 at)
        {
            if (at.Z < 1.1f) return _gold;
            var seam = .2f + .3f * MathF.Round((at.Y - .2f) / .3f);
            return MathF.Abs(at.Y - seam) < .01f ? _deep : at.Y > seam && at.Y - seam < .13f * at.X - .02f ? _teal.Folded(.5f) : _teal;
        }
    }

    /// <summary>The tails of his coat swing out as he spins, and show their lining where they turn over.</summary>
    /// <param name="lift">how far its end flies up; below 0 it falls</param>
    void Tail(Sculpture clay, Vector3 root, int side, float wide, float lift)
    {
        Vector3 At(float x, float y, float z) => root + new Vector3(x * side * wide, y + lift * x / 94, z);
        clay.Band(at => at.Z < .9f ? _gold : at.Z is > 2.6f and < 3.4f ? _white
            : MathF.Sin(at.Y * Swings * MathF.Tau + at.X * 5) < -1 + .1f + .5f * at.X ? _deep.Fold : _teal,
            [new(At(-2, 4, 0), 6), new(At(16, -8, -4), 9), new(At(38, -11, 2), 12), new(At(58, -24, 8), 12), new(At(76, -30, 4), 8),
                new(At(94, -24, -2), 2)],
            u => new Vector3(0, 1, .5f - 1.7f * Vectors.Step(.35f, .9f, u)) * side, Swings, _mint);
    }

    /// <summary>On the card one of them streams out broad: each fold is sharp in its depth, and where its border turns over one sees the lining.</summary>
    void Flying(Sculpture clay, Vector3 root)
    {
        const int folds = 3;
        clay.As(FigurePart.Loose, () => clay.Sheet(at =>
        {
            at.Y = 1 - at.Y;
            var over = at.Y - .8f - .09f * MathF.Sin(at.X * 15 + 1) * (.3f + at.X);
            if (at.Z < 1 || MathF.Abs(over) < .016f) return _gold;
            if (over > 0) return _under;
            if (IsSewn(at)) return _thread;
            var off = StatueWear.Pleat(at, folds);
            return off > -.02f && off < .03f + .1f * at.X ? _deep.Fold : _matt;
        }, (u, up) =>
        {
            // woven upwards, it turns its outer side to us
            var v = 1 - up;
            // no fold runs straight, and some end on the way
            var fold = MathF.Abs(MathF.Sin(StatueWear.Folded(v, folds) * MathF.PI + .5f * u)) - .5f
                + .8f * MathF.Sin(u * 8 + v * 9) * u;
            var (wide, sway) = (9 + 30 * MathF.Pow(u, .8f), 9 * MathF.Sin(u * 6.5f + v * 1.6f) * u);
            return root + new Vector3(-80 * u + 14 * v * u, -2 - 26 * u * u + sway - wide * (v - .16f * u) + 2.6f * fold * u,
                5 * fold * (.3f + u) + 8 * v * u);
        }, .5f, _mint, 60, 120));
    }

    /// <summary>Diamonds and two cords of gold thread run along its upper border.</summary>
    static bool IsSewn(Vector3 at) => at.Y is > .05f and < .062f or > .2f and < .212f
        || MathF.Abs(at.X * 15 % 1 - .5f) / .36f + MathF.Abs(at.Y - .131f) / .052f < 1;

    /// <summary>It is tied in a bow.</summary>
    void Cravat(Sculpture clay, StatueBody body)
    {
        clay.IsLight = true;
        var knot = body.Spot(.7f, .25f, 2);
        foreach (var side in new[] { -1, 1 })
        {
            // gathered at the knot, and wide at its end
            var end = knot.Turned(0, 0, side * 156);
            clay.Sheet(at => at.X > .84f ? _white : _teal, (u, v) => end.At((v * 2 - 1) * (1 + 1.6f * MathF.Sqrt(u)), 14 * u,
                1.6f * MathF.Sin(u * MathF.PI) * MathF.Cos((v - .5f) * MathF.PI) + .2f * (1 - u) * MathF.Sin(v * 16)), .3f, null, 24, 24);
            // a loop is full and round, and one looks into it beside the knot
            var loop = knot.Turned(0, 0, side * 84);
            clay.Loop(loop, _teal, _white, _deep);
        }
        clay.Gem(_gem, _gold, knot.To(0, 0, 1.8f), 2, 2.3f);
        clay.IsLight = false;
    }

    void Baton(Sculpture clay, Place hold)
    {
        clay.Tube(_gold, hold.Front, [new(hold.At(0, -7, 0), .6f), new(hold.At(0, -5, 0), 1.8f), new(hold.At(0, 0, 0), 1.3f), new(hold.At(0, 5, 0), .9f)],
            null, 0, 30, 20);
        clay.Tube(_crystal, hold.Front, [new(hold.At(0, 4, 0), .85f), new(hold.At(0, 15, 0), .7f), new(hold.At(0, 26.5f, 0), .25f)], null, 0, 30, 16);
    }
}
