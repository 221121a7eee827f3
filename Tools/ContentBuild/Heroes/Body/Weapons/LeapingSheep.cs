using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>One of those that are counted before falling asleep; it leaps to the right.</summary>
static class LeapingSheep
{
    /// <param name="stretched">how far its legs reach out: from 0, drawn in, to 1</param>
    public static void Draw(SKCanvas c, float stretched)
    {
        var (wool, face) = (Shades.Of(Tone.Hex("C8B8F4")), Shades.Of(Tone.Hex("5A4690")));
        foreach (var (x, y, side, far) in new[] { (-24f, 14f, -1, 1f), (-12, 18, -1, .7f), (16, 18, 1, .7f), (26, 12, 1, 1f) })
        {
            // hind legs push off behind, forelegs are thrown ahead, and all bend at the knee
            var reach = side * far * (8 + 18 * stretched);
            var leg = new Ribbon(Curve.Points($"{x},{y} {x + reach * .7f},{y + 17} {x + reach * (.1f + 1.4f * stretched)},{y + 33 - 8 * stretched}"),
                Ribbon.Widths(6.4f, 4.4f, 4));
            using (var whole = leg.Outline) c.Part(whole, face, 3, .2f, false);
            using var hoof = leg.Slice(.76f, 1, _ => -1.2f, _ => 1.2f);
            c.Part(hoof, face with { Base = face.Line }, 2, 0);
        }
        using var fleece = new[] { (-30f, 2f, 15f), (-16, -14, 17), (6, -18, 18), (24, -8, 16), (20, 10, 15), (0, 14, 17), (-18, 13, 15), (0, 0, 20) }
            .Select(static puff => Geo.Disc(puff.Item1, puff.Item2, puff.Item3)).United();
        c.Soft(fleece, wool.Base.Fade(.7f), 8);
        c.Line(fleece, face.Base, 4);
        c.Fill(fleece, Tone.White);
        c.Crescent(fleece, new(-3, -7), wool.Base);
        c.Part($"30,-24 46,-22 54,-8 46,2 34,-2 28,-12", face, .4f);
        c.Part($"32,-20! 22,-16 20,-6 28,-10", face, 0);
        c.Spot(44, -12, 2.6f, 2.6f, Tone.White, .8f);
    }
}
