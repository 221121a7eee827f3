/*
 * Resolves a path to a built-in file or one in the private folder and reads it whole. LoadAsset
 * and Pass look under "Assets/", log a missing file and restore the signature of protected files
 * in memory, leaving the disk untouched. LoadFileNoError takes the path as given and returns null
 * silently.
 */
using Pelso.Engine.Assets;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Archives;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;

/// <summary>Reads whole files, built in or downloaded, and takes the protection off those that carry it.</summary>
public static class AssetStreamLoader
{
    public static byte[]? LoadAsset(string assetPath, bool isProtect, bool isBuiltIn)
    {
        if (FindAsset(assetPath, isBuiltIn) is not { } path) return null;
        var file = File.ReadAllBytes(path);
        if (isProtect) Unprotect(file);
        return file;
    }

    public static byte[]? LoadFileNoError(string path, bool isBuiltIn) => Find(path, isBuiltIn) is { } file ? File.ReadAllBytes(file) : null;

    /// <summary>The same as <see cref="LoadAsset"/>, for whoever lets go of the bytes at once.</summary>
    internal static PassingFile? Pass(string assetPath, bool isProtect, bool isBuiltIn)
    {
        // The caller owns the returned file and has to dispose of it after use.
        if (FindAsset(assetPath, isBuiltIn) is not { } path) return null;
        var file = new PassingFile(path);
        if (isProtect) Unprotect(file.GetSpan());
        return file;
    }

    static void Unprotect(Span<byte> file)
    {
        // Writes the seven signature bytes over the start and leaves the rest alone; a shorter
        // file stays as it is.
        if (file.Length >= BundleArchive.Signature.Length) BundleArchive.Signature.CopyTo(file);
    }

    static string? FindAsset(string assetPath, bool isBuiltIn)
    {
        var file = Find("Assets/" + assetPath, isBuiltIn);
        if (file == null) Logger.Error("未ダウンロードです " + assetPath);
        return file;
    }

    static string? Find(string path, bool isBuiltIn)
    {
        // Existence is checked here, so callers get either null or a path that was there a moment
        // ago.
        var file = isBuiltIn ? BuiltInLoader.FilePathFullName(path) : $"{PathGetter.Private}/{path}";
        return File.Exists(file) ? file : null;
    }
}
