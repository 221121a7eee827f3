using OskorUI.ColorManagement;
using Pelso.Engine.Templates;
using Pelso.Live2D;

namespace Pelso.CommonComponent;

/// <summary>Lays the living picture of a stone over the still one, and shows on the switch what a tap would do.</summary>
public sealed class MovingPicture : Component
{
    [Field] Transform _live2dContent = null!;
    [Field] OskorColorSetController _animationSwitchButtonImageColorSetController = null!;

    ChaosStone08Live2dData? _animData;
    string? _path;

    public bool IsPlayAnimation { get; private set; }

    public async Task PlayAnimation(string path, CancellationToken cancellationToken)
    {
        if (path != _path)
        {
            UnLoad();
            var template = await ResourceManager.Load<Template>(path, cancellationToken, Object.Token);
            var created = template!.Create(_live2dContent).GetComponent<ChaosStone08Live2dData>()!;
            await created.Load(cancellationToken, Object.Token);
            (_animData, _path) = (created, path);
        }
        _animData!.ChangeModel();
        _animData.View();
        Switch(true);
    }

    public void StopAnimation()
    {
        _animData?.Hide();
        Switch(false);
    }

    protected override void OnDestroyed() => UnLoad();

    void Switch(bool isPlaying)
    {
        IsPlayAnimation = isPlaying;
        _live2dContent.Object.SetActive(isPlaying);
        _animationSwitchButtonImageColorSetController.SetApplyingColorSetName(isPlaying ? "Stop" : "Play");
    }

    void UnLoad()
    {
        _animData?.Release();
        _animData?.Object.Destroy();
        (_animData, _path) = (null, null);
    }
}
