using Pelso.CommonComponent.BattleDeck;
using Pelso.Scene.Dialog;
using Pelso.Scene.Dialog.RewardGet;
using Pelso.Scene.Event.ClassEvent;
using Pelso.Scene.Event.EventTop;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>A battle against an event's boss. It is never lost, and pays points in place of drops and affinity.</summary>
public sealed class StandardBattleIngameModelControClassEvent(StandardBattleIngameScene.SceneArgsClassEvent args)
    : StandardBattleIngameModelControlSingle(args, args.EventBattleResult, args.EventBattleModel.Enemy, args.EventBattleModel.EffectiveAttributeType)
{
    public const string ResultPath = EventTopScene.Parts + "BattleResult.prefab";

    public StandardBattleIngameScene.SceneArgsClassEvent Args => args;
    public StandardBattleIngameClassEventResult Result { get; set; } = null!;
    public Func<CancellationToken, Task> FuncTaskDisplayRightBottomNext { get; set; } = null!;

    /// <summary>Without those of the loops, which are paid unannounced.</summary>
    public List<EventPtRewardModel> Reached { get; } = [.. args.ClassEventModel.EventPtRewardModelCollection.Where(reward =>
        args.EventBattleResult.EventPtResult.Before < reward.MinEventPt && reward.MinEventPt <= args.EventBattleResult.EventPtResult.After)];

    public List<CardModel> Cards =>
        [.. Reached.Where(static reward => reward.RewardType == CCommonRewardType.Card).Select(static reward => DomainModelManager.GetCardModel(reward.OptionId)!)];

    protected override void AddPrepare() => LinkChaostoneChara.ForEach(ResourceHandler.SkeletonDataAsset.CreateSkeletonDataAssetClothes);
    protected override string GetBackgroundPath() => args.EventBattleModel.GetBgPrefabPath();

    protected override void InitializeCreateReward() =>
        (IngameResult.Judge, IngameResult.IsDearness) = (args.EventBattleResult.IsWin ? TypeJudge.Win : TypeJudge.Continue, false);

    protected override StandardBattleIngameChaostone GetStandardBattleIngameChaostone(List<BattleDeckChaostone> slots, CAttributeType attribute) =>
        new StandardBattleIngameChaostoneClassEvent(args, attribute);

    protected override async Task TaskResult()
    {
        await FuncTaskStangingResult(Token);
        DisposeBackKeyAction();
        using (ScreenTapManager.HoldTap()) await Result.TaskDisplayResult(Token);
        if (Reached.Count > 0) await RewardGetDialog.Open(new(Reached, false, false, RewardGetDialog.TitleType.ClassEventReward), Token);
        if (Cards.Count > 0) await (args.EventBattleResult.IsNeedSynthesis ? NormalDialog.Tell(6, 7, BotButton.Ok, Token) : Result.TaskDisplayCardGet(Token));

        var isBonus = !args.IsCurrentBonusOccurred && BattleClasssEventCommon.IsBonusOccurred(args.ClassEventModel);
        using (ScreenTapManager.HoldTap())
        {
            await Result.TaskDisplayReward(isBonus, Token);
            if (!isBonus) await FuncTaskDisplayRightBottomNext(Token);
        }
        NotificationManager.SetPause(false);
        if (isBonus) ClassEventBattleLevelScene.ToNextScene(args.ClassEventModel, CEventBattleDifficulty.Bonus);
        else SetBattleEnd();
    }

    protected override Task ToNext()
    {
        ClassEventBattleLevelScene.ToNextScene(args.ClassEventModel);
        return Task.CompletedTask;
    }
}
