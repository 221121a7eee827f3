using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Presses headphones to an ear, and shows us their plug, which is in nothing.</summary>
sealed class ListeningStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Stuff _cable = Stuff.Of("FFFCFF", Finish.Leather), _grip = Stuff.Of("1FA89A", Finish.Leather), _ring = Stuff.Of("2E2A58", Finish.Leather),
        _gold = Stuff.Of("FFC83A", Finish.Enamel, .2f);

    protected override Place Hips { get; } = Place.World.Turned(16, 6, -16);
    protected override Place Chest => Place.World.Turned(-16, 12, 10) with { Origin = Hips.At(0, 30, 1) };
    public override float Away => 120;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        clay.IsBefore = true;
        body.Arm(1, Eyes + new Vector3(20, -12, 2), new(.45f, -1, .9f), new(-.28f, 1, 0), new(.5f, .1f, .85f)).Relax(12, 1);
        var plug = Place.Along(Eyes + new Vector3(-9, -28, 27), new(-.25f, 1, .1f), Vector3.UnitZ);
        body.Hold(-1, plug.Origin, plug.Up, 1.9f, new(-1, -.8f, 0));
        clay.Tube(_grip, plug.Front, [new(plug.At(0, -6, 0), 1.2f), new(plug.At(0, -4, 0), 2), new(plug.At(0, 6, 0), 2.2f), new(plug.At(0, 7, 0), 1.8f)],
            null, 0, 30, 32);
        clay.Tube(at => at.X is > .42f and < .48f or > .62f and < .68f ? _ring : _gold, plug.Front, [new(plug.At(0, 7, 0), 1.2f), new(plug.At(0, 13, 0), 1.2f),
            new(plug.At(0, 13.6f, 0), .8f), new(plug.At(0, 15, 0), 1.3f), new(plug.At(0, 16.6f, 0), .2f)], null, 0, 60, 28);
        clay.Tube(_cable, plug.Front, [new(plug.At(0, -5, 0), .6f), new(plug.At(2, -9, 0), .6f), new(plug.At(7, -11, -2), .6f), new(plug.At(14, -6, -5), .6f),
            new(Eyes + new Vector3(13, -21, 12), .6f), new(Eyes + new Vector3(13.5f, -11, 7), .6f)], null, 0, 90, 14);
        clay.IsBefore = false;
        body.Stand();
    }
}
