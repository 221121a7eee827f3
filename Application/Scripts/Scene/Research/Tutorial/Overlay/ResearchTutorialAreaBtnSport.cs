using Pelso.Engine.Animation;
using static Pelso.Scene.Research.Tutorial.ResearchDefinesTutorial;

namespace Pelso.Scene.Research.Tutorial;

/// <summary>One of the copied places. Its first tap selects it, and each further one confirms.</summary>
public sealed class ResearchTutorialAreaBtnSport : Component
{
    [Field] CAttributeType _attributeType;
    [Field] ResearchTutorialButton _button = null!;
    [Field] ResearchTutorialPlace _place = null!;
    [Field(Word = "animatorDisplaySuccess")] Animator _animSelect = null!;

    MaskTargetType _maskTargetType;

    public CAttributeType AttributeType => _attributeType;
    public ResearchTutorialPlace Place => _place;

    public void SetButtonAction(Action<MaskTargetType> tapped) => _button.SetButtonAction(() =>
    {
        SoundManager.PlaySeConfirm();
        tapped(_maskTargetType);
        SetMaskType(MaskTargetType.AreaBtnConfirm);
    });

    public void SetEnable(bool isEnabled) => _button.SetEnable(isEnabled);
    public void SetMaskType(MaskTargetType mask) => _maskTargetType = mask;
    public void Selected() => _animSelect.Play("Selecting");
    public void SelectClear() => _animSelect.Play("Default");
    public void Active() => Object.SetActive(true);
    public void Hidden() => Object.SetActive(false);
}
