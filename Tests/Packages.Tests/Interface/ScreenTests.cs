/*
 * Checks how canvases, followers and anchors adapt to the size of the screen and its safe area.
 * Each test calls Screen.Set before it builds a canvas with Canvas, then reads the rectangles that
 * result.
 */
using System.Numerics;
using OskorUI;
using Pelso.Engine;
using Pelso.Engine.Interface;

namespace Pelso.Packages.Tests.Interface;

public sealed class ScreenTests : IDisposable
{
    public void Dispose()
    {
        World.Clear();
        // The screen is static and outlives the test, so it goes back to 1334 x 750, the size on
        // which places in other tests are based.
        Screen.Set(1334, 750);
    }

    static SceneObject Canvas()
    {
        var canvas = new SceneObject("canvas");
        canvas.Add<Canvas>();
        canvas.Add<OskorCanvasScaler>();
        return canvas;
    }

    /// <summary>
    /// The smaller of the two ratios to 1334 x 750 is the scale. For 2400 x 1080 that is 1080 / 750
    /// = 1.44, which gives 1666.67 x 750.
    /// </summary>
    [Theory]
    [InlineData(1334, 750, 1334, 750)]
    [InlineData(2400, 1080, 1666.67f, 750)]
    [InlineData(1024, 768, 1334, 1000.5f)]
    public void A_canvas_shows_more_on_one_side_only(int width, int height, float canvasWidth, float canvasHeight)
    {
        Screen.Set(width, height);
        var size = Canvas().Rect.Size;
        Assert.Equal((canvasWidth, canvasHeight), (MathF.Round(size.X, 2), MathF.Round(size.Y, 2)));
    }

    [Fact]
    public void What_follows_the_canvas_keeps_its_margins()
    {
        Screen.Set(2400, 1080);
        var canvas = Canvas();
        var follower = new SceneObject("follower", canvas.Transform);
        follower.Add<OskorCanvasRectAdapter>().horizontalOffset = 40;
        var loop = new FrameLoop();
        loop.Step(.1, Engine.Events.InputState.None);
        // The canvas is 1666.67 wide and the offset of 40 is taken off once in all.
        Assert.Equal(1626.67f, follower.Rect.SizeDelta.X, 2);
        canvas.GetComponent<Canvas>()!.ScaleFactor = 2;
        loop.Step(.1, Engine.Events.InputState.None);
        // At a scale of 2 the canvas is 1200 x 540. The follower picks this up in the next frame,
        // and only its width loses 40.
        Assert.Equal(new(1160, 540), follower.Rect.SizeDelta);
    }

    /// <summary>
    /// Anchors are shares of the screen: 100 / 2000 = .05 and 1900 / 2000 = .95. A smaller scale is
    /// expected only where the safe area loses height: 1800 / 950 against 2000 / 1000 gives .9474.
    /// </summary>
    [Theory]
    [InlineData(100, 0, 1800, 1000, .05f, .95f, 1)]
    [InlineData(100, 50, 1800, 950, .05f, .95f, .9474f)]
    [InlineData(0, 0, 2000, 1000, 0, 1, 1)]
    public void An_anchor_keeps_clear_of_the_notch(float x, float y, float width, float height, float left, float right, float scale)
    {
        Screen.Set(2000, 1000, new(new(x, y), new(width, height)));
        var pinned = new SceneObject("pinned", Canvas().Transform);
        var anchor = pinned.Add<OskorAnchor>();
        anchor.SetAnchor(OskorAnchor.AnchorPositionType.LeftBottom);
        // SetAnchor chooses the corner; the test calls Reposition before it reads the new place.
        anchor.Reposition();
        Assert.Equal(new Vector2(left, y / 1000), pinned.Rect.AnchorMin);
        Assert.Equal(scale, pinned.Transform.LocalScale.X, 4);
        anchor.SetAnchor(OskorAnchor.AnchorPositionType.RightTop);
        anchor.Reposition();
        Assert.Equal(right, pinned.Rect.AnchorMax.X, 4);
        // The number 9 yields the middle of the screen as its position.
        Assert.Equal(new(.5f, .5f), OskorAnchor.GetPositionFromAnchorPositionType((OskorAnchor.AnchorPositionType)9));
    }
}
