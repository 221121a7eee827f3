using static Pelso.SystemManager.TutorialFingerAnimator;
using static Pelso.Scene.Research.Tutorial.ResearchDefinesTutorial;

namespace Pelso.Scene.Research.Tutorial;

public sealed class ResearchTutorialAttribute : ResearchTutorialViewBase
{
    [Field] ResearchMainBottomNumView _numRed = null!, _numBlue = null!, _numYellow = null!, _numGreen = null!;
    [Field] TutorialFinger _finger = null!;

    public override TargetType TargetType => TargetType.Attribute;

    public override void ActiveFingerDisplay(bool isShown) => _finger.Display(isShown, FingerPosition.RightTop);

    public void SetNum(IAttributeValueSet values) =>
        Array.ForEach([_numRed, _numBlue, _numYellow, _numGreen], number => number.SetSpriteValue(values.GetAttributeValue(number.ElementType).Value));
}
