/*
 * Plays the start or the end motion of the bonus zone and calls the callback that the effect layer
 * has put into the data. At a start the glow switches at once, at an end only when the motion
 * fires its trigger.
 */
using Pelso.Engine.Animation;
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.ResearchParameter;

namespace Pelso.Scene.Research;

/// <summary>Announces the start and the end of the bonus zone, and switches its glow behind the characters.</summary>
public sealed class ResearchEffectBonusZoneView() : ResearchEffectViewBase(PlayEffect.BonusZone)
{
    [Field] Animator _animatorStart = null!, _animatorEnd = null!;
    [Field] ResearchEffectActionTrigger _actionTrigger = null!;

    Animator _chosen = null!;

    protected override void PlayEffectPrepare(DataEffect effect)
    {
        var zone = effect.BonusZone!;
        _chosen = Choose(zone.IsStart, _animatorStart, _animatorEnd);
        if (zone.IsStart) Switch();
        else _actionTrigger.ActionTrigger = Switch;

        // The switch is not awaited, so the motion runs on beside it.
        void Switch() => zone.FuncTaskPlayBackBonusZone?.Invoke(zone.IsStart).Forget();
    }

    protected override Task TaskPlayAfter(DataEffect effect) => TaskPlayWait(_chosen);
}
