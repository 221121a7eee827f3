/*
 * Joins the model and the view of the deck check: taps go to the model, which calls back to have
 * the deck drawn anew. SetCloseActionTrigger must come before the first tap, as the model's
 * trigger starts out null.
 */
namespace Pelso.Scene.Dialog.ResearchDeckCheck;

public sealed class ResearchDeckCheckDialogPresenter(Roles roles, ResearchDeckCheckDialog.DialogArgs args) : PresenterBase(roles)
{
    readonly ResearchDeckCheckDialogModel _model = roles.Model<ResearchDeckCheckDialogModel>();
    readonly ResearchDeckCheckDialogView _view = roles.View<ResearchDeckCheckDialogView>();

    public bool IsExecute => _model.IsExecute;

    public void SetCloseActionTrigger(Action close) => _model.ActionSetCloseTrigger = close;
    /// <summary>
    /// Execute with place 0 is the button that declines, so the back key closes with IsExecute
    /// false.
    /// </summary>
    public void Cancel() => _model.ButtonAction(ResearchDeckCheckDialogDefines.ButtonAction.Execute, 0);

    public override Task Prepare(CancellationToken cancellationToken)
    {
        _model.ActionSetDeckData = () => _view.SetDeckData(args);
        _view.SetDeckData(args);
        _view.SetButtonAction(_model.ButtonAction);
        return Task.CompletedTask;
    }
}
