/*
 * Gives a tutorial part the three switches it needs for one copied button: visible, pointed at and
 * open to taps.
 */
namespace Pelso.Scene.Home.HomeTop;

/// <summary>The copy of one control, with its finger.</summary>
public sealed class HomeTopTutorialObject : Component
{
    [Field] OskorButton _button = null!;
    [Field] OskorImage _buttonImage = null!;
    [Field] TutorialFinger _finger = null!;

    public OskorButton Button => _button;
    public TutorialFinger Finger => _finger;

    public void SetActive(bool isActive) => Object.SetActive(isActive);
    /// <summary>
    /// Works on the image alone, so a copy can be seen without taking taps.
    /// </summary>
    public void SetActiveRaycast(bool takesTaps) => _buttonImage.RaycastTarget = takesTaps;
}
