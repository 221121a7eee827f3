using static SDL.SDL3;

namespace Pelso.Engine.Drawing;

/// <summary>
/// OpenGL in software paints on all cores, but begins only when it is told to: it shall do so while the rest of a picture is still being put together.
/// </summary>
sealed class Painting
{
    /// <summary>So few that it does not wait long, and so many that telling it costs nothing.</summary>
    const int Share = 20;

    int _drawn;

    /// <summary>Until OpenGL is done it holds all that it draws with.</summary>
    public bool IsSparing { get; set; }

    /// <summary>After each thing that was drawn.</summary>
    public unsafe void GoOn(GRRecordingContext? context)
    {
        if (++_drawn % Share != 0 || context is not GRContext direct) return;
        direct.Flush();
        if (IsSparing) direct.Submit(true);
        else ((delegate* unmanaged<void>)SDL_GL_GetProcAddress("glFlush"))();
    }
}
