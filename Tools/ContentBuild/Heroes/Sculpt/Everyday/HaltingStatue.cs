using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Stops whoever is behind her with a flat hand.</summary>
sealed class HaltingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(30, -2, -14);
    protected override Place Chest => Place.World.Turned(18, 2, 9) with { Origin = Hips.At(0, 30, 1) };
    protected override float Hands => 1.2f;
    public override float Away => 112;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(-1, body.Shoulder(-1) + new Vector3(-3, 8, 33), new(-.7f, -1, -.1f), new(-.1f, 1, .1f), new(-.1f, .1f, -1)).Relax(5, 5);
        body.Arm(1, body.Shoulder(1) + new Vector3(4, -54, -2), new(1, 0, -.5f), new(.1f, -1, .2f), new(1, 0, .3f)).Relax(20, 3);
        body.Stand();
    }
}
