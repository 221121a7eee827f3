/*
 * Poses a standing figure with both arms hanging, in a jacket whose sleeves are made long whatever
 * they were. The costume must have a jacket, as copying a missing one throws.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Leans against a taller friend, with one arm behind him.</summary>
sealed class HuggedStatue(HeroLook look, Costume wear)
    : EverydayStatue(look, wear with { Jacket = wear.Jacket! with { Sleeves = SleeveKind.Long } })
{
    protected override Place Hips { get; } = Place.World.Turned(12, 2, -4);
    protected override Place Chest => Place.World.Turned(16, 4, -8) with { Origin = Hips.At(0, 30, 1) };
    public override float Away => 130;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Hang(1);
        body.Hang(-1);
        body.Stand();
    }
}
