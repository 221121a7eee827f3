using static Pelso.SystemManager.TutorialFingerAnimator;
using static Pelso.Scene.Research.Tutorial.ResearchDefinesTutorial;

namespace Pelso.Scene.Research.Tutorial;

/// <summary>The list is not copied but seen through holes; here are their rectangles, and the fingers.</summary>
public sealed class ResearchTutorialRequestList : ResearchTutorialViewBase
{
    [Field] ResearchTutorialUnMaskTargetRequestList[] _tutorialUnmaskTargets = null!;
    [Field] TutorialFinger _fingerReward = null!, _fingerParams = null!, _fingerParamsChara = null!, _fingerRecive = null!;

    public override TargetType TargetType => TargetType.RequestList;

    Finger[] Fingers =>
    [
        new(RequestListFingerType.Reward, _fingerReward), new(RequestListFingerType.Params, _fingerParams),
        new(RequestListFingerType.ParamsChara, _fingerParamsChara), new(RequestListFingerType.Recive, _fingerRecive),
    ];

    public ResearchTutorialUnMaskTargetRequestList GetUnmaskTarget(UnMaskRequestListTargetType type) =>
        _tutorialUnmaskTargets.First(target => target.MaskType == type);

    public void DisplayFinger(RequestListFingerType types, bool isShown)
    {
        foreach (var finger in Fingers.Where(finger => types.HasFlag(finger.FingerType))) finger.Display(isShown);
    }

    sealed record Finger(RequestListFingerType FingerType, TutorialFinger Hand)
    {
        public void Display(bool isShown) =>
            Hand.Display(isShown, FingerType == RequestListFingerType.Recive ? FingerPosition.RightTop : FingerPosition.LeftTop);
    }
}
