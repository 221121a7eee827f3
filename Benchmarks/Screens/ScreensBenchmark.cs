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
    const int FramesTimed = 60, PreloadSeconds = 5, FramesNamed = 8;
    const double FullFrame = 1000.0 / 30;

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
            var middle = frames[^FramesTimed..].Select(static frame => frame.Total).Order().ElementAt(FramesTimed / 2);
            var isDialog = sample.Shows?.IsAssignableTo(typeof(SystemManager.IDialog)) == true;
            var verdict = (first > (isDialog ? 200 : 1000) ? "  late" : "") + (middle > Math.Min(16, 3 * busy) ? "  heavy" : "");
            Console.WriteLine($"{sample.Name,-44} {first,4:0} ms {middle,4:0.0} ms {frames.Max(static frame => frame.Total),4:0} ms {memory,4} MB{verdict}");
            foreach (var frame in frames.Where(static frame => frame.Total > FullFrame).OrderByDescending(static frame => frame.Total).Take(FramesNamed))
                Console.WriteLine($"    {frame}");
        }
    }

    static (double First, List<FrameTime> Frames, long Memory) Measure(Sample sample)
    {
        using var game = new PlayedGame(sample.Setup) { IsMeasured = true };
        var (first, frames, memory) = (0.0, new List<FrameTime>(), 0L);
        game.Play(async walk =>
        {
            // What the game loads ahead after the sign-in is no screen's time.
            await walk.Wait(PreloadSeconds);
            await sample.Prepare(walk);
            // In the game, the title has long paid for what OpenGL prepares with its first pictures.
            game.Window.Rehearse();
            do
            {
                World.Touch();
                Draw(game.Window);
            }
            while (!game.Window.Picture.IsWarm);
            using var meter = new FrameMeter(game.Window);
            var opening = sample.Open(walk);
            await Frames.Until(() => meter.Times.Count > 0 && (sample.IsSeen || opening.IsCompleted));
            // On a wall clock a frame lasts its full time, however little there is to do in it.
            first = meter.Times.Sum(static frame => Math.Max(FullFrame, frame.Total));
            await opening;
            // The first picture is that of the loading.
            var opened = meter.Times.Count + 1;
            await sample.Pose(walk);
            var posed = meter.Times.Count;
            await Frames.Until(() => meter.Times.Count >= posed + FramesTimed);
            frames = meter.Times[opened..];
            memory = Environment.WorkingSet >> 20;
        });
        return (first, frames, memory);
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
