/*
 * Plays out the life of downloaded bundles against a server kept in the test process: publishing a
 * catalog, fetching it, bringing its files, clearing them and fetching a newer catalog. A test
 * publishes files as name, text and the names they need, calls SetUp so that the device takes the
 * catalog, and then downloads or loads. Troubles queued on the server spoil the answers that
 * follow, so they are queued only after SetUp. Nothing on the main thread moves by itself:
 * Frames.Run steps the frames until the awaited work is over. xUnit makes a new instance, and so a
 * new device, for each case.
 */
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.CacheClears;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Downloads;

namespace Pelso.Packages.Tests.Bundle;

public sealed class DownloadTests : IDisposable
{
    /// <summary>
    /// Day2 is the greater number, and the tests publish it after Day1 as the newer catalog.
    /// </summary>
    const ulong Day1 = 20260101000000, Day2 = 20260102000000;

    // Words that no compression shortens, so that a cut goes through the middle.
    static readonly string _long = string.Concat(Enumerable.Range(0, 9000).Select(i => (char)('ぁ' + i * 7919 % 83)));

    readonly BundleFixture _device = new();

    public void Dispose() => _device.Dispose();

    /// <summary>
    /// Each row is a list of troubles parted by spaces, queued in that order, so "CutOff NoRanges"
    /// spoils first one answer and then the next.
    /// </summary>
    [Theory]
    [InlineData("CutOff")]
    [InlineData("CutOff CutOff CutOff")]
    [InlineData("CutOff NoRanges")]
    [InlineData("CutOff OtherPage")]
    [InlineData("WrongBytes")]
    [InlineData("ServerError ServerError")]
    [InlineData("NotFound")]
    [InlineData("Silence")]
    [InlineData("SilenceInTheMiddle")]
    [InlineData("NoLength")]
    public void File_arrives_whole_after_trouble(string troubles)
    {
        _device.Publish(Day1, ("big", _long, []));
        Assert.Equal(CatalogReport.Result.Success, _device.SetUp());
        // Queued after SetUp has succeeded, so that the troubles meet the file and not the
        // catalog.
        foreach (var trouble in troubles.Split(' ')) _device.Server.Troubles.Enqueue(Enum.Parse<Trouble>(trouble));

        // Some troubles may end a whole Download with false, so up to five are tried and the first
        // true one ends the loop. If all five fail, the Load below reveals it.
        for (var attempt = 0; attempt < 5 && !_device.Download(); attempt++) { }

        Assert.Equal(_long, _device.Load("big"));
        // A last request that starts beyond byte 0 proves that the part already stored was built
        // upon. This also holds for the rows where NoRanges or OtherPage follows the cut.
        if (troubles.StartsWith("CutOff")) Assert.True(_device.Server.Asked.Last().From > 0);
        // The finished file has to be alone in its folder, so a ".part" file left behind fails the
        // test.
        Assert.Equal([_device.FileOf("big")], Directory.GetFiles(Path.GetDirectoryName(_device.FileOf("big"))!));
    }

    /// <summary>
    /// Published names become paths of the form "a/one.txt", so "a/" takes in both files, while
    /// "b/" matches nothing in the catalog and gives false instead of an empty success.
    /// </summary>
    [Fact]
    public void A_directory_comes_whole_and_an_unknown_one_is_refused()
    {
        _device.Publish(Day1, ("one", "1", []), ("two", "2", []));
        _device.SetUp();
        Assert.False(_device.Frames.Run(static () => DownloadRequester.Instance!.DownloadDirectory("b/", default)));
        Assert.True(_device.Frames.Run(static () => DownloadRequester.Instance!.DownloadDirectory("a/", default)));
        Assert.Equal("12", _device.Load("one") + _device.Load("two"));
    }

    /// <summary>
    /// Bps is bytes times eight over seconds: 3000 bytes in a quarter of a second make 96,000. The
    /// level also depends on what is left: at that same speed it is 1 with 100,000 bytes to go but
    /// 5 with 3,100, which would take little more than another quarter of a second. Where nothing
    /// came, both are 0.
    /// </summary>
    [Theory]
    [InlineData(3000, 100_000, .25, 1)]
    [InlineData(6000, 100_000, .25, 3)]
    [InlineData(3000, 3100, .25, 5)]
    [InlineData(0, 100_000, 2, 0)]
    public void Speed_is_slow_only_while_more_is_left_than_comes(ulong came, ulong left, double seconds, int level)
    {
        var speed = new DownloadSpeed();
        speed.Update(came, left, seconds);
        Assert.Equal((level, came * 8 / seconds), (speed.Level, speed.Bps));
    }

    [Fact]
    public void Next_start_goes_on_where_a_killed_one_stopped()
    {
        _device.Publish(Day1, ("big", _long, []), ("one", "1", []), ("two", "2", []));
        _device.SetUp();
        Assert.True(_device.Download());
        // The state after a kill is made by hand: the finished "big" is swapped for a ".part" with
        // its first 100 bytes, and "one" gets contents that do not match the catalog.
        var whole = File.ReadAllBytes(_device.FileOf("big"));
        File.Delete(_device.FileOf("big"));
        File.WriteAllBytes(_device.FileOf("big") + ".part", whole[..100]);
        File.WriteAllText(_device.FileOf("one"), "rubbish");

        _device.Start();
        _device.SetUp();
        // Forgets the catalog's own requests, so that only those for files are compared below.
        _device.Server.Asked.Clear();
        Assert.True(_device.Download());
        // "one" is asked for from byte 0 because its contents were wrong, and "big" from byte 100.
        // "two" is intact and must not be asked for at all. The starts are sorted since the order
        // of the requests does not matter here.
        Assert.Equal([0, 100], _device.Server.Asked.Select(a => a.From).Order());
        Assert.Equal((_long, "1", "2"), (_device.Load("big"), _device.Load("one"), _device.Load("two")));
    }

    [Fact]
    public void New_catalog_keeps_what_stayed_and_drops_what_went()
    {
        _device.Publish(Day1, ("same", "s", []), ("changed", "old", []), ("gone", "g", []));
        _device.SetUp();
        _device.Download();
        _device.Publish(Day2, ("same", "s", []), ("changed", "new", []), ("added", "a", []));
        Assert.Equal(CatalogReport.Result.Success, _device.SetUp());
        // Only "changed" and "added" are still to come. "same" has equal contents in both catalogs
        // and counts as present.
        Assert.Equal(2, _device.Deck().TotalCount);
        Assert.True(_device.Download());
        Assert.Equal(("s", "new", "a", null), (_device.Load("same"), _device.Load("changed"), _device.Load("added"), _device.Load("gone")));
        // A null from Load would also come from a file that is merely unlisted, so the disk is
        // checked as well.
        Assert.False(File.Exists(_device.FileOf("gone")));
    }

    [Fact]
    public void A_file_is_only_there_with_all_that_it_needs()
    {
        _device.Publish(Day1, ("part", "old", []), ("screen", "s", ["part"]));
        _device.SetUp();
        // The tuple is evaluated from left to right, so the download is over before IsDownloaded
        // is asked. The same order is relied on in other tuples of these tests.
        Assert.Equal((true, true), (_device.Download(), Downloader.IsDownloaded("a/screen.txt")));
        _device.Publish(Day2, ("part", "new", []), ("screen", "s", ["part"]));
        _device.SetUp();
        // "screen" itself has not changed and lies on the disk, but the "part" it needs is new,
        // and that alone makes it count as not downloaded.
        Assert.False(Downloader.IsDownloaded("a/screen.txt"));
        Assert.Equal((true, "s"), (_device.Download(), _device.Load("screen")));
    }

    [Fact]
    public void New_catalog_forgets_what_a_file_no_longer_needs()
    {
        _device.Publish(Day1, ("part", "p", []), ("screen", "old", ["part"]));
        _device.SetUp();
        // "part" is gone from this catalog. If the need for it survived from the first one,
        // "screen" would wait for a file that nobody lists and could not be loaded.
        _device.Publish(Day2, ("screen", "new", []));
        _device.SetUp();
        Assert.True(_device.Download());
        Assert.Equal("new", _device.Load("screen"));
    }

    [Fact]
    public void Stored_catalog_that_cannot_be_read_is_fetched_again_and_the_files_stay()
    {
        _device.Publish(Day1, ("one", "1", []));
        _device.SetUp();
        _device.Download();
        _device.Start();
        Assert.SkipWhen(OperatingSystem.IsWindows(), "a locked file cannot be replaced there");
        // While this handle is open with FileShare.None, another attempt to open the stored
        // catalog fails, yet outside Windows the file can still be replaced. It stays open until
        // the test ends.
        using var locked = File.Open(PathGetter.Private + "/catalog", FileMode.Open, FileAccess.ReadWrite, FileShare.None);
        // A count of 0 shows that the files already there were recognised under the catalog
        // fetched anew.
        Assert.Equal((CatalogReport.Result.Success, 0), (_device.SetUp(), _device.Deck().TotalCount));
    }

    [Fact]
    public void Empty_file_arrives()
    {
        _device.Publish(Day1, ("empty", "", []));
        _device.SetUp();
        Assert.True(_device.Download());
        // The count is taken after a new start, so the file of no bytes has to be recognised from
        // the disk and not mistaken for a missing one.
        _device.Start();
        _device.SetUp();
        Assert.Equal(0, _device.Deck().TotalCount);
    }

    [Fact]
    public void Catalog_that_leads_out_of_its_folder_is_refused_and_loses_nothing()
    {
        _device.Publish(Day1, ("one", "1", []));
        _device.SetUp();
        _device.Download();
        // The name climbs out of the folder with "..". The whole catalog is refused for it, and
        // the one from Day1 stays in use, which the last line shows by loading "one".
        _device.Publish(Day2, ("../../../save", "x", []));
        Assert.Equal(CatalogReport.Result.CannotConvertAssetBundle, _device.SetUp());
        Assert.Equal("1", _device.Load("one"));
    }

    /// <summary>
    /// Places below 512 cut the catalog short: 1 leaves 513 bytes and 100 leaves 612. Place 600
    /// keeps the length and alters one byte.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(100)]
    [InlineData(600)]
    public void Damaged_catalog_loses_nothing(int place)
    {
        _device.Publish(Day1, ("one", "1", []));
        _device.SetUp();
        _device.Download();
        _device.Publish(Day2, ("two", "2", []));
        var catalog = _device.Server.Files["/Android/catalog"];
        // A range of an array is a copy and has to be put back, whereas the increment changes the
        // server's own array in place.
        if (place < 512) _device.Server.Files["/Android/catalog"] = catalog[..(512 + place)];
        else catalog[place]++;

        Assert.NotEqual(CatalogReport.Result.Success, _device.SetUp());
        Assert.Equal("1", _device.Load("one"));
        // After a new start with an empty server only the stored catalog can help. "one" still
        // loads, so the damaged catalog has not taken the place of the good one on the disk.
        _device.Start();
        _device.Server.Files.Clear();
        Assert.Equal(CatalogReport.Result.DownloadHeaderFaild, _device.SetUp());
        Assert.Equal("1", _device.Load("one"));
    }

    [Fact]
    public void Blocked_place_fails_this_file_and_a_new_attempt_succeeds()
    {
        _device.Publish(Day1, ("one", "1", []), ("two", "2", []));
        _device.SetUp();
        // A folder with the name of the ".part" file keeps that file from being created. Deleting
        // it below works only while it is empty, so nothing may have been put into it either.
        Directory.CreateDirectory(_device.FileOf("one") + ".part");
        Assert.False(_device.Download());
        Directory.Delete(_device.FileOf("one") + ".part");
        Assert.True(_device.Download());
        Assert.Equal("1", _device.Load("one"));
    }

    [Fact]
    public void Cleared_files_go_and_come_again()
    {
        _device.Publish(Day1, ("one", "1", []), ("two", "2", ["one"]));
        _device.SetUp();
        _device.Download();
        // The folder may not exist yet, and writing the page would fail without it. Creating one
        // that exists does no harm.
        Directory.CreateDirectory(PathGetter.Cache);
        File.WriteAllText(PathGetter.Cache + "/page", "");
        var maker = CacheClearDeckMaker.CreateDeckMaker(true, true);
        maker.Files.Add(Accessor.GetFile("a/two.txt", CatalogType.Storage)!);
        var deck = maker.Create();
        deck.DeleteFiles();
        // Both files are to be fetched again although only "two" was added to the maker; "one" is
        // what "two" needs.
        Assert.Equal(2, _device.Deck().TotalCount);
        Assert.Empty(Directory.GetFiles(PathGetter.Private + "/Assets", "*", SearchOption.AllDirectories).Concat(Directory.GetFiles(PathGetter.Cache)));
        Assert.True(_device.Download());
        // The deck has done its work once. Calling it again must not delete the files that have
        // come since.
        deck.DeleteFiles();
        Assert.Equal("2", _device.Load("two"));
    }

    /// <summary>
    /// Forty files at four a frame take 10 frames. With only one allowed at a time they take 40.
    /// The range leaves four frames of slack for starting and ending.
    /// </summary>
    [Theory]
    [InlineData(10, 10)]
    [InlineData(1, 40)]
    public void Deck_starts_four_files_a_frame_unless_fewer_may_come_at_once(int limit, int frames)
    {
        _device.Publish(Day1, [.. Enumerable.Range(0, 40).Select(i => ($"f{i}", $"{i}", Array.Empty<string>()))]);
        _device.SetUp();
        DownloadRequester.Instance!.ConnectionLimit = limit;
        var before = _device.Frames.Count;
        Assert.True(_device.Download());
        Assert.InRange(_device.Frames.Count - before, frames, frames + 4);
    }

    [Fact]
    public void A_download_cancelled_half_way_is_over_and_the_next_goes_on_there()
    {
        _device.Publish(Day1, ("big", _long, []));
        _device.SetUp();
        using var source = new CancellationTokenSource();
        // Taken here on the main thread, because the callback below runs on another one and has to
        // send the cancelling back.
        var game = SynchronizationContext.Current!;
        _device.Server.OnSilence = () =>
        {
            // Cancelling makes sense only once some bytes are on the disk. A new FileInfo is made
            // for each look because an instance keeps what it has read, and Exists is asked too
            // because Length throws for a missing file.
            SpinWait.SpinUntil(() => new FileInfo(_device.FileOf("big") + ".part") is { Exists: true, Length: > 0 }, TimeSpan.FromSeconds(60));
            // From another thread the next download could still join the one that is ending.
            game.Post(_ => source.Cancel(), null);
        };
        _device.Server.Troubles.Enqueue(Trouble.SilenceInTheMiddle);
        // ThrowsAny also accepts TaskCanceledException, which derives from the type named here.
        Assert.ThrowsAny<OperationCanceledException>(() => _device.Frames.Run(() => Downloader.Download(_device.Deck(), source.Token)));
        Assert.Equal(DownloadRequest.Result.Success, _device.Frames.Run(() => DownloadRequester.Instance!.Download("a/big.txt", default)));
        // The second download asks for the rest only, so cancelling has kept the partial file.
        Assert.True(_device.Server.Asked.Last().From > 0);
        Assert.Equal(_long, _device.Load("big"));
    }

    [Fact]
    public void Two_who_want_one_file_share_its_download_and_one_may_leave()
    {
        _device.Publish(Day1, ("one", "1", []));
        _device.SetUp();
        _device.Server.Asked.Clear();
        using var leaving = new CancellationTokenSource();
        var requester = DownloadRequester.Instance!;
        // Both are asked for before any frame runs, so the second finds the first still under way
        // and joins it.
        var (left, stayed) = (requester.Download("a/one.txt", leaving.Token), requester.Download("a/one.txt", default));
        leaving.Cancel();
        Assert.Equal(DownloadRequest.Result.Success, _device.Frames.Run(() => stayed));
        // One caller's token ends only that caller's task. The transfer goes on for the other, and
        // the server sees a single request.
        Assert.Equal((true, 1), (left.IsCanceled, _device.Server.Asked.Count));
    }

    /// <summary>
    /// The one queued trouble hits just one of the two files that "a/screen.txt" stands for, and
    /// the request as a whole takes over its result. Cut and silent connections are worth another
    /// try, wrong bytes are not.
    /// </summary>
    [Theory]
    [InlineData("None", DownloadRequest.Result.Success, false)]
    [InlineData("CutOff", DownloadRequest.Result.NetworkError, true)]
    [InlineData("Silence", DownloadRequest.Result.TimeOutError, true)]
    [InlineData("WrongBytes", DownloadRequest.Result.FileVerifyError, false)]
    public void A_request_tells_what_became_of_all_that_its_file_needs(string trouble, DownloadRequest.Result result, bool isWorthAnotherTry)
    {
        _device.Publish(Day1, ("part", "p", []), ("screen", "s", ["part"]));
        _device.SetUp();
        _device.Server.Troubles.Enqueue(Enum.Parse<Trouble>(trouble));
        var request = DownloadRequester.Instance!.DownloadWithRequest("a/screen.txt", default);
        // No frame has run yet, so the request has to be in its first state whatever the trouble.
        Assert.Equal((false, DownloadRequest.Result.InProgress, 0), (request.IsDone, request.ResultType, request.FileProperty.Progress));
        _device.Frames.Run(() => request.IsDone);
        Assert.Equal((result, isWorthAnotherTry), (request.ResultType, request.IsRetryError));
        if (!request.IsError) Assert.Equal(1, request.FileProperty.Progress);
    }

    [Fact]
    public void Listeners_hear_what_fails_and_when_all_is_over()
    {
        _device.Publish(Day1, ("one", "1", []));
        _device.SetUp();
        var heard = new List<string>();
        var requester = DownloadRequester.Instance!;
        requester.ErrorListener += (path, result) =>
        {
            // The listener can be called without a path, and such calls are left out of the
            // comparison.
            if (path != null) heard.Add($"{path} {result}");
        };
        requester.FinishAllListener += () => heard.Add("finished");
        requester.CancelAllListener += () => heard.Add("cancelled");
        _device.Server.Troubles.Enqueue(Trouble.WrongBytes);
        // The first download meets the wrong bytes and fails, the second succeeds.
        Assert.Equal((false, true), (_device.Download(), _device.Download()));
        // IsCompleted is awaited before CancelAll, so that "finished" is heard ahead of
        // "cancelled". The exact list also shows that "finished" comes once for the two downloads.
        _device.Frames.Run(() => requester.IsCompleted);
        Downloader.CancelAll();
        Assert.Equal(["a/one.txt FileVerifyError", "finished", "cancelled"], heard);
    }

    [Fact]
    public void A_failure_that_no_frame_has_seen_yet_does_not_end_what_is_asked_for_after_it()
    {
        _device.Publish(Day1, ("one", "1", []), ("two", "2", []));
        _device.SetUp();
        _device.Server.Troubles.Enqueue(Trouble.WrongBytes);
        var requester = DownloadRequester.Instance!;
        var failing = requester.DownloadWithRequest("a/one.txt", default);
        var before = _device.Frames.Count;
        // The first check is false at once and lets one frame pass. The next blocks the main
        // thread until the request has failed, so no frame runs between the failure and the
        // request for "two".
        _device.Frames.Run(() => _device.Frames.Count > before && SpinWait.SpinUntil(() => failing.IsDone, TimeSpan.FromSeconds(60)));
        Assert.Equal(DownloadRequest.Result.Success, _device.Frames.Run(() => requester.Download("a/two.txt", default)));
    }

    [Fact]
    public void What_no_catalog_lists_is_refused_at_once()
    {
        var requester = DownloadRequester.Instance!;
        // The result is read without running a frame, so the refusal has to be there when the call
        // returns. Having no catalog and having one that lacks the file give different results.
        Assert.Equal(DownloadRequest.Result.CatalogError, requester.DownloadWithRequest("a/one.txt", default).ResultType);
        _device.Publish(Day1, ("one", "1", []));
        _device.SetUp();
        Assert.Equal(DownloadRequest.Result.FileNotFoundError, requester.DownloadWithRequest("a/two.txt", default).ResultType);
    }

    [Fact]
    public void What_the_server_has_replaced_comes_after_its_new_catalog()
    {
        _device.Publish(Day1, ("same", "s", []), ("changed", "old", []));
        _device.SetUp();
        _device.Publish(Day2, ("same", "s", []), ("changed", "new", []));
        // Without SetUp the device still goes by the old catalog, whose "changed" the server no
        // longer has. The download fails until the new catalog is fetched.
        Assert.False(_device.Download());
        _device.SetUp();
        Assert.True(_device.Download());
        Assert.Equal(("s", "new"), (_device.Load("same"), _device.Load("changed")));
    }

    [Fact]
    public void A_catalog_that_cannot_be_kept_serves_from_the_second_attempt_on()
    {
        _device.Publish(Day1, ("one", "1", []));
        // A folder in the place of the catalog file keeps the catalog from being stored. The first
        // SetUp reports NoneFile, but the second succeeds and the files can be downloaded.
        Directory.CreateDirectory(PathGetter.Private + "/catalog");
        Assert.Equal((CatalogReport.Result.NoneFile, CatalogReport.Result.Success), (_device.SetUp(), _device.SetUp()));
        Assert.True(_device.Download());
    }

    /// <summary>
    /// The bare InlineData passes no arguments, so the params array is empty and the case without
    /// any kind is covered too.
    /// </summary>
    [Theory]
    [InlineData("Unheard")]
    [InlineData]
    public void A_kind_that_is_unknown_here_does_not_cost_the_catalog(params string[] kinds)
    {
        // Set before Publish, so that the catalog is made with these kinds.
        _device.Kinds = kinds;
        _device.Publish(Day1, ("one", "1", []));
        Assert.Equal(CatalogReport.Result.Success, _device.SetUp());
        Assert.True(_device.Download());
        Assert.Equal("1", _device.Load("one"));
    }
}
