using System.Numerics;

namespace Pelso.Scene.Adv;

/// <summary>
/// Shakes, moves and zooms the four canvases of the stage, which go the opposite way of the camera; the interface stays still.
/// Moves and zooms are seen only in world space. All effects tell their end to the callback that was given last.
/// </summary>
public sealed class AdvCameraControl : Component
{
    public enum ShakeDirection { Vertical = 0, Horizontal = 1, None = 2 }

    [Field] public readonly Canvas CanvasBg = null!, CanvasNonUI = null!, CanvasEffBack = null!, CanvasEffFront = null!;
    ShakeDirection _shakeType;
    float _shakeLength, _shakePower, _time, _moveLength, _moveTime, _scaleLength, _scaleTime;
    bool _endShake = true, _endMove = true, _endZoom = true, _isCombined;
    Action? _finishAct;
    Vector3 _position, _tremor;
    float _shownScale = 1, _oldScale;

    /// <summary>Where the camera rests, and how large the stage is then.</summary>
    public static Vector3 CanvasInitPos => Vector3.Zero;
    public static float CanvasInitScale => 1;

    public bool IsWorldSpace { get; private set; }
    /// <summary>Where the last move began, and where it ends.</summary>
    public Vector3 OldPos { get; private set; }
    public Vector3 TargetPos { get; private set; }
    /// <summary>The zoom that was asked for last.</summary>
    public float Scale { get; private set; } = CanvasInitScale;
    bool IsAtRest => _endShake && _endMove && _endZoom;

    /// <summary>Either way the picture starts from the middle, unzoomed.</summary>
    public void ResetPosition(bool isWorldSpace) => BackScreenChange(isWorldSpace, CanvasInitScale, CanvasInitPos);

    /// <summary>Ends every effect without calling back, and stands so at once.</summary>
    public void BackScreenChange(bool isWorldSpace, float scale, Vector3 target)
    {
        ResetData();
        (IsWorldSpace, _position, TargetPos, _shownScale, Scale) = (isWorldSpace, target, target, scale, scale);
        Apply();
    }

    public void SetShake(ShakeDirection shakeType, float length, float power, Action? finishAct) =>
        (_shakeType, _shakeLength, _shakePower, _time, _endShake, _finishAct, _isCombined) = (shakeType, length, power, 0, false, finishAct, false);

    public void SetMoveTransform(Vector3 target, float moveDuration, Action? finishAct) =>
        (OldPos, TargetPos, _moveLength, _moveTime, _endMove, _finishAct, _isCombined) = (_position, target, moveDuration, 0, false, finishAct, false);

    public void SetMoveDefaultTransform(float moveDuration, Action? finishAct) => SetMoveTransform(CanvasInitPos, moveDuration, finishAct);

    public void SetZoom(float scale, float scaleLength, Action? finishAct) =>
        (_oldScale, Scale, _scaleLength, _scaleTime, _endZoom, _finishAct, _isCombined) = (_shownScale, scale, scaleLength, 0, false, finishAct, false);

    public void SetDefaultZoom(float scaleLength, Action? finishAct) => SetZoom(CanvasInitScale, scaleLength, finishAct);

    /// <summary>All three at once; calls back when the last has ended.</summary>
    public void SetAllCameraEffect(ShakeDirection shakeType, float length, float power, float scale, float scaleLength, Vector3 target, float moveDuration,
        Action? finishAct)
    {
        SetShake(shakeType, length, power, finishAct);
        SetZoom(scale, scaleLength, finishAct);
        SetMoveTransform(target, moveDuration, finishAct);
        _isCombined = true;
    }

    public void EndShake()
    {
        if (_endShake) return;
        (_endShake, _tremor) = (true, default);
        EndCameraEffect();
    }

    public void DoMoveCheck()
    {
        if (!_endMove) EndMoveTransform();
    }

    public void DoZoomCheck()
    {
        if (!_endZoom) EndZoom();
    }

    public void EndCameraEffectCheck()
    {
        EndShake();
        DoMoveCheck();
        DoZoomCheck();
    }

    protected override void OnUpdate()
    {
        if (IsAtRest) return;
        if (!_endShake && Advance(ref _time, _shakeLength) != null) _tremor = new(Jolt(ShakeDirection.Vertical), Jolt(ShakeDirection.Horizontal), 0);
        else EndShake();
        if (!_endMove && Advance(ref _moveTime, _moveLength) is { } way) _position = Vector3.Lerp(OldPos, TargetPos, way);
        else DoMoveCheck();
        if (!_endZoom && Advance(ref _scaleTime, _scaleLength) is { } growth) _shownScale = float.Lerp(_oldScale, Scale, growth);
        else DoZoomCheck();
        Apply();

        float Jolt(ShakeDirection still) => _shakeType == still ? 0 : _shakePower * (2 * Dice.Shared.NextSingle() - 1);
    }

    /// <returns>the share of its length that had passed before this frame; none when it is over</returns>
    static float? Advance(ref float time, float length)
    {
        if (time >= length) return null;
        var share = time / length;
        time += Clock.Delta;
        return share;
    }

    void ResetData() => (_endShake, _endMove, _endZoom, _isCombined, _finishAct, _tremor, OldPos) = (true, true, true, false, null, default, default);

    void EndMoveTransform()
    {
        (_endMove, _position) = (true, TargetPos);
        EndCameraEffect();
    }

    void EndZoom()
    {
        (_endZoom, _shownScale) = (true, Scale);
        EndCameraEffect();
    }

    void EndCameraEffect()
    {
        Apply();
        if (!_isCombined || IsAtRest) _finishAct?.Invoke();
    }

    void Apply()
    {
        var offset = -(IsWorldSpace ? _position + _tremor : _tremor);
        foreach (var canvas in (ReadOnlySpan<Canvas>)[CanvasBg, CanvasNonUI, CanvasEffBack, CanvasEffFront])
            canvas.SetStage(new(offset.X, offset.Y), IsWorldSpace ? _shownScale : CanvasInitScale);
    }
}
