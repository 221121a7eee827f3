/*
 * Paints one finger as a ribbon along a line, closed by a disc at its end. Draw lays down outline,
 * skin and shade in that order; Joints, Nail and Ball add details that must come after it, or the
 * skin would cover them. All take their places from the same band, as a share of its length and of
 * its width.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A finger that narrows to its tip.</summary>
/// <param name="free">from where on it has an outline, 0 to 1</param>
sealed class Digit(string line, float broad, float free, params float[] widths)
{
    /// <summary>
    /// widths are proportions spread along the line, and broad scales them all.
    /// </summary>
    readonly Ribbon _band = new(Curve.Points(line), t => Ribbon.Widths(widths)(t) * broad);

    /// <summary>
    /// The radius is the band's last width, so the cap meets its edges. widths needs at least one
    /// entry.
    /// </summary>
    SKPath Tip => Geo.Disc(_band.End.X, _band.End.Y, widths[^1] * broad);

    public void Line(SKCanvas c, SKColor color, float width, float? from = null)
    {
        using var lined = _band.Slice(from ?? free, 1, _ => -1, _ => 1);
        using var tip = Tip;
        c.Line(lined, color, width);
        c.Line(tip, color, width);
    }

    /// <summary>The outer edge of the ball of the thumb, on the left.</summary>
    public void Ball(SKCanvas c, SKColor color, float width)
    {
        // Takes whichever edge has the smaller x, and 1.05 sets the line just outside it.
        var outer = _band.Point(.3f, 1).X < _band.Point(.3f, -1).X ? 1.05f : -1.05f;
        var (a, b, e) = (_band.Point(.1f, outer), _band.Point(.22f, outer), _band.Point(.4f, outer));
        c.Trace($"{a.X},{a.Y} {b.X},{b.Y} {e.X},{e.Y}", color, width);
    }

    /// <summary>Seen from the palm, between soft pads.</summary>
    public void Joints(SKCanvas c, Shades tone)
    {
        foreach (var at in new[] { .42f, .7f })
        {
            var (a, b, e) = (_band.Point(at, -.8f), _band.Point(at + .035f, 0), _band.Point(at, .8f));
            c.Stroke($"{a.X},{a.Y} {b.X},{b.Y} {e.X},{e.Y}", 2, tone.Line.Thin(.5f), .4f);
            var pad = _band.Point(at + .15f, .1f);
            c.Spot(pad.X, pad.Y, 4.6f, 6, tone.Shade.Mix(Tone.Pink, .2f).Thin(.35f), .2f);
        }
    }

    /// <summary>Seen from the back.</summary>
    public void Nail(SKCanvas c, Shades tone)
    {
        using var nail = _band.Slice(.84f, 1.02f, _ => -.62f, _ => .62f);
        c.Line(nail, tone.Shade, 1.6f);
        c.Fill(nail, tone.Light);
    }

    public void Draw(SKCanvas c, Shades tone, float line)
    {
        // Twice the width, as the fills below cover the inner half.
        Line(c, tone.Line, line * 2);
        using var tip = Tip;
        // The skin starts .16 before the outline and so runs into the hand without a line.
        using var whole = _band.Slice(MathF.Max(0, free - .16f), 1, _ => -1, _ => 1);
        c.Fill(tip, tone.Base);
        c.Fill(whole, tone.Base);
        // The shade starts with no width at free, swells to .62 and narrows again. free has to be
        // below 1, since it divides by 1 - free.
        using var shade = _band.Slice(free, 1, _ => -1, t => -1 + .62f * MathF.Sin((t - free) / (1 - free) * 2.8f));
        c.Fill(shade, tone.Shade.Thin(.7f));
    }
}
