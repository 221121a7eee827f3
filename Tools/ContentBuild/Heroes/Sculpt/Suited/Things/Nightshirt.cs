/*
 * Models a sleeve, woollen trimmings, stars and a hammer in the clay it is given, each method
 * adding its pieces at the points or places handed to it. Silk picks the cloth for a position and
 * colours Sleeve, which ends by calling Wool for the cuff, and Hammer closes both ends of its head
 * with Star. The methods share only the clay and the fixed materials, and keep no state between
 * calls.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What Nemu fights in: silk sewn over with stars, wool along its borders, and her bolster.</summary>
sealed class Nightshirt(Sculpture clay)
{
    public static readonly Stuff Skin = Stuff.Of("FFECE8", Finish.Skin, .25f), Gold = Stuff.Of("FFD05A", Finish.Leather);

    static readonly Stuff[] _silk = Stuff.Run("E4D2FF", "A884EA", Finish.Cloth, kind: "silk"), _down = Stuff.Run("FFFCFF", "D4C0FA", Finish.Cloth);
    static readonly Stuff _wool = Stuff.Of("FFF8FF"), _star = Stuff.Of("FFC83A", Finish.Crystal, .3f),
        _stitch = Stuff.Of("FFF2B8") with { Kind = "silk" };

    static readonly Stuff _shaft = Stuff.Of("4A3888", Finish.Leather), _stripe = Stuff.Of("9A74E4");

    /// <summary>
    /// Radii along the axis, the same on both sides of the middle. The leap from .1 to 7.6 within
    /// .3 makes the ends almost flat and all but closed, so that a star can lie on them.
    /// </summary>
    static readonly (float Along, float Round)[] _bolster = [(-23.2f, .1f), (-22.9f, 7.6f), (-21.6f, 14), (-14.4f, 14.7f),
        (-7.1f, 14.7f), (0, 14.7f), (7.1f, 14.7f), (14.4f, 14.7f), (21.6f, 14), (22.9f, 7.6f), (23.2f, .1f)];

    public static Stuff Lining => _silk[^1];

    public static Stuff Silk(float along, float around, int rows, int columns)
    {
        // Both are distances from the middle of a cell, 0 to .5. Odd rows shift by half a column,
        // so the stars stand in gaps; a whole number of columns lets the pattern meet itself at
        // the seam.
        var (x, y) = (MathF.Abs(along * rows % 1 - .5f), MathF.Abs((around * columns + (int)(along * rows) % 2 * .5f) % 1 - .5f));
        // The small product hollows the sides into four points and the sum cuts their length. At
        // (.55, 0) with 8 rows and 5 columns, x is .1 and y is .5: plain silk, which the ball in
        // the elbow relies on.
        return x * y < .003f && x + y < .24f ? _stitch : Stuff.Of(_silk, along);
    }

    /// <summary>It runs round the bent elbow, has its seam in the crook, and is widest at the hand.</summary>
    public void Sleeve(Vector3 shoulder, Vector3 elbow, Vector3 wrist)
    {
        var (upper, fore) = (elbow - shoulder, wrist - elbow);
        // The arm has to be bent, since the cross product of a straight one is zero and gives no
        // direction. The second vector points out of the bend, and moves the cloth's middle away
        // from the crook.
        var (across, outer) = (Vector3.Cross(upper, fore).Unit(), (upper.Unit() - fore.Unit()) * 1.9f);
        var group = clay.NewGroup();
        Ring[] way = [new(shoulder - upper * .12f, 6), new(shoulder + upper * .12f, 7.6f), new(shoulder + upper * .5f, 8.6f),
            new(elbow - upper * .14f + outer, 7.4f), new(elbow + fore * .16f + outer, 7.4f), new(elbow + fore * .5f, 9), new(elbow + fore * .92f, 10)];
        // The creases begin at .02 and .98 round the sleeve, beside the seam, so seam and creases
        // have to move together. Six whole waves close at the seam too, and grow from nothing at
        // the shoulder to .8 at the hand.
        clay.Sheet(_bent.Drawn(at => Silk(at.X, at.Y, 8, 5)), (u, v) => Sculpture.On(Sculpture.Between(way, u), Sculpture.Section(way, u, across), .5f - v,
            _bent.High(u, v) + .8f * u * MathF.Sin(v * MathF.Tau * 6)), .5f, Lining, 90, 90, group);
        // so much bent, it would break
        clay.Ball(Silk(.55f, 0, 8, 5), Place.World with { Origin = elbow - outer * .9f }, 7.6f, 7.6f, 7.6f, group);
        Wool(Place.Along(elbow + fore * .9f, fore, across), 9.6f, 9.6f, 3.6f, 15);
    }

    /// <summary>Cloth gathers in the crook of the elbow, from where its folds run out.</summary>
    static readonly Creases _bent = new(1.7f, new(new(.56f, .98f), new(.36f, .8f), .05f, 1), new(new(.57f, .02f), new(.38f, .2f), .05f, 1),
        new(new(.6f, .98f), new(.82f, .8f), .05f, 1), new(new(.6f, .02f), new(.8f, .2f), .05f, 1));

    public void Wool(Place ring, float wide, float deep, float tuft, int count)
    {
        var group = clay.NewGroup();
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / count);
            // Sines of the number vary size and height, so the wool looks uneven but comes out
            // alike each time. A tuft of 3.6 ranges from about 3 to 4.2.
            var size = tuft * (1 + .16f * MathF.Sin(i * 2.4f));
            clay.Ball(_wool, ring.To(cos * wide, .5f * MathF.Sin(i * 1.7f), sin * deep), size, size, size, group);
        }
    }

    public void Tuft(Place place, float size) => clay.Ball(_wool, place, size, size, size);

    /// <summary>A bolster as thick as a barrel across a shaft, with a star on both ends.</summary>
    public void Hammer(Place hold)
    {
        // It ends at 30, inside the bolster, whose middle is at 38 and whose radius is 14.7.
        clay.Tube(_shaft, hold.Front, [new(hold.At(0, -17, 0), 1.8f), new(hold.At(0, 30, 0), 1.8f)], null, 0, 40, 28);
        foreach (var at in new[] { -18f, 9, 15 })
            clay.Tube(Gold, hold.Front, [new(hold.At(0, at, 0), 2.3f), new(hold.At(0, at + 2, 0), 2.3f)], null, 0, 8, 28);
        var head = hold.To(0, 38, 0).Turned(34);
        // Between the gold bands lie seven equal stripes, coloured ones at both ends: at .5 the
        // number is 3, which is odd and so white.
        clay.Tube(at => at.X is < .17f or > .83f ? _down[0] : at.X is < .2f or > .8f ? Gold : (int)((at.X - .2f) / .6f * 7) % 2 == 0 ? _stripe : _down[0],
            head.Up, [.. _bolster.Select(ring => new Ring(head.At(0, 0, ring.Along), ring.Round))], null, 0, 200, 72);
        // Half a turn reaches the other end with the same offset, .2 beyond the cloth.
        foreach (var turn in new[] { 0, 180 }) Star(head.Turned(turn).To(0, 0, 23.4f), 8);
    }

    public void Star(Place place, float size) => clay.Plate(_ => _star, Gold, place, Outlines.Star(5, size, size * .53f), 1.4f, 1, 1, false);
}
