/*
 * Gives the height of folds in cloth, in centimetres, by place along and around a limb or trunk.
 * Sleeve, Trousers and Trunk each hand a fixed table to Sum, which adds up its ridges; their shape
 * fits the bumps and folds that Tube takes. Drawn compares such heights just before and just after
 * a place, and takes the Fold of the stuff where they drop steeply.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A ridge in cloth that is steep on one side and runs out at both ends.</summary>
/// <param name="Along">from 0 to 1, as is its place around a limb and its length</param>
/// <param name="High">in centimetres</param>
readonly record struct Crease(float Along, float Around, float Slope, float Long, float High, float Wide);

/// <summary>How close cloth folds.</summary>
static class Creases
{
    /// <summary>
    /// The tallest lie near half way along at the front, with one short ridge behind them.
    /// </summary>
    static readonly Crease[] _sleeve =
    [
        new(.2f, .1f, .5f, .14f, .85f, .022f), new(.27f, .3f, -.45f, .16f, .71f, .02f), new(.34f, .05f, .4f, .12f, .59f, .018f),
        new(.43f, .25f, .3f, .14f, 1.02f, .018f), new(.475f, .3f, -.25f, .17f, 1.27f, .016f), new(.52f, .2f, .22f, .17f, 1.27f, .016f),
        new(.565f, .3f, -.35f, .15f, .94f, .018f), new(.64f, .1f, .4f, .13f, .68f, .018f), new(.7f, .4f, -.4f, .13f, .68f, .018f),
        new(.5f, .78f, .1f, .08f, .68f, .02f),
    ];

    /// <summary>
    /// Here the tall pair half way along lies at the back.
    /// </summary>
    static readonly Crease[] _trousers =
    [
        new(.1f, .2f, .5f, .14f, 1.53f, .02f), new(.15f, .4f, -.45f, .16f, 1.36f, .02f), new(.22f, .15f, .5f, .14f, 1.02f, .02f),
        new(.3f, .35f, -.4f, .14f, .85f, .02f), new(.43f, .2f, .3f, .13f, 1.19f, .016f), new(.48f, .75f, -.25f, .2f, 1.53f, .016f),
        new(.53f, .72f, .22f, .2f, 1.53f, .016f), new(.57f, .3f, -.35f, .13f, 1.02f, .018f), new(.66f, .2f, .4f, .13f, .85f, .018f),
    ];

    /// <summary>
    /// All start from the front half, and none reaches the back between .6 and .9 around.
    /// </summary>
    static readonly Crease[] _trunk =
    [
        new(.27f, .12f, .25f, .09f, 1.19f, .012f), new(.31f, .38f, -.25f, .1f, 1.36f, .012f), new(.35f, .1f, .3f, .1f, 1.36f, .012f),
        new(.39f, .4f, -.3f, .1f, 1.02f, .012f), new(.56f, .08f, .9f, .07f, .85f, .016f), new(.6f, .42f, -.9f, .07f, 1.02f, .016f),
    ];

    public static float Sleeve(float t, float turn) => Sum(_sleeve, t, turn);
    public static float Trousers(float t, float turn) => Sum(_trousers, t, turn);
    public static float Trunk(float t, float turn) => Sum(_trunk, t, turn);

    /// <summary>Cloth whose folds are drawn, for light alone hardly shows them.</summary>
    public static Func<Vector3, Stuff> Drawn(Func<Vector3, Stuff> look, Func<float, float, float> folds, float strength) => at =>
        (folds(at.X - .011f, at.Y) - folds(at.X + .004f, at.Y)) * strength > .19f ? look(at).Fold : look(at);

    static float Sum(Crease[] folds, float t, float turn)
    {
        var sum = 0f;
        foreach (var (along, around, slope, length, high, wide) in folds)
        {
            var aside = turn - around;
            // Takes the shorter way round: from .05 to .95 is -.1, not .9, so a ridge runs on
            // across the seam.
            aside -= MathF.Round(aside);
            // At twice its length a ridge is down to e^-4, under .03 cm for these tables, so the
            // cut leaves no visible step.
            if (MathF.Abs(aside) > length * 2) continue;
            // Slope slants the crest: at .5, a place .1 aside has it .015 further along.
            var x = t - along - slope * aside * .3f;
            // Beyond the crest it falls about three times as steeply as before it, the side on
            // which Drawn finds its drop.
            var ridge = x > 0 ? x / (wide * .55f) : x / (wide * 1.7f);
            sum += high * MathF.Exp(-ridge * ridge - aside * aside / (length * length));
        }
        return sum;
    }
}
