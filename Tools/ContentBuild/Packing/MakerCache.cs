using System.Diagnostics;

namespace Pelso.ContentBuild.Packing;

/// <summary>
/// Keeps what the makers made, by key, in the user's cache folder. Several builds may use it at once:
/// a file appears there only when it is whole, and is made by the first that asks for it.
/// </summary>
/// <param name="room">in bytes; the content as it is takes a tenth of it</param>
public sealed class MakerCache(string folder, long room = 5_000_000_000)
{
    static readonly TimeSpan _unusedFor = TimeSpan.FromDays(14), _longestWait = TimeSpan.FromMinutes(5);

    public static string UserFolder
    {
        get
        {
            var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
            var cache = OperatingSystem.IsWindows() ? Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData)
                : OperatingSystem.IsMacOS() ? Path.Combine(home, "Library", "Caches")
                : Environment.GetEnvironmentVariable("XDG_CACHE_HOME") is { Length: > 0 } named ? named
                : Path.Combine(home, ".cache");
            return Path.Combine(cache, "pelso", "content");
        }
    }

    public byte[] GetOrMake(string key, Func<byte[]> make)
    {
        var file = Path.Combine(folder, key[..2], key);
        if (Find(file) is { Length: > 0 } kept) return kept;
        using var claim = Claim(file);
        if (Find(file) is { Length: > 0 } meanwhile) return meanwhile;
        var made = make();
        Keep(file, made);
        return made;
    }

    /// <summary>Removes what was not used for long, and what has no more room beside later used files.</summary>
    public void RemoveUnused()
    {
        if (!Directory.Exists(folder)) return;
        var limit = DateTime.UtcNow - _unusedFor;
        var size = 0L;
        foreach (var file in new DirectoryInfo(folder).EnumerateFiles("*", SearchOption.AllDirectories).OrderByDescending(file => file.LastWriteTimeUtc))
        {
            try
            {
                size += file.Length;
                if (file.LastWriteTimeUtc < limit || size > room) file.Delete();
            }
            catch (IOException)
            {
                // Another build is reading it, so it is in use after all.
            }
        }
    }

    /// <summary>Waits while another build makes the file. The system takes the lock from a build that dies.</summary>
    /// <returns>null where the cache cannot be written</returns>
    static FileStream? Claim(string file)
    {
        var claim = file + ".lock";
        for (var since = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(since) < _longestWait; Thread.Sleep(20))
        {
            try
            {
                Directory.CreateDirectory(Path.GetDirectoryName(file)!);
                return new(claim, FileMode.OpenOrCreate, FileAccess.Write, FileShare.None, 0, FileOptions.DeleteOnClose);
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                if (e is UnauthorizedAccessException || !File.Exists(claim)) break;
            }
        }
        return null;
    }

    static byte[]? Find(string file)
    {
        try
        {
            if (!File.Exists(file)) return null;
            var kept = File.ReadAllBytes(file);
            File.SetLastWriteTimeUtc(file, DateTime.UtcNow);
            return kept;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    static void Keep(string file, byte[] bytes)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            var part = $"{file}.{Guid.NewGuid():N}";
            File.WriteAllBytes(part, bytes);
            File.Move(part, file, overwrite: true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"not kept for the next build: {e.Message}");
        }
    }
}
