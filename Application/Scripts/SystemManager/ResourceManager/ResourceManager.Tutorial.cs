/*
 * Fetches a new player's content in the background, in the order in which the tutorial's screens
 * need it, and lets a screen wait for its share. StartDownloadTutorialBack replaces any earlier
 * download with a new one that has its own cancellation source. DownloadTutorialBack raises
 * _currentTutorialDownloadProgress after each finished step, and WaitTutorialDownload watches that
 * value frame by frame. For a player who comes back in mid-tutorial, Tutorial instead puts
 * together one set for the step reached.
 */
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Downloads;
using Pelso.Rules;
using static Pelso.Utility.PelsoPathGetter;

namespace Pelso.SystemManager;

/// <summary>A new player starts before the content is there: the tutorial's screens come just in time, and all else behind them.</summary>
public sealed partial class ResourceManager
{
    TutorialDownloadProgress _currentTutorialDownloadProgress = TutorialDownloadProgress.None;
    /// <summary>
    /// Null before the first start and after a stop. A download that has finished or failed keeps
    /// its source, so WaitTutorialDownload has to look at the task as well.
    /// </summary>
    CancellationTokenSource? _downloadTutorialBackCancellationTokenSource;
    /// <summary>
    /// Begins as a completed task, so that IsFaulted can be read before anything was started.
    /// </summary>
    Task _downloadTutorialBack = Task.CompletedTask;

    /// <summary>How far the download behind the tutorial has come: everything up to that screen is there.</summary>
    public enum TutorialDownloadProgress
    {
        /// <summary>
        /// Stages are compared with &gt;=, so the numbers must rise in the order in which
        /// DownloadTutorialBack reaches them. With 42 reached, a wait for GashaTop (41) returns at
        /// once, while one for ResearchDeck (51) goes on. None lies below all the others.
        /// </summary>
        None = -1, System = 0, PrologueAdv1 = 1, PrologueAdv2 = 2, PrologueAdv3 = 3, PrologueAdv4 = 4, OpMovie = 11, StoryMainAdv1 = 21,
        StoryMainAdv2 = 22, HomeTop = 31, GashaTop = 41, GashaIngame = 42, ResearchDeck = 51, ResearchIngame = 52, ResearchResult = 53,
        TitleTop = 71, TitleDownload = 72, End = 999,
    }

    public static TutorialDownloadProgress CurrentTutorialDownloadProgress =>
        IsReady ? Manager._currentTutorialDownloadProgress : TutorialDownloadProgress.None;

    /// <summary>What a player needs who comes back to this step.</summary>
    public static DownloadDeckProgress GetDownloadDeckProgressTutorial(CMainTutorialProgress mainTutorialProgress) => DeckOf(Tutorial(mainTutorialProgress));

    /// <summary>
    /// The numeric order of the steps decides what is added to the step's own files. GashaTop
    /// itself is not yet past the draw, so it gets no card files; from ResearchDeck on both card
    /// lists are in. A defined step without a case adds no files of its own, and an undefined value
    /// throws.
    /// </summary>
    internal static AssetFamily Tutorial(CMainTutorialProgress mainTutorialProgress)
    {
        var ofStep = mainTutorialProgress switch
        {
            CMainTutorialProgress.HomeTop1 or CMainTutorialProgress.HomeTop2 => HomeTopResources,
            CMainTutorialProgress.GashaTop => GashaTopResources,
            CMainTutorialProgress.GashaIngame => GashaIngameResources,
            CMainTutorialProgress.ResearchDeck => ResearchDeckResources,
            CMainTutorialProgress.ResearchIngame => ResearchIngameResources,
            CMainTutorialProgress.ResearchResult => ResearchResultResources,
            _ => Enum.IsDefined(mainTutorialProgress) ? [] : throw Unlisted.Value(mainTutorialProgress, nameof(mainTutorialProgress)),
        };
        var hasDrawn = mainTutorialProgress > CMainTutorialProgress.GashaTop;
        return new(
            [
                .. SystemResources, .. ofStep, .. hasDrawn ? TutorialCardResources : [],
                .. mainTutorialProgress >= CMainTutorialProgress.ResearchDeck ? GetTutorialCardResourcePaths() : [],
            ],
            [
                ServerDataBasePath, StringTableBasePath, ScenarioDataBasePath, SystemBasePath, Carousel01BasePath,
                .. hasDrawn ? GashaIngameDirectories : [],
            ]);
    }

    public static void StartDownloadTutorialBack()
    {
        // Has to come first: once the field is overwritten, the earlier download could no longer
        // be cancelled and would go on writing its progress beside the new one.
        StopDownloadTutorialBack();
        var source = CancellationTokenSource.CreateLinkedTokenSource(CancellationTokenOnDeleteSystem);
        Manager._downloadTutorialBackCancellationTokenSource = source;
        // Nothing awaits the task here. It is kept so that WaitTutorialDownload can see a failure
        // and report its cause.
        Manager._downloadTutorialBack = Manager.DownloadTutorialBack(source.Token);
        Manager._downloadTutorialBack.Forget("download behind the tutorial");
    }

    /// <summary>Shows the loading screen and holds taps, unless the download has come so far already.</summary>
    public static async Task WaitTutorialDownload(TutorialDownloadProgress stage, CancellationToken cancellationToken)
    {
        if (CurrentTutorialDownloadProgress >= stage) return;
        using var taps = ScreenTapManager.HoldTap();
        using var loading = HoldNowLoading();
        var manager = Manager;
        // It may have failed unseen, or have been stopped by a call that then failed.
        if (manager._downloadTutorialBackCancellationTokenSource == null || manager._downloadTutorialBack.IsFaulted) StartDownloadTutorialBack();
        manager._troubles.IsScreenWaiting = true;
        // A failed download would never reach the stage, so a fault ends the wait too. The task is
        // read from the field each frame, so a download started meanwhile is the one watched. The
        // finally takes the mark back even when the wait is cancelled.
        try { await Frames.Until(() => CurrentTutorialDownloadProgress >= stage || manager._downloadTutorialBack.IsFaulted, cancellationToken); }
        finally { manager._troubles.IsScreenWaiting = false; }
        // Below the stage the wait can only have ended by a fault, so there is an exception; its
        // inner one is the real cause, without the task's wrapping. A fault that comes after the
        // stage was reached is not reported here.
        if (CurrentTutorialDownloadProgress < stage) await BootManager.ReportFailure(manager._downloadTutorialBack.Exception!.InnerException!, canStay: false);
    }

    public static void StopDownloadTutorialBack()
    {
        // Makes a stop without a running download, or a second stop, do nothing.
        if (Manager._downloadTutorialBackCancellationTokenSource is not { } source) return;
        source.Cancel();
        source.Dispose();
        // Tells the next WaitTutorialDownload to start anew. The progress already reached is not
        // reset here.
        Manager._downloadTutorialBackCancellationTokenSource = null;
        SoundManager.DeleteInterruptedCriFiles();
    }

    /// <summary>
    /// The first step reports StoryMainAdv2 (22) at once, so waits for any stage from System (0) to
    /// 22 end together when the system files are there.
    /// </summary>
    async Task DownloadTutorialBack(CancellationToken cancellationToken)
    {
        (IReadOnlyList<string> Files, IReadOnlyList<string> Folders, TutorialDownloadProgress Reached)[] steps =
        [
            (SystemResources, [], TutorialDownloadProgress.StoryMainAdv2),
            (HomeTopResources, [], TutorialDownloadProgress.HomeTop),
            (GashaTopResources, [], TutorialDownloadProgress.GashaTop),
            ([.. GashaIngameResources, .. TutorialCardResources], GashaIngameDirectories, TutorialDownloadProgress.GashaIngame),
            (ResearchDeckResources, [], TutorialDownloadProgress.ResearchDeck),
            (ResearchIngameResources, [], TutorialDownloadProgress.ResearchIngame),
            (ResearchResultResources, [], TutorialDownloadProgress.ResearchResult),
            (TitleTopSceneResources, [], TutorialDownloadProgress.TitleTop),
            (TitleDownloadSceneResources, [], TutorialDownloadProgress.TitleDownload),
        ];
        foreach (var (files, folders, reached) in steps)
        {
            await Fetch(CreateDeck(files, folders));
            // Set only after the fetch has ended. If the files for ResearchDeck fail, the progress
            // stays at GashaIngame (42), and screens up to there still open.
            _currentTutorialDownloadProgress = reached;
        }
        // Functions rather than finished sets: each family is put together just before its own
        // fetch, after the check that the models are ready. The progress stays at TitleDownload
        // (72) until all of these and the folders are done.
        foreach (var family in (Func<AssetFamily>[])[Backgrounds, Cards, Chaostones, Live2D, SDs])
        {
            // At a restart the models go a moment before this download is stopped.
            if (!DomainModelManager.IsReady) await Frames.Until(static () => DomainModelManager.IsReady, cancellationToken);
            await Fetch(DeckOf(family()));
        }
        foreach (var folder in (string[])[ServerDataBasePath, .. _foldersForEverybody])
            await Fetch(GetDownloadDeckProgressDirectory(folder));
        _currentTutorialDownloadProgress = TutorialDownloadProgress.End;

        Task Fetch(DownloadDeckProgress deck) => DownloadInternal(deck, false, false, isWaitedFor: false, cancellationToken);
    }
}
