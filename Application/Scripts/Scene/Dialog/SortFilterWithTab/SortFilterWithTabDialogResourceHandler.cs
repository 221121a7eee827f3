namespace Pelso.Scene.Dialog.SortFilterWithTab;

/// <summary>The templates of one kind of list's panels, in the order in which they stand.</summary>
public abstract class SortFilterWithTabDialogResourceHandler : ResourceModel
{
    public abstract IEnumerable<SortFilterWithTabDialogPanel> GetSortPanels(Transform parent);
    public abstract IEnumerable<SortFilterWithTabDialogPanel> GetFilterPanels(Transform parent);
}

/// <summary>A template may serve several kinds of list; it then has a panel of each one's class.</summary>
public abstract class SortFilterWithTabDialogResourceHandler<TSort, TFilter> : SortFilterWithTabDialogResourceHandler
    where TSort : SortFilterWithTabDialogPanel where TFilter : SortFilterWithTabDialogPanel
{
    readonly string[] _sortPaths, _filterPaths;

    protected SortFilterWithTabDialogResourceHandler(string[] sortPaths, string[] filterPaths)
    {
        (_sortPaths, _filterPaths) = (sortPaths, filterPaths);
        Resources.Add<Engine.Templates.Template>([.. sortPaths, .. filterPaths]);
    }

    public override IEnumerable<TSort> GetSortPanels(Transform parent) => _sortPaths.Select(path => Resources.Create<TSort>(path, parent));
    public override IEnumerable<TFilter> GetFilterPanels(Transform parent) => _filterPaths.Select(path => Resources.Create<TFilter>(path, parent));
}
