/*
 * Fills the dialog with sort or filter panels and reads the choice back from them. Prepare shows
 * the matching half of the view, creates the panels, sets them from the caller's setting and binds
 * the reset button. GetResult asks the same panels for their state, so it needs Prepare to have
 * run.
 */
namespace Pelso.Scene.Dialog.SortFilter;

public sealed class SortFilterDialogPresenter(Roles roles, SortFilterDialogBase.DialogArgs args) : PresenterBase(roles)
{
    readonly SortFilterDialogView _view = roles.View<SortFilterDialogView>();
    readonly SortFilterDialogModelPrefab _model = roles.Model<SortFilterDialogModelPrefab>();
    /// <summary>
    /// Stays empty in a sort dialog, whose choice is held by the view's SortContent.
    /// </summary>
    List<FilterPanelBase> _filterPanels = [];

    public override Task Prepare(CancellationToken cancellationToken)
    {
        _view.ShowSortOrFilterPanel(args.DialogType);
        if (args.DialogType == DialogType.Sort) CreateSortPanel();
        else CreateFilterPanel();
        return Task.CompletedTask;
    }

    public SortFilterDialogBase.DialogResult GetResult(bool isCancel)
    {
        // The setting is filled even when the dialog was cancelled, so a caller must look at
        // IsCancel before using it.
        if (args.DialogType == DialogType.Sort) return new(null, new() { SelectedSortType = _view.SortContent.GetSelectedSortType() }, isCancel);
        var filter = new FilterSetting();
        // The panels write one after another into one filter, so each adds its part to what the
        // earlier ones wrote.
        _filterPanels.ForEach(panel => panel.WriteTo(filter));
        return new(filter, null, isCancel);
    }

    void CreateSortPanel()
    {
        _model.CreatePanels(_view.SortContent.Transform);
        _view.SortContent.SetPanel(args.SortSetting ?? new());
        Bind(_view.OnClickResetButton, _view.SortContent.ResetSort);
    }

    void CreateFilterPanel()
    {
        // Each filter template needs a FilterPanelBase on its top object; without one the next
        // step would fail on a null entry.
        _filterPanels = _model.CreatePanels(_view.FilterContent).ConvertAll(static panel => panel.GetComponent<FilterPanelBase>()!);
        SetFilterDefalutChecked(args.FilterSetting ?? new());
        Bind(_view.OnClickResetButton, ResetFilter);
    }

    void SetFilterDefalutChecked(FilterSetting setting) => _filterPanels.ForEach(panel => panel.SetPanel(setting));
    void ResetFilter() => _filterPanels.ForEach(static panel => panel.ResetCheckBox());
}
