using System.Numerics;

namespace Pelso.Engine.Events;

/// <summary>One place under the pointer that answered a raycast.</summary>
public readonly record struct RaycastHit(SceneObject Object, Raycaster Raycaster, int Order, int Depth);

/// <summary>What a pointer does, as handlers see it.</summary>
public sealed class PointerEvent(int pointer)
{
    public int Pointer { get; } = pointer;
    public Vector2 Position { get; set; }
    public Vector2 Delta { get; set; }
    public Vector2 PressPosition { get; set; }
    public int Button { get; set; }
    public bool EligibleForClick { get; set; }
    public bool Dragging { get; set; }
    public bool UseDragThreshold { get; set; }
    public int ClickCount { get; set; }
    public double ClickTime { get; set; }
    public Vector2 Scroll { get; set; }
    public SceneObject? Entered { get; set; }
    public SceneObject? Pressed { get; set; }
    public SceneObject? LastPressed { get; set; }
    public SceneObject? RawPressed { get; set; }
    public SceneObject? DragTarget { get; set; }
    public RaycastHit? Current { get; set; }
    public RaycastHit? PressHit { get; set; }

    /// <summary>Its position as the camera sees it that filmed what was pressed, or else what lies below.</summary>
    public Vector2 ToWorld() => (PressHit ?? Current)?.Raycaster.ToWorld(Position) ?? Position - Screen.Size / 2;

    /// <summary>A finger that has been lifted would keep the whole screen that it touched last.</summary>
    internal void ForgetDestroyed()
    {
        if (LastPressed is { IsDestroyed: true }) LastPressed = null;
        if (Current is { Object.IsDestroyed: true }) Current = null;
    }
}

public interface IPointerEnterHandler { void OnPointerEnter(PointerEvent pointer); }
public interface IPointerExitHandler { void OnPointerExit(PointerEvent pointer); }
public interface IPointerDownHandler { void OnPointerDown(PointerEvent pointer); }
public interface IPointerUpHandler { void OnPointerUp(PointerEvent pointer); }
public interface IPointerClickHandler { void OnPointerClick(PointerEvent pointer); }
public interface IPotentialDragHandler { void OnPotentialDrag(PointerEvent pointer); }
public interface IBeginDragHandler { void OnBeginDrag(PointerEvent pointer); }
public interface IDragHandler { void OnDrag(PointerEvent pointer); }
public interface IEndDragHandler { void OnEndDrag(PointerEvent pointer); }
public interface IDropHandler { void OnDrop(PointerEvent pointer); }
public interface IScrollHandler { void OnScroll(PointerEvent pointer); }
public interface ISelectHandler { void OnSelect(); }
public interface IDeselectHandler { void OnDeselect(); }
public interface IUpdateSelectedHandler { void OnUpdateSelected(); }
