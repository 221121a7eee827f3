/*
 * Builds a lantern that hangs down from the hand, by heights below the given place. Ring, roof,
 * glass and base follow one another along its axis, and six bars stand round the glass.
 */
namespace Pelso.ContentBuild.Heroes;

static class HandLanterns
{
    static readonly Stuff _iron = Stuff.Of("3A3468", Finish.Leather), _glass = Stuff.Of("FFC95C", glow: 1);

    /// <param name="place">where the hand holds its ring</param>
    public static void HandLantern(this Sculpture clay, Place place)
    {
        clay.Hoop(_iron, place.To(0, -5, 0), 5, .7f);
        clay.Tube(_iron, place.Front, [new(place.At(0, -10, 0), 1.2f), new(place.At(0, -12, 0), 3), new(place.At(0, -16, 0), 8.4f),
            new(place.At(0, -17.6f, 0), 8.6f)],
            null, 0, 24, 48);
        clay.Tube(_glass, place.Front, [new(place.At(0, -17.6f, 0), 6.4f), new(place.At(0, -24, 0), 7.4f), new(place.At(0, -32, 0), 6.4f)], null, 0, 24, 48);
        clay.Tube(_iron, place.Front, [new(place.At(0, -32, 0), 8.2f), new(place.At(0, -34, 0), 8.4f), new(place.At(0, -36, 0), 6)], null, 0, 16, 48);
        for (var i = 0; i < 6; i++)
        {
            // One bar every 60 degrees. They run from -17 to -33, a little into the roof and the
            // base, so no gap shows at their ends.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6 + .3f);
            clay.Tube(_iron, place.Front, [new(place.At(cos * 7.4f, -17, sin * 7.4f), .6f), new(place.At(cos * 7.4f, -33, sin * 7.4f), .6f)], null, 0, 10, 12);
        }
    }
}
