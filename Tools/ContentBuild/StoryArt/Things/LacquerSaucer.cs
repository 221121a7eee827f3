/*
 * Paints a saucer round a point that the caller gives, from the lowest part upwards: the foot, the
 * plate over it, then the rim and the ring of the hollow.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Under a cup that is offered to somebody; its foot stands in the hollow at 0.</summary>
static class LacquerSaucer
{
    static readonly Shades _lacquer = Shades.Of(Tone.Hex("8E3450")), _rim = Shades.Of(Tone.Hex("E8A848"));

    public static void Draw(SKCanvas c, float x, float y) => c.Move(x, y, () =>
    {
        using var below = Curve.Oval(0, 9, 96, 23);
        using var top = Curve.Oval(0, 0, 112, 27);
        using var hollow = Curve.Oval(0, 1, 62, 14);
        c.Part(below, _lacquer, 3, .2f);
        c.Line(top, _lacquer.Line, 5);
        c.Fill(top, _lacquer.Shade, _lacquer.Base, _lacquer.Light);
        c.Inside(top, () =>
        {
            c.Stroke($"-98,6 -60,20 -8,24", 6, Tone.White.Fade(.5f), .4f, .2f);
            c.Spot(6, 4, 74, 17, _lacquer.Line.Fade(.8f), .4f);
        });
        c.Line(top, _rim.Base, 2.4f);
        c.Line(hollow, _lacquer.Line, 2.4f);
    });
}
