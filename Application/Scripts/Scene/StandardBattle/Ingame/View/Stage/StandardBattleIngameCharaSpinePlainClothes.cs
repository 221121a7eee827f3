using Pelso.CommonComponent.BattleStaging;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>A hero in plain clothes who only stands by.</summary>
public sealed class StandardBattleIngameCharaSpinePlainClothes : StandardBattleIngameCharaSpineBase
{
    public void SetIdleMotion() => SetAnimation(BattleMotion.PlainIdle, true);

    protected override void SetInitMotion() => SetIdleMotion();
}
