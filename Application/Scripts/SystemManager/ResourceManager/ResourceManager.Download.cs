using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Downloads;
using Pelso.Definitions;
using Pelso.Engine;
using Pelso.Utility;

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

    public static ulong GetDownloadSize(IEnumerable<string> resourcePaths) => GetDownloadSize(GetDownloadDeckProgress(resourcePaths));
    public static ulong GetDownloadSize(IEnumerable<IResourceHandler> resourceHandlerList) => GetDownloadSize(GetDownloadDeckProgress(resourceHandlerList));
    public static ulong GetDownloadSizeDirectory(params IEnumerable<string> directoryPaths) => GetDownloadSize(GetDownloadDeckProgressDirectory(directoryPaths));

    public static Task Download(string resourcePath, bool showDownloadProgress, bool showNowloading, CancellationToken cancellationToken) =>
        Download([resourcePath], showDownloadProgress, showNowloading, cancellationToken);

    public static async Task Download(IEnumerable<string> resourcePaths, bool showDownloadProgress, bool showNowloading, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        string[] missing = [.. resourcePaths.Where(path => !IsDownloaded(path))];
        await Download(GetDownloadDeckProgress(missing), showDownloadProgress, () => [.. missing.Where(IsCriResource)], showNowloading, cancellationToken);
    }

    public static Task Download(IEnumerable<IResourceHandler> resourceHandlerList, bool showDownloadProgress, bool showNowloading, CancellationToken cancellationToken) =>
        Download(resourceHandlerList.Select(handler => handler.ResourcePath), showDownloadProgress, showNowloading, cancellationToken);

    public static Task DownloadDirectory(string directoryPath, bool showDownloadProgress, bool showNowloading, CancellationToken cancellationToken) =>
        DownloadDirectory([directoryPath], showDownloadProgress, showNowloading, cancellationToken);

    public static Task DownloadDirectory(IEnumerable<string> directoryPaths, bool showDownloadProgress, bool showNowloading, CancellationToken cancellationToken) =>
        Download(GetDownloadDeckProgressDirectory(directoryPaths), showDownloadProgress, showNowloading, cancellationToken);

    /// <param name="showNowloading">cover the screen while downloaded sounds are made ready</param>
    public static async Task Download(DownloadDeckProgress downloadDeckProgress, bool showDownloadProgress, bool showNowloading, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        var before = GetNotDownloadedCriFiles();
        await Download(downloadDeckProgress, showDownloadProgress, () => [.. before.Intersect(GetDownloadedCriFiles())], showNowloading, cancellationToken);
    }

    static async Task Download(DownloadDeckProgress deck, bool showDownloadProgress, Func<string[]> sounds, bool showNowloading, CancellationToken cancellationToken)
    {
        deck.GetDownloadSizeAndCount(out _, out var count);
        if (count < 1) return;
        await DownloadInternal(deck, showDownloadProgress, cancellationToken);
        await OutputCriFiles(sounds(), showNowloading, cancellationToken);
    }

    static async Task DownloadInternal(DownloadDeckProgress deck, bool showDownloadProgress, CancellationToken cancellationToken)
    {
        var controller = Manager._downloadingController!;
        if (showDownloadProgress)
        {
            await Frames.While(() => controller.IsShowing, cancellationToken);
            await controller.ShowDownloading(cancellationToken);
            deck.DownloadProgressListener += ShowProgress;
        }
        try
        {
            if (!Downloader.IsStorageSpace(GetDownloadSize(deck))) await RebootForSpace(cancellationToken);
            while (!await Downloader.Download(deck, cancellationToken)) await Frames.Delay(PauseBetweenAttempts, cancellationToken, unscaled: true);
            if (showDownloadProgress) controller.SetDownloadProgressValue(1);
        }
        finally
        {
            // Also after a cancellation: the next download waits for the bar to be free.
            deck.DownloadProgressListener -= ShowProgress;
            if (showDownloadProgress) await controller.HideDownloading(CancellationToken.None);
        }

        void ShowProgress(IDownloadDeckProgress progress) => controller.SetDownloadProgressValue(progress.Progress);
    }

    static async Task RebootForSpace(CancellationToken cancellationToken)
    {
        await DialogManager.OpenTextDialogS(
            StringManager.GetString(StringCategory.NormalDialogTitle, "NormalDialogTitle28"), StringManager.GetString(StringCategory.NormalDialogText, "NormalDialogText136"),
            DialogButtonType.Single, [(DialogButtonColor.Pink, DialogButtonSEType.Confirm, StringManager.GetDialogStringOk())], cancellationToken);
        await BootManager.RebootApplication();
        // The reboot has ended whatever waits for the download, and there is nothing to tell it.
        await new TaskCompletionSource().Task;
    }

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
        if (entry == null) Log.Info($"not in the content: {path}");
        return entry;
    }
}
