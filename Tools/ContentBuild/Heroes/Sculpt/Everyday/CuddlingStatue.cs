/*
 * Tips its whole frame by -50 to the side, so that hips, chest and straight legs lie in one
 * slanting line, while one arm reaches out from beneath the head.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has fallen asleep with an arm round whoever sleeps beside him.</summary>
sealed class CuddlingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(0, 0, -50);

    protected override Place Hips { get; } = _view.Turned(-24, 0, 4);
    protected override Place Chest => _view.Turned(-20, 4, -4) with { Origin = Hips.At(0, 30, 1) };
    /// <summary>
    /// These are the offsets of the base class, 26.5 + 8.4 up and 1 + 8 forward, but all along the
    /// axes of the chest, so the head lies in line with the tilted trunk instead of rising upright
    /// from it.
    /// </summary>
    public override Vector3 Eyes => Chest.At(0, 34.9f, 9);
    public override float Away => 125;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(1, Eyes + new Vector3(19, -38, 16), _view.Way(.6f, -1, .3f), new(-.9f, -.5f, -.1f), new(-.2f, .3f, 1)).Relax(16, 5);
        body.Arm(-1, Hips.At(-9, -2, 12), _view.Way(-.4f, 0, -1), _view.Way(.4f, -1, 0), _view.Way(-.3f, 0, 1)).Relax(12);
        foreach (var side in new[] { -1, 1 }) body.Leg(side, Hips.At(side * 9, -86, 0), Hips.Front, Hips.Front);
    }
}
