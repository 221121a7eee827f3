/*
 * Wires models and views together by handing each the methods of the others as delegates, so that
 * they need not know one another. ServeContracts and ServeRun go by interface and reach whatever
 * implements it; the Join methods link particular partners, one theme at a time. Prepare calls
 * them once, after the run's data is loaded and before the first display. Most links are plain
 * assignments, where a later one replaces the earlier, but a few add handlers and would double up
 * if run again.
 */
using Pelso.CommonComponent.ResearchLog;
using Pelso.CommonComponent.ResearchRequestList;

namespace Pelso.Scene.Research;

/// <summary>Who answers whose call, by theme.</summary>
public partial class ResearchPresenter
{
    /// <summary>What every model may ask for, whichever run is played.</summary>
    protected void ServeContracts(ResearchProgressUserData.DataAdv episodes)
    {
        var values = Model<ResearchModelParamValue>();
        // Leave goes through the same set to cancel and dispose, so a part that implements the
        // interface is covered at both ends.
        foreach (var part in All<IResearchCancelletion>()) part.CreateCancellationTokenSource(Token);
        // Models write their values to this one model, and it holds the setters of the views, so a
        // model needs no knowledge of who displays a value.
        foreach (var view in All<IResearchViewIntoValue>()) values.SetViewActions(view.SetParameterValue);
        foreach (var model in All<IResearchModelCommandAction>()) Switcher.AddCommandAction(model.Command, model.CommandAction);
        // The episode data is neither a model nor a view, so All does not find it. It is appended
        // by hand here and in the next two loops.
        foreach (var model in All<IResearchModelParamValue>().Append(episodes)) model.SetParamValue = values.SetParamaterValue;
        foreach (var model in All<IResearchModelUIController>().Append(episodes)) model.FuncTaskUIController = Router.TaskUi;
        foreach (var model in All<IResearchModelEffectController>().Append(episodes)) model.FuncTaskPlayParameter = Router.TaskPlayParameter;
        foreach (var model in All<IResearchModelLive2D>()) model.ActionSetChrLive2D = Charas.SetChrLive2D;
        // Setting and disposing are handed over as a pair, so that a model which claims the back
        // key can also give it up.
        foreach (var model in All<IResearchModelBackKey>())
            (model.ActionSetBackKeyType, model.ActionDisposeBackKeyAction) = (Switcher.SetBackKeyType, Switcher.DisposeBackKeyAction);
    }

    /// <summary>
    /// The router is given one target for each layer: the main view, the characters and the
    /// background. The main view also gets direct links to the characters, for calls that don't
    /// pass through the router.
    /// </summary>
    protected void JoinLayers()
    {
        (Router.FuncTaskMainUi, Router.FuncTaskMainUiParameter) = (Main.TaskUIController, Main.TaskPlayParameter);
        (Router.FuncTaskCharaUi, Router.FuncTaskBack) = (Charas.TaskUIController, Back.TaskUIController);
        (Main.FuncTaskSupportAnimPlay, Main.ActionLive2DSet) = (Charas.TaskUiPlaySupport, Charas.SetChrLive2D);
        Main.ActionHeroSpeech = Charas.LeaveRoomForSpeech;
        Main.TouchScreenActive(false);
        Back.Initialize();
    }

    protected void JoinLog()
    {
        var log = Model<ResearchModelLog>();
        // The view is connected before the log is initialized, and the task that opens the log is
        // given out last, when both are done.
        IResearchLogModel.Connect(log, Main);
        log.Initialize();
        Episodes.SetResearchLogOpenTask(log.TaskOpenLog);
    }

    protected void JoinEpisodes(ResearchProgressUserData.DataAdv episodes)
    {
        (episodes.FuncTaskAdvPlay, episodes.FuncGetAreaSupportCard) = (Episodes.TaskAdvPlay, Area.GetAreaSupportCard);
        // Several views may have something to hide, so they are added with +=; a plain assignment
        // would keep the last one alone. Calling this method twice on the same episodes would hide
        // each view twice.
        foreach (var view in All<IResearchViewLive2DHide>()) episodes.ActionLive2DHide += view.Live2DHide;
    }

    /// <summary>
    /// Hands out what belongs to the current run, so State must be set. The tie to the turn
    /// controller is here too: a model reports the end of a turn through ActionTurnEnd.
    /// </summary>
    void ServeRun()
    {
        var run = State.ResearchModel;
        // One settings object is shared by the models that take it, so they go by the same cards.
        var settings = new ResearchAutoSkipData(run.MainCardModel, run.GetResearchSupportCardModelCollection());
        State.Adv.ClassType = run.MainCardModel.CharaModel.ClassModel.ClassType;
        foreach (var model in All<IResearchModelProgress>()) (model.ActionTurnEnd, model.ResearchProgressUserData) = (Progress.NotificationTurnEnd, State);
        foreach (var model in All<IResearchModelAutoSkipData>()) model.ResearchAutoSkipData = settings;
        foreach (var model in All<IResearchModelProgressMonitorControl>()) model.ActionProgressMonitorControl = Progress.DisplayMoveAction;
        foreach (var model in All<IResearchModelLoopConfirm>()) model.ActionLoopConfirmLock = Loop.LoopConfirmLock;
        foreach (var model in All<IResearchModelCommandEndAction>()) model.ActionCommandEndAction = Auto.SetAutoLock;
        Progress.FuncTaskAcquireChaoskillDialog = Model<ResearchModelAcquireChaoskill>().TaskCheckAcquireChaoskill;
        Progress.ActionSetTargetCheckLatterHalf = Main.SetTargetCheckLatterHalf;
        // The chained assignment gives both models the same method, so help opened from the turns
        // and from the requests works alike.
        Progress.ActionSetHelpCarousel = Request.ActionSetHelpCarousel = Model<ResearchModelHelp>().SetCarouselType;
    }

    void JoinCharacters()
    {
        (State.Live2D.ActionPlaySerif, State.ActionSetLive2D) = (Main.DisplayChrBalloon, Charas.SetChrLive2D);
        (Progress.FuncTaskSupportAnimPlay, Progress.ActionEnabledSwitchTouchArea) = (Charas.TaskUiPlaySupport, Charas.EnabledSwitchTouchArea);
        // The way back: a touch on a character goes to the turn controller, which decides on the
        // change of line.
        Charas.ActionTouchArea = Progress.ActionSelifChange;
    }

    void JoinPlaces()
    {
        // The loop uses just the number of support cards. Each card adds one icon to the main
        // display and another to the replay display, so 6 cards make 12 icons.
        foreach (var _ in State.ResearchModel.GetResearchSupportCardModelCollection())
        {
            Main.AddSdIconObject(State.ResourceHandler.CreateSdIconView());
            Main.SetCommandSelectSdIconReplay(State.ResourceHandler.CreateSdIconView());
        }
        Main.SetCommandSelectAreaLogo(State.Sprites.GetArea02Logo());
        (Main.ActionAreaPlaceConfirm, Main.ActionChangeBgSprite) = (Area.AreaPlaceConfirm, Area.ChangeBgSprite);
        // The replay and the requests get this same method further down, so previews of energy
        // from the three sources all end in Area.
        Main.ActionRedictionEnegyGauge = Area.SetRedictionEnegyGauge;
        (Area.ActionRefreshAreaPlaceData, Area.ActionClearPrediction) = (Main.RefreshAreaPlaceDisplay, Main.ClearAreaPlaceSelect);
        (Area.ActionClearAreaButtonAnimation, Area.SetBackActionType) = (Main.ClearAreaButtonAnimation, BackButton.SetBackActionType);
        // Area and the back button change the background through the same method as the main
        // display does by way of Area.
        Area.ActionChangeBgSprite = BackButton.ActionChangeBgSprite = Back.SetBackgroundSprite;
        // Added, not assigned: JoinReplay adds a second action to the same list, after this one.
        BackButton.AddUIInAfterAction(Main.ClearAreaButtonAnimation);
        Progress.ActionTurnStartRefreshAreaPlace = Area.RefreshAreaPlaceData;
    }

    /// <summary>
    /// A replay confirms through the same Area method as a choice made on the main view, so both
    /// follow one path. The methods that read the selection come from Area too, and those that show
    /// it from the main view.
    /// </summary>
    void JoinReplay()
    {
        (Replay.FuncGetSelectedAreaParameter, Replay.FuncGetResearchAreaSupportCard) = (Area.GetSelectedAreaParameter, Area.GetResearchAreaSupportCard);
        (Replay.ActionConfirmArea, Replay.ActionClearEnegy) = (Area.AreaPlaceConfirm, Area.SetRedictionEnegyGauge);
        (Replay.ActionSetReplayDisplay, Replay.ActionSetReplayData) = (Main.SetCommandSelectReplayDisplay, Main.SetCommandSelectReplayData);
        Replay.ActionReplayEmotionPrediction = Main.SetCommandSelectReplayEmotionPrediction;
        BackButton.AddUIInAfterAction(Replay.SetEmotionPrediction);
        Progress.ActionAreaReplayDisplay = Replay.SetDisplayAreaReplay;
    }

    /// <summary>
    /// Links run both ways: the request model pushes icons, reserves and corrections to the main
    /// view, and the main view asks it for the reserve and reports when one is achieved.
    /// </summary>
    void JoinRequests()
    {
        IResearchRequestListModel.Connect(Request, Main);
        Request.ActionSetPanelReserveIcon = Main.SetResearchRequestPanelReserveIcon;
        Request.ActionSetRequestEffectValueCorrection = Main.SetResearchEffectValueCorrection;
        (Request.ActionSetRequestReserveData, Request.ActionSetReserveAchieved) = (Main.SetResearchRequestReserveData, Main.SetResearchRequestReserveAchieved);
        Request.ActionSetRequestListButtonReserve = Main.SetReserachRequestButtonReserve;
        Request.ActionSetSupportEpUpActive = Main.SetRightTopSupportEpUpActive;
        (Request.ActionSetConsumeEnegy, Request.SetBackActionType) = (Area.SetRedictionEnegyGauge, BackButton.SetBackActionType);
        (Main.FuncGetRequestReserve, Main.ActionSetRequestReserveAchieved) = (Request.GetRequestReserveData, Request.SetActionSetReserveAchieved);
        // Lets the run's data refresh the list by the same method that ShowRun uses to fill it the
        // first time.
        State.ActionSetRequestList = Request.ResearchRequestListSetData;
    }

    void JoinModes()
    {
        Auto.AddModels(All<IResearchModelAuto>());
        // Auto, skip and loop each colour their button through this one method of the main view.
        Auto.ActionSetButtonColorIndex = Skip.ActionSetButtonColorIndex = Loop.ActionSetButtonColorIndex = Main.SetRightBottomButtonColorIndex;
        (Auto.ActionSetDoubleSpeed, Auto.ActionSetTextBoxTouchWait) = (Auto.SetDoubleSpeed, Main.SetTextBoxTouchWait);
        // Must follow the assignment of ActionSetDoubleSpeed above, which sets Auto's own handler;
        // in the other order the assignment would drop the views.
        foreach (var view in All<IResearchViewDoubleSpeed>()) Auto.ActionSetDoubleSpeed += view.SetPlaySpeed;
        (Progress.ActionAutoRestart, Progress.ActionAutoTargetCheck) = (Auto.Restart, Auto.AutoTargetCheck);
        (Area.ActionAutoSetAreaPlace, Main.ActionTargetCheckAutoResume) = (Main.SetAutoSetAreaPlace, Auto.ResumeAuto);
        // Choosing an area by hand stops auto play.
        Main.SetAreaBtnActionAutoStop(Auto.AutoStop);
        Model<ResearchModelAutoTargetCheck>().ActionIgnitionAutoTargetCheckNext = Main.IgnitionAutoTargetCheckNext;
        Loop.ActionSetAutoFromLoopConfirm = Auto.SetAutoFromLoopConfirm;
        (State.Adv.FuncIsSkipEpType, State.Adv.FuncIsSkipReadType) = (Skip.IsSkipEpType, Skip.IsSkipReadType);
        (State.Adv.FuncGetSkipChoiceType, State.Adv.FuncGetAutoChoiceManual) = (Skip.GetSkipChoiceType, Auto.GetIsAutoChoiceManual);
    }

    void JoinSwitcher()
    {
        // Set before SetViewClickObserverAction, so that the handler is in place when the view
        // connects its buttons.
        Main.ButtonAction = Switcher.ActionButtonSubscribe;
        Main.SetViewClickObserverAction();
        Main.SetBackKeyOneshotAction(Switcher.SetBackKeyViewAction);
        Main.SetBackKeyReleaseAction(Switcher.DisposeBackKeyAction);
        (Switcher.ActionAutoStop, Switcher.ActionSetAutoCommandAction, Switcher.FuncGetIsLoopAutoStop) =
            (Auto.AutoStop, Auto.SetCommandAction, Loop.IsLoopAutoStop);
        (Switcher.ActionAutoLock, Switcher.ActionAutoUnlock) = (Auto.SetAutoLock, Auto.ReleaseAutoLock);
        Switcher.SetBackkeyCancelCancellation(Token);
        Model<ResearchModelSetting>().ActionScreenTouchActive = Switcher.SetActionDisable;
        Progress.ActionSetSwitcherDisable = Switcher.SetSwitcherActiveDisable;
        // Turns and requests reset the switcher's exclusive state through the same method.
        Progress.ActionSetExclusiveReset = Request.ActionSetExclusiveReset = Switcher.SetExclusiveReset;
    }
}
