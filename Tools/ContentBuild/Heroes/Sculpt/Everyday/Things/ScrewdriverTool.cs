/*
 * Builds a screwdriver from two tubes along one line through grip, with all distances as multiples
 * of way, which therefore has to be of length 1 for them to hold.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

static class ScrewdriverTool
{
    static readonly Stuff _steel = Stuff.Of("D8DCF0", Finish.Metal);

    /// <param name="grip">the middle of its handle</param>
    /// <param name="way">to its tip</param>
    public static void Screwdriver(this Sculpture clay, Vector3 grip, Vector3 way, Stuff handle)
    {
        clay.Tube(handle, Vector3.UnitY,
            [new(grip - way * 6.5f, .6f), new(grip - way * 6, 1.6f), new(grip + way * 3, 1.5f), new(grip + way * 5, 1.1f)], null, 0, 24, 16);
        // The blade starts at 4.6, inside the handle that ends at 5, so no gap shows.
        clay.Tube(_steel, Vector3.UnitY, [new(grip + way * 4.6f, .55f), new(grip + way * 18, .5f), new(grip + way * 19, .2f)], null, 0, 16, 12);
    }
}
