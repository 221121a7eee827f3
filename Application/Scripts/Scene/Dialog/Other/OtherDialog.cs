using OskorUI.ColorManagement;

namespace Pelso.Scene.Dialog.Other;

/// <summary>Legal pages, notices and consents.</summary>
public sealed class OtherDialog : DialogBase
{
    public override DialogSize DialogSize => DialogSize.DialogW;
    public override string TitleText => StringManager.GetString(StringCategory.UICommonDialog, "DialogTitle_Other");
    public override DialogButtonType TopButtonType => DialogButtonType.None;
    public override DialogButtonType BotButtonType => DialogButtonType.Single;
    public override string DialogBodyPath => "Application/Resource/UI/Common/Prefab/Dialog/HelpSupport/Dialog_Other.prefab";
    public override IDialogFacilitator CreateFacilitator() => new OtherDialogFacilitator();

    public static async Task<DialogResult> Open(DialogArgs? args, CancellationToken cancellationToken) =>
        (DialogResult)await DialogManager.Open<OtherDialog>(args, cancellationToken);

    public sealed record DialogArgs : IDialogArgs;

    public sealed record DialogResult : IDialogResult;
}

public sealed class OtherDialogFacilitator : DialogFacilitatorBase
{
    public override Task OnCreate(SceneObject dialogBody, CancellationToken cancellationToken)
    {
        AddViews(dialogBody.GetComponent<ViewRoot>()!.Views);
        ActivatePresenter(new OtherDialogPresenter(ViewHolder, GetCancellationTokenOnDialogUnload()));
        return base.OnCreate(dialogBody, cancellationToken);
    }

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        dialogFrame.BotButtonSet!.SetBotButtonContents([(DialogButtonColor.Gray, DialogButtonSEType.Cancel, StringManager.GetDialogStringClose())]);
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        await CurrentFrame.BotButtonSet!.WhenButtonTap(cancellationToken);
        return new OtherDialog.DialogResult();
    }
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

    public void SetDisableButtons()
    {
        _privacyOptionButton.Interactable = false;
        _privacyOptionButtonColorSetController.applyingColorSetIndex = 1;
        _accountDeleteButton.Interactable = false;
    }
}
