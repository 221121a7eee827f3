/*
 * Runs the item list scene: fills the list of the chosen tab, pages through the log of received
 * things and opens the details on a click. Prepare requests the log once and cuts it into pages;
 * later redraws go by _currentTab and _getItemLogPage. Held things are read anew from ItemShelves
 * at each redraw, while the log stays as it was fetched.
 */
using Pelso.Scene.Dialog;
using Pelso.Scene.InventoryList;
using Pelso.SystemManager.HttpRequest.Item;
using static Pelso.Scene.Item.ItemList.ItemListView;

namespace Pelso.Scene.Item.ItemList;

public sealed class ItemListPresenterMain(Roles roles, Action<bool> onChangeTicker) : PresenterBase(roles)
{
    /// <summary>
    /// 120 rows make three pages, of 50, 50 and 20.
    /// </summary>
    const int PageSize = 50;

    readonly ItemListView _view = roles.View<ItemListView>();
    List<APIItemHistory.ItemGetLogInfo[]> _getItemLog = [];
    /// <summary>
    /// Counted from 0 and kept when the tab changes, so the log reopens at the page last seen.
    /// </summary>
    int _getItemLogPage;
    /// <summary>
    /// Starts as Recovery, the enum's zero value. Prepare shows it directly, because SelectTab does
    /// nothing for the tab that is already current.
    /// </summary>
    InventoryListTabType _currentTab;

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        // Awaited before the clicks are watched, so none is handled while the pages are still
        // missing.
        _getItemLog = [.. (await GetItemLog()).Chunk(PageSize)];
        Watch(_view.OnClickTab, tab => SelectTab(tab).Forget("tab"));
        Watch(_view.OnClickPage, page => SetGetItemPanel(page).Forget("page"));
        _view.SetSelectTab(_currentTab);
        await SetListItem();
    }

    async Task<List<APIItemHistory.ItemGetLogInfo>> GetItemLog() => (await APIItemHistory.Request(Token)).ItemGetLogInfoList;

    Task SelectTab(InventoryListTabType tab)
    {
        if (tab == _currentTab)
        {
            SoundManager.PlaySeConfirm();
            return Task.CompletedTask;
        }
        SoundManager.PlaySeTabClick();
        // The tab is stored before SetListItem, which reads it to choose the list.
        _view.SetSelectTab(_currentTab = tab);
        onChangeTicker(tab == InventoryListTabType.getLog);
        return SetListItem();
    }

    Task SetListItem()
    {
        if (_currentTab == InventoryListTabType.getLog) return SetGetItemPanel(_getItemLogPage);
        var entries = ItemShelves.Entries(_currentTab);
        _view.SetActiveTextNone(_currentTab, entries.Count == 0);
        return _view.ListOf(_currentTab).Show<ItemListItemData, ItemListItemPanel>(entries, Fill);
    }

    Task Fill(ItemListItemPanel panel, ItemListItemData entry, CancellationToken cancellationToken)
    {
        panel.OnClickItemIcon.Bind(() => OpenDetail(entry), cancellationToken, DialogButtonSEType.Confirm);
        return panel.SetItem(entry, cancellationToken);
    }

    Task SetGetItemPanel(int page)
    {
        _view.SetGetItemLogPage(_getItemLogPage = page, _getItemLog.Count);
        // An empty log has no page 0, so ElementAtOrDefault gives null and the list is shown
        // without rows.
        return _view.ListOf(InventoryListTabType.getLog).Show<APIItemHistory.ItemGetLogInfo, ItemHistoryPanel>(_getItemLog.ElementAtOrDefault(page) ?? [],
            static (panel, row, token) => panel.SetPanel(row, token));
    }

    async Task OpenDetail(ItemListItemData entry)
    {
        var answer = await ItemListDetailDialog.Open(new(entry.ItemModel, entry.DearnessItemModel, entry.GashaTicketModel, entry.StickerModel), Token);
        // Outside the recovery tab nothing is left to do, since the dialog has itself entered the
        // place of use. Past this line the entry is a recovery item, so its ItemModel is set.
        if (answer.IsCancel || _currentTab != InventoryListTabType.Recovery) return;
        // The last one may have been used from the header, which leaves the list as it is.
        if (!entry.ItemModel!.HasItem || await OpenRecoveryDialog(entry.ItemModel)) await SetListItem();
    }

    /// <summary>
    /// True when the list must be drawn again.
    /// </summary>
    async Task<bool> OpenRecoveryDialog(ItemModel item)
    {
        // Use is refused only when both values are full; with full BP but not full RP, even a BP
        // item goes on to its dialog.
        if (DomainModelManager.GetUserStatusModel() is { BP: >= (int)CBPMax.BPMax, RP: >= (int)CRPMax.RPMax })
        {
            await NormalDialog.Tell(12, 17, BotButton.Close, Token);
            return false;
        }
        return (await (ItemListRecoveryItemPanel.IsForBp(item) ? RecoveryDialogBp.Open(new(item), Token) : RecoveryDialogRp.Open(new(item), Token))).IsClose;
    }
}
