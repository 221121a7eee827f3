namespace Pelso.ContentBuild.Heroes;

/// <summary>Does not move at all: both fists press on the knees, with the elbows out.</summary>
sealed class SittingStillStatue(HeroLook look, Costume wear, Place view) : SeatedStatue(look, wear, view, 10)
{
    protected override void Sit(Sculpture clay, DressedBody body)
    {
        foreach (var side in new[] { -1, 1 })
            body.Arm(side, Hips.Origin + View.Way(side * 14, 12, 36), View.Way(side, .1f, -.3f), View.Way(side * -.5f, -.35f, .7f),
                View.Way(side * .2f, 1, .3f)).Fist();
    }
}
