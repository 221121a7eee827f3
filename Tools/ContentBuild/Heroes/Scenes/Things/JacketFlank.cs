/*
 * Draws one piece of cloth and holds its shading inside that shape: two shadows, an orange band
 * along the upper edge with a darker hem, and a crease. The far side is a plain upright cut at x
 * 60, without an outline.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The side of a jacket that an outstretched arm draws wide. Whoever leans there covers its far edge.</summary>
static class JacketFlank
{
    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        using var cloth = Curve.Closed("-41,-76! -20,-80 6,-86 40,-98! 60,-98! 60,124! -62,124! -50,60 -44,0 -42,-40");
        c.Fill(cloth, Tone.Hex("D4C2EC"), Tone.Hex("BCA4DE"));
        c.Inside(cloth, () =>
        {
            // Starts at -44, left of the cloth's corner at -41, so that Inside trims it flush and
            // no gap shows.
            c.Fill(Curve.Closed("-44,-80! 0,-90 40,-100! 30,-70 0,-62 -24,-56 -44,-50!"), Tone.Hex("9C80CC"));
            c.Fill(Curve.Closed("-12,-62! 4,-30 2,20 -14,70! -10,20 -10,-20"), Tone.Hex("9C80CC"));
            c.Fill(Curve.Closed("-46,-82! -20,-84 2,-92! -14,-70 -46,-56!"), Tone.Hex("F4A83C"));
            // Follows the orange band's lower edge, so the two have to be moved together.
            c.Trace($"-46,-55! -26,-63 -12,-71 2,-92!", Tone.Hex("C08A3C"), 6);
            c.Stroke($"-34,-60 -28,-20 -34,30", 3, Tone.Hex("6A3C7C").Fade(.7f), .3f, .1f);
        });
    }
}
