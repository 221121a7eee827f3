using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Stands below her umbrella, and holds out a second one for whoever comes.</summary>
sealed class LendingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(-16, 2, 7);
    protected override Place Chest => Place.World.Turned(-10, 8, -8) with { Origin = Hips.At(0, 30, 2) };
    public override float Away => 118;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        clay.IsLight = true;
        var (grip, shaft) = (body.Shoulder(1) + new Vector3(9, -7, 20), new Vector3(-.14f, .9f, -.4f).Unit());
        body.Hold(1, grip, shaft, 1.3f, new(.7f, -1, -.2f));
        clay.UmbrellaStick(Place.Along(grip, shaft, Vector3.UnitZ), 67);
        var (second, down) = (body.Shoulder(-1) + new Vector3(-7, -13, 36), new Vector3(-.08f, -1, .1f).Unit());
        body.Hold(-1, second, -down, 1.3f, new(-.8f, -1, -.1f));
        clay.FurledUmbrella(Place.Along(second, down, Vector3.UnitZ));
        clay.IsLight = false;
        body.Stand();
    }
}
