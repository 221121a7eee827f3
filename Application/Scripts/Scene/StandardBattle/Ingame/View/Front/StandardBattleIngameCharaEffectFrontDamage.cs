namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The damage of one blow, or of all so far.</summary>
public sealed class StandardBattleIngameCharaEffectFrontDamage : StandardBattleIngameAnimationBase
{
    [Field] StandardBattleIngameSpriteNum01 _spriteNum = null!;

    public int Value
    {
        get;
        set => _spriteNum.SetValue(field = value);
    }
}
