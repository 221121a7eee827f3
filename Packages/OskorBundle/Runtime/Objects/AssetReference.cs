using Pelso.Engine;
using Pelso.Engine.Interface;
using Pelso.Engine.Templates;
using SkiaSharp;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Objects;

/// <summary>How one asset names another: by its whole path, or by the path below the resource folder without its ending.</summary>
public static class AssetReference
{
    const string Folder = "Application/Resource/";

    static readonly string[] _endings = ["", ".prefab", ".png", ".playable", ".asset"];

    /// <summary>The paths that a reference may mean; which of them it means, the place where it stands decides by its type.</summary>
    public static IEnumerable<string> Candidates(string reference) => [reference, .. _endings.Select(e => Folder + reference + e)];

    /// <summary>A loaded object in the form that is wanted: a picture is also a texture, and the template of an atlas the atlas.</summary>
    public static object? As(Type type, object? loaded) =>
        type.IsInstanceOfType(loaded) ? loaded
        : loaded is Sprite sprite && type == typeof(SKImage) ? sprite.Texture
        : loaded is Template template && type.IsSubclassOf(typeof(Component)) && type.IsInstanceOfType(template.Asset) ? template.Asset
        : null;
}
