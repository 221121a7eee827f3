using System.Numerics;
using Pelso.CommonComponent.BattleStaging;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed class StandardBattleIngameCharaSpineEnemy : StandardBattleIngameCharaSpineBase
{
    const string Idle = BattleMotion.Idle + BattleMotion.Invert;

    [Field] HitEffect _hit = null!, _explosion = null!;

    public bool IsExplosionEnd => !_explosion.Object.IsActive;

    public override void SetMotionIdle() => SetAnimation(Idle, true);

    /// <summary>Stays hurt until it is told to recover.</summary>
    public void SetMotionDamage(bool isIn)
    {
        if (isIn) SetAnimation(BattleMotion.DamageIn + BattleMotion.Invert, false);
        else SetAnimation(BattleMotion.DamageOut + BattleMotion.Invert, Idle);
    }

    public void PlayHit() => _hit.Play();
    public void PlayExplosion() => _explosion.Play();
    public void SetHiddenTypeResult() => SetAlpha(IsWin ? 0 : 1);

    public void StangingSkip(bool isFinish)
    {
        Offset = Vector2.Zero;
        Object.SetActive(!(isFinish && IsWin));
        _hit.Hide();
        _explosion.Hide();
        SetMotionIdle();
    }
}
