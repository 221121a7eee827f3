using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Rides standing, with four fingers in the ring of a strap that the train swings, and a cup with a lid in the other hand.</summary>
sealed class StrapStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Stuff _ring = Stuff.Of("FFFCFF", Finish.Leather), _strap = Stuff.Of("F0E8FF"),
        _cup = Stuff.Of("3E8AE0", Finish.Leather);

    protected override Place Hips { get; } = Place.World.Turned(16, 0, 5);
    protected override Place Chest => Place.World.Turned(-14, 4, -5) with { Origin = Hips.At(0, 29, 1) };
    public override float Away => 130;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var up = new Vector3(.1f, 1, 0).Unit();
        var grip = Eyes + new Vector3(19, 16, 12);
        body.Hold(1, grip, new(1, -.1f, .1f), 1.3f, new(1, -.3f, 0));
        clay.Hoop(_ring, Place.Along(grip + up * 8, up, Vector3.UnitZ), 8, 1.3f);
        clay.Tube(_strap, Vector3.UnitZ, [new(grip + up * 15.5f, 1.8f, .6f, .6f), new(grip + up * 80, 1.8f, .6f, .6f)], null, 0, 20, 16);
        var cup = Place.Along(Eyes + new Vector3(-13, -24, 24), new(.08f, 1, .42f), Vector3.UnitZ);
        body.Hold(-1, cup.Origin, cup.Up, 3.4f, new(-1, -1, -.1f));
        clay.Tube(at => at.X > .47f ? _ring : _cup, cup.Front, [new(cup.At(0, -5.5f, 0), 2.8f), new(cup.At(0, -5, 0), 3.2f),
            new(cup.At(0, 5, 0), 3.7f), new(cup.At(0, 5.3f, 0), 3.4f), new(cup.At(0, 4.6f, 0), .5f)], null, 0, 60, 40);
        body.Stand();
    }
}
