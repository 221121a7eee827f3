/*
 * Owns the facilitator that runs the header and offers static methods that pass calls through to
 * it. Initialize makes the first facilitator from the controller in the required prefab, then
 * loads and initialises it before the manager reports itself ready. SwitchToDownloadResource
 * replaces it with a new one from the same controller, which also downloads before it loads. Apart
 * from CanTapBackButton, the forwarding methods do not look at readiness, so they need Initialize
 * to have got as far as creating the facilitator.
 */
namespace Pelso.SystemManager;

public interface IHeaderController
{
    IHeaderFacilitator CreateFacilitator();
}

/// <summary>
/// The manager calls Load before Init, and Download before both when it rebuilds the header. Unload
/// is the last of these steps that a facilitator gets before it is replaced.
/// </summary>
public interface IHeaderFacilitator
{
    bool CanTapBackButton { get; }
    Task Download(CancellationToken cancellationToken);
    Task Load(CancellationToken cancellationToken);
    Task Init(CancellationToken cancellationToken);
    Task Unload(CancellationToken cancellationToken);
    void SetEnableBackButton(bool isEnabled);
    Observable<Unit> OnOpenStorageMenu();
    void SetFullScreenAction(Action action);
    void ClearFullScreenAction();
    void SetBpRecoveryAction(Action action);
    void SetRpRecoveryAction(Action action);
    void SetShopAction(Action action);
    void ClearDialogAction();
    Task In(CancellationToken cancellationToken);
    Task In(HeaderType headerType, CancellationToken cancellationToken);
    Task Out(CancellationToken cancellationToken);
    Task Out(HeaderType targetHeaderType, CancellationToken cancellationToken);
    Task OnChangeScene(SceneType nextSceneType, ISceneFacilitator nextFacilitator, CancellationToken cancellationToken);
}

/// <summary>The way to the one header bar, which outlives every scene.</summary>
public sealed class HeaderManager : SystemManagerBase<HeaderManager>
{
    /// <summary>
    /// Kept after Initialize because the switch makes its second facilitator from it.
    /// </summary>
    IHeaderController _headerController = null!;
    IHeaderFacilitator _headerFacilitator = null!;

    public async Task Initialize(IRequiredPrefab requiredPrefab)
    {
        var token = CancellationTokenOnDeleteSystem;
        await PrefabManager.WhenReady(token);
        _headerController = requiredPrefab.HeaderController;
        _headerFacilitator = _headerController.CreateFacilitator();
        await _headerFacilitator.Load(token);
        await _headerFacilitator.Init(token);
        SetReady(true);
    }

    public static async Task SwitchToDownloadResource(CancellationToken cancellationToken)
    {
        await WhenReady(cancellationToken);
        var manager = Manager;
        // Readiness is withdrawn before the unload, so CanTapBackButton answers false until the
        // new header has been through all its steps.
        manager.SetReady(false);
        await manager._headerFacilitator.Unload(cancellationToken);
        // The field changes before the new header is loaded, so calls that are forwarded from here
        // on reach the new one and not the one just unloaded.
        var header = manager._headerFacilitator = manager._headerController.CreateFacilitator();
        await header.Download(cancellationToken);
        await header.Load(cancellationToken);
        await header.Init(cancellationToken);
        manager.SetReady(true);
    }

    /// <summary>
    /// The readiness test comes first and cuts the expression short, so the facilitator is not
    /// touched before it exists.
    /// </summary>
    public static bool CanTapBackButton => IsReady && Header.CanTapBackButton;

    /// <summary>
    /// A token that is already cancelled gives a cancelled task, and the header never hears of the
    /// change.
    /// </summary>
    public static Task OnChangeScene(SceneType nextSceneType, ISceneFacilitator nextFacilitator, CancellationToken cancellationToken) =>
        cancellationToken.IsCancellationRequested
            ? Task.FromCanceled(cancellationToken)
            : Header.OnChangeScene(nextSceneType, nextFacilitator, cancellationToken);

    public static Task In(CancellationToken cancellationToken) => Header.In(cancellationToken);
    public static Task In(HeaderType headerType, CancellationToken cancellationToken) => Header.In(headerType, cancellationToken);
    public static Task Out(CancellationToken cancellationToken) => Header.Out(cancellationToken);
    public static Task Out(HeaderType targetHeaderType, CancellationToken cancellationToken) => Header.Out(targetHeaderType, cancellationToken);
    /// <summary>Off while the screen has no way back. A change of scene brings it on again.</summary>
    public static void SetEnableBackButton(bool isEnabled) => Header.SetEnableBackButton(isEnabled);
    public static Observable<Unit> OnOpenStorageMenu() => Header.OnOpenStorageMenu();
    public static void SetFullScreenAction(Action action) => Header.SetFullScreenAction(action);
    public static void ClearFullScreenAction() => Header.ClearFullScreenAction();
    public static void SetBpRecoveryAction(Action action) => Header.SetBpRecoveryAction(action);
    public static void SetRpRecoveryAction(Action action) => Header.SetRpRecoveryAction(action);
    public static void SetShopAction(Action action) => Header.SetShopAction(action);
    public static void ClearDialogAction() => Header.ClearDialogAction();

    /// <summary>
    /// Read afresh on every call, which is how the static methods follow the swap of the
    /// facilitator.
    /// </summary>
    static IHeaderFacilitator Header => Manager._headerFacilitator;
}
