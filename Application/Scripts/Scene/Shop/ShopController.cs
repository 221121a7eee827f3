/*
 * Builds the shop and ties it to its owner's lifetime. The controller hands its scene root and
 * token to a facilitator, which loads the prefab and, in Init, joins models, views and presenter.
 * Init must have run before Display, which uses the presenter made there.
 */
namespace Pelso.Scene.Shop;

/// <summary>Makes the shop, which lies over any screen and under its dialogs.</summary>
public sealed class ShopController : Component, IShopController
{
    [Field] SceneObject _shopRoot = null!;

    public IShopFacilitator CreateFacilitator() => new ShopFacilitator(_shopRoot, Object.Token);
}

public sealed class ShopFacilitator(SceneObject root, CancellationToken cancellationTokenOnSystemDelete) : FacilitatorBase, IShopFacilitator
{
    readonly ShopModelPrefab _prefab = new(root);
    ShopPresenter _presenter = null!;

    public Task Download(CancellationToken cancellationToken) => _prefab.Resources.Download(cancellationToken, isShown: false);
    public Task Load(CancellationToken cancellationToken) => _prefab.Load(cancellationToken);
    public Task Unload(CancellationToken cancellationToken) => _prefab.Unload(cancellationToken);
    public Task Display() => _presenter.TaskDisplay();

    public Task Init(CancellationToken cancellationToken)
    {
        // Models and views are added before the presenter is made, because its fields look up both
        // as it is constructed.
        AddModels(new ShopModelController(cancellationTokenOnSystemDelete));
        AddViews(_prefab.CreateViewRoot().Views);
        // The presenter lives on the system's token, while the token given to Init covers only its
        // preparing.
        ActivatePresenter(_presenter = new(new(ModelHolder, ViewHolder, cancellationTokenOnSystemDelete)));
        return _presenter.Prepare(cancellationToken);
    }
}

public sealed class ShopModelPrefab(SceneObject root) : PrefabModel(root, "Application/Resource/UI/Scene/Shop/Prefab/Shop.prefab");
