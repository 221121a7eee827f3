/*
 * Checks how long loaded objects live and what a load does when files are missing, damaged or
 * abandoned. Every test starts with four downloaded files and loads them through the frames of the
 * fixture. Whether something was let go is seen by loading it again: the same instance means it
 * was still held, a different one that it had been dropped. The unload token given to a load is
 * its holder, and cancelling that token ends the hold.
 */
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Assets;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Objects;

namespace Pelso.Packages.Tests.Bundle;

public sealed class LoadTests : IDisposable
{
    readonly BundleFixture _device = new();

    public LoadTests()
    {
        // The needs form a chain and a fork: "top" needs "first", and both "first" and "second"
        // need "shared".
        _device.Publish(20260101000000, ("shared", "s", []), ("first", "1", ["shared"]), ("second", "2", ["shared"]), ("top", "t", ["first"]));
        _device.SetUp();
        _device.Download();
    }

    public void Dispose() => _device.Dispose();

    TextAsset? Load(string name, CancellationToken unload = default) =>
        _device.Frames.Run(() => Loader.Load<TextAsset>($"a/{name}.txt", default, unload));

    [Fact]
    public void Object_stays_while_anyone_holds_it_or_what_needs_it()
    {
        using CancellationTokenSource first = new(), second = new(), own = new(), later = new();
        Load("first", first.Token);
        Load("second", second.Token);
        var shared = Load("shared", own.Token);
        Assert.NotNull(shared);
        own.Cancel();
        first.Cancel();
        // Its own token and that of "first" are cancelled, but "second" is still held and needs
        // "shared", so the instance must survive.
        Assert.Same(shared, Load("shared", later.Token));
        Loader.UnloadAll();
        Assert.NotSame(shared, Load("shared"));
    }

    [Fact]
    public void What_a_new_catalog_needs_no_more_is_let_go_with_what_needed_it()
    {
        using CancellationTokenSource holder = new(), own = new();
        var first = (AssetBundleAsset)Accessor.GetFile("a/first.txt", CatalogType.Storage)!;
        // Holds the bundle of "first" under the old catalog, and with it "shared".
        _device.Frames.Run(() => first.Load(false, default, holder.Token));
        var shared = Load("shared", own.Token);
        _device.Publish(20260102000000, ("shared", "s", []), ("first", "1", []));
        _device.SetUp();
        holder.Cancel();
        own.Cancel();
        // In the new catalog "first" no longer needs "shared". Were only the new needs released,
        // the hold taken under the old ones would remain and the same object would come back.
        Assert.NotSame(shared, Load("shared"));
    }

    [Fact]
    public void A_holder_lets_go_of_one_object_or_of_all()
    {
        using CancellationTokenSource holder = new(), stranger = new();
        var (first, second) = (Load("first", holder.Token)!, Load("second", holder.Token));
        var manager = AssetLoadManager.Instance!;
        // The stranger's token holds nothing, so unloading with it throws and leaves the real
        // holder's objects alone.
        Assert.Throws<ArgumentNullException>(() => manager.Unload(first, stranger.Token));
        manager.Unload(first, holder.Token);
        Assert.NotSame(first, Load("first"));
        Assert.Same(second, Load("second", holder.Token));
        manager.Unload(holder.Token);
        Assert.NotSame(second, Load("second"));
    }

    [Fact]
    public void Missing_part_fails_the_load_and_a_later_one_succeeds()
    {
        var file = File.ReadAllBytes(_device.FileOf("shared"));
        File.Delete(_device.FileOf("shared"));
        // "shared" is two steps away from "top", so a gap deep in the chain has to fail the whole
        // load.
        Assert.Null(Load("top"));
        Assert.Null(Load("nowhere"));
        File.WriteAllBytes(_device.FileOf("shared"), file);
        Assert.Equal("t", Load("top")?.Text);
    }

    [Fact]
    public void What_is_loading_while_all_is_let_go_can_be_let_go_later()
    {
        var load = Loader.Load<TextAsset>("a/top.txt", default, default);
        // No frame has run since the load began. The load still yields its object, and the second
        // UnloadAll has to find and drop it.
        Loader.UnloadAll();
        var loaded = _device.Frames.Run(() => load);
        Assert.NotNull(loaded);
        Loader.UnloadAll();
        Assert.NotSame(loaded, Load("top"));
    }

    [Fact]
    public void A_stream_has_the_bytes_of_its_file()
    {
        var stream = Stream("shared");
        Assert.Equal(File.ReadAllBytes(_device.FileOf("shared")), Assert.IsType<MemoryStream>(stream).ToArray());
        File.Delete(_device.FileOf("shared"));
        Assert.Equal((null, null), (Stream("shared"), Stream("nowhere")));

        Stream? Stream(string name) => _device.Frames.Run(() => AssetLoadManager.Instance!.LoadStream($"a/{name}.txt", CatalogType.Storage, default));
    }

    [Theory]
    [InlineData("")]
    [InlineData("rubbish")]
    [InlineData(null)]
    public void A_file_that_is_damaged_while_playing_comes_again(string? text)
    {
        foreach (var file in new[] { "shared", "first" }.Select(_device.FileOf))
            if (text == null) File.Delete(file);
            else File.WriteAllText(file, text);
        Assert.Null(Load("top"));
        // Download returns true without a new start, so the failed load must have made the damaged
        // files count as missing.
        Assert.Equal((true, "t"), (_device.Download(), Load("top")?.Text));
    }

    [Fact]
    public void Abandoned_load_leaves_nothing_behind()
    {
        // On a busy machine the whole of it may be read before the next line runs. That is no abandoned load.
        while (!IsAbandoned()) { }

        // With the file gone, "shared" could only come from memory. Null therefore proves that the
        // abandoned load kept no hold on it.
        File.Delete(_device.FileOf("shared"));
        Assert.Null(Load("shared"));

        bool IsAbandoned()
        {
            using CancellationTokenSource loading = new(), holding = new();
            var load = Loader.Load<TextAsset>("a/top.txt", loading.Token, holding.Token);
            loading.Cancel();
            // What has begun to be read is read to its end, and let go then.
            var settled = _device.Frames.Count + 10;
            _device.Frames.Run(() => load.IsCompleted && _device.Frames.Count >= settled);
            holding.Cancel();
            return load.IsCanceled;
        }
    }

    [Fact]
    public void An_abandoned_load_that_fails_does_not_fail_the_next()
    {
        File.Delete(_device.FileOf("top"));
        using var loading = new CancellationTokenSource();
        var load = Loader.Load<TextAsset>("a/top.txt", loading.Token, default);
        loading.Cancel();
        // The cancelled task ends before the reading does, so ten more frames let the failure over
        // the missing file arrive before the next load.
        var settled = _device.Frames.Count + 10;
        _device.Frames.Run(() => load.IsCompleted && _device.Frames.Count >= settled);
        Assert.Equal((true, "t"), (_device.Download(), Load("top")?.Text));
    }
}
