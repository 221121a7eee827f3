using System.Numerics;
using Pelso.CommonComponent.BattleStaging;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>Holds the place of the battle, which follows the camera of the fighters.</summary>
public sealed class StandardBattleIngameBackgroundView : Component
{
    /// <summary>So that no zoom looks past its edge.</summary>
    [Field] float _scaleTimes = 1;

    BattleBackground? _background;
    float _alpha = 1, _sceneAlpha = -1;

    public void SetBackgroundObject(Func<Transform, SceneObject> create)
    {
        _background = create(Transform).GetComponent<BattleBackground>()!;
        _background.Object.SetLayer(Object.Layer, true);
        _background.SetScaleTimes(_scaleTimes);
        Show();
    }

    public void SetZoom((Vector2 Shift, Vector2 Growth) zoom, bool isSet) => _background!.SetZoom(zoom, isSet);
    public void SetPosition(Vector2 position) => Transform.LocalPosition = new(position, 0);

    public void SetMaterialAlpha(float alpha)
    {
        _alpha = alpha;
        Show();
    }

    public void SetSceneAlpha(float alpha)
    {
        if (_sceneAlpha == alpha) return;
        _sceneAlpha = alpha;
        Show();
    }

    public void StangingSkip(bool isFinish)
    {
        _background!.ResetZoom();
        SetPosition(Vector2.Zero);
        SetMaterialAlpha(isFinish ? 1 : 0);
    }

    void Show()
    {
        _background?.Object.SetActive(_sceneAlpha > 0);
        _background?.SetMaterialAlpha(_alpha * _sceneAlpha);
    }
}
