/*
 * Poses a standing figure with an umbrella in one hand and the other hand behind the ear. Pose
 * works out one grip and one shaft, and gives both to the hand and to the umbrella, so that the
 * stick runs through the fist; change them there and not in either call.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>An umbrella on her shoulder, a hand behind her ear: rain sounds different on everything.</summary>
sealed class HearkeningStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(10, 12);
    static readonly Stuff _blue = Stuff.Of("3E78E8", Finish.Silk), _inside = Stuff.Of("5A90F0");

    protected override Place Hips { get; } = _view.Turned(-10, 14, -4);
    protected override Place Chest => _view.Turned(2, 26, 8) with { Origin = Hips.At(0, 29, 6) };
    protected override Vector3 Wind => new(-10, 2, -4);
    public override float Away => 128;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var grip = body.Shoulder(1) + new Vector3(5, -15, 19);
        var shaft = new Vector3(.12f, .84f, -.52f).Unit();
        body.Hold(1, grip, shaft, 1.2f, new(1, -.9f, 0));
        clay.Umbrella(Place.Along(grip, shaft, new(0, .4f, 1)), _blue, _inside);
        // Marks only the arm by the ear, and is cleared before the legs are shaped.
        clay.IsBefore = true;
        body.Arm(-1, Eyes + new Vector3(-22, -17, 0), new(-1, -.9f, .2f), new(.2f, 1, .05f), new(-.6f, .1f, -.8f)).Pose(2, (14, 20, 12), (14, 20, 12),
            (16, 22, 14), (20, 26, 16));
        clay.IsBefore = false;
        // One foot stands 8 ahead of the other, from -4 to 4.
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + _view.Way(side * 6, -87, side * 4), _view.Way(0, 0, 1), _view.Way(side * .2f, 0, 1));
    }
}
