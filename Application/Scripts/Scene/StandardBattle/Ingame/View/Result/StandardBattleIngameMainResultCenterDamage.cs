using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed class StandardBattleIngameMainResultCenterDamage : StandardBattleIngameMainAnimationBase
{
    [Field] StandardBattleIngameResultNum02 _totalDamage = null!;
    [Field] StandardBattleIngameResultNum01 _totalDamageBack = null!;
    [Field] StandardBattleIngameJudge _animJudge = null!;
    [Field] SceneObject _best = null!, _rays = null!, _comfort = null!, _confetti = null!, _sparkles = null!;
    [Field] OskorImage _bestFace = null!;
    [Field] Text _bestName = null!, _bestDamage = null!;

    public void SetJudge(TypeJudge judge)
    {
        _animJudge.SetType(judge);
        _rays.SetActive(judge != TypeJudge.Lose);
        _comfort.SetActive(judge == TypeJudge.Lose);
        _sparkles.SetActive(judge != TypeJudge.Lose);
        _confetti.SetActive(judge == TypeJudge.Win);
    }

    public void SetTotalDamage(int value)
    {
        _totalDamage.SetValue(value);
        _totalDamageBack.SetValue(value);
    }

    public void SetBest(StandardBattleIngameResult.BestFighter? best)
    {
        _best.SetActive(best != null);
        if (best == null) return;
        _bestFace.Sprite = best.Face;
        _bestName.Value = best.Chara.CharaName;
        _bestDamage.Value = $"{best.Damage:N0}";
    }
}
