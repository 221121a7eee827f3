/*
 * Spreads the knees, rests one hand by a knee and lets a fish hang from the other hand. Each turn
 * of the loop makes the leg first, because the wrist of side -1 is set from the knee that Leg
 * returns. Side 1 reaches out from its shoulder instead, and then has Fish build its catch from a
 * place just beneath that wrist.
 */
namespace Pelso.ContentBuild.Heroes;

/// <summary>Crouches among cats, and has something for them.</summary>
sealed class CrouchingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(-16, -6);
    static readonly Stuff _scales = Stuff.Of("7AA8E0", Finish.Metal), _belly = Stuff.Of("E8F2FF", Finish.Metal), _eye = Stuff.Of("27305E");

    protected override Place Hips { get; } = _view.Turned(0, 8, 0);
    protected override Place Chest => _view.Turned(8, 30, 5) with { Origin = Hips.At(0, 28, 8) };

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var knee = body.Leg(side, Hips.Origin + _view.Way(side * 17, -24, 24 + side * 3), _view.Way(side * .6f, .9f, .6f),
                _view.Way(side * .45f, -.05f, 1));
            var wrist = side < 0 ? knee + _view.Way(9, 2, 17) : body.Shoulder(1) + _view.Way(7, -13, 39);
            var hand = body.Arm(side, wrist, _view.Way(side, -.3f, -.3f), _view.Way(side * -.45f, -.55f, .7f), _view.Way(side * .3f, .7f, .6f));
            if (side < 0) hand.Pose(5, (18, 24, 14), (22, 28, 16), (28, 32, 18), (32, 36, 20));
            else
            {
                hand.Pose(3, (40, 50, 20), (44, 54, 24), (50, 58, 26), (54, 60, 28));
                // The up axis of this place points down, so in Fish a greater y lies lower in
                // space and nearer the head.
                Fish(clay, Place.Along(wrist + _view.Way(-5, -8.5f, 8), _view.Way(.08f, -1, .05f), _view.Way(.5f, 0, 1)));
            }
        }
    }

    /// <summary>Held by its tail, which is the origin.</summary>
    static void Fish(Sculpture clay, Place tail)
    {
        clay.Plate(_ => _scales, _belly, tail, [(-4, -5), (0, -3.4f), (4, -5), (1.4f, 2.4f), (-1.4f, 2.4f)], .5f, .4f);
        // Y runs round the body: above .5 and below .02 is belly, and the eye is a small patch
        // near the head on the scaly half. The body swells from 1.2 at the tail to 4.2 at 13, and
        // closes to .6 at 23.
        clay.Tube(at => at.X is > .82f and < .87f && at.Y is > .2f and < .32f ? _eye : at.Y is > .5f or < .02f ? _belly : _scales, tail.Front,
            [new(tail.At(0, 1, 0), 1.2f, .8f, .8f), new(tail.At(0, 6, 0), 2.8f, 1.5f, 1.5f), new(tail.At(0, 13, 0), 4.2f, 2.2f, 2.2f),
            new(tail.At(0, 19, 0), 3.4f, 1.9f, 1.9f), new(tail.At(0, 23, 0), .6f, .5f, .5f)], null, 0, 60, 40);
    }
}
