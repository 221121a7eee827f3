/*
 * Paints the trails of the Crescent and the Lantern, and the shot of the shoulder cannon. Draw
 * picks Moonlight or Beacon by the suit's weapon; Salute is public and does not pass through that
 * choice. The two trails share Spiral, which places both their bands and what flies beside them,
 * whereas Salute measures everything from the muzzle, with Around.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

sealed partial class Flourish
{
    /// <summary>The staff draws a second, thinner moon into the night, which fades among its stars.</summary>
    void Moonlight(SKCanvas c)
    {
        const float radius = 190, from = -19, to = -150;
        var green = Glowing("44E0A0", "C4FFE4", "14A070");
        DrawnLight.Fading(c, new Ribbon([.. Enumerable.Range(0, 19).Select(static i => Spiral(radius, from + (to - from) * i / 18))],
            Ribbon.Widths(16, 25, 27, 22, 12, 0)), green with { Line = Tone.Hex("0A6A4C") });
        foreach (var (turn, off, size) in new[] { (-30f, 50f, 15f), (-50, -50, 11), (-70, 50, 18), (-92, -48, 12), (-112, 46, 14), (-134, -44, 11) })
        {
            // The offset is added before Spiral widens the radius, so a star's distance from the
            // band grows along the way too.
            var at = Spiral(radius + off, turn);
            Sparks(c, green, (at.X, at.Y, size));
        }
    }

    /// <summary>The lamp pours out its light, from which tongues lick, and panes of its coloured glass fly along.</summary>
    void Beacon(SKCanvas c)
    {
        var amber = Solid("FFB21E", "FFE98A", "F07A12", "8A3E12");
        var stream = new Ribbon([.. Enumerable.Range(0, 15).Select(static i => Spiral(150, -4 - 11.8f * i))], Ribbon.Widths(0, 30, 42, 44, 38, 24, 0));
        // Each tongue starts on the middle line of the stream and bends further aside at every
        // point; the stream is painted afterwards and covers the roots.
        foreach (var (from, aside, wide) in new[] { (.12f, 78f, 16f), (.34f, 74, 18), (.42f, -56, 14) })
            DrawnLight.Fading(c, new Ribbon([stream.Beside(from, 0), stream.Beside(from + .16f, -aside * .5f), stream.Beside(from + .32f, -aside * .84f),
                stream.Beside(from + .48f, -aside)], Ribbon.Widths(wide, wide * 1.2f, wide * .7f, 0)), amber);
        DrawnLight.Fading(c, stream, amber);
        foreach (var (turn, off, size, spin) in new[] { (-30f, 54f, 1f, 12f), (-54, -62, .8f, -30), (-66, 84, .7f, 60), (-96, 78, 1.1f, 34),
            (-122, -76, .7f, 10), (-134, 76, .8f, -20), (-160, 52, .6f, 40) })
        {
            var (at, glass) = (Spiral(156 + off, turn), Tone.Hex(turn < -90 ? "5AA0F4" : "FFB836"));
            c.Move(at.X, at.Y, () => c.Facets([new(0, -24), new(14, 0), new(0, 24), new(-14, 0)], glass, .44f, 2.6f), size, spin);
        }
    }

    /// <summary>
    /// A turn of 0 points along +y and 90 along +x, so negative turns run to the left. The radius
    /// grows by 45% over a half turn either way: 190 at -150 gives 190 * 1.375 = 261.25.
    /// </summary>
    static SKPoint Spiral(float radius, float turn) => Around(0, 0, radius * (1 + .45f * MathF.Abs(turn) / 180), turn);

    /// <summary>Fire bursts out of the mouth of the cannon, and rockets that end in stars fly off.</summary>
    public void Salute(SKCanvas c) => c.Move(ShoulderCannon.Muzzle.X, ShoulderCannon.Muzzle.Y, () =>
    {
        (float Turn, float Far)[] flames = [(38, 120), (52, 176), (70, 160), (84, 246), (104, 196), (124, 292), (146, 200), (168, 240), (186, 150)];
        // it shines forwards, and leaves the brass its colour
        c.Spot(130, -52, 150, 150, Gold.Light.Fade(.7f), .2f);
        Blaze(c, Gold, [.. flames.Select(static flame =>
        {
            var (from, to) = (Around(0, 0, 6, flame.Turn), Around(0, 0, flame.Far, flame.Turn));
            // Commas part x from y in these strings, so the numbers are written invariantly; a
            // culture with decimal commas would spoil the points.
            return (FormattableString.Invariant($"{from.X},{from.Y} {(from.X + to.X) / 2},{(from.Y + to.Y) / 2} {to.X},{to.Y}"), 30f);
        })]);
        c.Spot(22, -9, 52, 52, Tone.White, .5f);
        var (violet, blue, pink) = (Glowing("A45CF0", "E4B4FF", "7A34D0"), Glowing("2CC8E8", "B4F6FF", "1490C4"), Glowing("F0509C", "FFB4D8", "C42A78"));
        foreach (var (turn, far, bend, tone) in new[] { (62f, 292f, -22f, violet), (92, 326, 16, blue), (154, 316, -18, pink), (190, 300, 20, violet) })
        {
            // The bend shrinks from full at the tail to .7 and then nothing at the head, which
            // curves the trail: turn 62 with bend -22 passes through 84, 77.4 and 62 degrees.
            var (from, middle, head) = (Around(0, 0, 40, turn - bend), Around(0, 0, far * .66f, turn - bend * .7f), Around(0, 0, far, turn));
            Burn(c, tone, 7, Streak([from, middle, head], 2, 6, 11, 12));
            Burn(c, tone, 9, Geo.Star(head.X, head.Y, 40, 5, .5f, 2, turn));
        }
        Sparks(c, Gold, (250, -112, 14), (176, -214, 11), (60, -292, 12), (286, 20, 10));
    });
}
