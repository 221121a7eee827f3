/*
 * Runs the deck check dialog from its set-up to its result. The model's close trigger completes
 * _isClose, upon which DialogMain wakes and reads IsExecute, which the model has set just before.
 */
using Pelso.SystemManager.HttpRequest.Tutorial;

namespace Pelso.Scene.Dialog.ResearchDeckCheck;

public sealed class ResearchDeckCheckDialogFacilitator : DialogFacilitatorBase<ResearchDeckCheckDialog.DialogArgs>
{
    readonly TaskCompletionSource _isClose = new();
    ResearchDeckCheckDialogPresenter _presenter = null!;

    protected override PresenterBase CreatePresenter()
    {
        // The model has to be added before the presenter is created, because the presenter's
        // constructor looks it up in Roles.
        AddModels(new ResearchDeckCheckDialogModel(Args, Roles.Token));
        _presenter = new(Roles, Args);
        _presenter.SetCloseActionTrigger(() => _isClose.TrySetResult());
        return _presenter;
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        // The request goes out only while this sub tutorial is not marked as ended.
        if (!DomainModelManager.GetUserStatusModel().IsEnd(CSubTutorialType.ResearchStart))
            await APITutorialSub.Request(CSubTutorialType.ResearchStart, cancellationToken);
        await _isClose.Task.WaitAsync(cancellationToken);
        return new ResearchDeckCheckDialog.DialogResult(_presenter.IsExecute);
    }

    public override void SetBackKeyAction(CancellationToken cancellationToken) => BackActionManager.SetBackKeyAction(_presenter.Cancel, cancellationToken);
}
