/*
 * Opens the web pages that the server lists for a gacha: its single detail page, or up to three
 * pages of odds on tabs. Both entry points name the categories they want, PagesOf turns these into
 * labelled URLs, and Open hands the list to WebViewDialogL with one grey close button.
 */
using Pelso.Scene.Dialog;

namespace Pelso.Scene.Gasha.GashaTop;

/// <summary>The server's pages about a gacha; one that it lacks gets no tab.</summary>
public static class GashaPageDialogs
{
    public static Task GashaDetailDialogOpen(GashaModel gasha, CancellationToken token) =>
        Open("Btn_GashaDetail", PagesOf(gasha, (CGashaWebviewCategory.GashaDetail, "Btn_GashaDetail")), false, token);

    public static Task GashaRateDialogOpen(GashaModel gasha, CancellationToken token, Action? closing = null) => Open("Dialog_OfferRate", PagesOf(gasha,
        (CGashaWebviewCategory.GashaNormal, "WebView_01"), (CGashaWebviewCategory.GashaSR, "WebView_02"), (CGashaWebviewCategory.GashaSSR, "WebView_03")),
        true, token, closing);

    /// <summary>
    /// Keeps the order of wanted, not the server's, and drops a category that has no page: with
    /// only the normal and SSR pages listed, two entries remain, WebView_01 and WebView_03.
    /// </summary>
    static List<(string Label, string URL)> PagesOf(GashaModel gasha, params (CGashaWebviewCategory Category, string Key)[] wanted) =>
    [
        .. from tab in wanted
           let page = gasha.GashaWebViewInfoList.Find(info => info.GashaWebViewCategory == tab.Category)
           where page != null
           select (StringCategory.UIGasha.Text(tab.Key), page.WebViewURL),
    ];

    /// <summary>
    /// With tabs, the page count is cast straight to DialogButtonType, so that enum's numeric
    /// values have to equal its numbers of buttons.
    /// </summary>
    static Task Open(string titleKey, List<(string Label, string URL)> pages, bool hasTabs, CancellationToken token, Action? closing = null) =>
        WebViewDialogL.Open(new WebViewDialogBase.DialogArgs(
            StringCategory.UIGasha.Text(titleKey), hasTabs ? (DialogButtonType)pages.Count : DialogButtonType.None, DialogButtonType.Single, pages,
            [(StringManager.GetDialogStringClose(), closing)], [DialogButtonColor.Gray]), token);
}
