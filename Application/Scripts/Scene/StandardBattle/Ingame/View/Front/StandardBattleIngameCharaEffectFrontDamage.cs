namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The damage of one blow.</summary>
public sealed class StandardBattleIngameCharaEffectFrontDamage : StandardBattleIngameCharaEffectFrontAnimationBase
{
    [Field] StandardBattleIngameSpriteNum01 _spriteNum01 = null!;

    public void SetValue(int value) => _spriteNum01.SetValue(value);
    public void SetColor(SKColor colour) => _spriteNum01.SetColor(colour);
}
