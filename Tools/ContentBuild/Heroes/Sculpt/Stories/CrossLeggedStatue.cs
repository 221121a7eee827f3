/*
 * Poses a hero on the floor with crossed shins and lays each hand by the knee that Leg returns, so
 * a leg has to be set before the arm of its side.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Sits cross-legged on the floor, with both hands on the knees.</summary>
sealed class CrossLeggedStatue(HeroLook look, Costume wear, Place view) : StoryStatue(look, wear, view)
{
    protected override Place Hips => View.Turned(0, -4);
    protected override Place Chest => View.Turned(0, 18) with { Origin = Hips.At(0, 29, 4) };
    protected override bool IsSeated => true;
    public override float Away => 190;
    public override Place? StandsOn => View with { Origin = Hips.Origin + View.Way(0, -12, 0) };

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        foreach (var side in new[] { -1, 1 })
        {
            // The ankles change sides and differ in depth: side 1 ends at -4 across and 37 in
            // front, side -1 at 4 and 23, so one shin passes before the other.
            var knee = body.Leg(side, Hips.Origin + View.Way(side * -4, -5, 30 + side * 7), View.Way(side, .95f, .25f), View.Way(side * -.7f, .1f, 1));
            body.Arm(side, knee + View.Way(side * -5, 8.5f, -6), View.Way(side, -.2f, -.5f), View.Way(side * .3f, -.35f, 1), View.Way(0, 1, .4f)).Relax(12, 5);
        }
        body.Lap();
    }
}
