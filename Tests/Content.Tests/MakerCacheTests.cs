/*
 * Exercises MakerCache on a temporary folder, first with many callers at once and then with too
 * little room. Files are counted on disk, and makers that throw prove that a stored result was
 * used.
 */
using Pelso.ContentBuild.Packing;

namespace Pelso.Content.Tests;

public sealed class MakerCacheTests
{
    [Fact]
    public void Many_builds_at_once_make_each_file_once_and_later_ones_nothing()
    {
        using var folder = new TemporaryFolder();
        var bytes = new byte[300_000];
        Random.Shared.NextBytes(bytes);
        var made = 0;
        // 64 calls share four keys, and each has a cache object of its own, so they can only agree
        // through the folder.
        Parallel.For(0, 64, i => Assert.Equal(bytes, new MakerCache(folder.Path).GetOrMake($"key{i % 4}", Make)));
        Assert.Equal(4, made);
        // Exactly four files also means that no half-written or temporary one is left behind.
        Assert.Equal(4, Directory.GetFiles(folder.Path, "*", SearchOption.AllDirectories).Length);
        Assert.Equal(bytes, new MakerCache(folder.Path).GetOrMake("key1", () => throw new InvalidOperationException("made again")));

        byte[] Make()
        {
            Interlocked.Increment(ref made);
            return bytes;
        }
    }

    [Fact]
    public void What_was_used_last_stays_where_there_is_not_room_for_all()
    {
        using var folder = new TemporaryFolder();
        var cache = new MakerCache(folder.Path, room: 2500);
        // Room for 2500 bytes holds two files of 1000. By age alone, new and once would stay;
        // fetching often again makes it the latest, so once has to go.
        foreach (var (key, days) in new[] { ("often", 3), ("once", 2), ("new", 1), ("long ago", 20) })
        {
            cache.GetOrMake(key, () => new byte[1000]);
            File.SetLastWriteTimeUtc(Directory.GetFiles(folder.Path, key, SearchOption.AllDirectories)[0], DateTime.UtcNow.AddDays(-days));
        }
        cache.GetOrMake("often", () => throw new InvalidOperationException("made again"));
        cache.RemoveUnused();
        Assert.Equal(["new", "often"], Directory.GetFiles(folder.Path, "*", SearchOption.AllDirectories).Select(Path.GetFileName).Order());
    }
}
