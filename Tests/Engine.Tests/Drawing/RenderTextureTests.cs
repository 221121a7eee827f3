using Pelso.Engine.Drawing;
using Pelso.Engine.Interface;
using Pelso.Engine.Platform;

namespace Pelso.Engine.Tests.Drawing;

public sealed class RenderTextureTests
{
    [Fact]
    public void A_texture_has_the_pixels_that_are_seen_of_it_and_rests_while_it_is_hidden()
    {
        using var host = new OffscreenHost();
        using var texture = new RenderTexture(2000, 2000);
        var camera = new SceneObject("far camera").Add<Camera>();
        (camera.Target, camera.Layers, camera.HalfHeight) = (texture, 1 << 5, 100);
        var filmed = new SceneObject("filmed") { Layer = 5 };
        filmed.Rect.SizeDelta = new(200, 200);
        var canvas = filmed.Add<Canvas>();
        canvas.Camera = camera;
        var patch = new SceneObject("patch", filmed.Transform);
        patch.Rect.SizeDelta = new(2000, 2000);
        patch.Add<Image>().Color = SKColors.Red;
        var sheet = new SceneObject("sheet");
        sheet.Add<Canvas>();
        var shown = new SceneObject("shown", sheet.Transform);
        shown.Rect.SizeDelta = new(400, 400);
        shown.Add<RawImage>().RenderTexture = texture;

        host.Capture().Dispose();
        using var picture = SKBitmap.FromImage(host.Capture());
        Assert.Equal((500, SKColors.Red), (texture.Image!.Width, picture.GetPixel(667, 375)));

        shown.SetActive(false);
        host.Capture().Dispose();
        patch.GetComponent<Image>()!.Color = SKColors.Blue;
        host.Capture().Dispose();
        using var resting = SKBitmap.FromImage(texture.Image.ToRasterImage(true));
        Assert.Equal(SKColors.Red, resting.GetPixel(250, 250));
    }
}
