namespace Pelso.Scene.Dialog.ChaostoneList;

public class ChaostoneListDialogPresenter(Roles roles, ChaostoneListDialogModelControl modelControl, ChaostoneListDialog.DialogArgs args) : PresenterBase(roles)
{
    readonly ChaostoneListDialogView _view = roles.View<ChaostoneListDialogView>();

    public override Task Start(CancellationToken cancellationToken)
    {
        var filled = Task.CompletedTask;
        modelControl.SetCancellationToken(Token);
        modelControl.ActionSetChaostoneList = (list, keepsPlace) => filled = _view.SetChaostoneListData(list, keepsPlace);
        modelControl.ActionSetFilterSortSetting = _view.SetFilterSortSetting;
        modelControl.ActionSetSortType = _view.SetSortType;
        _view.ActionOnClick = modelControl.ViewClickAction;
        _view.RentalButtonDisplay(args.IsRentalDisplay);
        _view.SetSortSettingAction(sort => modelControl.SortDialogClose(sort));
        _view.SetFilterSettingAction(filter =>
        {
            if (!modelControl.FilterDialogClose(filter)) _view.OpenFilterConditionMismatchDialog("NormalDialogText20", Token).Forget("stones");
        });
        modelControl.SetChaostoneList();
        return filled;
    }

    /// <summary>What the list does by itself once it is in.</summary>
    public virtual Task TaskUpdate() => Task.CompletedTask;
}
