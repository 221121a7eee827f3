using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What a weapon draws after itself where this has a substance: painted as the figures are, with a contour, a light side and a shaded one.</summary>
static class LightBand
{
    public static void Draw(SKCanvas c, Ribbon band, Shades tone)
    {
        using var whole = band.Outline;
        c.Soft(whole, tone.Base.Fade(.6f), 9);
        c.Line(whole, tone.Line, 4.4f);
        c.Fill(whole, tone.Base);
        var dark = band.DarkEdge;
        c.Inside(whole, () =>
        {
            foreach (var (from, to, colour) in new[] { (.28f, 1.1f, tone.Shade), (-.86f, -.5f, tone.Light), (-.4f, -.28f, tone.Light) })
            {
                using var stripe = band.Slice(.03f, .97f, t => dark * (from + .09f * MathF.Sin(t * 13)),
                    t => dark * (from + (to - from) * MathF.Sin(t * MathF.PI) + .09f * MathF.Sin(t * 13 + 1)));
                c.Fill(stripe, colour);
            }
        });
    }
}
