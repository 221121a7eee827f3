/*
 * Makes downloads fail and checks what the player is asked and how the waiting tasks end. `Break`
 * spoils a served file or blocks the local target and returns the action that mends it; `Read`
 * waits until the question with the given reason is on screen. A test then either mends and taps
 * `Again`, after which the same tasks must succeed, or leads to a reboot, where `EndWithAReboot`
 * expects them to be cancelled. The constructor replaces the static clock of DownloadRequester,
 * which `Dispose` has to put back.
 */
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Archives;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Catalogs;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Downloads;
using Pelso.Engine.Platform;
using Pelso.Packages.Tests.Bundle;

namespace Pelso.Application.Tests.SystemManager;

public sealed class FailedDownloadTests : IDisposable
{
    const string Again = "もう一度", ToTitle = "タイトルへ";
    const string Folder = PelsoPathGetter.CriSEBasePath;

    /// <summary>
    /// Lower case because the served name and the local paths are both derived from it.
    /// </summary>
    static readonly string _bank = (Folder + "Sound01_0001_0001.awb.bytes").ToLowerInvariant();

    readonly ShellHost _shell;

    public FailedDownloadTests()
    {
        // Set before the host exists, so that downloads during its boot already use this clock.
        DownloadRequester.Time = new ImpatientTime();
        // The tests delete and rewrite files below `_shell.Served`, so the host needs content of
        // its own.
        _shell = new(hasOwnContent: true);
        _shell.Play(static driver => driver.Until(static () => ServerDataManager.IsReadyDirectionData, "have the tables"));
    }

    string ServedBank => $"{_shell.Served}/server/Android/Assets/{FileNameEncrypter.GetRename(_bank, 2)}";
    string ServedCatalog => $"{_shell.Served}/server/Android/catalog";
    /// <summary>
    /// Where the bank grows while it is downloaded. A directory or a link at this path makes
    /// storing fail without touching the server.
    /// </summary>
    static string GrowingBank => $"{PathGetter.Private}/Assets/{_bank}.part";

    public void Dispose()
    {
        _shell.Dispose();
        DownloadRequester.Time = TimeProvider.System;
    }

    [Theory]
    [InlineData("Download_CutOff")]
    [InlineData("Download_Damaged")]
    [InlineData("Download_NotSaved")]
    public void The_player_is_asked_through_bar_cover_and_closed_gate_and_the_download_goes_on(string reason) => _shell.Play(async driver =>
    {
        var mend = Break(ServedBank, reason);
        // Gate and cover stay held while the question comes up, so it has to be readable and
        // tappable in spite of both.
        using var gate = ScreenTapManager.HoldTap();
        using var cover = ResourceManager.HoldNowLoading();
        // Two downloads of the same folder, with and without the first two flags set, wait on the
        // same broken bank; one answer has to carry both on.
        var downloads = Task.WhenAll(ResourceManager.DownloadDirectory(Folder, true, true, default),
            ResourceManager.DownloadDirectory(Folder, false, false, default));

        await Read(driver, reason);
        await driver.Tap(Again);
        await driver.Until(() => driver.Find(Again) == null && driver.Find("データを受け取り中") != null, "see the bar again");
        // The gate is still held here: taps that were let through for the question must be shut
        // out again after the answer.
        Assert.False(ScreenTapManager.IsEnabledTap);

        await Read(driver, reason);
        // Mending comes before the tap, otherwise the new attempt would fail a third time.
        mend();
        await driver.Tap(Again);
        await downloads;
        Assert.Equal((0ul, null), (ResourceManager.GetDownloadSizeDirectory(Folder), driver.Find(Again)));
        // Opens the gate early to check taps; the `using` disposes it once more at the end, so a
        // second `Dispose` must do no harm.
        gate.Dispose();
        Assert.True(ScreenTapManager.IsEnabledTap);
        Assert.Empty(_shell.Errors);
    });

    [Fact]
    public void The_room_that_is_asked_for_is_about_what_a_download_leaves() => _shell.Play(async _ =>
    {
        var deck = ResourceManager.GetDownloadDeckProgressDirectory(Folder);
        // Both are taken before the download, since afterwards the deck's files are no longer
        // missing and the disk use has grown.
        var (room, before) = (ResourceManager.GetRoomFor(deck), Used());
        await ResourceManager.Download(deck, false, false, default);
        // The playable copies take up room too, so they must be written before the disk is
        // measured.
        await ResourceManager.OutputDownloadedCriFiles(default);
        // Allows 15 percent either way: for a room of 100 the growth may lie between 85 and 115.
        Assert.InRange(Used() - before, room * .85, room * 1.15);

        // Sums the files of the whole data folder but leaves out the served content, which is kept
        // below it and is not part of what a download leaves.
        static double Used() => new DirectoryInfo(PelsoFileSystemUtility.SecretPath).Parent!.EnumerateFiles("*", SearchOption.AllDirectories)
            .Where(static file => !file.FullName.Contains("/server")).Sum(static file => (double)file.Length);
    });

    [Theory]
    [InlineData("Download_CutOff")]
    [InlineData("Download_Damaged")]
    public void The_boot_asks_when_the_catalog_does_not_come(string reason) => _shell.Play(async driver =>
    {
        await BootManager.ShutdownApplication(default);
        World.Clear();
        // Without the stored catalog the next boot has to fetch it from the server, where it is
        // broken in the next step.
        File.Delete(PathGetter.Private + "/catalog");
        var mend = Break(ServedCatalog, reason);
        // Not awaited yet, because the boot cannot end before the question is answered.
        var boot = _shell.Boot(static residents => residents);

        await Read(driver, reason);
        mend();
        await driver.Tap(Again);
        await boot;
        Assert.True(ScreenTapManager.IsEnabledTap);
    });

    [Fact]
    public void Giving_up_starts_anew_and_ends_every_download() => _shell.Play(async driver =>
    {
        // The mending action is dropped: the bank stays missing, so the way to the title is the
        // only way out.
        Break(ServedBank, "Download_CutOff");
        Task[] downloads = [ResourceManager.DownloadDirectory(Folder, true, true, default), ResourceManager.DownloadDirectory(Folder, true, true, default)];
        await driver.Tap(ToTitle);
        await EndWithAReboot(driver, downloads);
    });

    [Fact]
    public void What_the_server_has_replaced_meanwhile_comes_after_the_way_to_the_title() => _shell.Play(async driver =>
    {
        var old = BundleArchive.Read(File.ReadAllBytes(ServedBank));
        // Each entry grows by one zero byte, which changes both the size and the hash of the bank.
        var fresh = BundleArchive.Write([.. old.Select(static entry => entry with { Data = (byte[])[.. entry.Data.Span, 0] })]);
        File.WriteAllBytes(ServedBank, fresh);
        var catalog = CatalogLoader.Load(File.ReadAllBytes(ServedCatalog)).Catalog!;
        // The catalog entry gets the new size and hash, so the served catalog and bank agree with
        // each other again.
        var entry = catalog.FileGroup.Assets.Single(static file => _bank.EndsWith($"/{file.Name}.bytes"));
        (entry.s, entry.c) = ((uint)fresh.Length, HashCalculator.GetFnv64(fresh));
        File.WriteAllBytes(ServedCatalog, CatalogFile.Write(new(20200101000000, catalog.LabelNames, catalog.DirectoryGroup, catalog.FileGroup)));

        var download = ResourceManager.DownloadDirectory(Folder, true, true, default);
        // The running program still holds the old catalog and therefore takes the new bank for
        // damaged. Trying again could not help; only the reboot fetches the matching catalog.
        await Read(driver, "Download_Damaged");
        await driver.Tap(ToTitle);
        await EndWithAReboot(driver, download);
        await driver.Until(static () => ResourceManager.IsSetupDownloadServer, "meet the content server again");
        await ResourceManager.DownloadDirectory(Folder, false, false, default);
        Assert.Equal(fresh, File.ReadAllBytes($"{PathGetter.Private}/Assets/{_bank}"));
    });

    [Fact]
    public void A_reboot_from_elsewhere_ends_the_question_and_its_download() => _shell.Play(async driver =>
    {
        Break(ServedBank, "Download_CutOff");
        var download = ResourceManager.DownloadDirectory(Folder, true, true, default);
        await Read(driver, "Download_CutOff");
        await Frames.Delay(1);
        // The reboot comes while the question is still open and unanswered, and has to end both it
        // and the download.
        await BootManager.RebootApplication();
        await EndWithAReboot(driver, download);
    });

    [Fact]
    public void A_disk_that_fills_up_on_the_way_is_named_as_the_reason() => _shell.Play(async driver =>
    {
        Assert.SkipUnless(File.Exists("/dev/full"), "no device that is always full");
        Directory.CreateDirectory(Path.GetDirectoryName(GrowingBank)!);
        // Writing to the growing file now goes to a device without room. The folder has to exist
        // first, or the link could not be made.
        File.CreateSymbolicLink(GrowingBank, "/dev/full");
        var download = ResourceManager.DownloadDirectory(Folder, true, true, default);

        // A full disk is told in another text and answered with OK, which leads to a reboot
        // instead of another attempt.
        await driver.Until(() => driver.Find(StringManager.GetString(StringCategory.NormalDialogText, "NormalDialogText136")) != null, "read of the full disk");
        await driver.Tap("OK");
        await EndWithAReboot(driver, download);
    });

    [Fact]
    public void The_download_behind_the_tutorial_keeps_trying_without_a_word() => _shell.Play(async driver =>
    {
        var mend = Break(ServedBank, "Download_CutOff");
        ResourceManager.StartDownloadTutorialBack();
        // Leaves time for attempts to fail; afterwards there must be neither progress nor a
        // question.
        await Frames.Delay(15);
        Assert.Equal((ResourceManager.TutorialDownloadProgress.None, null), (ResourceManager.CurrentTutorialDownloadProgress, driver.Find(Again)));

        mend();
        // After mending it gets on by itself, without a tap.
        await driver.Until(static () => ResourceManager.CurrentTutorialDownloadProgress > 0, "get on");
        ResourceManager.StopDownloadTutorialBack();
    });

    [Fact]
    public void A_screen_that_waits_for_the_download_behind_the_tutorial_asks_when_it_is_stuck() => _shell.Play(async driver =>
    {
        var mend = Break(ServedBank, "Download_CutOff");
        // Unlike the silent download of the test before, a screen is waiting here, so the failure
        // has to be shown.
        var wait = ResourceManager.WaitTutorialDownload(ResourceManager.TutorialDownloadProgress.StoryMainAdv2, default);
        await Read(driver, "Download_CutOff");

        mend();
        await driver.Tap(Again);
        await driver.Until(() => wait.IsCompletedSuccessfully, "get on");
        ResourceManager.StopDownloadTutorialBack();
    });

    [Fact]
    public void A_screen_does_not_wait_for_a_download_that_has_failed_for_good() => _shell.Play(async driver =>
    {
        // A directory where the playable sound belongs blocks the output for good, and nothing in
        // this test removes it.
        Directory.CreateDirectory(PelsoPathGetter.GetCriOutputPath(_bank));
        var wait = ResourceManager.WaitTutorialDownload(ResourceManager.TutorialDownloadProgress.StoryMainAdv2, default);
        await driver.Tap(ToTitle);
        // `IsCompleted` accepts success, failure and cancellation alike: what counts is that the
        // screen does not wait forever.
        await driver.Until(() => wait.IsCompleted && SceneManager.IsReady && ScreenTapManager.IsEnabledTap, "boot again");
    });

    /// <summary>
    /// Waits for the reason and the button together, so that a tap right afterwards finds the
    /// question complete.
    /// </summary>
    static Task Read(Driver driver, string reason) =>
        driver.Until(() => driver.Find(StringManager.GetString(StringCategory.UISystem, reason)) != null && driver.Find(Again) != null, "read " + reason);

    static async Task EndWithAReboot(Driver driver, params Task[] downloads)
    {
        // `ThrowsAnyAsync` also accepts derived types such as TaskCanceledException.
        foreach (var download in downloads) await Assert.ThrowsAnyAsync<OperationCanceledException>(() => download);
        await driver.Until(static () => SceneManager.IsReady && ScreenTapManager.IsEnabledTap, "boot again");
    }

    /// <returns>what makes it right again</returns>
    static Action Break(string served, string reason)
    {
        // Puts a directory in the way of the growing file and leaves the served one alone. The
        // returned `Delete` removes it only while it is empty.
        if (reason == "Download_NotSaved") return Directory.CreateDirectory(GrowingBank).Delete;
        var whole = File.ReadAllBytes(served);
        // Either the file is gone, or its last byte is inverted, for example 0x0F to 0xF0. The
        // length then stays right, so only a check of the content can notice.
        if (reason == "Download_CutOff") File.Delete(served);
        else File.WriteAllBytes(served, [.. whole[..^1], (byte)~whole[^1]]);
        return () => File.WriteAllBytes(served, whole);
    }
}
