/*
 * Carries the scenes' wishes into the header models and swaps layouts by moving their presenters
 * between the active and the inactive list. Init makes the views and then the layouts, so a switch
 * finds a layout only after Init. A scene change and In with a type both go through Switch, which
 * takes the old layout out, records the wish and brings the new one in. In and Out without a type
 * just show or hide the active layout that _info names.
 */
using Pelso.Rules;

namespace Pelso.Scene.Header;

/// <summary>The one bar above every scene. It shows the layout that the scene asks for, or none.</summary>
public sealed class HeaderFacilitator : FacilitatorBase, IHeaderFacilitator
{
    readonly CancellationTokenSource _life;
    readonly HeaderModelPrefab _prefab;
    readonly HeaderModelHeaderInfo _info = new();
    readonly HeaderModelUserStatus _status = new();
    readonly HeaderModelStorageMenu _menu = new();
    readonly HeaderModelFullScreen _fullScreen = new();
    readonly HeaderModelHelpButton _help = new();
    readonly HeaderModelDialog _dialog = new();

    public HeaderFacilitator(Transform headerRoot, CancellationToken cancellationTokenOnSystemDelete)
    {
        // A token that has ended already throws here, before a linked source or a model exists.
        cancellationTokenOnSystemDelete.ThrowIfCancellationRequested();
        // Ends with the system's token or through Unload, whichever comes first. The presenters
        // get its token by way of Roles.
        _life = CancellationTokenSource.CreateLinkedTokenSource(cancellationTokenOnSystemDelete);
        AddModels(_prefab = new(headerRoot), _info, _status, new HeaderModelBack(), _menu, _fullScreen, _help, _dialog);
    }

    public bool CanTapBackButton => _info.CanTapBackButton;

    public Task Download(CancellationToken cancellationToken) => WithModels(static (model, token) => model.Download(token), cancellationToken);
    public Task Load(CancellationToken cancellationToken) => WithModels(static (model, token) => model.Load(token), cancellationToken);

    public async Task Init(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        // Has to come before the layouts are built, because each asks roles for its view as it is
        // constructed.
        AddViews(_prefab.CreateViewRoot().Views);
        await Frames.Next(cancellationToken);
        var roles = new Roles(ModelHolder, ViewHolder, _life.Token);
        HeaderPresenterBase[] layouts =
        [
            new HeaderPresenterTypeHome(roles), new HeaderPresenterTypeA(roles), new HeaderPresenterTypeB(roles), new HeaderPresenterTypeC(roles),
            new HeaderPresenterTypeD(roles), new HeaderPresenterTypeE(roles), new HeaderPresenterTypeF(roles), new HeaderPresenterTypeG(roles),
            new HeaderPresenterTypeH(roles),
        ];
        // Puts the layouts where GetNextPresenter looks, so that Switch can find them.
        Array.ForEach(layouts, DeactivatePresenter);
    }

    public Task Unload(CancellationToken cancellationToken)
    {
        // Ends what hangs on the layouts' token before the models unload.
        _life.Cancel();
        return WithModels(static (model, token) => model.Unload(token), cancellationToken);
    }

    public void SetEnableBackButton(bool isEnabled) => _info.SetEnableBackButton(isEnabled);
    public Observable<Unit> OnOpenStorageMenu() => _menu.OnOpenStorageMenu();
    public void SetFullScreenAction(Action action) => _fullScreen.SetFullScreenAction(action);
    public void ClearFullScreenAction() => _fullScreen.ClearFullScreenActions();
    public void SetBpRecoveryAction(Action action) => _dialog.SetBpRecoveryAction(action);
    public void SetRpRecoveryAction(Action action) => _dialog.SetRpRecoveryAction(action);
    public void SetShopAction(Action action) => _dialog.SetShopAction(action);
    public void ClearDialogAction() => _dialog.ClearAllActions();

    public async Task OnChangeScene(SceneType nextSceneType, ISceneFacilitator nextFacilitator, CancellationToken cancellationToken)
    {
        await Switch(nextFacilitator.HeaderType, () =>
        {
            _info.SetSceneFacilitator(nextFacilitator);
            _help.SetSceneType(nextSceneType);
        }, cancellationToken);
        // A layout that the last scene had taken out comes back.
        await In(cancellationToken);
    }

    /// <summary>
    /// Completes at once if the wished layout is not active, for instance when the type is None.
    /// </summary>
    public Task In(CancellationToken cancellationToken)
    {
        _status.UpdateUserStatusModel();
        return GetCurrentPresenter(_info.HeaderType.CurrentValue)?.In(cancellationToken) ?? Task.CompletedTask;
    }

    public Task In(HeaderType headerType, CancellationToken cancellationToken) => Switch(headerType, () => _info.SetHeaderType(headerType), cancellationToken);

    /// <summary>
    /// The layout stays active and bound, so In can bring it back without another Prepare.
    /// </summary>
    public Task Out(CancellationToken cancellationToken) => GetCurrentPresenter(_info.HeaderType.CurrentValue)?.Out(cancellationToken) ?? Task.CompletedTask;

    /// <summary>
    /// Deactivates the layout too, so it takes a Switch to show it again.
    /// </summary>
    public async Task Out(HeaderType targetHeaderType, CancellationToken cancellationToken)
    {
        if (GetCurrentPresenter(targetHeaderType) is { } current) await Leave(current, cancellationToken);
        // The wish may name another layout by now: Out(TypeA) with TypeB wished leaves TypeB in
        // place.
        if (_info.HeaderType.CurrentValue == targetHeaderType) _info.SetHeaderType(HeaderType.None);
    }

    /// <summary>Whatever layout is active leaves, also one that the scene's own wish no longer names.</summary>
    async Task Switch(HeaderType nextType, Action between, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        // Refuses an undefined type before a layout or a wish has been touched.
        if (!Enum.IsDefined(nextType)) throw Unlisted.Value(nextType, nameof(nextType));
        _status.UpdateUserStatusModel();
        // Null for a layout that is active already. Going from TypeA to TypeA therefore just runs
        // between, and the bar stays as it is.
        var next = GetNextPresenter(nextType);
        if (PresenterHolder.ActivePresenterList is [HeaderPresenterBase current] && current.Type != nextType) await Leave(current, cancellationToken);
        // By now an outgoing layout has dropped its bindings and does not show the next scene's
        // title; the new one binds afterwards, in Prepare.
        between();
        if (next == null) return;
        await next.Prepare(cancellationToken);
        // Active before its entry animation starts, so that a call to Out in the meantime finds
        // it.
        ActivatePresenter(next);
        await next.Start(cancellationToken);
    }

    async Task Leave(HeaderPresenterBase presenter, CancellationToken cancellationToken)
    {
        // Done before the animation, so that a switch during it no longer takes this layout for
        // the active one.
        DeactivatePresenter(presenter);
        await presenter.Leave(cancellationToken);
    }

    HeaderPresenterBase? GetCurrentPresenter(HeaderType type) => Find(PresenterHolder.ActivePresenterList, type);
    HeaderPresenterBase? GetNextPresenter(HeaderType type) => Find(PresenterHolder.DeactivePresenterList, type);

    static HeaderPresenterBase? Find(List<PresenterBase> presenters, HeaderType type) =>
        presenters.OfType<HeaderPresenterBase>().FirstOrDefault(presenter => presenter.Type == type);
}
