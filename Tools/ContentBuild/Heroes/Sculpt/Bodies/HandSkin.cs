using System.Collections.Concurrent;
using System.Numerics;
using System.Runtime.Intrinsics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Finds the surface of a hand's palm, or of one of its digits as far as that rises out of the palm.</summary>
sealed class HandSkin
{
    const float Cell = .8f, Wrist = -12;

    /// <summary>Beside what a finger touches it has a line, which is half as wide.</summary>
    const float Groove = 2.6f;

    /// <summary>Added to how far from the wrist a place is, if it is on the palm's side.</summary>
    public const float PalmSide = 1000;

    /// <summary>Light takes a hand for flatter than it is: fingers side by side are one plane, and not a row of pipes.</summary>
    static readonly Vector3 _flat = new(.45f, .8f, 1), _palm = new(.1f, .16f, 1);

    readonly HandModel _hand;
    readonly int _digit, _wide, _high, _deep;
    readonly Vector3 _corner;
    readonly float[] _field;

    HandSkin(HandModel hand, int digit)
    {
        (_hand, _digit) = (hand, digit);
        var (least, most) = hand.Room(digit);
        // a cuff hides the rest
        least.Y = MathF.Max(least.Y, Wrist);
        // all parts lie on one grid, so that they meet without a gap
        _corner = new Vector3(MathF.Floor(least.X / Cell), MathF.Floor(least.Y / Cell), MathF.Floor(least.Z / Cell)) * Cell;
        var size = (most - _corner) / Cell;
        (_wide, _high, _deep) = (((int)size.X / Octet.Count + 1) * Octet.Count, (int)size.Y + 1, (int)size.Z + 1);
        _field = new float[_wide * _high * _deep];
        for (var z = 0; z < _deep; z++)
            for (var x = 0; x < _wide; x += Octet.Count) Measure(x, z);
    }

    /// <summary>Goes up a row of cells. Far from the surface it is enough to know on which side of it they are.</summary>
    void Measure(int x, int z)
    {
        var (far, near) = (Vector256<float>.Zero, Vector256<float>.Zero);
        for (var y = 0; y < _high; y++, near -= Vector256.Create(Cell))
        {
            var i = (z * _high + y) * _wide + x;
            if (Vector256.LessThanAny(near, Vector256.Create(2 * Cell)))
            {
                far = _hand.Distance(Octet.All(At(i)) + new Octet(Octet.Steps * Cell, default, default), _digit);
                near = Vector256.Abs(far);
            }
            far.CopyTo(_field, i);
        }
    }

    Vector3 At(int i) => _corner + new Vector3(i % _wide, i / _wide % _high, i / _wide / _high) * Cell;

    /// <summary>The surface as it lies on the hand: its spots, each with a place above it, and four of them for each face.</summary>
    sealed record Surface(List<(Vector3 At, Vector3 Above, Vector3 Mark)> Spots, List<int> Faces);

    /// <summary>Most fingers of all statues are bent in one of a few ways.</summary>
    static readonly ConcurrentDictionary<object, Lazy<Surface>> _known = [];

    /// <param name="place">from the hand to the world</param>
    public static void Lay(HandModel hand, int digit, Form form, Func<Vector3, Vector3> place)
    {
        var surface = _known.GetOrAdd(hand.Shape(digit), _ => new(() => Find(hand, digit))).Value;
        var normals = new List<Vector3>(surface.Spots.Count);
        foreach (var (at, above, mark) in surface.Spots)
        {
            form.Add(place(at), mark with { X = Touching(hand, digit, at, above) is > 0 and var touching ? MathF.Min(mark.X, -touching) : mark.X });
            normals.Add((place(above) - place(at)).Unit());
        }
        for (var i = 0; i < surface.Faces.Count; i += 4)
        {
            var (a, b, c, d) = (surface.Faces[i], surface.Faces[i + 1], surface.Faces[i + 2], surface.Faces[i + 3]);
            var across = Vector3.Cross(form.Points[c] - form.Points[a], form.Points[d] - form.Points[b]);
            if (Vector3.Dot(across, normals[a]) < 0) (a, b, c, d) = (d, c, b, a);
            form.Triangle(a, b, c);
            form.Triangle(a, c, d);
        }
        form.Smooth();
        for (var i = 0; i < normals.Count; i++) form.Normals[i] = normals[i];
    }

    /// <summary>Rises from 0 to 1 towards the line along which something else of the hand meets a place's surface, at whatever angle.</summary>
    static float Touching(HandModel hand, int digit, Vector3 at, Vector3 above)
    {
        const float least = .08f;
        var gaps = hand.Gap(at, Around(at), digit);
        if (gaps[0] > Groove) return 0;
        var angle = Vector3.Cross(Slope(gaps), (above - at).Unit()).Length();
        return Math.Clamp(1 - gaps[0] / (Groove * MathF.Max(least, angle)), 0, 1);
    }

    static Surface Find(HandModel hand, int digit)
    {
        var skin = new HandSkin(hand, digit);
        var (spots, surface, rises) = (new int[skin._field.Length], new Surface([], []), new List<bool>());
        int[] steps = [1, skin._wide, skin._wide * skin._high];
        foreach (var i in skin.Inner())
        {
            if (!skin.IsBorder(i)) continue;
            var (at, normal) = skin.Nearest(skin.At(i) + new Vector3(Cell / 2));
            var (way, back) = hand.Lies(at, digit);
            var across = Vector3.Cross(way, back);
            var away = Vector3.Lerp(across * (Vector3.Dot(normal, across) * _flat.X) + way * (Vector3.Dot(normal, way) * _flat.Y)
                + back * (Vector3.Dot(normal, back) * _flat.Z), normal * _palm, Vectors.Step(-.5f, .35f, -Vector3.Dot(normal, back)));
            // above .5 on a nail, else below 0 in a groove; how far across the hand; and how far from the wrist. A thumb's back has no knuckles
            surface.Spots.Add((at, at + away, new(hand.Nail(at, digit), at.X / (.4f + .014f * at.Y),
                normal.Z >= 0 ? at.Y + PalmSide : digit != 1 ? at.Y : 99)));
            spots[i] = surface.Spots.Count;
            rises.Add(digit == 0 || hand.Distance(Octet.All(at), 0)[0] > .02f);
        }
        foreach (var i in skin.Inner())
            for (var axis = 0; axis < 3; axis++)
            {
                if (skin._field[i] < 0 == skin._field[i + steps[axis]] < 0) continue;
                var (b, c) = (steps[(axis + 1) % 3], steps[(axis + 2) % 3]);
                int[] around = [spots[i - b - c] - 1, spots[i - c] - 1, spots[i] - 1, spots[i - b] - 1];
                if (!Array.Exists(around, static spot => spot < 0) && Array.Exists(around, spot => rises[spot])) surface.Faces.AddRange(around);
            }
        return surface;
    }

    /// <summary>Whether the surface runs between the corners of a cell.</summary>
    bool IsBorder(int i)
    {
        var (isInside, above, behind) = (_field[i] < 0, _wide, _wide * _high);
        return _field[i + 1] < 0 != isInside || _field[i + above] < 0 != isInside || _field[i + above + 1] < 0 != isInside
            || _field[i + behind] < 0 != isInside || _field[i + behind + 1] < 0 != isInside || _field[i + behind + above] < 0 != isInside
            || _field[i + behind + above + 1] < 0 != isInside;
    }

    IEnumerable<int> Inner()
    {
        for (var z = 1; z < _deep - 1; z++)
            for (var y = 1; y < _high - 1; y++)
                for (var x = 1; x < _wide - 1; x++) yield return (z * _high + y) * _wide + x;
    }

    /// <summary>The place on the surface that is nearest to one beside it.</summary>
    (Vector3 At, Vector3 Normal) Nearest(Vector3 at)
    {
        var normal = Vector3.UnitY;
        for (var round = 0; round < 3; round++)
        {
            var around = _hand.Distance(Around(at), _digit);
            normal = Slope(around);
            at -= normal * around[0];
        }
        return (at, normal);
    }

    /// <summary>A place, and those beside it that tell to where a distance grows.</summary>
    static Octet Around(Vector3 at)
    {
        const float e = .3f;
        return Octet.All(at) + new Octet(Vector256.Create(0, e, -e, 0, 0, 0, 0, 0), Vector256.Create(0, 0, 0, e, -e, 0, 0, 0),
            Vector256.Create(0, 0, 0, 0, 0, e, -e, 0));
    }

    static Vector3 Slope(Vector256<float> around) => new Vector3(around[1] - around[2], around[3] - around[4], around[5] - around[6]).Unit();
}
