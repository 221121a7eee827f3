using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Yue sits in the hollow of the moon, one leg over the other, and holds out her hand.</summary>
/// <param name="hasStar">she has picked a star, which lies on her fingers</param>
sealed partial class CrescentStatue(Suit suit, bool hasStar = false) : Statue
{
    static readonly Place _hips = Place.World.Turned(40, -14, 0);
    readonly Place _chest = Place.World.Turned(20, -4, -12) with { Origin = _hips.At(0, hasStar ? 31 : 29.5f, 3) };

    public override Vector3 Eyes => _chest.At(0, 24.5f, 1) + new Vector3(0, hasStar ? 10.4f : 7.8f, 8);
    public override float Away => 130;
    public override float Tall => hasStar ? .84f : 1;

    public override bool Hides(string part) => hasStar && (part is "mass" or "lock0" or "lock2"
        || part.StartsWith("back", StringComparison.Ordinal) && char.IsDigit(part[^1]));

    readonly Stuff[] _robe = Stuff.Run("F8F2FF", "C79CF2", Finish.Cloth, kind: "robe"), _skirt = Stuff.Run("7A68E0", "FFB0E4", Finish.Cloth, kind: "skirt"),
        _behind = Stuff.Run("281E6C", "9450A4", Finish.Cloth),
        _dusky = [.. Stuff.Run("4A3EB8", "A068C8", Finish.Cloth, kind: "dusky").Select(static stuff => stuff with { Glow = .35f })],
        _jade = [.. Stuff.Run("0E9A6A", "A8FFD8", Finish.Crystal).Select(static (stuff, i) => stuff with { Glow = .015f * i })],
        _hair = Stuff.Run("2A1C84", "BC64CC", Finish.Cloth);

    readonly Stuff _skin = Stuff.Of("FFEBE2", Finish.Skin), _violet = new(suit.Colour, Finish.Silk), _white = Stuff.Of("FFFCFF") with { Kind = "white" },
        // white feet shine out of the dusk as hands do
        _sock = Stuff.Of("FFFCFF", glow: .15f) with { IsGlove = hasStar },
        _farSock = Stuff.Of("E4D8FF", glow: .6f), _farSole = Stuff.Of("4A2C86", Finish.Silk), _red = Stuff.Of("D8345E"), _lining = Stuff.Of("F08AA8"),
        // in the shadow of the wide sleeve
        _dim = Stuff.Of("8A74CC") with { Kind = "white" }, _inside = Stuff.Of("6A3CA8"), _rose = Stuff.Of("D0689C"),
        _light = Stuff.Of("FFFFFF") with { Kind = "robe" },
        _shade = Stuff.Of("B284E4") with { Kind = "robe" }, _valley = Stuff.Of("40309C") with { Kind = "skirt" },
        _spark = Stuff.Of("FFD45E", glow: .2f) with { Kind = "skirt" }, _foam = Stuff.Of("FFC8E8") with { Kind = "skirt" },
        _ebb = Stuff.Of("C494E8", glow: .35f) with { Kind = "dusky" },
        _dip = Stuff.Of("D0A0F4") with { Kind = "robe" }, _gilt = Stuff.Of("FFC84A", Finish.Leather), _gold = Stuff.Of("FFC84A", Finish.Metal),
        _silver = Stuff.Of("D8DCF4", Finish.Metal), _star = Stuff.Of("FFE27A", Finish.Crystal, .4f), _amber = Stuff.Of("FFB43A", Finish.Crystal);

    public override void Build(Sculpture clay)
    {
        var body = new StatueBody(clay, hasStar ? new(14.6f, 12.6f, 10, 13.2f, .84f, .9f, 1, .86f)
            : new Physique(13.6f, 12, 10, 13.6f, .8f, .9f, 1, .86f), _hips, _chest);
        body.Trunk(at =>
        {
            if (at.X > .86f) return _skin;
            // the right side of the robe goes under the left one
            var (side, border) = (at.Y - .25f, (MathF.Min(at.X, .74f) - .46f) * .28f + MathF.Max(0, at.X - .74f) * .9f);
            if (side < border && side > -border) return at.X > .71f ? _skin : _white;
            // they meet behind her neck
            if (at.X > .8f) return hasStar ? _skin : at.X > .83f ? _violet : _lining;
            var off = MathF.Min(MathF.Abs(side - border), side < 0 ? MathF.Abs(side + border) : 1);
            return at.X < .3f ? _skirt[2] : at.X < .44f || off > .055f ? _robe[3] : off > .03f ? _lining : _violet;
        }, true);

        // the left one of her robe lies over the other
        if (hasStar) foreach (var side in new[] { 1, -1 }) Neckband(clay, body, side);

        // a knee is drawn up, and the arm with the staff rests on it
        var shaft = new Vector3(-.1f, 1, .04f).Unit();
        // the sleeve of her robe would darken it
        var bare = hasStar ? _skin with { Glow = .45f } : _skin;
        var grip = hasStar ? new Vector3(33, 43, 8) : new Vector3(36, 45, 8);
        var holds = body.Hold(1, grip, shaft, 1.5f, new(.2f, -.8f, -.8f), at => at.X > .6f ? bare : _robe[3], bare, .92f,
            folds: 0, group: body.Group, covered: .35f);
        clay.As(FigurePart.Weapon, () => Staff(clay, Place.Along(grip - shaft * 19, shaft, new(.1f, 0, 1))));
        var offers = body.Arm(-1, body.Shoulder(-1) + (hasStar ? new Vector3(-8, -15, 31) : new(-10, -14, 36)), new(hasStar ? -.05f : -.8f, -1, 0), Bare,
            folds: 0, covered: .35f);
        var palm = Place.Along(offers.Wrist, hasStar ? new(-.45f, .75f, .4f) : new(-.55f, .7f, .3f),
            hasStar ? new(-.2f, -.8f, .3f) : new(-.05f, -.8f, -.6f));
        // its fingers would throw stripes on her sleeve
        clay.IsLight = true;
        // her hair blows behind it
        clay.IsBefore = true;
        var more = hasStar ? 8 : 0;
        new StatueHand(clay, _skin, palm, -1, hasStar ? .9f : 1, body.Group).Pose(hasStar ? 11 : 9, (4 + more, 10 + more, 6), (8 + more, 14 + more, 9),
            (12 + more, 18 + more, 11), (17 + more, 23 + more, 13));
        if (hasStar) clay.Plate(_ => _star, _gold, Place.World.Turned(0, 0, 14) with { Origin = palm.Origin + new Vector3(-3, 19.5f, 12) },
            Outlines.Star(5, 7.4f, 3.9f), 1.6f, 1.2f, 1.2f, false);
        var fore = offers.Wrist - offers.Elbow;
        // the sleeve of her shirt is narrow, and ends before the wide one
        if (hasStar) clay.Sleeve(Place.Along(offers.Elbow + fore * .1f, fore, Vector3.UnitZ),
            at => at.X > .87f ? _gilt : at.X < .48f + .13f * MathF.Sin(at.Y * MathF.Tau) ? _dim : _white, 23.4f,
            u => 4.4f - 1.1f * u, 5, 0, 0, _lining);
        if (!hasStar) clay.Hoop(_gold, Place.Along(offers.Wrist - fore * .02f, Vector3.Cross(fore, Vector3.UnitX), fore), 3.2f, .8f);
        clay.IsBefore = false;
        // and the pocket of that would cut her lap in two
        Sleeve(clay, body, -1, offers.Elbow, offers.Wrist, hasStar ? 20 : 26, new(0, 0, 4), hasStar ? -18 : -26);
        // the other one hangs in few folds, which would stain each other
        Sleeve(clay, body, 1, holds.Elbow, Vector3.Lerp(holds.Wrist, holds.Elbow, hasStar ? .26f : 0), 15, new(3, 0, 5));

        // on the card it would hide the moon on which she sits
        clay.IsLight = false;
        if (!hasStar) Train(clay);
        else Sash(clay, body);
        Lap(clay);
        clay.IsLight = true;
        if (hasStar) Hair(clay);
        clay.IsLight = false;
        // her robe comes out below the sash, and opens before her lap
        clay.Skirt(body, Hanging, .34f, .31f, .7f, v => 15 + 15 * v * v, 7, new(0, 0, 2), Hangs, 1.6f, _inside);
        clay.Belt(body, at => at.Z < .7f || MathF.Abs(at.X - .5f) < .07f || hasStar && MoonCloth.IsBrocade(at.Y * 26, at.X * 5) ? _gilt : _red,
            .38f, .17f, 1.4f);
        clay.Gem(_jade[14], _gold, body.Spot(.38f, .25f, 2.4f), 2.6f, 2.8f);
    }

    /// <summary>It comes from behind her neck, and crosses the other one before her chest.</summary>
    /// <param name="side">1 is the left of the picture</param>
    void Neckband(Sculpture clay, StatueBody body, int side)
    {
        var off = side > 0 ? .8f : 1.6f;
        Ring[] inner = [On(.42f, -.05f), On(.58f, .028f), On(.72f, .075f), On(.82f, .14f), On(.89f, .26f, .5f), On(.92f, .5f, 1)],
            outer = [On(.4f, .01f), On(.55f, .09f), On(.68f, .135f), On(.745f, .2f), On(.79f, .31f, .9f), On(.81f, .5f, 1)];
        clay.Sheet(at => at.Y > .66f ? _lining : at.Y > .6f ? _gilt : _violet,
            (u, v) => Vector3.Lerp(Sculpture.Between(inner, u).At, Sculpture.Between(outer, u).At, v), .6f, null, 60, 16);

        Ring On(float high, float aside, float stands = 0) => new(body.On(high, .25f + side * aside, off + stands), 1);
    }

    Stuff Bare(Vector3 at) => at.X > .6f ? _skin : _robe[3];

    /// <summary>It hangs from the arm as a pocket, longest at the hand.</summary>
    /// <param name="turn">how far its lower border swings round to show us its side, in centimetres</param>
    void Sleeve(Sculpture clay, StatueBody body, int side, Vector3 elbow, Vector3 wrist, float deep, Vector3 wind, float turn = 0) =>
        clay.As(FigurePart.Loose, () =>
        {
            var shoulder = body.Shoulder(side);
            // it begins below the neckband
            var isNear = hasStar && side < 0;
            Ring[] arm = [isNear ? new(_chest.At(side * 3, 8.2f, -5), 6) : new(_chest.At(side * 5, 7.8f, 0), 7.4f),
                new(_chest.At(side * 12, isNear ? 8 : 8.4f, isNear ? 1 : side < 0 ? 3 : -.6f), side < 0 ? 7 : 6.2f),
                new(Vector3.Lerp(shoulder, elbow, .5f), isNear ? 5.4f : 6.4f),
                new(Vector3.Lerp(Vector3.Lerp(shoulder, elbow, .76f), wrist, side > 0 ? .1f : isNear ? .16f : .2f), 6.4f),
                new(Vector3.Lerp(elbow, wrist, .45f), 7.4f), new(wrist, 7)];
            var across = Vector3.Cross(wrist - shoulder, Vector3.UnitY).Unit();
            // beside the hare a fold at the elbow would look like a stain
            var smooth = hasStar && side > 0 ? .7f : 0;
            clay.Sheet(at => at.X > .965f || hasStar && (at.X is > .915f and < .93f || side > 0 && MoonCloth.IsSewn(at)) ? _gilt
                : hasStar && at.X > .915f ? _dip
                : MoonCloth.IsTwinkle(at) ? _light : at.X > smooth && IsFold(at) ? _shade : Stuff.Of(_robe, 1.1f - MathF.Abs(at.Y * 2 - 1)), (u, v) =>
            {
                var ring = Sculpture.Between(arm, u);
                var (sin, cos) = MathF.SinCos(v * MathF.Tau);
                var down = MathF.Max(0, -cos);
                var hangs = deep * Vectors.Step(.2f, .8f, u) * (1 - .15f * Vectors.Step(.85f, 1, u)) * down;
                var fold = (isNear ? 2 * u : 1 + 2 * u) * MathF.Sin(u * 17 + down * 3) * down;
                var up = Vector3.Cross(across, Sculpture.Section(arm, u, Vector3.UnitY).Up);
                return ring.At + across * (sin * ring.Wide * (1 - .78f * down) + fold) + up * (cos * ring.Wide) - Vector3.UnitY * hangs
                    + (wind + new Vector3(turn * (u - .55f), 0, 0)) * (hangs / deep);
            }, .4f, hasStar ? _rose : _inside, 70, 90, body.Group);
        });

    /// <summary>They run down from the arm and end in a point.</summary>
    static bool IsFold(Vector3 at)
    {
        var down = -MathF.Cos(at.Y * MathF.Tau);
        return at.X is > .42f and < .9f && down > -.8f && MathF.Sin(at.X * 30 + down * 3) > 1 - .16f * MathF.Sin((down + .8f) / 1.8f * MathF.PI);
    }

    /// <summary>Each lock swings out from the nape, seen from the eyes, and ends by itself. The last ones are thin.</summary>
    static readonly (float Wide, Vector3[] Way)[] _locks =
    [
        (1, [new(-3, -4, -17), new(-11, -15, -19), new(-18, -32, -20), new(-18, -50, -21), new(-23, -66, -20), new(-37, -75, -19), new(-50, -73, -18)]),
        (1, [new(-5, -1, -15), new(-17, -12, -17), new(-27, -29, -18), new(-28, -47, -19), new(-32, -61, -18), new(-41, -70, -17), new(-52, -68, -16)]),
        (.96f, [new(-7, 2, -13), new(-20, -7, -15), new(-31, -22, -16), new(-34, -38, -17), new(-37, -51, -16), new(-45, -58, -15), new(-53, -55, -14)]),
        (.8f, [new(-8, 4, -12), new(-21, -2, -14), new(-32, -13, -15), new(-37, -26, -15), new(-40, -37, -14), new(-46, -42, -13), new(-53, -39, -12)]),
        (.3f, [new(-9, 3, -11), new(-21, -6, -13), new(-36, -20, -14), new(-41, -38, -15), new(-41, -52, -14), new(-45, -63, -13), new(-53, -68, -12)]),
        (.26f, [new(-5, 0, -14), new(-15, -12, -16), new(-25, -32, -17), new(-24, -53, -18), new(-26, -68, -17), new(-32, -80, -16), new(-42, -86, -15)]),
    ];

    static readonly float[] _thick = [5, 6.4f, 6.6f, 5.6f, 4.2f, 2.4f, .1f];

    /// <summary>It blows aside in one great curve, and the moon shines between its ends.</summary>
    void Hair(Sculpture clay) => clay.As(FigurePart.Loose, () =>
    {
        foreach (var (wide, way) in _locks)
            clay.Tube(Strands, Vector3.UnitZ, [.. way.Select((at, i) => new Ring(Eyes + at, _thick[i] * wide, _thick[i] * wide * .5f, _thick[i] * wide * .5f))],
                null, 0, 90, 64);
        // what lies on her nape closes the gap beside her cheek
        clay.Tube(_hair[3], Vector3.UnitZ, [new(Eyes + new Vector3(5, 4, -15), 8, 3, 3), new(Eyes + new Vector3(8, -8, -15), 7, 3, 3),
            new(Eyes + new Vector3(10.5f, -18, -14), 4.4f, 2, 2), new(Eyes + new Vector3(12.5f, -27, -13), .1f)], null, 0, 60, 40);
    });

    /// <summary>Its ends are paler, and so is a strand here and there.</summary>
    Stuff Strands(Vector3 at) => Stuff.Of(_hair, .12f + .8f * at.X * at.X + (at.Y * 28 % 4 < 1.2f ? .14f : 0));

    static readonly Vector3[][] _ribbons =
    [
        [new(-18, -8, 12), new(-20, -24, 9), new(-32, -36, 5), new(-54, -34, 2)],
        [new(-22, -6, 9), new(-32, -16, 4), new(-46, -18, 0), new(-60, -10, -2)],
    ];

    /// <summary>It is tied at her side.</summary>
    void Sash(Sculpture clay, StatueBody body)
    {
        var knot = body.Spot(.36f, .5f, 2.6f);
        foreach (var way in _ribbons) Ribbon(clay, [knot.Origin, body.On(.28f, .5f, 7), .. way]);
        clay.Ball(_red, knot, 2.8f, 3, 2.2f);
    }

    /// <summary>An end of it falls over the moon.</summary>
    void Ribbon(Sculpture clay, Vector3[] way) => clay.Band(
        at => at.X is > .86f and < .92f || at.Z < .6f || at.X is > .3f and < .84f && MoonCloth.IsBrocade(at.Y * 2, at.X * 17) ? _gilt : _red,
        [.. way.Select(static (at, i) => new Ring(at, 2.2f + .9f * i))], static u => new(-1, .5f * u - .3f, -.5f * MathF.Sin(u * 7)), 1, _lining);

    /// <summary>Where the folds of her train begin, from 0 to 1 across it.</summary>
    static readonly float[] _pleats = [0, .09f, .33f, .43f, .7f, .78f, 1];

    const int Hangs = 4;

    /// <summary>The folds of her tunic open towards its hem.</summary>
    Stuff Hanging(Vector3 at)
    {
        var stuff = at.X > .88f || at.Z < 1.4f ? _gilt : Stuff.Of(_robe, .2f + .6f * at.X);
        return StatueWear.Pleat(at, Hangs) is > -.03f and var off && off < .2f * at.X - .04f ? stuff.Folded(.7f) : stuff;
    }

    /// <summary>The back of her robe falls from the seat, and the wind takes it aside.</summary>
    void Train(Sculpture clay) => clay.As(FigurePart.Loose, () =>
    {
        clay.Sheet(at => at.X is > .93f and < .965f || at.Z < .7f ? _gilt : Fold(at.X, at.Y).Share < .12f + .2f * at.X ? _valley
            : MoonCloth.IsWave(at.X, at.Y * 2) ? _foam : Stuff.Of(_behind, at.X * 1.2f - .1f), (u, v) =>
        {
            var (seat, hem) = (Vector3.Lerp(new(3, -4, 2), new(-16, 0, -4), v), Vector3.Lerp(new(16, -50, -4), new(-54, -40, -16), v));
            var (fold, wide) = Fold(u, v);
            // each is round, and drops at its edge
            var rise = wide * MathF.Sin(MathF.Pow(fold, .6f) * MathF.PI) * u;
            return seat + (hem - seat) * new Vector3(u * u, u, u) + new Vector3(0, -16 * rise, 44 * rise);
        }, .5f, _inside, 90, 220);

        // the wind draws them aside
        static (float Share, float Wide) Fold(float along, float across)
        {
            var at = Math.Clamp(across - .07f * MathF.Sin(along * 2.6f) * MathF.Sin(across * MathF.PI), 0, .999f);
            var i = Array.FindLastIndex(_pleats, from => from <= at);
            var wide = _pleats[i + 1] - _pleats[i];
            return ((at - _pleats[i]) / wide, wide);
        }
    });

    void Staff(Sculpture clay, Place hold)
    {
        // on the card it is so long that it comes out below her skirt
        var (top, foot) = (34, hasStar ? -60 : -22);
        clay.Tube(Shaft, hold.Front, [new(hold.At(0, foot, 0), 1.5f), new(hold.At(0, top, 0), 1.5f)], null, 0, 60, 24);
        // the moon of jade stands on it
        var blade = hold.To(0, 50, 0).Turned(0, 0, 14);
        clay.Tube(at => Stuff.Of(_jade, MathF.Abs(MathF.Abs(at.Y - .5f) - .25f) is var off && off > .17f ? 1 : off > .13f ? 0 : .3f + 1.6f * off
            + ((at.X * 5 + at.Y) % 1 < .1f ? .25f : 0)), hold.Front,
            [.. Enumerable.Range(0, 25).Select(i =>
        {
            var turn = (i / 12f - 1) * 2.15f;
            return new Ring(blade.At(MathF.Sin(turn) * 13, 1 - MathF.Cos(turn) * 13, 0), .1f + 5.6f * MathF.Cos(turn * .72f), Thick(turn), Thick(turn), 1.25f);
        })], null, 0, 120, 32);
        // and a stone is set into it on the card
        if (hasStar) clay.Ball(_gold, blade.To(0, -6.4f, 0), 3, 2, 2.6f);
        clay.Gem(_amber, _gold, hasStar ? hold with { Origin = blade.At(0, -1.2f, 0) } : hold.To(3, 56, 0), 2.6f, 4.4f);
        clay.Ball(_gold, hold.To(0, 35, 0), 3.4f, 3.4f, 3.4f);

        Stuff Shaft(Vector3 at)
        {
            var down = (1 - at.X) * (top - foot);
            return down is < 3 or > 26 and < 28 || at.X < .05f ? _gold : down is > 28 and < 40 ? _violet : _silver;
        }

        static float Thick(float turn) => 1.8f * MathF.Min(1, .05f + 2.4f * MathF.Cos(turn * .72f));
    }
}
