using Pelso.ContentBuild;
using Pelso.ContentBuild.Packing;

namespace Pelso.LookTool;

/// <summary>
/// Files that the content build makes, each made when it is first wanted, so that nothing else is built for it; and this
/// program's own pages.
/// </summary>
sealed class MadeFiles(string root)
{
    readonly ContentSources _sources = new(root, new MakerCache(MakerCache.UserFolder));
    readonly Dictionary<IMaker, Dictionary<string, ContentFile>> _files = [];
    Dictionary<string, IMaker>? _makers;

    public string Pages => Path.Combine(root, "Tools", "Look", "Pages");

    /// <param name="path">below the resource folder</param>
    public byte[]? Find(string path)
    {
        if (Path.Combine(Pages, path) is var page && File.Exists(page)) return File.ReadAllBytes(page);
        _makers ??= ContentSources.FindMakers().SelectMany(maker => maker.Products(root).Select(product => (product.Path, maker)))
            .DistinctBy(static made => made.Path).ToDictionary(static made => made.Path, static made => made.maker);
        path = $"{ContentSources.ResourceFolder}/{path}";
        if (!_makers.TryGetValue(path, out var maker)) return null;
        if (!_files.TryGetValue(maker, out var files))
        {
            files = _sources.Gather([maker]).DistinctBy(static file => file.Path).ToDictionary(static file => file.Path);
            _files[maker] = files;
        }
        return files[path].Read();
    }
}
