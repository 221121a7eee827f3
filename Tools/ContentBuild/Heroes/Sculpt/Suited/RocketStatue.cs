using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Hinagi rides at us on what she has built, like a jockey: one hand holds on, and the other swings her hammer.</summary>
sealed class RocketStatue : Statue
{
    const float Girth = 17;

    readonly int _side;
    readonly bool _isOnCard;
    readonly Vector3 _course;

    /// <summary>Her seat on the hull, which runs to the front and leans into its curve.</summary>
    readonly Place _ride, _hips, _chest;

    /// <param name="side">of the picture to which it flies, -1 or 1</param>
    public RocketStatue(Suit suit, int side, bool isOnCard = false)
    {
        (_side, _isOnCard) = (side, isOnCard);
        _course = (isOnCard ? new Vector3(side * .44f, -.21f, .88f) : new(side * .5f, -.25f, .88f)).Unit();
        _ride = Place.Along(default, Vector3.Cross(_course, Vector3.Cross(new(side * -.25f, 1, 0), _course)), _course);
        _hips = Place.Along(_ride.At(0, Girth + 6.5f, -12), _ride.Way(0, .8f, .6f), _course);
        var bow = _ride.Way(0, .73f, .69f).Unit();
        _chest = Place.Along(_hips.Origin + bow * 28, bow, new(side * .1f, -.6f, .85f));
        (_yellow, _dark, _purple) = (new(suit.Cloth), new(suit.Panel), new(suit.Colour));
        _spark = Stuff.On(_purple, "FFC86A");
        _full = _purple with { Glow = .2f };
    }

    public override Vector3 Eyes => _chest.At(0, 25, 1) + new Vector3(0, 9.5f, 8);
    public override float Tall => .95f;
    public override float Away => _isOnCard ? 74 : 90;

    /// <summary>On the card the painted ones would look like discs.</summary>
    public override bool Hides(string part) => _isOnCard && part == nameof(Mark.Buns);

    static readonly (float X, float Y)[] _button = Outlines.Star(5, 2.5f, 1.3f);

    readonly PaintedStuff _hull = new(RocketHull.Round, RocketHull.Length, Finish.Enamel, .1f, RocketHull.Paint, 10);

    readonly Stuff _skin = Stuff.Of("FFE2D2", Finish.Skin), _yellow, _dark, _purple, _spark, _full,
        _sleeve = Stuff.Of("FF8E26", glow: .08f), _white = Stuff.Of("FFF8EA"),
        _glove = Stuff.Of("FFF4E4", glow: .4f) with { IsGlove = true }, _boot = Stuff.Of("5A3490", Finish.Leather),
        _shoe = Stuff.Of("F0503C", Finish.Leather, .2f),
        // knitted so close that they never fold
        _stripe = Stuff.Of("FF9A3C", Finish.Leather), _knit = Stuff.Of("FFF8EA", Finish.Leather),
        _gold = Stuff.Of("FFC84A", Finish.Metal), _gem = Stuff.Of("FFB020", Finish.Crystal),
        _nose = Stuff.Of("FF3424", Finish.Leather, .3f), _fin = Stuff.Of("FF6A4A", Finish.Leather, .4f),
        _belly = Stuff.Of("4A36A0", Finish.Leather),
        _seat = Stuff.Of("C8503C", Finish.Leather, .15f), _stitch = Stuff.Of("FFC87A", Finish.Leather);

    /// <summary>How far down a sleeve a band gathers it.</summary>
    const float Band = .74f;

    public override void Build(Sculpture clay)
    {
        var body = new StatueBody(clay, new(13, 11.8f, 8.6f, 12.4f, .82f, .9f, 1.2f) { Elbows = 1 }, _hips, _chest);
        body.Trunk(at =>
        {
            if (at.X > .88f) return _skin;
            if (at.X < .27f) return _purple;
            var side = MathF.Abs(at.Y - .25f);
            return side < .004f || side > .1f + .03f * at.X ? _sleeve : _yellow;
        });
        Stuff Sleeve(Vector3 at) => at.X < .87f ? _sleeve : _glove;

        foreach (var at in _isOnCard ? [new(-8.6f, 26.4f, -4), new(21.6f, 16.8f, -4)] : Array.Empty<Vector3>())
            WoundBun.Lay(clay, Place.Along(Eyes + at, new(at.X, at.Y + 6, 0), Vector3.UnitZ));

        // the handlebar stands on the hull before her, deep enough in it to stay when a hand lets go
        var bar = _ride.To(0, Girth + 11, 36);
        clay.Tube(_gold, _ride.Front, [new(bar.At(0, -40, -8), 1.7f), new(bar.At(0, -12, -4), 1.7f), new(bar.Origin, 1.4f)], null, 0, 24, 20);
        clay.Tube(_gold, _ride.Front, [new(bar.At(0, -15, -4), 5.6f), new(bar.At(0, -10.2f, -4), 5.6f), new(bar.At(0, -9, -4), 4), new(bar.At(0, -7, -4), 2)],
            null, 0, 24, 32);
        foreach (var aside in new[] { -1, 1 })
            clay.Tube(_gold, _ride.Front, [new(bar.At(aside * 3, -13, -4), 1.5f), new(bar.At(aside * 9, -6, -3), 1.4f), new(bar.At(aside * 11, 0, -1), 1.4f)],
                null, 0, 16, 16);
        clay.Tube(at => at.X is < .05f or > .95f or > .28f and < .72f ? _gold : at.X * 44 % 1 < .3f ? _dark : _boot, _ride.Up,
            [new(bar.At(-29, -1.4f, -5.4f), 1.8f), new(bar.At(-13, 0, -1), 1.6f), new(bar.Origin, 1.3f), new(bar.At(13, 0, -1), 1.6f),
                new(bar.At(29, -1.4f, -5.4f), 1.8f)], null, 0, 60, 20);
        var near = body.Hold(_side, bar.At(_side * 17, -.3f, -2.2f), bar.Right * -_side, 2, _ride.Way(_side, .1f, -.2f) + Vector3.UnitZ * .6f,
            Sleeve, _glove, 1.15f, 1, 0, shown: _isOnCard ? 90 : 200);
        // what she has built it with
        var shaft = new Vector3(_side * (_isOnCard ? .1f : .3f), 1, .12f).Unit();
        var grip = Eyes + (_isOnCard ? new Vector3(_side * -28.4f, -2, 19) : new(_side * -29.5f, -.5f, 25));
        var far = body.Hold(-_side, grip, shaft, 1.6f, new(-_side, -.8f, 1), Sleeve, _glove, .94f, .92f, shown: 60);
        // its shadow would lie on her hair like a hole
        clay.IsLight = _isOnCard;
        clay.As(FigurePart.Weapon, () => Hammer.Lay(clay, Place.Along(grip, shaft, new(_side * .3f, 0, 1))));
        clay.IsLight = false;
        BentSleeve.Lay(clay, body.Shoulder(_side), near, _ => _sleeve, 1, body.Group);
        foreach (var (side, arm) in new[] { (_side, near), (-_side, far) })
        {
            var way = arm.Elbow - body.Shoulder(side);
            clay.Sleeve(Place.Along(body.Shoulder(side) - way * .06f, way, Vector3.UnitZ), at => StatueWear.Gathered(_sleeve, at, Band), 19,
                u => 4.4f + (u < Band ? 3.6f * MathF.Sin(MathF.Pow(.15f + .85f * u / Band, .7f) * MathF.PI)
                    : (side == _side ? 0 : 1.2f) * MathF.Sin((u - Band) / (1 - Band) * MathF.PI)), 9, .35f);
            clay.Bangle(_gold, body.Shoulder(side) + way.Unit() * (19 * Band - 1.5f), way, 5.2f, 1.1f);
            // gloves for hot things have broad cuffs
            var fore = arm.Elbow - arm.Wrist;
            clay.Sleeve(Place.Along(arm.Wrist - fore * .05f, fore, Vector3.UnitZ), at => at.X > .84f ? _gold : _glove, 8,
                u => (side == _side ? 1 : .84f) * (3.4f + 1.2f * u + .9f * u * u * u), 3, .2f, 0, _dark);
        }

        foreach (var side in new[] { -1, 1 }) Leg(clay, body, side);
        clay.Sailor(body, _dark, _white, .3f);
        clay.Gem(_gem, _gold, body.Spot(.68f, .25f, 2), 2.4f, 2.8f);
        for (var i = 0; i < 3; i++) clay.Plate(_ => _white, _white, body.Spot(.42f + i * .08f, .25f, .6f), _button, .5f, .3f, .5f, false);
        clay.Belt(body, StatueWear.Trimmed(_dark, _gold, .5f), .345f, .08f, 1.1f);
        clay.AsPride(() =>
        {
            Rocket(clay);
            Saddle(clay);
        });
    }

    void Leg(Sculpture clay, StatueBody body, int side)
    {
        // one swings out, and the other one is pressed to the hull; to the right it would hide its own thigh
        var hangs = side == _side;
        var (foot, pole) = hangs ? (_ride.At(side * 46, -30, 20), _ride.Way(side * .9f, .4f, .8f))
            : _side < 0 ? (_ride.At(side * 15.5f, -15, 20), new(side * .35f, .1f, 1))
            : (_hips.Origin + new Vector3(side * 18, -49, 24), new(side * .55f, .45f, .7f));
        var (knee, ankle) = body.Leg(side, foot, pole, Hose, .4f, side > 0 ? 2.4f : 2.2f);
        if (_isOnCard && side > 0)
            clay.Shell(Place.Along(knee, knee - (_hips.Origin + ankle) / 2 + Vector3.UnitZ * 36, knee - ankle),
                at => at.Z < .9f ? _gold : StatueWear.IsStar(at.Y, at.X, .6f) ? _spark : _dark, 8.4f, 9, 9, 40, 38, isRound: true);
        if (hangs && _isOnCard) BentKnee(clay, _hips.At(side * 6.4f, -2, 0), knee, ankle, body.Group);
        var boot = clay.NewGroup();
        // only this foot is pressed to the hull
        var rests = side > 0 && _side < 0;
        var sole = Place.Along(ankle, hangs ? new(side * .3f, 1, 0) : new(side * .1f, 1, -.1f),
            rests ? new(side * .45f, -.3f, .8f) : new(side, -.3f, hangs ? .3f : .45f));
        if (rests) Footrest(clay, sole.At(0, -10.6f, 4), side);
        clay.Shoe(sole, at => at.X > .78f ? _gold : _shoe, _dark, 2.4f, hangs ? 1.2f : .96f, boot);
        clay.Sleeve(Place.Along(ankle, knee - ankle, Vector3.UnitZ), Shaft, 31,
            u => 3.7f + 3.1f * Vectors.Step(.1f, .66f, u) - 1.1f * Vectors.Step(.66f, .93f, u) + .5f * Vectors.Step(.93f, 1, u), 2, .1f, 0,
            _dark, boot);
    }

    /// <summary>Breeches are full round a knee that stands out over the hull, and gathered below it.</summary>
    void BentKnee(Sculpture clay, Vector3 hip, Vector3 knee, Vector3 ankle, int group)
    {
        var (thigh, shin) = ((knee - hip).Unit(), (ankle - knee).Unit());
        var corner = (thigh - shin).Unit();
        clay.Tube(at => at.X > .66f && MathF.Abs(at.Y * 9 % 1 - .5f) < .9f * (at.X - .66f) ? _full.Fold : _full, corner,
            [new(knee - thigh * 20, 8), new(knee - thigh * 10, 8.4f), new(knee - thigh * 3 + corner, 7.8f), new(knee + shin * 3 + corner, 7.4f),
                new(knee + shin * 7, 6.6f), new(knee + shin * 9, 5.4f)], null, group, 90, 64);
    }

    /// <summary>It comes out of the hull, and her heel hooks behind it.</summary>
    void Footrest(Sculpture clay, Vector3 at, int side)
    {
        var aside = _ride.Right * side;
        clay.Tube(mark => mark.X < .62f ? _gold : mark.X * 30 % 1 < .3f ? _dark : _boot, _ride.Up,
            [new(at - aside * 26, 2.4f), new(at - aside * 6, 1.8f), new(at + aside * 8, 1.8f)], null, 0, 40, 24);
        clay.Ball(_gold, _ride with { Origin = at + aside * 8 }, 2.5f, 2.5f, 2.5f);
    }

    /// <summary>That of a boot, which folds over the instep.</summary>
    Stuff Shaft(Vector3 at)
    {
        var round = MathF.Cos((at.Y - .5f) * MathF.Tau);
        if (at.X > .93f || at.X is > .7f and < .73f) return _gold;
        // their tops are turned over
        if (at.X > .73f) return StatueWear.IsStar(at.Y * 6, at.X * 5 + .35f, .64f) ? _spark : _dark;
        return MathF.Min(MathF.Abs(at.X - .2f + .06f * round), MathF.Abs(at.X - .32f + .04f * round)) < .022f * round ? _shoe.Fold : _shoe;
    }

    /// <summary>Breeches to the knee, striped stockings, and boots.</summary>
    Stuff Hose(Vector3 at)
    {
        if (at.X < .585f) return at.X < .56f ? Breeches(at) : _gold;
        return at.X > .9f ? _shoe : at.X * 15 % 1 < .5f ? _stripe : _knit;
    }

    /// <summary>A band below the knee gathers them in folds of unlike length.</summary>
    Stuff Breeches(Vector3 at)
    {
        var fold = at.Y * 11;
        var left = 1 - (.56f - at.X) / ((int)fold % 2 == 0 ? .17f : .09f);
        // the knee stretches the cloth before it
        var isSmooth = (int)fold is 2 or 3;
        if (!isSmooth && MathF.Abs(fold % 1 - .5f) < .17f * left) return _purple.Fold;
        return at.X < .5f && StatueWear.IsStar(at.Y * 6, at.X * 9, .57f) ? _spark : _purple;
    }

    /// <summary>She has given it a face, which looks forward to whatever comes.</summary>
    /// <param name="down">in centimetres from the ring round the nose</param>
    /// <param name="aside">from its middle</param>
    Stuff Grin(float down, float aside)
    {
        var off = MathF.Abs(aside);
        var eye = new Vector2(off - 5.4f, down - 5.4f);
        if (eye.Length() < 4.6f)
        {
            // it frowns, bold as its rider
            var lid = eye.Y + 1.6f + eye.X * .55f;
            if (lid < 0 || eye.Length() > 4) return lid < -.7f ? _nose : _dark;
            var pupil = eye - new Vector2(-1, .7f);
            return pupil.Length() > 2.3f || (pupil - new Vector2(MathF.Sign(aside) * -.8f, -.9f)).Length() < .8f ? _white : _dark;
        }
        // its teeth are as pointed as a shark's
        var (upper, lower) = (11.4f - off * off * .05f, 17 - off * off * .115f);
        if (off > 9.2f || down < upper || down > lower) return _nose;
        if (down < upper + .5f || down > lower - .5f) return _dark;
        var tooth = MathF.Abs(off / 2.2f % 1 - .5f) * 2;
        return (down - upper) / (lower - upper) < 1 - tooth * .8f ? _white : _dark;
    }

    /// <summary>It lies round the hull, and rises before her.</summary>
    void Saddle(Sculpture clay) => clay.Sheet(at => at.Z < 1.2f ? _gold : at.Z is > 2.4f and < 2.9f ? _stitch : _seat, (u, v) =>
    {
        var (sin, cos) = MathF.SinCos((v - .5f) * (1.9f - .5f * u));
        var off = Girth + 1.4f + 3 * Vectors.Step(.7f, 1, u);
        return _ride.At(sin * off, cos * off, -22 + 39 * u);
    }, 1, null, 40, 40);

    void Rocket(Sculpture clay)
    {
        Ring On(float along, float wide) => new(_ride.At(0, 0, along), wide);
        clay.Tube(at =>
        {
            // what is painted on it always looks at us
            if (_side > 0) at.Y = (1.5f - at.Y) % 1;
            if (at.X > .78f) return at.X < .795f ? _gold : Grin((at.X - .795f) * 128, (at.Y - .345f) * 107 * (.86f - (at.X - .78f) * 2.7f));
            if (MathF.Min(MathF.Abs(at.Y - .56f), MathF.Abs(at.Y - .94f)) < .008f) return _gold;
            if (at.Y is > .56f and < .94f) return _belly;
            return _hull.At((at.Y - .5f) * RocketHull.Round, (at.X - .5f) * RocketHull.Length);
        }, _ride.Up, [On(-50, Girth * .7f), On(-40, Girth * .86f), On(-26, Girth * .97f), On(-8, Girth), On(14, Girth), On(32, Girth * .98f),
            .. _isOnCard ? new[] { On(46, Girth * .93f), On(59, Girth * .67f), On(67.5f, Girth * .34f), On(73, .3f) }
                : [On(50, Girth * .86f), On(66, Girth * .56f), On(75, Girth * .22f), On(78, .3f)]], null, 0, 160, 64);
        clay.Tube(_boot, _ride.Up, [On(-49, 9), On(-52, 10), On(-60, 13), On(-61, 12)], null, 0, 24, 48);
        for (var i = 0; i < 4; i++)
        {
            var (sin, cos) = MathF.SinCos((i + .7f) * MathF.PI / 2);
            // they are set like the blades of a screw, or one would see only their edges
            var across = Vector3.Cross(_ride.Way(cos, sin, 0), _course);
            clay.Plate(_ => _fin, _gold, Place.Along(_ride.At(0, 0, -34), _course * .6f - across * .8f, across * .6f + _course * .8f),
                [(9, -20), (31, -44), (45, -48), (41, -33), (32, -17), (21, -3), (11, 8)], 1.4f, 1.6f);
        }
    }
}
