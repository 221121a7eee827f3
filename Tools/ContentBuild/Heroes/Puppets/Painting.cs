namespace Pelso.ContentBuild.Heroes;

/// <summary>What a part looks like, cut to its size, and where on the resting figure it was painted.</summary>
sealed class Painting
{
    /// <summary>The room that a figure may take up, in its own units.</summary>
    static readonly SKRect Room = new(-640, -760, 640, 1280);
    const float Coarse = .25f;
    const int Margin = 2;

    readonly bool[,] _filled;
    readonly SKPointI _first;

    Painting(SKImage picture, SKPoint origin, bool[,] filled, SKPointI first)
    {
        (Picture, Origin, _filled, _first) = (picture, origin, filled, first);
    }

    public SKImage Picture { get; }

    /// <summary>Place of the picture's upper left corner.</summary>
    public SKPoint Origin { get; }

    public static Painting Of(Action<SKCanvas> paint, float density)
    {
        using var recorder = new SKPictureRecorder();
        paint(recorder.BeginRecording(Room));
        using var drawing = recorder.EndRecording();
        var (filled, box) = Survey(drawing);
        var corner = new SKPoint(Room.Left + box.Left / Coarse, Room.Top + box.Top / Coarse);
        var info = new SKImageInfo((int)MathF.Ceiling(box.Width / Coarse * density), (int)MathF.Ceiling(box.Height / Coarse * density));
        using var surface = SKSurface.Create(info);
        surface.Canvas.Scale(density);
        surface.Canvas.Translate(-corner.X, -corner.Y);
        surface.Canvas.DrawPicture(drawing);
        return new Painting(surface.Snapshot(), corner, filled, new(box.Left, box.Top));
    }

    /// <summary>Whether anything is painted in a part of the picture; the box is in units, from its corner.</summary>
    public bool Covers(SKRect box)
    {
        for (var y = (int)(box.Top * Coarse); y < box.Bottom * Coarse; y++)
            for (var x = (int)(box.Left * Coarse); x < box.Right * Coarse; x++)
                if (x + _first.X < _filled.GetLength(0) && y + _first.Y < _filled.GetLength(1) && _filled[x + _first.X, y + _first.Y]) return true;
        return false;
    }

    /// <summary>Paints small, to learn where there is anything at all.</summary>
    static (bool[,], SKRectI) Survey(SKPicture drawing)
    {
        var info = new SKImageInfo((int)(Room.Width * Coarse), (int)(Room.Height * Coarse), SKColorType.Alpha8, SKAlphaType.Premul);
        using var surface = SKSurface.Create(info);
        surface.Canvas.Scale(Coarse);
        surface.Canvas.Translate(-Room.Left, -Room.Top);
        surface.Canvas.DrawPicture(drawing);
        using var pixels = surface.PeekPixels();
        var bytes = pixels.GetPixelSpan<byte>();
        var filled = new bool[info.Width, info.Height];
        var (left, top, right, bottom) = (info.Width, info.Height, -1, -1);
        for (var y = 0; y < info.Height; y++)
        {
            var row = bytes.Slice(y * pixels.RowBytes, info.Width);
            if (row.IndexOfAnyExcept((byte)0) is not (>= 0 and var first)) continue;
            var last = row.LastIndexOfAnyExcept((byte)0);
            for (var x = first; x <= last; x++) filled[x, y] = row[x] != 0;
            (left, top, right, bottom) = (Math.Min(left, first), Math.Min(top, y), Math.Max(right, last), y);
        }
        if (right < 0) throw new InvalidOperationException("a part is empty");
        return (filled, new SKRectI(Math.Max(0, left - 1), Math.Max(0, top - 1), Math.Min(info.Width, right + Margin), Math.Min(info.Height, bottom + Margin)));
    }
}
