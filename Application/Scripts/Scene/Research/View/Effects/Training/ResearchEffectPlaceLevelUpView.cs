/*
 * Tints the level-up motion with the colour of the place's attribute.
 */
using OskorUI.ColorManagement;
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.ResearchParameter;

namespace Pelso.Scene.Research;

public sealed class ResearchEffectPlaceLevelUpView() : ResearchEffectViewBase(PlayEffect.PlaceLevelUp)
{
    [Field] OskorColorSetController _colorSet = null!;

    /// <summary>
    /// Colour sets count from zero, so attribute 1 takes set 0.
    /// </summary>
    protected override void PlayEffectPrepare(DataEffect effect) => _colorSet.applyingColorSetIndex = (int)effect.PlaceLevelUp!.AttributeType - 1;
}
