/*
 * Runs the research screen from loading to the next scene. Prepare creates State, loads its
 * assets, calls the wiring methods and ends with ShowRun, which fills the display. Start then
 * launches the turn loop without waiting for it, and when the loop ends the battle scene follows.
 * Leave stops auto play and cancels the parts that run tasks. The views are fetched once at
 * construction, while the models are looked up by type at each use.
 */
namespace Pelso.Scene.Research;

/// <summary>The one place where the run's models and views meet. It joins them once, starts the turns, and leads on when the run is over.</summary>
public partial class ResearchPresenter(Roles roles, ResearchScene.SceneArgs sceneArgs) : PresenterBase(roles)
{
    /// <summary>
    /// Null until Prepare sets it, despite its type; wiring and display code that reads it must run
    /// after that.
    /// </summary>
    protected ResearchProgressUserData State { get; private set; } = null!;

    protected ResearchMainView Main { get; } = roles.View<ResearchMainView>();
    protected ResearchCharaView Charas { get; } = roles.View<ResearchCharaView>();
    protected ResearchBackView Back { get; } = roles.View<ResearchBackView>();
    protected ResearchAdvView Episodes { get; } = roles.View<ResearchAdvView>();

    /// <summary>
    /// Searches the models at each access and takes the first match, a subclass included. If none
    /// was added, First throws InvalidOperationException.
    /// </summary>
    protected ResearchModelProgressController Progress => Model<ResearchModelProgressController>();
    protected ResearchModelSwitcher Switcher => Model<ResearchModelSwitcher>();
    protected ResearchModelUIEffectController Router => Model<ResearchModelUIEffectController>();
    protected ResearchModelArea Area => Model<ResearchModelArea>();
    protected ResearchModelAreaReplay Replay => Model<ResearchModelAreaReplay>();
    protected ResearchModelRequest Request => Model<ResearchModelRequest>();
    protected ResearchModelBackBtn BackButton => Model<ResearchModelBackBtn>();
    protected ResearchModelAutoBtn Auto => Model<ResearchModelAutoBtn>();
    protected ResearchModelSkipBtn Skip => Model<ResearchModelSkipBtn>();
    protected ResearchModelLoop Loop => Model<ResearchModelLoop>();

    /// <summary>Taps stay blocked until the first commands are there.</summary>
    public override async Task Prepare(CancellationToken cancellationToken)
    {
        ResearchCommon.SystemScreenTapEnable(true);
        ResearchCommon.StopBGM();
        // A run handed over by the caller comes before the one held by the domain models. One of
        // the two has to exist.
        State = new(sceneArgs.ResearchModel ?? DomainModelManager.GetResearchModel()!);
        Progress.ResearchEpModel = sceneArgs.ResearchEpModel;
        // The two loads run side by side, and both must be done before the wiring, which already
        // reads sprites and skeletons from State.
        await Task.WhenAll(State.TaskLoadResource(Token), State.TaskLoadLive2D(Token));
        ServeContracts(State.Adv);
        ServeRun();
        JoinLayers();
        JoinEpisodes(State.Adv);
        JoinCharacters();
        JoinPlaces();
        JoinReplay();
        JoinRequests();
        JoinModes();
        JoinSwitcher();
        JoinLog();
        JoinEffects();
        // Comes last because it initializes the models, and the callbacks they may use must be
        // joined by then.
        ShowRun();
    }

    public override Task Start(CancellationToken cancellationToken)
    {
        // The task covers the whole run, so it is launched and not awaited; Start would otherwise
        // not finish until the run was over.
        TaskUpdate().Launch();
        return Task.CompletedTask;
    }

    public override Task Leave(CancellationToken cancellationToken)
    {
        Auto.EndMonitor();
        foreach (var part in All<IResearchCancelletion>())
        {
            // Cancel first, then dispose: a CancellationTokenSource can't be cancelled once it is
            // disposed.
            part.TaskCancel();
            part.Dispose();
        }
        ScreenTapManager.OverrideReset();
        return Task.CompletedTask;
    }

    /// <summary>A variant of the screen may have brought a class of its own for it.</summary>
    protected TModel Model<TModel>() => Roles.Models.Models.OfType<TModel>().First();

    /// <summary>The models, then the views.</summary>
    protected IEnumerable<TContract> All<TContract>() => Roles.Models.Models.OfType<TContract>().Concat(Roles.Views.Views.OfType<TContract>());

    async Task TaskUpdate()
    {
        // Returns when the run has no more turns to play, so what follows happens once, at its
        // end.
        await Progress.TaskUpdate();
        ResearchCommon.SystemScreenTapEnable(false);
        // The loop setting is read here, at the end, so a change made during the run still counts.
        ResearchBattle.ResearchBattleScene.ToNextScene(false, Loop.IsLoopActive);
    }

    /// <summary>
    /// The first display, in order: the turn controller gets State, then places, characters and
    /// background are set, and the requests are filled. The replay and the auto, skip and loop
    /// modes are started after the things they act on.
    /// </summary>
    void ShowRun()
    {
        Progress.Initialize(State);
        Area.CreatePlaceParameters(Main.SetPlaceData);
        Area.CreateAreaPlaceSupportData();
        Charas.SetMainLive2D(State.MainLive2D);
        Back.SetBackgroundSprite(State.Sprites.AreaSprite);
        Main.SetClearSdVaroIcon(true);
        Request.Initialize();
        Request.ResearchRequestListSetData(State.ResearchModel.GetResearchRequestList());
        Main.SetRightTopSupportEpUpActive(State.ResearchModel.HasSupportEpOccurrenceBonus);
        Model<ResearchModelHoliday>().SetDirection();
        Replay.Initialize();
        Auto.MonitorStart();
        Auto.Initialize();
        Skip.Initialize();
        Loop.Initialize();
        Main.SetScreenTapOverride();
    }
}
