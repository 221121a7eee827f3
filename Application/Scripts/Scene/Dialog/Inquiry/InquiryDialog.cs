using System.Globalization;
using OskorUI;
using Pelso.Definitions;
using Pelso.DomainModel;
using Pelso.Engine;
using Pelso.Engine.Events;
using Pelso.Engine.Interface;
using Pelso.Engine.Platform;
using Pelso.Scene.Dialog.Help;
using Pelso.Scene.Title;
using Pelso.ServerData;
using Pelso.SystemManager;
using Pelso.Utility;
using R3;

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
    public override Task OnCreate(SceneObject dialogBody, CancellationToken cancellationToken)
    {
        AddViews(dialogBody.GetComponent<ViewRoot>()!.Views);
        ActivatePresenter(new InquiryDialogPresenterMain(ViewHolder, GetCancellationTokenOnDialogUnload()));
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

public sealed class InquiryDialogPresenterMain(ViewHolder views, CancellationToken cancellationTokenOnDialogUnload) : PresenterBase(cancellationTokenOnDialogUnload)
{
    readonly UserStatusModel? _userStatusModel = DomainModelManager.IsReady ? DomainModelManager.GetUserStatusModel() : null;
    readonly string _inquiryURL = ServerDataManager.GetInfoConfigURLInquiry();
    readonly InquiryDialogViewMain _viewMain = views.GetView<InquiryDialogViewMain>()!;

    public override Task Prepare(CancellationToken cancellationToken)
    {
        var unload = CancellationTokenOnSceneUnload;
        _viewMain.InitButtonCopy(_userStatusModel);
        _viewMain.OnClickButtonCopy.Subscribe(_ =>
        {
            SoundManager.PlaySeConfirm();
            Clipboard.Text = _userStatusModel?.OpenId.ToString(CultureInfo.InvariantCulture) ?? "";
            TitleDialogs.TellCopied(unload).Forget("copied");
        }).RegisterTo(unload);
        _viewMain.OnClickButtonInquiry.Subscribe(_ =>
        {
            SoundManager.PlaySeTap();
            Browser.Open(_inquiryURL);
        }).RegisterTo(unload);
        _viewMain.OnClickButtonQuestion.Subscribe(_ =>
        {
            SoundManager.PlaySeTap();
            HelpDialog.Open(HelpMajorType.Question, 0, 0, unload).Forget("help");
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
