using System.Numerics;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>A hero who has taken the weapon into the other hand: left and right of the body, and of all that it wears, have changed places.</summary>
sealed class OtherHandedStatue(Statue statue) : ChangedStatue(statue)
{
    public override void Build(Sculpture clay)
    {
        base.Build(clay);
        foreach (var form in clay.Forms)
        {
            for (var i = 0; i < form.Points.Count; i++) (form.Points[i], form.Normals[i]) = (Across(form.Points[i]), form.Normals[i] * new Vector3(-1, 1, 1));
            form.Corners.Reverse();
        }
        (clay.Arms[-1], clay.Arms[1]) = (Across(clay.Arms[1]), Across(clay.Arms[-1]));
        foreach (var (side, leg) in clay.Legs.ToArray()) clay.Legs[side] = (Across(leg.Knee), Across(leg.Ankle));
    }

    ArmJoints Across(ArmJoints arm) => new(Across(arm.Shoulder), Across(arm.Elbow), Across(arm.Wrist));

    Vector3 Across(Vector3 point) => point with { X = 2 * Eyes.X - point.X };
}
