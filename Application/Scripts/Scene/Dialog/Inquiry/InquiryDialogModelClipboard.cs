using System.Globalization;
using Pelso.Engine.Events;
using Pelso.Engine.Platform;
using Pelso.Scene.Dialog.Help;
using Pelso.Scene.Title;
using Pelso.ServerData;

namespace Pelso.Scene.Dialog.Inquiry;

public sealed class InquiryDialogModelClipboard : ModelBase
{
    public void CopyOpenIdToClipboard(UserStatusModel? userStatusModel) =>
        Clipboard.Text = userStatusModel?.OpenId.ToString(CultureInfo.InvariantCulture) ?? "";
}
