using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

sealed partial class AnchorStatue
{
    /// <summary>Its crown is the origin, and its ring is above.</summary>
    void Anchor(Sculpture clay, Place foot)
    {
        const float high = 47;
        // in both hands it comes close to his face
        var reach = pose == AnchorPose.Haul ? 22 : 20f;
        // it is forged with clear planes: one looks at the sun, one at us, and one down
        clay.Tube(at => at.X is > .3f and < .33f or > .36f and < .39f or > .86f and < .9f ? _gold
            // below the bands water stays
            : SeaIron.Rusty(at.X * 17, at.Y * 9, at.X < .3f ? .3f + 1.5f * at.X : .6f - 5 * (at.X - .39f)) ?? (at.Y < .25f ? _bright : _iron), foot.Front,
            [.. new[] { (0, 4), (12, 4.6f), (30, 3.4f), (high, 2.8f) }
            .Select(at => new Ring(foot.At(0, at.Item1, 0), at.Item2, at.Item2, at.Item2, 1.3f))], null, 0, 140, 72);
        // it grows wide where it runs into the arms
        clay.Tube(at => at.X > .9f ? _gold : at.Y < .25f ? _bright : _iron, foot.Front,
            [.. new[] { (-2, 4.6f), (1, 6), (4, 6.1f), (9, 5.5f), (14, 5.1f) }
            .Select(at => new Ring(foot.At(0, at.Item1, 0), at.Item2, at.Item2, at.Item2, 1.3f))],
            null, 0, 24, 48);
        // the ring goes through its eye
        clay.Hoop(_bright, foot.To(0, high + 2.4f, 0), 3.4f, 1.5f);
        clay.Hoop(_gold, foot.To(0, high + 8.4f, 0).Turned(42), 6, 1.5f);
        Arc(clay, foot, reach);
        foreach (var side in new[] { -1, 1 }) Point(clay, Fluke(foot, side, reach));
        foreach (var (along, across, size) in _barnacles)
        {
            var (sin, cos) = MathF.SinCos(along * 1.25f);
            var (thick, inwards) = (2.4f + 3.6f * MathF.Cos(along * 1.19f), foot.Way(-sin, cos, 0));
            clay.Barnacle(Place.Along(foot.At(sin * reach, reach - cos * reach, 0) + (inwards * across + foot.Front * (1 - MathF.Abs(across))) * thick,
                inwards * MathF.Sign(across) + foot.Front, foot.Up), size);
        }
    }

    /// <summary>It is forged like an arrowhead, with a ridge on both sides.</summary>
    void Point(Sculpture clay, Place fluke)
    {
        const float thick = 5.8f;
        var tip = fluke.At(0, 17, 0);
        var group = clay.NewGroup();
        foreach (var (front, side) in new[] { (1, 1), (1, -1), (-1, 1), (-1, -1) })
        {
            var (ridge, barb) = (fluke.At(0, -2, front * thick), fluke.At(side * 8, -5.5f, 0));
            clay.Sheet(at => at.Z < 1.1f ? _gold : Stuff.Of(side > 0 ? _sunny : _shady, (side > 0 ? at.X : 1 - at.X) + SeaIron.Dent(at.X, at.Y) * .9f),
                (u, v) => Vector3.Lerp(Vector3.Lerp(ridge, barb, v), tip, u * .97f), .1f, null, 30, 20, group);
            clay.Sheet(_ => _deep, (u, v) => Vector3.Lerp(Vector3.Lerp(ridge, barb, v), fluke.At(0, -2, 0), u * .97f), .1f, null, 10, 10, group);
        }
    }

    static Place Fluke(Place foot, int side, float reach) =>
        Place.Along(foot.At(side * reach * .95f, reach * .7f, 0), foot.Way(side * .35f, 1, 0), foot.Front);

    /// <summary>Four flat sides, and gold on the edges between them.</summary>
    void Arc(Sculpture clay, Place foot, float reach)
    {
        const float edge = .09f;
        // of one that comes at us one sees whether its shank stands in it
        var (clasp, border) = pose.Hurls ? (.205f, .14f) : (.15f, .2f);
        var group = clay.NewGroup();
        // from the edge that looks at us on: inwards, back, and outwards
        Vector2[] edges = [new(0, 1), new(1, 0), new(0, -1), new(-1, 0)];
        Func<Vector3, Stuff>[] sides =
        [
            at => SeaIron.Rusty(at.X * 21, at.Y * 4, .05f + .5f * MathF.Abs(at.X - .5f) + .65f * MathF.Pow(at.Y * 2 - 1, 2))
                ?? (MathF.Abs(at.X - .46f) < .1f ? _top : _lit),
            _ => _deep, _ => _deep,
            at => SeaIron.Rusty(at.X * 19, at.Y * 5, .1f + .4f * MathF.Abs(at.X - .5f)) ?? (at.Y is > .16f and < .2f or > .8f and < .84f ? _deep : _bright),
        ];
        foreach (var (i, at) in edges.Index())
        {
            var next = edges[(i + 1) % 4];
            Side(_ => _gold, at * (1 - edge) - next * edge, at * (1 - edge) + next * edge);
            Side(sides[i], at * (1 - edge) + next * edge, next * (1 - edge) + at * edge);
            // a clasp is forged round them where they meet the shank
            Side(mark => mark.X < border || mark.X > 1 - border ? _gold : mark.Y is < .05f or > .95f ? _lit : i is 0 or 3 ? _iron : _deep,
                at, next, clasp, 1.1f);
        }
        clay.Gem(_gem, _gold, Place.Along(foot.At(0, -3.5f, 3.5f), foot.Way(0, 1, 1), foot.Way(0, -1, 1)), 1.7f, 2.4f);

        void Side(Func<Vector3, Stuff> look, Vector2 from, Vector2 to, float part = 1, float size = 1) => clay.Sheet(look, (u, v) =>
        {
            var along = (u * 2 - 1) * part;
            var (sin, cos) = MathF.SinCos(along * 1.25f);
            var at = Vector2.Lerp(from, to, v) * (size * (2.4f + 3.6f * MathF.Cos(along * 1.19f)));
            return foot.At(sin * (reach - at.X), reach - cos * (reach - at.X), at.Y);
        }, 0, null, 48, 2, group);
    }
}
