/*
 * Passes each lookup through the current catalog manager to the databank of the given type.
 * Without a manager or such a databank the answer is null too, so null alone does not prove that a
 * path is unlisted.
 */
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Assets;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Catalogs;
using Directory = Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Assets.Directory;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;

/// <summary>Looks up what a catalog lists, without loading anything.</summary>
public static class Accessor
{
    public static Asset? GetFile(string path, CatalogType catalogType) =>
        CatalogManager.Instance?.GetAssetDatabank(catalogType)?.GetAsset(path, false);

    public static Directory? GetDirectory(string path, CatalogType catalogType) =>
        CatalogManager.Instance?.GetAssetDatabank(catalogType)?.GetDirectory(path);
}
