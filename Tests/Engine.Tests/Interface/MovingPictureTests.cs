using System.Numerics;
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

    [Theory]
    [InlineData("1334,750", 2300)]
    [InlineData("300,525", 1500)]
    public void A_picture_that_turns_behind_a_smaller_mask_never_breaks(string mask, int size)
    {
        using var host = new OffscreenHost();
        using var bitmap = new SKBitmap(256, 256);
        for (var i = 0; i < 256 * 256; i++) bitmap.SetPixel(i % 256, i / 256, new((byte)(i % 256), (byte)(i / 256), 99));
        using var picture = SKImage.FromBitmap(bitmap);
        var image = TemplateReader.Read("Turning.prefab", $"""
            <template><node at="fill"><Canvas/> <node size="{mask}"><Mask/> <node size="{size},{size}"><Image/></node></node></node></template>
            """, new NoAssets()).Create().GetComponentInChildren<Image>()!;
        image.Sprite = new Sprite("picture", picture);

        foreach (var angle in new[] { 0, 3.1f, 37.6f, 78.4f, 100.4f })
        {
            image.Rect.Angle = angle;
            host.RunFrame();
            using var shown = SKBitmap.FromImage(host.Capture());
            Matrix3x2.Invert(image.Transform.WorldMatrix, out var back);
            for (var x = -140; x <= 140; x += 20)
                for (var y = -250; y <= 250; y += 20)
                {
                    var at = Vector2.Transform(new(x + .5f, y - .5f), back) * 256 / size;
                    var color = shown.GetPixel(667 + x, 375 - y);
                    Assert.True(MathF.Abs(color.Red - at.X - 127.5f) < 3 && MathF.Abs(color.Green + at.Y - 127.5f) < 3, $"{angle} degrees, {x} {y}: {color}");
                }
        }
    }
}
