using Pelso.Scene.Dialog.SortFilter;

namespace Pelso.Scene.PlayerProfile.PlayerProfileTop;

/// <summary>A sorted and filtered grid from which one tap picks an entry. Its sort and filter are kept for the next time.</summary>
/// <param name="mismatchKey">the text that says that the filter leaves nothing</param>
public abstract class PickerPresenterBase<TEntry, TIcon>(Roles roles, PickerView mainView, string sortFilterKey, string mismatchKey) : PresenterBase(roles)
    where TIcon : Component
{
    FilterSetting _filter = new();
    SortSetting _sort = new();

    bool IsMismatch => _filter.IsSetFilter() && GetEntries(_filter, _sort).Count == 0;

    protected abstract IReadOnlyList<TEntry> GetEntries(FilterSetting filter, SortSetting sort);

    /// <param name="cancellationToken">ends when the icon is used for another entry</param>
    protected abstract Task Fill(TIcon icon, TEntry entry, CancellationToken cancellationToken);

    public override Task Start(CancellationToken cancellationToken)
    {
        (_filter, _sort) = SortFilterSettingSaveDataManager.Load(sortFilterKey);
        mainView.SortFilterButton.SetButton(_filter, _sort, Token);
        mainView.SortFilterButton.OnCloseFilterDialog = filter => Rebuild(filter, _sort).Forget("filter");
        mainView.SortFilterButton.OnCloseSortDialog = sort => Rebuild(_filter, sort).Forget("sort");
        return CreateViewList();
    }

    /// <summary>For a saved filter. The notice can be answered only once the dialog is in.</summary>
    public Task TellOfMismatch() => IsMismatch ? mainView.SortFilterButton.OpenFilterConditionMismatchDialog(mismatchKey, Token) : Task.CompletedTask;

    public override Task Leave(CancellationToken cancellationToken)
    {
        SortFilterSettingSaveDataManager.Save(sortFilterKey, _filter, _sort);
        return Task.CompletedTask;
    }

    /// <summary>A card can be raised there, and a stone lent.</summary>
    protected async Task ReadDetail(Task detail)
    {
        await detail;
        await CreateViewList(keepsPlace: true);
    }

    Task Rebuild(FilterSetting filter, SortSetting sort)
    {
        (_filter, _sort) = (filter, sort);
        return IsMismatch ? TellOfMismatch() : CreateViewList();
    }

    Task CreateViewList(bool keepsPlace = false) => mainView.Grid.Show<TEntry, TIcon>(GetEntries(_filter, _sort), Fill, keepsPlace);
}
