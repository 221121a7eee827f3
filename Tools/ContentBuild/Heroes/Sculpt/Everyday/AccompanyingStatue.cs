/*
 * Poses a figure whose chest is turned 6 degrees further than its hips and is placed from them,
 * with both arms hanging and the legs left to Stand.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Walks at the side of somebody.</summary>
sealed class AccompanyingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(-20, 0, 3);
    protected override Place Chest => Place.World.Turned(-26, 3, -4) with { Origin = Hips.At(0, 30, 1) };
    public override float Away => 130;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        foreach (var side in new[] { -1, 1 }) body.Hang(side);
        body.Stand();
    }
}
