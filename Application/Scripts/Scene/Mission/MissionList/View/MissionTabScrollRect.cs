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

    /// <summary>Brings a tab and the mark together, where as many of the others as possible can be seen.</summary>
    public void Choose(int position, bool promptly)
    {
        if (position < numberOfElements)
        {
            var (tab, strip, view) = (GetNodeAt(position), Content!.Area, Viewport.Area);
            var depth = strip.Max.Y - Content.ToLocal(tab.ToWorld(tab.Area.Center)).Y;
            var above = Math.Clamp(depth - view.Size.Y / 2, 0, Math.Max(0, strip.Size.Y - view.Size.Y));
            _mark.AnchoredPosition = _mark.AnchoredPosition with { Y = above - depth };
        }
        MoveToTarget(position, promptly);
    }

    protected override RectTransform MakeCatcher() => _mark;
}
