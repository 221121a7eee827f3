using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Stands below one umbrella, and holds out the handle of another to us.</summary>
sealed class LendingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(-14, 4, 12);
    protected override Place Chest => Place.World.Turned(20, 18, -12) with { Origin = Hips.At(0, 29, 5) };
    public override float Away => 104;

    /// <summary>They would blow through the handle that she holds out.</summary>
    public override bool Hides(string part) => part is "lock2" or "lock4" or "lock8" or "back0" or "back2";

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var shaft = new Vector3(.1f, .9f, -.4f).Unit();
        var grip = body.Shoulder(1) + new Vector3(5, -9, 18);
        // their shadows would lie on her hand
        (clay.IsBefore, clay.IsLight) = (true, true);
        body.Hold(1, grip, shaft, 1.3f, new(.5f, -1, -.2f));
        clay.UmbrellaStick(Place.Along(grip, shaft, Vector3.UnitZ), 67);
        var lent = Place.Along(Eyes + new Vector3(-11, -39, 27), new(-.36f, .85f, .16f), Vector3.UnitZ);
        body.Hold(-1, lent.Origin, lent.Up, 2.6f, new(-.8f, -1, -.2f), 14);
        clay.FoldedUmbrella(lent.To(0, -1, 0));
        (clay.IsBefore, clay.IsLight) = (false, false);
        body.Stand();
    }
}
