using static Pelso.SystemManager.TutorialFingerAnimator;
using static Pelso.Scene.Research.Tutorial.ResearchDefinesTutorial;

namespace Pelso.Scene.Research.Tutorial;

/// <summary>The key of the settings.</summary>
public sealed class ResearchTutorialLeftTop : ResearchTutorialViewBase
{
    [Field] TutorialFinger _finger = null!;

    public override TargetType TargetType => TargetType.Setting;

    public override void ActiveFingerDisplay(bool isShown) => _finger.Display(isShown, FingerPosition.RightTop);
}
