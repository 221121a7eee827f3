using System.Numerics;
using Pelso.Engine.Animation;
using Pelso.Engine.Events;
using Pelso.Live2D;

namespace Pelso.Scene.Dialog;

/// <summary>A picture over the whole screen, still or alive, that can be dragged and zoomed. A tap or the back key closes it.</summary>
public abstract class EnlargeViewBase : Component
{
    [Field] OskorImage _stillImage = null!;
    [Field] BlurredImage _surround = null!;
    [Field] StoneRim _stoneRim = null!;
    [Field] RectTransform _live2dContent = null!;
    [Field] ChaosStoneLive2dController _controller = null!;
    [Field] Animator _animator = null!;

    readonly Cancellation _opening = new();
    /// <summary>The picture is large, so it is held only while it is shown.</summary>
    readonly Cancellation _held = new();
    EnlargeTouch? _enlargeTouch;
    bool _isOpen;

    public Action? OnClose { get; set; }

    public async Task Close(CancellationToken cancellationToken)
    {
        if (!_isOpen) return;
        End();
        await _animator.Out(cancellationToken);
        Object.SetActive(false);
        Release();
        OnClose?.Invoke();
    }

    /// <summary>Nothing is seen until the picture is there, so a load that fails leaves the dialog as it was.</summary>
    /// <param name="still">also fills the sides, out of focus</param>
    /// <param name="moving">shown instead, if there is one</param>
    /// <param name="color">of a stone that has its own</param>
    protected async Task Open(string still, string? moving, CancellationToken token, CAttributeType color = CAttributeType.Non)
    {
        var isAnimation = moving != null;
        using var hold = ScreenTapManager.HoldTap();
        _held.CreateCancellationTokenSource(Object.Token);
        if (moving != null) await ChaosStoneLive2dController.LoadModel(moving, token, _held.Token);
        _stillImage.Sprite = await ResourceManager.Load<Sprite>(still, token, _held.Token);
        Object.SetActive(true);
        _stillImage.Object.SetActive(!isAnimation);
        _surround.Sharp = _stillImage.Sprite;
        _stoneRim.SetColor(color);
        _live2dContent.Object.SetActive(isAnimation);
        if (moving != null)
        {
            _controller.Init(moving);
            _controller.SetColor(color);
            _controller.Live2DView();
        }
        var picture = isAnimation ? _live2dContent : _stillImage.Rect;
        (picture.AnchoredPosition, picture.LocalScale) = (Vector2.Zero, Vector3.One);
        await _animator.In(token);

        _isOpen = Input.MultiTouchEnabled = true;
        _enlargeTouch = new(picture) { TouchEnded = () => Close(token).Forget("enlarged picture") };
        _opening.CreateCancellationTokenSource(token);
        BackActionManager.SetBackKeyAction(_enlargeTouch.TouchEnded, _opening.Token);
    }

    protected override void OnUpdate() => _enlargeTouch?.FreeCameraTouch();

    protected override void OnDestroyed()
    {
        if (_isOpen) End();
        Release();
    }

    void Release()
    {
        _controller.ReleaseData(true);
        _stillImage.Sprite = _surround.Sharp = null;
        _held.Dispose();
    }

    void End()
    {
        _isOpen = Input.MultiTouchEnabled = false;
        _enlargeTouch = null;
        _opening.Dispose();
    }
}
