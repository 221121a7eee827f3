/*
 * Bows a figure slightly while one arm shows the way and the other lies on the chest, mirrored by
 * the figure's Id.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Steps aside with a small bow, and shows that the way is free.</summary>
sealed class MakingWayStatue(HeroLook look, Costume wear, Place view) : StoryStatue(look, wear, view)
{
    /// <summary>
    /// An even Id gives -1, the left hand, and an odd one 1, the right; Ids are expected from zero
    /// up.
    /// </summary>
    readonly int _hand = look.Id % 2 * 2 - 1;

    protected override Place Hips => View.Turned(0, 8);
    protected override Place Chest => View.Turned(0, 18, _hand * 5) with { Origin = Hips.At(0, 29, 4) };
    public override float Away => 330;
    public override Place? StandsOn => View with { Origin = Hips.Origin + View.Way(0, -97, 0) };

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        foreach (var side in new[] { -1, 1 }) body.Leg(side, Hips.Origin + View.Way(side * 8, -86, 0), View.Front, View.Way(side * .2f, 0, 1));
        body.Arm(_hand, body.Shoulder(_hand) + View.Way(_hand * 30, -24, 18), View.Way(_hand * .5f, -1, -.3f), View.Way(_hand, -.1f, .4f),
            View.Way(0, -1, -.1f)).Relax(8, 6);
        // The hand is placed in the chest's own directions, so it stays on the chest when the bow
        // or its tilt changes.
        body.Arm(-_hand, Chest.At(_hand * -3, -8, 15), View.Way(-_hand, -.5f, 0), Chest.Way(_hand, .1f, 0), Chest.Way(0, .1f, 1)).Relax(12, 4);
    }
}
