/*
 * Paints a burning lantern below its handle, in coordinates where y grows from the handle to the
 * tank. Draw works from back to front: handle and tubes, then the lit glass, the guard wires
 * across it, and last the hood and the tank, which hide the open ends of what was painted before.
 * Metal pieces that look round get their light from Spun, which fits one gradient to the width of
 * each.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Of old brass: air comes down its two tubes, so that no wind puts it out. Its handle is held above 0,0.</summary>
static class StormLantern
{
    static readonly Shades _brass = Shades.Of(Tone.Hex("D99A3C")), _iron = Shades.Of(Tone.Dusk);

    public static void Draw(SKCanvas c)
    {
        // The same line is drawn wide and dark, then narrow and golden, which leaves an outline of
        // 2.5 on both sides. Its ends at y 66 vanish under the hood.
        foreach (var (tone, width) in new[] { (_brass.Line, 10), (Shades.Of(Tone.Gold).Base, 5) })
            c.Trace($"-27,66! -29,34 -18,-4 0,-22 18,-4 29,34 27,66!", tone, width);
        foreach (var side in new[] { -1, 1 }) Tube(c, side);
        Glass(c);
        foreach (var y in new[] { 88, 126 }) Wire(c, y);
        Hood(c);
        Tank(c);
    }

    static void Tube(SKCanvas c, int side)
    {
        // side mirrors the points. The tube begins at y 48 and ends at 154, behind hood and tank,
        // so both must be painted later.
        using var tube = new Ribbon(Curve.Points($"{side * 14},48 {side * 38},50 {side * 47},68 {side * 47},128 {side * 34},154"), _ => 4.6f).Outline;
        c.Rim(tube, _brass.Line, 2.4f);
        c.Metal(tube, _brass);
        // The offset is not multiplied by side: the gleams lie at -48.4 and 45.6, to the left on
        // both tubes, as from one lamp.
        c.Stroke($"{side * 47 - 1.4f},70 {side * 47 - 1.4f},124", 2, Tone.White.Fade(.85f), .3f, .3f);
    }

    static void Glass(SKCanvas c)
    {
        using var glass = Curve.Closed($"-22,66! 22,66! 35,86 37,108 24,142! -24,142! -37,108 -35,86");
        c.Rim(glass, _iron.Line, 2.6f);
        var (edge, warm) = (Tone.Hex("F2A038"), Tone.Hex("FFE08A"));
        c.Fill(glass, new SKPoint(-37, 0), new SKPoint(37, 0), edge, warm, Tone.Hex("FFF6D0"), warm, edge);
        c.Inside(glass, () =>
        {
            c.Part($"-9,132! 9,132! 9,146! -9,146!", _iron, 0);
            // Largest first, as each flame lies within the one before. wide is half the width, top
            // the height of the point; they share a foot at 134.
            foreach (var (wide, top, tone) in new[] { (12f, 78f, "FF8A1E"), (8.5f, 90, "FFD24A"), (5, 104, "FFFFFF") })
            {
                using var flame = Curve.Closed($@"1,{top}! {wide * .6f},{top + 20} {wide},122 {wide * .6f},134
                    {-wide * .6f},134 {-wide},122 {-wide * .5f},{top + 24}");
                c.Fill(flame, Tone.Hex(tone));
            }
            // Painted over the flames, where they meet the burner.
            c.Stroke($"-6,133 0,136 6,133", 3.4f, Tone.Hex("4C8CF0"));
            // a window shows on it
            c.Part($"-30,84! -20,80! -19,102! -31,104!", _brass with { Base = Tone.White.Fade(.9f), Line = SKColors.Transparent }, 0);
            // A transparent Line lets Part fill the pane without an outline.
            c.Part($"-31,109! -19,107! -18,118! -28,122!", _brass with { Base = Tone.White.Fade(.7f), Line = SKColors.Transparent }, 0);
        });
    }

    /// <summary>It keeps the glass from knocking against a gate.</summary>
    static void Wire(SKCanvas c, int y)
    {
        // The ends at 46 rest on the tubes, and the middle hangs 8 lower, so that the wire seems
        // to pass round the front of the glass.
        c.Trace($"-46,{y}! -30,{y + 5} 0,{y + 8} 30,{y + 5} 46,{y}!", _brass.Line, 5);
        c.Trace($"-46,{y}! -30,{y + 5} 0,{y + 8} 30,{y + 5} 46,{y}!", _brass.Base.Mix(Tone.White, .2f), 2.4f);
    }

    static void Hood(SKCanvas c)
    {
        Spun(c, $"-11,28! 0,25 11,28! 13,42! -13,42!");
        Spun(c, $"-14,40! 14,40! 29,66! 0,73 -29,66!");
        // The outer vents sit about 1.6 higher than the middle one, following the curve of the
        // hood's lower edge.
        foreach (var x in new[] { -13, 0, 13 }) c.Spot(x, 59 - MathF.Abs(x) * .12f, 3.2f, 3.8f, _iron.Line, .8f);
    }

    static void Tank(SKCanvas c)
    {
        Spun(c, $"-26,138! 0,143 26,138! 28,150! -28,150!");
        Spun(c, $"-38,148! 0,154 38,148! 43,162 37,176! 0,183 -37,176! -43,162");
        using var cap = Geo.Disc(22, 164, 6.5f);
        c.Rim(cap, _brass.Line, 2);
        c.Fill(cap, _brass.Light, _brass.Shade);
    }

    /// <summary>Sheet brass that was turned on a lathe: light runs down it.</summary>
    static void Spun(SKCanvas c, FormattableString outline)
    {
        using var shape = Curve.Closed(outline);
        // Taking the bounds lets the narrow cap and the wide tank both show the full run from dark
        // to bright to dark.
        var (box, deep) = (shape.Bounds, _brass.Shade.Mix(_brass.Line, .5f));
        c.Rim(shape, _brass.Line, 2.6f);
        c.Fill(shape, new SKPoint(box.Left, 0), new SKPoint(box.Right, 0), deep, _brass.Base, Tone.Hex("FFF2C4"), _brass.Base, _brass.Shade, deep, _brass.Base);
    }
}
