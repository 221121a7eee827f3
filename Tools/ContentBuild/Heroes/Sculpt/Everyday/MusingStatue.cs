/*
 * Seats a figure at a table with one hand raised under the face and the other at an alarm clock,
 * among loose wheels. Sit receives the table's place from the base class and measures clock and
 * wheels from it, then the second arm from the clock. Clock and Cog only build shapes in the frame
 * they are given.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Chin in hand, he looks at a clock that he could mend.</summary>
sealed class MusingStatue(HeroLook look, Costume wear) : TableStatue(look, wear, -16)
{
    static readonly Stuff _case = Stuff.Of("FFB02E", Finish.Leather), _face = Stuff.Of("FFFDF2"), _ink = Stuff.Of("3A3458"),
        _brass = Stuff.Of("E8B44A", Finish.Metal), _steel = Stuff.Of("D8DEF2", Finish.Metal), _red = Stuff.Of("E8404A", Finish.Leather);

    protected override void Sit(Sculpture clay, DressedBody body, Place table)
    {
        clay.IsBefore = true;
        body.Arm(-1, Eyes + new Vector3(-10, -25, 6), View.Way(-1, -1, .3f), new(.2f, 1, .05f), new(-.5f, -.1f, .85f)).Pose(4, (50, 62, 28), (56, 66, 30),
            (62, 72, 34));
        clay.IsBefore = false;
        var clock = View.Turned(-8, -14, -6) with { Origin = table.At(21, 15, 34) };
        Clock(clay, clock);
        foreach (var (x, z, size) in new[] { (-34f, 40f, 8f), (-21, 47, 5.5f), (-46, 50, 5), (-8, 41, 3.6f) }) Cog(clay, table.To(x, .4f, z), size);
        body.Arm(1, clock.At(16, -11, -4), View.Way(1, -.5f, -.3f), clock.Way(-.7f, .6f, .3f), clock.Way(.6f, .2f, .75f)).Pose(7, (24, 28, 14), (28, 30, 16),
            (32, 34, 18), (36, 38, 20));
    }

    /// <summary>A wheel of the works.</summary>
    static void Cog(Sculpture clay, Place middle, float radius)
    {
        // Turns the frame so that the plate's Front is the table's Up; the outline then lies flat.
        // Without it the wheel would stand on edge.
        var lying = new Place(middle.Origin, middle.Right, -middle.Front, middle.Up);
        clay.Plate(_ => _brass, _brass, lying, [.. Enumerable.Range(0, 40).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 40);
            // Two points out and two in make a tooth, so the 40 points give ten teeth at whatever
            // radius.
            var far = i % 4 < 2 ? radius : radius * .8f;
            return (cos * far, sin * far);
        })], 1, .3f, 0, false);
        clay.Ball(_ink, middle.To(0, 1, 0), radius * .25f, .4f, radius * .25f);
    }

    /// <summary>Five past three.</summary>
    static void Clock(Sculpture clay, Place place)
    {
        // The last ring steps back from 4 to 3.4 and leaves a raised lip round the face.
        clay.Tube(at => at.X > .9f ? _face : _case, place.Up, [new(place.At(0, 0, -5), 8), new(place.At(0, 0, -4), 12), new(place.At(0, 0, 3), 12.6f),
            new(place.At(0, 0, 4), 11.4f), new(place.At(0, 0, 3.4f), 10.6f)], null, 0, 40, 64);
        clay.Ball(_face, place.To(0, 0, 3.2f), 10.8f, 10.8f, 2.4f);
        for (var hour = 0; hour < 12; hour++)
        {
            // The depth follows the domed face, which is about 4.8 high at radius 8; marks set
            // deeper would sink in. Turning before the shift by 8 carries each mark round the
            // dial.
            var mark = place.To(0, 0, 4.9f).Turned(0, 0, hour * 30);
            clay.Plate(_ => _ink, _ink, mark.To(0, 8, 0), [(-.4f, -1), (.4f, -1), (.4f, 1), (-.4f, 1)], .2f, .1f, 0, false);
        }
        // The short hand stands at 3 * 30 + 5 * .5 = 92.5 degrees, the long one at 5 * 6 = 30.
        // Both lie at 5.7, just above the dome's peak of 5.6.
        foreach (var (turn, length, wide) in new[] { (92.5f, 5.6f, 1.1f), (30, 8, .7f) })
            clay.Plate(_ => _ink, _ink, place.To(0, 0, 5.7f).Turned(0, 0, turn), [(-wide, -1.4f), (wide, -1.4f), (wide * .4f, length), (-wide * .4f, length)],
                .3f, .1f, 0, false);
        foreach (var side in new[] { -1, 1 })
        {
            // Turned comes before To, so bells and feet swing round the clock's middle at a fixed
            // distance; at 146 degrees the feet are 11.3 below it.
            clay.Ball(_steel, place.Turned(0, 0, side * 32).To(0, 14.6f, -1), 5, 3.2f, 5);
            clay.Ball(_red, place.Turned(0, 0, side * 146).To(0, 13.6f, -1), 1.8f, 2.4f, 1.8f);
        }
        clay.Ball(_red, place.To(0, 15, -1), 1.5f, 2.4f, 1.5f);
    }
}
