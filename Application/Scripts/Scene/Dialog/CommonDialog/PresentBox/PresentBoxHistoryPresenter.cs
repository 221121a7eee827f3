/*
 * Shows the history of presents as a paged, read-only list. The base class loads, sorts, filters
 * and cuts the pages; this class supplies the request, the arranging and the drawing of the rows.
 */
using Pelso.Scene.Dialog.SortFilter;
using Pelso.SystemManager.HttpRequest.PresentBox;
using static Pelso.SystemManager.HttpRequest.PresentBox.APIPresentBox;

namespace Pelso.Scene.Dialog.PresentBox;

public sealed class PresentBoxHistoryPresenter(Roles roles)
    : PresentBoxPagedPresenter<PresentBoxHistoryInfo>(roles, PresentBoxDialog.DialogType.History, PresentBoxHistoryDialogSortFilter)
{
    /// <summary>
    /// A key of its own keeps this choice of sort and filter apart from that of the presents.
    /// </summary>
    const string PresentBoxHistoryDialogSortFilter = "PresentBoxHistoryDialogSortFilter";

    protected override async Task<List<PresentBoxHistoryInfo>> Request() => (await APIPresentBoxHistory.Request(Token)).PresentBoxHistoryInfoList;

    protected override List<PresentBoxHistoryInfo> Arrange(FilterSetting filter, SortSetting sort) =>
        SortFilterDialogCommon.GetPresentHistoryList(Loaded, filter, sort);

    /// <summary>
    /// Rows are only refreshed, with no button bound to them, so the lambda needs nothing from the
    /// presenter and can be static.
    /// </summary>
    protected override Task Show(List<PresentBoxHistoryInfo> page, bool keepsPlace) =>
        View.ReceiptList.Show(page, static (PresentBoxItemReceiptView row, PresentBoxHistoryInfo line, CancellationToken token) => row.Refresh(line, token));
}
