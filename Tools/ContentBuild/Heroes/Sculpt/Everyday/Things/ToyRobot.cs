/*
 * Models a toy robot upwards from the middle between its feet. Robot places legs, arms and trunk
 * from foot, then makes a second frame for the head, from which the face and antenna are measured.
 * Body and Skull paint the two large tubes by position along and around them, and both ask IsRivet
 * first or early, so that rivets lie over the plain shell. Pipe makes the legs, arms and antenna
 * out of the points it is given.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>As tall as a hand is long and half as long again, with a lamp for a heart.</summary>
static class ToyRobot
{
    static readonly Stuff _shell = Stuff.Of("5CD0C0", Finish.Leather) with { Kind = Tin }, _seam = Stuff.Of("2A7E88", Finish.Leather) with { Kind = Tin },
        _window = Stuff.Of("F4FFFC", Finish.Leather, .7f) with { Kind = Tin }, _belt = Stuff.Of("FFE9B8", Finish.Leather),
        _red = Stuff.Of("FF5A4E", Finish.Leather), _steel = Stuff.Of("B8C4E4", Finish.Metal),
        _eye = Stuff.Of("1E2A50", Finish.Leather), _gleam = Stuff.Of("FFFFFF", Finish.Leather, .9f), _lamp = Stuff.Of("FFE07A", Finish.Crystal, .9f);

    /// <summary>
    /// As a constant it has its value before the static fields above are set, whatever their order.
    /// </summary>
    const string Tin = "painted tin";

    /// <param name="foot">the middle between its feet</param>
    public static void Robot(this Sculpture clay, Place foot)
    {
        foreach (var side in new[] { -1, 1 })
        {
            clay.Ball(_red, foot.To(side * 3.6f, 1.4f, 1.2f), 3, 2.2f, 4);
            Pipe(clay, 1.5f, foot.At(side * 3.4f, 2, 1.4f), foot.At(side * 3.2f, 9, 1));
            Pipe(clay, .8f, foot.At(side * 6, 17, 0), foot.At(side * 10, 17.5f, 1), foot.At(side * 11.6f, 22.5f, 2));
            clay.Ball(_red, foot.To(side * 11.9f, 24.4f, 2.2f), 2, 2, 2);
        }
        clay.Tube(Body, foot.Front, [new(foot.At(0, 7.4f, 0), 5.4f, 4.2f, 4.2f, 3.4f), new(foot.At(0, 8, 0), 6.2f, 4.9f, 4.9f, 3.6f),
            new(foot.At(0, 18, 0), 6.6f, 5.1f, 5.1f, 3.6f), new(foot.At(0, 19.6f, 0), 5.6f, 4.2f, 4.2f, 3)], null, 0, 120, 200);
        clay.Hoop(_steel, foot.To(0, 13, 5), 2.6f, .5f);
        clay.Ball(_lamp, foot.To(0, 13, 5), 2.4f, 2.4f, 1.2f);
        // The skull reaches 8 down from here, to about 19, and so sinks into the trunk, which ends
        // at 19.6.
        var head = foot.To(0, 27, .4f);
        // The angle runs from .01 to .99 of a half turn, so the rings go from bottom to top and
        // the end ones keep a small radius instead of 0. The seventh, at .5, is the widest with
        // 8.6.
        clay.Tube(Skull, head.Front, [.. Enumerable.Range(0, 13).Select(i => MathF.SinCos(MathF.PI * (i / 12f * .98f + .01f)))
            .Select(at => new Ring(head.At(0, -at.Cos * 8, 0), 8.6f * at.Sin, 8 * at.Sin, 8 * at.Sin))], null, 0, 100, 200);
        foreach (var side in new[] { -1, 1 })
        {
            clay.Ball(_eye, head.To(side * 3.4f, .6f, 7), 1.7f, 2.1f, 1);
            // The shift of -.5 is not mirrored, so both eyes catch the light on the same side.
            clay.Ball(_gleam, head.To(side * 3.4f - .5f, 1.4f, 7.9f), .6f, .6f, .3f);
        }
        // x runs from -1 to 1; its square lifts the corners of the mouth by 1 and draws them back
        // by .4, round the face.
        clay.Tube(_eye, head.Front, [.. Enumerable.Range(0, 7).Select(i => (i - 3) / 3f).Select(x =>
            new Ring(head.At(x * 2.4f, -3.6f + x * x, 7.5f - .4f * x * x), .28f))], null, 0, 24, 10);
        Pipe(clay, .45f, head.At(0, 7.6f, 0), head.At(.4f, 13, 0));
        clay.Ball(_red, head.To(.4f, 14, 0), 1.6f, 1.6f, 1.6f);
    }

    /// <summary>Bent from one sheet, with a belt that was printed before; rivets hold it.</summary>
    static Stuff Body(Vector3 at)
    {
        // Sixteen pairs of red and pale fields go round the belt. It returns before the other
        // tests, so nothing else is drawn on it.
        if (at.X is > .35f and < .41f) return at.Y * 16 % 1 < .5f ? _red : _belt;
        if (IsRivet(at, .645f, 14)) return _steel;
        return at.Y is > .35f and < .378f && at.X is > .44f and < .62f ? _window : _shell;
    }

    /// <summary>Two halves that were pressed together; the lamp and a window are mirrored in it.</summary>
    static Stuff Skull(Vector3 at)
    {
        if (IsRivet(at, .27f, 20)) return _steel;
        if (MathF.Abs(at.X - .23f) < .008f) return _seam;
        // The mirrored window is centred at .37 around and .76 along. Leaving out the narrow
        // strips about both axes divides it into four panes.
        var (x, y) = ((at.Y - .37f) * 2.2f, at.X - .76f);
        return MathF.Abs(x) < .085f && MathF.Abs(y) < .07f && MathF.Abs(x) > .01f && MathF.Abs(y) > .008f ? _window : _shell;
    }

    static bool IsRivet(Vector3 at, float row, int count)
    {
        // The way round is cut into count cells with a rivet in the middle of each: with 14, the
        // first is at .5 / 14, about .036. The 1.6 weighs distance around against distance along;
        // the radius is about .0126.
        var (x, y) = ((at.Y * count % 1 - .5f) * 1.6f / count, at.X - row);
        return x * x + y * y < .00016f;
    }

    static void Pipe(Sculpture clay, float thick, params Vector3[] way) => clay.Tube(_steel, Vector3.UnitZ, [.. way.Select(at => new Ring(at, thick))], null, 0,
        24, 16);
}
