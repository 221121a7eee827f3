namespace Pelso.SystemManager;

/// <summary>Hands out a handler for each object template.</summary>
public sealed class PrefabManager : SystemManagerBase<PrefabManager>
{
    public async Task Initialize()
    {
        var token = CancellationTokenOnDeleteSystem;
        await Task.WhenAll(ResourceManager.WhenReady(token), CameraManager.WhenReady(token));
        SetReady(true);
    }

    /// <summary>Neither downloads nor loads; may be called before the manager is ready.</summary>
    public static PrefabHandler GetPrefabHandler(string prefabPath) => new(prefabPath);
}
