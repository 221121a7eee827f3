namespace Pelso.Scene.Dialog.SortFilterWithTab;

public sealed class SortFilterWithTabDialogResourceHandler : ResourceModel
{
    readonly string[] _sortPanels;
    readonly (int Category, string Path)[] _filterPanels;

    public SortFilterWithTabDialogResourceHandler(string[] sortPanels, (int Category, string Path)[] filterPanels)
    {
        (_sortPanels, _filterPanels) = (sortPanels, filterPanels);
        Resources.Add<Engine.Templates.Template>([.. sortPanels, .. filterPanels.Select(static panel => panel.Path)]);
    }

    public List<SortFilterWithTabDialogToggle> CreateSortPanels(Transform parent) => [.. _sortPanels.SelectMany(path => CreatePanel(path, parent))];

    public List<(int Category, SortFilterWithTabDialogToggle Toggle)> CreateFilterPanels(Transform parent) =>
        [.. _filterPanels.SelectMany(panel => CreatePanel(panel.Path, parent).Select(toggle => (panel.Category, toggle)))];

    IEnumerable<SortFilterWithTabDialogToggle> CreatePanel(string path, Transform parent) =>
        Resources.Create(path, parent).GetComponentsInChildren<SortFilterWithTabDialogToggle>(true);
}
