/*
 * Builds the side menu through a facilitator, so that the manager knows the menu only by two
 * interfaces. Initialize takes the initializer from the prefab and makes the manager ready, which
 * SwitchToDownloadResource waits for before it creates the facilitator and runs its steps. Open
 * and OnChangeScene reach the facilitator only after the last step.
 */
namespace Pelso.SystemManager;

public interface IStorageMenuInitializer
{
    IStorageMenuFacilitator CreateStorageMenuFacilitator();
}

public interface IStorageMenuFacilitator
{
    void Init();
    Task Download(CancellationToken cancellationToken);
    Task Load(CancellationToken cancellationToken);
    Task Create(CancellationToken cancellationToken);
    Task Unload(CancellationToken cancellationToken);
    Task Open(CancellationToken cancellationToken);
    void OnChangeScene(SceneType nextSceneType);
}

/// <summary>Hosts the side menu, which exists once the downloaded content is in use.</summary>
public sealed class StorageMenuManager : SystemManagerBase<StorageMenuManager>
{
    IStorageMenuInitializer _storageMenuInitializer = null!;
    IStorageMenuFacilitator? _storageMenuFacilitator;
    bool _isStorageMenuCreated;

    public async Task Initialize(IRequiredPrefab requiredPrefab)
    {
        await PrefabManager.WhenReady(CancellationTokenOnDeleteSystem);
        _storageMenuInitializer = requiredPrefab.StorageMenuInitializer;
        SetReady(true);
    }

    public static async Task SwitchToDownloadResource(CancellationToken cancellationToken)
    {
        await WhenReady(cancellationToken);
        var manager = Manager;
        // Whoever calls WhenReady from here on waits until the menu has been created.
        manager.SetReady(false);
        var menu = manager._storageMenuFacilitator = manager._storageMenuInitializer.CreateStorageMenuFacilitator();
        menu.Init();
        await menu.Download(cancellationToken);
        await menu.Load(cancellationToken);
        await menu.Create(cancellationToken);
        // The facilitator is stored before its steps run, so this flag, and not the field, tells
        // whether the menu can be used.
        manager._isStorageMenuCreated = true;
        manager.SetReady(true);
    }

    /// <summary>Ends when the player has closed the menu; without a menu at once.</summary>
    public static async Task Open(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        if (Manager._isStorageMenuCreated) await Manager._storageMenuFacilitator!.Open(cancellationToken);
    }

    public static void OnChangeScene(SceneType nextSceneType)
    {
        // A scene change before the menu exists is dropped, not kept for later.
        if (Manager._isStorageMenuCreated) Manager._storageMenuFacilitator!.OnChangeScene(nextSceneType);
    }
}
