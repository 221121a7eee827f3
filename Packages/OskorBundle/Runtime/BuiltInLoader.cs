/*
 * Turns a content path into its lower-case place in the built-in folder, marking some kinds of
 * file with a further ending.
 */
namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;

/// <summary>Where the files lie that come with the program.</summary>
public static class BuiltInLoader
{
    static readonly string[] _ownKinds = [".scene", ".bundle", ".prefab", ".mat"];

    /// <summary>
    /// "UI/Main.prefab" becomes "ui/main.prefab.builtin", while "UI/Main.png" only becomes
    /// "ui/main.png".
    /// </summary>
    public static string GetBuiltInPath(string filePath) =>
        (_ownKinds.Contains(Path.GetExtension(filePath)) ? filePath + ".builtin" : filePath).ToLowerInvariant();

    public static string FilePathFullName(string filePath) => $"{PathGetter.PathBuiltIn}/{GetBuiltInPath(filePath)}";
}
