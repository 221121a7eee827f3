using Pelso.Engine.Templates;
using Pelso.Live2D;

namespace Pelso.Scene.PlayerProfile.PlayerProfileTop;

/// <summary>A card or a stone, still or moving.</summary>
public sealed class ProfileIllust : Component
{
    [Field] OskorImage _image = null!;
    [Field] SceneObject _musk = null!;
    [Field] ChaosStoneLive2dController _controller = null!;
    [Field] int _instanceId;

    public void ShowStill(Sprite? sprite)
    {
        if (_controller.IsInitialized) _controller.ReleaseData(true);
        _musk.SetActive(false);
        _image.Sprite = sprite;
        _image.Object.SetActive(sprite != null);
    }

    public async Task ShowMoving(CardModel card, CResearchEdEpType ending, CancellationToken cancellationToken)
    {
        var path = card.GetChaostone07Path(ending);
        // A stone that is on the stage already is held only by whoever has put it there, who may go first.
        await ResourceManager.Load<Template>(card.GetChaostone07PrefabPath(ending), cancellationToken, Object.Token);
        await ChaosStoneLive2dController.LoadModel(path, cancellationToken, cancellationToken);
        _image.Object.SetActive(false);
        _musk.SetActive(true);
        _controller.ChangeModel(path, _instanceId);
        _controller.Live2DView();
    }

    protected override void OnDestroyed() => _controller.ReleaseData(true);
}
