/*
 * Poses a figure with a microphone at the mouth and a hand at the cap. The microphone is laid out
 * from the mouth along one direction, and the hand that holds it uses the same line.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Speaks into a microphone, with the other hand at the cap.</summary>
sealed class SalutingStatue(HeroLook look, Costume wear, Place view) : StoryStatue(look, wear, view)
{
    static readonly Stuff _dark = Stuff.Of("3A3468", Finish.Leather), _net = Stuff.Of("D8D4F4", Finish.Metal), _ring = Stuff.Of("FFC02A", Finish.Metal);

    protected override Place Hips => View.Turned(10, -2, -5);
    protected override Place Chest => View.Turned(18, 2, 6) with { Origin = Hips.At(0, 30, 0) };
    public override float Away => 130;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        clay.IsBefore = true;
        var mouth = Eyes + new Vector3(9, -13, 12);
        // It has to be of length 1, so that the distances below are true lengths along the
        // microphone.
        var way = new Vector3(.3f, -1, .25f).Unit();
        clay.Tube(at => at.X < .3f ? _net : at.X < .38f ? _ring : _dark, Vector3.UnitZ,
            [new(mouth, .8f), new(mouth + way * 1.4f, 2.7f), new(mouth + way * 5, 2.9f),
            new(mouth + way * 6.4f, 2), new(mouth + way * 12, 1.6f), new(mouth + way * 20, 1.4f)], null, 0, 60, 40);
        // The grip is 13 along the handle, and 1.6 is about the tube's radius there.
        body.Hold(1, mouth + way * 13, -way, 1.6f, View.Way(1, -1, 0));
        body.Arm(-1, Eyes + new Vector3(-23.5f, 0, 8), View.Way(-1, -.2f, 0), new(.8f, .6f, 0), new(-.3f, .4f, 1)).Pose(3.4f, (3, 4, 3));
        // Both arms come before the body here, so this is switched off only for the legs.
        clay.IsBefore = false;
        body.Stand();
    }
}
