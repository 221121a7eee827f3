/*
 * Paints a spanner lengthwise along y, which Draw then shifts, enlarges and turns. Steel comes
 * first, then the stamped size, then the rubber grip, which has to be last because it covers the
 * shaft's plain end.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Forged in one piece, with its size stamped into the shaft, and scratched by every nut that it has turned.</summary>
static class Spanner
{
    static readonly Shades _steel = Shades.Of(Tone.Hex("AEBCCB"));

    public static void Draw(SKCanvas c, Shades grip) => c.Move(0, -18, () =>
    {
        Steel(c);
        Size(c);
        Grip(c, grip);
    }, 1.2f, -90);

    static void Steel(SKCanvas c)
    {
        using var shaft = Curve.Closed("-14,-64! 14,-64! 15,150! 24,180! -24,180! -15,150!");
        using var jaws = Curve.Closed("-16,164! -46,190 -50,236 -30,262! -16,222! 16,222! 30,262! 50,236 46,190 16,164!");
        // Shaft and jaws overlap between 164 and 180; joined into one path, they get a single
        // outline with no seam across the neck.
        using var whole = shaft.Op(jaws, SKPathOp.Union);
        var deep = _steel.Shade.Mix(_steel.Line, .45f);
        // The same shape, shifted and dark, goes underneath, and the strip that stays uncovered
        // reads as the thickness of the steel.
        using (var side = whole.Moved(5, -2))
        {
            c.Line(side, _steel.Line, 4.4f);
            c.Fill(side, deep);
        }
        c.Rim(whole, _steel.Line, 2.2f);
        // The gradient spans the width of the jaws, so the narrow shaft takes only the middle of
        // it.
        c.Fill(whole, new SKPoint(-50, 0), new SKPoint(50, 0), _steel.Base, Tone.White, _steel.Light, _steel.Base, _steel.Shade, _steel.Shade, _steel.Base);
        c.Crescent(whole, new(2.6f, -1.4f), Tone.White.Fade(.9f));
        c.Inside(jaws, () =>
        {
            foreach (var (x, y, length) in new[] { (-32, 214, 20), (-22, 198, 26), (14, 204, 18), (24, 226, 16), (-4, 186, 22) })
                c.Stroke($"{x},{y} {x + length / 2},{y + 5} {x + length},{y + 7}", 2.2f, _steel.Line.Fade(.5f));
        });
    }

    static void Size(SKCanvas c)
    {
        using var hollow = Geo.Round(Geo.Box(-7.5f, 66, 15, 88), 7);
        c.Hollow(hollow, new(-2.2f, 1), _steel with { Base = _steel.Base.Mix(_steel.Shade, .7f), Shade = _steel.Shade.Mix(_steel.Line, .4f) });
        // 110 is the middle of the hollow, which runs from 66 to 154; the turn lays the text along
        // the shaft.
        c.Move(0, 110, () => c.Text("17 PRISM", 0, 0, new TextStyle(Weight.Black, 12), _steel.Light, Align.Center), turn: -90);
    }

    static void Grip(SKCanvas c, Shades rubber)
    {
        c.Part($"-14,-70! 14,-70! 15,52! -15,52!", rubber, .7f);
        // Seven grooves, from -24 to 36, which start clear of the hole that ends at -44.
        for (var y = -24; y < 46; y += 10) c.Trace($"-12,{y}! 12,{y}!", rubber.Line.Fade(.55f), 2.6f);
        using var hole = Geo.Disc(0, -50, 6);
        c.Fill(hole, rubber.Line);
    }
}
