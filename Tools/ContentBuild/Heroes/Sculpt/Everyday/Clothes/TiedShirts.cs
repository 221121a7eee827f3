/*
 * Builds the shirt from a sheet over the back of the hips, a closed roll round them, and two
 * sleeves that hang from a knot in front. All of them start from the same height on the body, and
 * the tail moves the sheet fully but the sleeves by less.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A checked flannel shirt that is tied round the hips by its sleeves.</summary>
static class TiedShirts
{
    const float High = .25f;

    static readonly Stuff[] _flannel = [Stuff.Of("F0583E"), Stuff.Of("C83440"), Stuff.Of("8A2444")];

    /// <param name="tail">to where it hangs, or is blown</param>
    public static void TiedShirt(this Sculpture clay, StatueBody body, Vector3 tail)
    {
        clay.Sheet(static at => Check(at.Y * 62, at.X * 40), (u, v) =>
        {
            // Grows from nothing at the top, so the cloth leaves the roll smoothly.
            var wave = MathF.Sin(v * 19 + u * 3) * 2.4f * u;
            return body.On(High, .5f + v * .5f, 1.2f + wave) + tail * u;
        }, .5f, _flannel[1], 60, 90);
        // The first and last of the 25 rings share one spot, turns 0 and 1, which closes the roll.
        clay.Tube(static at => Check(at.X * 90, at.Y * 15), body.Hips.Up, [.. Enumerable.Range(0, 25).Select(i =>
            new Ring(body.On(High, i / 24f, 2.4f), 2.4f, 1.9f, 1.9f))], static (t, turn) => .4f * MathF.Sin((t * 5 + turn * 3) * MathF.Tau), 0, 110, 36);
        var knot = body.Spot(High, .25f, 4.4f);
        foreach (var side in new[] { -1, 1 })
        {
            var end = knot.Way(side * 10, -11, 4) + tail * .3f;
            clay.Tube(static at => at.X > .86f ? _flannel[2] : Check(at.X * 18, at.Y * 15), knot.Front,
                [new(knot.Origin, 1.5f), new(knot.Origin + knot.Way(side * 4, -3, 1.5f), 2.3f), new(knot.Origin + end * .6f, 2.9f, 2, 2),
                    new(knot.Origin + end, 2.8f, 1.9f, 1.9f)], static (t, turn) => .35f * MathF.Sin((t * 2 + turn * 3) * MathF.Tau), 0, 50, 40);
        }
        // Covers the place where both sleeves begin, at the origin of the knot.
        clay.Ball(_flannel[0], knot.To(0, 0, .6f), 2.9f, 2.5f, 2.1f);
    }

    static Stuff Check(float x, float y) => _flannel[ClothPrint.Threads(x, y)];
}
