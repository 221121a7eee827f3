/*
 * Opens a web view dialog, in a chosen size, on the address typed into the page. ButtonAction
 * receives each press and either returns to the top menu or looks up the opener in Dialogs.
 * Initialize and both delegates must be set before the first press.
 */
using Pelso.Scene.Dialog;
using static Pelso.Scene.Debug.DebugMenu.DebugMenuDefines;

namespace Pelso.Scene.Debug.DebugMenu;

public sealed class DebugMenuModelWebView : ModelBase, IDebugMenuModel
{
    /// <summary>
    /// A size without an entry opens nothing: the lookup gives null and the caller gets a completed
    /// task.
    /// </summary>
    static readonly Dictionary<DialogSize, Func<WebViewDialogBase.DialogArgs, CancellationToken, Task>> Dialogs = new()
    {
        [DialogSize.DialogS] = WebViewDialogS.Open, [DialogSize.DialogM] = WebViewDialogM.Open, [DialogSize.DialogL] = WebViewDialogL.Open,
        [DialogSize.DialogW] = WebViewDialogW.Open, [DialogSize.DialogEX] = WebViewDialogEX.Open,
    };

    CancellationToken _cancellation;

    public Action<MenuType> ActionMove { get; set; } = null!;
    public Func<string> FuncGetUrlText { get; set; } = null!;

    public void Initialize(CancellationToken cancellationToken) => _cancellation = cancellationToken;

    public void ButtonAction(WebViewAction action, int arg)
    {
        // Any action other than Back counts as a request to open, with arg cast to the dialog
        // size.
        if (action == WebViewAction.Back) ActionMove(MenuType.MenuTop);
        else TaskDialogWebView((DialogSize)arg).Forget("web page");
    }

    /// <summary>
    /// The address is read at the press, so the latest text in the field is used.
    /// </summary>
    Task TaskDialogWebView(DialogSize size) => Dialogs.GetValueOrDefault(size)?.Invoke(new("", DialogButtonType.None, DialogButtonType.Single,
        [("", FuncGetUrlText())], [(StringManager.GetDialogStringClose(), SoundManager.PlaySeCancel)], [DialogButtonColor.Gray]), _cancellation)
        ?? Task.CompletedTask;
}
