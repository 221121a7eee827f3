using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Bends down before a machine with its change in one hand, and has a finger on its button.</summary>
sealed class ChoosingStatue(HeroLook look, Costume wear) : EverydayStatue(look with { Build = look.Build with { Arm = look.Build.Arm * .88f } }, wear)
{
    static readonly Stuff _gold = Stuff.Of("FFC83A", Finish.Metal);

    protected override Place Hips { get; } = Place.World.Turned(26, 10, -13);
    protected override Place Chest => Place.World.Turned(34, 22, 15) with { Origin = Hips.At(2, 29, 7) };
    public override float Away => 125;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(1, body.Shoulder(1) + new Vector3(29.5f, -2.5f, 14), new(.3f, -1, .1f), new(1, .5f, -.1f), new(-.3f, 1, .5f)).Point();
        var palm = Place.World.Turned(0, 24) with { Origin = body.Shoulder(-1) + new Vector3(20, -28, 17) };
        body.Arm(-1, palm.Origin, new(-.6f, -1, -.1f), palm.Way(1, .1f, .3f), palm.Way(-.1f, -1, 0)).Relax(14, 5);
        foreach (var (x, z) in new[] { (7f, -1f), (11, 2), (8, 5) })
            clay.Tube(_gold, palm.Front, [new(palm.At(x, 2, z), 2.1f), new(palm.At(x, 2.2f, z), 2.4f), new(palm.At(x, 2.7f, z), 2.4f),
                new(palm.At(x, 2.8f, z), 2)], null, 0, 10, 32);
        body.Stand();
    }
}
