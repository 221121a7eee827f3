/*
 * Models a sleeping cat from a curved back, a ball that fills the ring, a tail, a head and two
 * ears. Back and ball share one group, while tail and head are given 0. `Face` paints the head by
 * turning surface positions back into distances across it, so its numbers depend on the head's
 * radii.
 */
using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A cat that sleeps, rolled into a ring.</summary>
static class CurledCat
{
    /// <param name="place">the middle of the ground below it; the head is in front</param>
    public static void Cat(this Sculpture clay, Place place, SKColor fur)
    {
        var (coat, dark, pink, group) = (new Stuff(fur), new Stuff(fur.Mix(Tone.Ink, .55f)), Stuff.Of("F4A0B0"), clay.NewGroup());
        var pale = new Stuff(fur.Mix(Tone.White, .3f));
        // from the shoulders round the back to the hips
        clay.Tube(coat, place.Up, [.. Enumerable.Range(0, 13).Select(i =>
        {
            var f = i / 12f;
            // The back sweeps 4.6 radians, about 264 degrees, and is thickest, at 8, a little
            // before its middle. Each ring's centre is at .92 of its thickness, so the belly sinks
            // slightly into the ground.
            var (sin, cos) = MathF.SinCos(1.1f - f * 4.6f);
            var thick = 3.4f + 4.6f * MathF.Pow(MathF.Sin(MathF.PI * (.16f + f * .72f)), .8f);
            return new Ring(place.At(cos * 9.5f, thick * .92f, -2 + sin * 7.5f), thick, thick, thick);
        })], null, group, 70, 40);
        clay.Ball(coat, place.To(0, 5.4f, -2), 10.5f, 6.6f, 8.5f, group);
        clay.Tube(coat, place.Up, [.. Enumerable.Range(0, 13).Select(i =>
        {
            var f = i / 12f;
            var (sin, cos) = MathF.SinCos(-3.3f + f * -3.1f);
            return new Ring(place.At(cos * 14.5f, 2.2f, 2.5f - sin * -10.5f), 2.1f - .7f * f);
        })], null, 0, 60, 20);
        var head = place.To(7, 6, 8.5f).Turned(-6, -20, 14);
        clay.Tube(Face, head.Up, [.. Enumerable.Range(0, 13).Select(i =>
        {
            // The angle stops just short of both poles, so no ring shrinks to nothing.
            var (sin, cos) = MathF.SinCos(MathF.PI * (i / 12f * .98f + .01f));
            return new Ring(head.At(0, 0, -cos * 5.4f), 6.7f * sin, 5.4f * sin, 5.2f * sin);
        })], null, 0, 60, 80);
        foreach (var side in new[] { -1, 1 })
            clay.Plate(_ => pink, coat, Place.Along(head.At(side * 4, 4, .5f), head.Way(side * .34f, 1, 0), head.Front),
                [(-2.6f, 0), (2.6f, 0), (side * .5f, 5.4f)], .7f, .7f);

        Stuff Face(Vector3 at)
        {
            var (sin, cos) = MathF.SinCos(at.Y * MathF.Tau);
            var far = MathF.Sin(MathF.PI * at.X);
            var (x, y) = (-cos * far * 6.7f, sin * far * 5.3f);
            // The back half has to leave here, since .25 and .75 give the same `far` and would
            // both get a face.
            if (at.X < .5f) return coat;
            // shut eyes smile
            var lid = MathF.Abs(x) - 2.9f;
            // Each eye is centred 2.9 from the middle; its line is at -.3 there and rises to about
            // .49 at the ends.
            if (MathF.Abs(lid) < 1.5f && MathF.Abs(y - .3f - .35f * lid * lid + .6f) < .3f) return dark;
            // The nose overlaps the pale muzzle, so it is tested first.
            if (MathF.Abs(x) < .7f && y is > -1.5f and < -.7f) return pink;
            return y < -.9f && x * x + (y + 2.4f) * (y + 2.4f) < 6 ? pale : coat;
        }
    }
}
