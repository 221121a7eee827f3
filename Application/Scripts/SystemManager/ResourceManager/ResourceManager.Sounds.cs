using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Downloads;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Storage;

namespace Pelso.SystemManager;

/// <summary>Sounds are played from plain files, so what is downloaded of them is also written out.</summary>
public sealed partial class ResourceManager
{
    /// <summary>A sound's size beside that of its packed file.</summary>
    const double Unpacked = 1.25;

    /// <summary>Writes every downloaded sound out; those that lie there already stay.</summary>
    public static async Task OutputDownloadedCriFiles(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        await OutputCriFiles(GetDownloadedCriFiles(), false, cancellationToken);
    }

    /// <summary>What a download will take on the disk, with the sounds that are written out of it.</summary>
    internal static ulong GetRoomFor(DownloadDeckProgress deck) => GetDownloadSize(deck)
        + (ulong)(deck.Files.Where(static file => !file.Exists && IsCriResource(file.RelativeName)).Sum(static file => file.Length) * Unpacked);

    static bool IsCriResource(string resourcePath) => ToCatalogPath(resourcePath).Contains(PelsoPathGetter.CriBasePath, StringComparison.OrdinalIgnoreCase);

    static string[] GetDownloadedCriFiles() => [.. GetCriFiles().Where(static file => file.Exists).Select(static file => file.RelativeName)];

    static string[] GetNotDownloadedCriFiles() => [.. GetCriFiles().Where(static file => !file.Exists).Select(static file => file.RelativeName)];

    static IEnumerable<IFile> GetCriFiles() =>
        Accessor.GetDirectory(PelsoPathGetter.CriBasePath, CatalogType.Storage)?.GetDirectories().SelectMany(static directory => directory.GetFiles()) ?? [];

    static async Task OutputCriFiles(string[] resourcePaths, bool showNowloading, CancellationToken cancellationToken)
    {
        if (resourcePaths.Length == 0) return;
        using var cover = showNowloading ? HoldNowLoading() : null;
        try
        {
            await SoundManager.OutputCriFiles(resourcePaths, cancellationToken);
        }
        catch (IOException) when (!Downloader.IsStorageSpace((ulong)resourcePaths.Sum(static path => Accessor.GetFile(path, CatalogType.Storage)!.Length)))
        {
            await Manager._troubles.Ask(DownloadRequest.Result.StorageSpaceError, cancellationToken);
            throw;
        }
    }
}
