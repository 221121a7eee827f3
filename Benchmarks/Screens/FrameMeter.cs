/*
 * Records a FrameTime for each frame from construction until Dispose. Begin notes the running
 * totals of clock, processor, compiler and collector; at the end of the frame Measure draws,
 * stores the differences and calls Begin again. Effort.Spent is static and holds one handler, so
 * only one meter can listen at a time.
 */
using System.Diagnostics;
using System.Runtime;
using Pelso.Engine;
using Pelso.Engine.Platform;

namespace Pelso.Benchmarks;

/// <summary>Draws and measures every frame of a played game, as a window would.</summary>
sealed class FrameMeter : IDisposable
{
    readonly GameWindow _window;
    readonly CancellationTokenSource _end = new();
    readonly List<(string, double)> _efforts = [];
    readonly int _thread = Environment.CurrentManagedThreadId;
    readonly double _began = Clock.UnscaledTime;
    long _last;
    TimeSpan _waited, _compiled, _collected, _worked;

    public FrameMeter(GameWindow window)
    {
        _window = window;
        Effort.Spent = Note;
        Begin();
        Frames.Each(FramePhase.EndOfFrame, Measure, _end.Token);
    }

    public List<FrameTime> Times { get; } = [];

    public void Dispose()
    {
        _end.Cancel();
        Effort.Spent = null;
    }

    void Note(string what, double time)
    {
        // Leaves out work reported by other threads, which also keeps the plain list to a single
        // thread.
        if (Environment.CurrentManagedThreadId == _thread) _efforts.Add((what, time));
    }

    void Begin()
    {
        _efforts.Clear();
        (_waited, _compiled, _collected, _worked) =
            (OffscreenHost.Waited, JitInfo.GetCompilationTime(true), GC.GetTotalPauseDuration(), Environment.CpuUsage.TotalTime);
        _last = Stopwatch.GetTimestamp();
    }

    void Measure()
    {
        // Time that the host spent waiting is taken off: 33 ms since the last frame with 20 ms
        // waited leave 13 ms of script.
        var script = (Stopwatch.GetElapsedTime(_last) - (OffscreenHost.Waited - _waited)).TotalMilliseconds;
        var start = Stopwatch.GetTimestamp();
        _window.Draw();
        var drawn = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        _window.Picture.Context?.Submit(true);
        // Measured from the same start, so the wait for the graphics work is this minus the
        // drawing.
        var all = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        Times.Add(new(Clock.UnscaledTime - _began, script, drawn, all - drawn,
            (Environment.CpuUsage.TotalTime - _worked).TotalMilliseconds, (JitInfo.GetCompilationTime(true) - _compiled).TotalMilliseconds,
            (GC.GetTotalPauseDuration() - _collected).TotalMilliseconds, [.. _efforts]));
        Begin();
    }
}
