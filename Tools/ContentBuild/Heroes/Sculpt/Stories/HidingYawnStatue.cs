/*
 * Poses a standing hero with one hand before the mouth and the other hanging; the hero's Id
 * decides which, and its sign mirrors turns and arms.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Lifts a hand to the mouth, a little late.</summary>
sealed class HidingYawnStatue(HeroLook look, Costume wear, Place view) : StoryStatue(look, wear, view)
{
    /// <summary>
    /// An even Id gives -1, an odd one 1; this holds for Ids from 0 up.
    /// </summary>
    readonly int _hand = look.Id % 2 * 2 - 1;

    protected override Place Hips => View.Turned(_hand * -8, 2, _hand * 5);
    protected override Place Chest => View.Turned(_hand * -4, 4, _hand * -4) with { Origin = Hips.At(0, 30, 1) };
    public override float Away => 170;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        clay.IsBefore = true;
        // Measured from the eyes and not from the shoulder, since the hand has to meet the face.
        body.Arm(_hand, Eyes + new Vector3(_hand * 13.5f, -19.5f, 12), View.Way(_hand, -1, 0), new(_hand * -1, .55f, .1f), new(_hand * .1f, .2f, 1))
            .Relax(10, 3);
        clay.IsBefore = false;
        body.Arm(-_hand, body.Shoulder(-_hand) + View.Way(_hand * -12, -50, 4), View.Way(-_hand, 0, -1), View.Way(0, -1, .2f), View.Way(-_hand, 0, .4f))
            .Relax(18, 3);
        body.Stand();
    }
}
