/*
 * Prepares and plays the band for a new turn. PlayEffectPrepare fills in the turn, the part and
 * the letter picture and picks one of two animators; TaskPlayAfter then waits on that pick, so
 * preparing has to come first.
 */
using Pelso.Engine.Animation;
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.ResearchParameter;

namespace Pelso.Scene.Research;

/// <summary>The band that names a new turn; in the bonus zone it has the colours of the sunset.</summary>
public sealed class ResearchEffectTurnStartView() : ResearchEffectViewBase(PlayEffect.TurnStart)
{
    [Field] Animator _animatorNormal = null!, _animatorBonusZone = null!;
    [Field] OskorText _txtPart = null!;
    [Field] OskorImage _atlasBonusZonePart = null!;

    Animator _chosen = null!;

    protected override void PlayEffectPrepare(DataEffect effect)
    {
        var (part, turn, isBonusZone) = effect.PartTurnParam!;
        // The search takes in inactive children, so digits that are still hidden also get the
        // turn.
        foreach (var digits in Object.GetComponentsInChildren<ResearchSpriteNumBandView>(true)) digits.SetSpriteValue(turn);
        _txtPart.Value = ResearchCommon.GetPartString(part);
        _atlasBonusZonePart.ChangeSprite("Research_UpZone_Partcle_Letter" + (part == 1 ? "Early" : "Late"));
        _chosen = Choose(isBonusZone, _animatorBonusZone, _animatorNormal);
    }

    protected override Task TaskPlayAfter(DataEffect effect) => TaskPlayWait(_chosen);
}
