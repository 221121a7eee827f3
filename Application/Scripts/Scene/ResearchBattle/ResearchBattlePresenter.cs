/*
 * Ties the progress model to the views by setting delegates on both sides, and drives the scene
 * from preparation to the result. Prepare joins everything first and then calls Initalize, which
 * already invokes some of those delegates. Start chooses between the staged path, with
 * transformation and fight, and going straight to the closing episode. Both lead to the result
 * scene, except that a debug run passes its stone to the debug menu instead.
 */
using Pelso.Scene.Research;
using Pelso.Scene.ResearchResult;

namespace Pelso.Scene.ResearchBattle;

/// <summary>Joins the flow to the views, starts it where the run stands, and leads on to the result.</summary>
public sealed class ResearchBattlePresenter(Roles roles, ResearchBattleScene.SceneArgs sceneArgs) : PresenterBase(roles)
{
    readonly ResearchBattleModelProgress _modelProgress = roles.Model<ResearchBattleModelProgress>();
    readonly ResearchBattleMainView _mainView = roles.View<ResearchBattleMainView>();
    readonly ResearchBattleCharaEffectFrontView _charaEffectFrontView = roles.View<ResearchBattleCharaEffectFrontView>();
    readonly ResearchBattleSkipView _skipView = roles.View<ResearchBattleSkipView>();
    readonly ResearchBattleCharaView _charaView = roles.View<ResearchBattleCharaView>();
    readonly ResearchBattleBackgroundView _backgroundView = roles.View<ResearchBattleBackgroundView>();
    readonly ResearchBattleFilterView _filterView = roles.View<ResearchBattleFilterView>();
    readonly ResearchBattleAdvView _advView = roles.View<ResearchBattleAdvView>();
    readonly ResearchBattleQuarvelView _quarvelView = roles.View<ResearchBattleQuarvelView>();
    readonly ResearchBattleQuarvelEffectView _quarvelEffectView = roles.View<ResearchBattleQuarvelEffectView>();

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        if (sceneArgs.IsDebug) ResearchBattleCommon.StopBGM();
        _modelProgress.CreateCancellationTokenSource(Token);
        // The main view has a source of its own, so Deactive can cancel its tasks while the
        // model's token stays alive for the episode and the server request.
        _mainView.CreateCancellationTokenSource(Token);
        // A resumed run gets its research log entry here; TaskResearchAdv deletes it at the end.
        if (sceneArgs.IsResume)
        {
            ResearchLogManager.CreateResearchResearch();
            ResearchLogManager.AddTurn();
        }
        // The three joins must come before Initalize, because it invokes ActionSetStagingData,
        // ActionQuarvelEffectInitilize and ActionSetDResearchBattleStart without a null check.
        JoinTransformation();
        JoinFight();
        JoinEpisode();
        _backgroundView.SetBackgroundObject(_modelProgress.Resources.GetBackgroundObject);
        await _charaEffectFrontView.TaskChaostone08Load();
        _modelProgress.Initalize();
        // Comes after Initalize, through which the main view has received its enemy and its battle
        // start row.
        await _mainView.TaskLoadLive2D();
    }

    public override Task Start(CancellationToken cancellationToken)
    {
        // In auto mode the player may not touch the screen for a long time, and the device must
        // not go to sleep meanwhile.
        if (_modelProgress.IsAuto) SleepManager.DisableSleep();
        // In debug this is true for any state. In a real run a state other than Quarvel or Battle
        // means that only the episode is left.
        var isStaged = _modelProgress.IsExecute(CResearchState.Quarvel) || _modelProgress.IsExecute(CResearchState.Battle);
        (isStaged ? TaskUpdate() : TaskResumeAdv()).Launch();
        // Returns while the launched flow is still running, so the scene does not wait here for
        // the whole ending.
        return Task.CompletedTask;
    }

    public override Task Leave(CancellationToken cancellationToken)
    {
        _modelProgress.Dispose();
        return Task.CompletedTask;
    }

    async Task TaskUpdate()
    {
        // Switched off before the fade; the model can switch it on again through
        // ActionSetMainCameraActive.
        _quarvelEffectView.SetMainCameraDeactive();
        await FadeResearchManager.FadeOut(Token);
        await _modelProgress.TaskProgressStart();
        if (sceneArgs.CreateChaostoneModel is { } staged) Debug.DebugMenu.DebugMenuScene.ToNextSceneResearchBattle(staged);
        else TaskMoveResult();
    }

    async Task TaskResumeAdv()
    {
        ResearchBattleCommon.StopBGM();
        await _modelProgress.TaskResearchAdv();
        TaskMoveResult();
    }

    void TaskMoveResult()
    {
        // Releases what TaskChaostone08Load fetched in Prepare, before the scene is left.
        _charaEffectFrontView.Chaostone08Release();
        ResearchResultScene.ToNextScene(sceneArgs.IsLoop);
    }

    void JoinTransformation()
    {
        var model = _modelProgress;
        (model.FuncTaskStartPlayable, model.FuncTaskEndPlayable) = (_quarvelEffectView.TaskPlayStartPlayableAsset, _quarvelEffectView.TaskPlayEndPlayableAsset);
        (model.ActionQuarvelEffectDisable, model.ActionSetMainCameraActive) = (_quarvelEffectView.QuarvelEffectDisable, _quarvelEffectView.SetMainCameraActive);
        (model.ActionQuarvelButtonDisplay, model.ActionManualClickQuarvel) = (_quarvelView.PlayAnimation, _quarvelView.ManualClickQuarvel);
        (model.ActionScreenTouchWithoutNext, model.ActionScreenTouchOff) = (_mainView.ScreenTouchActiveWithoutNext, _mainView.ScreenTouchOff);
        model.ActionQuarvelEffectInitilize = _quarvelEffectView.Initialize;
        _quarvelView.ActionButtonClick = model.QuarvelButtonClick;
        _mainView.SetQuarvelEffectSkipActive(model.QuarvelEffectSkipActive);
    }

    /// <summary>
    /// Besides the model's delegates this also joins views to each other: the character view drives
    /// the main view's progress and the front view's cut-ins, and the main view ends its waiting,
    /// without the model in between.
    /// </summary>
    void JoinFight()
    {
        var model = _modelProgress;
        (model.FuncPlayStaging, model.FuncPlaySkipOnOff) = (_charaView.PlayStaging, _skipView.TaskPlayOnOff);
        model.ActionPrepareFight = () =>
        {
            _backgroundView.PreparePictures();
            _charaView.PreparePictures();
        };
        // The fighters arrive only after the filter has been taken away.
        model.ActionFilterDeactive = () =>
        {
            _filterView.Deactive();
            _charaView.Arrive();
        };
        (_skipView.ActionSkip, _mainView.ActionAutoAction) = (model.Skip, model.SetAutoAction);
        (_charaView.ActionMainProgress, _charaView.FuncTaskCutin) = (_mainView.ActionProgress, _charaEffectFrontView.TaskPlayCutin);
        // The character view gets all the enemies, the main view only the first.
        model.ActionSetStagingData = data =>
        {
            _charaView.SetStagingData(data);
            _mainView.SetEnemy(data.EneySkeletonDataAssets[0]);
        };
        // The row's character id places the hero and also picks the colour, which the character
        // view knows and the main view is given.
        model.ActionSetDResearchBattleStart = start =>
        {
            _mainView.SetDResearchBattleStart(start);
            _charaView.PlaceHero((CChara)start.CharaId);
            _mainView.SetColour(_charaView.ColourOf((CChara)start.CharaId));
        };
        (_mainView.ActionSpineWaitRelease, _charaView.ActionBgFrontMaterialAlpha) = (_charaView.WaitRelease, _backgroundView.SetMaterialAlpha);
        _charaView.SetBackgroundZoom(_backgroundView.SetZoom);
    }

    void JoinEpisode()
    {
        (_modelProgress.FuncAdvPlay, _modelProgress.ActionDeactive) = (_advView.TaskAdvPlay, Deactive);
        // Connect is a static member of the interface, so it is called on the interface's name
        // with the model as an argument.
        CommonComponent.ResearchLog.IResearchLogModel.Connect(_modelProgress, _advView);
        _advView.SetResearchLogOpenTask(_modelProgress.TaskOpenLog);
    }

    /// <summary>After a skip the cut-in may still be playing.</summary>
    void Deactive()
    {
        // Hiding the objects alone would not end the main view's running tasks, so they are
        // cancelled first. The episode view is missing from the list below because it plays next.
        _mainView.TaskCancel();
        foreach (var view in (ViewBase[])[_mainView, _charaEffectFrontView, _skipView, _charaView, _backgroundView, _filterView, _quarvelView])
            view.Object.SetActive(false);
    }
}
