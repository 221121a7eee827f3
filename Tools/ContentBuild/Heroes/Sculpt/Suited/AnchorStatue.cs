using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Gou on deck with his anchor, and a gale in his coat.</summary>
sealed partial class AnchorStatue(Suit suit, AnchorPose pose) : Statue
{
    readonly Place _chest = pose.Chest;

    public override Vector3 Eyes => _chest.At(0, 27, 1) + new Vector3(0, pose.Neck, 8);
    public override float Tall => pose.Tall;
    public override float Away => pose.Away;

    /// <summary>Of the points of the anchor one side looks at the sun, and the other at the sea.</summary>
    readonly Stuff[] _sunny = [.. Stuff.Run("8E86C0", "FFD8B4", Finish.Leather).Select(static stuff => stuff with { Glow = .3f })],
        _shady = Stuff.Run("5A5694", "A09ED4", Finish.Leather);

    readonly Stuff _under = new(suit.Panel) { Kind = "under" };
    readonly Stuff _skin = Stuff.Of("C58A66", Finish.Skin), _cloth = new(suit.Cloth), _panel = new(suit.Panel), _colour = new(suit.Colour),
        _plate = new(suit.Colour, Finish.Leather), _boot = pose.Hurls ? Stuff.Of("D83A42", Finish.Leather, .45f)
            : new(suit.Colour, Finish.Leather, .68f), _gold = Stuff.Of("FFC23A", Finish.Metal),
        _glove = Stuff.Of("F2EEEA") with { IsGlove = true },
        _gem = Stuff.Of("F0386A", Finish.Crystal), _iron = Stuff.Of("7672A4", Finish.Metal) with { Kind = SeaIron.Kind },
        _bright = Stuff.Of("A09CCC", Finish.Metal) with { Kind = SeaIron.Kind },
        _top = Stuff.Of("726CA8", Finish.Leather) with { Kind = SeaIron.Kind },
        _lit = Stuff.Of("B4ACE4", Finish.Leather, .25f) with { Kind = SeaIron.Kind },
        _deep = Stuff.Of("342E5C", Finish.Leather), _white = Stuff.Of("FFF8EE", glow: pose.Hurls ? .62f : .42f) with { Kind = "trousers" },
        _wood = Stuff.Of("E0A468", glow: .35f),
        // wet planks are as blue as the wave
        _plank = Stuff.Of("8E96C8", glow: .35f), _seam = Stuff.Of("4A4684"),
        // of the cloak that flies behind him one sees nothing else
        _lining = pose.Hurls ? Stuff.Of("DC3030", glow: .24f) : Stuff.Of("E0602E"),
        _thread = Stuff.On(new(suit.Cloth), "FFC85A"),
        _woven = Stuff.On(Stuff.Of("DC3030"), "FFA050"),
        _feathers = Stuff.Of("FFFAF2", glow: .1f), _wing = Stuff.Of("B8B4DC") with { Kind = "wing" },
        _tips = Stuff.Of("4A3A68") with { Kind = "wing" }, _beak = Stuff.Of("FF9A2E");

    /// <summary>Those of the trousers on a thigh that comes at us: the knee pulls them straight.</summary>
    static readonly Creases _lunging = new(1.85f, new(new(.45f, .3f), new(.3f, .36f), .05f, -.8f), new(new(.45f, .42f), new(.28f, .46f), .05f, -.8f),
        new(new(.1f, .1f), new(.37f, .3f), .1f, .9f), new(new(.1f, .34f), new(.3f, .42f), .08f, .9f),
        // and they clasp its cap
        new(new(.56f, .48f), new(.52f, .3f), .05f, -1.4f), new(new(.43f, .41f), new(.475f, .32f), .05f, 1.3f));

    /// <summary>Where they sit on the arms of the anchor: along both, across from the outer edge to the inner one, and how large.</summary>
    static readonly (float Along, float Across, float Size)[] _barnacles = [(-.62f, .3f, 1.5f), (-.55f, .56f, 1.1f), (-.7f, .62f, .9f), (-.49f, .3f, .8f),
        (.7f, -.3f, 1.5f), (.62f, -.55f, 1.1f), (.79f, -.52f, 1), (.56f, -.24f, .8f), (.5f, .4f, 1.2f), (.58f, .62f, .9f)];

    public override void Build(Sculpture clay)
    {
        var body = new StatueBody(clay, new(23.5f, 19, 14.6f, 15.6f, 1.3f, pose.Hurls ? 1.06f : 1.14f), pose.Hips, _chest);
        body.Trunk(Trunk);
        Braid(clay, body);
        if (pose.Hurls) Hurl(clay, body);
        else if (pose == AnchorPose.Haul) Haul(clay, body);
        else Salute(clay, body);
        Leg(clay, body, -1, pose.Left, pose.LeftKnee);
        Leg(clay, body, 1, pose.Right, pose.RightKnee);
        foreach (var side in new[] { -1, 1 }) Epaulette(clay, body, side);
        clay.Belt(body, StatueWear.Trimmed(_panel, _gold, .5f), .865f, .075f, .8f);
        clay.Belt(body, StatueWear.Trimmed(_colour, _gold, .5f), .285f, .11f, 1, 0, 3);
        clay.Gem(_gem, _gold, body.Spot(.285f, .25f, 1.6f), 2.6f, 3.4f);
        // the coat is open in front
        clay.Skirt(body, StatueWear.Trimmed(_cloth, _gold, .9f), .25f, pose.Coat.From, pose.Coat.To, v => 27 + 12 * MathF.Sin(v * MathF.PI), 8,
            pose.Coat.Wind, 5, 1.4f, _lining);
        if (pose.Sash is var (from, to, wind))
            clay.Skirt(body, at => at.Z < .9f || at.X is > .64f and < .662f ? _gold
                : at.X > .66f && StatueWear.IsWave(new(at.Y * 26, at.X * 35), 3.2f, .1f) ? _thread : _cloth,
                .25f, from, to, v => 30 + 10 * v, 5, wind, 2, 1.6f);
        clay.AsPride(() => clay.As(FigurePart.Loose, () => Cloak(clay)));
        clay.As(FigurePart.Ground, () => Deck(clay));
    }

    Stuff Trunk(Vector3 at)
    {
        var side = MathF.Abs(at.Y - .25f);
        if (at.X < .24f) return _white;
        if (at.X > .88f) return _skin;
        var open = at.X > .8f ? 1 : .66f * StatueBody.Lapel(at.X);
        return side < open ? at.Y > .287f ? _under : _panel : side < open + .008f ? _gold : _cloth;
    }

    /// <summary>From button to button.</summary>
    void Braid(Sculpture clay, StatueBody body)
    {
        for (var row = .46f; row < .72f; row += .085f)
        {
            clay.Tube(_gold, _chest.Front, [.. Enumerable.Range(-4, 9).Select(i =>
                new Ring(body.On(row + .006f * MathF.Abs(i), .25f + i * .021f, .5f), .7f))], null, 0, 24, 12);
            foreach (var side in new[] { -1, 1 }) clay.Ball(_gold, body.Spot(row + .024f, .25f + side * .084f, .6f), 1.5f, 1.5f, 1);
        }
    }

    void Leg(Sculpture clay, StatueBody body, int side, Vector3 foot, Vector3 bends)
    {
        var isBeforeHim = side < 0 && pose.Hurls;
        // of that leg one sees the knee, below which its boot begins
        var boot = isBeforeHim ? .61f : .46f;
        Stuff Trousers(Vector3 at) => at.X > boot ? _boot : at.X > boot - .02f ? _gold
            : MathF.Abs(at.Y - (side < 0 ? .46f : .04f)) is var off && off > .03f || at.X < (isBeforeHim ? .28f : .22f) ? _white
            : off < .012f ? _gold : _cloth;
        var (knee, ankle) = body.Leg(side, foot, bends, isBeforeHim ? _lunging.Drawn(Trousers) : Trousers, isBeforeHim ? .4f : .8f);
        clay.Shoe(Place.Along(ankle, knee - ankle, new(side * .5f, -.1f, 1)), at => at.X > .8f ? _gold : _boot, _cloth, 2, 1.2f);
        if (isBeforeHim)
        {
            // its boot is turned over below the knee
            var (shin, calf) = (ankle - knee, (pose.Hips.Origin - knee).Unit());
            clay.Sleeve(Place.Along(knee + shin * .16f + calf, -shin, Vector3.UnitZ), StatueWear.Trimmed(_boot, _gold, 1), 5.4f,
                u => 7.2f + .8f * u, 2, .1f);
            Cap(clay, Place.Along(knee, (knee - ankle).Unit() + (pose.Hips.Origin - knee).Unit() * .4f, new(-.3f, .2f, 1)).To(.2f, .6f, 7));
            return;
        }
        // its boot has a plate for the knee
        var bend = (knee - ankle).Unit() + (knee - pose.Hips.Origin).Unit() + Vector3.UnitZ * .6f;
        Guard(clay, Place.Along(knee - bend.Unit() * 1.5f, bend, ankle - knee));
    }

    void Epaulette(Sculpture clay, StatueBody body, int side)
    {
        // the plate of a raised arm lies flatter
        var isRaised = side < 0 && pose == AnchorPose.Salute;
        // and that below the chain ends before it
        var slope = isRaised ? .2f : side > 0 && pose.Hurls ? .37f : .55f;
        var joint = Place.Along(body.Shoulder(side) + _chest.Up * (isRaised ? 1.5f : -.5f), _chest.Way(side * slope, .9f, .1f),
            _chest.Front);
        clay.Shell(joint, StatueWear.Trimmed(_plate, _gold, 1.3f), side > 0 && pose.Hurls ? 14 : 12.5f, 11, 11.5f, 58, 62);
        // fringes hang from its front and its outer side, unless the anchor's ring is before them
        for (var i = -15; i <= 7 && !isRaised && (side < 0 || !pose.Hurls); i++)
        {
            var (x, z) = i < -7 ? (1.01f + (i + 7) * .2f, 1.08f) : (1.01f, i * -.145f);
            var root = joint.At(side * MathF.Sin(x) * 12.5f * (.75f + .25f * MathF.Cos(z)), MathF.Cos(x) * MathF.Cos(z) * 11, MathF.Sin(z) * 11.5f);
            var down = (joint.Way(side * .3f, -1, .2f) - Vector3.UnitY).Unit();
            clay.Tube(_gold, _chest.Front, [new(root, .8f), new(root + down * 6, .95f), new(root + down * 7, .2f)], null, 0, 8, 10);
        }
    }

    /// <summary>The stripes of his rank run round it.</summary>
    Stuff Sleeve(Vector3 at) => at.X is > .71f and < .722f or > .735f and < .747f ? _gold : at.X < .76f ? _cloth : at.X < .785f ? _gold : _plate;

    /// <summary>A shield with a ridge on the knee that comes at us.</summary>
    void Cap(Sculpture clay, Place on)
    {
        clay.Plate(_ => _boot, _gold, on, [(0, -8.4f), (4.8f, -4), (5.6f, 2.2f), (3, 6), (-3, 6), (-5.6f, 2.2f), (-4.8f, -4)], 1.4f, 1,
            1.8f, false);
        clay.Gem(_gem, _gold, on.To(0, .6f, 3), 1.8f, 2.2f);
    }

    /// <summary>It is round above the knee, and runs to a point on the shin.</summary>
    void Guard(Sculpture clay, Place knee)
    {
        clay.Sheet(at => at.X > .82f ? _gold : _boot, (u, v) =>
        {
            var ((sin, cos), (down, aside)) = (MathF.SinCos(u * 1.35f), MathF.SinCos(v * MathF.Tau));
            return knee.At(7.4f * sin * aside, 7.6f * cos, sin * down * (down > 0 ? 8 + 5 * MathF.Pow(down, 4) : 7.5f));
        }, .9f, null, 28, 64);
        clay.Ball(_gold, knee.To(0, 7.6f, 0), 2, 1.2f, 2);
    }

    void Salute(Sculpture clay, StatueBody body)
    {
        var shaft = new Vector3(-.17f, 1, -.25f).Unit();
        var grip = body.Shoulder(1) + new Vector3(5, -24, 19);
        body.Hold(1, grip, shaft, 2.8f, new(1, .1f, -.3f), Sleeve, _glove, 1.2f, folds: .2f);
        clay.As(FigurePart.Weapon, () => Anchor(clay, Place.Along(grip - shaft * 44, shaft, new(.15f, 0, 1))));

        clay.IsBefore = true;
        var (_, wrist) = body.Arm(-1, Eyes + new Vector3(-22, 1, 2), new(-.6f, -.7f, .5f), Sleeve);
        new StatueHand(clay, _glove, Place.Along(wrist, new(.75f, .65f, .1f), new(-.3f, .35f, .9f)), -1, 1.2f).Pose(-2.4f, (7, 11, 9));
        clay.IsBefore = false;
    }

    void Hurl(Sculpture clay, StatueBody body)
    {
        var crown = new Vector3(.09f, -.52f, .85f).Unit();
        var grip = body.Shoulder(1) + new Vector3(-7, -12, 31);
        body.Hold(1, grip, crown, 2.8f, new(1, -.8f, 0), Sleeve, _glove, 1.4f, folds: .6f, shown: 40);
        var anchor = Place.Along(grip + crown * 40, -crown, new(-.2f, .6f, .8f));
        clay.As(FigurePart.Weapon, () => Anchor(clay, anchor));
        // it has not noticed yet where this perch is going
        var perch = Fluke(anchor, 1, 20).At(0, 14.8f, 0);
        clay.As(FigurePart.Guest, () => clay.Sized(.7f, perch, () => new PerchedBird(clay, _feathers, at => at.X > .72f ? _tips : _wing, _beak)
            .Sit(Place.World.Turned(-72) with { Origin = perch })));

        var (end, up) = (body.Shoulder(-1) + new Vector3(-21, 41, 12), new Vector3(-.3f, 1, .1f).Unit());
        // his hair blows behind it
        clay.IsBefore = true;
        body.Hold(-1, end, up, 1.6f, new(-.8f, -.7f, -.3f), Sleeve, _glove, 1.5f, 1.2f, shown: 45);
        clay.IsBefore = false;
        // its first link hangs in the ring
        var (ring, next) = (grip - crown * 13, body.Shoulder(1) + new Vector3(24, 16, 14));
        clay.IsFine = true;
        // single links would throw spots on his sleeves
        clay.IsLight = true;
        clay.As(FigurePart.Weapon, () => clay.Chain(SeaIron.Link, ring + (next - ring).Unit() * 3.4f, next, Eyes + new Vector3(24, 44, -24),
            Eyes + new Vector3(-20, 38, -26), end + up * 5));
        // and the last ones hang out of his fist
        clay.As(FigurePart.Weapon, () => clay.Chain(SeaIron.Link, end - up * 4.5f, end - up * 12, end - up * 12 - Vector3.UnitY * 16));
        clay.IsLight = false;
        clay.IsFine = false;
    }

    void Haul(Sculpture clay, StatueBody body)
    {
        var crown = new Vector3(.82f, .42f, .34f).Unit();
        var lower = body.Shoulder(1) + new Vector3(11, -9, 30);
        var upper = lower - crown * 14;
        body.Hold(-1, upper, crown, 2.8f, new(-1, -.5f, 0), Sleeve, _glove, 1.2f);
        body.Hold(1, lower, crown, 2.9f, new(1, .1f, -.3f), Sleeve, _glove, 1.2f);
        clay.As(FigurePart.Weapon, () => Anchor(clay, Place.Along(lower + crown * 32, -crown, new(.2f, .25f, 1))));
    }

    /// <summary>It hangs from both shoulders and blows aside, and has the sea woven into its lining.</summary>
    void Cloak(Sculpture clay)
    {
        if (pose.Hurls) clay.Sheet(Waves, (u, v) => Hanging(u, 1 - v), .6f, _colour, 48, 110);
        else clay.Sheet(StatueWear.Trimmed(_colour, _gold, 1.5f), pose == AnchorPose.Haul ? Flying : Hanging, .6f, _lining, 48, 110);

        Stuff Waves(Vector3 at)
        {
            if (at.Z < 1.5f) return _gold;
            var stuff = StatueWear.IsWave(new(at.Y * 96, at.X * 100), 8, .07f) ? _woven : _lining;
            return Blown(1 - at.Y) > .5f ? stuff.Fold : stuff;
        }
    }

    /// <summary>How far the wind presses it in, from edge to edge.</summary>
    static float Blown(float v) => MathF.Sin(v * 30) + .5f * MathF.Sin(v * 53 + 1);

    Vector3 Flying(float u, float v)
    {
        var blown = Vector3.Lerp(new(-124, 22, -8), new(-54, -92, -12), v) * u;
        var wave = MathF.Sin(v * 17 + u * 3) + .5f * MathF.Sin(v * 31 + 1);
        return _chest.At(18 - 38 * v, 15, -10) + blown - new Vector3(.4f, .3f, 1) * (wave * (1 + 5 * u))
            + Vector3.UnitY * (9 * u * MathF.Sin(u * 8 - v * 3));
    }

    Vector3 Hanging(float u, float v)
    {
        var turn = (v - .5f) * 2.6f;
        return _chest.At(MathF.Sin(turn) * (18 + 22 * u), 15 - 100 * u, -9 - MathF.Cos(turn) * (5 + 14 * u) - Blown(v) * 2.6f * u)
            + new Vector3(-62, 30, -6) * u * u;
    }

    /// <summary>Planks run towards the viewer, up to a rail.</summary>
    void Deck(Sculpture clay)
    {
        foreach (var (y, thick) in new[] { (70f, 3.4f), (38, 1.6f) })
            clay.Tube(y > 50 ? _wood : _gold, Vector3.UnitZ, [new(new(-160, pose.Floor + y, -104), thick), new(new(0, pose.Floor + y, -104), thick),
                new(new(160, pose.Floor + y, -104), thick)], null, 0, 8, 16);
        for (var x = -150; x <= 150; x += 30)
            clay.Tube(_panel, Vector3.UnitZ, [new(new(x, pose.Floor, -104), 2.2f), new(new(x, pose.Floor + 70, -104), 2.2f)], null, 0, 8, 16);
        clay.Sheet(at => (at.Y * 26) % 1 < .045f || at.X * 9 % 1 < .006f && (int)(at.Y * 26) % 2 == 0 ? _seam : _plank,
            (u, v) => new((v - .5f) * 360, pose.Floor, -110 + u * 230), 0, null, 40, 40);
    }
}
