/*
 * Checks render textures: a far camera films layer 5 into a texture, which a RawImage shows on a
 * sheet of its own, and the captured screen tells the result. The tests cover the size at which
 * the texture is painted, its rest while hidden, the light on it, and a figure shown faintly. The
 * camera gets the texture as its target, and some tests also give the texture its camera.
 */
using Pelso.Engine.Drawing;
using Pelso.Engine.Interface;
using Pelso.Engine.Platform;
using Pelso.Engine.Rigs;
using Pelso.Engine.Tests.Rigs;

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

        // The first picture lets the texture learn how large it is shown; the second is the one
        // that is checked.
        host.Capture().Dispose();
        using var picture = SKBitmap.FromImage(host.Capture());
        // The texture is shown 400 wide, so 500 pixels are painted and not the 2000 it was made
        // with.
        Assert.Equal((500, SKColors.Red), (texture.Image!.Width, picture.GetPixel(667, 375)));

        shown.SetActive(false);
        // Lets the hiding take effect before the colour changes.
        host.Capture().Dispose();
        patch.GetComponent<Image>()!.Color = SKColors.Blue;
        host.Capture().Dispose();
        using var resting = SKBitmap.FromImage(texture.Image.ToRasterImage(true));
        // Still red: the change to blue was not filmed while nothing showed the texture.
        Assert.Equal(SKColors.Red, resting.GetPixel(250, 250));
    }

    /// <summary>
    /// The texture stands around x = 250 with red on its left, so 240 is red and 260 blue.
    /// Mirroring it, or turning it by 180 degrees, swaps the two.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 240, 260)]
    [InlineData(-1, 0, 260, 240)]
    [InlineData(1, 180, 260, 240)]
    public void A_light_falls_on_what_a_camera_shows_wherever_and_however_that_stands(float scale, float angle, int red, int blue)
    {
        // Halves the colours, so that 255 becomes 128 where the light has read the right pixel of
        // the picture. A shifted or unturned reading would give the other colour.
        Material.Define("Half", "uniform shader picture; half4 main(float2 p) { half4 c = picture.eval(p); return half4(c.rgb / 2, c.a); }");
        using var host = new OffscreenHost();
        var camera = new SceneObject("far camera").Add<Camera>();
        using var texture = new RenderTexture(200, 200) { Camera = camera };
        (camera.Target, camera.Layers, camera.HalfHeight) = (texture, 1 << 5, 100);
        var filmed = new SceneObject("filmed") { Layer = 5 };
        filmed.Add<Canvas>().Camera = camera;
        foreach (var (x, color) in new[] { (-50, SKColors.Red), (50, SKColors.Blue) })
        {
            var patch = new SceneObject("patch", filmed.Transform);
            (patch.Rect.SizeDelta, patch.Rect.AnchoredPosition) = (new(100, 200), new(x, 0));
            patch.Add<Image>().Color = color;
        }
        var sheet = new SceneObject("sheet");
        sheet.Add<Canvas>();
        var shown = new SceneObject("shown", sheet.Transform);
        (shown.Rect.SizeDelta, shown.Rect.AnchoredPosition) = (new(200, 200), new(250 - 667, 0));
        (shown.Transform.LocalScale, shown.Transform.Angle) = (new(scale, 1, 1), angle);
        var picture = shown.Add<RawImage>();
        (picture.RenderTexture, picture.Light) = (texture, Material.Create("Half"));

        using var screen = SKBitmap.FromImage(host.Capture());
        // The zero matters as much as the 128: it shows that nothing of the other patch got in.
        Assert.Equal((128, 0), (screen.GetPixel(red, 375).Red, screen.GetPixel(red, 375).Blue));
        Assert.Equal((0, 128), (screen.GetPixel(blue, 375).Red, screen.GetPixel(blue, 375).Blue));
    }

    [Theory]
    [InlineData(true, true)]
    [InlineData(false, false)]
    public void A_faint_figure_is_seen_if_it_fades_out_or_nothing_is_unpacked_ahead(bool fadesOut, bool isUnpackedAhead)
    {
        using var host = new OffscreenHost();
        var (rig, figure) = (SampleRig.Make(), new SceneObject("figure", isRect: false) { Layer = 5 }.Add<Figure>());
        // The atlas is encoded anew, so that releasing it below does not touch the one of the
        // sample rig.
        figure.Rig = rig with { Atlas = SKImage.FromEncodedData(rig.Atlas.Encode()) };
        var camera = new SceneObject("far camera").Add<Camera>();
        using var texture = new RenderTexture(50, 50) { Camera = camera, Subject = figure };
        (camera.Target, camera.Layers, camera.HalfHeight) = (texture, 1 << 5, 25);
        var sheet = new SceneObject("sheet");
        sheet.Add<Canvas>();
        var shown = new SceneObject("shown", sheet.Transform);
        shown.Rect.SizeDelta = new(400, 400);
        var picture = shown.Add<RawImage>();
        picture.RenderTexture = texture;
        // Holds for the whole process and is therefore set back in the finally block.
        Pixels.AreUnpackedAhead = isUnpackedAhead;
        try
        {
            host.RunFrame();
            // Shown once in full, the figure fades out from here on; without this picture it is
            // faint from the start.
            if (fadesOut) host.Capture().Dispose();
            // Takes the unpacked pixels away, so the faint figure has to be drawn from a packed
            // atlas.
            Pixels.Release(figure.Rig.Atlas);
            picture.Color = SKColors.White.WithAlpha(60);
            using var screen = SKBitmap.FromImage(host.Capture());
            // The picture spans 467 to 867. Its left edge and its middle differ only if the figure
            // is drawn.
            Assert.NotEqual(screen.GetPixel(480, 375), screen.GetPixel(667, 375));
        }
        finally { Pixels.AreUnpackedAhead = true; }
    }
}
