using Pelso.Engine.Platform;

namespace Pelso.Engine.Tests.Drawing;

public sealed class FirstStrokesTests
{
    [Fact]
    public void OpenGL_learns_the_usual_strokes_after_the_first_pictures_and_shows_none_of_them()
    {
        using var host = new OffscreenHost(64, 64);
        var pictures = 0;

        for (; !host.Window.Picture.IsWarm && pictures < 2000; pictures++)
        {
            World.Touch();
            host.Window.Draw();
        }

        Assert.True(host.Window.Picture.IsWarm);
        using var shown = host.Capture();
        Assert.All(SKBitmap.FromImage(shown).Pixels, static pixel => Assert.Equal(SKColors.Black, pixel));
    }
}
