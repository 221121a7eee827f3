/*
 * Paints the flower from back to front: a cast shadow, three leaves, three rings of petals and the
 * coiled heart. Leaf and Petal draw pointing up from the origin, and Draw turns the canvas to
 * swing them round the centre. Shaded picks each petal's tones by its direction before Petal gets
 * them.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A rose in full bloom that is worn in the hair, with its leaves.</summary>
static class Rose
{
    public static void Draw(SKCanvas c, Shades petals) => c.Move(126, -122, () =>
    {
        using (var whole = Geo.Disc(0, 0, 46)) c.Throw(whole, -9, 15);
        foreach (var (turn, length) in new[] { (22f, 86f), (66, 94), (122, 76) }) c.Move(0, 0, () => Leaf(c, length), turn: turn);
        // Rings go from large to small, so that the inner petals lie on the outer ones. The second
        // starts at 44, between the outer petals at 10 and 82.
        foreach (var (count, size, turn) in new[] { (5, 50f, 10f), (5, 37, 44), (4, 25, 20) })
            for (var i = 0; i < count; i++)
            {
                // 0 points up and angles grow clockwise, so 135 is the lower right. In the outer
                // ring the petal at 154 gets cos 19, about .95; the one at 298 has a negative
                // cosine, which is cut to 0.
                var way = turn + i * 360f / count;
                // those at the lower right are turned from the light
                var away = MathF.Max(0, MathF.Cos((way - 135) * MathF.PI / 180));
                c.Move(0, 0, () => Petal(c, Shaded(petals, away), size), turn: way);
            }
        using var heart = Geo.Disc(0, 0, 11);
        c.Part(heart, petals with { Base = petals.Shade }, 1.6f, 0);
        c.Stroke($"-6,3 -3,-6 5,-5 6,3 0,5 -1,0", 2.8f, petals.Light, .4f);
    }, 1.3f);

    /// <param name="away">1 for what is turned from the light</param>
    static Shades Shaded(Shades petals, float away) => petals with
    {
        Base = petals.Base.Mix(petals.Shade, .8f * away), Shade = petals.Shade.Mix(petals.Line, .35f * away), Light = petals.Light.Mix(petals.Base, .7f * away),
    };

    static void Leaf(SKCanvas c, float length)
    {
        var green = Shades.Of(Tone.Green.Mix(Tone.Night, .25f));
        using var leaf = Curve.Closed($@"0,0! {length * .2f},{-length * .4f} {length * .17f},{-length * .74f} 0,{-length}!
            {-length * .19f},{-length * .7f} {-length * .2f},{-length * .4f}");
        c.Part(leaf, green, 2.2f, 0);
        // Bulges to .3 of the length where the leaf has about .2, so that the clip gives the
        // shaded half the leaf's own edge.
        using var half = Curve.Closed($"0,0! {length * .3f},{-length * .5f} 0,{-length}!");
        c.Inside(leaf, () => c.Fill(half, green.Shade));
        c.Stroke($"0,{-length * .3f} 0,{-length * .9f}", 2.4f, green.Light);
    }

    /// <summary>Its edge is rolled over into the light.</summary>
    static void Petal(SKCanvas c, Shades tone, float size)
    {
        using var petal = Curve.Closed($@"0,{size * .1f} {size * .6f},{-size * .34f} {size * .56f},{-size * .86f} {size * .04f},{-size}
            {-size * .52f},{-size * .9f} {-size * .62f},{-size * .36f}");
        c.Rim(petal, tone.Line, 1.8f);
        c.Down(petal, -size, 0, tone.Base, tone.Base, tone.Shade);
        c.Crescent(petal, new(1.5f, 5), tone.Light.Mix(Tone.White, .15f));
    }
}
