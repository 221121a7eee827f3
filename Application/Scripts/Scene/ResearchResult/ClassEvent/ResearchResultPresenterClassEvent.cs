using Pelso.Scene.Event.ClassEvent;
using Pelso.Scene.Event.EventTop;
using static Pelso.Scene.ResearchResult.ResearchResultDefine;

namespace Pelso.Scene.ResearchResult;

/// <summary>The result of a run during an event: a sixth page has its tickets, and two more ways out.</summary>
public sealed class ResearchResultPresenterClassEvent(Roles roles, ResearchResultScene.SceneArgs? sceneArgs, ClassEventModel classEvent)
    : ResearchResultPresenter(roles, sceneArgs)
{
    Action? _leave;

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        await base.Prepare(cancellationToken);
        ModelProgress.FuncTaskPlayProgressSecond = TaskClassEventResult;
        await MainView.TicketPage.SetEventResultData(((ResearchResultModelProgressClassEvent)ModelProgress).Result, classEvent.BossTicketItemModel!, Token);
    }

    protected override void UpdateEndOther() => _leave!();

    async Task<ResultType> TaskClassEventResult()
    {
        var page = MainView.TicketPage;
        await Task.WhenAll(MainView.RightBottomView.TaskPlayAanimation(PlayKey.In), MainView.TaskWaitNextButton());
        MainView.RightView.DisplayResult05Off();
        await page.TaskPlayAanimation(PlayKey.In);
        MainView.AutoStop();
        Offer(page.OnEventTop, () => EventTopScene.ToNextScene(classEvent));
        Offer(page.OnEventBattle, () => ClassEventBattleLevelScene.ToNextScene(classEvent));
        await MainView.TaskWaitNextButton();
        return _leave == null ? ResultType.Home : ResultType.Other;
    }

    /// <summary>A press counts as one of Next, and only while that is waited for.</summary>
    void Offer(Observable<Unit> taps, Action leave) => Watch(taps, _ =>
    {
        _leave ??= leave;
        MainView.RightBottomView.ActionClick?.Invoke();
    });
}

/// <summary>What the deck's bonus cards have added stands first among the drops.</summary>
public sealed class ResearchResultModelProgressClassEvent : ResearchResultModelProgress
{
    public SystemManager.HttpRequest.Research.APIResearchResult.Result Result => SceneArgs.ResearchEndResult!;

    public override void Prepare(ResearchResultScene.SceneArgs sceneArgs)
    {
        base.Prepare(sceneArgs);
        ProgressData.DropItems.InsertRange(0, Result.EventSpecialEffectItemRewardInfoList.Where(static reward => reward.Num != 0)
            .Select(static reward => new ResearchResultProgressData.DropItem(reward) { IsAdditionalSpecialEffect = true }));
    }
}
