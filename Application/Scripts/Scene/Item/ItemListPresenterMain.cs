using Pelso.Scene.Dialog;
using Pelso.SystemManager.HttpRequest.Item;
using static Pelso.Scene.Item.ItemList.ItemListView;

namespace Pelso.Scene.Item.ItemList;

public sealed class ItemListPresenterMain(Roles roles) : PresenterBase(roles)
{
    const int PageSize = 50;

    readonly ItemListView _view = roles.View<ItemListView>();
    List<APIItemHistory.ItemGetLogInfo[]> _getItemLog = [];
    int _getItemLogPage;

    public InventoryListTabType CurrentTab { get; private set; }

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        _getItemLog = [.. (await APIItemHistory.Request(Token)).ItemGetLogInfoList.Chunk(PageSize)];
        Watch(_view.OnClickTab, tab => SelectTab(tab).Forget("tab"));
        Watch(_view.OnClickPage, page => SetGetItemPanel(page).Forget("page"));
        _view.SetSelectTab(CurrentTab);
        await SetListItem();
    }

    Task SelectTab(InventoryListTabType tab)
    {
        if (tab == CurrentTab)
        {
            SoundManager.PlaySeConfirm();
            return Task.CompletedTask;
        }
        SoundManager.PlaySeTabClick();
        _view.SetSelectTab(CurrentTab = tab);
        return SetListItem();
    }

    Task SetListItem() => CurrentTab == InventoryListTabType.getLog
        ? SetGetItemPanel(_getItemLogPage)
        : _view.ListOf(CurrentTab).Show<ItemListItemData, ItemListItemPanel>([.. ItemListItemData.Held().Where(entry => entry.Tab == CurrentTab)], Fill);

    Task Fill(ItemListItemPanel panel, ItemListItemData entry, CancellationToken cancellationToken)
    {
        panel.OnClickItemIcon.Bind(() => OpenDetail(entry), cancellationToken, DialogButtonSEType.Confirm);
        return panel.SetItem(entry, cancellationToken);
    }

    Task SetGetItemPanel(int page)
    {
        _view.SetGetItemLogPage(_getItemLogPage = page, _getItemLog.Count);
        return _view.ListOf(InventoryListTabType.getLog).Show<APIItemHistory.ItemGetLogInfo, ItemHistoryPanel>(_getItemLog.ElementAtOrDefault(page) ?? [],
            static (panel, row, token) => panel.SetPanel(row, token));
    }

    async Task OpenDetail(ItemListItemData entry)
    {
        if ((await ItemListDetailDialog.Open(entry, Token)).IsCancel || entry.Tab != InventoryListTabType.Recovery) return;
        if (await OpenRecoveryDialog(entry.ItemModel!)) await SetListItem();
    }

    async Task<bool> OpenRecoveryDialog(ItemModel item)
    {
        if (DomainModelManager.GetUserStatusModel() is { BP: >= (int)CBPMax.BPMax, RP: >= (int)CRPMax.RPMax })
        {
            await NormalDialog.Tell(12, 17, BotButton.Close, Token);
            return false;
        }
        return (await (ItemListRecoveryItemPanel.IsForBp(item) ? RecoveryDialogBp.Open(new(item), Token) : RecoveryDialogRp.Open(new(item), Token))).IsClose;
    }
}
