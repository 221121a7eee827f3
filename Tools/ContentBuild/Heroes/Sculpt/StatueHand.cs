using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A hand of four fingers and a thumb. Its place has the wrist as origin, the fingers upwards, the back of the hand in front.</summary>
/// <param name="thumb">1 if it is on the right of the place, as on the hand at the right of the picture, else -1</param>
sealed class StatueHand(Sculpture clay, Stuff stuff, Place place, int thumb, float size = 1)
{
    readonly int _group = clay.NewGroup();

    static readonly (float Across, float Up, float[] Bones, float Thick)[] _fingers =
        [(3.1f, 9.2f, [4.4f, 2.8f, 2.3f], 1.12f), (1, 9.7f, [4.9f, 3.2f, 2.4f], 1.16f), (-1.1f, 9.3f, [4.5f, 3, 2.4f], 1.1f),
            (-3.1f, 8.5f, [3.5f, 2.2f, 2.1f], .97f)];

    Vector3 At(float across, float up, float back) => place.At(across * thumb * size, up * size, back * size);

    /// <summary>The place of a hand whose palm lies on a shaft.</summary>
    /// <param name="grip">where on the shaft it is</param>
    /// <param name="shaft">towards the side of the thumb</param>
    /// <param name="from">the elbow</param>
    public static Place Round(Vector3 grip, Vector3 shaft, float radius, Vector3 from, int thumb, float size = 1)
    {
        shaft = shaft.Unit();
        var way = (grip - from).Unit();
        // a shaft lies across a palm at a slant, as far as a wrist can bend
        var slant = Math.Clamp(Vector3.Dot(way, shaft), .1f, .38f);
        var up = (way - shaft * Vector3.Dot(way, shaft)).Unit() * MathF.Sqrt(1 - slant * slant) + shaft * slant;
        var right = (shaft - up * slant).Unit() * thumb;
        var back = Vector3.Cross(right, up);
        return new(grip - up * 6.6f * size + back * (radius + 1.5f * size), right, up, back);
    }

    public void Grip(Vector3 on, Vector3 shaft, float radius)
    {
        Palm();
        shaft = shaft.Unit();
        foreach (var (across, up, bones, thick) in _fingers)
        {
            List<Vector3> joints = [At(across * .96f, up, .1f)];
            var turn = 0f;
            foreach (var bone in bones)
            {
                // each bone closes until it touches
                for (var more = 0; more < 105; more += 2, turn += 2)
                {
                    var end = joints[^1] + Way(turn, 0) * bone * size;
                    if (more > 8 && MathF.Min(Off(end), Off((end + joints[^1]) / 2)) < radius + thick * size * .84f) break;
                }
                joints.Add(joints[^1] + Way(turn, 0) * bone * size);
            }
            Finger(joints, thick);
        }
        // the thumb comes round from the other side and lies over the first two fingers
        var (wrist, palm) = ((place.Up - shaft * Vector3.Dot(place.Up, shaft)).Unit() * -size, place.Front * -size);
        var (r, along) = (radius / size, shaft * size);
        Thumb([At(2.3f, 1.5f, -.5f), on + along * 3.3f + wrist * (2.7f + r * .6f) + palm * (1.4f + r * .4f),
            on + along * 2.6f + wrist * 1.7f + palm * (r + 3.2f), on + along * .7f - wrist * 1.5f + palm * (r + 3)]);

        float Off(Vector3 point)
        {
            var way = point - on;
            return (way - shaft * Vector3.Dot(way, shaft)).Length();
        }
    }

    public void Fist()
    {
        Grip(At(0, 6.8f, -2.4f), place.Right * thumb, .7f * size);
        // there is no room within
        clay.Ball(stuff, place with { Origin = At(0, 6, -2.6f) }, 3.9f * size, 2.4f * size, 2 * size, _group);
    }

    /// <param name="curls">degrees by which each joint of a finger is bent, from the forefinger on</param>
    public void Pose(float spread, params (float First, float Second, float Third)[] curls)
    {
        Palm();
        foreach (var (i, (across, up, bones, thick)) in _fingers.Index())
        {
            var curl = curls[Math.Min(i, curls.Length - 1)];
            List<Vector3> joints = [At(across, up, .1f)];
            var turn = 0f;
            foreach (var (bone, more) in bones.Zip([curl.First, curl.Second, curl.Third]))
            {
                turn += more;
                joints.Add(joints[^1] + Way(turn, (1.3f - i) * spread) * bone * size);
            }
            Finger(joints, thick);
        }
        // a thumb lies beside fingers that hook something, and over those that are folded away
        Thumb(curls[0] is { First: <= 60, Second: > 60 } ? [At(2.4f, 1.6f, -.5f), At(4.2f, 4.8f, -2), At(4.2f, 7.8f, -2.8f), At(3.4f, 10.4f, -3.2f)]
            : curls[^1].First > 60 ? [At(2.4f, 1.6f, -.6f), At(4, 4.4f, -2.8f), At(1.4f, 6.4f, -5.6f), At(-1.9f, 7, -5.8f)]
            : [At(2.4f, 1.6f, -.4f), At(5.4f, 4.2f, -1.4f), At(7.4f, 7, -2), At(8.2f, 9.8f, -2)]);
    }

    Vector3 Way(float curl, float aside)
    {
        var (sin, cos) = MathF.SinCos(curl * MathF.PI / 180);
        var across = MathF.Sin(aside * MathF.PI / 180) * thumb;
        return place.Way(across * MathF.Max(cos, 0), cos, -sin).Unit();
    }

    /// <summary>A glove has three seams on its back.</summary>
    Stuff Glove(Vector3 at)
    {
        var aside = MathF.Abs(at.Y - .25f);
        return at.X is > .46f and < .86f && MathF.Min(aside * 1.7f, MathF.Abs(aside - .085f)) < .0065f ? stuff.Fold : stuff;
    }

    void Palm()
    {
        clay.Cloth.Glove ??= stuff;
        clay.Tube(Glove, place.Front,
        [
            new(At(0, -3, 0), .4f * size), new(At(0, -2.4f, 0), 2 * size, 1.6f * size, 1.6f * size),
            new(At(0, -.6f, 0), 2.7f * size, 1.9f * size, 2 * size, 2.3f),
            new(At(0, 4, 0), 4 * size, 1.6f * size, 1.9f * size, 2.8f), new(At(0, 7.4f, 0), 4.35f * size, 1.5f * size, 1.7f * size, 3),
            new(At(0, 9.5f, 0), 4 * size, 1.1f * size, 1.2f * size, 3),
        ], null, _group, 40, 64);
    }

    void Finger(List<Vector3> joints, float thick)
    {
        var t = thick * size;
        List<Ring> rings = [new(joints[0] - (joints[1] - joints[0]).Unit() * 1.6f * size, t * .8f), new(joints[0], t * 1.08f, t * 1.2f, t)];
        for (var i = 1; i < joints.Count; i++)
        {
            var (from, to) = (joints[i - 1], joints[i]);
            rings.Add(new(Vector3.Lerp(from, to, .5f), t * (1 - .05f * i), t * .95f, t * (1.06f - .05f * i), 2.3f));
            if (i < joints.Count - 1) rings.Add(new(to, t * (1.05f - .05f * i), t * 1.08f, t * .95f, 2.3f));
            else rings.AddRange([new(Vector3.Lerp(from, to, .85f), t * .78f, t * .8f, t * .82f), new(to, t * .2f)]);
        }
        // the back of a bent finger turns with it
        var across = Vector3.Cross(place.Front, place.Up);
        var count = rings.Count - 1f;
        clay.Tube(_ => stuff, u =>
        {
            var i = Math.Clamp((int)(u * count), 0, rings.Count - 2);
            var way = rings[i + 1].At - rings[i].At;
            return Vector3.Cross(way, across);
        }, [.. rings], null, _group, 44, 20);
    }

    void Thumb(Vector3[] joints) => clay.Tube(stuff, place.Front,
    [
        new(joints[0], 1.7f * size), new(Vector3.Lerp(joints[0], joints[1], .6f), 1.75f * size), new(joints[1], 1.35f * size),
            new(Vector3.Lerp(joints[1], joints[2], .5f), 1.2f * size),
        new(joints[2], 1.22f * size), new(Vector3.Lerp(joints[2], joints[3], .6f), 1.1f * size), new(joints[3], .3f * size),
    ], null, _group, 44, 20);
}
