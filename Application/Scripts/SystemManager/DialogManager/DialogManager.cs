/*
 * Opens dialogs and gives back their results. Open drives a DialogHandler through all its steps,
 * while the text, error and notification dialogs go straight to the IDialogController that
 * Initialize stores. The handler comes back here to borrow, activate and return its frame, and to
 * enter its dialog in the list of those waiting for an answer. Calls that need the controller
 * therefore have to come after Initialize.
 */
namespace Pelso.SystemManager;

using ButtonContents = IReadOnlyList<(DialogButtonColor Color, DialogButtonSEType SE, string Text)>;

/// <summary>The one way to open a dialog and await its result.</summary>
public sealed class DialogManager : SystemManagerBase<DialogManager>
{
    /// <summary>
    /// Belongs to the instance: while there is none, Waiting gives a new empty list each time, so a
    /// handler that outlives the manager can still call Remove without effect.
    /// </summary>
    readonly List<IDialog> _waiting = [];
    IDialogController _dialogController = null!;

    /// <summary>The dialogs that are in and have no answer yet, the top one last.</summary>
    internal static List<IDialog> Waiting => Instance?._waiting ?? [];

    public async Task Initialize(IRequiredPrefab requiredPrefab)
    {
        var token = CancellationTokenOnDeleteSystem;
        // Prefabs and strings have to be ready before the controller is initialised. SetReady
        // comes last, so whoever awaits WhenReady finds a controller whose Init is done.
        await PrefabManager.WhenReady(token);
        await StringManager.WhenReady(token);
        _dialogController = requiredPrefab.DialogController;
        await _dialogController.Init(token);
        SetReady(true);
    }

    public static async Task EndDialogManager(CancellationToken cancellationToken)
    {
        // Stands before the token check: without a ready manager there is nothing to end, and even
        // a cancelled token does not throw.
        if (!IsReady) return;
        cancellationToken.ThrowIfCancellationRequested();
        await Controller.OnEndDialogManager(cancellationToken);
    }

    public static async Task SwitchToDownloadResource(CancellationToken cancellationToken)
    {
        await WhenReady(cancellationToken);
        // Not ready during the switch, so callers of WhenReady wait until the controller has
        // changed over, and a handler disposed meanwhile does not return its frame.
        Manager.SetReady(false);
        await Controller.SwitchToDownloadResource(cancellationToken);
        Manager.SetReady(true);
        MethodCompiler.CompileAround(typeof(DialogManager));
        MethodCompiler.CompileAround(Controller.GetType());
    }

    /// <summary>
    /// Loads, shows and runs a dialog. Pop-ups and top dialogs load quietly; the others hold taps meanwhile,
    /// and the loading screen appears when it takes long.
    /// </summary>
    public static async Task<IDialogResult> Open<TDialog>(IDialogArgs? dialogArgs, CancellationToken cancellationToken)
        where TDialog : IDialog, new()
    {
        cancellationToken.ThrowIfCancellationRequested();
        // Disposed however this method ends, so the frame and the prefab are given up even when a
        // step fails or is cancelled.
        using var handler = new DialogHandler<TDialog>();
        // Comes before the download, so that the facilitator already knows its arguments in
        // Download, Load and OnCreate. Open passes them once more, for BeforeDialogIn.
        handler.SetDialogArgs(dialogArgs);
        if (handler.DialogSize is DialogSize.DialogPopUp or DialogSize.DialogTop)
        {
            await handler.Download(cancellationToken);
            await handler.Load(cancellationToken);
            await handler.Create(cancellationToken);
        }
        else
        {
            // Held through all three steps, so a second tap cannot open the dialog twice. It ends
            // with this block, before handler.Open takes a hold of its own.
            using var hold = ScreenTapManager.HoldTap();
            await handler.Download(cancellationToken);
            // Starts only after the download, so it covers just loading and creating. It is
            // released before the tap hold, as using declarations end in reverse order.
            using var loading = ResourceManager.HoldNowLoading();
            await handler.Load(cancellationToken);
            await handler.Create(cancellationToken);
        }
        // The await is needed: if the task were returned as it is, the using would dispose the
        // handler while the dialog is still open.
        return await handler.Open(dialogArgs, cancellationToken);
    }

    public static DialogFrame GetDialogFrame(DialogSize dialogSize) => Controller.GetDialogFrame(dialogSize);
    /// <summary>
    /// Takes null too, as a handler may be disposed before it has borrowed a frame.
    /// </summary>
    public static void ReturnDialogFrame(DialogFrame? dialogFrame) => Controller.ReturnDialogFrame(dialogFrame);
    public static void ActivateDialogFrame(DialogFrame dialogFrame) => Controller.ActivateDialogFrame(dialogFrame);
    public static void ActivateDialogFrameTop(DialogFrame dialogFrame) => Controller.ActivateDialogFrameTop(dialogFrame);

    /// <summary>A dialog that a reboot has ended has no stack left to leave.</summary>
    public static void DeactivateDialogFrame(DialogFrame dialogFrame) => Instance?._dialogController?.DeactivateDialogFrame(dialogFrame);
    /// <summary>
    /// Goes through Instance and not through Controller, so the finally block of OpenTopDialog gets
    /// through when the manager or its controller is gone.
    /// </summary>
    public static void DeactivateDialogFrameTop(DialogFrame dialogFrame) => Instance?._dialogController?.DeactivateDialogFrameTop(dialogFrame);

    public static void EnableUnmaskItem(RectTransform itemImage, RectTransform itemNum) => Controller.EnableUnmaskItem(itemImage, itemNum);
    public static void DisableUnmaskItem() => Controller.DisableUnmaskItem();
    public static void EnableUnmaskSkill(RectTransform skillPanelTransform) => Controller.EnableUnmaskSkill(skillPanelTransform);
    public static void DisableUnmaskSkillItem() => Controller.DisableUnmaskSkillItem();

    /// <summary>
    /// Not async, like the other openers below: a cancelled token throws at the call itself, before
    /// there is a task to await. The number of buttons and their contents are passed on separately,
    /// and nothing here compares them.
    /// </summary>
    public static Task<IDialogResult> OpenTextDialogS(string title, string text, DialogButtonType buttonType, ButtonContents buttons,
        CancellationToken token) => Checked(token).OpenTextDialogS(title, text, buttonType, buttons, token);

    public static Task<IDialogResult> OpenTextDialogM(string title, string text, DialogButtonType buttonType, ButtonContents buttons,
        CancellationToken token) => Checked(token).OpenTextDialogM(title, text, buttonType, buttons, token);

    public static Task<IDialogResult> OpenTextDialogL(string title, string text, DialogButtonType buttonType, ButtonContents buttons,
        CancellationToken token) => Checked(token).OpenTextDialogL(title, text, buttonType, buttons, token);

    public static Task<IDialogResult> OpenTextDialogW(string title, string text, DialogButtonType buttonType, ButtonContents buttons,
        CancellationToken token) => Checked(token).OpenTextDialogW(title, text, buttonType, buttons, token);

    public static Task<IDialogResult> OpenTextDialogEX(string title, string text, DialogButtonType buttonType, ButtonContents buttons,
        CancellationToken token) => Checked(token).OpenTextDialogEX(title, text, buttonType, buttons, token);

    public static Task<IDialogResult> OpenTextDialogEXNoTitle(string title, string text, DialogButtonType buttonType, ButtonContents buttons,
        CancellationToken token) => Checked(token).OpenTextDialogEXNoTitle(title, text, buttonType, buttons, token);

    /// <summary>
    /// Has a result type of its own, so the caller can read the answer to a failed request without
    /// a cast.
    /// </summary>
    public static Task<IHttpRequestErrorDialogResult> OpenHttpRequestErrorDialog(PelsoHttpRequestException exception, CancellationToken token) =>
        Checked(token).OpenHttpRequestErrorDialog(exception, token);

    public static Task OpenResearchReturnDialog(CancellationToken token) => Checked(token).OpenResearchReturnDialog(token);

    public static Task<IDialogResult> OpenNotificationDialog(INotificationInfo notificationInfo, CancellationToken token) =>
        Checked(token).OpenNotificationDialog(notificationInfo, token);

    static IDialogController Controller => Manager._dialogController;

    /// <summary>
    /// Checks the token before it touches the manager, so a cancelled caller gets its cancellation
    /// even when there is no manager to ask.
    /// </summary>
    static IDialogController Checked(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        return Controller;
    }
}
