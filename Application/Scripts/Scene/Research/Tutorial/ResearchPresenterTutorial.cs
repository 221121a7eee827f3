/*
 * Wires the models, the main view and the tutorial overlay together, then starts the script.
 * Prepare loads the resources first, because the Join methods and the Initialize calls take
 * sprites and icons from them. The links run in a circle: the script starts an effect in a model,
 * the model calls back into the script's wait methods, and these speak and release the effect.
 * Taps on the overlay reach the script through ButtonAction. Start only launches the run, and
 * Leave disposes the resources at the end.
 */
namespace Pelso.Scene.Research.Tutorial;

/// <summary>Joins the practice run to the run screen. Buttons, modes and the back key stay without an answer.</summary>
public sealed class ResearchPresenterTutorial(Roles roles, ResearchScene.SceneArgs sceneArgs, ResearchProgressUserDataTutorial data)
    : ResearchPresenter(roles, sceneArgs)
{
    readonly ResearchResourceHandler _resourceHandler = new();
    readonly ResearchTutorialView _tutorialView = roles.View<ResearchTutorialView>();

    ResearchModelProgressControllerTutorial Script => Model<ResearchModelProgressControllerTutorial>();
    ResearchModelAreaTutorial Places => Model<ResearchModelAreaTutorial>();
    ResearchModelRequestTutorial Requests => Model<ResearchModelRequestTutorial>();

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        ResearchCommon.StopBGM();
        // The request list is registered before the load below, so that its resources can be
        // loaded along with the rest.
        data.SetRequestListResource(_resourceHandler, Requests.ResearchRequestList);
        await data.TaskLoadResource(_resourceHandler, Token);
        ServeContracts(data.Adv);
        JoinLayers();
        JoinEpisodes(data.Adv);
        JoinLog();
        JoinEffectLayers();
        Effects.InitializeRenderSpine(data.SkeletonDataAsset.GetSkeletonDataAsset(data.MainCard.CardId));
        Effects.SetCardIcon(_resourceHandler.CreateCardIcon01View);
        Effects.SetTutorial();
        BackEffects.SetPartBandColor(data.AreaModel.Area);
        Main.HiddenTutorialUnnecessaryParts();
        Main.SetTutorialScreenOverride();
        Main.SetTextBoxTouchWait(true);
        Main.SetRightTopSupportEpUpActive(false);
        Main.SetResearchRequestReserveData(data.Attribute.AttributeValueSet);
        JoinPlaces();
        JoinReplay();
        JoinOutcomes();
        JoinOverlay();
        // Reads the main card's icon from the loaded sprites, so it cannot move above the load.
        Requests.Initialize(Main);
        // Comes last because it sends the first energy, attribute and turn values to the layers
        // joined above.
        Script.Initialize();
    }

    public override Task Start(CancellationToken cancellationToken)
    {
        // The run is not awaited: Start returns a completed task while the script plays on.
        Script.TaskUpdate().Launch();
        return Task.CompletedTask;
    }

    public override async Task Leave(CancellationToken cancellationToken)
    {
        await base.Leave(cancellationToken);
        // Disposed only after the base class has left, so the resources outlast its work. If the
        // base call throws, this line is not reached.
        _resourceHandler.Dispose();
    }

    void JoinPlaces()
    {
        // One portrait for each support card; the overlay gets its own set on the next line, as do
        // its replay icons in JoinReplay.
        CreatePortraits(data.SupportCards.Count).ForEach(Main.AddSdIconObject);
        _tutorialView.AddSdIconObject(CreatePortraits(2 * ResearchTutorialAreaBtn.IconsOfSpot));
        Main.SetCommandSelectAreaLogo(data.Sprite.GetArea02Logo());
        (Main.ActionAreaPlaceConfirm, Main.ActionLive2DSet) = (static _ => { }, static _ => { });
        (Main.ActionChangeBgSprite, Main.ActionRedictionEnegyGauge) = (Places.ChangeBgSprite, Places.SetRedictionEnegyGauge);
        (Places.ActionRefreshAreaPlaceData, Places.ActionAutoSetAreaPlace) = (Main.RefreshAreaPlaceDisplay, Main.SetAutoSetAreaPlace);
        Places.ActionClearAreaButtonAnimation = Main.ClearAreaButtonAnimation;
        // Added with += so that one call clears both the main view and the overlay. A later plain
        // assignment would drop this handler.
        Places.ActionClearAreaButtonAnimation += _tutorialView.SetSpotRedClearSelected;
        Places.ActionChangeBgSprite = Back.SetBackgroundSprite;
        // The callbacks above are assigned before Places creates and sets its data, so they are
        // there if that work calls them.
        Places.CreatePlaceParameters(Main.SetPlaceData);
        Places.CreateAreaPlaceSupportData();
        Places.SetAreaPlaceData();
    }

    void JoinReplay()
    {
        // Made directly and not through CreatePortraits, so Places does not switch this icon on
        // with the others.
        Main.SetCommandSelectSdIconReplay(_resourceHandler.CreateSdIconView());
        _tutorialView.AddReplaySdIconObject(CreatePortraits(data.SupportCards.Count));
        (Replay.FuncGetSelectedAreaParameter, Replay.FuncGetResearchAreaSupportCard) = (Places.GetSelectedAreaParameter, Places.GetResearchAreaSupportCard);
        (Replay.ActionSetReplayDisplay, Replay.ActionSetReplayData) = (Main.SetCommandSelectReplayDisplay, Main.SetCommandSelectReplayData);
        // Main already has its handler from the line above; this one gives the same cards to the
        // overlay.
        Replay.ActionSetReplayData += (_, cards) => _tutorialView.SetReplaySupportCardDatas(cards);
        // An empty handler, so the practice run shows no emotion prediction and the call still has
        // a target.
        Replay.ActionReplayEmotionPrediction = static _ => { };
        Replay.Initialize();
    }

    /// <summary>
    /// Joins both directions: the script gets the effects it starts, and Places and Requests get
    /// the script's methods to call when an effect pauses. The two must be kept in step, since a
    /// paused effect goes on only when its wait method releases it.
    /// </summary>
    void JoinOutcomes()
    {
        (Script.ActionAreaConrifm, Script.ActionDebugSet) = (Places.AreaPlaceConfirm, Places.DebugSet);
        (Script.ActionChangeBgSprite, Script.FuncGetReplaySuuportCard) = (Back.SetBackgroundSprite, Places.GetReplaySuuportCard);
        (Script.ActionAreaReplayDisplay, Script.ActionForceHiddenReplay) = (Replay.SetDisplayAreaReplay, () => Main.SetCommandSelectReplayDisplay(false));
        (Script.FuncAreaSuccessEffect, Script.FuncResearchRequestEffect) = (Places.TaskAreaSuccessEffect, Requests.TaskResearchRequestEffect);
        Places.SetTaskSpotEffectWait(Script.TaskSpotEffectWait);
        Places.SetTaskSkillEffectWait(Script.TaskSkillEffectWait);
        Places.SetTaskReplayEffectWait(Script.TaskReplayEffectWait);
        Places.SetTaskBondEffectWait(Script.TaskBondEffectWait);
        Requests.SetTaskResearchRequestEffectWait(Script.TaskResearchRequestEffectWait);
    }

    void JoinOverlay()
    {
        var overlay = _tutorialView;
        overlay.Active(true);
        overlay.CancellationToken = Token;
        // The handler is not told which button was tapped. The script relies on the overlay to
        // leave only the intended control open to taps.
        overlay.SetButtonAction(Script.ButtonAction);
        overlay.SetAreaBtnSprite(data.Sprite.GetArea02Logo());
        overlay.SetSpotBtnData(Places.SpotDatas);
        // Needs at least one spot in Places, so JoinPlaces has to run first.
        overlay.SetReplayPlaceDta(Places.SpotDatas[0]);
        Main.SetRequestListReciveButtonOverride(overlay.SetRequestListReciveOverride);
        (Places.ActionSetSupportCardDatas, Places.ActionSetTextMaskTextBox) = (overlay.SetSupportCardDatas, overlay.SetText);
        (Script.FuncTaskMaskOn, Script.FuncTaskMaskOff, Script.ActionDisplayFinger) = (overlay.TaskPlayMaskOn, overlay.TaskPlayMaskOff, overlay.DisplayFinger);
        (Script.ActionSetBottomNum, Script.ActionSetEnegyFix) = (overlay.SetBottomNum, overlay.SetEnegyFix);
        (Script.ActionSetAreaBtnEnable, Script.ActionSetReplayBtnEnable) = (overlay.SetAreaButtonEnabled, overlay.SetReplayButtonEnabled);
        (Script.ActionSetSpotFingerAttribute, Script.FuncGetRectTransform) = (overlay.SetSpotFingerAttribute, overlay.GetMaskTargetRectTrasnsform);
        // The script asks for these rects while it builds a turn, before the request list is
        // shown.
        Script.FuncGetRectTransformRequestList = overlay.GetMaskTargetRectTrasnsformRequestList;
        Script.ActionSetButtonOneshotRequestList = overlay.SetButtonOneshotActionRequestList;
        Script.ActionDisplayRequestListFinger = overlay.DisplayRequestListFInger;
    }

    /// <summary>They are shown when the first supporters have come.</summary>
    List<ResearchMainRightSdIconView> CreatePortraits(int count)
    {
        // Copied into a list at once: a lazy query would create new views each time it was walked,
        // and the ones registered below would not be the ones returned.
        List<ResearchMainRightSdIconView> portraits = [.. Enumerable.Range(0, count).Select(_ => _resourceHandler.CreateSdIconView())];
        // Places keeps a way to switch each portrait, so they can appear together whichever view
        // holds them.
        portraits.ForEach(portrait => Places.AddSDIconActive(portrait.SetActive));
        return portraits;
    }
}
