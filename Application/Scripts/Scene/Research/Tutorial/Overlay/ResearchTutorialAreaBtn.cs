using static Pelso.SystemManager.TutorialFingerAnimator;
using static Pelso.Scene.Research.Tutorial.ResearchDefinesTutorial;

namespace Pelso.Scene.Research.Tutorial;

/// <summary>The four places, of which only the one that the finger means can be tapped.</summary>
public sealed class ResearchTutorialAreaBtn : ResearchTutorialViewBase
{
    public const int IconsOfSpot = 3;

    [Field] TutorialFinger _fingerRed = null!, _fingerGreen = null!;
    [Field] ResearchTutorialAreaBtnSport[] _spots = null!;
    [Field(Word = "spots")] ResearchTutorialUnMaskTarget[] _tutorialUnmaskTargets = null!;

    CAttributeType _fingerAttributeTarget;

    public override TargetType TargetType => TargetType.AreaBtn;

    public override void SetButtonAction(Action<MaskTargetType> tapped) => Array.ForEach(_spots, spot => spot.SetButtonAction(tapped));

    public override void ActiveFingerDisplay(bool isShown)
    {
        _fingerRed.Display(isShown && _fingerAttributeTarget == CAttributeType.Red, FingerPosition.LeftTop);
        _fingerGreen.Display(isShown && _fingerAttributeTarget == CAttributeType.Green, FingerPosition.LeftTop);
    }

    public ResearchTutorialAreaBtnSport GetButtonSpot(CAttributeType color) => _spots.First(spot => spot.AttributeType == color);
    public ResearchTutorialUnMaskTarget GetUnmaskTarget(UnMaskTargetType type) => _tutorialUnmaskTargets.First(target => target.MaskType == type);

    public void SetFingerAttribute(CAttributeType color)
    {
        ActiveFingerDisplay(false);
        _fingerAttributeTarget = color;
    }

    public void SetSdIcons(List<ResearchMainRightSdIconView> portraits)
    {
        GetButtonSpot(CAttributeType.Red).Place.AddSdIconObject(portraits.Take(IconsOfSpot));
        GetButtonSpot(CAttributeType.Blue).Place.AddSdIconObject(portraits.Skip(IconsOfSpot));
    }

    public void ChangeSpotMask(CAttributeType color)
    {
        foreach (var other in _spots.Where(spot => spot.AttributeType != color)) other.Hidden();
        GetButtonSpot(color).Active();
        GetButtonSpot(color).SetMaskType(MaskTargetType.AreaBtnCheck);
    }

    public void SetSupportCardDatas(List<ResearchAreaSupportCardTutorial> cards) => GetButtonSpot(CAttributeType.Red).Place.SetSupportCardDatas(cards);
    public void SetIcon(List<ResearchSpotDataTutorial> spots) => spots.ForEach(spot => GetButtonSpot(spot.AttributeType).Place.Set(spot));
    public void SpotSelected() => GetButtonSpot(_fingerAttributeTarget).Selected();
    public void SpotSelectRedClear() => GetButtonSpot(CAttributeType.Red).SelectClear();
    public void SpotMaskAllHidden() => Array.ForEach(_spots, static spot => spot.Hidden());
    public void SetButtonEnable(bool isEnabled) => Array.ForEach(_spots, spot => spot.SetEnable(isEnabled && spot.AttributeType == _fingerAttributeTarget));
}
