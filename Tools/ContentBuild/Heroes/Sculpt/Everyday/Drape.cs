using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Cloth that hangs round a trunk from the shoulders, wide enough to move in.</summary>
/// <param name="hem">where it ends on the trunk, as its neck</param>
/// <param name="ease">how far it stands off</param>
/// <param name="isTucked">whether its hem is held by a belt</param>
/// <param name="flare">how much further it stands off at its hem</param>
sealed class Drape(StatueBody body, float hem, float neck, float ease, bool isTucked, float flare = 0)
{
    static readonly Creases _folds = new(.8f,
        new(new(.29f, .05f), new(.45f, .2f), .04f, 1.5f), new(new(.29f, .44f), new(.47f, .3f), .042f, 1.5f), new(new(.34f, .53f), new(.5f, .4f), .035f, 1.3f),
        new(new(.67f, .05f), new(.5f, .18f), .042f, 1.5f), new(new(.67f, .45f), new(.46f, .33f), .044f, 1.5f), new(new(.62f, .99f), new(.4f, .08f), .035f,
            1.2f),
        new(new(.3f, .19f), new(.4f, .24f), .03f, 1.1f), new(new(.12f, .02f), new(.28f, .14f), .035f, 1.2f), new(new(.12f, .5f), new(.28f, .36f), .035f, -1.2f),
        new(new(.66f, .6f), new(.42f, .7f), .04f, 1.4f), new(new(.66f, .9f), new(.4f, .8f), .04f, -1.4f));

    /// <summary>A point so far off the cloth.</summary>
    public Vector3 On(float t, float turn, float off = 0) => body.On(t, turn, Reach(t, turn) + off);

    /// <summary>The same as a place that looks away from the body.</summary>
    public Place Spot(float t, float turn, float off = 0) => body.Spot(t, turn, Reach(t, turn) + off);

    float Reach(float t, float turn)
    {
        var side = MathF.Abs(turn - MathF.Floor(turn) - .25f);
        // it falls straight from the chest
        var chest = 1.7f * StatueBody.Bump(t, .53f, .1f) * StatueBody.Bump(side, 0, .2f);
        var waist = 2 * StatueBody.Bump(t, .35f, .09f);
        var held = isTucked ? Vectors.Step(hem - .01f, hem + .05f, t) : 1;
        var wave = isTucked ? 0 : (flare + .6f * MathF.Sin(turn * 44 + 2)) * Vectors.Step(hem + .18f, hem, t);
        return .4f + (ease + chest + waist) * held + wave;
    }

    /// <param name="look">by place on the trunk</param>
    /// <param name="gap">half of what it leaves open in front, as a share of the girth; 0 closes it</param>
    public void Add(Sculpture clay, Func<Vector3, Stuff> look, float gap = 0, Stuff? lining = null)
    {
        var drawn = _folds.Drawn(look);
        clay.Sheet(mark => drawn(new(T(mark.X), Turn(mark.Y), mark.Z)), (u, v) =>
        {
            var (t, turn) = (T(u), Turn(v));
            return On(t, turn, _folds.High(t, turn - MathF.Floor(turn)) * Vectors.Step(hem, hem + .04f, t));
        }, .5f, lining, 100, 160, body.Group);

        float T(float u) => neck + (hem - neck) * u;
        // what is closed has its seam behind
        float Turn(float v) => gap > 0 ? .25f + gap + (1 - 2 * gap) * v : v - .25f;
    }
}
