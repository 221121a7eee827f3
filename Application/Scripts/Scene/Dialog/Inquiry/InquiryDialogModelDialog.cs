/*
 * Opens the dialogs that follow a tap without awaiting them: Forget lets the tasks go, so the
 * button handlers stay synchronous.
 */
using Pelso.Scene.Dialog.Help;
using Pelso.ServerData;

namespace Pelso.Scene.Dialog.Inquiry;

public sealed class InquiryDialogModelDialog : ModelBase
{
    public void OpenIdCopyDialog(CancellationToken cancellationToken) => NormalDialog.TellCopied(cancellationToken).Forget("copied");

    public void OpenHelpDialogTabQuestion(CancellationToken cancellationToken) =>
        HelpDialog.Open(HelpMajorType.Question, 0, 0, cancellationToken).Forget("help");
}
