/*
 * Passes calls on to the requester and the catalog manager. Before these are set up, Download
 * throws, IsDownloaded answers false and CancelAll does nothing, so only a real download needs the
 * package to be ready.
 */
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Catalogs;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Downloads;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;

/// <summary>What the rest of the program calls to download.</summary>
public static class Downloader
{
    public static Task<bool> Download(DownloadDeckProgress deck, CancellationToken token) =>
        (DownloadRequester.Instance ?? throw new InvalidOperationException("the bundle package has not been set up")).Download(deck, token);

    public static bool IsDownloaded(string path) => CatalogManager.Instance?.IsDownloaded(path) == true;
    public static void CancelAll() => DownloadRequester.Instance?.CancelAll();
    public static bool IsStorageSpace(ulong byteSize) => DownloadRequester.IsStorageSpace(byteSize);
}
