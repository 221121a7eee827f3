/*
 * Turns pointer events and the interactable flag into one state that a control shows. Pointer
 * enter, exit, down and up all end in Refresh, which works the state out anew from the flags and
 * calls OnState only when it differs from Shown. Subclasses react there, and Button adds Clicked
 * for a tap.
 */
using Pelso.Engine.Events;

namespace Pelso.Engine.Interface;

/// <summary>A control that can be pressed, disabled and hovered.</summary>
public abstract class Selectable : Component, IPointerDownHandler, IPointerUpHandler, IPointerEnterHandler, IPointerExitHandler
{
    [Field] bool _interactable = true;
    bool _hovered, _pressed;

    protected enum State { Normal, Highlighted, Pressed, Disabled }

    public bool Interactable
    {
        get => _interactable;
        set
        {
            _interactable = value;
            Refresh();
        }
    }

    /// <summary>Also asks the groups above.</summary>
    public bool IsInteractable => _interactable && CanvasGroup.Allows(Object, static group => group.Interactable);

    protected State Shown { get; private set; }

    protected virtual void OnState(State state) { }

    protected override void OnEnabled() => Refresh();

    /// <summary>
    /// Shown keeps its old value until OnEnabled refreshes it, so a control that was hidden while
    /// pressed does not come back pressed.
    /// </summary>
    protected override void OnDisabled() => _hovered = _pressed = false;

    public void OnPointerEnter(PointerEvent pointer) => Refresh(hovered: true);
    public void OnPointerExit(PointerEvent pointer) => Refresh(hovered: false);
    public virtual void OnPointerDown(PointerEvent pointer) => Refresh(pressed: true);
    public virtual void OnPointerUp(PointerEvent pointer) => Refresh(pressed: false);

    void Refresh(bool? hovered = null, bool? pressed = null)
    {
        _hovered = hovered ?? _hovered;
        _pressed = pressed ?? _pressed;
        // Disabled outranks pressed, and pressed outranks hovered: letting go while the pointer is
        // still above turns Pressed into Highlighted.
        var state = !IsInteractable ? State.Disabled : _pressed ? State.Pressed : _hovered ? State.Highlighted : State.Normal;
        if (state == Shown) return;
        Shown = state;
        OnState(state);
        World.Touch();
    }
}

public class Button : Selectable, IPointerClickHandler
{
    public event Action? Clicked;

    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == 0) Press();
    }

    /// <summary>As a tap does.</summary>
    public void Press()
    {
        if (IsActive && IsInteractable) Clicked?.Invoke();
    }
}
