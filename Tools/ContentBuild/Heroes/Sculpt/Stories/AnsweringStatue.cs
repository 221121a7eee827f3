/*
 * Seats a hero with a phone, which is placed from the eyes, while the wrist is placed from the
 * phone, so the hand keeps its hold when the head is elsewhere.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Sits high up with a phone at the ear, and the other hand on the heart.</summary>
sealed class AnsweringStatue(HeroLook look, Costume wear, Place view) : SeatedStatue(look, wear, view, 8, -12)
{
    static readonly Stuff _blue = Stuff.Of("2EC4F0", Finish.Leather);

    protected override Vector2 Knees => new(7, 4);
    public override float Away => 150;

    protected override void Sit(Sculpture clay, DressedBody body)
    {
        // This covers the phone and the arm that holds it, and must be cleared before the other
        // arm, which lies on the chest.
        clay.IsBefore = true;
        var phone = Place.Along(Eyes + new Vector3(14, -7, 12), new(.25f, 1, -.1f), new(-.62f, 0, -.78f));
        clay.Phone(phone, _blue);
        // No first or second joint bends beyond 60 degrees, so the thumb stays open beside the
        // fingers.
        body.Arm(1, phone.At(1, -8, -3.6f), new(.5f, -1, .5f), phone.Way(.25f, 1, 0), -phone.Front)
            .Pose(4, (16, 34, 26), (18, 36, 26), (20, 38, 28), (24, 42, 30));
        clay.IsBefore = false;
        body.Arm(-1, Chest.At(-3, 3, 17.5f), View.Way(-1, -.7f, .1f), Chest.Way(1, .3f, 0), Chest.Way(0, .1f, 1)).Relax(14, 4);
    }
}
