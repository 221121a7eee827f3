/*
 * Shows the player's open ID with a button to copy it, and leads to the inquiry page and to the
 * questions in the help dialog. The facilitator registers four models and the main presenter takes
 * them from Roles. In Prepare the presenter first sets up the view from the user status and then
 * binds each button to a model. The user status may be null, and the view and the copying both
 * allow for that.
 */
namespace Pelso.Scene.Dialog.Inquiry;

/// <summary>The way to the people who help; it works before there is a player, too.</summary>
public sealed class InquiryDialog() : DialogBase<InquiryDialogFacilitator>(DialogSize.DialogW, DialogButtonType.Single,
    "Application/Resource/UI/Common/Prefab/Dialog/HelpSupport/Dialog_Inquiry.prefab")
{
    public override string TitleText => StringCategory.UICommonDialog.Text("DialogTitle_Inquiry");

    public static Task<DialogResult> Open(CancellationToken cancellationToken) =>
        Open<InquiryDialog, DialogResult>(new DialogArgs(), cancellationToken);

    public sealed record DialogArgs : IDialogArgs;

    public sealed record DialogResult : IDialogResult;
}

public sealed class InquiryDialogFacilitator : DialogFacilitatorBase
{
    /// <summary>
    /// The presenter's field initializers look these models up, so one left out here would be
    /// missing as soon as the presenter is constructed.
    /// </summary>
    public InquiryDialogFacilitator() =>
        AddModels(new InquiryDialogModelUserStatus(), new InquiryDialogModelDialog(), new InquiryDialogModelClipboard(), new InquiryDialogModelWebBrowser());

    protected override PresenterBase CreatePresenter() => new InquiryDialogPresenterMain(Roles);
    protected override BotButton[] Buttons => [BotButton.Close];
    /// <summary>
    /// Close is the sole button and the result carries nothing, so the index is ignored.
    /// </summary>
    protected override IDialogResult Answer(int button) => new InquiryDialog.DialogResult();
}

public sealed class InquiryDialogPresenterMain(Roles roles) : PresenterBase(roles)
{
    readonly InquiryDialogModelUserStatus _modelUserStatus = roles.Model<InquiryDialogModelUserStatus>();
    readonly InquiryDialogModelDialog _modelDialog = roles.Model<InquiryDialogModelDialog>();
    readonly InquiryDialogModelClipboard _modelClipboard = roles.Model<InquiryDialogModelClipboard>();
    readonly InquiryDialogModelWebBrowser _modelWebBrowser = roles.Model<InquiryDialogModelWebBrowser>();
    readonly InquiryDialogViewMain _viewMain = roles.View<InquiryDialogViewMain>();

    public override Task Prepare(CancellationToken cancellationToken)
    {
        // The status is read once, when its model is constructed; a player who appears later is
        // not shown until the dialog is opened anew.
        _viewMain.InitButtonCopy(_modelUserStatus.UserStatusModel);
        // Copies first and then tells the player so. The message runs on the presenter's Token,
        // not on the token of Prepare.
        Bind(_viewMain.OnClickButtonCopy, () =>
        {
            _modelClipboard.CopyOpenIdToClipboard(_modelUserStatus.UserStatusModel);
            _modelDialog.OpenIdCopyDialog(Token);
        }, DialogButtonSEType.Confirm);
        Bind(_viewMain.OnClickButtonInquiry, _modelWebBrowser.OpenInquiryPage);
        // Like the copy message, the help dialog is started and not awaited, so the handler
        // returns at once.
        Bind(_viewMain.OnClickButtonQuestion, () => _modelDialog.OpenHelpDialogTabQuestion(Token));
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

    /// <summary>
    /// Without a player the copy button cannot be tapped, its label is hidden and a fixed text
    /// stands in place of the ID.
    /// </summary>
    public void InitButtonCopy(UserStatusModel? userStatusModel)
    {
        _buttonCopy.Interactable = userStatusModel != null;
        _buttonTextCopy.SetActive(userStatusModel != null);
        // Inquiry_UserID is used as a format string, so each translation must keep its
        // placeholder, or the ID would not appear.
        _textOpenId.Value = userStatusModel == null
            ? StringCategory.UICommonDialog.Text("Inquiry_UserID_None")
            : string.Format(StringCategory.UICommonDialog.Text("Inquiry_UserID"), userStatusModel.OpenId);
    }
}
