/*
 * Raises Clicked for a click with button 0 or a call of Press, while the control is active and
 * interactable.
 */
using Pelso.Engine.Events;

namespace Pelso.Engine.Interface;

public class Button : Selectable, IPointerClickHandler
{
    public event Action? Clicked;

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == 0) Press();
    }

    /// <summary>As a tap does.</summary>
    public void Press()
    {
        if (IsActive && IsInteractable) Clicked?.Invoke();
    }
}
