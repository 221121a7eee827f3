using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Haru runs through the tape, his trident held high.</summary>
/// <param name="strides">one foot lands on the track, and the other pushes off from it</param>
sealed class TridentStatue(Suit suit, bool strides = false) : Statue
{
    readonly Place _hips = Hips(strides), _chest = Chest(strides);

    static Place Hips(bool strides) => strides ? Place.World.Turned(42, 14, -6) : Place.World.Turned(18, 16, -8);
    static Place Chest(bool strides) => strides ? Place.World.Turned(-12, 30, -16) with { Origin = Hips(strides).At(0, 31, 2) }
        : Place.World.Turned(-16, 18, -18) with { Origin = Hips(strides).At(0, 29, 5) };

    public override Vector3 Eyes => _chest.At(0, 25, 1) + new Vector3(0, 11, 8);
    public override float Away => 120;
    public override float Tall => .88f;

    /// <summary>The track, below the heel that lands.</summary>
    public override Place? StandsOn => strides ? Place.World with { Origin = _hips.Origin - Vector3.UnitY * 67.5f } : null;

    static readonly Stuff _cotton = Stuff.Of("FFF4E2", glow: .3f) with { IsGlove = true };

    readonly Stuff _cloth = new(suit.Cloth), _panel = new(suit.Panel), _yellow = new(suit.Colour),
        _glove = strides ? _cotton : Stuff.Of("FFA52E", Finish.Leather),
        _orange = Stuff.Of("E8683A"), _gold = Stuff.Of("FFD25A", Finish.Metal), _steel = Stuff.Of("D8DCF4", Finish.Metal), _track = Ground("6A78BC", 0),
            _belt = Stuff.Of("2A3A5A", Finish.Leather), _bright = Stuff.Of("FFE48A", Finish.Leather, .4f), _brass = Stuff.Of("F0902A", Finish.Leather),
            _gilt = Stuff.Of("FFB63A", Finish.Leather),
        _shine = Ground("FFFDF0", .8f), _lit = Ground("FFD83A", .5f), _shady = Ground("F08C1E", .4f),
        _gem = Stuff.Of("FFB02A", Finish.Crystal), _edge = Stuff.Of("F4F6FF"), _tape = Stuff.Of("F0384A"),
        _wing = Stuff.Of("F8FCFF");

    readonly Stuff _satin = Stuff.Of("E8303E", Finish.Silk, .2f);

    /// <summary>The fist that he throws up is out of his own shade.</summary>
    readonly Stuff _sunny = strides ? _cotton : Stuff.Of("FFA52E", Finish.Leather, .35f), _sunnyCuff = Stuff.Of("E8683A", glow: .35f);

    /// <summary>Of the foot that has pushed off, which would be lost on the dark squares.</summary>
    readonly Stuff _sunnyShoe = Stuff.Of("F4501E", glow: .3f), _sunnySole = Stuff.Of("FFFFFF", glow: .5f);

    readonly Stuff _sunnyHose = Stuff.Of("FF7A00", Finish.Leather, .78f);

    static Stuff Ground(string colour, float glow) => Stuff.Of(colour, Finish.Leather, glow) with { Kind = "prong" };

    public override void Build(Sculpture clay)
    {
        var body = new StatueBody(clay, new(16, 13, strides ? 14.6f : 10.2f, strides ? 11 : 12, .9f, strides ? 1.04f : .94f)
            { Elbows = strides ? 1 : 0 }, _hips, _chest);
        Trunk(body);
        Arms(clay, body);
        Legs(clay, body);
        clay.Belt(body, strides ? StatueWear.Trimmed(_belt, _gold, .9f) : _ => _belt, .275f, strides ? .066f : .05f, .6f);
        clay.Ball(_gold, body.Spot(.275f, .25f, 1.4f), 6, 5.4f, 1.6f);
        clay.Gem(_gem, _gold, body.Spot(.275f, .25f, 2.6f), 2.6f, 3);
        clay.Belt(body, StatueWear.Trimmed(_panel, _gold, .4f), .865f, .07f, .8f);
        clay.As(FigurePart.Loose, () => Tape(clay, body));
    }

    void Trunk(StatueBody body)
    {
        var breeches = strides ? _ => _satin : Creases.Trunk.Drawn(_ => _yellow);
        body.Trunk(Creases.Twisted.Drawn(at =>
        {
            var side = MathF.Abs(at.Y - .25f);
            if (at.X > .82f) return _cloth;
            if (at.X < .27f) return breeches(at);
            if (side < .055f) return side < .004f ? _gold : _panel;
            if (side < .064f) return _gold;
            return at.X > .64f - side * .4f ? at.X < .655f - side * .4f ? _panel : _yellow : _cloth;
        }), true);
    }

    /// <summary>He has won: one fist pumps, the other hand lifts the trident.</summary>
    void Arms(Sculpture clay, StatueBody body)
    {
        Stuff Sleeve(Vector3 at) => at.X < .15f ? _yellow : at.X < .16f ? _panel : at.X < .74f ? _cloth : at.X is < .76f or > .9f ? _orange : _glove;

        var shaft = new Vector3(strides ? -.1f : -.03f, .86f, .4f).Unit();
        var grip = body.Shoulder(1) + (strides ? new Vector3(16, -4, 27) : new(14.6f, -9, 29));
        var held = body.Hold(1, grip, shaft, 1.8f, new(.7f, -1, strides ? .8f : 0), Sleeve, _glove, 1.1f, strides ? .86f : 1, shown: 50);
        if (strides) Slope(clay, body, held.Elbow - body.Shoulder(1));
        const float size = .93f;
        var hold = Place.Along(strides ? grip - shaft * 5 : grip, shaft, new(-.3f, 0, 1));
        clay.As(FigurePart.Weapon, () => Trident(clay, hold with { Right = hold.Right * size, Up = hold.Up * size }));
        var pumped = body.Arm(-1, body.Shoulder(-1) + new Vector3(-16, -1, 23), new(-.4f, -1, 0),
            at => at.X < .74f ? Sleeve(at) : at.X is < .76f or > .9f and < .94f ? _sunnyCuff : _sunny, strides ? 1.14f : 1);
        new StatueHand(clay, _sunny, Place.Along(pumped.Wrist, pumped.Wrist - pumped.Elbow, new(-.7f, .2f, -1)), -1, 1.14f, body.Group).Fist();
    }

    /// <summary>One foot is ahead, the other pushes off.</summary>
    void Legs(Sculpture clay, StatueBody body)
    {
        var (ahead, knee) = strides ? (new Vector3(49, -55, 9), new Vector3(.3f, 1, .55f)) : (new(13, -22, 7), new(.9f, 1.1f, .8f));
        foreach (var side in new[] { -1, 1 })
        {
            var leg = side > 0 ? body.Leg(side, _hips.Origin + ahead, knee, Trousers, .5f)
                : strides ? body.Leg(side, _hips.Origin + new Vector3(-46, -15, -50), new(.2f, -1, .3f), Stretched, .5f)
                : body.Leg(side, _hips.Origin + new Vector3(-46, -72, -12), new(-.3f, .2f, 1), Trousers, .5f);
            var shin = leg.Knee - leg.Ankle;
            if (strides && side < 0) Haunch(clay, body, leg.Knee);
            if (strides) new RunningShorts(clay, body, _satin, _panel, _gold).Leg(side, leg.Knee);
            if (side > 0 || strides)
            {
                var cap = Place.Along(leg.Knee, leg.Knee - (leg.Ankle + _hips.Origin) / 2 + Vector3.UnitZ * (side < 0 ? 40 : strides ? 44 : 14), shin);
                if (strides) clay.Shell(cap.To(0, 2.8f, -1), Knee, 7, 7.6f, 6.8f, 46, 42, isRound: true);
                else clay.Shell(cap, Knee, 7.6f, 8.2f, 8, 60, 46);
            }
            // the one that comes at us would hide its ankle behind the top of a boot
            if (side < 0)
                clay.Sleeve(Place.Along(leg.Ankle, shin, Vector3.UnitZ), at => at.X > .86f ? _panel : strides ? _sunnyShoe : _orange, 30,
                    strides ? Calf : u => 2.9f + 3.8f * Vectors.Step(0, .8f, u) - .5f * Vectors.Step(.8f, 1, u), 2, .1f);
            Shoe(clay, side, leg.Ankle, shin);
        }
    }

    /// <summary>It is full where it pushes off, and slim at the ankle and below the knee.</summary>
    static float Calf(float up) => 2.8f + 5.2f * Vectors.Step(0, .68f, up) - 2 * Vectors.Step(.8f, 1, up);

    /// <summary>His hip runs on into the leg that is stretched back.</summary>
    void Haunch(Sculpture clay, StatueBody body, Vector3 knee)
    {
        var joint = _hips.At(-5.4f, -2, 0);
        clay.Tube(_satin, _hips.Front, [new(_hips.At(-1, 13, 1), 8.8f), new(_hips.At(-4, 1, 1.5f), 10),
            new(Vector3.Lerp(joint, knee, .2f), 9.8f), new(Vector3.Lerp(joint, knee, .36f), 7)], null, body.Group, 40, 48);
    }

    void Shoe(Sculpture clay, int side, Vector3 at, Vector3 shin)
    {
        var ankle = Place.Along(at, side > 0 ? new(strides ? -.25f : .22f, 1, 0) : shin,
            side > 0 ? new(.9f, 0, .45f) : strides ? new(-.6f, -.8f, .1f) : new(-.1f, -1, .5f));
        var (shoe, sole) = strides && side < 0 ? (_sunnyShoe, _sunnySole) : (_orange, _wing);
        clay.Shoe(ankle, on => on.X > .72f ? _panel : on.Y is > .2f and < .3f && on.X * 16 % 1 < .4f ? _panel : shoe,
            sole, 1, side > 0 ? 1.2f : strides ? 1.16f : 1.12f, flexed: strides && side < 0 ? 42 : 0);
        // a thick sock goes into the shoe that comes at us
        if (side < 0) clay.Hoop(_panel, Place.Along(ankle.At(0, 3.4f, -.4f), ankle.Front, ankle.Up), 4, 1.3f);
        else
        {
            clay.Tube(on => on.X > .88f ? _panel : _orange, ankle.Front, [new(at - shin * .06f, 3.8f), new(at + shin * .08f, 3.7f, 3.7f, 4),
                new(at + shin * .22f, 3.8f, 3.6f, 4.7f), new(at + shin * .4f, 5.1f, 4.2f, 6.7f),
                new(at + shin * .56f, 5.8f, 4.7f, 7.6f), new(at + shin * .68f, 5.8f, 5, 7.4f)]);
            clay.Bangle(_panel, at + shin * .05f, shin.Unit() + ankle.Up, 4.2f, 1.2f);
        }
        // its wing is on the side that we see
        var outer = MathF.Sign(ankle.Right.Z);
        for (var i = 0; i < 3; i++)
            clay.Leaf(Place.Along(ankle.At(outer * 4.6f, i * 1.6f - 3, -2), new(-1 + .2f * i, .3f + i * .45f, .2f), Vector3.UnitZ), _ => _wing,
                15 - i * 2, 4, -2);
    }

    /// <summary>The leg that has pushed off would be lost on the track. As far as the shorts reach it may come through them.</summary>
    Stuff Stretched(Vector3 at) => at.X < .21f ? _satin : Trousers(at) is var stuff && ReferenceEquals(stuff, _yellow) ? _sunnyHose : stuff;

    /// <summary>From his neck the shoulder falls to the arm with the trident.</summary>
    void Slope(Sculpture clay, StatueBody body, Vector3 upper)
    {
        var joint = body.Shoulder(1);
        clay.Tube(_yellow, _chest.Front, [new(_chest.At(5, 14.6f, -1), 3.4f), new(_chest.At(10, 13, -1), 4.6f), new(joint + upper * .04f, 5.2f),
            new(joint + upper * .14f, 4.9f)], null, body.Group);
    }

    /// <summary>A spark on each side, or a single one on a small plate.</summary>
    Stuff Knee(Vector3 at)
    {
        if (at.Z < 1.1f) return _gold;
        var (x, y) = (MathF.Abs(MathF.Abs(at.Y - .5f) - (strides ? 0 : .22f)) / (strides ? .3f : .17f), MathF.Abs(at.X - .5f) / .3f);
        var isStar = MathF.Sqrt(x) + MathF.Sqrt(y) < 1;
        return isStar == strides ? _panel : _orange;
    }

    Stuff Trousers(Vector3 at)
    {
        if (strides && at.X < .2f) return _satin;
        if (at.X < .65f) return at.X > .63f ? _gilt : MathF.Abs(MathF.Abs(at.Y - .25f) - .2f) < .03f * Vectors.Step(.04f, .2f, at.X) ? _panel : _yellow;
        return at.X > .66f ? at.X < .69f ? _panel : _orange : MathF.Abs(at.Y - .25f) < .035f ? _yellow : _cloth;
    }

    /// <summary>It has torn off at its posts, lies round his chest, and both its ends whip back.</summary>
    void Tape(Sculpture clay, StatueBody body) => clay.Sheet(at => at.X is < .12f or > .88f ? _edge : IsDrawn(at) ? _tape.Folded(.75f) : _tape, (u, v) =>
    {
        var aside = v * 2 - 1;
        var (side, far) = (MathF.Sign(aside), MathF.Abs(aside));
        // his chest is turned, so that one sees more of its right side
        var at = body.On(.55f + .02f * side * MathF.Min(far * 2.2f, 1), .25f - Math.Clamp(aside * 2.2f, -1, 1) * (side > 0 ? .36f : .25f), 2);
        var off = 2 * MathF.Pow(MathF.Max(0, far - .4f), 1.6f);
        var end = new Vector3((side < 0 ? -68 : 83) * (strides ? 1.44f : 1) * off, 12 * off + 15 * off * MathF.Sin(far * 15)
            - (strides && side > 0 ? 9 * Vectors.Step(.4f, .5f, far) : 0), -44 * off);
        return at + end + new Vector3(0, 1, .4f * MathF.Sin(far * 12) * off) * ((.5f - u) * (7.6f - 1.8f * StatueBody.Bump(aside, Taut, .07f)));
    }, .25f, null, 24, 200);

    /// <summary>Where his chest stretches it most, seen from its middle to one of its ends.</summary>
    const float Taut = -.02f;

    /// <summary>It is drawn together there in three folds, which run out to both sides.</summary>
    static bool IsDrawn(Vector3 at)
    {
        var far = MathF.Abs(at.Y * 2 - 1 - Taut) / .14f;
        return far < 1 && new[] { .3f, .5f, .7f }.Any(fold => MathF.Abs(at.X - fold - (fold - .5f) * .5f * far) < .055f * (1 - far));
    }

    void Trident(Sculpture clay, Place hold)
    {
        clay.Tube(at => at.X * 14 % 1 < .1f ? _gold : at.Y switch { > .2f and < .3f => _track, > .3f and < .38f => _shine, _ => _steel }, hold.Front,
            [new(hold.At(0, -22, 0), 1.9f), new(hold.At(0, -2, 0), 1.8f), new(hold.At(0, 19, 0), 1.9f)], null, 0, 60, 24);
        clay.Ball(_gold, hold.To(0, -23, 0), 2.8f, 3, 2.8f);
        // one forged piece: two arms grow out of the socket, and each runs out into its blade
        clay.Tube(Forged, hold.Front, [new(hold.At(0, 13, 0), 2.4f), new(hold.At(0, 17, 0), 4.2f, 3.4f, 3.4f), new(hold.At(0, 23, 0), 4.6f, 3.6f, 3.6f),
            new(hold.At(0, 28, 0), 2.8f, 2.2f, 2.2f), new(hold.At(0, 34, 0), 1.8f, .8f, .8f)], null, 0, 40, 40);
        foreach (var side in new[] { -1, 1 })
            clay.Tube(Forged, hold.Front, [new(hold.At(side * 1.5f, 19, 0), 3.2f), new(hold.At(side * 6.5f, 19.2f, 0), 3.1f),
                new(hold.At(side * 10.2f, 22.4f, 0), 2.8f), new(hold.At(side * 11.3f, 27.4f, 0), 2.4f, 1.8f, 1.8f),
                new(hold.At(side * 11.1f, 33, 0), 1.7f, .8f, .8f)], null, 0, 48, 40);
        clay.Gem(_gem, _gold, hold.To(0, 21.6f, 3.4f), 2.8f, 3.3f);
        for (var i = -1; i <= 1; i++) Prong(clay, hold.To(i * 11.1f, 28.6f, 0).Turned(0, 0, i * 3), i == 0 ? 28 : 22.5f, i * -1.2f);
    }

    /// <summary>It is dark below, and the noon lies on it in one band.</summary>
    Stuff Forged(Vector3 at) => at.Y switch
    {
        > .1f and < .17f => _shine, > .04f and < .26f => _bright, > .26f and < .46f or < .04f => _gilt, _ => _brass
    };

    /// <summary>A blade with barbs, ground to a ridge: one side of that is in the sun, and mirrors it.</summary>
    /// <param name="bend">how far its point lies off the straight way</param>
    void Prong(Sculpture clay, Place root, float length, float bend)
    {
        (float X, float Y)[] half = [(1.8f, 0), (2, .14f), (5.4f, .2f), (4.4f, .36f), (3.4f, .58f), (2, .8f), (0, 1)];
        (float X, float Y)[] outline = [(-1.8f, 0), .. half, .. half[1..^1].Reverse().Select(static p => (-p.X, p.Y))];
        clay.Plate(at =>
        {
            var t = at.Y / length;
            var aside = at.X - bend * t * t;
            return aside > 0 ? _shady : aside > -1.1f * (1 - t) || (at.Y - aside) % 11 is > 7 and < 8.6f ? _shine : _lit;
        }, _bright, root, [.. outline.Select(p => (p.X + bend * p.Y * p.Y, p.Y * length))], 1.6f, 1.2f);
    }
}
