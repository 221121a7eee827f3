/*
 * Lays a sheet down the front of a drape, narrow on the chest and wider and looser further down,
 * then adds two straps with a buckle on each.
 */
namespace Pelso.ContentBuild.Heroes;

/// <summary>The front of dungarees or of an apron, which falls straight past the waist.</summary>
static class BibCloth
{
    /// <param name="hem">where it ends on the trunk</param>
    public static void Bib(this Sculpture clay, StatueBody body, Drape cloth, Stuff stuff, Stuff buckle, float hem = .25f, float loose = .5f)
    {
        const float top = .64f;
        clay.Sheet(at => at.Z is > .6f and < 1 ? stuff.Fold : stuff, (u, v) =>
        {
            var t = top + (hem - top) * u;
            // Half the width, as a share of the girth: with loose at .5 it is .1 above t = .5 and
            // grows to .17 at .34.
            var wide = .1f + .14f * loose * Vectors.Step(.5f, .34f, t);
            return cloth.On(t, .25f + (v - .5f) * 2 * wide, .8f + .3f * MathF.Sin(v * 24) * Vectors.Step(.3f, .15f, t)
                + 2.4f * loose * Vectors.Step(.56f, .42f, t));
        }, .4f, null, 50, 60);
        foreach (var side in new[] { -1, 1 })
        {
            // Begins at .62, a little below the bib's upper edge, so that the two overlap.
            clay.Tube(stuff, body.Chest.Front, [.. Enumerable.Range(0, 8).Select(i =>
                new Ring(cloth.On(top - .02f + i * .028f, .25f + side * (.08f + .004f * i), .9f), 1.5f, .5f, .5f, 3))], null, 0, 24, 12);
            clay.Ball(buckle, cloth.Spot(top - .015f, .25f + side * .08f, 1.5f), 1.2f, 1.2f, .6f);
        }
    }
}
