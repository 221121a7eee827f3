namespace Pelso.Scene.Home.HomeTop;

/// <summary>Several copies, of which one at most is shown, and one at most is pointed at.</summary>
public abstract class HomeTopTutorialPartView : ViewBase
{
    protected abstract HomeTopTutorialObject[] TutorialObjectList { get; }

    public void Hidden()
    {
        SetDisplayFinger(null);
        SetActive(null);
    }

    protected void SetActive(HomeTopTutorialObject? target) => Array.ForEach(TutorialObjectList, copy => copy.SetActive(copy == target));

    protected void SetDisplayFinger(HomeTopTutorialObject? target)
    {
        foreach (var copy in TutorialObjectList)
        {
            copy.Finger.Display(copy == target, TutorialFingerAnimator.FingerPosition.LeftTop);
            copy.SetActiveRaycast(copy == target);
        }
    }
}
