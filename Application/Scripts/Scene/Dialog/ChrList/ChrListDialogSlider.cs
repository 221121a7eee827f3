using System.Numerics;
using Pelso.Engine.Events;

namespace Pelso.Scene.Dialog.ChrList;

/// <summary>Turns the page on a long drag or a turn of the wheel. The cells lie inside it, so a plain tap reaches them by itself.</summary>
public sealed class ChrListDialogSlider : Component, IDragHandler, IEndDragHandler, IScrollHandler
{
    const float DRAG_POINT_VALUE = 200;

    readonly WheelSteps _wheel = new(WheelSteps.PageRest);

    /// <summary>Gets whether it went to the right.</summary>
    public Action<bool>? ActionSlider { get; set; }

    /// <summary>Only what takes drags hears of their ends.</summary>
    public void OnDrag(PointerEvent pointer) { }

    public void OnEndDrag(PointerEvent pointer)
    {
        if (Vector2.Distance(pointer.PressPosition, pointer.Position) > DRAG_POINT_VALUE) ActionSlider?.Invoke(pointer.PressPosition.X < pointer.Position.X);
    }

    public void OnScroll(PointerEvent pointer)
    {
        if (_wheel.Take(pointer) is not 0 and var step) ActionSlider?.Invoke(step > 0);
    }
}
