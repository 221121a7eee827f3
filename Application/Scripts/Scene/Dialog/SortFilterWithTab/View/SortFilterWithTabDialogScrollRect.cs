/*
 * Holds the panels of one tab, hands each toggle value to the panels of its category, and passes
 * toggle changes out with the tab's RectType added, so that one handler can serve several tabs.
 */
namespace Pelso.Scene.Dialog.SortFilterWithTab;

using static SortFilterWithTabDialogDefines;

/// <summary>The panels of one tab.</summary>
public sealed class SortFilterWithTabDialogScrollRect : Component
{
    [Field] RectType _rectType;
    [Field] OskorScrollRect _scrollRect = null!;

    readonly List<SortFilterWithTabDialogPanel> _panels = [];

    public RectType RectType => _rectType;

    public void AddPanelList(Func<Transform, IEnumerable<SortFilterWithTabDialogPanel>> create) => _panels.AddRange(create(_scrollRect.Content!));

    /// <summary>
    /// Reaches only the panels that are already in the list, so AddPanelList has to run first.
    /// </summary>
    public void SetToggleAction(Action<RectType, int, int> action) =>
        _panels.ForEach(panel => panel.SetToggleAction((category, value) => action(_rectType, category, value)));

    public void SetToggleValue(int category, long bits)
    {
        foreach (var panel in _panels.Where(panel => panel.GetPanelCategory() == category)) panel.SetToggleValue(bits);
    }
}
