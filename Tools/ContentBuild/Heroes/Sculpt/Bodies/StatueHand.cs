using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A hand of four fingers and a thumb. Its place has the wrist as origin, the fingers upwards, the back of the hand in front.</summary>
/// <param name="thumb">1 if it is on the right of the place, as on the hand at the right of the picture, else -1</param>
/// <param name="arm">the group of a bare one, into which its wrist runs without a line</param>
sealed class StatueHand(Sculpture clay, Stuff stuff, Place place, int thumb, float size = 1, int arm = 0)
{
    readonly int _group = arm > 0 ? arm : clay.NewGroup();

    static readonly (float Across, float Up, float[] Bones, float Thick)[] _fingers =
        [(2.95f, 8.7f, [4.3f, 2.7f, 2.2f], .98f), (.95f, 9.2f, [4.8f, 3.1f, 2.4f], 1.01f), (-1, 8.8f, [4.5f, 2.9f, 2.3f], .96f),
            (-2.8f, 7.7f, [3.4f, 2.1f, 2], .83f)];

    /// <summary>Open fingers lie in groups: the middle two together, each of the others by itself.</summary>
    static readonly float[] _fan = [1.5f, .25f, -.3f, -1.7f];

    Vector3 At(float across, float up, float back) => place.At(across * thumb * size, up * size, back * size);

    /// <summary>The place of a hand whose palm lies on a shaft.</summary>
    /// <param name="grip">where on the shaft it is</param>
    /// <param name="shaft">towards the side of the thumb</param>
    /// <param name="from">the elbow</param>
    public static Place Round(Vector3 grip, Vector3 shaft, float radius, Vector3 from, int thumb, float size = 1)
    {
        shaft = shaft.Unit();
        var way = (grip - from).Unit();
        // a shaft lies across a palm at a slant: the more it runs on from the forearm, the less the wrist has to bend
        var slant = Math.Clamp(Vector3.Dot(way, shaft) * .66f, .1f, .62f);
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
            // pressed against each other they leave no gaps
            Finger(joints, thick * 1.12f);
        }
        // the thumb comes round from the other side and lies over the first two fingers
        var (wrist, palm) = ((place.Up - shaft * Vector3.Dot(place.Up, shaft)).Unit() * -size, place.Front * -size);
        var (r, along) = (radius / size, shaft * size);
        Thumb([At(2.3f, 1.5f, -.5f), on + along * 3.5f + wrist * (1.8f + r * .5f) + palm * (.6f + r * .5f),
            on + along * 3 + wrist * 1.3f + palm * (r + 1.5f), on + along * 1.4f - wrist * .9f + palm * (r + 2.1f)]);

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

    /// <summary>Forefinger and thumb meet.</summary>
    /// <param name="isFanned">the other fingers are spread, as one shows something precious</param>
    /// <returns>between their tips</returns>
    public Vector3 Pinch()
    {
        Palm();
        Fingers(0, [(30, 45, 25), (46, 52, 26), (56, 58, 30), (64, 62, 34)]);
        Thumb([At(1.5f, .6f, -.6f), At(4.6f, 4.2f, -3), At(4.9f, 7.9f, -5.6f), At(3.2f, 11, -7.8f)]);
        return At(3.1f, 11.8f, -7.8f);
    }

    /// <summary>Something flat lies on the fingers, and the thumb comes over its edge.</summary>
    /// <param name="high">that edge, in centimetres</param>
    public void Carry(float high)
    {
        Palm();
        Fingers(4, [(2, 6, 6)]);
        var top = -2.6f - high / size;
        Thumb([At(2.2f, 1.2f, -.6f), At(4.6f, 3.4f, top * .5f), At(4.4f, 5, top), At(3.8f, 8.2f, top - .3f)]);
    }

    /// <param name="curls">degrees by which each joint of a finger is bent, from the forefinger on</param>
    public void Pose(float spread, params (float First, float Second, float Third)[] curls)
    {
        Palm();
        Fingers(spread, curls);
        // a thumb lies beside fingers that hook something, and over those that are folded away
        Thumb(curls[0] is { First: <= 60, Second: > 60 } ? [At(2.4f, 1.6f, -.5f), At(4.2f, 4.8f, -2), At(4.2f, 7.8f, -2.8f), At(3.4f, 10.4f, -3.2f)]
            : curls[^1].First > 60 ? [At(2.4f, 1.6f, -.6f), At(4, 4.4f, -2.8f), At(1.4f, 6.4f, -5.6f), At(-1.9f, 7, -5.8f)]
            : [At(1.5f, .6f, -.6f), At(4.5f, 4.6f, -1.6f), At(6.2f, 7.6f, -2.2f), At(6.7f, 10.3f, -2)]);
    }

    void Fingers(float spread, (float First, float Second, float Third)[] curls)
    {
        foreach (var (i, (across, up, bones, thick)) in _fingers.Index())
        {
            var curl = curls[Math.Min(i, curls.Length - 1)];
            List<Vector3> joints = [At(across, up, .1f)];
            var turn = 0f;
            foreach (var (bone, more) in bones.Zip([curl.First, curl.Second, curl.Third]))
            {
                turn += more;
                joints.Add(joints[^1] + Way(turn, _fan[i] * spread) * bone * size);
            }
            Finger(joints, thick);
        }
    }

    Vector3 Way(float curl, float aside)
    {
        var (sin, cos) = MathF.SinCos(curl * MathF.PI / 180);
        var across = MathF.Sin(aside * MathF.PI / 180) * thumb;
        return place.Way(across * MathF.Max(cos, 0), cos, -sin).Unit();
    }

    void Palm()
    {
        // its end slants towards the little finger
        clay.Tube(stuff, place.Front,
        [
            new(At(.2f, -3, 0), .4f * size), new(At(.2f, -2.4f, 0), 1.9f * size, 1.5f * size, 1.5f * size),
            new(At(.2f, -.4f, 0), 2.5f * size, 1.7f * size, 1.8f * size, 2.2f),
            new(At(.3f, 3, 0), 3.3f * size, 1.6f * size, 1.8f * size, 2.5f), new(At(.2f, 6, 0), 3.95f * size, 1.4f * size, 1.6f * size, 2.7f),
            new(At(-.1f, 8.2f, 0), 3.8f * size, 1.1f * size, 1.2f * size, 2.7f), new(At(-.4f, 9.3f, -.1f), 3.1f * size, .6f * size, .7f * size, 2.5f),
        ], null, _group, 40, 64);
        // the ball below the little finger
        clay.Ball(stuff, place with { Origin = At(-1.9f, 3.4f, -.7f) }, 1.7f * size, 3.8f * size, 1.4f * size, _group);
    }

    void Finger(List<Vector3> joints, float thick)
    {
        var t = thick * size;
        // it comes out of the palm, and turns at the knuckle
        List<Ring> rings = [new(joints[0] - place.Way(0, 2.6f, .3f) * size, t * .7f), new(joints[0] - place.Way(0, .5f, 0) * size, t * 1.04f, t * 1.1f, t)];
        for (var i = 1; i < joints.Count; i++)
        {
            var (from, to, slim) = (joints[i - 1], joints[i], 1.05f - .1f * i);
            rings.Add(new(Vector3.Lerp(from, to, .5f), t * slim * .97f, t * slim * .94f, t * slim * 1.02f, 2.2f));
            // knuckles are wider than what lies between them, and the last bone runs out to a point
            if (i < joints.Count - 1) rings.Add(new(to, t * slim * 1.02f, t * slim * 1.04f, t * slim * .96f, 2.2f));
            else rings.AddRange([new(Vector3.Lerp(from, to, .8f), t * slim * .84f, t * slim * .72f, t * slim * .82f),
                new(Vector3.Lerp(from, to, .96f), t * slim * .5f, t * slim * .4f, t * slim * .5f), new(to, t * .08f)]);
        }
        // the back of a bent finger turns with it
        var across = Vector3.Cross(place.Front, place.Up);
        Nail(joints[^2], joints[^1], Vector3.Cross(joints[^1] - joints[^2], across), t);
        var count = rings.Count - 1f;
        clay.Tube(_ => stuff, u =>
        {
            var i = Math.Clamp((int)(u * count), 0, rings.Count - 2);
            var way = rings[i + 1].At - rings[i].At;
            return Vector3.Cross(way, across);
        }, [.. rings], null, _group, 44, 20);
    }

    /// <summary>On bare hands; it tells their backs from their palms.</summary>
    void Nail(Vector3 from, Vector3 to, Vector3 back, float thick)
    {
        if (stuff.Finish != Finish.Skin) return;
        back = Place.Along(from, to - from, back).Front;
        clay.Ball(new(stuff.Colour.Mix(Tone.Hex("FFF4F0"), .6f), Finish.Skin), Place.Along(Vector3.Lerp(from, to, .66f) + back * thick * .5f, to - from, back),
            thick * .56f, thick * .85f, thick * .34f, _group);
    }

    /// <param name="joints">from the wrist to the tip</param>
    void Thumb(Vector3[] joints)
    {
        Nail(joints[2], joints[3], place.Way(thumb, 0, .8f), size);
        clay.Tube(stuff, place.Front,
        [
            new(joints[0], 1.3f * size), new(Vector3.Lerp(joints[0], joints[1], .45f), 1.95f * size, 1.6f * size, 1.8f * size),
                new(joints[1], 1.25f * size),
            new(Vector3.Lerp(joints[1], joints[2], .5f), 1.02f * size), new(joints[2], 1.12f * size),
                new(Vector3.Lerp(joints[2], joints[3], .5f), 1.04f * size), new(Vector3.Lerp(joints[2], joints[3], .85f), .72f * size),
            new(joints[3], .08f * size),
        ], null, _group, 48, 20);
    }
}
