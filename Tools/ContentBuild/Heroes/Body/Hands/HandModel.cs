using System.Numerics;
using System.Runtime.Intrinsics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A hand in space: bones with flesh round them. The wrist is at 0,0, the fingers point down, and z comes towards us.</summary>
sealed class HandModel
{
    /// <summary>What places on the hand belong to: 0 to the palm, 1 to the thumb, 2 to 5 to the fingers.</summary>
    public readonly record struct Spots(Vector256<float> Distance, Vector256<float> Digit, Vector256<float> Bone);

    /// <param name="Back">where its nail is</param>
    readonly record struct Bone(Vector3 From, Vector3 Way, float Length2, float Root, float Tip, Vector3 Back = default)
    {
        public float Nail(Vector3 p)
        {
            var along = Vector3.Dot(p - From, Way) / Length2;
            var away = p - From - Way * along;
            var inside = MathF.Min((Vector3.Dot(Vector3.Normalize(away), Back) - .76f) * 6, MathF.Min(along - .5f, 1.3f - along) * 11);
            return Math.Clamp(.5f + inside, 0, 1);
        }

        public Vector256<float> Distance(Octet p)
        {
            var (away, way) = (p - Octet.All(From), Octet.All(Way));
            var along = Vector256.Clamp(Octet.Dot(away, way) / Length2, Vector256<float>.Zero, Vector256<float>.One);
            return (away - way * along).Length() - Vector256.Create(Root) - along * (Tip - Root);
        }
    }

    static readonly Vector3[] _knuckles = [new(-14, 42.5f, 0), new(-4.6f, 45, -1.6f), new(5, 43, -1.2f), new(13.4f, 38, .6f)];
    static readonly float[][] _lengths = [[25, 15, 10.5f], [28, 17.5f, 11], [26, 16.5f, 11], [19.5f, 12, 9.5f]];
    static readonly float[] _thickness = [1.02f, 1.04f, 1, .87f];

    /// <summary>How thick the bones of a finger begin and end: it tapers, and no joint stands out, for these are young hands.</summary>
    static readonly float[] _roots = [.98f, .85f, .72f], _ends = [.86f, .74f, .58f];

    /// <summary>How long the bones of the thumb are, and how thick they begin and end.</summary>
    static readonly (float Length, float Root, float Tip)[] _thumb = [(21, 9, 7.4f), (16.5f, 6.9f, 6.3f), (12.5f, 6.5f, 4.6f)];
    static readonly Vector3 _ball = new(-7, 10, 4.5f);

    readonly List<Bone> _palm = [];
    readonly Bone[][] _digits = new Bone[5][];
    readonly Matrix4x4 _turn;
    readonly float _eye;

    /// <summary>How far the whole hand lies below the wrist: one that comes at us would else hide in the sleeve.</summary>
    readonly Vector3 _below;

    public HandModel(HandPose pose, float broad)
    {
        _eye = pose.Eye;
        _turn = Matrix4x4.CreateRotationY(Radians(pose.Turn)) * Matrix4x4.CreateRotationX(Radians(pose.Pitch));
        // slim fingers lie as close to each other as broad ones
        var knuckles = Array.ConvertAll(_knuckles, knuckle => knuckle with { X = knuckle.X * (.25f + .75f * broad) });
        _below = new(0, pose.Eye > 0 ? 12 : 0, 0);
        foreach (var x in new[] { -4, 4 }) _palm.Add(Of(new(x, -20, 0), new Vector3(x, 3, 0) + _below, 9, 8.6f));
        for (var i = 0; i < 4; i++) _palm.Add(Turned(new(-6.5f + 4.4f * i, 5, 0), knuckles[i] - new Vector3(0, 2, 0), 8, 7));
        _palm.Add(Turned(new(9, 13, 4), new(13.5f, 32, 3.5f), 7, 6.4f));
        for (var i = 0; i < 4; i++)
        {
            var finger = pose.Fingers[Math.Min(i, pose.Fingers.Length - 1)];
            var (at, bent, size) = (knuckles[i], 0f, Thick(i) * broad);
            _digits[i + 1] = new Bone[3];
            for (var j = 0; j < 3; j++)
            {
                bent += Radians(finger[j + 1]);
                var end = at + Along(i, j, finger[0], bent);
                _digits[i + 1][j] = Turned(at, end, size * _roots[j], size * _ends[j], Along(i, j, finger[0], bent - MathF.PI / 2).Unit());
                at = end;
            }
        }
        _digits[0] = new Bone[3];
        // a thumb that lies over the fingers, or on what they hold, shows its nail on the palm's side
        var (thumb, nail) = (_ball, IsOpposed(pose.Thumb) ? new Vector3(-.35f, -.1f, .93f) : new(-.6f, 0, -.8f));
        foreach (var (j, (length, root, tip)) in _thumb.Index())
        {
            var (off, up) = (Radians(pose.Thumb[j * 2]), Radians(pose.Thumb[j * 2 + 1]));
            var end = thumb + length * new Vector3(-MathF.Sin(off) * MathF.Cos(up), MathF.Cos(off) * MathF.Cos(up), MathF.Sin(up));
            _digits[0][j] = Turned(thumb, end, root * broad, tip * broad, nail);
            thumb = end;
        }
    }

    static bool IsOpposed(float[] thumb) => thumb[4] < 0 && thumb[5] < 30;

    static float Radians(float degrees) => degrees * MathF.PI / 180;

    public static Vector3 Knuckle(int finger) => _knuckles[finger];

    /// <summary>The way of a bone of a finger.</summary>
    /// <param name="spread">of the finger, in degrees</param>
    /// <param name="bent">the bone beside the palm, in radians</param>
    public static Vector3 Along(int finger, int bone, float spread, float bent)
    {
        var (sin, cos) = MathF.SinCos(Radians(spread));
        return _lengths[finger][bone] * new Vector3(sin * MathF.Cos(bent), cos * MathF.Cos(bent), MathF.Sin(bent));
    }

    /// <summary>Half of what a finger of usual size measures at its root.</summary>
    public static float Thick(int finger) => 6.1f * _thickness[finger];

    /// <summary>A thumb whose joints and tip lie in the direction of places.</summary>
    public static float[] ThumbTo(params Vector3[] places)
    {
        var (at, angles) = (_ball, new List<float>());
        foreach (var (place, bone) in places.Zip(_thumb))
        {
            var way = (place - at).Unit();
            angles.AddRange([MathF.Atan2(-way.X, way.Y) * 180 / MathF.PI, MathF.Asin(way.Z) * 180 / MathF.PI]);
            at += way * bone.Length;
        }
        return [.. angles];
    }

    /// <param name="digit">1 is the thumb</param>
    public Vector3 Tip(int digit) => _digits[digit - 1][2].From + _digits[digit - 1][2].Way;

    /// <summary>A box in which the palm lies, or a digit.</summary>
    public (Vector3 Least, Vector3 Most) Room(int digit)
    {
        var (least, most, room) = (new Vector3(999), new Vector3(-999), new Vector3(16));
        foreach (var bone in digit == 0 ? (IEnumerable<Bone>)_palm : _digits[digit - 1])
            foreach (var end in new[] { bone.From, bone.From + bone.Way }) (least, most) = (Vector3.Min(least, end), Vector3.Max(most, end));
        return (least - room, most + room);
    }

    static Bone Of(Vector3 from, Vector3 to, float root, float tip) => new(from, to - from, (to - from).LengthSquared(), root, tip);

    Bone Turned(Vector3 from, Vector3 to, float root, float tip, Vector3 back = default)
    {
        var (begin, end) = (Vector3.Transform(from, _turn), Vector3.Transform(to, _turn));
        var (near, nearer) = (Growth(begin), Growth(end));
        return Of(begin * near + _below, end * nearer + _below, root * near, tip * nearer) with { Back = Vector3.Transform(back, _turn) };
    }

    float Growth(Vector3 place) => _eye == 0 ? 1 : _eye / (_eye - place.Z);

    /// <summary>From where on nothing of the hand is nearer to us.</summary>
    public float Near => MathF.Max(62, Enumerable.Range(1, 5).Max(digit => Room(digit).Most.Z));

    /// <summary>Equal for all hands on which the palm is the same, and the digit that grows out of it.</summary>
    public object Shape(int digit) =>
        (digit, _palm[2], _palm[^1], digit == 0 ? default : (_digits[digit - 1][0], _digits[digit - 1][1], _digits[digit - 1][2]));

    public bool IsNail(Vector3 p, int digit, int bone) => bone == 2 && Nail(p, digit) > .5f;

    /// <summary>Above .5 on the nail, and 0 well beside it.</summary>
    public float Nail(Vector3 p, int digit) => digit > 0 ? _digits[digit - 1][2].Nail(p) : 0;

    /// <summary>How the nearest bone of a digit lies, along it and to its back. The palm faces us.</summary>
    public (Vector3 Way, Vector3 Back) Lies(Vector3 p, int digit)
    {
        if (digit == 0) return (Vector3.UnitY, -Vector3.UnitZ);
        var bone = _digits[digit - 1][Nearest(p, digit)];
        var way = bone.Way.Unit();
        return (way, (bone.Back - way * Vector3.Dot(bone.Back, way)).Unit());
    }

    int Nearest(Vector3 p, int digit)
    {
        var at = Octet.All(p);
        return Enumerable.Range(0, 3).MinBy(bone => _digits[digit - 1][bone].Distance(at)[0]);
    }

    /// <summary>How far places round one on a digit or the palm are from whatever of the hand lies against it there, and does not grow out of it.</summary>
    public Vector256<float> Gap(Vector3 p, Octet around, int digit)
    {
        var gap = Vector256.Create(99f);
        for (var other = 1; other <= 5; other++)
            for (var bone = digit > 0 ? 0 : other == 1 ? 2 : 1; other != digit && bone < 3; bone++)
                gap = Vector256.Min(gap, _digits[other - 1][bone].Distance(around));
        return digit > 0 && Nearest(p, digit) >= (digit == 1 ? 2 : 1) ? Vector256.Min(gap, Palm(around)) : gap;
    }

    Vector256<float> Palm(Octet p)
    {
        var palm = Vector256.Create(99f);
        foreach (var bone in _palm) palm = Join(palm, bone.Distance(p), 7);
        return palm;
    }

    /// <summary>To the palm and a digit that grows out of it; 0 is the palm alone.</summary>
    public Vector256<float> Distance(Octet p, int digit)
    {
        var palm = Palm(p);
        if (digit == 0) return palm;
        var (a, b, c) = (_digits[digit - 1][0].Distance(p), _digits[digit - 1][1].Distance(p), _digits[digit - 1][2].Distance(p));
        return Grown(palm, digit - 1, a, Flesh(a, b, c));
    }

    static Vector256<float> Flesh(Vector256<float> a, Vector256<float> b, Vector256<float> c) => Vector256.Min(Join(a, b, 2), Join(b, c, 2));

    static Vector256<float> Grown(Vector256<float> palm, int i, Vector256<float> root, Vector256<float> digit) =>
        Vector256.Min(Join(root, palm, i == 0 ? 9 : 4), digit);

    /// <summary>Flesh runs smoothly from one bone into the next; where fingers only touch, it does not.</summary>
    public Spots At(Octet p)
    {
        var palm = Palm(p);
        var best = new Spots(palm, default, default);
        for (var i = 0; i < 5; i++)
        {
            var (a, b, c) = (_digits[i][0].Distance(p), _digits[i][1].Distance(p), _digits[i][2].Distance(p));
            var digit = Flesh(a, b, c);
            var whole = Grown(palm, i, a, digit);
            var nearer = Vector256.LessThan(whole, best.Distance);
            var bone = Where(Vector256.LessThan(a, Vector256.Min(b, c)), 0, Where(Vector256.LessThan(b, c), 1, Vector256.Create(2f)));
            best = new(Vector256.Min(whole, best.Distance),
                Vector256.ConditionalSelect(nearer, Where(Vector256.LessThan(digit, palm), i + 1, default), best.Digit),
                Vector256.ConditionalSelect(nearer, bone, best.Bone));
        }
        return best;

        static Vector256<float> Where(Vector256<float> holds, float number, Vector256<float> otherwise) =>
            Vector256.ConditionalSelect(holds, Vector256.Create(number), otherwise);
    }

    static Vector256<float> Join(Vector256<float> a, Vector256<float> b, float soft)
    {
        var near = Vector256.Max(Vector256.Create(soft) - Vector256.Abs(a - b), Vector256<float>.Zero) / soft;
        return Vector256.Min(a, b) - near * near * (soft / 4);
    }
}
