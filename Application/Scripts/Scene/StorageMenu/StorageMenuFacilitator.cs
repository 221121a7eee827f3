/*
 * Builds the side menu and runs it from sliding in to sliding out. Create must come first: it
 * makes the views and then the presenter, which finds models and views through the holders. Open
 * can then be called again and again, and waits on the tap action that this class shares with the
 * presenter. OnChangeScene also ends that wait, through the presenter.
 */
namespace Pelso.Scene.StorageMenu;

/// <summary>The one menu that slides in over any screen; it is built once and lives as long as its root.</summary>
public sealed class StorageMenuFacilitator : FacilitatorBase, IStorageMenuFacilitator
{
    /// <summary>
    /// Kept in a field because Open polls it; the same instance is added to the models, so the
    /// presenter's buttons end Open's wait.
    /// </summary>
    readonly StorageMenuModelTapAction _tapAction = new();
    /// <summary>
    /// Set by Create, which must have reached its last steps before OnChangeScene is called.
    /// </summary>
    StorageMenuPresenterMain _presenterMain = null!;

    public StorageMenuFacilitator(SceneObject root)
    {
        CancellationTokenOnSystemDelete = root.Token;
        CancellationTokenOnSystemDelete.ThrowIfCancellationRequested();
        AddModels(new StorageMenuModelPrefab(root), new StorageMenuModelEventBanner(), new StorageMenuModelBadge(), _tapAction, new StorageMenuModelLinkage());
    }

    public CancellationToken CancellationTokenOnSystemDelete { get; }

    public void Init() => GetModel<StorageMenuModelEventBanner>()!.Init();
    public Task Download(CancellationToken cancellationToken) => WithModels(static (model, token) => model.Download(token), cancellationToken);
    public Task Load(CancellationToken cancellationToken) => WithModels(static (model, token) => model.Load(token), cancellationToken);
    public Task Unload(CancellationToken cancellationToken) => WithModels(static (model, token) => model.Unload(token), cancellationToken);

    public async Task Create(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        AddViews(GetModel<StorageMenuModelPrefab>()!.CreateViewRoot().Views);
        await Frames.Next(cancellationToken);
        ActivatePresenter(_presenterMain = new(new(ModelHolder, ViewHolder, CancellationTokenOnSystemDelete)));
        await WithPresenters(static (presenter, token) => presenter.Prepare(token), cancellationToken);
    }

    /// <summary>Done when the menu has closed again.</summary>
    public async Task Open(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        using var open = new Cancellation();
        open.CreateCancellationTokenSource(cancellationToken);
        // Renewed at each opening, since OnChangeScene leaves IsActionFinish true and the wait
        // below would end at once.
        _tapAction.Reflesh();
        using (ScreenTapManager.HoldTap()) await WithPresenters(static (presenter, token) => presenter.Start(token), open.Token);
        // The back key does the same as the close button, and is set after the menu has slid in.
        BackActionManager.SetBackKeyAction(_tapAction.OnTapCloseButton, open.Token);
        await Frames.Until(() => _tapAction.IsActionFinish, open.Token);
        using (ScreenTapManager.HoldTap()) await WithPresenters(static (presenter, token) => presenter.Leave(token), open.Token);
    }

    public void OnChangeScene(SceneType nextSceneType) => _presenterMain.OnChangeScene(nextSceneType);
}
