/*
 * Paints a brass lamp, from its foot up along the bent stem to the head. The head is drawn upright
 * in its own coordinates and then moved to the stem's end and tilted as a whole, so light, cap,
 * glass and rim keep together. Shade paints the glass bell with its glow and reflections.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>One of brass with a shade of green glass. Its foot is on 0; it bows to the left.</summary>
static class DeskLamp
{
    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        // The layer can change the glass alone; brass and light are fixed.
        var (glass, brass, light) = (Shades.Of(layer.Or(Tone.Hex("1E9A6A"))), Shades.Of(Tone.Hex("FFC84A")), Tone.Hex("FFE2A0"));
        c.Spot(6, 10, 110, 22, Tone.Night.Fade(.45f), .5f);
        // The thickness of the foot, painted before the oval top that covers its upper part.
        using var side = Curve.Closed("-76,-5! -74,10 0,24 74,10 76,-5! 0,10");
        c.Rim(side, brass.Line, 2);
        c.Metal(side, brass);
        using var foot = Curve.Oval(0, -5, 75, 17);
        c.Part(foot, brass, 2.2f, .4f);
        c.Stroke($"-56,-9 -20,-17 26,-17", 4, Tone.White.Fade(.8f), .5f, .3f);
        c.Cord($"0,-8 26,-110 22,-220 -22,-296 -58,-306", brass, 15, 10);
        c.Trace($"-3,-20 22,-110 18,-218 -24,-291", Tone.White.Fade(.8f), 2);
        // Must stay at the end of the stem, -58,-306. The turn of 24 swings the opening to the
        // left.
        c.Move(-58, -312, () =>
        {
            // Comes before the glass, so that the beam seems to start behind the rim. It fades to
            // nothing at its far end.
            c.Layer(SKBlendMode.Screen, () => c.Fill(Curve.Poly(-62, 90, 62, 90, 190, 380, -150, 380), light.Fade(.62f), light.Fade(0)), 9);
            using var cap = Curve.Closed("-17,-22 0,-28 17,-22 24,-4! -24,-4!");
            c.Rim(cap, brass.Line, 2);
            c.Metal(cap, brass);
            Shade(c, glass, light);
            // The dark line is 2 wider than the brass one over it, which leaves a border of 1 on
            // both sides. Both follow the lower edge of the glass and hide it.
            c.Stroke($"-79,85 -40,96 0,99 40,96 79,85", 5.4f, brass.Line, .5f, .7f);
            c.Stroke($"-79,84 -40,95 0,98 40,95 79,84", 3.4f, brass.Base, .5f, .7f);
        }, turn: 24);
    }

    /// <summary>The bulb shines through it below, and a window is mirrored in it above.</summary>
    static void Shade(SKCanvas c, Shades glass, SKColor light)
    {
        using var opening = Curve.Oval(0, 84, 78, 17);
        c.Fill(opening, Tone.Hex("FFFBE8"), light);
        using var shade = Curve.Closed("-24,-8 0,-14 24,-8 54,34 78,84! 40,95 0,98 -40,95 -78,84! -54,34");
        c.Rim(shade, glass.Line, 3);
        // Runs down the height of the bell, darkest by the cap and yellowish green where the bulb
        // is near.
        c.Fill(shade, new SKPoint(0, -12), new SKPoint(0, 98), glass.Shade.Mix(glass.Line, .3f), glass.Base, glass.Base.Mix(Tone.Hex("B8FF9A"), .55f));
        c.Inside(shade, () =>
        {
            c.Spot(6, 74, 50, 34, Tone.Hex("F4FFC0").Fade(.8f), .1f);
            c.Stroke($"66,86 46,36 20,0", 13, glass.Line.Fade(.45f), .4f, .2f);
            using var window = Curve.Closed("-34,14! -18,4! -24,40! -46,52!");
            c.Fill(window, Tone.White.Fade(.85f));
            // Two bars in the colour of the glass part the mirrored window into four panes.
            c.Trace($"-25,8! -36,48!", glass.Base, 2.6f);
            c.Trace($"-42,30! -20,20!", glass.Base, 2.6f);
            c.Stroke($"-52,58 -60,72 -66,84", 5, Tone.White.Fade(.6f), .4f, .3f);
        });
    }
}
