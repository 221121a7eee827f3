using System.IO.Compression;
using System.Xml;
using System.Xml.Linq;
using Pelso.Engine.Interface;
using Pelso.Engine.Sound;
using Pelso.Engine.Templates;

namespace Pelso.Engine.Movies;

/// <summary>
/// A movie: not frames, but a scene that is drawn live. An archive of the scene's template, whose timeline is the cut,
/// of pictures that it names, and of its sound. A template may also use others, which the game has to bring.
/// </summary>
public sealed class MovieFile : ITemplateSource, IDisposable
{
    public const string SceneName = "movie.xml", SoundTable = "sound.acb", SoundWaves = "sound.awb";

    readonly Dictionary<string, Sprite> _pictures = [];
    readonly IReadOnlyDictionary<string, Template> _others;

    public Template Scene { get; }

    /// <summary>Its one cue runs beside the pictures; a movie may be silent.</summary>
    public SoundSheet? Sound { get; }

    /// <summary>Reads and decodes everything, which takes a while and needs no main thread.</summary>
    /// <exception cref="InvalidDataException">not a movie</exception>
    public MovieFile(string name, ReadOnlyMemory<byte> data, IReadOnlyDictionary<string, Template> others)
    {
        _others = others;
        using var archive = new ZipArchive(new MemoryStream(data.ToArray(), false));
        foreach (var entry in archive.Entries)
        {
            if (Path.GetExtension(entry.Name) is not (".png" or ".webp" or ".jpg")) continue;
            using var coded = SKImage.FromEncodedData(Read(entry)) ?? throw new InvalidDataException($"{name}: {entry.Name} is no picture");
            var picture = Path.GetFileNameWithoutExtension(entry.Name);
            _pictures.Add(picture, new Sprite(picture, coded.ToRasterImage(true)));
        }
        if (archive.GetEntry(SoundTable) is { } table && archive.GetEntry(SoundWaves) is { } waves)
            Sound = new SoundSheet(name, SoundBank.Read(new MemoryStream(Read(table))), Read(waves));
        var scene = archive.GetEntry(SceneName) ?? throw new InvalidDataException($"{name} has no scene");
        Scene = TemplateReader.Read(name, System.Text.Encoding.UTF8.GetString(Read(scene)), this);
    }

    /// <summary>The names of the templates that the scene uses; none for what is no movie.</summary>
    public static string[] FindUsed(ReadOnlyMemory<byte> data)
    {
        try
        {
            using var archive = new ZipArchive(new MemoryStream(data.ToArray(), false));
            using var scene = archive.GetEntry(SceneName)?.Open();
            return scene == null ? [] : [.. XDocument.Load(scene).Descendants("use").Attributes("template").Select(used => used.Value).Distinct()];
        }
        catch (Exception fault) when (fault is InvalidDataException or XmlException)
        {
            // Playing it will tell what is wrong.
            return [];
        }
    }

    public Template? FindTemplate(string name) => _others.GetValueOrDefault(name);

    public object? FindAsset(Type type, string name) => !_pictures.TryGetValue(name, out var picture) ? null
        : type == typeof(Sprite) ? picture
        : type == typeof(SKImage) ? picture.Texture
        : null;

    public void Dispose()
    {
        foreach (var picture in _pictures.Values) picture.Texture.Dispose();
        Sound?.Dispose();
    }

    static byte[] Read(ZipArchiveEntry entry)
    {
        using var stream = entry.Open();
        var bytes = new byte[entry.Length];
        stream.ReadExactly(bytes);
        return bytes;
    }
}
