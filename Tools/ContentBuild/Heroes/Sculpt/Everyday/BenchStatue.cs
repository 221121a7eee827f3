/*
 * Poses a seated figure with a sleeping cat on her lap and both hands on it. Legs and lap come
 * first, then the cat is placed from the hips, and the arms are placed from the cat.
 */
using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Sits on a bench with a cat asleep on her lap, and looks at the place beside her.</summary>
sealed class BenchStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(14, 16);

    protected override Place Hips { get; } = _view.Turned(0, -4);
    protected override Place Chest => _view.Turned(8, 10, 7) with { Origin = Hips.At(0, 29, 3) };
    protected override bool IsSeated => true;
    public override float Away => 122;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        // Each foot is 40 below the hips and 44 in front, which bends the knees.
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + _view.Way(side * 8, -40, 44), _view.Way(side * .1f, 1, .6f), _view.Way(side * .1f, 0, 1));
        body.Lap();
        var cat = _view with { Origin = Hips.Origin + _view.Way(1, 12, 22) };
        new SleepingCat(clay, Tone.Hex("8E86E4")).Lie(cat);
        // Both hands are given in the cat's own axes, so they stay on it if it is moved or turned.
        body.Arm(1, cat.At(17, 16, 3), _view.Way(1, -.5f, -.4f), cat.Way(-1, -.06f, .25f), cat.Way(.1f, 1, .3f)).Relax(14, 5);
        body.Arm(-1, cat.At(-24, 4, 4), _view.Way(-1, -.3f, -.4f), cat.Way(.8f, -.3f, .5f), cat.Way(-.4f, .5f, .7f)).Relax(16, 5);
    }
}
