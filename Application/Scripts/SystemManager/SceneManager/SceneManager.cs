/*
 * Keeps the scene on the screen with its arguments and facilitator, and starts, replaces or ends
 * it. Initialize must load the root prefab before StartSceneManager can build a scene;
 * EndSceneManager gives that prefab up, and SwitchToDownloadResource loads it anew before it
 * starts again. Starts, ends and moves each put a task into _moving and complete it when they are
 * over. A move awaits the one before it; a start or end does not wait but raises _era, at which a
 * running move gives up after its current step.
 */
namespace Pelso.SystemManager;

/// <summary>Owns the scene on the screen and performs every change of it, one at a time.</summary>
public sealed partial class SceneManager : SystemManagerBase<SceneManager>
{
    const string SceneRootPrefabPath = "Application/Resource/System/Scene/Prefab/SceneRoot.prefab";

    /// <summary>
    /// Null until Initialize and again after EndSceneManager; CreateSceneRoot needs it loaded.
    /// </summary>
    PrefabHandler? _sceneRootPrefabHandler;
    List<IScene> _allSceneList = [];
    IScene? _currentScene;
    ISceneArgs? _currentSceneArgs;
    ISceneFacilitator? _currentFacilitator;
    /// <summary>
    /// Set while a move is building the next scene. Whoever unloads that scene early clears this
    /// first, so that it is not unloaded twice.
    /// </summary>
    ISceneFacilitator? _nextFacilitator;
    InterruptSceneInfo? _interruptSceneInfo;

    /// <summary>Completes when the move, start or end that is under way is over; the next one waits for it.</summary>
    Task _moving = Task.CompletedTask;

    /// <summary>Counts starts and ends of the scene system, so that a move from before knows that it is no longer meant.</summary>
    int _era;

    /// <summary>
    /// MainBoot also stands for "no scene". During the first start it is the answer until the boot
    /// scene's Start has ended, as the system becomes ready only then.
    /// </summary>
    public static SceneType CurrentSceneType => IsReady ? Manager._currentScene?.SceneType ?? SceneType.MainBoot : SceneType.MainBoot;
    public static ISceneArgs? CurrentSceneArgs => IsReady ? Manager._currentSceneArgs : null;
    /// <summary>
    /// Asks Instance and not IsReady, so that a start counts as moving too, and a missing manager
    /// gives false.
    /// </summary>
    public static bool IsMoving => Instance is { _moving.IsCompleted: false };
    public static bool IsInterrupt => CurrentInterruptSceneInfo != null;
    public static InterruptSceneInfo? CurrentInterruptSceneInfo => IsReady ? Manager._interruptSceneInfo : null;

    /// <summary>
    /// MoveTo clears this as soon as it is called, so a return scene set before that call is lost.
    /// </summary>
    public static void SetInterruptScene(SceneType sceneType, ISceneArgs? sceneArgs) =>
        Manager._interruptSceneInfo = new(sceneType, sceneArgs);

    public static void ClearInterruptScene() => Manager._interruptSceneInfo = null;

    /// <summary>
    /// Does not make the system ready; that is left to StartSceneManager.
    /// </summary>
    public async Task Initialize(List<IScene> allSceneList)
    {
        var token = CancellationTokenOnDeleteSystem;
        _allSceneList = allSceneList;
        await Task.WhenAll(HeaderManager.WhenReady(token), StorageMenuManager.WhenReady(token), PrefabManager.WhenReady(token),
            FadeResearchManager.WhenReady(token), ScreenTapManager.WhenReady(token));
        _sceneRootPrefabHandler = PrefabManager.GetPrefabHandler(SceneRootPrefabPath);
        await _sceneRootPrefabHandler.Download(false, false, token);
        await _sceneRootPrefabHandler.Load(token);
    }

    public static async Task StartSceneManager(IScene bootScene, ISceneArgs? sceneArgs, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        var manager = Manager;
        // Outdates a move still under way, which would otherwise put its own scene in place of
        // this one.
        manager._era++;
        var over = new TaskCompletionSource();
        manager._moving = over.Task;
        try
        {
            using var hold = ScreenTapManager.HoldTap();
            var facilitator = bootScene.CreateFacilitator(sceneArgs, manager.CreateSceneRoot(bootScene.SceneType, "SceneRoot"));
            (manager._currentScene, manager._currentSceneArgs, manager._currentFacilitator) = (bootScene, sceneArgs, facilitator);
            await facilitator.Download(cancellationToken);
            using (ResourceManager.HoldNowLoading()) await facilitator.Load(cancellationToken);
            await facilitator.Init(cancellationToken);
            await Task.WhenAll(facilitator.FadeIn(cancellationToken),
                HeaderManager.OnChangeScene(bootScene.SceneType, facilitator, cancellationToken));
            await facilitator.Start(cancellationToken);
            // Comes after every step, so a first start that throws leaves the system not ready,
            // and EndSceneManager then does nothing.
            manager.SetReady(true);
        }
        finally
        {
            // Must happen on failure too: a move awaits this task without a token and would wait
            // forever.
            over.SetResult();
        }
    }

    /// <summary>Fades out and unloads what is on the screen, and what a move was about to put there.</summary>
    public static async Task EndSceneManager(CancellationToken cancellationToken)
    {
        if (!IsReady) return;
        cancellationToken.ThrowIfCancellationRequested();
        var manager = Manager;
        manager._era++;
        var over = new TaskCompletionSource();
        manager._moving = over.Task;
        try
        {
            // The fields are emptied before the first await, so a move that was waiting for its
            // turn finds no scene to leave and gives up, instead of leaving one that is being
            // unloaded.
            var (current, next) = (manager._currentFacilitator, manager._nextFacilitator);
            (manager._currentScene, manager._currentSceneArgs, manager._currentFacilitator, manager._nextFacilitator) = (null, null, null, null);
            if (next != null) await next.Unload(cancellationToken);
            if (current != null)
            {
                await current.FadeOut(cancellationToken);
                await current.Unload(cancellationToken);
            }
        }
        finally
        {
            // Done even when an unload throws, so the system is not ready afterwards in any case.
            manager._sceneRootPrefabHandler?.Dispose();
            manager._sceneRootPrefabHandler = null;
            manager.SetReady(false);
            over.SetResult();
        }
    }

    /// <summary>Starts anew on the downloaded content.</summary>
    public static async Task SwitchToDownloadResource(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        var manager = Manager;
        // The earlier handler was disposed by EndSceneManager, while the scene list is still the
        // one from Initialize.
        manager._sceneRootPrefabHandler = PrefabManager.GetPrefabHandler(SceneRootPrefabPath);
        await manager._sceneRootPrefabHandler.Load(cancellationToken);
        await StartSceneManager(manager.FindScene(SceneType.DownloadBoot), null, cancellationToken);
    }

    /// <summary>
    /// Throws for a type that is not in the list. A move asks this before it builds anything, so
    /// the old screen is then untouched.
    /// </summary>
    IScene FindScene(SceneType sceneType) => _allSceneList.First(scene => scene.SceneType == sceneType);

    /// <summary>
    /// The name is type and suffix together: DownloadBoot with "SceneRoot" gives
    /// "DownloadBootSceneRoot".
    /// </summary>
    SceneObject CreateSceneRoot(SceneType sceneType, string suffix)
    {
        var root = _sceneRootPrefabHandler!.Create();
        root.Name = sceneType + suffix;
        return root;
    }
}
