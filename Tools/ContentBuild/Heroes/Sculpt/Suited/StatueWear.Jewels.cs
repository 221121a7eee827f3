using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

static partial class StatueWear
{
    /// <summary>A large stone with a flat table, from which one facet falls to each side of its outline. They are bright towards the upper left.</summary>
    public static void Jewel(this Sculpture clay, Stuff[] run, Place place, (float X, float Y)[] outline, float high)
    {
        const float table = .56f;
        var group = clay.NewGroup();
        var middle = new Vector2(outline.Average(static p => p.X), outline.Average(static p => p.Y));
        Vector2[] border = [.. outline.Select(static p => new Vector2(p.X, p.Y))];
        foreach (var side in new[] { 1, -1 })
            for (var i = 0; i < border.Length; i++)
            {
                var (from, to) = (border[i], border[(i + side + border.Length) % border.Length]);
                var way = Vector2.Normalize((from + to) / 2 - middle);
                var bright = (way.Y - way.X) * .36f + (i % 2 == 0 ? .07f : -.07f);
                var (left, right) = (Vector2.Lerp(middle, from, table), Vector2.Lerp(middle, to, table));
                // some look into the depth of the stone, and through its table one sees the far ones
                var deep = i % 4 == 2 ? .3f : 0;
                Facet(.45f + bright - deep, On(from, 0), On(to, 0), On(left, high * side), On(right, high * side));
                Facet(.66f + bright * .3f + (i % 3 - 1) * .2f, On(left, high * side), On(right, high * side), On(middle, high * side), On(middle, high * side));
            }

        Vector3 On(Vector2 at, float off) => place.At(at.X, at.Y, off);

        void Facet(float bright, Vector3 a, Vector3 b, Vector3 c, Vector3 d) =>
            clay.Sheet(_ => Stuff.Of(run, bright), (u, v) => Vector3.Lerp(Vector3.Lerp(a, b, v), Vector3.Lerp(c, d, v), u), 0, null, 2, 2, group);
    }

    /// <summary>One of crystal that runs upwards from its root to a point.</summary>
    /// <param name="bend">how far its point lies off the straight way</param>
    public static void Blade(this Sculpture clay, Stuff[] run, Place root, float length, float wide, Vector3 bend = default) =>
        clay.Spike(at => Stuff.Of(run, at.X * 1.1f + (at.Y is > .05f and < .2f ? .3f : 0)), root.Front, [.. Enumerable.Range(0, 13).Select(i =>
        {
            var f = i / 12f;
            var w = wide * MathF.Pow(1 - f, .7f) * (.7f + .5f * MathF.Sin(MathF.Min(1, f * 3) * MathF.PI / 2)) + .03f;
            return new Ring(root.At(bend.X * f * f, bend.Y * f * f + length * f, bend.Z * f * f), w, w * .6f, w * .6f, 1.2f);
        })]);

    /// <summary>A blade of crystal, or another thing with ground sides.</summary>
    public static void Spike(this Sculpture clay, Func<Vector3, Stuff> look, Vector3 front, Ring[] rings, int sides = 4) =>
        clay.Spike(look, _ => front, rings, sides);

    public static void Spike(this Sculpture clay, Func<Vector3, Stuff> look, Func<float, Vector3> front, Ring[] rings, int sides = 4) =>
        clay.Spike((_, at) => look(at), front, rings, sides);

    /// <param name="look">of a place on each side, which are counted from the right on</param>
    public static void Spike(this Sculpture clay, Func<int, Vector3, Stuff> look, Func<float, Vector3> front, Ring[] rings, int sides = 4)
    {
        for (var side = 0; side < sides; side++)
        {
            var (from, to) = (side / (float)sides, (side + 1) % sides / (float)sides);
            var number = side;
            clay.Sheet(at => look(number, at), (u, v) => Vector3.Lerp(Corner(u, from), Corner(u, to), v), 0, null, 36, 3);
        }

        Vector3 Corner(float u, float turn) => Sculpture.On(Sculpture.Between(rings, u), Sculpture.Section(rings, u, front(u)), turn, 0);
    }
}
