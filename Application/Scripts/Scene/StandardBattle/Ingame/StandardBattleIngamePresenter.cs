/*
 * Joins the battle's model to its view and leads both through loading, play and unloading. Prepare
 * wires the callbacks, lets the model and subclasses register assets, loads them all, and only
 * then initialises the model. Start launches the battle without waiting for it. BeforeSceneChange
 * and ViewUnload take down the back key action, the view's figures and the loaded assets.
 */
namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public class StandardBattleIngamePresenter(Roles roles, StandardBattleIngameModelControl model) : PresenterBase(roles)
{
    protected StandardBattleIngameView View { get; } = roles.View<StandardBattleIngameView>();
    /// <summary>
    /// Null until Prepare creates it, so nothing may use it earlier.
    /// </summary>
    protected StandardBattleIngameResourceHandler ResourceHandler { get; private set; } = null!;

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        ResourceHandler = CreateResourceHanlder();
        // Comes before the model's Prepare and Initialize, so that the callbacks are in place
        // whenever the model calls them.
        Connect();
        View.SetCanvasGroup(View.Transform.Parent!.Object.GetComponentInParent<CanvasGroup>()!);
        await View.TaskInitialize(cancellationToken);
        model.Prepare(ResourceHandler);
        View.InitializeRenderTexture(model.SceneArgs.RenderSpineNumPlus);
        // The last chance to register: what a subclass adds here is covered by the load on the
        // next line.
        CreateHandlerObject();
        await ResourceHandler.TaskAllLoad(Token);
        // Has to follow the load, because the model now fetches what it registered.
        model.Initialize();
        // Follows Initialize because the living stone pictures are created when the cut-ins
        // receive their data; a cut-in without one has nothing to load.
        await View.TaskCaostone08Load(Token);
        SoundManager.Play(SoundManager.PlayType.BGM, "BGM/Sound02_0001", "Sound02_0001_0018");
    }

    /// <summary>
    /// The battle runs on by itself and the returned task is already complete, so the scene counts
    /// as started while the staging plays. A model that is not a single battle must be a multi one,
    /// or the cast throws.
    /// </summary>
    public override Task Start(CancellationToken cancellationToken)
    {
        (model is StandardBattleIngameModelControlSingle single
            ? single.TaskPlayStangingBattle(Token)
            : ((StandardBattleIngameModelControlMulti)model).TaskPlayStangingSummarize(Token)).Forget("battle");
        return Task.CompletedTask;
    }

    public void BeforeSceneChange() => model.DisposeBackKeyAction();

    /// <summary>Lets go of what is filmed outside the scene, then of what was loaded.</summary>
    public void ViewUnload()
    {
        View.DestroyRenderSpine();
        View.ReleaseChaosonte08();
        // The handler is still null if the scene is unloaded before Prepare has created it.
        ResourceHandler?.Dispose();
    }

    /// <summary>
    /// Called first in Prepare; a subclass can return a handler of a derived type that holds more.
    /// </summary>
    protected virtual StandardBattleIngameResourceHandler CreateResourceHanlder() => new();

    /// <summary>Names further templates, which are loaded with all else.</summary>
    protected virtual void CreateHandlerObject() { }

    void Connect()
    {
        model.ActionSetCharaSpine = View.SetCharaSpine;
        model.ActionSetBackgroundObject = View.SetBackgroundObject;
        // Wrapped in a lambda because the view also wants the presenter's token, which the model
        // does not pass.
        model.ActionSetIngameResult = result => View.SetResultData(result, Token);
        model.ActionSetDearnessSkeletonDataAseet = View.SetDearnessSkeletonDataAssets;
        model.ActionSetWinOrLose = View.SetWinOrLose;
        model.ActionReleaseNextWait = View.ReleaseNextWait;
        model.ActionScreenTouchDialogActive = View.SetDearnessClassDialogTouchSkipActive;
        model.ActionSetScreenTouchDialogAction = View.SetDearnessClassDialogTouchAction;
        model.ActionSetCurrentBp = View.SetCurrentBp;
        model.FuncTaskResultFinish = View.TaskPlayResultFinish;
        // These three go the other way: the view receives the model's methods to call on input.
        View.SetButtonAction(model.OnButton);
        View.SetBackkeyButton(model.SetBackKeyButtonAction);
        View.SetBackkeyAction(model.SetBackKeyAction);
        if (model is StandardBattleIngameModelControlMulti multi) multi.FuncTaskStangingSummarize = View.TaskStangingSummarize;
        if (model is StandardBattleIngameModelControlStory story) story.FuncTaskStangingStoryResult = View.TaskStangingStoryResult;
        // What follows exists only on single battles. The multi callback has to be set above this
        // line, while a story battle passes on and gets the single ones too.
        if (model is not StandardBattleIngameModelControlSingle single) return;
        single.ActionSetStangingSpine = View.SetStangingSpine;
        single.ActionSetCutInData = View.SetCutInData;
        single.ActionSetLinkSkillData = View.SetLinkSkillData;
        single.ActionSetChaostone = View.SetChaostoneData;
        single.ActionSetSkillPanel = View.SetSkillPanelData;
        single.ActionStangingBattleSkip = View.StangingSkip;
        single.FuncTaskStangingBattle = View.TaskStagingBattle;
        single.FuncTaskStangingFinish = View.TaskStangingFinish;
        single.FuncTaskStangingResult = View.TaskStangingResult;
        single.FuncTaskStangingReward = View.TaskStangingReward;
    }
}
