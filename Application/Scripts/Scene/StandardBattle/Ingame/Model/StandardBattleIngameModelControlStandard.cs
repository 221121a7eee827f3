using Pelso.Engine.Rigs;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed class StandardBattleIngameModelControlStandard(StandardBattleIngameScene.SceneArgsStandardBattle args)
    : StandardBattleIngameModelControlSingle(args, args.StandardBattleResult, args.StandardBattleModel.Enemy, args.StandardBattleModel.EffectiveAttributeType)
{
    public override void Prepare()
    {
        base.Prepare();
        AddRewardIcons(args.StandardBattleResult.CommonItemRewardInfoList);
        Resources.Add<Rig>(Charas.Select(static chara => chara.CostumeSDModel.GetSD01Path()));
    }

    protected override string GetBackgroundPath() => args.StandardBattleModel.GetBgPrefabPath();

    protected override void InitializeCreateReward()
    {
        var result = args.StandardBattleResult;
        IngameResult.RewardItemDatas = RewardItemsOf(result.CommonItemRewardInfoList);
        IngameResult.Coin = CoinsOf(result.CommonItemRewardInfoList);
        IngameResult.Judge = result.IsWin ? TypeJudge.Win : TypeJudge.Lose;
        IngameResult.SetDearnessClassData(result.CharaDearnessLvResultList, result.ClassDearnessLvResultList);
    }
}
