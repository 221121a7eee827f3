namespace Pelso.Scene.Title;

/// <summary>Asks for consent to the terms of use, which can be read from here.</summary>
public sealed class TermsOfServiceDialog : DialogBase
{
    public override DialogSize DialogSize => DialogSize.DialogM;
    public override string TitleText => "利用規約確認";
    public override DialogButtonType TopButtonType => DialogButtonType.None;
    public override DialogButtonType BotButtonType => DialogButtonType.Double;
    public override string DialogBodyPath => "Application/Resource/UI/Scene/Title/Prefab/PrefabParts/Dialog/Dialog_TermsOfService.prefab";
    public override IDialogFacilitator CreateFacilitator() => new TermsOfServiceDialogFacilitator();

    public static async Task<DialogResult> Open(CancellationToken cancellationToken) =>
        (DialogResult)await DialogManager.Open<TermsOfServiceDialog>(null, cancellationToken);

    public sealed record DialogResult(bool IsCancel) : IDialogResult;
}

public sealed class TermsOfServiceDialogFacilitator : DialogFacilitatorBase
{
    public override Task OnCreate(SceneObject dialogBody, CancellationToken cancellationToken)
    {
        AddViews(dialogBody.GetComponent<ViewRoot>()!.Views);
        ActivatePresenter(new TermsOfServiceDialogPresenterMain(ViewHolder, GetCancellationTokenOnDialogUnload()));
        return base.OnCreate(dialogBody, cancellationToken);
    }

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        dialogFrame.BotButtonSet!.SetBotButtonContents(
        [
            (DialogButtonColor.Gray, DialogButtonSEType.Cancel, StringManager.GetString(StringCategory.UITitle, "Btn_Disagree02")),
            (DialogButtonColor.Pink, DialogButtonSEType.Confirm, StringManager.GetString(StringCategory.UITitle, "Btn_Agree")),
        ]);
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken) =>
        new TermsOfServiceDialog.DialogResult(await CurrentFrame.BotButtonSet!.WhenButtonTap(cancellationToken) == 0);
}

public sealed class TermsOfServiceDialogPresenterMain(ViewHolder views, CancellationToken cancellationTokenOnDialogUnload)
    : PresenterBase(cancellationTokenOnDialogUnload)
{
    readonly TermsOfServiceDialogViewMain _viewMain = views.GetView<TermsOfServiceDialogViewMain>()!;

    public override Task Prepare(CancellationToken cancellationToken)
    {
        Bind(_viewMain.OnClickTermsOfServiceButton, "Btn_TOS", ServerDataManager.GetInfoConfigURLTermsOfService());
        Bind(_viewMain.OnClickPrivacyPolicyButton, "Btn_PrivacyPolicy", ServerDataManager.GetInfoConfigURLPrivacyPolicy());
        return Task.CompletedTask;
    }

    void Bind(Observable<Unit> taps, string titleKey, string url) => MenuFlow.Bind(taps, () => ShowWebView(titleKey, url), CancellationTokenOnSceneUnload);

    Task ShowWebView(string titleKey, string url) => LegalPage.Show(titleKey, url, CancellationTokenOnSceneUnload);
}

public sealed class TermsOfServiceDialogViewMain : ViewBase
{
    [Field] OskorButton _termsOfServiceButton = null!;
    [Field] OskorButton _privacyPolicyButton = null!;

    public Observable<Unit> OnClickTermsOfServiceButton => _termsOfServiceButton.OnClickAsObservable();
    public Observable<Unit> OnClickPrivacyPolicyButton => _privacyPolicyButton.OnClickAsObservable();
}
