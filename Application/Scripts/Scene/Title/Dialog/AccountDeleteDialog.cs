/*
 * Shows the player's id and leads to the web page for giving up the account. The facilitator
 * treats the buttons differently: the second opens the browser and leaves the dialog open, while
 * the first ends DialogMain. The presenter gives the id to the view and copies it when the copy
 * button is tapped.
 */
using Pelso.Scene.Dialog;
using System.Globalization;
using Pelso.Engine.Events;
using Pelso.Engine.Platform;

namespace Pelso.Scene;

/// <summary>Shows the way to the page where an account is given up; the game itself deletes nothing.</summary>
public sealed class AccountDeleteDialog() : DialogBase<AccountDeleteDialogFacilitator>(DialogSize.DialogS, DialogButtonType.Double,
    "Application/Resource/UI/Common/Prefab/Dialog/HelpSupport/Dialog_AccountDelete.prefab")
{
    public override string TitleText => StringCategory.UICommonDialog.Text("Dialog_AccountDelete");

    public sealed record DialogArgs : IDialogArgs;

    public sealed record DialogResult : IDialogResult;
}

public sealed class AccountDeleteDialogFacilitator : DialogFacilitatorBase
{
    protected override PresenterBase CreatePresenter() => new AccountDeleteDialogPresenter(Roles);
    protected override BotButton[] Buttons => [BotButton.Cancel, BotButton.Pink(StringCategory.UICommonDialog.Text("Btn_Apply")).Tapping];

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        // Subscribed apart from DialogMain, so the page can be opened again and again until the
        // dialog is unloaded.
        dialogFrame.BotButtonSet!.BotButton2!.OnClickButton.Subscribe(static _ => Browser.Open(ServerDataManager.GetInfoConfigURLAccountDelete()))
            .RegisterTo(GetCancellationTokenOnDialogUnload());
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        // Waits for the first button alone; waiting for either would end the dialog as soon as the
        // browser opens.
        await CurrentFrame.BotButtonSet!.BotButton1!.OnClickButton.FirstAsync(cancellationToken);
        return new AccountDeleteDialog.DialogResult();
    }
}

public sealed class AccountDeleteDialogPresenter(Roles roles) : PresenterBase(roles)
{
    readonly AccountDeleteDialogView _view = roles.View<AccountDeleteDialogView>();

    public override Task Prepare(CancellationToken cancellationToken)
    {
        var openId = DomainModelManager.GetUserStatusModel().OpenId;
        _view.Initialize(openId);
        _view.OnClickCopyButton.Subscribe(_ =>
        {
            // Copies the bare digits, the same in every device language, while the view shows the
            // form made by OwnId.Grouped.
            Clipboard.Text = openId.ToString(CultureInfo.InvariantCulture);
            // The handler cannot wait, so the notice runs on its own.
            OpenCopyCompleteDialog().Forget("copied");
        }).RegisterTo(CancellationTokenOnSceneUnload);
        return Task.CompletedTask;
    }

    Task OpenCopyCompleteDialog() => NormalDialog.TellCopied(CancellationTokenOnSceneUnload);
}

public sealed class AccountDeleteDialogView : ViewBase
{
    [Field] Text _userId = null!;
    [Field] OskorButton _userIdCopyButton = null!;

    public Observable<Unit> OnClickCopyButton => _userIdCopyButton.OnClickAsObservable();

    public void Initialize(long openId) => _userId.Value = OwnId.Grouped(openId);
}
