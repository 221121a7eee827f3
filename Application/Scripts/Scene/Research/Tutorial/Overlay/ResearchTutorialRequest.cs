using static Pelso.SystemManager.TutorialFingerAnimator;
using static Pelso.Scene.Research.Tutorial.ResearchDefinesTutorial;

namespace Pelso.Scene.Research.Tutorial;

public sealed class ResearchTutorialRequest : ResearchTutorialViewBase
{
    [Field] ResearchTutorialButton _button = null!;
    [Field] TutorialFinger _finger = null!;

    public override TargetType TargetType => TargetType.Request;

    public override void SetButtonAction(Action<MaskTargetType> tapped) => _button.SetButtonAction(() =>
    {
        SoundManager.PlaySeTap();
        tapped(MaskTargetType.Request);
    });

    public override void ActiveFingerDisplay(bool isShown)
    {
        _finger.Display(isShown, FingerPosition.RightTop);
        _button.SetEnable(isShown);
    }
}
