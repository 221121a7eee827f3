namespace Pelso.Scene.Header;

/// <summary>Makes the header bar.</summary>
public sealed class HeaderController : Component, IHeaderController
{
    public IHeaderFacilitator CreateFacilitator() => new HeaderFacilitator();
}

/// <summary>A header without a layout: every scene shows as if it asked for none.</summary>
public sealed class HeaderFacilitator : IHeaderFacilitator
{
    public bool CanTapBackButton => false;
    public Task Download(CancellationToken cancellationToken) => Task.CompletedTask;
    public Task Load(CancellationToken cancellationToken) => Task.CompletedTask;
    public Task Init(CancellationToken cancellationToken) => Task.CompletedTask;
    public Task Unload(CancellationToken cancellationToken) => Task.CompletedTask;
    public Observable<Unit> OnOpenStorageMenu() => Observable.Never<Unit>();
    public void SetFullScreenAction(Action action) { }
    public void ClearFullScreenAction() { }
    public void SetBpRecoveryAction(Action action) { }
    public void SetRpRecoveryAction(Action action) { }
    public void SetShopAction(Action action) { }
    public void ClearDialogAction() { }
    public Task In(CancellationToken cancellationToken) => Task.CompletedTask;
    public Task In(HeaderType headerType, CancellationToken cancellationToken) => Task.CompletedTask;
    public Task Out(CancellationToken cancellationToken) => Task.CompletedTask;
    public Task Out(HeaderType targetHeaderType, CancellationToken cancellationToken) => Task.CompletedTask;
    public Task OnChangeScene(SceneType nextSceneType, ISceneFacilitator nextFacilitator, CancellationToken cancellationToken) => Task.CompletedTask;
}
