/*
 * Sets out what the screen layer offers for dialogs. A caller gets a frame for a size, activates
 * it, deactivates it and gives it back; the unmask calls come in pairs that open and close a hole
 * in the dim layer. The text dialogs share one signature and differ by the frame they name, and
 * like the error and notification dialogs they return the player's choice as the result of a task.
 */
namespace Pelso.SystemManager;

using ButtonContents = IReadOnlyList<(DialogButtonColor Color, DialogButtonSEType SE, string Text)>;

/// <summary>The screen layer's half of the dialog service: frames, stacking and the common dialogs.</summary>
public interface IDialogController
{
    Task Init(CancellationToken cancellationToken);
    Task OnEndDialogManager(CancellationToken cancellationToken);
    Task SwitchToDownloadResource(CancellationToken cancellationToken);
    DialogFrame GetDialogFrame(DialogSize dialogSize);
    /// <summary>
    /// Accepts null, so a caller can hand back what it holds without checking that it ever got a
    /// frame.
    /// </summary>
    void ReturnDialogFrame(DialogFrame? dialogFrame);
    void ActivateDialogFrame(DialogFrame dialogFrame);
    void ActivateDialogFrameTop(DialogFrame dialogFrame);
    void DeactivateDialogFrame(DialogFrame dialogFrame);
    void DeactivateDialogFrameTop(DialogFrame dialogFrame);
    /// <summary>
    /// Picture and number come as two rectangles, as in IDialogBg, so each can have its own hole.
    /// </summary>
    void EnableUnmaskItem(RectTransform itemImage, RectTransform itemNum);
    void DisableUnmaskItem();
    void EnableUnmaskSkill(RectTransform skillPanelTransform);
    void DisableUnmaskSkillItem();
    /// <summary>
    /// The bare result says nothing about the choice; to learn which button was tapped, a caller
    /// has to test it for IDialogButtonResult.
    /// </summary>
    Task<IDialogResult> OpenTextDialogS(string title, string text, DialogButtonType buttonType, ButtonContents buttons, CancellationToken cancellationToken);
    Task<IDialogResult> OpenTextDialogM(string title, string text, DialogButtonType buttonType, ButtonContents buttons, CancellationToken cancellationToken);
    Task<IDialogResult> OpenTextDialogL(string title, string text, DialogButtonType buttonType, ButtonContents buttons, CancellationToken cancellationToken);
    Task<IDialogResult> OpenTextDialogW(string title, string text, DialogButtonType buttonType, ButtonContents buttons, CancellationToken cancellationToken);
    Task<IDialogResult> OpenTextDialogEX(string title, string text, DialogButtonType buttonType, ButtonContents buttons, CancellationToken cancellationToken);
    Task<IDialogResult> OpenTextDialogEXNoTitle(string title, string text, DialogButtonType buttonType, ButtonContents buttons,
        CancellationToken cancellationToken);
    Task<IHttpRequestErrorDialogResult> OpenHttpRequestErrorDialog(PelsoHttpRequestException exception, CancellationToken cancellationToken);
    Task OpenResearchReturnDialog(CancellationToken cancellationToken);
    Task<IDialogResult> OpenNotificationDialog(INotificationInfo notificationInfo, CancellationToken cancellationToken);
}

public interface IHttpRequestErrorDialogResult : IDialogResult
{
    bool IsTitleTop { get; }
    bool IsRetry { get; }
}
