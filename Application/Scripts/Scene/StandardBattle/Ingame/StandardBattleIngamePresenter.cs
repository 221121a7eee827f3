namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public class StandardBattleIngamePresenter(Roles roles, StandardBattleIngameModelControl model) : PresenterBase(roles)
{
    protected StandardBattleIngameView View { get; } = roles.View<StandardBattleIngameView>();

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        Connect();
        View.Initialize(View.Transform.Parent!.Object.GetComponentInParent<CanvasGroup>()!);
        model.Prepare();
        View.Result.InitializeRenderTexture(model.SceneArgs.RenderSpineNumPlus);
        await model.Resources.TaskAllLoad(Token);
        model.Initialize();
        await View.TaskCaostone08Load(Token);
        SoundManager.Play(SoundManager.PlayType.BGM, "BGM/Sound02_0001", "Sound02_0001_0018");
    }

    public override Task Start(CancellationToken cancellationToken)
    {
        model.TaskPlay(Token).Forget("battle");
        return Task.CompletedTask;
    }

    public void BeforeSceneChange() => model.DisposeBackKeyAction();
    public void ViewUnload() => View.Release();

    void Connect()
    {
        model.ActionSetCharaSpine = View.SetCharaSpine;
        model.ActionSetBackgroundObject = View.SetBackgroundObject;
        model.ActionSetIngameResult = result => View.SetResultData(result, Token);
        model.ActionSetDearnessSkeletonDataAseet = View.Result.SetDearnessSkeletonDataAsset;
        model.ActionReleaseNextWait = View.ReleaseNextWait;
        model.ActionScreenTouchDialogActive = View.SetDearnessClassDialogTouchSkipActive;
        model.ActionSetScreenTouchDialogAction = View.SetDearnessClassDialogTouchAction;
        model.ActionSetCurrentBp = View.Result.RightBottom.SetCurrentBp;
        model.FuncTaskResultFinish = View.TaskPlayResultFinish;
        View.SetButtonAction(model.OnButton);
        View.SetBackkeyButton(model.SetBackKeyButtonAction);
        View.SetBackkeyAction(model.SetBackKeyAction);
        if (model is StandardBattleIngameModelControlMulti multi) multi.FuncTaskStangingSummarize = View.TaskStangingSummarize;
        if (model is StandardBattleIngameModelControlStory story) story.FuncTaskStangingStoryResult = View.TaskStangingStoryResult;
        if (model is not StandardBattleIngameModelControlSingle single) return;
        single.ActionSetStangingSpine = View.SetStangingSpine;
        single.ActionSetCutInData = View.SetCutInData;
        single.ActionSetLinkSkillData = View.SetLinkSkillData;
        single.ActionSetChaostone = View.SetChaostoneData;
        single.ActionSetSkillPanel = View.SetSkillPanelData;
        single.ActionSetWinOrLose = View.SetWinOrLose;
        single.ActionStangingBattleSkip = View.StangingSkip;
        single.FuncTaskStangingBattle = View.TaskStagingBattle;
        single.FuncTaskStangingFinish = View.TaskStangingFinish;
        single.FuncTaskStangingResult = View.TaskStangingResult;
        single.FuncTaskStangingReward = View.TaskStangingReward;
    }
}
