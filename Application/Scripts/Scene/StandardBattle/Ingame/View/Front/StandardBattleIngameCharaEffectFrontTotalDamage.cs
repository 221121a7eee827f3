using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The damage of all blows so far.</summary>
public sealed class StandardBattleIngameCharaEffectFrontTotalDamage : StandardBattleIngameCharaEffectFrontAnimationBase
{
    [Field] StandardBattleIngameSpriteNum01 _spriteNum = null!;

    int _skipTotal, _skipFinishBefore, _wounds;

    public int Total
    {
        get;
        private set
        {
            _wounds = 0;
            _spriteNum.SetValue(field = value);
        }
    }

    public void SetTotalDamage(int total, int finishBefore) => (_skipTotal, _skipFinishBefore, Total) = (total, finishBefore, 0);

    public void Add(int value)
    {
        Total += value;
        Play(PlayKey.On01);
    }

    /// <summary>A share of the last blow is seen already when one of its first hits lands.</summary>
    /// <param name="blow">all of it</param>
    public int Wound(int blow, float share)
    {
        var hit = (int)((blow - _wounds) * share);
        _spriteNum.SetValue(Total + (_wounds += hit));
        Play(PlayKey.On01);
        return hit;
    }

    public override void StangingSkip(bool isFinish) => Total = isFinish ? _skipTotal : _skipFinishBefore;
}
