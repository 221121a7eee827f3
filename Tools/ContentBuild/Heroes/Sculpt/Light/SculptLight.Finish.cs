using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

sealed partial class SculptLight
{
    /// <summary>What shines in its own way.</summary>
    Vector3 Finished(Stuff stuff, Vector3 color, Vector3 point, Vector3 normal, Vector3 view, float open, float lit)
    {
        var (turned, half) = (Vector3.Dot(normal, _toward), Vector3.Dot(normal, (_toward + view).Unit()));
        switch (stuff.Finish)
        {
            case Finish.Silk:
                // it gleams in bands that follow its folds, one in the light and a faint one in the shade
                return Vector3.Lerp(color, Vector3.Lerp(stuff.Light, Vector3.One, .25f),
                    MathF.Max(.4f * Band(.78f, .9f, turned) * open, .2f * Band(-.3f, -.16f, turned)));
            case Finish.Leather:
                // a soft broad gleam, and the room along its edges
                var gloss = (.42f * Vectors.Step(.6f, .95f, half) + .4f * Vectors.Step(.9f, .985f, half)) * open
                    + .22f * Vectors.Step(.5f, .1f, Vector3.Dot(normal, view)) * (1 - lit);
                return Vector3.Lerp(color * (.86f + .14f * lit), Vector3.Lerp(stuff.Light, Vector3.One, .18f), gloss);
            case Finish.Enamel:
                // its colour stays full beside a small hard gleam
                return Vector3.Lerp(color, Vector3.One, .9f * Vectors.Step(.984f, .989f, half) * open);
            case Finish.Wood:
                // lacquer mirrors the lamp, and more of the room the flatter one looks at it
                var sheen = .34f * Vectors.Step(.86f, .99f, half) * open + .2f * Vectors.Step(.75f, .25f, Vector3.Dot(normal, view));
                return Vector3.Lerp(color * Grain(point), Vector3.Lerp(stuff.Light, _key, .4f), sheen);
            case Finish.Metal:
                return Metal(stuff, color, Vector3.Reflect(-view, normal), open, lit);
            case Finish.Crystal:
                // it lets light through, so that it is never dull
                var through = Vector3.Lerp(stuff.Base * stuff.Base * .85f, stuff.Base, Vectors.Step(-.1f, .45f, turned));
                through = Vector3.Lerp(through, stuff.Light, Vectors.Step(.55f, .85f, turned) * .85f);
                return Vector3.Lerp(through, Vector3.Lerp(stuff.Light, Vector3.One, .4f), .85f * Vectors.Step(.9f, .96f, half));
            default:
                return color;
        }
    }

    /// <summary>Boards that run from side to side, each sawn from another place of the trunk.</summary>
    static float Grain(Vector3 point)
    {
        const float board = 15, seam = .3f;
        var number = MathF.Floor(point.Z / board);
        var within = point.Z - number * board;
        if (within < seam) return .62f;
        var year = within + 2.6f * MathF.Sin(point.X * .045f + number * 2.3f) + .7f * MathF.Sin(point.X * .13f + number * 4.1f);
        return 1 + .05f * MathF.Sin(number * 5.7f) - .13f * Band(.35f, .8f, .5f + .5f * MathF.Sin(year * 2.2f + MathF.Sin(year * .6f) * 2));
    }

    static float Band(float from, float to, float x) => Vectors.Step(from - .03f, from + .03f, x) * (1 - Vectors.Step(to - .03f, to + .03f, x));

    /// <summary>Metal shows its surroundings: ground, dark horizon, bright sky.</summary>
    Vector3 Metal(Stuff stuff, Vector3 color, Vector3 mirrored, float open, float lit)
    {
        var high = mirrored.Y * .75f + mirrored.X * MathF.Sign(_toward.X) * .5f;
        var dark = stuff.Shade * (_dusk * .4f + new Vector3(.3f));
        var ground = Vector3.Lerp(stuff.Shade, _dusk, .25f);
        var shown = Vector3.Lerp(ground, dark, Vectors.Step(-.5f, -.12f, high));
        shown = Vector3.Lerp(shown, stuff.Base, Vectors.Step(-.06f, .02f, high));
        shown = Vector3.Lerp(shown, dark, .6f * Band(.2f, .28f, high));
        shown = Vector3.Lerp(shown, Vector3.Lerp(stuff.Light, Vector3.One, .6f), Vectors.Step(.3f, .36f, high) * (1 - Vectors.Step(.52f, .6f, high))
            * (.35f + .65f * open));
        // above the light of the window lies the dark wall once more
        shown = Vector3.Lerp(shown, Vector3.Lerp(dark, stuff.Base, .35f), .8f * Band(.6f, .72f, high));
        shown = Vector3.Lerp(shown, stuff.Light, .5f * Vectors.Step(.76f, 1, high));
        return Vector3.Lerp(color, shown, .88f) * (.78f + .22f * lit);
    }
}
