/*
 * Fills an icon grid with stones and reports taps as an action type and an index. The grid
 * receives the indices 0 to Count - 1 and a callback that binds an icon to its entry. Taps, long
 * taps and the separate buttons all pass through OnClickAction to ActionOnClick. The sort type has
 * to be set before the list, because it decides how an icon is drawn.
 */
using Pelso.Scene.Dialog.SortFilter;
using static Pelso.Scene.Dialog.ChaostoneList.ChaostoneListDialogDefines;

namespace Pelso.Scene.Dialog.ChaostoneList;

public sealed class ChaostoneListDialogView : ViewBase
{
    [Field] IconGrid _grid = null!;
    [Field] SortFilterButton _sortFilterButton = null!;
    [Field] ChaostoneListButton[] _chaostoneListButtons = null!;
    [Field] OskorButton _firstStone = null!;

    /// <summary>
    /// Read when a cell is filled, not when the list is handed over, so a cell filled later uses
    /// the value of that moment.
    /// </summary>
    SortType _sortType;

    public Action<ClickActionType, int>? ActionOnClick { get; set; }
    public IconGrid Grid => _grid;
    /// <summary>
    /// First throws when nothing matches, so the template must hold a button of type Rental.
    /// </summary>
    public ChaostoneListButton RentalButton => _chaostoneListButtons.First(static button => button.ActionType == ClickActionType.Rental);

    /// <summary>Lies over the first cell for the guide, who picks the stone herself once she has left.</summary>
    public OskorButton FirstStone => _firstStone;

    public void RentalButtonDisplay(bool isShown) => RentalButton.Object.SetActive(isShown);
    public void SetSortType(SortType sortType) => _sortType = sortType;
    public void SetFilterSortSetting(FilterSetting filter, SortSetting sort, CancellationToken token) => _sortFilterButton.SetButton(filter, sort, token);
    public void SetSortSettingAction(Action<SortSetting> action) => _sortFilterButton.OnCloseSortDialog = action;
    public void SetFilterSettingAction(Action<FilterSetting> action) => _sortFilterButton.OnCloseFilterDialog = action;

    public Task OpenFilterConditionMismatchDialog(string textKey, CancellationToken token) =>
        _sortFilterButton.OpenFilterConditionMismatchDialog(textKey, token);

    /// <returns>done when the icons in view are filled</returns>
    public Task SetChaostoneListData(IReadOnlyList<IChaostoneListData> list) => _grid.Show<int, ChaostoneIcon01View>([.. Enumerable.Range(0, list.Count)],
        (icon, index, cell) => new ChaostoneListData(index, icon) { RelayAction = OnClickAction }.Set(list[index], _sortType, cell));

    protected override void OnCreated()
    {
        foreach (var button in _chaostoneListButtons) button.ActionClick = OnClickAction;
    }

    /// <summary>
    /// Clicks are dropped as long as no handler is set.
    /// </summary>
    void OnClickAction(ClickActionType type, int index) => ActionOnClick?.Invoke(type, index);

    /// <summary>A cell for as long as it shows one entry.</summary>
    sealed class ChaostoneListData(int index, ChaostoneIcon01View icon)
    {
        public required Action<ClickActionType, int> RelayAction { get; init; }

        public async Task Set(IChaostoneListData data, SortType sortType, CancellationToken cell)
        {
            var stone = data.ChaostoneModel;
            // Sorting by inheritance bonus uses the type 3 icon, any other sort type 6. The steps
            // below wait until this is done.
            await (sortType == SortType.InheritanceBonus ? icon.SetChaostoneType3(stone, cell) : icon.SetChaostoneType6(stone, cell));
            icon.SetPlayIconAnimationWithSpEff(stone, data.GetEventId());
            // Cast by number, so ChaostoneStatus and IconDisplayType must keep matching values;
            // reordering either one changes the look of the icons.
            icon.SetIconColorSetController((ChaostoneIconViewBase.IconDisplayType)data.ChaostoneStatus);
            // Both subscriptions end with the cell's token. Without that, an icon reused for
            // another entry would still report the old index too.
            icon.OnClickIconWithoutLongTap.Subscribe(ClickAction).RegisterTo(cell);
            icon.OnLongTapIcon.Subscribe(LongPressAction).RegisterTo(cell);
        }

        void ClickAction(Unit tap) => RelayAction(ClickActionType.Chaostone, index);
        void LongPressAction(Unit tap) => RelayAction(ClickActionType.ChaostoneDetail, index);
    }
}
