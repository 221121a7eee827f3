using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has found the right fringe, and gives her mirror two fingers; the other hand is on her hip.</summary>
sealed class PrimpingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(-20, 2, 14);
    protected override Place Chest => Place.World.Turned(-14, 8, -14) with { Origin = Hips.At(0, 30, 2) };
    protected override float Hands => 1.1f;
    public override float Away => 112;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        clay.IsBefore = true;
        body.Arm(1, Eyes + new Vector3(19, -23.5f, 31), new(1, -.8f, -.1f), new(-.25f, 1, .1f), new(.1f, .1f, -1)).Peace();
        clay.IsBefore = false;
        body.Arm(-1, Hips.At(-20, 12, 8), new(-1, .1f, -.9f), new(.9f, -.7f, .5f), new(-.4f, .3f, 1)).Relax(8, 3);
        body.Stand();
    }
}
