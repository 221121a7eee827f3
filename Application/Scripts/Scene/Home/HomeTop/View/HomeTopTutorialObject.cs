/*
 * Switches the copy of a control between hidden, shown without a finger, and shown with the finger
 * on one side.
 */
namespace Pelso.Scene.Home.HomeTop;

/// <summary>The copy of one control. It takes taps only while its finger points at it.</summary>
public sealed class HomeTopTutorialObject : Component
{
    [Field] OskorButton _button = null!;
    [Field] OskorImage _buttonImage = null!;
    [Field] TutorialFinger _finger = null!;

    public Observable<Unit> OnClickButton => _button.OnClickAsObservable();

    public void Show() => Object.SetActive(true);
    public void PointFromLeft() => Offer(_finger.DisplayLeftTop);
    public void PointFromRight() => Offer(_finger.DisplayRightTop);

    public void Hide()
    {
        // Show touches neither finger nor raycast target, so both are reset here: after Hide, a
        // bare Show gives a copy without a finger whose image catches no taps.
        _finger.HiddenFinger();
        _buttonImage.RaycastTarget = false;
        Object.SetActive(false);
    }

    void Offer(Action point)
    {
        Show();
        _buttonImage.RaycastTarget = true;
        point();
    }
}
