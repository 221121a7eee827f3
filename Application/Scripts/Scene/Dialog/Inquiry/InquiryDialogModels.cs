/*
 * Holds the models behind the inquiry dialog's buttons: the player's status, the dialogs that
 * follow, the clipboard and the browser. They do not call each other; the presenter passes the
 * status from one to the next.
 */
using System.Globalization;
using Pelso.Engine.Events;
using Pelso.Engine.Platform;
using Pelso.Scene.Dialog.Help;
using Pelso.Scene.Title;
using Pelso.ServerData;

namespace Pelso.Scene.Dialog.Inquiry;

public sealed class InquiryDialogModelUserStatus : ModelBase
{
    /// <summary>None before there is a player.</summary>
    public UserStatusModel? UserStatusModel { get; } = DomainModelManager.IsReady ? DomainModelManager.GetUserStatusModel() : null;
}

public sealed class InquiryDialogModelDialog : ModelBase
{
    /// <summary>
    /// Not awaited, so the tap handler returns while the message is still open.
    /// </summary>
    public void OpenIdCopyDialog(CancellationToken cancellationToken) => TitleDialogs.TellCopied(cancellationToken).Forget("copied");

    public void OpenHelpDialogTabQuestion(CancellationToken cancellationToken) =>
        HelpDialog.Open(HelpMajorType.Question, 0, 0, cancellationToken).Forget("help");
}

public sealed class InquiryDialogModelClipboard : ModelBase
{
    /// <summary>
    /// The invariant culture keeps the copied ID free of local number forms; the null check covers
    /// the time before there is a player.
    /// </summary>
    public void CopyOpenIdToClipboard(UserStatusModel? userStatusModel) =>
        Clipboard.Text = userStatusModel?.OpenId.ToString(CultureInfo.InvariantCulture) ?? "";
}

public sealed class InquiryDialogModelWebBrowser : ModelBase
{
    /// <summary>
    /// Fetched when the model is constructed, so the server data must be available by then.
    /// </summary>
    readonly string _inquiryURL = ServerDataManager.GetInfoConfigURLInquiry();

    public void OpenInquiryPage() => Browser.Open(_inquiryURL);
}
