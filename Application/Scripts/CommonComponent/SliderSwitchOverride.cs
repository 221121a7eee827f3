/*
 * Uses a slider's value as an on-off state, 1 for on and 0 for off, and flips it on a click.
 */
using Pelso.Engine.Events;

namespace Pelso.CommonComponent;

/// <summary>Makes a slider a switch that a tap turns.</summary>
public sealed class SliderSwitchOverride : Component, IPointerClickHandler
{
    [Field] Slider _slider = null!;
    [Field] bool _isEnable = true;
    [Field] bool _isPlaySe = true;

    Action? _callbackAction;

    /// <summary>
    /// Any value other than exactly 1 counts as off.
    /// </summary>
    public bool IsOn => _slider.Value == 1;

    public void SetOn(bool flag) => _slider.Value = flag ? 1 : 0;
    /// <summary>
    /// Holds back taps only; SetOn still works.
    /// </summary>
    public void SetEnable(bool flag) => _isEnable = flag;
    public void SetPlayTapSe(bool flag) => _isPlaySe = flag;
    public void SetActionSwitch(Action callback) => _callbackAction = callback;

    public void OnPointerClick(PointerEvent pointer)
    {
        if (!_isEnable) return;
        if (_isPlaySe) SoundManager.PlaySeTap();
        SetOn(!IsOn);
        // Called after the flip, so the callback reads the new state from IsOn. SetOn from code
        // does not call it.
        _callbackAction?.Invoke();
    }

    /// <summary>
    /// Stops the slider from being dragged to a value in between; the click handler here does the
    /// switching.
    /// </summary>
    protected override void OnCreated() => _slider.Interactable = false;
}
