using Pelso.Engine.Animation;
using Pelso.Engine.Interface;
using Pelso.Engine.Rigs;

namespace Pelso.Engine.Templates;

/// <summary>
/// Takes templates and pictures straight from the folder where people edit them, by their path without the ending.
/// What is made by a program and lies in no folder comes from <paramref name="made"/>.
/// </summary>
/// <param name="made">the bytes of a file by its path below the folder, or none</param>
public sealed class FolderSource(string folder, Func<string, byte[]?>? made = null) : ITemplateSource
{
    readonly Dictionary<string, Template?> _templates = [];
    readonly Dictionary<string, SKImage?> _pictures = [];
    readonly Dictionary<string, Sprite> _sprites = [];

    /// <summary>Every template there is, by name.</summary>
    public IEnumerable<string> Names => Directory.EnumerateFiles(folder, "*.prefab", SearchOption.AllDirectories)
        .Select(file => Path.GetRelativePath(folder, file)[..^".prefab".Length].Replace('\\', '/'))
        .Order(StringComparer.Ordinal);

    /// <summary>Reads templates anew when they are next asked for; pictures stay.</summary>
    public void Forget() => _templates.Clear();

    public Template? FindTemplate(string name)
    {
        if (_templates.TryGetValue(name, out var template)) return template;
        var path = $"{name}.prefab";
        return _templates[name] = Read(path) is { } bytes ? TemplateReader.Read(path, System.Text.Encoding.UTF8.GetString(bytes), this) : null;
    }

    public object? FindAsset(Type type, string name)
    {
        if (type == typeof(Sprite)) return FindSprite(name);
        if (type == typeof(SKImage)) return FindPicture(name);
        if (type == typeof(Template)) return FindTemplate(name);
        if (type == typeof(Rig)) return Read(name) is { } rig ? RigFile.Read(rig) : null;
        if (type == typeof(Timeline))
            return Read($"{name}.playable") is { } text ? Timeline.Read($"{name}.playable", System.Text.Encoding.UTF8.GetString(text)) : null;
        return type.IsSubclassOf(typeof(Component)) && FindTemplate(name)?.Asset is { } asset && type.IsInstanceOfType(asset) ? asset : null;
    }

    Sprite? FindSprite(string name)
    {
        if (_sprites.TryGetValue(name, out var sprite)) return sprite;
        return FindPicture(name) is { } picture ? _sprites[name] = new(Path.GetFileName(name), picture) : null;
    }

    SKImage? FindPicture(string name)
    {
        if (_pictures.TryGetValue(name, out var picture)) return picture;
        return _pictures[name] = Read($"{name}.png") is { } bytes ? SKImage.FromEncodedData(bytes) : null;
    }

    byte[]? Read(string path)
    {
        var file = Path.Combine(folder, path);
        return File.Exists(file) ? File.ReadAllBytes(file) : made?.Invoke(path);
    }
}
