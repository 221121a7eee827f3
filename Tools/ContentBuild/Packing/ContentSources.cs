/*
 * Builds the list of files for the pack from two sources: the products of makers found by
 * reflection, and the files lying under the resource folder. Gather lists the makers' products in
 * parallel, merges them by path and lets hand-written files fill only the paths still free.
 * Listing computes keys but leaves the content to a delegate in each ContentFile, which asks the
 * cache and runs the product's own Make on a miss.
 */
using System.Reflection;

namespace Pelso.ContentBuild.Packing;

/// <summary>Gathers what belongs into the pack: the makers' products and the files written by hand.</summary>
public sealed class ContentSources(string root, MakerCache cache)
{
    public const string ResourceFolder = "Application/Resource";

    readonly MakerKeys _keys = new(root);
    int _made;

    public int Made => _made;

    public static IReadOnlyList<IMaker> FindMakers() =>
    [
        .. Assembly.GetExecutingAssembly().GetTypes()
            .Where(t => t is { IsClass: true, IsAbstract: false } && t.IsAssignableTo(typeof(IMaker)))
            .OrderBy(t => t.FullName, StringComparer.Ordinal)
            .Select(t => (IMaker)Activator.CreateInstance(t)!),
    ];

    public static IMaker FindMaker(string name)
    {
        // Keyed by the simple type name, so two makers of one name in different namespaces would
        // make ToDictionary throw.
        var makers = FindMakers().ToDictionary(static maker => maker.GetType().Name);
        return makers.GetValueOrDefault(name) ?? throw new ContentException($"no maker is named {name}; there are: {string.Join(' ', makers.Keys)}");
    }

    /// <returns>the files in the order of their paths</returns>
    public IReadOnlyList<ContentFile> Gather(IEnumerable<IMaker> makers)
    {
        // Ignores case, so paths that differ only in case collide and count as one file.
        var files = new SortedDictionary<string, ContentFile>(StringComparer.OrdinalIgnoreCase);
        // Side by side: asking the makers is most of a build in which nothing has changed.
        foreach (var (maker, made) in makers.Select(maker => (maker, Task.Factory.StartNew(() => MadeBy(maker).ToList(), TaskCreationOptions.LongRunning)))
            .ToList())
        {
            // Results are taken in the order of the makers, not of finishing, so the error names
            // the same maker on every run.
            foreach (var file in made.GetAwaiter().GetResult())
                if (!files.TryAdd(file.Path, file))
                    throw new ContentException($"{file.Path}: made twice, the second time by {maker.GetType().Name}");
        }
        // Has to wait until all tasks are done, because MadeBy reads the sources through _keys.
        _keys.Forget();
        foreach (var file in HandWritten())
            // A maker that offers the same path has read the hand-written file and gives its compiled form.
            files.TryAdd(file.Path, file);
        return [.. files.Values];
    }

    /// <summary>
    /// Runs lazily: neither the key function nor the products are asked for until the result is
    /// enumerated.
    /// </summary>
    public IEnumerable<ContentFile> MadeBy(IMaker maker)
    {
        var keyOf = _keys.Of(maker);
        foreach (var product in maker.Products(root))
        {
            var key = keyOf(product);
            yield return new ContentFile(product.Path, product.ClassName ?? ClassNames.Of(product.Path), key, () => Make(key, product))
            {
                Batch = product.Batch,
                BeginsFirst = product.BeginsFirst,
            };
        }
    }

    byte[] Make(string key, Product product) => cache.GetOrMake(key, () =>
    {
        // Counts only cache misses, atomically because files may be made on several threads.
        Interlocked.Increment(ref _made);
        return product.Make();
    });

    IEnumerable<ContentFile> HandWritten()
    {
        var folder = Path.Combine(root, ResourceFolder);
        if (!Directory.Exists(folder)) yield break;
        foreach (var file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories))
        {
            // Looks at the file's own name only; files inside a folder whose name starts with a
            // dot are still taken.
            if (Path.GetFileName(file)[0] == '.') continue;
            var path = Path.GetRelativePath(root, file).Replace('\\', '/');
            yield return new ContentFile(path, ClassNames.Of(path), Fingerprint.Of(File.ReadAllBytes(file)), () => File.ReadAllBytes(file));
        }
    }
}
