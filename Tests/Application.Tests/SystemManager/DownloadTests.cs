/*
 * Drives resource downloads through a running ShellHost: each test hands a script to
 * `_shell.Play`, which runs it against the booted program. Most scripts first wait for
 * `IsSetupDownloadServer`, then download the sound folder and judge the result by whether the
 * playable file at `_written` exists. The preload test differs in that it sets the frame length
 * and listens to the log instead of looking at files. The last test shuts the program down and
 * boots it again inside the same script.
 */
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Objects;

namespace Pelso.Application.Tests.SystemManager;

public sealed class DownloadTests : IDisposable
{
    const string Folder = PelsoPathGetter.CriSEBasePath;

    readonly ShellHost _shell = new();
    /// <summary>
    /// Path of the playable output, not of the downloaded asset, so its existence shows that a
    /// download was also put out for the sound system.
    /// </summary>
    readonly string _written = PelsoPathGetter.GetCriOutputPath(Folder + "Sound01_0001_0001.acb.bytes");

    public void Dispose() => _shell.Dispose();

    [Fact]
    public void Downloaded_sounds_are_there_to_be_played_until_everything_is_deleted() => _shell.Play(async driver =>
    {
        await driver.Until(static () => ResourceManager.IsSetupDownloadServer, "meet the content server");
        await ResourceManager.DownloadDirectory(Folder, true, true, default);
        Assert.Equal((true, 0ul), (File.Exists(_written), ResourceManager.GetDownloadSizeDirectory(Folder)));

        await ResourceManager.DeleteAllResources(default);
        // The size left to download must rise above zero again, which shows that the deleted files
        // count as missing.
        Assert.Equal((false, true), (File.Exists(_written), ResourceManager.GetDownloadSizeDirectory(Folder) > 0));
        await driver.Until(static () => ScreenTapManager.IsEnabledTap, "be able to tap again");
    });

    [Fact]
    public void Sounds_that_a_cancelled_download_has_brought_can_be_played() => _shell.Play(async driver =>
    {
        await driver.Until(static () => ResourceManager.IsSetupDownloadServer, "meet the content server");
        using var source = new CancellationTokenSource();
        var deck = ResourceManager.GetDownloadDeckProgressDirectory(Folder);
        // Cancelling from the progress callback guarantees that at least one file has finished by
        // then; an earlier cancel could leave nothing to test.
        deck.DownloadProgressListener += (progress, _) =>
        {
            if (progress.FinishCount > 0) source.Cancel();
        };
        await Assert.ThrowsAnyAsync<OperationCanceledException>(() => ResourceManager.Download(deck, false, false, source.Token));
        // The second download has only the rest to fetch, yet the sound must be playable even if
        // the cancelled one brought it.
        await ResourceManager.DownloadDirectory(Folder, false, false, default);
        await driver.Until(() => File.Exists(_written), "have the sound");
    });

    [Fact]
    public void Two_downloads_of_one_sound_leave_it_whole() => _shell.Play(async driver =>
    {
        await driver.Until(static () => ResourceManager.IsSetupDownloadServer, "meet the content server");
        const string sound = Folder + "Sound01_0001_0001.awb.bytes";
        // `ToArray` makes all the decks before the first download starts, so each still counts the
        // sound as missing. A lazy `Select` would make the later ones while a download is already
        // running.
        var decks = Enumerable.Range(0, 3).Select(static _ => ResourceManager.GetDownloadDeckProgress([sound])).ToArray();
        await Task.WhenAll(decks.Select(static deck => ResourceManager.Download(deck, false, false, default)));
        Assert.True(File.Exists(PelsoPathGetter.GetCriOutputPath(sound)));
    });

    [Fact]
    public void A_download_cancelled_while_its_bar_comes_in_leaves_the_bar_to_the_next() => _shell.Play(async _ =>
    {
        using var source = new CancellationTokenSource();
        // Deliberately not awaited, so that the cancel on the next line meets the download at its
        // very start.
        var cancelled = ResourceManager.DownloadDirectory(Folder, true, true, source.Token);
        source.Cancel();
        await ResourceManager.DownloadDirectory(Folder, true, true, default);
        Assert.Equal((true, true), (cancelled.IsCanceled, File.Exists(_written)));
    });

    [Fact]
    public void A_screen_gets_its_assets_though_their_files_were_lost_while_playing() => _shell.Play(async driver =>
    {
        await driver.Until(static () => ResourceManager.IsSetupDownloadServer, "meet the content server");
        await ResourceManager.DownloadDirectory(Folder, false, false, default);
        await ResourceManager.SwitchToDownloadResource(default);
        // Removes the stored assets after the switch to downloaded resources, so `Load` has to
        // cope with files that were there a moment ago.
        Directory.Delete(Path.Combine(PelsoFileSystemUtility.SecretPath, "OBFiles", "Assets"), true);
        using var handler = ResourceManager.GetResourceHandler<TextAsset>(Folder + "Sound01_0001_0001.acb.bytes");
        await handler.Load(default);
        Assert.NotNull(handler.GetResource());
    });

    /// <summary>
    /// A frame of .0345 lets the preload begin and one of .05 holds it back, so the limit lies
    /// between the two.
    /// </summary>
    [Theory]
    [InlineData(.0345, true)]
    [InlineData(.05, false)]
    public void Preloading_waits_for_frames_as_even_as_a_window_has_them(double frame, bool isPreloaded)
    {
        const string path = "Application/Resource/Symbols/Logo/Company/LogoCompany_0002.png";
        // The log serves as the probe: `isBegun` turns true once a message names the path, in
        // whatever case. The logger is shared, hence its group is kept in `before` and put back in
        // the `finally` block.
        var (log, before, isBegun) = (Logger.instance, Logger.instance.viewLogGroup, false);
        (log.viewLogGroup, log.onLogEvent) = (Logger.LogGroup.All, (message, _) => isBegun |= message.Contains(path, StringComparison.OrdinalIgnoreCase));
        try
        {
            _shell.Step = frame;
            _shell.Play(async _ =>
            {
                ResourceManager.RegisterPreload(path);
                await Frames.Delay(1);
            });
        }
        finally
        {
            (log.viewLogGroup, log.onLogEvent) = (before, null);
        }
        Assert.Equal(isPreloaded, isBegun);
    }

    [Fact]
    public void A_sound_that_an_update_replaces_is_not_played_in_its_old_form() => _shell.Play(async driver =>
    {
        await driver.Until(static () => ResourceManager.IsSetupDownloadServer, "meet the content server");
        await ResourceManager.DownloadDirectory(Folder, false, false, default);
        // Stored sounds now differ from what the server offers, as they would after an update.
        foreach (var file in Directory.GetFiles(Path.Combine(PelsoFileSystemUtility.SecretPath, "OBFiles"), "*.acb.bytes", SearchOption.AllDirectories))
            File.WriteAllText(file, "other");

        // The order matters: the running program ends, its world is emptied, and only then does
        // the same host boot anew.
        await BootManager.ShutdownApplication(default);
        World.Clear();
        await _shell.Boot(static residents => residents);
        await driver.Until(static () => ResourceManager.IsSetupDownloadServer, "meet the content server again");
        Assert.False(File.Exists(_written));
    });
}
