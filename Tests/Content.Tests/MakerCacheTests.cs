using Pelso.ContentBuild.Packing;

namespace Pelso.ContentBuild.Tests;

public sealed class MakerCacheTests
{
    [Fact]
    public void ManyBuildsAtOnceGetWholeFilesAndLaterOnesMakeNothing()
    {
        using var folder = new TemporaryFolder();
        var bytes = new byte[300_000];
        Random.Shared.NextBytes(bytes);
        Parallel.For(0, 64, i => Assert.Equal(bytes, new MakerCache(folder.Path).GetOrMake($"key{i % 4}", () => bytes)));
        Assert.Equal(4, Directory.GetFiles(folder.Path, "*", SearchOption.AllDirectories).Length);
        Assert.Equal(bytes, new MakerCache(folder.Path).GetOrMake("key1", () => throw new InvalidOperationException("made again")));
    }
}
