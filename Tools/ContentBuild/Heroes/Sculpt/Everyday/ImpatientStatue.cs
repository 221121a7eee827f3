/*
 * Poses a figure bent over a striped bar, gripping it on both sides, with one leg straight and the
 * other drawn up behind. The bar is placed from the finished chest and the hands from the bar, so
 * that order has to stay.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Hangs over the barrier of a crossing, with both hands on it, and would rather be on the other side.</summary>
sealed class ImpatientStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(-4, 12);
    static readonly Stuff _yellow = Stuff.Of("FFC531", Finish.Leather), _dark = Stuff.Of("2B2750", Finish.Leather),
        _lamp = Stuff.Of("FF4A58", Finish.Crystal, .8f);

    protected override Place Hips { get; } = _view.Turned(8, 24, 8);
    protected override Place Chest => _view.Turned(16, 36, -8) with { Origin = Hips.At(0, 28, 7) };
    public override float Away => 134;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var bar = Place.World.Turned(0, 0, -8) with { Origin = body.Chest.At(0, -13, 17) };
        // There are 13 pairs of stripes: X .02 gives .26 and is yellow, X .05 gives .65 and is
        // dark. The sine bends their edges. At the very start the sum can drop below zero, where %
        // stays negative, so that is still yellow.
        clay.Tube(at => (at.X * 13 + .12f * MathF.Sin(at.Y * MathF.Tau)) % 1 < .5f ? _yellow : _dark, bar.Up,
            [new(bar.At(-130, 0, 0), 3), new(bar.At(130, 0, 0), 3)], null, 0, 400, 40);
        foreach (var x in new[] { -58, 66 }) clay.Ball(_lamp, bar.To(x, -4.6f, 0), 2.6f, 3, 2.6f);
        foreach (var side in new[] { -1, 1 }) body.Hold(side, bar.At(side * 24, 0, 0), -bar.Right * side, 3, _view.Way(side, .25f, -.5f));
        // The feet are measured along _view, not along Hips, so bending the hips further does not
        // swing them away.
        body.Leg(-1, Hips.Origin + _view.Way(-12, -86, 0), _view.Way(-.2f, 0, 1), _view.Way(-.3f, 0, 1));
        body.Leg(1, Hips.Origin + _view.Way(13, -48, -20), _view.Way(.3f, 0, 1), _view.Way(.3f, -.6f, 1));
    }
}
