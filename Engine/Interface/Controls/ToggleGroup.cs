/*
 * Keeps a list of registered toggles and turns the others off when one goes on. Toggles add and
 * remove themselves as they are enabled and disabled, and ask AnyOtherOn before going off.
 */
namespace Pelso.Engine.Interface;

/// <summary>Toggles of which at most one is on.</summary>
public class ToggleGroup : Component
{
    /// <summary>Whether all may be off.</summary>
    [Field] bool _allowSwitchOff;

    readonly List<Toggle> _toggles = [];

    public bool AllowSwitchOff { get => _allowSwitchOff; set => _allowSwitchOff = value; }

    public bool AnyTogglesOn => _toggles.Exists(static toggle => toggle.IsOn);

    public Toggle? ActiveToggle => _toggles.Find(static toggle => toggle.IsOn);

    public void SetAllTogglesOff(bool notify = true)
    {
        var allowed = _allowSwitchOff;
        // Otherwise the last toggle that is on would refuse to go off.
        _allowSwitchOff = true;
        // Goes through a copy, since listeners to ValueChanged may register or unregister toggles.
        foreach (var toggle in _toggles.ToArray())
        {
            if (notify) toggle.IsOn = false;
            else toggle.SetIsOnWithoutNotify(false);
        }
        _allowSwitchOff = allowed;
    }

    internal void Register(Toggle toggle)
    {
        // Added before the others are turned off, because they look for it in this list before
        // they agree.
        if (!_toggles.Contains(toggle)) _toggles.Add(toggle);
        if (toggle.IsOn) TurnOthersOff(toggle, true);
    }

    internal void Unregister(Toggle toggle) => _toggles.Remove(toggle);

    internal bool AnyOtherOn(Toggle toggle) => _toggles.Exists(other => other != toggle && other.IsOn);

    internal void TurnOthersOff(Toggle toggle, bool notify)
    {
        for (var i = _toggles.Count - 1; i >= 0; i--)
        {
            var other = _toggles[i];
            if (other == toggle) continue;
            if (notify) other.IsOn = false;
            else other.SetIsOnWithoutNotify(false);
        }
    }
}
