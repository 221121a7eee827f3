/*
 * Drives either tab of the box: it loads the entries, arranges them, cuts them into pages and
 * reacts to tabs, page buttons, sort and filter. Derived classes supply Request, Arrange and Show.
 * Start binds the view and ends in Reload, which fetches anew, while a change of page, sort or
 * filter goes through Redraw and works on what is loaded. The choice is read when the presenter is
 * made and saved in Leave.
 */
using Pelso.Scene.Dialog.SortFilter;

namespace Pelso.Scene.Dialog.PresentBox;

/// <summary>A list of the box in pages, sorted and filtered by a choice that the device keeps.</summary>
public abstract class PresentBoxPagedPresenter<TEntry>(Roles roles, PresentBoxDialog.DialogType type, string saveKey) : PresenterBase(roles)
{
    const int PageSize = 50;

    (FilterSetting Filter, SortSetting Sort) _choice = SortFilterSettingSaveDataManager.Load(saveKey);

    /// <summary>The page that is shown, from 1.</summary>
    int _pageCount = 1;

    protected PresentBoxMainView View { get; } = roles.View<PresentBoxMainView>();
    protected PresentBoxDialogModelDialogState State { get; } = roles.Model<PresentBoxDialogModelDialogState>();
    protected List<TEntry> Loaded { get; private set; } = [];
    /// <summary>
    /// Arranged anew at each read, so it follows the current list and choice.
    /// </summary>
    protected List<TEntry> Sorted => Arrange(_choice.Filter, _choice.Sort);

    protected abstract Task<List<TEntry>> Request();
    protected abstract List<TEntry> Arrange(FilterSetting filter, SortSetting sort);
    protected abstract Task Show(List<TEntry> page, bool keepsPlace);

    public override Task Start(CancellationToken cancellationToken)
    {
        View.Init(type);
        Bind(View.OnClickOtherTab, () =>
        {
            // Next has to be set before the close is asked for, since the dialog returns it once
            // the wait ends.
            State.Next = type == PresentBoxDialog.DialogType.Present ? PresentBoxDialog.DialogType.History : PresentBoxDialog.DialogType.Present;
            State.DoCloseDialog = true;
        });
        // A tap on the page already shown is dropped, without sound or redraw.
        Watch(View.OnClickPage.Where(page => page != _pageCount), page =>
        {
            SoundManager.PlaySeTap();
            _pageCount = page;
            Redraw().Forget("presents");
        });
        View.SortFilterButton.SetButton(_choice.Filter, _choice.Sort, Token);
        View.SortFilterButton.OnCloseFilterDialog = filter => Filter(filter).Forget("presents");
        View.SortFilterButton.OnCloseSortDialog = sort =>
        {
            _choice.Sort = sort;
            Redraw().Forget("presents");
        };
        return Reload();
    }

    public override Task Leave(CancellationToken cancellationToken)
    {
        SaveSortFilterSetting();
        return Task.CompletedTask;
    }

    protected async Task Reload()
    {
        Loaded = await Request();
        // Counts what was loaded, before any filter.
        View.SetCount(Loaded.Count);
        await Redraw(keepsPlace: true);
    }

    void SaveSortFilterSetting() => SortFilterSettingSaveDataManager.Save(saveKey, _choice.Filter, _choice.Sort);

    Task Redraw(bool keepsPlace = false)
    {
        var pages = Sorted.Chunk(PageSize).ToList();
        // The list may have shrunk. With 101 entries and page 3 shown, receiving one leaves 100,
        // thus 2 pages, and page 2 is shown. An empty list has 0 pages but still gives page 1,
        // which is drawn as an empty list.
        _pageCount = Math.Clamp(_pageCount, 1, Math.Max(1, pages.Count));
        View.SetPageButton(pages.Count, _pageCount);
        return Show([.. pages.ElementAtOrDefault(_pageCount - 1) ?? []], keepsPlace);
    }

    Task Filter(FilterSetting filter)
    {
        // A filter that would leave nothing is refused: the button gets the former choice back and
        // a dialog tells the player. A filter with nothing set passes even if the list is empty.
        if (filter.IsSetFilter() && Arrange(filter, _choice.Sort).Count == 0)
        {
            View.SortFilterButton.SetButton(_choice.Filter, _choice.Sort, Token);
            return View.SortFilterButton.OpenFilterConditionMismatchDialog("NormalDialogText192", Token);
        }
        _choice.Filter = filter;
        return Redraw();
    }
}
