/*
 * Turns paths, handlers and folders into a DownloadDeckProgress and brings its missing files into
 * storage. The Download overloads here end in DownloadInternal, which notes what is missing, lets
 * _troubles transfer the deck, with or without the progress bar, and then writes out the sounds
 * that came. Two lifetimes meet there: the transfer stops with the caller's token or the system's,
 * the writing of sounds only with the system's. Bars follow one another, since WithProgressBar
 * waits until the controller is free.
 */
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Downloads;

namespace Pelso.SystemManager;

public sealed partial class ResourceManager
{
    /// <summary>Everything counts as downloaded while the content of the program itself is in use.</summary>
    public static bool IsDownloaded(string resourcePath) => IsBuiltIn || Downloader.IsDownloaded(ToCatalogPath(resourcePath));

    public static DownloadDeckProgress GetDownloadDeckProgress(IEnumerable<string> resourcePaths) => CreateDeck(resourcePaths, []);

    public static DownloadDeckProgress GetDownloadDeckProgress(IEnumerable<IResourceHandler> resourceHandlerList) =>
        GetDownloadDeckProgress(resourceHandlerList.Select(handler => handler.ResourcePath));

    public static DownloadDeckProgress GetDownloadDeckProgressDirectory(params IEnumerable<string> directoryPaths) => CreateDeck([], directoryPaths);

    /// <summary>Everything that is still missing.</summary>
    public static DownloadDeckProgress GetDownloadDeckProgressAll() =>
        GetDownloadDeckProgressDirectory(PelsoPathGetter.GetResourceBasePath(), PelsoPathGetter.ExternalBasePath);

    /// <summary>Bytes that are missing now.</summary>
    public static ulong GetDownloadSize(DownloadDeckProgress downloadDeckProgress)
    {
        downloadDeckProgress.GetDownloadSizeAndCount(out var size, out _);
        return size;
    }

    /// <summary>
    /// Makes a deck only to ask for its size; nothing is transferred.
    /// </summary>
    public static ulong GetDownloadSize(IEnumerable<string> resourcePaths) => GetDownloadSize(GetDownloadDeckProgress(resourcePaths));
    public static ulong GetDownloadSize(IEnumerable<IResourceHandler> resourceHandlerList) => GetDownloadSize(GetDownloadDeckProgress(resourceHandlerList));
    public static ulong GetDownloadSizeDirectory(params IEnumerable<string> directoryPaths) =>
        GetDownloadSize(GetDownloadDeckProgressDirectory(directoryPaths));

    public static Task Download(string resourcePath, bool showDownloadProgress, bool showNowloading, CancellationToken cancellationToken) =>
        Download([resourcePath], showDownloadProgress, showNowloading, cancellationToken);

    /// <summary>
    /// Files that are already there are left out before the deck is made. While IsBuiltIn holds,
    /// that is all of them, and DownloadInternal then finds nothing to do.
    /// </summary>
    public static Task Download(IEnumerable<string> resourcePaths, bool showDownloadProgress, bool showNowloading, CancellationToken cancellationToken) =>
        Download(GetDownloadDeckProgress(resourcePaths.Where(path => !IsDownloaded(path))), showDownloadProgress, showNowloading, cancellationToken);

    public static Task Download(IEnumerable<IResourceHandler> resourceHandlerList, bool showDownloadProgress, bool showNowloading,
        CancellationToken cancellationToken) =>
        Download(resourceHandlerList.Select(handler => handler.ResourcePath), showDownloadProgress, showNowloading, cancellationToken);

    public static Task DownloadDirectory(string directoryPath, bool showDownloadProgress, bool showNowloading, CancellationToken cancellationToken) =>
        DownloadDirectory([directoryPath], showDownloadProgress, showNowloading, cancellationToken);

    /// <summary>
    /// Folders are not filtered here; DownloadInternal looks for the missing files of the deck
    /// itself.
    /// </summary>
    public static Task DownloadDirectory(IEnumerable<string> directoryPaths, bool showDownloadProgress, bool showNowloading,
        CancellationToken cancellationToken) =>
        Download(GetDownloadDeckProgressDirectory(directoryPaths), showDownloadProgress, showNowloading, cancellationToken);

    /// <param name="showNowloading">cover the screen while downloaded sounds are made ready</param>
    public static Task Download(DownloadDeckProgress downloadDeckProgress, bool showDownloadProgress, bool showNowloading,
        CancellationToken cancellationToken) =>
        DownloadInternal(downloadDeckProgress, showDownloadProgress, showNowloading, isWaitedFor: true, cancellationToken);

    /// <param name="isWaitedFor">the player waits for it, and so is asked when it does not get on</param>
    static async Task DownloadInternal(DownloadDeckProgress deck, bool showDownloadProgress, bool showNowloading, bool isWaitedFor,
        CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        // Noted before the transfer, because afterwards nothing would tell new files from old
        // ones. Of five files with two present, three names are kept.
        string[] missing = [.. deck.Files.Where(static file => !file.Exists).Select(static file => file.RelativeName)];
        // Leaves before a bar or a cover can appear.
        if (missing.Length == 0) return;
        // The title's downloads outlive their scene, but not a reboot.
        var lifetime = CancellationTokenOnDeleteSystem;
        // Stops the transfer on whichever token comes first. It is disposed when this method ends,
        // so work that may go on longer has to take lifetime.
        using var alive = CancellationTokenSource.CreateLinkedTokenSource(cancellationToken, lifetime);
        // Taken once and used to the end, so that WithProgressBar can tell whether Manager has
        // changed in the meantime.
        var manager = Manager;
        try
        {
            await (showDownloadProgress ? manager.WithProgressBar(deck, Transfer, alive.Token) : Transfer());
        }
        catch (OperationCanceledException)
        {
            // Not awaited, so the caller gets the cancellation without delay. If one of three
            // missing sounds had arrived, just that one is written out.
            WriteSounds(false).Forget("sounds of a cancelled download");
            throw;
        }
        // WaitAsync gives up the waiting, not the writing: a cancelled caller leaves here while
        // OutputCriFiles goes on.
        await WriteSounds(showNowloading).WaitAsync(alive.Token);

        Task Transfer() => manager._troubles.Download(deck, isWaitedFor, alive.Token);

        // To the end, whoever leaves: what has come is no longer missing, so no later download would write it out.
        Task WriteSounds(bool isCovered) =>
            OutputCriFiles([.. missing.Where(static path => IsCriResource(path) && Downloader.IsDownloaded(path))], isCovered, lifetime);
    }

    async Task WithProgressBar(DownloadDeckProgress deck, Func<Task> transfer, CancellationToken cancellationToken)
    {
        var controller = _downloadingController!;
        while (controller.IsShowing) await Frames.Next(cancellationToken);
        // Attached before the transfer starts, so that its first reports reach the bar.
        deck.DownloadProgressListener += ShowProgress;
        try
        {
            await controller.ShowDownloading(cancellationToken);
            await transfer();
            // Fills the bar even when the last report stayed below 1.
            controller.SetDownloadProgressValue(1);
        }
        finally
        {
            // Also after a cancellation: the next download waits for the bar to be free.
            deck.DownloadProgressListener -= ShowProgress;
            // The bar is touched only while this manager is still the ready and current one. The
            // caller's token may already be cancelled here, and hiding with it could end before
            // the bar is gone.
            if (IsReady && Manager == this) await controller.HideDownloading(CancellationToken.None);
        }

        void ShowProgress(IDownloadDeckProgress progress, IDownloadSpeed? speed) => controller.SetDownloadProgressValue(progress.Progress);
    }

    /// <summary>
    /// Files go through ToCatalogPath and folders do not, so a folder must be given as the catalog
    /// knows it.
    /// </summary>
    static DownloadDeckProgress CreateDeck(IEnumerable<string> files, IEnumerable<string> directories)
    {
        var maker = new DownloadDeckMaker();
        maker.Files.AddRange(files.Select(path => Known(Accessor.GetFile(ToCatalogPath(path), CatalogType.Storage), path)));
        maker.Directories.AddRange(directories.Select(path => Known(Accessor.GetDirectory(path, CatalogType.Storage), path)));
        return maker.CreateProgress();
    }

    // Lists name what screens will need that do not exist yet.
    static T? Known<T>(T? entry, string path) where T : class
    {
        // A missing entry is logged and handed on as null rather than thrown, so one unknown path
        // does not stop the rest of the list.
        if (entry == null) Log.Info($"not in the content: {path}");
        return entry;
    }
}
