using Pelso.Engine.Events;

namespace Pelso.Scene.Mission.MissionList;

/// <summary>A strip that never rests between two tabs: whoever listens brings one of them to the mark.</summary>
public sealed class MissionTabScrollRect : OskorScrollRect
{
    [Field] RectTransform _mark = null!;

    readonly WheelSteps _wheel = new();

    public event Action? Released;

    /// <summary>With 1 when the wheel asks for the next tab, and -1 for the one before.</summary>
    public event Action<int>? Turned;

    public override void OnEndDrag(PointerEvent pointer)
    {
        if (!IsDragging) return;
        base.OnEndDrag(pointer);
        StopMovement();
        Released?.Invoke();
    }

    public override void OnScroll(PointerEvent pointer)
    {
        if (_wheel.Take(pointer) is not 0 and var step) Turned?.Invoke(step);
    }

    protected override RectTransform MakeCatcher() => _mark;
}
