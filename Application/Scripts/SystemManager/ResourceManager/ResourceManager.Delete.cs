/*
 * Removes downloaded content in two stages: a cache clear deck deletes files of the storage
 * catalog, and a frame later the sound files that were written out go too. Both methods hold taps
 * and the loading cover through using declarations, so these are released on an early return, a
 * cancellation or an exception as well.
 */
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.CacheClears;

namespace Pelso.SystemManager;

/// <summary>What was downloaded can go at any time; it comes again when it is needed.</summary>
public sealed partial class ResourceManager
{
    const int DeletionsPerFrame = 3;

    static readonly string[] _cacheVoices = ["Voice02", "Voice03", "Voice04"];

    /// <summary>Deletes everything that was downloaded.</summary>
    public static async Task DeleteAllResources(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        using var tap = ScreenTapManager.HoldTap();
        using var cover = HoldNowLoading();
        var maker = CacheClearDeckMaker.CreateDeckMaker(true, true);
        // Without a storage directory nothing is added, but the deck is still made and run.
        if (Accessor.GetDirectory(PelsoPathGetter.GetResourceBasePath(), CatalogType.Storage) is { } everything) maker.Directories.Add(everything);
        maker.Create().DeleteFiles();
        await Frames.Next(cancellationToken);
        PelsoFileSystemUtility.CreateDirectory(PelsoPathGetter.CriOutputBasePath, PelsoFileSystemUtility.PathType.Secret)?.Delete(true);
    }

    /// <summary>Deletes the voices that are rarely heard, and whatever else may go.</summary>
    public static async Task DeleteCacheResources(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        using var tap = ScreenTapManager.HoldTap();
        using var cover = HoldNowLoading();
        if (Accessor.GetDirectory(PelsoPathGetter.CriVoiceBasePath, CatalogType.Storage) is not { } directory) return;
        // Listed once, so that the loop below can look at the same files again after the deletion.
        // Case does not matter: voice02 in a name counts too.
        var voices = directory.GetFiles().Where(static file => _cacheVoices.Any(word => file.Name.Contains(word, StringComparison.OrdinalIgnoreCase))).ToList();
        var maker = CacheClearDeckMaker.CreateDeckMaker(true, true);
        maker.Files.AddRange(voices.Where(static file => file.Exists));
        maker.Create().DeleteFiles();
        await Frames.Next(cancellationToken);
        // A voice whose file still exists keeps its written output; only those that are gone lose
        // it. Seven of them are handled as 3, 3 and 1, with a frame after each group.
        foreach (var some in voices.Where(static file => !file.Exists).Chunk(DeletionsPerFrame))
        {
            foreach (var file in some) SoundManager.DeleteOutputCriFile(file.RelativeName);
            await Frames.Next(cancellationToken);
        }
    }
}
