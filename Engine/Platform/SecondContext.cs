using SDL;
using static SDL.SDL3;

namespace Pelso.Engine.Platform;

/// <summary>OpenGL for a thread beside the frames. A window can be drawn on by one thread at a time, so this has one that nobody sees.</summary>
sealed unsafe class SecondContext : IDisposable
{
    readonly SDL_Window* _window;
    readonly SDL_GLContextState* _gl;

    SecondContext(SDL_Window* window, SDL_GLContextState* gl)
    {
        _window = window;
        _gl = gl;
    }

    /// <param name="window">the one that is drawn on, whose context this thread has</param>
    /// <param name="hasTextures">whether the two contexts share them</param>
    /// <returns>none where a second context cannot be had</returns>
    public static SecondContext? Create(SDL_Window* window, SDL_GLContextState* gl, bool hasTextures, int size = 1)
    {
        var hidden = SDL_CreateWindow((Utf8String)"", size, size, SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_HIDDEN);
        if (hidden == null) return null;
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_SHARE_WITH_CURRENT_CONTEXT, hasTextures ? 1 : 0);
        var second = SDL_GL_CreateContext(hidden);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_SHARE_WITH_CURRENT_CONTEXT, 0);
        SDL_GL_MakeCurrent(window, gl);
        if (second != null) return new(hidden, second);
        SDL_DestroyWindow(hidden);
        return null;
    }

    /// <summary>Gives it to the present thread.</summary>
    public bool Take() => SDL_GL_MakeCurrent(_window, _gl);

    public void Leave() => SDL_GL_MakeCurrent(_window, null);

    /// <summary>On the main thread, when no other has it any more.</summary>
    public void Dispose()
    {
        SDL_GL_DestroyContext(_gl);
        SDL_DestroyWindow(_window);
    }
}
