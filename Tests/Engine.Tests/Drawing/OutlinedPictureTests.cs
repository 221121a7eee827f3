/*
 * Joins a JPEG for the colours and a gray PNG for the transparency into one file, unpacks it and
 * checks the pixels. The damaged cases overwrite four bytes near the end of such a file and expect
 * Unpack to refuse it.
 */
using Pelso.Engine.Drawing;

namespace Pelso.Engine.Tests.Drawing;

public sealed class OutlinedPictureTests
{
    [Fact]
    public void A_picture_is_as_transparent_as_its_outline_says()
    {
        using var picture = Pixels.Unpack(SKImage.FromEncodedData(File()));
        using var shown = SKBitmap.FromImage(Pixels.Of(picture));

        // One pixel from within each band of 8: the gray of the outline, 0, 128 or 255, comes back
        // as alpha.
        Assert.Equal([0, 128, 255], new[] { 3, 11, 19 }.Select(x => (int)shown.GetPixel(x, 4).Alpha));
        // JPEG keeps colours only roughly, hence the tolerance. The half transparent band must
        // have its full colour, not one darkened by its alpha; the clear band has no colour to
        // compare.
        Assert.All([11, 19], x =>
        {
            var (red, green, blue) = (shown.GetPixel(x, 4).Red, shown.GetPixel(x, 4).Green, shown.GetPixel(x, 4).Blue);
            Assert.True(Math.Abs(red - 240) < 4 && Math.Abs(green - 160) < 4 && Math.Abs(blue - 80) < 4, $"{red} {green} {blue}");
        });
        Pixels.Release(picture);
    }

    [Theory]
    [InlineData(-12, int.MaxValue)]
    [InlineData(-12, int.MinValue)]
    [InlineData(-40, 0)]
    public void A_damaged_length_or_outline_is_told(int fromEnd, int wrong)
    {
        var file = File();
        BitConverter.TryWriteBytes(file.AsSpan(file.Length + fromEnd), wrong);

        // The fault must come from Unpack itself, not later when the picture is drawn.
        Assert.Throws<InvalidDataException>(() => Pixels.Unpack(SKImage.FromEncodedData(file)));
    }

    /// <summary>Clear on the left, half transparent in the middle, and whole on the right.</summary>
    static byte[] File()
    {
        using var colors = new SKBitmap(24, 8);
        colors.Erase(new SKColor(240, 160, 80));
        using var outline = new SKBitmap(new SKImageInfo(24, 8, SKColorType.Gray8, SKAlphaType.Opaque));
        for (var x = 0; x < 24; x++)
            for (var y = 0; y < 8; y++) outline.SetPixel(x, y, x < 8 ? SKColors.Black : x < 16 ? new(128, 128, 128) : SKColors.White);
        return OutlinedPicture.Join(colors.Encode(SKEncodedImageFormat.Jpeg, 90).AsSpan(), outline.Encode(SKEncodedImageFormat.Png, 100).AsSpan());
    }
}
