using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has found the one window that waits for her, and points at it; the other hand lies on her heart.</summary>
sealed class PointingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(36, 2, -10);
    protected override Place Chest => Place.World.Turned(22, -2, 12) with { Origin = Hips.At(0, 30, 1) };
    public override float Away => 120;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(1, Eyes + new Vector3(29, 11, 15), new(.6f, -1, -.1f), new(.66f, .75f, .1f), new(-.5f, .5f, .7f)).Point();
        body.Arm(-1, body.Chest.At(-9, -3, 17), new(-1, -.8f, .1f), new(1, .3f, .1f), new(-.1f, .1f, 1)).Relax(10, 5);
        body.Stand();
    }
}
