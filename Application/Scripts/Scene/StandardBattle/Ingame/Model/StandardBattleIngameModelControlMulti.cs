namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>Several battles at once: no staging, only their summary.</summary>
public sealed class StandardBattleIngameModelControlMulti(StandardBattleIngameScene.SceneArgsStandardBattleMulti args) : StandardBattleIngameModelControl(args)
{
    public Func<CancellationToken, Task> FuncTaskStangingSummarize { get; set; } = null!;

    public override void Prepare()
    {
        base.Prepare();
        AddRewardIcons(args.StandardBattleMultiResult.BattleResultList.SelectMany(static battle => battle.CommonItemRewardInfoList));
    }

    protected override string GetBackgroundPath() => args.StandardBattleModel.GetBgPrefabPath();

    protected override void InitializeCreateReward()
    {
        var result = args.StandardBattleMultiResult;
        IngameResult.ResultMultiple = result.BattleResultList.ConvertAll(battle => new StandardBattleIngameResult.ResultMulti(
            battle.BattleDamage, battle.IsWin, CoinsOf(battle.CommonItemRewardInfoList), RewardItemsOf(battle.CommonItemRewardInfoList)));
        IngameResult.SetDearnessClassData(result.CharaDearnessLvResultList, result.ClassDearnessLvResultList);
    }

    protected override async Task TaskPlayStanging()
    {
        await FuncTaskStangingSummarize(Token);
        await TaskEnd();
    }
}
