/*
 * Raises and lowers a filter object over the screen and, while override is on, hands a click that
 * reaches this component to one of the registered buttons. ScreenTapManager decides when the
 * filter is up. The override flag and the button list are separate state: switching the filter
 * leaves both alone, and OverrideReset clears both together.
 */
using Pelso.Engine.Events;

namespace Pelso.SystemManager;

public interface IScreenTapController
{
    void EnableTap();
    void DisableTap();
    bool IsButtonOverride { get; set; }
    void ClearOverrideButtons();
    void AddOverrideButton(OskorButton[] buttons);
    void AddOverrideButton(List<OskorButton> buttons);
    void OverrideReset();
}

/// <summary>The filter over the whole screen; clicks on it reach only the buttons that stay in use.</summary>
public sealed class ScreenTapController : Component, IScreenTapController, IPointerClickHandler
{
    [Field] OskorImage _disableFilter = null!;

    readonly List<OskorButton> _overrideButtons = [];

    public bool IsButtonOverride { get; set; }

    public void EnableTap() => _disableFilter.Object.SetActive(false);
    public void DisableTap() => _disableFilter.Object.SetActive(true);
    public void ClearOverrideButtons() => _overrideButtons.Clear();
    public void AddOverrideButton(OskorButton[] buttons) => _overrideButtons.AddRange(buttons);
    public void AddOverrideButton(List<OskorButton> buttons) => AddOverrideButton(buttons.ToArray());

    public void OverrideReset()
    {
        ClearOverrideButtons();
        IsButtonOverride = false;
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (!IsButtonOverride || _overrideButtons.Count == 0) return;
        List<RaycastHit> hits = [];
        EventSystem.RaycastAll(pointer, hits);
        // When registered buttons overlap, the one added first wins, whatever the order of the
        // hits. A hit counts only on the button's own object, so a hit on a child object finds
        // nothing.
        var button = _overrideButtons.Find(button => hits.Exists(hit => hit.Object == button.Object));
        button?.OnPointerClick(pointer);
    }
}
