using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;

namespace Pelso.SystemManager;

/// <summary>Loads ahead of use, one asset at a time and only while the game runs smoothly.</summary>
public sealed partial class ResourceManager
{
    const long MemoryForPreloading = 5000;
    /// <summary>A frame never begins before its time, so even a smooth one is a little longer than its share of a second.</summary>
    const double LongestSmoothFrame = 1.1 / TargetPerformance.FPS;

    readonly Queue<string> _preloadQueue = [];
    bool _isPreloading;

    public static void RegisterPreload(string resourcePath) => RegisterPreload([resourcePath]);

    public static void RegisterPreload(IEnumerable<string> resourcePaths) => RegisterPreload([.. resourcePaths]);

    public static void RegisterPreload(string[] resourcePaths)
    {
        foreach (var path in resourcePaths) Manager._preloadQueue.Enqueue(path);
        Manager.StartPreload().Forget("preloading");
    }

    public static void StartBasicPreload()
    {
        const long megabyte = 1 << 20;
        if (GC.GetGCMemoryInfo().TotalAvailableMemoryBytes / megabyte <= MemoryForPreloading) return;
        RegisterPreload(BasicPreloadTargets);
        RegisterPreload(HighSpecPreloadTargets);
    }

    async Task StartPreload()
    {
        if (_isPreloading) return;
        _isPreloading = true;
        var token = CancellationTokenOnDeleteSystem;
        try
        {
            while (_preloadQueue.Count > 0)
            {
                await Frames.Next(token);
                await Frames.Until(() => Clock.UnscaledDelta <= LongestSmoothFrame, token);
                var path = ToCatalogPath(_preloadQueue.Dequeue());
                if (Known(Accessor.GetFile(path, CatalogType.Current), path) != null) await Loader.Preload(path, token);
            }
        }
        finally
        {
            _isPreloading = false;
        }
    }
}
