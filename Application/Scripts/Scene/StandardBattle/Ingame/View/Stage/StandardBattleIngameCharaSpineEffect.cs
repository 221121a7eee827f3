/*
 * Pairs a hit effect with an event type, by which the enemy figure finds and plays it.
 */
using Pelso.CommonComponent.BattleStaging;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>A flash that belongs to a fighter.</summary>
public sealed class StandardBattleIngameCharaSpineEffect : Component
{
    [Field] StandardBattleIngameCharaSpineBase.EventEffectType _effectType;
    [Field] HitEffect _effect = null!;

    public StandardBattleIngameCharaSpineBase.EventEffectType EffectType => _effectType;
    /// <summary>
    /// Judged only by whether the object is active, so one switched off counts as ended even if
    /// never played.
    /// </summary>
    public bool IsPlayEnd => !Object.IsActive;

    public void PlayEffect() => _effect.Play();
    public void Hide() => _effect.Hide();
}
