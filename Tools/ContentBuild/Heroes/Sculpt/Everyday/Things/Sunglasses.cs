/*
 * Builds sunglasses round the bridge of the nose: for each side a lens plate in a metal rim,
 * turned a little outwards, and a hinge beside it, then one bridge that joins both.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

static class Sunglasses
{
    static readonly Stuff _frame = Stuff.Of("FFC83A", Finish.Metal), _dark = Stuff.Of("4A2A78", Finish.Crystal), _gleam = Stuff.Of("B48AE8", Finish.Crystal);

    /// <param name="nose">the middle between both lenses, with the face in front</param>
    public static void Glasses(this Sculpture clay, Place nose)
    {
        foreach (var side in new[] { -1, 1 })
        {
            (float, float)[] lens = [.. Enumerable.Range(0, 40).Select(i =>
            {
                // For the right lens x runs from -4.2 at the nose to 5 outside, and y from -3.7 to
                // 2.9; side mirrors only the width.
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 40);
                // fuller below and outside
                return (cos * (4.6f + .4f * side * cos), sin * (3.3f - .4f * sin));
            })];
            var at = nose.To(side * 5.6f, 0, 0).Turned(side * 8);
            // Adding 20 before the % keeps the sum positive across the lens, so a single slanting
            // gleam appears.
            clay.Plate(mark => (mark.X + mark.Y * .6f + 20) % 20 is > 1.2f and < 3.4f ? _gleam : _dark, _frame, at, lens, .5f, .55f, .3f, false);
            clay.Ball(_frame, nose.To(side * 10.3f, 1.2f, -.4f), .8f, .8f, .8f);
        }
        clay.Tube(_frame, nose.Up, [new(nose.At(-1.4f, .8f, .3f), .45f), new(nose.At(0, 1.6f, .8f), .45f), new(nose.At(1.4f, .8f, .3f), .45f)], null, 0, 16, 12);
    }
}
