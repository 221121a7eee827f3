using System.Collections.Concurrent;
using Pelso.Scene.Title;
using VerifyTask = Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Assets.VerifyTask;

namespace Pelso.Playtest;

/// <summary>One device of the checkout downloads everything, in the game's own way, and lends its files to every played game.</summary>
static class Downloads
{
    const string Save = "SystemDump";

    static readonly string Home = Path.Combine(PlayedGame.Artifacts, "playtest");
    static readonly string Device = Path.Combine(Home, "device"), Files = Path.Combine(Device, "files");

    /// <summary>Files of the device that this process has found whole. Nobody writes to them while games are played.</summary>
    static readonly ConcurrentDictionary<string, (uint, ulong)> Whole = [];

    static string _digest = "";
    /// <summary>Names below the folder of all files, parents first.</summary>
    static List<(string Folder, List<string> Files)> _lent = [];

    static Downloads() => VerifyTask.IsKnown = static (path, size, checksum) => new FileInfo(path).LinkTarget is { } target
        && (Whole.TryGetValue(target, out var known) ? known == (size, checksum)
            : VerifyTask.CheckFile(target, size, checksum) && Whole.TryAdd(target, (size, checksum)));

    /// <param name="withSave">its player is the server's first; without one the device must not remember any</param>
    public static void Lend(string folder, bool withSave)
    {
        Refresh();
        foreach (var (inner, files) in _lent)
        {
            Directory.CreateDirectory(Path.Combine(folder, "files", inner));
            foreach (var name in files)
            {
                if (!withSave && name.StartsWith(Save, StringComparison.Ordinal)) continue;
                var (file, lent) = (Path.Combine(Files, name), Path.Combine(folder, "files", name));
                // The game writes its catalog anew; all else it only reads, replaces or deletes.
                if (OperatingSystem.IsWindows() || Path.GetFileName(name).Contains("catalog")) File.Copy(file, lent);
                else File.CreateSymbolicLink(lent, file);
            }
        }
    }

    /// <summary>Deletes a game's folder. Its links go first, by their names: whoever goes through a folder looks up the file behind each.</summary>
    public static void Delete(string folder)
    {
        foreach (var (inner, files) in _lent)
            if (Directory.Exists(Path.Combine(folder, "files", inner)))
                files.ForEach(name => File.Delete(Path.Combine(folder, "files", name)));
        Directory.Delete(folder, true);
    }

    static void Refresh()
    {
        var (digest, mark) = (File.ReadAllText(Path.Combine(PlayedGame.Content, "digest")), Path.Combine(Home, "digest"));
        if (digest == _digest) return;
        Directory.CreateDirectory(Home);
        using var turn = new Mutex(false, $"Global\\pelso-{ContentBuild.Packing.Fingerprint.Of(Home)}");
        try { turn.WaitOne(); }
        catch (AbandonedMutexException) { }
        try
        {
            if (!File.Exists(mark) || File.ReadAllText(mark) != digest)
            {
                Fetch();
                File.WriteAllText(mark, digest);
            }
        }
        finally { turn.ReleaseMutex(); }
        Whole.Clear();
        _lent =
        [
            .. from shelf in Directory.GetDirectories(Files)
               from inner in Directory.EnumerateDirectories(shelf, "*", SearchOption.AllDirectories).Prepend(shelf)
               select (Name(inner), Directory.GetFiles(inner).Select(Name).ToList()),
        ];
        _digest = digest;

        static string Name(string path) => Path.GetRelativePath(Files, path);
    }

    static void Fetch()
    {
        // Only the downloads stay from the last time: the server and the save may be of another shape by now.
        if (Directory.Exists(Path.Combine(Device, "server"))) Directory.Delete(Path.Combine(Device, "server"), true);
        if (Directory.Exists(Files)) Array.ForEach(Directory.GetFiles(Files), File.Delete);
        using var game = new PlayedGame(new() { IsDownloaded = false }, Device);
        game.Run(static async walk =>
        {
            await walk.Boot();
            await ResourceManager.Download(ResourceManager.GetDownloadDeckProgressAll(), false, false, CancellationToken.None);
            await DownloadedContent.WriteSounds(CancellationToken.None);
        });
    }
}
