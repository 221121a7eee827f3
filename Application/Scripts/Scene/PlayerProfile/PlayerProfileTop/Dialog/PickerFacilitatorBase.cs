/*
 * Runs a picking dialog from its stored sort and filter settings to its result. BeforeDialogIn
 * loads the settings, wires the sort and filter button and fills the grid through the subclass's
 * GetEntries and Fill. DialogMain then waits for Pick or a tap on the button bar, saves the
 * settings and lets Conclude build the result. The choice travels through _picked, which can
 * complete only once, so an instance serves a single choice.
 */
using Pelso.Scene.Dialog.SortFilter;

namespace Pelso.Scene.PlayerProfile.PlayerProfileTop;

/// <summary>A sorted and filtered grid from which one tap picks an entry.</summary>
/// <param name="mismatchKey">the text that says that the filter leaves nothing</param>
public abstract class PickerFacilitatorBase<TArgs, TEntry, TIcon>(string sortFilterKey, string mismatchKey) : DialogFacilitatorBase<TArgs>
    where TArgs : IDialogArgs where TEntry : class where TIcon : Component
{
    readonly TaskCompletionSource<TEntry> _picked = new();
    FilterSetting _filter = new();
    SortSetting _sort = new();

    PickerView View => Roles.View<PickerView>();

    protected override BotButton[] Buttons => [BotButton.Close];

    protected abstract IReadOnlyList<TEntry> GetEntries(FilterSetting filter, SortSetting sort);

    /// <param name="cancellationToken">ends when the icon is used for another entry</param>
    protected abstract Task Fill(TIcon icon, TEntry entry, CancellationToken cancellationToken);

    /// <param name="picked">none when the dialog was closed</param>
    protected abstract Task<IDialogResult> Conclude(TEntry? picked, CancellationToken cancellationToken);

    /// <summary>
    /// A second tap is ignored, as the first entry has already completed the task.
    /// </summary>
    protected void Pick(TEntry entry) => _picked.TrySetResult(entry);

    public override async Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        await base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
        (_filter, _sort) = SortFilterSettingSaveDataManager.Load(sortFilterKey);
        View.SortFilterButton.SetButton(_filter, _sort, Roles.Token);
        // The assignment within the argument keeps the new filter for the next sort change and for
        // the final save.
        View.SortFilterButton.OnCloseFilterDialog = filter => Rebuild(_filter = filter, _sort).Forget("filter");
        View.SortFilterButton.OnCloseSortDialog = sort => Rebuild(_filter, _sort = sort).Forget("sort");
        await View.Grid.Show<TEntry, TIcon>(GetEntries(_filter, _sort), Fill);
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        // Only now can the notice be answered.
        if (_filter.IsSetFilter() && GetEntries(_filter, _sort).Count == 0) await TellMismatch();
        using var asking = CancellationTokenSource.CreateLinkedTokenSource(cancellationToken);
        // The outer await rethrows if the task that ended first was cancelled or failed; WhenAny
        // alone would hide that.
        await await Task.WhenAny(CurrentFrame.BotButtonSet!.WhenButtonTap(asking.Token), _picked.Task);
        // Ends the wait for the button bar when an entry was picked first.
        asking.Cancel();
        SortFilterSettingSaveDataManager.Save(sortFilterKey, _filter, _sort);
        return await Conclude(_picked.Task.IsCompleted ? _picked.Task.Result : null, cancellationToken);
    }

    /// <summary>
    /// An empty list gets the notice only if a filter is set, and the grid then keeps its earlier
    /// icons; without a filter an empty grid is shown.
    /// </summary>
    Task Rebuild(FilterSetting filter, SortSetting sort) =>
        GetEntries(filter, sort) is var entries && entries.Count == 0 && filter.IsSetFilter() ? TellMismatch() : View.Grid.Show<TEntry, TIcon>(entries, Fill);

    Task TellMismatch() => View.SortFilterButton.OpenFilterConditionMismatchDialog(mismatchKey, Roles.Token);
}

public sealed class PickerView : ViewBase
{
    [Field] IconGrid _grid = null!;
    [Field] SortFilterButton _sortFilterButton = null!;

    public IconGrid Grid => _grid;
    public SortFilterButton SortFilterButton => _sortFilterButton;
}
