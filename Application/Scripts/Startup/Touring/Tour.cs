/*
 * Walks the program through a scripted visit for each Visitor value and saves a picture wherever
 * the walk stops. PlayAll starts one process per visitor, waits for it before the next, and
 * returns 1 if one of them ended with a nonzero exit code. Play takes a single visitor along a
 * Walk whose callback is Show, so the walk goes on only after the picture of a stop is taken.
 * IsComplete turns true only when the whole visit ran without a fault.
 */
using System.Diagnostics;
using System.Globalization;
using Pelso.Engine.Platform;
using Pelso.Server;

namespace Pelso.Startup;

/// <summary>Plays the program by itself, by taps and typed text, and leaves a picture of every stop.</summary>
public sealed partial class Tour(Driver driver, string folder)
{
    const double MotionsEnd = .4;

    /// <summary>How much faster the opening passes once it has been seen and timed.</summary>
    const float Haste = 12;

    int _stops;

    static string Memory => $"  memory {Environment.WorkingSet >> 20} MB";

    public bool IsComplete { get; private set; }

    /// <summary>Runs the program once for each visitor, each time as its own process.</summary>
    public static async Task<int> PlayAll(ProgramOptions options)
    {
        using (var window = new GameWindow(new("PELSO")))
        {
            window.Draw();
            Console.WriteLine($"Empty window\n{Memory}");
        }
        var data = options.DataFolder ?? Directory.CreateTempSubdirectory("tour").FullName;
        var (failed, device) = (0, 0);
        foreach (var visitor in Enum.GetValues<Visitor>())
        {
            var past = PastOf(visitor);
            // A visitor with a past gets the next data folder; one without stays in the current
            // folder. Pasts of null, X, null lead to folders 0, 1, 1, so the order of the enum
            // matters.
            if (past != null) device++;
            string[] words =
            [
                "--content", options.ContentFolder, "--tour-as", visitor.ToString(), "--data", Path.Combine(data, $"{device}"), "--player", $"{past ?? FirstPlayer.None}",
            ];
            // Under the dotnet host the process path is the host itself, so the program's own path
            // must come first among the arguments.
            using var run = Process.Start(Environment.ProcessPath!, Environment.ProcessPath!.EndsWith("dotnet") ? [Environment.GetCommandLineArgs()[0], .. words] : words);
            await run.WaitForExitAsync();
            if (run.ExitCode != 0) failed++;
        }
        if (options.DataFolder == null) Directory.Delete(data, true);
        return failed == 0 ? 0 : 1;
    }

    public async Task Play(Visitor visitor, Task<LocalServer> server)
    {
        Console.WriteLine($"{visitor} player");
        Browser.Launch = static _ => true;
        var walk = new Walk(driver, name => Show(visitor, name));
        try
        {
            // Runs in each update until the process ends: the clock goes 12 times as fast on the
            // title scene until "Start" is found, then at 1. Visitors up to Experienced see the
            // opening at its own pace and stop at the splash.
            if (visitor > Visitor.Experienced)
                Frames.Each(FramePhase.Update, () => Clock.Scale = SceneManager.CurrentSceneType == SceneType.TitleTop && !walk.IsShown("Start") ? Haste : 1, CancellationToken.None);
            else await walk.Stop("splash", "Splash");
            await walk.ReachTitle();
            Console.WriteLine(Memory);
            await Visit(visitor, walk, await server);
            IsComplete = true;
        }
        catch (Exception fault)
        {
            Log.Error($"tour: {fault.Message}");
            driver.Picture(Path.Combine(folder, $"{visitor}-failed.png"));
        }
    }

    async Task Show(Visitor visitor, string stop)
    {
        var seconds = (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds;
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"  {stop,-16} {seconds,5:0.0} s"));
        await Frames.Delay(MotionsEnd);
        // The counter keeps the pictures in walking order: "clear cache" as second stop of
        // Experienced gives Experienced-02-clear-cache.png.
        driver.Picture(Path.Combine(folder, $"{visitor}-{++_stops:00}-{stop.Replace(' ', '-')}.png"));
    }
}
