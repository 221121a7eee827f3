/*
 * Shows the summary of several battles fought in one request. The item pictures are named before
 * loading and fetched again when the rewards are filled in, one result entry for each battle.
 * TaskPlayStangingSummarize then plays the summary and goes straight on to the common ending.
 */
using Pelso.SystemManager.HttpRequest.StandardBattle;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>Several battles at once: no staging, only their summary.</summary>
public sealed class StandardBattleIngameModelControlMulti(StandardBattleIngameScene.SceneArgsStandardBattleMulti args) : StandardBattleIngameModelControl(args)
{
    public Func<CancellationToken, Task> FuncTaskStangingSummarize { get; set; } = null!;

    APIStandardBattleStartMulti.Result Result => args.StandardBattleMultiResult;

    public override void Initialize()
    {
        base.Initialize();
        // One victory is enough: defeat, victory, defeat is shown as won.
        ActionSetWinOrLose(Result.BattleResultList.Exists(static battle => battle.IsWin));
    }

    public async Task TaskPlayStangingSummarize(CancellationToken cancellationToken)
    {
        // TaskEnd and the buttons work with this property, not with the parameter, so it is set
        // first.
        Token = cancellationToken;
        await FuncTaskStangingSummarize(Token);
        await TaskEnd();
    }

    protected override string GetBackgroundPath() => args.StandardBattleModel.GetBgPrefabPath();

    protected override void AddPrepare()
    {
        // Names the same items that InitializeCreateReward later fetches; the two must use the
        // same filter.
        foreach (var battle in Result.BattleResultList) ItemsOf(battle.CommonItemRewardInfoList).ForEach(ResourceHandler.Sprite.CreateRewardItem);
    }

    protected override void InitializeCreateReward()
    {
        foreach (var battle in Result.BattleResultList)
        {
            var shown = IngameResult.SetMultiResultData(battle.BattleDamage, battle.IsWin);
            // Coins appear as one sum for the battle and are not listed among its items.
            shown.Coin = CoinsOf(battle.CommonItemRewardInfoList);
            foreach (var item in ItemsOf(battle.CommonItemRewardInfoList)) shown.AddRewardInfo(item, ResourceHandler.Sprite.GetRewardItem(item));
        }
    }

    protected override void SetResultDataDearnessClassData() =>
        IngameResult.SetDearnessClassData(Result.CharaDearnessLvResultList, Result.ClassDearnessLvResultList);
}
