/*
 * Turns short texts of points into Skia paths. Parse reads the text into knots, each a point and
 * whether it is a corner; Build joins the knots with lines and cubic curves, and asks Tangent for
 * the direction at each. Closed, Open, Both and Arch differ in the knots they pass and in whether
 * the path is closed. The other methods copy and move paths, make simple shapes, or do sums with
 * points.
 */
using System.Globalization;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// Smooth shapes from short lists of points. "x,y x,y! x,y": a curve runs through all points, "!" makes a sharp corner.
/// </summary>
static class Curve
{
    readonly record struct Knot(SKPoint P, bool Corner);

    public static SKPath Closed(FormattableString text) => Build(Parse(FormattableString.Invariant(text)), closed: true);
    public static SKPath Closed(string text) => Build(Parse(text), closed: true);
    /// <summary>
    /// Invariant text keeps the decimal sign a point; a decimal comma would be taken for the
    /// divider between x and y.
    /// </summary>
    public static SKPath Open(FormattableString text) => Build(Parse(FormattableString.Invariant(text)), closed: false);

    /// <param name="place">where each point of the text lies in the picture</param>
    public static SKPath Closed(string text, Func<SKPoint, SKPoint> place) =>
        Build([.. Parse(text).Select(k => k with { P = place(k.P) })], closed: true);

    /// <summary>A smooth bow through points, closed by a straight line.</summary>
    public static SKPath Arch(SKPoint[] points) => Build([.. points.Select((p, i) => new Knot(p, i == 0 || i == points.Length - 1))], closed: true);

    /// <summary>A shape that is the same on both sides, from its right half, beginning and ending at the middle.</summary>
    public static SKPath Both(FormattableString rightHalf)
    {
        var right = Parse(FormattableString.Invariant(rightHalf));
        // Going backwards continues the outline from the bottom up the other side. Points within
        // .01 of the middle are skipped, or the first and last would stand twice. Corners stay
        // corners.
        var left = right.Reverse().Where(k => MathF.Abs(k.P.X) > .01f).Select(k => k with { P = new(-k.P.X, k.P.Y) });
        return Build([.. right, .. left], closed: true);
    }

    public static SKPath Mirrored(this SKPath path) => path.Moved(SKMatrix.CreateScale(-1, 1));
    public static SKPath Moved(this SKPath path, float dx, float dy) => path.Moved(SKMatrix.CreateTranslation(dx, dy));

    public static SKPath Moved(this SKPath path, SKMatrix matrix)
    {
        // The transform is done on a copy, so the given path can be used again.
        var copy = new SKPath(path);
        copy.Transform(matrix);
        return copy;
    }

    /// <summary>One outline round all of them.</summary>
    public static SKPath United(this IEnumerable<SKPath> paths) => paths.Aggregate(static (whole, next) => whole.Op(next, SKPathOp.Union) ?? whole);

    /// <summary>
    /// Takes x and y in turn and joins them by straight lines, so it needs an even count and at
    /// least one pair.
    /// </summary>
    public static SKPath Poly(params float[] xy)
    {
        using var b = new SKPathBuilder();
        b.MoveTo(xy[0], xy[1]);
        for (var i = 2; i < xy.Length; i += 2) b.LineTo(xy[i], xy[i + 1]);
        b.Close();
        return b.Detach();
    }

    public static SKPath Oval(float x, float y, float rx, float ry)
    {
        using var b = new SKPathBuilder();
        b.AddOval(new SKRect(x - rx, y - ry, x + rx, y + ry));
        return b.Detach();
    }

    /// <summary>
    /// Keeps the places and drops the corner marks.
    /// </summary>
    public static SKPoint[] Points(string text) => [.. Parse(text).Select(k => k.P)];
    public static SKPoint[] Points(FormattableString text) => Points(FormattableString.Invariant(text));

    /// <summary>
    /// Blanks and line breaks part the points, so a text may run over several lines, but no blank
    /// may stand inside a point. "12,-7!" gives the corner 12,-7.
    /// </summary>
    static Knot[] Parse(string text) => [.. text.Split([' ', '\n', '\r'], StringSplitOptions.RemoveEmptyEntries).Select(word =>
    {
        var comma = word.IndexOf(',');
        if (comma < 0) throw new FormatException($"'{word}' is no point; a point is x,y");
        return new Knot(new SKPoint(Number(word[..comma]), Number(word[(comma + 1)..].TrimEnd('!'))), word.EndsWith('!'));
    })];

    static float Number(string word) => float.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out var number)
        ? number
        : throw new FormatException($"'{word}' is no number");

    static SKPath Build(Knot[] k, bool closed)
    {
        using var b = new SKPathBuilder();
        // A closed shape has one segment more, from the last knot back to the first.
        var segments = closed ? k.Length : k.Length - 1;
        b.MoveTo(k[0].P);
        for (var i = 0; i < segments; i++)
        {
            var (a, z) = (k[i], k[(i + 1) % k.Length]);
            // Handles grow with the distance: knots 29 apart get handles of 10.
            var reach = SKPoint.Distance(a.P, z.P) / 2.9f;
            var (leave, arrive) = (Tangent(k, i, closed), Tangent(k, (i + 1) % k.Length, closed));
            // Two corners in a row, or an open line of two points, give a straight segment.
            if (leave == null && arrive == null)
            {
                b.LineTo(z.P);
                continue;
            }
            var c1 = a.P + (leave ?? default).Times(reach);
            var c2 = z.P - (arrive ?? default).Times(reach);
            // A corner has no direction of its own, so its handle is set halfway to the other one,
            // and the curve leaves it without a bend of its own.
            if (leave == null) c1 = Mix(a.P, c2, .5f);
            if (arrive == null) c2 = Mix(z.P, c1, .5f);
            b.CubicTo(c1, c2, z.P);
        }
        if (closed) b.Close();
        return b.Detach();
    }

    static SKPoint? Tangent(Knot[] k, int i, bool closed)
    {
        if (k[i].Corner || (!closed && (i == 0 || i == k.Length - 1))) return null;
        var (before, here, after) = (k[(i + k.Length - 1) % k.Length].P, k[i].P, k[(i + 1) % k.Length].P);
        // The added .01 keeps two equal points from causing a division by zero.
        var (d0, d1) = (SKPoint.Distance(before, here) + .01f, SKPoint.Distance(here, after) + .01f);
        // The nearer neighbour weighs more: with distances of 10 and 40, the direction to the near
        // one counts four times as much. This keeps a short segment from bulging beside a long
        // one.
        return ((here - before).Times(d1 / d0) + (after - here).Times(d0 / d1)).Unit();
    }

    /// <summary>By how many degrees something that stands upright is turned to point this way.</summary>
    public static float Turn(this SKPoint way) => MathF.Atan2(way.X, -way.Y) * 180 / MathF.PI;

    public static SKPoint Times(this SKPoint p, float f) => new(p.X * f, p.Y * f);
    public static SKPoint Mix(SKPoint a, SKPoint b, float t) => new(a.X + (b.X - a.X) * t, a.Y + (b.Y - a.Y) * t);

    public static SKPoint Unit(this SKPoint p)
    {
        var length = p.Length;
        // A vector of almost no length has no direction and gives 0,0, so Build then puts the
        // handle on the knot itself.
        return length < .0001f ? default : new SKPoint(p.X / length, p.Y / length);
    }
}
