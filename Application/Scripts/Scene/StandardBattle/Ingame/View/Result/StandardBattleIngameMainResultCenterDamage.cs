/*
 * Shows the total damage in golden or silver dress according to the judge, with the best fighter
 * beside it.
 */
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed class StandardBattleIngameMainResultCenterDamage : StandardBattleIngameMainAnimationBase
{
    [Field] StandardBattleIngameResultNum02 _totalDamage = null!;
    [Field] StandardBattleIngameResultNum01 _totalDamageBack = null!;

    /// <summary>In silver, in place of the golden one.</summary>
    [Field] StandardBattleIngameSpriteNum01 _lostDamage = null!;

    [Field] StandardBattleIngameJudge _animJudge = null!;
    [Field] SceneObject _best = null!, _rays = null!, _clocklight = null!, _cold = null!, _confetti = null!, _sparkles = null!;
    [Field] OskorImage _bestFace = null!;
    [Field] Text _bestName = null!, _bestDamage = null!;

    /// <summary>
    /// Lose shows the cold parts and the silver number, Win the golden parts with confetti, and any
    /// other judge the golden parts without it.
    /// </summary>
    public void SetJudge(TypeJudge judge)
    {
        _animJudge.SetType(judge);
        var isLost = judge == TypeJudge.Lose;
        foreach (var golden in new[] { _rays, _clocklight, _sparkles, _totalDamage.Object }) golden.SetActive(!isLost);
        foreach (var silver in new[] { _cold, _lostDamage.Object }) silver.SetActive(isLost);
        _confetti.SetActive(judge == TypeJudge.Win);
    }

    /// <summary>
    /// All the numbers are filled whichever is visible, so it does not matter whether this or
    /// SetJudge comes first.
    /// </summary>
    public void SetTotalDamage(int value)
    {
        _totalDamage.SetValue(value);
        _totalDamageBack.SetValue(value);
        _lostDamage.SetValue(value);
    }

    public void SetBest(StandardBattleIngameResult.BestFighter? best)
    {
        _best.SetActive(best != null);
        // Face and texts are left as they were, since the block around them is now hidden.
        if (best == null) return;
        _bestFace.Sprite = best.Face;
        _bestName.Value = best.Chara.CharaName;
        _bestDamage.Value = $"{best.Damage:N0}";
    }
}
