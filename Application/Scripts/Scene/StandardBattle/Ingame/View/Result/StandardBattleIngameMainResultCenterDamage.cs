using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed class StandardBattleIngameMainResultCenterDamage : StandardBattleIngameAnimationBase
{
    [Field] StandardBattleIngameResultNum02 _totalDamage = null!;
    [Field] StandardBattleIngameResultNum01 _totalDamageBack = null!;
    [Field] StandardBattleIngameJudge _judge = null!;

    public void Set(int totalDamage, TypeJudge judge)
    {
        _totalDamage.SetValue(totalDamage);
        _totalDamageBack.SetValue(totalDamage);
        _judge.TypeJudge = judge;
    }
}
