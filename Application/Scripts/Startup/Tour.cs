/*
 * Plays the program without a person. PlayAll starts one child process per visitor, one after
 * another, and sums up their exit codes. Play walks a single visitor's path through the driver,
 * and its local function Stop is the common step: wait for a state, print the time, let motions
 * end, save a picture. A fault ends the walk, is logged and pictured, and leaves IsComplete false.
 */
using System.Diagnostics;
using System.Globalization;
using Pelso.Definitions;
using Pelso.Engine;
using Pelso.Engine.Events;
using Pelso.Engine.Platform;
using Pelso.Server;
using Pelso.SystemManager;

namespace Pelso.Startup;

/// <summary>Plays the program by itself, by taps and typed text, and leaves a picture of every stop.</summary>
public sealed partial class Tour(Driver driver, string folder)
{
    const double MotionsEnd = .7;

    /// <summary>
    /// Numbers the pictures in the order in which they are taken.
    /// </summary>
    int _stops;

    /// <summary>Who plays; each one without a past of its own comes back to what the one before has left.</summary>
    public enum Visitor { New, Returning, Experienced, Settled }

    /// <summary>
    /// Shifting by 20 divides by 1,048,576, so 209,715,200 bytes show as 200 MB.
    /// </summary>
    static string Memory => $"  memory {Environment.WorkingSet >> 20} MB";

    /// <summary>
    /// Play catches its faults, so this is how a caller learns whether the walk reached its end.
    /// </summary>
    public bool IsComplete { get; private set; }

    /// <summary>Runs the program once for each visitor, each time as its own process.</summary>
    public static async Task<int> PlayAll(ProgramOptions options)
    {
        // Prints the memory of a bare window as a measure for the later figures, and closes that
        // window before the first child starts.
        using (var window = new GameWindow(new("PELSO")))
        {
            window.Draw();
            Console.WriteLine($"Empty window\n{Memory}");
        }
        // Without a data folder a temporary one is used and deleted at the end; a folder given by
        // the user stays.
        var data = options.DataFolder ?? Directory.CreateTempSubdirectory("tour").FullName;
        var failed = 0;
        foreach (var visitor in Enum.GetValues<Visitor>())
        {
            // New and Returning share folder "1", Experienced and Settled share "2". The second of
            // each pair thus finds what the first has saved, which is why the runs must not
            // overlap.
            List<string> words = ["--content", options.ContentFolder, "--tour-as", visitor.ToString(), "--data", Path.Combine(data, visitor < Visitor.Experienced ? "1" : "2")];
            if (visitor == Visitor.Experienced) words.AddRange(["--player", nameof(FirstPlayer.Experienced)]);
            // Under the dotnet host the process path is the host itself, so the program's assembly
            // has to come first among the arguments.
            using var run = Process.Start(Environment.ProcessPath!, Environment.ProcessPath!.EndsWith("dotnet") ? [Environment.GetCommandLineArgs()[0], .. words] : words);
            await run.WaitForExitAsync();
            // A failed visitor is counted, and the rest still get their turn.
            if (run.ExitCode != 0) failed++;
        }
        if (options.DataFolder == null) Directory.Delete(data, true);
        return failed == 0 ? 0 : 1;
    }

    public async Task Play(Visitor visitor)
    {
        Console.WriteLine($"{visitor} player");
        try
        {
            await (visitor switch
            {
                Visitor.New => PlayNew(),
                Visitor.Settled => PlaySettled(),
                _ => PlayOn(),
            });
            IsComplete = true;
        }
        catch (Exception fault)
        {
            Log.Error($"tour: {fault.Message}");
            driver.Picture(Path.Combine(folder, $"{visitor}-failed.png"));
        }

        async Task PlayNew()
        {
            await PassLogos();
            await driver.Tap("Menu");
            await Stop("menu", () => IsShown("cacheDeleteButton"));
            await driver.Press(Key.Escape);
            // Waits for the menu to go, so that the next tap meets the title and not the menu.
            await driver.Until(() => !IsShown("cacheDeleteButton"), "close the menu");

            await driver.Tap("Start");
            await Stop("terms", () => IsShown("termsOfServiceButton"));
            await driver.Tap(UITitle("Btn_Agree"));
            await Stop("consent", () => IsShown(UITitle("DialogTitle_PersonalInformation")));
            await driver.Tap(UITitle("Btn_Agree"));
            await Stop("registration", () => IsShown("userNameText"));
            await driver.Tap("userNameText");
            await driver.Type("ミドリ Midori");
            await driver.Press(Key.Enter);
            await driver.Tap(UITitle("Btn_Confirm"));
            await Stop("confirmation", () => IsShown("firstPerson"));
            await driver.Tap(StringManager.GetDialogStringYes());
            await DownloadAndArrive();
        }

        async Task PlayOn()
        {
            await PassLogos();
            await driver.Tap("Start");
            await DownloadAndArrive();
        }

        async Task PlaySettled()
        {
            await PassLogos();
            await driver.Tap("Start");
            await Arrive();
        }

        async Task DownloadAndArrive()
        {
            await Stop("size", () => IsShown(StringManager.GetDialogStringOk()));
            await driver.Tap(StringManager.GetDialogStringOk());
            // Only this visitor has a stop at the heroes between the size dialog and arrival.
            if (visitor == Visitor.Experienced) await Stop("heroes", () => IsShown("charaProfile"));
            await Arrive();
        }

        // Arrival means that the DebugBoot scene is current. Its limit is 180 where the other
        // stops have 60.
        Task Arrive() => Stop("arrival", () => SceneManager.CurrentSceneType == SceneType.DebugBoot, 180);

        async Task PassLogos()
        {
            await Stop("splash", () => IsShown("Splash"));
            await Stop("title", () => IsShown("Start"));
            Console.WriteLine(Memory);
        }

        async Task Stop(string name, Func<bool> isReached, double limit = 60)
        {
            await driver.Until(isReached, $"reach '{name}'", limit);
            // Counted from the start of the process, so the time before the first stop is
            // included.
            var seconds = (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds;
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"  {name,-16} {seconds,5:0.0} s"));
            await Frames.Delay(MotionsEnd);
            // The third stop of a new player, after splash and title, is saved as
            // "New-03-menu.png".
            driver.Picture(Path.Combine(folder, $"{visitor}-{++_stops:00}-{name}.png"));
        }
    }

    bool IsShown(string nameOrCaption) => driver.Find(nameOrCaption) != null;

    static string UITitle(string key) => StringManager.GetString(StringCategory.UITitle, key);
}
