/*
 * Hands each request to write a sound to one of a fixed set of outputters that the manager holds.
 * A request works out its target path, waits until an outputter is idle and none has that path,
 * then passes the work on. Deleting derives the file from the resource path by the same rule as
 * writing.
 */
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Objects;

namespace Pelso.SystemManager;

/// <summary>Writing downloaded sounds out as files, at most three at a time.</summary>
public sealed partial class SoundManager
{
    readonly List<CriFileOutputter> _criFileOutputterList =
    [
        new(PelsoLocalSaveKey.SoundManagerCriOutPutPath1, ResourceManager.LoadFromStorage<TextAsset>),
        new(PelsoLocalSaveKey.SoundManagerCriOutPutPath2, ResourceManager.LoadFromStorage<TextAsset>),
        new(PelsoLocalSaveKey.SoundManagerCriOutPutPath3, ResourceManager.LoadFromStorage<TextAsset>),
    ];

    /// <summary>
    /// Starts a request for every path at once; those that find no outputter wait their turn. One
    /// that fails doesn't stop the others: its error comes out when all have ended.
    /// </summary>
    public static Task OutputCriFiles(string[] resourcePaths, CancellationToken cancellationToken) =>
        Task.WhenAll(resourcePaths.Select(path => OutputCriFile(path, cancellationToken)).ToArray());

    public static async Task OutputCriFile(string resourcePath, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        var path = PelsoPathGetter.GetCriOutputPath(resourcePath);
        CriFileOutputter? free = null;
        // The condition stores what it finds, so the wait ends with the outputter already in hand.
        await Frames.Until(() => (free = FindFree()) != null, cancellationToken);
        await free!.OutputCriFile(resourcePath, cancellationToken);

        // None while another writes the same file: several downloads may have brought it.
        CriFileOutputter? FindFree()
        {
            var all = Manager._criFileOutputterList;
            return all.Exists(other => other.OutputPath == path) ? null : all.Find(static other => !other.IsOutputting);
        }
    }

    public static void DeleteOutputCriFiles(string[] resourcePaths)
    {
        foreach (var path in resourcePaths) DeleteOutputCriFile(path);
    }

    public static void DeleteOutputCriFile(string resourcePath) => PelsoFileSystemUtility.DeleteFile(PelsoPathGetter.GetCriOutputPath(resourcePath));

    public static void DeleteInterruptedCriFiles()
    {
        foreach (var outputter in Manager._criFileOutputterList) outputter.DeleteInterrupted();
    }
}
