using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>An arm that was built in one pose and takes another; it bends at its joints as cloth and skin do. So does a leg.</summary>
sealed class MovedArm
{
    readonly ArmJoints _from, _to;

    public ArmJoints Joints => _to;

    readonly Quaternion _upper, _fore, _hand;

    /// <param name="tip">of what the hand holds, or of the hand</param>
    public MovedArm(ArmJoints from, int side, Reach reach, Vector3 tip) : this(from, from.Shoulder + Outwards(side, reach.Wrist), new(side * .8f, -1, 0))
    {
        var (held, way) = (Vector3.Transform(tip - from.Wrist, _fore), Outwards(side, reach.Tip).Unit());
        _hand = Quaternion.CreateFromAxisAngle(way, reach.Roll * MathF.PI / 180) * Arc(held, way) * _fore;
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
        for (var i = 0; i < form.Points.Count; i++) Put(form, i, _to.Wrist + Vector3.Transform(form.Points[i] - _from.Wrist, turn), turn);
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
            Put(form, i, to + Vector3.Transform(point - joint, turn), turn);
        }
    }

    Vector3 Held(Vector3 point) => _to.Wrist + Vector3.Transform(point - _from.Wrist, _hand);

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
