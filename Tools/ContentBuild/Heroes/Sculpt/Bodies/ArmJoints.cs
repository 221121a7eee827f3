/*
 * Holds an arm's three joints as a value that never changes: directions are worked out from them
 * on demand, and turning or mirroring gives a new set.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Where the joints of an arm are.</summary>
readonly record struct ArmJoints(Vector3 Shoulder, Vector3 Elbow, Vector3 Wrist)
{
    public Vector3 Upper => (Elbow - Shoulder).Unit();
    /// <summary>
    /// Distance goes 12 units along this past the wrist, so its length must stay 1.
    /// </summary>
    public Vector3 Fore => (Wrist - Elbow).Unit();

    /// <summary>From its middle line, which the hand lengthens.</summary>
    public float Distance(Vector3 point) => MathF.Min(Vectors.Distance(point, Shoulder, Elbow), Vectors.Distance(point, Elbow, Wrist + Fore * 12));

    /// <summary>
    /// Each joint's offset from the centre goes through the turn, then is added back to the centre.
    /// </summary>
    public ArmJoints Turned(Vector3 around, Place turn)
    {
        return new(At(Shoulder), At(Elbow), At(Wrist));
        Vector3 At(Vector3 point) => around + turn.Way(point.X - around.X, point.Y - around.Y, point.Z - around.Z);
    }

    public ArmJoints Mirrored(Vector3 middle, Vector3 across) =>
        new(Shoulder.Mirrored(middle, across), Elbow.Mirrored(middle, across), Wrist.Mirrored(middle, across));
}
