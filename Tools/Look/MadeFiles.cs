using Pelso.ContentBuild;
using Pelso.ContentBuild.Atlases;
using Pelso.ContentBuild.Packing;

namespace Pelso.LookTool;

/// <summary>
/// Files that the content build makes, each made when it is first wanted, so that nothing else is built for it; and this
/// program's own pages.
/// </summary>
sealed class MadeFiles(string root)
{
    readonly ContentSources _sources = new(root, new MakerCache(MakerCache.UserFolder));
    readonly Dictionary<string, ContentFile> _files = [];

    // Nearly every template needs letters and small signs; they come first, for the other makers read the whole world.
    readonly Queue<IMaker> _unasked =
        new([new FontMaker(), new AtlasMaker(), .. ContentSources.FindMakers().Where(static maker => maker is not (FontMaker or AtlasMaker))]);

    public string Pages => Path.Combine(root, "Tools", "Look", "Pages");

    /// <param name="path">below the resource folder</param>
    public byte[]? Find(string path)
    {
        if (Path.Combine(Pages, path) is var page && File.Exists(page)) return File.ReadAllBytes(page);
        path = $"{ContentSources.ResourceFolder}/{path}";
        ContentFile? file;
        while (!_files.TryGetValue(path, out file))
        {
            if (!_unasked.TryDequeue(out var maker)) return null;
            foreach (var made in _sources.MadeBy(maker)) _files.TryAdd(made.Path, made);
        }
        return file.Read();
    }
}
