using System.Numerics;
using Pelso.Engine.Events;

namespace Pelso.Scene.Dialog.ChrList;

/// <summary>Turns the page on a long drag or a turn of the wheel. The cells lie inside it, so a plain tap reaches them by itself.</summary>
public sealed class ChrListDialogSlider : Component, IDragHandler, IEndDragHandler, IScrollHandler
{
    const float DRAG_POINT_VALUE = 200;

    /// <summary>A wheel sends many steps for one push of the finger.</summary>
    const float WheelRest = .25f;

    double _wheelTime = double.NegativeInfinity;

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
        if (Clock.UnscaledTime - _wheelTime < WheelRest) return;
        _wheelTime = Clock.UnscaledTime;
        ActionSlider?.Invoke(pointer.Scroll.X > pointer.Scroll.Y);
    }
}
