using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A close sleeve over an arm that comes towards us, where the skin of forearm and upper arm would run into each other.</summary>
static class BentSleeve
{
    /// <summary>From the crook of the arm to both its parts, around as those of a close sleeve.</summary>
    static readonly Crease[] _folds = [new(new(.47f, .27f), new(.3f, -.08f), .09f, .9f), new(new(.5f, .3f), new(.56f, 0), .05f, -.9f)];

    /// <param name="look">of a place between shoulder and wrist; the elbow is at .5</param>
    /// <param name="size">beside that of a strong arm</param>
    /// <param name="bony">how far the elbow's corner stands out</param>
    /// <param name="more">folds of an arm of which one sees much</param>
    public static void Lay(Sculpture clay, Vector3 shoulder, (Vector3 Elbow, Vector3 Wrist) arm, Func<Vector3, Stuff> look, float size, int group,
        float bony = 0, params Crease[] more)
    {
        var (upper, fore) = (arm.Elbow - shoulder, arm.Wrist - arm.Elbow);
        var (up, down) = (upper.Unit(), fore.Unit());
        // outside it has a corner, and its inner side runs on
        var corner = (up - down) * 1.4f;
        Ring[] rings =
        [
            new(shoulder - upper * .04f, 4.6f * size), new(shoulder + upper * .14f, 6.3f * size), new(shoulder + upper * .44f, 5.7f * size),
            new(shoulder + upper * .75f, 4.8f * size), new(arm.Elbow - up * 2 + corner, 4.3f * size), new(arm.Elbow + down * 2 + corner, 4.3f * size),
            new(arm.Elbow + fore * .28f, 4.9f * size), new(arm.Elbow + fore * .48f, 4.4f * size),
            new(arm.Elbow + fore * .67f, 3.6f * size), new(arm.Elbow + fore * .85f, 2.8f * size),
        ];
        clay.Tube(new Creases(2.1f, [.. _folds, .. more]).Drawn(look, StatueBody.Seen(rings, -corner)), -corner, rings,
            bony > 0 ? Corner : null, group, 90, 64);

        // it stands out of the hollow on both sides of it
        float Corner(float t, float turn) =>
            bony * (StatueBody.Bump(t, .5f, .05f) * 1.6f - StatueBody.Bump(t, .5f, .13f)) * StatueBody.Bump(turn, .75f, .14f);
    }
}
