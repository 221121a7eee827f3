using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Lifts the fist that has won.</summary>
sealed class WinningStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(-10, 2, 6);
    protected override Place Chest => Place.World.Turned(14, 4, -4) with { Origin = Hips.At(0, 30, 1) };
    public override float Away => 130;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        clay.IsBefore = true;
        body.Arm(-1, body.Shoulder(-1) + new Vector3(-13, 12, 16), new(-.4f, -1, -.2f), new(.05f, 1, .1f), new(-.4f, 0, -1)).Fist();
        clay.IsBefore = false;
        body.Hang(1);
        body.Stand();
    }
}
