namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;

/// <summary>
/// Current shares zero with None, so a default value means the catalog in use.
/// </summary>
public enum CatalogType
{
    None = 0,
    Current = 0,
    BuiltIn = 1,
    Storage = 2,
}
