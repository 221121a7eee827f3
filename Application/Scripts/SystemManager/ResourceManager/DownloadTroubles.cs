/*
 * Runs catalog setup and deck downloads again until they succeed, with a second between attempts.
 * Note keeps the latest failure that the requester reports for a path, and Recover decides after
 * each failed attempt whether to go on quietly or to ask. Ask opens one dialog that the waiting
 * downloads share; a retry sends them back into their loops, while a refusal reboots the
 * application and cancels them. Time counts as stuck from the start, from the last question or,
 * for a deck, from the last advance that Watch saw.
 */
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Downloads;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Storage;
using Result = Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.DownloadRequest.Result;

namespace Pelso.SystemManager;

/// <summary>Repeats downloads that fail: quietly at first, and with a question to the player when they do not get on.</summary>
sealed class DownloadTroubles
{
    const double PauseBetweenAttempts = 1, SecondsBeforeQuestion = 6;

    readonly CancellationToken _lifetime;
    Result _lastFailure;
    Task _question = Task.CompletedTask;

    public DownloadTroubles(CancellationToken lifetime)
    {
        _lifetime = lifetime;
        var requester = DownloadRequester.Instance!;
        requester.ErrorListener += Note;
        // The listener comes off when the lifetime ends; otherwise the requester would keep this
        // object alive and go on calling it.
        lifetime.Register(() => requester.ErrorListener -= Note);

        void Note(string? path, Result result)
        {
            if (path != null) _lastFailure = result;
        }
    }

    /// <summary>The player sits before the loading screen for a download that was begun in the background.</summary>
    public bool IsScreenWaiting { get; set; }

    public async Task SetupCatalog(CancellationToken cancellationToken)
    {
        var since = Clock.UnscaledTime;
        while (await CatalogController.SetupCatalogStorage(cancellationToken) is var result and not CatalogReport.Result.Success)
        {
            // Results other than these two leave the last failure as it was, and that failure
            // picks the text of the question.
            if (result == CatalogReport.Result.DownloadHeaderFaild) _lastFailure = Result.NetworkError;
            if (result == CatalogReport.Result.CannotConvertAssetBundle) _lastFailure = Result.FileVerifyError;
            if (await Recover(since, true, cancellationToken)) since = Clock.UnscaledTime;
        }
    }

    public async Task Download(DownloadDeckProgress deck, bool isWaitedFor, CancellationToken cancellationToken)
    {
        // The storage question has no retry button, so when it is opened here its answer leads to
        // a reboot and not to the download.
        if (!Downloader.IsStorageSpace(ResourceManager.GetRoomFor(deck))) await Ask(Result.StorageSpaceError, cancellationToken);
        var since = Clock.UnscaledTime;
        IFile? first = null;
        deck.DownloadProgressListener += Watch;
        try
        {
            while (!await Downloader.Download(deck, cancellationToken))
                if (await Recover(since, isWaitedFor, cancellationToken)) since = Clock.UnscaledTime;
        }
        finally
        {
            deck.DownloadProgressListener -= Watch;
        }

        // Bytes are no measure: behind a file that never comes, a few others slip through at every attempt.
        void Watch(IDownloadDeckProgress _, IDownloadSpeed? speed)
        {
            // The clock starts again only when the watched file has arrived or none is watched
            // yet, and the next missing file is then watched. If A and B are missing and B arrives
            // first, the time keeps running on A.
            if (first?.Exists != false) (first, since) = (deck.Files.FirstOrDefault(static file => !file.Exists), Clock.UnscaledTime);
        }
    }

    /// <summary>Comes back when the player wants to try again. One failure ends all downloads, so they share the question.</summary>
    public Task Ask(Result failure, CancellationToken cancellationToken)
    {
        if (_question.IsCompleted) _question = AskOrReboot(failure);
        // A caller that is cancelled only stops waiting; the dialog runs on the lifetime's token
        // and stays open for the others.
        return _question.WaitAsync(cancellationToken);
    }

    /// <returns>whether the player was asked</returns>
    async Task<bool> Recover(double stuckSince, bool isWaitedFor, CancellationToken cancellationToken)
    {
        await Frames.Delay(PauseBetweenAttempts, cancellationToken, unscaled: true);
        // Stuck since 10, a download that comes here at 15.5 is tried again quietly, and one that
        // comes at 16 asks. In the background it asks only while a screen waits for it, except for
        // lack of storage, which does not wait for the six seconds.
        var isStuck = (isWaitedFor || IsScreenWaiting) && Clock.UnscaledTime - stuckSince >= SecondsBeforeQuestion;
        if (!isStuck && _lastFailure != Result.StorageSpaceError) return false;
        await Ask(_lastFailure, cancellationToken);
        return true;
    }

    async Task AskOrReboot(Result failure)
    {
        if (await IsRetryWanted(failure)) return;
        await BootManager.RebootApplication();
        // Ends the shared question as cancelled, so the waiting loops stop and do not try again
        // after the reboot call.
        throw new OperationCanceledException();
    }

    async Task<bool> IsRetryWanted(Result failure)
    {
        using var taps = ScreenTapManager.SuspendHolds();
        using var covers = ResourceManager.SetCoversAside();
        var title = Text(StringCategory.NormalDialogTitle, 28);
        if (failure == Result.StorageSpaceError)
        {
            await DialogManager.OpenTextDialogS(title, Text(StringCategory.NormalDialogText, 136), DialogButtonType.Single,
                [(DialogButtonColor.Pink, DialogButtonSEType.Confirm, StringManager.GetDialogStringOk())], _lifetime);
            return false;
        }
        var reason = failure switch
        {
            Result.FileVerifyError => "Download_Damaged",
            Result.FileNotFoundError => "Download_NotSaved",
            _ => "Download_CutOff",
        };
        var answer = await DialogManager.OpenTextDialogS(title, StringManager.GetString(StringCategory.UISystem, reason), DialogButtonType.Double,
            [
                (DialogButtonColor.Mint, DialogButtonSEType.Confirm, Text(StringCategory.NormalDialogButtonText, 13)),
                (DialogButtonColor.Pink, DialogButtonSEType.Confirm, Text(StringCategory.NormalDialogButtonText, 12)),
            ], _lifetime);
        // Only index 0 means another attempt; any other answer leads to the reboot.
        return ((IDialogButtonResult)answer).ButtonIndex == 0;
    }

    static string Text(StringCategory category, int number) => StringManager.GetString(category, $"{category}{number}");
}
