using System.Diagnostics;
using static SDL.SDL3;

namespace Pelso.Engine.Platform;

/// <summary>
/// Runs the same loop and the same drawing without a display. Time moves by hand, a frame at a time,
/// and stands still while work beside the main thread is outstanding.
/// </summary>
public sealed class OffscreenHost : IDisposable
{
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(60);

    readonly GameWindow _window;

    public OffscreenHost(int width = 1334, int height = 750)
    {
        SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen"u8);
        Screen.Set(width, height);
        _window = new GameWindow(new("Pelso", width, height));
        Driver = new Driver(Loop, _window.Capture);
    }

    public GameWindow Window => _window;

    public FrameLoop Loop { get; } = new();
    public Driver Driver { get; }

    /// <summary>How long frames have stood still for work beside the main thread. In a window they would have gone on.</summary>
    public static TimeSpan Waited { get; private set; }

    /// <summary>Game seconds per frame.</summary>
    public double Step { get; set; } = 1.0 / 30;

    /// <summary>Plays until the script is through; fails when that takes more game time than the limit.</summary>
    public void Play(Func<Driver, Task> script, double limit = 120)
    {
        var end = Clock.UnscaledTime + limit;
        var task = script(Driver);
        while (!task.IsCompleted)
        {
            if (Clock.UnscaledTime > end) throw new TimeoutException($"not done after {limit} s of game time: {Driver.Doing}");
            RunFrame();
        }
        task.GetAwaiter().GetResult();
    }

    public SKImage Capture() => _window.Capture();

    public void RunFrame()
    {
        AwaitWork();
        Loop.Context.Run();
        Loop.Step(Step, Events.InputState.None);
    }

    public void Dispose()
    {
        World.Clear();
        Frames.Clear();
        // What is on its way, such as a picture to OpenGL, comes back to this loop: the next one would wait for it in vain.
        try { AwaitWork(); }
        finally { _window.Dispose(); }
    }

    void AwaitWork()
    {
        var since = Stopwatch.GetTimestamp();
        while (!Work.IsIdle)
        {
            var began = Stopwatch.GetTimestamp();
            Loop.Context.Wait(TimeSpan.FromMilliseconds(20));
            Waited += Stopwatch.GetElapsedTime(began);
            Loop.Context.Run();
            if (Stopwatch.GetElapsedTime(since) > Patience) throw new TimeoutException("work beside the main thread does not end");
        }
    }
}
