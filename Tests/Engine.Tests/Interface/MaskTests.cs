/*
 * Draws small scenes on a surface of 200 by 100 and compares single pixels to check masks, added
 * light and holes. The constructor first lays a red picture over the whole canvas, so red shows
 * where nothing else is drawn. Place adds an image on top of those before it, and Pixels runs a
 * frame before it captures, so that what a test has just changed is in the picture.
 */
using System.Numerics;
using Pelso.Engine.Drawing;
using Pelso.Engine.Interface;
using Pelso.Engine.Platform;

namespace Pelso.Engine.Tests.Interface;

public sealed class MaskTests : IDisposable
{
    readonly OffscreenHost _host = new(200, 100);
    readonly SceneObject _canvas = new("canvas");

    public MaskTests()
    {
        _canvas.Add<Canvas>();
        Place(_canvas, 0, 0, 200, 100).Color = SKColors.Red;
    }

    public void Dispose()
    {
        _host.Dispose();
        // The screen size is static, and other tests reckon with 1334 by 750.
        Screen.Set(1334, 750);
    }

    /// <summary>An image around a point, counted from the middle of its parent.</summary>
    static Image Place(SceneObject parent, float x, float y, float width, float height)
    {
        var place = new SceneObject("image", parent.Transform);
        place.Rect.SizeDelta = new(width, height);
        place.Rect.AnchoredPosition = new(x, y);
        return place.Add<Image>();
    }

    SKColor[] Pixels(params Vector2[] places)
    {
        _host.RunFrame();
        using var picture = SKBitmap.FromImage(_host.Capture());
        return [.. places.Select(place => picture.GetPixel((int)place.X, (int)place.Y))];
    }

    [Fact]
    public void Children_fade_towards_the_edges_that_are_soft()
    {
        var frame = Place(_canvas, 0, 0, 100, 50);
        frame.Color = SKColors.Red;
        frame.Object.Add<Mask>().Softness = new(20, 0);
        Place(frame.Object, 0, 0, 200, 100).Color = SKColors.Blue;
        // The frame spans 50 to 150 across. 60 and 140 lie 10 inside a fade of 20, so they are
        // about half blue; 27 is just 2 below the upper edge, which stays hard because the
        // vertical softness is 0.
        var pixels = Pixels(new(45, 50), new(60, 50), new(100, 27), new(140, 50));
        Assert.Equal((SKColors.Red, SKColors.Blue), (pixels[0], pixels[2]));
        Assert.All([pixels[1], pixels[3]], static half => Assert.InRange(half.Blue, 110, 145));
    }

    [Fact]
    public void What_shines_is_added_to_what_lies_beneath_and_the_next_picture_covers_again()
    {
        var light = Place(_canvas, -50, 0, 60, 60);
        light.Color = SKColors.Blue;
        light.Object.Add<Shine>();
        Place(light.Object, -15, 0, 10, 10).Object.Add<Shine>();
        // Has no Shine of its own but lies under one, so red, blue and lime add up to white. The
        // nested Shine before it must not end the adding.
        Place(light.Object, 15, 0, 10, 10).Color = SKColors.Lime;
        // Stands outside the light, so it has to cover the red; added to it, the result would be
        // yellow.
        Place(_canvas, 50, 0, 60, 60).Color = SKColors.Lime;
        Assert.Equal([SKColors.Magenta, SKColors.White, SKColors.Lime], Pixels(new(50, 50), new(65, 50), new(150, 50)));
    }

    [Fact]
    public void Children_are_cut_to_the_rectangle_or_to_the_shape_of_the_picture()
    {
        using var left = SKSurface.Create(new SKImageInfo(2, 1, SKColorType.Rgba8888, SKAlphaType.Premul));
        // Draws just the left one of two pixels, so the right half of the frame adds nothing to
        // the shape.
        left.Canvas.DrawPoint(.5f, .5f, SKColors.White);
        var frame = Place(_canvas, 0, 0, 100, 50);
        frame.Sprite = new("left half", left.Snapshot());
        var mask = frame.Object.Add<Mask>();
        Place(frame.Object, 0, 0, 200, 100).Color = SKColors.Blue;
        Assert.Equal([SKColors.Blue, SKColors.Blue, SKColors.Red], Pixels(new(60, 50), new(140, 50), new(40, 50)));
        mask.Destroy();
        frame.Object.Add(new Mask { IsShaped = true });
        // 140 is still within the rectangle but outside the shape, so the red beneath shows
        // through.
        Assert.Equal([SKColors.Blue, SKColors.Red, SKColors.Red], Pixels(new(60, 50), new(140, 50), new(40, 50)));
    }

    [Theory]
    [InlineData("<fill color=\"main\"/>")]
    [InlineData("<fill color=\"main main-20\"/>")]
    public void Children_are_cut_to_the_outline_of_a_surface(string layers)
    {
        Look.Read("Coin.xml", $"<look><surface name=\"coin\" shape=\"round\" radius=\"99\" color=\"white\">{layers}</surface></look>");
        var coin = Place(_canvas, 0, 0, 60, 60);
        coin.Sprite = Look.FindSprite("coin");
        coin.Object.Add(new Mask { IsShaped = true });
        Place(coin.Object, 0, 0, 200, 100).Color = SKColors.Blue;
        // The coin is a circle of radius 30 around (100, 50). (75, 50) is 25 from the middle and
        // inside; (74, 24) is about 37 away, outside the circle though within its square.
        Assert.Equal([SKColors.Blue, SKColors.Blue, SKColors.Red, SKColors.Red], Pixels(new(100, 50), new(75, 50), new(74, 24), new(65, 50)));
    }

    [Fact]
    public void A_hole_in_the_dimming_layer_follows_its_target()
    {
        var target = Place(_canvas, -50, 0, 20, 20);
        target.Color = SKColors.Blue;
        var dim = Place(_canvas, 0, 0, 200, 100);
        dim.Color = SKColors.Black;
        dim.Object.Add<UnmaskLayer>();
        var hole = new SceneObject("hole", dim.Transform).Add<Unmask>();
        // The hole is given no size or place of its own: it takes those of the target, and takes
        // them again in the frame after the target has moved.
        hole.FitTarget = target.Rect;
        Assert.Equal([SKColors.Blue, SKColors.Black, SKColors.Black], Pixels(new(50, 50), new(70, 50), new(150, 50)));
        target.Rect.AnchoredPosition = new(50, 0);
        Assert.Equal([SKColors.Black, SKColors.Blue], Pixels(new(50, 50), new(150, 50)));
    }
}
