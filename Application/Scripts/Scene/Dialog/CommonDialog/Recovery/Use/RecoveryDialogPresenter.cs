namespace Pelso.Scene.Dialog;

sealed class RecoveryDialogPresenter(Roles roles, RecoverySource source, RecoveryDialogUseStatus status) : PresenterBase(roles)
{
    readonly RecoveryDialogView _view = roles.View<RecoveryDialogView>();

    public override Task Prepare(CancellationToken cancellationToken)
    {
        BindStep(_view.OnClickMin, status.SetMin);
        BindStep(_view.OnClickMinus, status.Decrement);
        BindStep(_view.OnClickPlus, status.Increment);
        BindStep(_view.OnClickMax, status.SetMax);
        Bind(_view.OnClickTransactionsLaw,
            () => LegalPage.Show("DialogTitle_SCTADisclosure", ServerDataManager.GetInfoConfigURLSpecifiedCommercialTransactionLaw(), Token));
        _view.SetUseItemData(status);
        return _view.SetRecoveryData(source, status.CurrentValue, cancellationToken);
    }

    void BindStep(Observable<Unit> taps, Action step) => Bind(taps, () =>
    {
        step();
        _view.SetUseItemData(status);
    });
}
