using System.Diagnostics;
using System.Runtime.CompilerServices;

namespace Pelso.Application.Tests.SystemManager;

/// <summary>This program started once more, to do nothing but save until it is killed. It prints the number of every save that it has finished.</summary>
static class EndlessSaver
{
    public const string Count = "count", Text = "text";

    const string FolderVariable = "PELSO_SAVE_ENDLESSLY";

    public static string TextOf(int count) => new('石', count % 5000);

    /// <param name="moment">how far into the next save the process dies, from 0 to 1</param>
    /// <returns>the last save that it told of</returns>
    public static async Task<int> Kill(string folder, int afterSaves, double moment)
    {
        using var saver = Process.Start(new ProcessStartInfo("dotnet", [typeof(EndlessSaver).Assembly.Location])
        {
            Environment = { [FolderVariable] = folder }, RedirectStandardOutput = true,
        })!;
        var told = new List<string> { (await saver.StandardOutput.ReadLineAsync())! };
        var watch = Stopwatch.StartNew();
        while (told.Count < afterSaves) told.Add((await saver.StandardOutput.ReadLineAsync())!);
        var end = watch.Elapsed * (1 + moment / (afterSaves - 1));
        while (watch.Elapsed < end) Thread.SpinWait(10);
        saver.Kill();
        told.AddRange((await saver.StandardOutput.ReadToEndAsync()).Split('\n', StringSplitOptions.RemoveEmptyEntries));
        await saver.WaitForExitAsync();
        return int.Parse(told[^1]);
    }

    [ModuleInitializer]
    internal static void SaveIfAsked()
    {
        if (Environment.GetEnvironmentVariable(FolderVariable) is not { } folder) return;
        PelsoFileSystemUtility.UseDataFolder(folder);
        LocalSaveManager.CreateManager().Initialize();
        // Should nobody be left to kill it, it ends by itself.
        for (var life = Stopwatch.StartNew(); life.Elapsed < TimeSpan.FromMinutes(1);)
        {
            var count = LocalSaveManager.GetInt(Count, 0) + 1;
            LocalSaveManager.SetInt(Count, count);
            LocalSaveManager.SetString(Text, TextOf(count));
            LocalSaveManager.Save();
            Console.WriteLine(count);
        }
        Environment.Exit(1);
    }
}
