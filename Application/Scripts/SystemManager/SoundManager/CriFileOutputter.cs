using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Objects;

namespace Pelso.SystemManager;

/// <summary>
/// Writes downloaded sounds and movies out as plain files, one at a time. The local save holds the path of what is being
/// written, so that a write which is interrupted is known afterwards.
/// </summary>
public sealed class CriFileOutputter(string saveDataKey, CriFileOutputter.Loader load)
{
    /// <summary>Brings a downloaded file, or nothing when there is none, and holds it until the second token ends.</summary>
    public delegate Task<TextAsset?> Loader(string resourcePath, CancellationToken loadingCancellationToken, CancellationToken unloadCancellationToken);

    public bool IsOutputting => OutputPath != null;

    /// <summary>The file that is being written.</summary>
    public string? OutputPath { get; private set; }

    /// <summary>A file that is there already is left as it is.</summary>
    public async Task OutputCriFile(string resourcePath, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        var path = PelsoPathGetter.GetCriOutputPath(resourcePath);
        if (PelsoFileSystemUtility.Exists(path)) return;
        OutputPath = path;
        try
        {
            // Left to the next save: one for each sound held up the first start for half a minute.
            LocalSaveManager.SetString(saveDataKey, resourcePath);
            using var scope = CancellationTokenSource.CreateLinkedTokenSource(cancellationToken);
            try
            {
                var asset = await load(resourcePath, cancellationToken, scope.Token);
                if (asset != null) await Write(asset, path);
                else Log.Warning($"not in the downloaded content: {resourcePath}");
            }
            finally
            {
                // Here, on the main thread: the end of the token releases the asset.
                scope.Cancel();
            }
            LocalSaveManager.DeleteString(saveDataKey);
        }
        finally
        {
            OutputPath = null;
        }
    }

    /// <summary>Removes what was being written when the program ended.</summary>
    public void DeleteInterrupted()
    {
        if (IsOutputting || LocalSaveManager.GetString(saveDataKey, null) is not { } resourcePath) return;
        PelsoFileSystemUtility.DeleteFile(PelsoPathGetter.GetCriOutputPath(resourcePath));
        // Left in place, the mark would one day cost a file that is whole.
        LocalSaveManager.DeleteString(saveDataKey);
        LocalSaveManager.Save();
    }

    // The file appears only when it is whole: a bank cut short would be played as it is.
    static Task Write(TextAsset asset, string path) => Work.Run(() =>
    {
        var bytes = new MemoryStream(asset.Bytes.ToArray(), 0, asset.Bytes.Length, false, true);
        if (!new PelsoFileInfo(path).Write(bytes)) throw new IOException($"{path} cannot be written");
    });
}
