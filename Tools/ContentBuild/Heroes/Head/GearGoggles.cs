/*
 * Draws goggles high on the head, in coordinates where the face's middle is x = 0 and up is
 * negative. Draw lays down straps, then glasses, then the bridge, so each covers the ends of what
 * came before; Glass draws round the origin and leaves placing and tilt to Draw.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Roku has made them out of two cog wheels, and pushes them up into his hair when nothing flies about.</summary>
static class GearGoggles
{
    const int Teeth = 10;

    static readonly Shades _bridge = Shades.Of(Tone.Hex("7A4630"));

    public static void Draw(SKCanvas c)
    {
        foreach (var side in new[] { -1, 1 })
        {
            // Starts at 66, under a cog that reaches at least 71, so no gap shows.
            using var strap = Curve.Closed($"{side * 66},-120! {side * 92},-114 {side * 112},-102! {side * 112},-82! {side * 90},-94 {side * 66},-100!");
            c.Throw(strap, 3, 8);
            c.Part(strap, _bridge, 2.4f, .4f);
        }
        foreach (var side in new[] { -1, 1 })
            c.Move(side * 40, -112, () => Glass(c), turn: side * 6);
        // Between teeth the cogs come in to about 9 from the middle, so ends at 10 still overlap
        // them.
        using var bridge = Curve.Closed($"-10,-120! 10,-120! 10,-106! -10,-106!");
        c.Part(bridge, _bridge, 2, .3f);
    }

    static void Glass(SKCanvas c)
    {
        using var builder = new SKPathBuilder();
        // Four points make a tooth: with 10 teeth, i = 0 and 1 lie at 4.5 and 13.5 degrees on
        // radius 38, 2 and 3 at 22.5 and 31.5 on 31.
        builder.AddPoly([.. Enumerable.Range(0, Teeth * 4).Select(i =>
        {
            var (sin, cos) = MathF.SinCos((i + .5f) * MathF.PI / 2 / Teeth);
            var radius = i % 4 < 2 ? 38 : 31;
            return new SKPoint(cos * radius, sin * radius);
        })], true);
        using var cog = builder.Detach();
        c.Throw(cog, 3, 9);
        c.Rim(cog, Shades.Brass.Line, 2.6f);
        c.Metal(cog, Shades.Brass);
        using var lens = Geo.Disc(0, 0, 23);
        c.Line(lens, Shades.Brass.Line, 4);
        c.Fill(lens, new SKPoint(-16, -18), new SKPoint(16, 20), Tone.Hex("FFF2A8"), Tone.Hex("FF9A3C"), Tone.Hex("C23A4E"));
        // Both glints have corners beyond radius 23, so they need this clip.
        c.Inside(lens, () =>
        {
            using var wide = Curve.Poly(-26, 10, 8, -28, 18, -28, -26, 22);
            c.Fill(wide, Tone.White.Thin(.8f));
            using var thin = Curve.Poly(-12, 26, 26, -16, 26, -10, -6, 26);
            c.Fill(thin, Tone.White.Thin(.6f));
        });
    }
}
