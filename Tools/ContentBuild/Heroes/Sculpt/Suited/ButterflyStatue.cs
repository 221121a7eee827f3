using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Miori swoops over the town on wings of amber glass, and holds her beret.</summary>
/// <param name="strikes">instead she thrusts her pin at the viewer</param>
sealed class ButterflyStatue(Suit suit, bool strikes = false) : Statue
{
    readonly Place _hips = Hips(strikes);
    readonly Place _chest = (strikes ? Place.World.Turned(-26, 10, 6) : Place.World.Turned(18, 34, -10)) with { Origin = Hips(strikes).At(0, 27, 1) };

    /// <summary>Where a wing is longest, from its lower to its upper edge.</summary>
    const float Tip = .7f;

    const int Petals = 8;

    /// <summary>How large her wings are beside those with which she flies elsewhere, and by how many degrees she has lifted them.</summary>
    public (float Size, float Lift) Wings { get; init; } = (1, 0);

    static Place Hips(bool strikes) => strikes ? Place.World.Turned(-8, -4, -8) : Place.World.Turned(-8, 44, -26);

    public override float Tall => .88f;
    public override float Away => strikes ? 155 : 110;
    public override Vector3 Eyes => _chest.At(0, 27, 1) + new Vector3(0, strikes ? 9.5f : 8.6f, 8);

    /// <summary>Beside the hand on her beret a pencil would look like a stripe, and short hair like thorns on her wings.</summary>
    public override bool Hides(string part) => !strikes && part is nameof(Mark.Pencil) or "lock1" or "lock3" or "lock4";

    readonly Stuff[] _glass = Glass("FF5A08", "FFCC2E"), _tip = Glass("E83A18", "FF8420");
    readonly Stuff _dress = Stuff.Of("FFFAF0", Finish.Cloth, .6f) with { Kind = "dress" },
        _shade = Stuff.Of("D0BCF0", Finish.Cloth, .45f) with { Kind = "dress" }, _crease = Stuff.Of("A48CD8", Finish.Cloth, .45f) with { Kind = "dress" };
    readonly Stuff[] _blade = Stuff.Run("FFC040", "FFF6C0", Finish.Leather, kind: "blade");
    readonly Stuff _cloth = new(suit.Cloth), _panel = new(suit.Panel), _gold = Stuff.Of("FFC23A", Finish.Metal), _amber = new(suit.Colour),
        _sewn = Stuff.On(new(suit.Panel), suit.Colour),
        _ribbon = Stuff.Of("FFC02E", Finish.Leather, .25f);
    readonly Stuff _velvet = Stuff.Of("B0522E", glow: .1f), _smooth = Stuff.Of("9A3E26", Finish.Leather),
        _glove = Stuff.Of("FFF6E2", Finish.Leather, .25f) with { IsGlove = true },
        _boot = Stuff.Of("F0A83E", Finish.Leather, .3f),
        _sole = Stuff.Of("5A2A24"), _lace = Stuff.Of("FFF4DC");
    readonly Stuff _ridge = Stuff.Of("FFE9A0", glow: .9f) with { Kind = "vein" },
        _groove = Stuff.Of("B8681E", Finish.Leather) with { Kind = "blade" };
    readonly Stuff _vein = Stuff.Of("6A2A1A", Finish.Leather) with { Kind = "vein" }, _red = Stuff.Of("C8382E"), _skin = Stuff.Of("FFEBE2", Finish.Skin),
        _eye = Stuff.Of("FFF0B0", Finish.Crystal, .4f);
    readonly Stuff _edge = Stuff.Of("FFF6C8", Finish.Crystal, .3f), _lit = Stuff.Of("FFC636", Finish.Leather, .5f),
        _tights = Stuff.Of("C47A56", glow: .3f);

    /// <summary>The hem of her skirt is a wing too.</summary>
    readonly Stuff[] _pane = [.. Stuff.Run("FFD65A", "FF7A1E", Finish.Cloth, kind: "pane").Select(static stuff => stuff with { Glow = .4f })];
    readonly Stuff _dusk = Stuff.Of("E8782A", glow: .3f) with { Kind = "pane" }, _dim = Stuff.Of("C0501E", glow: .3f) with { Kind = "pane" },
        _border = Stuff.Of("4A1610") with { IsDull = true }, _dot = Stuff.Of("FFF6E0", glow: .6f);

    static Stuff[] Glass(string from, string to) => [.. Stuff.Run(from, to, Finish.Cloth).Select(stuff => stuff with { Glow = .72f, Clear = .1f })];

    public override void Build(Sculpture clay)
    {
        foreach (var side in new[] { -1, 1 })
            clay.AsPride(() =>
            {
                Wing(clay, side, -6 + Wings.Lift, 76 + Wings.Lift, 84 * Wings.Size, _glass);
                Wing(clay, side, -66, 6, 66 * Wings.Size, _tip, 2.5f);
            });
        var body = new StatueBody(clay, new(14.5f, 12, 9.6f, 13, .78f, strikes ? 1.02f : 1.2f, 1.6f), _hips, _chest);
        body.Trunk(Trunk, true);
        for (var i = 0; i < 3; i++) clay.Ball(_gold, body.Spot(.5f - i * .055f, .25f, .5f), 1, 1, .7f);
        var (low, up) = strikes ? Thrust(clay, body) : Floating(clay, body);
        foreach (var (side, elbow) in new[] { (-1, low), (1, up) })
        {
            Leg(clay, body, side);
            Puff(clay, body, side, elbow);
        }
        clay.Skirt(body, at => _red, .27f, .7f, 1.7f, _ => 28, 17, new(-2, 2, 3), 8, -3.2f, _red);
        clay.Skirt(body, Petal, .29f, .7f, 1.7f, Hem, 22, new(-2, 2, 8), Petals, 2.6f, _red);
        clay.Belt(body, StatueWear.Trimmed(_ribbon, _gold, .3f), .3f, .05f, 1);
        Bow(clay, body);
    }

    Stuff Trunk(Vector3 at)
    {
        var side = MathF.Abs(at.Y - .25f);
        if (at.X > .9f) return _skin;
        if (at.X > .8f) return _lace;
        var yoke = .6f - .05f * StatueBody.Bump(side, 0, .12f);
        return at.X > yoke + .012f ? Sewn(at.Y * 15, at.X * 17) : at.X > yoke ? _gold : side < .003f ? _amber : _cloth;
    }

    Stuff Sleeve(Vector3 at) => at.X < .2f ? Sewn(at.Y * 8, at.X * 26) : at.X < .78f ? IsDotted(at) ? _dot : _velvet : at.X < .83f ? _gold : _glove;

    /// <summary>Sparks of amber are sewn on it.</summary>
    Stuff Sewn(float across, float down) => !strikes && StatueWear.IsStar(across, down, .62f) ? _sewn : _panel;

    void Leg(Sculpture clay, StatueBody body, int side)
    {
        var ankle = side < 0 ? new Vector3(2, -78, -26) : new(43, -70, -38);
        var shin = (body.Leg(side, ankle, new(side * .1f, -1, .4f), _ => _tights, .4f).Knee - ankle).Unit();
        var boot = clay.NewGroup();
        clay.Sleeve(Place.Along(ankle - shin, shin, Vector3.UnitZ), at => at.X > .92f ? _gold : Laced(at.Y, at.X * 5), 22, u => 4.3f + 2.8f * u, 2, .1f,
            group: boot);
        clay.Shoe(Place.Along(ankle, side < 0 ? new(.1f, 1, .1f) : new(-.5f, .8f, .4f), side < 0 ? new(-.2f, -1, .6f) : new(.5f, -.9f, .3f)),
            at => at.X > .79f ? _smooth : at.X > .76f ? _lit
                : at.X is > .3f and < .62f ? Laced(at.Y, at.X * 12) : _boot, _sole, 2, side < 0 ? 1.36f : 1.26f, boot, shin);
    }

    void Puff(Sculpture clay, StatueBody body, int side, Vector3 elbow)
    {
        // that of the raised arm is as near as the arm, and the other one falls over its shoulder
        clay.IsBefore = !strikes && side > 0;
        var (hangs, joint) = (!strikes && side < 0, body.Shoulder(side));
        var way = (elbow - joint).Unit();
        clay.Sleeve(Place.Along(hangs ? joint - way * 4 : _chest.At(side * 10, 10.5f, -1), way, Vector3.UnitZ),
            at => at.X > .9f ? _gold : StatueWear.Gathered(on => Sewn(on.Y * 8, on.X * 3.6f), at, .9f, strikes && side < 0 ? 5 : 9), 19,
            u => (hangs ? 6.8f : 5.4f) + 4 * MathF.Sin(MathF.Pow(u, .9f) * MathF.PI), 7, strikes && side < 0 ? .3f : .6f);
        clay.IsBefore = false;
    }

    void Bow(Sculpture clay, StatueBody body)
    {
        foreach (var side in new[] { -1, 1 })
        {
            clay.Band(at => at.Z < .4f ? _gold : _ribbon, [new(body.On(.3f, .25f, 2), 1), new(body.On(.3f, .25f, 14) + _hips.Way(side * 5, -9, 0), 1.8f),
                new(body.On(.3f, .25f, 20) + _hips.Way(side * 9, -24, 4), 2.4f)], _ => _hips.Right, 1);
            clay.Loop(Place.Along(body.On(.3f, .25f, 2), _hips.Way(side, .3f, .1f), _hips.Front), _ribbon, _gold, _panel, .95f);
        }
        clay.Ball(_ribbon, body.Spot(.3f, .25f, 2), 2.4f, 2.4f, 1.8f);
    }

    /// <summary>Each fold widens to the hem, and one of its sides is turned away from the sun.</summary>
    Stuff Petal(Vector3 at)
    {
        if (at.Z < .7f) return _amber;
        var off = StatueWear.Pleat(at, Petals);
        // it is darkest at the edge that the sun meets
        var isLit = off < -.03f - .1f * at.X || off > .02f + .2f * at.X;
        var isDeep = !isLit && off < -.015f - .045f * at.X;
        var (aside, up) = (1 - 2 * MathF.Abs(off), (1 - at.X) * 30);
        // a pane is round above, and veins run down between them
        var within = at.X * 30 - 13.2f - 9 * aside * aside;
        if (up < 6) return MathF.Pow((aside * 9 + 2.25f) % 4.5f - 2.25f, 2) + MathF.Pow(up - 3.2f, 2) < 1.7f ? _dot : _border;
        if (within > 0) return within < 1.3f || MathF.Abs(off) < .045f || MathF.Abs(aside - .04f * within) < .035f ? _border
            : isLit ? _pane[(int)Math.Clamp(within * 2.1f, 0, 23)] : isDeep ? _dim : _dusk;
        // gathered at the waist
        if (at is { X: < .56f, Y: < .58f } && MathF.Abs(MathF.Abs(off) - .31f) < .06f * (1 - at.X / (off > 0 ? .56f : .4f))) return _shade;
        return isLit ? _dress : isDeep ? _crease : _shade;
    }

    /// <summary>As she bows, one would see it behind her back.</summary>
    static float Hem(float across) =>
        21 + 4 * MathF.Abs(MathF.Sin(StatueWear.Folded(across, Petals) * MathF.PI)) - 18 * Vectors.Step(.18f, .5f, MathF.Abs(across - .55f));

    /// <summary>White dots run round the end of a sleeve, as they do along the edge of a wing.</summary>
    static bool IsDotted(Vector3 at) => MathF.Pow((at.Y * 7 % 1 - .5f) / .27f, 2) + MathF.Pow((at.X - .7f) / .022f, 2) < 1;

    /// <returns>both elbows</returns>
    (Vector3 Left, Vector3 Right) Floating(Sculpture clay, StatueBody body)
    {
        var shaft = new Vector3(-.3f, -.86f, -.36f).Unit();
        var grip = body.Shoulder(-1) + new Vector3(-25, -37, 13);
        // folds on an arm that comes at us would look like splinters
        var low = body.Hold(-1, grip, shaft, 1.3f, new(-.5f, -.1f, -1),
            at => Sleeve(at) is var stuff && ReferenceEquals(stuff, _velvet) ? _smooth : stuff, _glove, 1.2f, 1.25f);
        clay.As(FigurePart.Weapon, () => Pin(clay, Place.Along(grip, shaft, new(.5f, 0, .85f)), Place.Along(grip, shaft, new(-.1f, .1f, 1))));

        clay.IsBefore = true;
        var brim = Eyes + new Vector3(13.6f, 24.4f, 7.5f);
        var way = new Vector3(-.3f, 1, .1f).Unit();
        var up = body.Arm(1, brim - way * 13, new(1, -.8f, .25f), Sleeve, 1.2f);
        new StatueHand(clay, _glove, Place.Along(up.Wrist, new(-.4f, 1, -.1f), new(.4f, 0, .9f)), 1, 1.08f, body.Group) { IsThumbBelow = true }
            .Pose(5, (22, 36, 16), (24, 38, 16), (26, 40, 18), (30, 42, 18));
        clay.Bangle(_gold, up.Wrist, up.Wrist - up.Elbow + way * 8, 3.4f, .9f);
        clay.IsBefore = false;
        clay.Frill(low, _lace, _gold, 3.1f);
        return (low.Elbow, up.Elbow);
    }

    (Vector3 Left, Vector3 Right) Thrust(Sculpture clay, StatueBody body)
    {
        var back = body.Arm(-1, body.Shoulder(-1) + new Vector3(-40, 4, -16), new(-.2f, -1, -.4f), Sleeve);
        new StatueHand(clay, _glove, Place.Along(back.Wrist, new(-1, .5f, .1f), new(.2f, .3f, -1)), -1, 1.1f).Pose(14, (8, 12, 8), (6, 10, 8), (8, 14, 8),
            (12, 18, 10));
        var shaft = new Vector3(.5f, .4f, .75f).Unit();
        var grip = body.Shoulder(1) + new Vector3(17, -13, 38);
        var strike = body.Hold(1, grip, shaft, 1.3f, new(.6f, -1, 0), Sleeve, _glove, 1.12f);
        clay.As(FigurePart.Weapon, () => Pin(clay, Place.Along(grip, shaft, new(-.7f, .3f, .5f))));
        return (back.Elbow, strike.Elbow);
    }

    /// <summary>Her boots are laced over the instep and up the shin.</summary>
    /// <param name="crossings">how often the lace has crossed itself so far</param>
    Stuff Laced(float around, float crossings)
    {
        var side = MathF.Abs(around - .25f);
        return side < .07f && MathF.Abs(side - MathF.Abs(crossings % 1 - .5f) * .12f) < .01f ? _lace : _boot;
    }

    /// <summary>Panes between veins that spread from the shoulder.</summary>
    /// <param name="from">degrees above the horizontal</param>
    /// <param name="behind">the other wing of that side, in centimetres</param>
    void Wing(Sculpture clay, int side, float from, float to, float reach, Stuff[] glass, float behind = 0)
    {
        var root = _chest.To(side * 4, 4, -13 - behind).Turned(side * -14);
        clay.As(FigurePart.Loose, () => clay.Sheet(at =>
        {
            var pane = at.Y * 4;
            var vein = MathF.Abs(pane - MathF.Round(pane)) * at.X * reach;
            // pale dots are strewn over its dark border
            if (at.Z < 5 && at.X > .3f) return at.X > .8f && MathF.Pow((at.Y * reach * .7f % 4 - 2) * 1.1f, 2) + MathF.Pow(at.Z - 2.6f, 2) < .9f ? _eye : _vein;
            if (at.Z < 2.4f || vein < .28f + .5f * (1 - at.X)) return _vein;
            var ring = at.X - .62f - .12f * MathF.Sin(pane % 1 * MathF.PI);
            if (MathF.Abs(ring) < .012f) return _vein;
            if (ring > 0 && MathF.Abs(ring - .1f) < .035f && MathF.Abs(pane % 1 - .5f) < .16f) return _eye;
            // beside each vein, which stands out of it, the glass is thick and deep in colour, and in the middle the sun comes through
            var thin = Vectors.Step(0, 7, MathF.Min(vein, MathF.Abs(ring) * reach));
            return pane % 1 < .5f && vein < .7f + .5f * (1 - at.X) ? _ridge
                : glass[(int)Math.Clamp(3 - at.X * 10 + 19 * thin - 3 * Rib(pane), 0, 23)];
        }, (u, v) =>
        {
            // its lower edge is round
            var (sin, cos) = MathF.SinCos((from + (to - from) * v - 9 * MathF.Sin(u * MathF.PI) * (1 - v) * (1 - v)) * MathF.PI / 180);
            var edge = 2 * v - 1;
            var length = reach * u * (1 - .36f * MathF.Max(1 - v / Tip, .6f * (v - Tip) / (1 - Tip)) + .03f * MathF.Abs(MathF.Sin(v * 4 * MathF.PI)))
                * (1 - .3f * MathF.Pow(edge, 6));
            return root.At(side * cos * length, sin * length, -length * length * .0022f);
        }, .5f, null, 40, 60));
    }

    /// <summary>Fine folds that run from the shoulder to the border, four in each pane.</summary>
    /// <returns>from 0 to 1</returns>
    static float Rib(float pane) => Vectors.Step(.3f, .9f, MathF.Cos(pane * 4 * MathF.Tau));

    /// <summary>Polished, so that it mirrors the sky in slanting bands; a groove runs down its middle.</summary>
    Stuff Blade(Vector3 at)
    {
        var (side, far, band) = (MathF.Abs(at.X), at.Y - 10, at.Y - 10 + at.X * 2.2f);
        var groove = .8f * (1 - far / 36);
        if (side < groove) return at.X < groove - .3f ? _groove : _blade[^1];
        return band is > 26 and < 32 or > 33.5f and < 34.8f or > 46 and < 48 ? _blade[^1] : _blade[(int)Math.Clamp((at.X < 0 ? 0 : 13) + far / 6, 0, 23)];
    }

    /// <summary>The right wing of the guard.</summary>
    static readonly (float X, float Y)[] _half = [(1.6f, 8.6f), (4.4f, 6.6f), (7.6f, 5.8f), (10.2f, 6.8f), (10.4f, 9), (8.4f, 10.8f), (8.6f, 13), (6.8f, 14.6f),
        (4.4f, 14)];

    static readonly (float X, float Y)[] _guard = [.. _half, (0, 15.6f), .. _half.Reverse().Select(static at => (-at.X, at.Y))];

    /// <summary>Amber between veins that spread from the hilt.</summary>
    Stuff Guard(Vector3 at)
    {
        var (aside, up) = (MathF.Abs(at.X), at.Y - 10.6f);
        if (aside < 2.6f) return strikes ? _gold : _lit;
        return MathF.Abs(up + .1f * aside) < .35f || MathF.Abs(up - aside * .5f) < .3f || MathF.Abs(up + aside * .42f) < .3f ? _vein
            : _pane[aside < 6 ? 3 : 12];
    }

    /// <param name="flat">how its blade lies, unless as its guard does</param>
    void Pin(Sculpture clay, Place grip, Place? flat = null)
    {
        var blade = flat ?? grip;
        // a longer one would hide the wrist above it
        var end = strikes ? 8 : 5.3f;
        clay.Tube(_vein, grip.Front, [new(grip.At(0, -end, 0), 1.5f), new(grip.At(0, 10, 0), 1.5f)], (t, _) => .14f * MathF.Sin(t * 80), 0, 60, 20);
        clay.Ball(_gold, grip.To(0, -end - 1.5f, 0), 2.2f, 2.2f, 2.2f);
        clay.Tube(_gold, grip.Front, [new(grip.At(0, 5.4f, 0), 1.9f), new(grip.At(0, 6.6f, 0), 2.3f), new(grip.At(0, 10, 0), 2.9f)], null, 0, 24, 24);
        // the guard is a butterfly, and lies as the blade does
        clay.Plate(Guard, _gold, blade, _guard, 1.7f, .6f, .3f);
        clay.Plate(Blade, _edge, blade,
            strikes ? [(-3.2f, 10), (3.2f, 10), (6.6f, 25), (0, 62), (-6.6f, 25)] : [(-2.4f, 10), (2.4f, 10), (4.4f, 24), (0, 66), (-4.4f, 24)], 1, .9f, 1.2f);
    }
}
