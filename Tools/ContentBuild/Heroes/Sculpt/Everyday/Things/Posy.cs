using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Blossoms in white paper, with a bow where one holds them.</summary>
static class Posy
{
    static readonly Stuff _paper = Stuff.Of("FFF6EC", glow: .4f), _inside = Stuff.Of("F4C4D4", glow: .3f),
        _bow = Stuff.Of("FFC23A", Finish.Silk, .35f), _leaf = Stuff.Of("3E9A5A"),
        _heart = Stuff.Of("FFC83A"), _seed = Stuff.Of("C87A1E") with { Kind = _heart.Kind };

    /// <summary>From the depth of a blossom to the ends of its petals.</summary>
    static readonly Stuff[] _red = Stuff.Run("A0102E", "FF7A62", Finish.Cloth), _rose = Stuff.Run("D83A78", "FFC8D4", Finish.Cloth),
        _pale = Stuff.Run("FF8E7A", "FFF6EA", Finish.Cloth);

    /// <summary>A cat fits into it: those at its sides can be painted once more over that, and so can one which it wears.</summary>
    /// <param name="stalks">where a hand is; the blossoms are above it</param>
    public static void Bouquet(this Sculpture clay, Place stalks)
    {
        Paper(clay, stalks, 0, 1, .5f, 1);
        Paper(clay, stalks, 0, .5f, 0, .5f);
        clay.IsBefore = true;
        Paper(clay, stalks, .5f, 1, 0, .5f);
        clay.IsBefore = false;
        for (var i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            clay.Tube(_leaf, stalks.Front, [new(stalks.At(cos, -3, sin), .6f), new(stalks.At(cos * 2.6f, -9 - i % 3, sin * 2.6f), .55f)], null, 0, 12, 12);
        }
        clay.IsBefore = true;
        foreach (var side in new[] { -1, 1 })
        {
            clay.Ball(_bow, stalks.To(side * 3.5f, 12.4f, 8.4f).Turned(0, 0, side * -16), 3, 2.1f, 1.2f);
            clay.Leaf(Place.Along(stalks.At(0, 11.8f, 8.8f), stalks.Way(side * 1.8f, -1, .2f), stalks.Front), _ => _bow, 4, 1.4f, side * 1.4f);
        }
        clay.Ball(_bow, stalks.To(0, 12.4f, 9), 1.4f, 1.5f, 1.2f);
        clay.IsBefore = false;
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 9);
            // in front they would lie over the paper
            if (sin > .1f) continue;
            clay.Leaf(Place.Along(stalks.At(cos * 8, 15, sin * 8), stalks.Way(cos * .9f, 1, sin * .9f), stalks.Way(-cos, 1, -sin)), _ => _leaf, 9, 3, 0);
        }
        // between the blossoms one sees into green shade
        clay.Ball(_leaf.Fold, stalks.To(0, 15, 0), 9, 5, 9);
        Stuff[][] petals = [_rose, _red, _pale];
        for (var i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 7 + (i < 7 ? .4f : i * 1.2f));
            var (far, high) = i < 7 ? (8.2f, 18.4f + i % 2 * 1.6f) : (3.6f, 22 + i % 2 * 1.4f);
            var way = stalks.Way(cos * far * .1f, 1, sin * far * .1f);
            clay.IsBefore = i is 0 or 3;
            // the one at the left hangs lower, clear of a hand at the lips
            var at = stalks.At(cos * far, high, sin * far) + (i == 3 ? new Vector3(-1, -5, -2) : default);
            Blossom(clay, petals[i % 3], Place.Along(at, Vector3.Cross(way, stalks.Right), way), i % 2 == 0 ? 1.12f : .84f);
        }
        clay.IsBefore = true;
        Blossom(clay, _red, stalks.To(5, 30.5f, 5).Turned(0, 0, 20), .66f);
        clay.IsBefore = false;
    }

    /// <summary>A part of it: the front above the bow lies over whoever sits among the blossoms.</summary>
    static void Paper(Sculpture clay, Place stalks, float low, float high, float from, float to) => clay.Sheet(_ => _paper, (u, v) =>
    {
        (u, var turn) = (float.Lerp(low, high, u), float.Lerp(from, to, v) * MathF.Tau);
        var (sin, cos) = MathF.SinCos(turn);
        var wide = 1.9f + 13 * Vectors.Step(.15f, 1.25f, u);
        return stalks.At(cos * wide, -4 + 22 * u + 1.6f * u * MathF.Sin(turn * 7), sin * wide);
    }, .3f, _inside, 30, 60);

    /// <summary>It opens towards the front, with a smaller wreath of petals in the larger one.</summary>
    static void Blossom(Sculpture clay, Stuff[] petal, Place at, float size)
    {
        foreach (var (count, far, wide, near) in new[] { (8, 2.9f, 1.35f, 0f), (6, 1.7f, 1.05f, .7f) })
            for (var i = 0; i < count; i++)
            {
                var leaf = at.To(0, 0, near).Turned(0, 0, (i + near * .7f) * 360 / count).To(0, far * size, 0).Turned(0, -24);
                clay.Ball(mark => Stuff.Of(petal, mark.X * 1.1f - .1f), leaf, wide * size, (far - .5f) * size, .6f);
            }
        clay.Ball(mark => Grit.At(mark.X * 14, mark.Y * 20) > .7f ? _seed : _heart, at.To(0, 0, 1.3f), 1.2f * size, 1.2f * size, .9f);
    }
}
