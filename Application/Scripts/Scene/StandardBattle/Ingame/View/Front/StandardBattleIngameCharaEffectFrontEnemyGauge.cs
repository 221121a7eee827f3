using Pelso.Engine.Animation;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>What is left of the enemy. A pale stretch lingers where a blow has taken some.</summary>
public class StandardBattleIngameCharaEffectFrontEnemyGauge : StandardBattleIngameCharaEffectFrontAnimationBase
{
    const float TrailSpeed = .6f;

    [Field] Image _sliderGauge = null!, _trail = null!;

    /// <summary>Lets the gauge feel them.</summary>
    [Field(Optional = true)] Animator? _blows;

    protected StandardBattleIngameChaostone.EnemyGaugeData EnemyGaugeData { get; private set; } = null!;

    public float Value { get => _sliderGauge.FillAmount; private set => _sliderGauge.FillAmount = Math.Clamp(value, 0, 1); }

    public virtual void Initialize(StandardBattleIngameChaostone.EnemyGaugeData data) =>
        (EnemyGaugeData, Value, _trail.FillAmount) = (data, data.FillStart, data.FillStart);

    /// <summary>A blow has met the enemy, whose damage may be counted only later.</summary>
    public void Strike() => _blows?.Play("Struck");

    /// <summary>The enemy has outlived the last blow.</summary>
    public void Cling() => _blows?.Play("Clinging");

    public void Decrease(bool isFinish)
    {
        Value = isFinish ? EnemyGaugeData.FillFinish : Value - EnemyGaugeData.Decrease;
        _blows?.Play("Shaken");
    }

    public override void StangingSkip(bool isFinish) => Value = isFinish ? EnemyGaugeData.FillFinish : EnemyGaugeData.FillSkipBeforeFinish;
    public virtual Task TaskEnemyGaugeOut(CancellationToken token) => TaskPlay(PlayKey.Out, token);

    /// <summary>For a gauge that stays beside the result: when the damage comes in.</summary>
    public virtual Task TaskEnemyGaugeReulstAddDisplay(CancellationToken token) => Task.CompletedTask;

    /// <summary>The same, when the damage leaves.</summary>
    public virtual Task TaskEnemyGaugeForceOut(CancellationToken token) => Task.CompletedTask;

    protected override void OnUpdate() => _trail.FillAmount = Math.Max(Value, _trail.FillAmount - TrailSpeed * Clock.Delta);
}
