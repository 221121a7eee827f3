/*
 * A static front for the one CatalogManager, so that callers need not hold or check the instance.
 */
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Catalogs;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;

/// <summary>What the resource manager asks of the catalogs.</summary>
public static class CatalogController
{
    /// <summary>
    /// Looked up anew on each use. Without a manager the exception comes straight from the call,
    /// even for the methods that return a task, and not through that task.
    /// </summary>
    static CatalogManager Manager => CatalogManager.Instance ?? throw new InvalidOperationException("the bundle package has not been set up");

    public static CatalogType CatalogType => Manager.CatalogType;

    public static void SetCatalogTypeBuiltIn() => Manager.SetCatalogTypeBuiltIn();
    public static void SetCatalogTypeStorage() => Manager.SetCatalogTypeStorage();
    public static Task<CatalogReport.Result> SetupCatalogBuiltIn(CancellationToken token) => Manager.SetupCatalogBuiltIn(token);
    public static Task<CatalogReport.Result> SetupCatalogStorage(CancellationToken token) => Manager.SetupCatalogStorage(token);
}
