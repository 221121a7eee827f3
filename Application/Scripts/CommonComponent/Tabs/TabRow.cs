/*
 * Keeps one tab of a row selected. A tap on another tab selects it and then raises Changed; Select
 * called from code moves the selection silently.
 */
using Pelso.Scene;
namespace Pelso.CommonComponent;

/// <summary>Tabs above one list, whose content they change.</summary>
public sealed class TabRow : Component
{
    [Field] MarkedTab[] _tabs = null!;

    /// <summary>The player has chosen another tab.</summary>
    public event Action? Changed;

    public IReadOnlyList<MarkedTab> Tabs => _tabs;
    public int Current { get; private set; }

    public void Select(int index)
    {
        Current = index;
        foreach (var (i, tab) in _tabs.Index()) tab.SetSelected(i == index);
    }

    protected override void OnCreated()
    {
        foreach (var (i, tab) in _tabs.Index())
            tab.OnClickButton.Where(_ => i != Current).Bind(() =>
            {
                // Comes before the event, so that listeners already read the new Current.
                Select(i);
                Changed?.Invoke();
            }, Object.Token, DialogButtonSEType.TabClick);
    }

    /// <summary>
    /// Paints the first tab as selected, unless Select has chosen another before.
    /// </summary>
    protected override void OnStart() => Select(Current);
}
