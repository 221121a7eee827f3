/*
 * Holds the four copies for a caller to show, point at or hide one by one, once Init has switched
 * their common root on.
 */
namespace Pelso.Scene.Home.HomeTop;

/// <summary>Copies of the controls that the guide speaks of, above her filter.</summary>
public sealed class HomeTopTutorialView : ViewBase
{
    [Field] SceneObject _tutorialObj = null!;
    [Field] HomeTopTutorialObject _mission = null!, _research = null!, _story = null!, _gacha = null!;

    public HomeTopTutorialObject Mission => _mission;
    public HomeTopTutorialObject Research => _research;
    public HomeTopTutorialObject Story => _story;
    public HomeTopTutorialObject Gacha => _gacha;

    public void Init()
    {
        _tutorialObj.SetActive(true);
        // Hide also clears the raycast target, so a later Show gives a copy that takes no taps.
        foreach (var copy in (HomeTopTutorialObject[])[_mission, _research, _story, _gacha]) copy.Hide();
    }
}
