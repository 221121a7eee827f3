/*
 * Turns, shrinks and moves one image in an off-screen window and measures the outcome in two ways.
 * One test adds up the bytes in the graphics context's resource cache; the others capture the
 * screen and compare its colours with computed ones. The tests build the image from a template
 * without assets, hand it a sprite made in code and then change its rect step by step. A change
 * shows only after the host has run a frame, so the helpers do that before they measure.
 */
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
            // The fourth step ends at 60 degrees in the turning case, and at a scale of 1 - .19 *
            // 4 = .24 in the shrinking ones.
            image.Rect.Angle = turn * step;
            image.Rect.LocalScale = new(1 + across * step, 1 + down * step, 1);
            // One more uncompressed copy of 1600 by 1600 pixels at four bytes each would take
            // 10,240,000 bytes, far beyond the 1,048,576 granted here.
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
        using var picture = Slope();
        var image = TemplateReader.Read("Turning.prefab", $"""
            <template><node at="fill"><Canvas/> <node size="{mask}"><Mask/> <node size="{size},{size}"><Image/></node></node></node></template>
            """, new NoAssets()).Create().GetComponentInChildren<Image>()!;
        image.Sprite = new Sprite("picture", picture);

        foreach (var angle in new[] { 0, 3.1f, 37.6f, 78.4f, 100.4f })
        {
            image.Rect.Angle = angle;
            // The reach stays inside the smaller mask, whose half is 150 by 262.5, so the mask's
            // own edge is not looked at.
            AssertWhole(host, image, new(size), new(140, 250));
        }
    }

    [Fact]
    public void A_poster_that_turns_while_it_fills_the_screen_never_breaks()
    {
        using var host = new OffscreenHost();
        using var picture = Slope();
        var image = TemplateReader.Read("Flying.prefab", """
            <template><node at="fill"><Canvas/> <node size="1334,750" pivot="0.5,0"><Image/></node></node></template>
            """, new NoAssets()).Create().GetComponentInChildren<Image>()!;
        image.Sprite = new Sprite("picture", picture);

        for (var way = 0f; way <= 1; way += .05f)
        {
            image.Rect.Angle = -10 + 6 * way;
            image.Rect.LocalScale = new(2.7f - .75f * way, 2.7f - .75f * way, 1);
            image.Rect.AnchoredPosition = new(150 - 78 * way, -1075 + 214 * way);
            AssertWhole(host, image, new(1334, 750), new(660, 370));
        }
    }

    /// <summary>Each point tells by its colour where it is.</summary>
    static SKImage Slope()
    {
        using var bitmap = new SKBitmap(256, 256);
        for (var i = 0; i < 256 * 256; i++) bitmap.SetPixel(i % 256, i / 256, new((byte)(i % 256), (byte)(i / 256), 99));
        return SKImage.FromBitmap(bitmap);
    }

    /// <param name="reach">how far from the middle of the screen it is looked at</param>
    static void AssertWhole(OffscreenHost host, Image image, Vector2 size, Vector2 reach)
    {
        host.RunFrame();
        using var shown = SKBitmap.FromImage(host.Capture());
        Matrix3x2.Invert(image.Transform.WorldMatrix, out var back);
        // With a pivot at the bottom edge the local origin is not the middle of the picture, so
        // the middle has to be taken off before scaling.
        var middle = image.Rect.Area.Center;
        for (var x = -reach.X; x <= reach.X; x += 20)
            for (var y = -reach.Y; y <= reach.Y; y += 20)
            {
                // World y goes up and rows go down: pixel (667 + x, 375 - y) has its centre at (x
                // + .5, y - .5). The inverse matrix takes that point back into the image, and the
                // division gives texels from -128 to 128 around the middle.
                var at = (Vector2.Transform(new(x + .5f, y - .5f), back) - middle) / size * 256;
                var color = shown.GetPixel(667 + (int)x, 375 - (int)y);
                // Texel i has its centre at i + .5 - 128, so red should be at.X + 127.5. Green
                // counts downwards and should be 127.5 - at.Y. Less than 3 levels of difference
                // are allowed for filtering and rounding.
                Assert.True(MathF.Abs(color.Red - at.X - 127.5f) < 3 && MathF.Abs(color.Green + at.Y - 127.5f) < 3,
                    $"{image.Rect.Angle} degrees, {x} {y}: {color}");
            }
    }
}
