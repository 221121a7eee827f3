/*
 * Paints an arched mirror from back to front: the gilded slab, the glass with its sky, ground and
 * gleams, the outlines, a row of beads, and a shell on the top. Arch makes the outline for slab,
 * glass and bead line from a radius alone, so the three stay concentric above and end on one foot.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The tall mirror at the end of a street of mirrors, in a gilded frame with a shell on its top. Its arch is round 0.</summary>
static class MirrorGate
{
    const float Radius = 150, Wide = 26, Foot = 700;

    static readonly Shades _gold = Shades.Of(Tone.Hex("F4B848")), _pearl = Shades.Of(Tone.Hex("FFF0DC"));

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        using var outer = Arch(Radius + Wide);
        using var inner = Arch(Radius);
        c.Throw(outer, 9, 14);
        c.Part(outer, _gold, 3, .9f);
        c.Inside(inner, () =>
        {
            Skies.Noon(c, 210);
            using var ground = Geo.Round(new(-Radius, 196, Radius, Foot), 0);
            c.Fill(ground, Tone.Hex("B8C4F4"), Tone.Hex("7A86D0"));
            c.Wash(SKBlendMode.Multiply, new SKPoint(0, -Radius), new SKPoint(0, Foot), layer.Or(Tone.Hex("7AB8F8")), Tone.Hex("D8E4FF"));
            foreach (var (x, wide) in new[] { (-150, 34), (-96, 12), (84, 46) })
            {
                // Each band leans 210 to the right on its way up: the first runs from -150..-116
                // at the foot to 60..94 at the top. What leaves the arch is cut by the clip.
                using var gleam = Curve.Poly(x, Foot, x + 210, -Radius, x + 210 + wide, -Radius, x + wide, Foot);
                c.Fill(gleam, Tone.White.Fade(.34f));
            }
            c.Crescent(inner, new(10, 8), Tone.Hex("3A4AA0").Fade(.5f));
        });
        c.Line(inner, _gold.Line, 3);
        using var bead = Arch(Radius + Wide * .5f);
        c.Line(bead, _gold.Shade, 10);
        using var way = new SKPathMeasure(bead);
        // Beads of radius 5 stand 15 apart along the path; where it closes, the last gap is
        // whatever its length leaves over.
        for (var at = 0f; at < way.Length; at += 15)
        {
            way.GetPosition(at, out var place);
            using var pearl = Geo.Disc(place.X, place.Y, 5);
            c.Part(pearl, _gold, 1.4f, .6f);
            c.Spot(place.X - 1.4f, place.Y - 1.6f, 1.8f, 1.6f, Tone.White, .7f);
        }
        Shell(c);
    }

    static SKPath Arch(float radius)
    {
        using var round = Geo.Disc(0, 0, radius);
        using var below = Geo.Round(new(-radius, 0, radius, Foot), 0);
        // The box overlaps the lower half of the disc, so the union has no seam at y 0. The caller
        // disposes of it.
        return new[] { round, below }.United();
    }

    static void Shell(SKCanvas c) => c.Move(0, -Radius - 6, () =>
    {
        foreach (var side in new[] { -1, 1 })
            c.Part($"{side * 18},2! {side * 44},-20 {side * 72},-12 {side * 84},12 {side * 70},24 {side * 62},12 {side * 50},6 {side * 30},16", _gold, .8f);
        // From the outermost pair inwards, so the upright one lies on top. All turn about 0,12,
        // which the boss then covers.
        foreach (var turn in new[] { -64, 64, -42, 42, -21, 21, 0 })
            c.Move(0, 12, () => c.Part($"-4,0! -13,-40 0,-54 13,-40 4,0!", _pearl, .8f), turn: turn);
        using var boss = Geo.Disc(0, 12, 12);
        c.Part(boss, _gold, 2.2f, .8f);
    });
}
