/*
 * Builds a sleeping figure out of tubes, hands and wool whose positions hang on one another. The
 * bed gives the lie of the body, the chest is turned from it, and the hips are hung from the
 * chest; the eyes follow the chest, and pillow, hands, ankles and star are offsets from the eyes.
 * Build makes the trunk first, then the legs, whose knees and ankles place the shoes, the cuffs
 * and the gown, and last the arms, which need the trunk's shoulders.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Nemu asleep on her side, seen from above: her knees are drawn up to the pillow, and a star floats on a string in her hand.</summary>
sealed class SleepingStatue : Statue
{
    /// <summary>Up runs from her feet to her head, as if she stood.</summary>
    static readonly Place _bed = Place.World.Turned(0, 0, -20);
    static readonly Place _chest = _bed.Turned(0, 0, -48).Turned(-38, 6);
    /// <summary>
    /// The origin goes 14 down the chest's own axis, then 13 down an axis turned only part of the
    /// way, so the waist bends between them. Static fields are set in the order they are written,
    /// so this must stay below the bed and the chest it reads.
    /// </summary>
    static readonly Place _hips = _bed.Turned(0, 0, -20).Turned(-45) with { Origin = _chest.At(0, -14, 0) - _bed.Turned(0, 0, -20).Up * 13 };

    public override Vector3 Eyes => _chest.At(1, 33, 0) + new Vector3(0, 0, 8);
    public override float Tall => .9f;
    public override float Tilt => -98;

    /// <summary>Where the star is, from the eyes.</summary>
    public static readonly Vector3 Star = new(46, 27, 16);

    readonly Stuff _skin = Stuff.Of("FFEAE0", Finish.Skin, .4f), _hose = Stuff.Of("FFEEE6"), _stripe = Stuff.Of("C8A8F4"),
        _sock = Stuff.Of("F0A0D0"), _string = Stuff.Of("FFC85A", Finish.Cloth, 1);

    /// <summary>Along and around the gown: from the hollow of the knee. Hip and knee stay smooth.</summary>
    static readonly Creases _folds = new(2.4f, new Crease(new(.86f, .66f), new(.62f, .56f), .045f, 1.4f));

    public override void Build(Sculpture clay)
    {
        var shirt = new Nightshirt(clay);
        shirt.Pillow(Place.World.Turned(16, -22, -66) with { Origin = Eyes + new Vector3(-18, -7, -30) }, 37);
        var body = new StatueBody(clay, new(13.4f, 12, 11, 10, .84f), _hips, _chest);
        body.Trunk(at => at.X > .88f ? Nightshirt.Skin : Nightshirt.Silk(at.X, at.Y, 7, 6, .3f));

        // Ankles are given from the eyes along the axes of the bed: -92 is 92 towards her feet.
        var (far, near) = (Leg(clay, -1, new(26, -92, -12)), Leg(clay, 1, new(41, -83, 2)));
        Foot(clay, far);
        Foot(clay, near);
        shirt.Wool(Place.Along(Vector3.Lerp(far.Ankle, far.Knee, .1f), far.Knee - far.Ankle, Vector3.UnitZ), 4.6f, 4.6f, 2.6f, 11);
        shirt.Wool(Place.Along(Vector3.Lerp(near.Ankle, near.Knee, .1f), near.Knee - near.Ankle, Vector3.UnitZ), 4.6f, 4.6f, 2.6f, 11);
        // Both legs lie under one gown, so it follows the midpoints between the knees and between
        // the ankles.
        Gown(clay, body.Group, (far.Knee + near.Knee) / 2, (far.Ankle + near.Ankle) / 2);

        // one hand lies before her cheek
        clay.IsBefore = true;
        // This arm goes first, since the hand is set on the wrist it gives back.
        Arm(-1, Eyes + new Vector3(5, -25, 2), new(.2f, -1, .4f), out var under);
        new StatueHand(clay, _skin, Place.Along(under, new(-.7f, 1, 0), new(-.3f, -.2f, 1)), -1, .95f).Pose(4, (20, 30, 20), (24, 34, 20),
            (28, 38, 22), (34, 42, 24));
        // The flag stays on the clay until it is cleared, and the other arm and the string must
        // not get it.
        clay.IsBefore = false;
        var grip = Eyes + new Vector3(20, -32, 20);
        var way = (Eyes + Star - grip).Unit();
        // Here the hand comes before its arm: it is laid round the string, and the arm then
        // reaches for its origin. The forearm counts 5 longer because this bend ends at the grip,
        // beyond the wrist. Keep its last direction the same as that of the arm below, or hand and
        // elbow disagree.
        var hand = StatueHand.Round(grip, way, .7f, StatueBody.Bend(body.Shoulder(1), grip, StatueBody.UpperArm, StatueBody.Forearm + 5, new(1, -.6f, .5f)),
            1, .95f);
        new StatueHand(clay, _skin, hand, 1, .95f).Grip(grip, way, .7f);
        Arm(1, hand.Origin, new(1, -.6f, .5f), out _);
        // Counting from -1 to 9 leaves a tail one ninth of the way below the grip. The sway is
        // nothing at 0, about -2.6 at 7 and under .1 at 9, so the string still passes through the
        // hand and meets the star.
        clay.Tube(_string, Vector3.UnitZ, [.. Enumerable.Range(-1, 11).Select(i =>
            new Ring(Vector3.Lerp(grip, Eyes + Star, i / 9f) + new Vector3(3.4f * MathF.Sin(i * .7f) * MathF.Abs(i) / 9f, 0, 0), .22f))], null, 0, 60, 8);
        shirt.Wool(_chest.To(0, 15, 0).Turned(0, 12), 13, 10, 4.4f, 18);

        void Arm(int side, Vector3 wrist, Vector3 pole, out Vector3 end)
        {
            (var elbow, end) = body.Arm(side, wrist, pole, at => Nightshirt.Silk(at.X, at.Y, 6, 5, .3f), 1.4f, 1.6f);
            shirt.Wool(Place.Along(Vector3.Lerp(end, elbow, .12f), end - elbow, Vector3.UnitZ), 4.8f, 4.8f, 2.8f, 12);
        }
    }

    /// <summary>Of its thigh one sees nothing.</summary>
    (Vector3 Knee, Vector3 Ankle) Leg(Sculpture clay, int side, Vector3 ankle)
    {
        ankle = Eyes + _bed.Way(ankle.X, ankle.Y, ankle.Z);
        // The thigh is only reckoned with, to find the knee; the tube starts there.
        var knee = StatueBody.Bend(_hips.At(side * 7, -2, 0), ankle, StatueBody.Thigh, StatueBody.Shin, _bed.Way(-1, -.3f, .6f));
        // Eight pairs of stripes: .03 along gives .24, plain hose, and .1 gives .8, a stripe.
        clay.Tube(at => at.X * 8 % 1 < .5f ? _hose : _stripe, _hips.Front,
            [new(knee, 3.6f), new(Vector3.Lerp(knee, ankle, .3f), 4.2f), new(Vector3.Lerp(knee, ankle, .7f), 3.6f), new(ankle, 2.9f)], null, 0, 60, 40);
        return (knee, ankle);
    }

    /// <summary>Its toes are stretched.</summary>
    void Foot(Sculpture clay, (Vector3 Knee, Vector3 Ankle) leg)
    {
        var shin = Place.Along(leg.Ankle, leg.Knee - leg.Ankle, _bed.Way(-.3f, -1, .4f));
        clay.Shoe(shin.Turned(0, 40), _ => _sock, _sock, 0, .86f);
    }

    /// <summary>It lies over both legs, and ends on the shins.</summary>
    static void Gown(Sculpture clay, int group, Vector3 knees, Vector3 ankles)
    {
        var hip = _hips.At(0, -3, 1);
        var (thigh, shin) = ((knees - hip).Unit(), (ankles - knees).Unit());
        clay.Tube(at => Nightshirt.Silk(at.X, at.Y, 4, 6, .3f), _hips.Front,
        [
            new(_chest.At(0, 12, -1), 11, 8.6f, 9.4f), new(_chest.At(0, 0, 0), 13.4f, 12.6f, 11.6f), new(_hips.At(0, 10, 0), 13.4f, 11, 11.6f),
            new(_hips.At(0, 0, 0), 14.4f, 11, 13), new(_hips.At(0, -8, -1), 11, 8, 10), new(_hips.At(0, -12, -1), .5f),
        ], null, group, 90, 120);
        // This tube starts 11 behind the hip and closes 8 past the knees, so its ends are buried
        // in the tubes before and after it. The silk's last value climbs from .3 to .6 here, which
        // the next tube takes up at .6. Colour and height both come from the same creases and must
        // change together.
        clay.Tube(_folds.Drawn(at => Nightshirt.Silk(at.X, at.Y, 4, 6, .3f + .3f * at.X)), _hips.Up,
        [
            new(hip - thigh * 11, .5f), new(hip - thigh * 8, 10, 7, 8), new(hip, 15, 11, 12), new(Vector3.Lerp(hip, knees, .45f), 15, 10.6f, 11),
            new(Vector3.Lerp(hip, knees, .85f), 13.6f, 9.4f, 9.6f), new(knees + thigh * 4, 11, 7, 8), new(knees + thigh * 8, .5f),
        ], _folds.High, group, 120, 120);
        clay.Tube(at => at.X > .93f ? Nightshirt.Gold : Nightshirt.Silk(at.X, at.Y, 3, 6, .6f + .2f * at.X), -thigh,
        [
            new(knees - shin * 7, .5f), new(knees - shin * 4, 10, 6, 6), new(knees + shin * 3, 13.4f, 9, 9), new(knees + shin * 14, 14, 10, 11),
            new(knees + shin * 24, 16, 12, 12),
        ], null, group, 60, 120);
    }
}
