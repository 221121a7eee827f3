using System.Diagnostics;
using Pelso.Engine;
using Pelso.Engine.Events;
using Pelso.Engine.Platform;
using Pelso.LookTool;
using Pelso.Playtest;
using Pelso.Playtest.Samples;

namespace Pelso.Benchmarks;

/// <summary>Every sample: the time to its first picture, its middle and slowest frames, and the memory.</summary>
static class ScreensBenchmark
{
    const int FramesTimed = 60, PreloadSeconds = 5;
    const double FrameTime = 1000.0 / 30;

    /// <param name="wanted">names of samples</param>
    public static void Run(string wanted)
    {
        var samples = Catalogue.Named<Sample>(wanted, static sample => sample.Name);
        // The first one pays for the compiler.
        Measure(samples[0]);
        var busy = Busy();
        Console.WriteLine($"The busy screen's middle frame: {busy:0.0} ms\n{"",-44}   first  middle slowest  memory");
        foreach (var sample in samples)
        {
            var (first, frames, memory) = Measure(sample);
            var (middle, isDialog) = (frames[FramesTimed / 2], sample.Shows?.IsAssignableTo(typeof(SystemManager.IDialog)) == true);
            var verdict = (first > (isDialog ? 200 : 1000) ? "  late" : "") + (middle > Math.Min(16, 3 * busy) ? "  heavy" : "");
            Console.WriteLine($"{sample.Name,-44} {first,4:0} ms {middle,4:0.0} ms {frames[^1],4:0} ms {memory,4} MB{verdict}");
        }
    }

    static (double First, List<double> Frames, long Memory) Measure(Sample sample)
    {
        using var game = new PlayedGame(sample.Setup) { IsMeasured = true };
        var (first, frames, memory) = (0.0, new List<double>(), 0L);
        game.Play(async walk =>
        {
            // What the game loads ahead after the sign-in is no screen's time.
            await walk.Wait(PreloadSeconds);
            await sample.Prepare(walk);
            Draw(game.Window);
            var opening = Timed(() => sample.Open(walk), out var watch);
            // On a wall clock a frame lasts its full time, however little there is to do in it.
            for (; !sample.IsSeen && !opening.IsCompleted; watch.Restart())
            {
                await Frames.Next();
                first += Math.Max(FrameTime, watch.Elapsed.TotalMilliseconds);
            }
            Draw(game.Window);
            first += watch.Elapsed.TotalMilliseconds;
            await opening;
            await sample.Pose(walk);
            for (Draw(game.Window); frames.Count < FramesTimed;)
            {
                var waited = OffscreenHost.Waited;
                watch.Restart();
                await Frames.Next();
                Draw(game.Window);
                frames.Add((watch.Elapsed - (OffscreenHost.Waited - waited)).TotalMilliseconds);
            }
            memory = Environment.WorkingSet >> 20;
        });
        frames.Sort();
        return (first, frames, memory);
    }

    static Task Timed(Func<Task> work, out Stopwatch watch)
    {
        watch = Stopwatch.StartNew();
        return work();
    }

    static double Busy()
    {
        using var host = new OffscreenHost();
        BusyScreen.Create(Workbench.Open());
        return Enumerable.Range(0, FramesTimed).Select(_ =>
        {
            var watch = Stopwatch.StartNew();
            host.Loop.Step(1 / 30.0, InputState.None);
            Draw(host.Window);
            return watch.Elapsed.TotalMilliseconds;
        }).ToList().Order().ElementAt(FramesTimed / 2);
    }

    static void Draw(GameWindow window)
    {
        window.Draw();
        window.Picture.Context?.Submit(true);
    }
}
