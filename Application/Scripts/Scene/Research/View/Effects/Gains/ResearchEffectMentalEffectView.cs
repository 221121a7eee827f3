/*
 * Shows the new mood by its colour set and text, with a motion and a sound that differ for a rise
 * and a fall.
 */
using OskorUI.ColorManagement;
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.ResearchParameter;

namespace Pelso.Scene.Research;

/// <summary>The new mood.</summary>
public sealed class ResearchEffectMentalEffectView() : ResearchEffectViewBase(PlayEffect.Mental)
{
    const int RiseSound = 20, FallSound = 21;

    [Field] OskorColorSetController colorSetController = null!;
    [Field] OskorText _textMental = null!;

    protected override void PlayEffectPrepare(DataEffect effect)
    {
        var (mood, isUp) = effect.Mental;
        // Only the set index is shifted to count from zero: mood 3 takes colour set 2 but the text
        // Mental_03.
        colorSetController.applyingColorSetIndex = (int)mood - 1;
        _textMental.Value = StringCategory.UIResearch.Text($"Mental_{(int)mood:D2}");
        SetPlayAnimationKey(isUp ? "Mental_Up" : "Mental_Down");
        ResearchCommon.PlaySE(isUp ? RiseSound : FallSound);
    }
}
