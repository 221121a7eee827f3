/*
 * Decides what each button of the dialog opens: a page whose address comes from the server's
 * configuration, a text dialog, the consent form or the account deletion. Prepare binds them all
 * once; the work itself starts only with a press.
 */
using MorvishConsent = Pelso.Scene.Title.MorvishConsent;

namespace Pelso.Scene.Dialog.Other;

public sealed class OtherDialogPresenter(Roles roles) : PresenterBase(roles)
{
    readonly OtherDialogView _view = roles.View<OtherDialogView>();

    /// <summary>
    /// The handlers use the presenter's Token and not cancellationToken, because they run after
    /// Prepare has returned. The addresses, too, are fetched inside the lambdas, at the time of the
    /// press.
    /// </summary>
    public override Task Prepare(CancellationToken cancellationToken)
    {
        Bind(_view.OnClickTermsOfServiceButton, () => LegalPage.Show("Btn_TOS", ServerDataManager.GetInfoConfigURLTermsOfService(), Token));
        Bind(_view.OnClickPrivacyPolicyButton, () => LegalPage.Show("Btn_PrivacyPolicy", ServerDataManager.GetInfoConfigURLPrivacyPolicy(), Token));
        Bind(_view.OnClickPaymentServicesLawButton,
            () => LegalPage.Show("DialogTitle_PSADisclosure", ServerDataManager.GetInfoConfigURLPaymentServicesAct(), Token));
        Bind(_view.OnClickTransactionsLawButton,
            () => LegalPage.Show("DialogTitle_SCTADisclosure", ServerDataManager.GetInfoConfigURLSpecifiedCommercialTransactionLaw(), Token));
        Bind(_view.OnClickCreditButton, () => LegalPage.Show("DialogTitle_Credit", ServerDataManager.GetInfoConfigURLCredit(), Token));
        Bind(_view.OnClickCopyRightButton, () => TextDialogW.Open(NormalDialog.Title(55), NormalDialog.Body(191), DialogButtonType.Single,
            [(DialogButtonColor.Gray, DialogButtonSEType.Tap, StringManager.GetDialogStringClose())], Token));
        Bind(_view.OnClickPaymentLimitButton, () => Tell(39, NormalDialog.Body(156)));
        // Balance is worked out at each press, so the amounts are those of that moment.
        Bind(_view.OnClickDiamondBalanceButton, () => Tell(40, Balance()));
        Bind(_view.OnClickPrivacyOptionButton, AnswerConsent);
        Bind(_view.OnClickAccountDeleteButton, () => DialogManager.Open<AccountDeleteDialog>(new AccountDeleteDialog.DialogArgs(), Token));
        // The player is not known either while the server turns everybody away.
        if (!DomainModelManager.IsReady) _view.SetDisableButtons();
        return Task.CompletedTask;
    }

    /// <summary>
    /// The title goes in as a number, the body as finished text, so that Balance can put its
    /// amounts in first.
    /// </summary>
    Task Tell(int title, string body) =>
        TextDialogM.Open(NormalDialog.Title(title), body, DialogButtonType.Single, [(DialogButtonColor.Gray, StringManager.GetDialogStringClose())], Token);

    /// <summary>Whoever has not registered yet has none.</summary>
    static string Balance()
    {
        // The user status is asked for only when the domain models are ready. Otherwise status is
        // null and each ?? gives 0, so the text is filled with 0, 0 and 0.
        var status = DomainModelManager.IsReady ? DomainModelManager.GetUserStatusModel() : null;
        return string.Format(NormalDialog.Body(157), status?.DiamondPaid ?? 0, status?.DiamongFree ?? 0, status?.DiamondTotal ?? 0);
    }

    async Task AnswerConsent()
    {
        var answer = await MorvishConsent.Ask(Token);
        // Left without a button, the old answers stay.
        if (answer.IsOnToggles == null) return;
        // Taps are held only from here on: during Ask the player has to be able to use the form.
        // The hold lasts until the sending has ended, even if it fails.
        using var hold = ScreenTapManager.HoldTap();
        await MorvishConsent.Send(answer, Token);
    }
}
