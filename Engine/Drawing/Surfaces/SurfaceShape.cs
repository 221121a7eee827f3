using System.Globalization;
using System.Numerics;

namespace Pelso.Engine.Drawing;

/// <summary>The outline of a surface in a rectangle of any size.</summary>
public abstract record SurfaceShape
{
    public abstract SKPath In(SKRect area);

    /// <summary>How far it may stick out of the rectangle.</summary>
    public virtual float Reach => 0;

    /// <summary>Leaning, as all that can be pressed.</summary>
    public sealed record Slant(float Radius) : SurfaceShape
    {
        public override SKPath In(SKRect area) => Geo.Slant(area, Math.Min(Radius, area.Height * .3f));
    }

    /// <summary>Cut like a crystal at the upper left and the lower right.</summary>
    public sealed record Cut(float Depth, float Radius) : SurfaceShape
    {
        public override SKPath In(SKRect area) => Geo.Cut(area, Depth, Radius);
    }

    /// <summary>With a radius beyond half its height: a pill or a disc.</summary>
    public sealed record Round(float Radius) : SurfaceShape
    {
        public override SKPath In(SKRect area) => Geo.Round(area, Math.Min(Radius, Math.Min(area.Width, area.Height) / 2));
    }

    /// <summary>A corner's place is a share of the size and a distance.</summary>
    public readonly record struct Corner(Vector2 Share, Vector2 Distance, float Radius)
    {
        public SKPoint In(SKRect area) => new(area.Left + Share.X * area.Width + Distance.X, area.Top + Share.Y * area.Height + Distance.Y);

        public float Reach => MathF.Max(MathF.Max(Beyond(Share.X, Distance.X), Beyond(Share.Y, Distance.Y)), 0);

        static float Beyond(float share, float distance) => share <= 0 ? -distance : share >= 1 ? distance : 0;
    }

    public sealed record Points(IReadOnlyList<Corner> Corners) : SurfaceShape
    {
        public override float Reach => Corners.Max(static corner => corner.Reach);

        public override SKPath In(SKRect area)
        {
            using var path = new SKPathBuilder();
            var (first, last) = (Corners[0].In(area), Corners[^1].In(area));
            path.MoveTo((first.X + last.X) / 2, (first.Y + last.Y) / 2);
            for (var i = 0; i < Corners.Count; i++)
            {
                if (Corners[i].Radius > 0) path.ArcTo(Corners[i].In(area), Corners[(i + 1) % Corners.Count].In(area), Corners[i].Radius);
                else path.LineTo(Corners[i].In(area));
            }
            path.Close();
            return path.Detach();
        }
    }

    /// <summary>A sign drawn on a square grid, as large as fits into the middle.</summary>
    public sealed record Sign(SKPath Path, float Grid) : SurfaceShape
    {
        public override SKPath In(SKRect area)
        {
            var scale = Math.Min(area.Width, area.Height) / Grid;
            var placed = new SKPath();
            Path.Transform(SKMatrix.CreateScaleTranslation(scale, scale, area.MidX - Grid / 2 * scale, area.MidY - Grid / 2 * scale), placed);
            return placed;
        }
    }

    /// <summary>
    /// "20,0 r,0 r-8,b 0,b-16%": distances, or shares of the size, from the upper left corner; r is the right edge, b the lower one, c the
    /// middle. A third number is that corner's own radius.
    /// </summary>
    public static Points? ReadPoints(string words, float radius)
    {
        var corners = new List<Corner>();
        foreach (var corner in words.Split([' ', '\n', '\r', '\t'], StringSplitOptions.RemoveEmptyEntries))
        {
            var parts = corner.Split(',');
            if (parts.Length is < 2 or > 3 || Coordinate(parts[0]) is not { } x || Coordinate(parts[1]) is not { } y) return null;
            var own = radius;
            if (parts.Length == 3 && !float.TryParse(parts[2], CultureInfo.InvariantCulture, out own)) return null;
            corners.Add(new(new(x.Share, y.Share), new(x.Distance, y.Distance), own));
        }
        return corners.Count > 2 ? new(corners) : null;
    }

    static (float Share, float Distance)? Coordinate(string word)
    {
        var share = word.Length == 0 ? 0 : word[0] switch { 'r' or 'b' => 1, 'c' => .5f, _ => 0 };
        var rest = share == 0 ? word.AsSpan() : word.AsSpan(1);
        if (rest.Length == 0 && share > 0) return (share, 0);
        var isShare = rest.EndsWith("%");
        if (!float.TryParse(isShare ? rest[..^1] : rest, NumberStyles.Float, CultureInfo.InvariantCulture, out var distance)) return null;
        return isShare ? (share + distance / 100, 0) : (share, distance);
    }
}
