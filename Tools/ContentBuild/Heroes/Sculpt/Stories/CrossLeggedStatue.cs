using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Sits cross-legged on the floor, with both hands on the ankles.</summary>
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
            body.Leg(side, Hips.Origin + View.Way(side * -4, -5, 30 + side * 7), View.Way(side, .95f, .25f), View.Way(side * -.7f, .1f, 1));
        foreach (var side in new[] { -1, 1 })
            body.Arm(side, Hips.Origin + View.Way(side * 9, 7, 38), View.Way(side, 0, -.2f), View.Way(side * -.5f, -.5f, .6f), View.Way(side * .2f, .8f, .5f))
                .Relax(18, 3);
        body.Lap();
    }
}
