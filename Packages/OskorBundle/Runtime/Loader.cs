/*
 * Passes each call on to the current AssetLoadManager; loading without one throws, unloading
 * without one does nothing.
 */
namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;

/// <summary>What the rest of the program calls to load by path.</summary>
public static class Loader
{
    public static Task<T?> Load<T>(string path, CancellationToken loadingCancellationToken, CancellationToken unloadCancellationToken)
        where T : class => Load<T>(path, CatalogType.None, loadingCancellationToken, unloadCancellationToken);

    public static Task<T?> Load<T>(string path, CatalogType catalogType, CancellationToken loadingCancellationToken, CancellationToken unloadCancellationToken)
        where T : class => Manager.Load<T>(path, catalogType, loadingCancellationToken, unloadCancellationToken);

    /// <summary>
    /// The one token goes in as both loading and unloading token; the other overload keeps the two
    /// apart.
    /// </summary>
    public static Task<bool> Preload(string path, CancellationToken token) => Manager.Preload(path, CatalogType.None, token, token);

    public static Task<bool> Preload(string path, CatalogType catalogType, CancellationToken loadingToken, CancellationToken unloadToken) =>
        Manager.Preload(path, catalogType, loadingToken, unloadToken);

    public static void UnloadAll() => AssetLoadManager.Instance?.UnloadAll();

    /// <summary>
    /// Looked up at each call, not stored. The loading methods are not async, so the exception
    /// comes from the call itself and not from the task.
    /// </summary>
    static AssetLoadManager Manager => AssetLoadManager.Instance ?? throw new InvalidOperationException("the bundle package has not been set up");
}
