/*
 * Squats a figure, holds a lens before its face with one hand and points with the other towards a
 * star on the ground. Both legs must come before Lap, which lays a skirt over the knees that Leg
 * has stored. The lens is reckoned from the eyes and the star from the hips, so each follows its
 * own part of the body when the pose changes.
 */
using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Squats over something that shines on the ground, and looks up through her lens.</summary>
sealed class DiscoveringStatue(HeroLook look, Costume wear) : EverydayStatue(look.WithArms(.8f), wear)
{
    static readonly Place _view = Place.World.Turned(14, 20);
    static readonly Stuff _gold = Stuff.Of("FFB83A", Finish.Metal), _wood = Stuff.Of("8A4A2A", Finish.Leather),
        _star = new(Tone.Hex("FFE27A"), Finish.Crystal, .9f),
        _edge = new(Tone.Hex("FFB83A"), Finish.Crystal, .8f);

    protected override Place Hips { get; } = _view.Turned(0, 10);
    protected override Place Chest => _view.Turned(-12, 26, 4) with { Origin = Hips.At(0, 28, 5) };
    protected override bool IsSeated => true;
    public override float Away => 122;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + _view.Way(side * 7, -26, 18), _view.Way(side * .1f, .7f, 1), _view.Way(side * .3f, 0, 1));
        body.Lap();
        clay.IsBefore = true;
        var ring = Eyes + new Vector3(9.5f, -3.8f, 17);
        var way = new Vector3(.35f, -1, .06f).Unit();
        clay.Hoop(_gold, Place.Along(ring, -way, Vector3.UnitZ), 9.4f, 1);
        // As way has length 1, its factors are distances from the middle of the lens: the hoop has
        // radius 9.4, the handle begins at 9.6, and the hand closes at 18.
        clay.Tube(at => at.X < .16f ? _gold : _wood, Vector3.UnitZ, [new(ring + way * 9.6f, .9f), new(ring + way * 12, 1.1f), new(ring + way * 26, 1.5f),
            new(ring + way * 27, .6f)], null, 0, 30, 20);
        // Hold takes the shaft towards the thumb, so -way turns the thumb to the lens.
        body.Hold(1, ring + way * 18, -way, 1.2f, _view.Way(.7f, -1.2f, .1f));
        clay.IsBefore = false;
        var find = _view with { Origin = Hips.Origin + _view.Way(-15, -34, 46) };
        body.Arm(-1, find.At(-5, 66, 2), _view.Way(-1, -1, -.2f), _view.Way(.8f, -.6f, .75f), _view.Way(-.4f, .9f, .4f)).Point();
        clay.IsLight = true;
        // With the view's up as its third axis, the plate faces upwards and lies flat.
        clay.Plate(_ => _star, _edge, new Place(find.Origin, find.Right, -find.Front, find.Up).Turned(0, 0, 16), Outlines.Star(5, 5.4f, 2.5f), 1, .7f, 1);
        clay.IsLight = false;
    }
}
