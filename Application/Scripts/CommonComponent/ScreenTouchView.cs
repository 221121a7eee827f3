/*
 * Keeps a button as large as its canvas and reports its clicks in two ways, through the
 * ActionTouchScreen callback and the OnClickScreen stream. OnCreated connects the button, and
 * OnUpdate follows changes of the canvas size. The view can also be lent to another camera and
 * layer and given back.
 */
using System.Numerics;
using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent;

/// <summary>Catches a tap anywhere on the screen, and may show a mark that a tap leads on.</summary>
public sealed class ScreenTouchView : Component
{
    [Field] OskorButton _button = null!;
    [Field] Canvas _canvas = null!;
    [Field(Optional = true)] SceneObject? _objectNext;

    RectTransform _rectButton = null!, _rectCanvas = null!;
    Camera? _camera;
    int _layer;

    /// <summary>
    /// Holds one action; setting it replaces the one before.
    /// </summary>
    public Action? ActionTouchScreen { get; set; }

    /// <summary>
    /// Each subscription adds its own handler to the button and removes it when disposed.
    /// </summary>
    public Observable<Unit> OnClickScreen => Observable.FromEvent(add => _button.Clicked += add, remove => _button.Clicked -= remove);

    /// <summary>
    /// May also be called from code, which runs the action but sends nothing through OnClickScreen.
    /// </summary>
    public void TouchScreen() => ActionTouchScreen?.Invoke();

    /// <summary>Stays in use while all other taps are held back.</summary>
    public void SetScreenTapOverride() => ScreenTapManager.AddOverrideButton(new List<OskorButton> { _button });

    public void SetOverrideAddTouchAction(Action<OskorButton> callback) => callback(_button);

    public void ScreenTouchActive(bool flag) => Show(flag, false);
    public void ScreenTouchActiveWithNext(bool flag) => Show(flag, true);

    /// <summary>Lies on another camera until it is reset.</summary>
    public void SetCameraLayer(Camera camera, int layer)
    {
        (_camera, _layer) = (_canvas.Camera, Object.Layer);
        _canvas.Camera = camera;
        Object.SetLayer(layer, true);
    }

    public void ResetCamerLayer()
    {
        // With no camera remembered there is nothing to put back, so a repeated reset does
        // nothing.
        if (_camera == null) return;
        _canvas.Camera = _camera;
        Object.SetLayer(_layer, true);
        _camera = null;
    }

    protected override void OnCreated()
    {
        (_rectButton, _rectCanvas) = (_button.Rect, _canvas.Rect);
        _button.Clicked += TouchScreen;
    }

    protected override void OnUpdate()
    {
        // Compares squared lengths, so 1e-10 stands for a difference of 0.00001; smaller rounding
        // differences do not cause a resize in every frame.
        if (Vector2.DistanceSquared(_rectButton.Size, _rectCanvas.Size) >= 1e-10f) _rectButton.SetSize(_rectCanvas.Size);
    }

    void Show(bool flag, bool withNext)
    {
        Object.SetActive(flag);
        // Without withNext a mark shown earlier is hidden again.
        _objectNext?.SetActive(withNext);
    }
}
