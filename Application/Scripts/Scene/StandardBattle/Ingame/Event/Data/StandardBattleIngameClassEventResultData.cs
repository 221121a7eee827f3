/*
 * Splits the points won in an event battle into base and bonus, and works out the rewards once, at
 * construction, from the totals before and after.
 */
using Pelso.SystemManager.HttpRequest.StandardBattle;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The points of one battle.</summary>
public sealed class StandardBattleIngameClassEventResultData(ClassEventModel classEvent, EventBattleResult result)
{
    public int EventPtTotal => result.EventPtResult.After;
    public int EventPtGet => EventPtTotal - result.EventPtResult.Before;
    public int EventPtPlus => Math.Max(result.SpecialEffectBonus, 0);
    /// <summary>
    /// With 100 points before, 180 after and a bonus of 30: 80 won, 50 of them base.
    /// </summary>
    public int EventPtBase => EventPtGet - EventPtPlus;
    public TypeJudge Judge => result.IsWin ? TypeJudge.Win : TypeJudge.Continue;
    public StandardBattleIngameClassEventPtRewardData RewardData { get; } = new(classEvent, result.EventPtResult.Before, result.EventPtResult.After);
}
