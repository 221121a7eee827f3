using Pelso.Engine.Events;

namespace Pelso.Scene.Mission.MissionList;

/// <summary>A strip that never rests between two tabs: whoever listens brings one of them to the mark.</summary>
public sealed class MissionTabScrollRect : OskorScrollRect
{
    [Field] RectTransform _mark = null!;

    public event Action? Released;

    /// <summary>With the number of tabs that the wheel has asked for, downwards.</summary>
    public event Action<int>? Turned;

    public override void OnEndDrag(PointerEvent pointer)
    {
        if (!IsDragging) return;
        base.OnEndDrag(pointer);
        StopMovement();
        Released?.Invoke();
    }

    public override void OnScroll(PointerEvent pointer) => Turned?.Invoke(-Math.Sign(pointer.Scroll.Y));

    protected override RectTransform MakeCatcher() => _mark;
}
