using System.Collections.Concurrent;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Packing;

/// <summary>
/// Gives each product a key that changes only with what the product is made of. Of the painters' and the engine's code that is
/// what its maker reaches by name, and of the look the colours and signs that this code or the product's inputs name.
/// </summary>
sealed class MakerKeys(string root)
{
    const string Workshop = "Tools/ContentBuild/";

    readonly ConcurrentDictionary<string, Lazy<SourceFile[]>> _sources = [];
    readonly Lazy<ILookup<string, string>> _look = new(() => LookFiles.ForPainters(root).SelectMany(file => LookFiles.Entries(root, file))
        .ToLookup(static entry => (string?)entry.Attribute("name") ?? "", static entry => entry.ToString()));

    // Pictures may change with the drawing library, though no line of ours did.
    static string LibraryVersion => typeof(SKCanvas).Assembly.GetName().Version!.ToString();

    public Func<Product, string> Of(IMaker maker)
    {
        var files = Reached(maker.GetType().Name, [.. maker.Sources.SelectMany(Read).DistinctBy(static file => file.Path)]);
        var paints = maker.Sources.Contains(BrushSources.Folder);
        var code = Fingerprint.Of([LibraryVersion, .. files.Select(static file => file.Key).Order(StringComparer.Ordinal),
            paints ? Named(files.SelectMany(static file => file.Quoted)) : ""]);
        var named = new Dictionary<string, string>();
        return product => Fingerprint.Of(product.Path, product.Inputs, code, !paints ? ""
            : named.GetValueOrDefault(product.Inputs) ?? (named[product.Inputs] = Named(SourceFile.WordsOf(product.Inputs))));
    }

    /// <summary>Lets go of the words of all sources, through which the collector would look again and again while the makers work.</summary>
    public void Forget() => _sources.Clear();

    static List<SourceFile> Reached(string maker, List<SourceFile> files)
    {
        var declaring = files.SelectMany(static file => file.Declared, static (file, name) => (file, name)).ToLookup(static d => d.name, static d => d.file);
        if (!declaring.Contains(maker)) return files;
        // Records and rules are also found by reflection, so all of them count.
        var reached = files.Where(static file => !file.IsCode || !(file.Path.StartsWith(Workshop) || file.Path.StartsWith("Engine/"))).ToHashSet();
        var waiting = new Queue<SourceFile>(declaring[maker]);
        while (waiting.TryDequeue(out var file))
            if (reached.Add(file))
                foreach (var next in file.Words.SelectMany(word => declaring[word])) waiting.Enqueue(next);
        return files.FindAll(reached.Contains);
    }

    string Named(IEnumerable<string> words) =>
        string.Concat(words.Where(_look.Value.Contains).Distinct().Order(StringComparer.Ordinal).SelectMany(name => _look.Value[name]));

    SourceFile[] Read(string source) => _sources.GetOrAdd(source, _ => new(() =>
    {
        var path = new[] { source, Workshop + source }.Select(name => Path.Combine(root, name)).FirstOrDefault(Path.Exists)
            ?? throw new ContentException($"{source}: no such source");
        return
        [
            .. (File.Exists(path) ? [path] : Directory.GetFiles(path, "*", SearchOption.AllDirectories))
                .Where(static file => Path.GetExtension(file) != ".md").Order(StringComparer.Ordinal)
                .Select(file => new SourceFile(Path.GetRelativePath(root, file).Replace('\\', '/'), File.ReadAllText(file))),
        ];
    })).Value;
}
