using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A hero whose body is turned around the face, seen by somebody who stands close by, so that what comes forward grows.</summary>
/// <param name="turn">how the world's axes lie afterwards</param>
sealed class TurnedStatue(Statue statue, Place turn, float away) : Statue
{
    public override Vector3 Eyes => statue.Eyes;
    public override float Away => away;
    public override float Tall => statue.Tall;

    public override void Build(Sculpture clay)
    {
        statue.Build(clay);
        foreach (var form in clay.Forms) form.Turn(Eyes, turn);
    }
}
