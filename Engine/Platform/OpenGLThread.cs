using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Pelso.Engine.Platform;

/// <summary>
/// A thread that may use OpenGL, whose library leaves something in it and clears that away after the thread's work.
/// The runtime's own threads can be joined before that: the window would then close the library too early, and the game would crash.
/// </summary>
sealed unsafe class OpenGLThread
{
    readonly SDL_Thread* _thread;

    public OpenGLThread(string name, Action work)
    {
        var handle = new GCHandle<Action>(work);
        _thread = SDL_CreateThreadRuntime(&Run, name, GCHandle<Action>.ToIntPtr(handle), 0, 0);
        if (_thread != null) return;
        handle.Dispose();
        throw new InvalidOperationException($"no thread: {SDL_GetError()}");
    }

    public bool IsOver => SDL_GetThreadState(_thread) == SDL_ThreadState.SDL_THREAD_COMPLETE;

    /// <summary>Waits until nothing of it is left. It cannot be asked anything afterwards.</summary>
    public void Join() => SDL_WaitThread(_thread, null);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Run(nint work)
    {
        using var handle = GCHandle<Action>.FromIntPtr(work);
        handle.Target();
        return 0;
    }
}
