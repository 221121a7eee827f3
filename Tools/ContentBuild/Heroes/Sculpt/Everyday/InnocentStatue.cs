using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has shown scissors to a fist, and looks away as if that were chance; the other hand is behind her back.</summary>
sealed class InnocentStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(-14, 2, 13);
    protected override Place Chest => Place.World.Turned(-4, 6, -12) with { Origin = Hips.At(0, 30, 1) };
    public override float Away => 130;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        clay.IsBefore = true;
        body.Arm(1, Eyes + new Vector3(13, -31, 16), new(.5f, -1, -.1f), new(-.4f, 1, .15f), new(.25f, 0, 1))
            .Pose(13, (4, 6, 4), (4, 6, 4), (80, 92, 46), (86, 94, 48));
        clay.IsBefore = false;
        body.Arm(-1, Hips.Origin + new Vector3(-4, 10, -15), new(-1, -.3f, -.6f), new(1, -.2f, 0), new(0, .1f, -1)).Relax(20, 5);
        body.Stand();
    }
}
