/*
 * Poses a standing figure with a pointing finger by the face and a round sign in the other hand.
 * In Pose the grip and the direction of the stick come first, and hand, stick and disc are all
 * laid out from these two, so they stay in one line.
 */
using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Points at her fringe, and raises a judge's sign with full marks for it.</summary>
sealed class GradingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Stuff _board = Stuff.Of("FFFFFF", Finish.Leather, .5f) with { Kind = "board" }, _rim = Stuff.Of("FF5C93", Finish.Leather, .3f),
        _ink = Stuff.Of("E8386E", Finish.Leather, .4f) with { Kind = "board" }, _wood = Stuff.Of("E8B070", Finish.Wood);
    static readonly Inscription _marks = Inscription.Across(15, 9, 8.4f, "100");

    protected override Place Hips { get; } = Place.World.Turned(4, 4, -5);
    protected override Place Chest => Place.World.Turned(-4, 8, 5) with { Origin = Hips.At(0, 29, 2) };
    public override float Away => 116;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        clay.IsLight = true;
        clay.IsBefore = true;
        body.Arm(1, Eyes + new Vector3(20, 1, 17), new(.8f, -1, 0), new(-1, .4f, 0), new(.3f, .5f, .8f)).Point();
        var (grip, up) = (Eyes + new Vector3(-22, -19, 22), new Vector3(-.12f, 1, .05f).Unit());
        body.Hold(-1, grip, up, 1.1f, new(-1, -1, 0));
        // As up has length 1, the middle of the disc is exactly 17 above the grip.
        var sign = Place.Along(grip + up * 17, up, new(.15f, 0, 1));
        // Runs from 6 below the grip (17 - 23) to 8 above it (17 - 9), and so ends .4 inside the
        // disc, whose radius is 9.4.
        clay.Tube(_wood, sign.Front, [new(sign.At(0, -23, 0), 1.1f), new(sign.At(0, -9, 0), 1.1f)], null, 0, 20, 16);
        // The face ends at 8.4 and the disc at 9.4, which leaves a rim 1 wide.
        clay.Plate(mark => new Vector2(mark.X, mark.Y).Length() > 8.4f ? _rim : _marks.Shows(mark.X, mark.Y) ? _ink : _board, _rim, sign,
            [.. Enumerable.Range(0, 48).Select(static i => (9.4f * MathF.Cos(i * MathF.Tau / 48), 9.4f * MathF.Sin(i * MathF.Tau / 48)))], .6f, .4f);
        clay.IsBefore = false;
        clay.IsLight = false;
        body.Stand();
    }
}
