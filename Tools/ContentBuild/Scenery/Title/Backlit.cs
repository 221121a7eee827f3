using Pelso.ContentBuild.Brushes;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Title;

/// <summary>A person with the sun behind, put together from back to front: dusky colours, and a warm rim round the whole.</summary>
sealed class Backlit : IDisposable
{
    static readonly SKColor Rim = Tone.Hex("FFD9A0"), Evening = Tone.Hex("35246E");

    readonly List<(SKPath Shape, SKColor Color, List<(string Way, SKColor Color, float Width)> Seams)> _parts = [];

    public Backlit Part(string outline, SKColor color) => Add(Svg(outline), color);

    /// <summary>An arm or a leg, through its joints.</summary>
    public Backlit Limb(SKColor color, params (float X, float Y, float Radius)[] joints)
    {
        List<SKPath> pieces = [.. joints.Select(static joint => Disc(joint.X, joint.Y, joint.Radius))];
        foreach (var (from, to) in joints.Zip(joints.Skip(1)))
        {
            var across = SKPoint.Normalize(P(from.Y - to.Y, to.X - from.X));
            pieces.Add(Poly(0, Side(from, 1), Side(to, 1), Side(to, -1), Side(from, -1)));

            SKPoint Side((float X, float Y, float Radius) joint, int side) =>
                P(joint.X + across.X * joint.Radius * side, joint.Y + across.Y * joint.Radius * side);
        }
        var limb = Union(pieces);
        foreach (var piece in pieces) piece.Dispose();
        return Add(limb, color);
    }

    /// <summary>A stripe upon the part before.</summary>
    public Backlit Trim(string way, SKColor color, float width)
    {
        _parts[^1].Seams.Add((way, color, width));
        return this;
    }

    /// <summary>Folds or strands in the part before.</summary>
    public Backlit Folds(string way) => Trim(way, _parts[^1].Color.Mix(Tone.Ink, .45f), 3);

    /// <param name="sun">to which side it stands, from -1 to 1</param>
    public void Paint(SKCanvas c, float sun)
    {
        using var whole = Union(_parts.Select(static part => part.Shape));
        c.Line(whole, Tone.Night, 7);
        foreach (var (shape, color, seams) in _parts)
        {
            c.Line(shape, color.Mix(Tone.Ink, .8f), 5);
            c.Fill(shape, Dimmed(color).Mix(Tone.Pink, .14f), Dimmed(color).Mix(Tone.Night, .25f));
            c.Inside(shape, () =>
            {
                foreach (var (way, seamColor, width) in seams)
                    using (var seam = Svg(way)) c.Line(seam, Dimmed(seamColor), width);
                Edge(c, shape, sun * -16, 12, color.Mix(Tone.Pink, .25f).Fade(.42f));
            });
        }
        Edge(c, whole, -4 - sun * 3, 4, Rim);
        Edge(c, whole, 4 - sun * 3, 4, Rim);
    }

    public void Dispose()
    {
        foreach (var part in _parts) part.Shape.Dispose();
    }

    static SKColor Dimmed(SKColor color) => color.Mix(Evening, .5f);

    /// <summary>The stretch that a shape's own copy, moved away from the light, leaves free.</summary>
    static void Edge(SKCanvas c, SKPath shape, float x, float y, SKColor color)
    {
        using var builder = new SKPathBuilder();
        builder.AddPath(shape, x, y);
        using var moved = builder.Detach();
        using var edge = shape.Op(moved, SKPathOp.Difference);
        if (edge != null) c.Fill(edge, color);
    }

    static SKPath Union(IEnumerable<SKPath> shapes) => shapes.Aggregate(new SKPath(), static (before, shape) =>
    {
        using (before) return before.Op(shape, SKPathOp.Union);
    });

    Backlit Add(SKPath shape, SKColor color)
    {
        _parts.Add((shape, color, []));
        return this;
    }
}
