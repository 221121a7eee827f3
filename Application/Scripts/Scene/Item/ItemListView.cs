using OskorUI.ColorManagement;
using Pelso.Engine.Animation;

namespace Pelso.Scene.Item.ItemList;

public sealed class ItemListView : ViewBase
{
    [Field] OskorButton[] _tabButtons = null!;
    [Field] IconGrid _listRecoveryItem = null!;
    [Field] IconGrid _listItem = null!;
    [Field] IconGrid _listGetItemLog = null!;
    [Field] OskorButton[] _pageButtons = null!;
    [Field] Text _itemNoneText = null!;

    public enum InventoryListTabType { Recovery, strengthen, dearness, exchange, other, getLog }

    public Observable<InventoryListTabType> OnClickTab => Places(_tabButtons).Select(static place => (InventoryListTabType)place);
    public Observable<int> OnClickPage => Places(_pageButtons);

    public IconGrid ListOf(InventoryListTabType tab) => tab switch
    {
        InventoryListTabType.Recovery => _listRecoveryItem,
        InventoryListTabType.getLog => _listGetItemLog,
        _ => _listItem,
    };

    public void SetSelectTab(InventoryListTabType tab)
    {
        foreach (var (place, button) in _tabButtons.Index()) button.GetComponent<Animator>()!.Play(place == (int)tab ? "Selected" : "UnSelected");
        foreach (var list in new[] { _listRecoveryItem, _listItem, _listGetItemLog }) list.Object.SetActive(list == ListOf(tab));
        ListOf(tab).GetComponent<Animator>()!.Play("In");
        if (ListOf(tab) != _listItem) return;
        _itemNoneText.Value = StringCategory.UIItemList.Text(tab switch
        {
            InventoryListTabType.strengthen => "None_ItemPowerUp",
            InventoryListTabType.dearness => "None_ItemDearness",
            InventoryListTabType.exchange => "None_ItemExchange",
            _ => "None_Other",
        });
    }

    public void SetGetItemLogPage(int page, int pages)
    {
        foreach (var (place, button) in _pageButtons.Index())
        {
            button.Object.SetActive(place < pages);
            button.GetComponent<OskorColorSetController>()!.applyingColorSetIndex = place == page ? 1 : 0;
        }
    }

    static Observable<int> Places(OskorButton[] buttons) => buttons.Select(static (button, place) => button.OnClickAsObservable().Select(_ => place)).Merge();
}
