/*
 * Adds up the damage blow by blow, or jumps to a sum handed over beforehand when the staging is
 * skipped. SetTotalDamage keeps both sums and starts the count at 0, so it comes before Add and
 * StangingSkip.
 */
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The damage of all blows so far.</summary>
public sealed class StandardBattleIngameCharaEffectFrontTotalDamage : StandardBattleIngameCharaEffectFrontAnimationBase
{
    [Field] StandardBattleIngameSpriteNum01 _spriteNum = null!;

    int _skipTotal, _skipFinishBefore;

    public int Total
    {
        get;
        private set => _spriteNum.SetValue(field = value);
    }

    public void SetTotalDamage(int total, int finishBefore) => (_skipTotal, _skipFinishBefore, Total) = (total, finishBefore, 0);

    public void Add(int value)
    {
        Total += value;
        Play(PlayKey.On01);
    }

    /// <summary>
    /// Assigned rather than added, so blows already counted do not count twice.
    /// </summary>
    public override void StangingSkip(bool isFinish) => Total = isFinish ? _skipTotal : _skipFinishBefore;
}
