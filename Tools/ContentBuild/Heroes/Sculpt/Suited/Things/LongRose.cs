/*
 * Builds a rose round the place where a hand holds it. Lay sets the stem, its leaves and its
 * thorns along the upright axis of that place, then derives a second, turned place at the upper
 * end of the stem, from which the sepals and the rings of petals are measured. Moving the hold
 * therefore carries the whole rose along, while the extra turn changes the flower alone.
 */
namespace Pelso.ContentBuild.Heroes;

/// <summary>A rose on a long stem, as they are thrown on a stage.</summary>
static class LongRose
{
    static readonly Stuff _stem = Stuff.Of("2A7A4A", Finish.Leather), _leaf = Stuff.Of("2E9456"), _vein = Stuff.Of("8ACC7A"),
        _thorn = Stuff.Of("A8543A", Finish.Leather);

    /// <summary>
    /// The petals ask for tone 23 by its number, so the run must hold at least 24.
    /// </summary>
    static readonly Stuff[] _petal = [.. Stuff.Run("C8103A", "FF7A8A", Finish.Cloth, kind: "rose").Select(static stuff => stuff with { Glow = .35f })];

    /// <param name="hold">where a hand closes round its stem, with the flower above</param>
    public static void Lay(Sculpture clay, Place hold)
    {
        clay.Tube(_stem, hold.Front, [new(hold.At(1, -17, 0), .6f), new(hold.At(0, -6, 0), .7f), new(hold.At(0, 5, 0), .7f), new(hold.At(0, 10, 0), .9f)],
            null, 0, 40, 16);
        foreach (var (side, at, far) in new[] { (-1, -8f, 8f), (1, -11, 7) })
            clay.Leaf(Place.Along(hold.At(0, at, 0), hold.Way(side, -.5f, .4f), hold.Front), static at => MathF.Abs(at.Y - .5f) < .05f ? _vein : _leaf, far, 3,
                1.5f);
        foreach (var (side, at) in new[] { (1, -13f), (-1, -4.6f), (1, 6.4f) })
            clay.Tube(_thorn, hold.Front, [new(hold.At(side * .3f, at, 0), .5f), new(hold.At(side * 1.2f, at - .2f, 0), .3f),
                new(hold.At(side * 2, at - .7f, 0), .04f)], null, 0, 12, 10);
        // the outer petals are open, and the inner ones still closed round each other
        var flower = hold.To(0, 10, 0).Turned(0, 25);
        clay.Ball(_stem, flower.To(0, -.2f, 0), 1.8f, 1.7f, 1.8f);
        for (var i = 0; i < 5; i++)
        {
            // The half step puts the sepals at 36, 108 degrees and so on, between the outer
            // petals, whose middles are at 0, 72 and so on.
            var (sin, cos) = MathF.SinCos((i + .5f) / 5 * MathF.Tau);
            clay.Leaf(Place.Along(flower.At(cos * 1.2f, -.6f, sin * 1.2f), flower.Way(cos, .35f, sin), flower.Way(cos * .35f, -1, sin * .35f)),
                static at => at.Y < .08f ? _vein : _leaf, 5.6f, 1.3f, -.8f);
        }
        foreach (var (count, wide, high, opens, turned) in new[] { (5, 4.8f, 5.5f, 2, 0f), (4, 3.8f, 6.3f, .9f, .6f), (3, 2.6f, 6.8f, .2f, .2f),
            (2, 1.5f, 7, -.3f, 1) })
            for (var i = 0; i < count; i++)
            {
                // The shift counts in steps from petal to petal, not in whole turns: .6 among four
                // petals is .15 of the circle, or 54 degrees.
                var middle = (i + turned) / count;
                clay.Sheet(at => at.Z < .4f ? _petal[23] : Stuff.Of(_petal, at.X * at.X * .7f), (u, v) =>
                {
                    // A petal takes 1.35 times its share of the circle, so that neighbours
                    // overlap: of five, each is 97 degrees wide and they stand 72 apart.
                    var (sin, cos) = MathF.SinCos((middle + (v - .5f) * 1.35f / count) * MathF.Tau);
                    // It is 1 along the middle and 0 at both sides, which draws the corners in and
                    // down and so rounds the petal.
                    var round = MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow(MathF.Abs(v * 2 - 1), 3)));
                    // At its tip an outer petal reaches 4.8 + 2 = 6.8 and droops from 5.5 to 4.5;
                    // the negative value of the innermost ring closes it to 1.2 instead.
                    var reach = (wide * MathF.Sin(MathF.Min(1, u * 1.25f) * MathF.PI / 2) + opens * u * u * u) * (.8f + .2f * round);
                    return flower.At(cos * reach, high * u * (.7f + .3f * round) - opens * .5f * MathF.Pow(u, 5), sin * reach);
                }, .25f, null, 16, 20);
            }
    }
}
