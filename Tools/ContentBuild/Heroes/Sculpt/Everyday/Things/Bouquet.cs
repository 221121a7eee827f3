/*
 * Models a bunch of flowers upwards from the place where it is held. `Flowers` lays paper, bow and
 * a dome of leaves, then sets two rings of flowers and a last one on top. `Leant` gives each its
 * tilted axes round the centre of the dome, and `Flower` bends the petals over a sphere about that
 * same centre.
 */
namespace Pelso.ContentBuild.Heroes;

/// <summary>Flowers in paper, tied with a bow.</summary>
static class Bouquet
{
    static readonly Stuff _paper = Stuff.Of("FFF6E8"), _inside = Stuff.Of("E8D4E8"), _bow = Stuff.Of("E8386E", Finish.Silk), _leaf = Stuff.Of("4EAE62"),
        _heart = Stuff.Of("FFC83A");

    static readonly Stuff[] _petals = [Stuff.Of("FF5A52"), Stuff.Of("FFA8BE"), Stuff.Of("FFF0C0")];

    /// <param name="grip">where a hand closes round it; the flowers are above</param>
    public static void Flowers(this Sculpture clay, Place grip)
    {
        // Nine folds run round the paper. Their depth grows with the square of the way up, from 0
        // at the foot to .9 at the rim, so the grip stays smooth.
        clay.Tube(at => at.X > .97f ? _inside : _paper, grip.Front, [new(grip.At(0, -12, 0), 4.6f), new(grip.At(0, -6, 0), 2.9f), new(grip.At(0, 3, 0), 2.2f),
            new(grip.At(0, 6, 0), 3.4f), new(grip.At(0, 11, 0), 9.8f), new(grip.At(0, 17, 0), 14), new(grip.At(0, 17.4f, 0), 12)],
            (t, turn) => t * t * .9f * MathF.Sin(turn * 9 * MathF.Tau), 0, 60, 120);
        foreach (var side in new[] { -1, 1 })
        {
            var knot = grip.To(0, 7.4f, 4.4f);
            clay.Ball(_bow, knot.To(side * 3.9f, .9f, 0).Turned(side * 16, 0, side * -18), 3.7f, 2.4f, 1.3f);
            clay.Tube(_bow, grip.Front, [new(knot.At(0, 0, .2f), .8f, .4f, .4f), new(knot.At(side * 3, -2.4f, .6f), 1.3f, .3f, .3f),
                new(knot.At(side * 6, -5, 0), 1.6f, .3f, .3f)], null, 0, 16, 16);
        }
        clay.Ball(_bow, grip.To(0, 7.4f, 5.2f), 1.5f, 1.7f, 1.2f);
        var dome = grip.To(0, 16, 0);
        // Its radius of 10.6 must stay below the 10.9 of the lowest flowers, or leaves would
        // swallow them.
        clay.Ball(_leaf.Fold, dome, 10.6f, 10.6f, 10.6f);
        for (var i = 0; i < 8; i++) clay.Ball(_leaf, Leant(dome, i * 45 + 20, 74).To(0, 14, 0), 1.8f, 3.4f, .5f);
        // those further up lie over the others
        for (var i = 0; i < 8; i++) Flower(clay, Leant(dome, i * 45 + 90, 62), 10.9f + i % 2 * .5f, (i + 1) % 3);
        for (var i = 0; i < 5; i++) Flower(clay, Leant(dome, i * 72 + 90, 33), 11.9f + i % 3 * .5f, i % 2 * 2);
        Flower(clay, dome, 13.4f, 1);
    }

    /// <summary>Leans away from the middle.</summary>
    /// <param name="around">to which side, in degrees; 90 is the front</param>
    static Place Leant(Place dome, float around, float lean)
    {
        var (sin, cos) = MathF.SinCos(around * MathF.PI / 180);
        var (far, up) = MathF.SinCos(lean * MathF.PI / 180);
        // The two directions are at right angles for any lean. With `around` 90 and `lean` 90 the
        // first is the dome's front; with `lean` 0 it is straight up.
        return Place.Along(dome.Origin, dome.Way(cos * far, up, sin * far), dome.Way(cos * up, -far, sin * up));
    }

    /// <summary>Five petals round a heart, bent over the whole bunch.</summary>
    /// <param name="round">from the middle of the bunch</param>
    static void Flower(Sculpture clay, Place middle, float round, int kind)
    {
        var petal = _petals[kind];
        clay.Sheet(at => MathF.Abs(at.Y * 5 % 1 - .5f) > .47f && at.X > .3f ? petal.Fold : petal, (u, v) =>
        {
            var (sin, cos) = MathF.SinCos(v * MathF.Tau);
            var lobe = MathF.Sqrt(MathF.Abs(MathF.Sin(v * 5 * MathF.PI)));
            // Dividing by `round` turns a length along the sphere into an angle, so flowers keep
            // their size on any radius. A petal's tip lies 6.2 from the heart, and the notch
            // between two, where `lobe` is 0, lies 6.2 * .72 = 4.46.
            var (far, up) = MathF.SinCos(6.2f * u * (.72f + .28f * lobe) / round);
            return middle.At(cos * far * round, up * round + .3f * lobe * u, -sin * far * round);
        }, .2f, null, 14, 70);
        clay.Ball(_heart, middle.To(0, round + .3f, 0), 1.6f, .9f, 1.6f);
    }
}
