/*
 * Holds an on/off value that clicks or code change, and keeps it in step with a group of toggles.
 * Every change runs through Set, which asks the group before turning off and makes it turn the
 * others off after turning on. The toggle is registered only while active, so changes made while
 * inactive pass the group by until OnEnabled registers it.
 */
using Pelso.Engine.Animation;
using Pelso.Engine.Events;

namespace Pelso.Engine.Interface;

/// <summary>A switch; in a group, one of several of which one is on.</summary>
public class Toggle : Selectable, IPointerClickHandler
{
    [Field] bool _isOn;
    /// <summary>Seen while it is on.</summary>
    [Field(Optional = true, Below = true)] Graphic? _graphic;
    /// <summary>That of the nearest parent that has one, unless another is set.</summary>
    ToggleGroup? _group;

    public event Action<bool>? ValueChanged;

    public bool IsOn { get => _isOn; set => Set(value, true); }

    public ToggleGroup? Group
    {
        get => _group;
        set
        {
            if (IsActive) _group?.Unregister(this);
            _group = value;
            if (IsActive) _group?.Register(this);
        }
    }

    public void SetIsOnWithoutNotify(bool value) => Set(value, false);

    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == 0 && IsActive && IsInteractable) IsOn = !IsOn;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        _group ??= Object.GetComponentInParent<ToggleGroup>();
        _group?.Register(this);
        Show(true);
    }

    protected override void OnDisabled()
    {
        _group?.Unregister(this);
        base.OnDisabled();
    }

    void Set(bool value, bool notify)
    {
        if (_isOn == value) return;
        // Refuses to turn off the last one that is on, unless the group allows that.
        if (!value && IsActive && _group is { AllowSwitchOff: false } && !_group.AnyOtherOn(this)) return;
        // Must come before TurnOthersOff: the others may go off only because AnyOtherOn already
        // finds this one on.
        _isOn = value;
        if (value && IsActive) _group?.TurnOthersOff(this, notify);
        Show(false);
        World.Touch();
        if (notify) ValueChanged?.Invoke(value);
    }

    void Show(bool instant)
    {
        if (_graphic != null) _graphic.Enabled = _isOn;
        if (Transition == Transition.Animation && GetComponent<Animator>() is { } animator) ControlMotion.Switch(animator, _isOn, instant);
    }
}
