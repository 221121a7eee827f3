/*
 * Poses a rider astride a rocket and models both as forms in a Sculpture. Everything hangs on one
 * direction, _course: _ride is laid along it, _hips stands on _ride, and _chest and Eyes follow
 * from there, so a change of course carries figure and hull along. Build shapes the trunk, the
 * handle and the arms, dresses them, then calls Leg for each side and Rocket for the hull. Colours
 * are chosen by small functions that read a place on a surface as X along it and Y round it.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Hinagi rides what she has built, and it flies: she holds on with one hand, and waves with the other.</summary>
sealed class RocketStatue(Suit suit) : Statue
{
    /// <summary>
    /// The hull's widest ring. Seat, handle and porthole are measured from it, so they move with
    /// the surface when it changes.
    /// </summary>
    const float Girth = 16;

    /// <summary>
    /// Static fields are set from top to bottom, and each of the places below reads those above it,
    /// so their order must stay.
    /// </summary>
    static readonly Vector3 _course = new Vector3(.5f, .44f, .75f).Unit();

    /// <summary>Her seat on the hull, which runs to the front.</summary>
    static readonly Place _ride = Place.Along(default, Vector3.Cross(_course, Vector3.Cross(Vector3.UnitY, _course)), _course);
    static readonly Place _hips = Place.Along(_ride.At(0, Girth + 8, -4), _ride.Way(0, 1, .25f), _course);
    static readonly Place _chest = Place.Along(_hips.Origin + _ride.Way(-.04f, .66f, .75f) * 28, _ride.Way(-.1f, .66f, .76f), new(.35f, -.35f, .85f));

    public override Vector3 Eyes => _chest.At(0, 25, 1) + new Vector3(0, 9.5f, 8);
    public override float Tall => .95f;
    public override float Away => 125;

    /// <summary>
    /// A star with five points: ten corners 36 degrees apart, by turns 2.5 and 1.3 from the middle,
    /// starting at (0, 2.5).
    /// </summary>
    static readonly (float X, float Y)[] _button = [.. Enumerable.Range(0, 10).Select(i =>
        (MathF.Sin(i * MathF.PI / 5) * (i % 2 == 0 ? -2.5f : -1.3f), MathF.Cos(i * MathF.PI / 5) * (i % 2 == 0 ? 2.5f : 1.3f)))];

    /// <summary>
    /// Only _yellow, _dark and _purple follow the suit; the other colours are fixed.
    /// </summary>
    readonly Stuff _skin = Stuff.Of("FFE2D2", Finish.Skin), _yellow = new(suit.Cloth), _dark = new(suit.Panel), _purple = new(suit.Colour),
        _sleeve = Stuff.Of("FF9A3C"), _white = Stuff.Of("FFF8EA"), _glove = Stuff.Of("7440A8", Finish.Leather), _boot = Stuff.Of("5A3490", Finish.Leather),
        _gold = Stuff.Of("FFC84A", Finish.Metal), _gem = Stuff.Of("FFB020", Finish.Crystal), _hull = Stuff.Of("FFF6EA", Finish.Leather),
        _ring = Stuff.Of("A85AD8", Finish.Leather), _nose = Stuff.Of("FF5A4E", Finish.Leather), _fin = Stuff.Of("FF6A4A", Finish.Leather, .4f),
        _glass = Stuff.Of("6AE0F4", Finish.Crystal), _rivet = Stuff.Of("8A6AC0");

    public override void Build(Sculpture clay)
    {
        var body = new StatueBody(clay, new(13, 11.8f, 10, 12.4f, .82f, .9f, 1.2f), _hips, _chest);
        body.Trunk(at =>
        {
            if (at.X > .88f) return _skin;
            if (at.X < .27f) return _purple;
            // Distance from the line at Y .25, on which gem and buttons sit too. At X .5 the
            // yellow panel reaches .115 to either side, parted by a thin seam of _sleeve.
            var side = MathF.Abs(at.Y - .25f);
            return side < .004f || side > .1f + .03f * at.X ? _sleeve : _yellow;
        });
        Stuff Sleeve(Vector3 at) => at.X < .8f ? _sleeve : _glove;

        // the handle stands on the hull before her, deep enough in it to stay when a hand lets go
        var bar = _ride.To(0, Girth + 10, 34);
        (float X, float Y)[] half = [(-4, -40), (-4, -38), (-5, -35), (-5, -30), (-6, -16), (-8, -3), (-15, 0)];
        // Seven rings climb one side, one lies in the middle, and the same seven come back in
        // reverse with X negated, so the handle is even and only half of it has to be edited.
        clay.Tube(_gold, _ride.Up, [.. half.Select(at => new Ring(bar.At(at.X, at.Y, 0), 1.4f)), new(bar.Origin, 1.4f),
            .. half.Reverse().Select(at => new Ring(bar.At(-at.X, at.Y, 0), 1.4f))], null, 0, 120, 16);
        var far = body.Hold(1, bar.At(11, 0, 0), -bar.Right, 1.4f, _ride.Way(.9f, .2f, -.4f), Sleeve, _glove, .95f);
        // Set for the waving arm and its hand alone, and cleared before the sleeves, or all that
        // follows would be made with it.
        clay.IsBefore = true;
        var near = body.Arm(-1, Eyes + new Vector3(-25, -2, 26), new(-1, -.6f, 0), Sleeve);
        new StatueHand(clay, _glove, Place.Along(near.Wrist, new(-.3f, 1, .2f), new(.1f, .2f, -1)), -1, 1.05f)
            .Pose(9, (2, 6, 4), (0, 4, 4), (4, 8, 6), (6, 12, 8));
        clay.IsBefore = false;
        foreach (var (side, arm) in new[] { (-1, near), (1, far) })
        {
            var way = arm.Elbow - body.Shoulder(side);
            // The sleeve is 6.6 wide at u 0, swells to 7.4 about a quarter of the way down and
            // gathers to 4.4 at u 1, where the sine is zero.
            clay.Sleeve(Place.Along(body.Shoulder(side) - way * .06f, way, Vector3.UnitZ), _ => _sleeve, 15,
                u => 4.4f + 3 * MathF.Sin(MathF.Pow(.15f + .85f * u, .7f) * MathF.PI), 9, .8f);
            // gloves for hot things have broad cuffs
            var fore = arm.Elbow - arm.Wrist;
            clay.Sleeve(Place.Along(arm.Wrist - fore * .05f, fore, Vector3.UnitZ), at => at.X > .86f ? _gold : _glove, 13, u => 3.2f + 2.6f * u, 3, .3f, 0,
                _dark);
        }

        foreach (var side in new[] { -1, 1 }) Leg(clay, body, side);
        clay.Sailor(body, _dark, _white, .3f);
        clay.Gem(_gem, _gold, body.Spot(.68f, .25f, 2), 2.4f, 2.8f);
        for (var i = 0; i < 3; i++) clay.Plate(_ => _white, _white, body.Spot(.42f + i * .08f, .25f, .6f), _button, .5f, .3f, .5f, false);
        clay.Belt(body, StatueWear.Trimmed(_dark, _gold, .5f), .3f, .05f, 1.6f);
        Rocket(clay);
    }

    void Leg(Sculpture clay, StatueBody body, int side)
    {
        // Multiplying by side mirrors the legs. At 22 from the axis the feet are clear of the
        // hull's 16, so she sits astride.
        var (knee, ankle) = body.Leg(side, _ride.At(side * 22, -22, -9), _ride.Way(side * .35f, .5f, 1), Hose, .6f, 2.2f);
        clay.Shoe(Place.Along(ankle, knee - ankle, _ride.Way(side * .2f, -.5f, 1)), _ => _boot, _gold, 3, .95f);
    }

    /// <summary>Breeches to the knee, striped stockings, and laced boots.</summary>
    Stuff Hose(Vector3 at)
    {
        if (at.X < .49f) return at.X < .47f ? _purple : _gold;
        // A pair of stripes takes 1/26 of the length: X .5 gives 13.0 and _sleeve, X .52 gives
        // 13.52 and _white.
        if (at.X < .62f) return at.X * 26 % 1 < .5f ? _sleeve : _white;
        return MathF.Abs(at.Y - .25f) < .05f && at.X * 34 % 1 < .3f ? _white : _boot;
    }

    void Rocket(Sculpture clay)
    {
        Ring On(float along, float wide) => new(_ride.At(0, 0, along), wide);
        clay.Tube(at =>
        {
            if (at.X > .8f) return at.X < .815f ? _gold : _nose;
            // The two stripes cover Y .862 to .878 and .826 to .854, so .86 lies between them and
            // tells which one was met.
            if (at.X is > .2f and < .66f && (MathF.Abs(at.Y - .87f) < .008f || MathF.Abs(at.Y - .84f) < .014f)) return at.Y > .86f ? _fin : _ring;
            if (at.X is > .1f and < .16f or > .7f and < .76f) return _ring;
            return MathF.Min(MathF.Abs(at.X - .67f), MathF.Abs(at.X - .2f)) < .0035f && at.Y * 30 % 1 < .12f ? _rivet : _hull;
        }, _ride.Up, [On(-50, Girth * .7f), On(-40, Girth * .86f), On(-26, Girth * .97f), On(-8, Girth), On(16, Girth), On(40, Girth * .96f),
            On(60, Girth * .78f), On(74, Girth * .46f), On(82, 2), On(83, .3f)], null, 0, 160, 64);
        // The nozzle begins at -49, one unit inside the hull's end and narrower than it, so no gap
        // shows.
        clay.Tube(_boot, _ride.Up, [On(-49, 9), On(-52, 10), On(-60, 13), On(-61, 12)], null, 0, 24, 48);
        // This lies 15.3 from the axis, just where the hull's surface is at 38 along.
        var pane = Place.Along(_ride.At(-Girth * .95f, -Girth * .12f, 38), _course, _ride.Way(-1, -.12f, 0));
        // The last of the 25 rings falls on the first, which closes the rim.
        clay.Tube(_gold, pane.Front, [.. Enumerable.Range(0, 25).Select(i => i / 24f * MathF.Tau).Select(turn =>
            new Ring(pane.At(MathF.Cos(turn) * 7, MathF.Sin(turn) * 7, 0), 1.5f))], null, 0, 72, 16);
        clay.Ball(_glass, pane, 6.6f, 6.6f, 2);
        for (var i = 0; i < 4; i++)
        {
            // The half step puts the fins at 45, 135, 225 and 315 degrees, so none stands straight
            // up behind the rider.
            var (sin, cos) = MathF.SinCos((i + .5f) * MathF.PI / 2);
            clay.Plate(_ => _fin, _fin, Place.Along(_ride.At(0, 0, -34), _course, Vector3.Cross(_ride.Way(cos, sin, 0), _course)),
                [(9, -20), (34, -48), (43, -32), (12, 28)], 1.4f, 1.6f);
        }
    }
}
