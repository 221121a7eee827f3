/*
 * Turns the references that packed files carry into a graph of paths and refuses circles while it
 * is built. The constructor resolves each reference against the pack, then walks the graph once.
 * Afterwards the indexer gives direct needs and With gives the full closure.
 */
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Objects;

namespace Pelso.ContentBuild.Packing;

/// <summary>Which files of the pack have to be loaded before which others.</summary>
public sealed class Dependencies
{
    readonly Dictionary<string, IReadOnlyList<string>> _needs = [];

    /// <exception cref="ContentException">files need each other in a circle</exception>
    public Dependencies(IReadOnlyList<PackedFile> files)
    {
        // Maps any casing of a path to the spelling the pack uses, which is the one _needs is
        // keyed by. References that match no packed file drop out below.
        var paths = files.ToDictionary(f => f.Path, f => f.Path, StringComparer.OrdinalIgnoreCase);
        foreach (var file in files)
            _needs[file.Path] =
            [
                .. file.References
                    .SelectMany(AssetReference.Candidates).Select(c => paths.GetValueOrDefault(c))
                    .OfType<string>().Distinct(),
            ];
        var whole = new HashSet<string>();
        foreach (var file in files) Check(file.Path, [], whole);
    }

    public IReadOnlyList<string> this[string path] => _needs[path];

    /// <summary>The paths and all that they need.</summary>
    public IReadOnlySet<string> With(IEnumerable<string> paths)
    {
        // Doubles as the visited set, so a file shared by several others is expanded once. The
        // result says nothing about load order.
        var found = new HashSet<string>();
        var open = new Stack<string>(paths);
        while (open.TryPop(out var path))
            if (found.Add(path))
                foreach (var needed in _needs[path]) open.Push(needed);
        return found;
    }

    /// <summary>
    /// Walks depth first: way is the chain being followed, whole the files already cleared. If a
    /// needs b and b needs a, the message ends in "a -&gt; b -&gt; a".
    /// </summary>
    void Check(string path, List<string> way, HashSet<string> whole)
    {
        if (whole.Contains(path)) return;
        if (way.Contains(path)) throw new ContentException($"files that need each other: {string.Join(" -> ", [.. way, path])}");
        way.Add(path);
        foreach (var needed in _needs[path]) Check(needed, way, whole);
        way.RemoveAt(way.Count - 1);
        whole.Add(path);
    }
}
