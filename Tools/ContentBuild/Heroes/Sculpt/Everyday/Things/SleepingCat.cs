/*
 * Models a curled-up cat in the colour it is given, from which the stripes and pale parts are
 * mixed as well. Lie builds the trunk, haunch, paws and tail round the given place, then hands
 * Head a tilted frame of its own. Head places everything in that frame, so the face turns as one
 * piece. Trunk and haunch share one group, and ears, skull and muzzle another; the paws, tail and
 * features are left out of both.
 */
using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Lies curled up, with its head to the left on its paws and its tail round them.</summary>
sealed class SleepingCat(Sculpture clay, SKColor colour)
{
    static readonly Stuff _rose = Stuff.Of("FF9CB0"), _lash = Stuff.Of("2A2248"), _whisker = Stuff.Of("E8E4FF", glow: 1);

    readonly Stuff _fur = new(colour, Glow: .12f) { Kind = "fur" }, _stripe = new(colour.Mix(Tone.Ink, .4f)) { Kind = "fur" },
        _pale = new(colour.Mix(Tone.White, .75f)) { Kind = "fur" };

    /// <param name="place">the middle of what it lies on</param>
    public void Lie(Place place)
    {
        var body = clay.NewGroup();
        // Stripes repeat 11 times along the body and fill .34 of each period: at .3 the rest is
        // .3, a stripe; at .35 it is .85, plain fur. They cover less than half of the way round.
        clay.Tube(at => at.X is > .2f and < .86f && at.X * 11 % 1 < .34f && MathF.Abs(at.Y - .25f) < .2f ? _stripe : _fur, place.Up,
            [new(place.At(-9, 5, 1), 2), new(place.At(-7, 6, 0), 5.4f, 5.2f, 5), new(place.At(0, 7, -1), 7.4f, 7, 6),
                new(place.At(8, 7.2f, -.5f), 8.2f, 7.6f, 6.6f), new(place.At(14, 6, 1), 6.4f, 6, 5.4f), new(place.At(17, 5, 2), 1.6f)], null, body, 90, 60);
        clay.Ball(_fur, place.To(10, 5.4f, 5), 6.4f, 5.6f, 4.4f, body);
        foreach (var x in new[] { -13f, -8.6f }) clay.Ball(_pale, place.To(x, 1.8f, 9.4f), 2.9f, 1.9f, 3.2f);
        // The tail starts inside the rump, comes round the front and ends before the paws; its
        // last tenth is all stripe colour.
        clay.Tube(at => at.X > .9f || at.X * 9 % 1 < .36f ? _stripe : _fur, place.Up, [new(place.At(16, 5, 3), 2.3f), new(place.At(16.5f, 5.4f, 8), 2.5f),
            new(place.At(10, 5.2f, 12), 2.5f), new(place.At(2, 4.8f, 13), 2.4f), new(place.At(-4, 4.2f, 13), 2.1f), new(place.At(-6, 4, 12.6f), .8f)],
                null, 0, 90, 24);
        Head(place.To(-10.5f, 7.4f, 6.4f).Turned(-6, 10, -9));
    }

    void Head(Place at)
    {
        var group = clay.NewGroup();
        foreach (var side in new[] { -1, 1 })
        {
            var ear = at.To(side * 4.4f, 4.2f, -.4f).Turned(side * 14, -6, side * 20);
            clay.Tube(_fur, ear.Front, [new(ear.At(0, -1.5f, 0), 2.9f, 1.4f, 1.4f), new(ear.At(0, 1.6f, 0), 2.3f, 1.1f, 1.1f), new(ear.At(0, 5, 0), .3f)],
                null, group, 24, 24);
            clay.Tube(_rose, ear.Front, [new(ear.At(0, .2f, 1), 1.5f, .5f, .5f), new(ear.At(0, 3.4f, .5f), .3f)], null, 0, 12, 16);
        }
        // The eyes and forehead marks are set by hand just outside this ball: at (1.7, .9) its
        // surface is near 5.56 deep and the lash lies at 5.7. Change these radii and those points
        // have to follow.
        clay.Ball(_fur, at, 7.2f, 5.9f, 5.8f, group);
        clay.Ball(_pale, at.To(0, -2.2f, 3.2f), 4.2f, 2.8f, 3.2f, group);
        clay.Ball(_rose, at.To(0, -1.1f, 6.2f), .8f, .55f, .5f);
        foreach (var x in new[] { -1.7f, 0, 1.7f }) Stroke(_stripe, .34f, (x, 4.9f, 3.3f), (x * .8f, 3.6f, 4.6f), (x * .6f, 2.4f, 5.4f));
        foreach (var side in new[] { -1, 1 })
        {
            Stroke(_lash, .38f, (side * 1.7f, .9f, 5.7f), (side * 3, -.1f, 5.4f), (side * 4.3f, .1f, 4.8f), (side * 5.1f, 1, 4.1f));
            // Both halves of the mouth start at x = 0, so they meet below the nose.
            Stroke(_lash, .24f, (0, -1.8f, 6.5f), (side * .8f, -2.6f, 6.4f), (side * 1.7f, -2.3f, 6.1f));
            // The middle point is raised by .4 above the straight line, which bows each whisker.
            foreach (var (from, to) in new[] { (-1.6f, -.6f), (-2.4f, -2.8f), (-3.2f, -5) })
                Stroke(_whisker, .13f, (side * 3, from, 5.2f), (side * 6.4f, (from + to) / 2 + .4f, 6), (side * 10, to, 5.4f));
        }

        void Stroke(Stuff stuff, float thick, params (float X, float Y, float Z)[] way) =>
            clay.Tube(stuff, at.Front, [.. way.Select(spot => new Ring(at.At(spot.X, spot.Y, spot.Z), thick))], null, 0, 20, 10);
    }
}
