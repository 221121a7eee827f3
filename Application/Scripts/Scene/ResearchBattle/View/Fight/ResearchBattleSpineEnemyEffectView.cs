/*
 * Plays the hit or the explosion over the enemies; the staging also reads this object's place to
 * land its blows.
 */
using Pelso.CommonComponent.BattleStaging;

namespace Pelso.Scene.ResearchBattle;

/// <summary>The flashes over the enemies.</summary>
public sealed class ResearchBattleSpineEnemyEffectView : Component
{
    [Field] HitEffect hit01 = null!, explosion = null!;

    public void PlayEffectHit() => hit01.Play();
    public void PlayEffectExplosion() => explosion.Play();
}
