/*
 * Checks that a window without an OpenGL context can still be captured, at its full size.
 */
using Pelso.Engine.Platform;
using SDL;
using static SDL.SDL3;

namespace Pelso.Engine.Tests.Drawing;

public sealed class CaptureTests
{
    [Fact]
    public void Where_OpenGL_cannot_be_had_the_picture_is_taken_from_memory()
    {
        // The hint holds for the whole process: it must be set before the host opens its window,
        // and reset afterwards for other tests.
        SDL_SetHintWithPriority(SDL_HINT_VIDEO_DRIVER, "dummy"u8, SDL_HintPriority.SDL_HINT_OVERRIDE);
        try
        {
            using var host = new OffscreenHost(40, 30);
            Assert.Null(host.Window.Picture.Context);
            using var shown = host.Capture();
            Assert.NotEqual(0, shown.Handle);
            Assert.Equal(new(40, 30), shown.Info.Size);
        }
        finally { SDL_ResetHint(SDL_HINT_VIDEO_DRIVER); }
    }
}
