/*
 * Leads the player through making or ending a link. OnTapLinkageButton asks two questions, then
 * asks the server whether a link exists and goes on to OnLinkageCancel or OnLinkageRegister. No
 * state is kept between taps.
 */
using Pelso.Scene.Dialog;
using Pelso.SystemManager.HttpRequest.Linkage;

namespace Pelso.Scene.StorageMenu;

/// <summary>Binds the player to an account, or loosens them from it. The link lives on the server alone.</summary>
public sealed class StorageMenuModelLinkage : ModelBase
{
    static BotButton[] CancelOrOk => [BotButton.Cancel, BotButton.Ok.Tapping];

    public async Task OnTapLinkageButton(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        SoundManager.PlaySeConfirm();
        // Button 0 is Cancel. A refusal here or at the notice ends things before any request is
        // sent.
        if (await NormalDialog.Ask(NormalDialog.Title(56), NormalDialog.Body(200), CancelOrOk, cancellationToken) == 0) return;
        if ((await LinkageNoticeDialog.Open(cancellationToken)).IsCancel) return;
        await ((await APILinkageCheck.Request(cancellationToken)).IsLinkage ? OnLinkageCancel(cancellationToken) : OnLinkageRegister(cancellationToken));
    }

    static async Task OnLinkageRegister(CancellationToken cancellationToken)
    {
        var signedIn = await VLIDAuthenticateLinkageDialog.Open(cancellationToken);
        // A cancelled sign-in sends nothing and becomes null, which matches neither pattern and so
        // gets the same message as a failed request.
        await ((signedIn.IsCancel ? null : await APILinkageRegister.Request(signedIn.AuthCode, cancellationToken)) switch
        {
            { IsSucceeded: true } => (Task)LinkageRegisteredDialog.Open(cancellationToken),
            { IsDuplicated: true } => NormalDialog.Tell(65, 211, BotButton.Close, cancellationToken),
            _ => NormalDialog.Tell(57, 201, BotButton.Close.Tapping, cancellationToken),
        });
    }

    static async Task OnLinkageCancel(CancellationToken cancellationToken)
    {
        if ((await LinkageTransferedDialog.Open(cancellationToken)).IsCancel) return;
        var warned = await TextDialogM.Open(NormalDialog.Title(62), NormalDialog.Body(207), DialogButtonType.Double, [.. CancelOrOk], cancellationToken);
        // A 0 at the warning skips the last question. Turning back at either gives a message,
        // unlike at the first dialog.
        if (warned.ButtonIndex == 0 || (await LinkageCancelConfirmDialog.Open(cancellationToken)).IsCancel)
        {
            await NormalDialog.Tell(63, 208, BotButton.Close.Tapping, cancellationToken);
            return;
        }
        await APILinkageCancel.Request(cancellationToken);
        await NormalDialog.Tell(58, 202, BotButton.Close.Tapping, cancellationToken);
    }
}
