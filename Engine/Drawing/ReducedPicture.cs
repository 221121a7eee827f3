namespace Pelso.Engine.Drawing;

/// <summary>
/// A part of a packed picture in the size in which it is shown. Pictures are painted finer than most windows are, and to look at all their
/// points in every frame costs several times as much.
/// </summary>
/// <param name="Picture">its number</param>
/// <param name="Width">in pixels of the screen, as the height and the cut</param>
/// <param name="Cut">how much of the upper left and the lower right corner is missing</param>
readonly record struct ReducedPicture(uint Picture, SKRect Source, float Width, float Height, float Cut)
{
    const float WorthReducing = 1.2f;

    /// <summary>So many points for a pixel are all seen by the cheaper sampling.</summary>
    const float MostSeen = 2.2f;

    static readonly PaintedTextures<ReducedPicture> Painted = new();
    static readonly HashSet<ReducedPicture> Awaited = [];
    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear), Shrunk = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    public bool IsWorthwhile => Cut > 0 || Source.Width > Width * WorthReducing && Source.Height > Height * WorthReducing;

    /// <param name="pixels">its own, where they are at hand</param>
    /// <param name="isAhead">no picture shows it yet</param>
    public static SKImage Halve(SKImage picture, SKImage? pixels = null, bool isAhead = false)
    {
        var half = HalfOf(picture);
        return Painted.Find(half, isAhead) ?? half.Paint(pixels ?? Pixels.ToReduce(picture), 1, isAhead);
    }

    /// <summary>Whether that copy is at hand.</summary>
    public static bool IsHalved(SKImage picture) => HalfOf(picture).Find() != null;

    static ReducedPicture HalfOf(SKImage picture) => new(picture.UniqueId, picture.Info.Rect, picture.Width / 2f, picture.Height / 2f, 0);

    public SKImage? Find() => Painted.Find(this);

    /// <summary>For a picture that OpenGL has: its pixels may have gone, and until they are there again the whole of it is shown.</summary>
    /// <param name="density">pixels for a unit</param>
    public void PaintBeside(SKImage picture, float density)
    {
        if (Awaited.Add(this)) Unpack(picture, density).Forget("reducing");
    }

    async Task Unpack(SKImage picture, float density)
    {
        var wanted = this;
        try
        {
            if (await Pixels.Reduce(picture, pixels => wanted.Paint(pixels, density, true)) != null) World.Touch();
        }
        finally { Awaited.Remove(wanted); }
    }

    /// <param name="density">pixels for a unit</param>
    public SKImage Paint(SKImage pixels, float density, bool isAhead = false)
    {
        using var effort = new Effort("reducing to", $"{Width:0}x{Height:0}");
        var (width, height, place) = ((int)MathF.Ceiling(Width), (int)MathF.Ceiling(Height), SKRect.Create(Width, Height));
        var isWhole = Cut == 0 && width == Width && height == Height;
        using var surface = SKSurface.Create(new SKImageInfo(width, height, Pixels.Order, isWhole ? pixels.AlphaType : SKAlphaType.Premul));
        using var paint = new SKPaint { IsAntialias = true };
        using var outline = Cut > 0 ? Geo.Cut(place, Cut, 0) : null;
        if (outline != null) surface.Canvas.ClipPath(outline, SKClipOperation.Intersect, true);
        var (isFar, all) = (Source.Width > MostSeen * Width, SKRectI.Ceiling(Source, true));
        // The better sampling begins with smaller copies of all that it is given, which may be an atlas.
        using var part = isFar && all != pixels.Info.Rect ? pixels.Subset(all) : null;
        var source = Source;
        if (part != null) source.Offset(-all.Left, -all.Top);
        surface.Canvas.DrawImage(part ?? pixels, source, place, isFar ? Shrunk : Smooth, paint);
        return Painted.Add(this, surface.Snapshot(), density, isAhead);
    }
}
