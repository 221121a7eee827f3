/*
 * Poses a running figure with one hand on a striped barrier. The barrier's place is set from the
 * hips, and the hand's target from the barrier, so the three stay together. The barrier itself is
 * built as ground, not as part of the figure.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Runs on the spot beside a barrier, a hand on it, ready to go.</summary>
sealed class StampingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Stuff _yellow = Stuff.Of("FFC22A", Finish.Leather), _black = Stuff.Of("2E2A48", Finish.Leather), _red = Stuff.Of("F0384A", Finish.Leather);

    protected override Place Hips { get; } = Place.World.Turned(58, 6, 5);
    protected override Place Chest => Place.World.Turned(44, 16, 4) with { Origin = Hips.At(0, 29.5f, 3) };

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var barrier = Place.World.Turned(-6, 0, -3) with { Origin = Hips.Origin + new Vector3(30, 9, -24) };
        clay.As(FigurePart.Ground, () => Barrier(clay, barrier));
        body.Arm(1, barrier.At(8, 7, 1), new(.2f, .3f, -1), barrier.Way(.9f, -.1f, .35f), barrier.Way(-.1f, 1, .1f)).Pose(6, (18, 34, 20), (20, 36, 20),
            (24, 38, 22));
        body.Arm(-1, body.Shoulder(-1) + new Vector3(9, -15, 26), new(-.9f, -.7f, .3f), new(.5f, 1, .1f), new(-.4f, .2f, .9f)).Fist();
        // This leg ends 48 higher than the other, 36 against 84 below the hips, which makes the
        // running step.
        body.Leg(-1, Hips.Origin + new Vector3(28, -36, 24), new(.8f, 1, .4f), new(1, -.35f, .5f));
        body.Leg(1, Hips.Origin + new Vector3(-8, -84, -10), new(1, 0, .3f), new(.9f, -.4f, .4f));
    }

    /// <summary>Its stripes slant, and lamps hang from it.</summary>
    static void Barrier(Sculpture clay, Place at)
    {
        // Thirteen pairs of stripes share a length of 380, about 29 to a pair. The slant uses the
        // distance from Y = .5, which is the same at 0 and 1, so the stripes meet without a jump
        // where the tube closes.
        clay.Tube(mark => (mark.X * 13 + MathF.Abs(mark.Y - .5f) * .8f) % 1 < .5f ? _yellow : _black, at.Front,
            [new(at.At(-190, 0, 0), 4.4f), new(at.At(0, 0, 0), 4.4f), new(at.At(190, 0, 0), 4.4f)], null, 0, 160, 32);
        foreach (var x in new[] { -64, 44 }) clay.Ball(_red, at.To(x, -8, 1), 4.6f, 5, 4.2f);
    }
}
