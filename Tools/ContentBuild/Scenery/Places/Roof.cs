/*
 * Paints a roof terrace in front of the city. The skyline goes straight onto the canvas first,
 * then the deck and the rail cover its lower part, and plants, telescope and bulbs follow because
 * they stand nearer than the rail. Deck and Rail share Edge, and the light pools come last so that
 * they fall on what is already there.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Pieces;
using Pelso.ContentBuild.Scenery.Skyline;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Places;

/// <summary>The roof of the town hall, with the whole city before one's feet. The telescope costs nothing and shows what is near.</summary>
static class Roof
{
    /// <summary>
    /// Depth at which the deck ends and the rail stands. What belongs in front of the rail needs a
    /// smaller depth, as the plants at 520 and 470 have.
    /// </summary>
    const float Edge = 536;

    public static void Paint(Stage s)
    {
        s.Canvas.Skyline(s.Light.Air, 604, 12, 1, 985);
        Deck(s);
        Rail(s);
        s.Front(-262, 0, 520, () => s.Plant(122, Hue.Leaf, Tone.Paper));
        s.Front(-316, 0, 470, () => s.Flowers(120, Tone.Hex("FF7FA8"), Tone.Hex("FFE48F"), Hue.Wood));
        s.Front(252, 0, 526, () => Telescope(s));
        Bulbs(s);
        foreach (var x in new[] { -230f, 0, 230 }) s.Pool(x, 470, 170, Hue.Warm.Fade(s.Dark ? .6f : .2f));
        foreach (var x in new[] { 120f, 1240 }) s.Flood(P(x, 480), 260, Hue.Warm.Fade(.5f));
    }

    static void Deck(Stage s) => s.Level(-520, 0, Edge, () =>
    {
        var wood = Tone.Hex("F0CFAE");
        s.Wash(0, 0, 1040, 200, wood.Shade(.5f), wood.Light());
        // 26 planks of 40 fill the width of 1040. Colour changes by threes and strength by twos,
        // so the pattern repeats only after six planks. The nails alternate between 12 and 72 from
        // the edge.
        for (var i = 0; i < 26; i++)
        {
            s.Rect(i * 40, 0, 40, 200, (i % 3 == 0 ? Hue.Oak : Tone.White).Fade(i % 2 == 0 ? .1f : .03f));
            s.Rect(i * 40, 0, 1.6f, 200, Hue.Oak.Fade(.55f));
            s.Dot(i * 40 + 20, 12 + i % 2 * 60, 1.6f, Hue.Oak.Fade(.6f));
        }
        s.Wash(0, 0, 1040, 14, Tone.Dusk.Fade(.35f), Tone.Dusk.Fade(0));
    });

    /// <summary>
    /// The origin lies 62 above the deck and y runs downwards, so posts 64 long end 2 below the
    /// deck's surface.
    /// </summary>
    static void Rail(Stage s) => s.Front(-420, 62, Edge, () =>
    {
        for (var i = 0; i < 11; i++)
        {
            var x = i * 80f;
            s.Lit(() => s.Wash(x + 3, 6, 74, 54, Tone.White.Fade(s.Dark ? .12f : .5f), Tone.HoloCyan.Fade(s.Dark ? .1f : .24f)));
            // Made anew for each pane and disposed at the end of the round, after it has been
            // filled.
            using var flash = Poly(0, P(x + 34, 6), P(x + 48, 6), P(x + 38, 60), P(x + 24, 60));
            s.Fill(flash, Tone.White.Fade(.28f));
            s.Panel(x - 2, 0, 5, 64, Hue.Steel, 1, .8f);
        }
        // The two bars come after the loop to cover the ends of the posts.
        s.Panel(-6, -4, 860, 7, Tone.White, 3, 1, 0);
        s.Panel(-6, 58, 860, 6, Hue.Steel.Light(), 1, 1, 0);
    });

    static void Telescope(Stage s)
    {
        s.Panel(-11, -69, 22, 18, Hue.Iron, 3, 1.2f);
        // Only the tube is tilted, about a point just above the clamp, which itself stays level.
        s.Move(0, -74, () =>
        {
            s.Panel(-30, -12, 60, 22, Tone.Pink, 8, 1.4f, .2f);
            s.Panel(24, -15, 14, 28, Tone.Paper, 4, 1.4f);
            s.Panel(-38, -7, 12, 13, Hue.Iron, 3, 1.2f);
        }, turn: 24);
    }

    /// <summary>
    /// The colours repeat every four bulbs: i = 5 takes Candy[4]. Bulb 15 is the one that gets
    /// false.
    /// </summary>
    static void Bulbs(Stage s) => s.Front(0, 232, 520, () =>
        s.Rope(P(-400, 0), P(400, -30), 26, 22, Tone.Dusk, (i, p) => s.Bulb(p, 4.4f, Hue.Candy[new[] { 2, 4, 6, 0 }[i % 4]], i != 15), 1.4f));
}
