using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>An arm that was built in one pose and takes another; it bends at its joints as cloth and skin do. So does a leg.</summary>
sealed class MovedArm
{
    readonly ArmJoints _from, _to;

    public ArmJoints Joints => _to;

    readonly Quaternion _upper, _fore, _hand;

    /// <summary>Of the hand and of what it holds; the forearm widens towards it.</summary>
    readonly float _size = 1;

    /// <summary>To where its end points.</summary>
    readonly Vector3 _way;

    /// <param name="tip">of what the hand holds, or of the hand</param>
    public MovedArm(ArmJoints from, int side, Reach reach, Vector3 tip)
        : this(from, from.Shoulder + Outwards(side, reach.Wrist), Outwards(side, reach.Elbow ?? new(.8f, -1, 0)))
    {
        var (held, way) = (Vector3.Transform(tip - from.Wrist, _fore), Outwards(side, reach.Tip).Unit());
        _way = way;
        _hand = Quaternion.CreateFromAxisAngle(way, reach.Roll * MathF.PI / 180) * Arc(held, way) * _fore;
        _size = reach.Size;
    }

    /// <summary>A leg, from the hip on.</summary>
    /// <param name="toes">their way, before and after</param>
    public MovedArm(ArmJoints from, ArmJoints to, Vector3 toes, Vector3 onto)
    {
        (_from, _to, _upper) = (from, to, Arc(from.Upper, to.Upper));
        _fore = Arc(Vector3.Transform(from.Fore, _upper), to.Fore) * _upper;
        _hand = Arc(Vector3.Transform(toes, _fore), onto) * _fore;
    }

    MovedArm(ArmJoints from, Vector3 wrist, Vector3 pole)
    {
        var elbow = StatueBody.Bend(from.Shoulder, wrist, StatueBody.UpperArm, StatueBody.Forearm, pole);
        (_from, _to) = (from, new(from.Shoulder, elbow, elbow + (wrist - elbow).Unit() * StatueBody.Forearm));
        _upper = Arc(from.Upper, _to.Upper);
        _fore = Arc(Vector3.Transform(from.Fore, _upper), _to.Fore) * _upper;
    }

    MovedArm(ArmJoints from, Vector3 wrist, Vector3 pole, Quaternion hand) : this(from, wrist, pole) => _hand = hand;

    /// <summary>The other arm, when its hand lies on the same shaft.</summary>
    public MovedArm Joined(ArmJoints other) => new(other, Held(other.Wrist), Vector3.Transform(other.Elbow - other.Shoulder, _upper), _hand);

    /// <summary>How far the hand has to turn for one to see the broad side of what it holds, in degrees. What is as thick as it is wide stays.</summary>
    public float Broad(IReadOnlyCollection<Vector3> held)
    {
        const float flat = 1.3f;
        var (depth, width, both) = (0f, 0f, 0f);
        var near = (Vector3.UnitZ - _way * _way.Z).Unit();
        var aside = Vector3.Cross(_way, near);
        var middle = held.Aggregate(static (sum, point) => sum + point) / held.Count;
        foreach (var point in held)
        {
            var at = Vector3.Transform(point - middle, _hand);
            var (deep, wide) = (Vector3.Dot(at, near), Vector3.Dot(at, aside));
            (depth, width, both) = (depth + deep * deep, width + wide * wide, both + deep * wide);
        }
        var (sum, apart) = (depth + width, MathF.Sqrt((depth - width) * (depth - width) + 4 * both * both));
        if (sum + apart < flat * flat * (sum - apart)) return 0;
        var turn = 90 - MathF.Atan2(2 * both, depth - width) * 90 / MathF.PI;
        return turn > 90 ? turn - 180 : turn;
    }

    /// <summary>What the hand holds goes with it.</summary>
    public void Carry(Form form) => Carry(form, _hand);

    /// <summary>Fingers keep the shape in which they hold something, also those that reach back over the wrist. What lies round it stays a ring.</summary>
    public void Move(Form[] piece)
    {
        const float near = -8;
        var beyond = piece.Length > 1 ? Vector3.Dot(LungingStatue.Middle([.. piece.SelectMany(static form => form.Points)]) - _from.Wrist, _from.Fore)
            : float.MinValue;
        foreach (var form in piece)
            if (beyond > 2) Carry(form);
            else if (beyond > near) Carry(form, _fore);
            else Move(form);
    }

    void Carry(Form form, Quaternion turn)
    {
        for (var i = 0; i < form.Points.Count; i++) Put(form, i, _to.Wrist + Vector3.Transform(form.Points[i] - _from.Wrist, turn) * _size, turn);
    }

    void Move(Form form)
    {
        var across = (_from.Upper + _from.Fore).Unit();
        for (var i = 0; i < form.Points.Count; i++)
        {
            var point = form.Points[i];
            var below = Vectors.Step(-4, 4, Vector3.Dot(point - _from.Elbow, across));
            var beyond = MathF.Min(below, Vectors.Step(-3, 2, Vector3.Dot(point - _from.Wrist, _from.Fore)));
            var (joint, to, turn) = beyond > 0 ? (_from.Wrist, _to.Wrist, Quaternion.Slerp(_fore, _hand, beyond))
                : below > 0 ? (_from.Elbow, _to.Elbow, Quaternion.Slerp(_upper, _fore, below))
                : (_from.Shoulder, _to.Shoulder, Quaternion.Slerp(Quaternion.Identity, _upper,
                    Vectors.Step(-6, 5, Vector3.Dot(point - _from.Shoulder, _from.Upper))));
            Put(form, i, Grown(to + Vector3.Transform(point - joint, turn)), turn);
        }
    }

    Vector3 Grown(Vector3 point)
    {
        if (_size == 1) return point;
        var along = Vector3.Dot(point - _to.Elbow, _to.Fore);
        var bone = _to.Elbow + _to.Fore * along;
        return bone + (point - bone) * (1 + (_size - 1) * Math.Clamp(along / StatueBody.Forearm, 0, 1));
    }

    Vector3 Held(Vector3 point) => _to.Wrist + Vector3.Transform(point - _from.Wrist, _hand) * _size;

    static void Put(Form form, int i, Vector3 at, Quaternion turn) =>
        (form.Points[i], form.Normals[i]) = (at, Vector3.Transform(form.Normals[i], turn));

    static Vector3 Outwards(int side, Vector3 way) => way with { X = way.X * side };

    /// <summary>The shortest turn from one way to another.</summary>
    static Quaternion Arc(Vector3 from, Vector3 to)
    {
        (from, to) = (from.Unit(), to.Unit());
        var axis = Vector3.Cross(from, to);
        return axis.LengthSquared() < 1e-8f ? Quaternion.Identity
            : Quaternion.CreateFromAxisAngle(axis.Unit(), MathF.Acos(Math.Clamp(Vector3.Dot(from, to), -1, 1)));
    }
}
