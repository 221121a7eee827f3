using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Archives;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Assets;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Catalogs;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Objects;
using Pelso.Engine;
using Pelso.Engine.Assets;
using Pelso.Engine.Templates;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;

/// <summary>While a folder is named, every load takes a template's bytes from the file that people edit instead of its bundle.</summary>
public static class LooseTemplates
{
    /// <summary>Has the files under the paths that they are loaded by.</summary>
    public static string? Folder { get; set; }

    internal static bool Has(string path) => Folder != null && path.EndsWith(".prefab", StringComparison.Ordinal) && File.Exists(Path.Combine(Folder, path));

    /// <summary>Reads the template and those that it uses as they are now; all else that it names comes from the pack.</summary>
    /// <returns>none when there is a mistake in one of them</returns>
    internal static object? Read(string path, AssetDatabank databank, bool isBuiltIn)
    {
        var read = new Dictionary<string, object?>();
        try
        {
            return Find(path);
        }
        catch (Exception e) when (e is TextFileException or IOException)
        {
            Log.Error(e.Message);
            return null;
        }

        object? Find(string wanted)
        {
            // Noted before the reading, so that a template which uses itself finds nothing.
            if (!read.TryAdd(wanted, null)) return read[wanted];
            return read[wanted] = Has(wanted)
                ? ClassTypeReference.Read(new BundleEntry(nameof(Template), wanted, File.ReadAllBytes(Path.Combine(Folder!, wanted))), wanted, Find)
                : (databank.GetAsset(wanted, false) as AssetBundleAsset)?.Borrow(isBuiltIn, Find);
        }
    }
}
