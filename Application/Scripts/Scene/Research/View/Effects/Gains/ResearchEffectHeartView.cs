/*
 * Fills one icon for each colour in the heart data, hides the icons left over, and picks one of
 * two motions by the number of colours.
 */
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.ResearchParameter;

namespace Pelso.Scene.Research;

/// <summary>A heart in each colour that has been won flies to the hero.</summary>
public sealed class ResearchEffectHeartView() : ResearchEffectViewBase(PlayEffect.Heart)
{
    const int Many = 3;

    [Field] ResearchEffectActionTrigger _effectActionTrigger = null!;
    [Field] ResearchEffectHeartIcon[] _list = null!;

    protected override void PlayEffectPrepare(DataEffect effect)
    {
        SetIntercept(effect.Heart!, _effectActionTrigger);
        var types = effect.Heart!.AttributeTypes;
        for (var i = 0; i < _list.Length; i++)
        {
            _list[i].Active(i < types.Count);
            if (i < types.Count) _list[i].Set(types[i]);
        }
        // Fewer than three colours play InOut01, and three or more play InOut02.
        SetPlayAnimationKey($"InOut{(types.Count < Many ? 1 : 2):D2}");
    }
}
