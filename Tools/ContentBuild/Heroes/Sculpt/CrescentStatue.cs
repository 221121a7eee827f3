/*
 * Sculpts a figure that lies back with a moon-topped staff in one hand. Build makes the body from
 * the fixed places of hips and chest, paints its trunk and poses both arms; their elbows and
 * wrists then shape the two sleeves, so the arms have to come first. Skirt, shoes, hair, belt and
 * gem follow. Staff, sleeves, hair and skirt are built inside clay.As, which assigns them to the
 * weapon or to the loose parts. The paint functions choose a Stuff from a mark on the surface.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Yue lies in the hollow of the moon as on a couch, and a sleeve hangs over its edge.</summary>
sealed class CrescentStatue(Suit suit) : Statue
{
    /// <summary>
    /// Has to stay above _chest: static fields are set in the order of the text, and _chest takes
    /// its origin from this one.
    /// </summary>
    static readonly Place _hips = Place.World.Turned(36, 4, -34);
    static readonly Place _chest = Place.World.Turned(14, 4, -22) with { Origin = _hips.At(0, 28, 0) };

    /// <summary>
    /// The first offset turns with the chest, the second is in the axes of the world and stays as
    /// it is when the chest is turned.
    /// </summary>
    public override Vector3 Eyes => _chest.At(0, 24.5f, 1) + new Vector3(0, 9.5f, 8);

    readonly Stuff[] _robe = Stuff.Run("F8F2FF", "C79CF2", Finish.Silk), _skirt = Stuff.Run("5246BC", "F29CD8", Finish.Cloth),
        _jade = Stuff.Run("0E9A6A", "8CF4C0", Finish.Crystal);

    /// <summary>Around: 0 faces the viewer, .25 is above.</summary>
    static readonly Creases _lap = new(1.2f, new(new(.12f, .24f), new(.5f, .13f), .06f, 1.6f), new(new(.1f, .1f), new(.5f, .05f), .07f, 1.8f),
        new(new(.14f, .94f), new(.47f, .98f), .06f, 1.5f), new(new(.57f, .16f), new(.95f, .08f), .06f, -1.6f),
        new(new(.56f, .06f), new(.97f, .98f), .06f, 1.8f), new(new(.58f, .96f), new(.9f, .9f), .05f, 1.5f));

    /// <summary>
    /// The Kind of _light and _shade is the two colours of _robe joined, and that of _spark the two
    /// of _skirt. If the colours of a run change, these strings no longer match it.
    /// </summary>
    readonly Stuff _skin = Stuff.Of("FFEBE2", Finish.Skin), _violet = new(suit.Colour, Finish.Silk), _white = Stuff.Of("FFFCFF"), _red = Stuff.Of("D8345E"),
        _dark = Stuff.Of("2E2460"),
        _hair = Stuff.Of("2A2160") with { Kind = "hair" },
        _strand = Stuff.Of("453A9A") with { Kind = "hair" },
        _lining = Stuff.Of("F08AA8"), _inside = Stuff.Of("6A3CA8"), _light = Stuff.Of("FFFFFF") with { Kind = "F8F2FFC79CF2" },
        _shade = Stuff.Of("B284E4") with { Kind = "F8F2FFC79CF2" },
        _spark = Stuff.Of("FFF0B8") with { Kind = "5246BCF29CD8" }, _gilt = Stuff.Of("FFC84A", Finish.Leather), _gold = Stuff.Of("FFC84A", Finish.Metal),
        _silver = Stuff.Of("D8DCF4", Finish.Metal), _amber = Stuff.Of("FFB43A", Finish.Crystal);

    public override void Build(Sculpture clay)
    {
        var body = new StatueBody(clay, new(14.8f, 12, 10, 13.6f, .8f, .9f, 1), _hips, _chest);
        body.Trunk(at =>
        {
            if (at.X > .87f) return _skin;
            // the right side of the robe goes under the left one
            var (side, border) = (at.Y - .25f, (at.X - .46f) * .28f);
            // The neckline is a V that opens from X .46 upwards: at .8 its half width is .34 * .28
            // = .095 of a turn. Below .46 border is negative, so this test can't hold and the robe
            // is closed.
            if (side < border && side > -border) return at.X > .78f ? _skin : _white;
            // Distance to the nearest edge of the V. For side >= 0 the 1 rules out the second
            // edge, so just one is trimmed there. Up to .03 the trim is violet, up to .055 it is
            // lining, and beyond that comes the robe.
            var off = MathF.Min(MathF.Abs(side - border), side < 0 ? MathF.Abs(side + border) : 1);
            return at.X < .3f ? _skirt[2] : at.X < .44f || off > .055f ? _robe[3] : off > .03f ? _lining : _violet;
        });

        // the moon of her staff comes at the viewer
        var shaft = new Vector3(-.1f, .5f, .86f).Unit();
        // Hand and staff share grip and shaft. The staff's own zero lies 15 below the grip, so a
        // change of either value moves both together.
        var grip = body.Shoulder(1) + new Vector3(18, -10, 30);
        var holds = body.Hold(1, grip, shaft, 1.5f, new(.5f, -.8f, -.4f), Arm, _skin, .92f);
        clay.As(FigurePart.Weapon, () => Staff(clay, Place.Along(grip - shaft * 15, shaft, new(.1f, -.3f, 1))));
        var rests = body.Arm(-1, body.Shoulder(-1) + new Vector3(-17, -31, 20), new(-1, -.1f, -.5f), Arm);
        new StatueHand(clay, _skin, Place.Along(rests.Wrist, new(-.75f, -.6f, .35f), new(-.4f, .6f, .7f)), -1, .98f)
            .Pose(5, (14, 18, 10), (18, 22, 12), (22, 26, 14), (26, 30, 14));
        Sleeve(clay, body, 1, holds.Elbow, holds.Wrist, 22, new(3, 0, 5));
        Sleeve(clay, body, -1, rests.Elbow, rests.Wrist, 24, new(-4, 0, -8));

        Gown(clay);
        clay.As(FigurePart.Loose, () => Hair(clay));
        clay.Belt(body, at => at.Z < .7f || MathF.Abs(at.X - .5f) < .07f ? _gilt : _red, .38f, .17f, 1.4f);
        clay.Gem(_jade[14], _gold, body.Spot(.38f, .25f, 2.4f), 2.6f, 2.8f);
    }

    /// <summary>
    /// Paint for both arms: robe down to .8 of the length, bare skin from there to the hand.
    /// </summary>
    Stuff Arm(Vector3 at) => at.X < .8f ? _robe[3] : _skin;

    /// <summary>It hangs from the arm as a pocket, longest at the hand.</summary>
    void Sleeve(Sculpture clay, StatueBody body, int side, Vector3 elbow, Vector3 wrist, float deep, Vector3 wind) => clay.As(FigurePart.Loose, () =>
    {
        var shoulder = body.Shoulder(side);
        Ring[] arm = [new(_chest.At(side * 9, 10, -1), 7), new(shoulder, 7.8f), new(Vector3.Lerp(shoulder, elbow, .5f), 8),
            new(Vector3.Lerp(Vector3.Lerp(shoulder, elbow, .8f), wrist, .12f), 7.8f), new(Vector3.Lerp(elbow, wrist, .45f), 7.4f), new(wrist, 7)];
        // Sideways to the arm and level. The wrist must not be straight above or below the
        // shoulder, or the cross product is zero and gives no direction.
        var across = Vector3.Cross(wrist - shoulder, Vector3.UnitY).Unit();
        // The order counts: the gilt hem wins over twinkles, and twinkles over folds. Elsewhere
        // the place in the robe's run goes from .1 on top (Y 0) to 1.1 at the lowest line (Y .5).
        clay.Sheet(at => at.X > .965f ? _gilt : IsTwinkle(at) ? _light : IsFold(at) ? _shade
            : Stuff.Of(_robe, 1.1f - MathF.Abs(at.Y * 2 - 1)), (u, v) =>
        {
            var ring = Sculpture.Between(arm, u);
            var (sin, cos) = MathF.SinCos(v * MathF.Tau);
            // 0 over the whole upper half, 1 at the lowest line, so just the lower half of the
            // sleeve sags, folds and follows the wind.
            var down = MathF.Max(0, -cos);
            // With both steps at 1, as at the wrist, and deep 22, the lowest line hangs 22 * .85 =
            // 18.7. The wind is scaled by hangs / deep, here .85, so deep must not be 0.
            var hangs = deep * Vectors.Step(.2f, .8f, u) * (1 - .15f * Vectors.Step(.85f, 1, u)) * down;
            var fold = 1.4f * MathF.Sin(u * 20 + down * 2) * down;
            var up = Vector3.Cross(across, Sculpture.Section(arm, u, Vector3.UnitY).Up);
            return ring.At + across * (sin * ring.Wide * (1 - .45f * down) + fold) + up * (cos * ring.Wide) - Vector3.UnitY * hangs + wind * (hangs / deep);
        }, .4f, _inside, 70, 90);
    });

    /// <summary>They run down from the arm and end in a point.</summary>
    static bool IsFold(Vector3 at)
    {
        var down = -MathF.Cos(at.Y * MathF.Tau);
        // The sine has to pass a limit that is 1 at down -.8 and at down 1, and .84 halfway at .1.
        // A fold is therefore widest in the middle and thins to nothing at both ends.
        return at.X is > .3f and < .9f && down > -.8f && MathF.Sin(at.X * 30 + down * 3) > 1 - .16f * MathF.Sin((down + .8f) / 1.8f * MathF.PI);
    }

    static bool IsTwinkle(Vector3 at, int along = 5, int around = 7)
    {
        // Distances from the middle of a cell in a grid of along by around cells. The small
        // product leaves a star with four thin arms, as x = y = .04 passes and .05 does not; the
        // sum ends the arms at .2. Comparing the parities fills every other cell, like a
        // chessboard.
        var (x, y) = (MathF.Abs(at.X * along % 1 - .5f), MathF.Abs(at.Y * around % 1 - .5f));
        return x * y < .0022f && x + y < .2f && (int)(at.X * along) % 2 == (int)(at.Y * around) % 2;
    }

    /// <summary>It falls over the edge of the moon.</summary>
    void Hair(Sculpture clay)
    {
        // Three locks share one path. aside also shifts them in depth, -7 by 1.4 forward and 5 by
        // 1 back, so they don't lie in one plane; length .86 ends a lock at 101 instead of 118
        // below the eyes.
        foreach (var (aside, length) in new[] { (0f, 1f), (-7, .86f), (5, .8f) })
            clay.Tube(at => at.Y * 14 % 1 < .16f ? _strand : _hair, Vector3.UnitZ, [.. new[] { (-4f, -8f, 4f), (-8, -34, 8), (-9, -60, 8), (-15, -86, 5.6f),
                (-31, -108, 2.4f), (-46, -118, .1f) }
                .Select(p => new Ring(Eyes + new Vector3(p.Item1 + aside, p.Item2 * length, -15 - aside * .2f), p.Item3, 1.6f, 1.6f))]);
    }

    /// <summary>From the lap over both knees, in long soft folds, to feet in sandals.</summary>
    void Gown(Sculpture clay)
    {
        var hip = _hips.At(0, -2, 1);
        var knee = hip + new Vector3(21, 15, 36);
        var ankle = knee + new Vector3(9, -38, 10);
        var (thigh, shin) = (knee - hip, ankle - knee);
        // One set of creases is used twice, by Drawn for the colour and by High for the relief, so
        // line and fold coincide. To the relief come a groove of up to 4.4 at turn .25, which
        // fades to 30 % towards the hem, and nine waves that grow from t .66 on.
        clay.As(FigurePart.Loose, () => clay.Tube(_lap.Drawn(at => at.X > .985f ? _dark : at.X is > .95f and < .97f ? _gilt : IsTwinkle(at, 9, 8) ? _spark
            : Stuff.Of(_skirt, at.X * 1.3f - .3f)), t => Vector3.Lerp(_hips.Front + Vector3.UnitY, new(.5f, .8f, .6f), Vectors.Step(.2f, .6f, t)),
        [
            new(_hips.At(0, 9, -1), 11.5f, 9, 9), new(hip, 14.5f, 11, 11), new(hip + thigh * .5f, 14, 9.6f, 10), new(hip + thigh * .88f, 14.6f, 9.6f, 9.4f),
            new(knee + shin * .06f, 14.4f, 9.6f, 9), new(knee + shin * .4f, 12.4f, 8.4f, 8.6f), new(knee + shin * .75f, 14.5f, 8.6f, 9.4f),
            new(knee + shin * 1.04f, 21, 11, 14),
        ], (t, turn) => .7f * _lap.High(t, turn) - 4.4f * StatueBody.Bump(turn, .25f, .045f) * Vectors.Step(.15f, .4f, t) * (1 - .7f * Vectors.Step(.75f, 1, t))
            + 1.6f * MathF.Sin(turn * MathF.Tau * 9) * Vectors.Step(.66f, 1, t), 0, 150, 160));
        // At right angles to both thigh and shin, so the feet lie side by side, 11 apart, however
        // the leg is bent.
        var across = Vector3.Cross(shin, thigh).Unit();
        // The straps form a V: they are .19 of a turn from the middle at X .5 and meet at X .74.
        // The pattern with var always matches and just names the distance.
        foreach (var side in new[] { 1, -1 })
            clay.Shoe(Place.Along(ankle + across * (side * 5.5f) + shin * (side > 0 ? .02f : -.06f), -shin, new(.6f, -.3f, .8f)),
                at => MathF.Abs(at.Y - .25f) is var off
                && at.X is > .5f and < .74f && MathF.Abs(off - (.74f - at.X) * .8f) < .035f ? _red : _white, _violet, 1.5f, .8f);
    }

    void Staff(Sculpture clay, Place hold)
    {
        clay.Tube(at => at.X is < .05f or > .95f or > .5f and < .53f ? _gold : at.X is > .3f and < .5f ? _violet : _silver, hold.Front,
            [new(hold.At(0, -22, 0), 1.5f), new(hold.At(0, 34, 0), 1.5f)], null, 0, 60, 24);
        // the moon of jade stands on it
        var blade = hold.To(0, 50, 0).Turned(0, 0, 14);
        clay.Tube(at => Stuff.Of(_jade, .3f + .35f * MathF.Abs(MathF.Cos(at.Y * MathF.Tau)) + (at.X * 9 % 1 < .16f ? .25f : 0)), hold.Front,
            [.. Enumerable.Range(0, 25).Select(i =>
        {
            // Runs from -2.15 over 0 to 2.15 along a circle of radius 13. 0 is its lowest point,
            // so the gap between the horns is on top.
            var turn = (i / 12f - 1) * 2.15f;
            // The width is 5.7 in the middle and about .2 at the tips. With a turn beyond about
            // 2.2 it would become negative.
            return new Ring(blade.At(MathF.Sin(turn) * 13, 1 - MathF.Cos(turn) * 13, 0), .1f + 5.6f * MathF.Cos(turn * .72f), 1.8f, 1.8f, 1.25f);
        })], null, 0, 120, 32);
        clay.Gem(_amber, _gold, hold.To(3, 56, 0), 2.6f, 4.4f);
        // Reaches from 31.6 to 38.4 and so covers the end of the shaft at 34.
        clay.Ball(_gold, hold.To(0, 35, 0), 3.4f, 3.4f, 3.4f);
    }
}
