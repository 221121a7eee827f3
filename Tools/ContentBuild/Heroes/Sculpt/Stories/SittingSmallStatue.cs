using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Holds on to the edge of the seat, and has drawn up the shoulders.</summary>
sealed class SittingSmallStatue(HeroLook look, Costume wear, Place view) : SeatedStatue(look, wear, view, 14)
{
    protected override Vector2 Knees => new(7, 4);

    protected override void Sit(Sculpture clay, DressedBody body)
    {
        foreach (var side in new[] { -1, 1 })
            body.Arm(side, Hips.Origin + View.Way(side * 23, -4, 12), View.Way(side, .2f, -.6f), View.Way(side * -.1f, -.7f, .7f),
                View.Way(side * .5f, .8f, .4f)).Relax(30, 2);
    }
}
