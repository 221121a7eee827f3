/*
 * Puts a counting graphic beneath a cover and another above it, draws one picture and compares the
 * counts. The upper one is drawn in each case; the lower one is left out only if the cover is
 * opaque and spans the screen.
 */
using Pelso.Engine.Interface;
using Pelso.Engine.Platform;

namespace Pelso.Engine.Tests.Drawing;

public sealed class CoverTests
{
    /// <summary>
    /// The screen is 1334 wide, 667 to each side. A width of 1700 reaches 850, but shifted by 300
    /// its left edge stands at -550, and 1300 reaches only 650.
    /// </summary>
    [Theory]
    [InlineData(1700, 0, 1, 255, 0)]
    [InlineData(1700, 300, 1, 255, 1)]
    [InlineData(1300, 0, 1, 255, 1)]
    [InlineData(1700, 0, .5f, 255, 1)]
    [InlineData(1700, 0, 1, 254, 1)]
    public void What_lies_beneath_a_cover_is_drawn_only_where_something_of_it_shows(float width, float shift, float group, byte alpha, int beneath)
    {
        using var host = new OffscreenHost();
        var canvas = new SceneObject("canvas");
        canvas.Add<Canvas>();
        var under = new SceneObject("under", canvas.Transform).Add<CountingGraphic>();
        var holder = new SceneObject("holder", canvas.Transform);
        holder.Add<CanvasGroup>().Alpha = group;
        var cover = new SceneObject("cover", holder.Transform);
        cover.Rect.SetSize(new(width, 1100));
        cover.Rect.AnchoredPosition = new(shift, 0);
        cover.Add<Image>().Color = SKColors.Navy.WithAlpha(alpha);
        cover.Add<Cover>();
        var over = new SceneObject("over", canvas.Transform).Add<CountingGraphic>();
        host.RunFrame();
        host.Window.Draw();
        Assert.Equal((beneath, 1), (under.Pictures, over.Pictures));
    }
}
