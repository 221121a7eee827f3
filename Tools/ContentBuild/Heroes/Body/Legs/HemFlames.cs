/*
 * Paints six flames in three colours along the hem of one leg, each a ribbon that tapers to
 * nothing at its tip.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>They are printed on shorts, and lick up from the hem.</summary>
static class HemFlames
{
    /// <param name="hem">how far down the leg it lies</param>
    public static void Draw(SKCanvas c, Ribbon leg, int side, float hem)
    {
        // The order matters: the smaller, paler flames must come last to lie on the red. From a
        // hem at .27, the tallest reaches .12 in red, .165 in orange and .21 in yellow.
        foreach (var (share, tone) in new[] { (1f, Tone.Hex("F0384A")), (.7f, Tone.Hex("FF9A2E")), (.4f, Tone.Hex("FFE45A")) })
            foreach (var (foot, tip, high) in new[]
            {
                (.9f, .98f, .09f), (.56f, .7f, .14f), (.2f, .3f, .1f), (-.16f, 0f, .15f), (-.52f, -.4f, .1f), (-.88f, -.74f, .13f),
            })
            {
                var rise = high * share;
                c.Fill(new Ribbon([At(hem + .01f, foot), At(hem - rise * .4f, foot - .08f), At(hem - rise * .75f, tip), At(hem - rise, tip - .08f)],
                    Ribbon.Widths(15 * share, 14 * share, 7 * share, 0)).Outline, tone);
            }

        // Turned by side, so that both legs mirror each other and positive places lie towards the
        // outer edge.
        SKPoint At(float along, float across) => leg.Point(along, -side * across);
    }
}
