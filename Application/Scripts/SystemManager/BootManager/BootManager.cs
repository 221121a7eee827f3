/*
 * Carries the managers through their whole life. InitApplication starts them and runs the boot
 * scene, SwitchToDownloadResource ends the scenes and dialogs and moves the managers to the
 * downloaded content, and ShutdownApplication deletes them all. RebootApplication shuts down and
 * loads the first scene again. The managers are reached through static members and wait for one
 * another by WhenReady, so a new one needs its place both among the starts and among the
 * deletions.
 */
using Pelso.Engine.Animation;
using Pelso.Engine.Drawing;
using Pelso.Engine.Events;
using Pelso.Engine.Rigs;

namespace Pelso.SystemManager;

/// <summary>Brings the managers to life, switches them to the downloaded content, shuts them down and starts anew.</summary>
public static partial class BootManager
{
    /// <summary>All that stands beside them is compiled while the title is seen, and not by the frame that first opens a list or begins a fight.</summary>
    static readonly Type[] UsedEverywhere =
        [typeof(Scene.DialogFacilitatorBase), typeof(OskorScrollRect), typeof(ScrollView), typeof(Renderer), typeof(Figure), typeof(Director)];

    /// <summary>Done when the boot scene runs and the screen takes taps.</summary>
    public static async Task InitApplication(IRequiredPrefab requiredPrefab, List<IScene> allSceneList, IScene bootScene,
        ISceneArgs? sceneArgs, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        Clock.TargetFrameRate = TargetPerformance.FPS;
        Input.MultiTouchEnabled = false;
        using var managers = new ManagerStarts(cancellationToken);
        var token = managers.Token;
        // Returns while the managers are still initializing; the waits below pick out those that
        // the next step needs.
        StartManagers(requiredPrefab, managers);
        await managers.Guard(async () =>
        {
            await ResourceManager.WhenReady(token);
            // The loading display is held until the boot scene has started and the last wait of
            // this block is over.
            using (ResourceManager.HoldNowLoading())
            {
                // From here the steps run strictly in turn. The first requests go out only when
                // the request and server data managers are ready, and the models and the scene
                // manager are created only after those requests have ended.
                await HttpRequestManager.WhenReady(token);
                await ServerDataManager.WhenReady(token);
                await HttpRequestManager.SendInitialRequests(token);
                DomainModelManager.Source = new ServedModels();
                // Only handed to the starts, not awaited here, whereas the scene manager's
                // Initialize in the next step is.
                managers.Start(DomainModelManager.CreateManager().Initialize());
                await SceneManager.CreateManager().Initialize(allSceneList);
                await SceneManager.StartSceneManager(bootScene, sceneArgs, token);
                await ScreenTapManager.WhenReady(token);
                await TapEffectManager.WhenReady(token);
                await LocalPushManager.RequestAuthorization(token);
            }
        });
        // Reached only when the guarded steps ended without a fault.
        ScreenTapManager.EnableTap();
    }

    /// <summary>
    /// Creates the managers in this order, but each Initialize runs only to its first unfinished
    /// wait before the next manager is created. They then finish side by side: BackActionManager,
    /// for one, waits for ScreenTapManager to be ready.
    /// </summary>
    static void StartManagers(IRequiredPrefab requiredPrefab, ManagerStarts managers)
    {
        managers.Start(LocalSaveManager.CreateManager().Initialize());
        managers.Start(ResourceManager.CreateManager().Initialize(requiredPrefab.NowLoadingController, requiredPrefab.DownloadingController));
        managers.Start(CameraManager.CreateManager().Initialize(requiredPrefab));
        managers.Start(PrefabManager.CreateManager().Initialize());
        managers.Start(DialogManager.CreateManager().Initialize(requiredPrefab));
        managers.Start(TutorialManager.CreateManager().Initialize(requiredPrefab));
        managers.Start(SoundManager.CreateManager().Initialize(requiredPrefab.BgmPlayer, requiredPrefab.SePlayer, requiredPrefab.VoicePlayer));
        managers.Start(ScreenTapManager.CreateManager().Initialize(requiredPrefab));
        managers.Start(FadeResearchManager.CreateManager().Initialize(requiredPrefab));
        managers.Start(ResearchLogManager.CreateManager().Initialize());
        managers.Start(TapEffectManager.CreateManager().Initialize(requiredPrefab));
        managers.Start(RenderSpineManager.CreateManager().Initialize(requiredPrefab));
        managers.Start(StringManager.CreateManager().Initialize());
        managers.Start(HttpRequestManager.CreateManager().Initialize(requiredPrefab));
        managers.Start(ServerDataManager.CreateManager().Initialize());
        managers.Start(StorageMenuManager.CreateManager().Initialize(requiredPrefab));
        managers.Start(RenderParticleManager.CreateManager().Initialize(requiredPrefab));
        managers.Start(PostEffectManager.CreateManager().Initialize(requiredPrefab));
        managers.Start(NotificationManager.CreateManager().Initialize());
        managers.Start(SleepManager.CreateManager().Initialize());
        managers.Start(OptionSettingManager.CreateManager().Initialize());
        managers.Start(MovieManager.CreateManager().Initialize(requiredPrefab.MoviePlayer));
        managers.Start(HeaderManager.CreateManager().Initialize(requiredPrefab));
        managers.Start(ShopManager.CreateManager().Initialize(requiredPrefab));
        managers.Start(LocalPushManager.CreateManager().Initialize());
        managers.Start(AdjustManager.CreateManager().Initialize(requiredPrefab));
        managers.Start(PurchaseManager.CreateManager().Initialize());
        managers.Start(BackActionManager.CreateManager().Initialize());
    }

    /// <summary>From the built-in content to the downloaded one; a second call does nothing.</summary>
    public static async Task SwitchToDownloadResource(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        if (!ResourceManager.IsBuiltIn) return;
        // Both holds last to the end of the method, through the compiling too, and are released in
        // reverse: first the loading display, then the taps.
        using var hold = ScreenTapManager.HoldTap();
        using var loading = ResourceManager.HoldNowLoading();
        // Each manager that StartOnDownloadResource switches must be ready first, and the server
        // data with them. One that is added there belongs in this list as well.
        await Task.WhenAll(SceneManager.WhenReady(cancellationToken), DialogManager.WhenReady(cancellationToken),
            ResourceManager.WhenReady(cancellationToken), ServerDataManager.WhenReady(cancellationToken),
            DomainModelManager.WhenReady(cancellationToken), TutorialManager.WhenReady(cancellationToken),
            StringManager.WhenReady(cancellationToken), StorageMenuManager.WhenReady(cancellationToken),
            HeaderManager.WhenReady(cancellationToken), ShopManager.WhenReady(cancellationToken));
        // The running scene and the dialogs end before the content beneath them is exchanged.
        await Task.WhenAll(SceneManager.EndSceneManager(cancellationToken), DialogManager.EndDialogManager(cancellationToken));
        // Cancellation passes through untouched, and so does a fault when the scene manager no
        // longer exists.
        try { await StartOnDownloadResource(cancellationToken); }
        catch (Exception fault) when (fault is not OperationCanceledException && SceneManager.IsCreated)
        {
            // There is no scene to stay on, and the dialogs have faded out with the last one.
            Log.Error("switch to the downloaded content", fault);
            await FirstScene.ShowFailure();
            // ReportFailure passes over this type in silence, so a caller that hands it on there
            // shows no second notice. The cause travels along as the inner exception.
            throw new OperationCanceledException("the game has to start anew", fault);
        }
        foreach (var type in UsedEverywhere) MethodCompiler.CompileAround(type);
    }

    /// <summary>
    /// The order matters: resources first, then strings, then models, each finished before the next
    /// begins. The five managers after them switch side by side, and the scene manager comes last,
    /// when all the others are done.
    /// </summary>
    static async Task StartOnDownloadResource(CancellationToken cancellationToken)
    {
        await ResourceManager.SwitchToDownloadResource(cancellationToken);
        await StringManager.SwitchToDownloadResource(cancellationToken);
        await DomainModelManager.SwitchToDownloadResource(cancellationToken);
        await Task.WhenAll(DialogManager.SwitchToDownloadResource(cancellationToken),
            TutorialManager.SwitchToDownloadResource(cancellationToken), StorageMenuManager.SwitchToDownloadResource(cancellationToken),
            HeaderManager.SwitchToDownloadResource(cancellationToken), ShopManager.SwitchToDownloadResource(cancellationToken));
        await SceneManager.SwitchToDownloadResource(cancellationToken);
    }

    public static async Task ShutdownApplication(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        // Shutdown may also follow a boot that failed early, so the tap manager is asked only if
        // it is ready.
        if (ScreenTapManager.IsReady) ScreenTapManager.DisableTap();
        await Task.WhenAll(Settle(SceneManager.EndSceneManager(cancellationToken)), Settle(DialogManager.EndDialogManager(cancellationToken)));
        // Kept as delegates so that no deletion begins before the scenes and dialogs have ended.
        // The resource manager is left out on purpose, as it has to go last.
        Func<CancellationToken, Task>[] deletions =
        [
            LocalSaveManager.DeleteManager, CameraManager.DeleteManager, PrefabManager.DeleteManager, DialogManager.DeleteManager,
            TutorialManager.DeleteManager, SoundManager.DeleteManager, ScreenTapManager.DeleteManager, FadeResearchManager.DeleteManager,
            ResearchLogManager.DeleteManager, TapEffectManager.DeleteManager, RenderSpineManager.DeleteManager, StringManager.DeleteManager,
            HttpRequestManager.DeleteManager, ServerDataManager.DeleteManager, StorageMenuManager.DeleteManager,
            RenderParticleManager.DeleteManager, PostEffectManager.DeleteManager, NotificationManager.DeleteManager,
            SleepManager.DeleteManager, OptionSettingManager.DeleteManager, MovieManager.DeleteManager, HeaderManager.DeleteManager,
            ShopManager.DeleteManager, LocalPushManager.DeleteManager, AdjustManager.DeleteManager, PurchaseManager.DeleteManager,
            BackActionManager.DeleteManager, DomainModelManager.DeleteManager, SceneManager.DeleteManager,
        ];
        // The deletions begin in list order but run side by side, so none may count on an earlier
        // one being finished.
        await Task.WhenAll(deletions.Select(delete => Settle(delete(cancellationToken))).ToArray());
        // Alone and last, so that the resources are still there while the other managers end.
        await Settle(ResourceManager.DeleteManager(cancellationToken));
    }

    /// <summary>What does not end properly must not keep the rest alive.</summary>
    static async Task Settle(Task end)
    {
        // Catches cancellation as well as faults, so the WhenAll calls over settled tasks do not
        // fail and shutdown goes on to its last step.
        try { await end; }
        catch (Exception fault) { Log.Error("shutdown", fault); }
    }

    /// <summary>Everything from the beginning: the first scene is built anew and boots.</summary>
    public static async Task RebootApplication()
    {
        // A source that nobody cancels, so the shutdown is not cut short by the token of a scene
        // that is itself ending.
        using var source = new CancellationTokenSource();
        await ShutdownApplication(source.Token);
        // Collects after the managers are deleted and before the new scene is built. A fault in
        // loading that scene goes to the caller; BootFailureNotice then enables its button again.
        Garbage.Collect();
        await FirstScene.Load();
    }
}
