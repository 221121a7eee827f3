/*
 * Poses a seated player who leans over and lifts one hand before another's face. The chest hangs
 * on `Hips`, and so do the legs, along the axes of `_view`; both hands are instead set off from
 * `Eyes` in world axes, so turning `_view` does not turn those offsets.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Leans against a friend, plays on with one hand, and holds two fingers up before his nose.</summary>
sealed class TeasingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(0, 13);

    protected override Place Hips { get; } = _view.Turned(-24, 10, -26);
    protected override Place Chest => _view.Turned(10, 20, -16) with { Origin = Hips.At(0, 29, 6) };
    protected override float Hands => 1.02f;
    public override float Away => 90;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Reach(1, Eyes + new Vector3(-2.9f, -41, 24), new(1, .1f, -.2f), new(-.4f, -.7f, .7f), new(.1f, 1, .5f),
            static hand => hand.Relax(16, 7));
        // Two fingers get small bends of 4 to 6, and the other two fold by up to 94.
        body.Reach(-1, Eyes + new Vector3(-21, -20, 22), new(-.3f, -1, .1f), new(-.15f, 1, .1f), new(0, 0, -1),
            static hand => hand.Pose(9, (4, 6, 4), (4, 6, 4), (78, 92, 46), (84, 94, 48)));
        body.Leg(1, Hips.Origin + _view.Way(56, -72, 2), _view.Way(.4f, .3f, 1), _view.Way(.7f, -.1f, 1));
        body.Leg(-1, Hips.Origin + _view.Way(-8, -80, 6), _view.Way(-.3f, 0, 1), _view.Way(-.2f, 0, 1));
    }
}
