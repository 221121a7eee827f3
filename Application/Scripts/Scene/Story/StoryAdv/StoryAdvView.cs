using Pelso.Scene.Adv;

namespace Pelso.Scene.Story.StoryAdv;

public sealed class StoryAdvView : ViewBase
{
    [Field] AdvController _advController = null!;
    [Field] SceneObject _blackOutImage = null!;

    public AdvController AdvController => _advController;

    public void BlackOutImageOn() => _blackOutImage.SetActive(true);

    public void BlackOutImageOff() => _blackOutImage.SetActive(false);
}
