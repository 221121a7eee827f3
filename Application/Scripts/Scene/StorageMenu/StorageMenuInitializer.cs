namespace Pelso.Scene.StorageMenu;

/// <summary>Makes the side menu.</summary>
public sealed class StorageMenuInitializer : Component, IStorageMenuInitializer
{
    public IStorageMenuFacilitator CreateStorageMenuFacilitator() => new StorageMenuFacilitator();
}

/// <summary>A side menu without entries: opening it closes it at once.</summary>
public sealed class StorageMenuFacilitator : IStorageMenuFacilitator
{
    public void Init() { }
    public Task Download(CancellationToken cancellationToken) => Task.CompletedTask;
    public Task Load(CancellationToken cancellationToken) => Task.CompletedTask;
    public Task Create(CancellationToken cancellationToken) => Task.CompletedTask;
    public Task Unload(CancellationToken cancellationToken) => Task.CompletedTask;
    public Task Open(CancellationToken cancellationToken) => Task.CompletedTask;
    public void OnChangeScene(SceneType nextSceneType) { }
}
