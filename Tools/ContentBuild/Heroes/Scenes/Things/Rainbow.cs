/*
 * Draws whole rings in a layer of their own and then fades out their lower half there, so that the
 * fade does not eat into the picture behind.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Its middle is at 0, where its ends dissolve.</summary>
static class Rainbow
{
    const float Radius = 300, Wide = 17;

    static readonly SKColor[] _bands =
        [Tone.Hex("FF7A8E"), Tone.Hex("FFA860"), Tone.Hex("FFE06A"), Tone.Hex("8CE4A0"), Tone.Hex("74C4FF"), Tone.Hex("B49CFF")];

    public static void Draw(SKCanvas c, SceneLayer layer) => c.Layer(SKBlendMode.SrcOver, () =>
    {
        foreach (var (i, band) in _bands.Index())
        {
            // The radii go 300, 283, 266 and so on down to 215; lines are 1 wider than this step,
            // so that no gap shows between neighbours.
            using var ring = Geo.Disc(0, 0, Radius - i * Wide);
            c.Line(ring, band, Wide + 1);
        }
        using var rim = Geo.Disc(0, 0, Radius + Wide / 2);
        c.Line(rim, Tone.White.Fade(.8f), 4);
        c.Wash(SKBlendMode.DstIn, new SKPoint(0, -130), new SKPoint(0, 20), Tone.White, Tone.White.Fade(0));
    });
}
