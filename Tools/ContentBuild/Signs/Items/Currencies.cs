/*
 * Draws the signs of gems, coins and the capsule from shapes with fixed coordinates, tinted from
 * the color passed in. Diamond and Diamonds share the outline in Gem; the other two signs build
 * their own. What is drawn later lies in front.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Items;

/// <summary>What one pays with.</summary>
static class Currencies
{
    /// <summary>
    /// All corners scale with r around (x, y). With r = 42 at the origin, the flat top lies at
    /// -33.6, the widest line at -8.4 and the point at 39.9.
    /// </summary>
    static void Gem(Stage s, float x, float y, float r, SKColor color) => s.Canvas.Facets(
        [P(x - r * .55f, y - r * .8f), P(x + r * .55f, y - r * .8f), P(x + r, y - r * .2f), P(x, y + r * .95f), P(x - r, y - r * .2f)], color, .5f, 2.2f);

    public static void Diamond(Stage s, SKColor color)
    {
        Gem(s, 0, 0, 42, color);
        s.Canvas.Sparkle(-18, -16, 12);
    }

    public static void Diamonds(Stage s, SKColor color)
    {
        Gem(s, -20, -12, 25, color.Mix(Tone.HoloPink, .5f));
        Gem(s, 21, -10, 25, color.Mix(Tone.Gold, .6f));
        // The largest stone comes last, in front of the other two, and alone keeps the color
        // unmixed.
        Gem(s, 0, 12, 32, color);
        s.Canvas.Sparkle(-12, 2, 10);
    }

    public static void Coins(Stage s, SKColor color)
    {
        // Piled from the bottom up in steps of 9, so that each coin leaves only the lower edge of
        // the one beneath in sight.
        foreach (var (x, y) in new[] { (14f, 26f), (14f, 17f), (14f, 8f) })
        {
            using var side = Oval(x, y, 28, 12);
            s.Part(side, color.Mix(Tone.Orange, .45f), 1.6f, .3f);
            using var top = Oval(x - 1, y - 1.5f, 21, 7.5f);
            s.Fill(top, color.Light());
        }
        // Drawn after the pile, which it partly covers.
        using var rim = Disc(-10, -8, 32);
        s.Part(rim, color.Mix(Tone.Orange, .4f), 2, .28f);
        using var face = Disc(-12, -10, 23);
        s.Fill(face, color.Light(), color);
        s.Text("P", -12, -10, 38, Tone.Orange.Mix(Tone.Ink, .25f), lean: 1);
    }

    /// <summary>A capsule with a stone in it, as it falls out of the machine in the corridor.</summary>
    public static void GachaPoint(Stage s, SKColor color)
    {
        using var ball = Disc(0, 0, 39);
        s.Part(ball, Tone.Hex("E9F4FF"), 2, 0);
        // The shapes run to 42 on both sides, past the ball's radius of 39, and count on being cut
        // off at its edge.
        s.Inside(ball, () =>
        {
            s.Canvas.Facets(Shard(0, 16, 30, 44, 3), Tone.HoloCyan.Mix(Tone.Blue, .3f), .34f, 1.4f);
            // The lower half hides the foot of the stone, which seems to stand in it.
            s.Rect(-42, 6, 84, 40, color);
            using var shade = Poly(0, P(-42, 36), P(42, 14), P(42, 42), P(-42, 42));
            s.Fill(shade, color.Shade(1.3f));
            // The band from 1 to 8 covers the seam at 6.
            s.Rect(-42, 1, 84, 7, color.Edge());
        });
        s.Text("PT", 0, 22, 23, Tone.White, outline: color.Edge(), lean: 1);
        s.Stroke("M-24 -18 Q-18 -28 -8 -30", Tone.White, 6);
    }
}
