namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Objects;

/// <summary>How one asset names another: by its whole path, or by the path below the resource folder without its ending.</summary>
public static class AssetReference
{
    const string Folder = "Application/Resource/";

    static readonly string[] _endings = ["", ".prefab", ".png", ".asset"];

    /// <summary>The paths that a reference may mean, the likeliest first.</summary>
    public static IEnumerable<string> Candidates(string reference) => [reference, .. _endings.Select(e => Folder + reference + e)];
}
