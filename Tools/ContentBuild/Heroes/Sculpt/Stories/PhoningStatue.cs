/*
 * Poses a figure with a phone at one ear and the other hand waving, and leaves the legs to Stand.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has a phone at the ear and waves to whoever is on it.</summary>
sealed class PhoningStatue(HeroLook look, Costume wear, Place view) : StoryStatue(look, wear, view)
{
    static readonly Stuff _yellow = Stuff.Of("FFC02A", Finish.Leather, .5f);

    protected override Place Hips => View.Turned(-6, 2, 8);
    protected override Place Chest => View.Turned(-26, 6, -8) with { Origin = Hips.At(0, 30, 1) };
    public override float Away => 125;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        clay.IsBefore = true;
        // The offset from the eyes is in the picture's directions, so View does not turn it.
        var phone = Place.Along(Eyes + new Vector3(13, -8, 8), new(.3f, 1, -.1f), new(-.62f, 0, -.78f));
        clay.Phone(phone, _yellow);
        // The hand takes place and directions from the phone, so both move together. Only these
        // two are made with IsBefore on; it is off again for the waving arm.
        body.Arm(1, phone.At(0, -9, -3.6f), new(.8f, -1, .1f), phone.Way(.25f, 1, 0), -phone.Front)
            .Pose(4, (16, 34, 26), (18, 36, 26), (20, 38, 28), (24, 42, 30));
        clay.IsBefore = false;
        body.Arm(-1, body.Shoulder(-1) + new Vector3(-31, -2, 24), new(-.3f, -1, -.2f), new(-.25f, 1, .1f), new(.5f, .1f, -.8f)).Wave(12);
        body.Stand();
    }
}
