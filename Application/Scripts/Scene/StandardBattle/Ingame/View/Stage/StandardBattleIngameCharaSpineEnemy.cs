using System.Numerics;
using Pelso.CommonComponent.BattleStaging;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed class StandardBattleIngameCharaSpineEnemy : StandardBattleIngameCharaSpineBase
{
    [Field] StandardBattleIngameCharaSpineEffect[] _effect = null!;

    public bool IsExplosionEnd => EffectOf(EventEffectType.Explosion).IsPlayEnd;

    /// <summary>Stays hurt until it is told to recover.</summary>
    public void SetMotionDamage(bool isIn)
    {
        if (isIn) SetAnimation(BattleMotion.DamageIn + BattleMotion.Invert, false);
        else SetAnimation(BattleMotion.DamageOut + BattleMotion.Invert, SetInitMotion);
    }

    public void PlayEffectAnimation(EventEffectType type) => EffectOf(type).PlayEffect();
    public void SetHiddenTypeResult() => SetHidden(IsWin);

    /// <param name="parent">a neighbour of the places, with which the figure moves from now on</param>
    public void SetParentTransform(Transform parent)
    {
        TransformCharactor.SetParent(parent);
        Offset = GetOriginPosition();
    }

    public void ResetEnemeySetting()
    {
        TransformCharactor.SetParent(Transform);
        Offset = Vector2.Zero;
        ResetSortingOrder();
    }

    public override void StangingSkip(bool isFinish)
    {
        Object.SetActive(!(isFinish && IsWin));
        foreach (var effect in _effect) effect.Hide();
        SetInitMotion();
    }

    protected override void SetInitMotion() => SetAnimation(BattleMotion.Idle + BattleMotion.Invert, true);

    StandardBattleIngameCharaSpineEffect EffectOf(EventEffectType type) => _effect.First(effect => effect.EffectType == type);
}
