
/*
 * Turns a piece into a net of triangles. A piece with an outline becomes a fan round its middle,
 * another a grid of cells that skips the unpainted ones. Each three entries of Triangles are
 * indices into Places; Rim lists the border points of a fan and stays empty for a grid.
 */
namespace Pelso.ContentBuild.Heroes;

/// <summary>Lays the net of triangles over a painting; where nothing is painted there is no net.</summary>
static class Weave
{
    const int Around = 28;

    public sealed record Net(SKPoint[] Places, ushort[] Triangles, ushort[] Rim);

    public static Net Mesh(Piece piece) => piece.Outline is { } outline ? Fan(outline) : Grid(piece);

    static Net Grid(Piece piece)
    {
        var painting = piece.Painting;
        var (width, height) = (painting.Picture.Width / painting.Density, painting.Picture.Height / painting.Density);
        // The cell size is a wish: a width of 95 with cells of 20 gives 5 columns of 19.
        var columns = Math.Max(1, (int)MathF.Round(width / piece.Cell));
        var rows = Math.Max(1, (int)MathF.Round(height / piece.Cell));
        var (dx, dy) = (width / columns, height / rows);
        var places = new List<SKPoint>();
        var known = new Dictionary<(int, int), ushort>();
        var triangles = new List<ushort>();
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns; column++)
            {
                // The cell is tested with a margin of 1 on each side, in the picture's own
                // coordinates; Only gets the cell's middle with the origin added.
                if (!painting.Covers(SKRect.Create(column * dx - 1, row * dy - 1, dx + 2, dy + 2))) continue;
                if (piece.Only?.Invoke(painting.Origin + new SKPoint((column + .5f) * dx, (row + .5f) * dy)) == false) continue;
                var (a, b, c, d) = (Corner(column, row), Corner(column + 1, row), Corner(column + 1, row + 1), Corner(column, row + 1));
                triangles.AddRange([a, b, c, a, c, d]);
            }
        return new Net([.. places], [.. triangles], []);

        ushort Corner(int column, int row)
        {
            // Neighbouring cells share a corner's index, so the net hangs together.
            if (known.TryGetValue((column, row), out var index)) return index;
            places.Add(painting.Origin + new SKPoint(column * dx, row * dy));
            return known[(column, row)] = (ushort)(places.Count - 1);
        }
    }

    /// <summary>Triangles from the middle to points along the outline.</summary>
    static Net Fan(SKPath outline)
    {
        using var measure = new SKPathMeasure(outline, true);
        var rim = Enumerable.Range(0, Around).Select(i => measure.GetPosition(measure.Length * i / Around)).ToArray();
        var middle = new SKPoint(rim.Average(p => p.X), rim.Average(p => p.Y));
        // The middle follows the rim and so has index 28; the last triangle closes the ring with
        // 27, 0, 28.
        var triangles = Enumerable.Range(0, Around).SelectMany(i => new[] { (ushort)i, (ushort)((i + 1) % Around), (ushort)Around });
        return new Net([.. rim, middle], [.. triangles], [.. Enumerable.Range(0, Around).Select(i => (ushort)i)]);
    }
}
