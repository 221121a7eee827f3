/*
 * Shows a change of energy, with sound, number and motion chosen by its sign.
 */
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.ResearchParameter;

namespace Pelso.Scene.Research;

/// <summary>Energy won or lost.</summary>
public sealed class ResearchEffectHealEffectView() : ResearchEffectViewBase(PlayEffect.Heal)
{
    const int RiseSound = 20, FallSound = 21;

    [Field] ResearchSpriteNumStatusUpDownNumView numView = null!;

    protected override void PlayEffectPrepare(DataEffect effect)
    {
        var heal = effect.Enegy!.Heal;
        // A change of zero counts as a rise here.
        ResearchCommon.PlaySE(heal < 0 ? FallSound : RiseSound);
        numView.SetSpriteValue(heal);
        SetPlayAnimationKey(ResearchCommon.CreateModerationTextPlayKey(heal, "Heal_Up", "Heal_Down"));
        // Runs the effect's own ActionPrepare last, when number and pose are already set.
        base.PlayEffectPrepare(effect);
    }
}
