namespace Pelso.Scene.Dialog;

/// <summary>One page of the server in a wide dialog that only closes.</summary>
public static class LegalPage
{
    /// <param name="titleKey">in the texts that dialogs share</param>
    public static Task Show(string titleKey, string url, CancellationToken cancellationToken) =>
        ShowTitled(StringCategory.UICommonDialog.Text(titleKey), url, cancellationToken);

    public static Task ShowTitled(string title, string url, CancellationToken cancellationToken) => WebViewDialogW.Open(
        new WebViewDialogBase.DialogArgs(title, DialogButtonType.None, DialogButtonType.Single,
            [("", url)], [(StringManager.GetDialogStringClose(), SoundManager.PlaySeTap)], [DialogButtonColor.Gray]), cancellationToken);
}
