/*
 * Checks that the window's picture becomes warm, with or without a rehearsal, while the screen
 * stays black, and that a window may close during its rehearsal.
 */
using System.Diagnostics;
using Pelso.Engine.Platform;

namespace Pelso.Engine.Tests.Drawing;

public sealed class FirstStrokesTests
{
    /// <summary>
    /// Ends the wait if the picture never becomes warm, so that the test fails rather than hangs.
    /// </summary>
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(60);

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void OpenGL_learns_the_usual_strokes_after_the_first_pictures_and_shows_none_of_them(bool isRehearsed)
    {
        using var host = new OffscreenHost(64, 64);
        if (isRehearsed) host.Window.Rehearse();
        var began = Stopwatch.GetTimestamp();

        while (!host.Window.Picture.IsWarm && Stopwatch.GetElapsedTime(began) < Patience)
        {
            // Nothing moves in this empty world, so it is touched to have another picture drawn.
            World.Touch();
            host.Window.Draw();
        }

        Assert.True(host.Window.Picture.IsWarm);
        using var shown = host.Capture();
        Assert.All(SKBitmap.FromImage(shown).Pixels, static pixel => Assert.Equal(SKColors.Black, pixel));
    }

    [Fact]
    public void A_window_closes_while_OpenGL_still_gets_ready_beside_it()
    {
        // Closes at once after the rehearsal has begun; the next window must still get its
        // context.
        using (var closing = new OffscreenHost(64, 64)) closing.Window.Rehearse();

        using var next = new OffscreenHost(64, 64);
        Assert.NotNull(next.Window.Picture.Context);
    }
}
