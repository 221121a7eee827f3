/*
 * Paints a baguette lying along the x axis, with the place where it is held at 0,0. Draw lays down
 * the crust, then the cuts and a shine kept inside the loaf, and last the paper, which has to
 * cover what is below it.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Haru passes it on like the baton of a relay. The baker has wrapped it where one holds it.</summary>
static class Baguette
{
    static readonly Shades _crust = Shades.Of(Tone.Hex("E09A4A")), _paper = Shades.Of(Tone.Paper);

    public static void Draw(SKCanvas c)
    {
        using var loaf = Curve.Closed($"-82,0 -74,-18 -40,-21 20,-22 70,-31 150,-31 206,-18 224,2 204,21 150,32 70,32 20,22 -40,20 -74,17");
        c.Rim(loaf, _crust.Line, 3);
        // The first colour belongs to y 31, so the loaf is light along its larger y, where the
        // shine also runs. Base stands twice to keep the middle even.
        c.Fill(loaf, new SKPoint(0, 31), new SKPoint(0, -31), _crust.Light, _crust.Base, _crust.Base, _crust.Shade, _crust.Shade.Mix(_crust.Line, .35f));
        c.Inside(loaf, () =>
        {
            foreach (var x in new[] { 72, 112, 152, 188 }) Cut(c, x);
            c.Stroke($"60,24 120,25 186,17", 4, Tone.White.Fade(.6f), .4f, .2f);
        });
        Wrapper(c, loaf);
    }

    /// <summary>The knife's cuts have opened in the oven, and show the crumb.</summary>
    static void Cut(SKCanvas c, float x)
    {
        using var cut = Curve.Closed($"{x - 15},-20! {x - 2},-17 {x + 13},-1 {x + 19},17! {x + 3},14 {x - 10},-2");
        // The copy changes the outline alone, so the pale crumb is edged in crust colour.
        c.Part(cut, Shades.Of(Tone.Hex("FFEFC4")) with { Line = _crust.Line.Mix(_crust.Shade, .3f) }, 2, .3f);
    }

    static void Wrapper(SKCanvas c, SKPath loaf)
    {
        using var sheet = Curve.Closed($"-58,-25! 0,-25 48,-37! 58,-22! 48,-10! 62,4! 50,18! 58,38! 0,26 -58,25! -50,0");
        // The shadow is held inside the loaf, while the sheet itself may stand out beyond it.
        c.Inside(loaf, () => c.Throw(sheet, 8, 2));
        c.Part(sheet, _paper, 2.6f, .8f);
        c.Inside(sheet, () =>
        {
            foreach (var x in new[] { -52, -24, 4, 32 }) c.Trace($"{x - 6},-44 {x + 4},0 {x - 2},44", Tone.Hex("3FA7C9"), 7);
            c.Stroke($"-70,-24 -20,-31 40,-31", 12, _paper.Shade.Fade(.7f), .4f, .3f);
            c.Edge(sheet, _paper);
        });
    }
}
