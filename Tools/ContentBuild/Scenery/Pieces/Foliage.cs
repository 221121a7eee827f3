/*
 * Draws trees, bushes, loose leaves and grass around an origin at the foot of the plant, with y
 * negative upwards. Tree and Bush lay down something solid, then collect round clumps that
 * Leafage.Of turns into leaf paths, one for each tone, using _sky as the direction of light. The
 * private Fill paints these from dark to light and disposes them.
 */
using System.Numerics;
using Pelso.ContentBuild.Brushes;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Pieces;

/// <summary>Leaves in heaps: light ones where the crown looks at the sky, dark ones in its hollows.</summary>
static class Foliage
{
    static readonly Vector3 _sky = Vector3.Normalize(new(-.45f, -.75f, .5f));

    public static void Tree(this Stage s, float h, SKColor crown, int seed = 1)
    {
        // Invariant formatting keeps the decimal point in the path, where some cultures would
        // write a comma and split the number in two.
        var trunk = FormattableString.Invariant(
            $"M{-h * .05f} 0 Q{-h * .022f} {-h * .1f} {-h * .02f} {-h * .55f} H{h * .02f} Q{h * .02f} {-h * .1f} {h * .055f} 0Z");
        s.Part(Svg(trunk), Hue.Oak, 1.6f);
        s.Stroke(FormattableString.Invariant($"M0 {-h * .34f} L{h * .13f} {-h * .52f} M0 {-h * .4f} L{-h * .12f} {-h * .56f}"), Hue.Oak, h * .022f);
        var (r, clumps) = (new Random(seed), new List<(float X, float Y, float Radius)>());
        // The clumps wind outwards by 2.4 radians a step, close to the golden angle, which spreads
        // them evenly: the first at the centre, the last .234 h away.
        for (var i = 0; i < 13; i++)
        {
            var far = i == 0 ? 0 : h * (.09f + .012f * i);
            clumps.Add((MathF.Cos(i * 2.4f) * far * 1.2f, -h * .68f + MathF.Sin(i * 2.4f) * far, h * (.09f + .05f * r.NextSingle())));
        }
        s.Fill(Leafage.Of(clumps, h * .02f, _sky, r), crown);
    }

    public static void Bush(this Stage s, float w, float h, SKColor leaf)
    {
        var (r, clumps) = (new Random((int)w), new List<(float X, float Y, float Radius)>());
        // h sets the step, so it must be above zero for the loop to end. With w 100 and h 50, x
        // takes -50, -29, -8, 13 and 34.
        for (var x = -w / 2; x <= w / 2; x += h * .42f)
            clumps.Add((x, -h * (.42f + .2f * r.NextSingle()), h * (.34f + .12f * r.NextSingle())));
        s.Rect(-w / 2, -h * .4f, w, h * .4f, leaf.Shade(2.4f));
        s.Fill(Leafage.Of(clumps, h * .07f, _sky, r), leaf);
    }

    /// <param name="clumps">middle and radius of each</param>
    /// <param name="size">half the length of a leaf</param>
    public static void Leaves(this Stage s, (float X, float Y, float Radius)[] clumps, float size, SKColor color, int seed) =>
        s.Fill(Leafage.Of(clumps, size, _sky, new(seed)), color);

    /// <summary>Grass on the whole floor, in patches of sun and shade.</summary>
    public static void Grass(this Stage s, SKColor color) => s.Floor(() =>
        s.Fill(Leafage.Grass(new(-20, Stage.Horizon + 6, Space.Width + 20, Space.Height), s.MidX, 20, 5000, new(4)), color, .5f));

    /// <param name="tones">from the darkest to the lightest</param>
    /// <param name="contrast">between them</param>
    static void Fill(this Stage s, SKPath[] tones, SKColor color, float contrast = 1)
    {
        // Each path is disposed once painted, so an array of tones serves for one call only.
        foreach (var (tone, leaves) in tones.Index())
            using (leaves) s.Fill(leaves, color.Mix(Tint(color, tone), contrast));
    }

    static SKColor Tint(SKColor color, int tone) => tone switch
    {
        0 => color.Shade(3),
        1 => color.Shade(1.8f),
        2 => color.Shade(.8f),
        3 => color.Mix(Tone.Hex("E9FFB8"), .12f),
        _ => color.Mix(Tone.Hex("F4FFB0"), .5f),
    };
}
