/*
 * Shows a boss's remaining and maximum HP as figures on the gauge, and changes when the gauge
 * leaves.
 */
using Pelso.Engine.Animation;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameChaostoneClassEvent;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>A boss's gauge stays beside the damage, and tells in figures what is left.</summary>
public sealed class StandardBattleIngameCharaEffectFrontEnemyGaugeClassEvent : StandardBattleIngameCharaEffectFrontEnemyGauge
{
    [Field] Animator _animatorHp = null!;
    [Field] StandardBattleIngameClassEventEventBattleNum01 _numRest = null!, _numMax = null!;

    public override void Initialize(StandardBattleIngameChaostone.EnemyGaugeData data)
    {
        base.Initialize(data);
        // The cast throws on plain gauge data, so the model must supply the event's own kind.
        var boss = (EnemyGaugeDataClassEvent)data;
        _numRest.SetValue(boss.DisplayRestHp);
        _numMax.SetValue(boss.MaxHp);
    }

    /// <summary>
    /// The ordinary call to leave does nothing, which keeps the gauge on screen; only the forced
    /// one below plays the base's way out.
    /// </summary>
    public override Task TaskEnemyGaugeOut(CancellationToken token) => Task.CompletedTask;
    public override Task TaskEnemyGaugeForceOut(CancellationToken token) => base.TaskEnemyGaugeOut(token);
    public override Task TaskEnemyGaugeReulstAddDisplay(CancellationToken token) => _animatorHp.In(token);
}
