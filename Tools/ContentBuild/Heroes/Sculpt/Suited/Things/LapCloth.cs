using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Cloth over the lap of somebody who sits: it lies on both thighs, sinks between them, and hangs down from the knees.</summary>
static class LapCloth
{
    /// <summary>Where the knees are on the cloth, from the belt (0) to the hem (1).</summary>
    public const float Knee = .56f;

    const int Folds = 5;

    /// <param name="near">the limb on the left of the picture, from the hip on</param>
    /// <param name="hangs">how far it hangs from the knees, in centimetres</param>
    public static void Lay(Sculpture clay, Func<Vector3, Stuff> look, Ring[] near, Ring[] far, float hangs) =>
        clay.Sheet(at => IsFold(at) ? look(at).Folded(.85f) : look(at), (u, back) =>
        {
            // woven from the far side to the near one, it turns its outer side to us
            var v = 1 - back;
            var (along, falls) = (.1f + .5f * MathF.Min(1, u / Knee), MathF.Max(0, u - Knee) / (1 - Knee));
            var between = (On(near, along, .4f) + On(far, along, .12f)) / 2 + new Vector3(0, .8f, 1.6f);
            Ring[] across = [.. new[] { On(near, along, .02f), On(near, along, .16f), On(near, along, .3f), between, On(far, along, .18f),
                On(far, along, .26f), On(far, along, .33f) }.Select(static at => new Ring(at, 1))];
            var fold = MathF.Abs(MathF.Sin(StatueWear.Folded(v, Folds) * MathF.PI + .4f * u));
            // it rounds the knee before it falls
            var over = MathF.Sin(MathF.Min(1, falls * 3) * MathF.PI / 2) * Vectors.Step(-.1f, .2f, v);
            return Sculpture.Between(across, v).At + new Vector3((v - .9f) * 3 * falls, -hangs * MathF.Pow(falls, 1.25f) - 1.5f * fold * falls,
                3.2f * over + 2.6f * fold * falls);
        }, .5f, null, 70, 120);

    static bool IsFold(Vector3 at) => at.X > Knee + .05f && StatueWear.Pleat(at, Folds) is > -.03f and var off && off < .5f * (at.X - Knee);

    static Vector3 On(Ring[] limb, float along, float turn)
    {
        var front = Vector3.Lerp(Vector3.UnitY, Vector3.UnitZ, Vectors.Step(.35f, .7f, along));
        return Sculpture.On(Sculpture.Between(limb, along), Sculpture.Section(limb, along, front), turn, 1.9f);
    }
}
