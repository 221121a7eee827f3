/*
 * Runs an event battle on top of the single battle's flow, replacing the stones, link skills and
 * skill panels with their event variants. The points and rewards are worked out at construction
 * and serve the whole flow. TaskResult drives the end: the staging, the count of points, the
 * dialogs for rewards reached, then the reward panel, and a move to the bonus battle if this
 * battle has brought it about. The delegates must be set before that flow calls them.
 */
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
    readonly StandardBattleIngameClassEventResultData _resultData = new(args.ClassEventModel, args.EventBattleResult);
    /// <summary>
    /// True only if the bonus was not there according to the scene arguments and is there now, so a
    /// bonus that was already open does not send the player on again.
    /// </summary>
    readonly bool _isBonusOccurr = !args.IsCurrentBonusOccurred && BattleClasssEventCommon.IsBonusOccurred(args.ClassEventModel);

    public Action<StandardBattleIngameClassEventResultData> ActionSetResultData { get; set; } = null!;
    public Func<CancellationToken, Task> FuncTaskDisplayResult { get; set; } = null!;
    public Func<CancellationToken, Task> FuncTaskNewGetCard { get; set; } = null!;

    /// <summary>True when this battle has made the bonus battle occur.</summary>
    public Func<bool, CancellationToken, Task> FuncTaskDisplayReward { get; set; } = null!;

    public bool IsRewardGetCard => Reached.Exists(static reward => reward.IsTypeCard);

    List<EventRewardInfo> Reached => _resultData.RewardData.RewardDatas;

    /// <summary>A card that the player had before is not presented.</summary>
    public List<CardModel> GetNewGetCardModels() => args.EventBattleResult.IsNeedSynthesis
        ? [] : [.. Reached.Select(static reward => reward.CardModel).OfType<CardModel>().Where(static card => card.Evolution == 0)];

    public void ClassEventButtonAction(ButtonAction action) => Begin(TaskDialogOpenRewardList, DialogButtonSEType.Tap);

    protected override string GetBackgroundPath() => args.EventBattleModel.GetBgPrefabPath();

    /// <summary>
    /// Loads what the result will show later. Either reward may be missing when none lies ahead,
    /// hence the null checks.
    /// </summary>
    protected override void AddPrepare()
    {
        LinkChaostoneChara.ForEach(ResourceHandler.SkeletonDataAsset.CreateSkeletonDataAssetClothes);
        _resultData.RewardData.NextReward?.Reward.ResourceLoad(ResourceHandler);
        _resultData.RewardData.FeatureReward?.Reward.ResourceLoad(ResourceHandler);
    }

    /// <summary>
    /// The judgement comes from the event's points data, and affinity is switched off, before the
    /// result goes out.
    /// </summary>
    protected override void InitializeCreateReward()
    {
        (IngameResult.Judge, IngameResult.IsDearness) = (_resultData.Judge, false);
        ActionSetResultData(_resultData);
    }

    /// <summary>
    /// The slots passed in are not used; the event variant takes the deck from the scene arguments.
    /// </summary>
    protected override StandardBattleIngameChaostone GetStandardBattleIngameChaostone(List<BattleDeckChaostone> slots, CAttributeType attribute) =>
        new StandardBattleIngameChaostoneClassEvent(args, attribute);

    protected override StandardBattleIngameLinkSkill GetStandardBattleIngameLinkSkill() =>
        new StandardBattleIngameLinkSkillClassEvent(args.BattleLinkSkillModels, ResourceHandler.Sprite, args.ClassEventModel);

    protected override StandardBattleIngameSkillPanel GetStandardBattleIngameSkillPanel() => new StandardBattleIngameSkillPanelClassEvent(args.ClassEventModel);

    /// <summary>The back key may leave before the end, and the notifications that the deck screen has paused must not stay so.</summary>
    protected override async Task TaskResult()
    {
        // Taps are held during the count and again during the reward panel. The hold ends in
        // between, while the reward dialogs are open.
        try
        {
            await FuncTaskStangingResult(Token);
            SetBattleEnd();
            using (ScreenTapManager.HoldTap()) await FuncTaskDisplayResult(Token);
            await TaskTellRewards();
            using (ScreenTapManager.HoldTap()) await FuncTaskDisplayReward(_isBonusOccurr, Token);
        }
        finally
        {
            // Stands in finally so that the pause also ends when a step is cancelled or fails; the
            // manager may be gone by then.
            if (NotificationManager.IsReady) NotificationManager.SetPause(false);
        }
        // Reached only when the steps above ran to their end. A scene change already under way is
        // not overruled by a second one.
        if (_isBonusOccurr && !SceneManager.IsMoving) ClassEventBattleLevelScene.ToNextScene(args.ClassEventModel, CEventBattleDifficulty.Bonus);
    }

    protected override Task ToNext()
    {
        ClassEventBattleLevelScene.ToNextScene(args.ClassEventModel);
        return Task.CompletedTask;
    }

    /// <summary>
    /// Nothing is shown when this battle has passed no reward's threshold. Otherwise one dialog
    /// lists them all, and a card may add one more step.
    /// </summary>
    async Task TaskTellRewards()
    {
        if (Reached.Count == 0) return;
        await RewardGetDialog.Open(
            new(Reached.ConvertAll(static reward => reward.CommonItemRewardInfo), false, false, RewardGetDialog.TitleType.ClassEventReward), Token);
        // With synthesis needed, a card brings this notice and GetNewGetCardModels is empty.
        // Without it, cards at evolution 0 are presented, while a card at a higher evolution gets
        // neither step.
        if (IsRewardGetCard && args.EventBattleResult.IsNeedSynthesis) await NormalDialog.Tell(6, 7, BotButton.Gray(StringManager.GetDialogStringOk()), Token);
        else if (GetNewGetCardModels().Count > 0) await FuncTaskNewGetCard(Token);
    }

    Task TaskDialogOpenRewardList() => EventRewardListDialog.Open(new(args.ClassEventModel), Token);
}
