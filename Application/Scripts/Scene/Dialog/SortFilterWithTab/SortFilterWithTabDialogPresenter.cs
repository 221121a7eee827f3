/*
 * Builds the toggles of both tabs, sends their taps to the model and redraws them from it after
 * each change, so the model's bits decide what is shown, not a toggle's own state. Prepare creates
 * the toggles before it binds them, shows the saved choice and opens the first tab last. The open
 * tab is tracked here and read for the result.
 */
namespace Pelso.Scene.Dialog.SortFilterWithTab;

using static SortFilterWithTabDialogDefines;

public sealed class SortFilterWithTabDialogPresenter(Roles roles, IDialogTopButtonSet tabs) : PresenterBase(roles)
{
    readonly SortFilterWithTabDialogModel _model = roles.Model<SortFilterWithTabDialogModel>();
    readonly SortFilterWithTabDialogResourceHandler _panels = roles.Model<SortFilterWithTabDialogResourceHandler>();
    readonly SortFilterWithTabDialogView _view = roles.View<SortFilterWithTabDialogView>();
    List<SortFilterWithTabDialogToggle> _sortToggles = [];
    List<(int Category, SortFilterWithTabDialogToggle Toggle)> _filterToggles = [];

    public ActiveType CurrnetActiveType { get; private set; }

    public override Task Prepare(CancellationToken cancellationToken)
    {
        _sortToggles = _panels.CreateSortPanels(_view.SortContent);
        _filterToggles = _panels.CreateFilterPanels(_view.FilterContent);
        // The loop variable is new in each round, so each handler keeps its own toggle.
        foreach (var toggle in _sortToggles) Change(toggle.OnToggle, () => _model.SetSortValue(toggle.Value));
        foreach (var (category, toggle) in _filterToggles) Change(toggle.OnToggle, () => _model.ToggleFilter(category, toggle.Value));
        Change(_view.OnClickReset, _model.Reset);
        ShowChoice();

        tabs.SetButtonTexts(StringCategory.UICommonDialog.Text("Btn_Filter"), StringCategory.UICommonDialog.Text("Btn_Sort"));
        Watch(tabs.TopButton1!.OnClickButton, _ => TabClickAction(ActiveType.Filter));
        Watch(tabs.TopButton2!.OnClickButton, _ => TabClickAction(ActiveType.Sort));
        tabs.SetSelectedIndex((int)_model.FirstTab);
        // Set directly and not through TabClickAction, which would play a sound. It would also
        // return early for Filter, the property's initial value, and leave the view as the
        // template had it.
        _view.SetActiveTab(CurrnetActiveType = _model.FirstTab);
        return Task.CompletedTask;
    }

    /// <summary>
    /// The model changes first and the redraw follows, or the toggles would show the choice from
    /// before the tap.
    /// </summary>
    void Change(Observable<Unit> taps, Action change) => Bind(taps, () =>
    {
        change();
        ShowChoice();
    });

    /// <summary>
    /// The toggles are set without notifying, so a redraw does not come back as a tap. It also
    /// switches the chosen sort toggle on again when a tap has turned it off, as the model's bit is
    /// still the same.
    /// </summary>
    void ShowChoice()
    {
        foreach (var toggle in _sortToggles) toggle.SetToggleValue(_model.SortBit);
        foreach (var (category, toggle) in _filterToggles) toggle.SetToggleValue(_model.GetFilterValue(category));
    }

    void TabClickAction(ActiveType tab)
    {
        if (tab == CurrnetActiveType) return;
        SoundManager.PlaySeTabClick();
        _view.SetActiveTab(CurrnetActiveType = tab);
    }
}
