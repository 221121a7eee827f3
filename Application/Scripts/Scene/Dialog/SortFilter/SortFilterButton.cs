/*
 * Shows the current filter and sort of a list and lets the player change them. SetButton must come
 * first: it takes the settings, draws them and binds the clicks. A confirmed dialog or a turned
 * order then updates the held setting and its display, and only afterwards calls the matching
 * callback, through which the owner can build its list again. The component does no filtering or
 * sorting of its own.
 */
using OskorUI.ColorManagement;
using static Pelso.Definitions.StringCategory;

namespace Pelso.Scene.Dialog.SortFilter;

/// <summary>The buttons above a list that sort, filter and turn it. Those that its kind of list has no use for are hidden.</summary>
public sealed class SortFilterButton : Component
{
    [Field] PanelType _panelType;
    [Field] OskorButton _filterButton = null!;
    [Field] OskorButton _sortButton = null!;
    [Field] OskorButton _orderTypeButton = null!;
    [Field] OskorImage _imageOrderArrow = null!;
    [Field] Text _sortText = null!;
    [Field] OskorColorSetController _filterColorSet = null!;

    /// <summary>
    /// Its token limits the click bindings, and SetButton renews it before binding again. The
    /// dialogs get the caller's token instead, so they do not depend on the binding.
    /// </summary>
    readonly Cancellation _binding = new();
    FilterSetting _filterSetting = new();
    SortSetting _sortSetting = new();

    /// <summary>After each confirmed filter, with a new setting.</summary>
    public Action<FilterSetting>? OnCloseFilterDialog { get; set; }

    /// <summary>After each confirmed sort and each turn of the order.</summary>
    public Action<SortSetting>? OnCloseSortDialog { get; set; }

    /// <summary>
    /// None gives an empty label. Both character types share one text, although they sort by
    /// different characters in the friend list.
    /// </summary>
    public static string GetSortTypeName(SortType sortType) => sortType switch
    {
        SortType.Rarity => UICommonDialog.Text("Rarity"),
        SortType.Character or SortType.ChaostoneCharacter => UICommon.Text("Tab_Character"),
        SortType.Obtain => UICommonDialog.Text("OrderObtain"),
        SortType.SpecialEffect => UICommonDialog.Text("SpEff"),
        SortType.Attribute => UICommonDialog.Text("Type"),
        SortType.Level => UICommonDialog.Text("CardLv"),
        SortType.Evolution => UICommonDialog.Text("ReleaseUpperLimit"),
        SortType.Training => UICommon.Text("Training"),
        SortType.SupportEffect => UICommonDialog.Text("Tab_SupportEffect"),
        SortType.DearnessLevel => UICommon.Text("DearnessLv"),
        SortType.LoginDate => UICommonDialog.Text("Login"),
        SortType.UserRank => UICommonDialog.Text("Rank"),
        SortType.Emotion => UIStandardBattle.Text("Emotion"),
        SortType.Red => UICommonDialog.Text("Type_RED"),
        SortType.Blue => UICommonDialog.Text("Type_BLUE"),
        SortType.Yellow => UICommonDialog.Text("Type_YELLOW"),
        SortType.Green => UICommonDialog.Text("Type_GREEN"),
        SortType.ChaostoneRank => UICommonDialog.Text("ChaostoneRank"),
        SortType.InheritanceBonus => UICommon.Text("InheritanceBonus"),
        SortType.ResearchSkill => UICommon.Text("ResearchSkill"),
        SortType.PresentLimit => UICommonDialog.Text("ReceiptDeadline"),
        SortType.PresentItem => UICommonDialog.Text("Item"),
        _ => "",
    };

    /// <summary>A sort without a type gets the list's usual one. Called again, as by a list with tabs, it forgets the settings of before.</summary>
    public void SetButton(FilterSetting? filterSetting, SortSetting? sortSetting, CancellationToken cancellationToken)
    {
        _binding.CreateCancellationTokenSource(cancellationToken);
        // Null leaves the filter button unbound and its display untouched; the sort part below is
        // handled in the same way.
        if (filterSetting != null)
        {
            ShowFilter(filterSetting);
            _filterButton.OnClickAsObservable().Bind(() => OpenFilterDialog(cancellationToken), _binding.Token, DialogButtonSEType.Confirm);
        }
        if (sortSetting == null) return;
        // Writes the usual key into the caller's own object. Present and Honor keep None and so an
        // empty label; presents still need a sort setting for their direction.
        if (sortSetting.SelectedSortType == SortType.None)
            sortSetting.SelectedSortType = _panelType switch
            {
                PanelType.CardList or PanelType.RentalCard or PanelType.Follow => SortType.Rarity,
                PanelType.Chaostone or PanelType.RentalChaostone => SortType.ChaostoneRank,
                _ => SortType.None,
            };
        ShowSort(sortSetting);
        _sortButton.OnClickAsObservable().Bind(() => OpenSortDialog(cancellationToken), _binding.Token);
        _orderTypeButton.OnClickAsObservable().Bind(FlipOrder, _binding.Token, DialogButtonSEType.Confirm);
    }

    public async Task OpenFilterDialog(CancellationToken cancellationToken)
    {
        // A cancelled dialog, or one that returns no setting, changes nothing and calls nobody.
        if (await FilterDialog.Open(_panelType, _filterSetting, cancellationToken) is not { IsCancel: false, FilterSetting: { } chosen }) return;
        ShowFilter(chosen);
        OnCloseFilterDialog?.Invoke(chosen);
    }

    /// <summary>Says that the filter leaves nothing, and offers it again.</summary>
    public async Task OpenFilterConditionMismatchDialog(string bodyKey, CancellationToken cancellationToken)
    {
        // The message is awaited first, so the filter dialog opens only after it has closed.
        await TextDialogM.Open(NormalDialog.Title(14), NormalDialogText.Text(bodyKey), DialogButtonType.Single, [BotButton.Close], cancellationToken);
        await OpenFilterDialog(cancellationToken);
    }

    protected override void OnCreated()
    {
        // Friends cannot be filtered, presents can be filtered and turned but have no key to
        // choose, and honors can only be filtered.
        _filterButton.Object.SetActive(_panelType != PanelType.Follow);
        _sortButton.Object.SetActive(_panelType is not (PanelType.Present or PanelType.Honor));
        _orderTypeButton.Object.SetActive(_panelType != PanelType.Honor);
    }

    protected override void OnDestroyed() => _binding.Dispose();

    async Task OpenSortDialog(CancellationToken cancellationToken)
    {
        if (await SortDialog.Open(_panelType, _sortSetting, cancellationToken) is not { IsCancel: false, SortSetting: { } chosen }) return;
        // The direction belongs to the arrow button, so it is carried over into the dialog's
        // setting; otherwise choosing a new key could also turn the list.
        chosen.SortOrder = _sortSetting.SortOrder;
        ShowSort(chosen);
        OnCloseSortDialog?.Invoke(chosen);
    }

    /// <summary>
    /// Changes the held setting in place, so whoever passed that object sees the new direction too,
    /// and the callback gets the same instance again.
    /// </summary>
    void FlipOrder()
    {
        _sortSetting.SortOrder = _sortSetting.SortOrder == SortOrder.Ascending ? SortOrder.Descending : SortOrder.Ascending;
        SetSortArrowSprite();
        OnCloseSortDialog?.Invoke(_sortSetting);
    }

    void ShowFilter(FilterSetting setting)
    {
        _filterSetting = setting;
        // Color set 0 marks a filter with something chosen, 1 an empty one.
        _filterColorSet.applyingColorSetIndex = setting.IsSetFilter() ? 0 : 1;
    }

    /// <summary>
    /// Keeps the given object itself, then refreshes label and arrow, which must follow the
    /// assignment because the arrow is drawn from the field.
    /// </summary>
    void ShowSort(SortSetting setting)
    {
        _sortSetting = setting;
        _sortText.Value = GetSortTypeName(setting.SelectedSortType);
        SetSortArrowSprite();
    }

    void SetSortArrowSprite() => _imageOrderArrow.SetOrder(_sortSetting.SortOrder != SortOrder.Descending);
}
