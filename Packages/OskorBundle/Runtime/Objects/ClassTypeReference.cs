using System.Collections.Concurrent;
using System.Reflection;
using System.Security.Cryptography;
using System.Text;
using MemoryPack;
using Pelso.Engine.Animation;
using Pelso.Engine.Drawing;
using Pelso.Engine.Interface;
using Pelso.Engine.Rigs;
using Pelso.Engine.Templates;
using SkiaSharp;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Archives;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Objects;

/// <summary>Makes an object of a stored one, whose bytes go afterwards.</summary>
/// <param name="needed">gives the loaded object that a reference inside the stored one means, or none</param>
public delegate object ObjectReader(BundleEntry entry, string path, Func<string, object?> needed);

/// <summary>The kinds of object that bundles may hold, by the class names that the catalog lists.</summary>
public static class ClassTypeReference
{
    /// <summary>A picture that stays packed until it is drawn: for those that are always loaded and seldom seen.</summary>
    public const string Texture = "Texture";

    /// <summary>Stands for any kind: the bundle itself tells what its objects are.</summary>
    public const string Object = "Object";

    static readonly ConcurrentDictionary<string, ObjectReader> _readers = new()
    {
        [nameof(TextAsset)] = (entry, _, _) => new TextAsset(entry.Name, entry.Data.ToArray()),
        [nameof(Sprite)] = (entry, _, _) => new Sprite(entry.Name, ReadPicture(entry.Data)),
        [Texture] = (entry, _, _) => new Sprite(entry.Name, ReadPacked(entry.Data)),
        [nameof(Template)] = (entry, path, needed) => TemplateReader.Read(path, Encoding.UTF8.GetString(entry.Data.Span), new NeededAssets(needed)),
        [nameof(Timeline)] = (entry, path, _) => Timeline.Read(path, Encoding.UTF8.GetString(entry.Data.Span)),
        [nameof(Clip)] = (entry, path, _) => ClipReader.Read(path, Encoding.UTF8.GetString(entry.Data.Span)),
        [nameof(Rig)] = (entry, _, _) => RigFile.Read(entry.Data.Span),
        ["Font"] = (entry, _, _) => ReadFont(entry.Data),
    };

    static readonly ConcurrentBag<Assembly> _records = [];

    /// <summary>By the hash of their files. Those that come with the program are among the downloaded content again.</summary>
    static readonly ConcurrentDictionary<string, SKTypeface> _fonts = new();

    public static void Add(string className, ObjectReader reader) => _readers[className] = reader;

    /// <summary>Offers the records of an assembly, which are stored in their packed form.</summary>
    public static void AddRecords(Assembly assembly) => _records.Add(assembly);

    public static object Read(BundleEntry entry, string path, Func<string, object?> needed) =>
        _readers.GetOrAdd(entry.ClassName, FindRecord)(entry, path, needed);

    public static bool Has(string className) => _readers.ContainsKey(className) || FindType(className) != null;

    static Type? FindType(string className) => _records.Select(a => a.GetType(className)).FirstOrDefault(t => t != null);

    static ObjectReader FindRecord(string className)
    {
        var type = FindType(className) ?? throw new InvalidDataException($"no kind of object is called '{className}'");
        return (entry, _, _) => MemoryPackSerializer.Deserialize(type, entry.Data.Span) ?? throw new InvalidDataException("an empty record");
    }

    static SKTypeface ReadFont(ReadOnlyMemory<byte> data) => _fonts.GetOrAdd(Convert.ToHexString(SHA256.HashData(data.Span)),
        _ => SKTypeface.FromData(SKData.CreateCopy(data.Span)) ?? throw new InvalidDataException("no font"));

    // Decoded here, beside the main thread, since a picture that is still packed would hold up the first frame that shows it.
    static SKImage ReadPicture(ReadOnlyMemory<byte> data) => Pixels.Unpack(ReadPacked(data));

    static SKImage ReadPacked(ReadOnlyMemory<byte> data) => SKImage.FromEncodedData(data.Span) ?? throw new InvalidDataException("no picture");

    sealed class NeededAssets(Func<string, object?> needed) : ITemplateSource
    {
        public Template? FindTemplate(string name) => FindAsset(typeof(Template), name) as Template;

        public object? FindAsset(Type type, string name) =>
            AssetReference.Candidates(name).Select(path => AssetReference.As(type, needed(path))).FirstOrDefault(found => found != null);
    }
}
