namespace Pelso.ContentBuild.Heroes;

/// <summary>What a part looks like, cut to its size, and where on the resting figure it was painted.</summary>
sealed class Painting
{
    /// <summary>The room that a figure may take up, in its own units.</summary>
    static readonly SKRect Room = new(-840, -760, 1280, 1280);

    /// <summary>Of a cell, in units.</summary>
    const int Cell = 4;

    /// <summary>What takes up less, in square units, is painted as fast as looked for.</summary>
    const float Small = 30000;

    /// <summary>How far the heavier outline lies from the drawn one on each side.</summary>
    static readonly (float X, float Y)[] _bold = [(-.9f, -.3f), (.6f, -.5f), (1.4f, .7f), (-.5f, 1.5f), (.6f, 2.7f)];

    /// <summary>Of a part that nobody will see.</summary>
    public static readonly Painting Nothing = new(Brushes.Picture.Draw(1, 1, static _ => { }), default, 1, new bool[0, 0]);

    /// <summary>Whether there is anything in a cell, counted from the picture's corner.</summary>
    readonly bool[,] _filled;

    Painting(SKImage picture, SKPoint origin, float density, bool[,] filled) => (Picture, Origin, Density, _filled) = (picture, origin, density, filled);

    public SKImage Picture { get; }

    /// <summary>Place of the picture's upper left corner.</summary>
    public SKPoint Origin { get; }

    /// <summary>Pixels for a unit.</summary>
    public float Density { get; }

    /// <summary>What is drawn several times needs to be worked out only once.</summary>
    public static SKPicture Record(Action<SKCanvas> paint)
    {
        using var recorder = new SKPictureRecorder();
        paint(recorder.BeginRecording(Room, useRTree: true));
        return recorder.EndRecording();
    }

    /// <param name="room">beyond which nothing is painted</param>
    /// <param name="bold">whether its outline is heavier than it was drawn, and heaviest below</param>
    public static Painting Of(Action<SKCanvas> paint, float density, SKRect? room = null, bool bold = false)
    {
        using var drawing = Record(c =>
        {
            if (room is { } box) c.ClipRect(box);
            paint(c);
        });
        var known = SKRect.Intersect(drawing.CullRect, Room);
        // what a wash or a blur lies on has far too wide bounds, and a glance is enough to see where it is
        if (known.Width * known.Height > Small) known = Glance(drawing, known, density);
        // the border of a mesh is no edge of the painting
        known.Inflate(Cell, Cell);
        using var surface = SKSurface.Create(new SKImageInfo((int)MathF.Ceiling(known.Width * density), (int)MathF.Ceiling(known.Height * density)));
        Draw(surface.Canvas, drawing, known.Location, density);
        if (bold) Embolden(surface, density);
        using var pixels = surface.PeekPixels();
        var painted = Painted<uint>(pixels);
        if (painted.IsEmpty) return room == null ? throw new InvalidOperationException("a part is empty") : Nothing;
        var margin = (int)MathF.Ceiling(Cell * density);
        painted.Inflate(margin, margin);
        painted.Intersect(pixels.Rect);
        return new Painting(surface.Snapshot(painted), known.Location + new SKPoint(painted.Left / density, painted.Top / density), density,
            Cells(pixels, painted, Cell * density));
    }

    /// <summary>Prints it again under itself, a little aside: what has an outline gets a wider one, and what goes on into another part has no seam.</summary>
    static void Embolden(SKSurface surface, float density)
    {
        using var print = surface.Snapshot();
        surface.Canvas.ResetMatrix();
        // neither light nor shadow has an outline
        using var solid = SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1.2f, -.2f]);
        using var under = new SKPaint { ColorFilter = solid, BlendMode = SKBlendMode.DstOver };
        foreach (var (x, y) in _bold)
            surface.Canvas.DrawImage(print, x * density, y * density, new SKSamplingOptions(SKFilterMode.Linear), under);
    }

    /// <summary>The same with something more painted on it, which adds nothing beyond its edges.</summary>
    public Painting Over(Action<SKCanvas> paint)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Picture.Width, Picture.Height));
        surface.Canvas.DrawImage(Picture, 0, 0, SKSamplingOptions.Default);
        surface.Canvas.Scale(Density);
        surface.Canvas.Translate(-Origin.X, -Origin.Y);
        paint(surface.Canvas);
        return new(surface.Snapshot(), Origin, Density, _filled);
    }

    /// <summary>Draws it where it was painted, or away from there.</summary>
    public void Show(SKCanvas c, SKPoint away) =>
        c.DrawImage(Picture, SKRect.Create(Origin.X + away.X, Origin.Y + away.Y, Picture.Width / Density, Picture.Height / Density),
            new SKSamplingOptions(SKFilterMode.Linear));

    /// <summary>Whether anything is painted in a part of the picture; the box is in units, from its corner.</summary>
    public bool Covers(SKRect box)
    {
        var (right, bottom) = (MathF.Min(box.Right / Cell, _filled.GetLength(0)), MathF.Min(box.Bottom / Cell, _filled.GetLength(1)));
        for (var y = (int)(box.Top / Cell); y < bottom; y++)
            for (var x = (int)(box.Left / Cell); x < right; x++)
                if (_filled[x, y]) return true;
        return false;
    }

    /// <param name="size">of a cell, in pixels</param>
    static bool[,] Cells(SKPixmap pixels, SKRectI part, float size)
    {
        var filled = new bool[(int)MathF.Ceiling(part.Width / size), (int)MathF.Ceiling(part.Height / size)];
        for (var y = 0; y < part.Height; y++)
        {
            var row = Row<uint>(pixels, part.Top + y).Slice(part.Left, part.Width);
            for (var x = row.IndexOfAnyExcept(0u); x >= 0;)
            {
                var cell = (int)(x / size);
                filled[cell, (int)(y / size)] = true;
                var next = Math.Clamp((int)MathF.Ceiling((cell + 1) * size), x + 1, row.Length);
                x = row[next..].IndexOfAnyExcept(0u) is >= 0 and var more ? next + more : -1;
            }
        }
        return filled;
    }

    /// <param name="room">in which all of it lies</param>
    /// <returns>about where anything is painted, and a little more</returns>
    static SKRect Glance(SKPicture drawing, SKRect room, float density)
    {
        // whole pixels of the painting to each, or its edges would come to lie between other pixels
        var step = MathF.Ceiling(16 * density) / density;
        using var surface = SKSurface.Create(
            new SKImageInfo((int)MathF.Ceiling(room.Width / step), (int)MathF.Ceiling(room.Height / step), SKColorType.Alpha8, SKAlphaType.Premul));
        Draw(surface.Canvas, drawing, room.Location, 1 / step);
        using var pixels = surface.PeekPixels();
        var box = Painted<byte>(pixels);
        if (box.IsEmpty) return SKRect.Empty;
        box.Inflate(2, 2);
        return SKRect.Intersect(room, SKRect.Create(room.Left + box.Left * step, room.Top + box.Top * step, box.Width * step, box.Height * step));
    }

    static SKRectI Painted<T>(SKPixmap pixels) where T : unmanaged, IEquatable<T>
    {
        var painted = SKRectI.Empty;
        for (var y = 0; y < pixels.Height; y++)
        {
            var row = Row<T>(pixels, y);
            if (row.IndexOfAnyExcept(default(T)) is not (>= 0 and var first)) continue;
            var here = new SKRectI(first, y, row.LastIndexOfAnyExcept(default(T)) + 1, y + 1);
            painted = painted.IsEmpty ? here : SKRectI.Union(painted, here);
        }
        return painted;
    }

    static ReadOnlySpan<T> Row<T>(SKPixmap pixels, int y) where T : unmanaged => pixels.GetPixelSpan<T>(0, y)[..pixels.Width];

    /// <param name="corner">what comes to lie in the upper left one of the canvas</param>
    static void Draw(SKCanvas c, SKPicture drawing, SKPoint corner, float density)
    {
        c.Scale(density);
        c.Translate(-corner.X, -corner.Y);
        c.DrawPicture(drawing);
    }
}
