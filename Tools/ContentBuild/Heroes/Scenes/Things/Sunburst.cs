using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The sun as a poster shows it: a disc round 0, and above the ground a fan of beams with clear edges.</summary>
static class Sunburst
{
    const float Radius = 150, Far = 900;
    const int Beams = 9;

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        var (light, warm) = (layer.Or(Tone.Hex("FFDC5A")), Tone.Hex("FF8A5A"));
        for (var i = 0; i < Beams; i++)
            c.Move(0, 0, () =>
            {
                using var beam = Curve.Poly(0, 0, -Far * .11f, -Far, Far * .11f, -Far);
                c.Fill(beam, new SKPoint(0, -Radius), new SKPoint(0, -Far * .7f), light.Mix(Tone.White, .3f).Fade(.7f), light.Fade(.12f));
            }, turn: (i - Beams / 2) * 25);
        using var ring = Geo.Disc(0, 0, Radius + 14);
        c.Fill(ring, light.Mix(Tone.White, .75f));
        using var disc = Geo.Disc(0, 0, Radius);
        c.Fill(disc, light.Mix(Tone.White, .2f), light, light.Mix(warm, .7f));
    }
}
