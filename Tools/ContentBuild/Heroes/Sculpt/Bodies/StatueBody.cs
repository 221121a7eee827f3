using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Half widths in centimetres.</summary>
sealed record Physique(float Shoulder, float Chest, float Waist, float Hip, float Arm = 1, float Leg = 1, float Bust = 0, float Neck = 1)
{
    /// <summary>How far the elbow's bone and the muscles beside it stand out of an arm in close cloth or none, from 0 on.</summary>
    public float Elbows { get; init; }

    /// <summary>How far each shoulder is raised, in centimetres: X is that on the left of the picture.</summary>
    public Vector2 Shrug { get; init; }
}

/// <summary>An athletic body in close cloth, posed by its joints. Right is the right of the picture.</summary>
sealed class StatueBody(Sculpture clay, Physique build, Place hips, Place chest)
{
    public const float UpperArm = 29, Forearm = 26, Thigh = 45, Shin = 44;

    readonly int _group = clay.NewBody();

    /// <summary>That of its skin and of what grows into it.</summary>
    public int Group => _group;

    public Place Chest => chest;
    public Place Hips => hips;
    public Vector3 Shoulder(int side) => chest.At(side * build.Shoulder, 11 + (side < 0 ? build.Shrug.X : build.Shrug.Y), -1);

    readonly Ring[] _spine = Spine(build, hips, chest);

    Vector3 Front(float t) => Vector3.Lerp(hips.Front, chest.Front, Vectors.Step(.15f, .55f, t));

    static Ring[] Spine(Physique b, Place h, Place c)
    {
        var (waist, slim) = ((h.At(0, 15, 0) + c.At(0, -15, 0)) / 2, MathF.Min(1, b.Waist / 9.8f));
        return
        [
            new(h.At(0, -7, -1), b.Hip * .3f, 4, 6), new(h.At(0, -2, 0), b.Hip, 10, 11.5f, 2.2f), new(h.At(0, 6, 0), b.Hip * .93f, 9.8f, 9.8f, 2.2f),
            new(waist, b.Waist * .89f, 6.9f * slim, 7 * slim, 2.2f),
                new(c.At(0, -9, .3f), b.Chest * .38f + b.Waist * .48f, 8.3f * (.3f + .7f * slim), 8.2f * (.3f + .7f * slim), 2.3f),
            new(c.At(0, 0, .3f), b.Chest * .95f, 10.7f, 9.6f, 2.4f),
            new(c.At(0, 7, 0), b.Chest * 1.06f, 10.2f, 10.4f, 2.4f), new(c.At(0, 13, -1), b.Shoulder * .8f, 6.6f, 8.4f, 2.1f),
            new(c.At(0, 17, -1.4f), b.Shoulder * .46f, 5.2f, 6.2f), new(c.At(0, 20, -.6f), 5.9f * b.Neck, 5.4f, 5.8f),
            new(c.At(0, 29, 1.4f), 5.2f * b.Neck, 5, 5.4f),
        ];
    }

    /// <param name="isTight">laced or buttoned so close that nothing folds; leather never does</param>
    public Form Trunk(Func<Vector3, Stuff> look, bool isTight = false)
    {
        clay.Body = this;
        var folds = !isTight && IsPliant(look(new(.5f, .13f, 9)));
        return clay.Tube(folds ? Creases.Trunk.Drawn(look) : look, Front, _spine, (t, turn) => Muscles(t, turn) + (folds ? Creases.Trunk.High(t, turn) : 0),
            _group, 180, 110).Calm(111, 22, 9);
    }

    static bool IsPliant(Stuff stuff) => stuff.Finish is Finish.Cloth or Finish.Silk;

    float Muscles(float t, float turn)
    {
        // 0 is the middle of the front
        var side = MathF.Abs(turn < .75f ? turn - .25f : turn - 1.25f);
        var sum = (build.Bust > 0 ? build.Bust : 1.5f) * Bump(t, .53f, .055f) * Bump(side, .1f, .055f);
        sum -= (build.Bust > 0 ? .9f : .8f) * Bump(side, 0, .03f) * Bump(t, .5f, .12f);
        sum += .7f * Bump(t, .6f, .05f) * Bump(side, .34f, .07f);
        sum -= .5f * Bump(side, .5f, .035f) * Bump(t, .45f, .2f);
        // a belt draws cloth in, and above it cloth bulges
        sum += .4f * Bump(t, .375f, .04f) - Bump(t, .3f, .035f);
        return sum;
    }

    /// <summary>How far round from the middle the front of a coat reaches, which is widest at the chest.</summary>
    public static float Lapel(float t) => t < .62f ? .086f + .05f * Vectors.Step(.26f, .62f, t) : .136f - .08f * Vectors.Step(.62f, .82f, t);

    public static float Bump(float x, float at, float wide) => MathF.Exp(-(x - at) * (x - at) / (wide * wide));

    /// <summary>A point on the trunk: from the crotch (0) to the chin (1), around, and so many centimetres off the skin.</summary>
    public Vector3 On(float t, float turn, float off = 0) => Sculpture.On(Sculpture.Between(_spine, t), Sculpture.Section(_spine, t, Front(t)),
        turn - MathF.Floor(turn), off);

    /// <summary>The same as a place that looks away from the body.</summary>
    public Place Spot(float t, float turn, float off = 0)
    {
        var (at, up) = (On(t, turn, off), On(t + .02f, turn, off) - On(t - .02f, turn, off));
        return Place.Along(at, up, Vector3.Cross(On(t, turn - .02f) - On(t, turn + .02f), up));
    }

    /// <summary>Both sides of a body fold alike.</summary>
    static float Mirrored(int side, float turn) => side > 0 ? turn : .5f - turn;

    public static Vector3 Bend(Vector3 from, Vector3 to, float first, float second, Vector3 pole)
    {
        var way = to - from;
        var length = MathF.Min(way.Length(), (first + second) * .995f);
        var along = (first * first - second * second + length * length) / (2 * length);
        var off = MathF.Sqrt(MathF.Max(0, first * first - along * along));
        var unit = way.Unit();
        return from + unit * along + (pole - unit * Vector3.Dot(pole, unit)).Unit() * off;
    }

    /// <summary>An arm to a wrist. Along it the shoulder is at .1, the elbow at .5 and the wrist at 1.</summary>
    /// <param name="pole">to where the elbow points</param>
    /// <param name="covered">so far along it a sleeve hides it, within which it takes no room</param>
    public (Vector3 Elbow, Vector3 Wrist) Arm(int side, Vector3 wrist, Vector3 pole, Func<Vector3, Stuff> look, float thick = 1, float folds = 1,
        float covered = 0)
    {
        var from = Shoulder(side);
        var elbow = Bend(from, wrist, UpperArm, Forearm, pole);
        wrist = elbow + (wrist - elbow).Unit() * Forearm;
        var (upper, fore) = (elbow - from, wrist - elbow);
        var a = build.Arm * thick;
        // cloth needs a fuller arm than skin for its form to be seen
        var full = look(new(.65f, .25f, 9)).Finish == Finish.Skin ? 0 : 1;
        // the crook of the arm is its front
        var crook = (upper.Unit() * -1 + fore.Unit()).Unit();
        Ring[] rings =
        [
            new(chest.At(side * build.Shoulder * .56f, 9.5f, -1), 5.5f * a), new(from, 6.5f * a, 6.3f * a, 6.3f * a),
                new(from + upper * .28f, 5.3f * a, 5.6f * a, 5.4f * a),
            new(from + upper * .55f, 4.4f * a, 5.5f * a, 4.9f * a), new(from + upper * .84f, 3.5f * a, 3.7f * a, 3.8f * a),
                new(elbow - upper.Unit() * 1.6f, 3.3f * a, 3.4f * a, 3.8f * a), new(elbow + fore.Unit() * 1.6f, 3.4f * a, 3.6f * a, 3.9f * a),
            new(elbow + fore * .24f, (4.7f + .4f * full) * a, (4.6f + .2f * full) * a, (4.1f + .2f * full) * a),
                new(elbow + fore * .47f, 4 * a, 3.9f * a, 3.5f * a), new(elbow + fore * .75f, 2.6f * a, 2.5f * a, 2.4f * a),
            new(wrist, 2.5f * a, 2.3f * a, 2.3f * a),
        ];
        clay.Arms[side] = new(from, elbow, wrist);
        var bent = Bent(upper, fore);
        Dress(side, look, crook, rings, Creases.CloseSleeve(bent, Armpit(chest, from, upper, crook)), Seen(rings, crook), folds, true,
            (t, turn) => a * (ArmMuscles(t, turn, bent, full) + (build.Elbows > 0 ? build.Elbows * Elbow(t, turn) : 0))
                - 1.8f * a * Vectors.Step(covered, covered - .05f, t));
        // where an arm is much bent its inner side would break
        if (covered < .12f) clay.Ball(look(new(.12f, .25f, 9)), chest with { Origin = from + upper.Unit() * .5f }, 6.5f * a, 6.5f * a, 6.5f * a, _group);
        if (covered < .5f && Vector3.Dot(upper.Unit(), fore.Unit()) < -.15f)
        {
            var hollow = Place.Along(elbow + crook * 1.3f * a, Vector3.Cross(upper, fore), crook);
            clay.Ball(look(new(.5f, .25f, 9)), hollow, 2.8f * a, 3 * a, 3.6f * a, _group).Flatten(hollow.Right);
        }
        return (elbow, wrist);
    }

    /// <summary>Whether one sees it on the side of the crook (1) or on that of the elbow (-1).</summary>
    public static int Armpit(Place chest, Vector3 shoulder, Vector3 upper, Vector3 crook)
    {
        var (across, inwards) = (crook - upper.Unit() * Vector3.Dot(crook, upper.Unit()), chest.Origin - shoulder);
        return across.X * inwards.X + across.Y * inwards.Y < 0 ? -1 : 1;
    }

    /// <summary>Where a place on an arm is for the viewer: 0 is the middle of the side that one sees, .25 its border with the crook.</summary>
    /// <param name="crook">to where the fronts of its rings look</param>
    public static Func<float, float, float> Seen(Ring[] rings, Vector3 crook)
    {
        const int along = 60;
        Place[] places = [.. Enumerable.Range(0, along + 1).Select(i => Sculpture.Section(rings, i / (float)along, crook))];
        var side = places[along / 2].Right.Z < 0 ? -1 : 1;
        float[] middles = [.. places.Select(place => MathF.Atan2(place.Front.Z, place.Right.Z) / MathF.Tau)];
        return (t, turn) =>
        {
            var at = Math.Clamp(t, 0, 1) * along;
            var i = Math.Min((int)at, along - 1);
            var way = middles[i + 1] - middles[i];
            return side * (turn - middles[i] - (way - MathF.Round(way)) * (at - i));
        };
    }

    /// <summary>From 0, straight, to 1, a right angle.</summary>
    public static float Bent(Vector3 from, Vector3 to) => Math.Clamp(1 - Vector3.Dot(from.Unit(), to.Unit()), 0, 1);

    /// <summary>Puts cloth on a limb, made to measure: it folds only at joints, and not where leather or metal holds it.</summary>
    /// <param name="around">where a place along and around the limb is for its folds</param>
    /// <param name="isDrawn">whether its folds have a shade, and are not only felt in its outline</param>
    /// <param name="bumps">muscles, by place along and around the limb of either side</param>
    void Dress(int side, Func<Vector3, Stuff> look, Vector3 front, Ring[] rings, Creases creases, Func<float, float, float> around, float folds, bool isDrawn,
        Func<float, float, float> bumps)
    {
        const int along = 150;
        bool[] cloth = [.. Enumerable.Range(0, along + 1).Select(i => IsPliant(look(new(i / (float)along, .25f, 9))))];
        bool Folds(float t) => cloth[(int)MathF.Round(t * along)];
        var drawn = isDrawn ? creases.Drawn(look, around) : look;
        clay.Tube(at => Folds(at.X) ? drawn(at) : look(at), front, rings,
            (t, turn) => bumps(t, Mirrored(side, turn)) + (Folds(t) ? 1.1f * folds * creases.High(t, around(t, turn)) : 0), _group, along, 72)
            .Calm(73, 7, 5);
    }

    /// <param name="around">0 is towards the body, .25 the crook of the elbow</param>
    /// <param name="full">0 is as muscular as a bare arm looks, 1 as a sleeve needs</param>
    static float ArmMuscles(float t, float around, float bent, float full)
    {
        // the shoulder is full outside, the upper arm in front and behind, and between them the elbow is all bone
        var upper = (1.7f + .7f * full) * Swell(.17f, .08f, .5f, .14f) - .5f * Swell(.29f, .03f, .5f, .1f)
            + .7f * Swell(.33f, .08f, .25f, .1f) + .6f * Swell(.3f, .08f, .78f, .1f);
        // the more it is bent, the sharper its corner
        var corner = (.6f - .6f * bent) * Swell(.547f, .036f, .75f, .11f) + .9f * bent * Swell(.55f, .045f, .75f, .13f);
        var elbow = corner - .3f * Swell(.44f, .03f, .5f, .12f) - .3f * Swell(.44f, .03f, 0, .12f);
        return upper + elbow + 1.2f * Swell(.65f, .08f, .42f, .15f) + .5f * Swell(.6f, .06f, .05f, .1f) - .5f * Swell(.9f, .07f, .5f, .3f);

        float Swell(float along, float high, float at, float wide) => Hump(t - along, high, around - at, wide);
    }

    static float Elbow(float t, float around) => 1.5f * Hump(t - .522f, .022f, around - .75f, .13f) + 1.1f * Hump(t - .64f, .075f, around - .75f, .2f)
        + .7f * Hump(t - .63f, .06f, around - .25f, .16f) - .5f * Hump(t - .45f, .03f, around - .75f, .2f) + .6f * Hump(t - .34f, .06f, around - .75f, .18f);

    static float Hump(float along, float high, float aside, float wide) => Bump(along, 0, high) * Bump(aside - MathF.Round(aside), 0, wide);

    /// <summary>An arm whose hand closes round a shaft.</summary>
    /// <param name="shaft">towards the side of the thumb</param>
    /// <param name="group">that of a hand which grows out of a bare arm</param>
    /// <param name="shown">how far the hand turns its closed fingers to the viewer, in centimetres at the elbow</param>
    public (Vector3 Elbow, Vector3 Wrist) Hold(int side, Vector3 grip, Vector3 shaft, float radius, Vector3 pole, Func<Vector3, Stuff> look, Stuff glove,
        float size = 1, float thick = 1, float folds = 1, int group = 0, float covered = 0, float shown = 0)
    {
        var elbow = Bend(Shoulder(side), grip, UpperArm, Forearm + 5, pole) - Vector3.UnitZ * shown;
        var hand = StatueHand.Round(grip, shaft, radius, elbow, side, size);
        new StatueHand(clay, glove, hand, side, size, group).Grip(grip, shaft, radius);
        return Arm(side, hand.Origin, pole, look, thick, folds, covered);
    }

    /// <param name="loose">how far trousers stand off that end below the knee</param>
    public (Vector3 Knee, Vector3 Ankle) Leg(int side, Vector3 ankle, Vector3 pole, Func<Vector3, Stuff> look, float folds = 1, float loose = 0)
    {
        var from = hips.At(side * build.Hip * .52f, -2, 0);
        var knee = Bend(from, ankle, Thigh, Shin, pole);
        var (thigh, shin, l) = (knee - from, ankle - knee, build.Leg);
        var front = (thigh.Unit() - shin.Unit() + pole.Unit() * .2f).Unit();
        Ring[] rings =
        [
            new(from - thigh.Unit() * 3, build.Hip * .5f, 8.6f * l, 9.6f * l), new(from + thigh * .12f, 8.9f * l, 9.4f * l, 9.8f * l),
                new(from + thigh * .4f, 8.2f * l, 9 * l, 8 * l),
            new(from + thigh * .72f, 6 * l, 6.3f * l, 5.7f * l), new(knee, 4.6f * l, 6.1f * l, 4.3f * l),
                new(knee + shin * .2f, 5.6f * l, 4.2f * l, 7.4f * l),
            new(knee + shin * .45f, 4.7f * l, 3.9f * l, 5.8f * l), new(knee + shin * .8f, 3.1f * l, 3.1f * l, 3.1f * l),
                new(ankle, 3 * l, 3 * l, 3 * l),
        ];
        var bent = Bent(thigh, shin);
        // at the foot of a thigh, with the shin behind it, the lines of a knee would make it a heel
        var skin = Vector3.Dot(thigh.Unit(), shin.Unit()) < (shin.Z < 0 ? .6f : 0) && thigh.Unit().Z < .4f ? look : Kneed(side, look);
        Dress(side, skin, front, rings, Creases.CloseTrousers(Bent(-hips.Up, thigh), bent), (_, turn) => Mirrored(side, turn), folds, folds > .5f,
            (t, turn) => LegMuscles(t, turn, bent) + loose * Baggy(t));
        clay.Legs[side] = (knee, ankle);
        return (knee, ankle);

        static float Baggy(float t) => Vectors.Step(0, .26f, t) * (1 - .7f * Vectors.Step(.4f, .54f, t)) * (1 - Vectors.Step(.555f, .565f, t));
    }

    /// <summary>A bare knee has a line below its cap, and a shorter one beside it.</summary>
    static Func<Vector3, Stuff> Kneed(int side, Func<Vector3, Stuff> look)
    {
        var bare = look(new(.51f, .25f, 9));
        if (bare.Finish != Finish.Skin) return look;
        var line = new Stuff(bare.Colour.Mix(Shades.Skin(bare.Colour).Line, .75f), Finish.Skin) { Kind = bare.Kind };
        return at => IsLine(at.X, Mirrored(side, at.Y) - .25f) && ReferenceEquals(look(at), bare) ? line : look(at);

        static bool IsLine(float t, float aside) =>
            MathF.Abs(t - .552f + 2.4f * (aside + .02f) * (aside + .02f)) < .005f * (1 - MathF.Pow((aside + .02f) / .11f, 2))
            || MathF.Abs(aside - .115f - 6 * (t - .49f) * (t - .49f)) < .008f * (1 - MathF.Pow((t - .495f) / .028f, 2));
    }

    /// <param name="around">0 is the inner side, .25 the front</param>
    static float LegMuscles(float t, float around, float bent)
    {
        // the thigh is full in front and at its outer side, and flat behind
        var thigh = .9f * Swell(.24f, .13f, .29f, .12f) + .6f * Swell(.2f, .12f, .48f, .08f) + .8f * Swell(.41f, .045f, .12f, .07f)
            - .8f * Swell(.28f, .12f, .75f, .13f);
        // the cap of a bent knee is its corner
        var bones = (1.2f + 1.3f * bent) * Swell(.497f, .03f, .25f, .1f) - .4f * Swell(.55f, .025f, .25f, .12f) + .6f * Swell(.7f, .13f, .25f, .04f);
        // a calf is highest on its outer side
        return thigh + bones + 1.5f * Swell(.62f, .06f, .64f, .1f) + 1.2f * Swell(.66f, .06f, .88f, .1f);

        float Swell(float along, float high, float at, float wide) => Hump(t - along, high, around - at, wide);
    }
}
