/*
 * Opens the web view dialogs on pages whose addresses come from the server data. The sizes share
 * one set of arguments through WebViewDialogSample, while the dialog without title and fold takes
 * only an address and so has samples of its own.
 */
namespace Pelso.Playtest.Samples;

abstract class WebViewDialogSample<TDialog>() : DialogSample<TDialog>(static token => DialogManager.Open<TDialog>(
    new WebViewDialogBase.DialogArgs(StringCategory.UICommonDialog.Text("Btn_TOS"), DialogButtonType.None, DialogButtonType.Single,
        [("", ServerDataManager.GetInfoConfigURLTermsOfService())], [(BotButton.Close.Text, SoundManager.PlaySeTap)], [DialogButtonColor.Gray]), token))
    where TDialog : WebViewDialogBase, new();

sealed class WebViewDialogSSample : WebViewDialogSample<WebViewDialogS>;
sealed class WebViewDialogMSample : WebViewDialogSample<WebViewDialogM>;
sealed class WebViewDialogLSample : WebViewDialogSample<WebViewDialogL>;
sealed class WebViewDialogWSample : WebViewDialogSample<WebViewDialogW>;
sealed class WebViewDialogEXSample : WebViewDialogSample<WebViewDialogEX>;

sealed class WebViewDialogEXNoTitleNoFoldSample() : DialogSample<WebViewDialogEXNoTitleNoFold>(
    static token => WebViewDialogEXNoTitleNoFold.Open(new(ServerDataManager.GetInfoConfigURLCredit()), token));

/// <summary>
/// The configured address is a format string, and 10 takes the place of its {0}.
/// </summary>
sealed class NewsPageSample() : DialogSample<WebViewDialogEXNoTitleNoFold>(
    static token => WebViewDialogEXNoTitleNoFold.Open(new(string.Format(ServerDataManager.GetInfoConfigURLAnnouncement(), 10)), token));
