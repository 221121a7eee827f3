/*
 * Draws the middle third of a three-part picture at a fifth of its size and checks that no red
 * from the parts beside it gets into its pixels, up to both edges.
 */
using Pelso.Engine.Drawing;
using Pelso.Engine.Interface;
using Pelso.Engine.Platform;
using Pelso.Engine.Templates;

namespace Pelso.Engine.Tests.Interface;

public sealed class AtlasPieceTests
{
    [Fact]
    public void A_piece_that_is_shown_much_smaller_takes_nothing_from_its_neighbours()
    {
        using var host = new OffscreenHost();
        using var bitmap = new SKBitmap(300, 100);
        bitmap.Erase(SKColors.Red);
        // This rectangle is given as left, top, right and bottom, the one of the sprite as left,
        // top, width and height; both mean the middle 100 columns.
        bitmap.Erase(SKColors.Teal, new(100, 0, 200, 100));
        using var atlas = Pixels.Unpack(SKImage.FromEncodedData(bitmap.Encode(SKEncodedImageFormat.Png, 100)));
        var image = TemplateReader.Read("Piece.prefab", """
            <template><node at="fill"><Canvas/> <node size="20,20"><Image/></node></node></template>
            """, new NoAssets()).Create().GetComponentInChildren<Image>()!;
        image.Sprite = new Sprite("piece", atlas, SKRect.Create(100, 0, 100, 100));

        using var shown = SKBitmap.FromImage(host.Capture());

        // The piece is 20 wide around column 667, so it begins at 657.
        Assert.All(Enumerable.Range(657, 20), x => Assert.Equal(SKColors.Teal, shown.GetPixel(x, 375)));
    }
}
