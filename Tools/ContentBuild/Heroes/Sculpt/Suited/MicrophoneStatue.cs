using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Kohana bows down from her stage, and holds her microphone out to us.</summary>
/// <param name="isOnCard">there she holds it beside her, so that her waist and the hand round its shaft are in sight</param>
sealed class MicrophoneStatue(Suit suit, bool isOnCard = false) : Statue
{
    static readonly Place _hips = Place.World.Turned(30, 14, 15);
    static readonly Place _chest = Place.World.Turned(-24, 18, -12) with { Origin = _hips.At(-4, 28.5f, 3) };

    public override Vector3 Eyes => _chest.At(0, 25.5f, 1) + new Vector3(-1, 7.5f, 8);
    public override float Away => isOnCard ? 92 : 112;

    readonly PaintedStuff _heart = new(22, 22, Finish.Cloth, .16f, CutHeart.Paint, 24);

    const int Folds = 10;

    /// <summary>Where on the skirt its frills begin.</summary>
    const float Hem = .85f;

    readonly Stuff _rose = Rose("FF40A2"), _deep = Rose("C4167C"), _held = Rose("B4127A"),
        _frill = Stuff.Of("FFF6FC", Finish.Cloth, .6f) with { Kind = "frill" }, _dim = Stuff.Of("D8C0F4", Finish.Cloth, .5f) with { Kind = "frill" },
        _inside = Stuff.Of("8A3AA0"), _bowShade = Stuff.Of("B0127A");

    readonly Stuff _skin = Stuff.Of("EDB48E", Finish.Skin), _cloth = new(suit.Cloth),
        _violet = new(suit.Panel), _pink = new(suit.Colour),
        _white = Stuff.Of("FFF6FC"),
        _glove = Stuff.Of("FFE6F4", glow: .2f) with { IsGlove = true }, _boot = Stuff.Of("FF86C0", Finish.Leather, .4f),
        _gold = Stuff.Of("FFCF5A", Finish.Metal), _silver = Stuff.Of("ECEAFA", Finish.Metal),
        _hall = Stuff.Of("5A3A9A", Finish.Leather), _spot = Stuff.Of("FFFFFF", Finish.Leather, .7f), _gem = Stuff.Of("F0386A", Finish.Crystal),
        _setting = Stuff.Of("6A0A3A", Finish.Leather), _rim = Stuff.Of("FF6A92", Finish.Crystal, .4f),
        _tights = Stuff.Of("6A4CC0") with { Kind = "tights" }, _stripe = Stuff.Of("8A6ADC") with { Kind = "tights" };

    readonly Stuff _damask = new(suit.Cloth.Mix(suit.Colour, .34f)) { Kind = new Stuff(suit.Cloth).Kind };

    readonly Stuff _print = Stuff.On(Stuff.Of("FFF6FC"), "FF8AC4");

    readonly Stuff _thread = Rose("FFD0E8"), _dimThread = Rose("F07AC0");

    static Stuff Rose(string colour) => Stuff.Of(colour, glow: .45f) with { Kind = "rose" };

    public override void Build(Sculpture clay)
    {
        // shadows on shadows would make her skirt muddy
        clay.IsLight = true;
        var body = new StatueBody(clay, new(14.2f, 11.6f, 8.4f, 12.4f, .72f, .86f, 1.4f) { Elbows = isOnCard ? .7f : 0 }, _hips, _chest);
        body.Trunk(Trunk, true);
        for (var i = isOnCard ? 1 : 0; i < 4; i++) clay.Ball(_gold, body.Spot(.36f + i * .055f, .25f, .5f), 1.1f, 1.1f, .6f);
        Arms(clay, body);
        Leg(clay, body, 1, _hips.Origin + new Vector3(-4, -82, -8), new(.1f, .1f, 1), new(.2f, -.9f, .5f));
        Leg(clay, body, -1, _hips.Origin + new Vector3(-30, -62, -34), new(-.1f, .1f, 1), new(-.2f, -.9f, .5f));

        Sailor(clay, body);
        // on the card one sees her waist, where it is narrowest
        var (waist, wind, flare) = isOnCard ? (.308f, new Vector3(3, 11, 4), 27) : (.333f, new(-5, 9, 4), 20);
        clay.Skirt(body, Skirt, waist, .75f, 1.75f, static v => 27 - 1.8f * MathF.Cos(StatueWear.Folded(v, Folds) * MathF.Tau + 1), flare,
            wind, Folds, 1.5f, _inside);
        clay.Skirt(body, at => StatueWear.Pleat(at, Folds) is > -.1f and < .2f ? _dim : _frill, waist - (isOnCard ? .07f : .045f), .75f, 1.75f, static _ => 26,
            flare - (isOnCard ? 9 : 6), wind, Folds, .3f, _inside);
        clay.IsLight = false;
        if (isOnCard) clay.Belt(body, at => at.Z < .8f ? _pink : _violet, .325f, .055f, 1.2f);
        else clay.Belt(body, _ => _violet, .35f, .056f, 2.3f);
        if (!isOnCard) Bow(clay, body);
    }

    Stuff Trunk(Vector3 at)
    {
        if (at.X > .88f) return _skin;
        if (at.X is > .8f or < .27f) return _violet;
        var side = MathF.Abs(at.Y - .25f);
        return side < .012f + .06f * at.X ? _white : side < .021f + .06f * at.X ? _pink : MathF.Abs(side - .14f) < .004f ? _violet
            : isOnCard && IsWoven(at) ? _damask : _cloth;
    }

    Stuff Sleeve(Vector3 at) => isOnCard ? at.X < .24f ? _cloth : at.X < .87f ? _skin : _glove : at.X < .37f ? _cloth : at.X < .4f ? _violet : _glove;

    /// <summary>One hand holds the microphone, and the other one is raised.</summary>
    void Arms(Sculpture clay, StatueBody body)
    {
        var (shaft, off, pole, shown) = isOnCard ? (new Vector3(-.08f, .95f, .25f).Unit(), new Vector3(15, -4, 13), new Vector3(1, -.8f, .2f), 60)
            : (new Vector3(.12f, .75f, .65f).Unit(), new(-3, -26.5f, 29), new(1, -.3f, .2f), 70);
        var grip = body.Shoulder(1) + off;
        var far = body.Hold(1, grip, shaft, 1.5f, pole, Creases.LongGlove.Drawn(Sleeve), _glove, 1.06f, isOnCard ? 1.02f : .98f, 0,
            covered: isOnCard ? .24f : 0, shown: shown);
        clay.As(FigurePart.Weapon, () => Microphone(clay, Place.Along(grip, shaft, new(-.2f, 0, 1))));

        clay.IsBefore = true;
        var raised = body.Arm(-1, Eyes + (isOnCard ? new Vector3(-21.2f, 1.4f, 10) : new(-18.8f, -2, 21)),
            isOnCard ? new(-.62f, -1.2f, .5f) : new(-.55f, -1.2f, .3f), Creases.LongGlove.Drawn(Sleeve), isOnCard ? .94f : 1, 0);
        new StatueHand(clay, _glove, Place.Along(raised.Wrist, new(-.16f, 1, .1f), new(-.2f, .1f, -1)), -1, isOnCard ? 1.15f : 1.08f)
            .Pose(17, isOnCard ? [(2, 6, 4), (2, 6, 4), (84, 112, 84), (84, 112, 84)] : [(2, 4, 2), (2, 4, 2), (75, 80, 40), (75, 80, 40)]);
        if (!isOnCard) clay.Frill(raised, _white, _violet, 2.7f);
        clay.IsBefore = false;
        // on the card her fist would hide it
        if (isOnCard) clay.Frill((far.Elbow, Vector3.Lerp(far.Wrist, far.Elbow, .13f)), _white, _violet, 2.8f, 0);
        else clay.Frill(far, _white, _violet, 2.7f);
        Puff(clay, body, -1, raised);
        Puff(clay, body, 1, far);
    }

    void Puff(Sculpture clay, StatueBody body, int side, (Vector3 Elbow, Vector3 Wrist) arm)
    {
        if (isOnCard) Flounces(clay, arm, side < 0 ? .9f : .99f, side < 0);
        var way = arm.Elbow - body.Shoulder(side);
        var length = side < 0 ? 19 : 15;
        clay.Sleeve(Place.Along(body.Shoulder(side) - way * .12f, way, Vector3.UnitZ),
            at => StatueWear.Gathered(on => isOnCard && IsPrinted(on) ? _print : _white, at, 1), length,
            u => 4.8f * Vectors.Step(-.08f, .16f, u) - .8f * Vectors.Step(.8f, .95f, u) + 4.6f * MathF.Sin(MathF.Pow(u, .8f) * MathF.PI), 7, .4f);
        // a band closes it round the arm
        clay.Bangle(_violet, body.Shoulder(side) - way * .12f + way.Unit() * (length - .6f), way, 4.4f, 1.2f);
    }

    /// <summary>Two fall from the wrist, where a bow may hold them.</summary>
    /// <param name="from">where on the lower arm they begin; 1 is the wrist</param>
    void Flounces(Sculpture clay, (Vector3 Elbow, Vector3 Wrist) arm, float from, bool isTied)
    {
        clay.Lace(arm, _white, _violet, _pink, isTied ? 7.2f : 5.2f, from);
        clay.Lace(arm, _pink, _white, _white, isTied ? 5.6f : 3.6f, from + .06f);
        if (!isTied) return;
        var fore = arm.Wrist - arm.Elbow;
        var knot = arm.Elbow + fore * (from - .03f) + Vector3.UnitZ * 5.6f;
        foreach (var side in new[] { -1, 1 })
            clay.Loop(Place.Along(knot, Vector3.Cross(fore, Vector3.UnitZ) * side, Vector3.UnitZ), _violet, _white, _inside, .42f);
        clay.Ball(_gold, Place.World with { Origin = knot + Vector3.UnitZ * 1.6f }, 1.2f, 1.2f, 1);
    }

    /// <summary>One side of each fold is turned away from the lamps, and darkest where the belt holds it.</summary>
    Stuff Skirt(Vector3 at)
    {
        var isDim = StatueWear.Pleat(at, Folds) is var off && off > -.03f - .08f * at.X && off < .02f + .22f * at.X;
        var white = isDim ? _dim : _frill;
        if (at.X > Hem) return !IsLaced(at) ? white : isDim ? _dim.Fold : _dim;
        return at.X is > .675f and < .695f ? white : at.X is > .72f and < .77f ? _violet
            : IsHeart(at) ? isDim ? _dimThread : _thread : !isDim ? _rose
            : off > -.03f && off < .14f * (1 - at.X / .5f) ? _held : _deep;
    }

    /// <summary>Lace: a row of holes, each with small ones round it, above a scalloped thread.</summary>
    static bool IsLaced(Vector3 at)
    {
        const int scallops = 46, round = 7;
        // in shares of a scallop's width, from the middle of its hole
        var hole = new Vector2(at.Y * scallops % 1 - .5f, (at.X - Hem) / (1 - Hem) * 1.4f - .56f);
        var (far, turn) = (hole.Length(), MathF.Atan2(hole.Y, hole.X) * round / MathF.Tau);
        var small = new Vector2((turn - MathF.Round(turn)) * far * MathF.Tau / round, far - .29f);
        var isThread = MathF.Abs(hole.Y - .66f + 1.3f * hole.X * hole.X) < .045f;
        return far < .13f || small.Length() < .06f || isThread || at.X < Hem + .014f;
    }

    /// <summary>They are sewn on it in rows, and the smaller the higher.</summary>
    static bool IsHeart(Vector3 at)
    {
        const int around = 40;
        var row = MathF.Floor(at.X * 6);
        var size = .8f + .34f * row;
        var aside = MathF.Abs((at.Y * around + row % 2 * .5f) % 1 - .5f) * MathF.Tau * (13 + 28 * at.X) / around / size;
        var up = ((row + .5f) / 6 - at.X) * 27 / size;
        return row is > 1 and < 4 && IsHeart(aside, up);
    }

    /// <param name="aside">from its middle, as up is; it is two wide</param>
    static bool IsHeart(float aside, float up) => aside * aside + MathF.Pow(up * 1.2f + .2f - MathF.Sqrt(aside), 2) < 1;

    /// <summary>Two rows of them run round each puffed sleeve.</summary>
    static bool IsPrinted(Vector3 at)
    {
        var row = at.X * 3 - .6f;
        return row is > 0 and < 2 && IsHeart(MathF.Abs((at.Y * 9 + (int)row * .5f) % 1 - .5f) * 4.6f, (.5f - row % 1) * 4.2f);
    }

    /// <summary>Small ones are woven into her bodice, each row between those of the next.</summary>
    static bool IsWoven(Vector3 at)
    {
        var (row, across) = (at.X * 20, at.Y * 24);
        return IsHeart(MathF.Abs((across + (int)row % 2 * .5f) % 1 - .5f) * 3.6f, (row % 1 - .5f) * 3.4f);
    }

    void Leg(Sculpture clay, StatueBody body, int side, Vector3 ankle, Vector3 pole, Vector3 toes)
    {
        var (knee, foot) = body.Leg(side, ankle, pole, at => at.X > .6f ? MathF.Abs(at.Y - .25f) < .05f && at.X * 34 % 1 < .3f ? _white : _boot
            : at.X > .57f ? _white : at.X * 26 % 1 < .5f ? _tights : _stripe, .4f);
        clay.Shoe(Place.Along(foot, knee - foot, toes), _ => _boot, _white, 4, .95f);
    }

    /// <summary>A collar with a stone on its knot.</summary>
    void Sailor(Sculpture clay, StatueBody body)
    {
        clay.Sailor(body, _violet, _white);
        foreach (var side in new[] { -1, 1 })
            clay.Loop(Place.Along(body.On(.68f, .25f, 3), body.Chest.Way(side, .06f, .1f), body.Chest.Front), _pink, _white, _bowShade, .95f);
        clay.Gem(_gem, _gold, body.Spot(.68f, .25f, 5), 2.5f, 2.8f);
    }

    /// <summary>It is tied behind her, and its loops stand out on both sides.</summary>
    void Bow(Sculpture clay, StatueBody body) => clay.As(FigurePart.Loose, () =>
    {
        var knot = Place.Along(body.On(.36f, .75f, 4), Vector3.UnitY, Vector3.UnitZ);
        foreach (var side in new[] { -1, 1 })
            clay.Sheet(at => at.Z < 1.4f ? _white : IsHollow(at) ? _bowShade : _pink, (u, v) =>
            {
                // gathered at the knot, and round at its end
                var wide = u < .72f ? 2.4f + 9.6f * Vectors.Step(0, .72f, u) : 12 * MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow((u - .72f) / .28f, 2)));
                var high = (side < 0 ? v : 1 - v) * 2 - 1;
                var fold = 1.8f * MathF.Sin(v * MathF.Tau * 4) * (1 - u) + 6 * MathF.Cos(high * MathF.PI / 2) * MathF.Sin(u * MathF.PI);
                return knot.At(side * u * 46, high * wide + 17 * u, fold);
            }, .5f, _pink, 40, 48);
        // beside her elbow there is no room for its ends
        if (isOnCard) return;
        // they hang down on the side that we see, and are cut aslant
        foreach (var (across, down) in new[] { (34f, 30f), (50, 17) })
            clay.Band(at => at.X > .93f || at.Z < .8f ? _white : _pink,
                [new(knot.Origin, 2.4f), new(knot.At(across * .5f, -down * .3f, 0), 4), new(knot.At(across, -down, 0), 6.4f)],
                static _ => new(.5f, .8f, 0), 1, _bowShade);

        // three folds run out from the knot
        static bool IsHollow(Vector3 at) => at.X < .74f && MathF.Abs(at.Y * 3 % 1 - .5f) < .16f * (1 - at.X / .74f);
    });

    /// <summary>It mirrors the spotlights between the dark of the hall.</summary>
    Stuff Polished(Vector3 at) => at.Y switch { > .2f and < .3f => _hall, > .3f and < .38f or > .12f and < .14f => _spot, _ => _silver };

    void Microphone(Sculpture clay, Place hold)
    {
        clay.Tube(at => at.X is > .5f and < .56f or > .9f ? _gold : Polished(at), hold.Front, [new(hold.At(0, -9, 0), 1.4f), new(hold.At(0, 0, 0), 1.6f),
            new(hold.At(0, 9, 0), 2), new(hold.At(0, 12, 0), 3.8f)], null, 0, 40, 28);
        // it looks at us, however she holds it
        var size = isOnCard ? .86f : 1;
        var heart = Place.Along(hold.At(0, 10.4f, 1), hold.Up with { Z = .2f }, new(-.2f, 0, 1)).To(0, 10.2f * size, 0);
        heart = heart with { Right = heart.Right * size, Up = heart.Up * size, Front = heart.Front * size };
        var outline = CutHeart.Rim;
        clay.Plate(_ => _setting, _setting, heart.To(0, 0, -1.2f), [.. outline.Select(static p => (p.X * 1.07f, p.Y * 1.07f))], 1, .3f);
        clay.Plate(at => _heart.At(at.X, at.Y), _rim, heart, outline, 2.4f, .5f, 1);
    }
}
