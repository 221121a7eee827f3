/*
 * Pairs each dialog size with a name and offers a typed Open for it. The sized dialogs take the
 * arguments of WebViewDialogBase and call its generic Open, so they differ in little but size,
 * name and result type. WebViewDialogEXNoTitleNoFold stands apart: it makes its own facilitator,
 * its arguments bring just an address, and its result carries the action that the page asked for.
 */
namespace Pelso.Scene.Dialog;

public sealed class WebViewDialogS() : WebViewDialogBase(DialogSize.DialogS, "Dialog_WebView_S")
{
    public static Task<DialogResult> Open(WebViewDialogBase.DialogArgs args, CancellationToken token) => Open<WebViewDialogS, DialogResult>(args, token);

    /// <summary>
    /// Fixes the top type to None and the tab list to empty. It derives from the base arguments, so
    /// Open takes it as it is.
    /// </summary>
    public new sealed class DialogArgs(string title, DialogButtonType bottomButtonType, List<(string Text, Action? Action)> bottomButtonTupleList)
        : WebViewDialogBase.DialogArgs(title, DialogButtonType.None, bottomButtonType, [], bottomButtonTupleList, null);

    public sealed class DialogResult : DialogResultBase;
}

public sealed class WebViewDialogM() : WebViewDialogBase(DialogSize.DialogM, "Dialog_WebView_M")
{
    public static Task<DialogResult> Open(WebViewDialogBase.DialogArgs args, CancellationToken token) => Open<WebViewDialogM, DialogResult>(args, token);

    public sealed class DialogResult : DialogResultBase;
}

public sealed class WebViewDialogL() : WebViewDialogBase(DialogSize.DialogL, "Dialog_WebView_L")
{
    public static Task<DialogResult> Open(WebViewDialogBase.DialogArgs args, CancellationToken token) => Open<WebViewDialogL, DialogResult>(args, token);

    public sealed class DialogResult : DialogResultBase;
}

public sealed class WebViewDialogW() : WebViewDialogBase(DialogSize.DialogW, "Dialog_WebView_W")
{
    /// <summary>
    /// There is no result type of its own here: callers get the base result.
    /// </summary>
    public static Task<DialogResultBase> Open(WebViewDialogBase.DialogArgs args, CancellationToken token) =>
        Open<WebViewDialogW, DialogResultBase>(args, token);
}

public sealed class WebViewDialogEX() : WebViewDialogBase(DialogSize.DialogEX, "Dialog_WebView_EX")
{
    public static Task<DialogResult> Open(WebViewDialogBase.DialogArgs args, CancellationToken token) => Open<WebViewDialogEX, DialogResult>(args, token);

    public sealed class DialogResult : DialogResultBase;
}

/// <summary>A page by itself; what it asks for next is left to whoever opened it.</summary>
public sealed class WebViewDialogEXNoTitleNoFold() : WebViewDialogBase(DialogSize.DialogEX_NoTitle_NoFold, "Dialog_WebView_EX_NoTitle_NoFold")
{
    public override DialogButtonType BotButtonType => DialogButtonType.None;
    public override IDialogFacilitator CreateFacilitator() => new WebViewDialogExNoTitleNoFoldFacilitator();

    public static async Task<DialogResult> Open(DialogArgs args, CancellationToken token)
    {
        token.ThrowIfCancellationRequested();
        // The cast holds because this dialog's facilitator returns this very type from DialogMain.
        return (DialogResult)await DialogManager.Open<WebViewDialogEXNoTitleNoFold>(args, token);
    }

    public new sealed class DialogArgs(string url) : IDialogArgs
    {
        public string URL => url;
        public DialogButtonType TopButtonType => DialogButtonType.None;
        public DialogButtonType BottomButtonType => DialogButtonType.None;
    }

    public sealed class DialogResult(Action? nextAction) : DialogResultBase
    {
        /// <summary>
        /// Null after a plain close. A survey request gives an action that does nothing, so a
        /// caller can still tell that something was asked for.
        /// </summary>
        public Action? NextAction => nextAction;
    }
}
