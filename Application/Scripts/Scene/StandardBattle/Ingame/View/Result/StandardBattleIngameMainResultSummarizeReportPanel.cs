/*
 * Shows one battle among several on a panel of its own: Set writes its number, damage, coins,
 * items and verdict, and TaskDisplay then plays the panel in.
 */
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed class StandardBattleIngameMainResultSummarizeReportPanel : StandardBattleIngameMainAnimationBase
{
    [Field] Text _textTriedTime = null!;
    [Field] SpriteNumViewBase _numTotalDamage = null!, _numCoin = null!;
    [Field] StandardBattleIngameRewardList _rewards = null!;
    [Field] StandardBattleIngameJudge _judge = null!;

    /// <param name="count">from 1</param>
    public void Set(StandardBattleIngameResult.ResultMulti battle, int count)
    {
        _textTriedTime.Value = StringCategory.UIStandardBattle.Text("Num_BattleTried", count);
        _numTotalDamage.SetValue(battle.TotalDamage);
        _numCoin.SetValue(battle.Coin);
        // The list adds icons and clears none, so each panel is to be filled once.
        _rewards.Set<StandardBattleIngameMainResultSummarizeRewardIcon>(battle.RewardItemDatas, static (icon, reward) => icon.Set(reward));
        // Whatever is not a win shows as a loss; the panel has no third verdict.
        _judge.SetType(battle.IsWin ? TypeJudge.Win : TypeJudge.Lose);
    }

    public Task TaskDisplay(CancellationToken token) => TaskPlay(PlayKey.In, token);
}
