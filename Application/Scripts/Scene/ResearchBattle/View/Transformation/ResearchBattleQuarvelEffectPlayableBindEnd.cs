/*
 * Gives the hero track 15 for motion and 16 for showing, not 1 and 4.
 */
namespace Pelso.Scene.ResearchBattle;

/// <summary>For the second half.</summary>
public sealed class ResearchBattleQuarvelEffectPlayableBindEnd : ResearchBattleQuarvelEffectPlayableBind
{
    public override void InitilizeLive2DObject() => SetLive2DAnimator(15, 16);
}
