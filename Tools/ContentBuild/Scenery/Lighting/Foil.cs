using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Scenery.Lighting;

/// <summary>A small copy of the screen, on which one matter of the light is noted while a place is painted.</summary>
sealed class Foil : IDisposable
{
    public const float Size = .5f;

    public static readonly SKImageInfo Info = new((int)(Space.Width * Size), (int)(Space.Height * Size), SKColorType.Rgba8888, SKAlphaType.Premul);

    readonly SKSurface _surface = SKSurface.Create(new SKImageInfo(Info.Width, Info.Height));

    public Foil() => _surface.Canvas.Clear();

    /// <param name="matrix">leads from what is drawn next to the screen</param>
    public SKCanvas At(SKMatrix matrix)
    {
        _surface.Canvas.SetMatrix(matrix.PostConcat(SKMatrix.CreateScale(Size, Size)));
        return _surface.Canvas;
    }

    public void Clip(SKPath path, SKMatrix matrix)
    {
        _surface.Canvas.Save();
        At(matrix).ClipPath(path);
    }

    public void Unclip() => _surface.Canvas.Restore();

    /// <summary>Red, green, blue and alpha of each pixel, blurred by so many units of the screen.</summary>
    public byte[] Read(float blurX = 0, float blurY = 0)
    {
        using var image = _surface.Snapshot();
        using var blur = blurX > 0 ? SKImageFilter.CreateBlur(blurX * Size, blurY * Size, SKShaderTileMode.Decal) : null;
        using var paint = new SKPaint { ImageFilter = blur };
        using var soft = blur == null ? null : Picture.Draw(Info.Width, Info.Height, c => c.DrawImage(image, 0, 0, SKSamplingOptions.Default, paint));
        using var copy = new SKBitmap(Info);
        (soft ?? image).ReadPixels(Info, copy.GetPixels());
        return copy.Bytes;
    }

    public void Dispose() => _surface.Dispose();
}
