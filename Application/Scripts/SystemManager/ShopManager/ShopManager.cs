/*
 * Holds one shop facilitator at a time and shows the shop through it. Initialize takes the
 * controller from the required prefab and loads a first facilitator without a download;
 * SwitchToDownloadResource later unloads that one and puts a downloaded one in its place. Display
 * needs Initialize to have run, since it goes straight to the current facilitator.
 */
namespace Pelso.SystemManager;

public interface IShopController
{
    IShopFacilitator CreateFacilitator();
}

public interface IShopFacilitator
{
    Task Download(CancellationToken cancellationToken);
    Task Load(CancellationToken cancellationToken);
    Task Init(CancellationToken cancellationToken);
    Task Unload(CancellationToken cancellationToken);
    /// <summary>Completes when the shop has come in.</summary>
    Task Display();
}

/// <summary>The shop opens over any screen and closes back to it.</summary>
public sealed class ShopManager : SystemManagerBase<ShopManager>
{
    IShopController _shopController = null!;
    IShopFacilitator _shopFacilitator = null!;

    public async Task Initialize(IRequiredPrefab requiredPrefab)
    {
        var token = CancellationTokenOnDeleteSystem;
        await PrefabManager.WhenReady(token);
        await DomainModelManager.WhenReady(token);
        _shopController = requiredPrefab.Shop;
        _shopFacilitator = _shopController.CreateFacilitator();
        await _shopFacilitator.Load(token);
        await _shopFacilitator.Init(token);
        SetReady(true);
    }

    public static async Task SwitchToDownloadResource(CancellationToken cancellationToken)
    {
        await WhenReady(cancellationToken);
        var manager = Manager;
        // Withdrawn before the unload, so that nobody finds the manager ready between two
        // facilitators; if a step below throws, it stays withdrawn.
        manager.SetReady(false);
        await manager._shopFacilitator.Unload(cancellationToken);
        var shop = manager._shopFacilitator = manager._shopController.CreateFacilitator();
        await shop.Download(cancellationToken);
        await shop.Load(cancellationToken);
        await shop.Init(cancellationToken);
        manager.SetReady(true);
    }

    public static void Display() => TaskDisplay().Forget();

    static async Task TaskDisplay()
    {
        // Taps are held until the shop has come in, and released also when Display fails.
        using (ScreenTapManager.HoldTap()) await Manager._shopFacilitator.Display();
    }
}
