/*
 * Connects the stone list's model control to its view. Lists, sort type and filter settings flow
 * from the model control to the view, while clicks and the settings from closed sort or filter
 * dialogs flow back.
 */
namespace Pelso.Scene.Dialog.ChaostoneList;

public class ChaostoneListDialogPresenter(Roles roles, ChaostoneListDialogModelControl modelControl, ChaostoneListDialog.DialogArgs args) : PresenterBase(roles)
{
    readonly ChaostoneListDialogView _view = roles.View<ChaostoneListDialogView>();

    public override Task Start(CancellationToken cancellationToken)
    {
        // Stays completed unless the list arrives before Start returns; then the caller gets the
        // fill task and can wait for the icons in view.
        var filled = Task.CompletedTask;
        modelControl.SetCancellationToken(Token);
        modelControl.ActionSetChaostoneList = list => filled = _view.SetChaostoneListData(list);
        modelControl.ActionSetFilterSortSetting = _view.SetFilterSortSetting;
        modelControl.ActionSetSortType = _view.SetSortType;
        _view.ActionOnClick = modelControl.ViewClickAction;
        _view.RentalButtonDisplay(args.IsRentalDisplay);
        _view.SetSortSettingAction(sort => TellOfMismatch(modelControl.SortDialogClose(sort)));
        _view.SetFilterSettingAction(filter => TellOfMismatch(modelControl.FilterDialogClose(filter)));
        // Comes last, because the list can reach the view only through the callbacks set above.
        modelControl.SetChaostoneList();
        return filled;
    }

    /// <summary>What the list does by itself once it is in.</summary>
    public virtual Task TaskUpdate() => Task.CompletedTask;

    void TellOfMismatch(bool isAnyLeft)
    {
        // False means that the new setting leaves no stone to show, and the player is told so.
        if (!isAnyLeft) _view.OpenFilterConditionMismatchDialog("NormalDialogText20", Token).Forget("stones");
    }
}
