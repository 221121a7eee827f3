using Pelso.Engine;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Assets;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Catalogs.Serializes;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Labels;
using Directory = Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Assets.Directory;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Catalogs;

/// <summary>Every file of one catalog by its path, and which of them lie whole on this device.</summary>
public sealed class AssetDatabank
{
    const int SliceSize = 1500;

    Dictionary<string, Asset> _assets = [];

    public Directory RootDirectory { get; private set; } = null!;
    public ulong BuildDate { get; private set; }
    public IEnumerable<Asset> Assets => _assets.Values;

    public Asset? GetAsset(string path, bool isWarning)
    {
        var key = path.ToLowerInvariant();
        if (_assets.TryGetValue(key, out var asset)) return asset;
        if (isWarning) Logger.Warning("Catalogに存在しないAssetに要求がありました: " + key);
        return null;
    }

    /// <summary>With everything that it needs: an update may have replaced only that.</summary>
    public bool IsDownloaded(string path) => GetAsset(path, true) is { Exists: true } asset
        && (asset is not AssetBundleAsset bundle || bundle.DependenciesInChildren().All(static needed => needed.Exists));

    public Directory? GetDirectory(string path) => Directory.GetDirectory(RootDirectory, path);

    /// <summary>Reads a first catalog. A failure leaves the databank as it was.</summary>
    public Task CreateAssets(Catalog catalog, CancellationToken token)
    {
        Logger.Log("Catalogをインポート 作成日:" + catalog.BuildDateString);
        return Import(catalog, token);
    }

    /// <summary>
    /// Takes over a newer catalog. What it lists unchanged keeps its object and its file; other files go,
    /// but only once the whole catalog has been read.
    /// </summary>
    public async Task MergeAssets(Catalog catalog, bool isBuiltIn, CancellationToken token)
    {
        Logger.Log($"Catalogをマージ [now:{Catalog.BuildDateToString(BuildDate)}] [next:{catalog.BuildDateString}]");
        AssetLoadManager.Instance?.UnloadAll(isBuiltIn);
        await Import(catalog, token);
    }

    async Task Import(Catalog catalog, CancellationToken token)
    {
        token.ThrowIfCancellationRequested();
        var labels = new Database(catalog.LabelNames);
        var tree = DirectoryTree.CreateDirectoryTree(catalog.DirectoryGroup, labels);
        var entries = Read(catalog.FileGroup, tree, labels);
        var unseen = entries.Where(e => e.Known == null && !e.Asset.IsBuiltIn).Select(e => e.Asset).Chunk(SliceSize);
        await Task.WhenAll(unseen.Select(slice => Work.Run(() => Array.ForEach(slice, a => a.Verify()), token)));
        token.ThrowIfCancellationRequested();

        var before = _assets;
        var changed = new List<Asset>();
        _assets = new(entries.Count);
        foreach (var entry in entries)
        {
            var asset = entry.Known ?? entry.Asset;
            if (entry.Known != null && !asset.IsFileInfo(entry.Meta.Size, entry.Meta.Checksum))
            {
                asset.SetFileInfo(entry.Meta.Size, entry.Meta.Checksum);
                changed.Add(asset);
            }
            asset.Directory = entry.Directory;
            if (asset is AssetBundleAsset bundle) bundle.Dependencies = [];
            entry.Directory.Assets.Add(asset);
            _assets[entry.Path] = asset;
        }
        foreach (var entry in entries)
            if (entry.Meta is DependencyFileMeta needing)
                ((AssetBundleAsset)_assets[entry.Path]).Dependencies =
                    [.. needing.DependencyIndexes.Select(i => (AssetBundleAsset)_assets[entries[(int)i].Path])];
        (RootDirectory, BuildDate) = (tree.Root, catalog.BuildDate);
        foreach (var asset in changed.Concat(before.Values.Where(a => !_assets.ContainsKey(a.Path)))) DeleteStale(asset);
    }

    // A file that cannot be deleted now is only waste: nothing takes it for the new one.
    static void DeleteStale(Asset asset)
    {
        try
        {
            asset.Destroy();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Logger.Warning($"{asset.CurrentPath}: {e.Message}");
        }
    }

    /// <summary>Makes an entry of every file in the catalog's own order, so that dependencies can name them by number.</summary>
    List<Entry> Read(FileGroup group, DirectoryTree tree, Database labels)
    {
        var entries = new List<Entry>();
        var classTypes = new ClassTypeGetter(group.ClassTypeNames);
        Add(group.Binarys, false, false);
        Add(group.Assets, true, false);
        Add(group.ProtectAssets, true, true);
        Add(group.DependencyAssets, true, false);
        Add(group.ProtectDependencyAssets, true, true);
        foreach (var entry in entries)
            if (entry.Meta is DependencyFileMeta needing)
                foreach (var index in needing.DependencyIndexes)
                    if (index >= entries.Count || entries[(int)index].Asset is not AssetBundleAsset)
                        throw new InvalidDataException($"依存関係を復元できません {entry.Path}");
        return entries;

        void Add(IEnumerable<FileMeta> files, bool isAssetBundle, bool isProtect)
        {
            foreach (var file in files)
            {
                var directory = tree.GetDirectory(file.DirectoryIndex);
                var extension = group.Extensions[file.ExtensionIndex];
                var name = extension.Length == 0 ? file.Name : $"{file.Name}.{extension}";
                var label = new Label(file.LabelValue, labels);
                Asset asset = isAssetBundle
                    ? new AssetBundleAsset(name, file.Checksum, file.Size, label, isProtect, classTypes.GetType(file.ClassTypeId))
                    : new BinaryAsset(name, file.Checksum, file.Size, label);
                asset.Directory = directory;
                var path = asset.Path;
                // The path becomes a place on the disk, and a server has written it.
                if (path.Split('/', '\\').Contains("..")) throw new InvalidDataException($"{path} leads out of the content");
                var known = _assets.GetValueOrDefault(path);
                entries.Add(new Entry(path, directory, file, asset, known?.IsReadLike(asset) == true ? known : null));
            }
        }
    }

    sealed record Entry(string Path, Directory Directory, FileMeta Meta, Asset Asset, Asset? Known);
}
