using Pelso.Scene.Adv;

namespace Pelso.Scene.Story.StoryAdv;

public sealed class StoryAdvView : ViewBase
{
    [Field] AdvController _advController = null!;
    [Field] SceneObject _ground = null!;
    [Field] SceneObject _blackOutImage = null!;

    public AdvController AdvController => _advController;

    /// <summary>Once the story has left the stage dark: its rewards and questions lie on it.</summary>
    public void ShowGround() => _ground.SetActive(true);

    public void BlackOutImageOn() => _blackOutImage.SetActive(true);

    public void BlackOutImageOff() => _blackOutImage.SetActive(false);
}
