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

    [Fact]
    public void MorePicturesThanThereIsRoomForStayPackedUntilTheyAreShown()
    {
        using var bitmap = new SKBitmap(4096, 4096);
        bitmap.Erase(SKColors.Teal);
        using var file = bitmap.Encode(SKEncodedImageFormat.Jpeg, 50);
        var pictures = Enumerable.Range(0, 3).Select(_ => Pixels.Unpack(SKImage.FromEncodedData(file))).ToList();

        Assert.Equal([false, false, true], pictures.Select(picture => Pixels.Of(picture).IsLazyGenerated));

        Pixels.Release(pictures[0]);
        Pixels.Release(pictures[1]);
        Assert.False(Pixels.Of(Pixels.Unpack(pictures[2])).IsLazyGenerated);
        Pixels.Release(pictures[2]);
    }
}
