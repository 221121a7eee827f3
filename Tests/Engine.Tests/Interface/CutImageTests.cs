/*
 * Draws a picture with cut corners in the middle of the screen and samples five points, for a
 * picture as fine as the screen and for one three times finer, packed or not, upright or turned.
 */
using Pelso.Engine.Drawing;
using Pelso.Engine.Interface;
using Pelso.Engine.Platform;
using Pelso.Engine.Templates;

namespace Pelso.Engine.Tests.Interface;

public sealed class CutImageTests
{
    [Theory]
    [InlineData(100, true, 0)]
    [InlineData(300, true, 0)]
    [InlineData(300, true, 180)]
    [InlineData(300, false, 0)]
    public void A_picture_lacks_two_corners_however_fine_it_is(int points, bool isPacked, float angle)
    {
        using var host = new OffscreenHost();
        using var bitmap = new SKBitmap(points, points);
        bitmap.Erase(SKColors.Teal);
        using var plain = SKImage.FromBitmap(bitmap);
        using var picture = isPacked ? Pixels.Unpack(SKImage.FromEncodedData(plain.Encode())) : plain;
        var root = TemplateReader.Read("Cut.prefab", """
            <template><node at="fill"><Canvas/> <node size="100,100"><Image cut="30"/></node></node></template>
            """, new NoAssets()).Create();
        var image = root.GetComponentInChildren<Image>()!;
        image.Sprite = new Sprite("picture", picture);
        // The upper left and the lower right corner are missing. Half a turn swaps the two, so the
        // same points hold for both angles.
        image.Rect.Angle = angle;

        // The second capture has to match the first, in case drawing once changes what the next
        // drawing uses.
        for (var time = 0; time < 2; time++)
        {
            using var shown = SKBitmap.FromImage(host.Capture());
            var corner = new SKPointI(617, 325);
            Assert.Equal([SKColors.Black, SKColors.Teal, SKColors.Teal, SKColors.Teal, SKColors.Black],
                new[] { (10, 10), (97, 3), (50, 50), (3, 97), (90, 90) }.Select(point => shown.GetPixel(corner.X + point.Item1, corner.Y + point.Item2)));
        }
    }
}
