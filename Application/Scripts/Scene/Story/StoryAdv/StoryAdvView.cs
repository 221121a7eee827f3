using Pelso.Scene.Adv;

namespace Pelso.Scene.Story.StoryAdv;

public sealed class StoryAdvView : ViewBase
{
    [Field] AdvController _advController = null!;
    [Field] SceneObject _ground = null!;
    [Field] OskorImage _place = null!;
    [Field] SceneObject _blackOutImage = null!;

    public AdvController AdvController => _advController;

    /// <summary>Once the story has left the stage dark: its rewards and questions lie on the last place, without its people.</summary>
    public async Task ShowGround()
    {
        if (_advController.View.LastPlace is { } place) _place.Sprite = await ResourceManager.Load<Sprite>(AdvSetting.Full(place), Object.Token, Object.Token);
        _place.Object.SetActive(_place.Sprite != null);
        _ground.SetActive(true);
    }

    public void BlackOutImageOn() => _blackOutImage.SetActive(true);

    public void BlackOutImageOff() => _blackOutImage.SetActive(false);
}
