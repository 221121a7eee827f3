using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Rides standing, with four fingers in the ring of a strap that the train swings.</summary>
sealed class StrapStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Stuff _ring = Stuff.Of("FFFCFF", Finish.Leather), _strap = Stuff.Of("F0E8FF");

    protected override Place Hips { get; } = Place.World.Turned(16, 0, 5);
    protected override Place Chest => Place.World.Turned(-14, 4, -5) with { Origin = Hips.At(0, 29, 1) };
    public override float Away => 130;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var up = new Vector3(.1f, 1, 0).Unit();
        var grip = Eyes + new Vector3(20, 16, 14);
        body.Hold(1, grip, new(1, -.1f, .1f), 1.3f, new(1, -.3f, 0));
        clay.Hoop(_ring, Place.Along(grip + up * 8, up, Vector3.UnitZ), 8, 1.3f);
        clay.Tube(_strap, Vector3.UnitZ, [new(grip + up * 15.5f, 1.8f, .6f, .6f), new(grip + up * 80, 1.8f, .6f, .6f)], null, 0, 20, 16);
        body.Arm(-1, body.Shoulder(-1) + new Vector3(-7, -50, 8), new(-1, 0, -.4f), new(.1f, -1, .2f), new(-1, 0, .3f)).Relax(20, 3);
        body.Stand();
    }
}
