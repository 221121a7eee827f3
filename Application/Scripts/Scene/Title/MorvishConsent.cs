/*
 * Ask fetches the terms, shows them as tabs of a dialog with three buttons and returns the raw
 * answer; the caller passes that answer to Send, which turns it into one entry for analysis and
 * one for advertisement. The summary is only there to be read and gets no entry.
 */
using Pelso.Scene.Dialog;
using Pelso.SystemManager.HttpRequest.Gasha;

namespace Pelso.Scene.Title;

/// <summary>Asks the player what the fan community may use, and tells the server.</summary>
public static class MorvishConsent
{
    const int Summary = 0, Analysis = 1, Advertisement = 2;
    const int Agree = 2;

    public static async Task<WebViewDialogBase.DialogResultBase> Ask(CancellationToken cancellationToken)
    {
        var terms = (await APIMorvishTerms.Request(cancellationToken)).TermWebViewInfoList;
        List<(string, string)> pages =
        [
            (Text("DialogTab_Summary"), PageOf(Summary)), (Text("DialogTab_Advertisement"), PageOf(Advertisement)),
            (Text("DialogTab_Analysis"), PageOf(Analysis)),
        ];
        return await WebViewDialogW.Open(
            new(DialogButtonType.Triple, pages, [DialogButtonColor.Gray, DialogButtonColor.Mint, DialogButtonColor.Pink]), cancellationToken);

        // If the server sends no terms of a kind, its tab still appears, with an empty address.
        string PageOf(int type) => terms.Find(term => term.ConsentType == type)?.URL ?? "";
        static string Text(string key) => StringCategory.UITitle.Text(key);
    }

    /// <summary>A dialog that was left without an answer counts as a refusal.</summary>
    public static Task Send(WebViewDialogBase.DialogResultBase answer, CancellationToken cancellationToken) =>
        APIMorvishConsentRequest.Request(ToRequests(answer.ClickButttonIndex, answer.IsOnToggles), cancellationToken);

    /// <summary>
    /// The agree button grants both, whatever the toggles say. Otherwise the first toggle decides
    /// analysis and the second advertisement, and a null or too short array matches neither pattern
    /// and refuses. Button 1 with [false, true] gives analysis false and advertisement true.
    /// </summary>
    internal static List<APIMorvishConsentRequest.MorvishConsentRequest> ToRequests(int button, bool[]? toggles) =>
    [
        new(Analysis, button == Agree || toggles is [true, ..]),
        new(Advertisement, button == Agree || toggles is [_, true, ..]),
    ];
}
