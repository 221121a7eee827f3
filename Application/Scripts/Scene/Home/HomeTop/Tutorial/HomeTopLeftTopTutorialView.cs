/*
 * Shows a copy of the mission button in two steps, first only to be seen, then enabled with a
 * finger, until Hidden undoes both.
 */
namespace Pelso.Scene.Home.HomeTop;

public sealed class HomeTopLeftTopTutorialView : ViewBase
{
    [Field] OskorButton _mission = null!;
    [Field] TutorialFinger _tutorialFinger = null!;

    public Observable<Unit> OnClickMissionButton => _mission.OnClickAsObservable();

    /// <summary>
    /// Hidden has left the button disabled, so it takes no press yet.
    /// </summary>
    public void PlayAnim() => _mission.Object.SetActive(true);

    public void DisplayFinger()
    {
        _mission.Enabled = true;
        _tutorialFinger.DisplayRightTop();
    }

    public void Hidden()
    {
        _mission.Enabled = false;
        _tutorialFinger.HiddenFinger();
        _mission.Object.SetActive(false);
    }
}
