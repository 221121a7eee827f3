/*
 * Paints a ring on the still Standing alone; a soft shadow goes down first, then the outline, the
 * gold and last the reflections, each over the one before.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Gold around a singer's wrist, in which the lights of the stage are seen.</summary>
static class Bangle
{
    public static void Draw(SKCanvas c, string still)
    {
        if (still == "Standing") c.Move(628, 322, () => Ring(c), 1.04f, 7);
    }

    static void Ring(SKCanvas c)
    {
        const int half = 28;
        var gold = Shades.Of(Tone.Gold);
        c.Layer(SKBlendMode.Multiply, () => c.Trace($"{-half + 3},9 0,19 {half - 3},9", Tone.Hex("D8808C"), 10), 2);
        using var ring = Curve.Closed($"{-half - 4},-8! 0,3 {half + 4},-8! {half + 5},7! 0,19 {-half - 5},7!");
        c.Line(ring, Tone.Hex("6A2438"), 5);
        c.Fill(ring, gold.Light, gold.Base, gold.Shade);
        c.Inside(ring, () =>
        {
            c.Trace($"{-half - 4},-3 0,8 {half + 4},-3", Tone.Hex("FFF6C8"), 3);
            // The streaks start at -15.4 and 9.8 and run from -10 to 22, past both edges of the
            // ring, so it takes the clip of Inside to end them on the gold.
            foreach (var (from, wide) in new[] { (-half * .55f, 9f), (half * .35f, 5f) })
                c.Trace($"{from},-10 {from + 3},22", Tone.White.Fade(.85f), wide);
            c.Trace($"{half * .8f},-12 {half * .84f},20", Tone.Hex("B8508C").Fade(.7f), 8);
        });
    }
}
