/*
 * Gives each supporter who took part a gauge, hides the gauges left over, and holds the effect
 * until the visible ones have finished their motions.
 */
using Pelso.Engine.Animation;
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.ResearchParameter;

namespace Pelso.Scene.Research;

/// <summary>The bonds of the supporters who took part grow.</summary>
public sealed class ResearchEffectChrBondExpView() : ResearchEffectViewBase(PlayEffect.ChrBondExp)
{
    [Field] ResearchEffectChrBondExpCharacterView[] chrBondExpCharacterViews = null!;

    /// <summary>
    /// Adds its animators to the caller's list, so that they can stand still with another effect's
    /// pause.
    /// </summary>
    public void SetTriggerAnimators(List<Animator> paused) => paused.AddRange(GetAnimators());

    protected override void PlayEffectPrepare(DataEffect effect)
    {
        var cards = effect.ChrBondExp!.SupportCards;
        foreach (var (i, gauge) in chrBondExpCharacterViews.Index())
        {
            // Two cards fill the first two gauges and hide the rest; cards beyond the last gauge
            // are not shown.
            if (i < cards.Count) gauge.Set(cards[i]);
            gauge.Object.SetActive(i < cards.Count);
        }
    }

    /// <summary>
    /// With no gauge visible there is nothing to wait for, and this ends at once.
    /// </summary>
    protected override Task TaskPlayAfter(DataEffect effect) =>
        Task.WhenAll(chrBondExpCharacterViews.Where(static gauge => gauge.IsActive).Select(gauge => TaskPlayWait(gauge.Anim)));
}
