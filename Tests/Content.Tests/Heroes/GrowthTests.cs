using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using SkiaSharp;

namespace Pelso.Content.Tests.Heroes;

public sealed class GrowthTests
{
    /// <summary>The picture ends right behind the shape, which must not come in again on its other side.</summary>
    [Theory, InlineData(3), InlineData(-3)]
    public void A_shape_grows_by_so_many_pixels_to_all_sides(int by)
    {
        SKRectI shape = new(20, 12, 49, 31), expected = new(20 - by, 12 - by, Math.Min(50, 49 + by), Math.Min(32, 31 + by));
        using var picture = Picture.Draw(50, 32, c => c.DrawRect(shape, new SKPaint { Color = SKColors.Red }));
        using var grown = SKBitmap.FromImage(picture.Grown(by));
        for (var y = 0; y < grown.Height; y++)
            for (var x = 0; x < grown.Width; x++) Assert.Equal(expected.Contains(x, y) ? SKColors.White : SKColors.Empty, grown.GetPixel(x, y));
    }
}
