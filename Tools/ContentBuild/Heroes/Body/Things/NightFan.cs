/*
 * Paints an open folding fan around a pivot at 0,0. Positions are polar: Tip turns a rib number,
 * which may be a fraction, and a distance from the pivot into a point, and the sheet, folds, ribs,
 * moon, clouds and stars are all placed through it. Draw fills the sheet, clips the night sky and
 * the fold shadows to it, and then lays ribs, gilt edge and pivot on top.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Yue's: the full moon over clouds, painted across folded paper between gilded ribs.</summary>
static class NightFan
{
    const int Ribs = 8;
    const float Spread = 17, Inner = 84, Outer = 188;

    public static void Draw(SKCanvas c, Shades paper) => c.Move(0, -22, () =>
    {
        // The outer edge runs one way and the inner edge is reversed, so that the polygon closes
        // as a band and does not cross itself.
        using var sheet = Geo.Poly(0, [.. Edge(Outer), .. Edge(Inner).Reverse()]);
        c.Rim(sheet, paper.Line, 3);
        c.Fill(sheet, new SKPoint(0, Outer), new SKPoint(0, 20), Tone.Hex("3A1E86"), paper.Base, paper.Base.Mix(Tone.Hex("FF9CCB"), .5f));
        c.Inside(sheet, () =>
        {
            Sky(c);
            // every second fold leans away from the light
            for (var i = 0; i < Ribs; i += 2)
            {
                // The strip is 4 too long at both ends, and the clip trims it flush with the
                // paper. Coming after Sky, it shades the painting as well.
                using var fold = Geo.Poly(0, Tip(i, Outer + 4), Tip(i + 1, Outer + 4), Tip(i + 1, Inner - 4), Tip(i, Inner - 4));
                c.Fill(fold, Tone.Night.Fade(.2f));
            }
        });
        // Eight folds need nine ribs. They run to 92, a little over the paper's inner edge at 84;
        // the two outermost go on to 190, past its outer edge.
        for (var i = 0; i <= Ribs; i++) Rib(c, Tip(i, 92), Tip(i, 190), i is 0 or Ribs);
        foreach (var (from, to) in Edge(Outer - 3).Zip(Edge(Outer - 3).Skip(1))) c.Trace($"{from.X},{from.Y}! {to.X},{to.Y}!", Tone.Gold, 4);
        using var pivot = Geo.Disc(0, 0, 7);
        c.Part(pivot, Shades.Brass, 1.8f, .4f);
    });

    static void Sky(SKCanvas c)
    {
        var moon = Tip(5.3f, 142);
        c.Spot(moon.X, moon.Y, 56, 56, Tone.Hex("FFE7A0").Fade(.6f), .3f);
        using (var disc = Geo.Disc(moon.X, moon.Y, 31)) c.Fill(disc, Tone.Hex("FFF8D8"), Tone.Hex("FFD061"));
        // This cloud is painted after the moon because it covers the moon's lower part: the disc
        // reaches down to 111, the middle head up to 135.
        Cloud(c, (6.2f, 106, 9), (5.8f, 112, 14), (5.3f, 117, 18), (4.8f, 111, 13), (4.45f, 106, 8));
        Cloud(c, (.75f, 138, 8), (1.05f, 142, 13), (1.45f, 148, 17), (1.85f, 143, 12), (2.15f, 140, 8));
        foreach (var (rib, reach, size) in new[] { (.6f, 166f, 7f), (2.9f, 128, 7), (3.2f, 164, 10), (6.9f, 168, 9), (7.5f, 152, 5) })
        {
            using var star = Geo.Star(Tip(rib, reach).X, Tip(rib, reach).Y, size, 4, .34f);
            c.Fill(star, Tone.Gold);
        }
    }

    /// <summary>It lies along the fan, and its round heads are highest in the middle.</summary>
    static void Cloud(SKCanvas c, params (float Rib, float Reach, float Size)[] heads)
    {
        // All heads are first painted gold and 2.2 larger, then again in their own size. Done head
        // by head, the gold would cut through neighbours; this way it shows only round the whole
        // cloud.
        foreach (var grow in new[] { 2.2f, 0 })
            foreach (var (rib, reach, size) in heads)
            {
                var at = Tip(rib, reach);
                using var head = Geo.Disc(at.X, at.Y, size + grow);
                if (grow > 0) c.Fill(head, Tone.Gold);
                else c.Fill(head, Tone.Hex("FFF6FF"), Tone.Hex("D9B4F2"));
            }
    }

    static void Rib(SKCanvas c, SKPoint tip, SKPoint edge, bool isGuard)
    {
        c.Trace($"0,0! {tip.X},{tip.Y}!", Tone.Bronze, 8);
        c.Trace($"0,0! {tip.X},{tip.Y}!", Tone.Gold, 4.5f);
        if (isGuard) c.Trace($"{tip.X},{tip.Y}! {edge.X},{edge.Y}!", Tone.Gold, 6);
    }

    static SKPoint[] Edge(float reach) => [.. Enumerable.Range(0, Ribs + 1).Select(rib => Tip(rib, reach))];

    static SKPoint Tip(float rib, float reach)
    {
        // Rib 4 points straight along y, and a step is 17 degrees, so ribs 0 and 8 lie at -68 and
        // 68. Tip(5.3f, 142) is at 22.1 degrees, about (53, 132).
        var (sin, cos) = MathF.SinCos((rib - Ribs / 2f) * Spread * MathF.PI / 180);
        return new(sin * reach, cos * reach);
    }
}
