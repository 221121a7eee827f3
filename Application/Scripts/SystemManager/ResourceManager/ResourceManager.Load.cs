using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;

namespace Pelso.SystemManager;

public sealed partial class ResourceManager
{
    public static ResourceHandler<T> GetResourceHandler<T>(string resourcePath) where T : class => new(resourcePath);

    /// <summary>
    /// From the content in use, which the device may not have whole: a costume or a card can come by any reward.
    /// None when there is no such asset, or it is something else.
    /// </summary>
    public static async Task<T?> Load<T>(string resourcePath, CancellationToken loadingCancellationToken, CancellationToken unloadCancellationToken)
        where T : class
    {
        // That a file was lost or damaged shows only when it is read.
        return await Fetch() ?? (IsDownloaded(resourcePath) ? null : await Fetch());

        async Task<T?> Fetch()
        {
            if (!IsDownloaded(resourcePath)) await Download(resourcePath, true, true, loadingCancellationToken);
            return await Loader.Load<T>(ToCatalogPath(resourcePath), loadingCancellationToken, unloadCancellationToken);
        }
    }

    /// <summary>From the downloaded content, whichever is in use.</summary>
    public static Task<T?> LoadFromStorage<T>(string resourcePath, CancellationToken loadingCancellationToken, CancellationToken unloadCancellationToken)
        where T : class => Loader.Load<T>(ToCatalogPath(resourcePath), CatalogType.Storage, loadingCancellationToken, unloadCancellationToken);

    public static Task<T?[]> LoadAll<T>(IEnumerable<string> resourcePathList, CancellationToken loadingCancellationToken,
        CancellationToken unloadCancellationToken)
        where T : class => Task.WhenAll(resourcePathList.Select(path => Load<T>(path, loadingCancellationToken, unloadCancellationToken)).ToArray());

    public static Task Load(IEnumerable<IResourceHandler> resourceHandlerList, CancellationToken loadingCancellationToken) =>
        Task.WhenAll(resourceHandlerList.Select(handler => handler.Load(loadingCancellationToken)).ToArray());

    static string ToCatalogPath(string path) => path.Replace('\\', '/');
}
