using System.Collections.Concurrent;
using System.Reflection;

namespace Pelso.ContentBuild.Packing;

/// <summary>Gathers what belongs into the pack: the makers' products and the files written by hand.</summary>
public sealed class ContentSources(string root, MakerCache cache)
{
    public const string ResourceFolder = "Application/Resource";

    readonly ConcurrentDictionary<string, string> _sourceFingerprints = [];
    int _made;

    public int Made => _made;

    public static IReadOnlyList<IMaker> FindMakers() =>
    [
        .. Assembly.GetExecutingAssembly().GetTypes()
            .Where(t => t is { IsClass: true, IsAbstract: false } && t.IsAssignableTo(typeof(IMaker)))
            .OrderBy(t => t.FullName, StringComparer.Ordinal)
            .Select(t => (IMaker)Activator.CreateInstance(t)!),
    ];

    /// <returns>the files in the order of their paths</returns>
    public IReadOnlyList<ContentFile> Gather(IEnumerable<IMaker> makers)
    {
        var files = new SortedDictionary<string, ContentFile>(StringComparer.OrdinalIgnoreCase);
        // Side by side: asking the makers is most of a build in which nothing has changed.
        foreach (var (maker, made) in makers.Select(maker => (maker, Task.Factory.StartNew(() => MadeBy(maker).ToList(), TaskCreationOptions.LongRunning))).ToList())
        {
            foreach (var file in made.GetAwaiter().GetResult())
                if (!files.TryAdd(file.Path, file))
                    throw new ContentException($"{file.Path}: made twice, the second time by {maker.GetType().Name}");
        }
        foreach (var file in HandWritten())
            // A maker that offers the same path has read the hand-written file and gives its compiled form.
            files.TryAdd(file.Path, file);
        return [.. files.Values];
    }

    public IEnumerable<ContentFile> MadeBy(IMaker maker)
    {
        var sources = Fingerprint.Of([LibraryVersion, .. maker.Sources.Select(SourceFingerprint)]);
        foreach (var product in maker.Products(root))
        {
            var key = Fingerprint.Of(product.Path, product.Inputs, sources);
            yield return new ContentFile(product.Path, product.ClassName ?? ClassNames.Of(product.Path), key, () => Make(key, product));
        }
    }

    // Pictures may change with the drawing library, though no line of ours did.
    static string LibraryVersion => typeof(SKCanvas).Assembly.GetName().Version!.ToString();

    string SourceFingerprint(string source)
    {
        if (_sourceFingerprints.TryGetValue(source, out var fingerprint)) return fingerprint;
        var path = new[] { root, Path.Combine(root, "Tools", "ContentBuild") }.Select(b => Path.Combine(b, source)).FirstOrDefault(Path.Exists)
            ?? throw new ContentException($"{source}: no such source");
        return _sourceFingerprints[source] = File.Exists(path) ? Fingerprint.Of(File.ReadAllBytes(path)) : Fingerprint.OfFolder(path);
    }

    byte[] Make(string key, Product product) => cache.GetOrMake(key, () =>
    {
        Interlocked.Increment(ref _made);
        return product.Make();
    });

    IEnumerable<ContentFile> HandWritten()
    {
        var folder = Path.Combine(root, ResourceFolder);
        if (!Directory.Exists(folder)) yield break;
        foreach (var file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories))
        {
            if (Path.GetFileName(file)[0] == '.') continue;
            var path = Path.GetRelativePath(root, file).Replace('\\', '/');
            yield return new ContentFile(path, ClassNames.Of(path), Fingerprint.Of(File.ReadAllBytes(file)), () => File.ReadAllBytes(file));
        }
    }
}
