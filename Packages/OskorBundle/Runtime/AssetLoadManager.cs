/*
 * Finds a path in the catalogs and loads its bundle object, or reads the file as a plain stream. A
 * loaded object is held for the caller's unload token, and the asset is noted in one of two sets,
 * by whether its catalog is built in. The unload methods search these sets, so they reach only
 * assets whose load has come back. A stream is not tracked and belongs to the caller.
 */
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Assets;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Catalogs;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Objects;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;

/// <summary>Loads what the catalogs list, and lets go of it.</summary>
public sealed class AssetLoadManager : MonoSingleton<AssetLoadManager>
{
    /// <summary>
    /// Releasing by token leaves an asset in its set; only UnloadAll takes it out. An entry may
    /// therefore have no object any more.
    /// </summary>
    readonly HashSet<AssetBundleAsset> _buildInAssetLoader = [], _storageAssetLoader = [];

    /// <returns>the object, or none when the path is unknown, cannot be read or holds something else</returns>
    public async Task<T?> Load<T>(string path, CatalogType catalogType, CancellationToken loadingToken, CancellationToken unloadToken)
        where T : class => AssetReference.As(typeof(T), await LoadAsset(path, catalogType, loadingToken, unloadToken)) as T;

    /// <summary>
    /// Holds the object for the unload token just as Load does, and only reports whether there is
    /// one.
    /// </summary>
    public async Task<bool> Preload(string path, CatalogType catalogType, CancellationToken loadingToken, CancellationToken unloadToken) =>
        await LoadAsset(path, catalogType, loadingToken, unloadToken) != null;

    public async Task<object?> LoadAsset(string path, CatalogType catalogType, CancellationToken loadingToken, CancellationToken unloadToken)
    {
        loadingToken.ThrowIfCancellationRequested();
        unloadToken.ThrowIfCancellationRequested();
        Logger.Log("Load開始 " + path);
        if (Find(path, catalogType, "Loadエラー") is not { } found) return null;
        // A listed file that is no bundle ends here with null; its bytes can be had through
        // LoadStream.
        if (found is not AssetBundleAsset asset)
        {
            Logger.Error("Loadエラー. Catalogに未登録 " + path);
            return null;
        }
        // The instance exists here, since Find gives an asset only through it.
        var isBuiltIn = CatalogManager.Instance!.GetBuiltInFlag(catalogType);
        var databank = CatalogManager.Instance.GetAssetDatabank(catalogType)!;
        var packed = await asset.Load(isBuiltIn, loadingToken, unloadToken);
        (isBuiltIn ? _buildInAssetLoader : _storageAssetLoader).Add(asset);
        // The packed object is loaded and held in either case; it is also the result when the
        // loose template reads as null.
        return LooseTemplates.Has(path) ? await Pelso.Engine.Work.Run(() => LooseTemplates.Read(path, databank, isBuiltIn), loadingToken) ?? packed : packed;
    }

    /// <summary>The bytes of a file, whatever it holds.</summary>
    public async Task<Stream?> LoadStream(string path, CatalogType catalogType, CancellationToken token)
    {
        token.ThrowIfCancellationRequested();
        if (Find(path, catalogType, "LoadStreamエラー") is not { } asset) return null;
        var isBuiltIn = CatalogManager.Instance!.GetBuiltInFlag(catalogType);
        // Reading runs through Work.Run, and only a bundle asset can carry the protection flag.
        var file = await Pelso.Engine.Work.Run(() => AssetStreamLoader.LoadAsset(asset.Path, asset is AssetBundleAsset { IsProtect: true }, isBuiltIn), token);
        return file == null ? null : new MemoryStream(file, writable: false);
    }

    /// <summary>Lets go of everything that the token holds, as its end would.</summary>
    public void Unload(CancellationToken unloadToken)
    {
        foreach (var asset in Loaded.Where(asset => asset.IsHeldBy(unloadToken)).ToArray()) asset.UnloadObject(unloadToken);
    }

    /// <exception cref="ArgumentNullException">the object is loaded, but not for this token</exception>
    public void Unload(object loaded, CancellationToken unloadToken) =>
        Loaded.FirstOrDefault(asset => asset.Object is { } own && ReferenceEquals(AssetReference.As(loaded.GetType(), own), loaded))?.UnloadObject(unloadToken);

    public void UnloadAll()
    {
        UnloadAll(true);
        UnloadAll(false);
    }

    public void UnloadAll(bool isBuiltIn)
    {
        var assets = isBuiltIn ? _buildInAssetLoader : _storageAssetLoader;
        // Works on a copy, so the loop does not depend on the set staying unchanged while assets
        // are released.
        foreach (var asset in assets.ToArray()) asset.Unload();
        assets.Clear();
    }

    IEnumerable<AssetBundleAsset> Loaded => _buildInAssetLoader.Concat(_storageAssetLoader);

    static Asset? Find(string path, CatalogType catalogType, string failure)
    {
        // With None the manager's own catalog type decides, so there must be a manager with one
        // set. An explicit type passes this test and fails below if nothing is found.
        if (CatalogManager.Instance is not { CatalogType: not CatalogType.None } && catalogType == CatalogType.None)
        {
            Logger.Error($"{failure}. Catalog未設定 {path}");
            return null;
        }
        var asset = CatalogManager.Instance?.GetAsset(path, catalogType);
        if (asset == null) Logger.Error($"{failure}. Catalogに未登録 {path}");
        return asset;
    }
}
