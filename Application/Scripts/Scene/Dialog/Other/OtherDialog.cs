/*
 * Offers a menu of buttons for legal pages, notices and consents, and passes their presses on.
 * Open shows the dialog, its facilitator creates the presenter, and the view only hands out clicks
 * and can lock two buttons. What a press does is decided in OtherDialogPresenter. The result
 * record is empty, so a caller learns no more than that the dialog has ended.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.Dialog.Other;

/// <summary>Legal pages, notices and consents.</summary>
public sealed class OtherDialog() : DialogBase<OtherDialogFacilitator>(DialogSize.DialogW, DialogButtonType.Single,
    "Application/Resource/UI/Common/Prefab/Dialog/HelpSupport/Dialog_Other.prefab")
{
    public override string TitleText => StringCategory.UICommonDialog.Text("DialogTitle_Other");

    /// <summary>
    /// The arguments may be null, as neither the facilitator nor the presenter reads them.
    /// </summary>
    public static Task<DialogResult> Open(DialogArgs? args, CancellationToken cancellationToken) =>
        Open<OtherDialog, DialogResult>(args, cancellationToken);

    public sealed record DialogArgs : IDialogArgs;

    public sealed record DialogResult : IDialogResult;
}

public sealed class OtherDialogFacilitator : DialogFacilitatorBase
{
    protected override PresenterBase CreatePresenter() => new OtherDialogPresenter(Roles);
    protected override BotButton[] Buttons => [BotButton.Close];
    /// <summary>
    /// The index is ignored, since Close is the only button in the row and there is nothing to
    /// report.
    /// </summary>
    protected override IDialogResult Answer(int button) => new OtherDialog.DialogResult();
}

public sealed class OtherDialogView : ViewBase
{
    [Field] OskorButton _termsOfServiceButton = null!;
    [Field] OskorButton _privacyPolicyButton = null!;
    [Field] OskorButton _privacyOptionButton = null!;
    [Field] OskorButton _copyRightButton = null!;
    [Field] OskorButton _paymentServicesLawButton = null!;
    [Field] OskorButton _transactionsLawButton = null!;
    [Field] OskorButton _paymentLimitButton = null!;
    [Field] OskorButton _diamondBalanceButton = null!;
    [Field] OskorButton _creditButton = null!;
    [Field] OskorButton _accountDeleteButton = null!;
    [Field] OskorColorSetController _privacyOptionButtonColorSetController = null!;

    public Observable<Unit> OnClickTermsOfServiceButton => _termsOfServiceButton.OnClickAsObservable();
    public Observable<Unit> OnClickPrivacyPolicyButton => _privacyPolicyButton.OnClickAsObservable();
    public Observable<Unit> OnClickPrivacyOptionButton => _privacyOptionButton.OnClickAsObservable();
    public Observable<Unit> OnClickCopyRightButton => _copyRightButton.OnClickAsObservable();
    public Observable<Unit> OnClickPaymentServicesLawButton => _paymentServicesLawButton.OnClickAsObservable();
    public Observable<Unit> OnClickTransactionsLawButton => _transactionsLawButton.OnClickAsObservable();
    public Observable<Unit> OnClickPaymentLimitButton => _paymentLimitButton.OnClickAsObservable();
    public Observable<Unit> OnClickDiamondBalanceButton => _diamondBalanceButton.OnClickAsObservable();
    public Observable<Unit> OnClickCreditButton => _creditButton.OnClickAsObservable();
    public Observable<Unit> OnClickAccountDeleteButton => _accountDeleteButton.OnClickAsObservable();

    /// <summary>
    /// Locks the two entries that need a known player, the privacy options and the account
    /// deletion, and leaves the pages and notices open. The view has no method to unlock them
    /// again; the presenter calls this at most once, while it prepares.
    /// </summary>
    public void SetDisableButtons()
    {
        _privacyOptionButton.Interactable = false;
        // This button has a colour set controller of its own, so its colours are switched
        // separately from Interactable.
        _privacyOptionButtonColorSetController.applyingColorSetIndex = 1;
        _accountDeleteButton.Interactable = false;
    }
}
