namespace Pelso.Scene.Dialog.Inquiry;

/// <summary>The way to the people who help; it works before there is a player, too.</summary>
public sealed class InquiryDialog : DialogBase
{
    public override DialogSize DialogSize => DialogSize.DialogW;
    public override string TitleText => StringManager.GetString(StringCategory.UICommonDialog, "DialogTitle_Inquiry");
    public override DialogButtonType TopButtonType => DialogButtonType.None;
    public override DialogButtonType BotButtonType => DialogButtonType.Single;
    public override string DialogBodyPath => "Application/Resource/UI/Common/Prefab/Dialog/HelpSupport/Dialog_Inquiry.prefab";
    public override IDialogFacilitator CreateFacilitator() => new InquiryDialogFacilitator();

    public static async Task<DialogResult> Open(CancellationToken cancellationToken) =>
        (DialogResult)await DialogManager.Open<InquiryDialog>(new DialogArgs(), cancellationToken);

    public sealed record DialogArgs : IDialogArgs;

    public sealed record DialogResult : IDialogResult;
}

public sealed class InquiryDialogFacilitator : DialogFacilitatorBase
{
    public InquiryDialogFacilitator() =>
        AddModels(new InquiryDialogModelUserStatus(), new InquiryDialogModelDialog(), new InquiryDialogModelClipboard(), new InquiryDialogModelWebBrowser());

    public override Task OnCreate(SceneObject dialogBody, CancellationToken cancellationToken)
    {
        AddViews(dialogBody.GetComponent<ViewRoot>()!.Views);
        ActivatePresenter(new InquiryDialogPresenterMain(ModelHolder, ViewHolder, GetCancellationTokenOnDialogUnload()));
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
        return new InquiryDialog.DialogResult();
    }
}

public sealed class InquiryDialogPresenterMain(ModelHolder models, ViewHolder views, CancellationToken cancellationTokenOnDialogUnload)
    : PresenterBase(cancellationTokenOnDialogUnload)
{
    readonly InquiryDialogModelUserStatus _modelUserStatus = models.GetModel<InquiryDialogModelUserStatus>()!;
    readonly InquiryDialogModelDialog _modelDialog = models.GetModel<InquiryDialogModelDialog>()!;
    readonly InquiryDialogModelClipboard _modelClipboard = models.GetModel<InquiryDialogModelClipboard>()!;
    readonly InquiryDialogModelWebBrowser _modelWebBrowser = models.GetModel<InquiryDialogModelWebBrowser>()!;
    readonly InquiryDialogViewMain _viewMain = views.GetView<InquiryDialogViewMain>()!;

    public override Task Prepare(CancellationToken cancellationToken)
    {
        var unload = CancellationTokenOnSceneUnload;
        _viewMain.InitButtonCopy(_modelUserStatus.UserStatusModel);
        _viewMain.OnClickButtonCopy.Subscribe(_ =>
        {
            SoundManager.PlaySeConfirm();
            _modelClipboard.CopyOpenIdToClipboard(_modelUserStatus.UserStatusModel);
            _modelDialog.OpenIdCopyDialog(unload);
        }).RegisterTo(unload);
        _viewMain.OnClickButtonInquiry.Subscribe(_ =>
        {
            SoundManager.PlaySeTap();
            _modelWebBrowser.OpenInquiryPage();
        }).RegisterTo(unload);
        _viewMain.OnClickButtonQuestion.Subscribe(_ =>
        {
            SoundManager.PlaySeTap();
            _modelDialog.OpenHelpDialogTabQuestion(unload);
        }).RegisterTo(unload);
        return Task.CompletedTask;
    }
}

public sealed class InquiryDialogViewMain : ViewBase
{
    [Field] Text _textOpenId = null!;
    [Field] OskorButton _buttonCopy = null!;
    [Field] SceneObject _buttonTextCopy = null!;
    [Field] OskorButton _buttonInquiry = null!;
    [Field] OskorButton _buttonQuestion = null!;

    public Observable<Unit> OnClickButtonCopy => _buttonCopy.OnClickAsObservable();
    public Observable<Unit> OnClickButtonInquiry => _buttonInquiry.OnClickAsObservable();
    public Observable<Unit> OnClickButtonQuestion => _buttonQuestion.OnClickAsObservable();

    public void InitButtonCopy(UserStatusModel? userStatusModel)
    {
        _buttonCopy.Interactable = userStatusModel != null;
        _buttonTextCopy.SetActive(userStatusModel != null);
        _textOpenId.Value = userStatusModel == null
            ? StringManager.GetString(StringCategory.UICommonDialog, "Inquiry_UserID_None")
            : string.Format(StringManager.GetString(StringCategory.UICommonDialog, "Inquiry_UserID"), userStatusModel.OpenId);
    }
}
