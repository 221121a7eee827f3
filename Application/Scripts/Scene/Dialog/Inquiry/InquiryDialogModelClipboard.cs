/*
 * Puts the open ID on the clipboard, written alike in every culture; a null status does not throw.
 */
using System.Globalization;
using Pelso.Engine.Events;

namespace Pelso.Scene.Dialog.Inquiry;

public sealed class InquiryDialogModelClipboard : ModelBase
{
    public void CopyOpenIdToClipboard(UserStatusModel? userStatusModel) =>
        Clipboard.Text = userStatusModel?.OpenId.ToString(CultureInfo.InvariantCulture) ?? "";
}
