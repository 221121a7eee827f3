/*
 * Runs a transfer as one chain of awaited dialogs and requests, where each step needs the answer
 * of the one before. Each way out before the execute request returns early, so the takeover is
 * asked for only after sign-in, a linked player and the player's own consent.
 */
using Pelso.Scene.Dialog;
using Pelso.SystemManager.HttpRequest.Transfer;

namespace Pelso.Scene.Title;

/// <summary>Brings a player from another device here: sign in, confirm, take over, start anew.</summary>
public sealed class TitleMenuModelTransfer : ModelBase
{
    public async Task OnTapTransferButton(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        if (!HttpRequestManager.IsNeedCreateUser)
        {
            await Refuse(61, 206, cancellationToken);
            return;
        }
        // Leaving here ends without a message, while the later ways out go through Refuse.
        if ((await TransferNoticeDialog.Open(cancellationToken)).IsCancel) return;
        var signedIn = await VLIDAuthenticateTransferDialog.Open(cancellationToken);
        if (signedIn.IsCancel)
        {
            await Refuse(59, 203, cancellationToken);
            return;
        }
        var player = await APITransferConfirm.Request(signedIn.AuthCode, cancellationToken);
        if (!player.IsLinkaged)
        {
            await Refuse(59, 204, cancellationToken);
            return;
        }
        if ((await TransferConfirmDialog.Open(player.OpenId, player.UserName, cancellationToken)).IsCancel)
        {
            await Refuse(59, 203, cancellationToken);
            return;
        }
        // This request is given neither code nor player id; only the confirm request above has
        // passed on the code.
        await APITransferExecute.Request(cancellationToken);
        await TransferCompleteDialog.Open(player.OpenId, player.UserName, cancellationToken);
        // The reboot waits until the completion dialog has been answered.
        await BootManager.RebootApplication();
    }

    static Task Refuse(int title, int body, CancellationToken cancellationToken) =>
        NormalDialog.Tell(title, body, BotButton.Close.Tapping, cancellationToken);
}
