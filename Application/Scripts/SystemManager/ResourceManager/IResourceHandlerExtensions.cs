/*
 * Lets screens download, measure, load and release a whole set of handlers in one call:
 * ResourceManager does the work for all but DisposeAll, which walks the set itself.
 */
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Downloads;

namespace Pelso.SystemManager;

/// <summary>What screens do with all their assets at once.</summary>
public static class IResourceHandlerExtensions
{
    public static Task DownloadAll(this IEnumerable<IResourceHandler> resourceHandlerList, bool showDownloadProgress, bool showNowloading,
        CancellationToken cancellationToken) =>
        ResourceManager.Download(resourceHandlerList, showDownloadProgress, showNowloading, cancellationToken);

    public static DownloadDeckProgress GetDownloadDeckProgress(this IEnumerable<IResourceHandler> resourceHandlerList) =>
        ResourceManager.GetDownloadDeckProgress(resourceHandlerList);

    public static ulong GetDownloadSize(this IEnumerable<IResourceHandler> resourceHandlerList) => ResourceManager.GetDownloadSize(resourceHandlerList);

    public static Task LoadAll(this IEnumerable<IResourceHandler> resourceHandlerList, CancellationToken loadingCancellationToken) =>
        ResourceManager.Load(resourceHandlerList, loadingCancellationToken);

    /// <summary>
    /// The sequence is walked anew here, so pass the stored handlers; a lazy query that creates
    /// them would dispose new ones and leave the loaded ones alone.
    /// </summary>
    public static void DisposeAll(this IEnumerable<IResourceHandler> resourceHandlerList)
    {
        foreach (var handler in resourceHandlerList) handler.Dispose();
    }
}
