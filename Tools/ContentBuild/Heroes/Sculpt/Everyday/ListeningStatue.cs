using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Leans an ear and a palm against a machine at his left, and waits with his other hand open: it is counting the change.</summary>
sealed class ListeningStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Stuff _gold = Stuff.Of("FFC83A", Finish.Metal);

    protected override Place Hips { get; } = Place.World.Turned(-14, 4, 4);
    protected override Place Chest => Place.World.Turned(-20, 10, -16) with { Origin = Hips.At(0, 29, 3) };
    public override float Away => 125;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(-1, body.Shoulder(-1) + new Vector3(-17, -6, 24), new(-.5f, -1, 0), new(-.35f, 1, .1f), new(.1f, 0, 1)).Relax(4, 9);
        var palm = Place.World.Turned(0, 24) with { Origin = body.Shoulder(1) + new Vector3(-8, -27, 30) };
        body.Arm(1, palm.Origin, new(.6f, -1, -.1f), palm.Way(-1, .1f, .3f), palm.Way(.1f, -1, 0)).Relax(14, 5);
        foreach (var (x, z) in new[] { (-7f, -1f), (-11, 2), (-8, 5) })
            clay.Tube(_gold, palm.Front, [new(palm.At(x, 2, z), 2.1f), new(palm.At(x, 2.2f, z), 2.4f), new(palm.At(x, 2.7f, z), 2.4f),
                new(palm.At(x, 2.8f, z), 2)], null, 0, 10, 32);
        body.Leg(-1, Hips.Origin + new Vector3(-12, -84, 6), new(-.1f, .2f, 1), new(-.3f, 0, 1));
        body.Leg(1, Hips.Origin + new Vector3(16, -84, -4), new(.3f, .1f, 1), new(.3f, 0, 1));
    }
}
