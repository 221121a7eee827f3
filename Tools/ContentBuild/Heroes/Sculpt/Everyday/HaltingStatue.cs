using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Stops whoever is behind her with a flat hand, and holds the strap of her bag with the other one.</summary>
sealed class HaltingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(30, -2, -14);
    protected override Place Chest => Place.World.Turned(18, 2, 9) with { Origin = Hips.At(0, 30, 1) };
    public override float Away => 112;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(-1, body.Shoulder(-1) + new Vector3(-6, 8, 33), new(-.7f, -1, -.1f), new(-.1f, 1, .1f), new(-.1f, .1f, -1)).Relax(5, 5);
        body.Hold(1, body.Chest.At(8.2f, -5, 14.2f), new(-.6f, .8f, 0), 1.2f, new(1, -.8f, 0));
        body.Stand();
    }
}
