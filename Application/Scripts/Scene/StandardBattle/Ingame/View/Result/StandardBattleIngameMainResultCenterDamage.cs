using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed class StandardBattleIngameMainResultCenterDamage : StandardBattleIngameMainAnimationBase
{
    [Field] StandardBattleIngameResultNum02 _totalDamage = null!;
    [Field] StandardBattleIngameResultNum01 _totalDamageBack = null!;
    [Field] StandardBattleIngameJudge _animJudge = null!;

    public void SetJudge(TypeJudge judge) => _animJudge.SetType(judge);

    public void SetTotalDamage(int value)
    {
        _totalDamage.SetValue(value);
        _totalDamageBack.SetValue(value);
    }
}
