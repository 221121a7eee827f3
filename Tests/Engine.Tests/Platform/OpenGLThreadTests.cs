/*
 * Checks that joining an engine thread waits until the thread's local storage has been cleaned up.
 */
using System.Runtime.InteropServices;
using Pelso.Engine.Platform;
using SDL;
using static SDL.SDL3;

namespace Pelso.Engine.Tests.Platform;

public sealed unsafe class OpenGLThreadTests
{
    [Fact]
    public void What_a_library_leaves_in_the_thread_has_gone_when_it_is_joined()
    {
        var library = NativeLibrary.Load("SDL3", typeof(SDL3).Assembly, null);
        var signal = (delegate* unmanaged[Cdecl]<nint, void>)NativeLibrary.GetExport(library, "SDL_SignalSemaphore");
        var gone = SDL_CreateSemaphore(0);
        var thread = new OpenGLThread("Test", () =>
        {
            SDL_TLSID place = default;
            // SDL calls the given function with the stored value when the thread ends, which
            // raises the semaphore. The try further down does not wait, so this must have happened
            // before Join returns.
            SDL_SetTLS(&place, (nint)gone, signal);
        });

        thread.Join();

        Assert.True(SDL_TryWaitSemaphore(gone));
        SDL_DestroySemaphore(gone);
    }
}
