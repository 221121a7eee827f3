using Pelso.Engine.Drawing;
using SkiaSharp;

namespace Pelso.Engine.Tests.Drawing;

public sealed class PixelsTests
{
    [Fact]
    public void AReleasedPictureGivesItsRoomBackAndLooksTheSame()
    {
        using var bitmap = new SKBitmap(4, 4);
        bitmap.Erase(SKColors.Teal);
        using var picture = Pixels.Unpack(SKImage.FromEncodedData(bitmap.Encode(SKEncodedImageFormat.Png, 100)));
        var unpacked = Pixels.Of(picture);
        Assert.False(unpacked.IsLazyGenerated);

        Pixels.Release(picture);
        Pixels.Release(picture);

        Assert.Equal(0, unpacked.Handle);
        using var shown = SKBitmap.FromImage(Pixels.Of(picture));
        Assert.Equal(SKColors.Teal, shown.GetPixel(2, 2));
    }
}
