using OskorUI.ColorManagement;
using Pelso.Engine.Templates;
using Pelso.Live2D;
using Pelso.Scene;

namespace Pelso.CommonComponent;

/// <summary>Puts the living picture of a stone in the place of the still one, and shows on the switch what a tap would do.</summary>
public sealed class MovingPicture : Component
{
    [Field] SceneObject _still = null!;
    [Field] Transform _live2dContent = null!;
    [Field] OskorColorSetController _animationSwitchButtonImageColorSetController = null!;

    /// <summary>The model is large, so it is held only while it is shown.</summary>
    readonly Cancellation _held = new();
    ChaosStone08Live2dData? _animData;

    public bool IsPlayAnimation { get; private set; }

    /// <summary>The still picture stays until the model is there.</summary>
    /// <param name="color">of the stone; without one it keeps that of its hero</param>
    public async Task PlayAnimation(string path, CancellationToken cancellationToken, CAttributeType color = CAttributeType.Non)
    {
        using var hold = ScreenTapManager.HoldTap();
        StopAnimation();
        _held.CreateCancellationTokenSource(Object.Token);
        _animData = await CreateChaostoneAnimation(path, cancellationToken);
        await InitAnimation(_animData, cancellationToken);
        _animData.SetColor(color);
        Switch(true);
    }

    public void StopAnimation()
    {
        Switch(false);
        ReleaseAniamtionResource();
    }

    protected override void OnDestroyed() => ReleaseAniamtionResource();

    async Task<ChaosStone08Live2dData> CreateChaostoneAnimation(string path, CancellationToken cancellationToken) =>
        (await ResourceManager.Load<Template>(path, cancellationToken, _held.Token))!.Create(_live2dContent).GetComponent<ChaosStone08Live2dData>()!;

    async Task InitAnimation(ChaosStone08Live2dData model, CancellationToken cancellationToken)
    {
        await model.Load(cancellationToken, _held.Token);
        model.ChangeModel();
        model.View();
    }

    void Switch(bool isPlaying)
    {
        IsPlayAnimation = isPlaying;
        _still.SetActive(!isPlaying);
        Object.SetActive(isPlaying);
        _animationSwitchButtonImageColorSetController.SetApplyingColorSetName(isPlaying ? "Stop" : "Play");
    }

    void ReleaseAniamtionResource()
    {
        _animData?.Release();
        _animData?.Object.Destroy();
        _animData = null;
        _held.Dispose();
    }
}
