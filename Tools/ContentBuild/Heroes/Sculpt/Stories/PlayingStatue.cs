/*
 * Bends a seated figure far forwards over a stick, on a stool. SeatedStatue places the legs, calls
 * Sit for the rest, and settles the lap afterwards.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Sits bent over the stick and the buttons of a game.</summary>
sealed class PlayingStatue(HeroLook look, Costume wear, Place view) : SeatedStatue(look, wear, view, 24)
{
    static readonly Stuff _ball = Stuff.Of("F0384E", Finish.Leather, .2f), _rod = Stuff.Of("D8D4F4", Finish.Metal);

    protected override void Sit(Sculpture clay, DressedBody body)
    {
        // Only the stool counts as ground; the stick is made outside of this call.
        clay.As(FigurePart.Ground, () => clay.Stool(View with { Origin = Hips.Origin + View.Way(0, -11, 2) }));
        var stick = Hips.Origin + View.Way(-11, 25, 50);
        clay.Tube(_rod, View.Front, [new(stick - View.Up * 9, .8f), new(stick, .8f)], null, 0, 8, 16);
        clay.Ball(_ball, View with { Origin = stick }, 2.8f, 2.8f, 2.8f);
        // The hand is measured from the ball, 9 behind and 4 above it, so it follows when the
        // stick is moved.
        body.Arm(-1, stick + View.Way(-1, 4, -9), View.Way(-1, -.4f, 0), View.Way(.1f, -.3f, 1), View.Way(0, 1, .3f)).Relax(34, 3);
        body.Arm(1, Hips.Origin + View.Way(14, 24, 44), View.Way(1, -.2f, 0), View.Way(-.2f, -.2f, 1), View.Way(0, 1, .2f)).Relax(18, 8);
    }
}
