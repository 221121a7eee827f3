/*
 * One battle with the pictures loaded for it, any of which may be null.
 */
namespace Pelso.Scene.StandardBattle.StandardBattleLevel;

public sealed record StandardBattleLevelData(StandardBattleModel BattleModel,
    List<(StandardBattleModel.DropRewardContent Reward, Sprite? Icon)> DropRewardContents, Sprite? RewardFirstSprite, Sprite? EnemySprite);
