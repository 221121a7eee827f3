/*
 * Gathers the tutorial parts under one root, so that the guide's steps can reach each of them.
 */
namespace Pelso.Scene.Home.HomeTop;

/// <summary>Copies of the controls that the guide speaks of, above her filter.</summary>
public sealed class HomeTopTutorialView : ViewBase
{
    [Field] SceneObject _tutorialObj = null!;
    [Field] HomeTopLeftTopTutorialView _leftTopView = null!;
    [Field] HomeTopRightTutorialView _rightView = null!;
    [Field] HomeTopRightBottomTutorialView _rightBtmView = null!;

    public HomeTopLeftTopTutorialView LeftTopView => _leftTopView;
    public HomeTopRightTutorialView RightView => _rightView;
    public HomeTopRightBottomTutorialView RightBtmView => _rightBtmView;

    /// <summary>
    /// Once the root is on, every part hides its copies, so the player sees none until a step shows
    /// one.
    /// </summary>
    public void Init()
    {
        _tutorialObj.SetActive(true);
        _leftTopView.Hidden();
        _rightView.Hidden();
        _rightBtmView.Hidden();
    }
}
