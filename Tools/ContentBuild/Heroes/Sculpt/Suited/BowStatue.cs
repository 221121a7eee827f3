using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Chitose has drawn her bow as far as it goes.</summary>
sealed class BowStatue(Suit suit, bool isOnCard = false) : Statue
{
    static readonly Place _hips = Place.World.Turned(-16, -4, -8);
    static readonly Place _chest = Place.World.Turned(-40, -6, 3) with { Origin = _hips.At(0, 30, 2) };

    public override Vector3 Eyes => _chest.At(0, 29.5f, 1) + new Vector3(3, 11, 6);
    public override float Away => isOnCard ? 105 : 140;
    public override float Tall => isOnCard ? .89f : 1;

    readonly Stuff[] _leaf = Stuff.Run("1E6E4A", "8AE07A", Finish.Cloth, 40, "leaf"), _wood = Stuff.Run("B4621E", "FFD668", Finish.Leather, 40);

    /// <summary>On the side of the bow that we see, along and round it.</summary>
    static readonly (float X, float Y)[] _knots = [(.2f, .27f), (.36f, .2f), (.69f, .24f), (.84f, .3f)];

    readonly Stuff _cord = Stuff.Of("F4E4B0");

    readonly Stuff _skin = Stuff.Of("FFE6D6", Finish.Skin), _cloth = Stuff.Of("24584A"), _panel = new(suit.Panel), _linen = Stuff.Of("E4EEC0", glow: .15f),
        _vest = new(suit.Colour),
        // her own leaves are dark before them
        _tights = Stuff.Of("3E8A5C", glow: .15f), _vein = Stuff.On(Stuff.Of("3E8A5C", glow: .15f), "A4DC7A"),
        _hide = new(suit.Boots, Finish.Leather), _rib = Stuff.Of("C8EC90") with { Kind = "leaf" },
        _gold = Stuff.Of("F0CF6A", Finish.Metal), _glove = Stuff.Of("FFF0CC", Finish.Leather) with { IsGlove = true },
        _strap = Stuff.Of("7A4A2E", Finish.Leather), _flank = Stuff.Of("2C7C5A", Finish.Leather),
        _guard = Stuff.Of("B07A48", Finish.Leather), _gem = Stuff.Of("3AE88A", Finish.Crystal),
        _vine = Stuff.Of("D8F090", Finish.Leather), _string = Stuff.Of("86F0A0", Finish.Crystal, 1), _glass = Stuff.Of("8AF0A8", Finish.Crystal, .3f),
            _shaft = Stuff.Of("FFF4D0"), _bolt = Stuff.Of("FFFBE0", glow: .8f);

    /// <summary>On the card she turns so far that the drawn tail would look like a disc.</summary>
    public override bool Hides(string part) => isOnCard && part is "back0" or "back1" or "back2" or "back3" or "back6" or "back7";

    public override void Build(Sculpture clay)
    {
        var body = new StatueBody(clay, new(15.4f, 10.6f, isOnCard ? 7.8f : 6.4f, 14, isOnCard ? .92f : .84f, .97f, 2), _hips, _chest);
        body.Trunk(_drawn.Drawn(Trunk), true);
        Arms(clay, body);
        foreach (var side in new[] { -1, 1 }) Leg(clay, body, side);
        clay.Laces(body, _gold, .38f, .56f, .25f, 4, .06f);
        if (isOnCard) HighTail.Lay(clay, Eyes);
        clay.As(FigurePart.Loose, () => Leaves(clay, body));
        clay.Belt(body, StatueWear.Trimmed(_strap, _gold, .4f), .3f, .065f, 2.6f, .004f);
        clay.Gem(_gem, _gold, body.Spot(.3f, .25f, 3.4f), 2.6f, 3);
        clay.Sheet(StatueWear.Trimmed(_strap, _gold, .4f), (u, v) => body.On(.29f + u * .55f, Strap(u) + (v - .5f) * .04f,
            1 + .6f * StatueBody.Bump(u, .45f, .2f)), .5f, null, 40, 6);
        clay.Belt(body, StatueWear.Trimmed(_vest, _gold, .5f), .865f, .085f, .9f);
        clay.As(FigurePart.Loose, () => Quiver(clay, Place.Along(_chest.Origin + new Vector3(-15, 6, -20), new(-.5f, .85f, 0), Vector3.UnitZ)));
    }

    Stuff Trunk(Vector3 at)
    {
        var side = MathF.Abs(at.Y - .25f);
        if (at.X > .95f) return _skin;
        if (at.X > .79f || at.X < .24f) return _cloth;
        var open = (at.X - .58f) * .5f;
        if (side < open) return _panel;
        if (side < MathF.Max(.004f, open + .009f)) return _gold;
        // beyond the strap of her quiver it is of green leather
        return at.Y < Strap((at.X - .29f) / .55f) || at.Y > .6f ? _flank : _hide;
    }

    Stuff Sleeve(Vector3 at) => at.X < .13f ? _vest : at.X < .15f ? _gold : at.X < .6f ? Linen(at.X) : at.X > .93f ? _glove
        : at.X is < .62f or > .9f ? _gold : _vest;

    /// <summary>One arm holds the bow out towards us, the other one has drawn it.</summary>
    void Arms(Sculpture clay, StatueBody body)
    {
        // one piece of cloth from the shoulder to the guard shows how far it reaches
        Stuff Reaching(Vector3 at) => at.X < .6f ? _vest : Sleeve(at);

        var aim = (isOnCard ? new Vector3(.28f, 0, .87f) : new(.5f, .11f, .87f)).Unit();
        var grip = body.Shoulder(1) + aim * 61.3f;
        var nock = Eyes + new Vector3(8.5f, -16.5f, 10);
        var bow = Place.Along(grip, isOnCard ? new(.36f, 1, .16f) : new(.14f, 1, -.04f), grip - nock);
        // the arrow lies on the knuckle of the forefinger
        var reached = body.Hold(1, grip - bow.Up * 3.4f, bow.Up, 1.7f, new(-.9f, .25f, .5f), Reaching, _glove, isOnCard ? .71f : .95f, isOnCard ? .8f : 1,
            isOnCard ? 0 : .8f);
        var fore = reached.Wrist - reached.Elbow;
        clay.Sleeve(Place.Along(reached.Elbow + fore * .8f, fore, Vector3.UnitZ), StatueWear.Trimmed(_vest, _gold, .6f), 7.2f, u => 3.1f + 1.1f * u, 3, .1f);
        // a guard keeps the string off her arm
        clay.Sleeve(Place.Along(reached.Elbow + fore * (isOnCard ? .36f : .2f), fore, Vector3.UnitZ), Laced, isOnCard ? 11.5f : 15,
            u => 4.5f - 1.5f * u + .3f * MathF.Sin(u * MathF.PI), 3, .1f);
        var joint = body.Shoulder(1);
        clay.Tube(_vest, _chest.Front, [new(_chest.At(1, 10, 4), 2, 2, 2), new(_chest.At(8, 10.5f, 3.6f), 4.6f, 4.4f, 4.6f), new(joint + aim, 5),
            new(joint + aim * 4, 3)], null, body.Group);
        if (isOnCard) BentSleeve.Lay(clay, joint, reached, at => at.X is > .3f and < .345f ? _gold : _vest, .8f, body.Group);

        clay.IsBefore = true;
        // however far she cants the bow, this hand stays below her chin
        var way = Place.Along(grip, new(.14f, 1, -.04f), grip - nock).Front;
        var fingers = Place.Along(nock - way * 11.2f + new Vector3(0, 0, 4.2f), way, new(-.5f, .25f, .8f));
        var drawn = body.Arm(-1, fingers.Origin, new(-1, -.02f, -.5f), isOnCard ? Reaching : Sleeve);
        new StatueHand(clay, _glove, fingers with { Origin = drawn.Wrist }, -1, isOnCard ? 1.18f : 1)
            .Pose(1, (30, 88, 50), (32, 88, 50), (62, 92, 50), (72, 94, 50));
        // there the string lies in the crook of her fingers
        clay.As(FigurePart.Weapon, () => Bow(clay, bow, isOnCard ? nock + new Vector3(4, -1, 1.5f) : nock));
        clay.IsBefore = false;
    }

    /// <summary>Leaves in rows, each across the ones beside it.</summary>
    static bool IsSewn(Vector3 at)
    {
        var (row, x) = ((int)(at.X * 13), at.Y * 7 + (int)(at.X * 13) % 2 * .5f);
        var (aside, up) = (x % 1 - .5f, at.X * 13 % 1 * 2 - 1);
        aside -= (row % 2 == 0 ? .14f : -.14f) * up;
        return MathF.Abs(up) < .8f && MathF.Abs(aside) < .2f * (1 - up * up / .64f) && MathF.Abs(aside) > .025f;
    }

    void Leg(Sculpture clay, StatueBody body, int side)
    {
        Stuff Hose(Vector3 at) => at.X > .62f ? _vest : at.X > .6f ? _gold
            : side < 0 || at.X is < .2f or > .27f ? !isOnCard ? _cloth : IsSewn(at * 1.3f) ? _vein : _tights
            : at.X is > .208f and < .262f ? _strap : _gold;
        var leg = body.Leg(side, side > 0 ? new(42, -76, 14) : new(-48, -74, -6), new(side * .6f, .2f, 1), Hose, .5f);
        clay.Shoe(Place.Along(leg.Ankle, Vector3.UnitY, new(side * .5f, 0, 1)), _ => _vest, _strap);
    }

    /// <summary>They hang round her hips in two layers.</summary>
    void Leaves(Sculpture clay, StatueBody body)
    {
        foreach (var (turn, length, wide, light) in new[] { (.9f, 66, 13, -.3f), (.62f, 70, 13, -.3f), (-.02f, 56, 11, -.15f), (.5f, 68, 13, -.05f),
            (.1f, 38, 9.5f, .1f), (.41f, 46, 11, .15f), (.32f, 27, 8, .3f), (.19f, 24, 7.5f, .3f) })
        {
            var root = body.Spot(.27f, turn, 1.4f);
            clay.Leaf(Place.Along(root.Origin, root.Front * .75f - Vector3.UnitY + new Vector3(-.42f, .1f, 0), root.Front + Vector3.UnitY * .3f),
                at => Foliage(at, light), length, wide, -5);
        }
    }

    /// <summary>The arm with the bow pulls at the leather from its armpit.</summary>
    static readonly Creases _drawn = new(.8f, new(new(.66f, .02f), new(.42f, .13f), .035f, .9f), new(new(.67f, .08f), new(.54f, .2f), .03f, .8f),
        new(new(.31f, -.02f), new(.45f, .06f), .03f, -.8f));

    /// <summary>Where it is on the way round her, from the belt to the shoulder.</summary>
    static float Strap(float along) => .02f + along * .42f;

    /// <summary>A ribbon is sewn round the upper arm.</summary>
    Stuff Linen(float along) => along is < .3f or > .38f ? _linen : along is < .312f or > .368f ? _gold : _vest;

    /// <summary>Soft leather, which a cord draws together on the side that we see.</summary>
    Stuff Laced(Vector3 at)
    {
        const float wide = .075f;
        var (hole, off) = (at.X * 4.4f % 1, MathF.Abs(at.Y - .5f));
        if (at.Z < .5f) return _gold;
        if (at.X is > .08f and < .92f && off < wide && MathF.Min(MathF.Abs(hole - off / wide), MathF.Abs(1 - hole - off / wide)) < .13f) return _vine;
        return off < .012f ? _strap : _guard;
    }

    /// <summary>A leaf is lighter towards its tip, and has ribs.</summary>
    Stuff Foliage(Vector3 at, float light) =>
        at.Y < .05f || at.X is > .1f and < .92f && MathF.Abs((at.X * 7 - at.Y * 1.3f + 9) % 1) < .09f ? _rib
            : Stuff.Of(_leaf, .35f + at.X * .4f + light + at.Y * .15f + Veined((at.X * 7 - at.Y * 1.3f + 9) % 1, at.Y));

    /// <summary>Between two ribs a leaf bulges, and a net of fine veins divides it.</summary>
    static float Veined(float between, float aside)
    {
        var cell = aside * 7 + .4f * MathF.Sin(between * 6);
        return .16f * MathF.Sin(between * MathF.PI) - .1f + (MathF.Abs(cell % 1 - .5f) > .43f || MathF.Abs(between - .55f) < .035f ? .2f : 0);
    }

    /// <summary>Of the bow: yew with its years and a few knots, bound with cord where it bends most.</summary>
    Stuff Limb(Vector3 at)
    {
        var far = MathF.Abs(at.X - .5f);
        // a thong is wound round it where she holds it
        if (far < .055f) return (at.X * 110 + at.Y) % 1 < .2f ? _cloth : _flank;
        if (MathF.Abs(far - .07f) < .012f || far > .47f) return _gold;
        if (far is > .1f and < .15f or > .27f and < .3f) return at.X * 118 % 1 < .3f ? _strap : _cord;
        // the years part round a knot
        var year = at.Y * 12 + .5f * MathF.Sin(at.X * 19) + .3f * MathF.Sin(at.X * 47 + 1);
        var knot = 0f;
        foreach (var (x, y) in _knots)
        {
            var (along, around) = ((at.X - x) * 46, (at.Y - y) * 13);
            var away = MathF.Sqrt(along * along * .3f + around * around);
            if (away < .34f) return Stuff.Of(_wood, 0);
            knot += MathF.Sign(around) * .9f * MathF.Exp(-away * away);
        }
        var line = MathF.Abs((year - knot + 9) % 1 - .5f);
        return Stuff.Of(_wood, far * 1.3f + .12f + (at.Y is > .2f and < .34f ? .25f : 0) - (line < .13f ? .42f : line < .24f ? .16f : 0));
    }

    void Bow(Sculpture clay, Place hold, Vector3 nock)
    {
        var (half, bend) = isOnCard ? (38.5f, 26f) : (44, 23);
        // each limb is slender soon after the grip
        float Wide(float t) => isOnCard ? 2.15f - 1.15f * MathF.Sqrt(MathF.Abs(t)) : 2.6f - 1.3f * MathF.Abs(t);
        Vector3 At(float t) => hold.At(0, half * MathF.Sin(t * 1.32f) / .97f,
            -(isOnCard && t < 0 ? 23 : bend) * t * t + (isOnCard ? t < 0 ? 12 : 6 : 7) * MathF.Pow(MathF.Abs(t), 7));
        clay.Tube(Limb, hold.Front,
            [.. Enumerable.Range(0, 25).Select(i => i / 12f - 1).Select(t =>
                new Ring(At(t), Wide(t), 1.9f - .8f * MathF.Abs(t), 1.9f - .8f * MathF.Abs(t), 2.4f))],
            null, 0, 160, 28);
        var cord = isOnCard ? .3f : .2f;
        foreach (var end in new[] { -1, 1 })
        {
            clay.Tube(_string, Vector3.UnitZ, [new(At(end * .97f), cord), new(Vector3.Lerp(nock, At(end * .97f), .6f), cord),
                new(Beyond(Vector3.Lerp(nock, At(end * .97f), .26f), end < 0 ? 9 : 0), cord), new(nock, cord)], null, 0, 24, 8);
            // it is wound round the wood twice
            foreach (var at in new[] { .94f, .965f }) clay.Bangle(_vine, At(end * at), At(end) - At(end * .9f), 1.3f, .45f);
            if (end > 0 || !isOnCard) clay.Leaf(Place.Along(At(end * .8f), hold.Way(0, end, .75f), hold.Right), at => Foliage(at, .2f), 15, 3.6f, 0);
        }
        var rest = hold.At(-2.9f, 2.2f, 0);
        var arrow = Place.Along(rest, rest - nock, hold.Up);
        clay.Tube(_bolt, Vector3.UnitY, [new(nock, .5f), new(rest, .5f), new(arrow.At(0, 7.5f, 0), .5f)], null, 0, 12, 12);
        clay.Blade([_glass], arrow.To(0, 6.5f, 0), 9.5f, 2.2f);
        // and feathers at its other end, on the card before the fingers that have drawn it
        var (far, length, wide) = isOnCard ? (29, 15, 1.5f) : (16, 10, 1.7f);
        foreach (var side in new[] { -1, 1 })
            clay.Leaf(Place.Along(nock + arrow.Up * far, arrow.Front * (side * .2f) - arrow.Up, Vector3.UnitZ), at => Foliage(at, .2f), length, wide, 0);
    }

    /// <summary>On the card her arm is before the string, which goes on straight below it.</summary>
    Vector3 Beyond(Vector3 at, float by) => isOnCard ? at + (at - Eyes - new Vector3(21, -25, Away)).Unit() * by : at;

    void Quiver(Sculpture clay, Place place)
    {
        clay.Tube(at => at.X > .9f || at.X is > .1f and < .14f ? _gold : _strap, place.Front,
            [new(place.At(0, -14, 0), 4.6f), new(place.At(0, 10, 0), 5.6f), new(place.At(0, 24, 0), 6.4f)]);
        for (var i = 0; i < 5; i++)
        {
            var arrow = Place.Along(place.At(i * 2 - 4, 20, i % 2 * 3), place.Way((i - 2) * .12f, 1, 0), place.Front);
            clay.Tube(_shaft, place.Front, [new(arrow.Origin, .6f), new(arrow.At(0, 12, 0), .6f), new(arrow.At(0, 22 + i % 2 * 4, 0), .6f)], null, 0, 8, 10);
            clay.Leaf(arrow.To(0, 12 + i % 2 * 4, .6f), at => Foliage(at, .2f), 15, 3.4f, 0);
        }
    }
}
