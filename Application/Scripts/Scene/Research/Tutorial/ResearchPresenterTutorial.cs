namespace Pelso.Scene.Research.Tutorial;

/// <summary>Joins the practice run to the run screen. Buttons, modes and the back key stay without an answer.</summary>
public sealed class ResearchPresenterTutorial(Roles roles, ResearchScene.SceneArgs sceneArgs, ResearchProgressUserDataTutorial data)
    : ResearchPresenter(roles, sceneArgs)
{
    readonly ResearchResourceHandler _resourceHandler = new();

    ResearchModelProgressControllerTutorial Script => Model<ResearchModelProgressControllerTutorial>();
    ResearchModelAreaTutorial Places => Model<ResearchModelAreaTutorial>();
    ResearchModelRequestTutorial Requests => Model<ResearchModelRequestTutorial>();

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        ResearchCommon.StopBGM();
        await data.TaskLoadResource(_resourceHandler, Requests.ResearchRequestList, Token);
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
        Main.SetTextBoxTouchWait(true);
        Main.SetRightTopSupportEpUpActive(false);
        Main.SetResearchRequestReserveData(data.Attribute.AttributeValueSet);
        JoinPlaces();
        JoinReplay();
        JoinScript();
        Requests.Initialize(Main.RequestListView);
        Script.Initialize();
    }

    public override Task Start(CancellationToken cancellationToken)
    {
        Script.TaskUpdate().Launch();
        return Task.CompletedTask;
    }

    public override async Task Leave(CancellationToken cancellationToken)
    {
        await base.Leave(cancellationToken);
        _resourceHandler.Dispose();
    }

    void JoinPlaces()
    {
        var portraits = data.SupportCards.ConvertAll(_ => _resourceHandler.CreateSdIconView());
        portraits.ForEach(Main.AddSdIconObject);
        Main.SetCommandSelectAreaLogo(data.Sprite.GetArea02Logo());
        (Main.ActionAreaPlaceConfirm, Main.ActionLive2DSet) = (static _ => { }, static _ => { });
        (Main.ActionChangeBgSprite, Main.ActionRedictionEnegyGauge) = (Places.ChangeBgSprite, Places.SetRedictionEnegyGauge);
        (Places.ActionRefreshAreaPlaceData, Places.ActionClearAreaButtonAnimation) = (Main.RefreshAreaPlaceDisplay, Main.ClearAreaButtonAnimation);
        Places.ActionSdIconActive = isShown => portraits.ForEach(portrait => portrait.SetActive(isShown));
        Places.ActionChangeBgSprite = Back.SetBackgroundSprite;
        Places.CreatePlaceParameters(Main.SetPlaceData);
        Places.CreateAreaPlaceSupportData();
        Places.SetAreaPlaceData();
    }

    void JoinReplay()
    {
        Main.SetCommandSelectSdIconReplay(_resourceHandler.CreateSdIconView());
        (Replay.FuncGetSelectedAreaParameter, Replay.FuncGetResearchAreaSupportCard) = (Places.GetSelectedAreaParameter, Places.GetResearchAreaSupportCard);
        (Replay.ActionSetReplayDisplay, Replay.ActionSetReplayData) = (Main.SetCommandSelectReplayDisplay, Main.SetCommandSelectReplayData);
        Replay.ActionReplayEmotionPrediction = static _ => { };
        Replay.Initialize();
    }

    void JoinScript()
    {
        Script.Targets = Places.Targets = new(Main);
        (Script.ActionChangeBgSprite, Script.FuncGetReplaySuuportCard) = (Back.SetBackgroundSprite, Places.GetReplaySuuportCard);
        (Script.ActionAreaReplayDisplay, Script.ActionForceHiddenReplay) = (Replay.SetDisplayAreaReplay, () => Main.SetCommandSelectReplayDisplay(false));
        (Script.FuncAreaSuccessEffect, Script.FuncResearchRequestEffect) = (Places.TaskAreaSuccessEffect, Requests.TaskResearchRequestEffect);
    }
}
