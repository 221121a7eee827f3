using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>What a hero has just gained, large over the head. It leaves by itself.</summary>
public sealed class StandardBattleIngameCharaEffectFrontGain : StandardBattleIngameCharaEffectFrontAnimationBase
{
    [Field] StandardBattleIngameSpriteNum03 _plus = null!;

    public void Show(int value)
    {
        if (value <= 0) return;
        _plus.SetValue(value);
        Play(PlayKey.InOut);
    }
}
