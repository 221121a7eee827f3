namespace Pelso.ContentBuild.Heroes;

/// <summary>A hero whose body is turned around the face, seen by somebody who stands close by, so that what comes forward grows.</summary>
/// <param name="turn">how the world's axes lie afterwards</param>
sealed class TurnedStatue(Statue statue, Place turn, float away) : ChangedStatue(statue)
{
    public override float Away => away;

    public override void Build(Sculpture clay)
    {
        base.Build(clay);
        foreach (var form in clay.Forms) form.Turn(Eyes, turn);
    }
}
