/*
 * Keeps the requests in two lists: _all in the order given, and _shown as filtered and sorted for
 * the screen. SetData fills or refreshes _all, SetListFilter rebuilds _shown from it, and
 * CreateList sends _shown to the view through the Action properties. Selection and reservation are
 * flags on the entries themselves, so they outlast a rebuild of _shown. The callbacks without a
 * question mark must be set before use, and the player's values must be set before SetData, which
 * computes chances from them.
 */
using static Pelso.CommonComponent.ResearchRequestList.ResearchRequestListDefines;

namespace Pelso.CommonComponent.ResearchRequestList;

using Filters = List<(int Category, long Bits)>;

/// <summary>Filters, sorts, selects and reserves requests. What goes to the server is left to whoever holds it.</summary>
/// <param name="isResearchDeck">before a run, where requests are only shown</param>
public class ResearchRequestListModel(bool isResearchDeck)
{
    public const int SortDefaultValue = (int)SortType.Difficulty, ConditionErrorNum = 199;

    /// <summary>
    /// Row numbers from the view index _shown, never _all, and the two share the same entry
    /// objects.
    /// </summary>
    List<ResearchRequestListData> _all = [], _shown = [];
    Filters _filters = GetFilterDefaultValues();
    bool _isOrderAsc = true;

    public int SortValue { get; private set; } = SortDefaultValue;
    public ResearchRequestListParamData RequestListParamData { get; } = new();

    public Action<List<ResearchRequestListData>> ActionRefreshList { get; set; } = null!;
    public Action<ResearchRequestListData?> ActionSetRequestData { get; set; } = null!;
    public Action<ResearchRequestListParamData> ActionSetParamData { get; set; } = null!;
    public Action ActionScrollViewPositionReset { get; set; } = null!;
    public Action<bool> ActionSetOrderArrow { get; set; } = null!;
    public Action<string> ActionSetSortTypeText { get; set; } = null!;
    public Func<Sprite?> FuncGetArea03Sprite { get; set; } = null!;
    public Func<IResearchRequest, Sprite?> FuncGetRequestIconSprite { get; set; } = null!;
    public Func<Task> FuncTaskOpenSortFilterDialog { get; set; } = null!;
    public Action<IResearchRequest>? ActionAccept { get; set; }
    public Action? ActionOneshotCreateReserveData { get; set; }
    public Action? ActionSetComsumeEnegy { get; set; }
    public Action<int, ResearchRequestListData>? ActionSetResearchReserve { get; set; }
    public Func<ResearchRequestListData, Task>? FuncTaskRequestReserve { get; set; }

    /// <summary>
    /// Looks among shown entries only, so a selected request that the filter hides counts as no
    /// selection.
    /// </summary>
    ResearchRequestListData? Selected => _shown.Find(static entry => entry.IsSelected);

    /// <summary>
    /// One pair for each category with no bits set, which lets everything pass.
    /// </summary>
    public static Filters GetFilterDefaultValues() => [.. Enum.GetValues<FilterCategory>().Select(static category => ((int)category, 0L))];
    /// <summary>
    /// A copy, so that a caller can edit it without changing the filter in force.
    /// </summary>
    public Filters GetFilterCurrentValues() => [.. _filters];
    /// <summary>
    /// Only stores the choice; _shown stays as it was until SetListFilter runs.
    /// </summary>
    public void SetFilter(int sortValue, Filters filters) => (SortValue, _filters) = (sortValue, filters);
    public void SetSdIcon(Sprite? icon) => RequestListParamData.Icon = icon;
    /// <summary>
    /// Searches _all, so a request is found even while the filter hides it.
    /// </summary>
    public ResearchRequestListData? GetReserveRequestData(IResearchRequest? request) => _all.Find(entry => entry.ResearchRequest.Equals(request));
    public int GetSelectedConsumeEnegy(ChaostoneModel amulet) => Selected?.ResearchRequest.GetConsumeEnergy(amulet) ?? 0;

    public void SetParamData(CardModel card)
    {
        RequestListParamData.Set(card);
        ActionSetParamData(RequestListParamData);
    }

    public void SetParamData(ResearchModel run)
    {
        RequestListParamData.Set(run);
        ActionSetParamData(RequestListParamData);
    }

    /// <summary>A run's requests keep their number and order, so that selection and reservation stay with them.</summary>
    public void SetData(IReadOnlyList<IResearchRequest> requests, bool isListRefresh)
    {
        // Before a run the entries are built afresh each time. During a run they are built once
        // and then refreshed in place, which preserves their flags.
        var isNew = isResearchDeck || _all.Count == 0;
        if (isNew) _all = [.. requests.Select(request => new ResearchRequestListData(request, RequestListParamData, isResearchDeck))];
        // Runs after the entries exist, so the callback can look them up. An empty first set
        // leaves _all empty, and the next call counts as new again.
        if (isNew && !isResearchDeck) ActionOneshotCreateReserveData?.Invoke();
        // Pairs by position and stops at the shorter side, hence the need for a stable order.
        foreach (var (entry, request) in _all.Zip(requests))
        {
            entry.Refresh(request, RequestListParamData);
            (entry.AreaLogo, entry.RequestIcon) = (FuncGetArea03Sprite(), FuncGetRequestIconSprite(request));
        }
        // Only fresh entries get the first row selected; a refresh keeps the player's selection.
        SetListFilter(isNew);
        if (isListRefresh) CreateList(true);
    }

    /// <param name="index">of the row, for a selection</param>
    public virtual void ButtonAction(ButtonActionType type, int index)
    {
        if (type != ButtonActionType.None) SoundManager.PlaySeTap();
        switch (type)
        {
            // The index must come from the list last shown, as _shown is read without a range
            // check.
            case ButtonActionType.Select:
                Select(_shown[index]);
                CreateList(true);
                ActionSetComsumeEnegy?.Invoke();
                break;
            // A reserved request still passes here when its colours have since been met, so that
            // the reservation can be cancelled.
            case ButtonActionType.Reserve when Selected is { IsEnableReserve: true } or { IsReserve: true }: ToggleReserve(Selected); break;
            case ButtonActionType.Accept when Selected is { IsEnableAccept: true }: ActionAccept?.Invoke(Selected.ResearchRequest); break;
            case ButtonActionType.Sort: FuncTaskOpenSortFilterDialog().Forget(); break;
            // Turning the order keeps the selected entry, so the detail beside the list is not
            // sent again.
            case ButtonActionType.Order:
                _isOrderAsc = !_isOrderAsc;
                SetListFilter(false);
                CreateList(false);
                break;
        }
    }

    /// <summary>Adopts the choice, unless it would leave nothing.</summary>
    public int GetFilterCount(int sortBit, Filters filters)
    {
        // Featured requests count even when they fail the filter, just as SetListFilter shows
        // them; zero leaves sort, filter and list untouched.
        var count = _all.Count(entry => entry.ResearchRequest.IsFeatureRequest || IsFilterCheck(entry, filters));
        if (count == 0) return 0;
        // Turns the dialog's bit back into a SortType: 1 has no trailing zeros and gives 1,
        // Difficulty; 2 has one and gives 2, SuccessRate.
        SetFilter(int.TrailingZeroCount(sortBit) + 1, filters);
        SetListFilter(true);
        return count;
    }

    /// <summary>
    /// Draws the list that GetFilterCount rebuilt, since that method changes _shown without telling
    /// the view.
    /// </summary>
    public void ListReCeate()
    {
        CreateList(true);
        ActionScrollViewPositionReset();
    }

    /// <summary>
    /// Clears the flag on every other entry, hidden ones too, so at most one is selected; null
    /// clears all.
    /// </summary>
    void Select(ResearchRequestListData? chosen) => _all.ForEach(entry => entry.IsSelected = entry == chosen);

    void ToggleReserve(ResearchRequestListData chosen)
    {
        // Pressing again on the reserved request cancels it.
        var isReserved = !chosen.IsReserve;
        // At most one request is reserved, as the others lose their flag in the same pass.
        _all.ForEach(entry => entry.IsReserve = isReserved && entry == chosen);
        // The flags are already changed here, so the callbacks read the new state from the entry,
        // whether reserved or cancelled.
        ActionSetResearchReserve?.Invoke(_shown.IndexOf(chosen), chosen);
        ActionSetRequestData(chosen);
        FuncTaskRequestReserve?.Invoke(chosen).Forget();
    }

    /// <summary>Featured requests come first, and are shown although they do not pass.</summary>
    void SetListFilter(bool isFirstSelected)
    {
        // The lookup keeps the sorted order within each group and yields an empty sequence for a
        // group that has no entries.
        var sorted = GetListSort(_all).ToLookup(entry => (IsFeatured: entry.ResearchRequest.IsFeatureRequest, Passes: IsFilterCheck(entry, _filters)));
        // The missing fourth group, neither featured nor passing, is what the filter hides.
        _shown = [.. sorted[(true, true)], .. sorted[(true, false)], .. sorted[(false, true)]];
        if (isFirstSelected) Select(_shown.FirstOrDefault());
    }

    IEnumerable<ResearchRequestListData> GetListSort(List<ResearchRequestListData> entries)
    {
        // Negating the keys reverses the order: difficulties 1 and 3 become -1 and -3, so 3 comes
        // first.
        var sign = _isOrderAsc ? 1 : -1;
        // Disabled requests stay at the end in both directions, because the sign is not applied to
        // this key.
        return entries.OrderBy(static entry => entry.IsDisabled)
            .ThenBy(entry => sign * (SortValue == (int)SortType.SuccessRate ? entry.Probability : (int)entry.ResearchRequest.Difficulty))
            .ThenBy(entry => sign * entry.ResearchRequest.SortNo);
    }

    /// <summary>
    /// Sends _shown as it stands, so SetListFilter must run first when filter, order or data have
    /// changed.
    /// </summary>
    void CreateList(bool isRefreshRequestData)
    {
        ActionRefreshList(_shown);
        ActionSetOrderArrow(_isOrderAsc);
        ActionSetSortTypeText(StringCategory.UICommonDialog.Text(((SortType)SortValue).ToString()));
        if (isRefreshRequestData) ActionSetRequestData(Selected);
    }

    /// <summary>
    /// Categories must all pass, while one shared bit is enough within a category. Reward bits 6
    /// let through a skill (2) or a skill level (4), but not plain parameters (1): 6 &amp; 1 is 0.
    /// </summary>
    static bool IsFilterCheck(ResearchRequestListData entry, Filters filters) => filters.TrueForAll(filter => filter.Bits == 0 || 0 != (filter.Bits &
        (FilterCategory)filter.Category switch
        {
            FilterCategory.Reward => entry.FilterFlagReward,
            FilterCategory.Client => entry.FilterFlagClient,
            _ => entry.FilterFlagOrder,
        }));
}
