/*
 * Lets callers that hold only the controller open the common dialogs: text dialogs in several
 * sizes, the request error, the return to a run and notifications. Each method forwards to the
 * dialog's own Open and hands back its task or its result.
 */
using Pelso.Scene.Dialog.ResearchReturn;

namespace Pelso.Scene.Dialog;

using ButtonContents = IReadOnlyList<(DialogButtonColor Color, DialogButtonSEType SE, string Text)>;

/// <summary>The common dialogs, for services that know no screens.</summary>
public sealed partial class DialogController
{
    /// <summary>
    /// Task&lt;T&gt; is invariant, so the await lets a more specific result come back as
    /// IDialogResult. Being async, the method also delivers an exception from Open through its
    /// task.
    /// </summary>
    public async Task<IDialogResult> OpenTextDialogS(string title, string text, DialogButtonType type, ButtonContents buttons, CancellationToken token) =>
        await TextDialogS.Open(title, text, type, buttons, token);

    public async Task<IDialogResult> OpenTextDialogM(string title, string text, DialogButtonType type, ButtonContents buttons, CancellationToken token) =>
        await TextDialogM.Open(title, text, type, buttons, token);

    public async Task<IDialogResult> OpenTextDialogL(string title, string text, DialogButtonType type, ButtonContents buttons, CancellationToken token) =>
        await TextDialogL.Open(title, text, type, buttons, token);

    public async Task<IDialogResult> OpenTextDialogW(string title, string text, DialogButtonType type, ButtonContents buttons, CancellationToken token) =>
        await TextDialogW.Open(title, text, type, buttons, token);

    public async Task<IDialogResult> OpenTextDialogEX(string title, string text, DialogButtonType type, ButtonContents buttons, CancellationToken token) =>
        await TextDialogEX.Open(title, text, type, buttons, token);

    public async Task<IDialogResult> OpenTextDialogEXNoTitle(string title, string text, DialogButtonType type, ButtonContents buttons,
        CancellationToken token) =>
        await TextDialogEXNoTitle.Open(title, text, type, buttons, token);

    /// <summary>
    /// The task is passed on as it is, so an exception thrown before Open returns one reaches the
    /// caller at the call itself.
    /// </summary>
    public Task<IHttpRequestErrorDialogResult> OpenHttpRequestErrorDialog(PelsoHttpRequestException exception, CancellationToken token) =>
        HttpRequestErrorDialog.Open(exception, token);

    /// <summary>
    /// With no run at hand the task is already complete, and the caller goes on as if the dialog
    /// had been closed.
    /// </summary>
    public Task OpenResearchReturnDialog(CancellationToken token) =>
        DomainModelManager.GetResearchModel() is { } run ? ResearchReturnDialog.Open(run, token) : Task.CompletedTask;

    public Task<IDialogResult> OpenNotificationDialog(INotificationInfo notificationInfo, CancellationToken token) =>
        NotificationDialog.Open(notificationInfo, token);
}
