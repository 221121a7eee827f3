/*
 * Fits the single-battle model to a battle of the list, whose result the server returned before
 * the scene opened. AddPrepare registers the pictures and costume rigs that the result needs, and
 * InitializeCreateReward reads the pictures back, so the load has to lie between the two.
 * Background, enemy and rewards come from the scene arguments.
 */
using Pelso.SystemManager.HttpRequest.StandardBattle;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed class StandardBattleIngameModelControlStandard(StandardBattleIngameScene.SceneArgsStandardBattle args)
    : StandardBattleIngameModelControlSingle(args, args.StandardBattleResult, args.StandardBattleModel.Enemy, args.StandardBattleModel.EffectiveAttributeType)
{
    APIStandardBattleStartSingle.Result Result => args.StandardBattleResult;

    protected override string GetBackgroundPath() => args.StandardBattleModel.GetBgPrefabPath();

    protected override void AddPrepare()
    {
        // Goes through ItemsOf like the reward step below, so each icon asked for there has been
        // registered here.
        ItemsOf(Result.CommonItemRewardInfoList).ForEach(ResourceHandler.Sprite.CreateRewardItem);
        LinkChaostoneChara.ForEach(ResourceHandler.SkeletonDataAsset.CreateSkeletonDataAssetClothes);
    }

    /// <summary>
    /// Coins are summed apart from the item list, and the verdict is only Win or Lose.
    /// </summary>
    protected override void InitializeCreateReward()
    {
        foreach (var item in ItemsOf(Result.CommonItemRewardInfoList)) IngameResult.AddRewardItemData(item, ResourceHandler.Sprite.GetRewardItem(item));
        (IngameResult.Coin, IngameResult.Judge) = (CoinsOf(Result.CommonItemRewardInfoList), Result.IsWin ? TypeJudge.Win : TypeJudge.Lose);
    }

    protected override void SetResultDataDearnessClassData() =>
        IngameResult.SetDearnessClassData(Result.CharaDearnessLvResultList, Result.ClassDearnessLvResultList);
}
