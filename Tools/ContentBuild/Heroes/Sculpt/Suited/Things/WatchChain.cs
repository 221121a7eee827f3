/*
 * Lays gold hoops over the trunk from a button to a pocket and hangs a watch below their middle;
 * the local On finds the spot for both.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A watch on a golden chain, which hangs from a button of a waistcoat.</summary>
static class WatchChain
{
    static readonly Stuff _gold = Stuff.Of("FFC84A", Finish.Metal), _dial = Stuff.Of("FFF8E4", glow: .3f), _ink = Stuff.Of("3A2A5A");

    /// <param name="button">along and around the trunk;  pocket: the same of its other end</param>
    public static void Lay(Sculpture clay, StatueBody body, Vector2 button, Vector2 pocket)
    {
        const int links = 24;
        for (var i = 0; i <= links; i++)
        {
            var link = On(i / (float)links);
            // The way runs from the link before to the one after; the clamps keep t from 0 to 1,
            // so that each end link looks to its one neighbour.
            var way = On(MathF.Min(1, (i + 1f) / links)).Origin - On(MathF.Max(0, (i - 1f) / links)).Origin;
            clay.Hoop(_gold, Place.Along(link.Origin, way, i % 2 == 0 ? link.Front : link.Front + link.Right), .74f, .28f);
        }
        var watch = On(.5f).To(0, -3.9f, .6f);
        clay.Tube(_gold, watch.Up, [new(watch.At(0, 0, -.8f), 3.2f), new(watch.At(0, 0, .5f), 3.5f), new(watch.At(0, 0, 1), 3)], null, 0, 12, 48);
        clay.Tube(_dial, watch.Up, [new(watch.At(0, 0, .9f), 2.6f), new(watch.At(0, 0, 1.2f), 2.6f)], null, 0, 4, 48);
        foreach (var (x, y) in new[] { (.1f, 1.9f), (1.2f, .5f) })
            clay.Tube(_ink, watch.Front, [new(watch.At(0, 0, 1.4f), .28f), new(watch.At(x, y, 1.4f), .2f)], null, 0, 6, 8);

        Place On(float t)
        {
            var at = Vector2.Lerp(button, pocket, t);
            // The sag 4t(1 - t) is 0 at both ends and 1 at t = .5, so the chain hangs .05 lower
            // along the trunk there.
            return body.Spot(at.X - .05f * 4 * t * (1 - t), at.Y, 1.1f);
        }
    }
}
