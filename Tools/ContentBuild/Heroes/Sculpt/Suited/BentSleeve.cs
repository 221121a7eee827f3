using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A close sleeve over an arm that bends towards us, where the skin of forearm and upper arm would run into each other.</summary>
static class BentSleeve
{
    /// <param name="look">of a place between shoulder and wrist</param>
    /// <param name="size">beside that of a strong arm</param>
    public static void Lay(Sculpture clay, Vector3 shoulder, (Vector3 Elbow, Vector3 Wrist) arm, Func<Vector3, Stuff> look, float size, int group)
    {
        var (upper, fore) = (arm.Elbow - shoulder, arm.Wrist - arm.Elbow);
        var (up, down) = (upper.Unit(), fore.Unit());
        // outside it has a corner, and its inner side runs on
        var corner = (up - down).Unit();
        clay.Tube(at => IsFold(at) ? look(at).Fold : look(at), -corner,
            [new(shoulder - upper * .04f, 4.6f * size), new(shoulder + upper * .12f, 6.3f * size), new(shoulder + upper * .36f, 5.9f * size),
                new(shoulder + upper * .58f, 5.4f * size), new(shoulder + upper * .78f, 4.7f * size),
                new(arm.Elbow - up * 2 + corner * 2, 4.3f * size), new(arm.Elbow + down * 2 + corner * 2, 4.3f * size),
                new(arm.Elbow + fore * .3f, 4.9f * size), new(arm.Elbow + fore * .55f, 4 * size), new(arm.Elbow + fore * .84f, 2.8f * size)],
            null, group, 90, 64);
    }

    /// <summary>A short one runs on from the crook of the arm.</summary>
    static bool IsFold(Vector3 at)
    {
        var far = MathF.Abs(at.Y - .25f) / .27f;
        return MathF.Abs(at.X - .61f) < .024f * (1 - far);
    }
}
