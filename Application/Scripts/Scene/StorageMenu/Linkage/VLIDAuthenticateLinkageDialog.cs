/*
 * Opens the transfer sign-in for the purpose of linking, with the same facilitator but another
 * title.
 */
using Pelso.Scene.Title;

namespace Pelso.Scene.StorageMenu;

/// <summary>The same sign-in as for a transfer, under its own title.</summary>
public sealed class VLIDAuthenticateLinkageDialog() : DialogBase<VLIDAuthenticateTransferDialogFacilitator>(DialogSize.DialogW, DialogButtonType.Single,
    "Application/Resource/UI/Common/Prefab/Dialog_WebView/Dialog_WebView_W.prefab")
{
    public override string TitleText => StringCategory.UICommonDialog.Text("Dialog_VLIDTransfer");

    public static async Task<DialogResult> Open(CancellationToken cancellationToken)
    {
        // The shared facilitator answers with the transfer dialog's result type, so that type is
        // asked for here and then copied into this dialog's own.
        var (isCancel, authCode) = await Open<VLIDAuthenticateLinkageDialog, VLIDAuthenticateTransferDialog.DialogResult>(null, cancellationToken);
        return new(isCancel, authCode);
    }

    public sealed record DialogResult(bool IsCancel, string AuthCode) : IDialogResult;
}
