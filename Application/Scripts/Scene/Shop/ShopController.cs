namespace Pelso.Scene.Shop;

/// <summary>Makes the shop.</summary>
public sealed class ShopController : Component, IShopController
{
    public IShopFacilitator CreateFacilitator() => new ShopFacilitator();
}

/// <summary>A shop without goods: it closes at once.</summary>
public sealed class ShopFacilitator : IShopFacilitator
{
    public Task Download(CancellationToken cancellationToken) => Task.CompletedTask;
    public Task Load(CancellationToken cancellationToken) => Task.CompletedTask;
    public Task Init(CancellationToken cancellationToken) => Task.CompletedTask;
    public Task Unload(CancellationToken cancellationToken) => Task.CompletedTask;
    public Task Display() => Task.CompletedTask;
}
