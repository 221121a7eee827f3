/*
 * Asks the player to agree to the terms and returns the choice as IsCancel. The two bottom buttons
 * answer the dialog, while the two buttons in its body, bound by the presenter, only open the
 * terms or the privacy policy for reading. Nothing here stores the consent, so the caller has to
 * act on the result.
 */
using Pelso.Scene.Dialog;

namespace Pelso.Scene.Title;

/// <summary>Asks for consent to the terms of use, which can be read from here.</summary>
public sealed class TermsOfServiceDialog() : DialogBase<TermsOfServiceDialogFacilitator>(DialogSize.DialogM, DialogButtonType.Double,
    "Application/Resource/UI/Scene/Title/Prefab/PrefabParts/Dialog/Dialog_TermsOfService.prefab")
{
    public override string TitleText => "利用規約確認";

    public static Task<DialogResult> Open(CancellationToken cancellationToken) =>
        Open<TermsOfServiceDialog, DialogResult>(null, cancellationToken);

    public sealed record DialogResult(bool IsCancel) : IDialogResult;
}

public sealed class TermsOfServiceDialogFacilitator : DialogFacilitatorBase
{
    protected override PresenterBase CreatePresenter() => new TermsOfServiceDialogPresenterMain(Roles);
    protected override BotButton[] Buttons =>
        [BotButton.Gray(StringCategory.UITitle.Text("Btn_Disagree02")), BotButton.Pink(StringCategory.UITitle.Text("Btn_Agree"))];
    /// <summary>
    /// Follows the order in Buttons: 0 is disagreeing and gives IsCancel true, 1 is agreeing and
    /// gives false.
    /// </summary>
    protected override IDialogResult Answer(int button) => new TermsOfServiceDialog.DialogResult(button == 0);
}

public sealed class TermsOfServiceDialogPresenterMain(Roles roles) : PresenterBase(roles)
{
    readonly TermsOfServiceDialogViewMain _viewMain = roles.View<TermsOfServiceDialogViewMain>();

    public override Task Prepare(CancellationToken cancellationToken)
    {
        // The address is looked up at the tap and not while preparing, since it stands inside the
        // lambda.
        Bind(_viewMain.OnClickTermsOfServiceButton, () => ShowWebView("Btn_TOS", ServerDataManager.GetInfoConfigURLTermsOfService()));
        Bind(_viewMain.OnClickPrivacyPolicyButton, () => ShowWebView("Btn_PrivacyPolicy", ServerDataManager.GetInfoConfigURLPrivacyPolicy()));
        return Task.CompletedTask;
    }

    /// <summary>
    /// Takes the presenter's own Token, as this runs at a tap, long after Prepare and its token
    /// have done their work.
    /// </summary>
    Task ShowWebView(string titleKey, string url) => LegalPage.Show(titleKey, url, Token);
}

public sealed class TermsOfServiceDialogViewMain : ViewBase
{
    [Field] OskorButton _termsOfServiceButton = null!;
    [Field] OskorButton _privacyPolicyButton = null!;

    public Observable<Unit> OnClickTermsOfServiceButton => _termsOfServiceButton.OnClickAsObservable();
    public Observable<Unit> OnClickPrivacyPolicyButton => _privacyPolicyButton.OnClickAsObservable();
}
