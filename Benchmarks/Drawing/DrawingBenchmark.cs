/*
 * Measures drawing from several sides: process start, a busy screen, a still screen and a thrown
 * list. Run does these in turn, with one offscreen host shared by all but the first. For the start
 * it launches this program again under the names of FirstPicture and FirstBlank, which must
 * therefore stay in the program's table of benchmarks. Busy sets the engine beside a BarePicture
 * of the same screen and first checks how far the two pictures differ.
 */
using System.Diagnostics;
using Pelso.Engine.Animation;
using Pelso.Engine.Events;
using Pelso.Engine.Interface;
using Pelso.Engine.Platform;
using Pelso.Engine.Templates;
using Pelso.LookTool;

namespace Pelso.Benchmarks;

static class DrawingBenchmark
{
    public static void Run()
    {
        // Comes before the host is made, so that the child processes do not run beside an open
        // one.
        Start();
        using var host = new OffscreenHost();
        var source = Workbench.Open();
        Busy(host, source);
        Still(host, source);
        List(host, source);
    }

    /// <summary>From the start of a process to its first picture of the kit, beside one that only wipes an empty window.</summary>
    static void Start()
    {
        var (ours, least) = (double.MaxValue, double.MaxValue);
        // The two kinds take turns and the fastest of seven counts, since other load can only
        // lengthen a start.
        for (var turn = 0; turn < 7; turn++) (ours, least) = (Math.Min(ours, Call("first-picture")), Math.Min(least, Call("first-blank")));
        Console.WriteLine($"From the start of a process to its first picture: {ours:0} ms; to an empty one: {least:0} ms");

        static double Call(string name)
        {
            var start = Stopwatch.GetTimestamp();
            // Under the dotnet host the first command-line entry is the program's assembly, which
            // the new process needs before the benchmark's name.
            using var process = Process.Start(Environment.ProcessPath!, [Environment.GetCommandLineArgs()[0], name]);
            process.WaitForExit();
            return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
    }

    public static void FirstPicture()
    {
        // The templates open on another thread while this one sets up the host, so the two waits
        // overlap.
        var source = Task.Run(Workbench.Open);
        using var host = new OffscreenHost();
        new Stage(source.GetAwaiter().GetResult()).Show("Parts");
        host.RunFrame();
        host.Window.Draw();
        host.Window.Picture.Context!.Submit(true);
    }

    /// <summary>
    /// Ends with the same draw and wait as FirstPicture but loads no templates and runs no frame;
    /// the gap between both is the cost of the kit.
    /// </summary>
    public static void FirstBlank()
    {
        using var host = new OffscreenHost();
        host.Window.Draw();
        host.Window.Picture.Context!.Submit(true);
    }

    static void Busy(OffscreenHost host, ITemplateSource source)
    {
        var screen = BusyScreen.Create(source);
        // The panels on their way, so that both pictures have them between pixels.
        for (var i = 0; i < 8; i++) host.RunFrame();
        host.Window.Draw();
        // Copies matrices and colours as they are now, so it has to follow the frames above.
        var bare = new BarePicture(screen);
        var picture = host.Window.Picture;
        // Must come before the timing, whose steps move the panels on while the bare picture
        // stays.
        Console.WriteLine($"{Difference(host, bare):0.0000} of 1 is the difference between the two pictures");
        var fastest = double.MaxValue;
        Figure.Print("A frame of a busy screen, in processor time", () =>
        {
            var start = Stopwatch.GetTimestamp();
            host.Loop.Step(1 / 30.0, InputState.None);
            host.Window.Draw();
            picture.Context!.Submit(true);
            fastest = Math.Min(fastest, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }, "the same calls bare", () =>
        {
            bare.Draw(picture.Begin(1334, 750).Canvas);
            picture.Show();
            picture.Context!.Submit(true);
        });
        Console.WriteLine($"By the clock the fastest took {fastest:0.00} ms");
        screen.Destroy();
        host.RunFrame();
    }

    /// <summary>A screen on which nothing moves is not drawn again, and leaves nothing for the collector.</summary>
    static void Still(OffscreenHost host, ITemplateSource source)
    {
        var screen = BusyScreen.Create(source);
        // A running animator would change the screen and cause it to be drawn again.
        foreach (var animator in screen.GetComponentsInChildren<Animator>()) animator.Enabled = false;
        // Ten frames let the new screen settle, so that its first layout and drawing are not
        // counted.
        for (var i = 0; i < 10; i++) Step();
        // Counts this thread alone; what other threads allocate does not show.
        var (before, drawn) = (GC.GetAllocatedBytesForCurrentThread(), 0);
        for (var i = 0; i < 1000; i++)
            if (Step()) drawn++;
        Console.WriteLine($"1000 frames of a still screen: {GC.GetAllocatedBytesForCurrentThread() - before} bytes allocated, {drawn} drawn");
        screen.Destroy();

        bool Step()
        {
            host.Loop.Step(1 / 30.0, InputState.None);
            return host.Window.Draw();
        }
    }

    static void List(OffscreenHost host, FolderSource source)
    {
        const int Turns = 300;
        var page = new Stage(source).Show("Index").GetComponent<IndexPage>()!;
        page.Show([.. Enumerable.Range(0, 2000).Select(static i => $"UI/Scene/Entry{i:0000}")], static _ => { });
        var scroll = page.Object.GetComponentInChildren<ScrollView>()!;
        var times = new List<double>();
        // The first frame opens the list and is no part of scrolling.
        for (var i = -1; i < Turns; i++)
        {
            // Set anew before each frame, so that the list keeps its speed instead of slowing down
            // during the measurement.
            scroll.Velocity = new(0, 4000);
            var start = Stopwatch.GetTimestamp();
            host.Loop.Step(1 / 30.0, InputState.None);
            host.Window.Draw();
            host.Window.Picture.Context!.Submit(true);
            if (i >= 0) times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        times.Sort();
        Console.WriteLine($"{Turns} frames of a thrown list of 2000: {times[Turns / 2]:0.00} ms in the middle, {times[^1]:0.00} ms the longest; " +
            $"{times.Count(static time => time > 1000 / 30.0)} beyond a frame's 33.33 ms");
    }

    /// <summary>Mean over all colour values.</summary>
    static double Difference(OffscreenHost host, BarePicture bare)
    {
        using var ours = SKBitmap.FromImage(host.Capture());
        // Same size and colour format as the captured picture, so that the bytes of both can be
        // compared one to one.
        using var surface = SKSurface.Create(host.Window.Picture.Context, true, ours.Info);
        bare.Draw(surface.Canvas);
        using var image = surface.Snapshot();
        using var theirs = SKBitmap.FromImage(image.ToRasterImage(true));
        var a = ours.GetPixelSpan();
        var b = theirs.GetPixelSpan();
        long sum = 0;
        // Bytes are subtracted as int, so a negative difference does not wrap. If all values
        // differed by 51, the result would be 51 / 255 = 0.2.
        for (var i = 0; i < a.Length; i++) sum += Math.Abs(a[i] - b[i]);
        return sum / 255.0 / a.Length;
    }
}
