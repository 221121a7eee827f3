/*
 * Turns pointer, selection and interactability changes into one visual state for a control. The
 * handlers only write a flag through Change; RefreshState then derives the state from the flags
 * and IsInteractable and, if it differs, stores it, applies the look through DoStateTransition,
 * raises StateChanged and touches the world. A derived control that overrides a handler must call
 * the base version, or its flag goes stale. Enabling derives the state anew, while disabling puts
 * it back to Normal.
 */
using Pelso.Engine.Animation;
using Pelso.Engine.Events;

namespace Pelso.Engine.Interface;

public enum SelectableState { Normal, Highlighted, Pressed, Selected, Disabled }

/// <summary>How a control shows its state.</summary>
public enum Transition { None, ColorTint, SpriteSwap, Animation }

/// <summary>A control that can be pressed, disabled and hovered.</summary>
public abstract class Selectable : Component,
    IPointerDownHandler, IPointerUpHandler, IPointerEnterHandler, IPointerExitHandler, ISelectHandler, IDeselectHandler
{
    [Field] bool _interactable = true;
    [Field] Transition _transition;
    [Field(Optional = true)] Graphic? _targetGraphic;
    [Field] SKColor _normalColor = SKColors.White;
    [Field] SKColor _highlightedColor = SKColors.White;
    [Field] SKColor _pressedColor = new(0xC8, 0xC8, 0xC8);
    [Field] SKColor _disabledColor = new(0xC8, 0xC8, 0xC8, 0x80);
    [Field] Sprite? _highlightedSprite;
    [Field] Sprite? _pressedSprite;
    [Field] Sprite? _disabledSprite;

    /// <summary>
    /// Disabling clears the first two but not _selected, so a control that is enabled again can
    /// come back as Selected.
    /// </summary>
    bool _hovered, _pressed, _selected;

    /// <summary>After every change of <see cref="State"/>, for whoever draws the control.</summary>
    public event Action<SelectableState>? StateChanged;

    public SelectableState State { get; private set; }

    public bool Interactable
    {
        get => _interactable;
        set
        {
            if (_interactable == value) return;
            _interactable = value;
            RefreshState();
        }
    }

    /// <summary>Also asks the groups above.</summary>
    public bool IsInteractable => _interactable && CanvasGroup.Allows(Object, static group => group.Interactable);

    public Transition Transition { get => _transition; set => _transition = value; }

    /// <summary>The picture that the control swaps.</summary>
    public Image? Image => _targetGraphic as Image;

    protected override void OnEnabled()
    {
        // A graphic that is already set is kept. With none set and none on this object, the tint
        // and sprite cases below do nothing.
        _targetGraphic ??= GetComponent<Graphic>();
        // An animator begins with its first motions, which must not come over the control's own.
        if (_transition == Transition.Animation) GetComponent<Animator>()?.RefreshRunning();
        RefreshState();
    }

    protected override void OnDisabled()
    {
        _hovered = _pressed = false;
        InstantClearState();
    }

    public virtual void OnPointerEnter(PointerEvent pointer) => Change(ref _hovered, true);
    public virtual void OnPointerExit(PointerEvent pointer) => Change(ref _hovered, false);
    /// <summary>
    /// Another button writes false here, so pressing it while button 0 is held ends the Pressed
    /// state.
    /// </summary>
    public virtual void OnPointerDown(PointerEvent pointer) => Change(ref _pressed, pointer.Button == 0);
    public virtual void OnPointerUp(PointerEvent pointer) => Change(ref _pressed, false);
    public virtual void OnSelect() => Change(ref _selected, true);
    public virtual void OnDeselect() => Change(ref _selected, false);

    protected virtual void DoStateTransition(SelectableState state, bool instant)
    {
        // Only Animation makes use of instant; a tint or sprite is set at once either way.
        // Selected has no colour or sprite of its own and takes the default arm: the normal
        // colour, or null, which lets the image show its own sprite again.
        switch (_transition)
        {
            case Transition.ColorTint when _targetGraphic != null:
                _targetGraphic.Color = state switch
                {
                    SelectableState.Highlighted => _highlightedColor,
                    SelectableState.Pressed => _pressedColor,
                    SelectableState.Disabled => _disabledColor,
                    _ => _normalColor,
                };
                break;
            case Transition.Animation when GetComponent<Animator>() is { } animator:
                ControlMotion.Play(animator, state, instant);
                break;
            case Transition.SpriteSwap when Image != null:
                Image.OverrideSprite = state switch
                {
                    SelectableState.Highlighted => _highlightedSprite,
                    SelectableState.Pressed => _pressedSprite,
                    SelectableState.Disabled => _disabledSprite,
                    _ => null,
                };
                break;
        }
    }

    /// <summary>Back to the normal look at once.</summary>
    protected virtual void InstantClearState()
    {
        State = SelectableState.Normal;
        DoStateTransition(State, true);
    }

    /// <summary>To be called when something has changed that <see cref="IsInteractable"/> asks.</summary>
    internal void RefreshState()
    {
        // The first match wins, so Disabled hides every flag. Pressed also needs the pointer over
        // the control: dragging off gives Selected or Normal, and coming back gives Pressed again,
        // since leaving does not clear _pressed.
        var state = !IsInteractable ? SelectableState.Disabled
            : _pressed && _hovered ? SelectableState.Pressed
            : _selected ? SelectableState.Selected
            : _hovered ? SelectableState.Highlighted
            : SelectableState.Normal;
        // Flags may change while the control is inactive, but State then stays as it is; OnEnabled
        // calls this again to catch up.
        if (state == State || !IsActive) return;
        // Stored before the look and the event, so that listeners read the new state and a nested
        // refresh with the same result stops at the check above.
        State = state;
        DoStateTransition(state, false);
        StateChanged?.Invoke(state);
        World.Touch();
    }

    void Change(ref bool field, bool value)
    {
        field = value;
        RefreshState();
    }
}
