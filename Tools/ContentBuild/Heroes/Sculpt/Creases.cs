using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Folds in close cloth: each is a ridge that is steep on one side and runs out at both ends.</summary>
static class Creases
{
    static readonly (float Along, float Around, float Slope, float Long, float High, float Wide)[] _sleeve =
    [
        (.2f, .1f, .5f, .14f, .5f, .022f), (.27f, .3f, -.45f, .16f, .42f, .02f), (.34f, .05f, .4f, .12f, .35f, .018f), (.43f, .25f, .3f, .14f, .6f, .018f),
            (.475f, .3f, -.25f, .17f, .75f, .016f),
        (.52f, .2f, .22f, .17f, .75f, .016f), (.565f, .3f, -.35f, .15f, .55f, .018f), (.64f, .1f, .4f, .13f, .4f, .018f), (.7f, .4f, -.4f, .13f, .4f, .018f),
            (.5f, .78f, .1f, .08f, .4f, .02f),
    ];

    static readonly (float Along, float Around, float Slope, float Long, float High, float Wide)[] _trousers =
    [
        (.1f, .2f, .5f, .14f, .9f, .02f), (.15f, .4f, -.45f, .16f, .8f, .02f), (.22f, .15f, .5f, .14f, .6f, .02f), (.3f, .35f, -.4f, .14f, .5f, .02f),
            (.43f, .2f, .3f, .13f, .7f, .016f),
        (.48f, .75f, -.25f, .2f, .9f, .016f), (.53f, .72f, .22f, .2f, .9f, .016f), (.57f, .3f, -.35f, .13f, .6f, .018f), (.66f, .2f, .4f, .13f, .5f, .018f),
    ];

    static readonly (float Along, float Around, float Slope, float Long, float High, float Wide)[] _trunk =
    [
        (.27f, .12f, .25f, .09f, .7f, .012f), (.31f, .38f, -.25f, .1f, .8f, .012f), (.35f, .1f, .3f, .1f, .8f, .012f), (.39f, .4f, -.3f, .1f, .6f, .012f),
        (.56f, .08f, .9f, .07f, .5f, .016f), (.6f, .42f, -.9f, .07f, .6f, .016f),
    ];

    public static float Sleeve(float t, float turn) => Sum(_sleeve, t, turn);
    public static float Trousers(float t, float turn) => Sum(_trousers, t, turn);
    public static float Trunk(float t, float turn) => Sum(_trunk, t, turn);

    /// <summary>Cloth whose folds are drawn, for light alone hardly shows them.</summary>
    public static Func<Vector3, Stuff> Drawn(Func<Vector3, Stuff> look, Func<float, float, float> folds, float strength) => at =>
        (folds(at.X - .011f, at.Y) - folds(at.X + .004f, at.Y)) * strength > .19f ? look(at).Fold : look(at);

    static float Sum((float Along, float Around, float Slope, float Long, float High, float Wide)[] folds, float t, float turn)
    {
        var sum = 0f;
        foreach (var (along, around, slope, length, high, wide) in folds)
        {
            var aside = turn - around;
            aside -= MathF.Round(aside);
            if (MathF.Abs(aside) > length * 2) continue;
            var x = t - along - slope * aside * .3f;
            var ridge = x > 0 ? x / (wide * .55f) : x / (wide * 1.7f);
            sum += high * 1.7f * MathF.Exp(-ridge * ridge - aside * aside / (length * length));
        }
        return sum;
    }
}
