using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Carries a friend on her back: bends forward, and holds the other's knees at her sides.</summary>
sealed class CarryingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(-10, 8, 7);
    protected override Place Chest => Place.World.Turned(-4, 26, -6) with { Origin = Hips.At(0, 29, 7) };
    public override float Away => 120;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        // shadows of her hands would be stains on the skirt
        clay.IsLight = true;
        foreach (var side in new[] { -1, 1 })
        {
            body.Arm(side, Hips.At(side * 35, side < 0 ? 11 : 8, 18), new(side, -.5f, -.8f), new(-side, -.15f, .35f), new(side * .2f, .5f, 1)).Relax(30, 1);
            body.Leg(side, Hips.Origin + new Vector3(side * 9, -86, -14), Vector3.UnitZ, new(side * .3f, 0, 1));
        }
        clay.IsLight = false;
    }
}
