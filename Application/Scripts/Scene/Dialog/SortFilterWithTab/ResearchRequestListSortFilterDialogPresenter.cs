/*
 * Joins the tabbed dialog's model to its view and tab buttons. Taps on toggles, reset and tabs go
 * to the model, which answers through two actions that set the toggles and show the tab. Prepare
 * creates the panels first, then assigns the actions, and only then lets the model apply its
 * defaults.
 */
namespace Pelso.Scene.Dialog.SortFilterWithTab;

using static SortFilterWithTabDialogDefines;

/// <summary>Serves every kind of list, not only the requests.</summary>
public sealed class ResearchRequestListSortFilterDialogPresenter(Roles roles, SortFilterWithTabDialogModel model, IDialogTopButtonSet tabs)
    : PresenterBase(roles)
{
    readonly SortFilterWithTabDialogView _view = roles.View<SortFilterWithTabDialogView>();

    public ActiveType CurrnetActiveType => model.CurrentActiveType;

    public override Task Prepare(CancellationToken cancellationToken)
    {
        _view.GetRectTypeObject(RectType.Sort).AddPanelList(model.ResourceHandler.GetSortPanels);
        _view.GetRectTypeObject(RectType.Filter).AddPanelList(model.ResourceHandler.GetFilterPanels);
        _view.SetToggleAction(model.ToggleAction);
        Bind(_view.OnClickReset, model.ButtonAction);
        (model.ActionSetToggleValue, model.ActionSetTabActive) = (_view.SetToggleValue, _view.SetActiveTab);
        // Needs the actions assigned above: the model skips an action that is null, and the saved
        // choice would not be shown.
        model.SetToggleValueDefault();
        // The model still has no tab here, so this shows the first one without the click sound.
        model.SetTabActive(model.FirstTab);

        tabs.SetButtonTexts(StringCategory.UICommonDialog.Text("Btn_Filter"), StringCategory.UICommonDialog.Text("Btn_Sort"));
        // Filter is 0 and Sort is 1, which matches the order of the two button texts.
        tabs.SetSelectedIndex((int)model.FirstTab);
        Watch(tabs.TopButton1!.OnClickButton, _ => TabClickAction(ActiveType.Filter));
        Watch(tabs.TopButton2!.OnClickButton, _ => TabClickAction(ActiveType.Sort));
        return Task.CompletedTask;
    }

    void TabClickAction(ActiveType tab) => model.SetTabActive(tab);
}
