/*
 * Builds a skirt from the costume's bottom and its fabrics. Add hangs it round the figure in the
 * wind, and Lie spreads it over the thighs to the two knees it is given. Both colour it through
 * Look with their own number of folds, and finish with the same belt.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A skirt in pleats or wide folds.</summary>
sealed class SkirtCloth(Sculpture clay, StatueBody body, Costume wear, Fabrics fabrics)
{
    public void Add(Vector3 wind)
    {
        var (length, folds, flare) = wear.Bottom switch { BottomKind.LongSkirt => (72f, 9, 22f), BottomKind.Flared => (44, 8, 20), _ => (35, 16, 13) };
        clay.Skirt(body, at => Look(at, folds), .29f, 0, 1, _ => length, flare, wind, folds, 1.2f, fabrics.Seam);
        clay.Belt(body, _ => fabrics.Seam, .3f, .035f, 1.6f);
    }

    /// <summary>It lies on both thighs, and falls over the knees.</summary>
    public void Lie(Vector3 left, Vector3 right)
    {
        var (hips, folds) = (body.Hips, wear.Bottom == BottomKind.Flared ? 9 : 15);
        var (from, knees, apart) = (hips.At(0, 3, 1), (left + right) / 2, Vector3.Distance(left, right) / 2);
        var way = (knees - from).Unit();
        var place = Place.Along(from, way, hips.Up + hips.Front * .3f);
        var length = Vector3.Distance(from, knees) + (wear.Bottom == BottomKind.Flared ? 24 : 20);
        clay.Sheet(at => Look(at with { Y = at.Y * .8f }, folds), (u, v) =>
        {
            // The angle runs from 2.05 to -2.05 radians, about 235 degrees, so the sheet covers
            // top and sides and stays open below.
            var (sin, cos) = MathF.SinCos((.5f - v) * 4.1f);
            var wave = (MathF.Abs(MathF.Sin(v * folds * MathF.PI)) - .5f) * (.4f + 1.9f * u);
            var (wide, high) = (15.5f + (apart + 12 - 15.5f) * u + wave, 13 - 1.4f * u + wave);
            // What reaches more than 6 past the knees bends down. At the hem of a Flared skirt
            // that is 24 - 6 = 18, so it comes back 11.2 along the thighs and drops 16.2.
            var over = MathF.Max(0, length * u - Vector3.Distance(from, knees) - 6);
            return place.At(-sin * wide, length * u - over * .62f, cos * high) - hips.Up * (over * .9f);
        }, .5f, fabrics.Seam, 50, 120);
        clay.Belt(body, _ => fabrics.Seam, .3f, .035f, 1.6f);
    }

    /// <summary>Darker in the depth of each fold.</summary>
    Stuff Look(Vector3 at, int folds)
    {
        if (at.X is > .9f and < .93f) return fabrics.TopTrim;
        var fold = at.Y * folds + .16f * at.X;
        // The dark strip widens from .02 of a fold on either side at the waist to .12 at the hem.
        return MathF.Abs(fold - MathF.Round(fold)) < .02f + .1f * at.X ? fabrics.Bottom.Fold : fabrics.Bottom;
    }
}
