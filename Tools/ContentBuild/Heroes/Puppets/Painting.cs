namespace Pelso.ContentBuild.Heroes;

/// <summary>What a part looks like, cut to its size, and where on the resting figure it was painted.</summary>
sealed class Painting
{
    /// <summary>The room that a figure may take up, in its own units.</summary>
    static readonly SKRect Room = new(-840, -760, 840, 1280);
    const float Coarse = .25f;
    const int Margin = 1;

    /// <summary>Of a part that nobody will see.</summary>
    public static readonly Painting Nothing = new(Brushes.Picture.Draw(1, 1, static _ => { }), default, new bool[0, 0]);

    /// <summary>Whether there is anything in a cell of the coarse picture.</summary>
    readonly bool[,] _filled;

    Painting(SKImage picture, SKPoint origin, bool[,] filled) => (Picture, Origin, _filled) = (picture, origin, filled);

    public SKImage Picture { get; }

    /// <summary>Place of the picture's upper left corner.</summary>
    public SKPoint Origin { get; }

    /// <summary>What is drawn several times needs to be worked out only once.</summary>
    public static SKPicture Record(Action<SKCanvas> paint)
    {
        using var recorder = new SKPictureRecorder();
        paint(recorder.BeginRecording(Room, useRTree: true));
        return recorder.EndRecording();
    }

    /// <param name="room">beyond which nothing is painted</param>
    public static Painting Of(Action<SKCanvas> paint, float density, SKRect? room = null)
    {
        using var drawing = Record(c =>
        {
            if (room is { } box) c.ClipRect(box);
            paint(c);
        });
        if (Survey(drawing) is not var (filled, origin)) return room == null ? throw new InvalidOperationException("a part is empty") : Nothing;
        using var surface = SKSurface.Create(new SKImageInfo((int)MathF.Ceiling(filled.GetLength(0) / Coarse * density),
            (int)MathF.Ceiling(filled.GetLength(1) / Coarse * density)));
        Draw(surface.Canvas, drawing, origin, density);
        return new Painting(surface.Snapshot(), origin, filled);
    }

    /// <summary>Whether anything is painted in a part of the picture; the box is in units, from its corner.</summary>
    public bool Covers(SKRect box)
    {
        var (right, bottom) = (MathF.Min(box.Right * Coarse, _filled.GetLength(0)), MathF.Min(box.Bottom * Coarse, _filled.GetLength(1)));
        for (var y = (int)(box.Top * Coarse); y < bottom; y++)
            for (var x = (int)(box.Left * Coarse); x < right; x++)
                if (_filled[x, y]) return true;
        return false;
    }

    /// <summary>Paints small, to learn where there is anything at all.</summary>
    /// <returns>what is filled, and the place of its corner</returns>
    static (bool[,] Filled, SKPoint Origin)? Survey(SKPicture drawing)
    {
        var known = SKRect.Intersect(drawing.CullRect, Room);
        // what a wash lies on has no bounds of its own, and a glance is enough to see where it is
        if (known == Room) known = Glance(drawing);
        if (known.IsEmpty) return null;
        // whole cells, counted from the room's corner
        var (left, top) = ((int)((known.Left - Room.Left) * Coarse), (int)((known.Top - Room.Top) * Coarse));
        var corner = new SKPoint(Room.Left + left / Coarse, Room.Top + top / Coarse);
        var (width, height) = ((int)MathF.Ceiling((known.Right - corner.X) * Coarse), (int)MathF.Ceiling((known.Bottom - corner.Y) * Coarse));
        using var surface = Shape(drawing, corner, width, height, Coarse);
        using var pixels = surface.PeekPixels();
        if (Painted(pixels) is not { IsEmpty: false } box) return null;
        var filled = new bool[box.Width + 2 * Margin, box.Height + 2 * Margin];
        for (var y = 0; y < box.Height; y++)
            for (var x = 0; x < box.Width; x++)
                filled[x + Margin, y + Margin] = Row(pixels, box.Top + y)[box.Left + x] != 0;
        return (filled, corner + new SKPoint((box.Left - Margin) / Coarse, (box.Top - Margin) / Coarse));
    }

    /// <returns>about where anything is painted, and a little more</returns>
    static SKRect Glance(SKPicture drawing)
    {
        const float small = 1 / 16f;
        using var surface = Shape(drawing, Room.Location, (int)(Room.Width * small), (int)(Room.Height * small), small);
        using var pixels = surface.PeekPixels();
        var box = Painted(pixels);
        if (box.IsEmpty) return SKRect.Empty;
        box.Inflate(2, 2);
        return SKRect.Intersect(Room, SKRect.Create(Room.Left + box.Left / small, Room.Top + box.Top / small, box.Width / small, box.Height / small));
    }

    static SKSurface Shape(SKPicture drawing, SKPoint corner, int width, int height, float density)
    {
        var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Alpha8, SKAlphaType.Premul));
        Draw(surface.Canvas, drawing, corner, density);
        return surface;
    }

    static SKRectI Painted(SKPixmap pixels)
    {
        var painted = SKRectI.Empty;
        for (var y = 0; y < pixels.Height; y++)
        {
            var row = Row(pixels, y);
            if (row.IndexOfAnyExcept((byte)0) is not (>= 0 and var first)) continue;
            var here = new SKRectI(first, y, row.LastIndexOfAnyExcept((byte)0) + 1, y + 1);
            painted = painted.IsEmpty ? here : SKRectI.Union(painted, here);
        }
        return painted;
    }

    static ReadOnlySpan<byte> Row(SKPixmap pixels, int y) => pixels.GetPixelSpan<byte>().Slice(y * pixels.RowBytes, pixels.Width);

    /// <param name="corner">what comes to lie in the upper left one of the canvas</param>
    static void Draw(SKCanvas c, SKPicture drawing, SKPoint corner, float density)
    {
        c.Scale(density);
        c.Translate(-corner.X, -corner.Y);
        c.DrawPicture(drawing);
    }
}
