using Pelso.Engine.Drawing;
using Pelso.Engine.Interface;
using Pelso.Engine.Platform;
using Pelso.Engine.Templates;

namespace Pelso.Engine.Tests.Interface;

public sealed class MovingPictureTests
{
    [Theory]
    [InlineData(15, 0, 0)]
    [InlineData(0, -.19f, 0)]
    [InlineData(0, -.19f, -.19f)]
    public void A_fine_picture_that_turns_or_shrinks_needs_no_more_textures_than_at_rest(float turn, float across, float down)
    {
        using var host = new OffscreenHost();
        using var bitmap = new SKBitmap(1600, 1600);
        bitmap.Erase(SKColors.Teal);
        using var picture = Pixels.Unpack(SKImage.FromEncodedData(bitmap.Encode(SKEncodedImageFormat.Png, 100)));
        var image = TemplateReader.Read("Moving.prefab", """
            <template><node at="fill"><Canvas/> <node size="100,100"><Image/></node></node></template>
            """, new NoAssets()).Create().GetComponentInChildren<Image>()!;
        image.Sprite = new Sprite("picture", picture);
        var atRest = Textures();

        for (var step = 1; step < 5; step++)
        {
            image.Rect.Angle = turn * step;
            image.Rect.LocalScale = new(1 + across * step, 1 + down * step, 1);
            Assert.InRange(Textures(), 0, atRest + (1 << 20));
        }

        long Textures()
        {
            host.RunFrame();
            host.Window.Draw();
            host.Window.Picture.Context!.GetResourceCacheUsage(out _, out var bytes);
            return bytes;
        }
    }
}
