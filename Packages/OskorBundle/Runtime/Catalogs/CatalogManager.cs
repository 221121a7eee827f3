/*
 * Sets up two catalogs, one from the program's own files and one from the content server, and
 * answers lookups from the one that is chosen. Both are read through SetCatalog and end in
 * ImportCatalog, which creates a databank the first time and merges into it later. The server's
 * catalog is fetched only if its header shows another build date, and it replaces the file on disk
 * only after it has been imported. Setting up a catalog doesn't select it; that takes one of the
 * SetCatalogType methods.
 */
using Pelso.Engine;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Assets;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Downloads;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Catalogs;

/// <summary>Keeps the catalog that came with the program and the one of the content server, and knows which is in use.</summary>
public sealed class CatalogManager : MonoSingleton<CatalogManager>
{
    public const string CatalogName = "catalog", CatalogTempName = "catalog.temp";

    /// <summary>
    /// Each stays null until an import into it has succeeded. After that the same databank is kept
    /// and later catalogs are merged into it.
    /// </summary>
    AssetDatabank? _builtInAssetDatabank, _storageInAssetDatabank;
    /// <summary>
    /// Tells that the stored catalog has been tried, not that it was found.
    /// </summary>
    bool _isInitCatalog;

    public static string CatalogUrl => DownloadRequester.ServerUrl + "/Android/" + CatalogName;

    public CatalogType CatalogType { get; private set; }
    /// <summary>
    /// True once a server catalog has been imported, be it from disk or freshly downloaded.
    /// </summary>
    public bool CanDownload => _storageInAssetDatabank != null;

    /// <summary>
    /// Doesn't check that the catalog has been set up; until it is, lookups of the current type
    /// give null.
    /// </summary>
    public void SetCatalogTypeBuiltIn() => CatalogType = CatalogType.BuiltIn;
    public void SetCatalogTypeStorage() => CatalogType = CatalogType.Storage;

    public bool GetBuiltInFlag(CatalogType type) => Chosen(type) == CatalogType.BuiltIn;

    /// <summary>
    /// Before a type has been set, Current resolves to None and gives null as well.
    /// </summary>
    public AssetDatabank? GetAssetDatabank(CatalogType type) => Chosen(type) switch
    {
        CatalogType.BuiltIn => _builtInAssetDatabank,
        CatalogType.Storage => _storageInAssetDatabank,
        _ => null,
    };

    /// <summary>
    /// A path missing from the databank is logged, but a missing databank gives null without a
    /// word.
    /// </summary>
    public Asset? GetAsset(string path, CatalogType type) => GetAssetDatabank(type)?.GetAsset(path, true);
    /// <summary>
    /// Null also for a file that is listed but is no asset bundle.
    /// </summary>
    public AssetBundleAsset? GetAssetBundle(string path, CatalogType type) => GetAsset(path, type) as AssetBundleAsset;
    /// <summary>
    /// Looks at the server's catalog whichever type is in use, and is false while there is none.
    /// </summary>
    public bool IsDownloaded(string path) => _storageInAssetDatabank?.IsDownloaded(path) == true;

    public async Task<CatalogReport.Result> SetupCatalogBuiltIn(CancellationToken token)
    {
        token.ThrowIfCancellationRequested();
        return await SetCatalog(true, token);
    }

    /// <summary>Reads the catalog of earlier downloads, then asks the server whether there is a newer one.</summary>
    public async Task<CatalogReport.Result> SetupCatalogStorage(CancellationToken token)
    {
        token.ThrowIfCancellationRequested();
        if (!_isInitCatalog)
        {
            // The result is dropped on purpose: without a stored catalog the databank stays null,
            // and the date comparison below then leads to a download. A cancellation leaves the
            // flag unset, so the next call reads the file again.
            await SetCatalog(false, token);
            _isInitCatalog = true;
        }
        // Without an answer from the server the setup reports failure, yet a stored catalog that
        // was read above stays usable.
        if (await CatalogHeaderDownloader.GetCatalogHeader(token) is not { } header) return CatalogReport.Result.DownloadHeaderFaild;
        token.ThrowIfCancellationRequested();
        // Tests for equality and not for newer, so a server that goes back to an older catalog is
        // followed too. A null databank equals no date.
        if (header.BuildDate == _storageInAssetDatabank?.BuildDate)
        {
            Logger.Log("ServerとStorageのCatalogの作成日が一致したのでマージしません");
            return CatalogReport.Result.Success;
        }
        Logger.Log(_storageInAssetDatabank == null ? "StorageにCatalogがないのでDownloadします" : "ServerとStorageのCatalogの作成日が異なるためマージします.");
        return await DownloadCatalogAndSetup(token);
    }

    async Task<CatalogReport.Result> SetCatalog(bool isBuiltIn, CancellationToken token)
    {
        Logger.Log((isBuiltIn ? "BuildIn" : "Storage") + "からCatalogロード.");
        // Reading, hashing and unpacking run as background work; the import that follows is
        // awaited from here.
        var response = await Work.Run(() => LoadCatalog(isBuiltIn), token);
        // A databank from an earlier setup is left as it was.
        if (response.Catalog == null)
        {
            Logger.Log("Catalogがロードできません");
            return response.Result;
        }
        // A merge lets go of what is loaded, and the residents' pictures would be in memory twice.
        if (isBuiltIn && response.Catalog.BuildDate == _builtInAssetDatabank?.BuildDate) return CatalogReport.Result.Success;
        return await ImportCatalog(response.Catalog, isBuiltIn, token);
    }

    static CatalogLoader.Response LoadCatalog(bool isBuiltIn)
    {
        try
        {
            // An empty result from the loader ends as NoneFile in CatalogLoader, just like the
            // exceptions caught below.
            return CatalogLoader.Load(AssetStreamLoader.LoadFileNoError(CatalogName, isBuiltIn));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Logger.Warning(e.Message);
            return new(CatalogReport.Result.NoneFile);
        }
    }

    async Task<CatalogReport.Result> DownloadCatalogAndSetup(CancellationToken token)
    {
        Logger.Log("CatalogをDownloadします");
        // Downloaded beside the real catalog, so that a broken transfer leaves the stored one
        // whole.
        var temporary = $"{PathGetter.Private}/{CatalogTempName}";
        if (!await DownloadRequester.Instance!.DownloadUrl(CatalogUrl, temporary, token)) return CatalogReport.Result.NoneFile;
        try
        {
            var response = await Work.Run(() => CatalogLoader.Load(File.ReadAllBytes(temporary)), token);
            // Imported first: a catalog that turns out to be wrong inside must not take the place of one that works.
            if (response.Catalog == null || await ImportCatalog(response.Catalog, false, token) != CatalogReport.Result.Success)
            {
                // Reached when the file can't be read as a catalog and also when its contents
                // can't be imported; both are reported with the one result.
                Logger.Warning("load NG: " + CatalogTempName);
                File.Delete(temporary);
                return CatalogReport.Result.CannotConvertAssetBundle;
            }
            // From now on the next start reads this catalog from disk, and finds the same build
            // date on the server as long as that has no other.
            File.Move(temporary, $"{PathGetter.Private}/{CatalogName}", overwrite: true);
            return CatalogReport.Result.Success;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Logger.Warning(e.Message);
            return CatalogReport.Result.NoneFile;
        }
    }

    async Task<CatalogReport.Result> ImportCatalog(Catalog catalog, bool isBuiltIn, CancellationToken token)
    {
        try
        {
            var databank = isBuiltIn ? _builtInAssetDatabank : _storageInAssetDatabank;
            // Await comes before the fields are set, so a first import that fails leaves its field
            // null, and CanDownload false for the server's catalog. A failed merge keeps the
            // databank with its former contents.
            if (databank != null) await databank.MergeAssets(catalog, isBuiltIn, token);
            else await (databank = new()).CreateAssets(catalog, token);
            if (isBuiltIn) _builtInAssetDatabank = databank;
            else _storageInAssetDatabank = databank;
            return CatalogReport.Result.Success;
        }
        catch (Exception e) when (e is InvalidDataException or ArgumentOutOfRangeException or FormatException)
        {
            // These exceptions come from contents that don't fit together, such as a dependency
            // number beyond the list of files. Cancellation is let through.
            Logger.Error("SetCatalogAssets: " + e.Message);
            return CatalogReport.Result.CannotConvertAssetBundle;
        }
    }

    /// <summary>
    /// Only Current is replaced by the type in use; BuiltIn and Storage can be asked for at any
    /// time, whatever is selected.
    /// </summary>
    CatalogType Chosen(CatalogType type) => type == CatalogType.Current ? CatalogType : type;
}
