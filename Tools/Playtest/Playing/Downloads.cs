using Pelso.Scene.Title;

namespace Pelso.Playtest;

/// <summary>One device of the checkout downloads everything, in the game's own way, and lends its files to every played game.</summary>
static class Downloads
{
    static readonly string Home = Path.Combine(PlayedGame.Artifacts, "playtest");
    static readonly string Device = Path.Combine(Home, "device"), Files = Path.Combine(Device, "files");

    public static void Lend(string folder)
    {
        Refresh();
        foreach (var shelf in Directory.EnumerateDirectories(Files))
            foreach (var file in Directory.EnumerateFiles(shelf, "*", SearchOption.AllDirectories))
            {
                var lent = Path.Combine(folder, "files", Path.GetRelativePath(Files, file));
                Directory.CreateDirectory(Path.GetDirectoryName(lent)!);
                // The game writes its catalog anew; all else it only reads, replaces or deletes.
                if (OperatingSystem.IsWindows() || Path.GetFileName(file).Contains("catalog")) File.Copy(file, lent);
                else File.CreateSymbolicLink(lent, file);
            }
    }

    static void Refresh()
    {
        var (digest, mark) = (File.ReadAllText(Path.Combine(PlayedGame.Content, "digest")), Path.Combine(Home, "digest"));
        Directory.CreateDirectory(Home);
        using var turn = new Mutex(false, $"Global\\pelso-{ContentBuild.Packing.Fingerprint.Of(Home)}");
        try { turn.WaitOne(); }
        catch (AbandonedMutexException) { }
        try
        {
            if (File.Exists(mark) && File.ReadAllText(mark) == digest) return;
            Fetch();
            File.WriteAllText(mark, digest);
        }
        finally { turn.ReleaseMutex(); }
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
