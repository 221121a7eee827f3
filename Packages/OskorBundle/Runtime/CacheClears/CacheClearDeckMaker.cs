using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Assets;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Catalogs;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Labels;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Storage;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.CacheClears;

/// <summary>Gathers downloaded files that are to be deleted.</summary>
public sealed class CacheClearDeckMaker
{
    readonly bool _isCacheFile;

    CacheClearDeckMaker(bool isCacheFile) => _isCacheFile = isCacheFile;

    public List<IFile> Files { get; } = [];
    public List<IDirectory> Directories { get; } = [];

    /// <param name="isLabelFile">begin with the files that the catalog marks as clearable</param>
    /// <param name="isCacheFile">take everything in the cache folder as well</param>
    public static CacheClearDeckMaker CreateDeckMaker(bool isLabelFile, bool isCacheFile)
    {
        var maker = new CacheClearDeckMaker(isCacheFile);
        if (isLabelFile) maker.Files.AddRange(GetLabelAssets());
        return maker;
    }

    public CacheClearDeck Create()
    {
        var files = new List<Asset>();
        var seen = new HashSet<IFile>();
        foreach (var file in Files) AddFile(file);
        foreach (var directory in Directories) AddDirectory(directory);
        return new CacheClearDeck(files, GetCacheFiles());

        void AddFile(IFile file)
        {
            if (!seen.Add(file)) return;
            foreach (var needed in file.GetDependencies()) AddFile(needed);
            if (file is Asset { Exists: true } asset) files.Add(asset);
        }

        void AddDirectory(IDirectory directory)
        {
            foreach (var child in directory.GetDirectories()) AddDirectory(child);
            foreach (var file in directory.GetFiles()) AddFile(file);
        }
    }

    static IEnumerable<Asset> GetLabelAssets() =>
        CatalogManager.Instance?.GetAssetDatabank(CatalogType.Storage)?.Assets.Where(a => a.IsLabelWithParent(Label.GetName(Label.Name.CacheClear))) ?? [];

    List<string> GetCacheFiles() => _isCacheFile && System.IO.Directory.Exists(PathGetter.Cache)
        ? [.. System.IO.Directory.GetFiles(PathGetter.Cache, "*", SearchOption.AllDirectories)]
        : [];
}

/// <summary>Downloaded files on their way out. The catalog still lists them, so they come again when they are needed.</summary>
public sealed class CacheClearDeck(List<Asset> assets, List<string> cacheFiles)
{
    /// <summary>Once only: what has come again since then stays.</summary>
    public void DeleteFiles()
    {
        assets.ForEach(static asset => asset.Destroy());
        assets.Clear();
        cacheFiles.ForEach(File.Delete);
        cacheFiles.Clear();
    }
}
