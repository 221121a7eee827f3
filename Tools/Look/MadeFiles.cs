using Pelso.ContentBuild;
using Pelso.ContentBuild.Packing;

namespace Pelso.LookTool;

/// <summary>Files that the content build makes, each made when it is first wanted; nothing else is built for it.</summary>
sealed class MadeFiles(string root)
{
    readonly ContentSources _sources = new(root, new MakerCache(MakerCache.UserFolder));
    readonly Dictionary<IMaker, Dictionary<string, ContentFile>> _files = [];
    Dictionary<string, IMaker>? _makers;

    /// <param name="path">below the resource folder</param>
    public byte[]? Find(string path)
    {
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
