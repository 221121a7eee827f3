using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The statue of a card whose body leans in and whose arms have been moved, with all that is worn or held on them.</summary>
sealed class LungingStatue(Statue statue, Lunge lunge) : ChangedStatue(statue)
{
    /// <summary>How thick trunk and arms are, to tell on which of them something is worn.</summary>
    const float Trunk = 12, Limb = 5.5f;

    public override void Build(Sculpture clay)
    {
        base.Build(clay);
        foreach (var form in clay.Forms) form.Turn(Eyes, lunge.Lean);
        foreach (var each in new[] { -1, 1 }) clay.Arms[each] = clay.Arms[each].Turned(Eyes, lunge.Lean);
        if (lunge.Strike is not { } strike) return;

        var (near, far) = (clay.Arms[lunge.Side], clay.Arms[-lunge.Side]);
        var weapon = clay.Forms.Where(static form => form.Part == FigurePart.Weapon).ToList();
        // a wing beside an arm does not follow it
        var worn = clay.Forms.Except(weapon).GroupBy(static form => form.Group).SelectMany(Pieces)
            .ToLookup(piece => clay.Pride.Contains(piece[0]) ? default : Wearer(piece, near, far, [.. clay.Legs.Values]));
        var tip = weapon.SelectMany(static form => form.Points).DefaultIfEmpty(near.Wrist + near.Fore).MaxBy(at => Vector3.Distance(at, near.Wrist));
        if (lunge.Bow != 0)
            foreach (var form in worn[default].SelectMany(static piece => piece)) Bend(form, (near.Shoulder + far.Shoulder) / 2);
        var (armed, bare, side) = (worn[near].ToList(), worn[far].ToList(), lunge.Side);
        if (lunge.IsPassed)
        {
            var (middle, across) = ((near.Shoulder + far.Shoulder) / 2, (near.Shoulder - far.Shoulder).Unit());
            foreach (var form in weapon.Concat(armed.Concat(bare).SelectMany(static piece => piece))) form.Mirror(middle, across);
            (near, far, tip, side) = (near.Mirrored(middle, across), far.Mirrored(middle, across), tip.Mirrored(middle, across), -side);
        }
        var moved = new MovedArm(near, side, strike, tip);
        if (lunge.IsBroad && weapon.Count > 0)
            moved = new(near, side, strike with { Roll = strike.Roll + moved.Broad([.. weapon.SelectMany(static form => form.Points)]) }, tip);
        foreach (var form in weapon) moved.Carry(form);
        foreach (var piece in armed) moved.Move(piece);
        var other = lunge.IsJoined ? moved.Joined(far) : lunge.Free is { } free ? new MovedArm(far, -side, free, far.Wrist + far.Fore) : null;
        foreach (var piece in bare) other?.Move(piece);
        (clay.Arms[side], clay.Arms[-side]) = (moved.Joints, other?.Joints ?? far);
    }

    /// <summary>The farther below the shoulders, the farther it swings aside.</summary>
    void Bend(Form form, Vector3 neck)
    {
        const float still = 6, whole = 100;
        for (var i = 0; i < form.Points.Count; i++)
        {
            var below = Vector3.Dot(neck - form.Points[i], lunge.Lean.Up);
            var turn = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -lunge.Bow * MathF.PI / 180 * Math.Clamp((below - still) / (whole - still), 0, 1));
            (form.Points[i], form.Normals[i]) = (neck + Vector3.Transform(form.Points[i] - neck, turn), Vector3.Transform(form.Normals[i], turn));
        }
    }

    /// <summary>The fingers of a hand stay together, wherever they are, and so does wool round a wrist; trunk and limbs are one by one.</summary>
    static IEnumerable<Form[]> Pieces(IEnumerable<Form> grown)
    {
        const float hand = 24;
        Form[] forms = [.. grown];
        var palm = Middle(forms[0].Points);
        return forms.All(form => form.Points.TrueForAll(at => Vector3.Distance(at, palm) < hand)) ? [forms] : forms.Select(static form => new[] { form });
    }

    /// <summary>The arm on which a piece is worn, or none at all for what belongs to the trunk and the legs.</summary>
    ArmJoints Wearer(Form[] piece, ArmJoints near, ArmJoints far, (Vector3 Knee, Vector3 Ankle)[] legs)
    {
        var (middle, neck) = (Middle([.. piece.SelectMany(static form => form.Points)]), (near.Shoulder + far.Shoulder) / 2);
        var trunk = Vectors.Distance(middle, neck, neck - lunge.Lean.Up * 40) / Trunk;
        var arm = near.Distance(middle) < far.Distance(middle) ? near : far;
        // who crouches has knees beside the elbows
        var leg = legs.Select(leg => Vectors.Distance(middle, Leant(leg.Knee), Leant(leg.Ankle))).DefaultIfEmpty(float.MaxValue).Min();
        return arm.Distance(middle) < MathF.Min(trunk * Limb, leg) ? arm : default;
    }

    Vector3 Leant(Vector3 point) => Eyes + lunge.Lean.Way(point.X - Eyes.X, point.Y - Eyes.Y, point.Z - Eyes.Z);

    public static Vector3 Middle(List<Vector3> points) => points.Aggregate(static (sum, point) => sum + point) / points.Count;
}
