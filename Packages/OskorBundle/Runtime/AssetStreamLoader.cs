using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Archives;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;

/// <summary>Reads whole files, built in or downloaded, and takes the protection off those that carry it.</summary>
public static class AssetStreamLoader
{
    public static byte[]? LoadAsset(string assetPath, bool isProtect, bool isBuiltIn)
    {
        var file = LoadFileNoError("Assets/" + assetPath, isBuiltIn);
        if (file == null) Logger.Error("未ダウンロードです " + assetPath);
        else if (isProtect && file.Length >= BundleArchive.Signature.Length) BundleArchive.Signature.CopyTo(file);
        return file;
    }

    public static byte[]? LoadFileNoError(string path, bool isBuiltIn)
    {
        var file = isBuiltIn ? BuiltInLoader.FilePathFullName(path) : $"{PathGetter.Private}/{path}";
        return File.Exists(file) ? File.ReadAllBytes(file) : null;
    }
}
