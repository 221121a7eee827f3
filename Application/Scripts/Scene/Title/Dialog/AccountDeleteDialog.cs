using System.Globalization;
using Pelso.Engine.Events;
using Pelso.Engine.Platform;
using Pelso.Scene.Title;

namespace Pelso.Scene;

/// <summary>Shows the way to the page where an account is given up; the game itself deletes nothing.</summary>
public sealed class AccountDeleteDialog : DialogBase
{
    public override DialogSize DialogSize => DialogSize.DialogS;
    public override string TitleText => StringManager.GetString(StringCategory.UICommonDialog, "Dialog_AccountDelete");
    public override DialogButtonType TopButtonType => DialogButtonType.None;
    public override DialogButtonType BotButtonType => DialogButtonType.Double;
    public override string DialogBodyPath => "Application/Resource/UI/Common/Prefab/Dialog/HelpSupport/Dialog_AccountDelete.prefab";
    public override IDialogFacilitator CreateFacilitator() => new AccountDeleteDialogFacilitator();

    public sealed record DialogArgs : IDialogArgs;

    public sealed record DialogResult : IDialogResult;
}

public sealed class AccountDeleteDialogFacilitator : DialogFacilitatorBase
{
    public override Task OnCreate(SceneObject dialogBody, CancellationToken cancellationToken)
    {
        AddViews(dialogBody.GetComponent<ViewRoot>()!.Views);
        ActivatePresenter(new AccountDeleteDialogPresenter(ViewHolder, GetCancellationTokenOnDialogUnload()));
        return base.OnCreate(dialogBody, cancellationToken);
    }

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        dialogFrame.BotButtonSet!.SetBotButtonContents(
        [
            (DialogButtonColor.Gray, DialogButtonSEType.Cancel, StringManager.GetDialogStringCancel()),
            (DialogButtonColor.Pink, DialogButtonSEType.Tap, StringManager.GetString(StringCategory.UICommonDialog, "Btn_Apply")),
        ]);
        dialogFrame.BotButtonSet.BotButton2!.OnClickButton.Subscribe(static _ => Browser.Open(ServerDataManager.GetInfoConfigURLAccountDelete()))
            .RegisterTo(GetCancellationTokenOnDialogUnload());
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        await CurrentFrame.BotButtonSet!.BotButton1!.OnClickButton.FirstAsync(cancellationToken);
        return new AccountDeleteDialog.DialogResult();
    }
}

public sealed class AccountDeleteDialogPresenter(ViewHolder views, CancellationToken cancellationTokenOnDialogUnload)
    : PresenterBase(cancellationTokenOnDialogUnload)
{
    readonly AccountDeleteDialogView _view = views.GetView<AccountDeleteDialogView>()!;

    public override Task Prepare(CancellationToken cancellationToken)
    {
        var openId = DomainModelManager.GetUserStatusModel().OpenId;
        _view.Initialize(openId);
        _view.OnClickCopyButton.Subscribe(_ =>
        {
            Clipboard.Text = openId.ToString(CultureInfo.InvariantCulture);
            OpenCopyCompleteDialog().Forget("copied");
        }).RegisterTo(CancellationTokenOnSceneUnload);
        return Task.CompletedTask;
    }

    Task OpenCopyCompleteDialog() => TitleDialogs.TellCopied(CancellationTokenOnSceneUnload);
}

public sealed class AccountDeleteDialogView : ViewBase
{
    [Field] Text _userId = null!;
    [Field] OskorButton _userIdCopyButton = null!;

    public Observable<Unit> OnClickCopyButton => _userIdCopyButton.OnClickAsObservable();

    /// <summary>Groups of three digits are easier to read out.</summary>
    public void Initialize(long openId) => _userId.Value = openId.ToString("N0", CultureInfo.InvariantCulture).Replace(',', ' ');
}
