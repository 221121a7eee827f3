/*
 * Shows the sprite that comes with the effect and plays a sound, leaving the motion to the base
 * class.
 */
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.ResearchParameter;

namespace Pelso.Scene.Research;

/// <summary>The picture of the support card whose episode follows.</summary>
public sealed class ResearchEffectAdvSupportView() : ResearchEffectViewBase(PlayEffect.AreaSupportEpisode)
{
    const int Sound = 31;

    [Field] OskorImage _image = null!;
    [Field] ResearchEffectActionTrigger _effectActionTrigger = null!;

    protected override void PlayEffectPrepare(DataEffect effect)
    {
        ResearchCommon.PlaySE(Sound);
        // The episode data is both what the intercept works on and the source of the picture, so
        // this effect cannot do without it.
        SetIntercept(effect.AreaSupportEpisode!, _effectActionTrigger);
        _image.Sprite = effect.AreaSupportEpisode!.Sprite;
    }
}
