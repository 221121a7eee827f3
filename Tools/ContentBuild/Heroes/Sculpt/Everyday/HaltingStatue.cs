using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Stops whoever is behind her with a flat hand, and holds the strap of her bag with the other one.</summary>
sealed class HaltingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(26, 0, -8);
    protected override Place Chest => Place.World.Turned(14, 4, 7) with { Origin = Hips.At(0, 30, 1) };
    public override float Away => 135;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(-1, body.Shoulder(-1) + new Vector3(4, -4, 39), new(-.5f, -1, 0), new(-.2f, 1, .25f), new(-.75f, -.1f, -1)).Pose(8, (2, 6, 4), (6, 10, 8), (12, 14, 10), (18, 20, 12));
        body.Arm(1, body.Chest.At(14, -7, 16), new(1, -.8f, 0), new(-.8f, .6f, .1f), new(.1f, .1f, 1)).Relax(50, 3);
        body.Stand();
    }
}
