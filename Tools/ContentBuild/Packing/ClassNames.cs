/*
 * Maps a file's extension to the class name stored in the catalog, and stops the build at an
 * unknown one.
 */
namespace Pelso.ContentBuild.Packing;

/// <summary>Which kind of object the game makes of a file, by the file's extension.</summary>
public static class ClassNames
{
    public const string Font = "Font", Picture = "Sprite";

    /// <summary>
    /// Upper and lower case count as equal, so .PNG is a picture too.
    /// </summary>
    static readonly Dictionary<string, string> _byExtension = new(StringComparer.OrdinalIgnoreCase)
    {
        [".png"] = Picture,
        [".prefab"] = "Template",
        [".playable"] = "Timeline",
        [".anim"] = "Clip",
        [".mat"] = "Material",
        [".asset"] = "TextAsset",
        [".bytes"] = "TextAsset",
        [".txt"] = "TextAsset",
        [".xml"] = "TextAsset",
    };

    /// <summary>
    /// Only the last extension counts: .usm.bytes is looked up as .bytes.
    /// </summary>
    public static string Of(string path) => _byExtension.TryGetValue(Path.GetExtension(path), out var name)
        ? name
        : throw new ContentException($"{path}: the game knows no kind of object for files that end in '{Path.GetExtension(path)}'");
}
