/*
 * Draws the item list scene and turns its buttons into numbers. A button's place in its array is
 * what a click yields, and for tabs that place is cast to InventoryListTabType. Recovery and the
 * log have a grid each, and the other four tabs share one. The view doesn't remember the tab or
 * the page, so the caller passes them each time.
 */
using OskorUI.ColorManagement;
using Pelso.Engine.Animation;

namespace Pelso.Scene.Item.ItemList;

public sealed class ItemListView : ViewBase
{
    [Field] OskorButton _recoveryItemButton = null!;
    [Field] OskorButton _strengthenItemButton = null!;
    [Field] OskorButton _dearnessItemButton = null!;
    [Field] OskorButton _exchangeItemButton = null!;
    [Field] OskorButton _otherItemButton = null!;
    [Field] OskorButton _getLogItemButton = null!;
    [Field] IconGrid _listRecoveryItemContent = null!;
    [Field] IconGrid _listItemContent = null!;
    [Field] IconGrid _listGetItemLogContent = null!;
    [Field] OskorButton[] _pageButtons = null!;
    [Field] SceneObject _recoveryItemNoneText = null!;
    [Field] Text _itemNoneText = null!;

    /// <summary>
    /// The order must match TabButtons, or a click opens another tab than the one pressed. Recovery
    /// must stay first, as it is also the default with which the presenter starts.
    /// </summary>
    public enum InventoryListTabType { Recovery, strengthen, dearness, exchange, other, getLog }

    public Observable<InventoryListTabType> OnClickTab => Places(TabButtons).Select(static place => (InventoryListTabType)place);
    public Observable<int> OnClickPage => Places(_pageButtons);

    /// <summary>
    /// In the order of the enum: the fourth button has place 3, which is exchange.
    /// </summary>
    OskorButton[] TabButtons => [_recoveryItemButton, _strengthenItemButton, _dearnessItemButton, _exchangeItemButton, _otherItemButton, _getLogItemButton];

    public IconGrid ListOf(InventoryListTabType tab) => tab switch
    {
        InventoryListTabType.Recovery => _listRecoveryItemContent,
        InventoryListTabType.getLog => _listGetItemLogContent,
        _ => _listItemContent,
    };

    public void SetSelectTab(InventoryListTabType tab)
    {
        foreach (var (place, button) in TabButtons.Index()) button.GetComponent<Animator>()!.Play(place == (int)tab ? "Selected" : "UnSelected");
        // Compares grids and not tabs, so the shared one stays active when the player goes from
        // strengthen to dearness.
        foreach (var list in new[] { _listRecoveryItemContent, _listItemContent, _listGetItemLogContent }) list.Object.SetActive(list == ListOf(tab));
        ListOf(tab).GetComponent<Animator>()!.Play("In");
    }

    public void SetActiveTextNone(InventoryListTabType tab, bool isActive)
    {
        // The recovery tab has a text object of its own with nothing to set; the others share one,
        // whose words are chosen by the tab.
        var isRecovery = tab == InventoryListTabType.Recovery;
        (isRecovery ? _recoveryItemNoneText : _itemNoneText.Object).SetActive(isActive);
        if (isRecovery) return;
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
        // Buttons past the last page are hidden. With 3 pages and page 1 open, the first three are
        // shown and the second has color set 1; with no pages, all are hidden.
        foreach (var (place, button) in _pageButtons.Index())
        {
            button.Object.SetActive(place < pages);
            button.GetComponent<OskorColorSetController>()!.applyingColorSetIndex = place == page ? 1 : 0;
        }
    }

    /// <summary>
    /// Pairs each button with its index before merging, so the subscriber gets one stream of places
    /// counted from 0.
    /// </summary>
    static Observable<int> Places(OskorButton[] buttons) => buttons.Select(static (button, place) => button.OnClickAsObservable().Select(_ => place)).Merge();
}
