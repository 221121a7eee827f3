using System.Numerics;

namespace Pelso.Scene.Adv;

/// <summary>
/// Shakes, moves and zooms the four canvases of the stage, which go the opposite way of the camera; the interface stays still.
/// Moves and zooms are seen only in world space. All effects tell their end to the callback that was given last.
/// </summary>
public sealed class AdvCameraControl : Component
{
    public enum ShakeDirection { Vertical = 0, Horizontal = 1, None = 2 }

    /// <summary>Where the camera stands once all effects have ended.</summary>
    public readonly record struct Pose(bool IsWorldSpace, Vector3 Position, float Scale);

    [Field] Canvas[] _canvass = [];
    Effect? _shake, _move, _zoom;
    Action? _finishAct;
    bool _isCombined;
    Vector3 _position, _tremor;
    float _shownScale = 1;

    public Canvas CanvasBg => _canvass[0];
    public bool IsWorldSpace { get; private set; }
    public Vector3 TargetPos { get; private set; }
    /// <summary>The zoom that was asked for last; 1 is none.</summary>
    public float Scale { get; private set; } = 1;

    /// <summary>Setting it ends every effect without calling back.</summary>
    public Pose Rest
    {
        get => new(IsWorldSpace, TargetPos, Scale);
        set
        {
            (_shake, _move, _zoom, _finishAct, _isCombined, _tremor) = (null, null, null, null, false, default);
            (IsWorldSpace, _position, TargetPos, _shownScale, Scale) = (value.IsWorldSpace, value.Position, value.Position, value.Scale, value.Scale);
            Apply();
        }
    }

    /// <summary>Either way the picture starts from the middle, unzoomed.</summary>
    public void SetWorldSpace(bool isWorldSpace) => Rest = new(isWorldSpace, default, 1);

    public void SetShake(ShakeDirection shakeType, float length, float power, Action? finishAct)
    {
        (_finishAct, _isCombined) = (finishAct, false);
        _shake = new(length, _ => _tremor = new(Jolt(ShakeDirection.Vertical), Jolt(ShakeDirection.Horizontal), 0), () => _tremor = default);

        float Jolt(ShakeDirection still) => shakeType == still ? 0 : power * (2 * Dice.Shared.NextSingle() - 1);
    }

    public void SetMoveTransform(Vector3 target, float moveDuration, Action? finishAct)
    {
        var from = _position;
        (_finishAct, _isCombined, TargetPos) = (finishAct, false, target);
        _move = new(moveDuration, share => _position = Vector3.Lerp(from, target, share), () => _position = target);
    }

    public void SetMoveDefaultTransform(float moveDuration, Action? finishAct) => SetMoveTransform(default, moveDuration, finishAct);

    public void SetZoom(float scale, float scaleLength, Action? finishAct)
    {
        var from = _shownScale;
        (_finishAct, _isCombined, Scale) = (finishAct, false, scale);
        _zoom = new(scaleLength, share => _shownScale = float.Lerp(from, scale, share), () => _shownScale = scale);
    }

    public void SetDefaultZoom(float scaleLength, Action? finishAct) => SetZoom(1, scaleLength, finishAct);

    /// <summary>All three at once; calls back when the last has ended.</summary>
    public void SetAllCameraEffect(ShakeDirection shakeType, float length, float power, float scale, float scaleLength, Vector3 target, float moveDuration,
        Action? finishAct)
    {
        SetShake(shakeType, length, power, finishAct);
        SetZoom(scale, scaleLength, finishAct);
        SetMoveTransform(target, moveDuration, finishAct);
        _isCombined = true;
    }

    public void EndShake() => End(ref _shake);

    public void DoMoveCheck() => End(ref _move);

    public void DoZoomCheck() => End(ref _zoom);

    public void EndCameraEffectCheck()
    {
        EndShake();
        DoMoveCheck();
        DoZoomCheck();
    }

    protected override void OnUpdate()
    {
        if (_shake == null && _move == null && _zoom == null) return;
        if (_shake?.Advance() == false) EndShake();
        if (_move?.Advance() == false) DoMoveCheck();
        if (_zoom?.Advance() == false) DoZoomCheck();
        Apply();
    }

    void End(ref Effect? running)
    {
        if (running is not { } effect) return;
        running = null;
        effect.End();
        Apply();
        if (!_isCombined || _shake == null && _move == null && _zoom == null) _finishAct?.Invoke();
    }

    void Apply()
    {
        var offset = -(IsWorldSpace ? _position + _tremor : _tremor);
        foreach (var canvas in _canvass) canvas.SetStage(new(offset.X, offset.Y), IsWorldSpace ? _shownScale : 1);
    }

    sealed record Effect(float Length, Action<float> Step, Action End)
    {
        float _time;

        /// <returns>whether it goes on</returns>
        public bool Advance()
        {
            if (_time >= Length) return false;
            Step(_time / Length);
            _time += Clock.Delta;
            return true;
        }
    }
}
