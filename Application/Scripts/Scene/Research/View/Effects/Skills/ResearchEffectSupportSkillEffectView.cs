/*
 * Fills in the texts, level, card and Live2D model of a support skill, starts lip sync and sound,
 * and hides the model again in TaskPlayAfter. SetCardIcon must have been called before the first
 * play, because preparation uses the icon without a null test.
 */
using Pelso.Live2D;
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.ResearchParameter;

namespace Pelso.Scene.Research;

/// <summary>A supporter steps in with the effect of a card.</summary>
public sealed class ResearchEffectSupportSkillEffectView() : ResearchEffectViewBase(PlayEffect.supportSkill), IResearchViewLive2DHide
{
    const int Sound = 26;

    [Field] OskorText txtSkillName = null!, txtSkillInfo = null!;
    [Field] Live2dChr live2DChr = null!;
    [Field] Transform _linkCardIcon = null!;
    [Field] OskorImage _imageLevel = null!;
    [Field] ResearchEffectActionTrigger _effectActionTrigger = null!;

    CardIcon01View _cardIcon01View = null!;

    /// <summary>
    /// The icon is built once under the link, and each play only changes its picture and frame.
    /// </summary>
    public void SetCardIcon(Func<Transform, CardIcon01View> create)
    {
        _cardIcon01View = create(_linkCardIcon);
        _cardIcon01View.HideAllIcon();
    }

    /// <summary>Between its plays the supporter is not filmed at all.</summary>
    public void Live2DHide(bool isHide)
    {
        // Requests are dropped while the view is inactive; otherwise a call with isHide false
        // would bring the model back between plays.
        if (IsActive) ResearchCommon.Live2DHide(live2DChr, isHide);
    }

    protected override void PlayEffectPrepare(DataEffect effect)
    {
        var skill = effect.SupportSkill!;
        (txtSkillName.Value, txtSkillInfo.Value) = (skill.SkillName, skill.SkillInfo);
        // The level is padded to two digits, so level 3 takes the sprite ending in 03.
        _imageLevel.ChangeSprite($"ResearchHoliday_SupportEff_Num01_{skill.Level:D2}");
        _cardIcon01View.SetCardImg(skill.CardSprite);
        _cardIcon01View.SetFrame(skill.Rarity);
        ResearchCommon.SetLive2DData(live2DChr, skill.Live2DParameter, 0);
        live2DChr.StartLipSyncY();
        SetIntercept(skill, _effectActionTrigger);
        ResearchCommon.PlaySE(Sound);
        base.PlayEffectPrepare(effect);
    }

    protected override Task TaskPlayAfter(DataEffect effect)
    {
        // Relies on the view still being active at this point, since Live2DHide ignores the call
        // otherwise.
        Live2DHide(true);
        return Task.CompletedTask;
    }
}
