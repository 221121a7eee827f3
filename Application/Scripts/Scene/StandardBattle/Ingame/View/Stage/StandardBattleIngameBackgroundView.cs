/*
 * Passes position, zoom, light and opacity on to the scenery, which SetBackgroundObject creates.
 * SetZoom, SetLight and StangingSkip need it to be there already. SetMaterialAlpha may come
 * earlier, because its value is kept and shown once the scenery exists.
 */
using System.Numerics;
using Pelso.CommonComponent.BattleStaging;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>Holds the place of the battle, which follows the camera of the fighters.</summary>
public sealed class StandardBattleIngameBackgroundView : Component, IStandardBattleIngameCanvasAlpha, IStandardBattleIngameSkip
{
    /// <summary>So that no zoom looks past its edge.</summary>
    [Field] float _scaleTimes = 1;

    [Field] StandardBattleIngameCanvasAlphaMonitor _canvasAlphaMonitor = null!;

    BattleBackground? _zoomView;
    float _alpha = 1;

    public void SetCanvasGroup(CanvasGroup canvasGroup)
    {
        _canvasAlphaMonitor.ActionAlpha = _ => Show();
        _canvasAlphaMonitor.SetCanvasGrous(canvasGroup);
    }

    public void SetBackgroundObject(Func<Transform, SceneObject> create)
    {
        _zoomView = create(Transform).GetComponent<BattleBackground>()!;
        _zoomView.Object.SetLayer(Object.Layer, true);
        _zoomView.SetScaleTimes(_scaleTimes);
        Show();
    }

    public void SetZoom((Vector2 Shift, Vector2 Growth) zoom, bool isSet) => _zoomView!.SetZoom(zoom, isSet);
    public void SetPosition(Vector2 position) => Transform.LocalPosition = new(position, 0);

    public void SetLight(SKColor light) => _zoomView!.SetLight(light);

    public void SetMaterialAlpha(float alpha)
    {
        _alpha = alpha;
        Show();
    }

    public void StangingSkip(bool isFinish)
    {
        _zoomView!.ResetZoom();
        SetPosition(Vector2.Zero);
        SetLight(SKColors.White);
        // Unless the battle is to be shown as begun, the scenery stays invisible until somebody
        // raises its opacity again.
        SetMaterialAlpha(isFinish ? 1 : 0);
    }

    /// <summary>
    /// Two opacities multiply: .5 from the staging and .5 from the canvas group give .25. Only the
    /// canvas group at 0 switches the object off; the staging at 0 leaves it active but clear.
    /// </summary>
    void Show()
    {
        _zoomView?.Object.SetActive(_canvasAlphaMonitor.Alpha > 0);
        _zoomView?.SetMaterialAlpha(_alpha * _canvasAlphaMonitor.Alpha);
    }
}
